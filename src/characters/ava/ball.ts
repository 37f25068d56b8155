/** Ava and the ball, while it goes round: she longs for it, sees it late, hugs it, and lets it float on to Wynna. */
import type { Classes } from '../../library/game.ts';
import { apply } from '../../stage/index.ts';
import { type Key, type Limbed, type Motion, type Spot, spot } from '../motion/act.ts';
import { during } from '../motion/scripts.ts';
import { aside } from './places.ts';
import { act, figure, poses, stacks } from './rig.ts';

const { mouth, hand } = poses;

/** where her hands hang, and where she holds the ball before her */
const near = aside.joints.near[2];
const far = aside.joints.far[2];
const held = { ball: [28, 104], near: [-2, 108], far: [56, 108] } as const;
const gripping = { near: { wrist: -40 }, far: { wrist: 190 } };

/** the ball's way, in the units of her drawing */
const ball = (way: readonly Key<Spot>[], keys?: Limbed['keys']): Limbed => ({
  of: 'mc_boll',
  scale: 0.75,
  path: way.map(([frame, at, hit]) => {
    const [x, y] = apply(figure.space!, at?.x ?? 0, at?.y ?? 0);
    return [frame, { x, y }, hit];
  }),
  keys,
});
const withBall = (of: Limbed, body: (typeof stacks)['ball' | 'ballOnLegs']) => [...body.slice(0, 2), of, ...body.slice(2)];

/** It is hers now: she rocks it like a baby. */
const rocked = [
  spot(0, ...held.ball),
  spot(7, held.ball[0] - 3, held.ball[1] - 4),
  spot(12, held.ball[0], held.ball[1] - 1),
  spot(18, held.ball[0] + 3, held.ball[1] - 4),
  spot(23, ...held.ball),
];
/** the same way, a little to one side: where a hand lies on the ball */
const on = (way: readonly Key<Spot>[], hand: 'near' | 'far') => {
  const [dx, dy] = [held[hand][0] - held.ball[0], held[hand][1] - held.ball[1]];
  return way.map(([frame, at, hit]): Key<Spot> => [frame, { x: at!.x! + dx, y: at!.y! + dy }, hit]);
};
// biome-ignore format: a row for each part
const holding: Motion = { keys: {
  body: [[6, { stretch: 0.01, lean: -1 }], [12, { stretch: 0.002 }], [17, { stretch: 0.01, lean: 1 }]],
  head: [[8, { turn: 5, x: -1, y: 1, nod: 2 }], [13, { turn: 3, y: 2, nod: 2 }], [19, { turn: -2, x: 1 }]],
  near: [[0, { wrist: -40 }], [8, { wrist: -46 }], [18, { wrist: -36 }], [23, { wrist: -40 }]],
  far: [[0, { wrist: 190 }], [8, { wrist: 184 }], [18, { wrist: 194 }], [23, { wrist: 190 }]],
}, held: { near: on(rocked, 'near'), far: on(rocked, 'far') } };

/** She watches it go to somebody else, up on her toes, and wishes with both hands. */
// biome-ignore format: a row for each part
const hoping: Motion = { keys: {
  body: [[4, { stretch: -0.006 }], [8, { stretch: -0.012 }], [13, { stretch: 0.026, lean: 2 }], [16, { stretch: 0.018, lean: 2.4 }], [21, { stretch: -0.008 }]],
  head: [[4, { slide: 1 }], [7, { turn: -2, y: 1, slide: 3 }], [14, { turn: 4, y: -3, slide: 5, nod: -2 }], [17, { turn: 5, y: -2, slide: 5, nod: -2 }], [23]],
  near: [[5], [12, { shrug: 4, wrist: -128 }], [17, { shrug: 5, wrist: -134 }], [23]],
  far: [[5], [13, { shrug: 4, elbow: -116, wrist: -86 }], [17, { shrug: 5, elbow: -120, wrist: -92 }], [23]],
}, held: { near: [spot(0, ...near), spot(5, near[0], near[1] + 1), spot(12, 6, 94), spot(17, 8, 90), spot(23, ...near)] } };

/** Late she sees that it comes to her. Then all of her goes to meet it. */
// biome-ignore format: a row for each part
const catching: Motion = { keys: {
  body: [[5, { stretch: 0.012, lean: 1 }], [9, { stretch: -0.03, lean: -1.6 }], [15, { stretch: 0.01, lean: 5, sway: 10, drop: 4 }, 'hit'], [17, { stretch: -0.02, lean: 3, sway: 6, drop: 6 }], [21, { stretch: 0.02, lean: -2 }], [26]],
  head: [[6, { turn: 2, slide: 3 }], [10, { turn: -6, y: -2, slide: 3 }], [15, { turn: 6, x: 4, slide: 3 }], [18, { turn: 12, y: 4 }], [22, { turn: 6, y: 3 }], [27]],
  near: [[8], [13, { wrist: -70 }], [15, { wrist: -60 }], [20, gripping.near], [29, gripping.near]],
  far: [[8], [13, { wrist: 80 }], [15, { wrist: 120 }], [20, gripping.far], [29, gripping.far]],
}, held: {
  near: [spot(0, ...near), spot(8, -44, 106), spot(13, 26, 86), spot(15, 48, 92, 'hit'), spot(17, 30, 96), spot(20, -2, 90), spot(27, ...held.near), spot(29, ...held.near)],
  far: [spot(0, ...far), spot(8, 80, 92), spot(13, 108, 74), spot(15, 104, 88, 'hit'), spot(17, 88, 96), spot(20, 56, 92), spot(27, ...held.far), spot(29, ...held.far)],
} };
const caught = ball([spot(15, 76, 86, 'hit'), spot(17, 60, 92), spot(20, 28, 86), spot(27, ...held.ball), spot(29, ...held.ball)], {
  0: { on: false },
  15: { on: true },
});

// biome-ignore format: a row for each part
const throwing: Motion = { keys: {
  body: [[6, { drop: 8, stretch: -0.03, lean: -1 }], [12, { stretch: 0.03, lean: 4, sway: 8 }], [17, { stretch: 0.01, lean: 1 }], [21]],
  head: [[6, { turn: 6, y: 4 }], [13, { turn: -7, x: 3, slide: 3 }], [21]],
  near: [[0, gripping.near], [7, gripping.near], [12, { wrist: -80 }], [21]],
  far: [[0, gripping.far], [7, gripping.far], [12, { wrist: 80 }], [21]],
}, held: {
  near: [spot(0, ...held.near), spot(6, -8, 118), spot(12, 60, 74), spot(14, 50, 60), spot(21, ...near)],
  far: [spot(0, ...held.far), spot(6, 50, 116), spot(12, 112, 80), spot(14, 110, 64), spot(21, ...far)],
} };
const thrown = ball([spot(0, ...held.ball), spot(6, 20, 114), spot(12, 90, 70, 'hit')], during(0, 13));

export const ballGames: Classes = [
  act({
    name: 'ava3thnormalcopy',
    frames: 24,
    motion: holding,
    stack: withBall(ball(rocked), stacks.ball),
    pose: { nearHand: hand.hold, farHand: hand.open },
  }),
  act({ name: 'ava3thnormalball', frames: 24, motion: hoping, stack: stacks.ball }),
  act({
    name: 'ava3thnormalballcopy',
    frames: 30,
    motion: catching,
    stack: withBall(caught, stacks.ballOnLegs),
    pose: { nearHand: { 15: hand.hold }, farHand: { 11: hand.open }, mouth: { 9: mouth.laugh, 27: mouth.calm } },
  }),
  act({
    name: 'ava3thnormalballcopy2',
    frames: 22,
    motion: throwing,
    stack: withBall(thrown, stacks.ballOnLegs),
    pose: { nearHand: { 0: hand.hold, 21: hand.rest }, farHand: { 0: hand.open, 17: hand.rest }, mouth: { 9: mouth.laugh, 20: mouth.calm } },
  }),
];
