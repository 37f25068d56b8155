/** Matt's moods while he sits. Half-way through each he is a fiftieth taller and his head 2° further back. */
import type { Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Motion } from '../motion/act.ts';
import { act, poses } from './rig.ts';

/**
 * The body key at the middle frame of all four motions here: frame 12 where a mood has 25 frames,
 * frame 7 of the 15 in laughing. A stretch of 0.02 makes him 1.02 times as tall. Changing it moves
 * the midpoint of every mood at once, while the keys on either side, such as 0.019 at frames 10
 * and 14 of waiting, are written out and must be fitted to it by hand.
 */
const full = { stretch: 0.02 };
/**
 * The head's key on those same middle frames. A negative turn tips it back and a negative y lifts
 * it; sobbing goes the other way at the end of its breath, with turn 7 and y 6 at frame 19.
 */
const back = { turn: -2, y: -2 };
/**
 * These are frame numbers in the lips clip, not pictures: tense is 5, which shows _97a, sob is 4
 * for _100a, and laugh is 2 for _101a.
 */
const { mouth } = poses;

// biome-ignore format: a row for each part
export const waiting: Motion = { keys: {
  body: [[10, { stretch: 0.019 }], [12, full], [14, { stretch: 0.019 }]],
  head: [[12, back], [15, { turn: -2.6, y: -2 }]],
  near: [[12, { wrist: 1 }], [17, { elbow: 2, wrist: -7 }]],
  far: [[12], [15, { elbow: 4, wrist: 10 }], [19, { wrist: -4 }]],
  nearLeg: [[13], [16, { wrist: 9 }], [19, { wrist: -4 }], [22]],
  farLeg: [[2], [6, { elbow: 5, wrist: 10 }], [11]],
} };

/** Joy goes through all of him: hands and feet fly in turn. */
// biome-ignore format: a row for each part
export const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.022 }], [5, { stretch: 0.03 }], [7, full], [9, { stretch: -0.014 }], [12, { stretch: 0.022 }]],
  head: [[2, { turn: 2, y: 2 }], [5, { turn: -6, y: -3 }], [7, back], [9, { turn: 1, y: 2 }], [12, { turn: -5, y: -2 }]],
  mouth: [[2, { tall: -0.14 }], [5, { wide: 0.05, tall: 0.12 }], [9, { tall: -0.1 }], [12, { tall: 0.08 }]],
  near: [[1, { elbow: -10 }], [4, { shrug: 4, arm: 30, elbow: 84, wrist: 30 }], [7, { elbow: -4 }], [9, { elbow: -14, wrist: -8 }], [12, { shrug: 2, arm: 6, elbow: -20, wrist: -14 }]],
  far: [[2, { arm: 3, elbow: -4 }], [5, { shrug: 2, arm: 12, elbow: 20, wrist: 12 }], [7], [8, { arm: -3, elbow: -8 }], [11, { shrug: 4, arm: 34, elbow: 56, wrist: 30 }]],
  nearLeg: [[1, { elbow: -6 }], [4, { arm: 5, elbow: 34, wrist: 12 }], [7]],
  farLeg: [[7], [8, { elbow: -5 }], [11, { arm: 5, elbow: 32, wrist: 12 }]],
} };

/** Shoulders up, and at the top the breath trembles. */
// biome-ignore format: a row for each part
const whimpering: Motion = { keys: {
  body: [[9, { stretch: 0.016 }], [12, full], [16, { stretch: 0.016 }]],
  head: [[5, { y: 2, turn: 2 }], [10, { y: -4, turn: -1 }], [12, back], [14, { y: -4.4, turn: -1 }], [16, { y: -1, turn: -1.6 }], [20, { y: 2, turn: 3 }]],
  mouth: [[8, { tall: -0.1 }], [10, { wide: 0.05 }], [12, { tall: -0.1 }], [14, { wide: 0.05 }]],
  near: [[9, { shrug: 4, elbow: -8, wrist: -10 }], [12, { shrug: 1.5, elbow: -5 }], [15, { shrug: 4, elbow: -9, wrist: -12 }]],
  far: [[10, { shrug: 3, elbow: -8 }], [12, { shrug: 1.5, elbow: -6 }], [16, { shrug: 3, elbow: -10, wrist: -8 }]],
  nearLeg: [[6, { elbow: -7, wrist: 8 }], [18, { elbow: -7, wrist: 8 }]],
  farLeg: [[8, { elbow: -5, wrist: 6 }], [19, { elbow: -5, wrist: 6 }]],
} };

/** Gasps in, one long breath out. */
// biome-ignore format: a row for each part
const sobbing: Motion = { keys: {
  body: [[2, { stretch: 0.01 }], [4, { stretch: 0.004 }], [7, { stretch: 0.018 }], [9, { stretch: 0.012 }], [12, full], [19, { stretch: -0.024, lean: 1.5 }]],
  head: [[2, { y: -2, turn: -1 }], [4, { y: 0.6 }], [7, { y: -3, turn: -2 }], [9, { y: -0.4, turn: -1 }], [12, back], [19, { y: 6, turn: 7 }]],
  mouth: [[12, { tall: -0.2, wide: -0.06 }], [17, { tall: 0.16, wide: 0.05 }]],
  near: [[3, { shrug: 3 }], [5, { shrug: 1 }], [8, { shrug: 4 }], [12, { shrug: 2 }], [19, { shrug: -2, elbow: -6 }]],
  far: [[3, { shrug: 3 }], [5, { shrug: 1 }], [8, { shrug: 4 }], [12, { shrug: 2 }], [20, { shrug: -2, elbow: -4 }]],
} };

/**
 * Here each motion gets its length, and its mouth and eyes where they differ from the rig's usual
 * ones. The keys have to fit in the frames: waiting runs to key 22 and both crying motions to key
 * 20 of 25 frames, laughing to key 12 of 15. The first two clips share one motion and differ only
 * in the eyes, so a change to waiting shows in both. The last row gives the tense clip a second
 * name and finds it by its string, so a rename must be made in both places.
 */
export const moods: Classes = [
  act({ name: 'mattnormal1', frames: 25, motion: waiting }),
  act({ name: 'mattlookwynnacopy', frames: 25, motion: waiting, eyes: 'bro_side_baby_eye_blinklookh' }),
  act({ name: 'matttensecopy2', frames: 25, motion: whimpering, pose: { mouth: mouth.tense }, eyes: 'mattWorriedEyes' }),
  act({ name: 'mattsobbingcopy', frames: 25, motion: sobbing, pose: { mouth: mouth.sob }, eyes: 'bro_side_baby_eye_SOB' }),
  act({ name: 'mattlaugh', frames: 15, motion: laughing, pose: { mouth: mouth.laugh } }),
  ...also('matttensecopy2', 'matttensecopy'),
];
