import type { Level } from '../../library/level.ts';
import { boy, char, wynna } from '../../library/moods.ts';

/** who wants what in the park, where the hand points for it, and how long they wait for it */
export const demands = {
  bubbles: { hint: { who: 'wynna' }, mhint: { who: 'char' }, momhint: { who: 'char' } },
  asked: { 'hint h_pippop': { hand: 0 }, 'mhint h_swing': { hand: 2 } },
  carried: [
    { what: 'Dobject', asks: 'hint h_pippop', seen: true, hand: 1, opens: 'droppip' },
    { what: 'Dmatt', asks: 'mhint h_swing', hand: 3 },
    { what: 'Dbaby', asks: 'hint h_askmatt', hand: 4 },
    { what: 'Dmatt', asks: 'mhint h_stroller', hand: 5 },
  ],
  moods: [
    wynna(),
    char(100, [
      { from: 'normal', to: 'tense' },
      { from: 'lookwynna', to: 'tense' },
      ...boy(['MattTense_Playden', 'matttenseSND'], ['MattSob_Playden', 'mattsobSND'], 'matt'),
    ]),
  ],
} satisfies Partial<Level>;
