/*
 * Says where the hand points for each request at lunch and how the bubbles are drawn. A key such
 * as 'chint h_bib' joins a bubble name with one of the h_ labels that the bubble classes define.
 * Its hand number, unless 0, is a key of the taps, which the pointer clip gets as its stops. Once
 * something is carried, a second table answers the same request with another number, so the hand
 * can turn from the thing to its goal.
 */
import type { Classes } from '../../library/game.ts';
import type { Level, Tap } from '../../library/level.ts';
import { char, ethan, frowns, frownsBeside, wynna } from '../../library/moods.ts';
import { hint, mirrored } from '../../library/shared/hint.ts';
import { pointer } from '../../library/shared/pointer.ts';

/**
 * The bib shows how the tables work together: h_bib points at tap 4, on bib, and with Dbib1 in
 * hand at tap 5, on matt2.mhit. For h_removebib the two numbers swap, so an entry counts by what
 * and asks together. Labels are plain strings: rename one here and in the bubbles alike.
 */
export const demands = {
  bubbles: {
    hint: { who: 'wynna' },
    chint: { who: 'char' },
    ehint: { who: 'kids', ends: 'char', parks: ['hand_1'] },
  },
  asked: {
    'hint h_fries': { opens: 'pickfries' },
    'hint h_pickall': { opens: 'pickall' },
    'chint h_asktable': { hand: 2 },
    'chint h_bib': { hand: 4 },
    'chint h_bowl': {
      opens: 'pickbowl',
      // Gone from the moment of the request; the carried entry for Dbowl brings it back.
      does: g => {
        g.scene('bowl1').visible = false;
      },
    },
    'chint h_removebib': { hand: 5 },
    'chint h_crib': { hand: 9, hand_1: 9 },
    'chint h_milk': { hand: 1, opens: 'pickmilk' },
    'chint h_hchoco': { hand_1: 18 },
    'chint h_achoco': { hand_1: 18 },
    'chint h_echoco': { hand_1: 18 },
    'chint h_spoon': { opens: 'pickspoon111' },
    'ehint h_pickkids': { hand: 0, hand_1: 7, opens: ['pickavaethan', 'dropct5'] },
  },
  carried: [
    { what: 'Dct', asks: 'chint h_asktable', hand: 3 },
    {
      what: 'Dbowl',
      asks: 'chint h_bowl',
      seen: true,
      // a ghost of the bowl marks its place
      does: g => {
        // The request has set visible to false, so alpha alone would show nothing.
        Object.assign(g.scene('bowl1'), { visible: true, alpha: 0.5 });
      },
    },
    { what: 'Dbib1', asks: 'chint h_bib', seen: true, hand: 5 },
    { what: 'Dmilk', asks: 'chint h_milk', seen: true, hand: 5 },
    { what: 'Dbib1', asks: 'chint h_removebib', seen: true, hand: 4 },
    { what: 'Dkids', asks: 'ehint h_pickkids', hand_1: 8 },
    { what: 'Dct', asks: 'chint h_crib', hand: 10, hand_1: 10 },
    { what: 'Dall', asks: 'hint h_pickall', hand_1: 11 },
    { what: 'Dct', asks: 'chint h_askwynna', hand_1: 12 },
    { what: 'Dchoco', asks: 'chint h_hchoco', seen: true, hand_1: 13 },
    { what: 'Dchoco', asks: 'chint h_achoco', seen: true, hand_1: 14 },
    { what: 'Dchoco', asks: 'chint h_echoco', seen: true, hand_1: 19 },
    { what: 'Dmatt', asks: 'chint h_asksleepmatt', seen: true, hand_1: 20 },
  ],
  moods: [wynna(), ethan(80), char(130, [frowns, frownsBeside])],
} satisfies Partial<Level>;

/**
 * Tap 15 is used by the level's own showDoor. There are no keys 6 and 16, so no request may name
 * them.
 */
export const taps: Record<number, Tap> = {
  1: { at: [434, 372], turn: 246, on: 'pickmilk' },
  2: { at: [195, 218], turn: 217, on: 'caretaker1' },
  3: { at: [268, 237], turn: 280, on: 'dropct2' },
  4: { at: [225, 436], turn: 137, on: 'bib' },
  5: { at: [333, 318], turn: 186, on: 'matt2.mhit' },
  7: { at: [590, 290], turn: 186, on: 'pickavaethan' },
  8: { at: [466, 188], turn: 105, on: 'dropeth2' },
  9: { at: [244, 195], turn: 217, on: 'caretaker4' },
  10: { at: [583, 335], turn: 285, on: 'dropct5' },
  11: { at: [375, 324], turn: 290, on: 'dropall' },
  12: { at: [198, 325], turn: 323, on: 'dropct6' },
  13: { at: [434, 312], turn: 186, on: 'wynna4.wynnahit' },
  14: { at: [321, 335], turn: 186, on: 'ava3.ahit' },
  15: { at: [189, 189], turn: 190, on: 'door1' },
  17: { at: [528, 128], turn: 187, on: 'door_1' },
  18: { at: [332, 191], turn: 128, on: 'choco1' },
  19: { at: [531, 334], turn: 186, on: 'ethan3.ehit' },
  20: { at: [710, 325], turn: 138, on: 'hitcrib' },
};

/**
 * The number after the two names lies above the highest index in its list, since counting starts
 * at 0: the carer's wishes end at 16 and pass 17, the pointer's 21 covers tap 20. A wish added
 * past the end needs a higher number.
 */
export const bubbles: Classes = [
  ...hint('hintwynnaste04', 'hint01thinkingwynnas04', 6, {
    h_fries: [1, '_485a', 0.14],
    h_glass: [2, '_535a', 0.192],
    h_pickall: [3, '_645a', 0.245, mirrored],
    h_ball: [4, '_534a', 0.279],
    h_askdance: [5, '_638a', 0.247],
  }),
  ...hint('hintcareste04', 'hint04care', 17, {
    h_asktable: [1, '_634a', 0.213],
    h_bib: [2, '_532a', 0.14],
    h_removebib: [3, '_532a', 0.14, mirrored],
    h_bowl: [4, 'fdfdf', 0.856, { x: -17.2, y: -29.4 }],
    h_tissue: [6, 'Bitmap34', 0.257],
    h_askmatt: [7, '_636a', 0.321],
    h_crib: [8, '_637a', 0.179],
    h_askwynna: [9, '_635a', 0.29, mirrored],
    h_hchoco: [11, '_639a', 0.247],
    h_achoco: [12, '_640a', 0.206],
    h_echoco: [13, '_641a', 0.205],
    h_milk: [14, '_486a', 0.097],
    h_asksleepmatt: [15, '_642a', 0.289],
    h_spoon: [16, '_489a', 0.078, mirrored],
  }),
  ...hint('hintEthanste04', 'hint04Ethan', 3, { h_pickkids: [2, '_647a', 0.217] }),
  // these two stay empty
  ...hint('hintAvaste04', 'hint04Ava', 1, {}),
  ...hint('hintmattste04', 'hint04matt', 2, {}),
  pointer('Step4hand', { x: 1135.6, y: -95.2, scale: 0.894 }, 0.64, 21, taps),
];
