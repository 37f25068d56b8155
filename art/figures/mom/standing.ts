/** Mom, standing with one hand on her hip, cut into the pictures of her clips. */
import { artboard } from '../../workshop/artboard';
import { blob, type Point } from '../../workshop/curve';
import { browAt, eyeAt, eyeOf, mouths, openings } from '../../workshop/grown-up';
import { apply, corner, inverse, type Matrix, multiply, type Placement, place, placementOf, under } from '../../workshop/matrix';
import { group } from '../../workshop/paint';
import { irises } from '../../workshop/palette';
import type { PictureId } from '../../workshop/picture';
import { type Arm, atWrist, forearm, type Joint, openHand, restingHand, upperArm } from './arms';
import { body } from './body';
import { back, face } from './head';
import { hair, skin } from './look';

/** The middles of her joints at rest; her head is tipped about the neck. */
const neck: Joint = [0, 30];
// biome-ignore format: one arm a line
const arms: Record<'near' | 'far', Arm> = {
  near: [[-45, 70], [-82, 115], [-45, 147]],
  far: [[45, 72], [66, 126], [84, 178]],
};
const { near, far } = arms;
const tilt = -5;
const tipped = (drawing: string) => group(`rotate(${tilt} ${neck})`, drawing);

/** From the drawing to her clips: at the size that suits the children, her feet on her shadow. */
const size = 0.92;
const feet: Joint = [0, 369];
export const space: Matrix = [size, 0, 0, size, 10, 293.6 - feet[1] * size];
const at = (joint: Joint): Joint => apply(space, joint).map(value => Number(value.toFixed(1))) as unknown as Joint;
const onHead = (spot: Joint) => at(apply(place({ x: neck[0], y: neck[1], rot: tilt, rx: neck[0], ry: neck[1] }), spot));
const hung = (joint: Joint, rot: number): Placement => ({ x: at(joint)[0], y: at(joint)[1], rot });

const board = artboard(space);
board.fit('hair', '_47a', tipped(back), { x: -84.6, y: -96, scale: 0.281 }, tilt);
board.fit('farArm', '_43a', upperArm(far, true), { x: -28.2, y: -30.5, scale: 0.208 }, 22);
board.part('farFore', '_44a', forearm(far), hung(far[1], 161));
board.fit('farHand', '_45a', restingHand(far, 1, 3), { x: -11.3, y: -21.4, scale: 0.116 }, -16);
board.fit('body', '_42a', body, { x: -60.4, y: -237.3, scale: 0.696 });
board.fit('nearArm', '_40a', upperArm(near), { x: -33.2, y: -28.7, scale: 0.239 }, -4);
board.fit('nearFore', '_37a', forearm(near), { x: -10.9, y: -44.2, scale: 0.332 }, 130);
board.part('nearHand', '_39a', restingHand(near, -1, -9), hung(near[2], 122));
board.fit('face', '_46a', tipped(face), { x: -75.2, y: -97.6, scale: 0.247 }, tilt);

// the arm that holds Matt before her
board.pose('farFore', '_238a', forearm(far));
// one open hand serves both arms; on the far one it is turned over
board.pose('nearHand', '_285a', openHand(near, -1, -9));
const across = multiply(space, atWrist(far, 1, 3), inverse(atWrist(near, -1, -9)), inverse(space));
board.rest('farOpen', placementOf(multiply(across, place(board.places.parts.nearHand))));

// ---------- what moves in her face, about its own middle and as large as in her clips
const small = (drawing: string) => group(`scale(${size})`, drawing);
const [eyesX, eyesY] = onHead([0, -53]);
const [mouthX, mouthY] = onHead([0, -3]);
board.rest('eyes', { x: eyesX, y: eyesY, rot: tilt });
board.rest('mouth', { x: mouthX, y: mouthY, rot: tilt });
const mouthPictures: Record<keyof typeof mouths, PictureId> = { rest: '_48a', tense: '_49a', laugh: '_50a', talk: '_51a' };
for (const [mood, id] of Object.entries(mouthPictures)) board.piece(id, small(mouths[mood as keyof typeof mouths]));

const eye = eyeOf(skin, hair, irises.green);
const over: Matrix = [-1, 0, 0, 1, 0, 0];
// these are drawn for the eye on the right
for (const [id, drawing] of [
  ['_71', eye.white],
  ['_68', eye.open],
  ['_69', eye.half],
  ['_70', eye.shut],
] as const)
  board.piece(id, under(over, small(drawing)));

/** A piece whose picture has its place in the piece: where it stands for the left eye and for the right one. */
function inEyes(id: PictureId, drawing: string, [x, y]: Joint, own: Placement) {
  const left = multiply([1, 0, 0, 1, x * size, y * size], corner(board.piece(id, small(drawing))), inverse(place(own)));
  return { own, left: placementOf(left), right: placementOf(multiply(over, left)) };
}
const pieces = {
  pupil: inEyes('_73', eye.pupil, eyeAt, { x: 7, y: -8.2, sx: 0.144, sy: 0.171, kx: 0, ky: 180 }),
  brow: inEyes('_72', eye.brow, browAt, { x: 16.5, y: -6.1, sx: 0.211, sy: 0.255, kx: 0, ky: 180 }),
  worry: inEyes('_114', eye.worry, browAt, { x: -21.1, y: -9.4, sx: 0.3, sy: 0.3 }),
};
const lids = { x: -eyeAt[0] * size, y: eyeAt[1] * size };
/** the outline of both openings, which clips the pupils */
const holes = (points: readonly Point[]) =>
  [1, -1]
    .map(side =>
      blob(...points.map(([x, y, bend]): Point => [side * (x + eyeAt[0]) * size, (y + eyeAt[1]) * size, ...(bend ? ([bend] as const) : [])] as Point)),
    )
    .join('');

export const { pictures } = board;
export const places = {
  ...board.places,
  joints: { feet: at(feet), neck: at(neck), crown: onHead([0, -80]), mouth: [mouthX, mouthY], near: near.map(at), far: far.map(at) },
  eyes: { ...pieces, lids, open: holes(openings.open), half: holes(openings.half) },
};

const look = [1, -1]
  .map(side => group(`scale(${side} 1)`, group(`translate(${eyeAt})`, eye.white, eye.pupil, eye.open), group(`translate(${browAt})`, eye.brow)))
  .join('');
/** All of her, for pictures that show her whole or in part: one hand on her hip, the other one as it is given. */
export const whole = (arm: string, mouth = mouths.rest) =>
  [
    tipped(back) + arm + body + upperArm(near) + forearm(near) + restingHand(near, -1, -9),
    tipped(face + group('translate(0 -53)', look) + group('translate(0 -3)', mouth)),
  ].join('');
const raised: Matrix = [2, 0, 0, 2, 260, 680];
const view = (art: string) => ({ width: 600, height: 1160, art: under(raised, art) });
export const views = {
  'cut and assembled': view(board.assembled()),
  drawn: view(board.drawn()),
  alive: view(under(space, whole(upperArm(far, true) + forearm(far) + restingHand(far, 1, 3)))),
};
