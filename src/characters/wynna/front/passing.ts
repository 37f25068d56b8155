/** The ball that must not be dropped. It goes round, to Ethan, to Ava and back to Wynna; and later to and fro with Ethan. */
import type { Classes } from '../../../library/game.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { heard, together } from '../../motion/scripts.ts';
import { both, chest, grip, holds, lap, playing, plays, type Way, withBall } from './ball.ts';
import { mouth } from './rig.ts';

// biome-ignore format: a row for each stretch
const round: Way = [
  [0, chest], [7, lap], [10, { x: 62, y: 62 }], [12, { x: 118, y: 46 }], [15, { x: 185.5, y: 97.2 }, 'hit'],
  [71, { x: -135, y: 80 }], [74, { x: -98, y: 58 }], [77, { x: -62, y: 84 }, 'hit'], [80, { x: -30, y: 96 }], [85, chest],
];
/** Off it flies, and up she goes after it. "To me!" She snaps at it as it flies by, and hugs nothing at all; then Ava has to hear it: "to me!" */
// biome-ignore format: a row for each part
const passingRound: Motion = {
  keys: {
    all: [[9, {}, 'hit'], [13, { y: -9 }], [16, {}, 'hit'], [27, {}, 'hit'], [29, { y: -6 }], [31, {}, 'hit'], [33, {}, 'hit'], [35, { y: -8 }], [38, {}, 'hit'], [59, {}, 'hit'], [62, { y: -7 }], [64, {}, 'hit'], [85]],
    body: [[7, { stretch: -0.05, lean: -2.4 }], [11, { stretch: 0.035, lean: 4 }], [15, { stretch: 0.02, lean: 4.6 }], [18, { stretch: -0.03, lean: 3 }], [22, { stretch: 0.012, lean: 1.6 }], [26, { stretch: -0.02, lean: 1.4 }], [30, { stretch: 0.014, lean: 2 }], [33, { stretch: -0.026, lean: 2.4 }], [36, { stretch: 0.02, lean: 3 }], [40, { stretch: -0.024, lean: 2 }], [43, { stretch: 0.02, lean: -1.6 }], [46, { stretch: -0.03, lean: -0.6 }], [52, { stretch: 0.006 }], [57, { stretch: -0.026, lean: -1.6 }], [62, { stretch: 0.02, lean: -3 }], [66, { stretch: -0.02, lean: -4 }], [71, { stretch: 0.01, lean: -6 }], [77, { lean: -4.4, stretch: -0.03 }], [81, { lean: 1.4, stretch: 0.02 }], [85]],
    head: [[7, { turn: -5, y: 7, x: -2 }], [12, { turn: 4, x: 3, y: -3, slide: 3 }], [18, { turn: 7, y: 3, slide: 3 }], [24, { turn: 2, slide: 3 }], [27, { turn: 4, y: 3, slide: 3 }], [31, { turn: -1, y: -2, slide: 3 }], [34, { turn: 5, y: 4, slide: 3 }], [38, { turn: 4, x: 2, slide: 3 }], [44, { turn: -6, y: 2, x: -2, slide: -3 }], [48, { turn: -3, y: 8, slide: -1, nod: 4 }], [52, { turn: -4, y: 5, nod: 3 }], [57, { turn: -7, slide: -3 }], [63, { turn: -2, y: -3, slide: -3 }], [67, { turn: -9, y: 3, x: -3, slide: -3 }], [72, { turn: -7, x: -4, slide: -3 }], [78, { turn: -3, y: 9, x: -3, nod: 3 }], [82, { turn: 4, y: 2 }], [85]],
    mouth: [[40], [43, { wide: -0.3, tall: 0.2 }], [50, { wide: -0.4 }], [57]],
    near: [[0, grip], [10, { arm: -20, wrist: -90 }], [14, { arm: -24, wrist: -100 }], [20, { arm: 4, wrist: -60 }], [25], [29, { wrist: -80 }], [38, { arm: -14, wrist: -80 }], [43, { arm: -20, wrist: -96 }], [50, { arm: -14, wrist: -80 }], [56, { wrist: 10 }], [63, { arm: 10, wrist: 90 }], [67, { arm: 10, wrist: 60 }], [71, { arm: 14, wrist: 80 }], [77, grip], [85, grip]],
    far: [[0, grip], [10, { arm: 4, wrist: -50 }], [14, { arm: 18, wrist: 80 }], [19, { arm: 12, wrist: 60 }], [25], [29, { arm: 8, wrist: 90 }], [33, { arm: 8, wrist: 60 }], [38, { arm: 10, wrist: 96 }], [43, { arm: -14, wrist: -96 }], [50, { arm: -14, wrist: -80 }], [56, { wrist: 10 }], [63, { arm: -34, wrist: -80 }], [71, { arm: -50, wrist: -80 }], [77, { arm: -40, wrist: -70 }], [85, grip]],
  },
  held: {
    near: [...holds(round, 'near', 0, 10), spot(13, 34, 56), spot(19, -30, 92), spot(24, -52, 112), spot(29, -20, 84), spot(33, -28, 92), spot(38, -12, 78), spot(41, -26, 72), spot(43, -8, 88, 'hit'), spot(46, -8, 90), spot(50, -14, 88), spot(56, -50, 108), spot(63, -98, 74), spot(66, -92, 84), spot(71, -108, 70), ...holds(round, 'near', 77, 85)],
    far: [...holds(round, 'far', 0, 10), spot(13, 108, 52), spot(19, 88, 80), spot(24, 58, 112), spot(29, 92, 72), spot(33, 86, 84), spot(38, 98, 70), spot(41, 56, 66), spot(43, 20, 84, 'hit'), spot(46, 20, 86), spot(50, 24, 86), spot(56, 52, 108), spot(63, -8, 86), spot(66, -4, 92), spot(71, -34, 82), ...holds(round, 'far', 77, 85)],
  },
};

// biome-ignore format: a row for each stretch
const toAndFro: Way = [
  [0, chest], [7, lap], [10, { x: 62, y: 62 }], [12, { x: 118, y: 46 }], [15, { x: 185.5, y: 97.2 }, 'hit'],
  [45, { x: 113, y: 85 }], [48, { x: 52, y: 58 }], [51, { x: 6, y: 104 }, 'hit'], [53, { x: 16, y: 44 }], [55, { x: 2, y: 88 }, 'hit'], [57, { x: 0, y: 86 }], [60, chest],
  [65, lap], [68, { x: 62, y: 58 }], [70, { x: 120, y: 38 }], [73, { x: 185.5, y: 97.2 }, 'hit'],
  [103, { x: 113, y: 85 }], [106, { x: 48, y: 56 }], [109, { x: 0, y: 100 }, 'hit'], [113, { x: -4, y: 104 }], [118, { x: 0, y: 70 }], [120, { x: 0, y: 70 }],
  [126, { x: -6, y: 102 }], [127, { x: -6, y: 102 }], [130, { x: 66, y: 66 }], [132, { x: 124, y: 52 }], [135, { x: 185.5, y: 97.2 }, 'hit'],
];
/**
 * She throws and claps, and crouches like a goalkeeper: it jumps out of her hands all the same, and she hugs it. Off with
 * it; will he have it? He has! It comes back with a thump. "Stop!" Away with the hot thing, and she giggles.
 */
// biome-ignore format: a row for each part
const passingBack: Motion = {
  keys: {
    all: [[9, {}, 'hit'], [12, { y: -6 }], [15, {}, 'hit'], [51, {}, 'hit'], [53, { y: -6 }], [55, {}, 'hit'], [67, {}, 'hit'], [70, { y: -14 }], [74, {}, 'hit'], [86, {}, 'hit'], [89, { y: -9 }], [92, {}, 'hit'], [128, {}, 'hit'], [131, { y: -12 }], [134, {}, 'hit'], [149]],
    body: [[7, { stretch: -0.04, lean: -2 }], [11, { stretch: 0.03, lean: 3.6 }], [16, { stretch: -0.02, lean: 3 }], [20, { stretch: 0.008, lean: 1 }], [24, { stretch: -0.01 }], [30, { stretch: -0.055, lean: -2.6 }], [34, { stretch: -0.045 }], [38, { stretch: -0.055, lean: 2.6 }], [42, { stretch: -0.045, lean: 0.4 }], [46, { stretch: -0.03, lean: 2.6 }], [51, { stretch: -0.05, lean: 0.6 }], [53, { stretch: 0.03, lean: 0.6 }], [56, { stretch: -0.06, lean: -1 }], [60, { stretch: -0.004 }],
      [65, { stretch: -0.06, lean: -3.4 }], [69, { stretch: 0.04, lean: 4.4 }], [74, { stretch: -0.03, lean: 4 }], [80, { stretch: -0.02, lean: 0.6 }], [85, { stretch: -0.035 }], [89, { stretch: 0.02 }], [93, { stretch: -0.03 }], [99, { stretch: 0.012, lean: 1.6 }], [106, { stretch: 0.016, lean: 2.4 }], [109, { stretch: -0.01, lean: -1 }, 'hit'], [112, { stretch: -0.045, lean: -4.6 }], [118, { stretch: 0.02, lean: 0.4 }], [121, { stretch: 0.012 }],
      [126, { stretch: -0.03, lean: -1.4 }], [130, { stretch: 0.04, lean: 4 }], [135, { stretch: -0.03, lean: 2.4 }], [139, { stretch: 0.01 }], [142, { stretch: -0.02 }], [145, { stretch: 0.008 }], [149]],
    head: [[0, { slide: 3 }], [7, { turn: -4, y: 6, slide: 3 }], [12, { turn: 4, x: 3, y: -2, slide: 3 }], [18, { turn: 6, y: 3, slide: 3 }], [22, { turn: 2, slide: 3 }], [31, { turn: 4, y: 5, slide: 3 }], [39, { turn: -3, y: 5, slide: 3 }], [46, { turn: 3, y: 1, slide: 3 }], [52, { turn: -2, y: 6, nod: 4, slide: 2 }], [54, { turn: 3, y: -5, nod: -3 }], [57, { turn: -4, y: 10, slide: 1, nod: 2 }], [61, { turn: 3, y: 1, slide: 3 }],
      [66, { turn: -7, y: 7, x: -3, slide: 3 }], [71, { turn: 5, x: 3, y: -4, slide: 3 }], [76, { turn: 7, y: 4, slide: 3 }], [81, { turn: -3, y: 3, slide: 3 }], [85, { turn: 3, y: 5, slide: 3 }], [90, { turn: -4, y: -3, slide: 3 }], [94, { turn: 3, y: 3, slide: 3 }], [100, { turn: 2, slide: 3 }], [106, { turn: 4, y: -1, slide: 3 }], [112, { turn: -5, y: 9, x: -3, slide: 2, nod: 3 }], [118, { turn: 4, y: -2, slide: 3 }], [122, { turn: 2, slide: 3 }],
      [126, { turn: -5, y: -4, slide: 3 }], [131, { turn: 5, y: -1, x: 3, slide: 3 }], [137, { turn: 6, y: 6, slide: 3 }], [140, { turn: 3, y: 1, slide: 3 }], [143, { turn: 6, y: 5, slide: 3 }], [146, { turn: 2, slide: 3 }], [149, { slide: 3 }]],
    mouth: [[49], [52, { wide: -0.2, tall: 0.2 }], [56, { wide: -0.1, tall: -0.2 }], [60], [110], [112, { wide: -0.1, tall: 0.16 }], [118], [126], [130, { tall: 0.14 }], [138], [141, { tall: -0.2 }], [144, { tall: 0.08 }], [147, { tall: -0.1 }], [149]],
    near: [[0, grip], [10, { arm: -20, wrist: -90 }], [14, { arm: -20, wrist: -100 }], [19, { arm: -14, wrist: -110 }], [24, { arm: -10, wrist: -110 }], [30, { arm: 14, wrist: 40 }], [42, { arm: 12, wrist: 30 }], [47, { wrist: -100 }], [51, { wrist: -90 }], [53, { arm: 10, wrist: -120 }], [55, grip], [68, { arm: -20, wrist: -90 }], [72, { arm: -24, wrist: -110 }], [79, { arm: 48, wrist: 190 }], [91, { arm: 50, wrist: 186 }], [98, { arm: 10, wrist: 60 }], [105, { arm: -14, wrist: -60 }], [109, grip],
      [127, grip], [130, { arm: -20, wrist: -90 }], [133, { arm: -22, wrist: -100 }], [138, { arm: -26, wrist: -150 }], [145, { arm: -26, wrist: -146 }], [149]],
    far: [[0, grip], [10, { arm: 4, wrist: -50 }], [14, { arm: 16, wrist: 80 }], [19, { arm: -14, wrist: -110 }], [24, { arm: -10, wrist: -110 }], [30, { arm: 14, wrist: 40 }], [42, { arm: 12, wrist: 30 }], [47, { arm: 10, wrist: 60 }], [51, { wrist: -90 }], [53, { arm: 10, wrist: -120 }], [55, grip], [68, { arm: 4, wrist: -50 }], [72, { arm: 24, wrist: 90 }], [79, { arm: 48, wrist: 190 }], [91, { arm: 50, wrist: 186 }], [98, { arm: 20, wrist: 80 }], [105, { arm: 20, wrist: 60 }], [109, grip],
      [127, grip], [130, { arm: 4, wrist: -50 }], [133, { arm: 18, wrist: 90 }], [138, { arm: -26, wrist: -150 }], [145, { arm: -26, wrist: -146 }], [149]],
  },
  held: {
    near: [...holds(toAndFro, 'near', 0, 10), spot(13, 34, 56), spot(17, -20, 78), spot(19, -6, 84, 'hit'), spot(20, -6, 85), spot(22, -26, 82), spot(24, -6, 86, 'hit'), spot(25, -6, 87), spot(30, -88, 104), spot(34, -84, 96), spot(38, -86, 102), spot(42, -82, 96), spot(47, -26, 84), spot(51, -30, 110, 'hit'), spot(53, -26, 76), ...holds(toAndFro, 'near', 55, 68), spot(71, 30, 48), spot(79, -70, 22), spot(82, -68, 17), spot(86, -69, 21), spot(91, -69, 15), spot(98, -72, 84), spot(105, -34, 82), ...holds(toAndFro, 'near', 109, 130), spot(133, 36, 60), spot(138, -9, 54), spot(141, -9, 60), spot(144, -8, 54), spot(149, -59, 115.4)],
    far: [...holds(toAndFro, 'far', 0, 10), spot(13, 108, 52), spot(17, 40, 74), spot(19, 14, 84, 'hit'), spot(20, 14, 85), spot(22, 36, 82), spot(24, 14, 86, 'hit'), spot(25, 14, 87), spot(30, 86, 104), spot(34, 84, 96), spot(38, 88, 102), spot(42, 84, 96), spot(47, 82, 74), spot(51, 42, 110, 'hit'), spot(53, 58, 74), ...holds(toAndFro, 'far', 55, 68), spot(71, 108, 44), spot(79, 70, 22), spot(82, 68, 17), spot(86, 69, 21), spot(91, 69, 15), spot(98, 94, 76), spot(105, 84, 66), ...holds(toAndFro, 'far', 109, 130), spot(133, 112, 58), spot(138, 13, 54), spot(141, 13, 60), spot(144, 12, 54), spot(149, 56.8, 115.4)],
  },
};

/**
 * Both acts choose between these two mouths by frame, while the mouth rows of their motions
 * stretch whichever one is showing. In the first act rest stays from 29 to the end, so her shout
 * at 43 is the resting mouth made 0.3 narrower and 0.2 taller; choosing laugh there would change
 * the shape of the shout. The stretch rows and the pose table therefore have to be moved together.
 */
const { rest, laugh } = mouth;
/** holds it, and looks at her */
const waits = { mode: 'single' } as const;

/**
 * Ball, hands and friends share one frame count, so moving a throw means moving all of them. In
 * the second act Ethan's catches start at 0, 58 and 120, each 15 frames before the ball hits x
 * 185.5 at 15, 73 and 135, which are also entries in hers. His throws at 32 and 90 bring it back
 * to her at 46 and 104, both 14 frames later. The short waits fill the gaps, so his stretches join
 * without a hole up to 150. Her hands leave the ball shape one frame after holds stops following
 * the path: 10 and 11, 68 and 69, 130 and 131.
 */
export const passing: Classes = [
  withBall,
  playing({
    name: 'wynnaPassesBall',
    frames: 86,
    motion: passingRound,
    ball: round,
    hers: [0, 15, 72],
    swings: { near: [8, 22, 28, 56], far: [41, 56, 60, 83] },
    eyes: { 0: 'wynnaFrontEyes', 7: 'wynnaEyesAtPass', 38: 'wynnaEyesAtAva', 82: 'wynnaFrontEyes' },
    hands: both({ 0: 'ball', 11: 'wave', 22: 'rest', 28: 'wave', 43: 'rest', 60: 'wave', 77: 'ball' }),
    pose: { mouth: { 0: rest, 7: laugh, 29: rest } },
    friends: [
      plays('ethan', 'ethanCatchesBall', 0, 29),
      plays('ethan', 'ethanPassesBall', 29, 86),
      plays('ava', 'avaWishesForBall', 0, 31, { mode: 'synched' }),
      plays('ava', 'avaCatchesBall', 31, 59),
      plays('ava', 'avaPassesBall', 59, 86),
    ],
    scripts: together(...Object.entries({ 21: 29, 49: 56, 73: 81 }).map(([from, until]) => heard('ballthrowSND', 'BallThrow_Playden', +from, until))),
  }),
  playing({
    name: 'wynnaGetsBallBack',
    frames: 150,
    motion: passingBack,
    ball: toAndFro,
    hers: [0, 15, 46, 73, 104, 135],
    swings: { near: [8, 26, 66, 76, 104, 108, 127, 148], far: [17, 26, 136, 148] },
    // on him and the ball, not on her who counts
    eyes: { 0: 'wynnaEyesAtPass' },
    hands: both({ 0: 'ball', 11: 'wave', 55: 'ball', 69: 'wave', 76: 'flat', 94: 'wave', 109: 'ball', 131: 'wave', 135: 'flat', 146: 'rest' }),
    pose: { mouth: { 0: rest, 7: laugh, 29: rest, 41: laugh, 60: rest, 65: laugh, 87: rest, 99: laugh, 120: rest, 127: laugh, 149: rest } },
    friends: [
      plays('ethan', 'ethanCatchesBall', 0, 29),
      plays('ethan', 'ethanPassesBall', 29, 32, waits),
      plays('ethan', 'ethanPassesBallToWynna', 32, 58),
      plays('ethan', 'ethanCatchesBall', 58, 87),
      plays('ethan', 'ethanPassesBall', 87, 90, waits),
      plays('ethan', 'ethanPassesBallToWynna', 90, 120),
      plays('ethan', 'ethanCatchesBall', 120, 149),
      plays('ethan', 'ethanPassesBall', 149, 150, waits),
    ],
  }),
];
