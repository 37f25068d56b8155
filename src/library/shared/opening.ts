/** A circle that opens from one view upon another. */
import { type Mask, oval, type Track } from '../../stage/index.ts';

/** where it is on each of its frames */
export type Circles = Readonly<Record<number, { x: number; y: number; radius: number }>>;
const each = <T>(circles: Circles, make: (circle: Circles[number]) => T): Record<number, T> =>
  Object.fromEntries(Object.entries(circles).map(([frame, circle]) => [frame, make(circle)]));

/** what it uncovers */
export const within = (circles: Circles): Mask => each(circles, ({ x, y, radius }) => oval(x, y, radius, radius));

/** Its edge, white and teal, from the front to the back: one room would run into the other. */
export function edgeOf(circles: Circles): Track[] {
  const last = Math.max(...Object.keys(circles).map(Number));
  const ring = (fill: string, wide: number): Track => ({
    draw: oval(0, 0, 100 + wide) + oval(0, 0, 99, -99),
    fill,
    through: true,
    keys: {
      0: { on: false },
      ...each(circles, ({ x, y, radius }) => ({ on: true, x, y, scale: radius / 100 })),
      [last + 1]: { on: false },
    },
  });
  return [ring('#FFFFFF', 2.5), ring('#2DB5AE', 6)];
}
