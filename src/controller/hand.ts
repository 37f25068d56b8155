import type { Pointing } from '../library/level.ts';
import type { Controller } from './state.ts';

/** The hand that shows where to tap: on what is asked for, and, while it is carried, on where it belongs. */
export function handOf(g: Controller) {
  function point({ hand, hand_1, left = 0, opens = [], does }: Pointing) {
    if (hand !== undefined) {
      g.scene('hand').stopAt(hand);
      g.scene('hand').regX = left;
    }
    if (hand_1 !== undefined) g.scene('hand_1').stopAt(hand_1);
    g.open(...[opens].flat());
    does?.(g);
  }
  return {
    SetHand() {
      if (!g.level) return;
      const { asked, carried } = g.level;
      for (const [turn, wish] of g.wishes().entries()) {
        const row = asked[wish];
        // there is one hand for all
        if (row && turn === 0) point(row);
        // and whoever has to wait while another is served hops again after that
        if (row?.hops) g.beckon(() => g.asks(wish, true) && (g.dragObject ? 'later' : true), ...[row.hops].flat());
      }
      const { dragObject } = g;
      if (!dragObject) return;
      const held = carried.find(({ what, asks, seen }) => dragObject === g.scene(what) && g.asks(typeof asks === 'string' ? asks : asks(g), seen));
      if (!held) return;
      point(held);
      if (held.hops) g.beckon(() => g.dragObject === dragObject, ...[held.hops].flat());
    },
  };
}
