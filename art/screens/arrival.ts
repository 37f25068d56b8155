/** The street before the nursery, where the family's car has just stopped: on the card of level 3. */
import { blob, oval, roundedBox } from '../workshop/curve';
import { bush, greens, petals, tree } from '../workshop/nature';
import { fill, form, glow, linear, moved } from '../workshop/paint';
import { shadows, toy, toyIn } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';
import { heart } from './button';
import { garden, sunny } from './garden';
import { house } from './house';

/**
 * The two bars sit at fixed heights, 352 to 357 and 372 to 377, and are joined before the pales in
 * the street, so the pales hide them wherever they cross.
 */
const rails = (from: number, to: number) => fill(`M${from} 352H${to}V357H${from}ZM${from} 372H${to}V377H${from}Z`, '#EEF0E6');
/**
 * One pale is 12 wide and stands every 20, so 8 of each step stays open. The count is rounded up,
 * which lets the last one pass the end: from -6 to 236 gives 13 pales, the last from 234 to 246,
 * covering the end of the rails at 240.
 */
const pales = (from: number, to: number) =>
  Array.from({ length: Math.ceil((to - from) / 20) }, (_, i) => from + i * 20)
    .map(x => fill(`M${x} 390V342L${x + 6} 334L${x + 12} 342V390Z`, '#FFFDF8') + fill(`M${x + 8.6} 338L${x + 12} 342V390H${x + 8.6}Z`, '#E1E6DA'))
    .join('');
/**
 * The kerb reaches down to 417 although the road starts at 416. The road is painted later and
 * covers that last unit, so no gap can show between them.
 */
const pavement =
  fill('M0 396H800V416H0Z', '#F1E6D6') +
  fill('M0 410H800V417H0Z', '#D8CBB8') +
  Array.from({ length: 13 }, (_, i) => fill(`M${i * 66} 396h1.6v14h-1.6Z`, '#D8CBB8')).join('');
/**
 * Dashes are 62 long with gaps of 50. The first starts at -30 and the last ends at 816, so the
 * line seems to run on past both edges.
 */
const road =
  fill('M0 416H800V480H0Z', linear(0, 416, 0, 480, '#D5DBE3', '#C3CBD6')) +
  Array.from({ length: 8 }, (_, i) => fill(roundedBox(i * 112 - 30, 448, 62, 7, 3.5), '#F4F6F8')).join('');

/**
 * Painted from back to front. The garden leaves out its own small house, because a large one is
 * placed here, and its meadow, whose foreground would lie under the pavement and road. The fence
 * stays open from about 246 to 560 for the house and its step.
 */
const street = [
  garden({ home: false, shade: false, meadow: false, horizon: 300, sky: sunny() }),
  tree(60, 372, 1.9),
  moved(400, 372, house({ name: 'Playden' }), 1.02),
  fill('M338 382H462L476 398H324Z', '#F5E7C6') + fill(roundedBox(330, 374, 140, 11, 4), '#E9D2AC'),
  tree(742, 376, 1.7),
  bush(196, 380, 40, 26, greens.near, petals.pink) + bush(606, 380, 40, 26, greens.near, petals.white),
  rails(-10, 240) + rails(560, 810) + pales(-6, 236) + pales(566, 810),
  pavement + road,
].join('');

/**
 * The dark tone is written twice because ink can't be read inside the declaration that creates it.
 * Change both together, or the glass no longer matches the body.
 */
const [pink, ink] = [toy('#FF9DB4', '#E97898', '#93355A', 2.4), '#93355A'];
const glass = toy('#D6F1FA', '#AFDDF0', ink);
const wheel = (x: number) =>
  form(oval(x, -14, 25), toy('#5E6C8C', '#4A5675', '#36405C', 2)) + fill(oval(x, -14, 14), '#F4F1E8') + moved(x, -14, fill(heart, '#FF9DB4'), 0.4);
/** its wheels stand at 0 */
const car =
  glow(0, 2, 152, 11, shadows.floor, 0.32, 0.65) +
  form(
    blob(
      [-132, -24, 'c'],
      [-134, -50],
      [-118, -64],
      [-78, -70],
      [-50, -106],
      [0, -114],
      [48, -106],
      [76, -72],
      [118, -62],
      [134, -42],
      [132, -22, 'c'],
      [100, -14],
      [-100, -14],
    ),
    { ...pink, shadeX: -5, shadeY: -8, inner: fill('M-140-46H140V-40H-140Z', '#FFC7D4') },
  ) +
  form(blob([6, -100, 'c'], [42, -96], [64, -70, 'c'], [6, -70, 'c']), glass) +
  form(blob([-8, -100, 'c'], [-44, -94], [-64, -70, 'c'], [-8, -70, 'c']), glass) +
  fill('M-1-68H1V-20H-1Z', '#C95F83') +
  fill(roundedBox(10, -58, 16, 5, 2.5), '#FFF3DC') +
  form(oval(122, -48, 8, 9), toyIn('sun', 1.6)) +
  wheel(-82) +
  wheel(84);

/**
 * At scale 0.92 the body reaches about 123 to either side of 60, so its rear lies beyond the left
 * edge and only the front part is seen.
 */
export const pictures: Pictures = { in03: picture('in03', street + moved(60, 446, car, 0.92), true) };
