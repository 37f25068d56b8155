/** The ball that must not be dropped. It goes round, to Ethan, to Ava and back to Wynna; and later to and fro with Ethan. Who plays is drawn in here, where the room holds them at other times. */
import type { Classes } from '../../../library/game.ts';
import type { Key as Change, Track } from '../../../stage/index.ts';
import { type Course, curve, type Key, type Limbed, type Motion, type Spot, spot } from '../../motion/act.ts';
import { heard, together } from '../../motion/scripts.ts';
import { front } from './places.ts';
import { act, mouth, stack } from './rig.ts';

const places = {
  ethan: { x: 224.7, y: 64.2, sx: 1.594, sy: 1.594, kx: 0, ky: 180 },
  ava: { x: -231.2, y: 101.9, scale: 1.342 },
} as const;
/** another child's act, from one frame to another */
const plays = (who: keyof typeof places, of: string, from: number, until: number, showing: Change = { mode: 'synched', loop: false }): Track => ({
  of,
  ...places[who],
  keys: { 0: { on: false }, [from]: { on: true, start: 0, ...showing }, [until]: { on: false } },
});
/** Ethan holds the ball and waits. */
const still: Change = { mode: 'single' };

/** there between some frames */
const only = (spans: readonly (readonly [from: number, until: number])[]) => ({
  0: { on: false },
  ...Object.fromEntries(spans.flatMap(([from, until]) => [[from, { on: true }] as const, [until, { on: false }] as const])),
});
const never = (spans: readonly (readonly [from: number, until: number])[]) =>
  Object.fromEntries(spans.flatMap(([from, until]) => [[from, { on: false }] as const, [until, { on: true }] as const]));
const arm = (side: 'near' | 'far', spans: Parameters<typeof only>[0]): Limbed => ({ part: `${side}Arm`, ...front[`${side}Arm`], keys: only(spans) });

type Path = readonly Key<Course>[];
/** Her hands lie on the ball wherever it goes. */
const holds = (path: Path, side: 'near' | 'far', from: number, until: number) =>
  Array.from({ length: until - from + 1 }, (_, i): Key<Spot> => {
    const [x, y] = ['x', 'y'].map(field => curve(path, field, from + i));
    return spot(from + i, x + (side === 'near' ? -36 : 36), y + 6);
  });
const grip = { wrist: -70 };

const chest = { x: 0, y: 78 };
const lap = { x: 0, y: 106 };
// biome-ignore format: a row for each stretch
const round: Path = [
  [0, chest], [7, lap], [10, { x: 62, y: 62 }], [12, { x: 118, y: 46 }], [15, { x: 185.5, y: 97.2 }, 'hit'],
  [71, { x: -135, y: 80 }], [74, { x: -98, y: 58 }], [77, { x: -62, y: 84 }, 'hit'], [80, { x: -30, y: 96 }], [85, chest],
];
// biome-ignore format: a row for each part
const passingRound: Motion = {
  keys: {
    body: [[7, { stretch: -0.03, lean: -1.4 }], [11, { stretch: 0.03, lean: 4 }], [15, { stretch: 0.02, lean: 4.4 }], [24], [56], [70, { lean: -6, stretch: -0.01 }], [77, { lean: -5, stretch: -0.03 }], [81, { lean: 0.6, stretch: 0.012 }], [85]],
    head: [[7, { turn: -3, y: 6 }], [12, { turn: 5, x: 3, y: -3, slide: 3 }], [24, { turn: 2, slide: 3 }], [38, { turn: 3, slide: 3 }], [46, { turn: -4, slide: -3 }], [56, { turn: -3, slide: -3 }], [72, { turn: -7, x: -4, y: 3, slide: -3 }], [78, { turn: -6, y: 8 }], [85]],
    near: [[0, grip], [10, grip], [15, { wrist: -120 }], [25], [56], [70, { wrist: 60 }], [77, grip], [85, grip]],
    far: [[0, grip], [10, grip], [15, { wrist: 70 }], [25], [56], [70, { wrist: -60 }], [77, grip], [85, grip]],
  },
  held: {
    near: [...holds(round, 'near', 0, 10), spot(14, 40, 62), spot(25, -59, 115.4), spot(56, -59, 115.4), spot(71, -100, 72), ...holds(round, 'near', 77, 85)],
    far: [...holds(round, 'far', 0, 10), spot(14, 104, 56), spot(25, 56.8, 115.4), spot(56, 56.8, 115.4), spot(71, -34, 78), ...holds(round, 'far', 77, 85)],
  },
};

// biome-ignore format: a row for each stretch
const toAndFro: Path = [
  [0, chest], [7, lap], [10, { x: 62, y: 62 }], [12, { x: 118, y: 46 }], [15, { x: 185.5, y: 97.2 }, 'hit'],
  [45, { x: 113, y: 85 }], [48, { x: 50, y: 58 }], [51, { x: 4, y: 104 }, 'hit'], [55, { x: 0, y: 98 }], [60, chest],
  [65, lap], [68, { x: 62, y: 62 }], [70, { x: 118, y: 46 }], [73, { x: 185.5, y: 97.2 }, 'hit'],
  [103, { x: 113, y: 85 }], [106, { x: 50, y: 58 }], [109, { x: 4, y: 104 }, 'hit'], [113, { x: 0, y: 98 }], [120, chest],
  [127, lap], [130, { x: 62, y: 62 }], [132, { x: 118, y: 46 }], [135, { x: 185.5, y: 97.2 }, 'hit'],
];
const throws = [0, 58, 120];
// biome-ignore format: a row for each part
const passingBack: Motion = {
  keys: {
    body: throws.flatMap(t => [[t], [t + 7, { stretch: -0.03, lean: -1.4 }], [t + 11, { stretch: 0.03, lean: 4 }], [t + 15, { stretch: 0.02, lean: 4.4 }], [t + 24]] as const),
    head: throws.flatMap(t => [[t, { slide: 3 }], [t + 7, { turn: -3, y: 6, slide: 3 }], [t + 12, { turn: 5, x: 3, y: -3, slide: 3 }], [t + 24, { turn: 2, slide: 3 }]] as const),
    near: throws.flatMap(t => [[t, grip], [t + 10, grip], [t + 15, { wrist: -120 }], [t + 25]] as const),
    far: throws.flatMap(t => [[t, grip], [t + 10, grip], [t + 15, { wrist: 70 }], [t + 25]] as const),
  },
  held: {
    near: [...holds(toAndFro, 'near', 0, 10), spot(14, 40, 62), spot(25, -59, 115.4), spot(38, -59, 115.4), ...holds(toAndFro, 'near', 51, 68), spot(72, 40, 62), spot(83, -59, 115.4), spot(96, -59, 115.4), ...holds(toAndFro, 'near', 109, 130), spot(134, 40, 62), spot(145, -59, 115.4)],
    far: [...holds(toAndFro, 'far', 0, 10), spot(14, 104, 56), spot(25, 56.8, 115.4), spot(38, 56.8, 115.4), ...holds(toAndFro, 'far', 51, 68), spot(72, 104, 56), spot(83, 56.8, 115.4), spot(96, 56.8, 115.4), ...holds(toAndFro, 'far', 109, 130), spot(134, 104, 56), spot(145, 56.8, 115.4)],
  },
};

const ball = (path: Path, spans: Parameters<typeof only>[0]): Limbed => ({ path, of: 'mc_boll', scale: 0.977, keys: only(spans) });

export const passing: Classes = [
  act({
    name: 'bodyBabyball',
    frames: 86,
    motion: passingRound,
    eyes: { 0: 'Eyefrontblink', 7: 'Eyefrontblinkleftcopy2', 38: 'Eyefrontblinkr', 82: 'Eyefrontblink' },
    hands: { near: { 0: 'ball', 11: 'wave', 25: 'rest', 62: 'wave', 77: 'ball' }, far: { 0: 'ball', 11: 'wave', 25: 'rest', 62: 'wave', 77: 'ball' } },
    pose: { mouth: { 0: mouth.rest, 7: mouth.laugh, 29: mouth.rest } },
    keys: { nearArm: never([[8, 25]]), farArm: never([[64, 81]]) },
    stack: [
      plays('ethan', 'ethannormalsasa', 0, 29),
      plays('ethan', 'ethannormalsasacopy', 29, 86),
      plays('ava', 'ava3thnormalball', 0, 31, { mode: 'synched' }),
      plays('ava', 'ava3thnormalballcopy', 31, 59),
      plays('ava', 'ava3thnormalballcopy2', 59, 86),
      'nearHand',
      'farHand',
      ball(round, [
        [0, 15],
        [72, 86],
      ]),
      'nearFore',
      'farFore',
      ...stack.head,
      arm('near', [[8, 25]]),
      arm('far', [[64, 81]]),
      'body',
      ...stack.arms,
    ],
    scripts: together(...[21, 49, 73].map((from, i) => heard('ballthrowSND', 'BallThrow_Playden', from, [29, 56, 81][i]))),
  }),
  act({
    name: 'bodyBabyballpassfromavacopy2',
    frames: 150,
    motion: passingBack,
    eyes: 'Eyefrontblinkleftcopy2',
    hands: {
      near: { 0: 'ball', 11: 'wave', 25: 'rest', 42: 'wave', 51: 'ball', 69: 'wave', 83: 'rest', 100: 'wave', 109: 'ball', 131: 'wave', 145: 'rest' },
      far: { 0: 'ball', 11: 'wave', 25: 'rest', 42: 'wave', 51: 'ball', 69: 'wave', 83: 'rest', 100: 'wave', 109: 'ball', 131: 'wave', 145: 'rest' },
    },
    pose: { mouth: { 0: 1, 7: 7, 29: 1, 41: 7, 60: 1, 65: 7, 87: 1, 99: 7, 120: 1, 127: 7, 149: 1 } },
    keys: {
      nearArm: never([
        [8, 25],
        [66, 83],
        [128, 145],
      ]),
    },
    stack: [
      ...[0, 58, 120].map(from => plays('ethan', 'ethannormalsasa', from, from + 29)),
      ...[
        [29, 32],
        [87, 90],
        [149, 150],
      ].map(([from, until]) => plays('ethan', 'ethannormalsasacopy', from, until, still)),
      ...[
        [32, 58],
        [90, 120],
      ].map(([from, until]) => plays('ethan', 'ethannormalsasacopy2', from, until)),
      'nearHand',
      'farHand',
      ball(toAndFro, [
        [0, 15],
        [46, 73],
        [104, 135],
      ]),
      'nearFore',
      'farFore',
      ...stack.head,
      arm('near', [
        [8, 25],
        [66, 83],
        [128, 145],
      ]),
      'body',
      ...stack.arms,
    ],
  }),
];
