import type { ShellServices } from '../library/shell.ts';
import type { Touch } from '../stage/index.ts';
import type { Controller } from './state.ts';

/** Where there is a mouse, a hand picture follows it through a level in place of the page's pointer; what is carried needs neither. */
export function attachHand(g: Controller, shell: ShellServices, { x, y, mouse }: Touch): void {
  // tablets may call themselves computers: a finger leaves no hand behind
  if (shell.isMobile || !mouse || !(g.showHand || g.dragObject)) return;
  if (!g.dragObject) Object.assign(g.scene('bighand'), { x, y, visible: true, mouseEnabled: false });
  shell.hideMouse();
}
/** puts the hand picture aside */
export function hideHand(g: Controller): void {
  Object.assign(g.scene('bighand'), { x: -500, visible: false });
}
