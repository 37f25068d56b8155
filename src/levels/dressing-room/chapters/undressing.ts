/** Old clothes into the basket, the used nappy into the bin. */
import { cue } from '../../../library/cue.ts';
import type { Chapter } from '../../../library/level.ts';

/**
 * Matt's one hit area gives first the clothes, then the nappy, told apart by the hint. The way
 * leads from basket to bin to cupboard, and ends with h_nappy, the first hint of dressing.ts.
 */
export const undressing: Chapter = {
  picks: {
    mhit: [
      { asks: 'hint h_removedress', take: 'Dmattdress', at: [508, 350], does: g => g.scene('matt').stopAt('nodress') },
      { asks: 'hint h_dirtynappy', take: 'Ddirtynappy', at: [654, 348], does: g => g.scene('matt').stopAt('nonappy') },
    ],
    smalldoor: [
      {
        asks: 'hint h_smalldoor',
        quiet: true,
        does: g => {
          g.served('hint');
          g.cupboardopenSND = g.playSound('CupboardOpen_Playden');
          // State 1 is the open cupboard with everything still in it.
          cue(g, { smalldoor: 1, wynna: 'normaldress' });
          g.ask('hint h_nappy');
          g.shut('smalldoor');
        },
      },
    ],
  },
  drops: {
    Dmattdress: [
      {
        asks: 'hint h_removedress',
        on: 'basket.baskethit',
        lands: 'basket',
        does: g => {
          cue(g, { wynna: 'normaldress', basket: 1 });
          // Asked for here, so the nappy can't be due before the clothes are in the basket.
          g.ask('hint h_dirtynappy');
        },
      },
    ],
    Ddirtynappy: [
      {
        asks: 'hint h_dirtynappy',
        on: 'dustbin',
        // its lid opens while the nappy comes
        lands: [],
        at: [682, 372],
        does: g => {
          g.dustbinSND = g.playSound('DustbinSound_Playden');
          cue(g, { wynna: 'normaldress', dustbin: 2 });
        },
      },
    ],
  },
  after: {
    dustbin: g => {
      g.scene('dustbin').stopAt(0);
      // The lid plays from 1 here, but from 10 when somebody just taps on the bin. While it is
      // away from frame 0, such a tap doesn't start it again.
      g.scene('dustbin.lid').playFrom(1);
      g.ask('hint h_smalldoor');
      g.open('smalldoor');
    },
  },
};
