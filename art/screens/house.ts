/** The nursery itself: 400 wide, its doorstep at 0, 0. No outlines, since it belongs to the world behind. */

import { oval, roundedBox } from '../workshop/curve.ts';
import { title, titleWidth } from '../workshop/lettering.ts';
import { blossom } from '../workshop/nature.ts';
import { clip, crescent, fill, glow, group, linear } from '../workshop/paint.ts';
import { heart } from './button.ts';

/**
 * These colours are shared by the helpers below, so changing one shows in several places: `side`
 * shades both the walls and the window surrounds, and `frame` also backs the letters of the sign.
 */
const [wall, side, roof, tile, eaves, frame, wood] = ['#FFF8E8', '#F3E6CC', '#FFB9A5', '#F7A492', '#E98F80', '#FFFFFF', '#D9B48C'];
export interface Light {
  /** what the panes show, from above to below */
  glass: readonly [string, string];
}
const day: Light = { glass: ['#CDEBF6', '#A9D9EE'] };
export const evening: Light = { glass: ['#FFF3BE', '#FFD970'] };

/**
 * `x` is the middle of the glass and `y` its upper edge. The pieces lie back to front: shade,
 * frame, glass, glint, bars, sill, blossoms. For the left window, -112, -112, 62, 58, the glass
 * spans -143 to -81 and ends at -54, and the sill begins 4 lower, at -50.
 */
function paned(x: number, y: number, wide: number, high: number, { glass }: Light) {
  const left = x - wide / 2;
  return (
    fill(roundedBox(left - 5, y - 5, wide + 10, high + 10, 9), side) +
    fill(roundedBox(left - 5, y - 6, wide + 10, high + 9, 9), frame) +
    fill(roundedBox(left, y, wide, high, 5), linear(0, y, 0, y + high, ...glass)) +
    fill(`M${left + 4} ${y + high}L${x} ${y}H${left + wide * 0.74}L${left + wide * 0.26} ${y + high}Z`, '#fff', 'opacity=".35"') +
    fill(`M${x - 2} ${y}H${x + 2}V${y + high}H${x - 2}ZM${left} ${y + high * 0.45}h${wide}v4h${-wide}Z`, frame) +
    fill(roundedBox(left - 8, y + high + 4, wide + 16, 11, 4), wood) +
    [-0.36, -0.12, 0.12, 0.36].map((at, i) => blossom(x + at * wide, y + high + 1, 2.1, i % 2 ? '#FFB3C0' : '#FFFFFF')).join('')
  );
}

/**
 * Used as a shape and again as a mask, so the shading of the walls ends where the walls do.
 */
const front = 'M-176 0L-176-158L0-268L176-158L176 0Z';
const gable = 'M-214-150Q-222-158-212-166L-14-292Q0-301 14-292L212-166Q222-158 214-150Q208-140 196-144L0-262L-196-144Q-208-140-214-150Z';
/**
 * Each step goes 14 outwards and 9 down, which is the slope of the roof, and 32 degrees is about
 * the angle of that slope. The last pair sits at ±204, -153. Whatever sticks out is cut off by
 * `clip(gable, …)`.
 */
const tiles = Array.from({ length: 15 }, (_, i) =>
  [-1, 1].map(way => fill(oval(way * (8 + i * 14), -279 + i * 9, 10, 8, way * 32), tile, 'opacity=".5"')).join(''),
);
/**
 * The word starts at minus half its width, so it is centred on 0. Measure it at the size it is
 * drawn in, 23. The board stays 132 wide whatever the name, so the name has to fit it.
 */
const sign = (name: string) =>
  group(
    'translate(0 -149)',
    fill(roundedBox(-66, -14, 132, 28, 12), wood) + fill(roundedBox(-62, -12, 124, 22, 10), frame),
    title([[name, -titleWidth(name, 23, 0) / 2, 7.4, 23, 'coral', { tilts: [0], lifts: [0], tight: 0 }]], { rim: frame, deep: frame, thick: 0.05 }),
  );

/**
 * The list is painted in order, so the chimney comes before the roof that covers its foot, and the
 * door after its frame. `light` reaches the round window and both square ones. Without a name, the
 * empty string adds nothing.
 */
export function house({ light = day, name = '' } = {}) {
  const door = 'M-35 0V-90Q-35-118 0-118T35-90V0Z';
  return [
    glow(0, 4, 240, 22, '#4E7F55', 0.3, 0.6),
    fill('M124-242H156V-180L124-200Z', side) + fill(roundedBox(119, -250, 42, 14, 5), eaves),
    fill(front, linear(0, -260, 0, 0, wall, wall, side)),
    clip(
      front,
      fill('M-200-40H200V10H-200Z', side) + crescent(front, -10, 0, side) + fill('M-200-150L0-276L200-150V-132L0-256L-200-132Z', side, 'opacity=".8"'),
    ),
    fill(gable, eaves, 'transform="translate(0 6)"') + fill(gable, roof) + clip(gable, tiles.join('')),
    fill(oval(0, -197, 26), frame) + fill(oval(0, -197, 20), linear(0, -217, 0, -177, ...light.glass)) + fill('M-2-217H2V-177H-2ZM-20-199H20V-195H-20Z', frame),
    paned(-112, -112, 62, 58, light) + paned(112, -112, 62, 58, light),
    fill('M-44 0V-92Q-44-128 0-128T44-92V0Z', frame) + fill(door, '#6CCCC2') + fill('M0 0V-118Q35-118 35-90V0Z', '#4DB3AC', 'opacity=".55"'),
    group('translate(0 -81) scale(.84)', fill(heart, '#FFF6E0')) + fill(oval(24, -48, 4), '#FFE08A'),
    fill(roundedBox(-58, -9, 116, 12, 4), side) + fill(roundedBox(-70, -1, 140, 12, 4), wood, 'opacity=".55"'),
    name ? sign(name) : '',
  ].join('');
}
