/**
 * She dances for the others, thirteen frames a beat, and whoever watches can do it, too: hands up and the hips to one side
 * and the other, a twirl, the hips again, quicker, and a jump.
 */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { act as turnedAct, mouth as turnedMouth, stack as turnedStack } from '../turned/rig.ts';
import { ground } from './places.ts';
import { act, bends, mouth, stack } from './rig.ts';

/** the frames on which she is seen from the side, first from the one and then from the other */
const twirl = [54, 61, 68] as const;

/** Hands up beside her cheeks, never before them: one higher than the other. */
const high = { shrug: 9, arm: 94, elbow: 45, wrist: 4 };
const wide = { shrug: 4, arm: 78, elbow: 48, wrist: -8 };
// biome-ignore format: a row for each part
const dancing: Motion = { keys: {
  all: [[twirl[0] - 1], [twirl[0], { size: -1 }], [twirl[2] - 1, { size: -1 }], [twirl[2]]],
  body: [[6, { drop: 18, stretch: -0.03 }], [13, { drop: 12, sway: -27, lean: 3 }], [19, { drop: 2, stretch: 0.02 }], [26, { drop: 12, sway: 27, lean: -3 }], [32, { drop: 2, stretch: 0.02 }], [39, { drop: 12, sway: -27, lean: 3 }], [44, { drop: 3, sway: 4, stretch: 0.01 }], [50, { drop: 20, stretch: -0.035 }], [54, { drop: 2, stretch: 0.02 }], [68, { drop: 4 }],
    [71, { drop: 16, stretch: -0.02 }], [75, { drop: 11, sway: 19, lean: -3 }], [78, { drop: 3, sway: 2 }], [81, { drop: 11, sway: -19, lean: 3 }], [85, { drop: 4, sway: -2 }], [89, { drop: 20, stretch: -0.04 }, 'hit'], [93, { drop: -18, stretch: 0.05 }], [97, { drop: 2 }, 'hit'], [100, { drop: 14, stretch: -0.025 }], [104]],
  head: [[6, { y: 7 }], [13, { turn: 8, slide: -2, y: 2 }], [19, { y: -2 }], [26, { turn: -8, slide: 2, y: 2 }], [32, { y: -2 }], [39, { turn: 8, slide: -2, y: 2 }], [45, { y: -1 }], [50, { turn: 3, y: 8 }], [54, { turn: -2 }], [68, { turn: 4 }], [71, { y: 5 }], [75, { turn: -8, slide: 2, y: 1 }], [81, { turn: 8, slide: -2, y: 1 }], [89, { y: 9 }], [93, { y: -5 }], [100, { y: 6 }], [104]],
  mouth: [[6, { tall: -0.12 }], [13, { tall: 0.1 }], [19, { tall: -0.08 }], [26, { tall: 0.1 }], [32, { tall: -0.08 }], [39, { tall: 0.1 }], [50, { tall: -0.12 }], [75, { tall: 0.08 }], [81, { tall: 0.08 }], [89, { tall: -0.12 }], [93, { tall: 0.18, wide: 0.04 }], [104]],
  // it swings on when the hips have stopped
  skirt: [[8, { swing: 6 }], [14, { swing: -9, wide: 0.05 }], [19, { swing: -12, wide: 0.02 }], [27, { swing: 9, wide: 0.05 }], [32, { swing: 12, wide: 0.02 }], [40, { swing: -9, wide: 0.05 }], [46, { swing: -8 }], [53, { swing: 10, wide: 0.1 }], [68, { swing: -10, wide: 0.12 }], [72, { swing: -6, wide: 0.06 }], [76, { swing: 3, wide: 0.06 }], [82, { swing: -4, wide: 0.06 }], [87, { swing: -4 }], [93, { wide: -0.04 }], [98, { wide: 0.14 }], [104]],
  nearFoot: [[8, {}, 'hit'], [11, { x: -6, y: -8 }], [13, { x: -10 }, 'hit'], [90, { x: -10 }, 'hit'], [93, { x: -10, y: -22, turn: -12 }], [97, { x: -10 }, 'hit'], [99, { x: -10 }], [101, { x: -4, y: -5 }], [103]],
  farFoot: [[8, {}, 'hit'], [11, { x: 6, y: -8 }], [13, { x: 10 }, 'hit'], [90, { x: 10 }, 'hit'], [93, { x: 10, y: -22, turn: 12 }], [97, { x: 10 }, 'hit'], [99, { x: 10 }], [101, { x: 4, y: -5 }], [103]],
  near: [[6, { arm: -6, elbow: -10 }], [13, high], [19, wide], [26, { ...wide, arm: 84 }], [32, wide], [39, high], [45, wide], [50, { arm: 40, elbow: 30 }], [54, { arm: 60, elbow: 36 }], [68, { arm: 62, elbow: 36 }], [75, { ...wide, arm: 84 }], [78, wide], [81, high], [85, wide], [89, { arm: 6, elbow: 10 }], [93, { ...high, shrug: 10 }], [98, high], [104]],
  far: [[6, { arm: -6, elbow: -10 }], [13, { ...wide, arm: 84 }], [19, wide], [26, high], [32, wide], [39, { ...wide, arm: 84 }], [45, wide], [50, { arm: 40, elbow: 30 }], [54, { arm: 60, elbow: 36 }], [68, { arm: 62, elbow: 36 }], [75, high], [78, wide], [81, { ...wide, arm: 84 }], [85, wide], [89, { arm: 6, elbow: 10 }], [93, { ...high, shrug: 10 }], [98, high], [104]],
} };

const out = { arm: 66, elbow: 24, wrist: -10 };
// biome-ignore format: a row for each part
const twirling: Motion = { keys: {
  all: [[0, { y: -4 }], [6, { y: -14 }], [13, { y: -2 }]],
  body: [[0, { stretch: 0.02, lean: 2 }], [7, { stretch: 0.03 }], [13, { lean: 2 }]],
  head: [[0, { turn: -3 }], [7, { turn: 3 }], [13, { turn: -3 }]],
  near: [[0, out], [13, out]],
  far: [[0, out], [13, out]],
} };

const shadow: Layer = { ...ground, keys: { 89: {}, 93: { sx: 0.6 }, 97: { sx: 0.91 } } };
/** narrowest where she turns her back */
const turning: Layer = {
  of: 'wynnaTwirls',
  mode: 'synched',
  keys: {
    0: { on: false },
    [twirl[0]]: { on: true, start: 0 },
    [twirl[1] - 1]: { sx: 0.78, ease: -0.6 },
    [twirl[1]]: { sx: 0.78, ky: 180, jump: true },
    [twirl[2] - 1]: { sx: 1, ease: 0.6 },
    [twirl[2]]: { on: false },
  },
};

export const dance: Classes = [
  turnedAct({
    name: 'wynnaTwirls',
    frames: 14,
    motion: twirling,
    pose: { mouth: turnedMouth.laugh, nearFoot: 1, farFoot: 0 },
    instead: { nearHand: 'nearCheer', farHand: 'farOpen' },
    wears: { hair: 'wynnaHairKneeling', dress: 'wynnaDress', nearArm: 'wynnaArmKneeling', farArm: 'wynnaArmKneeling' },
    stack: turnedStack.jointed,
  }),
  act({
    name: 'wynnaDances',
    frames: 105,
    motion: dancing,
    stack: [turning, ...stack.above, ...stack.bending, shadow],
    pose: { mouth: mouth.laugh, nearFore: 0, farFore: 0 },
    hands: { near: { 0: 'rest', 9: 'cheer', 101: 'rest' }, far: { 0: 'rest', 9: 'cheer', 101: 'rest' } },
    wears: { nearFore: 'wynnaFrontForearmDancing', farFore: 'wynnaFrontForearmDancing', torso: 'wynnaFrontTorsoDancing' },
    keys: bends(6, 102),
    scripts: rounds('danceCount', 2, 104),
  }),
];
