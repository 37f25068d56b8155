/** Her bare leg where it moves by itself: thigh and shin, in the units of the clip that puts them together. The knee is at -11, -5, the ankle at 6, 54. */
import { blob, brush, touches } from '../../workshop/curve.ts';
import { clip, crescent, fill, form } from '../../workshop/paint.ts';
import { base, crease, ink, shade, skin } from './look.ts';

export const thigh = form(blob([-3, -52], [8.6, -38], [11.4, -16], [7, 6], [-7, 11], [-18, 2], [-23, -18], [-17, -38]), { ...skin, line: 2.8, shadeY: -3 });

// open at the knee, where the thigh lies over it
const side = touches([-16, 5, 5.2], [-14, 24, 5.2], [-6, 40, 5.2], [-4, 50, 5.2], [6, 56, 5.2], [15.4, 50, 5.2], [15.4, 36, 5.2], [12, 20, 5.2], [8, 2, 5.2]);
const calf = blob(...side.map(([x, y]) => [x, y] as const), [-4, -6]);
export const shin = [
  fill(brush([-17, 0, 0.6], ...side, [8, -3, 0.6]), ink),
  fill(calf, base) + clip(calf, crescent(calf, -4, -2, shade)),
  crease([-9, 27, 0.8], [0, 31, 2.4], [9, 26, 0.8]),
].join('');
