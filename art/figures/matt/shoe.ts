/** Matt's shoes and socks, about the ankle. */
import { blob, brush, oval } from '../../workshop/curve';
import { fill, form } from '../../workshop/paint';
import { clothIn } from '../../workshop/palette';
import { line } from './look';
import { star } from './side-body';

/**
 * Builds a shoe from the side, a sock and a sole as strings of markup, once, when the module
 * loads. The shoe puts a cotton cuff behind the coral upper, which carries rubber, strap and
 * highlight as its inner drawing. All are drawn about 0, 0, so whoever places them has only to put
 * that point on the ankle.
 */
const coral = clothIn('coral', { line });
const cotton = clothIn('white', { line: 3 });
const upper = blob([-13, -6, 'c'], [0, -3], [12, -6, 'c'], [22, 1], [34, 4], [39, 13], [34, 20], [10, 21], [-12, 20], [-17, 10]);
/**
 * It runs from -20 to 42, past the upper's -17 to 39, so the band has no visible ends.
 */
const rubber = fill(brush([-20, 18.4, 5], [10, 19.6, 5.6], [42, 17, 5]), '#FFFDF8');
const strap = fill(brush([7, -8, 5], [15, 4, 5.6], [14, 20, 5]), '#FFD766');

/** from the side, toes to the right */
export const shoe =
  form(blob([-12, -12], [0, -15], [11, -12], [12, 4], [-12, 4]), cotton) +
  form(upper, { ...coral, inner: rubber + strap + fill(oval(29, 8, 4.6, 2.2, 24), '#fff', 'opacity=".6"') });
const foot = blob([-12, -14, 'c'], [0, -11], [12, -14, 'c'], [14, -3], [30, 0], [38, 9], [33, 18], [10, 19], [-10, 18], [-15, 8]);
/**
 * The middle hangs 3 lower than the ends: rib(-9) runs from -10 down to -7 and back.
 */
const rib = (y: number) => fill(brush([-16, y - 1, 2.6], [0, y + 2, 3], [17, y - 1, 2.6]), '#FFC93F');
export const sock = form(foot, { ...cotton, inner: rib(-9) + fill(brush([28, -4, 2], [25, 9, 9], [30, 24, 2]), '#FFE486') });
/** its sole towards us, toes up */
export const sole =
  form(blob([0, 13], [-12, 6], [-13, -8], [-15, -24], [-9, -37], [2, -40], [13, -35], [16, -22], [12, -8], [12, 6]), {
    ...coral,
    shade: undefined,
    inner: fill(blob([0, 8.4], [-8, 3], [-8.6, -9], [-10.4, -24], [-5.6, -33], [2, -35], [9, -31.4], [11.4, -21], [7.8, -8], [7.6, 3]), '#FFF0CF'),
  }) + star(0.4, -21, 6.4);
