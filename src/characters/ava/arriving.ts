/** Ava comes in at the door, in small quick steps. */
import type { Classes } from '../../library/game.ts';
import type { Motion } from '../motion/act.ts';
import { ends } from '../motion/scripts.ts';
import { act, shadow, stacks } from './rig.ts';

// biome-ignore format: a row for each part
const trotting: Motion = { keys: {
  body: [[0, { drop: 3 }], [2, { drop: -4, lean: 1.6 }], [4, { drop: 3 }], [6, { drop: -4, lean: -1 }], [8, { drop: 3 }], [10]],
  head: [[0, { turn: 4, y: 2 }], [3, { turn: 2 }], [5, { turn: 5, y: 2 }], [7, { turn: 1 }], [10]],
  nearFoot: [[0], [2, { x: 8, y: -14, turn: -10 }], [4], [8]],
  farFoot: [[0], [4], [6, { x: 8, y: -14, turn: -10 }], [8]],
} };

export const arrivals: Classes = [
  act({ name: 'avaTrotting', frames: 11, motion: trotting, stack: [...stacks.legs, shadow] }),
  {
    name: 'avaTrotsIn',
    // far away she is small; in the end she stands where she will wait
    layers: [{ of: 'avaTrotting', mode: 'synched', x: -28.4, y: -146.3, scale: 0.619, keys: { 9: { x: 0, y: 0, scale: 1 }, 10: { on: false } } }],
    bounds: [-16.1, -151, 69.3, 110.5],
    scripts: { 10: ends() },
  },
];
