/** Things travel: what is picked up flies into the hand and hangs there, what is set down flies to its place. Only what is seen does: who stands where is settled in the tick of the tap. */
import { keepFace } from '../characters/motion/feeling.ts';
import type { Drop, Pick } from '../library/level.ts';
import { type Box, Clip, itemsOf, type Point, times } from '../stage/index.ts';
import { centredAt, type Looks, looksOf, middleOf, type Place, picturesIn, placeAmong, placeOf, placeWith, shownAt, sidesOf } from './places.ts';
import { land, overlay } from './spring.ts';
import type { Controller } from './state.ts';

/** ticks that a way takes: into the hand, and down again */
export const [TAKEN, SET_DOWN] = [6, 7];
/** the stage, but for its edge */
const [LEFT, TOP, RIGHT, BOTTOM] = [6, 6, 794, 474];
/** Who is as tall as this is somebody, and keeps his size. Things come nearer when they are taken. */
const CHILD = 130;
/** so far the finger goes until what it carries has come to it */
const FOLLOWS = 60;

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));
const between = (from: number, to: number, part: number) => from + part * (to - from);
/** a part of the way from place to place, which is an arc */
function onWay(from: Place, to: Place, part: number, rise: number): Place {
  const now = (name: keyof Place) => between(from[name], to[name], part);
  return { x: now('x'), y: now('y') - 4 * rise * part * (1 - part), size: now('size') };
}

/** Eyes blink in rounds that begin with open ones. */
export function openEyes(clip: Clip): void {
  if (clip.find('pupil')) clip.playFrom(0);
  else for (const child of clip.children) if (child instanceof Clip) openEyes(child);
}

/** what is seen before a tap changes it: what is held, and all who stand in the scene, but not what can be carried, nor bubbles, which show the same things small */
export function seenBefore(g: Controller) {
  const { dragObject: held, level, currentStep } = g;
  const apart = Object.keys({ ...level?.drops, ...level?.homes, ...level?.bubbles }).map(g.scene);
  const all = currentStep?.children.filter(child => child instanceof Clip) ?? [];
  const stood = all.filter(clip => !apart.includes(clip)).map(clip => ({ clip, looked: looksOf(clip), copy: clip.copy() }));
  return { stood, hung: held && { ...placeOf(held), looked: itemsOf(held) } };
}
type Before = ReturnType<typeof seenBefore>;

/** what a tap has taken away */
function goneSince({ stood }: Before): Looks {
  const now = new Set(stood.flatMap(({ clip }) => picturesIn(looksOf(clip))).map(({ id, m }) => `${id} ${m}`));
  return stood.flatMap(({ looked }) => picturesIn(looked)).filter(({ id, m }) => !now.has(`${id} ${m}`));
}

/** It is held as it was taken, only a little higher, and so hides no other face than it did. */
export function flyIntoHand(g: Controller, held: Clip, before: Before, { at, from: source }: Pick): void {
  held.over = undefined;
  const sides = sidesOf(g, held);
  const [, top, , bottom] = sides;
  const isThing = bottom - top < CHILD;
  // what others wore or held looked otherwise there: it comes out below the finger
  const below: Point = [held.x, isThing ? held.y + 24 + 0.4 * (bottom - top) : held.y];
  const from = placeAmong(g, held, goneSince(before)) ?? centredAt(g, held, [...(source && at ? at : below), isThing ? 0.8 : 1]);
  const size = isThing ? 1 : from.size;
  // what grows does so downwards
  const rest = at ? centredAt(g, held, [...at, size]) : { x: from.x, y: from.y - 12 - (size - from.size) * top, size };
  hang(g, held, sides, from, rest);
}

/** From where it was it flies to where it rests beside the finger. Once the finger moves, it has hold of it. It never leaves the stage. */
function hang(g: Controller, held: Clip, [left, top, right, bottom]: Box, from: Place, { x: restX, y: restY, size }: Place): void {
  const { x: tapX, y: tapY } = held;
  const [aside, down] = [restX - tapX, restY - tapY];
  const [asideInHand, downInHand] = [within(-size * right, aside, -size * left), within(-size * bottom, down, -size * top)];
  let [ticks, lean, last, moved] = [0, 0, tapX, 0];
  overlay(g, held, () => {
    if (g.dragObject !== held) return undefined;
    moved = Math.max(moved, Math.min(1, Math.hypot(held.x - tapX, held.y - tapY) / FOLLOWS));
    const to = {
      x: within(LEFT - size * left, held.x + between(aside, asideInHand, moved), RIGHT - size * right),
      y: within(TOP - size * top, held.y + between(down, downInHand, moved), BOTTOM - size * bottom),
      size,
    };
    // it sways after quick moves, and hovers: it stands on nothing
    lean = within(-0.25, 0.8 * lean + 0.003 * (held.x - last), 0.25);
    last = held.x;
    const hover = Math.sin(ticks / 8);
    const now = onWay(from, to, Math.min(1, ticks++ / TAKEN), 26);
    return shownAt(held, { ...now, y: now.y + 2.5 * hover }, lean + 0.02 * hover);
  });
}

/** down from the hand: the farther, the higher, but not off the stage */
function fly(g: Controller, clip: Clip, from: Place, to: Place, { arc = 1 / 3, turns }: Drop, then = () => {}): void {
  const sides = sidesOf(g, clip);
  const room = Math.max(0, Math.min(from.y, to.y) + sides[1] - TOP);
  const rise = Math.min(arc * Math.hypot(to.x - from.x, to.y - from.y), room);
  let ticks = 0;
  overlay(g, clip, () => {
    const part = ticks++ / SET_DOWN;
    if (part === 1) return void then();
    const now = onWay(from, to, part, rise);
    // who turns round is never as thin as paper
    const wide = turns ? (part < 0.5 ? 1 : -1) * (1 - 0.35 * Math.sin(part * Math.PI)) : 1;
    return times([wide, 0, 0, 1, (1 - wide) * (now.x + now.size * middleOf(sides)[0]), 0], shownAt(clip, now));
  });
}

/** They are seen as they were, breathing and blinking, while their clips do already what follows. */
function waitFor(g: Controller, waiting: Before['stood'], then: () => void): void {
  for (const { clip, copy } of waiting) clip.standIn = copy;
  let ticks = SET_DOWN;
  const off = g.currentStep?.on('tick', () => {
    if (--ticks) {
      for (const { clip, copy } of waiting) {
        for (const child of copy.children) if (!clip.children.includes(child)) child.advance(true);
        keepFace(copy);
      }
      return;
    }
    off?.();
    for (const { clip } of waiting) clip.takeOver();
    then();
  });
}

/** It flies to those who stand there from now on, or get it. Until it has come these are seen as before, and so are all whom their acts draw, too. */
export function flyToPlace(g: Controller, held: Clip, { stood, hung }: Before, clips: readonly Clip[], row: Drop): void {
  held.over = undefined;
  if (!hung) return;
  // some are carried together and stand apart: each flies by himself, from where he was seen in the hand
  if (!row.at && clips.length > 1) {
    for (const clip of clips) {
      const home = placeOf(clip);
      fly(g, clip, placeWith(g, clip, hung.looked) ?? home, home, row, () => land(g, clip));
    }
    return;
  }
  const to = row.at ? centredAt(g, held, row.at) : placeWith(g, held, clips.flatMap(looksOf));
  if (!to) return;
  fly(g, held, hung, to, row);
  const isSeen = (looks: Looks) => picturesIn(looks).length > 0;
  const waiting = stood.filter(({ clip, looked }) => clips.includes(clip) || (isSeen(looked) && !isSeen(looksOf(clip))));
  waitFor(g, waiting, () => {
    if (row.lands) for (const clip of clips) land(g, clip);
  });
}
