/** She dances for the others, thirteen frames a beat: a kick across on one leg, a hop onto both, a wheel with her arm, a little bow. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { during, except, rounds } from '../../motion/scripts.ts';
import { ground } from './places.ts';
import { act, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const dancing: Motion = { keys: {
  body: [[0], [6, { drop: 9, sway: 5, stretch: -0.015 }], [10, { drop: 4, sway: 24 }], [14, { sway: 29, stretch: 0.015 }], [20, { drop: 6, sway: 27, lean: -2 }], [26, { sway: 28, stretch: 0.012, lean: -1 }],
    [33, { drop: 7, sway: 26, lean: 1 }], [39, { sway: 28, stretch: 0.012, lean: 1 }], [46, { drop: 10, sway: 27, stretch: -0.02, lean: 1 }], [48, { drop: 0, sway: 27 }, 'hit'], [52, { drop: -14, sway: 26, stretch: 0.05 }], [57, { drop: -1, sway: 22, stretch: 0.02 }, 'hit'],
    [60, { drop: 15, sway: 20, stretch: -0.03 }], [66, { drop: 11, sway: 20, stretch: -0.01 }], [72, { drop: 4, sway: 9, lean: -3.4 }], [78, { drop: 8, sway: 20, stretch: -0.012 }], [85, { drop: 4, sway: 31, lean: 3.2, stretch: 0.01 }], [90, { drop: 2, sway: 24, stretch: 0.012 }], [96, { drop: 9, sway: 16, stretch: -0.02 }], [101, { drop: 1, sway: 2, stretch: 0.008 }], [104]],
  head: [[6, { turn: 3, y: 3 }], [11, { turn: 1, slide: 1 }], [17, { turn: -6, slide: 3 }], [21, { turn: -8.4, y: 2, slide: 3 }], [27, { turn: -5, slide: 2 }], [34, { turn: 0, y: 5 }], [40, { turn: 3, y: -1 }], [46, { turn: 5.5, y: 4, slide: -2 }], [53, { turn: 1, y: -3 }], [59, { turn: -12.4, y: 6 }], [62, { turn: -11, y: 10 }], [67, { turn: -9, y: 10, slide: -2 }], [74, { turn: -2, slide: -3 }], [80, { turn: 4 }], [86, { turn: 8.6, y: -1, slide: 3 }], [91, { turn: 6, slide: 2 }], [97, { turn: 1, y: 9 }], [102, { turn: -1, y: -1 }], [104]],
  mouth: [[6, { tall: -0.12 }], [14, { tall: 0.08 }], [33, { tall: -0.08 }], [40, { tall: 0.06 }], [46, { tall: -0.1 }], [52, { tall: 0.16, wide: 0.04 }], [60, { tall: -0.12 }], [72, { tall: 0.06 }], [79, { tall: -0.06 }], [86, { tall: 0.1 }], [97, { tall: -0.1 }], [104]],
  skirt: [[5, { swing: -2 }], [10, { swing: -9, wide: 0.02 }], [16, { swing: 9, wide: 0.04 }], [21, { swing: 3 }], [27, { swing: -2 }], [34, { swing: 2, wide: 0.03 }], [41, { swing: -2 }], [47, { wide: 0.02 }], [53, { wide: -0.04 }], [58, { wide: 0.1, swing: 3 }], [62, { wide: 0.03, swing: -4 }], [67, { swing: 1 }], [73, { swing: 7 }], [77, { swing: -6 }], [81, { swing: -7 }], [87, { swing: 8 }], [91, { swing: 2 }], [96, { swing: 7, wide: 0.03 }], [101, { swing: -4 }], [104]],
  nearFoot: [[9, {}, 'hit'], [14, { x: 46, y: -26, turn: -6 }], [20, { x: 103, y: -23, turn: -34 }], [26, { x: 92, y: -14, turn: -20 }], [33, { x: 104, y: -23, turn: -36 }], [39, { x: 92, y: -14, turn: -20 }], [46, { x: 103, y: -20, turn: -34 }], [51, { x: 94, y: -34, turn: -28 }], [55, { x: 50, y: -24, turn: -8 }], [58, { x: 32 }, 'hit'],
    [66, { x: 32 }, 'hit'], [69, { x: 20, y: -12 }], [72, { x: 10 }, 'hit'], [79, { x: 10 }, 'hit'], [82, { x: 20, y: -12 }], [85, { x: 30 }, 'hit'], [96, { x: 30 }, 'hit'], [99, { x: 12, y: -9 }], [102, {}, 'hit'], [104]],
  farFoot: [[48, {}, 'hit'], [52, { y: -16, turn: 14 }], [57, {}, 'hit'], [104]],
  near: [[5, { arm: -5, elbow: -10, wrist: -8 }], [12, { arm: 26, elbow: 40, wrist: -20 }], [21, { arm: 62, elbow: 104, wrist: 8 }], [25, { arm: 55, elbow: 92, wrist: -6 }], [31, { arm: 58, elbow: 96, wrist: 4 }], [38, { arm: 40, elbow: 70, wrist: -16 }], [46, { arm: 70, elbow: 92, wrist: 12 }], [51, { arm: 74, elbow: 88, wrist: 6 }], [58, { arm: 60, elbow: 60, wrist: 20 }],
    [65, { arm: 14, elbow: 56, wrist: -10 }], [72, { arm: 34, elbow: 104, wrist: 10 }], [79, { arm: 22, elbow: 60, wrist: -14 }], [85, { arm: 40, elbow: 112, wrist: 12 }], [90, { arm: 34, elbow: 92, wrist: 6 }], [96, { arm: 14, elbow: 22, wrist: 16 }], [101, { arm: -3, elbow: -5, wrist: -6 }], [104]],
  far: [[6, { arm: -5, elbow: -10, wrist: -8 }], [13, { arm: 20, elbow: 18, wrist: -20 }], [22, { arm: 60, elbow: 52, wrist: 12 }], [27, { arm: 54, elbow: 42, wrist: -4 }], [31, { arm: 57, elbow: 46 }], [39, { arm: 36, elbow: 24, wrist: -18 }], [47, { arm: 62, elbow: 58, wrist: 12 }], [52, { arm: 68, elbow: 62, wrist: 4 }], [59, { arm: 52, elbow: 40, wrist: 18 }],
    [66, { arm: 12, elbow: 60, wrist: -8 }], [72, { arm: 46, elbow: 110 }], [78, { arm: 62, elbow: 200 }], [84, { arm: 46, elbow: 306 }], [90, { arm: 40, elbow: 392, wrist: 10 }], [91, { arm: 39, elbow: 32, wrist: 11 }], [96, { arm: 16, elbow: 20, wrist: 12 }], [102, { arm: -3, elbow: -5, wrist: -6 }], [104]],
} };

const shadow: Layer = {
  ...ground,
  keys: {
    10: { x: 24, sx: 0.65, ease: 0.5 },
    15: { x: 34, sx: 0.54 },
    51: { x: 34 },
    58: { x: 16 },
    95: { x: 16, sx: 0.54 },
    104: { x: 2, sx: 0.91, ease: 0.5 },
  },
};
// as long as her feet stand as ever, her legs do, too
const [standing, dancingLegs] = [except(10, 101), during(10, 101)];

export const dance: Classes = [
  act({
    name: 'bodyBabydance01',
    frames: 105,
    motion: dancing,
    stack: [
      ...(['nearHand', 'farHand', 'nearFore', 'farFore'] as const),
      ...stack.head,
      'dress',
      'torso',
      ...stack.arms,
      'nearShodLeg',
      'farShodLeg',
      ...stack.legs,
      shadow,
    ],
    pose: { mouth: mouth.laugh, face: 7, nearFore: 0, farFore: 0 },
    hands: { near: { 0: 'rest', 15: 'fist', 70: 'bent', 82: 'fist', 100: 'rest' }, far: { 0: 'rest', 15: 'fist', 70: 'bent', 81: 'fist', 100: 'rest' } },
    wears: { nearFore: 'hand', farFore: 'hand', torso: 'c_body' },
    keys: {
      nearShodLeg: standing,
      farShodLeg: standing,
      ...Object.fromEntries(stack.legs.map(part => [part, dancingLegs])),
    },
    scripts: rounds('danceCount', 2, 104),
  }),
];
