/*
 * Checks the drawing tools by rasterising what they make, and the touch grids by asking about
 * single points. The engine is made ready once for the whole run. Two of the cases compare what
 * was drawn with what was measured or assembled from it. The last one packs outlines into one file
 * and loads it, so the answers of solid depend on which load came before.
 */
import { Resvg } from '@resvg/resvg-js';
import { beforeAll, expect, test } from 'vitest';
import { prepare, render, svg } from '../art/engine.ts';
import { artboard } from '../art/workshop/artboard.ts';
import { blob, box, oval } from '../art/workshop/curve.ts';
import { clip, fill, linear } from '../art/workshop/paint.ts';
import { ids } from '../art/written.ts';
import { grid, load, solid } from '../src/library/outlines.ts';

beforeAll(() => prepare());

test('a figure cut into mirrored and skewed parts looks like its drawing', () => {
  const shape = blob([0, 0, 'c'], [40, -10], [70, 30], [20, 50]);
  const layer = fill(shape, linear(0, 0, 70, 0, '#f00', '#00f')) + clip(shape, fill(oval(20, 20, 12), '#fff'));
  const board = artboard([0, -0.8, 0.8, 0, 60, 90]);
  board.part('free', '_mattFace', layer, { x: 70, y: 60, kx: -150, ky: 29 });
  board.part(
    'given',
    '_mattHips',
    `<g transform="translate(0 60)">${layer}</g>`,
    { x: 20, y: 10, sx: 1.2, rot: 12, rx: 5, ry: 7 },
    { corner: { x: -20, y: -20, scale: 0.6 } },
  );
  // Both pictures lie on the same white ground of 200 by 200, so they can be compared value by
  // value.
  const pixels = (art: string) => new Resvg(svg(200, 200, fill(box(0, 0, 200, 200), '#fff') + art)).render().pixels;
  const [drawn, assembled] = [pixels(board.drawn()), pixels(board.assembled())];
  // Counts dark colour values, not pixels. Without it two blank pictures would pass as equal.
  expect(drawn.filter(value => value < 128).length).toBeGreaterThan(2000);
  // only the softness of edges may differ
  expect(drawn.filter((value, i) => Math.abs(value - assembled[i]) > 60).length).toBe(0);
});

test('a picture that runs over its box is measured on every side', async () => {
  const { over } = await render({ width: 50, height: 40, art: fill(box(-3, 10, 60, 35), 'red') });
  // Left, top, right, bottom. The box runs from -3 to 57 across a width of 50 and from 10 to 45
  // down a height of 40: 3 over, 0, 7 and 5.
  expect(over).toEqual([3, 0, 7, 5]);
});

test('touches find the drawn part of each picture', async () => {
  const ring = async (id: (typeof ids)[number]) => {
    const { cell, columns, rows } = grid(id);
    const [width, height] = [columns * cell, rows * cell];
    return (await render({ width, height, art: fill(oval(width / 2, height / 2, width / 2, height / 2), 'red') })).outline;
  };
  // sizes are rounded up to whole cells here, which leaves the grid as it is
  const file = Buffer.concat(
    await Promise.all(
      ids
        .slice(0, 40)
        .map(ring)
        .concat(ids.slice(40).map(async id => Buffer.from(empty(grid(id))))),
    ),
  );
  load(file);
  for (const id of ids.slice(0, 40)) {
    const { cell, columns, rows } = grid(id);
    // The middle of the oval, its empty corner, and a place left of the picture.
    expect([solid(id, (columns * cell) / 2, (rows * cell) / 2), solid(id, 0, 0), solid(id, -1, 5)]).toEqual([true, false, false]);
  }
  expect(solid(ids[50], 10, 10)).toBe(false);
  // of a broken file nothing counts: then all of a picture can be touched, and no more
  expect(() => load(file.subarray(0, -1))).toThrow();
  // The corner that was empty a moment ago counts as solid now, so the failed load has also
  // dropped the good outlines.
  expect([solid(ids[0], 0, 0), solid(ids[0], -1, 5)]).toEqual([true, false]);
});
function empty({ columns, rows }: ReturnType<typeof grid>) {
  const cells = columns * rows;
  // The bytes add up to the number of cells: 600 cells give 255, 255 and 90.
  return [...new Array(Math.floor(cells / 255)).fill(255), cells % 255];
}
