import type { DrawItem } from './draw-list.ts';
import { apply, type Matrix, type Point, unapply } from './matrix.ts';
import { inside, outlineBox } from './outline.ts';
import { isFaint, type Surroundings } from './painter.ts';

type Mask = Extract<DrawItem, { kind: 'clip' }>;
/** a large picture without clear parts: what lies beneath it can't be seen */
interface Cover {
  at: number;
  m: Matrix;
  width: number;
  height: number;
  mask: Mask | undefined;
}

/** smaller ones hide too little to be asked */
const LARGE = 0.25;

function coversIn(items: readonly DrawItem[], image: Surroundings['image'], stage: number): Cover[] {
  const covers: Cover[] = [];
  const masks: Mask[] = [];
  for (const [at, item] of items.entries()) {
    if (item.kind === 'clip') masks.push(item);
    else if (item.kind === 'unclip') masks.pop();
    else if (item.kind === 'picture' && item.alpha === 1 && masks.length < 2) {
      const { m } = item;
      const picture = image(item.id);
      if (picture?.opaque && Math.abs(m[0] * m[3] - m[1] * m[2]) * picture.width * picture.height > LARGE * stage)
        covers.push({ at, m, width: picture.width, height: picture.height, mask: masks[0] });
    }
  }
  return covers;
}

/** Masks of large pictures are ovals and rounded windows: what has its corners in them lies in them whole. */
function hides({ m, width, height, mask }: Cover, [x, y]: Point): boolean {
  const own = unapply(m, x, y);
  if (!own || own[0] < 0 || own[1] < 0 || own[0] > width || own[1] > height) return false;
  const through = mask && unapply(mask.m, x, y);
  return !through || inside(mask.outline, ...through);
}

/** A draw list without what nobody can see: off the stage, too faint, or beneath a large picture. */
export function seenOf(items: readonly DrawItem[], image: Surroundings['image'], [wide, tall]: Point): DrawItem[] {
  const covers = coversIn(items, image, wide * tall);
  const seen: DrawItem[] = [];
  for (const [at, item] of items.entries()) {
    if (item.kind === 'unclip' && seen.at(-1)?.kind === 'clip') seen.pop();
    else if (item.kind === 'clip' || item.kind === 'unclip') seen.push(item);
    else {
      const picture = item.kind === 'picture' ? image(item.id) : undefined;
      if (item.kind === 'shape' ? isFaint(item.drawn) : !picture) continue;
      const [left, top, right, bottom] = item.kind === 'shape' ? outlineBox(item.drawn.draw) : [0, 0, picture!.width, picture!.height];
      const corners = [apply(item.m, left, top), apply(item.m, right, top), apply(item.m, left, bottom), apply(item.m, right, bottom)];
      const off = corners.every(([x]) => x < 0) || corners.every(([x]) => x > wide) || corners.every(([, y]) => y < 0) || corners.every(([, y]) => y > tall);
      if (!off && !covers.some(cover => cover.at > at && corners.every(corner => hides(cover, corner)))) seen.push(item);
    }
  }
  return seen;
}
