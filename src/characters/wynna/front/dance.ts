/** She dances for the others, thirteen frames a beat: a leg across and a hop on the other one, to every clap; a big one onto both, a wheel with her arm, and from side to side until she bows. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { ground } from './places.ts';
import { act, bends, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const dancing: Motion = { keys: {
  body: [[0], [6, { drop: 12, sway: 4, stretch: -0.02, lean: 0.6 }], [10, { drop: 5, sway: 24 }], [14, { drop: 3, sway: 29, stretch: 0.015 }], [20, { drop: 10, sway: 27, lean: -2.4, stretch: -0.012 }], [23, { drop: -6, sway: 28, stretch: 0.03, lean: -1.6 }], [26, { drop: 4, sway: 28, stretch: 0.014, lean: -1 }, 'hit'], [29, { drop: 13, sway: 27, stretch: -0.02 }],
    [33, { drop: 9, sway: 26, lean: 1.4 }], [36, { drop: -6, sway: 27, stretch: 0.03, lean: 1.8 }], [39, { drop: 4, sway: 28, stretch: 0.014, lean: 1.4 }, 'hit'], [42, { drop: 12, sway: 28, stretch: -0.02, lean: 1.2 }], [46, { drop: 13, sway: 27, stretch: -0.026, lean: 1 }], [48, { drop: 3, sway: 27 }, 'hit'], [52, { drop: -16, sway: 26, stretch: 0.05 }], [57, { drop: 1, sway: 22, stretch: 0.02 }, 'hit'],
    [60, { drop: 18, sway: 20, stretch: -0.035 }], [66, { drop: 12, sway: 20, stretch: -0.01 }], [72, { drop: 6, sway: 4, lean: -3.4, stretch: 0.01 }], [75, { drop: 12, sway: 5, lean: -2.6, stretch: -0.016 }], [79, { drop: 9, sway: 20 }], [85, { drop: 6, sway: 32, lean: 3.4, stretch: 0.01 }], [88, { drop: 12, sway: 31, lean: 2.6, stretch: -0.016 }], [92, { drop: 5, sway: 22, stretch: 0.012 }], [96, { drop: 12, sway: 14, stretch: -0.025 }], [101, { drop: 1, sway: 2, stretch: 0.01 }], [104]],
  head: [[6, { turn: 4, y: 4 }], [11, { turn: 1, slide: 1 }], [17, { turn: -6, slide: 3 }], [21, { turn: -8.4, y: 4, slide: 3 }], [24, { turn: -5, y: -2, slide: 3 }], [30, { turn: -2, y: 6, slide: 2 }], [34, { turn: 2, y: 3 }], [37, { turn: 4, y: -2 }], [43, { turn: 7, y: 6, slide: -2 }], [46, { turn: 5.5, y: 5, slide: -2 }], [53, { turn: 1, y: -3 }], [59, { turn: -12.4, y: 6 }], [62, { turn: -11, y: 10 }], [67, { turn: -9, y: 10, slide: -2 }],
    [73, { turn: 5, slide: -3 }], [76, { turn: 7, y: 5, slide: -3 }], [80, { turn: 1, y: 1 }], [86, { turn: -5, y: -1, slide: 3 }], [89, { turn: -7, y: 5, slide: 3 }], [93, { turn: 3, y: -1, slide: 2 }], [97, { turn: 2, y: 11 }], [102, { turn: -1, y: -1 }], [104]],
  mouth: [[6, { tall: -0.12 }], [14, { tall: 0.08 }], [20, { tall: -0.1 }], [24, { tall: 0.12 }], [29, { tall: -0.1 }], [36, { tall: 0.12 }], [42, { tall: -0.1 }], [46, { tall: -0.1 }], [52, { tall: 0.18, wide: 0.04 }], [60, { tall: -0.12 }], [72, { tall: 0.08 }], [76, { tall: -0.08 }], [86, { tall: 0.1 }], [89, { tall: -0.08 }], [97, { tall: -0.1 }], [104]],
  skirt: [[5, { swing: -2 }], [10, { swing: -9, wide: 0.02 }], [16, { swing: 9, wide: 0.04 }], [21, { swing: 3 }], [24, { wide: -0.02, swing: -2 }], [27, { wide: 0.08 }], [31, { swing: 2 }], [37, { wide: -0.02, swing: -2 }], [40, { wide: 0.08 }], [44], [47, { wide: 0.02 }], [53, { wide: -0.04 }], [58, { wide: 0.12, swing: 3 }], [62, { wide: 0.03, swing: -4 }], [67, { swing: 1 }], [73, { swing: 2, wide: 0.05 }], [77, { swing: -7, wide: 0.04 }], [81, { swing: -6 }], [86, { swing: 1, wide: 0.05 }], [90, { swing: 6, wide: 0.03 }], [96, { swing: 7, wide: 0.03 }], [101, { swing: -4 }], [104]],
  nearFoot: [[9, {}, 'hit'], [14, { x: 46, y: -28, turn: -6 }], [20, { x: 98, y: -24, turn: -34 }], [23, { x: 98, y: -40, turn: -20 }], [27, { x: 90, y: -18, turn: -24 }], [33, { x: 98, y: -24, turn: -36 }], [36, { x: 98, y: -40, turn: -20 }], [40, { x: 90, y: -18, turn: -24 }], [46, { x: 98, y: -22, turn: -34 }], [51, { x: 92, y: -40, turn: -28 }], [55, { x: 50, y: -26, turn: -8 }], [58, { x: 32 }, 'hit'],
    [66, { x: 32 }, 'hit'], [69, { x: 14, y: -14, turn: 12 }], [72, { x: 4 }, 'hit'], [79, { x: 4 }, 'hit'], [82, { x: 22, y: -12 }], [85, { x: 36 }, 'hit'], [96, { x: 34 }, 'hit'], [99, { x: 12, y: -10 }], [102, {}, 'hit'], [104]],
  farFoot: [[20, {}, 'hit'], [23, { y: -13, turn: 10 }], [26, {}, 'hit'], [33, {}, 'hit'], [36, { y: -13, turn: 10 }], [39, {}, 'hit'], [48, {}, 'hit'], [52, { y: -20, turn: 14 }], [57, {}, 'hit'], [72, {}, 'hit'], [75, { x: -8, y: -9, turn: -10 }], [78, { x: -6 }, 'hit'], [80, { x: -6 }, 'hit'], [83, { x: 8, y: -12, turn: 14 }], [86, { x: 14 }, 'hit'], [91, { x: 14 }, 'hit'], [94, { x: 6, y: -8 }], [97, {}, 'hit'], [104]],
  near: [[5, { arm: -8, elbow: -16, wrist: -8 }], [12, { arm: 26, elbow: 40, wrist: -20 }], [20, { arm: 58, elbow: 98, wrist: 8 }], [24, { arm: 74, elbow: 112, wrist: 14 }], [29, { arm: 48, elbow: 74, wrist: -16 }], [33, { arm: 58, elbow: 96, wrist: 4 }], [38, { arm: 36, elbow: 60, wrist: -18 }], [46, { arm: 70, elbow: 92, wrist: 12 }], [51, { arm: 80, elbow: 92, wrist: 8 }], [58, { arm: 60, elbow: 60, wrist: 20 }],
    [65, { arm: 12, elbow: 56, wrist: -10 }], [72, { arm: 40, elbow: 116, wrist: 12 }], [76, { arm: 26, elbow: 70, wrist: -12 }], [79, { arm: 20, elbow: 56, wrist: -14 }], [85, { arm: 46, elbow: 120, wrist: 14 }], [90, { arm: 34, elbow: 92, wrist: 6 }], [96, { arm: 14, elbow: 22, wrist: 16 }], [101, { arm: -3, elbow: -5, wrist: -6 }], [104]],
  far: [[6, { arm: -8, elbow: -16, wrist: -8 }], [13, { arm: 20, elbow: 18, wrist: -20 }], [21, { arm: 60, elbow: 52, wrist: 12 }], [25, { arm: 74, elbow: 66, wrist: 14 }], [30, { arm: 50, elbow: 34, wrist: -14 }], [34, { arm: 57, elbow: 46 }], [39, { arm: 34, elbow: 20, wrist: -18 }], [47, { arm: 62, elbow: 58, wrist: 12 }], [52, { arm: 76, elbow: 70, wrist: 8 }], [59, { arm: 52, elbow: 40, wrist: 18 }],
    [66, { arm: 12, elbow: 60, wrist: -8 }], [72, { arm: 46, elbow: 110 }], [78, { arm: 62, elbow: 200 }], [84, { arm: 46, elbow: 306 }], [90, { arm: 40, elbow: 392, wrist: 10 }], [91, { arm: 39, elbow: 32, wrist: 11 }], [96, { arm: 16, elbow: 20, wrist: 12 }], [102, { arm: -3, elbow: -5, wrist: -6 }], [104]],
} };

const shadow: Layer = {
  ...ground,
  keys: {
    10: { x: 24, sx: 0.65, ease: 0.5 },
    15: { x: 34, sx: 0.54 },
    20: {},
    23: { sx: 0.47 },
    26: { sx: 0.54 },
    33: {},
    36: { sx: 0.47 },
    39: { sx: 0.54 },
    51: { x: 34 },
    58: { x: 16 },
    95: { x: 16, sx: 0.54 },
    104: { x: 2, sx: 0.91, ease: 0.5 },
  },
};

export const dance: Classes = [
  act({
    name: 'bodyBabydance01',
    frames: 105,
    motion: dancing,
    stack: [...stack.above, ...stack.bending, shadow],
    pose: { mouth: mouth.laugh, nearFore: 0, farFore: 0 },
    hands: { near: { 0: 'rest', 15: 'fist', 70: 'bent', 82: 'fist', 100: 'rest' }, far: { 0: 'rest', 15: 'fist', 70: 'bent', 81: 'fist', 100: 'rest' } },
    wears: { nearFore: 'hand', farFore: 'hand', torso: 'c_body' },
    keys: bends(10, 101),
    scripts: rounds('danceCount', 2, 104),
  }),
];
