/** What she has to say to the others at lunch and when Ava and Ethan come, and how she cheers with them. */
import type { Classes } from '../../../library/game.ts';
import type { Layer, Standing } from '../../../stage/index.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { bubble } from '../../motion/bubble.ts';
import { ends, except, heard, repeats, together } from '../../motion/scripts.ts';
import { ground } from './places.ts';
import { act, bends, mouth, stack } from './rig.ts';

/** Left of her head, and written to be read in a mirror. */
const saying = (start: number, frames: readonly [number, number, number, number], place: Standing, size = 1) =>
  bubble({ of: 'wynnaSpeech', start, rx: -114, ry: 66.7, ky: 180, ...place, small: { scale: 0.248 }, full: { scale: size }, gone: { scale: 0.25 }, frames });

/**
 * Frames 20 and 49 hold the same pose, for instance lean -1.2 in the body, turn 6.2 in the head
 * and the near hand at -11, 69, so the stretch between them can be played again without a jump.
 * Change one of these keys and the other must change too. The voice starts on 19, just before the
 * stretch, so that going back to 20 does not start it anew. The callback stops that same talkSND.
 * Both labels and scripts of the result have to reach the act.
 */
const whispers = repeats('talkCount', 2, 20, 49, g => g.stopSound(g.talkSND));
/** "Oh!" with her hand on her heart. She hardly moves, not to wake him, and rocks a little as one who would like to hold him herself. */
// biome-ignore format: a row for each part
const tellingOfMatt: Motion = {
  keys: {
    body: [[4, { stretch: 0.012 }], [9, { stretch: -0.02, lean: 0.6 }], [15, { stretch: 0.016, lean: -1.6 }], [20, { stretch: 0.008, lean: -1.2 }], [27, { stretch: 0.004, lean: -2 }], [35, { stretch: 0.012, lean: -0.6 }], [42, { stretch: 0.004, lean: -1.8 }], [49, { stretch: 0.008, lean: -1.2 }], [55, { stretch: -0.008 }], [58]],
    head: [[4, { y: -2 }], [9, { turn: 2.7, y: 8 }], [16, { turn: 8, y: -7, slide: -3 }], [20, { turn: 6.2, y: -5, slide: -3 }], [28, { turn: 8.4, y: -2, slide: -3 }], [36, { turn: 4.6, y: -5, slide: -3 }], [43, { turn: 8, y: -2, slide: -3 }], [49, { turn: 6.2, y: -5, slide: -3 }], [55, { turn: -1, y: 3 }], [58]],
    near: [[4, { wrist: 6 }], [9, { wrist: -30 }], [15, { arm: -16, wrist: -128 }], [20, { arm: -14, wrist: -118 }], [27, { arm: -16, wrist: -124 }], [35, { arm: -13, wrist: -114 }], [42, { arm: -16, wrist: -124 }], [49, { arm: -14, wrist: -118 }], [55, { wrist: -12 }], [58]],
    far: [[9, { shrug: -2 }], [17, { shrug: 4, arm: 4 }], [49, { shrug: 4, arm: 4 }]],
  },
  held: { near: [spot(0, -59, 115.4), spot(4, -61, 117), spot(9, -48, 112), spot(15, -8, 64), spot(20, -11, 69), spot(27, -9, 71), spot(35, -12, 68), spot(42, -9, 71), spot(49, -11, 69), spot(55, -57, 112), spot(58, -59, 115.4)] },
};

/**
 * The pats on her chest, from 20 to 40: body, head and near arm have equal keys on both frames,
 * with the hand at -12, 70 each time. Her greeting sounds on 19, outside the stretch, and no
 * callback is given, so nothing here cuts that sound off. It counts in talkCount, as presents
 * does, so the two stretches must stay one after the other.
 */
const introduces = repeats('talkCount', 3, 20, 40);
/**
 * The pointing arm, from 60 to 87, where the near hand is at -102, 4 on both frames. The motion
 * repeats these values on 88, which holds the pose for one more frame before she lets the arm
 * sink. Only the scripts of this one are handed on; its starting frame is written out once more in
 * the act, as continuetalk1, so a change of the 60 has to be made in both places.
 */
const presents = repeats('talkCount', 3, 60, 87, g => g.stopSound(g.talkSND));
/** "I" is she, with a pat on her chest for each word; and that one over there, her whole arm says, is hers. */
// biome-ignore format: a row for each part
const introducing: Motion = {
  keys: {
    body: [[4, { stretch: 0.008 }], [9, { stretch: -0.024 }], [15, { stretch: 0.022, lean: 1 }], [20, { stretch: 0.012, lean: 0.6 }], [24, { stretch: -0.004, lean: 0.9 }], [29, { stretch: 0.016, lean: 0.4 }], [34, { stretch: -0.004, lean: 0.9 }], [40, { stretch: 0.012, lean: 0.6 }], [48, { stretch: -0.026, lean: 0.8 }],
      [55, { stretch: 0.024, lean: -2.4 }], [60, { stretch: 0.012, lean: -1.6 }], [66, { stretch: -0.002, lean: -2.2 }], [73, { stretch: 0.016, lean: -1.2 }], [80, { stretch: -0.002, lean: -2.2 }], [87, { stretch: 0.012, lean: -1.6 }], [88, { stretch: 0.012, lean: -1.6 }], [93, { stretch: -0.012 }], [97]],
    head: [[4, { y: -2 }], [9, { turn: 2.7, y: 8 }], [16, { turn: -5, y: -8, slide: 3 }], [20, { turn: -3.5, y: -6, slide: 3 }], [25, { turn: -2, y: -1, slide: 3 }], [30, { turn: -5, y: -6, slide: 3 }], [35, { turn: -2, y: -1, slide: 3 }], [40, { turn: -3.5, y: -6, slide: 3 }], [49, { turn: -1, y: 6 }],
      [56, { turn: 8, y: -7, x: -3, slide: -3 }], [60, { turn: 6.2, y: -5, x: -2, slide: -3 }], [67, { turn: 8, x: -3, slide: -3 }], [74, { turn: 5, y: -6, x: -2, slide: -3 }], [81, { turn: 8, x: -3, slide: -3 }], [87, { turn: 6.2, y: -5, x: -2, slide: -3 }], [88, { turn: 6.2, y: -5, x: -2, slide: -3 }], [94, { turn: -1, y: 4 }], [97]],
    near: [[4, { wrist: 6 }], [9, { wrist: -30 }], [15, { arm: -16, wrist: -132 }], [20, { arm: -14, wrist: -116 }], [24, { arm: -15, wrist: -128 }], [29, { arm: -12, wrist: -104 }], [34, { arm: -15, wrist: -128 }], [40, { arm: -14, wrist: -116 }], [48, { arm: -6, wrist: -40 }],
      [53, { arm: 30, wrist: 40 }], [57, { arm: 82, wrist: 140 }], [60, { arm: 74, wrist: 122 }], [66, { arm: 80, wrist: 100 }], [73, { arm: 72, wrist: 126 }], [80, { arm: 80, wrist: 100 }], [87, { arm: 74, wrist: 122 }], [88, { arm: 74, wrist: 122 }], [93, { arm: 10, wrist: 20 }], [97]],
    far: [[9, { shrug: -2, arm: -2 }], [17, { shrug: 2, arm: 5, elbow: 6 }], [30, { arm: 3, elbow: 3 }], [40, { shrug: 2, arm: 5, elbow: 6 }], [49, { arm: -2 }], [58, { shrug: 2, arm: 8, elbow: 10, wrist: 8 }], [88, { shrug: 2, arm: 8, elbow: 10, wrist: 8 }]],
  },
  held: { near: [spot(0, -59, 115.4), spot(4, -61, 117), spot(9, -48, 112), spot(15, -8, 64), spot(20, -12, 70), spot(24, -7, 73), spot(29, -16, 67), spot(34, -7, 73), spot(40, -12, 70), spot(48, -48, 104),
    spot(53, -84, 74), spot(57, -106, -4), spot(60, -102, 4), spot(66, -109, 10), spot(73, -100, 0), spot(80, -109, 10), spot(87, -102, 4), spot(88, -102, 4), spot(93, -74, 98), spot(97, -59, 115.4)] },
};

/** Down, fists ready; up like a star, skirt and all; and two little bobs, because once is not enough. */
const low = { arm: -10, elbow: -26, wrist: -16 };
/**
 * The arms thrown up, shared by both sides and by three keys each. It is spread first so that what
 * follows can differ: the near arm on frame 18 gets arm 112 in place of 104, with elbow 44 and
 * grown 0.5 kept. By frame 20 it is back at 104, so it swings 8 too far and settles, and after
 * that only the wrist moves, from -12 to 14. The far arm does the same one frame later. Spread
 * last, it would put the 104 back.
 */
const wide = { shrug: 4, arm: 104, elbow: 44, grown: 0.5 };
// biome-ignore format: a row for each part
const cheering: Motion = { keys: {
  all: [[10, {}, 'hit'], [13, { y: -38 }], [17, { y: -58 }], [20, { y: -56 }], [27, {}, 'hit']],
  body: [[3, { stretch: 0.008 }], [8, { stretch: -0.05 }], [10, { stretch: 0.01 }, 'hit'], [13, { stretch: 0.05 }], [18, { stretch: 0.014, lean: -1.4 }], [24, { stretch: 0.006 }], [27, { stretch: 0.016 }, 'hit'], [30, { stretch: -0.05 }], [34, { stretch: 0.022 }], [37, { stretch: -0.016 }], [40, { stretch: 0.006 }], [43]],
  head: [[3, { y: -1 }], [8, { turn: 4, y: 11 }], [12, { turn: 2, y: 4 }], [18, { turn: -7.5, y: -4 }], [23, { turn: -5, y: -5 }], [27, { turn: -2, y: -2 }], [31, { turn: 4.9, y: 13 }], [35, { turn: -2, y: -3 }], [38, { turn: 2, y: 4 }], [42]],
  mouth: [[8], [12, { tall: -0.1 }], [18, { wide: 0.06, tall: 0.16 }], [27, { tall: 0.1 }], [31, { tall: -0.14 }], [39]],
  skirt: [[10], [13, { wide: -0.06 }], [19, { wide: 0.05, swing: 2 }], [24, { wide: 0.14, swing: -2 }], [27, { wide: 0.12 }], [28]],
  near: [[3, { arm: 2 }], [8, low], [11, { arm: 16, elbow: -4, wrist: -24 }], [14, { arm: 70, elbow: 34, wrist: -20 }], [18, { ...wide, arm: 112, wrist: 16 }], [20, { ...wide, wrist: -12 }], [24, { ...wide, wrist: 14 }], [28, { shrug: 2, arm: 78, elbow: 50, wrist: -20 }], [33, { arm: 16, elbow: 12, wrist: -14 }], [37, { arm: -4, elbow: -6, wrist: 8 }], [42]],
  far: [[4, { arm: 2 }], [9, low], [12, { arm: 16, elbow: -4, wrist: -24 }], [15, { arm: 70, elbow: 34, wrist: -20 }], [19, { ...wide, arm: 112, wrist: 16 }], [21, { ...wide, wrist: -12 }], [25, { ...wide, wrist: 14 }], [29, { shrug: 2, arm: 76, elbow: 48, wrist: -20 }], [34, { arm: 16, elbow: 12, wrist: -14 }], [38, { arm: -4, elbow: -6, wrist: 8 }], [42]],
  nearFoot: [[10, { y: -3 }, 'hit'], [12, { y: -14, turn: 12 }], [18, { x: -30, y: -16, turn: 24 }], [22, { x: -26, y: -15, turn: 18 }], [27, { y: -4 }, 'hit']],
  farFoot: [[10, { y: -3 }, 'hit'], [12, { y: -14, turn: -12 }], [19, { x: 30, y: -16, turn: -24 }], [23, { x: 26, y: -14, turn: -18 }], [27, { y: -4 }, 'hit']],
} };
/** from behind her head to high above all three, so that it covers nobody's face and nobody covers it */
const hurray: Layer = {
  of: 'wordHurray',
  x: 20,
  y: 0,
  scale: 0.43,
  alpha: 0,
  keys: {
    0: { on: false },
    7: { on: true },
    14: { x: 10, y: -364, scale: 2.3, alpha: 1, ease: 1 },
    18: { y: -348, scale: 2.1 },
    36: { y: -356 },
    44: { y: -388, scale: 2.16, alpha: 0 },
  },
};
/**
 * It shrinks as she rises: she leaves the floor on 10, is highest on 17 with y at -58, and lands
 * on 27, while the shadow is smallest on 18 and has grown again by 28. Here scale takes width and
 * height together, and there is no x, for the jump goes straight up. If the jump is moved in the
 * all track, these keys must move with it.
 */
const shadow: Layer = { ...ground, keys: { 10: {}, 18: { scale: 0.64 }, 28: { scale: 0.91 } } };

/**
 * Each act is one frame longer than its last script, as frames count from 0: 59 frames end on 58,
 * 98 on 97 and 46 on 45. When she says her name, mouth and speech take turns: speech is on from 9
 * to 49 and from 59 to 88, the same frames that are left out for the mouth. It is put in right
 * behind the mouth, so it keeps that depth in the face. The second bubble has the place of the
 * first and takes over on 53. In the cheer, hurray follows the head parts, so the word comes up
 * from behind her.
 */
export const greetingFriends: Classes = [
  act({
    name: 'wynnaGreetsFriends',
    in: 'nursery',
    frames: 59,
    motion: tellingOfMatt,
    eyes: { 0: 'wynnaFrontEyes', 9: 'wynnaEyesAtAva', 56: 'wynnaFrontEyes' },
    speaks: [19, 49],
    stack: [saying(3, [13, 19, 49, 55], { x: -125.6, y: -61.1 }), ...stack.standing],
    labels: whispers.labels,
    scripts: { ...whispers.scripts, ...heard('talkSND', 'TalkSound_Playden', 19, undefined, true), 58: ends() },
  }),
  act({
    name: 'wynnaSaysHerName',
    in: 'nursery',
    frames: 98,
    motion: introducing,
    eyes: { 0: 'wynnaEyesAside', 49: 'wynnaEyesAtAva', 93: 'wynnaEyesAtEthan' },
    hands: { near: { 0: 'rest', 54: 'flat', 93: 'rest' } },
    keys: {
      mouth: { ...except(9, 49), ...except(59, 88) },
      speech: { 0: { on: false }, 9: { on: true, start: 3 }, 49: { on: false }, 59: { on: true, start: 3 }, 88: { on: false } },
    },
    stack: [
      saying(4, [13, 19, 51, 53], { x: -62, y: -160 }, 1.15),
      saying(13, [53, 59, 88, 94], { x: -62, y: -160 }, 1.12),
      ...stack.standing.flatMap(part => (part === 'mouth' ? ([part, 'speech'] as const) : [part])),
    ],
    labels: { ...introduces.labels, continuetalk1: 60 },
    scripts: together(
      introduces.scripts,
      presents.scripts,
      heard('hiiSND', 'WynnaHi_Playden', 19),
      heard('talkSND', 'TalkSound_Playden', 59, undefined, true),
      {
        97: ends(),
      },
    ),
  }),
  act({
    name: 'wynnaSaysYes',
    frames: 46,
    motion: cheering,
    hands: { near: { 0: 'cheer', 18: 'thrown', 34: 'rest' }, far: { 0: 'cheer', 18: 'thrown', 34: 'rest' } },
    pose: { mouth: { 0: mouth.rest, 8: mouth.laugh, 28: mouth.speak, 39: mouth.rest } },
    keys: bends(10, 28),
    stack: ['nearHand', 'nearFore', 'farHand', 'farFore', ...stack.head, hurray, ...stack.bending, shadow],
    scripts: { ...heard('hurrayallSND', 'HurrayAll_Playden', 18), 45: ends('hurrayallSND') },
  }),
];
