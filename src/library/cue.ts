import type { Game } from './game.ts';

/** Everybody to a state of theirs, by label or frame; whoever wasn't there appears. */
export function cue(g: Game, states: Readonly<Record<string, string | number>>): void {
  for (const [who, state] of Object.entries(states)) {
    g.scene(who).visible = true;
    g.scene(who).stopAt(state);
  }
}
