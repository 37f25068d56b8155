import type { Being, Demand, Game } from './game.ts';
import { type Drop, type Pick, partsOf } from './level.ts';

/** Everybody to a state of theirs, by label or frame; whoever wasn't there appears. */
export function cue(g: Game, states: Readonly<Record<string, string | number>>): void {
  for (const [who, state] of Object.entries(states)) {
    g.scene(who).visible = true;
    g.scene(who).stopAt(state);
  }
}

/** Something joyful appears, and plays from its beginning. */
export function springsUp(g: Game, ...things: readonly string[]): void {
  for (const thing of things) {
    g.scene(thing).visible = true;
    g.scene(thing).playFrom(0);
  }
}

/** A great moment: confetti flies, and as long as she is happy all others hop, one after the other. */
export function rejoice(g: Game, happy: string, states: Readonly<Record<string, string>>, ...more: readonly string[]): void {
  cue(g, states);
  springsUp(g, 'joy');
  const others = Object.keys(states).filter(who => who !== happy);
  g.beckon(() => g.scene(happy).note === ('rejoicing' satisfies Being), ...others, ...more);
}

/** Somebody is lifted from his place. His bubble is put away, but goes on asking until he is set down. */
export const lifted = (asks: Demand, take: string, does: (g: Game) => void): Pick => ({
  asks,
  take,
  quiet: true,
  does: g => {
    g.scene(partsOf(asks)[0]).visible = false;
    does(g);
  },
});
/** He stands in his new place, which was open to drops only for him; others that count as well follow it. */
export const setDown = (asks: Demand, on: Drop['on'], lands: Drop['lands'], does: (g: Game) => void): Drop => ({
  asks,
  on,
  lands,
  does: g => {
    g.shut([on].flat()[0]);
    does(g);
  },
});
