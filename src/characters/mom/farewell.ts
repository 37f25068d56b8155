/** Mom leaves her children for the day. Wynna stands on the right, a step before her, so the hand on her hair is seen above her head. */
import type { Classes } from '../../library/game.ts';
import { type Motion, spot } from '../motion/act.ts';
import { act, figure, fond, heart, openHand, stacks } from './rig.ts';

const [, , hip] = figure.near.joints;
/** her hand on Wynna's hair, and at the end of a stroke */
const crown = { arm: 57, elbow: 54, wrist: -36 };
const stroked = { arm: 56, elbow: 41, wrist: -24 };
/** it waves above Wynna's head, the hand a little behind the arm */
const left = { shrug: 2, arm: 56, elbow: 102, wrist: 4 };
const right = { shrug: 2, arm: 54, elbow: 68, wrist: 16 };

/** "Take care, Wynna": one hand strokes her hair, the other goes onto Mom's own heart. "Bye": she waves. */
// biome-ignore format: a row for each part
export const farewell: Motion = {
  held: {
    near: [spot(0, ...hip), spot(12, ...hip), spot(17, -22, 62), spot(22, heart.x, heart.y, 'hit'), spot(24, heart.x, heart.y), spot(30, 3, 44), spot(34, heart.x, heart.y, 'hit'), spot(36, heart.x, heart.y), spot(75, heart.x, heart.y)],
  },
  keys: {
    body: [[3, { stretch: 0.008 }], [10, { stretch: -0.006, lean: 2.4 }], [30, { lean: 2.8 }], [46, { lean: 1.6, stretch: 0.004 }], [75, { lean: 1.6 }]],
    head: [[3, { turn: -1.5, y: -1 }], [10, fond], [13, { ...fond, turn: 10 }], [21, { ...fond, turn: 13, y: 4 }], [28, fond], [40, { ...fond, turn: 13, y: 4 }], [47, { ...fond, turn: 8, y: 1 }], [56, { ...fond, turn: 10 }], [75, fond]],
    hair: [[6, { turn: 1 }], [12, { turn: -1.6 }], [18], [48, { turn: 1 }], [56]],
    near: [[12], [18, { wrist: -30 }], [22, heart.turned], [30, { wrist: -60 }], [34, heart.turned], [75, heart.turned]],
    far: [[0], [3, { arm: -3, elbow: -4 }], [8, { ...crown, elbow: 86 }], [11, crown, 'hit'], [13, crown], [21, stroked], [26, { ...crown, elbow: 82 }], [30, crown, 'hit'], [32, crown], [40, stroked], [47, left], [52, right], [57, left], [62, right], [67, left], [75, right]],
  },
};

/** Her child says goodbye to her, too: she waves back, hand on heart. */
export const wavingBack: Classes = [
  act({
    name: 'momWavesBack',
    frames: 24,
    wears: { eyes: 'momEyesDown' },
    // biome-ignore format: a row for each part
    motion: {
      held: {
        near: [spot(0, heart.x, heart.y), spot(8, 1, 46), spot(12, heart.x, heart.y, 'hit'), spot(14, heart.x, heart.y), spot(23, heart.x, heart.y)],
      },
      keys: {
        body: [[0, { lean: 1.6 }], [11, { lean: 2.2, stretch: 0.007 }], [23, { lean: 1.6 }]],
        head: [[0, fond], [9, { ...fond, turn: 13, y: 4 }], [15, { ...fond, turn: 10, y: 2 }], [23, fond]],
        hair: [[0], [7, { turn: -0.8 }], [17, { turn: 0.8 }], [23]],
        near: [[0, heart.turned], [8, { wrist: -58 }], [12, heart.turned], [23, heart.turned]],
        far: [[0, right], [6, left], [12, right], [18, left], [23, right]],
      },
    },
    stack: stacks.usual.map(part => (part === 'farHand' ? openHand({}) : part)),
  }),
];
