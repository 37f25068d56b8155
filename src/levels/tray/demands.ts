/*
 * Tells which bubble stands for whom, what is asked, what may be carried, and where the hand
 * points. A demand is a bubble's name and a picture's name; its hand number leads to an entry in
 * the taps, which the pointer gets as well.
 */
import type { Classes } from '../../library/game.ts';
import type { Demand, Level, Tap } from '../../library/level.ts';
import { char, ethan, frowns, wynna } from '../../library/moods.ts';
import { hint, mirrored } from '../../library/shared/hint.ts';
import { pointer } from '../../library/shared/pointer.ts';

export const demands = {
  bubbles: { hint: { who: 'wynna' }, chint: { who: 'char' }, momhint: { who: 'char' }, ehint: { who: 'kids' } },
  asked: {
    'chint h_tray': { hand: 0, opens: 'droptray' },
    'chint h_rattle': { hand: 3 },
    'chint h_askrewardoctopus': { opens: 'droptray' },
  },
  carried: [
    { what: 'Dtray', asks: 'chint h_tray', seen: true, hand: 1 },
    ...['Dpen', 'Doctopus', 'Dshoe', 'Dapple', 'Drattle'].map(what => ({
      what,
      // A function, because the toy is known only once it has been chosen: with trayapple it gives
      // `chint trayapple`. Drattle is therefore listed twice, here for the way back to the tray
      // and below for `chint h_rattle`, with another hand.
      asks: (g: { selectedToy: string }): Demand => `chint ${g.selectedToy}`,
      seen: true as const,
      hand: 1,
    })),
    { what: 'Drattle', asks: 'chint h_rattle', seen: true, hand: 2 },
    { what: 'Dmom', asks: 'momhint h_askwynna', hand: 4 },
    { what: 'Doctopus1', asks: 'chint h_rewardoctopus', seen: true, hand: 5 },
  ],
  moods: [wynna(150), char(130, [frowns]), ethan(100, g => g.scene('ethan1'))],
} satisfies Partial<Level>;

/**
 * The keys are the hand numbers above: Dmom has hand 4 and so points at dropmom2. Hand 0 has no
 * entry here.
 */
export const taps: Record<number, Tap> = {
  1: { at: [389, 409], turn: 98, on: 'droptray' },
  2: { at: [102, 384], turn: 315, on: 'trayrattle1' },
  3: { at: [441, 378], turn: 196, on: 'matt1' },
  4: { at: [448, 196], turn: 139, on: 'dropmom2' },
  5: { at: [544, 382], turn: 216, on: 'wynna1.wynnahit' },
};

/**
 * Shared, so that the rattle looks the same in both of its demands.
 */
const rattle = [0.145, { kx: 15, ky: 195 }] as const;
/**
 * Labels must match the second word of a demand. The count after the two names is one more than
 * the highest frame used: 14 for frames up to 13.
 */
export const bubbles: Classes = [
  ...hint('hintwynnaste05', 'hint01thinkingwynnas05', 2, { h_asktoans: [1, '_670a', 0.255, mirrored] }),
  ...hint('hintcareste05', 'hint05care', 14, {
    h_tray: [1, '_651a', 0.43, mirrored],
    h_askwynna: [3, '_670a', 0.25],
    h_wynnaeye: [5, '_671a', 0.247],
    traypen: [6, 'hghtytyt', 1.223, { turn: -152.6, mode: 'single' }],
    trayoctopus: [7, '_431a', 0.237],
    h_rewardoctopus: [8, '_431a', 0.237],
    h_askrewardoctopus: [9, '_431a', 0.237],
    trayrattle: [10, '_429a', ...rattle],
    h_rattle: [11, '_429a', ...rattle],
    trayapple: [12, '_433a', 0.161],
    trayshoe: [13, '_427a', 0.212, mirrored],
  }),
  ...hint('hintEthanste05', 'hint05Ethan', 3, { h_asktoans: [2, '_672a', 0.29] }),
  ...hint('hintAvaste05', 'hint05Ava', 2, { h_askwynna: [1, '_299a', 0.256, mirrored] }),
  ...hint('hintmattste05', 'hint05matt', 2, {}),
  pointer('Step5hand', { x: 1122.1, y: -54 }, 0.64, 6, taps),
];
