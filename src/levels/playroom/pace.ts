/** The way to the nursery: once all have got in, the car gathers speed, rolls along, and brakes. Street, road and wheels keep the same pace. */
import type { Key } from '../../stage/index.ts';

export const TICKS = 128;
export const WAY = 3092;
const [waits, gathers, brakes] = [7, 16, 26];
/** a tick at full speed; half of that on average while it changes */
const speed = WAY / (TICKS - waits - (gathers + brakes) / 2);

/** Keys for what moves along, told by how far the car has come. */
export const along = (at: (way: number) => Key): Record<number, Key> => ({
  0: at(0),
  [waits]: at(0),
  [waits + gathers]: { ...at((speed * gathers) / 2), ease: -1 },
  [TICKS - brakes]: at(WAY - (speed * brakes) / 2),
  [TICKS]: { ...at(WAY), ease: 1 },
});
