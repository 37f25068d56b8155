/** The car comes, takes everybody to the nursery, and drives off. */

import { cue, lifted } from '../../../library/cue.ts';
import type { Game } from '../../../library/game.ts';
import type { Chapter } from '../../../library/level.ts';

/**
 * `opendoor` serves while nobody sits inside, before they get in and again after they are lifted
 * out; `opendoor1` serves on arrival, with them still in the car.
 */
function openCar(g: Game, doors: 'opendoor' | 'opendoor1'): void {
  g.caropenSND = g.playSound('CarOpen_Playden');
  g.scene('car').stopAt(doors);
}
/** the hand tells how far they have come: there are no wishes once they have arrived */
const shows = (place: string) => (g: Game) => g.scene('hand').currentLabel === place;

/**
 * The way out is led by wishes, the arrival by labels: the hand goes from `hitcar` to `dropall11`,
 * and each step tests for its own label.
 */
export const ride: Chapter = {
  picks: {
    hitcar: [
      {
        asks: 'momhint_1 h_car',
        quiet: true,
        does: g => {
          g.served('momhint_1');
          openCar(g, 'opendoor');
          g.scene('outmom').stopAt('normal');
          g.ask('momhint_1 h_pickall');
        },
      },
      {
        // This label is set when the street has run by. Opening the door changes it, so a second
        // tap no longer matches.
        when: g => g.scene('car').currentLabel === 'carstop1',
        quiet: true,
        does: g => {
          openCar(g, 'opendoor1');
          g.open('pickcarchar');
          g.scene('hand').stopAt('hitcar');
        },
      },
    ],
    hitboth: [
      lifted('momhint_1 h_pickall', 'Dboth', g => {
        g.shut('hitboth');
        cue(g, { outmom: 'blank', outwynna: 'blank' });
      }),
    ],
    pickcarchar: [
      {
        // Both must hold: the hand points at the car, and the door stands open with them inside.
        when: g => shows('hitcar')(g) && g.scene('car').currentLabel === 'opendoor1',
        take: 'Dboth',
        // out of the car, before it
        at: [318, 356],
        quiet: true,
        does: g => {
          g.shut('pickcarchar');
          g.open('dropall11');
          // This one change ends the lifting and allows the setting down.
          g.scene('hand').stopAt('dropall11');
          g.scene('car').stopAt('opendoor');
        },
      },
    ],
  },
  drops: {
    Dboth: [
      {
        asks: 'momhint_1 h_pickall',
        on: 'hitcar',
        lands: 'car',
        does: g => {
          g.carcloseSND = g.playSound('CarClose_Playden');
          g.carSND = g.playSound('CarSound_Playden');
          g.scene('car').stopAt('run');
          // Frame 1 is for the drive, frame 2 for the arrival; without a current step it is
          // skipped.
          g.currentStep?.stopAt(1);
        },
      },
      {
        when: shows('dropall11'),
        on: 'dropall11',
        lands: ['outmom1', 'outwynna1'],
        // both at once
        at: [139, 303],
        does: g => {
          g.shut('dropall11');
          g.served('momhint_1');
          // The car leaves in the same moment as they stand outside, and is blanked when `goout`
          // ends.
          cue(g, { outmom1: 'normal', outwynna1: 'normal', car: 'goout' });
          g.carSND = g.playSound('CarSound_Playden');
          g.cardonee = true;
        },
      },
    ],
  },
  after: {
    'car comein': g => {
      g.ask('momhint_1 h_car');
      g.scene('car').stopAt('carstop');
    },
    // The street has run by: the car halts under another label than at home, so the next tap means
    // getting out.
    street: g => {
      g.scene('car').stopAt('carstop1');
      // Hidden until they are set down, or they would already stand beside the car that holds
      // them.
      g.scene('outmom1').visible = g.scene('outwynna1').visible = false;
      g.currentStep?.stopAt(2);
    },
    'car goout': g => g.scene('car').stopAt('blank'),
  },
};
