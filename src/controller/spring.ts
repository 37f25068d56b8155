import { boxOf, type Clip, itemsOf, type Node, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

type Size = readonly [wide: number, tall: number, up?: number];
/** Squashes and stretches a clip about a point for a few ticks, whatever else moves it. */
function spring(g: Controller, clip: Clip, sizes: readonly Size[], about: () => Point): void {
  const left = sizes.values();
  const step = () => {
    const { value } = left.next();
    if (!value) off?.();
    const [wide, tall, up = 0] = value ?? [1, 1];
    const [x, y] = about();
    clip.over = value && [wide, 0, 0, tall, x * (1 - wide), y * (1 - tall) - up];
  };
  const off = g.currentStep?.on('tick', step);
  step();
}

/** Who is taller than this gives no more than somebody of that height: a grown-up is no rubber doll. */
const SOFT = 120;
/** on what it stands on, and as wide as its height leaves it */
function standing(g: Controller, clip: Clip, heights: readonly (readonly [tall: number, up?: number])[]): void {
  const [left, top, right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  const gives = Math.min(1, SOFT / (bottom - top));
  const sizes = heights.map(([height, up]): Size => {
    const tall = 1 + gives * (height - 1);
    return [1 / Math.sqrt(tall), tall, up];
  });
  if (left < right) spring(g, clip, sizes, () => [(left + right) / 2, bottom]);
}

/** What is set down gives under its own weight, springs up a little, and stands. */
export const land = (g: Controller, clip: Clip): void => standing(g, clip, [[0.92], [0.85], [0.9], [1.03], [1.05], [1.02]]);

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
          } else if (now === 'later') ticks = first;
          else if (ticks++ % EVERY === 0) standing(g, clip, hop);
        }),
      ];
    }
  },
});

/** A bubble that swells for a moment: this is what is wanted. */
export function nod(g: Controller, bubble: Clip): void {
  if (bubble.over) return;
  const [left, top, right, bottom] = boxOf(itemsOf(bubble), g.library.pictures);
  const sizes = [1.06, 1.14, 1.18, 1.14, 1.06, 0.98, 0.96, 0.98].map((size): Size => [size, size]);
  spring(g, bubble, sizes, () => [(left + right) / 2, (top + bottom) / 2]);
}

const tallness = (g: Controller, clip: Node): number => {
  const [, top, , bottom] = boxOf(itemsOf(clip as Clip, clip.parent?.stageMatrix()), g.library.pictures);
  return bottom - top;
};
/** What is picked up comes towards us, as large at first as it stood there. */
export function lift(g: Controller, clip: Clip, source: Node): void {
  const stood = tallness(g, source) / tallness(g, clip);
  // some have gone from there already
  const first = stood > 0 ? Math.min(1, Math.max(0.62, stood)) : 0.86;
  spring(
    g,
    clip,
    [first, (first + 2) / 3, 1.08, 1.04].map((size): Size => [size, size]),
    () => [clip.x, clip.y],
  );
}
