import type { Bounds } from './art.ts';
import type { Clip } from './clip.ts';
import { type DrawItem, DrawList } from './draw-list.ts';
import type { Pictures } from './library.ts';
import { apply, identity, type Matrix, times } from './matrix.ts';
import { type Box, outlineBox } from './outline.ts';
import { isFaint } from './painter.ts';

/** a clip by itself, as it would be drawn */
export function itemsOf(clip: Clip, base = identity, list = new DrawList()): readonly DrawItem[] {
  clip.draw(list, times(base, clip.matrix()), clip.alpha, clip.tint);
  return list.items;
}

const everywhere: Box = [-Infinity, -Infinity, Infinity, Infinity];

/** a box seen through a matrix */
function placed([left, top, right, bottom]: Box, m: Matrix): Box {
  const corners = [apply(m, left, top), apply(m, right, top), apply(m, left, bottom), apply(m, right, bottom)];
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

const common = (a: Box, b: Box): Box => [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])];

/** what the drawing covers, within its masks; shapes too faint to be seen are left out, unless they count */
export function boxOf(items: readonly DrawItem[], pictures: Pictures, faint = false): Box {
  let box: Box = [Infinity, Infinity, -Infinity, -Infinity];
  const masks = [everywhere];
  for (const item of items) {
    if (item.kind === 'unclip') masks.pop();
    else if (item.kind === 'clip') masks.push(common(masks.at(-1)!, placed(outlineBox(item.outline), item.m)));
    else if (item.kind === 'picture' || faint || !isFaint(item.drawn)) {
      const own = placed(item.kind === 'picture' ? [0, 0, ...pictures.size(item.id)!] : outlineBox(item.drawn.draw), item.m);
      const [left, top, right, bottom] = common(own, masks.at(-1)!);
      if (left < right && top < bottom) box = [Math.min(box[0], left), Math.min(box[1], top), Math.max(box[2], right), Math.max(box[3], bottom)];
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
