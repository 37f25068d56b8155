import type { Being } from '../library/game.ts';
import { forHeld } from '../library/level.ts';
import type { Clip } from '../stage/index.ts';
import type { Controller } from './state.ts';

/** Whoever is in one of these has something else on his mind. */
const BUSY = { glad: ['acting', 'rejoicing', 'crying'], worried: ['acting', 'rejoicing', 'crying', 'fretting'] } as const;
const isAny = (states: readonly Being[], who: Clip) => states.includes(who.note as Being);

/** Who is upset, who feels with him, and who sees that help is on its way. */
export function feelingsOf(g: Controller) {
  let felt = { worried: false, glad: false };
  let now = -1;
  function look(): typeof felt {
    // what has a place to go to is wanted: nobody frets any more, whatever his mood
    const glad = !!forHeld(g, g.level?.drops);
    const upset: readonly Being[] = glad ? ['crying'] : ['crying', 'fretting'];
    return { glad, worried: !!g.currentStep?.children.some(who => who.visible && isAny(upset, who as Clip)) };
  }
  return {
    feels(eyes: Clip, change: keyof typeof felt): boolean {
      if (now !== g.clock.now) {
        now = g.clock.now;
        felt = look();
      }
      if (!felt[change]) return false;
      for (let clip = eyes.parent; clip; clip = clip.parent) if (isAny(BUSY[change], clip)) return false;
      return true;
    },
  };
}
