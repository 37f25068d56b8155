/*
 * Gives the playroom's wishes their help and their pictures. A wish raised by a chapter is looked
 * up in `asked`, which may open an area, run a small step and name a `hand` number; once the thing
 * is being carried, `carried` names another. Those numbers are the keys of `taps`, which say where
 * the hand points and at which area. The bubbles are drawn from a table with the same wish names,
 * so a name has to agree in the chapters, in `demands` and in `bubbles`.
 */
import type { Classes } from '../../library/game.ts';
import type { Level, Tap } from '../../library/level.ts';
import { boy, char, frowns, frownsBeside, wynna } from '../../library/moods.ts';
import { flipped, hint, mirrored } from '../../library/shared/hint.ts';
import { pointer } from '../../library/shared/pointer.ts';
import { also } from '../../library/stills.ts';

/**
 * For the carpet the hand goes first to entry 21, on the carer, and to entry 9, where she is to be
 * put, once she is carried. The same thing may be listed more than once, as `Dct` is, because the
 * wish tells the cases apart. The steps for blocks and piano also move those toys off frame 0; the
 * toys chapter takes frame 0 for rest, so a wanted toy does not start its own act.
 */
export const demands = {
  bubbles: {
    hint: { who: 'wynna' },
    momhint_1: { who: 'char' },
    momhint: { who: 'char' },
    chint: { who: 'char' },
    // only the story ends Matt's patience
    mhint: { who: 'matt', ends: 'char' },
  },
  asked: {
    'hint h_blocks': { hand: 0, does: g => g.scene('blockstoy').stopAt(8) },
    'momhint_1 h_car': {
      hand: 16,
      opens: 'hitcar',
      does: g => {
        // The ride's first wish brings the hand into view.
        g.scene('hand').visible = true;
      },
    },
    'momhint_1 h_pickall': { hand: 2, opens: 'hitboth' },
    'momhint h_askct': { opens: 'pickall' },
    'chint h_carpet': { hand: 21, opens: 'caretaker2.chit' },
    'chint h_rattle': { hand: 17 },
    'chint h_door': { hand: 20 },
    'mhint h_piano': { does: g => g.scene('piano2').stopAt(3) },
  },
  carried: [
    { what: 'Dboth', asks: 'momhint_1 h_pickall', hand: 3 },
    { what: 'Dct', asks: 'chint h_stand', hand: 7 },
    { what: 'Dct', asks: 'chint h_carpet', hand: 9 },
    { what: 'Dmatt', asks: 'mhint h_rockhorse', hand: 10 },
    { what: 'Dbaby', asks: 'hint h_hoppingball', hand: 11 },
    { what: 'Dmatt', asks: 'mhint h_mattfloor', hand: 12 },
    { what: 'Dbaby', asks: 'hint h_wynnafloor', hand: 13 },
    { what: 'Dct', asks: 'chint h_askdoor', hand: 14 },
    { what: 'Dblocks', asks: 'hint h_blocks', seen: true, hand: 15 },
    { what: 'Drattle1', asks: 'chint h_rattle', seen: true, hand: 0 },
    { what: 'Dbag', asks: 'hint h_bag', seen: true, hand: 19 },
  ],
  moods: [
    wynna(),
    char(130, [frowns, frownsBeside]),
    {
      // Read through a function because Matt changes clips: the chapters point `currentMatt` at
      // the carpet, the horse or the place beside the castle, and his mood has to show on the one
      // in use.
      who: g => g.currentMatt,
      waits: 'mattresponseTime',
      called: 'mattHintCalled',
      every: 90,
      steps: boy(['MattTense_Playden', 'matttenseSND'], ['MattSob_Playden', 'mattsobbingSND']),
    },
  ],
} satisfies Partial<Level>;

/**
 * The keys have gaps, and nothing is listed under 0, the number used where a wish gives no place
 * to point at. Entry 4 is named by no wish: the ride reaches that stage through the hand's label
 * `dropall11`. The `on` names must match areas or clips of the scene, so a renamed area has to be
 * changed here as well.
 */
export const taps: Record<number, Tap> = {
  2: { at: [115, 266], turn: 213, on: 'hitboth' },
  3: { at: [346, 241], turn: 213, on: 'hitcar' },
  4: { at: [152, 324], turn: 213, on: 'dropall11' },
  5: { at: [262, 215], turn: 213 },
  6: { at: [410, 218], turn: 213, on: 'dropall' },
  7: { at: [296, 118], turn: 213, on: 'dropct2' },
  8: { at: [490, 142], turn: 213, on: 'pickall' },
  9: { at: [295, 280], turn: 213, on: 'dropct3' },
  10: { at: [184, 314], turn: 213, on: 'dropmatt2' },
  11: { at: [562, 347], turn: 213, on: 'dropwynna4' },
  12: { at: [362, 268], turn: 213, on: 'dropmatt1' },
  13: { at: [546, 300], turn: 213, on: 'dropwynna5' },
  14: { at: [234, 209], turn: 213, on: 'dropct4' },
  15: { at: [442, 330], turn: 213, on: 'dropwynna3' },
  16: { at: [376, 346], turn: 213, on: 'hitcar' },
  17: { at: [369, 377], turn: 137, on: 'rattle' },
  19: { at: [473, 122], turn: 213, on: 'mom2.momhit' },
  20: { at: [500, 108], turn: 213, on: 'door' },
  21: { at: [376, 115], turn: 213, on: 'caretaker2' },
};

/**
 * The number that opens a row is its picture's frame, and the count passed to `hint` is one more
 * than the highest: Mom's rows end at 7 and her count is 8, Wynna's end at 11 and hers is 12. The
 * same goes for the pointer, with 22 for entries up to 21, so a new last row needs a higher count.
 * Some wishes share a drawing: the carer's `h_stand` and `h_askdoor` both use `_466a` and differ
 * in size and options.
 */
export const bubbles: Classes = [
  ...hint('hintmomste03', 'hint03mom', 8, {
    h_car: [1, '_281a', 0.23, mirrored],
    h_pickall: [2, 'nbdsvfjk', 0.4],
    h_askct: [3, 'sdfhgsdkf', 0.4, { turn: 180 }],
    h_askmatt: [5, 'Bitmap1copy2', 0.5],
    h_askwynna: [6, '_298a', 0.21],
    h_askdoor: [7, '_299a', 0.211],
  }),
  ...hint('hintcareste03', 'hint03care', 6, {
    h_door: [1, '_457a', 0.212, { turn: 180 }],
    h_rattle: [2, '_328a', 0.196, mirrored],
    h_carpet: [3, '_302a', 0.237, flipped],
    h_stand: [4, '_466a', 0.192, { small: true }],
    h_askdoor: [5, '_466a', 0.272],
  }),
  ...hint('hintwynnaste03', 'hint01thinkingwynnas03', 12, {
    h_hula: [1, '_300a', 0.194],
    h_hoppingball: [2, '_301a', 0.186, mirrored],
    h_blocks: [5, '_303a', 0.156],
    h_green: [6, '_304a', 0.193],
    h_yellow: [7, '_305a', 0.111],
    h_blue: [8, '_306a', 0.136],
    h_red: [9, '_307a', 0.082, mirrored],
    h_wynnafloor: [10, '_301a', 0.186, mirrored],
    h_bag: [11, '_237a', 0.239, { turn: 180 }],
  }),
  ...hint('hintmattste03', 'hint03matt', 6, {
    h_rockhorse: [1, '_464a', 0.249, flipped],
    h_piano: [3, '_325a', 0.322],
    h_mattfloor: [4, '_465a', 0.303],
    h_askred: [5, '_464a', 0.249, { turn: 180 }],
  }),
  // the room seen through the wipe holds bubbles that nobody fills
  ...also('hintmattste03', 'hintmattste03copy'),
  ...also('hintmomste03', 'hintmomste03copy'),
  ...also('hint03matt', 'hint03mattcopy'),
  ...also('hint03mom', 'hint03momcopy'),
  pointer('Step3hand', { x: 1451.3, y: -65.7 }, 0.572, 22, taps),
];
