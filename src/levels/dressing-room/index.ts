import type { Classes, Game } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { bubbles, demands, taps } from './demands.ts';

/** level 2 */
export const clips: Classes = [...bubbles];

/** Matt's clothes are layers of his body, each with its own things to wear; what he put on later counts. */
function dress(g: Game): void {
  const wear = (what: string, ...layers: string[]) => {
    for (const layer of layers) g.scene(`matt.inmatt8.${layer}`).stopAt(what);
  };
  if (g.dress1Drop || g.dress2Drop) wear(g.dress2Drop ? 'dress2' : 'dress1', 'body', 'arm1', 'arm2', 'pant');
  if (g.socksDrop || g.shoesDrop) wear(g.shoesDrop ? 'shoes' : 'socks', 'foot1', 'foot2');
}

export const level: Level = {
  scene: 'Level2',
  music: { id: 'IngameSound2_Playden', holder: 'step2MSC', volume: 0.2 },
  ...demands,
  taps,
  setUp() {},
  tick: ['end', 'moods', g => g.setVisibility(), dress, 'pops', 'setUp'],
  end: { who: 'wynna', after: 50 },
  picks: {},
  drops: {},
  homes: { Dbluedress: [247, 147], Dyellowdress: [303, 144], Dreddress: [372, 140], Ddress: [442, 140] },
};
