import type { Library } from './library.ts';
import type { Sheet, Slot } from './sheet.ts';

/** Pictures by their class, with the largest scale at which they are shown. */
export type Reach = ReadonlyMap<string, number>;

const known = new WeakMap<object, Map<string, Reach>>();

/** Every picture that a class can ever show, on whatever frame or on a single one: what must be decoded before it is seen. */
export function reachOf(library: Library, name: string, frame?: number): Reach {
  let reaches = known.get(library);
  if (!reaches) known.set(library, (reaches = new Map()));
  const key = `${name} ${frame}`;
  const before = reaches.get(key);
  if (before) return before;
  const reach = new Map<string, number>();
  reaches.set(key, reach);
  const sheet = library.sheet(name);
  const slots = frame === undefined ? sheet.slots : [...sheet.lists[sheet.listAt[frame]]].map(slot => sheet.slots[slot]);
  for (const slot of slots) {
    if ('draw' in slot.thing) continue;
    const { of } = slot.thing;
    const scale = largest(sheet, slot);
    // the class of a picture holds that picture
    const inside: Reach = of === name ? new Map([[of, 1]]) : reachOf(library, of);
    for (const [id, inner] of inside) reach.set(id, Math.max(reach.get(id) ?? 0, scale * inner));
  }
  return reach;
}

function largest(sheet: Sheet, slot: Slot): number {
  let scale = 0;
  for (const { numbers } of slot.rows) scale = Math.max(scale, Math.abs(numbers[2]), Math.abs(numbers[3]));
  const table = slot.move >= 0 && (sheet.table ??= sheet.art.moves?.());
  if (!table) return scale;
  scale = 0;
  for (let i = 6 * slot.move; i < table.length; i += 6 * sheet.rows)
    scale = Math.max(scale, Math.hypot(table[i], table[i + 1]), Math.hypot(table[i + 2], table[i + 3]));
  return scale;
}
