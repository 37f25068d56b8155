/*
 * Sets up the fifth level from its demands and taps, with its own music and end.
 */
import type { Classes } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { bubbles, demands, taps } from './demands.ts';

/** level 5 */
export const clips: Classes = [...bubbles];

export const level: Level = {
  scene: 'Level5',
  music: { id: 'IngameSound5_Playden', holder: 'step5MSC', volume: 0.1 },
  ...demands,
  taps,
  // A repeated set-up leaves kidsHintCalled as it is; the first one clears it.
  setUp(g, again) {
    // whom lunch has left waiting
    if (!again) g.kidsHintCalled = false;
  },
  tick: ['end', 'setUp', 'pops', 'moods'],
  end: { who: 'wynna1', after: 80 },
  picks: {},
  drops: {},
};
