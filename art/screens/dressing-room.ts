/** Where everybody dresses in the morning: behind level 2. Wardrobe, baskets and shoes stand there as pictures of their own. */
import { blob, brush, oval, roundedBox } from '../workshop/curve';
import { blossom } from '../workshop/nature';
import { fill, glow, group, linear } from '../workshop/paint';
import { shadows } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';
import { floorboards, sunlight, white, window, wood, woodShade } from './indoors';
import { bunting } from './party';

/**
 * Wall, panelling, floorboards and skirting follow this height. The grooves, which end at 320, and
 * the seat, which ends at 334, have fixed numbers and must be moved by hand.
 */
const floor = 328;
/**
 * Shared by the hanging clothes, the seat and the things lying on it, and the window, so one
 * change recolours them together.
 */
const [apricot, mint, rose] = ['#FFD9A8', '#BFE6DF', '#FFC9BE'];

/**
 * Odd rows are shifted by half a step, 23, so the flowers stand in a staggered pattern: the second
 * row starts at 19 instead of -4. The last row is at 202, just above the panelling.
 */
const wallpaper = Array.from({ length: 5 }, (_, row) =>
  Array.from({ length: 18 }, (_, i) => blossom(-4 + (i + (row % 2) / 2) * 46, 18 + row * 46, i % 2 ? 1.2 : 1.5, '#F9D9CB')).join(''),
).join('');
/**
 * Painted over the wallpaper. The ledge comes last, to cover the upper edge of the boards.
 */
const panelling =
  fill(`M0 238H800V${floor}H0Z`, '#FFF9F0') +
  Array.from({ length: 21 }, (_, i) => fill(`M${i * 40 - 6} 250h1.6v70h-1.6Z`, '#EEDCC6')).join('') +
  fill('M0 234H800V243H0Z', '#F1DEC8') +
  fill('M0 232H800V237H0Z', white);

/**
 * The three middles are those of the garments below. Hooks start at 150 and the rail, painted
 * after them and the clothes, ends at 154, so it hides their upper ends.
 */
const hooks = [26, 62, 98].map(x => fill(roundedBox(x - 5, 150, 10, 14, 5), woodShade)).join('');
const clothes =
  fill(blob([5, 172, 'c'], [26, 152], [47, 172, 'c'], [51, 178], [26, 183], [1, 178]), apricot) +
  fill(blob([56, 160, 'c'], [68, 160, 'c'], [77, 208, 'c'], [47, 208, 'c']), mint) +
  fill(brush([94, 162, 5], [89, 196, 8], [91, 214, 9]), rose) +
  fill(brush([101, 162, 5], [106, 188, 8], [106, 202, 9]), rose);

/** clothes that are taken off lie on it, its top is at 262 */
const seat =
  fill('M476 262H812V334H476Z', '#F7E9D6') +
  fill('M476 262H812V272H476Z', '#E8D2B4', 'opacity=".8"') +
  [508, 606, 704].map(x => fill(roundedBox(x - 22, 280, 84, 42, 7), '#FFF8EC') + fill(oval(x + 20, 300, 4), woodShade)).join('') +
  fill(roundedBox(466, 250, 350, 15, 7), mint) +
  fill(roundedBox(466, 258, 350, 7, 3), '#A5D6CE') +
  fill(blob([744, 250, 'c'], [736, 228], [762, 214], [790, 220], [796, 250, 'c']), apricot) +
  fill(blob([700, 250, 'c'], [700, 232], [722, 224], [744, 234], [746, 250, 'c']), rose);

/**
 * Ovals go from the largest to the smallest, since each covers the middle of the one before. The
 * first lies 3 lower and shows as the rug's thickness. The rows mix text and numbers, so the plus
 * signs and String only settle the types. The outer two places get one flower at 421, the inner
 * two get a pair at 402 and 440: six in all.
 */
const rug =
  [
    ['#F5D9CE', 424, 246, 44],
    ['#FFEDE4', 421, 246, 44],
    ['#CDEBE4', 421, 218, 37],
    ['#FFF6EC', 421, 190, 31],
  ]
    .map(([colour, y, wide, high]) => fill(oval(500, +y, +wide, +high), String(colour)))
    .join('') + [340, 380, 620, 660].map((x, i) => (i % 3 ? [402, 440] : [421]).map(y => blossom(x, y, 2, '#FFD7CB')).join('')).join('');

/**
 * The order is the depth. The skirting comes after wall and floorboards to cover their seam at
 * 328, the seat then stands in front of it, and the rug lies over the floor and its light.
 */
export const dressingRoom = [
  fill(`M0 0H800V${floor}H0Z`, linear(0, 0, 0, floor, '#FFF3EA', '#FCE6DB')) + group('opacity=".55"', wallpaper) + panelling,
  bunting([-20, 6], [300, 2], 18, 11),
  window(626, 92, 128, 118, [mint, '#AEDCD4']),
  hooks + clothes + fill(roundedBox(6, 144, 112, 10, 5), wood),
  floorboards(floor, ['#F7E7CD', '#EACFA5']),
  fill(`M0 ${floor - 9}H800V${floor + 3}H0Z`, white) + fill(`M0 ${floor + 3}H800V${floor + 7}H0Z`, '#CFAF82', 'opacity=".45"'),
  seat + sunlight(610, 336, 150, 130) + glow(640, 340, 200, 12, shadows.floor, 0.18, 0.6),
  rug,
].join('');

export const pictures: Pictures = { _02jpgcopy: picture('_02jpgcopy', dressingRoom, true) };
