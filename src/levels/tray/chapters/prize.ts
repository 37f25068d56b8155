/** Wynna has won the octopus. The carer herself wants to give it to her. */
import { cue, rejoice } from '../../../library/cue.ts';
import type { Chapter, Pick } from '../../../library/level.ts';

/** It hangs off the tray, at the carer's side, until the finger moves. */
const atHerSide = [286, 362] as const;
/** It is taken from wherever it lies: on the tray, or beside the carer. */
const octopus: Pick = {
  asks: 'chint h_askrewardoctopus',
  when: g => g.scene('tray1.octa').visible,
  take: 'Doctopus1',
  at: atHerSide,
  does: g => {
    for (const place of ['tray1.octa', 'trayoctopus1']) g.scene(place).visible = false;
  },
};

export const prize: Chapter = {
  picks: {
    droptray: [octopus],
    // out from under her skirt
    trayoctopus1: [{ ...octopus, at: [96, 372] }],
    caretaker1: [{ asks: 'chint h_rewardoctopus', take: 'Doctopus1', at: atHerSide, does: g => cue(g, { caretaker1: 'normal' }) }],
  },
  drops: {
    Doctopus1: [
      {
        asks: 'chint h_askrewardoctopus',
        on: 'caretaker1.chit',
        does: g => {
          g.shut('droptray');
          cue(g, { caretaker1: 'givereward', wynna1: 'lookct' });
        },
      },
      {
        asks: 'chint h_rewardoctopus',
        on: 'wynna1.wynnahit',
        arc: 0.1,
        // nobody grudges it her
        does: g => rejoice(g, 'wynna1', { caretaker1: 'lookwynna', wynna1: 'thanks', ethan1: 'clap', matt1: 'clap', ava1: 'clap' }),
      },
    ],
  },
  after: {
    'wynna1 hurray': g => {
      g.ask('chint h_askrewardoctopus');
      g.open('trayoctopus1');
      cue(g, { caretaker1: 'normal', ethan1: 'normal', matt1: 'normal', ava1: 'normal', wynna1: 'normal' });
    },
    'caretaker1 givereward': g => {
      g.ask('chint h_rewardoctopus');
      g.open('caretaker1');
      cue(g, { caretaker1: 'Expnormalocta' });
    },
  },
};
