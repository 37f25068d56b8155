/** Things travel: what is picked up flies into the hand and hangs there, what is set down flies to its place. Only what is seen does: who stands where is settled in the tick of the tap. */
import type { Drop, Pick } from '../library/level.ts';
import { apply, type Box, boxOf, Clip, type DrawItem, identity, itemsOf, type Matrix, type Point } from '../stage/index.ts';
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
const middleOf = ([left, top, right, bottom]: Box): Point => [(left + right) / 2, (top + bottom) / 2];
const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

function placeOf({ over = identity, x, y }: Clip): Place {
  const [left, down] = apply(over, x, y);
  return { x: left, y: down, size: Math.hypot(over[0], over[1]) };
}
/** how far its sides are from its own place */
function sidesOf(g: Controller, clip: Clip): Box {
  const [left, top, right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  return [left - clip.x, top - clip.y, right - clip.x, bottom - clip.y];
}
function centredAt(g: Controller, clip: Clip, [x, y, size = 1]: NonNullable<Drop['at']>): Place {
  const [right, down] = middleOf(sidesOf(g, clip));
  return { x: x - size * right, y: y - size * down, size };
}
/** a part of the way from place to place, which is an arc */
function onWay(from: Place, to: Place, part: number, rise: number): Place {
  const now = (name: keyof Place) => from[name] + part * (to[name] - from[name]);
  return { x: now('x'), y: now('y') - 4 * rise * part * (1 - part), size: now('size') };
}
/** what is laid over a clip to show it at a place */
function shownAt({ x, y }: Clip, place: Place, lean = 0): Matrix {
  const [a, b] = [place.size * Math.cos(lean), place.size * Math.sin(lean)];
  return [a, b, -b, a, place.x - a * x + b * y, place.y - b * x - a * y];
}

type Looks = readonly DrawItem[];
const looksOf = (clip: Clip): Looks => (clip.visible && clip.parent?.children.includes(clip) ? itemsOf(clip) : []);

/** Eyes blink in rounds that begin with open ones. */
export function openEyes(clip: Clip): void {
  if (clip.find('pupil')) clip.playFrom(0);
  else for (const child of clip.children) if (child instanceof Clip) openEyes(child);
}

/** what is seen before a tap changes it: what is held, and all who stand in the scene, but not what can be carried, nor bubbles, which show the same things small */
export function seenBefore(g: Controller) {
  const { drops = {}, bubbles = {} } = g.level ?? {};
  const apart = [...Object.keys(drops), ...Object.keys(bubbles)].map(g.scene);
  const all = (g.currentStep?.children ?? []) as readonly Clip[];
  const stood = new Map(all.filter(clip => !apart.includes(clip)).map(clip => [clip, looksOf(clip)]));
  return { stood, hung: g.dragObject && placeOf(g.dragObject) };
}
type Before = ReturnType<typeof seenBefore>;

/** Where something carried would cover itself as others show it. Each picture that both show tells a place, and the one in the middle counts. */
function placeAmong(g: Controller, held: Clip, others: readonly Looks[]): Place | undefined {
  const picturesOf = (looks: Looks) =>
    looks.flatMap(item => {
      if (item.kind !== 'picture') return [];
      const [wide, tall] = g.library.pictures.size(item.id)!;
      const [x, y] = apply(item.m, wide / 2, tall / 2);
      return [{ id: item.id, x, y, size: Math.hypot(item.m[0], item.m[1]), far: Math.hypot(x - held.x, y - held.y) }];
    });
  // of several who look alike the nearest is meant
  const nearest = (pictures: ReturnType<typeof picturesOf>) => Math.min(...pictures.map(({ far }) => far));
  const there = others
    .map(picturesOf)
    .sort((a, b) => nearest(a) - nearest(b))
    .flat();
  const places = picturesOf(itemsOf(held)).flatMap(own => {
    const same = there.findIndex(({ id }) => id === own.id);
    if (same < 0) return [];
    // eye for eye: the other eye is compared with the next
    const [{ x, y, size: theirs }] = there.splice(same, 1);
    const size = theirs / own.size;
    return [{ x: x + size * (held.x - own.x), y: y + size * (held.y - own.y), size }];
  });
  const middle = (name: keyof Place) => places.map(place => place[name]).sort((a, b) => a - b)[places.length >> 1];
  return places.length ? { x: middle('x'), y: middle('y'), size: middle('size') } : undefined;
}

/** Where others show it, or else their middle; nowhere if nobody is to be seen. */
function placeWith(g: Controller, clip: Clip, others: readonly Looks[]): Place | undefined {
  const box = boxOf(others.flat(), g.library.pictures);
  const isSeen = box[0] < box[2];
  return placeAmong(g, clip, others) ?? (isSeen ? centredAt(g, clip, middleOf(box)) : undefined);
}

/** It is held as it was taken, only a little higher, and so hides no other face than it did. It never leaves the stage. */
export function hang(g: Controller, held: Clip, { stood }: Before, { at }: Pick): void {
  held.over = undefined;
  const [left, top, right, bottom] = sidesOf(g, held);
  const isThing = bottom - top < CHILD;
  // what looked otherwise there, as clothes do that somebody wore, comes out below the finger
  const below: Point = [held.x, isThing ? held.y + 24 + 0.4 * (bottom - top) : held.y];
  const from = placeAmong(g, held, [...stood.values()]) ?? centredAt(g, held, [...(at ?? below), isThing ? 0.8 : 1]);
  const size = isThing ? 1 : from.size;
  // what grows does so downwards
  const rest = at ? centredAt(g, held, [...at, size]) : { x: from.x, y: from.y - 12 - (size - from.size) * top };
  const [aside, down] = [rest.x - held.x, rest.y - held.y];
  let [ticks, lean, before] = [0, 0, held.x];
  overlay(g, held, () => {
    if (g.dragObject !== held) return undefined;
    const to = {
      x: within(LEFT - size * left, held.x + aside, RIGHT - size * right),
      y: within(TOP - size * top, held.y + down, BOTTOM - size * bottom),
      size,
    };
    // it sways after quick moves
    lean = within(-0.25, 0.8 * lean + 0.003 * (held.x - before), 0.25);
    before = held.x;
    return shownAt(held, onWay(from, to, Math.min(1, ticks++ / TAKEN), 26), lean);
  });
}

/** Some are set down together and stand apart: each goes on to his own place from where he was seen last. */
function goesOn(g: Controller, clip: Clip, last: Looks): void {
  const home = placeOf(clip);
  const from = placeWith(g, clip, [last]) ?? home;
  let ticks = GOES_ON;
  overlay(g, clip, () => (ticks ? shownAt(clip, onWay(from, home, 1 - (ticks-- / GOES_ON) ** 2, 0)) : void land(g, clip)));
}

/** It flies to those who stand there from now on, or get it. Until it has come these are seen as before, and so are all whom their acts draw, too. */
export function setDown(g: Controller, held: Clip, { stood, hung }: Before, clips: readonly Clip[], { at, arc = 1 / 3, lands }: Drop): void {
  held.over = undefined;
  const to = at ? centredAt(g, held, at) : placeWith(g, held, clips.map(looksOf));
  if (!hung || !to) return;
  // the farther, the higher, but not off the stage
  const room = Math.max(0, Math.min(hung.y, to.y) + sidesOf(g, held)[1] - TOP);
  const rise = Math.min(arc * Math.hypot(to.x - hung.x, to.y - hung.y), room);
  held.over = shownAt(held, to);
  const last = itemsOf(held);
  let ticks = 0;
  overlay(g, held, () => (ticks < SET_DOWN ? shownAt(held, onWay(hung, to, ticks++ / SET_DOWN, rise)) : undefined));

  const isSeen = (looks: Looks) => looks.some(({ kind }) => kind === 'picture');
  const waiting = [...stood].filter(([clip, looked]) => clips.includes(clip) || (isSeen(looked) && !isSeen(looksOf(clip))));
  for (const [clip, looked] of waiting) clip.still = looked;
  g.clock.after(((SET_DOWN - 0.5) * 1000) / 24, () => {
    for (const [clip] of waiting) clip.still = undefined;
    if (lands) for (const clip of clips) at || clips.length < 2 ? land(g, clip) : goesOn(g, clip, last);
  });
}
