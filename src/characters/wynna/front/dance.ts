/** She dances for the others, a leg up and across: her arms pump, she hops onto both feet, and one arm goes round like a wheel. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { ground } from './places.ts';
import { act, bends, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const dancing: Motion = { keys: {
  body: [[4, { drop: 10, sway: -6, stretch: -0.02 }], [10, { drop: 6, sway: 25, stretch: 0.01 }], [14, { drop: 8, sway: 30, stretch: 0.01, lean: -1 }], [20, { drop: 9, sway: 28, stretch: 0.01, lean: -2 }], [26, { drop: 17, sway: 28, stretch: -0.015, lean: -1 }], [32, { drop: 9, sway: 28, stretch: 0.01, lean: 0.6 }], [38, { drop: 17, sway: 28, stretch: -0.015, lean: 1.4 }], [42, { drop: 11, sway: 28, lean: 1.4 }], [46, { drop: 18, sway: 28, stretch: -0.025, lean: 1 }], [52, { drop: -14, sway: 27, stretch: 0.05 }], [58, { drop: 8, sway: 24, lean: -1 }, 'hit'],
    [61, { drop: 20, sway: 24, stretch: -0.035, lean: -2 }], [66, { drop: 12, sway: 22, lean: -2 }], [72, { drop: 5, sway: 20, stretch: 0.01, lean: -1.4 }], [78, { drop: 14, sway: 24, stretch: -0.015, lean: 0.6 }], [84, { drop: 5, sway: 28, stretch: 0.01, lean: 2 }], [90, { drop: 13, sway: 26, stretch: -0.01, lean: 1 }], [95, { drop: 13, sway: 20, stretch: -0.02 }], [101, { drop: 1, sway: 1, stretch: 0.012 }], [104]],
  head: [[5, { turn: 4, y: 5 }], [11, { turn: 2, y: -1, slide: 1 }], [20, { turn: -7, slide: 3 }], [27, { turn: -4, y: 5, slide: 2 }], [33, { y: -1 }], [39, { turn: 3, y: 5, slide: -1 }], [45, { turn: 5.4, y: 3, slide: -2 }], [53, { turn: -2, y: -4 }], [58, { turn: -12.4, y: 3 }], [62, { turn: -12, y: 9 }], [66, { turn: -9, y: 10, slide: -2 }], [73, { turn: -3, y: -1, slide: -2 }], [79, { turn: 4, y: 4, slide: 2 }], [84, { turn: 7.5, slide: 3 }], [95, { turn: 3, y: 9, slide: 1 }], [102, { turn: -1, y: -1 }], [104]],
  mouth: [[5, { tall: -0.12 }], [14, { tall: 0.08 }], [26, { tall: -0.1 }], [32, { tall: 0.1 }], [38, { tall: -0.1 }], [46, { tall: -0.1 }], [52, { tall: 0.18, wide: 0.04 }], [61, { tall: -0.12 }], [72, { tall: 0.1 }], [78, { tall: -0.08 }], [84, { tall: 0.12 }], [95, { tall: -0.1 }], [104]],
  // it swings on when she has stopped
  skirt: [[6, { swing: 4 }], [11, { swing: -10, wide: 0.02 }], [17, { swing: -1, wide: 0.05 }], [22, { swing: -6 }], [28, { swing: -3, wide: 0.07 }], [34, { swing: -5 }], [40, { swing: -3, wide: 0.07 }], [47, { swing: -4, wide: 0.03 }], [53, { wide: -0.04 }], [59, { wide: 0.14, swing: 3 }], [64, { wide: 0.03, swing: -3 }], [73, { swing: 3, wide: 0.02 }], [80, { swing: -5, wide: 0.05 }], [87, { swing: 4, wide: 0.02 }], [96, { swing: 7, wide: 0.04 }], [101, { swing: -4 }], [104]],
  nearFoot: [[9, {}, 'hit'], [13, { x: 40, y: -22, turn: -10 }], [20, { x: 104, y: -20, turn: -60 }], [26, { x: 102, y: -14, turn: -52 }], [32, { x: 104, y: -20, turn: -62 }], [38, { x: 102, y: -14, turn: -52 }], [45, { x: 104, y: -18, turn: -60 }], [51, { x: 98, y: -42, turn: -66 }], [55, { x: 62, y: -26, turn: -20 }], [58, { x: 34 }, 'hit'], [96, { x: 34 }, 'hit'], [99, { x: 14, y: -10 }], [102, {}, 'hit'], [104]],
  farFoot: [[48, {}, 'hit'], [52, { x: 4, y: -18, turn: 12 }], [57, { x: 8 }, 'hit'], [95, { x: 8 }, 'hit'], [98, { x: 4, y: -7 }], [100, {}, 'hit'], [104]],
  near: [[5, { arm: -8, elbow: -14, wrist: -8 }], [12, { arm: 34, elbow: 20, wrist: -20 }], [22, { shrug: 3, arm: 74, elbow: 42, wrist: 10 }], [30, { shrug: 4, arm: 78, elbow: 42 }], [38, { arm: 54, elbow: 34, wrist: -16 }], [46, { shrug: 8, arm: 88, elbow: 36, wrist: 10, grown: 0.1 }], [52, { shrug: 6, arm: 95, elbow: 26, wrist: 18, grown: 0.2 }], [59, { arm: 62, elbow: 40, wrist: 18 }], [66, { arm: 22, elbow: 46, wrist: -10 }], [75, { arm: 46, elbow: 76, wrist: 12 }], [84, { arm: 26, elbow: 30, wrist: -14 }], [91, { arm: 30, elbow: 34, wrist: 6 }], [97, { arm: 10, elbow: 14, wrist: 14 }], [102, { arm: -3, elbow: -5, wrist: -6 }], [104]],
  far: [[6, { arm: -8, elbow: -14, wrist: -8 }], [13, { arm: 30, elbow: 14, wrist: -20 }], [22, { shrug: 2, arm: 66, elbow: 26, wrist: 10 }], [30, { shrug: 2, arm: 70, elbow: 28 }], [39, { arm: 44, elbow: 18, wrist: -16 }], [47, { shrug: 4, arm: 74, elbow: 34, wrist: 12 }], [52, { shrug: 6, arm: 80, elbow: 38, wrist: 6 }], [60, { arm: 54, elbow: 34, wrist: 18 }],
    [66, { arm: 22, elbow: 44, wrist: -10 }], [72, { arm: 58, elbow: 88 }], [77, { shrug: -8, arm: 34, elbow: 176 }], [84, { arm: 30, elbow: 306 }], [90, { arm: 34, elbow: 392, wrist: 10 }, 'hit'], [91, { arm: 33, elbow: 36, wrist: 11 }], [97, { arm: 12, elbow: 16, wrist: 14 }], [102, { arm: -3, elbow: -5, wrist: -6 }], [104]],
} };

/**
 * It follows her weight: x goes to 22 and 30 on frames 10 and 15, about where the body's sway
 * reaches 25 and 30, and comes back to 2 by frame 104. Only sx shrinks, to 0.54, since she first
 * stands on one leg and later has her feet closer together, the near one at x 34 and the far one
 * at 8. No key lies between 15 and 95, so the hop around frame 52 leaves its width alone. The keys
 * given here take the place of any that ground has, so they must cover the whole dance.
 */
const shadow: Layer = {
  ...ground,
  keys: { 4: {}, 10: { x: 22, sx: 0.65 }, 15: { x: 30, sx: 0.54 }, 95: { x: 24, sx: 0.54 }, 104: { x: 2, sx: 0.91, ease: 0.5 } },
};

/**
 * Each track of the motion ends in an empty key on 104, the last of 105 frames and the one given
 * to rounds, so a new frame count means moving them all. The wheel is in the far arm: its elbow
 * climbs from 88 on frame 72 to 392 on frame 90, then is written as 36 on frame 91. As 392 is a
 * full turn plus 32, that is a step of 4 degrees and not a spin backwards; keep the two keys on
 * neighbouring frames. The far hand changes to its wave on 81, a frame before the near one.
 */
export const dance: Classes = [
  act({
    name: 'wynnaDances',
    frames: 105,
    motion: dancing,
    stack: [...stack.above, ...stack.bending, shadow],
    pose: { mouth: mouth.laugh, nearFore: 0, farFore: 0 },
    hands: { near: { 0: 'rest', 15: 'wave', 70: 'bent', 82: 'wave', 100: 'rest' }, far: { 0: 'rest', 15: 'wave', 70: 'bent', 81: 'wave', 100: 'rest' } },
    wears: { nearFore: 'wynnaFrontForearmDancing', farFore: 'wynnaFrontForearmDancing', torso: 'wynnaFrontTorsoDancing' },
    keys: bends(10, 101),
    scripts: rounds('danceCount', 2, 104),
  }),
];
