/*
 * Builds the one object `g` on which the game runs: state and the shell's services first, then the
 * operations of the parts, copied into it. The parts keep `g` and reach each other through it when
 * called, so it is filled in place, never replaced. Last, a clip whose script opens the welcome
 * screen goes on the root.
 */
import { holderNames, toldNames } from '../library/game.ts';
import type { Level } from '../library/level.ts';
import type { ShellServices } from '../library/shell.ts';
import { bubblesOf } from './bubbles.ts';
import { flowOf } from './flow.ts';
import { handOf } from './hand.ts';
import { levels as all } from './levels.ts';
import { musicOf } from './music.ts';
import { pickAndDropOf } from './pick-and-drop.ts';
import { sceneOf } from './scene.ts';
import { firstState, type Play } from './state.ts';
import { ticksOf } from './tick.ts';

/**
 * The game: one flat object of state and operations, which every clip's script gets. The library must hold its classes
 * by now. The first tick opens the welcome screen.
 */
export function startController(shell: ShellServices, { levels = all, random = Math.random }: { levels?: readonly Level[]; random?: () => number } = {}): Play {
  const { library, stage } = shell;
  const g = {
    ...firstState(),
    ...Object.fromEntries(holderNames.map(name => [name, undefined])),
    library,
    clock: stage.clock,
    root: stage.root,
    maxLevel: levels.length,
    // Levels count from 1: `currentLevel` 1 gives `levels[0]`, and 0 gives undefined, which
    // callers test for.
    get level() {
      return levels[g.currentLevel - 1];
    },
    random,
    playSound: shell.playSound,
    stopSound: shell.stopSound,
    showMouse: shell.showMouse,
    hideMouse: shell.hideMouse,
  } as Play;
  // Asks the whole list, not just the running level: the first level that has this name in `told`
  // answers.
  for (const name of toldNames) g[name] = () => levels.find(level => level.told?.[name])?.told?.[name]?.(g);

  const bubbles = bubblesOf(g);
  const input = pickAndDropOf(g, shell, {
    hint: bubbles.resetHint,
    mhint: bubbles.resetMHint,
    chint: bubbles.resetCHint,
    ehint: bubbles.resetEHint,
    momhint: bubbles.resetMom1Hint,
    momhint_1: bubbles.resetMomHint,
  });
  // On equal names the later part wins.
  Object.assign(g, sceneOf(g), bubbles, handOf(g), input, flowOf(g, shell, musicOf(g, shell), ticksOf(g, shell, bubbles, input)));

  library.host = g;
  library.define({ name: 'Playden1', scripts: { 0: () => g.createWelcome() } });
  stage.root.add(library.create('Playden1'));
  return g;
}
