import { readFileSync } from 'node:fs';
import { classes } from '../src/controller/classes.ts';
import { startController } from '../src/controller/index.ts';
import type { Classes } from '../src/library/game.ts';
import { type Demand, type Level, partsOf } from '../src/library/level.ts';
import * as outlines from '../src/library/outlines.ts';
import { type PictureId, pictureSizes } from '../src/library/picture-sizes.ts';
import { fingertip } from '../src/library/shared/pointer.ts';
import { quietShell } from '../src/library/shell.ts';
import type { Clip, Node } from '../src/stage/index.ts';

const pictures = {
  size: (id: string) => pictureSizes[id as PictureId],
  solid: (id: string, x: number, y: number) => outlines.solid(id as PictureId, x, y),
};

type Options = { levels?: readonly Level[]; more?: Classes; random?: () => number; mouse?: boolean };

/** Plays the game without a page: waits for a bubble or the hand, taps at places of the stage, and steps the clock. */
export function robot({ levels, more = [], random, mouse = false }: Options = {}) {
  outlines.load(readFileSync(new URL('../www/outlines.bin', import.meta.url)));
  const shell = quietShell(pictures);
  shell.isMobile = !mouse;
  const known = new Set(classes.map(art => art.name));
  shell.library.define(...classes, ...more.filter(art => !known.has(art.name)));
  const game = startController(shell, { levels, random });
  const { stage } = shell;

  const player = {
    game,
    shell,
    stage,
    tick: (times = 1) => stage.tick(times),
    /** steps the clock until something holds; gives up after a minute of play */
    until(what: string, holds: () => unknown, ticks = 24 * 60): void {
      for (let i = 0; !holds(); i++) {
        if (i === ticks) throw new Error(`Waited in vain for ${what}`);
        stage.tick();
      }
    },

    /** as when somebody rings up in the middle of it */
    pause(ticks = 48): void {
      game.callPause();
      stage.tick(ticks);
      game.callUnpause();
    },

    move: (x: number, y: number) => stage.move(x, y, 0, mouse),
    tap(x: number, y: number): void {
      if (mouse) stage.move(x, y, 0, true);
      stage.press(x, y);
      stage.release(x, y);
    },
    /** A place where this clip takes the press, near its middle. */
    placeOf(clip: Node): readonly [number, number] {
      const [x, y] = clip.toStage(0, 0);
      for (let r = 0; r < 300; r += 6) {
        for (let i = 0; i < Math.max(1, r); i++) {
          const angle = (i / Math.max(1, r)) * 2 * Math.PI;
          const at = [x + r * Math.cos(angle), y + r * Math.sin(angle)] as const;
          if (at[0] > 0 && at[0] < 800 && at[1] > 0 && at[1] < 480 && stage.targetAt(...at) === clip) return at;
        }
      }
      throw new Error(`No press reaches ${clip.name || clip.className}`);
    },
    /** a child of the running scene */
    tapOn: (path: string) => player.tap(...player.placeOf(game.scene(path))),
    /** a button of the screen that is up, or of the popup; waits out its bounce */
    push(button: string): void {
      const panel: Clip | undefined = game.levelUp?.child('mc') ?? shell.currentScreen;
      if (!panel) throw new Error('No screen is up');
      player.tap(...player.placeOf(panel.child(button)));
      stage.tick(6);
    },

    /** until a demand has popped up */
    asked(demand: Demand): void {
      player.until(demand, () => game.asks(...partsOf(demand), true));
    },
    /** where a hand taps now */
    pointed(): readonly [number, number] | undefined {
      for (const name of ['hand_1', 'hand']) {
        const hand = game.scene(name);
        const tapping = hand.child('hand2');
        const at = tapping.toStage(...fingertip);
        if (hand.visible && hand.currentFrame > 0 && hand.children.includes(tapping) && at[0] < 800) return at;
      }
      return undefined;
    },
    /** waits for the hand and does as it shows */
    followHand(): void {
      player.until('the hand', player.pointed);
      player.tap(...player.pointed()!);
    },

    /** from wherever the game stands to the running level */
    startLevel(): void {
      if (!game.welcome && !game.levelInstruction) player.until('the welcome screen', () => game.welcome);
      if (game.welcome) player.push('BtnPlay');
      player.push('BtnStart');
    },
  };
  return player;
}
export type Robot = ReturnType<typeof robot>;
