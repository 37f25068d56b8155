/** The little ball of the pop-up toy: a band round it shows how it turns. */
import { brush, oval } from '../workshop/curve.ts';
import { fill, moved } from '../workshop/paint.ts';
import { tones } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

const { coral, sun } = tones;
/** radius 12, outline included */
const drawn =
  fill(oval(0, 0, 12), coral.ink) +
  fill(oval(-0.2, -0.3, 10.8), coral.base) +
  fill(brush([-10.3, 2, 1], [-3, -3.4, 4.4], [4, -4.6, 4.4], [10.3, -2, 1]), sun.light) +
  fill(brush([-7, 8, 0.4], [1, 9.6, 2.4], [9.6, 4, 0.4]), coral.shade) +
  fill(oval(-4, -6.6, 2.8, 1.7, -24), '#fff', 'opacity=".85"');

export const ball = (x: number, y: number, radius: number, turn = 0) => moved(x, y, drawn, radius / 12, turn);
export const pictures: Pictures = { _ball: picture('_ball', ball(98.5, 98.5, 97.5)) };
