/** The ball game seen from near: a framed window, and in it the same park without its gate. */
import { roundedBox } from '../workshop/curve';
import { daisy } from '../workshop/daisy';
import { fill, glow, linear, moved, stroke } from '../workshop/paint';
import { tones } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';
import { scenery } from './garden';

const { teal } = tones;
const frame =
  fill(roundedBox(1, 1, 633, 434, 46), teal.ink) +
  fill(roundedBox(3.4, 3.4, 628.2, 427, 44), teal.shade) +
  fill(roundedBox(3.4, 3.4, 628.2, 422, 44), linear(0, 0, 0, 430, '#5AD6CB', teal.base, teal.base)) +
  stroke(roundedBox(8.4, 8.4, 618, 412, 39), teal.light, 2.2, 'opacity=".8"') +
  fill(roundedBox(19, 14, 597, 406, 31), teal.ink) +
  fill(roundedBox(21, 16, 593, 402, 30), '#FFFDF4') +
  [
    [22, 24, 10.5, 10],
    [43, 11, 7, 40],
    [621, 366, 10.4, 30],
    [623, 388, 7.5, 0],
  ]
    .map(([x, y, radius, turn]) => daisy(x, y, radius, turn))
    .join('');

const near = moved(-30, -70, scenery(), 1.45) + glow(560, 470, 420, 90, '#E6F7B4', 0.5, 0.6);

export const pictures: Pictures = { Bitmap37: picture('Bitmap37', frame), Bitmap9: picture('Bitmap9', near, true) };
