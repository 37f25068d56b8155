/** Matt from the side, sitting, upright and facing right, his mouth near 0, 0. */
import { blob, brush, line, oval, type Point, points, type Touch, touches } from '../../workshop/curve.ts';
import { type Finger, handsOf } from '../../workshop/hand.ts';
import { clip, crescent, fill, form, group, limb, stroke } from '../../workshop/paint.ts';
import { skins, toyIn } from '../../workshop/palette.ts';
import { type Joint, jointed, type Limb, upperArm } from './limbs.ts';
import { denim, fold, matt, seam, shirt, skin, stripe, line as thick } from './look.ts';
import { head } from './side-face.ts';

/** where he bends: limbs are drawn between these points, and the motion turns them about the same */
export const joints = {
  neck: [-4, 14] as Joint,
  seat: [-14, 166] as Joint,
  nearArm: jointed([-42, 46], [-62, 86], [-24, 109]),
  farArm: jointed([32, 44], [55, 78], [74, 98]),
  nearLeg: jointed([-20, 150], [40, 150], [44, 202]),
  farLeg: jointed([6, 140], [70, 136], [74, 186]),
};

// ---------- trunk: striped shirt, dungarees with a star
const chest = blob([-14, 14], [6, 17], [26, 12], [38, 28], [44, 62], [46, 96, 'c'], [-58, 104, 'c'], [-54, 76], [-40, 40]);
// biome-ignore format: bib, seat, back
const dungarees = blob([-20, 57, 'c'], [10, 63], [40, 57, 'c'], [50, 80], [55, 106], [46, 128], [20, 142],
  [-10, 154, 'c'], [-18, 170], [-46, 175], [-72, 164], [-79, 136], [-66, 102, 'c'], [-48, 98], [-30, 84]);
/**
 * The third number is the width there: the two seams stay nearly even, while the fold thins out
 * from 4 to 0.8.
 */
const seams = [
  seam([-19, 64, 2.2], [10, 70, 2.2], [41, 64, 2.2]),
  seam([-74, 112, 2], [-16, 118, 2.4], [54, 100, 2]),
  fold([-10, 156, 4], [-26, 142, 3], [-46, 138, 0.8]),
];
/**
 * The line comes after the spread so that it wins over the one in denim.
 */
const strap = (...line: Touch[]) => form(brush(...line), { ...denim, line: 2.4 });
const button = (x: number, y: number) => form(oval(x, y, 5), { ...toyIn('sun', 2), shade: undefined });
export function star(x: number, y: number, radius: number, colour = '#FFC93F', ink = '#C9801F') {
  const corners = Array.from({ length: 10 }, (_, i): Point => {
    // Even corners are tips and odd ones notches, 36 degrees apart. Corner 0 stands at -2.3 * 36 =
    // -82.8 degrees, so the top tip leans 7.2 degrees to the right of upright. With a radius of
    // 13.5 the notches lie at 7.29.
    const [turn, far] = [((i - 2.3) * Math.PI) / 5, i % 2 ? radius * 0.54 : radius];
    return [x + Math.cos(turn) * far, y + Math.sin(turn) * far, 'c'];
  });
  return fill(blob(...corners), colour, `stroke="${ink}" stroke-width="2.6" stroke-linejoin="round"`);
}
/**
 * Later entries cover earlier ones: shirt, dungarees, straps, then buttons and star. The buttons
 * sit on the lower ends of the straps at -12, 60 and 32, 60, so both have to move together. The
 * stripes run from -70 to 60, wider than the chest, so they reach both its edges.
 */
const body = [
  form(chest, { ...shirt, inner: [30, 48, 66, 84].map(y => stripe([-70, y - 2, 7], [-6, y + 6, 7], [60, y - 4, 7])).join('') }),
  form(dungarees, { ...denim, inner: seams.join('') }),
  strap([-24, 12, 9], [-22, 38, 9], [-12, 60, 9]) + strap([27, 12, 9], [33, 38, 9], [32, 60, 9]),
  button(-12, 62) + button(32, 61) + star(13, 85, 13.5),
];

// ---------- arms and legs
const forearm = ([, elbow, wrist]: Limb, radius: number) => limb(elbow, wrist, radius, radius * 0.76, { ...skin, bulge: 1.12 });
/**
 * The sleeves have fixed outlines and don't follow the joints: whoever moves a shoulder in joints
 * has to redraw its sleeve as well.
 */
const nearSleeve = form(blob([-48, 24], [-30, 28], [-22, 46], [-34, 74, 'c'], [-52, 78], [-72, 66, 'c'], [-64, 42]), {
  ...shirt,
  inner: stripe([-68, 47, 6], [-46, 56, 6], [-22, 54, 6]) + stripe([-74, 62, 6], [-52, 72, 6], [-30, 69, 6]),
});
const farSleeve = form(blob([26, 22], [42, 28], [58, 46], [66, 62, 'c'], [54, 72], [36, 74, 'c'], [22, 50]), {
  ...shirt,
  inner: stripe([68, 54, 5], [48, 64, 5], [30, 66, 5]),
});

/**
 * The radius at the knee should stay close to the one shin starts with, 22.4 against 22 on the
 * near leg and 20.4 against 20 on the far one, or a step shows where they meet.
 */
const thigh = ([hip, knee]: Limb, from: number, to: number) => limb(hip, knee, from, to, { ...denim, closed: true, shadeX: -3, shadeY: -6 });
/** the trouser leg ends half-way down */
function shin([, knee, ankle]: Limb, radius: number) {
  // The hem's middle, 0.46 of the way from knee to ankle: for the near leg, 40, 150 and 44, 202
  // give about 41.8, 173.9.
  const [x, y] = [0, 1].map(i => knee[i] + (ankle[i] - knee[i]) * 0.46);
  // It reaches 30 to either side, well beyond the cloth, whose radius is 18.9 here on the near
  // leg.
  const hem = seam([x - 30, y + 8, 2.4], [x, y + 12, 2.4], [x + 30, y + 6, 2.4]);
  // The bare leg starts at the hem and is painted first, so the wider trouser leg covers its upper
  // end.
  return limb([x, y], ankle, 13.4, 11.4, { ...skin, closed: true, bulge: 1.1 }) + limb(knee, [x, y], radius, radius * 0.86, { ...denim, bulge: 1, inner: hem });
}

/**
 * An open run from one side of the ankle round under the foot to the other; foot uses it both for
 * the skin and for the outline.
 */
const sole = points([-11.4, -1], [-14, 9], [-8, 17], [8, 17.6], [26, 17], [35, 9], [30, -1], [18, -3.4], [11.4, -4]);
const toes = touches([29, -1.4, 7], [35.4, 2.6, 7.6], [38, 9.4, 8.4], [33, 15, 12]);
const { base, shade, ink } = skins.family;
/** a bare foot about its ankle, pointing right */
function foot([, , [x, y]]: Limb, turn: number, size: number) {
  // The extra point closes the skin over the ankle. It is left out of the inked line, so no stroke
  // crosses the place where foot and leg meet.
  const shape = blob(...sole, [0, -11]);
  // A line of 0.01 with round ends shows as a dot as wide as its stroke, which is how a toe is
  // drawn.
  const dots = (colour: string, more: number) => toes.map(([u, v, wide]) => stroke(`M${u} ${v}h.01`, colour, wide + more));
  // Ink and skin are painted toe by toe, not all the ink first, so a toe's rim of 1.2 stays
  // visible on the one before it.
  const rimmed = toes.map(([u, v, wide]) => stroke(`M${u} ${v}h.01`, ink, wide + 2.4) + stroke(`M${u} ${v}h.01`, base, wide));
  const skinned = fill(shape, base) + clip(shape, crescent(shape, -2, -5, shade));
  const ball = fill(oval(26, 8, 8, 7), base) + matt.crease([-7, -3, 0.8], [1, 0.4, 2.6], [9, -4, 0.8]);
  // The ink lies at the bottom at twice the line width: the skin covers its inner half and one
  // width shows outside. The toes come after the skin, so their rims part them from the foot. The
  // transform scales first, then turns, then moves to the ankle, so size and turn leave the ankle
  // where it is.
  return group(`translate(${x} ${y}) rotate(${turn}) scale(${size})`, ...dots(ink, thick * 2), stroke(line(...sole), ink, thick * 2), skinned, ...rimmed, ball);
}

// ---------- hands about the wrist, fingers down, thumb to the right
const back = points([8.6, -2], [12, 7], [11, 18], [0, 21], [-11, 18], [-12, 7], [-8.6, -2]);
/**
 * Hands and gestures share this palm, which starts 8.6 to either side of the wrist, so poses can
 * be exchanged on the same forearm.
 */
const drawn = handsOf({ skin: skins.family, palm: back, rim: thick * 2, shade: [-3, -3] });
/** fingers as strokes, thumb last, and the short lines that part them */
export const hand = (fingers: readonly Finger[], ...partings: Touch[][]) => drawn({ fingers, partings });
// biome-ignore format: one finger, one parting after the other
export const hands = {
  rest: hand([[8, [7, 16], [6.6, 24]], [8.4, [0, 18], [-0.6, 27]], [8, [-7, 16], [-7, 23]], [8.4, [9, 6], [15, 15]]],
    [[3.2, 19, 1], [3, 23, 2.4], [2.8, 27, 1.4]], [[-4, 19, 1], [-4, 22, 2.4], [-4.2, 26, 1.4]]),
  flat: hand([[7.8, [7.4, 16], [8, 29]], [8, [0, 18], [0, 32]], [7.6, [-7, 16], [-7.8, 28]], [8.4, [9, 7], [18, 12]]],
    [[3.8, 19, 1], [4, 27, 2.2], [4, 32, 1.2]], [[-3.6, 19, 1], [-3.9, 27, 2.2], [-4, 32, 1.2]]),
  cup: hand([[7.8, [7, 15], [10, 24], [16, 28]], [8, [0, 17], [2, 28], [9, 33]], [7.8, [-7, 15], [-7, 27], [-1, 33]], [8.4, [9, 5], [18, 8]]],
    [[4, 20, 1], [6.4, 26, 2.2], [11, 30, 1.2]], [[-3, 20, 1], [-2.4, 27, 2.2], [3, 32.4, 1.2]]),
};

/** folded fingers lie on the palm, each with its own outline */
const folded = (width: number, ...bone: Point[]) => stroke(line(...bone), ink, width + 5) + stroke(line(...bone), base, width);
/**
 * Added after the hand and so on top of it; only the poses that show the inside of the hand, stop
 * and wave, have it.
 */
const palm = matt.crease([-7, 9, 0.8], [0, 12, 2.4], [7, 9, 0.8]);
// biome-ignore format: a finger after the other
export const gestures = {
  spread: hand([[7.6, [7.4, 14], [11, 25]], [8, [1.6, 17], [2.6, 30]], [7.8, [-5, 16], [-7.4, 28]], [7.4, [-9, 12], [-16, 20]], [8.2, [9, 6], [19, 9]]]),
  fist: hand([]) + folded(6.4, [-9, 13], [-9, 20]) + folded(6.8, [-2.4, 14], [-2.4, 22.4]) + folded(6.8, [4.6, 13], [4.6, 21.6]) + folded(7, [10, 4], [11, 14]),
  /** palm towards us */
  stop: hand([[7.8, [7.4, 16], [9, 28]], [8, [0, 18], [0, 31]], [7.6, [-7, 16], [-9, 27]], [8.4, [9, 7], [18, 12]]],
    [[3.8, 20, 1], [4.6, 26, 2], [4.8, 30, 1]], [[-3.6, 20, 1], [-4.4, 26, 2], [-4.8, 30, 1]]) + palm,
  wave: hand([[7.6, [7.4, 14], [13, 24]], [8, [1.6, 17], [3.4, 30]], [7.8, [-5, 16], [-8.4, 27]], [8.2, [9, 6], [20, 6]]]) + palm,
  /** held to the lips */
  kiss: hand([[7.8, [7, 15], [7, 26], [10, 31]], [8, [0, 17], [0, 29], [3, 34]], [7.8, [-7, 15], [-7, 26], [-4, 32]], [8.4, [9, 6], [15, 14]]],
    [[3.6, 19, 1], [3.6, 26, 2.2], [5.4, 31, 1.2]], [[-3.4, 19, 1], [-3.6, 27, 2.2], [-1.4, 32, 1.2]]),
};

/**
 * It reaches behind both hip joints, -20, 150 and 6, 140, so there is cloth behind the thighs when
 * they turn.
 */
const hips = blob([-62, 120], [-20, 108], [30, 110], [40, 132], [20, 152], [-30, 158], [-62, 150]);
/**
 * The parts are drawn where they sit on the upright body, not about their own joints. side.ts
 * looks them up by these keys, and rests in side-rig by the same ones, so a new name is needed in
 * all three. Upper arm and forearm get the same radius, 12.4 near and 11 far, so that they meet
 * evenly at the elbow.
 */
export const layers = {
  hips: form(hips, { ...denim, fill: '#4A7FD6' }),
  farThigh: thigh(joints.farLeg, 23, 20.4),
  farShin: shin(joints.farLeg, 20),
  farFoot: foot(joints.farLeg, 24, 0.8),
  nearThigh: thigh(joints.nearLeg, 27, 22.4),
  nearShin: shin(joints.nearLeg, 22),
  nearFoot: foot(joints.nearLeg, 14, 0.94),
  farArm: upperArm(joints.farArm, 11) + farSleeve,
  farFore: forearm(joints.farArm, 11),
  nearArm: upperArm(joints.nearArm, 12.4) + nearSleeve,
  nearFore: forearm(joints.nearArm, 12.4),
  body: body.join(''),
  face: head,
};
