/** Clips that hold still pictures. Most pieces of the figures are no more than that. */
import type { Bounds, Placed, Standing } from '../stage/index.ts';
import type { Art, Classes } from './game.ts';

/** a picture or clip, its place and scale, and what else is to say of it */
export type Still = readonly [of: string, x: number, y: number, scale?: number, more?: Standing];
export const placed = ([of, x, y, scale = 1, more]: Still): Placed => ({ of, x, y, scale, ...more });

/** One picture. Further names are the same clip. */
export function piece(names: string, ...still: Still): Classes {
  const [name, ...copies] = names.split(' ');
  return [{ name, layers: [placed(still)] }, ...also(name, ...copies)];
}

/** A library of poses: on some of its frames one picture, on the others nothing. Parents hold it at the frame they want. */
export function poses(names: string, frames: number, pictures: Readonly<Record<number, Still>>, bounds?: Bounds): Classes {
  const [name, ...copies] = names.split(' ');
  const shown = Array.from({ length: frames }, (_, frame) => [frame, pictures[frame] ? [placed(pictures[frame])] : []]);
  const art: Art = { name, frames, bounds, layers: [{ states: Object.fromEntries(shown) }] };
  return [art, ...also(name, ...copies)];
}

/** further names for a class that other clips ask for */
export const also = (same: string, ...names: string[]): Classes => names.map(name => ({ name, same }));
