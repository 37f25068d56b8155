/** Things travel: what is picked up flies into the hand and hangs there, what is set down flies to its place. Only what is seen does: who stands where is settled in the tick of the tap. */
import type { Drop, Pick } from '../library/level.ts';
import { apply, boxOf, type Clip, type DrawItem, identity, itemsOf, type Matrix, type Point } from '../stage/index.ts';
import { land, overlay } from './spring.ts';
import type { Controller } from './state.ts';

/** ticks that a way takes: into the hand, down again, and on to one's own place */
export const [TAKEN, SET_DOWN, GOES_ON] = [6, 7, 6];
/** the stage, but for its edge */
const [LEFT, TOP, RIGHT, BOTTOM] = [6, 6, 794, 474];
/** Who is as tall as this is somebody, and keeps his size. Things come nearer when they are taken. */
const CHILD = 130;

/** where a clip is seen, and how large, whatever its own place is */
interface Place {
  x: number;
  y: number;
  size: number;
}
function placeOf({ over = identity, x, y }: Clip): Place {
  const [left, down] = apply(over, x, y);
  return { x: left, y: down, size: Math.hypot(over[0], over[1]) };
}
function centredAt(g: Controller, held: Clip, [x, y]: Point, size: number): Place {
  const [left, top, right, bottom] = boxOf(itemsOf(held), g.library.pictures);
  return { x: x + size * (held.x - (left + right) / 2), y: y + size * (held.y - (top + bottom) / 2), size };
}
/** what is laid over it on its way from place to place, which is an arc */
function onWay({ x, y }: Clip, from: Place, to: Place, part: number, high = 26, lean = 0): Matrix {
  const now = (name: keyof Place) => from[name] + part * (to[name] - from[name]);
  const [a, b] = [now('size') * Math.cos(lean), now('size') * Math.sin(lean)];
  return [a, b, -b, a, now('x') - a * x + b * y, now('y') - b * x - a * y - 4 * high * part * (1 - part)];
}

type Looks = readonly DrawItem[];
function looksOf(clip: Clip): Looks {
  if (!clip.visible || !clip.alpha || !clip.parent?.children.includes(clip)) return [];
  // what only marks a place is pale until the thing has come
  return itemsOf(clip).map(item => ('alpha' in item && clip.alpha < 1 ? { ...item, alpha: item.alpha * clip.alpha } : item));
}
/** How all look who stand in the scene; but not its hands, its bubbles, which show the same things small, and what can be carried. */
function standing(g: Controller): ReadonlyMap<Clip, Looks> {
  const { drops = {}, bubbles = {} } = g.level ?? {};
  const apart = ['hand', 'hand_1', ...Object.keys(drops), ...Object.keys(bubbles)].map(g.scene);
  const all = (g.currentStep?.children ?? []) as readonly Clip[];
  return new Map(all.filter(clip => !apart.includes(clip)).map(clip => [clip, looksOf(clip)]));
}
/** what is seen before a tap changes it */
export const seenBefore = (g: Controller) => ({ stood: standing(g), hung: g.dragObject && placeOf(g.dragObject) });
type Before = ReturnType<typeof seenBefore>;

/** Where something carried would cover itself as others show it. Each picture that both show tells a place, and the one in the middle counts. */
function placeAmong(g: Controller, held: Clip, others: readonly Looks[]): Place | undefined {
  const pictures = (some: Looks) =>
    some.flatMap(item => {
      if (item.kind !== 'picture') return [];
      const [wide, tall] = g.library.pictures.size(item.id)!;
      const [x, y] = apply(item.m, wide / 2, tall / 2);
      return [{ id: item.id, x, y, size: Math.hypot(item.m[0], item.m[1]) }];
    });
  // of several who look alike the nearest is meant
  const far = (some: readonly Omit<Place, 'size'>[]) => Math.min(...some.map(({ x, y }) => Math.hypot(x - held.x, y - held.y)));
  const there = others
    .map(pictures)
    .sort((a, b) => far(a) - far(b))
    .flat();
  const places = pictures(itemsOf(held)).flatMap(own => {
    const same = there.find(({ id }) => id === own.id);
    if (!same) return [];
    // eye for eye: the other eye is compared with the next
    there.splice(there.indexOf(same), 1);
    const size = same.size / own.size;
    return [{ x: same.x + size * (held.x - own.x), y: same.y + size * (held.y - own.y), size }];
  });
  const middle = (name: keyof Place) => places.map(place => place[name]).sort((a, b) => a - b)[places.length >> 1];
  return places.length ? { x: middle('x'), y: middle('y'), size: middle('size') } : undefined;
}

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));
/** It is held as it was taken, only a little higher, and so hides no other face than it did. It never leaves the stage. */
export function hang(g: Controller, held: Clip, { stood }: Before, { at }: Pick): void {
  held.over = undefined;
  const finger = { x: held.x, y: held.y };
  const [left, top, right, bottom] = boxOf(itemsOf(held), g.library.pictures);
  const isThing = bottom - top < CHILD;
  // what looked otherwise there, as clothes do that somebody wore, comes out below the finger
  const below: Point = [finger.x, isThing ? finger.y + 24 + 0.4 * (bottom - top) : finger.y];
  const from = placeAmong(g, held, [...stood.values()]) ?? centredAt(g, held, at ?? below, isThing ? 0.8 : 1);
  const size = isThing ? 1 : from.size;
  // what grows does so downwards
  const rest = at ? centredAt(g, held, at, size) : { x: from.x, y: from.y - 12 + (size - from.size) * (finger.y - top) };
  let [ticks, lean, before] = [0, 0, finger.x];
  overlay(g, held, () => {
    if (g.dragObject !== held) return undefined;
    const to = {
      x: within(LEFT + size * (finger.x - left), rest.x + held.x - finger.x, RIGHT - size * (right - finger.x)),
      y: within(TOP + size * (finger.y - top), rest.y + held.y - finger.y, BOTTOM - size * (bottom - finger.y)),
      size,
    };
    // it sways after quick moves
    lean = within(-0.25, 0.8 * lean + 0.003 * (held.x - before), 0.25);
    before = held.x;
    return onWay(held, from, to, Math.min(1, ticks++ / TAKEN), 26, lean);
  });
}

/** Some are set down together and stand apart: each goes on to his own place from where he was seen last. */
function goesOn(g: Controller, clip: Clip, last: Looks): void {
  const [left, top, right, bottom] = boxOf(last, g.library.pictures);
  const from = placeAmong(g, clip, [last]) ?? centredAt(g, clip, [(left + right) / 2, (top + bottom) / 2], 1);
  const home = placeOf(clip);
  let ticks = GOES_ON;
  overlay(g, clip, () => (ticks ? onWay(clip, from, home, 1 - (ticks-- / GOES_ON) ** 2, 0) : void land(g, clip)));
}

/** It flies to those who stand there from now on, or get it. Until it has come these are seen as before, and so are all whom their acts draw, too. */
export function setDown(g: Controller, held: Clip, { stood, hung }: Before, clips: readonly Clip[], { at, low, high, lands }: Drop): void {
  held.over = undefined;
  const looks = clips.map(looksOf);
  const [left, top, right, bottom] = boxOf(looks.flat(), g.library.pictures);
  if (!hung || (!at && left > right)) return;
  // whoever sits at a table reaches far below the stage
  const [x, y, size = 1] = at ?? [(left + right) / 2, (top + Math.min(bottom, BOTTOM)) / 2];
  const to = (!at && placeAmong(g, held, looks)) || centredAt(g, held, [x, y], size);
  // the farther, the higher: over the others' heads, but not off the stage
  const room = Math.min(hung.y, to.y) - held.y + boxOf(itemsOf(held), g.library.pictures)[1] - TOP;
  const far = Math.hypot(to.x - hung.x, to.y - hung.y);
  const rise = within(0, low ? 26 : Math.max(26, far * (high ? 0.6 : 1 / 3)), room);
  held.over = onWay(held, hung, to, 1);
  const last = itemsOf(held);
  let ticks = 0;
  overlay(g, held, () => (ticks < SET_DOWN ? onWay(held, hung, to, ticks++ / SET_DOWN, rise) : undefined));
  const isSeen = (looks: Looks) => looks.some(({ kind }) => kind === 'picture');
  const waiting = [...stood].filter(([clip, looked]) => clips.includes(clip) || (isSeen(looked) && !isSeen(looksOf(clip))));
  for (const [clip, looked] of waiting) clip.still = looked;
  g.clock.after(((SET_DOWN - 0.5) * 1000) / 24, () => {
    for (const [clip] of waiting) clip.still = undefined;
    if (lands) for (const clip of clips) at || clips.length < 2 ? land(g, clip) : goesOn(g, clip, last);
  });
}
