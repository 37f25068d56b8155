/** Everything new for Matt. The first shirt won't do: he pulls at it, and says no. */
import { cue, springsUp } from '../../../library/cue.ts';
import type { Chapter, Drop } from '../../../library/level.ts';
import { fallShut } from '../doors.ts';

/** Wynna stands between him and the cupboard: it flies over her head. */
const onMatt = (asks: Drop['asks'], does: Drop['does']): readonly Drop[] => [{ asks, on: 'matt.mhit', lands: 'matt', arc: 0.6, does }];
/** what suits him is cheered */
const suits = (asks: Drop['asks'], does: Drop['does']) =>
  onMatt(asks, (g, touch) => {
    // The drop's own work comes first, the stars after it.
    does(g, touch);
    springsUp(g, 'mattstars');
  });
/**
 * The spread comes first, so the arc of 0.6 from onMatt gives way to 0.9: over a way of 200 the
 * top of the flight lies 180 above the straight line, not 120, if the stage has room.
 */
const onHisFeet = (drops: readonly Drop[]) => drops.map((drop): Drop => ({ ...drop, at: [561, 386], arc: 0.9 }));
/** Wynna is glad or sorry with him as soon as he wears it, not while it flies. */
const outfit = (drops: readonly Drop[]) => drops.map((drop): Drop => ({ ...drop, at: [577, 355], lands: ['matt', 'wynna'] }));
/**
 * The hints form a chain, and a step that isn't reached stops all that follow: h_nappy,
 * h_mattdress, h_newdress, h_socks, h_mattshoes, and last h_shoes, which leads on to the chapter
 * of leaving. hitnappy and hitmattdress give two things each, told apart by the hint. The numbers
 * for smalldoor are states of the cupboard in cupboards.ts and must change together with them.
 */
export const dressing: Chapter = {
  picks: {
    hitnappy: [
      { asks: 'hint h_nappy', take: 'Dnappy', does: g => g.scene('smalldoor').stopAt(2) },
      { asks: 'hint h_socks', take: 'Dsocks', does: g => g.scene('smalldoor').stopAt(6) },
    ],
    hitmattdress: [
      { asks: 'hint h_mattdress', take: 'Dmattdress1', does: g => g.scene('smalldoor').stopAt(3) },
      { asks: 'hint h_newdress', take: 'Dnewdress', does: g => g.scene('smalldoor').stopAt(4) },
    ],
    hitmshoes: [{ asks: 'hint h_mattshoes', take: 'Dmattshoes1', from: 'mattshoes1', does: g => g.shut('hitmshoes') }],
  },
  drops: {
    Dnappy: suits('hint h_nappy', g => {
      cue(g, { wynna: 'normaldress', matt: 'withnappy' });
      g.ask('hint h_mattdress');
    }),
    Dmattdress1: outfit(
      onMatt('hint h_mattdress', g => {
        g.shut('hitmattdress');
        // dress1Drop is taken back when the new outfit comes. dress1old stays true from here on
        // until resetScore, and so still tells that he has had the first one on.
        g.dress1Drop = g.dress1old = true;
        g.mattdressSND = g.playSound('MattDress_Playden');
        cue(g, { wynna: 'lookmatt', matt: 'removeshirt' });
      }),
    ),
    Dnewdress: outfit(
      suits('hint h_newdress', g => {
        g.shut('hitmattdress');
        g.dress1Drop = false;
        g.dress2Drop = true;
        g.LaughSND = g.playSound('LaughSound_Playden');
        // Kept in g because the step after 'wynna laughdress' stops it.
        g.mattLaughSND = g.playSound('MattLaugh_Playden');
        // State 5 shows the purple outfit on the rail again: the one he didn't want is back, and
        // the yellow one is gone.
        cue(g, { smalldoor: 5, wynna: 'laughdress', matt: 'dance' });
      }),
    ),
    Dsocks: onHisFeet(
      suits('hint h_socks', g => {
        g.socksDrop = true;
        // it lies before Mom, who comes later
        g.shut('hitmattdress', 'hitnappy');
        g.doorcloseSND = g.playSound('DoorClose_Playden');
        // First the state, then the doors: the cupboard has a child called doors in state 0 only,
        // and fallShut needs it.
        g.scene('smalldoor').stopAt(0);
        fallShut(g, 'smalldoor.doors');
        cue(g, { wynna: 'normaldress', matt: 'withdress' });
        g.ask('hint h_mattshoes');
        g.open('hitmshoes');
      }),
    ),
    Dmattshoes1: onHisFeet(
      suits('hint h_mattshoes', g => {
        g.shoesDrop = true;
        // The shoes take over from the socks, so the two flags aren't true together after this.
        g.socksDrop = false;
        cue(g, { wynna: 'lookmatt', matt: 'lookdown' });
      }),
    ),
  },
  after: {
    'matt removeshirt': g => {
      g.scene('wynna').stopAt('dontlike');
      g.mattsadSND = g.playSound('MattSad_Playden');
      g.scene('matt').stopAt('sobbing');
    },
    'wynna dontlike': g => {
      g.mattnoSND = g.playSound('MattNo_Playden');
      cue(g, { matt: 'no', wynna: 'lookmatt' });
    },
    'matt no': g => {
      // The second outfit is asked for only now, when he has said no. He goes on sobbing until it
      // is on him.
      g.scene('wynna').stopAt('normaldress');
      g.ask('hint h_newdress');
      g.scene('matt').stopAt('sobbing');
    },
    'wynna laughdress': g => {
      g.stopSound(g.mattLaughSND);
      g.ask('hint h_socks');
      cue(g, { matt: 'withdress', wynna: 'normaldress' });
    },
    'matt lookdown': g => g.scene('matt').stopAt('kiss'),
    'matt kiss': g => cue(g, { wynna: 'thanks', matt: 'withdress' }),
    'wynna thanks': g => {
      // Matt is dressed. This hint belongs to Wynna's own shoes, the first pick in leaving.ts.
      g.ask('hint h_shoes');
      g.scene('wynna').stopAt('normaldress');
    },
  },
};
