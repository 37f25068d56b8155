/** Where clips are seen, whatever their own places are; and where something carried is shown by others, who have it or had it. */
import { apply, type Box, boxOf, type Clip, type DrawItem, identity, itemsOf, type Matrix, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

export interface Place {
  x: number;
  y: number;
  size: number;
}
export const middleOf = ([left, top, right, bottom]: Box): Point => [(left + right) / 2, (top + bottom) / 2];

export function placeOf({ over = identity, x, y }: Clip): Place {
  const [left, down] = apply(over, x, y);
  return { x: left, y: down, size: Math.hypot(over[0], over[1]) };
}
/** how far its sides are from its own place */
export function sidesOf(g: Controller, clip: Clip): Box {
  const [left, top, right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  return [left - clip.x, top - clip.y, right - clip.x, bottom - clip.y];
}
export function centredAt(g: Controller, clip: Clip, [x, y, size = 1]: readonly [x: number, y: number, size?: number]): Place {
  const [right, down] = middleOf(sidesOf(g, clip));
  return { x: x - size * right, y: y - size * down, size };
}
/** what is laid over a clip to show it at a place */
export function shownAt({ x, y }: Clip, place: Place, lean = 0): Matrix {
  const [a, b] = [place.size * Math.cos(lean), place.size * Math.sin(lean)];
  return [a, b, -b, a, place.x - a * x + b * y, place.y - b * x - a * y];
}

export type Looks = readonly DrawItem[];
type Shown = Extract<DrawItem, { kind: 'picture' }>;
export const picturesIn = (looks: Looks) => looks.filter((item): item is Shown => item.kind === 'picture');
export const looksOf = (clip: Clip): Looks => (clip.visible && clip.parent?.children.includes(clip) ? itemsOf(clip) : []);

/** Where a clip would cover itself as others show it: the largest picture that both have tells the place. Two eyes are one picture, and the middle between them counts. */
export function placeAmong(g: Controller, clip: Clip, looks: Looks): Place | undefined {
  const { pictures } = g.library;
  const [own, others] = [itemsOf(clip), looks].map(picturesIn);
  const areaOf = ({ id, m }: Shown) => pictures.size(id)!.reduce((wide, tall) => wide * tall) * Math.abs(m[0] * m[3] - m[1] * m[2]);
  const [shared] = own.filter(({ id }) => others.some(other => other.id === id)).sort((a, b) => areaOf(b) - areaOf(a));
  if (!shared) return undefined;
  const [mine, theirs] = [own, others].map(all => {
    const same = all.filter(({ id }) => id === shared.id);
    return { at: middleOf(boxOf(same, pictures)), size: Math.sqrt(areaOf(same[0])) };
  });
  const size = theirs.size / mine.size;
  return { x: theirs.at[0] + size * (clip.x - mine.at[0]), y: theirs.at[1] + size * (clip.y - mine.at[1]), size };
}
/** The same, or else their middle; nowhere if nobody is to be seen. */
export function placeWith(g: Controller, clip: Clip, looks: Looks): Place | undefined {
  const box = boxOf(looks, g.library.pictures);
  return placeAmong(g, clip, looks) ?? (box[0] < box[2] ? centredAt(g, clip, middleOf(box)) : undefined);
}
