/** Ethan from the front: stills, and a few moods. */
import type { Classes } from '../../library/game.ts';
import { also, cutFrom, piece, poses } from '../../library/stills.ts';
import { type Placed, polygon, rect } from '../../stage/index.ts';
import { type Motion, spot } from '../motion/act.ts';
import { actor, dressed } from '../motion/actor.ts';
import { ahead, limbs } from './places.ts';

const { joints, parts, space } = ahead;
const whole = { of: '_480a', x: -68.3, y: -147, scale: 0.291 } as const;
const { x, y, sx } = ahead.still;
const blinking: Placed = { of: 'eeyecopy4', x: whole.x + x * whole.scale, y: whole.y + y * whole.scale, scale: sx * whole.scale };

/** the middle of the still, and where his shorts begin and end */
const [middle, waist, hem] = [space[4], 143 * space[3] + space[5], 205 * space[3] + space[5]];
const cut = cutFrom({ ...ahead.pictures, ...limbs.pictures });
const pieces: Classes = [
  ...piece('efface', ...cut('_478a')),
  ...piece('ethanbody', ...cut('_479a')),
  ...poses('elips1', 3, { 0: cut('_477a'), 2: cut('_579a') }),
  ...piece('earm', ...cut('_575a')),
  // at rest, and clapping
  ...poses('efplam', 2, { 0: cut('_574a'), 1: cut('_585a') }),
  { name: 'bellanappy', layers: [{ ...whole, mask: { 0: polygon([middle - 31, waist], [middle + 31, waist], [middle + 40, hem], [middle - 40, hem]) } }] },
  { name: 'ethanleg', layers: [{ ...whole, mask: { 0: rect(middle, hem, 70, 70) } }] },
  ...also('ethanleg', 'leg1'),
  { name: 'leg2', layers: [{ of: 'ethanleg', x: 2 * middle, ky: 180 }] },
];

const act = actor(
  {
    ...joints,
    space,
    near: { side: -1, out: true, joints: joints.near },
    far: { side: 1, out: true, joints: joints.far },
  },
  dressed(
    {
      eyes: ['eeyecopy4'],
      mouth: ['elips1', 0],
      face: ['efface'],
      body: ['ethanbody'],
      nearHand: ['efplam', 0],
      nearFore: ['ehand', 0],
      nearArm: ['earm'],
      farHand: ['efplam', 0],
      farFore: ['ehand', 0],
      farArm: ['earm'],
    },
    parts,
  ),
  ['eyes', 'mouth', 'face', 'body', 'nearHand', 'nearFore', 'nearArm', 'farHand', 'farFore', 'farArm', { of: 'bellanappy' }, { of: 'leg2' }, { of: 'leg1' }],
);
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[3, { stretch: -0.02 }], [6, { stretch: 0.02 }], [9, { stretch: -0.006 }]],
  head: [[3, { turn: 4, y: 3 }], [7, { turn: -5, y: -2 }]],
  near: [[6, { shrug: 3, arm: 14 }]],
  far: [[7, { shrug: 3, arm: 14 }]],
} };
// biome-ignore format: a row for each part
const worrying: Motion = { keys: {
  body: [[3, { lean: 1 }], [9, { lean: -1 }]],
  head: [[0, { y: 3 }], [6, { turn: -3, y: 1 }], [12, { y: 3 }]],
  near: [[0, { shrug: 3, arm: -8 }], [6, { shrug: 5, arm: -6 }], [12, { shrug: 3, arm: -8 }]],
  far: [[0, { shrug: 3, arm: -8 }], [6, { shrug: 5, arm: -6 }], [12, { shrug: 3, arm: -8 }]],
} };
// biome-ignore format: a row for each part
const sobbing: Motion = { keys: {
  body: [[3, { stretch: 0.016 }], [5, { stretch: 0.006 }], [7, { stretch: 0.02 }]],
  head: [[0, { turn: 4, y: 5 }], [7, { turn: -2, y: -1 }], [12, { turn: 4, y: 5 }]],
  near: [[3, { shrug: 4 }], [5, { shrug: 2 }], [7, { shrug: 6 }]],
  far: [[3, { shrug: 4 }], [5, { shrug: 2 }], [7, { shrug: 6 }]],
} };
// biome-ignore format: a row for each part
const clapping: Motion = {
  keys: {
    head: [[5, { turn: -3.7, y: 1 }], [11]],
    near: [[0, { wrist: -120 }], [5, { wrist: -96 }], [11, { wrist: -120 }]],
    far: [[0, { wrist: -120 }], [5, { wrist: -96 }], [11, { wrist: -120 }]],
  },
  held: {
    near: [spot(0, -34, 78), spot(5, -8, 86, 'hit'), spot(11, -34, 78)],
    far: [spot(0, 34, 78), spot(5, 8, 86, 'hit'), spot(11, 34, 78)],
  },
};

export const fromFront: Classes = [
  ...pieces,
  { name: 'ethannormalfcopy4', layers: [blinking, whole] },
  ...also('ethannormalfcopy4', 'ethannormalfcopy7'),
  act({ name: 'ethanflaughcopy', frames: 13, motion: laughing }),
  act({ name: 'ethantensefcopy', frames: 13, motion: worrying, pose: { mouth: 2 }, wears: { eyes: 'eeyetensef' } }),
  act({ name: 'ethansobfcopy', frames: 13, motion: sobbing, pose: { mouth: 2 }, wears: { eyes: 'eeyesobf' } }),
  act({
    name: 'ethanfclapcopy',
    frames: 12,
    motion: clapping,
    stack: [
      'nearHand',
      'nearFore',
      'farHand',
      'farFore',
      'eyes',
      'mouth',
      'face',
      'nearArm',
      'farArm',
      'body',
      { of: 'bellanappy' },
      { of: 'leg2' },
      { of: 'leg1' },
    ],
    pose: { nearHand: 1, nearFore: 1, farHand: 1, farFore: 1 },
  }),
];
