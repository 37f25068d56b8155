/*
 * Builds the level on the shared demands and taps, and adds two ticks for the car: one flag brings
 * it in, another starts the count that moves the step on.
 */
import type { Classes, Game } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import { bubbles, demands, taps } from './demands.ts';

/** level 3 */
export const clips: Classes = [...bubbles];

function carComes(g: Game): void {
  if (!g.setcaree) return;
  g.setcaree = false;
  const car = g.scene('car');
  car.visible = true;
  car.stopAt('comein');
}
/** when the car has been away for two seconds, the way leads indoors */
function carLeaves(g: Game): void {
  // The count grows only while cardonee is set. The 50th such tick gets through, and clearing both
  // lets the next drive count from nothing.
  if (!g.cardonee || ++g.cardonee1 < 50) return;
  g.cardonee1 = 0;
  g.cardonee = false;
  g.currentStep?.playFrom(2);
}

export const level: Level = {
  scene: 'Level3',
  music: { id: 'IngameSound3_Playden', holder: 'step3MSC', volume: 0.2 },
  ...demands,
  taps,
  setUp() {},
  tick: [carComes, 'moods', 'end', carLeaves, 'setUp', 'pops'],
  end: {
    who: 'wynna5',
    after: 80,
    meanwhile: g => {
      g.mattHintCalled = false;
    },
  },
  picks: {},
  drops: {},
};
