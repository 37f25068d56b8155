import type { Screens } from '../library/game.ts';
import type { ShellServices } from '../library/shell.ts';
import type { Clip, Touch } from '../stage/index.ts';
import type { Music } from './music.ts';
import { isLink } from './pick-and-drop.ts';
import type { Controller } from './state.ts';

type Handle = Exclude<keyof Screens, `step${number}`> | 'creditScreen';
export type Press = (button: Clip) => void;

/** So soon after another, and so near, a tap is the second one of an impatient finger: it must not hit what lies there on the next screen. */
const AGAIN = { ms: 600, units: 60 };

/** A screen is a clip on the root, made when it opens and dropped when the next one does. */
export function screensOf(g: Controller, shell: ShellServices, music: Music) {
  /** the screens whose way on has been chosen: only the first choice counts */
  const left = new WeakSet<Clip>();
  /** the last tap that led on, or meant the level */
  let tapped = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };

  const screenOf = (handle: Handle) => (handle === 'creditScreen' ? shell.creditScreen : g[handle]);
  const setScreen = (handle: Handle, screen: Clip | undefined) => {
    if (handle === 'creditScreen') shell.creditScreen = screen;
    else g[handle] = screen;
  };

  const click = () => g.playSound('ClickSound_Playden');
  const noteTap = (later = 0) => {
    tapped = { at: g.clock.now + later, ...shell.stage.pointer };
  };
  const isAgain = ({ x, y }: Pick<Touch, 'x' | 'y'>) => g.clock.now - tapped.at < AGAIN.ms && Math.hypot(x - tapped.x, y - tapped.y) < AGAIN.units;
  /** something for the eye only: presses go through */
  const lay = (screen: Clip, name: string, x: number, y: number): Clip => Object.assign(screen.add(g.library.create(name)), { x, y, mouseEnabled: false });
  /** Whoever taps beside the buttons is answered, as in a level. */
  const answer = (screen: Clip, { x, y }: Touch) => lay(screen, 'tapSparks', x, y).playFrom(1);
  function dip(button: Clip, after?: () => void): void {
    const small = { to: { scaleX: 0.9, scaleY: 0.9 }, ms: 100 };
    g.clock.tween(button, [small, { to: { scaleX: 1, scaleY: 1 }, ms: 100, ease: 'backOut' }, () => after?.()]);
  }
  /** the way to another screen */
  function leave(screen: Clip | undefined, button: Clip, then: () => void): boolean {
    if (!screen || left.has(screen)) return false;
    left.add(screen);
    noteTap();
    lay(screen, 'irisCloses', ...button.toStage(0, 0));
    button.mouseEnabled = false;
    click();
    dip(button, then);
    return true;
  }

  function nameButtons(screen: Clip, names: string[]): void {
    for (const name of names) Object.assign(screen.child(name), { name, mouseEnabled: true, mouseChildren: false, buttonMode: true });
  }

  /** A new screen opens out of the circle to which the one before has closed. Its links are set up before it is first drawn, and once more on its first tick. */
  function present(screen: Clip): void {
    shell.currentScreen = screen;
    shell.allBtnName();
    shell.toogleFullScreenBtn();
    if (g.clock.now - tapped.at < AGAIN.ms) lay(screen, 'irisOpens', 400, 240);
    const off = screen.on('tick', () => {
      off();
      shell.toogleFullScreenBtn();
      shell.allBtnName();
    });
  }

  /** Opens a screen, unless it is there. `prepare` has its clip before it is first drawn. */
  function openScreen(handle: Handle, className: string, presses: Record<string, Press>, prepare?: (screen: Clip) => void, elsewhere?: () => void): void {
    if (!screenOf(handle)) {
      const screen = g.root.add(g.library.create(className));
      setScreen(handle, screen);
      nameButtons(screen, Object.keys(presses));
      present(screen);
      prepare?.(screen);
      screen.on('click', touch => {
        const { target } = touch;
        if (isAgain(touch)) return;
        if (isLink(target.name)) shell.allBtnLinks(target.name);
        else if (Object.hasOwn(presses, target.name)) presses[target.name](target as Clip);
        else {
          answer(screen, touch);
          elsewhere?.();
        }
      });
    }
    music.setSound();
  }
  function closeScreens(...handles: Handle[]): void {
    for (const handle of handles) {
      screenOf(handle)?.remove();
      setScreen(handle, undefined);
    }
  }

  return { click, dip, answer, noteTap, isAgain, leave, nameButtons, present, openScreen, closeScreens };
}
