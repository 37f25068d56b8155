/** What changes in Wynna's face, in both of her views: the pieces of one eye, the left one as seen, and her mouths; each about its own middle. */
import { blob, brush, oval, type Touch } from '../../workshop/curve';
import { clip, crescent, fill, form, group, linear, stroke } from '../../workshop/paint';
import { face, hairs, irises } from '../../workshop/palette';
import { base, crease } from './look';

const lash = (...line: Touch[]) => fill(brush(...line), face.lash);
const browLine = (...line: Touch[]) => fill(brush(...line), hairs.copper.strand);

// ---------- eyes: white, iris and the shadow of the lid stand still, only the pupil moves
const opening = blob([-20.5, 3], [-17, -11.1], [-4, -17.9], [12, -14.7], [20, -2.6], [17.5, 11.1], [3, 17.4], [-13.5, 12.5]);
const [deep, green, pale] = irises.green;
const disc = oval(1.2, 1.4, 17.2, 16.1);
const lidShadow = crescent(opening, 1, 6.5, '#40476B', 0.3, true);
const iris = [
  fill(disc, linear(0, -15.8, 0, 17, deep, [0.45, green], [1, pale])),
  stroke(oval(1.2, 1.4, 16.3, 15.2), deep, 2.1, 'opacity=".75"'),
  fill(brush([-8, 9, 1], [1.2, 12.5, 3.6], [10.4, 9, 1]), '#fff', 'opacity=".42"'),
];
export const eye = {
  white: fill(opening, face.white) + clip(opening, lidShadow),
  iris: clip(opening, clip(disc, iris.join('') + lidShadow)),
  pupil: fill(oval(1.2, 1, 9.8, 9), face.pupil) + fill(oval(-0.8, -5.4, 6, 5.2), '#fff') + fill(oval(7.6, 7, 2.6), '#fff'),
  rim: crease([-9, 16.4, 0.6], [2, 17.8, 1.6], [12, 15.4, 0.6]),
  open: lash([20, -5, 2], [12.6, -15.7, 4], [-2, -19.5, 5.6], [-16, -12.3, 6.4], [-21, -1.7, 4.6], [-24, -0.7, 0.9]) + lash([-18, -10.5, 4], [-23.6, -13, 0.9]),
  /** the edge of a lid follows the eye's curve: straight, she would look cross */
  half: [
    fill(blob([-20.8, -0.4, 'c'], [-18, -12], [-4, -19], [12.6, -16], [20.8, -4], [20, -1.6, 'c'], [12, -8], [0, -10.4], [-12, -7.4]), base),
    crease([-11, -14.6, 0.6], [-2, -16.2, 1.4], [9, -14.8, 0.6]),
    lash([20, -2, 1.6], [12, -8.2, 3.6], [0, -11, 4.6], [-12, -8, 4.8], [-20.4, -1.8, 1.6]),
  ].join(''),
  /** the skin of a shut eye, which hides all of the open one */
  lid: fill(blob([-21.4, 3], [-18, -11.4], [-4, -19], [12.2, -16], [21, -3], [18.4, 12.4], [3, 18.6], [-14.6, 14]), base),
  lashes: [
    crease([-15, -6, 0.6], [-3, -11.6, 1.8], [14, -7.6, 0.6]),
    lash([-19, 3, 2], [-12, 10.6, 5], [1, 13.4, 5.6], [13, 10, 4.4], [19, 3, 2]),
    lash([-15, 8.6, 3], [-19, 12.4, 0.8]) + lash([-7, 13, 2.8], [-9.6, 17.4, 0.8]),
  ].join(''),
  brow: browLine([-10.4, 2.4, 1.7], [-1.4, -1.7, 3.8], [10.4, 0.8, 1.3]),
  worry: browLine([-9.4, 4, 1.6], [0, -0.2, 4.2], [9, -4.6, 2.2]),
};

// ---------- mouths
const lips = (...line: Touch[]) => fill(brush(...line), face.lips);
const inside = (shape: string, inner = '') => form(shape, { fill: face.mouth, ink: face.lips, line: 1.7, drop: [0, 0], inner });
const tongue = (y: number, width: number, height: number) => fill(oval(0, y, width, height), face.tongue);
const both = (draw: (side: number) => string) => draw(-1) + draw(1);
const tooth = (side: number) => fill(blob([side * 8.6, -10], [side * 0.6, -10], [side * 0.6, 0.4], [side * 4.4, 2], [side * 8.4, 0.4]), '#fff');
const gleam = fill(oval(-4, 10.6, 4.4, 2.2), '#FFC0BC');
/** open, the upper lip at -10: as wide and as deep as told */
function smiling(wide: number, deep: number) {
  const lip = blob([-wide, -10, 'c'], [0, -5.4], [wide, -10, 'c'], [wide * 0.78, deep * 0.5], [0, deep], [-wide * 0.78, deep * 0.5]);
  return inside(lip, tongue(deep, wide * 0.56, 9.4) + gleam + both(tooth));
}
const corner = (wide: number) => both(side => lips([side * (wide + 2.6), -12.6, 1], [side * wide, -9.6, 2.8], [side * (wide - 2.4), -8.6, 0.8]));
export const mouths = {
  rest: lips([-17, -6.6, 1.6], [-9, 0.8, 3.6], [0, 2.8, 4], [9, 0.8, 3.6], [17, -6.6, 1.6]) + crease([-4.6, 8.4, 0.6], [0, 9.2, 1.8], [4.6, 8.4, 0.6]),
  open: smiling(22, 16),
  laugh: smiling(25, 16.6) + corner(25),
  /** parted a little: pressed flat it whimpers, stretched it wails */
  sad: inside(blob([-14, 4, 'c'], [-7.6, -2.8], [0, -5], [7.6, -2.8], [14, 4, 'c'], [7, 0], [0, -1.5], [-7, 0]), tongue(-0.2, 6, 1.9)),
  /** the open mouth of speech */
  speak: inside(
    blob([-17, -6.4, 'c'], [0, -3.8], [17, -6.4, 'c'], [12.4, 6], [0, 11], [-12.4, 6]),
    tongue(10.6, 9, 5.4) + fill(blob([-8, -9], [8, -9], [8, -2], [0, -0.4], [-8, -2]), '#fff'),
  ),
  round: inside(blob([-9.4, -2], [0, -8], [9.4, -2], [8, 6], [0, 9], [-8, 6]), tongue(8.4, 6, 4)),
  oh: inside(oval(0, 1, 7, 8.5), tongue(8, 5, 4)),
  kiss: [
    lips([-6.6, -2.6, 1], [-2.4, -4.8, 2.6], [0, -3.4, 2], [2.4, -4.8, 2.6], [6.6, -2.6, 1]),
    inside(oval(0, 0.6, 4.4, 3)),
    fill(brush([-5, 3.6, 1], [0, 6.2, 3.4], [5, 3.6, 1]), '#E8676B'),
  ].join(''),
};
/** a piece of the eye at its place; the right eye is the mirrored left one */
export const eyeAt = (x: number, y: number, wide: number, tall: number, piece: string) => group(`translate(${x} ${y}) scale(${wide} ${tall})`, piece);
