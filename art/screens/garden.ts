/** The country round the nursery: hills, a row of far trees, a lawn, and the house at the end of its path. */
import { blob, type Point, points } from '../workshop/curve.ts';
import { blossom, bush, greens, petals, puff, tree, tuft } from '../workshop/nature.ts';
import { clip, fill, glow, linear, moved, stroke } from '../workshop/paint.ts';
import { house, type Light } from './house.ts';

const [gravel, gravelFar, gravelEdge] = ['#FAF0D8', '#F1DFB8', '#DFCFA6'];
const bows = ['#FFC0B4', '#FFE2A0', '#CDEEBE', '#B9DEF8', '#DCC8F8'];
const rainbow = (y: number) =>
  bows.map((colour, i) => stroke(`M${40 + i * 15} ${y}A${330 - i * 15} ${300 - i * 15} 0 0 1 ${700 - i * 15} ${y}`, colour, 15.6, 'opacity=".62"')).join('');
/** the first and the last height lie beyond the edges */
const hill = (colour: string, heights: readonly number[]) => {
  const crest = heights.slice(1, -1).map((y, i): Point => [90 + i * 126, y]);
  return fill(blob([-20, heights[0], 'c'], ...crest, [820, heights.at(-1)!, 'c'], [820, 420, 'c'], [-20, 420, 'c']), colour);
};

export interface Sky {
  /** from the zenith to the horizon */
  colours?: readonly [string, string, string];
  clouds?: number;
  /** behind the hills */
  inner?: string;
}
interface Garden {
  /** where the lawn begins */
  horizon?: number;
  sky?: Sky;
  /** the house on its hill with the path to it */
  home?: boolean;
  /** in its windows */
  light?: Light;
  /** a large tree at the left edge */
  shade?: boolean;
  /** tufts and flowers on the lawn, high grass at the lower edge */
  meadow?: boolean;
}
const tufts = points([60, 372], [176, 346], [232, 388], [430, 330], [560, 316], [480, 372], [744, 330], [768, 372]);
const flowers = points([36, 398], [206, 330], [398, 318], [82, 428], [520, 336], [780, 346], [236, 434], [754, 300]);
const colours = [petals.white, petals.pink, petals.yellow];
const strewn = () =>
  tufts.map(([x, y], i) => tuft(x, y, 0.4 + (y - 280) / 190, i % 2 ? '#8FCB74' : '#D2EEAE')).join('') +
  flowers.map(([x, y], i) => blossom(x, y, 0.7 + (y - 280) / 150, colours[i % 3])).join('');
/** the high grass in front */
const brink = () =>
  fill(blob([-20, 466, 'c'], [110, 456], [280, 470], [460, 474], [640, 470], [820, 456, 'c'], [820, 500, 'c'], [-20, 500, 'c']), greens.near[0]) +
  Array.from({ length: 62 }, (_, i) => tuft(i * 13.2 - 4 + ((i * 7) % 5), 484, 1.7 + ((i * 13) % 8) / 10, i % 2 ? '#8FCB74' : '#7DBE68')).join('') +
  blossom(26, 458, 2.5, petals.white) +
  blossom(54, 468, 1.9, petals.pink) +
  blossom(250, 470, 1.9, petals.yellow);

export function garden({ horizon: y = 292, sky = {}, home = true, light, shade = true, meadow = true }: Garden = {}) {
  const { colours: air = ['#AEE0F8', '#D3EFF8', '#F6FBEC'], clouds = 1, inner = '' } = sky;
  const lawn = blob([-20, y + 22, 'c'], [110, y + 6], [300, y + 14], [500, y - 2], [690, y - 28], [820, y - 22, 'c'], [820, 500, 'c'], [-20, 500, 'c']);
  const path = blob(
    ...points([716, y - 24, 'c'], [744, y - 24, 'c'], [752, y + 6], [700, y + 32], [660, y + 60], [690, y + 110], [700, 500, 'c'], [410, 500, 'c']),
    ...points([452, y + 130], [560, y + 72], [600, y + 40], [690, y + 12]),
  );
  const distant = Array.from({ length: 11 }, (_, i) =>
    tree(14 + i * 58, y + 14 - Math.max(0, i - 7) * 8, 0.42 + 0.11 * Math.sin(i * 2.3), greens.distant, 'pale'),
  );
  return [
    fill('M0 0H800V480H0Z', linear(0, 0, 0, y + 10, ...air)) + inner,
    clouds
      ? puff(236, 62, 0.9, clouds) +
        puff(452, 40, 0.7, 0.9 * clouds) +
        puff(598, 92, 1.05, clouds) +
        puff(60, 150, 0.62, 0.85 * clouds) +
        puff(746, 160, 0.6, 0.8 * clouds)
      : '',
    hill(
      '#CFE9E0',
      [-40, -66, -44, -74, -50, -62, -90, -70].map(up => y + up),
    ),
    hill(
      '#C3E6CC',
      [-18, -40, -20, -34, -26, -46, -66, -44].map(up => y + up),
    ),
    ...distant,
    fill(lawn, linear(0, y - 20, 0, 480, '#D2EEAE', '#BCE494', '#A2D67E')),
    clip(
      lawn,
      glow(250, y + 66, 260, 40, '#EAF8BE', 0.8, 0.6) + glow(640, y + 20, 130, 22, '#EAF8BE', 0.7, 0.6) + glow(120, 440, 190, 40, '#EAF8BE', 0.45, 0.6),
    ),
    home
      ? fill(path, gravelEdge, 'transform="translate(0 2.6)"') +
        fill(path, linear(0, y, 0, 480, gravel, gravelFar)) +
        tree(668, y - 14, 0.8) +
        moved(732, y - 20, house({ light }), 0.33) +
        tree(806, y - 6, 1.05) +
        bush(676, y - 8, 22, 14, greens.near, petals.pink)
      : tree(776, y + 6, 1.5) + bush(706, y + 6, 36, 24, greens.far, '#FFE39A'),
    shade ? tree(14, y + 44, 1.75) + bush(96, y + 48, 40, 26, greens.near, petals.white) : '',
    meadow ? strewn() + brink() : '',
  ].join('');
}
/** the sun at the upper left, and for feasts a rainbow */
export const sunny = (bow?: number): Sky => ({ inner: glow(120, 46, 300, 210, '#FFF7CF', 0.95, 0.28) + (bow ? rainbow(bow) : '') });
