/*
 * Slides the title's three buttons out above the settings button and back beneath it. The open
 * state is kept in g.setting_open, so asking for the state it already has does nothing. Each move
 * replaces the slide under way.
 */
import type { EaseName, Timer } from '../stage/index.ts';
import type { Controller } from './state.ts';

/** The title's drawer: its buttons lie beneath the settings button and slide out above it, so many of its heights up. */
const buttons = { BtnCredit: 0.9, BtnInstruction: 1.8, BtnSound: 2.7 };

export function drawerOf(g: Controller) {
  let sliding: Timer[] = [];

  function stop(): void {
    for (const timer of sliding) timer.stop();
    sliding = [];
  }
  function move(out: boolean): void {
    const { clock, welcome } = g;
    if (g.setting_open === out) return;
    g.setting_open = out;
    if (!welcome) return;
    const settings = welcome.child('BtnSetting');
    const height = settings.nominalBounds?.[3] ?? 0;
    const show = (visible: boolean) => {
      for (const name of Object.keys(buttons)) welcome.child(name).visible = visible;
    };
    // Also drops the hiding that a closing drawer has put off by 300 ms; otherwise it would blank
    // buttons that had just been called out again.
    stop();
    if (out) show(true);
    const ease: EaseName = out ? 'sineOut' : 'backIn';
    sliding = Object.entries(buttons).map(([name, up]) =>
      clock.tween(welcome.child(name), [{ to: { y: settings.y - (out ? up * height : 0) }, ms: 300, ease }]),
    );
    if (!out) sliding.push(clock.after(300, () => show(false)));
  }
  return { move, stop };
}
