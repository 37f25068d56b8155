/** How those who wait grow impatient: shared rows for the levels. */
import type { Game, Holder } from './game.ts';
import type { Patience, PatienceStep } from './level.ts';
import type { SoundId } from './sounds.ts';

type Who = Patience['who'];
type Heard = NonNullable<PatienceStep['sound']>;
export const watches: Heard = ['WatchSound_Playden', 'WatchSND'];
export const whimpers: Heard = ['TensedSound_Playden', 'tensedSND'];
export const sobs: Heard = ['SobSound_Playden', 'sobbingSND', true];

/** clips whose mood frames lie side by side: calm, tense, sobbing */
export const sideBySide: readonly PatienceStep[] = [
  { from: /Expnormal/, called: true, to: 1, sound: whimpers },
  { from: /Exptense/, to: 1, sound: sobs },
  { from: /Expsobbing/, to: -1, sound: whimpers },
];
const wynnaSteps: readonly PatienceStep[] = [
  { from: 'normal', to: 'watch', sound: watches },
  { from: 'watch', called: true, to: 'tense', sound: whimpers },
  { from: 'watch', called: false, to: 'normal' },
  { from: 'tense', called: true, to: 'sobbing', sound: sobs },
  { from: 'sobbing', to: 'tense', sound: whimpers },
  ...sideBySide,
];
export const wynna = (every = 130, steps = wynnaSteps): Patience => ({
  who: g => g.currentBaby,
  waits: 'responseTime',
  called: 'wynnaHintCalled',
  always: true,
  every,
  steps,
});

/** whoever else asks: a carer, Mom, in the park Matt */
export const char = (every: number, steps: readonly PatienceStep[]): Patience => ({
  who: g => g.currentChar,
  waits: 'charresponseTime',
  called: 'charHintCalled',
  every,
  steps,
});
/** carers and Mom frown, and that is all */
export const frowns: PatienceStep = { from: 'normal', to: 'tense' };
export const frownsBeside: PatienceStep = { from: /Expnormal/, to: 1 };

/** a small boy: tense, then sobbing and tense by turns */
export function boy(tense: readonly [SoundId, Holder], sob: readonly [SoundId, Holder], name = ''): readonly PatienceStep[] {
  return [
    { from: `normal${name}`, to: `tense${name}`, sound: tense },
    { from: `tense${name}`, to: `sobbing${name}`, sound: sob },
    { from: `sobbing${name}`, to: `tense${name}`, sound: tense },
  ];
}
export const ethan = (every: number, who: Who = (g: Game) => g.currentKids): Patience => ({
  who,
  waits: 'kidsresponseTime',
  called: 'kidsHintCalled',
  every,
  steps: boy(['ETense_Playden', 'etenseSND'], ['ESob_Playden', 'esobSND']),
});
