import type { Being } from '../library/game.ts';
import type { Clip } from '../stage/index.ts';
import type { Controller } from './state.ts';

const UPSET = new Set<string | undefined>(['fretting', 'crying'] satisfies Being[]);
/** Whoever is in one of these has something else on his mind. */
const BUSY = new Set<string | undefined>(['acting', 'rejoicing', ...UPSET] satisfies (string | undefined)[]);

/** Who is upset, and who feels with him. */
export function feelingsOf(g: Controller) {
  let upset = false;
  let now = -1;
  return {
    feelsWith(eyes: Clip): boolean {
      if (now !== g.clock.now) {
        now = g.clock.now;
        upset = !!g.currentStep?.children.some(who => who.visible && UPSET.has((who as Clip).note));
      }
      if (!upset) return false;
      for (let clip = eyes.parent; clip; clip = clip.parent) if (BUSY.has(clip.note)) return false;
      return true;
    },
  };
}
