/** Ethan says hello, and who he is. He waves with all of himself. */
import type { Art, Classes } from '../../library/game.ts';
import type { Motion } from '../motion/act.ts';
import { bubble } from '../motion/bubble.ts';
import { ends, except, heard, together } from '../motion/scripts.ts';
import { aside } from './places.ts';
import { atTable, poses, speech, stacks } from './rig.ts';

/**
 * The far hand does the waving and the pointing, so it is the one whose shape changes; the near
 * one keeps its usual pose in both clips.
 */
const { farHand } = poses;
/**
 * The upper end of a wave. The rows spread it first and then put their own values over it: with
 * elbow 14 and wrist 20 a key becomes shrug 4, arm 60, elbow 14, wrist 20. Spread last, it would
 * undo them.
 */
const high = { shrug: 4, arm: 60, elbow: 8 };
/**
 * The lower end of a wave. The arm sinks by only 6 from the upper end, while the elbow goes from 8
 * to -26, so the swing comes from the forearm. In the greeting the two ends take turns every five
 * frames, from 22 to 47, and the wrist tips the other way each time.
 */
const low = { shrug: 4, arm: 54, elbow: -26 };
/** Up like a shot, past it, and then to and fro. */
// biome-ignore format: a row for each part
const hello: Motion = { keys: {
  body: [[6, { stretch: -0.024 }], [13, { stretch: 0.026, lean: -1.6 }], [17, { stretch: 0.01, lean: -0.8 }], [22, { stretch: 0.016, lean: 0.6 }], [27, { lean: -1.6 }], [32, { stretch: 0.016, lean: 0.6 }], [37, { lean: -1.6 }], [42, { stretch: 0.014, lean: 0.6 }], [50, { lean: -0.8 }], [55, { stretch: -0.008 }]],
  head: [[6, { turn: 5, y: 3 }], [13, { turn: -14, x: -3, y: -2 }], [17, { turn: -10, x: -3 }], [23, { turn: -6, x: -2, y: 1 }], [28, { turn: -13, x: -3 }], [33, { turn: -6, x: -2, y: 1 }], [38, { turn: -13, x: -3 }], [43, { turn: -6, x: -2, y: 1 }], [50, { turn: -9, x: -2 }], [56, { turn: 2 }]],
  near: [[6, { arm: -6 }], [14, { shrug: 4, arm: 8 }], [20, { arm: 3 }], [50, { arm: 3 }]],
  far: [[6, { arm: -12, elbow: -20, wrist: -10 }], [12, { ...high, arm: 58, elbow: 0, wrist: -10 }], [14, { ...high, arm: 66, elbow: 12, wrist: 16 }], [17, { ...high, wrist: 8 }], [22, { ...low, wrist: -16 }], [27, { ...high, elbow: 14, wrist: 20 }],
    [32, { ...low, wrist: -16 }], [37, { ...high, elbow: 14, wrist: 20 }], [42, { ...low, wrist: -16 }], [47, { ...high, wrist: 14 }], [50, high], [55, { arm: -6, elbow: -10, wrist: -16 }]],
} };
/** "Hi, I am Ethan": a hand up, and on his own chest. "She is my sister": it flies out to Ava, and there it stays. */
// biome-ignore format: a row for each part
const introducing: Motion = { keys: {
  body: [[6, { stretch: -0.024 }], [14, { stretch: 0.024, lean: -1.4 }], [20, { stretch: 0.008, lean: -0.6 }], [30, { stretch: 0.02 }], [40, { stretch: -0.02, lean: -1 }], [47, { stretch: 0.02, lean: 2.6 }], [56, { stretch: 0.008, lean: 2 }], [66, { stretch: 0.018, lean: 2.4 }], [83, { lean: 1.6 }], [89, { stretch: -0.01 }], [92]],
  head: [[6, { turn: 5, y: 3 }], [14, { turn: -10, x: -3, y: -2 }], [22, { turn: -4, y: 1 }], [30, { turn: -8, x: -2, y: -1 }], [41, { turn: 5, y: 4 }], [49, { turn: 6, x: 3, slide: 3 }], [57, { turn: 2, x: 2, slide: 3 }], [67, { turn: 8, x: 2, y: 1, slide: 3 }], [76, { turn: 3, slide: 2 }], [83, { turn: 5, slide: 2 }], [90, { turn: -2 }], [92]],
  near: [[6, { arm: -6 }], [15, { shrug: 4, arm: 8 }], [24, { arm: 2 }], [32, { shrug: 3, arm: 6 }], [41, { arm: -6 }], [49, { shrug: 2, arm: 6 }], [83, { arm: 2 }]],
  far: [[6, { arm: -12, elbow: -20, wrist: -10 }], [14, { ...high, arm: 68, elbow: 14, wrist: 16 }], [18, high], [23, { ...low, wrist: -16 }], [28, { ...high, elbow: 14, wrist: 18 }], [33, { ...low, wrist: -14 }], [38, { ...high, wrist: 10 }], [42, { arm: 10, elbow: -50, wrist: -20 }], [48, { shrug: 3, arm: 34, elbow: 34, wrist: 10 }], [53, { shrug: 2, arm: 24, elbow: 26 }],
    [63, { shrug: 3, arm: 30, elbow: 30, wrist: 8 }], [74, { shrug: 2, arm: 25, elbow: 26 }], [83, { shrug: 2, arm: 28, elbow: 26, wrist: 4 }], [88, { arm: -5, elbow: -8, wrist: -12 }], [92]],
} };

/** His bubble, turned over as he is. */
const says = (start: number, small: number, size: number, until: number, end: number) =>
  bubble({
    of: 'ethanSpeech',
    start,
    x: -96.9,
    y: -61.5,
    rx: -114.1,
    ry: 66.7,
    small: { scale: small, kx: 3.7, ky: -176.3 },
    full: { scale: size },
    gone: { scale: 0.34 },
    frames: [11, 16, until, end],
  });
/**
 * The greeting starts on frame 16 in both clips, when the bubble has reached its full size and the
 * speaking mouth appears. The sound's holder is named twice, for the start and for the end, and
 * the two must agree. The last frame is one less than the clip's count: 59 of 60, 92 of 93.
 */
const hi = (last: number): Art['scripts'] => together(heard('ethanhiSND', 'EthanHi_Playden', 16), { [last]: ends('ethanhiSND') });

/**
 * The slices rely on the mouth being fifth in the usual stack: the speaking mouth goes in right
 * behind it. The two mouths must change over on the same frames, or he has both or none. In the
 * second clip his own is away from 16 to 48 and from 56 to 92, just when the other shows; between
 * the sentences it is back. The eyes change over likewise at 48 and 83, as he looks ahead and then
 * at Wynna again. The hand opens at 12, on its way up, and rests once the bubble has shrunk, at 55
 * or 88.
 */
export const greetings: Classes = [
  atTable({
    name: 'ethanSaysHi',
    frames: 60,
    motion: hello,
    stack: [
      says(0, 0.34, 1.15, 50, 55),
      ...stacks.usual.slice(0, 5),
      speech({ 0: { on: false }, 16: { on: true }, 50: { mode: 'single' }, 59: { on: false } }),
      ...stacks.usual.slice(5),
    ],
    pose: { farHand: { 12: farHand.open, 55: farHand.rest }, farFore: { 12: 2, 55: 0 } },
    keys: { mouth: except(16, 59) },
    scripts: hi(59),
  }),
  atTable({
    name: 'ethanSaysHisName',
    frames: 93,
    motion: introducing,
    stack: [
      says(1, 0.423, 1.06, 83, 88),
      ...stacks.usual.slice(0, 4),
      { part: 'eyes', of: 'ethanEyesForwards', ...aside.parts.eyes, mode: 'single', keys: { 0: { on: false }, 48: { on: true }, 83: { on: false } } },
      'mouth',
      speech({ 0: { on: false }, 16: { on: true }, 40: { start: 1 }, 48: { on: false }, 56: { on: true }, 83: {}, 92: { on: false } }),
      ...stacks.usual.slice(5),
    ],
    pose: { farHand: { 12: farHand.open, 88: farHand.rest }, farFore: { 12: 2, 88: 0 } },
    wears: { eyes: 'ethanEyesAtWynna' },
    keys: {
      eyes: {
        0: { mode: 'synched', loop: false },
        16: { mode: 'single' },
        40: { mode: 'synched' },
        48: { on: false },
        83: { on: true },
      },
      mouth: { 16: { on: false }, 48: { on: true }, 56: { on: false }, 92: { on: true } },
    },
    scripts: hi(92),
  }),
];
