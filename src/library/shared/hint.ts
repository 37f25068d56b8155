import type { Placed, Standing, Thing } from '../../stage/index.ts';
import type { Art, Being, Classes } from '../game.ts';
import { type PictureId, pictureSizes } from '../picture-sizes.ts';
import { stops } from '../scenery.ts';

/** the middle of a bubble's inside, and its tail, by which it hangs */
const middle = { x: -3, y: -18 };
const tail = { rx: 95.5, ry: 73.5 };
const cloud: Placed = { of: '_thoughtBubble', x: -94.5, y: -77.2, scale: 0.69 };
/** a little within the cloud's line */
const inside = {
  0: 'M65.3 -8.4C66.8 -7.2 68 -5.7 68.8 -3.9C70.7 0.6 69.5 5.8 66.3 9.7C61.9 15 54.9 16.7 48 17.2C45.3 17.4 42.7 17.4 40 17.3C40.2 19.3 39.9 21.3 39 23.1C36.3 29.1 29.4 31.6 22.8 32.8C15.2 34.1 7.4 34.3 0.4 31.1C-1.9 30.1 -4 28.6 -5.9 26.9C-8 27.3 -10 27.8 -12.1 28.2C-19.1 29.6 -26.4 31 -33.3 29C-39 27.4 -43.8 23.7 -47.8 19.4C-48.9 18.3 -50 17.1 -51 15.9C-54.1 16.4 -57.3 16.6 -60.5 16.4C-67.5 16 -74.5 13.7 -78.7 8.1C-81.7 3.9 -82.6 -1.6 -80 -6C-78.7 -8.2 -76.6 -9.9 -74.1 -10.6C-76 -11.5 -77.8 -12.7 -79.4 -14.1C-83.2 -17.5 -85.7 -22.4 -84.6 -27.3C-83.2 -33.2 -77.4 -36.3 -71.5 -38.2C-69.2 -39 -66.9 -39.7 -64.5 -40.2C-64.6 -41.7 -64.5 -43.2 -64.2 -44.6C-63 -49.8 -59.3 -54.1 -54.6 -56.7C-48.3 -60.1 -40.8 -60.3 -33.6 -59.8C-31.3 -59.6 -28.9 -59.3 -26.6 -59C-25.8 -61.1 -24.4 -63.1 -22.7 -64.6C-17.3 -69.7 -9.4 -70.4 -1.9 -70.3C5.5 -70.2 13.3 -69.3 18.4 -64C20 -62.4 21.1 -60.4 21.8 -58.2C24 -58.2 26.2 -58.2 28.4 -58.3C35.5 -58.3 42.9 -58.4 48.9 -54.5C53.2 -51.7 56 -47.3 57.3 -42.3C57.7 -41 57.9 -39.6 58.1 -38.2C60.8 -37.9 63.6 -37.3 66.2 -36.4C72 -34.5 77.5 -30.8 78.5 -24.9C79.5 -19.7 76.5 -14.8 72.2 -11.6C70.1 -10.1 67.8 -9 65.3 -8.4Z',
};

/** what a demand shows: on which frame, which picture, how large, and how it is turned or shifted */
export type Wish = readonly [frame: number, of: string, scale: number, more?: Standing & Partial<Placed>];
export const mirrored = { ky: 180 };
export const flipped = { kx: 180 };

function bubble([, of, scale, more]: Wish): Thing[] {
  const [width, height] = pictureSizes[of as PictureId] ?? [0, 0];
  return [cloud, { of, ...middle, scale, rx: width / 2, ry: height / 2, mask: inside, ...more }];
}

/** A thought bubble: the wrapper, which grows it out of its tail, and its content with a frame for each demand. */
export function hint(name: string, content: string, wishes: Readonly<Record<string, Wish>>): Classes {
  const states: Record<number, Thing[]> = { 0: [cloud] };
  const labels: Record<string, number> = { blank: 0 };
  for (const [demand, wish] of Object.entries(wishes)) {
    labels[demand] = wish[0];
    states[wish[0]] = bubble(wish);
  }
  // whoever is in a wish is happy there: he does not feel with those around it
  const notes = Object.fromEntries(Object.keys(states).map(frame => [frame, 'rejoicing' satisfies Being]));
  const inner: Art = { name: content, labels, notes, layers: [{ states }], scripts: { 0: stops } };
  const wrapper: Art = {
    name,
    labels: { end: 9 },
    layers: [{ of: content, name: 'hint', x: 0.1, y: 0.4, ...tail, scale: 0.218, alpha: 0, keys: { 9: { scale: 1, alpha: 1 } } }],
    scripts: {
      0: stops,
      9: (g, self) => {
        self.stop();
        g.actHint();
      },
    },
  };
  return [inner, wrapper];
}
