/** "Hi!" and "Bye-bye!" She waves with all of her arm, Mom's bag on the other one. */

import type { Classes } from '../../../library/game.ts';
import type { Layer, Standing } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { bubble } from '../../motion/bubble.ts';
import { ends, heard } from '../../motion/scripts.ts';
import { act, type FrontAct, stack } from './rig.ts';

/**
 * One end of the goodbye wave, reached by the far arm at frames 21, 29 and 37. Towards back the
 * upper arm moves only 6 (68 to 74) but the elbow 26 and the wrist 52, so the swing comes from
 * forearm and hand.
 */
const out = { arm: 68, elbow: 62, wrist: -30 };
/**
 * The other end, at 17, 25 and 33: four frames to each swing, and a beat added between has to keep
 * that step. At 41 a copy takes arm 70 instead of 74, since the arm is on its way down to 44 at
 * frame 46; the arm is written after the spread, so it wins.
 */
const back = { arm: 74, elbow: 88, wrist: 22 };
// biome-ignore format: a row for each part
const goodbye: Motion = { keys: {
  body: [[6, { stretch: -0.022 }], [13, { stretch: 0.018, lean: -0.6 }], [21, { stretch: 0.004, lean: -1.2 }], [25, { lean: -0.6 }], [30, { lean: -1.5 }], [34, { lean: -0.6 }], [39, { lean: -1.4 }], [43, { lean: -0.8 }], [50, { stretch: -0.02, lean: 0.2 }], [54, { stretch: 0.004 }]],
  head: [[6, { turn: 2.7, y: 11 }], [15, { turn: -10, y: -2, slide: 2 }], [21, { turn: -14, slide: 3 }], [25, { turn: -12, y: 1, slide: 3 }], [30, { turn: -15, y: -1, slide: 3 }], [34, { turn: -12, y: 1, slide: 3 }], [39, { turn: -14.5, slide: 3 }], [43, { turn: -12, slide: 2 }], [50, { turn: 1.7, y: 8 }], [54, { turn: -0.6, y: -1 }]],
  far: [[5, { shrug: -3, arm: -8, elbow: -12, wrist: -8 }], [10, { arm: 24, elbow: 38, wrist: -20 }], [14, { arm: 76, elbow: 78, wrist: 10 }], [17, back], [21, out], [25, back], [29, out], [33, back], [37, out], [41, { ...back, arm: 70 }], [46, { arm: 44, elbow: 56, wrist: 22 }], [50, { arm: 4, elbow: 4, wrist: 14 }], [53, { arm: -3, elbow: -5, wrist: -6 }]],
  near: [[7, { shrug: -3, arm: 1 }], [15, { shrug: 2, arm: 5, elbow: 7, wrist: -8 }], [21, { shrug: 1, arm: 7, elbow: 10, wrist: -14 }], [31, { shrug: 1, arm: 5, elbow: 7, wrist: -9 }], [41, { shrug: 1, arm: 7, elbow: 10, wrist: -15 }], [50, { shrug: -3, arm: -1, elbow: -2, wrist: 4 }], [54, { wrist: -1 }]],
} };

/**
 * One end of the hello wave, at frames 19 and 27, with the upper arm 10 lower than in out.
 */
const low = { arm: 58, elbow: 54, wrist: -24 };
/**
 * The other end, at 23 and 30, so the last swing takes three frames and not four. The elbow moves
 * 26 as in the goodbye, the wrist 44.
 */
const high = { arm: 62, elbow: 80, wrist: 20 };
/** Her head goes to the hand that waves, so it stays lower. */
// biome-ignore format: a row for each part
const greeting: Motion = { keys: {
  body: [[6, { stretch: -0.022 }], [12, { stretch: 0.018, lean: 0.6 }], [18, { stretch: 0.004, lean: 1 }], [22, { lean: 0.5 }], [26, { lean: 1.1 }], [30, { lean: 0.6 }], [37, { stretch: -0.02 }], [41, { stretch: 0.004 }]],
  head: [[6, { turn: 2.7, y: 12 }], [13, { turn: 12.4, y: -2, slide: -2 }], [18, { turn: 10.9, slide: -3 }], [22, { turn: 9, y: 1, slide: -3 }], [26, { turn: 12, y: -1, slide: -3 }], [30, { turn: 10, slide: -2 }], [37, { turn: 8.2, y: 6 }], [41, { turn: -0.6, y: -1 }]],
  far: [[5, { shrug: -3, arm: -8, elbow: -12, wrist: -8 }], [9, { arm: 24, elbow: 40, wrist: -20 }], [13, { arm: 74, elbow: 74, wrist: 10 }], [15, { arm: 66, elbow: 78, wrist: 22 }], [19, low], [23, high], [27, low], [30, high], [34, { arm: 42, elbow: 54, wrist: 22 }], [37, { arm: 4, elbow: 4, wrist: 14 }], [40, { arm: -3, elbow: -5, wrist: -6 }]],
  near: [[7, { shrug: -3, arm: 1 }], [13, { shrug: 2, arm: 5, elbow: 7, wrist: -9 }], [20, { shrug: 1, arm: 3, elbow: 4, wrist: -4 }], [28, { shrug: 1, arm: 5, elbow: 7, wrist: -10 }], [37, { shrug: -3, arm: -1, elbow: -2, wrist: 4 }], [41, { wrist: -1 }]],
} };

/** It grows while she lifts her hand, and goes as she lowers it. */
export const saying = (start: number, from: number, until: number, place: Standing, size = 1) =>
  bubble({
    of: 'wynnaFrontSpeech',
    start,
    rx: -115.4,
    ry: 62.7,
    ...place,
    small: { scale: 0.22 },
    full: { scale: size },
    frames: [from, from + 5, until, until + 4],
    ease: 0.6,
  });

/** while her hand is up, and speaks until she lowers it */
const waves = (bubble: Layer): FrontAct['stack'] => [
  bubble,
  ...(['nearHand', 'nearFore', 'farHand', 'farFore', 'eyes', 'mouth', 'face', 'bag', 'body'] as const),
  ...stack.arms,
  'strap',
];

/**
 * The frame numbers of each act hang together and have to be moved together. For "Hi" the bubble
 * starts to grow at 13 and is full at 13 + 5 = 18, where speaks begins and the sound is heard; it
 * has gone at 29 + 4 = 33, one frame before the hand is back at rest. For "Bye" that is 16 + 5 =
 * 21 and 42 + 4 = 46, with the rest at 47. Frames count from 0, so the closing script sits on the
 * last one: 43 of 44, 56 of 57.
 */
export const waving: Classes = [
  act({
    name: 'wynnaSaysHi',
    in: 'nursery',
    frames: 44,
    motion: greeting,
    eyes: 'wynnaEyesUpLeft',
    hands: { far: { 0: 'rest', 11: 'wave', 34: 'rest' } },
    speaks: [18, 37],
    stack: waves(saying(3, 13, 29, { x: 182, y: 22 })),
    scripts: { ...heard('hiSND', 'WynnaHi_Playden', 18), 43: ends('hiSND') },
  }),
  act({
    name: 'wynnaSaysBye',
    in: 'nursery',
    frames: 57,
    motion: goodbye,
    eyes: 'wynnaEyesUpRight',
    hands: { far: { 0: 'rest', 11: 'wave', 47: 'rest' } },
    speaks: [21, 42],
    wears: { farFore: 'wynnaFrontForearmOpen', farArm: 'wynnaFrontFarArm', shod: 'wynnaFrontBodyNursery' },
    stack: waves(saying(4, 16, 42, { x: -112.8, y: 10, ky: 180 })),
    scripts: { ...heard('byeSND', 'ByeSound_Playden', 21), 56: ends() },
  }),
];
