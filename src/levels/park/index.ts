import type { Classes } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { bubbles, demands, taps } from './demands.ts';

/** level 1 */
export const clips: Classes = [...bubbles];

export const level: Level = {
  scene: 'Level1',
  music: { id: 'IngameSound1_Playden', holder: 'step1MSC', volume: 0.2 },
  ...demands,
  taps,
  setUp() {},
  tick: ['setUp', 'end', 'pops', 'moods'],
  end: { who: 'wynna2_1', after: 80 },
  picks: {},
  drops: {},
};
