import type { Library } from './library.ts';
import type { Sheet, Slot } from './sheet.ts';

/** Pictures by their class, with the largest scale at which they are shown. */
export type Reach = ReadonlyMap<string, number>;

/** milliseconds of work in a row: between any two turns the stage can move on */
const TURN = 8;

/** Lets long work rest whenever it has had its turn. */
export function inTurns(now = () => performance.now(), rest = () => new Promise<unknown>(next => setTimeout(next))): () => Promise<void> {
  let began = now();
  return async () => {
    if (now() - began < TURN) return;
    await rest();
    began = now();
  };
}

/** the first and the last */
export type Frames = readonly [from: number, to: number];

/**
 * Every picture that a class can ever show, or can on some of its frames: what must be decoded before it is seen.
 * On the way all clips that it can show are made ready to play.
 */
export async function reachOf(library: Library, name: string, frames?: Frames, turn = inTurns()): Promise<Reach> {
  const reach = new Map<string, number>();
  const clips = new Map([[name, 1]]);
  const waiting = [name];
  for (const clip of waiting) {
    await turn();
    for (const [of, scale] of heldBy(library.sheet(clip), clip === name ? frames : undefined)) {
      // the class of a picture holds that picture
      const known = of === clip ? reach : clips;
      const seen = scale * clips.get(clip)!;
      if (seen <= (known.get(of) ?? -1)) continue;
      known.set(of, seen);
      if (known === clips) waiting.push(of);
    }
  }
  return reach;
}

type Held = readonly (readonly [of: string, scale: number])[];
const held = new WeakMap<Sheet, Held>();

/** the children that a clip can show, or shows on some frames, with their largest scales */
function heldBy(sheet: Sheet, frames?: Frames): Held {
  const find = (slots: readonly Slot[]): Held => slots.flatMap(slot => ('of' in slot.thing ? [[slot.thing.of, largest(sheet, slot)] as const] : []));
  if (frames) {
    const lists = new Set(sheet.listAt.subarray(frames[0], frames[1] + 1));
    const shown = new Set([...lists].flatMap(list => [...sheet.lists[list]]));
    return find(Array.from(shown, slot => sheet.slots[slot]));
  }
  let all = held.get(sheet);
  if (!all) held.set(sheet, (all = find(sheet.slots)));
  return all;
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
