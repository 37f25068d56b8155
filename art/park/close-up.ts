/** The ball game seen from near: a framed window, and in it the same park without its gate. */
import { daisy } from '../workshop/daisy.ts';
import { fill, glow, group, linear, moved, stroke } from '../workshop/paint.ts';
import { tones } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { scenery } from './garden.ts';

const { teal } = tones;
/** The window so much within its frame, in the units of the stage. All of it is in view, and it leaves the corner to the maker's logo. */
function edge(within: number, round: number) {
  const [left, top, right, bottom, x, y, r] = [45 + within, 3 + within, 747 - within, 477 - within, 628 - within, 66 + within, round];
  return (
    `M${left + r} ${top}H${x - r}Q${x} ${top} ${x} ${top + r}V${y - r}Q${x} ${y} ${x + r} ${y}H${right - r}Q${right} ${y} ${right} ${y + r}` +
    `V${bottom - r}Q${right} ${bottom} ${right - r} ${bottom}H${left + r}Q${left} ${bottom} ${left} ${bottom - r}V${top + r}Q${left} ${top} ${left + r} ${top}Z`
  );
}
const frame = group(
  'scale(.8764) translate(-33.8 6.4)',
  fill(edge(0, 31), teal.ink) +
    fill(edge(2.4, 29), linear(0, 0, 0, 480, '#5AD6CB', teal.base, teal.base)) +
    stroke(edge(6, 27), teal.light, 2.4, 'opacity=".8"') +
    fill(edge(12, 23), teal.ink) +
    fill(edge(14, 22), '#FFFDF4') +
    [
      [64, 22, 12, 10],
      [88, 12, 8, 40],
      [737, 408, 12, 30],
      [739, 433, 8.5, 0],
    ]
      .map(([x, y, radius, turn]) => daisy(x, y, radius, turn))
      .join(''),
);

const near = moved(-30, -70, scenery(), 1.45) + glow(560, 470, 420, 90, '#E6F7B4', 0.5, 0.6);

export const pictures: Pictures = { _closeUpFrame: picture('_closeUpFrame', frame), _closeUpView: picture('_closeUpView', near, true) };
