/**
 * Matt from the side, as he sits in stroller and swing, cut into the pictures of his clip.
 * He lies in its space, head to the left and front upwards; the scenes turn him upright.
 */
import { artboard } from '../../workshop/artboard.ts';
import { blob, type Point } from '../../workshop/curve.ts';
import { apply, inverse, type Matrix, multiply, placementOf, under } from '../../workshop/matrix.ts';
import { group } from '../../workshop/paint.ts';
import type { PictureId } from '../../workshop/picture.ts';
import { gestures, hands, joints, layers } from './side-body.ts';
import { crying, drowsy, drowsyOpening, eyes, mouths, opening } from './side-face.ts';
import { lying, rests, size } from './side-rig.ts';

const board = artboard(lying);
board.part('hips', '_mattHips', layers.hips, rests.hips, { corner: { x: 0.7, y: -0.6, scale: 0.25 } });
/** from the back to the front */
const stack = {
  farThigh: '_mattFarThigh',
  farShin: '_mattFarShin',
  farFoot: '_mattFarFoot',
  nearThigh: '_mattThigh',
  nearShin: '_mattShin',
  farArm: '_mattFarArm',
  nearFoot: '_mattFoot',
  body: '_mattBody',
  nearArm: '_mattArm',
  face: '_mattFace',
  farFore: '_mattFarForearm',
  nearFore: '_mattForearm',
} as const;
for (const [name, id] of Object.entries(stack)) {
  const part = name as keyof typeof stack;
  board.part(part, id, layers[part], rests[part]);
}
// bent forwards, forearms look the same: only the pictures are others
board.pose('nearFore', '_mattForearmRaised', layers.nearFore);
for (const id of ['_mattFarForearmClap', '_mattFarForearmRaised', '_mattFarForearmKiss'] as const) board.pose('farFore', id, layers.farFore);

// hands are drawn pointing down and their pictures forwards; both hands share them
const forwards: Matrix = [-size, 0, 0, -size, 0, 0];
const handPictures: Record<keyof typeof hands, PictureId> = { rest: '_mattHandRest', flat: '_mattHandFlat', cup: '_mattHandCup' };
for (const name of ['nearHand', 'farHand', 'mouth', 'eyes'] as const) board.rest(name, rests[name]);
for (const [pose, id] of Object.entries(handPictures)) board.piece(id, under(forwards, hands[pose as keyof typeof hands]));
const { spread, fist, stop, wave, kiss } = gestures;
for (const [id, drawing] of [
  ['_mattHandSpread', spread],
  ['_mattHandFist', fist],
  ['_mattHandStop', stop],
  ['_mattHandKiss', kiss],
  ['_mattHandBye', wave],
  ['_mattHandWave', wave],
] as const)
  board.piece(id, under(forwards, drawing));

// faces are drawn upright and their pictures lie
const lie: Matrix = [0, -size, size, 0, 0, 0];
const mouthPictures: Record<keyof typeof mouths, PictureId> = {
  rest: '_mattMouthRest',
  laugh: '_mattMouthLaugh',
  tense: '_mattMouthTense',
  sob: '_mattMouthSob',
  oh: '_mattMouthOh',
  wail: '_mattMouthWail',
  pout: '_mattMouthPout',
  kiss: '_mattMouthKiss',
  eat: '_mattMouthEat',
};
for (const [mood, id] of Object.entries(mouthPictures)) board.piece(id, under(lie, mouths[mood as keyof typeof mouths]));

/** the far eye is a little smaller and mirrored; a piece with one picture serves both */
const near = multiply(lie, [1.08, 0, 0, 1.08, -34, 0]);
const far = multiply(lie, [-0.94, 0, 0, 1.06, 34, 0]);
const eyePictures: Record<keyof typeof eyes, readonly [near: PictureId, far?: PictureId]> = {
  white: ['_mattEyeOpen', '_mattFarEyeOpen'],
  shut: ['_mattEyeShut', '_mattFarEyeShut'],
  pupil: ['_mattPupil'],
  lowerLid: ['_mattLowerLid'],
  brow: ['_mattBrow'],
  worry: ['_mattWorry', '_mattFarWorry'],
};
for (const [piece, [nearId, farId]] of Object.entries(eyePictures)) {
  const drawing = eyes[piece as keyof typeof eyes];
  board.piece(nearId, under(near, drawing));
  if (farId) board.piece(farId, under(far, drawing));
}

// three pictures show both eyes at once, and upright
const upright = (near: string, far = near) =>
  under([size, 0, 0, size, 0, 0], group('translate(-34 0) scale(1.08)', near) + group('translate(34 0) scale(-.94 1.06)', far));
board.piece('_mattEyesDrowsy', upright(drowsy));
board.piece('_mattEyesClosed', upright(eyes.shut));
board.piece('_mattEyesCrying', under([size, 0, 0, size, 0, 0], crying));

export const { pictures } = board;
const inBoth = (hole: readonly Point[]) => [near, far].map(eye => blob(...hole.map(([x, y]): Point => apply(eye, [x, y])))).join('');
/** For the rig also his joints, what takes them to his clip, the outlines that clip the pupils, and what takes a piece of the near eye to the far one. */
export const places = {
  ...board.places,
  joints,
  space: lying,
  openings: inBoth(opening),
  drowsy: inBoth(drowsyOpening),
  across: placementOf(multiply(far, inverse(near))),
};
const raised: Matrix = [0, 2, -2, 0, 300, 460];
export const views = {
  'cut and assembled': { width: 600, height: 860, art: under(raised, board.assembled()) },
  drawn: { width: 600, height: 860, art: under(raised, board.drawn()) },
};
