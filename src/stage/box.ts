import type { Bounds } from './art.ts';
import type { Clip } from './clip.ts';
import { type DrawItem, DrawList } from './draw-list.ts';
import type { Pictures } from './library.ts';
import { identity, times } from './matrix.ts';
import { outlineBox } from './outline.ts';
import { isFaint } from './painter.ts';

/** a clip by itself, as it would be drawn */
export function itemsOf(clip: Clip, base = identity): readonly DrawItem[] {
  const list = new DrawList();
  clip.draw(list, times(base, clip.matrix()), 1, undefined);
  return list.items;
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** what the drawing covers; shapes too faint to be seen are left out, unless they count */
export function boxOf(items: readonly DrawItem[], pictures: Pictures, faint = false): Box {
  let box: Box = [Infinity, Infinity, -Infinity, -Infinity];
  for (const item of items) {
    if (item.kind === 'clip' || item.kind === 'unclip') continue;
    if (item.kind === 'shape' && !faint && isFaint(item.drawn)) continue;
    const [width, height] = item.kind === 'picture' ? pictures.size(item.id)! : [0, 0];
    const [x0, y0, x1, y1] = item.kind === 'picture' ? [0, 0, width, height] : outlineBox(item.drawn.draw);
    const [a, b, c, d, e, f] = item.m;
    for (const [x, y] of [
      [x0, y0],
      [x1, y0],
      [x0, y1],
      [x1, y1],
    ]) {
      const [u, v] = [a * x + c * y + e, b * x + d * y + f];
      box = [Math.min(box[0], u), Math.min(box[1], v), Math.max(box[2], u), Math.max(box[3], v)];
    }
  }
  return box;
}

/** the box that a clip fills as it stands, to one decimal; none if it shows nothing */
export function boundsOf(clip: Clip, pictures: Pictures): Bounds | undefined {
  const [left, top, right, bottom] = boxOf(itemsOf(clip), pictures, true);
  const round = (n: number) => Math.round(n * 10) / 10;
  return left < right ? [round(left), round(top), round(right - left), round(bottom - top)] : undefined;
}
