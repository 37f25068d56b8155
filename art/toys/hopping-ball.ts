/** The hopping ball: round and striped, with a bar on a short neck, an end for each hand. In the units of its clips. */

import { cut } from '../workshop/artboard.ts';
import { blob, brush, line, oval, points } from '../workshop/curve.ts';
import { corner } from '../workshop/matrix.ts';
import { clip, crescent, fill, form, group, stroke } from '../workshop/paint.ts';
import { clothIn, tones } from '../workshop/palette.ts';
import type { Pictures } from '../workshop/picture.ts';

const { coral, sun } = tones;
const round = oval(0.2, -10, 115, 116);
/**
 * side is -1 or 1 and multiplies each x, so one table gives both stripes. The outer edge at 121
 * and the ends at y -130 and 130 lie beyond the ball, whose outline stops at about x 115, y -126
 * and y 106.
 */
const stripe = (side: number) =>
  fill(blob([side * 62, -130, 'c'], [side * 92, -1], [side * 62, 130, 'c'], [side * 88, 130, 'c'], [side * 121, -1], [side * 88, -130, 'c']), coral.base);
const lights = clip(round, crescent(round, -10, -12, '#7A2F1E', 0.2)) + fill(oval(-58, -72, 24, 15, -38), '#fff', 'opacity=".75"');
export const ball = form(round, { ...clothIn('sun'), line: 3.4, shadeX: -10, shadeY: -12, shade: sun.shade, inner: stripe(-1) + stripe(1) + lights });

/**
 * low moves the whole bar down. The base colour is drawn with -2, so at the middle 4.2 of the
 * shade shows below it and 0.2 above: half of 19.4 is 9.7, against 7.5 shifted up by 2.
 */
const bar = (colour: string, width: number, low = 0) => stroke(line([-49, -20 + low], [0, -31 + low], [49, -20 + low]), colour, width);
const neck = points([-13, -30, 'c'], [13, -30, 'c'], [15, 8], [30, 36, 'c'], [0, 43], [-30, 36, 'c'], [-15, 8]);
/**
 * Painted from back to front: the neck, then three bars from wide to narrow, so that each leaves a
 * rim of the one before, then the gleam.
 */
const handle = [
  form(blob(...neck), { ...clothIn('coral'), line: 3.2 }),
  bar(coral.ink, 26) + bar(coral.shade, 19.4) + bar(coral.base, 15, -2),
  fill(brush([-50, -26, 1], [-20, -35, 3.6], [8, -36.4, 1]), '#fff', 'opacity=".5"'),
].join('');
/** both, as they stand together */
export const hoppingBall = ball + group('translate(6.6 -138.1)', handle);

/**
 * These corners are fixed numbers, not worked out by fitted, so a drawing that grows or moves
 * needs new ones or it runs out of its picture.
 */
export const pictures: Pictures = {
  _hoppingBallBody: cut('_hoppingBallBody', ball, corner({ x: -127, y: -130.1, scale: 0.696 })),
  _hoppingBallHandle: cut('_hoppingBallHandle', handle, corner({ x: -65.4, y: -47.3, scale: 0.258 })),
  _hoppingBall: cut('_hoppingBall', group('translate(0 29)', hoppingBall), corner({ x: -127.2, y: -155.9, scale: 0.747 })),
};
