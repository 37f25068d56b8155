/** The same toy from the front, as the ball game shows it: the ball shoots straight up between the two rods of its handle. In the launcher's units. */
import { ball } from '../toys/ball.ts';
import { cut } from '../workshop/artboard.ts';
import { blob, brush, oval, roundedBox } from '../workshop/curve.ts';
import { corner, type Matrix, multiply, place } from '../workshop/matrix.ts';
import { clip, fill, form, glow, moved } from '../workshop/paint.ts';
import { type Tone, tones, toyIn } from '../workshop/palette.ts';
import type { Pictures } from '../workshop/picture.ts';
import { glass, heap, outside, shell } from './pop-toy.ts';

/**
 * Draws the launcher around one vertical axis and cuts it into separate pictures, so that a ball
 * can pass between its layers. From back to front these are shadow, back of the rim, ball, handle,
 * body and front of the rim. The same strings also join into one complete toy for the contact
 * sheet, with a ball lying in the glass. The matrices beside the cuts tie each picture to its
 * place in the launcher's units.
 */
const middle = 60.8;
/**
 * What a caller passes in more is spread last and wins over the shared shading, as when the rods
 * set shadeY to 0.
 */
const toy = (tone: Tone, more = {}) => toyIn(tone, 1.9, { shadeX: -3, shadeY: -3, drop: [0.2, 0.5], ...more });

const rods = [-27, 27].map(side => form(roundedBox(middle + side - 2.6, 16, 5.2, 74, 2), toy('white', { shadeX: -2, shadeY: 0 }))).join('');
/**
 * The bar is painted after the rods and hides their tops: it spans y 12 to 26.5, and they begin at
 * 16.
 */
const handle =
  rods +
  form(roundedBox(middle - 30.5, 12, 61, 14.5, 7.2), toy('coral')) +
  [-25, 25]
    .map(
      side => fill(roundedBox(middle + side - 5, 12, 10, 14.5, 2.4), tones.sun.base) + fill(roundedBox(middle + side - 5, 22.6, 10, 3.9, 1.9), tones.sun.shade),
    )
    .join('') +
  fill(roundedBox(middle - 15, 14.4, 24, 2.6, 1.3), '#fff', 'opacity=".55"');

const mouth = oval(middle, 66.2, 14.8, 7);
const rear = form(mouth, toy('sun', { shade: undefined, fill: tones.sun.light })) + fill(oval(middle, 66.6, 11.2, 4.6), tones[shell].ink);
/**
 * Just the near half of the ring: the clip drops what lies above y 66, and the hole drops the dark
 * inside. A ball painted between rear and front thus seems to come out of the mouth.
 */
const front = outside(oval(middle, 66, 11.2, 4.4), clip('M0 66H120V90H0Z', form(mouth, toy('sun', { shade: undefined }))));

const globe = [middle, 133, 31] as const;
/**
 * The housing has a hole where the globe is, so a ball painted earlier shows through the glass.
 * The glass is drawn with radius 70 and scaled by 31 / 70 to fit that hole, which thins its fixed
 * line widths too: 4.4 becomes about 1.95, close to the 1.9 of the other outlines.
 */
function body() {
  const housing = blob(
    [middle - 14, 72, 'c'],
    [middle, 76],
    [middle + 14, 72, 'c'],
    [middle + 17, 86],
    [middle + 34, 98],
    [middle + 40, 130],
    [middle + 36, 172, 'c'],
    [middle - 36, 172, 'c'],
    [middle - 40, 130],
    [middle - 34, 98],
    [middle - 17, 86],
  );
  const collar = blob([middle - 16.6, 67, 'c'], [middle, 74.6], [middle + 16.6, 67, 'c'], [middle + 16.6, 76], [middle, 82.6], [middle - 16.6, 76]);
  const foot = blob(
    [middle - 38, 169, 'c'],
    [middle + 38, 169, 'c'],
    [middle + 41.4, 174],
    [middle + 39, 187, 'c'],
    [middle - 39, 187, 'c'],
    [middle - 41.4, 174],
  );
  return (
    outside(
      oval(...globe),
      form(housing, toy(shell, { inner: fill(brush([middle - 27, 102, 1.4], [middle - 35.6, 128, 3.4], [middle - 33, 158, 1.4]), '#fff', 'opacity=".45"') })),
    ) +
    moved(
      middle,
      133,
      glass(
        0,
        0,
        70,
        heap(
          [
            [-46, 30, 'sun'],
            [-20, 52, 'blue'],
            [16, 54, 'coral'],
            [45, 32, 'green'],
          ],
          22,
        ),
      ),
      31 / 70,
    ) +
    form(collar, toy('sun')) +
    form(foot, toy('coral', { inner: fill(roundedBox(middle - 34, 172, 40, 2.6, 1.3), '#fff', 'opacity=".5"') }))
  );
}

/** the places that the launcher gives its pictures */
const at = (x: number, y: number, scale: number): Matrix => corner({ x, y, scale });
const mirroredBody = multiply(place({ x: 13.9, y: 135, sx: 0.564, sy: 0.564, kx: 0, ky: 180 }), at(-164.6, -127.2, 0.569));
/**
 * Both matrices keep ky at kx + 180: 0 and 180 for the body, -9.8 and 170.2 here, where the handle
 * leans as well.
 */
const leaningHandle = multiply(place({ x: 60.5, y: 61, sx: 0.564, sy: 0.564, kx: -9.8, ky: 170.2, rx: 16.6, ry: 76.3 }), at(-56.8, -20.5, 0.499));
const shadow = glow(52.6, 186, 52, 10, '#23473A', 0.5, 0.6);

const launcher = () => shadow + rear + ball(middle, 128, 12.3) + handle + body() + front;
export const pictures: Pictures = {
  _launcherBody: cut('_launcherBody', body(), mirroredBody),
  _launcherRimFront: cut('_launcherRimFront', front, at(44, 57.6, 0.138)),
  _launcherHandle: cut('_launcherHandle', handle, leaningHandle),
  _launcherRimBack: cut('_launcherRimBack', rear, at(43.9, 56.9, 0.154)),
  _launcherShadow: cut('_launcherShadow', shadow, at(0.1, 176.1, 0.232)),
};
/**
 * At four times the size, 480 by 800 shows 120 by 200 launcher units.
 */
export const views = { launcher: { width: 480, height: 800, art: `<g transform="scale(4)">${launcher()}</g>` } };
