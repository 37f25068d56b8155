/** Ava and the ball, while it goes round: she longs for it, sees it late, hugs it, and lets it float on to Wynna. */
import type { Classes } from '../../library/game.ts';
import { apply } from '../../stage/index.ts';
import { type Key, type Limbed, type Motion, type Spot, spot } from '../motion/act.ts';
import { during } from '../motion/scripts.ts';
import { aside } from './places.ts';
import { act, figure, poses, shadow, stacks } from './rig.ts';

const { mouth, hand } = poses;

/** where her near hand hangs, and where she holds the ball before her */
const near = aside.joints.near[2];
const held = { ball: [28, 104], near: [-2, 108] } as const;
/** The far arm comes round the ball from outside, its hand behind it. */
const grip = { near: { wrist: -40 }, far: { arm: 5, elbow: -63, wrist: -113 } };
const gripped = { ...grip.far, wrist: 247 };

/** the ball's way, in the units of her drawing */
const ball = (way: readonly Key<Spot>[], keys?: Limbed['keys']): Limbed => ({
  of: 'beachBall',
  scale: 1.01,
  path: way.map(([frame, at, hit]) => {
    const [x, y] = apply(figure.space!, at?.x ?? 0, at?.y ?? 0);
    return [frame, { x, y }, hit];
  }),
  keys,
});
const withBall = (of: Limbed, body: (typeof stacks)['usual' | 'legs']) => [...body.slice(0, 2), of, ...body.slice(2)];

/** It is hers now: she rocks it like a baby. */
const rocked = [
  spot(0, ...held.ball),
  spot(7, held.ball[0] - 3, held.ball[1] - 4),
  spot(12, held.ball[0], held.ball[1] - 1),
  spot(18, held.ball[0] + 3, held.ball[1] - 4),
  spot(23, ...held.ball),
];
/** her near hand goes with it */
const rocking = rocked.map(([frame, at]): Key<Spot> => spot(frame, at!.x! + held.near[0] - held.ball[0], at!.y! + held.near[1] - held.ball[1]));
// biome-ignore format: a row for each part
const holding: Motion = { keys: {
  body: [[6, { stretch: 0.01, lean: -1 }], [12, { stretch: 0.002 }], [17, { stretch: 0.01, lean: 1 }]],
  head: [[8, { turn: 5, x: -1, y: 1, nod: 2 }], [13, { turn: 3, y: 2, nod: 2 }], [19, { turn: -2, x: 1 }]],
  near: [[0, grip.near], [8, { wrist: -46 }], [18, { wrist: -36 }], [23, grip.near]],
  far: [[0, grip.far], [7, { ...grip.far, elbow: -68 }], [12, grip.far], [18, { ...grip.far, elbow: -66 }], [23, grip.far]],
}, held: { near: rocking } };

/** She watches it go to somebody else, up on her toes, and wishes with both hands. */
// biome-ignore format: a row for each part
const hoping: Motion = { keys: {
  body: [[4, { stretch: -0.006 }], [8, { stretch: -0.012 }], [13, { stretch: 0.026, lean: 2 }], [16, { stretch: 0.018, lean: 2.4 }], [21, { stretch: -0.008 }]],
  head: [[4, { slide: 1 }], [7, { turn: -2, y: 1, slide: 3 }], [14, { turn: 4, y: -3, slide: 5, nod: -2 }], [17, { turn: 5, y: -2, slide: 5, nod: -2 }], [23]],
  near: [[5], [12, { shrug: 4, wrist: -128 }], [17, { shrug: 5, wrist: -134 }], [23]],
  far: [[5], [13, { shrug: 4, elbow: -116, wrist: -86 }], [17, { shrug: 5, elbow: -120, wrist: -92 }], [23]],
}, held: { near: [spot(0, ...near), spot(5, near[0], near[1] + 1), spot(12, 6, 94), spot(17, 8, 90), spot(23, ...near)] } };

/** Late she sees that it comes to her: oh! Then all of her goes to meet it, and she hugs it with her cheek on it. */
// biome-ignore format: a row for each part
const catching: Motion = { keys: {
  body: [[5, { stretch: 0.012, lean: 1 }], [9, { stretch: -0.03, lean: -2 }], [15, { stretch: 0.01, lean: 5, sway: 10, drop: 4 }, 'hit'], [17, { stretch: -0.02, lean: 3, sway: 6, drop: 6 }], [20, { stretch: 0.02, lean: -2 }], [24]],
  head: [[4, { slide: 3 }], [6, { turn: 2, slide: 4 }], [10, { turn: -8, y: -4, slide: 4, nod: -2 }], [15, { turn: 6, x: 4, slide: 3 }], [18, { turn: 13, x: 2, y: 6 }], [20, { turn: 11, x: 1, y: 6, nod: 2 }], [25]],
  mouth: [[8], [10, { wide: -0.3, tall: 0.1 }], [13], [15, { wide: 0.08, tall: 0.1 }], [20]],
  near: [[8], [10, { shrug: 6 }], [13, { wrist: -70 }], [15, { wrist: -60 }], [20, grip.near], [29, grip.near]],
  far: [[5, { arm: 2, elbow: 4 }], [9, { shrug: 6, arm: 18, elbow: 40, wrist: 40 }], [13, { shrug: 2, arm: 28, elbow: 4, wrist: 66 }], [15, { arm: 42, elbow: -76, wrist: 190 }, 'hit'], [18, { shrug: 3, arm: 20, elbow: -84, wrist: 236 }], [20, { shrug: 3, arm: 12, elbow: -82, wrist: 246 }], [24, gripped], [29, gripped]],
}, held: { near: [spot(0, ...near), spot(8, -44, 106), spot(13, 26, 86), spot(15, 48, 92, 'hit'), spot(17, 30, 96), spot(19, -2, 90), spot(20, -2, 90), spot(24, ...held.near), spot(29, ...held.near)] } };
const caught = ball([spot(15, 76, 86, 'hit'), spot(17, 60, 92), spot(19, 28, 86), spot(20, 28, 86), spot(24, ...held.ball), spot(29, ...held.ball)], {
  0: { on: false },
  15: { on: true },
});

/** Off it floats, and both hands with it; she looks after it, up on her toes. */
// biome-ignore format: a row for each part
const throwing: Motion = { keys: {
  body: [[6, { drop: 9, stretch: -0.03, lean: -1.6 }], [12, { stretch: 0.03, lean: 4, sway: 8 }], [16, { stretch: 0.014, lean: 2, sway: 2 }], [21]],
  head: [[6, { turn: 7, y: 5, nod: 2 }], [10, { turn: 2, slide: 3 }], [14, { turn: -9, x: 3, y: -3, slide: 4 }], [18, { turn: -3, slide: 3 }], [21]],
  near: [[0, grip.near], [7, grip.near], [12, { wrist: -90 }], [15, { wrist: -120 }], [21]],
  far: [[0, gripped], [6, { ...gripped, elbow: -70 }], [10, { shrug: 2, arm: 34, elbow: -50, wrist: 170 }], [12, { shrug: 3, arm: 44, elbow: -20, wrist: 110 }], [15, { shrug: 3, arm: 46, elbow: 26, wrist: 40 }], [21]],
}, held: { near: [spot(0, ...held.near), spot(6, -8, 118), spot(12, 60, 74), spot(15, 44, 52), spot(21, ...near)] } };
const after: Limbed = {
  part: 'eyes',
  of: 'avaEyesAside',
  ...aside.parts.eyes,
  mode: 'synched',
  start: 7,
  loop: false,
  keys: { 0: { on: false }, 7: { on: true }, 13: { mode: 'own' } },
};
const thrown = ball([spot(0, ...held.ball), spot(6, 20, 114), spot(12, 90, 70, 'hit')], during(0, 13));

export const ballGames: Classes = [
  act({
    name: 'avaHoldsBall',
    frames: 24,
    motion: holding,
    stack: withBall(ball(rocked), stacks.usual),
    pose: { nearHand: hand.hold, farHand: hand.open },
  }),
  act({ name: 'avaWishesForBall', frames: 24, motion: hoping }),
  act({
    name: 'avaCatchesBall',
    frames: 30,
    motion: catching,
    stack: [...withBall(caught, stacks.legs), shadow],
    pose: { nearHand: { 15: hand.hold }, farHand: { 11: hand.open }, mouth: { 9: mouth.laugh, 24: mouth.calm } },
  }),
  act({
    name: 'avaPassesBall',
    frames: 22,
    motion: throwing,
    // her eyes shut looking at the ball, and open looking after it
    stack: [after, ...withBall(thrown, stacks.legs), shadow],
    keys: { eyes: { 0: { mode: 'synched', loop: false }, 7: { on: false } } },
    pose: { nearHand: { 0: hand.hold, 21: hand.rest }, farHand: { 0: hand.open, 17: hand.rest }, mouth: { 9: mouth.laugh, 20: mouth.calm } },
  }),
];
