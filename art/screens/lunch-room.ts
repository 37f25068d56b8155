/** The corner where everybody eats: behind level 4, and laid for lunch on its card. */

import { letterBlocks } from '../toys/blocks';
import { octopus } from '../toys/octopus';
import { teddy } from '../toys/teddy';
import { blob, oval, roundedBox } from '../workshop/curve';
import { fill, form, glow, linear, moved, stroke } from '../workshop/paint';
import { shadows, toy } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';
import { floorboards, pastels, white, window, wood } from './indoors';
import { bunting } from './party';

/**
 * `art` is drawn around 0, 0 and is not masked, so it has to stay within the paper, 22 to each
 * side and 26 up and down. The pear's stalk, which ends at -24, just fits. The first board is the
 * shadow, 3 lower than the frame.
 */
const framed = (x: number, y: number, turn: number, art: string) =>
  moved(
    x,
    y,
    fill(roundedBox(-28, -29, 56, 64, 7), '#CDB996', 'opacity=".45"') +
      fill(roundedBox(-28, -32, 56, 64, 7), wood) +
      fill(roundedBox(-22, -26, 44, 52, 3), white) +
      art,
    1,
    turn,
  );
const apple =
  fill(blob([0, -10], [10, -13], [16, -2], [10, 14], [0, 12], [-10, 14], [-16, -2], [-10, -13]), '#F7BCB0') + stroke('M0-10Q1-17 5-19', '#C9AE88', 2.6);
const pear = fill(blob([0, -17], [7, -9], [13, 6], [6, 17], [-6, 17], [-13, 6], [-7, -9]), '#CFE3A0') + stroke('M0-16Q1-22 5-24', '#C9AE88', 2.6);

/**
 * Both pictures start from this string. The 14 boards of the panelling are 46 wide and 62 apart,
 * which leaves gaps of 16, and the last runs past the right edge. The white strip at 344 comes
 * after the floorboards, because it hides the joint where they meet the wall at 352.
 */
const room = [
  fill('M0 0H800V480H0Z', linear(0, 0, 0, 330, '#FFF6DC', '#FFEFC9')) + fill('M0 214H800V352H0Z', '#DFF0E8'),
  ...Array.from({ length: 14 }, (_, i) => fill(roundedBox(i * 62 - 20, 232, 46, 100, 8), '#EAF6F0')),
  fill('M0 209H800V218H0Z', white) + floorboards(352, ['#F6E5C8', '#E9CEA3']) + fill('M0 344H800V355H0Z', white),
  bunting([-10, 4], [470, 0], 15, 16, pastels, 0.9),
  window(588, 78, 104, 82, ['#FFD8C9', '#FBC9B8']),
  // the door to the garden at the right edge
  fill('M742 352V86Q742 62 766 62H820V352Z', white) + fill('M752 352V90Q752 72 770 72H820V352Z', '#9ED8D0'),
  fill('M764 190V104Q764 84 784 84H820V190Z', linear(0, 84, 0, 190, '#D4EEF8', '#EAF6EC')) + fill(oval(766, 226, 5), '#FFE08A'),
  framed(372, 86, -2, apple) + framed(442, 80, 2, pear),
  glow(400, 356, 420, 12, shadows.floor, 0.14, 0.6),
].join('');

/**
 * The table spreads this first and then sets its own `line` and `fill`. The order matters, since
 * later keys win.
 */
const plank = toy('#F2D5A8', '#E0BB86', '#9C7145', 1.4);
/**
 * Its keel is at 10, and the shelf lifts it by 11, so it stands just on the board, whose upper
 * edge is 0.
 */
const boat = fill('M-13 2H13L8 10H-8Z', '#FF8F7A') + fill('M1-15L13-1H1Z', '#FFF6E6') + fill('M-2-12V-1H-11Z', '#BFE6DF');
/** little boards that climb down the wall, with one toy each */
const shelves = [moved(0, -11, boat), moved(0, -15, teddy, 0.34), moved(0, -9, octopus, 0.28), moved(0, -9, letterBlocks, 0.27)]
  .map((thing, i) => moved(38 + i * 36, 130 + i * 28, form(roundedBox(-19, 0, 38, 7, 3), plank) + thing))
  .join('');

/**
 * The top, a lighter field on it, and last the front edge, which starts where the top ends, at
 * 448.
 */
const table =
  form(blob([204, 352, 'c'], [420, 343], [640, 352, 'c'], [704, 448, 'c'], [430, 462], [156, 448, 'c']), {
    ...plank,
    line: 2,
    fill: '#F9E4C1',
    shadeX: 0,
    shadeY: -4,
  }) +
  fill(blob([236, 372, 'c'], [420, 364], [612, 372, 'c'], [648, 428, 'c'], [430, 438], [204, 428, 'c']), '#FDF0D8', 'opacity=".8"') +
  form(blob([154, 448, 'c'], [430, 461], [706, 448, 'c'], [704, 470, 'c'], [430, 484], [156, 470, 'c']), { ...plank, line: 2 });
/**
 * All bowls stand at the same height, so only `x` is asked for. The rim reaches down to 7 and the
 * upper edge of the front sags to 7.4 in the middle, so the front closes up beneath the rim and
 * leaves the food open to view. Give three colours: the type does not check their number.
 */
const bowl = (x: number, [base, shade, ink]: readonly string[], food: string) =>
  moved(
    x,
    396,
    glow(0, 15, 34, 6, shadows.floor, 0.32, 0.65) +
      form(oval(0, -2, 29, 9), toy('#FFF6E6', '#EBDAC0', '#A98F72', 1.7)) +
      fill(oval(0, -1.4, 23, 6), food) +
      form(blob([-29, -1, 'c'], [0, 7.4], [29, -1, 'c'], [20, 15], [0, 18], [-20, 15]), toy(base, shade, ink, 1.7)),
  );
/**
 * Shared by the second bowl and the cup, so that they match.
 */
const blue = ['#A9C8F7', '#7FA6E4', '#3B5E9A'];
/**
 * At 424 it stands exactly between the bowls at 332 and 516. The drink is painted last, over the
 * opening.
 */
const cup =
  form(blob([414, 368, 'c'], [434, 368, 'c'], [432, 397, 'c'], [424, 399], [416, 397, 'c']), toy(blue[0], blue[1], blue[2], 1.6)) +
  fill(oval(424, 368, 9.4, 2.8), '#FFFDF6');

/**
 * The first is the bare room. The second adds the furniture and the meal, with the table before
 * the bowls and the cup that stand on it.
 */
export const pictures: Pictures = {
  _04a: picture('_04a', room, true),
  in04: picture('in04', room + shelves + table + bowl(332, ['#FF8F7A', '#E56A5E', '#9A3340'], '#FFE08A') + bowl(516, blue, '#CFE3A0') + cup, true),
};
