/** The last block of the castle lies at Matt's feet: he bends for it, shows it, and gives it to Wynna. */
import type { Classes } from '../../library/game.ts';
import { mirrored } from '../../library/shared/hint.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { during, ends, except } from '../motion/scripts.ts';
import { poses as shown } from './rig.ts';
import { act, bendingAct, first, poses, reaching, shadow, stacks } from './seated-rig.ts';

/** where the room has the block on the floor; farther from us it is smaller */
const onFloor = { x: -76.7, y: 224.1, scale: 1.203 };
const size = 1.2;
const grown = onFloor.scale / size - 1;
const red = { of: 'redBlock', ...mirrored } as const;
const held = (path: readonly Key<Course>[], from: number, until: number): Limbed => ({ ...red, scale: size, path, keys: during(from, until) });

/** "Look!": how he holds it up, until she takes it */
const up = { block: { x: 14, y: 70 }, wrist: -20, hand: { x: -30, y: 76 }, body: { stretch: 0.01 }, head: { turn: 2 } };

/** There it is! Down to his toes, and up again with it. */
const lifted: readonly Key<Course>[] = [
  [22, { x: onFloor.x, y: onFloor.y, wide: grown, tall: grown }],
  [23, { x: onFloor.x, y: onFloor.y, wide: grown, tall: grown }],
  [28, { x: -12, y: 104, turn: 10, wide: grown / 3, tall: grown / 3 }],
  [30, { x: up.block.x, y: up.block.y - 8, turn: -4 }],
  [32, up.block],
];
const low = { stretch: -0.24, lean: -11, drop: 34 };
const face = { turn: -9, y: 8, x: -4, nod: 5 };
// biome-ignore format: a row for each part
const picking: Motion = {
  keys: {
    body: [[4, { stretch: -0.02 }], [10, { stretch: 0.04 }], [12, { stretch: 0.03 }], [21, low], [23, low], [29, { stretch: 0.05, lean: 1 }], [32, up.body]],
    head: [[4, { turn: -3, y: 2 }], [10, { turn: -2, y: -3 }], [13, { turn: 3, y: -2 }], [22, face], [24, face], [30, { turn: 6, y: -4 }], [32, up.head]],
    mouth: [[11, { tall: 0.14 }], [21, { tall: -0.1 }], [29, { tall: 0.16, wide: 0.05 }]],
    near: [[0], [6, { wrist: -20 }], [13, { wrist: 10 }], [21, { wrist: 72, shrug: -8 }], [23, { wrist: 70, shrug: -8 }], [29, { wrist: -24 }], [32, { wrist: up.wrist }]],
    far: [[8], [14, { shrug: 2, arm: 6 }], [21, { arm: 24, elbow: 40, wrist: 10 }], [24, { arm: 24, elbow: 40, wrist: 10 }], [30, { shrug: 3, arm: 4 }], [32]],
  },
  held: { near: [spot(0, -46, 92.1), spot(5, -50, 86), spot(11, -44, 68), spot(16, -92, 100), spot(21, -84, 166), spot(22, -82, 170), spot(23, -82, 170), spot(28, -62, 98), spot(30, up.hand.x - 2, up.hand.y - 8), [32, up.hand]] },
};

/** He draws it to him, looks up at her, and reaches it over as far as he can. His empty hand waits a moment before it comes back. */
const given: readonly Key<Course>[] = [
  [0, up.block],
  [8, { x: 10, y: 84, turn: 12 }],
  [17, { x: 82, y: 52, turn: -5 }],
  [18, { x: 82, y: 52, turn: -5 }],
];
const over = { lean: 11, stretch: 0.03 };
// biome-ignore format: a row for each part
const handing: Motion = {
  keys: {
    body: [[0, up.body], [8, { stretch: -0.03, lean: -3 }], [17, over], [20, over], [26, { stretch: 0.02, lean: -1 }], [29]],
    head: [[0, up.head], [7, { turn: 6, y: 2 }], [18, { turn: -4, x: 8, y: -1 }], [21, { turn: -2, x: 8 }], [27, { turn: 4, y: -2 }], [29]],
    mouth: [[8, { tall: -0.1 }], [18, { tall: 0.14, wide: 0.05 }], [24, { tall: 0.05 }], [29]],
    near: [[0, { wrist: up.wrist }], [8, { wrist: -8 }], [17, { wrist: -26 }], [20, { wrist: -30 }], [23, { wrist: -12 }], [29]],
    far: [[8], [17, { arm: 12, elbow: 16 }], [21, { arm: 12, elbow: 18 }], [29]],
  },
  held: { near: [[0, up.hand], spot(8, -34, 88), spot(17, 36, 58), spot(18, 36, 58), spot(20, 42, 56), spot(29, -46, 92.1)] },
};
/** Arm up, and down on the tower: bang! */
// biome-ignore format: a row for each part
const toppling: Motion = {
  keys: {
    body: [[11, { stretch: 0.03, lean: -3 }], [21, { lean: 5, stretch: -0.02 }, 'hit'], [32], [40]],
    head: [[11, { turn: -7.2 }], [22, { turn: 10.7, y: 4 }], [28, { turn: 4, y: -3 }], [32, { turn: 2 }], [40]],
    near: [[12], [22, { arm: 16, elbow: 20 }], [32], [40]],
    far: [[5, { wrist: 40 }], [11, { wrist: 142 }], [21, { wrist: 110 }, 'hit'], [32], [40]],
  },
  held: { far: [spot(0, 36.4, 95.9), spot(5, 78, 66), spot(11, 92, 6), spot(14, 92, 2), spot(21, 100, 66, 'hit'), spot(27, 74, 84), spot(32, 36.4, 95.9), spot(40, 36.4, 95.9)] },
};
const tower = { x: 150, y: 190, scale: 0.7 };

export const giving: Classes = [
  bendingAct({
    name: 'mattPicksUpBlock',
    frames: 33,
    motion: picking,
    wears: { eyes: 'mattSeatedEyesDown' },
    pose: { nearHand: { 0: poses.hand.rest, 16: poses.hand.hold }, mouth: { 0: shown.mouth.calm, 11: shown.mouth.laugh } },
    stack: first(
      ['nearHand', held(lifted, 22, 33), { ...red, part: 'all', ...onFloor, keys: during(0, 22) }, 'nearFore', 'mouth', 'eyes', 'face', 'nearArm'],
      stacks.bowing,
    ),
    scripts: { 22: (g, self) => g.done(self, 'blank'), 32: ends() },
  }),
  bendingAct({
    name: 'mattGivesBlock',
    frames: 30,
    motion: handing,
    wears: { eyes: 'mattSeatedEyesAtWynna' },
    pose: { nearHand: { 0: poses.hand.hold, 19: poses.hand.open, 25: poses.hand.rest }, mouth: shown.mouth.laugh },
    keys: { nearArm: except(19, 29) },
    stack: first(['nearHand', held(given, 0, 19), 'nearFore', 'mouth', 'eyes', 'face', 'nearArm', reaching.near(19, 29)], stacks.bowing),
  }),
  // never seen: he knocks the castle over
  act({
    name: 'mattKnocksOverCastle',
    frames: 41,
    motion: toppling,
    wears: { eyes: 'mattSeatedEyesAtCastle' },
    pose: { farHand: { 0: poses.hand.rest, 5: poses.hand.open, 32: poses.hand.rest }, mouth: { 0: shown.mouth.calm, 11: shown.mouth.laugh } },
    stack: [
      { of: 'castleTotters', ...tower, mode: 'single', start: 4, keys: during(0, 22) },
      { of: 'blocksFall', ...tower, mode: 'synched', loop: false, keys: { 0: { on: false }, 22: { on: true, start: 0 } } },
      ...(['nearHand', 'nearFore', 'nearArm', 'farHand', 'farFore', 'mouth', 'eyes', 'face', 'body'] as const),
      reaching.far(0, 22),
      'farArm',
      shadow,
    ],
    keys: { farArm: during(22, 41) },
  }),
];
