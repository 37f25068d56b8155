/** Small things that everybody shares: the shadow on the floor, a tear, a heart. */
import { blob, brush, oval } from '../workshop/curve.ts';
import { fill, form, linear, radial } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

/**
 * Drawn for a circle of radius 1; the group in _shadow stretches it with the oval to 178 by 41,
 * which gives a flat shadow from x 1 to 357 and y 0.5 to 82.5.
 */
const soft = radial(0, 0, 1, [0, '#1F2E3A', 0.36], [0.55, '#1F2E3A', 0.27], [0.82, '#1F2E3A', 0.1], [1, '#1F2E3A', 0]);
const tear = blob([16, 66], [44, 30], [104, 15], [160, 26], [186, 62], [164, 98], [104, 112], [44, 100]);
/**
 * The two corners are the notch at the top and the tip below, both at x 73. The other points
 * mirror each other about that line, as 88 and 58 do, so move them in pairs.
 */
const heart = blob([73, 36, 'c'], [88, 12], [116, 8], [138, 32], [130, 70], [102, 104], [73, 128, 'c'], [44, 104], [16, 70], [8, 32], [30, 8], [58, 12]);

/**
 * These go straight to picture without cut, so their coordinates are already the picture's own
 * pixels.
 */
export const pictures: Pictures = {
  _shadow: picture('_shadow', `<g transform="translate(179 41.5) scale(178 41)">${fill(oval(0, 0, 1), soft)}</g>`),
  _drop: picture(
    '_drop',
    form(tear, { fill: linear(0, 14, 0, 112, '#E4F8FF', '#8AD3F5'), ink: '#4C9CCB', line: 7, shade: '#5DB7E6', shadeX: -8, shadeY: -12, drop: [0.2, 0.6] }) +
      fill(oval(70, 46, 22, 10, -16), '#fff', 'opacity=".95"') +
      fill(brush([84, 96, 2], [124, 96, 8], [158, 78, 2]), '#fff', 'opacity=".6"'),
  ),
  _heart: picture(
    '_heart',
    form(heart, { fill: '#FF7486', ink: '#B23350', line: 4.6, shade: '#E9506B', shadeX: -9, shadeY: -11, drop: [0.2, 0.5] }) +
      fill(oval(38, 38, 13, 18, 32), '#fff', 'opacity=".72"') +
      fill(oval(28, 64, 4, 6, 20), '#fff', 'opacity=".5"'),
  ),
};
