/** The mark of the game's house: small and at the right, so that the sky behind it stays sky. */
import { blob, cloud, oval } from '../workshop/curve.ts';
import { title } from '../workshop/lettering.ts';
import { both, fill, form, glow, moved, stroke } from '../workshop/paint.ts';
import { shadows, tones } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { heart } from './button.ts';

/**
 * Spread into both parts of the house, so that walls and roof keep the same outline.
 */
const line = { ink: tones.teal.ink, line: 3.2 };
/**
 * Drawn around 0, 0 for `moved` to place. The roof comes second to cover the upper edge of the
 * walls.
 */
const house =
  form('M-15-4V17Q-15 21-11 21H11Q15 21 15 17V-4Z', { ...line, fill: '#FFF7E2', shade: '#F1DDB6', drop: [0, 0.6] }) +
  form('M0-24L23-3Q24 1 19 1H-19Q-24 1-23-3Z', { ...line, fill: '#FF8C78', shade: '#E8605C', shadeX: 0, shadeY: -4, drop: [0, 0.4] }) +
  moved(0, 9, fill(heart, tones.coral.base), 0.38);
const still = { tilts: [0], lifts: [0], tight: 0 };
/**
 * Both versions differ in the colour of the word alone. At 0.82 the roof's 23 becomes about 19, so
 * the house ends near 196, just before the word at 203.
 */
const mark = (colour: 'cream' | 'sun') => moved(177, 37, house, 0.82) + title([['Playden', 203, 48, 31, colour, still]], { thick: 0.19 });

/**
 * The face is mirrored by `side`, but the -2 of the glint in the eyes is not, so the light falls
 * from the same side in both.
 */
const flower =
  glow(0, 118, 96, 20, shadows.floor, 0.3, 0.6) +
  form(blob(...cloud(0, 0, 118, 118, 7, -0.65, 0.26)), {
    fill: '#FF9C86',
    ink: tones.coral.ink,
    line: 7,
    shade: '#F07A6C',
    shadeX: -9,
    shadeY: -12,
    drop: [0, 1.2],
  }) +
  form(oval(0, 0, 52), { fill: '#FFD766', ink: tones.sun.ink, line: 5, shade: '#F5B23C', shadeX: -5, shadeY: -7 }) +
  both(
    side =>
      fill(oval(side * 17, -8, 6, 8.4), '#6B3A12') +
      fill(oval(side * 17 - 2, -11, 2.2, 2.8), '#fff') +
      fill(oval(side * 31, 9, 7.6, 5.4), '#FF8C6E', 'opacity=".7"'),
  ) +
  stroke('M-15 10Q0 30 15 10', '#6B3A12', 6);

/**
 * The flower is drawn around its own middle, and this is where it gets its place.
 */
export const pictures: Pictures = {
  _makersMark: picture('_makersMark', mark('cream')),
  _makersMarkLit: picture('_makersMarkLit', mark('sun')),
  _flowerLogo: picture('_flowerLogo', moved(142, 146, flower)),
};
