import { oval, type Placed, type Standing, type Thing } from '../../stage/index.ts';
import type { Art, Classes } from '../game.ts';
import { type PictureId, pictureSizes } from '../picture-sizes.ts';

/** the middle of a bubble's inside, and its tail, by which it hangs */
const middle = { x: 2.5, y: -17 };
const tail = { rx: 95.5, ry: 73.5 };
const cloud: Placed = { of: '_134a', x: -94.5, y: -77.2, scale: 0.69 };
const inside = { 0: oval(middle.x, middle.y, 84, 58) };

/** what a demand shows: on which frame, which picture, how large, and how it is turned or shifted */
export type Wish = readonly [frame: number, of: string, scale: number, more?: Standing & Partial<Placed> & { small?: true }];
export const mirrored = { ky: 180 };
export const flipped = { kx: 180 };

/** a small bubble higher up, where a whole one would cover a face */
const shrink = 0.49 / 0.69;
const smaller = { x: 0.2 - shrink * cloud.x!, y: -102.4 - shrink * cloud.y! };

function bubble([, of, scale, { small, ...more } = {}]: Wish): Thing[] {
  const [width, height] = pictureSizes[of as PictureId] ?? [0, 0];
  const wish: Placed = { of, ...middle, scale, rx: width / 2, ry: height / 2, mask: inside, ...more };
  if (!small) return [cloud, wish];
  const place = { x: smaller.x + shrink * middle.x, y: smaller.y + shrink * middle.y };
  return [
    { ...cloud, x: 0.2, y: -102.4, scale: 0.49 },
    { ...wish, ...place, mask: { 0: oval(place.x, place.y, 84 * shrink, 58 * shrink) } },
  ];
}

/** A thought bubble: the wrapper, which grows it out of its tail, and its content with a frame for each demand. */
export function hint(name: string, content: string, frames: number, wishes: Readonly<Record<string, Wish>>): Classes {
  const states: Record<number, Thing[]> = { 0: [cloud] };
  const labels: Record<string, number> = { blank: 0 };
  for (const [demand, wish] of Object.entries(wishes)) {
    labels[demand] = wish[0];
    states[wish[0]] = bubble(wish);
  }
  const inner: Art = { name: content, frames, labels, layers: [{ states }], scripts: { 0: (_, self) => self.stop() } };
  const wrapper: Art = {
    name,
    labels: { end: 9 },
    layers: [{ of: content, name: 'hint', x: 0.1, y: 0.4, ...tail, scale: 0.218, alpha: 0, keys: { 9: { scale: 1, alpha: 1 } } }],
    scripts: {
      0: (_, self) => self.stop(),
      9: (g, self) => {
        self.stop();
        g.actHint();
      },
    },
  };
  return [inner, wrapper];
}
