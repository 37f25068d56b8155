/** What is said and what is wished for. Shown mirrored, upside down and stretched, so the pale rim runs all round. */
import { blob, cloud, oval } from '../workshop/curve.ts';
import { clip, fill, stroke } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

const [ink, pale] = ['#5E7FA3', '#E3EEF8'];
/** all outlines first, so that parts that touch become one shape */
function bubble(line: number, rim: number, ...shapes: string[]) {
  return (
    shapes.map(shape => stroke(shape, ink, line * 2)).join('') +
    shapes.map(shape => fill(shape, '#FFFFFF') + clip(shape, stroke(shape, pale, rim * 2))).join('')
  );
}

/** full at the corners and low in its foot, since lines of words fill it almost to the rim */
const speech =
  'M304 6C528 6 602 40 602 133C602 226 528 260 304 260C262 260 226 259 196 257C152 276 106 290 50 294C74 278 90 260 97 241C34 224 7 188 7 133C7 40 80 6 304 6Z';

export const pictures: Pictures = {
  _speechBubble: picture('_speechBubble', bubble(4.6, 9, speech)),
  _thoughtBubble: picture(
    '_thoughtBubble',
    bubble(3.4, 4.4, oval(254, 201, 9.5, 8.4), oval(233, 182, 15, 12.6), blob(...cloud(136, 87, 121, 77, 9, 0.2, 0.085))),
  ),
};
