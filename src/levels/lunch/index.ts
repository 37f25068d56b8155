/*
 * Puts the lunch level together from its tables and adds a tick that points the hand at the door.
 */
import type { Classes, Game } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { bubbles, demands, taps } from './demands.ts';

/** level 4 */
export const clips: Classes = [...bubbles];

/** nobody asks for anything yet: the hand alone shows the door */
function showDoor(g: Game): void {
  // The count rises even while startHint is off, because it stands first; calls 1 to 29 return.
  if (++g.startHintCount < 30 || !g.startHint) return;
  g.startHint = false;
  g.startHintCount = 0;
  g.scene('hand').stopAt(15);
}

export const level: Level = {
  scene: 'Level4',
  music: { id: 'IngameSound4_Playden', holder: 'step4MSC', volume: 0.1 },
  ...demands,
  taps,
  setUp() {},
  tick: ['setUp', 'end', 'moods', 'pops', showDoor],
  end: { who: 'wynna4', after: 80 },
  picks: {},
  drops: {},
};
