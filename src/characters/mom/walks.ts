/** How Mom comes into a level: farther away she is smaller, and what she comes through hides the rest of her. */
import type { Art, Classes } from '../../library/game.ts';
import { rect } from '../../stage/index.ts';
import type { Motion } from '../motion/act.ts';
import { act, mouths } from './rig.ts';

/** On every step she changes the leg she stands on; the free arm swings, the other one comes to rest on her hip. */
// biome-ignore format: a row for each part
const steps: Motion = { steps: [0, 2, 6, 9], keys: {
  body: [[0, {}, 'hit'], [2, { drop: -9, lean: 1.6 }], [4, {}, 'hit'], [6, { drop: -9, lean: -1.6 }], [8, {}, 'hit'], [9, { drop: -3, lean: 0.6 }], [10]],
  head: [[0, { turn: 3 }], [3, { turn: 6, y: 1 }], [7, { turn: 1, y: 1 }], [10, { turn: 3 }], [11]],
  hair: [[0, { turn: 2 }], [5, { turn: 2.5 }], [9, { turn: -2 }], [11]],
  near: [[0, { arm: -28, elbow: 40 }], [4, { arm: -6, elbow: 22 }], [8, { arm: -14, elbow: 24 }], [11]],
  far: [[0, { arm: 22, elbow: 24 }], [4, { arm: -6, elbow: -4 }], [8, { arm: 18, elbow: 20, wrist: 10 }], [11]],
} };
const walking = act({ name: 'momWalking', frames: 12, motion: steps, pose: { mouth: mouths.laugh, eyes: 12 } });

/** the opening of the garden gate */
const gate = rect(-343, -236, 98, 520);
const throughGate: Art = {
  name: 'tyyhjhj',
  layers: [
    {
      of: 'momWalking',
      mode: 'synched',
      x: -489.9,
      y: -39.6,
      scale: 0.635,
      mask: { 0: gate, 4: null },
      keys: { 10: { x: 0, y: -1, scale: 1, start: 10 }, 11: { on: false } },
    },
    { of: 'Symbol8', x: -483.6, y: 147.1, rx: 43.9, ry: 10.2, mask: { 0: gate, 4: null }, keys: { 10: { x: 9.3, y: 292.7, scale: 1.57 }, 11: { on: false } } },
  ],
  scripts: {
    11: (game, self) => {
      self.stop();
      game.stopSound(game.AppearSND);
      game.currentChar = game.scene('mom');
      game.scene('door').stopAt(0);
      game.doorcloseSND = game.playSound('DoorClose_Playden');
      game.scene('mom').stopAt('outtalk');
    },
  },
};
export const walks: Classes = [walking, throughGate];
