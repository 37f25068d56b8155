/** Ethan and the ball, as Wynna's ball games show him: he is up on his toes before it comes, and flings all of himself after it. */
import type { Classes } from '../../library/game.ts';
import { unapply } from '../../stage/index.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { along, type Ride } from '../motion/held.ts';
import { bending, figure, onCarpet, onFeet, poses, shadow, stacks, type Worn } from './rig.ts';

const { mouth, nearHand, farHand } = poses;
type Path = readonly Key<Course>[];

/** before his belly, where every clip that hands the ball on has it */
const resting = { x: 24.6, y: 46.3, turn: 34.8 };
const ball = (path: Path, keys?: Limbed['keys']): Limbed => ({ path, of: 'beachBall', scale: 0.82, keys });

/** The hands go with the ball, one on each side of it. */
function holding(path: Path) {
  const drawn = path.map(([frame, at, hit]): Ride[number] => {
    const [x, y] = unapply(figure.space!, at!.x!, at!.y!)!;
    return [frame, { x, y }, hit];
  });
  return { near: along(drawn, -38, 0), far: along(drawn, 31, -4) };
}
const grip = { near: { wrist: -20 }, far: { wrist: -130 } };
/** where his hands are at rest */
const loose = { near: figure.near.joints[2], far: figure.far.joints[2] };

const breath: Path = [
  [0, resting],
  [11, { ...resting, y: 44.5 }],
  [23, resting],
];
// biome-ignore format: a row for each part
const keeping: Motion = {
  keys: {
    body: [[11, { stretch: 0.016 }], [14, { stretch: 0.004 }], [17, { stretch: 0.01 }]],
    head: [[0, { turn: 4 }], [11, { turn: 1, y: -1 }], [15, { turn: 6, y: 1 }], [18, { turn: 2 }], [23, { turn: 4 }]],
    near: [[0, grip.near], [23, grip.near]],
    far: [[0, grip.far], [23, grip.far]],
  },
  held: holding(breath),
};

const caught: Path = [
  [15, { x: 24.6, y: 20.7, turn: 4.7 }],
  [18, { x: 31.2, y: 38.3, turn: 22.9 }],
  [21, resting],
];
/** Arms wide long before it comes; it knocks him back, and he hugs it at once: the game may stop right then. */
// biome-ignore format: a row for each part
const catching: Motion = {
  keys: {
    body: [[5, { stretch: -0.04, lean: -1 }], [11, { stretch: 0.04, lean: 3 }], [14, { stretch: 0.046, lean: 3.4 }], [17, { stretch: -0.03, lean: -3 }], [21, { stretch: 0.004 }], [25, { stretch: -0.008, lean: 0.6 }], [28]],
    head: [[5, { turn: 8, y: 5 }], [12, { turn: -9, x: 2, y: -3, slide: 2 }], [15, { turn: -6, x: 2, slide: 2 }], [18, { turn: 11, x: -1, y: 5 }], [22, { turn: 4 }], [25, { turn: 7, y: 1.4 }], [28, { turn: 4 }]],
    near: [[0], [6, { wrist: -10 }], [11, { wrist: -90 }], [14, { wrist: -80 }], [16, grip.near, 'hit'], [30, grip.near]],
    far: [[0], [6, { wrist: -10 }], [11, { wrist: -90 }], [14, { wrist: -100 }], [16, grip.far, 'hit'], [30, grip.far]],
  },
  held: {
    near: [spot(0, ...loose.near), spot(5, -58, 96), spot(11, -2, 46), spot(13, -6, 50), ...holding(caught).near],
    far: [spot(0, ...loose.far), spot(5, 90, 104), spot(11, 112, 40), spot(13, 114, 44), ...holding(caught).far],
  },
};

/** down, up, and off it flies at frame 10 */
const swing: Path = [
  [0, resting],
  [6, { x: 13.6, y: 64.8, turn: 43.3 }],
  [10, { x: 46.3, y: 29.5, turn: 27.8 }, 'hit'],
];
const hands = holding(swing);
/** The ball is gone, and he nearly goes with it: arms out, one leg in the air, and a hop to stay on his feet. */
// biome-ignore format: a row for each part
const throwing: Motion = {
  keys: {
    body: [[6, { drop: 26, lean: -1 }], [10, { drop: -2, stretch: 0.03, lean: 5 }, 'hit'], [13, { drop: 2, stretch: 0.03, lean: 9 }], [15, { drop: 4, lean: 8 }], [19, { drop: 8, lean: -2.4 }], [22, { lean: 1 }], [26]],
    head: [[0, { turn: 4 }], [6, { turn: 10, y: 9 }], [12, { turn: -12, x: 3, y: -3 }], [15, { turn: -8, x: 3 }], [19, { turn: 8, y: 5 }], [22, { turn: -4 }], [26]],
    near: [[0, grip.near], [10, grip.near], [13, { wrist: -70 }], [18, { wrist: -20 }], [22], [26]],
    far: [[0, grip.far], [10, grip.far], [13, { wrist: -90 }], [18, { wrist: -40 }], [22], [26]],
    nearFoot: [[9], [13, { x: -18, y: -26 }], [15, { x: -16, y: -24 }], [18, { y: 0 }, 'hit']],
  },
  held: {
    near: [...hands.near, spot(12, 58, 46), spot(15, 54, 50), spot(19, -30, 80), spot(22, -56, 98), spot(26, ...loose.near)],
    far: [...hands.far, spot(12, 130, 26), spot(15, 128, 32), spot(19, 106, 70), spot(22, 92, 90), spot(26, ...loose.far)],
  },
};

const [empty, full] = (['rest', 'flat'] as const).map((hand, nearArm) => ({ nearHand: nearHand[hand], nearArm, farHand: farHand[hand] }));
/** his hands from the beginning, and from a frame on */
const changing = (first: typeof full, frame: number, then: typeof full) => ({
  nearHand: { 0: first.nearHand, [frame]: then.nearHand },
  nearArm: { 0: first.nearArm, [frame]: then.nearArm },
  farHand: { 0: first.farHand, [frame]: then.farHand },
});
const withBall = (...its: Parameters<typeof ball>): readonly (Worn | Limbed)[] => ['nearHand', 'nearFore', ball(...its), ...stacks.usual.slice(2)];

/** The ball flies straight, and is gone where somebody else's clip goes on with it. */
function toss(name: string, to: typeof resting, lands: number) {
  const from = swing.at(-1)![1] as typeof resting;
  const flight = Array.from({ length: lands - 10 }, (_, i): Key<Course> => {
    const way = (i + 1) / (lands - 10);
    return [11 + i, { x: from.x + way * (to.x - from.x), y: from.y + way * (to.y - from.y), turn: from.turn + way * (to.turn - from.turn) }];
  });
  return onFeet({
    name,
    frames: 27,
    motion: throwing,
    stack: [...withBall([...swing, ...flight], { [lands + 1]: { on: false } }), ...bending(2, 20), shadow],
    pose: { mouth: { 0: mouth.calm, 12: mouth.laugh, 26: mouth.calm }, ...changing(full, 22, empty) },
    wears: { eyes: 'ethanEyesAtWynna' },
  });
}

export const ballGames: Classes = [
  onCarpet({ name: 'ethanHoldsBall', frames: 24, motion: keeping, stack: withBall(breath), pose: full }),
  onCarpet({
    name: 'ethanCatchesBall',
    frames: 31,
    motion: catching,
    stack: withBall(caught, { 0: { on: false }, 15: { on: true } }),
    pose: { mouth: { 0: mouth.calm, 15: mouth.laugh, 30: mouth.calm }, ...changing(empty, 11, full) },
    wears: { eyes: 'ethanEyesAtWynna' },
  }),
  toss('ethanPassesBall', { x: 209.7, y: 12.4, turn: 4.7 }, 16),
  toss('ethanPassesBallToWynna', { x: 70.1, y: 13.3, turn: 23.8 }, 13),
];
