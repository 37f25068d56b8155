/**
 * Matt from the side, as he sits in stroller and swing, cut into the pictures of his clip.
 * He lies in its space, head to the left and front upwards; the scenes turn him upright.
 */
import { artboard } from '../../workshop/artboard';
import { blob, type Point } from '../../workshop/curve';
import { apply, inverse, type Matrix, multiply, type Placement, placementOf, tidy, under } from '../../workshop/matrix';
import type { PictureId } from '../../workshop/picture';
import { hands, joints, layers } from './side-body';
import { eyes, mouths, opening } from './side-face';

const size = 0.82;
const lying: Matrix = [0, -size, size, 0, -20, 3.3];
const board = artboard(lying);

/** a part hangs from a drawn joint; a mirrored one is turned by half a circle on one axis */
function hung(joint: readonly [number, number], turn = 0, mirrored = false): Placement {
  const [x, y] = apply(lying, joint);
  return tidy(mirrored ? { x, y, kx: turn - 180, ky: turn } : { x, y, rot: turn });
}
const [nearShoulder, nearElbow, nearWrist] = joints.nearArm;
const [farShoulder, farElbow, farWrist] = joints.farArm;
const [nearHip, nearKnee, nearAnkle] = joints.nearLeg;
const [farHip, farKnee, farAnkle] = joints.farLeg;

board.part('hips', '_87a', layers.hips, { x: 84.8, y: 14.1, sx: 1.038, rx: 30.6, ry: 49.4 }, { corner: { x: 0.7, y: -0.6, scale: 0.25 } });
board.part('farThigh', '_83a', layers.farThigh, hung(farHip));
board.part('farShin', '_84a', layers.farShin, hung(farKnee, -39.4));
board.part('farFoot', '_85a', layers.farFoot, hung(farAnkle, 29.2, true));
board.part('nearThigh', '_81a', layers.nearThigh, hung(nearHip));
board.part('nearShin', '_82a', layers.nearShin, hung(nearKnee, -21));
board.part('farArm', '_76a', layers.farArm, hung(farShoulder));
board.part('nearFoot', '_86a', layers.nearFoot, hung(nearAnkle, -13.5));
board.part('body', '_75a', layers.body, hung(joints.seat, -4.2));
board.part('nearArm', '_80a', layers.nearArm, hung(nearShoulder));
board.part('face', '_64a', layers.face, { x: -93.9, y: 5.5, rot: -2.3 });
board.part('farFore', '_77a', layers.farFore, hung(farElbow));
board.part('nearFore', '_79a', layers.nearFore, hung(nearElbow));
// bent forwards, forearms look the same: only the pictures are others
board.pose('nearFore', '_102a', layers.nearFore);
for (const id of ['_103a', '_106a', '_199a'] as const) board.pose('farFore', id, layers.farFore);

// hands are drawn pointing down and their pictures forwards; both hands share them
const forwards: Matrix = [-size, 0, 0, -size, 0, 0];
board.rest('nearHand', hung(nearWrist, 20));
board.rest('farHand', hung(farWrist, 28));
const handPictures = { rest: '_78a', flat: '_104a', cup: '_107a' } as const;
for (const [pose, id] of Object.entries(handPictures)) board.piece(id, under(forwards, hands[pose as keyof typeof hands]));

// faces are drawn upright and their pictures lie
const lie: Matrix = [0, -size, size, 0, 0, 0];
board.rest('mouth', hung([32, 1], -2.3));
const mouthPictures = { rest: '_65a', laugh: '_101a', tense: '_97a', sob: '_100a', oh: '_105a' } as const;
for (const [mood, id] of Object.entries(mouthPictures)) board.piece(id, under(lie, mouths[mood as keyof typeof mouths]));

/** the far eye is a little smaller and mirrored; a piece with one picture serves both */
const near = multiply(lie, [1.08, 0, 0, 1.08, -34, 0]);
const far = multiply(lie, [-0.94, 0, 0, 1.06, 34, 0]);
board.rest('eyes', hung([28, -42], -2.3));
const eyePictures: Record<keyof typeof eyes, readonly [near: PictureId, far?: PictureId]> = {
  white: ['_88a', '_89a'],
  shut: ['_92a', '_91a'],
  pupil: ['_96a'],
  lowerLid: ['_90a'],
  brow: ['_93a'],
  worry: ['_99a', '_98a'],
};
for (const [piece, [nearId, farId]] of Object.entries(eyePictures)) {
  const drawing = eyes[piece as keyof typeof eyes];
  board.piece(nearId, under(near, drawing));
  if (farId) board.piece(farId, under(far, drawing));
}

export const { pictures } = board;
const openings = [near, far].map(eye => blob(...opening.map(([x, y]): Point => apply(eye, [x, y]))));
/** For the rig also his joints, what takes them to his clip, the outline that clips the pupils, and what takes a piece of the near eye to the far one. */
export const places = { ...board.places, joints, space: lying, openings: openings.join(''), across: placementOf(multiply(far, inverse(near))) };
const upright: Matrix = [0, 2, -2, 0, 300, 460];
export const views = {
  'cut and assembled': { width: 600, height: 860, art: under(upright, board.assembled()) },
  drawn: { width: 600, height: 860, art: under(upright, board.drawn()) },
};
