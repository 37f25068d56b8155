/** Matt on the floor, from the front, in the units of his clips. He wears the new shirt with jeans and shoes. */
import { blob, brush, oval, type Point, type Touch } from '../../workshop/curve';
import { fill, form, group, limb, moved, stroke } from '../../workshop/paint';
import { clothIn } from '../../workshop/palette';
import { denim, fold, seam, skin, line as thick } from './look';
import { head } from './seated-face';
import { shoe, sole } from './shoe';
import { gestures, hand, hands as sideHands, star } from './side-body';

type Joint = readonly [x: number, y: number];
type Limb = [root: Joint, bend: Joint, end: Joint];
const jointed = (...joints: Limb) => joints;
export const joints = {
  neck: [0, 24] as Joint,
  seat: [0, 128] as Joint,
  near: jointed([-41, 38], [-64, 69], [-40.5, 92.1]),
  far: jointed([40, 37], [61, 69], [41.9, 95.9]),
  nearLeg: jointed([-30, 128], [-53, 141], [-16, 154]),
  farLeg: jointed([30, 126], [53, 138], [45, 158]),
};
/** his head is tipped a little; every turn that an act names comes on top */
export const headSize = 0.9;
export const tilt = -4.1;
export const sun = clothIn('sun', { line: thick });
export const trim = (...touches: Touch[]) => fill(brush(...touches), '#FFFDF8');

// ---------- clothes
// biome-ignore format: collar, side, hem, side
const top = blob([-24, 15, 'c'], [0, 21], [24, 15, 'c'], [39, 22], [38, 38], [37, 50], [44, 62], [46, 78], [40, 95, 'c'],
  [0, 103], [-40, 95, 'c'], [-46, 78], [-44, 62], [-37, 50], [-38, 38], [-39, 22]);
const hems = trim([-26, 17, 7], [0, 28.6, 7], [26, 17, 7]) + trim([-50, 88, 5], [0, 96.6, 5.4], [50, 88, 5]);
const shirt = form(top, { ...sun, inner: fill(oval(2, 8, 46, 24), '#EFA02E') + hems }) + star(0, 64, 16, '#FFFDF8', '#A8691C');
const lap = blob([-42, 95], [0, 92], [42, 95], [44, 108], [34, 124], [0, 129], [-34, 124], [-44, 108]);
const jeans = form(lap, { ...denim, inner: fold([0, 104, 1], [1, 116, 3], [0, 130, 4]) });

// ---------- legs: jeans with a turned-up hem
const thigh = ([hip, knee]: Limb) => limb(hip, knee, 21, 21, { ...denim, closed: true, bulge: 1, shadeX: -3, shadeY: -5 });
const between = ([x, y]: Joint, [u, v]: Joint, t: number): Joint => [x + (u - x) * t, y + (v - y) * t];
const shin = ([, knee, ankle]: Limb, from: number, to: number, t: number, ...hem: Touch[]) =>
  limb(knee, between(knee, ankle, t), from, to, { ...denim, closed: true, bulge: 1.02, shadeX: -3, shadeY: -5, inner: seam(...hem) });

// ---------- arms
const sleeve = (points: Point[], ...hem: Touch[]) => form(blob(...points), { ...sun, inner: trim(...hem) });
const upperArm = ([shoulder, elbow]: Limb) => limb(shoulder, elbow, 12, 12, { ...skin, closed: true });
// biome-ignore format: an outline a line
const nearSleeve = sleeve([[-40, 21], [-31, 30], [-31, 50], [-38, 64, 'c'], [-54, 64], [-69, 51, 'c'], [-60, 32], [-46, 22]], [-72, 47, 5], [-56, 59, 5.4], [-36, 61, 5]);
// biome-ignore format: an outline a line
const farSleeve = sleeve([[40, 20], [31, 30], [31, 50], [37, 63, 'c'], [53, 63], [67, 51, 'c'], [59, 32], [46, 21]], [70, 47, 5], [55, 58, 5.4], [35, 60, 5]);

// Forearm and hands serve both arms: drawn for the right one as seen, lying, so that they point to the left.
export const forearm = limb([0, 0], [-33, 0], 12, 9.4, { ...skin, bulge: 1.12, shadeX: -1, shadeY: -4 });
const lying = (drawing: string) => group('rotate(90) scale(-1 1)', drawing);
/** seen from above at the piano */
const paw = (reach: number) =>
  hand(
    [
      [7.8, [7, 14], [7.4, 16 + reach]],
      [8, [0, 16], [0, 19 + reach]],
      [7.8, [-7, 14], [-7.4, 16 + reach]],
      [8.2, [9, 6], [16, 10]],
    ],
    [
      [3.5, 18, 1],
      [3.6, 17 + reach, 2.2],
    ],
    [
      [-3.5, 18, 1],
      [-3.6, 17 + reach, 2.2],
    ],
  );
export const hands = {
  rest: lying(sideHands.rest),
  clap: lying(sideHands.flat),
  open: lying(gestures.spread),
  hold: lying(gestures.fist),
  up: paw(13),
  half: paw(9),
  press: paw(5),
};
/** how forearms and hands are turned at rest */
export const turns = { nearFore: 44.5, farFore: -54.7, nearHand: 18, farHand: -28.9 };
const onArm = (turn: number, side: 1 | -1, [x, y]: Joint, drawing: string) => group(`translate(${x} ${y}) rotate(${turn}) scale(${side} 1)`, drawing);

// ---------- the bib
// biome-ignore format: neck, then round the bib
const napkin = blob([-15, 14, 'c'], [-12, 26], [0, 33], [12, 26], [15, 14, 'c'], [26, 20], [35, 42], [32, 66], [17, 80], [0, 82], [-17, 80], [-32, 66], [-35, 42], [-26, 20]);
const bib = moved(3, 0, form(napkin, { ...clothIn('white', { line: 3.2, shadeX: -3 }), inner: stroke(napkin, '#8FD3F2', 9) }) + star(0, 55, 13));

// biome-ignore format: neck, sides, seat
const trunk = blob([-14, 0], [14, 0], [17, 22], [28, 32], [28, 60], [34, 100], [26, 118], [0, 122], [-26, 118], [-34, 100], [-28, 60], [-28, 32], [-17, 22]);
export const shoes = { near: { x: -14, y: 156, turn: -8, size: 0.96 } };
export const layers = {
  nearThigh: thigh(joints.nearLeg),
  farThigh: thigh(joints.farLeg),
  trunk: form(trunk, skin),
  jeans,
  farArm: upperArm(joints.far) + farSleeve,
  nearArm: upperArm(joints.near) + nearSleeve,
  shirt,
  bib,
  face: group(`rotate(${tilt} ${joints.neck.join(' ')})`, group(`scale(${headSize})`, head)),
  farFore: onArm(turns.farFore, 1, joints.far[1], forearm),
  farHand: onArm(turns.farHand, 1, joints.far[2], hands.rest),
  nearFore: onArm(turns.nearFore, -1, joints.near[1], forearm),
  nearHand: onArm(turns.nearHand, -1, joints.near[2], hands.rest),
  farShin: shin(joints.farLeg, 21, 17, 0.8, [20, 150, 2], [30, 138, 2.6], [60, 128, 2]),
  nearShin: shin(joints.nearLeg, 19, 15, 0.72, [-30, 126, 2.4], [-22, 146, 3], [-26, 172, 2.4]),
  farFoot: moved(47, 160, sole, 0.86, 24),
  nearFoot: moved(shoes.near.x, shoes.near.y, shoe, shoes.near.size, shoes.near.turn),
};
