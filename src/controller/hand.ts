import type { Bubble } from '../library/game.ts';
import { type Demand, type Pointing, partsOf } from '../library/level.ts';
import type { Controller } from './state.ts';

/** The hand that shows where to tap: on what is asked for, and, while it is carried, on where it belongs. */
export function handOf(g: Controller) {
  function point({ hand, hand_1, opens = [], hops = [], does }: Pointing, wanted: () => boolean) {
    if (hand !== undefined) g.scene('hand').stopAt(hand);
    if (hand_1 !== undefined) g.scene('hand_1').stopAt(hand_1);
    g.open(...[opens].flat());
    g.beckon(wanted, ...[hops].flat());
    does?.(g);
  }
  return {
    SetHand() {
      if (!g.level) return;
      const { bubbles, asked, carried } = g.level;
      const demands = Object.keys(asked) as Demand[];
      const asking = (Object.keys(bubbles) as Bubble[]).find(name => g.asks(name, undefined, true) && demands.some(demand => partsOf(demand)[0] === name));
      const wish = asking && g.scene(`${asking}.hint`).currentLabel;
      const row = asking && asked[`${asking} ${wish}`];
      if (row) point(row, () => !g.dragObject && g.asks(asking, wish, true));
      const { dragObject } = g;
      if (!dragObject) return;
      const held = carried.find(({ what, asks, seen }) => dragObject === g.scene(what) && g.asks(...partsOf(typeof asks === 'string' ? asks : asks(g)), seen));
      if (held) point(held, () => g.dragObject === dragObject);
    },
  };
}
