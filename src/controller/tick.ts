import type { Holder } from '../library/game.ts';
import type { Level } from '../library/level.ts';
import type { ShellServices } from '../library/shell.ts';
import type { Bubbles } from './bubbles.ts';
import { hideHand } from './cursor.ts';
import { wait } from './patience.ts';
import type { PickAndDrop } from './pick-and-drop.ts';
import type { Controller } from './state.ts';

/** What falls silent while somebody is carried. Matt's sob in the park isn't among it: that rings out until he is set down. */
const hushed: readonly [held: string, ...sounds: Holder[]][] = [
  ['Dbaby', 'sobbingSND', 'WatchSND', 'tensedSND'],
  ['Dall', 'sobbingSND', 'WatchSND', 'tensedSND'],
  ['Dmatt', 'mattsobbingSND', 'mattcrySND', 'mattclapSND', 'matttenseSND', 'clapSND2', 'matthappySND'],
  ['Dkids', 'etenseSND', 'esobSND', 'elaughSND'],
];

/** Brings a level's scene to life and drives it, tick by tick. */
export function ticksOf(g: Controller, shell: ShellServices, bubbles: Bubbles, input: PickAndDrop) {
  let carried = false;

  function checkEnd({ end }: Level): void {
    if (g.scene(end.who).currentLabel !== 'happy') return;
    end.meanwhile?.(g);
    // nothing is left to be picked: the page's own pointer comes back
    g.showHand = false;
    hideHand(g);
    g.showMouse();
    if (++g[`timeCounter${g.currentLevel}`] >= end.after) g.showLevelUp();
  }
  function setUpAgain({ setUp }: Level): void {
    const due = `setinitt${g.currentLevel}` as const;
    if (g[due]) setUp(g, true);
    g[due] = false;
  }

  function update(): void {
    const { level } = g;
    if (!level || shell.isAdPlaying || shell.Paused || g.levelupDone) return;
    if (g.dragObject) {
      hideHand(g);
      g.showHand = false;
      for (const [held, ...sounds] of hushed) if (g.scene(held) === g.dragObject) for (const sound of sounds) g.stopSound(g[sound]);
    } else if (carried && !g.scene('bighand').visible) g.showMouse(); // the hand picture comes with the next move only
    carried = !!g.dragObject;
    for (const work of level.tick) {
      if (work === 'setUp') setUpAgain(level);
      else if (work === 'end') checkEnd(level);
      else if (work === 'pops') bubbles.playHintAnim();
      else if (work === 'patience') for (const mood of level.patience) wait(g, mood);
      else work(g);
    }
  }

  /** returns what stops it all */
  return function setInitState(level: Level): () => void {
    const scene = g.currentStep!;
    g.levelupDone = shell.Paused = false;
    // once more on the first tick: by then the clips' own first scripts have run, and the set-up has the last word
    level.setUp(g, false);
    g[`setinitt${g.currentLevel}`] = true;
    g[`timeCounter${g.currentLevel}`] = 0;
    // a bubble takes no press away from what lies beneath it
    for (const bubble of Object.keys(level.bubbles)) g.scene(bubble).mouseEnabled = false;
    g.scene('bighand').name = 'bighand';
    g.showHand = true;
    g.scene('BtnVNQ').name = 'BtnVNQ';
    const full = g.scene('fullScreenBtn');
    Object.assign(full, { name: 'fullScreenBtn', mouseEnabled: true, mouseChildren: false });

    const listeners = [
      scene.on('press', input.onMouseDown),
      scene.on('click', input.onMouseClick),
      shell.stage.on('move', input.onMouseMove),
      shell.stage.on('release', input.onMouseUp),
      scene.on('tick', update),
    ];
    return () => {
      for (const off of listeners) off();
    };
  };
}
export type SetInitState = ReturnType<typeof ticksOf>;
