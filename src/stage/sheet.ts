/** A clip's layers made ready to play: one list of keys for every child, and who is shown, in which order, on every frame. */
import type { Bounds, ClipArt, Key, Mode, Script, Standing, States, Thing, Track } from './art.ts';

/** The numbers that may move, in the order in which keys hold them. */
export const NUMBERS = ['x', 'y', 'scaleX', 'scaleY', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const;

export interface Row {
  frame: number;
  on: boolean;
  numbers: readonly number[];
  /** strength of the ease towards this key; none when its numbers jump */
  ease?: number;
  mode?: Mode;
  start: number;
  loop: boolean;
}

export interface Slot {
  thing: Thing;
  rows: Row[];
  /** which of the numbers its layer changes; code may set the others for good */
  moving: number[];
  /** row in the table of moves */
  move: number;
}

export interface Sheet {
  art: ClipArt<never>;
  frames: number;
  slots: Slot[];
  /** slots by the instance names of their children */
  named: ReadonlyMap<string, readonly number[]>;
  /** for every frame, the list that it shows */
  listAt: Uint16Array;
  /** slots from the back to the front */
  lists: Uint16Array[];
  labels: ReadonlyMap<string, number>;
  /** labels by frame, the latest first */
  signs: readonly (readonly [string, number])[];
  scripts: Readonly<Record<number, Script<never>>>;
  rows: number;
  table?: Float32Array;
  bounds?: Bounds;
}

/** An entry's numbers, over those of the key before. */
function numbers(s: Standing, before: readonly number[] = [0, 0, 1, 1, 0, 0, 0, 0, 1]): number[] {
  const [x, y, sx, sy, kx, ky, rx, ry, alpha] = before;
  return [
    s.x ?? x,
    s.y ?? y,
    s.sx ?? s.scale ?? sx,
    s.sy ?? s.scale ?? sy,
    s.kx ?? s.turn ?? kx,
    s.ky ?? s.turn ?? ky,
    s.rx ?? rx,
    s.ry ?? ry,
    s.alpha ?? alpha,
  ];
}

function row(frame: number, on: boolean, key: Key, before?: Row): Row {
  const mode = key.mode ?? before?.mode;
  return {
    frame,
    on,
    numbers: numbers(key, before?.numbers),
    ease: before && !key.jump ? (key.ease ?? 0) : undefined,
    mode: mode === 'own' ? undefined : mode,
    start: key.start ?? before?.start ?? 0,
    loop: key.loop ?? before?.loop ?? true,
  };
}

const keyFrames = (of: Readonly<Record<number, unknown>>) =>
  Object.keys(of)
    .map(Number)
    .sort((a, b) => a - b);

/** What a layer holds, and which of it a frame shows, from the back to the front. */
interface Laid {
  slots: readonly Slot[];
  shownAt(frame: number): readonly Slot[];
}

function layTrack(layer: Track): Laid {
  const keys = layer.keys ?? {};
  const rows = [row(0, keys[0]?.on ?? true, { ...(layer as Key), ...keys[0] })];
  for (const frame of keyFrames(keys)) if (frame > 0) rows.push(row(frame, keys[frame].on ?? rows.at(-1)!.on, keys[frame], rows.at(-1)));
  const slot: Slot = { thing: layer, rows, moving: [], move: layer.row ?? -1 };
  return { slots: [slot], shownAt: frame => (rowAt(slot, frame).on ? [slot] : []) };
}

function layStates({ states }: States): Laid {
  const slots = new Map<Thing, Slot>();
  const lists: (readonly [from: number, shown: Slot[]])[] = [];
  for (const frame of keyFrames(states)) {
    const shown = states[frame].map(entry => {
      const again = 'same' in entry;
      const thing = again ? entry.same : entry;
      const slot = slots.get(thing) ?? { thing, rows: [], moving: [], move: -1 };
      slots.set(thing, slot);
      const plain = row(frame, true, thing as Key);
      const now = again ? row(frame, true, { ...entry, jump: true }, plain) : plain;
      // one that is first shown later is off until then
      if (frame > 0 && !slot.rows.length) slot.rows.push({ ...now, frame: 0, on: false });
      slot.rows.push(now);
      return slot;
    });
    for (const slot of slots.values()) if (!shown.includes(slot)) slot.rows.push({ ...slot.rows.at(-1)!, frame, on: false });
    lists.unshift([frame, shown]);
  }
  return { slots: [...slots.values()], shownAt: frame => lists.find(([from]) => from <= frame)?.[1] ?? [] };
}

export function compile(art: ClipArt<never>): Sheet {
  const { layers = [], labels = {}, scripts = {} } = art;
  const laid = layers.map(layer => ('states' in layer ? layStates(layer) : layTrack(layer)));
  const slots = laid.flatMap(layer => layer.slots);
  for (const slot of slots) slot.moving = NUMBERS.map((_, i) => i).filter(i => slot.rows.some(r => r.numbers[i] !== slot.rows[0].numbers[i]));

  const changes = new Set(layers.flatMap(layer => keyFrames('states' in layer ? layer.states : (layer.keys ?? {}))));
  const frames = art.frames ?? Math.max(0, ...changes, ...Object.values(labels), ...keyFrames(scripts)) + 1;
  const listAt = new Uint16Array(frames);
  const lists: Uint16Array[] = [];
  const number = new Map(slots.map((slot, i) => [slot, i]));
  laid.reverse();
  for (let frame = 0; frame < frames; frame++) {
    if (frame === 0 || changes.has(frame)) {
      const shown = laid.flatMap(layer => layer.shownAt(frame)).map(slot => number.get(slot)!);
      const before = lists.at(-1);
      if (before?.join() !== shown.join()) lists.push(Uint16Array.from(shown));
    }
    listAt[frame] = lists.length - 1;
  }
  const named = new Map<string, number[]>();
  for (const [i, { thing }] of slots.entries()) if (thing.name) named.set(thing.name, [...(named.get(thing.name) ?? []), i]);
  const signs = Object.entries(labels).sort((a, b) => b[1] - a[1]);
  const rows = art.rows ?? 1 + Math.max(-1, ...slots.map(slot => slot.move));
  return { art, frames, slots, named, listAt, lists, labels: new Map(Object.entries(labels)), signs, scripts, rows };
}

/** The latest key at or before the frame. */
export function rowAt(slot: Slot, frame: number): Row {
  const { rows } = slot;
  let i = rows.length - 1;
  while (i > 0 && rows[i].frame > frame) i--;
  return rows[i];
}
