/** What Matt does with his hands: clapping, playing with the ball, catching it. */
import type { Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { laughing as merriment, waiting } from './moods.ts';
import { act, hand, poses, roll, stacks, type Worn } from './rig.ts';

/**
 * Shared by clapping and playing, where it is the tallest stretch of the clap and close to it in
 * play, so a change here shows in both motions.
 */
const full = { stretch: 0.02 };
const back = { turn: -2, y: -2 };
/**
 * The pose table's hand is taken out as palm, because hand is already the imported function that
 * writes the held keys.
 */
const { mouth, hand: palm } = poses;

// biome-ignore format: a row for each part
const clapping: Motion = {
  keys: {
    body: [[2, { stretch: -0.012 }], [8, full, 'hit'], [10, { stretch: 0.008 }]],
    head: [[2, { turn: 2, y: 1 }], [8, { turn: -6.5, y: -1 }], [10, { turn: -7, y: 1 }], [16]],
    near: [[0, { wrist: -105 }], [8, { wrist: -66 }, 'hit'], [9, { wrist: -68 }], [16, { wrist: -105 }]],
    far: [[0, { wrist: 123 }], [8, { wrist: 141 }, 'hit'], [9, { wrist: 140 }], [16, { wrist: 123 }]],
    nearLeg: [[7], [10, { elbow: 16, wrist: 8 }], [14]],
    farLeg: [[8], [11, { elbow: 18, wrist: 8 }], [15]],
  },
  held: {
    near: [hand(0, 44, 28.4), hand(3, 46, 33), hand(8, 38, 12, 'hit'), hand(9, 38, 12.6), hand(16, 44, 28.4)],
    far: [hand(0, 40, -33.6), hand(3, 42, -38), hand(8, 36, -20.5, 'hit'), hand(9, 36, -21), hand(16, 40, -33.6)],
  },
};
const clapPose = { mouth: mouth.laugh, farHand: palm.flat, nearFore: 1, farFore: 1 };
/**
 * The front part of both clapping stacks, nearest first. It leaves out the far foot, the shins,
 * the thighs and the hips, so each act has to add those after it.
 */
const clapArms: Worn[] = ['nearHand', 'nearFore', 'farHand', 'mouth', 'eyes', 'farFore', 'face', 'nearArm', 'body', 'nearFoot', 'farArm'];

// the ball's path is given, the hands hold on to it
const ball = (path: Extract<Limbed, { path: unknown }>['path'], keys?: Limbed['keys']): Limbed => ({ of: 'ball_1', scale: 1.65, path, keys });
/**
 * Shared by all four ball acts. It sets no mouth: three of them add one on top, and mattllookmom
 * takes it as it is.
 */
const ballPose = { farHand: palm.flat, nearFore: 1, farFore: 2 };
/**
 * The back of three ball stacks. The near foot and shin come before the far hand, so they cover
 * it; the catching act writes its own order, with the far hand and arm in front of both feet.
 */
const behind: Worn[] = ['body', 'nearFoot', 'nearShin', 'farHand', 'farFore', 'farArm', 'nearThigh', 'farFoot', 'farShin', 'farThigh', 'hips'];

// biome-ignore format: a row for each part
const playing: Motion = {
  keys: {
    body: [[2, { stretch: -0.014 }], [12, full], [14, { stretch: 0.022 }]],
    head: [[2, { turn: 4, y: 2 }], [12, back], [15, { turn: 1 }], [20, { turn: 3, y: 1 }]],
    near: [[0, { wrist: 74 }], [12, { wrist: -62 }], [15, { wrist: -64 }], [24, { wrist: 74 }]],
    far: [[0, { wrist: 100 }], [12, { wrist: 104 }], [24, { wrist: 100 }]],
    nearLeg: [[9], [13, { elbow: 20, wrist: 10 }], [17, { elbow: 3 }]],
    farLeg: [[10], [15, { elbow: 16, wrist: 10 }], [19]],
  },
  held: {
    near: [hand(0, 38.7, -16.3), hand(2, 41, -15), hand(12, 12, -27), hand(15, 11, -28), hand(24, 38.7, -16.3)],
    far: [hand(0, 66, -50), hand(2, 68, -49), hand(12, 2, -62), hand(15, 1, -63), hand(24, 66, -50)],
  },
};
/**
 * Keyed on the same frames as the held hands in playing (0, 2, 12, 15, 24), so ball and hands
 * travel together; retime one and the other must follow. The last key repeats the first, which
 * lets the 25 frames run round without a jump.
 */
const playPath = [roll(0, 51.3, -38.2, 20.7), roll(2, 54, -37, 23), roll(12, -23.9, -59.1, 0), roll(15, -25, -60, -3), roll(24, 51.3, -38.2, 20.7)];

/** He reaches out, shuts his eyes, falls back with both feet up, and finds the ball in his hands. */
// biome-ignore format: a row for each part
const catching: Motion = {
  keys: {
    body: [[3, { stretch: -0.015 }], [8, { stretch: 0.015 }], [11, { lean: 0.6 }], [13, { lean: -4.7 }, 'hit'], [15, { lean: -5.6, stretch: -0.01 }], [20, { lean: 0.8 }], [24]],
    head: [[0, { turn: -6.5 }], [8], [11, { turn: 2 }], [13, { turn: -14.2 }, 'hit'], [15, { turn: -16 }], [21, { turn: 4 }], [24, { turn: 2.2 }]],
    near: [[0], [8, { wrist: -40 }], [13, { wrist: 58 }, 'hit'], [24, { wrist: 62 }]],
    far: [[0], [8, { wrist: 46 }], [13, { wrist: 84 }], [24, { wrist: 84 }]],
    nearLeg: [[8, { elbow: -11.5 }], [13, { elbow: 19.3 }], [15, { elbow: 25 }], [20, { elbow: -5 }], [24]],
    farLeg: [[8, { elbow: -8.2 }], [13, { elbow: 28.5 }], [16, { elbow: 33 }], [21, { elbow: -4 }], [24]],
  },
  held: {
    near: [hand(0, 59.7, 18.4), hand(8, 40.7, 1), hand(11, 32, 0), hand(13, 20.5, -12.1, 'hit'), hand(15, 21, -9), hand(20, 18.4, -23), hand(24, 20.2, -22.1)],
    far: [hand(0, 58.9, -62.2), hand(8, 43.2, -67.8), hand(11, 44, -66), hand(13, 40.4, -45.1, 'hit'), hand(15, 42, -42), hand(20, 38, -55), hand(24, 40, -54.1)],
  },
};
/**
 * Begins at frame 11, where the act's stack switches the ball on, and from there shares its frames
 * with the hands in catching. It ends at 19.8, -48 and 70, just where lifted puts a ball with no
 * lift, so the catch runs into the holding pose without a jump.
 */
const catchPath = [roll(11, 9.6, -104.8, 0, 'hit'), roll(13, 18.4, -37.6, 60, 'hit'), roll(15, 20, -34, 66), roll(20, 18, -49, 70), roll(24, 19.8, -48, 70)];

/** The ball rests before his chest; breath and laughter lift it, and his hands with it. Towards his head is negative. */
const lifted = (...lifts: (readonly [frame: number, by: number])[]) => {
  // Only x moves, since he lies along it. With a lift of -2 the near hand goes from 20.2 to 18.2,
  // and its y stays -22.1.
  const along = (x: number, y: number) => lifts.map(([frame, by]) => hand(frame, x + by, y));
  // Needs at least one lift, and the latest frame has to come last: it is taken by position, not
  // by size.
  const last = lifts.at(-1)![0];
  // The same wrist on the first and last frame keeps it from turning in between.
  const still = (wrist: number) => [0, last].map(frame => [frame, { wrist }] as const);
  // Hands and ball get the same shift from the same list, so they can't drift apart. The ball also
  // turns two for each step, against the sign of the lift: -5 puts it at x 14.8, turned to 80.
  return {
    wrists: { near: still(62), far: still(84) },
    held: { near: along(20.2, -22.1), far: along(40, -54.1) },
    path: lifts.map(([frame, by]) => roll(frame, 19.8 + by, -48, 70 - 2 * by)),
  };
};
/**
 * Starts and ends at no lift so that it repeats smoothly; its last frame, 24, fits the 25 frames
 * of mattllookmom.
 */
const calm = lifted([0, 0], [12, -2], [15, -2.6], [24, 0]);
const merry = lifted([0, 0], [2, 2.4], [5, -5], [7, -2], [9, 1.6], [12, -4], [14, 0]);
/**
 * The wrists are spread last so that they replace any near and far keys of the waiting motion; the
 * other way round, those would win and the hands would turn off the ball.
 */
const holding: Motion = { keys: { ...waiting.keys, ...calm.wrists }, held: calm.held };
const laughing: Motion = { keys: { ...merriment.keys, ...merry.wrists }, held: merry.held };

const claps = { frames: 17, motion: clapping, pose: clapPose };
export const acts: Classes = [
  ...also('mattclapllokwynnacopy2', 'mattclapllokwynnacopy'),
  act({ name: 'mattclap', ...claps, stack: [...clapArms, 'farFoot', 'nearShin', 'nearThigh', 'farShin', 'farThigh', 'hips'] }),
  act({ name: 'mattclapllokwynnacopy2', ...claps, stack: [...clapArms, ...stacks.legs], eyes: 'bro_side_baby_eye_blinklookh' }),
  act({
    name: 'mattplaywithball',
    frames: 25,
    motion: playing,
    pose: { ...ballPose, mouth: mouth.laugh, nearHand: palm.cup },
    eyes: 'bro_side_baby_eye_blinkd',
    stack: ['nearHand', 'nearFore', 'nearArm', ball(playPath), 'mouth', 'eyes', 'face', ...behind],
  }),
  act({
    name: 'mattllookmom',
    frames: 25,
    motion: holding,
    pose: ballPose,
    stack: ['mouth', 'eyes', 'face', 'nearHand', 'nearFore', ball(calm.path), 'nearArm', ...behind],
  }),
  act({
    name: 'mattlaughcopy',
    frames: 15,
    motion: laughing,
    pose: { ...ballPose, mouth: mouth.laugh },
    stack: ['nearHand', 'nearFore', ball(merry.path), 'nearArm', 'mouth', 'eyes', 'face', ...behind],
  }),
  act({
    name: 'mattcatchcopydhdthkjcatchball',
    frames: 25,
    motion: catching,
    pose: { ...ballPose, mouth: mouth.laugh },
    keys: {
      mouth: { 8: { start: mouth.oh }, 24: { start: mouth.laugh } },
      eyes: {
        0: { mode: 'synched', start: 0, loop: false },
        8: { mode: 'single', start: 7 },
        13: { mode: 'synched', start: 7, loop: false },
        24: { mode: 'own' },
      },
    },
    // biome-ignore format: from the front to the back
    stack: ['nearHand', 'nearFore', ball(catchPath, { 0: { on: false }, 11: { on: true } }), 'nearArm', 'mouth', 'eyes', 'face', 'body', 'farHand', 'farFore', 'farArm', 'nearFoot', ...stacks.legs],
    scripts: {
      // Frame 24 is the last of 25, when the hands and the ball have reached their resting place.
      // He stops there, and the scene is handed on: wynna2_1 and matt1 go to their labels and the
      // two pips are shown.
      24: (game, self) => {
        self.stop();
        game.scene('wynna2_1').stopAt('thumbsup');
        game.scene('pip2').visible = true;
        game.scene('pip2_1').visible = true;
        game.scene('matt1').stopAt('lookmom');
      },
    },
  }),
];
