/** A clip's layers made ready to play: one list of keys for every child, and who is shown, in which order, on every frame. */
import type { Again, Bounds, ClipArt, Key, Mode, Script, Standing, Thing } from './art.ts';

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
  masked?: boolean;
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

export function compile(art: ClipArt<never>): Sheet {
  const slots: Slot[] = [];
  const layers: { slots: number[]; lists?: Map<number, number[]> }[] = [];
  let last = 0;
  for (const layer of art.layers ?? []) {
    if ('states' in layer) {
      const own = new Map<Thing, number>();
      const lists = new Map<number, number[]>();
      for (const frame of keyFrames(layer.states)) {
        last = Math.max(last, frame);
        const shown = layer.states[frame].map(entry => {
          const thing = 'same' in entry ? (entry as Again).same : entry;
          let slot = own.get(thing);
          if (slot === undefined) {
            own.set(thing, (slot = slots.length));
            slots.push({ thing, rows: [], moving: [], move: -1 });
          }
          const first = numbers(thing);
          const base = { ...row(frame, true, thing as Key), numbers: first };
          slots[slot].rows.push('same' in entry ? { ...row(frame, true, entry, base), ease: undefined } : base);
          return slot;
        });
        for (const slot of own.values())
          if (!shown.includes(slot) && slots[slot].rows.at(-1)?.frame !== frame)
            slots[slot].rows.push({ ...slots[slot].rows.at(-1)!, frame, on: false, ease: undefined });
        lists.set(frame, shown);
      }
      layers.push({ slots: [...own.values()], lists });
    } else {
      const rows = [row(0, (layer.keys?.[0]?.on ?? true) === true, { ...(layer as Key), ...layer.keys?.[0] })];
      for (const frame of keyFrames(layer.keys ?? {})) {
        last = Math.max(last, frame);
        const key = layer.keys![frame];
        if (frame > 0) rows.push(row(frame, key.on ?? rows.at(-1)!.on, key, rows.at(-1)));
      }
      layers.push({ slots: [slots.length] });
      slots.push({ thing: layer, rows, moving: [], move: layer.row ?? -1 });
    }
  }
  for (const frame of [...Object.values(art.labels ?? {}), ...keyFrames(art.scripts ?? {})]) last = Math.max(last, frame);
  const frames = art.frames ?? last + 1;

  // a thing first shown later is off before; its numbers count as moving only where two keys differ
  for (const slot of slots) {
    if (slot.rows[0].frame > 0) slot.rows.unshift({ ...slot.rows[0], frame: 0, on: false });
    slot.moving = NUMBERS.map((_, i) => i).filter(i => slot.rows.some(r => r.numbers[i] !== slot.rows[0].numbers[i]));
  }

  const listAt = new Uint16Array(frames);
  const lists: Uint16Array[] = [];
  const changes = new Set(slots.flatMap(slot => slot.rows.map(r => r.frame)));
  for (let frame = 0; frame < frames; frame++) {
    if (frame === 0 || changes.has(frame)) {
      const shown: number[] = [];
      for (let i = layers.length - 1; i >= 0; i--) {
        const { slots: own, lists: states } = layers[i];
        if (!states) {
          if (rowAt(slots[own[0]], frame).on) shown.push(own[0]);
          continue;
        }
        let now: number[] = [];
        for (const [from, list] of states) if (from <= frame) now = list;
        shown.push(...now);
      }
      const before = lists.at(-1);
      if (!before || before.length !== shown.length || shown.some((slot, i) => slot !== before[i])) lists.push(Uint16Array.from(shown));
    }
    listAt[frame] = lists.length - 1;
  }
  const signs = Object.entries(art.labels ?? {}).sort((a, b) => b[1] - a[1]);
  const rows = art.rows ?? 1 + Math.max(-1, ...slots.map(slot => slot.move));
  return { art, frames, slots, listAt, lists, labels: new Map(Object.entries(art.labels ?? {})), signs, scripts: art.scripts ?? {}, rows };
}

/** The latest key at or before the frame. */
export function rowAt(slot: Slot, frame: number): Row {
  const { rows } = slot;
  let i = rows.length - 1;
  while (i > 0 && rows[i].frame > frame) i--;
  return rows[i];
}
