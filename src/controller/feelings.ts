import type { Being } from '../library/game.ts';
import type { Clip } from '../stage/index.ts';
import type { Controller } from './state.ts';

const UPSET: readonly Being[] = ['fretting', 'crying'];
/** Whoever is in one of these has something else on his mind. */
const BUSY: readonly Being[] = ['acting', 'rejoicing', ...UPSET];
const isAny = (states: readonly Being[], who: Clip) => states.includes(who.note as Being);

/** Who is upset, and who feels with him. */
export function feelingsOf(g: Controller) {
  let somebodyIsUpset = false;
  let now = -1;
  return {
    feelsWith(eyes: Clip): boolean {
      if (now !== g.clock.now) {
        now = g.clock.now;
        somebodyIsUpset = !!g.currentStep?.children.some(who => who.visible && isAny(UPSET, who as Clip));
      }
      if (!somebodyIsUpset) return false;
      for (let clip = eyes.parent; clip; clip = clip.parent) if (isAny(BUSY, clip)) return false;
      return true;
    },
  };
}
