import { boxOf, type Clip, itemsOf, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

type Size = readonly [wide: number, tall: number];
/** Squashes and stretches a clip about a point for a few ticks, whatever else moves it. */
function spring(g: Controller, clip: Clip, sizes: readonly Size[], about: () => Point): void {
  const left = sizes.values();
  const step = () => {
    const { value } = left.next();
    if (!value) off?.();
    const [wide, tall] = value ?? [1, 1];
    const [x, y] = about();
    clip.over = value && [wide, 0, 0, tall, x * (1 - wide), y * (1 - tall)];
  };
  const off = g.currentStep?.on('tick', step);
  step();
}

const given = [0.92, 0.85, 0.9, 1.03, 1.05, 1.02].map((tall): Size => [1 / Math.sqrt(tall), tall]);
/** What is set down gives under its own weight, springs up a little, and stands. */
export function land(g: Controller, clip: Clip): void {
  const [left, , right, bottom] = boxOf(itemsOf(clip), g.library.pictures);
  if (left < right) spring(g, clip, given, () => [(left + right) / 2, bottom]);
}

/** What is picked up comes towards us. */
export const lift = (g: Controller, clip: Clip): void =>
  spring(
    g,
    clip,
    [0.62, 0.86, 1.08, 1.04].map((size): Size => [size, size]),
    () => [clip.x, clip.y],
  );
