/** What grows outdoors. Far things are pale; nothing has an outline. Three tones of one hue make a tree or bush: base, light, shade. */
import { blob, brush, cloud, oval } from './curve.ts';
import { clip, fill, glow, group, linear, moved } from './paint.ts';

export type Greens = readonly [base: string, light: string, shade: string];
/** from far to near */
export const greens = {
  distant: ['#C5E6C4', '#D8F0D0', '#B4DCBC'],
  far: ['#B4DDA6', '#CDEBB9', '#9DCF98'],
  middle: ['#A3D694', '#C3E8A8', '#88C488'],
  near: ['#8FCB85', '#B4E09A', '#73B578'],
} satisfies Record<string, Greens>;
export const lawn = ['#CDEBA6', '#B7E08E', '#9ED27A'] as const;
export const petals = { white: '#FFFFFF', pink: '#FFC9D5', yellow: '#FFF0A8' };
const bark = { strong: ['#CDB092', '#B4947A'], pale: ['#D9CDB9', '#CBBDA9'] } as const;

/** a shadow on the lawn */
export const shaded = (x: number, y: number, wide: number, high: number, strength = 0.3) => glow(x, y, wide, high, '#4E8A50', strength, 0.6);

/** Round tree with its foot at x, y; 120 high at size 1. */
export function tree(x: number, y: number, size: number, [base, light, shade]: Greens = greens.middle, wood: keyof typeof bark = 'strong') {
  const crown = blob(...cloud(0, -70, 52, 46, 9, 0.3, 0.1));
  const [trunk, dark] = bark[wood];
  return moved(
    x,
    y,
    shaded(4, 1, 58, 9) +
      fill('M-6-44H6C6-20 7-8 15 2Q0 5-15 2C-7-8-6-20-6-44Z', trunk) +
      fill('M1-44H6C6-20 7-8 15 2Q8 4 3 3.6C3-10 2-22 1-44Z', dark) +
      fill(crown, base) +
      clip(
        crown,
        fill(blob(...cloud(14, -46, 52, 36, 8, 0.6, 0.1)), shade) +
          fill(blob(...cloud(6, -62, 46, 38, 8, 0.2, 0.1)), base) +
          fill(blob(...cloud(-17, -86, 25, 20, 7, 0.4, 0.1)), light) +
          fill(oval(16, -96, 9, 6), light, 'opacity=".7"') +
          fill(oval(28, -72, 6, 4), light, 'opacity=".5"'),
      ),
    size,
  );
}

/** Half a cloud of leaves on the ground, with blossoms if a colour is given. */
export function bush(x: number, y: number, wide: number, high: number, [base, light, shade]: Greens, blossom?: string) {
  const leaves = cloud(x, y - high * 0.06, wide, high * 0.94, 6, 0, 0.14, Math.PI, 2 * Math.PI);
  const shape = blob(...leaves, [x + wide * 0.6, y + high * 0.08], [x - wide * 0.6, y + high * 0.08]);
  const blossoms = Array.from({ length: 9 }, (_, i) => {
    const [angle, far] = [0.3 + ((i * 5) % 9) * 0.31, 0.38 + ((i * 2) % 9) * 0.058];
    const [u, v] = [x - Math.cos(angle) * wide * far, y - Math.sin(angle) * high * far];
    return fill(oval(u, v, 3.1), blossom ?? '') + fill(oval(u, v, 1.1), '#FFF6D6');
  });
  return (
    shaded(x, y + 1, wide * 1.08, high * 0.18) +
    fill(shape, base) +
    clip(
      shape,
      fill(blob(...cloud(x + wide * 0.12, y + high * 0.2, wide * 0.95, high * 0.66, 7, 0.3, 0.12)), shade, 'opacity=".75"') +
        fill(oval(x - wide * 0.36, y - high * 0.66, wide * 0.3, high * 0.2, -16), light, 'opacity=".9"') +
        (blossom ? blossoms.join('') : ''),
    )
  );
}

const heap = 'M-52 14C-72 14-72-12-48-11C-46-32-20-36-12-26C-2-48 30-42 30-24C46-28 56-16 50-8C72-10 74 14 54 14Z';
/** a summer cloud */
export const puff = (x: number, y: number, size: number, strength = 1) =>
  moved(x, y, group(`opacity="${strength}"`, fill(heap, '#fff') + clip(heap, fill('M-80 4C-50 2-40-2-20 3S20 8 40 1S66 2 80 0V30H-80Z', '#E4F4FB'))), size);

/** three blades of grass */
export const tuft = (x: number, y: number, size: number, colour: string) =>
  moved(
    x,
    y,
    fill(brush([-4, 0, 2.6], [-7, -6, 1.6], [-11, -10, 0.5]), colour) +
      fill(brush([0, 0, 3], [0, -8, 2], [1, -14, 0.5]), colour) +
      fill(brush([4, 0, 2.6], [7, -5, 1.6], [11, -9, 0.5]), colour),
    size,
  );
export const blossom = (x: number, y: number, size: number, colour: string) =>
  moved(
    x,
    y,
    [0, 72, 144, 216, 288].map(turn => group(`rotate(${turn})`, fill(oval(0, -3.2, 2, 2.6), colour))).join('') + fill(oval(0, 0, 1.7), '#FFD873'),
    size,
  );

/** Things strewn over a piece of ground, always the same for the same seed: larger, the nearer they are. */
export function strewn(
  count: number,
  [left, top, right, bottom]: readonly [number, number, number, number],
  seed: number,
  one: (x: number, y: number, i: number) => string,
) {
  let state = seed;
  const next = () => (state = (state * 16807) % 2147483647) / 2147483647;
  return Array.from({ length: count }, (_, i) => one(left + next() * (right - left), top + next() * (bottom - top), i)).join('');
}

/** light that falls from the upper left */
export const sunbeams = (rays: readonly (readonly [x: number, width: number, footX: number, spread: number])[], height = 480) =>
  rays
    .map(([x, width, foot, spread]) =>
      fill(`M${x}-10L${x + width + 14}-10L${foot + spread} ${height}L${foot} ${height}Z`, linear(0, 0, 0, height * 0.88, [0, '#fff', 0.26], [1, '#fff', 0])),
    )
    .join('');
