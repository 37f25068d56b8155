/** All of Matt in one picture: as he is carried, and as others wish for him in their bubbles. */

import { before, behind } from '../../park/stroller';
import { cut, fitted } from '../../workshop/artboard';
import { corner, inverse, multiply, type Placement, place, placementOf, under } from '../../workshop/matrix';
import { group } from '../../workshop/paint';
import type { Pictures } from '../../workshop/picture';
import { feet, outfits } from './clothes';
import { hands, joints, layers } from './side-body';
import { eyes, mouths } from './side-face';
import { lying, rests } from './side-rig';
import { around } from './swing';

/**
 * Builds each picture by joining strings of drawn parts from back to front. A set of clothes goes
 * through `lifted` or `sitting`, which add face, hands and forearms and return one string. The
 * carried pictures are fitted, cut and given a place for their eyes, while the wishes are cut at
 * fixed corners. All of this runs once on import and fills the two exported records.
 */
type Joint = readonly [x: number, y: number];
const eye = [eyes.white, eyes.pupil, eyes.lowerLid, eyes.brow].join('');
/**
 * One eye drawing serves both sides: the negative x scale mirrors it at x 62 and makes it a little
 * narrower, .94 against 1.08.
 */
const face = (mouth: string) =>
  layers.face + group('translate(-6 -42) scale(1.08)', eye) + group('translate(62 -42) scale(-.94 1.06)', eye) + group('translate(32 1)', mouth);
const hand = ([x, y]: Joint, turn: number, drawing = hands.rest) => group(`translate(${x} ${y}) rotate(${turn})`, drawing);
const farArm = layers.farFore + hand(joints.farArm[2], -62);
const nearArm = layers.nearFore + hand(joints.nearArm[2], -70);

/** Legs hang when he is lifted: the thigh turns about the hip, shin and foot go with the knee. */
function hanging([[x, y], [u, v]]: readonly Joint[], down: number, thigh: string, shin: string) {
  const angle = (down * Math.PI) / 180;
  const [dx, dy] = [u - x, v - y];
  // Turns the knee about the hip just as the `rotate` on the thigh does, so the two stay joined.
  // With the hip at 0, 0, the knee at 10, 0 and `down` 90, the knee lands at 0, 10.
  const [kneeX, kneeY] = [x + dx * Math.cos(angle) - dy * Math.sin(angle), y + dx * Math.sin(angle) + dy * Math.cos(angle)];
  // The shin is only moved by as much as the knee moved, not turned by `down`. Its own 8 degrees
  // apply first, so they turn about the knee at rest.
  return group(`rotate(${down} ${x} ${y})`, thigh) + group(`translate(${kneeX - u} ${kneeY - v}) rotate(8 ${u} ${v})`, shin);
}
interface Clothes {
  farThigh: string;
  farShin: string;
  farFoot: string;
  nearThigh: string;
  nearShin: string;
  nearFoot: string;
  farArm: string;
  nearArm: string;
  body: string;
  /** trousers round his hips, where they are no part of the body */
  seat?: string;
}
const first: Clothes = layers;
const { yellow } = outfits;
/**
 * The keys after the spread win over any of the same name in `yellow`.
 */
const second: Clothes = { ...yellow, body: yellow.shirt, farFoot: feet.far(feet.shoe), nearFoot: feet.near(feet.shoe) };

function lifted(c: Clothes, mouth: string) {
  const far = hanging(joints.farLeg, 34, c.farThigh, c.farShin + c.farFoot);
  const near = hanging(joints.nearLeg, 40, c.nearThigh, c.nearShin + c.nearFoot);
  return [far, c.seat ?? '', near, c.farArm, c.body, c.nearArm, layers.face, group('translate(32 1)', mouth), farArm, nearArm].join('');
}
/**
 * The near foot comes after the far arm and covers it where they cross; in `lifted` it goes with
 * the near leg, under both arms.
 */
const sitting = (c: Clothes, head: string) =>
  [c.farThigh, c.farShin, c.farFoot, c.seat ?? '', c.nearThigh, c.nearShin, c.farArm, c.nearFoot, c.body, c.nearArm, head, farArm, nearArm].join('');

/** Without his eyes: a clip blinks over them. */
const upright = multiply(inverse(lying), place(rests.eyes));
const blind = layers.face + group('translate(32 1)', mouths.rest);
/**
 * The lifted art is drawn upright, so its eyes need `lying` undone; the last picture is itself
 * laid down and takes the resting place as it is.
 */
const carried = {
  dfsdf: { art: lifted(first, mouths.laugh), eyes: upright },
  fdghbkjfdgh: { art: lifted(second, mouths.laugh), eyes: upright },
  Bitmap1copy: { art: under(lying, sitting(second, blind)), eyes: place(rests.eyes) },
};

// ---------- wishes: one motif, large
const merry = sitting(first, face(mouths.laugh));
const onSwing = around(under(multiply(place({ x: 43, y: 20.2, sx: 0.284, sy: 0.284, rot: 87.3 }), lying), merry));
const inStroller = [
  behind,
  under(multiply(place({ x: 200.3, y: 326, sx: 0.415, sy: 0.415, rot: 70.6, rx: 37.9, ry: -10.1 }), [1, 0, 0, 1, 3.1, 9.5], lying), merry),
  before,
].join('');

const wishes: Pictures = {
  fggdfdg: cut('fggdfdg', onSwing, corner({ x: -22, y: -35, scale: 0.43 }), true),
  sdfsdf: cut('sdfsdf', inStroller, corner({ x: 8, y: 204, scale: 1.1 }), true),
};
const pictures: Pictures = { ...wishes };
/** where the eyes lie, in the pixels of each picture */
const places: Record<string, Placement> = {};
for (const [name, { art, eyes }] of Object.entries(carried)) {
  const id = name as keyof typeof carried;
  // One corner must serve both the cut and the eyes, or the blinking clip would slip off the face.
  const at = corner(fitted(id, art));
  pictures[id] = cut(id, art, at);
  places[id] = placementOf(multiply(inverse(at), eyes));
}

export { pictures, places };
