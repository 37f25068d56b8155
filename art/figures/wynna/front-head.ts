/** Wynna's head from the front, with hair and ears, but without eyes, brows and mouth. */
import { blob, symmetric } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, fill, form, moved } from '../../workshop/paint.ts';
import { hairs } from '../../workshop/palette.ts';
import { shade, wynna } from './look.ts';

/**
 * Half an outline, from the top middle down the right side to the bottom middle, so both ends have
 * x at 0. Changing it also changes the dress and the shadow on her neck, which are drawn from the
 * same outline.
 */
export const chin = symmetric([
  [0, -164],
  [50, -156],
  [80, -122],
  [87, -82],
  [95, -44],
  [85, -12],
  [52, 13],
  [0, 22],
]);
// biome-ignore format: over the head, then the fringe from right to left
const cap = blob([-85, -44, 'c'], [-98, -66], [-99, -100], [-70, -154], [0, -179], [70, -154], [99, -100], [98, -66],
  [85, -44, 'c'], [88, -68], [77, -97, 'c'], [62, -104], [50, -120], [42, -140, 'c'], [28, -120], [2, -109], [-15, -109, 'c'], [-12, -113], [-8, -119, 'c'],
  [-30, -105], [-55, -102], [-65, -104, 'c'], [-61, -107], [-58, -112, 'c'], [-79, -95], [-88, -68]);
/**
 * Painted first of all; its lower edge at -30 lies well above the chin at 22, so the face covers
 * it.
 */
const behind = symmetric([
  [0, -178],
  [56, -169],
  [90, -132],
  [99, -84],
  [97, -50],
  [82, -34],
  [0, -30],
]);

const { strand, darkStrand, shine } = wynna;
const locks = [
  shine([-82, -116, 1], [-58, -148, 8], [-14, -164, 9], [26, -164, 1]),
  darkStrand([42, -140, 1.2], [44, -158, 3], [34, -172, 0.8]),
  strand([32, -144, 0.8], [4, -130, 3], [-8, -121, 1]),
  strand([22, -151, 0.8], [-24, -137, 3], [-58, -114, 1]),
  strand([54, -146, 0.8], [74, -122, 3], [85, -88, 0.8]),
  shine([56, -158, 1], [74, -142, 4], [84, -122, 1]),
];
/**
 * Painted from back to front: curls and ears come before the face, which covers their inner edges.
 * The cap is laid down once as a shadow, 6 lower and held within the face, then again as hair, so
 * only a rim of shadow shows under the fringe.
 */
const parts = [
  form(behind, { fill: hairs.copper.shade, ink: hairs.copper.ink, line: 2.8 }),
  wynna.curl(-91, -147, -1) + wynna.curl(91, -147, 1),
  wynna.ear(-94, -48, -1) + wynna.ear(94, -48, 1),
  wynna.face(chin, 63, -12),
  clip(chin, fill(cap, shade, 'transform="translate(1 6)" opacity=".75"')),
  wynna.freckles(-61, -17) + wynna.freckles(61, -17),
  wynna.nose(0, -24),
  form(cap, { ...wynna.hair, shadeOpacity: 0.9, inner: locks.join('') }),
  daisy(-64, -146, 15, 10),
];
/**
 * Only the drawing is raised by 0.8; the exported outline keeps its own height.
 */
export const head = moved(0, -0.8, parts.join(''));
