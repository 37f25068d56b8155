/** Matt on the floor, cut into the pictures of his clips. */
import { artboard } from '../../workshop/artboard';
import { blob, mirrored, type Point } from '../../workshop/curve';
import { apply, inverse, type Matrix, multiply, type Placement, place, placementOf, tidy, under } from '../../workshop/matrix';
import { moved } from '../../workshop/paint';
import type { PictureId } from '../../workshop/picture';
import { forearm, hands, headSize, joints, layers, shoes, tilt, turns } from './seated-body';
import { eye, opening, yawn } from './seated-face';
import { joints as sideJoints } from './side-body';
import { lying, rests } from './side-rig';

/**
 * Cuts the seated drawing into pictures on one artboard and works out where they rest in the space
 * of his clips. Body layers are laid first, and their order decides what covers what. Limbs,
 * hands, eyes and mouth then get a resting place and their pictures apart from it, so a picture
 * can change while its place stays. Positions are worked out in the drawing's units and pass
 * through this matrix, which only shifts them 5.5 to the left. The exports read the board last,
 * once everything has been laid on it.
 */
const space: Matrix = [1, 0, 0, 1, -5.5, 0];
const board = artboard(space);
/**
 * The part name is also the key of its drawing in layers, so the compiler rejects a row without a
 * drawing.
 */
type Row = readonly [part: keyof typeof layers, id: PictureId, x: number, y: number, scale: number, turn?: number];
const laid = (...rows: readonly Row[]) => {
  for (const [part, id, x, y, scale, turn] of rows) board.fit(part, id, layers[part], { x, y, scale }, turn);
};
// from the back to the front
laid(
  ['nearThigh', '_658a', -34.9, -25.5, 0.293],
  ['farThigh', '_657a', -34.3, -25.2, 0.232],
  ['trunk', '_655a', -47.7, -70.2, 0.415],
  ['jeans', '_656a', -48.8, -21.9, 0.29],
  ['farArm', '_360a', -19.1, -24.1, 0.231, -0.3],
  ['nearArm', '_357a', -18.9, -24.3, 0.186, -3.7],
  ['shirt', '_654a', -47.6, -42.8, 0.347],
  ['bib', 'Bitmap47', -40.2, -36.4, 0.67],
);
// The head is turned by the same tilt that tipped gives to eyes and mouth; change it for one alone
// and the face comes apart.
board.part('face', '_355a', layers.face, { x: -5.4, y: 26.3, rx: 0.8, ry: 108, rot: tilt }, { corner: { x: -98.5, y: -108.4, scale: 0.351 } });
// The shins come in a second call because they lie in front of the face.
laid(['farShin', '_660a_1', -29.1, -25.7, 0.232], ['nearShin', '_659a', -34.9, -25.5, 0.288, 8]);
/**
 * The half circle between kx and ky makes a mirror image instead of a turn: with turn 20 they are
 * 20 and -160. In side-rig the half circle is taken from kx instead, so angles can't be copied
 * from one to the other.
 */
const hung = ([x, y]: readonly [number, number], turn: number, side = 1): Placement => {
  const [u, v] = apply(space, [x, y]);
  return side < 0 ? { x: u, y: v, kx: turn, ky: turn - 180 } : { x: u, y: v, rot: turn };
};
// Through the shift, 47, 160 becomes 41.5, 160.
board.part('farFoot', '_661a', layers.farFoot, hung([47, 160], -66));

// the other shoe is the one he wears on his far foot when he is seen from the side
const [x, y] = sideJoints.farLeg[2];
/**
 * Read from right to left: from the shoe's own units to the ankle of the upright side drawing, on
 * to the lying clip, then into the units of the foot's picture. The 24 and 0.8 repeat what
 * side-body passes to foot for the far leg and must change together with it.
 */
const onSide = multiply(inverse(place(rests.farFoot)), lying, place({ x, y, sx: 0.8, sy: 0.8, rot: 24 }));
const { near: shoe } = shoes;
// The picture already contains onSide, so its inverse comes first; what is left puts the shoe at
// the place, size and turn given in shoes.
board.rest('nearFoot', placementOf(multiply(space, place({ x: shoe.x, y: shoe.y, sx: shoe.size, sy: shoe.size, rot: shoe.turn }), inverse(onSide))));

// arms as seen on the left wear the mirrored pictures of the right one
board.piece('_358a', forearm);
board.rest('farFore', hung(joints.far[1], turns.farFore));
board.rest('farHand', hung(joints.far[2], turns.farHand));
board.rest('nearFore', hung(joints.near[1], turns.nearFore, -1));
board.rest('nearHand', hung(joints.near[2], turns.nearHand, -1));
const handPictures: Record<keyof typeof hands, PictureId> = {
  rest: '_359a',
  clap: '_361a',
  open: '_369a',
  hold: '_367a',
  up: '_364a',
  half: '_365a',
  press: '_366a',
};
// Object.entries gives plain strings as keys; the cast holds because the Record above names just
// the poses of hands.
for (const [pose, id] of Object.entries(handPictures)) board.piece(id, hands[pose as keyof typeof hands]);

/** everything below the head but the arms in one picture */
const lower = ['nearThigh', 'farThigh', 'trunk', 'jeans', 'shirt', 'farShin', 'nearShin', 'farFoot', 'nearFoot'] as const;
const below = lower.map(part => layers[part]).join('');
board.part('whole', '_356a', below, { x: -4.9, y: 90.4 }, { corner: { x: -79, y: -104.4, scale: 0.461 } });

// his clips show the eyes at 1.1 of their size; each pair is the left one and its mirror image
const eyeSize = headSize / 1.1;
/**
 * The offset is scaled too: the clip's 1.1 cancels the division, and the eye ends 38.5 * headSize
 * from the middle.
 */
const left: Matrix = [eyeSize, 0, 0, eyeSize, -38.5 * eyeSize, 0];
const eyePictures: Record<keyof typeof eye, PictureId> = {
  white: '_194',
  pupil: '_193',
  open: '_189',
  half: '_191',
  shut: '_192',
  lowerLid: '_190',
  brow: '_188',
};
for (const [piece, id] of Object.entries(eyePictures)) board.piece(id, under(left, eye[piece as keyof typeof eye]));
const tipped = (u: number, v: number, more: Placement): Placement => {
  // Position and pivot are both the neck, so the point swings round the neck while the neck stays
  // put. Only the point is moved here; turn and scale have to come in more.
  const [x, y] = apply(multiply(space, place({ x: joints.neck[0], y: joints.neck[1], rot: tilt, rx: joints.neck[0], ry: joints.neck[1] })), [
    u * headSize,
    v * headSize,
  ]);
  return tidy({ x, y, ...more });
};
board.rest('eyes', tipped(0, -42, { rot: tilt, sx: 1.1, sy: 1.1 }));
// The quarter turn undoes the one in the mouth's picture below, and 0.82 * 1.176 leaves it at
// about 0.96 of its drawn size.
board.rest('mouth', tipped(0, -1, { rot: 90 + tilt, sx: 1.176, sy: 1.176 }));
board.piece('Bitmap8', under([0, -0.82, 0.82, 0, 0, 0], yawn));

export const { pictures } = board;
const outline = opening.map(([u, v]): Point => apply(left, [u, v]));
const own = (joint: readonly [number, number]) => apply(space, joint);
/**
 * These joints are already in clip units, while side.ts hands out its joints as drawn, with the
 * matrix beside them.
 */
const inClip = {
  neck: own(joints.neck),
  seat: own(joints.seat),
  near: joints.near.map(own),
  far: joints.far.map(own),
  nearLeg: joints.nearLeg.map(own),
  farLeg: joints.farLeg.map(own),
};
/**
 * The openings stay in the units of the eye pieces, without the 1.1 that the resting place of the
 * eyes adds.
 */
export const places = { ...board.places, joints: inClip, openings: blob(...outline) + blob(...mirrored(outline).reverse()) };
export const views = { 'seated, cut': { width: 480, height: 860, art: moved(250, 420, board.assembled(), 2) } };
