/** A sitting teddy with a bow, 86 tall, his middle at 0, 0. */
import { blob, brush, oval } from '../workshop/curve';
import { fill, form, glow } from '../workshop/paint';
import { shadows, toy, toyIn } from '../workshop/palette';

const fur = toy('#D9A066', '#BC8149', '#6F4423', 2);
const [pale, dark] = ['#F3D2A4', '#4A2A1A'];
const bow = toyIn('coral', 1.4);
/**
 * Draws the left one, then the right. The callers multiply x and the turn by side, which mirrors a
 * part without a transform.
 */
const both = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);

/**
 * Painted from back to front: the body covers the inner ends of the limbs, the head covers the
 * lower part of the ears, and the bow comes last, over both head and body. The gleams in the eyes
 * are shifted by -0.9 without side, so both sit to the left.
 */
export const teddy =
  glow(0, 42, 34, 6, shadows.floor, 0.35, 0.6) +
  both(side => form(oval(side * 20, 34, 11, 8.5, side * -18), fur)) +
  both(side => form(oval(side * 24, 12, 7.5, 12, side * -34), fur)) +
  form(oval(0, 20, 21, 20), { ...fur, inner: fill(oval(0, 22, 12.5, 12.5), pale) }) +
  both(side => form(oval(side * 19, -33, 9), { ...fur, inner: fill(oval(side * 19, -33, 4.6), pale) })) +
  form(blob([0, -38], [20, -31], [27, -14], [19, 2], [0, 7], [-19, 2], [-27, -14], [-20, -31]), fur) +
  fill(oval(0, -7, 11, 8.6), pale) +
  fill(oval(0, -11, 4.4, 3.2), dark) +
  fill(brush([-5, -4, 0.8], [0, -1.6, 2], [5, -4, 0.8]), dark) +
  both(side => fill(oval(side * 11, -16, 3), dark) + fill(oval(side * 11 - 0.9, -17.2, 1.1), '#fff')) +
  both(side => form(blob([0, 6, 'c'], [side * 9, 1], [side * 14, 5], [side * 13, 13], [0, 8, 'c']), bow)) +
  form(oval(0, 7.4, 3.6), bow);
