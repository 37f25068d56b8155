/** Mom's arms: a sleeve to below the elbow, then skin. */
import { blob, brush, line, type Point, points, type Touch } from '../../workshop/curve';
import { place, under } from '../../workshop/matrix';
import { clip, crescent, fill, group, limb, stroke } from '../../workshop/paint';
import { dress, mom, skin } from './look';

/**
 * Turns the three joints of an arm into drawn strings for upper arm, forearm and hand. The hands
 * are drawn about a wrist at 0, 0, and `atWrist` then moves, turns and mirrors them to suit the
 * arm.
 */
export type Joint = readonly [x: number, y: number];
/** shoulder, elbow, wrist */
export type Arm = readonly [Joint, Joint, Joint];

const sleeve = { ...dress, shadeX: -3, shadeY: -3 };
/**
 * The point a given part of the way along: from 0, 0 to 10, 20 with part 0.4 it is 4, 8.
 */
const between = ([x, y]: Joint, [u, v]: Joint, part: number): Joint => [x + (u - x) * part, y + (v - y) * part];
export const upperArm = ([shoulder, elbow]: Arm, behind = false) => limb(shoulder, elbow, 13, 12, { ...sleeve, closed: behind });
/**
 * Skin starts at 0.4 of the way and the sleeve, painted later, ends at 0.42, so the overlap leaves
 * no gap at the cuff.
 */
export const forearm = ([, elbow, wrist]: Arm) =>
  limb(between(elbow, wrist, 0.4), wrist, 9, 7.6, { ...mom.skin, line: 2.4, shadeX: -3, shadeY: -2 }) +
  limb(elbow, between(elbow, wrist, 0.42), 11.5, 12.4, sleeve);

// ---------- hands about the wrist, fingers down
const parting = (...along: Touch[]) => fill(brush(...along), skin.ink);
const mitten = points([-7.4, 0], [-10, 5], [-12.5, 11], [-11, 20.6], [-7.6, 19.5, 'c'], [-7.6, 26.3], [-5, 30.5], [-2.6, 27.5, 'c']);
const fingertips = points([-0.2, 32.5], [2.6, 28, 'c'], [5.2, 30.5], [7.3, 25.5, 'c'], [9.6, 21.3], [9.6, 8], [7.4, 0]);
const outline = [...mitten, ...fingertips];
/**
 * The extra point rounds off the skin above the wrist. The inked line is drawn without it, so the
 * added edge gets no ink.
 */
const back = blob(...outline, [0, -6]);
/**
 * The shade's x offset changes sign with `side` because `atWrist` mirrors the hand too; the two
 * cancel out.
 */
const resting = (side: 1 | -1) =>
  [
    stroke(line(...outline), skin.ink, 4.2),
    fill(back, skin.base) + clip(back, crescent(back, side * -3, -3, skin.shade)),
    parting([-7.6, 19.5, 1.3], [-5.2, 12, 1.9], [-5.2, 8, 0.6]),
    parting([-2.6, 27.5, 1.5], [-2.9, 22.5, 1.5], [-2.6, 17.5, 0.5]),
    parting([2.6, 28, 1.5], [2.3, 22.5, 1.5], [2.3, 17.5, 0.5]),
    parting([7.3, 25.5, 1.5], [6.7, 21.3, 1.5], [6.2, 17.5, 0.5]),
  ].join('');

const fingers: readonly (readonly [Point, Point, number])[] = [
  [[-6, 11], [-11.4, 28], 6.4],
  [[-2, 13], [-3.4, 33], 6.6],
  [[2.8, 13], [4.6, 32], 6.6],
  [[6.8, 11], [12, 26], 6],
  [[-6.6, 6], [-17, 13], 6.4],
];
const rim = points([-7.6, 0], [-9.4, 6], [-9, 13], [0, 16.6], [9, 13], [9.4, 6], [7.6, 0]);
const palm = blob(...rim);
/**
 * All ink goes down before any skin, so no line is left where fingers meet the palm. A finger 6.4
 * wide gets a stroke of 10.8, which shows as 2.2 on either side.
 */
const open = [
  ...fingers.map(([from, to, width]) => stroke(line(from, to), skin.ink, width + 4.4)),
  stroke(line(...rim), skin.ink, 4.4),
  ...fingers.map(([from, to, width]) => stroke(line(from, to), skin.base, width)),
  fill(palm, skin.base) + clip(palm, crescent(palm, -2.4, -1, skin.shade)),
  mom.crease([-4.6, 6, 0.6], [1, 9, 1.6], [6, 7, 0.6]),
].join('');

/** A hand goes on where the forearm points, bent at the wrist; its thumb is on the inner side. */
export const atWrist = ([, [x, y], [u, v]]: Arm, side: 1 | -1, bend: number) =>
  place({ x: u, y: v, rot: bend - (Math.atan2(u - x, v - y) * 180) / Math.PI, sx: side });
/**
 * The scale works about the wrist, so the joint stays put. A forearm straight down turns the hand
 * by `bend` alone, one pointing right by `bend` - 90.
 */
export const restingHand = (arm: Arm, side: 1 | -1, bend: number) => under(atWrist(arm, side, bend), group('scale(1.05)', resting(side)));
export const openHand = (arm: Arm, side: 1 | -1, bend: number) => under(atWrist(arm, side, bend), open);
