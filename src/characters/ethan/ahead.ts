/** Ethan from the front: stills, and a few moods. */
import type { Classes } from '../../library/game.ts';
import { cutFrom, piece, poses } from '../../library/stills.ts';
import { type Placed, polygon, rect } from '../../stage/index.ts';
import { type Motion, spot } from '../motion/act.ts';
import { actor, dressed } from '../motion/actor.ts';
import { ahead, limbs } from './places.ts';

const { joints, parts, space } = ahead;
/**
 * The shorts and the legs below are windows on this same still. They spread this placing, so they
 * stay exactly where the whole picture has them; moving or scaling it here moves them too, and the
 * eyes with them.
 */
const whole = { of: '_ethan', x: -68.3, y: -147, scale: 0.291 } as const;
const { x, y, sx } = ahead.still;
/**
 * The eyes are placed by their spot within the still, so that spot is scaled and shifted as the
 * still is. A spot at x 100 would come to -68.3 + 100 * 0.291 = -39.2.
 */
const blinking: Placed = { of: 'ethanFrontEyes', x: whole.x + x * whole.scale, y: whole.y + y * whole.scale, scale: sx * whole.scale };

/** the middle of the still, and where his shorts begin and end */
const [middle, waist, hem] = [space[4], 143 * space[3] + space[5], 205 * space[3] + space[5]];
/**
 * Both sets of pictures are put in one table, since the head is found with his front view and the
 * arm with his limbs. Should a name be in both, the one from the limbs wins.
 */
const cut = cutFrom({ ...ahead.pictures, ...limbs.pictures });
/**
 * Shorts and leg have no cuttings of their own: each is the whole still behind a mask. The shorts
 * widen from 62 at the waist to 80 at the hem, and the leg begins right at the hem, so the two
 * meet without a gap. Only one leg is cut, from the middle line outwards. The far one is that leg
 * turned over and moved by twice the middle: a point 10 to one side of the line lands 10 to the
 * other side.
 */
const pieces: Classes = [
  ...piece('ethanFrontHead', ...cut('_ethanFrontHead')),
  ...piece('ethanFrontShirt', ...cut('_ethanFrontShirt')),
  ...poses('ethanFrontMouth', 3, { 0: cut('_ethanFrontMouthGiggle'), 2: cut('_ethanMouthSad') }),
  ...piece('ethanFrontArm', ...cut('_ethanArm')),
  // at rest, and clapping
  ...poses('ethanFrontHand', 2, { 0: cut('_ethanHandRest'), 1: cut('_ethanHandFlat') }),
  {
    name: 'ethanFrontShorts',
    layers: [{ ...whole, mask: { 0: polygon([middle - 31, waist], [middle + 31, waist], [middle + 40, hem], [middle - 40, hem]) } }],
  },
  { name: 'ethanFrontLeg', layers: [{ ...whole, mask: { 0: rect(middle, hem, 70, 70) } }] },

  { name: 'ethanFrontFarLeg', layers: [{ of: 'ethanFrontLeg', x: 2 * middle, ky: 180 }] },
];

/**
 * Both arms share the same pictures, and the opposite sides, -1 and 1, make a pair of them. The
 * numbers beside the names are the poses he has unless a clip asks for others: the giggling mouth
 * and the resting hands. The list runs from the front to the back, so by default both arms, with
 * their hands, lie behind his shirt.
 */
const act = actor(
  {
    ...joints,
    space,
    near: { side: -1, out: true, joints: joints.near },
    far: { side: 1, out: true, joints: joints.far },
  },
  dressed(
    {
      eyes: ['ethanFrontEyes'],
      mouth: ['ethanFrontMouth', 0],
      face: ['ethanFrontHead'],
      body: ['ethanFrontShirt'],
      nearHand: ['ethanFrontHand', 0],
      nearFore: ['ethanForearm', 0],
      nearArm: ['ethanFrontArm'],
      farHand: ['ethanFrontHand', 0],
      farFore: ['ethanForearm', 0],
      farArm: ['ethanFrontArm'],
    },
    parts,
  ),
  [
    'eyes',
    'mouth',
    'face',
    'body',
    'nearHand',
    'nearFore',
    'nearArm',
    'farHand',
    'farFore',
    'farArm',
    { of: 'ethanFrontShorts' },
    { of: 'ethanFrontFarLeg' },
    { of: 'ethanFrontLeg' },
  ],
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

/**
 * Mouth 2 is the sad cutting, which the tense and the sobbing clip share; only the eyes differ.
 * The clapping clip brings its own stack, because its hands meet before his chest at frame 5, 8 to
 * each side of the middle, and in the usual order the shirt would cover them. The moods start and
 * finish alike, so they can go round: he claps from 34 apart to 16 apart and is back at 34 on
 * frame 11, the last of 12. The clips are called by these names from the states, so a new name
 * must go there as well.
 */
export const fromFront: Classes = [
  ...pieces,
  { name: 'ethanFrontNormal', layers: [blinking, whole] },

  act({ name: 'ethanFrontLaugh', frames: 13, motion: laughing }),
  act({ name: 'ethanFrontTense', frames: 13, motion: worrying, pose: { mouth: 2 }, wears: { eyes: 'ethanFrontEyesTense' } }),
  act({ name: 'ethanFrontSobbing', frames: 13, motion: sobbing, pose: { mouth: 2 }, wears: { eyes: 'ethanFrontEyesSobbing' } }),
  act({
    name: 'ethanFrontClap',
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
      { of: 'ethanFrontShorts' },
      { of: 'ethanFrontFarLeg' },
      { of: 'ethanFrontLeg' },
    ],
    pose: { nearHand: 1, nearFore: 1, farHand: 1, farFore: 1 },
  }),
];
