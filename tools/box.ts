/*
 * Lists what a clip draws and measures the box around such a list. Each item carries its own
 * matrix, and boxOf takes the item's corners through it, so the box is in the units of whatever
 * base was given to itemsOf.
 */
import { type Clip, type DrawItem, DrawList, identity, isFaint, outlineBox, type Pictures, times } from '../src/stage/index.ts';

/** a clip by itself, as it would be drawn */
export function itemsOf(clip: Clip, base = identity): readonly DrawItem[] {
  const list = new DrawList();
  clip.draw(list, times(base, clip.matrix()), 1, undefined);
  return list.items;
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** what the drawing covers; shapes too faint to be seen are left out */
export function boxOf(items: readonly DrawItem[], pictures: Pictures): Box {
  // Inside out, so that the first corner replaces all four sides. It stays like this if nothing
  // visible is drawn, and callers must expect that.
  let box: Box = [Infinity, Infinity, -Infinity, -Infinity];
  for (const item of items) {
    if (item.kind === 'clip' || item.kind === 'unclip') continue;
    if (item.kind === 'shape' && isFaint(item.drawn)) continue;
    const [width, height] = item.kind === 'picture' ? pictures.size(item.id)! : [0, 0];
    const [x0, y0, x1, y1] = item.kind === 'picture' ? [0, 0, width, height] : outlineBox(item.drawn.draw);
    const [a, b, c, d, e, f] = item.m;
    // All four corners are needed, since a turned item may have any of them outermost.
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
