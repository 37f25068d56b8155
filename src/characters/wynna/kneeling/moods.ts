/** What she does on her knees while she waits: her weight rests on her heels, so she bounces and rocks rather than sways. */
import type { Art } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { arms, hearts } from '../turned/moods.ts';
import { mouth } from '../turned/rig.ts';
import { kneel } from './rig.ts';

/** In breath she grows off her heels, and sinks back on them. */
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[10, { stretch: 0.018, lean: 0.5 }], [12, { stretch: 0.017, lean: 0.7 }]],
  head: [[13, { turn: 2.4, y: -1, x: 0.6 }]],
  hair: [[7, { turn: -0.6 }], [18, { turn: 0.6 }]],
  ...arms([[10, { shrug: 1.4, arm: 2 }], [14, { shrug: 1, arm: 3, elbow: 5, wrist: 6 }]]),
} };

/** Bounces on her heels: a dip, ha with her head thrown back and her arms flying, and a smaller ha. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.035, drop: 3, lean: -0.8 }], [6, { stretch: 0.04, lean: 1.4 }], [8, { stretch: -0.016, drop: 1.5, lean: 0.4 }], [10, { stretch: 0.018, lean: 0.8 }]],
  head: [[2, { turn: -2.5, y: 2.5 }], [6, { turn: 5.5, x: 1, y: -3 }], [8, { turn: 3, y: 2 }], [10, { turn: 3.5, y: -1.5 }]],
  hair: [[4, { turn: -1.4 }], [8, { turn: 1.4 }]],
  mouth: [[2, { tall: -0.14 }], [6, { wide: 0.07, tall: 0.16 }], [8, { tall: -0.1 }], [10, { tall: 0.08 }]],
  near: [[3, { shrug: -1, arm: -2, elbow: -6 }], [7, { shrug: 5, arm: 16, elbow: 30, wrist: 12 }], [9, { shrug: 1, arm: 10, elbow: 12, wrist: -6 }], [11, { shrug: 1, arm: 8, elbow: 12 }]],
  far: [[2, { shrug: -1, arm: 4, elbow: 10 }], [6, { shrug: 5, arm: 24, elbow: 78, wrist: 20 }], [8, { shrug: 1, arm: 16, elbow: 50, wrist: -14 }], [10, { shrug: 2, arm: 10, elbow: 34, wrist: 6 }]],
} };

export const laugh = { frames: 13, motion: laughing, pose: { mouth: mouth.laugh } } as const;

export const moods: Art[] = [
  kneel({ name: 'bodyBaby34normalL', frames: 24, motion: waiting, smile: 0.952 }),
  kneel({ name: 'bodyBaby34laughL', ...laugh }),
  kneel({ name: 'bodyBaby34laughhappy', ...laugh, first: hearts }),
];
