import { boxOf, type Clip, itemsOf, type Matrix, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

const ends = new WeakMap<Clip, () => void>();
/** Lays something over a clip in every tick until there is nothing more, whatever else moves it. What was laid over it before ends. */
export function overlay(g: Controller, clip: Clip, next: () => Matrix | undefined): void {
  ends.get(clip)?.();
  const end = g.currentStep?.on('tick', () => step()) ?? (() => {});
  ends.set(clip, end);
  const step = () => {
    const over = next();
    // it may have led over to another
    if (ends.get(clip) !== end) return;
    clip.over = over;
    if (!over) end();
  };
  step();
}

type Size = readonly [wide: number, tall: number, up?: number];
/** Squashes and stretches a clip about a point for a few ticks. */
function spring(g: Controller, clip: Clip, sizes: readonly Size[], [x, y]: Point): void {
  const left = sizes.values();
  overlay(g, clip, () => {
    const { value } = left.next();
    if (!value) return undefined;
    const [wide, tall, up = 0] = value;
    return [wide, 0, 0, tall, x * (1 - wide), y * (1 - tall) - up];
  });
}

/** Who is taller than this gives no more than somebody of that height: a grown-up is no rubber doll. */
const SOFT = 120;
/** on what it stands on, and as wide as its height leaves it; a unit is how large one of its parent's is on the stage */
function squash(g: Controller, clip: Clip, heights: readonly (readonly [tall: number, up?: number])[], unit = 1): void {
  clip.over = undefined;
  const [left, top, right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  const gives = Math.min(1, SOFT / (unit * (bottom - top)));
  const sizes = heights.map(([height, up = 0]): Size => {
    const tall = 1 + gives * (height - 1);
    return [1 / Math.sqrt(tall), tall, up / unit];
  });
  if (left < right) spring(g, clip, sizes, [(left + right) / 2, bottom]);
}

/** What is set down gives under its own weight, springs up a little, and stands. */
export const land = (g: Controller, clip: Clip): void => squash(g, clip, [[0.92], [0.85], [0.9], [1.03], [1.05], [1.02]]);

/** Who is tapped gives, and skips a little: so little that he may sit, speak or dance meanwhile. */
export function bounce(g: Controller, act: Clip): void {
  const [a, b] = act.parent!.stageMatrix();
  squash(g, act, [[0.93], [0.86], [0.92], [1.06, 4], [1.07, 7], [1.03, 7], [1, 4], [0.94], [0.97], [1.02]], Math.hypot(a, b));
}

const hop = [[0.94], [0.86], [0.9], [1.08, 5], [1.06, 11], [1.02, 14], [1, 14], [1.02, 10], [1.06, 4], [0.88], [0.86], [0.94], [1.03], [1.02]] as const;
/** ticks from hop to hop, and between the hops of several things */
const [EVERY, APART] = [56, 8];
const hopping = new WeakSet<Clip>();
export const beckoning = (g: Controller) => ({
  beckon(wanted: () => boolean | 'later', ...paths: string[]) {
    for (const [turn, path] of paths.entries()) {
      const clip = g.scene(path);
      if (hopping.has(clip)) continue;
      hopping.add(clip);
      const first = -APART * turn;
      let ticks = first;
      const off = [
        // whoever taps on something else is answered at once
        g.currentStep?.on('press', () => {
          if (ticks % EVERY > hop.length) ticks = first;
        }),
        g.currentStep?.on('tick', () => {
          const now = wanted();
          if (!now) {
            for (const listener of off) listener?.();
            hopping.delete(clip);
            // what is done now may show more than who hopped, and that stands still
            overlay(g, clip, () => undefined);
          } else if (now === 'later') ticks = first;
          else if (ticks++ % EVERY === 0) squash(g, clip, hop);
        }),
      ];
    }
  },
});

/** Something swells for a moment, from its middle or another point: this is what is wanted. */
export function nod(g: Controller, clip: Clip, from?: Point): void {
  if (clip.over) return;
  const [left, top, right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  const sizes = [1.06, 1.14, 1.18, 1.14, 1.06, 0.98, 0.96, 0.98].map((size): Size => [size, size]);
  spring(g, clip, sizes, from ?? [(left + right) / 2, (top + bottom) / 2]);
}
