/*
 * Sets out as plain tables what is wished for in the dressing room, where the hand points for each
 * wish, how moods change while somebody waits, and how the wish bubbles look. The tables are
 * joined by strings and numbers: a wish such as 'hint h_nappy' names a bubble and its picture, and
 * a `hand` number is a key of the tap table. The level in index.ts spreads the demands, takes the
 * taps as they are and draws from the bubbles, so a renamed key must change in each table that
 * uses it.
 */
import type { Classes } from '../../library/game.ts';
import type { Level, MoodStep, Tap } from '../../library/level.ts';
import { sideBySide, sobs, watches, whimpers, wynna } from '../../library/moods.ts';
import { hint, mirrored } from '../../library/shared/hint.ts';
import { pointer } from '../../library/shared/pointer.ts';

/** Wynna's moods in this room, where she changes her clothes */
const dressed = (clothes: string): MoodStep[] => [
  { from: `normal${clothes}`, to: `watch${clothes}`, sound: watches },
  { from: `watch${clothes}`, called: true, to: `tense${clothes}`, sound: whimpers },
  { from: `tense${clothes}`, called: true, to: `sobbing${clothes}`, sound: sobs },
  { from: `sobbing${clothes}`, to: `tense${clothes}`, sound: whimpers },
];

/**
 * Each thing that goes to Matt, with the wish it fulfils. Dsocks becomes { what: 'Dsocks', asks:
 * 'hint h_socks', seen: true, hand: 6 }, and tap 6 lies on 'matt.mhit'.
 */
const forMatt = { Dnappy: 'h_nappy', Dmattdress1: 'h_mattdress', Dnewdress: 'h_newdress', Dsocks: 'h_socks', Dmattshoes1: 'h_mattshoes' };

export const demands = {
  bubbles: { hint: { who: 'wynna' }, mhint: { who: 'char' } },
  allAsk: true,
  asked: {
    'hint h_door': { opens: 'door' },
    'hint h_removedress': { hand: 6, opens: 'matt.mhit' },
    'hint h_dirtynappy': { hand: 6, opens: 'matt.mhit' },
    'hint h_nappy': { hand: 3, opens: 'hitnappy' },
    'hint h_socks': { hand: 3, opens: 'hitnappy' },
    'hint h_mattdress': { hand: 4, opens: 'hitmattdress' },
    'hint h_newdress': { hand: 4, opens: 'hitmattdress' },
    'hint h_shoes': { hand: 0, opens: 'dropshoes' },
    'hint h_mattshoes': { hand: 7 },
    'hint h_bag': { hand: 9, opens: 'mom' },
  },
  carried: [
    { what: 'Dmattdress', asks: 'hint h_removedress', seen: true, hand: 1 },
    { what: 'Ddirtynappy', asks: 'hint h_dirtynappy', seen: true, hand: 2 },
    { what: 'Dbag', asks: 'hint h_bag', seen: true, hand: 0 },
    { what: 'Dshoes', asks: 'hint h_shoes', seen: true, hand: 5 },
    ...Object.entries(forMatt).map(([what, wish]) => ({ what, asks: `hint ${wish}` as const, seen: true as const, hand: 6 })),
  ],
  moods: [
    wynna(130, [
      { from: 'lookmatt', to: 'watch', sound: watches },
      ...dressed(''),
      ...dressed('dress'),
      // in her shoes she minds waiting sooner, and is sooner at ease
      { from: 'watchshoes', called: false, to: 'normalshoes' },
      { from: 'tenseshoes', to: 'sobbingshoes', sound: sobs },
      ...dressed('shoes'),
      ...sideBySide,
    ]),
    {
      // Looked up through the game at call time, since no scene exists yet when this table is
      // built. Its one step leads from normal to tense; the way back is not among these steps.
      who: g => g.scene('mom'),
      waits: 'charresponseTime',
      called: 'charHintCalled',
      always: true,
      every: 130,
      steps: [{ from: 'normal', called: true, to: 'tense' }],
    },
  ],
} satisfies Partial<Level>;

/**
 * Keys are the `hand` numbers used above: 'hint h_socks' has hand 3, and tap 3 lies on the same
 * 'hitnappy' that the wish opens. There is no entry 0, and 8 has a place but no target.
 */
export const taps: Record<number, Tap> = {
  1: { at: [335, 395], turn: 137, on: 'basket.baskethit' },
  2: { at: [678, 389], turn: 137, on: 'dustbin' },
  3: { at: [217, 305], turn: 213, on: 'hitnappy' },
  4: { at: [250, 245], turn: 213, on: 'hitmattdress' },
  5: { at: [460, 377], turn: 137, on: 'dropshoes' },
  6: { at: [557, 355], turn: 137, on: 'matt.mhit' },
  7: { at: [526, 418], turn: 137, on: 'hitmshoes' },
  8: { at: [674, 386], turn: 137 },
  9: { at: [189, 226], turn: 213, on: 'mom' },
};

/**
 * Every wish under `asked` needs a row here, named by the part after the space.
 */
export const bubbles: Classes = [
  ...hint('hintwynnaste02', 'hint01thinkingwynnas02', 14, {
    h_door: [1, 'Bitmap18', 0.257],
    h_dress: [2, '_137a', 0.17],
    h_removedress: [3, 'Bitmap19', 0.217],
    h_dirtynappy: [5, '_155a', 0.228],
    h_smalldoor: [6, 'Bitmap21', 0.252],
    h_nappy: [7, '_265a', 0.255, { kx: 29.6, ky: -172.3 }],
    h_mattdress: [8, 'Bitmap22', 0.206],
    h_newdress: [9, 'Bitmap23', 0.23],
    h_socks: [10, '_264a', 0.239],
    h_mattshoes: [11, '_147a', 0.221, mirrored],
    h_shoes: [12, '_148a', 0.144],
    h_bag: [13, '_237a', 0.239],
  }),
  ...hint('hintmomste02', 'hint02mom', 3, { h_matt: [1, 'fdkmgllkdfgk', 0.26] }),
  pointer('Step2hand', { x: 1197.5, y: -45.6 }, 0.521, 10, taps),
];
