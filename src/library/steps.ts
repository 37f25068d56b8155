/** How somebody walks up to the place that the scene has for him, whatever he does meanwhile. */
import { type Clip, eases } from '../stage/index.ts';
import type { Game } from './game.ts';

export interface Way {
  /** where he comes from, off his place, and how large he is there */
  from: readonly [x: number, y: number, size?: number];
  steps: number;
  /** how high a step lifts him */
  up: number;
}
const TICKS = 4;

/** He is so many ticks on his way; returns whether he is still coming. His feet move only while they are off the ground. */
export function comes(who: Clip, ticks: number, { from: [x, y, size = 1], steps, up }: Way): boolean {
  const done = Math.max(0, ticks / TICKS);
  if (done >= steps) {
    who.over = undefined;
    return false;
  }
  const left = 1 - (Math.floor(done) + eases.quadInOut(done % 1)) / steps;
  const scale = 1 + (size - 1) * left;
  who.over = [scale, 0, 0, scale, x * left + (1 - scale) * who.x, y * left + (1 - scale) * who.y - up * Math.sin((done % 1) * Math.PI)];
  return true;
}

/** He sets out now. */
export function setsOut(g: Game, who: string, way: Way): void {
  let ticks = 0;
  const walk = () => {
    if (!comes(g.scene(who), ticks++, way)) off?.();
  };
  const off = g.currentStep?.on('tick', walk);
  walk();
}
