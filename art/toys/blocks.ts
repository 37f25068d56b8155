/** Three letter blocks in a heap, 66 wide, their middle at 0, 0. */
import { roundedBox } from '../workshop/curve.ts';
import { label } from '../workshop/lettering.ts';
import { fill, form, glow, group } from '../workshop/paint.ts';
import { type Sweet, shadows, sweets, toy } from '../workshop/palette.ts';

/**
 * x and y are the top left corner of a 31 unit square; the pale face sits 4.5 in from each side,
 * as 4.5 + 22 + 4.5 = 31.
 */
function block(x: number, y: number, colour: Sweet, letter: string) {
  const { base, shade, ink } = sweets[colour];
  const face = fill(roundedBox(4.5, 4.5, 22, 22, 3.6), '#FFFDF6', 'opacity=".92"') + label(letter, 15.5, 22.2, 20, shade, { face: 'heavy' });
  return group(`translate(${x} ${y})`, form(roundedBox(0, 0, 31, 31, 5), toy(base, shade, ink)), face);
}
/**
 * The upper block ends at y 0, 2 above the lower pair, and at x -15 to 16 it bridges the gap
 * between them.
 */
export const letterBlocks = glow(0, 33, 42, 6, shadows.floor, 0.35, 0.6) + block(-32, 2, 'coral', 'A') + block(2, 2, 'blue', 'B') + block(-15, -31, 'sun', 'C');
