import { type Key, oval, type Placed, type Point, type States, type Track } from '../../stage/index.ts';
import type { Art, Classes } from '../game.ts';
import type { Tap } from '../level.ts';
import { untouched } from '../scenery.ts';
import { piece } from '../stills.ts';

/** where the tapping hand's rings spread, in its own units */
export const fingertip: Point = [-8.9, -20];
/** So much larger than the scenes ask for: at arm's length on a phone a small child must see it. The place where it taps stays. */
const SEEN = 1.5;
const ring = { x: fingertip[0], y: fingertip[1], turn: 138.3 };
const spreads = (from: number, scale: number, grown: number): Record<number, Key> => ({
  0: { on: false },
  [from]: { on: true, scale, alpha: 1, jump: true },
  [from + 7]: { scale: grown, alpha: 0 },
  [from + 8]: { on: false },
});

/** It draws back with its finger up, taps, and rests there a moment while the rings spread. */
const part = (of: string, at: { x: number; y: number; rx: number; ry: number }, lifted: number): Track => ({
  of,
  ...at,
  turn: 138.3,
  keys: {
    1: {},
    6: { x: at.x - 8, y: at.y + 3, turn: 138.3 - lifted, ease: 0.6 },
    9: { x: at.x + 1, y: at.y, turn: 139.5, ease: -1 },
    12: { x: at.x, turn: 138.3, ease: 1 },
  },
});
const tapping: Art = {
  name: 'tappingHand',
  frames: 20,
  layers: [
    part('tappingFist', { x: -59.1, y: -6.9, rx: 20, ry: 6.2 }, 5),
    part('tappingFinger', { x: -38.7, y: 0.6, rx: 18.9, ry: 10 }, -16),
    { of: 'tapRing', ...ring, keys: spreads(11, 0.512, 1) },
    { of: 'tapRingWide', ...ring, keys: spreads(9, 0.8, 1.6) },
  ],
  scripts: { 0: untouched },
};

/** A pool of light on the ground with two small footprints: here somebody is to stand. */
const print = (x: number, y: number) => oval(x, y, 8.5, 6.5) + oval(x, y - 11, 6, 3.2);
const spot: Art = {
  name: 'standsHere',
  layers: [
    { draw: print(-12, 3) + print(13, 6), fill: 'rgba(70, 112, 92, 0.6)' },
    { draw: oval(0, 0, 60, 24), fill: 'rgba(255, 252, 205, 0.8)' },
    { draw: oval(0, 0, 70, 29), fill: 'rgba(255, 250, 200, 0.45)' },
  ],
};

/** A level's hand pointer: frame n taps at the place n, and is called as whoever is tapped on. `at` is where the scene puts it, off the stage, where frame 0 leaves it. */
export function pointer(name: string, at: { x: number; y: number; scale?: number }, size: number, taps: Readonly<Record<number, Tap>>): Art {
  const hand: Placed = { of: 'tappingHand', name: 'hand2', scale: size * SEEN };
  const grown = at.scale ?? 1;
  const frames = 1 + Math.max(...Object.keys(taps).map(Number));
  const states: States['states'] = Object.fromEntries(
    Array.from({ length: frames }, (_, frame) => {
      const tap = taps[frame];
      if (!frame) return [0, [hand]];
      if (!tap) return [frame, []];
      const there = ([x, y]: Point) => ({ x: (x - at.x) / grown, y: (y - at.y) / grown });
      const tapped = { same: hand, ...there(tap.at), rx: fingertip[0], ry: fingertip[1], turn: tap.turn ?? 0 };
      return [frame, tap.stands ? [{ of: 'standsHere', ...there(tap.stands) }, tapped] : [tapped]];
    }),
  );
  // of two that tap on the same the first is meant
  const labels: Record<string, number> = {};
  for (const [frame, { on }] of Object.entries(taps)) if (on) labels[on] ??= +frame;
  return {
    name,
    labels,
    layers: [{ states }],
    scripts: {
      0: (g, self) => {
        untouched(g, self);
        self.stop();
      },
    },
  };
}

/** the hand that follows a mouse */
const cursor: Art = {
  name: 'mouseHand',
  layers: [{ of: '_mouseHand', x: -28.8, y: -22.9, scale: 0.346 }],
  scripts: {
    0: (_, self) => {
      self.stop();
      self.mouseChildren = false;
    },
  },
};

export const clips: Classes = [
  tapping,
  spot,
  cursor,
  ...piece('tappingFist', '_guidingFist', -27.9, -24.7, 0.5),
  ...piece('tappingFinger', '_guidingFinger', -18.6, -17.2, 0.5),
  ...piece('tapRing', '_tapRing', -10.9, -11, 0.5),
  ...piece('tapRingWide', '_tapRingWide', -11.2, -11.4, 0.5),
];
