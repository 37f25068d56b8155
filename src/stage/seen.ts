import type { DrawItem } from './draw-list.ts';
import { type Matrix, type Point, unapply } from './matrix.ts';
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
  for (let at = 0; at < items.length; at++) {
    const item = items[at];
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
function hides({ m, width, height, mask }: Cover, x: number, y: number): boolean {
  const own = unapply(m, x, y);
  if (!own || own[0] < 0 || own[1] < 0 || own[0] > width || own[1] > height) return false;
  const through = mask && unapply(mask.m, x, y);
  return !through || inside(mask.outline, ...through);
}

/** The upright box around what is looked at. There is one for all: a new one for each of a thousand things, at every picture, would fill the memory. */
const box = { left: 0, top: 0, right: 0, bottom: 0 };
function lookAt(m: Matrix, left: number, top: number, right: number, bottom: number): void {
  const [wide, tall] = [right - left, bottom - top];
  box.left = m[4] + m[0] * left + m[2] * top + Math.min(0, m[0] * wide) + Math.min(0, m[2] * tall);
  box.top = m[5] + m[1] * left + m[3] * top + Math.min(0, m[1] * wide) + Math.min(0, m[3] * tall);
  box.right = box.left + Math.abs(m[0] * wide) + Math.abs(m[2] * tall);
  box.bottom = box.top + Math.abs(m[1] * wide) + Math.abs(m[3] * tall);
}
/** The box around what an item covers, if it is there at all; the next question fills it anew. */
export function extentOf(item: Exclude<DrawItem, { kind: 'unclip' }>, image: Surroundings['image']): Readonly<typeof box> | undefined {
  if (item.kind === 'picture') {
    const picture = image(item.id);
    if (!picture) return undefined;
    lookAt(item.m, 0, 0, picture.width, picture.height);
  } else lookAt(item.m, ...outlineBox(item.kind === 'clip' ? item.outline : item.drawn.draw));
  return box;
}
const isHiddenBy = (cover: Cover) =>
  hides(cover, box.left, box.top) && hides(cover, box.right, box.top) && hides(cover, box.left, box.bottom) && hides(cover, box.right, box.bottom);

/** A draw list without what nobody can see: off the stage, too faint, or beneath a large picture. */
export function seenOf(items: readonly DrawItem[], image: Surroundings['image'], [wide, tall]: Point): DrawItem[] {
  const covers = coversIn(items, image, wide * tall);
  const seen: DrawItem[] = [];
  for (let at = 0; at < items.length; at++) {
    const item = items[at];
    if (item.kind === 'unclip' && seen.at(-1)?.kind === 'clip') seen.pop();
    else if (item.kind === 'clip' || item.kind === 'unclip') seen.push(item);
    else {
      if ((item.kind === 'shape' && isFaint(item.drawn)) || !extentOf(item, image)) continue;
      if (box.right < 0 || box.left > wide || box.bottom < 0 || box.top > tall) continue;
      if (!covers.some(cover => cover.at > at && isHiddenBy(cover))) seen.push(item);
    }
  }
  return seen;
}
