/** At any time somebody may tap on these, just to see. */
import type { Chapter, Pick } from '../../../library/level.ts';

/** It moves, unless it does already. The bin's lid is no toy while it stands open: the press that drops something in comes here, too. */
const plays = (thing: string, from = 1): readonly Pick[] => [
  {
    quiet: true,
    does: g => {
      const toy = g.scene(thing);
      if (!toy.parent?.children.includes(toy)) return;
      g.playSound('ClickSound_Playden');
      if (toy.currentFrame === 0) toy.playFrom(from);
    },
  },
];
export const toys: Chapter = { picks: { cartoy: plays('cartoy'), teddy: plays('teddy'), dustbin: plays('dustbin.lid', 10) } };
