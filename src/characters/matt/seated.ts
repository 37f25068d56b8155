/** Matt on the floor, from the front: what he is made of, and his moods there. */
import type { Classes } from '../../library/game.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { actor } from '../motion/actor.ts';
import type { Figure } from '../motion/figure.ts';
import { poses } from './parts.ts';
import { seated as places } from './places.ts';
import { poses as shown } from './rig.ts';
import { seatedEyes } from './seated-eyes.ts';

const { joints, parts } = places;
/**
 * Seen from the front he has no legs to move, so motions here key only body, head, mouth and arms.
 * The mouth's point is read from its place among the parts, so moving the part moves both.
 */
const figure: Figure = {
  feet: [-5.5, 176],
  neck: joints.neck,
  crown: [-5.5, -80],
  mouth: [parts.mouth.x, parts.mouth.y],
  near: { side: -1, out: true, joints: joints.near },
  far: { side: 1, out: true, joints: joints.far },
};
/**
 * The spread comes first so that the whole body's place replaces the part's own; Tween18 shows the
 * body as one picture.
 */
const rests = { ...parts, body: parts.whole };
/**
 * From front to back: hands and forearms pass before the face, while the upper arms lie behind the
 * body. The names also form the type below, so a part added here won't compile until worn has a
 * clip for it.
 */
const stack = ['nearHand', 'nearFore', 'farHand', 'farFore', 'mouth', 'eyes', 'face', 'body', 'nearArm', 'farArm'] as const;
type Name = (typeof stack)[number];
/**
 * The numbers are frames of the clips defined further down: hand 3 is _359a and forearm 2 is
 * _358a. Both sides share these clips. The mouth is the one from the side rig, so its pose numbers
 * hold here too.
 */
const worn: Record<Name, readonly [string, number?]> = {
  nearHand: ['matt_sit_plam', 3],
  nearFore: ['matt_sit_hand', 2],
  farHand: ['matt_sit_plam', 3],
  farFore: ['matt_sit_hand', 2],
  mouth: ['bro_side_baby_lips', 0],
  eyes: ['matt_eyewynna'],
  face: ['matt_face', 0],
  body: ['Tween18', 0],
  nearArm: ['matt_sit_arm1'],
  farArm: ['matt_sit_arm'],
};
/**
 * It comes last in the stack, and so lies behind him.
 */
const shadow: Limbed = { part: 'all', of: '_1a', x: -86, y: 146, sx: 0.453, sy: 0.745 };
const act = actor<Name>(figure, worn, rests, [...stack, shadow]);
const { mouth } = shown;

/** Half-way through a mood his head is 2° further over and his chest full. */
const over = { turn: 2, y: -1.4 };
/**
 * Waiting has 23 frames, so its middle is frame 11, where this and the head's key meet. The breath
 * goes on to 0.016 at frame 14. Laughing writes out its own middle at frame 7.
 */
const full = { stretch: 0.004 };
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[11, full], [14, { stretch: 0.016 }]],
  head: [[11, over], [15, { turn: 3.6, y: -2 }]],
  near: [[9, { shrug: 1 }], [13, { shrug: 2, wrist: 14 }], [17, { wrist: -10 }], [20]],
  far: [[11, { shrug: 1 }], [15, { shrug: 2, elbow: 5, wrist: -12 }], [19, { wrist: 7 }]],
} };
/** Joy flies into his hands, first one, then the other. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.02 }], [5, { stretch: 0.026 }], [7, { stretch: 0.024 }], [9, { stretch: -0.014 }], [12, { stretch: 0.026 }]],
  head: [[2, { turn: -2, y: 3 }], [5, { turn: 6, y: -3 }], [7, { turn: 4.2, y: -0.4 }], [9, { turn: 1, y: 3 }], [12, { turn: -5, y: -2 }]],
  mouth: [[2, { tall: -0.14 }], [5, { wide: 0.05, tall: 0.12 }], [9, { tall: -0.1 }], [12, { tall: 0.08 }]],
  near: [[1, { elbow: -8 }], [4, { shrug: 4, arm: 26, elbow: 158, wrist: 20 }], [7], [9, { elbow: -8 }], [12, { shrug: 2, arm: 5, elbow: 10 }]],
  far: [[2, { arm: 3, elbow: -4 }], [5, { shrug: 2, arm: 5, elbow: 10 }], [7], [8, { elbow: -8 }], [11, { shrug: 4, arm: 26, elbow: 152, wrist: 20 }]],
} };

const none = undefined;
/**
 * The blanks hold the numbers in place, as in matt_sit_hand, where the only picture is frame 2. In
 * bpawnew a pose lasts as many frames as it is repeated: 0 to 5 up, 6 to 12 half down, 13 to 19
 * pressing, 20 in all.
 */
export const seated: Classes = [
  poses('matt_sit_plam', [none, '_361a', '_369a', '_359a', none, none, '_367a']),
  poses('matt_sit_hand', [none, none, '_358a']),
  poses('matt_sit_foot', [none, none, '_661a']),
  poses('Tween18', ['_356a']),
  // fingers up, half down, pressing
  poses('bpawnew', [...Array(6).fill('_364a'), ...Array(7).fill('_365a'), ...Array(7).fill('_366a')]),
  ...seatedEyes,
  act({ name: 'matt_normal', frames: 23, motion: waiting }),
  act({ name: 'matt_happy', frames: 15, motion: laughing, pose: { mouth: mouth.laugh } }),
];
