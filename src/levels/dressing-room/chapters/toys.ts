/** At any time somebody may tap on these, just to see. */
import type { Chapter, Pick } from '../../../library/level.ts';

/** it moves, unless it does already */
const plays = (thing: string, from = 1): readonly Pick[] => [
  {
    does: g => {
      if (g.scene(thing).currentFrame === 0) g.scene(thing).playFrom(from);
    },
  },
];
export const toys: Chapter = { picks: { cartoy: plays('cartoy'), teddy: plays('teddy'), dustbin: plays('dustbin.lid', 10) } };
