/** What all rooms of the nursery share: pale wood, white frames, and light that comes in from the left. */
import { blob, roundedBox } from '../workshop/curve.ts';
import { greens, puff, tree } from '../workshop/nature.ts';
import { clip, fill, linear } from '../workshop/paint.ts';

export const [wood, woodShade, white] = ['#EBD2AC', '#DDBE92', '#FFFDF8'];
export const pastels = ['#FFC9BC', '#FFE6A6', '#BCE6DF', '#D9CBF6'];

/** a window on the garden, with curtains if they have colours */
export function window(x: number, y: number, wide: number, high: number, curtains?: readonly [near: string, far: string]) {
  // Here `x` and `y` are the upper left corner. The outline is both the sky's shape and the mask
  // for the view.
  const pane = roundedBox(x, y, wide, high, 8);
  const [middle, half] = [x + wide / 2, wide / 2];
  // Side 1 gives the left curtain and -1 the right one, since `at` subtracts. For a window at 588
  // that is 104 wide, `at(54)` is 586 on the left and 694 on the right.
  const curtain = (side: 1 | -1, colour: string) => {
    const at = (far: number) => middle - side * far;
    // `half - wide * 0.3` is the same as `wide * 0.2`, so the cloth hangs straight down to a third
    // of the height and is then drawn back past the edge of the pane.
    const edge = [[at(half - wide * 0.3), y + high * 0.34] as const, [at(half + 2), y + high * 0.62] as const];
    return fill(
      blob([at(half + 16), y - 16, 'c'], [at(wide * 0.2), y - 16, 'c'], ...edge, [at(half + 6), y + high + 12, 'c'], [at(half + 24), y + high + 12, 'c']),
      colour,
    );
  };
  // It reaches 10 past the pane on both sides and 9 below, so the rounding of the blob stays
  // outside the mask and no sky shows at the edges.
  const meadow = blob(
    [x - 10, y + high * 0.72, 'c'],
    [x + wide * 0.3, y + high * 0.6],
    [x + wide * 0.7, y + high * 0.7],
    [x + wide + 10, y + high * 0.58, 'c'],
    [x + wide + 10, y + high + 9, 'c'],
    [x - 10, y + high + 9, 'c'],
  );
  const glint = `M${x + wide * 0.1} ${y + high}L${middle} ${y}H${x + wide * 0.72}L${x + wide * 0.32} ${y + high}Z`;
  // The bars come after the view they cross, and the curtains with their rail last, since they
  // hang in front of the frame.
  return [
    fill(roundedBox(x - 9, y - 7, wide + 18, high + 18, 13), '#D9C9B0', 'opacity=".5"') + fill(roundedBox(x - 9, y - 9, wide + 18, high + 18, 13), white),
    fill(pane, linear(0, y, 0, y + high, '#BDE6F8', '#EDF8F0')),
    clip(
      pane,
      puff(x + wide * 0.3, y + high * 0.26, 0.42, 0.9) +
        fill(meadow, '#CFEBC0') +
        tree(x + wide * 0.78, y + high * 0.78, high / 190, greens.distant, 'pale') +
        fill(glint, '#fff', 'opacity=".3"'),
    ),
    fill(`M${middle - 3} ${y}h6v${high}h-6ZM${x} ${y + high * 0.46}h${wide}v5h${-wide}Z`, white),
    fill(roundedBox(x - 17, y + high + 7, wide + 34, 10, 5), white) + fill(roundedBox(x - 15, y + high + 15, wide + 30, 4, 2), '#D9C9B0', 'opacity=".6"'),
    curtains ? curtain(1, curtains[0]) + curtain(-1, curtains[1]) + fill(roundedBox(x - 26, y - 22, wide + 52, 8, 4), woodShade) : '',
  ].join('');
}
/** light from a window on the floor */
export const sunlight = (x: number, y: number, wide: number, far: number) =>
  fill(`M${x} ${y}h${wide}l${-far * 0.5} ${far}h${-wide * 1.25}Z`, linear(0, y, 0, y + far, [0, '#FFFBE6', 0.7], [1, '#FFFBE6', 0]));

/** boards that run towards us from where the floor meets the wall */
export function floorboards(y: number, colours: readonly [string, string], vanish = 400) {
  // Boards are 62 apart at the wall and 150 apart at 480, which makes them fan out around
  // `vanish`. The filter drops joints that lie wholly outside the picture: with `vanish` at 400,
  // the thirteen from `i` = 2 to 14 are left. Each widens from 1.4 to 3 on its way to us.
  const joints = Array.from({ length: 17 }, (_, i) => [vanish + (i - 8) * 62, vanish + (i - 8) * 150])
    .filter(ends => Math.min(...ends) < 790 && Math.max(...ends) > 10)
    .map(([far, near]) => fill(`M${far} ${y}h1.4L${near + 3} 480h-3Z`, '#D9BB8E', 'opacity=".42"'));
  return fill(`M0 ${y}H800V480H0Z`, linear(0, y, 0, 480, ...colours)) + joints.join('');
}
