/** What is missing on the tray? Three times a toy vanishes, and twice it comes back. Then Mom is there, and the day is over. */
import type { Game } from '../../library/game.ts';
import { inChapters, type Story } from '../../library/level.ts';
import { applause } from '../../library/shared/sparks.ts';
import { guessing, wonders } from './chapters/guessing.ts';
import { home } from './chapters/home.ts';
import { prize } from './chapters/prize.ts';
import { taking } from './chapters/taking.ts';
import { aside, toyNames } from './toys.ts';

function setUp(g: Game, again: boolean): void {
  // what earlier levels have counted would cut laughter and applause short
  if (!again) g.laughCount = g.clapCount = 0;
  g.hide('mom1', 'mom2', 'tray1', ...toyNames.map(aside));
  g.scene('zoomTray').stopAt(0);
  for (const name of ['zoomTray', 'zoomBack', 'picobjectall', 'love', 'stars', 'joy', ...Object.keys(wonders)]) g.scene(name).visible = false;
  // what lies half under the carer's skirt is taken through it
  g.shut('droptray', 'dropmom2', 'caretaker1');
  g.open('tray', 'wynna1', 'ethan1', 'matt1');
  g.currentBaby = g.scene('wynna1');
  g.currentChar = g.scene('caretaker1');
  g.responseTime = 0;
  g.kidsHintCalled = false;
  g.hang('chint', 250, 212);
  g.ask('chint h_tray');
}

export const story: Story = {
  setUp,
  tick: ['end', 'setUp', 'pops', 'patience'],
  end: { who: 'wynna1', after: 80 },
  press: applause,
  ...inChapters(taking, guessing, prize, home),
};
