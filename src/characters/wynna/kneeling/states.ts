/** Wynna on her knees, as the playroom and the tray game hold her. */
import type { Art } from '../../../library/game.ts';
import { acting, type State } from '../../motion/states.ts';
import { inRoom, shadow } from '../states.ts';

/** Folded legs reach less far down than standing ones. */
const underKnees = { ...shadow, x: -84, y: 127, sx: 0.47, sy: 0.36 };

/**
 * Both tables below spread these rows in first, so a change here reaches the castle and the tray
 * game alike. A row pairs a label with a clip name, and only the tense and sobbing rows add an
 * option.
 */
const moods: State[] = [
  ['normal', 'wynnaKneelsNormal'],
  ['laugh', 'wynnaKneelsLaugh'],
  ['watch', 'wynnaKneelsWatch'],
  ['tense', 'wynnaKneelsTense', { is: 'fretting' }],
  ['sobbing', 'wynnaKneelsSobbing', { is: 'crying' }],
  ['clap', 'wynnaKneelsClap'],
];

/**
 * The same label may mean different things in the two tables: 'thanks' plays wynnaThanksMatt here
 * but wynnaThanksForOctopus in the tray game, and 'lookct' has keeps: 'all' only here. The three
 * Exp rows are her moods while she holds the red block.
 */
const atTheCastle = inRoom({
  name: 'wynnaCastle',
  hit: [-93.6, -195.7, 184.5, 333.5],
  shadow: underKnees,
  rows: [
    ...moods,
    ['lookct', 'wynnaKneelsLooksAtCarer', { keeps: 'all' }],
    ['ok', 'wynnaNamesYourToy', { is: 'acting' }],
    ['', 'wynnaKneelsLooksAtBlocks', { keeps: 'all' }],
    ...acting([
      ['think', 'wynnaKneelsThinks'],
      ['fingerclap', 'wynnaKneelsSnapsAtBlocks'],
      ['dropgreen', 'wynnaPlacesGreen'],
      ['dropyellow', 'wynnaPlacesYellow'],
      ['dropblue', 'wynnaPlacesBlue'],
      ['dropred', 'wynnaPlacesRed'],
      ['takered', 'wynnaGetsRedBlock'],
    ]),
    ['thanks', 'wynnaThanksMatt', { is: 'rejoicing' }],
    ['Expnormalblock', 'wynnaRedBlockNormal'],
    ['Exptenseblock', 'wynnaRedBlockTense', { is: 'fretting' }],
    ['Expsobbingblock', 'wynnaRedBlockSobbing', { is: 'crying' }],
    ['hurray', 'wynnaCheersCastle', { is: 'rejoicing' }],
    ['castleready', 'wynnaShowsCastle', { is: 'acting' }],
    ['happy', 'wynnaKneelsHappy', { is: 'rejoicing' }],
    ['blank'],
  ],
});

/**
 * 'ansoctopus' and 'ansrattle' share one clip, because wynnaGuessesToy reads g.selectedToy while
 * it plays and picks picture and sound from that. Her hit box is larger here than at the castle,
 * but the shadow is the same.
 */
const inTheTrayGame = inRoom({
  name: 'wynnaTray',
  hit: [-110, -240, 207, 372],
  shadow: underKnees,
  rows: [
    ...moods,
    ...acting([
      ['ok', 'wynnaNamesYourToy'],
      ['closeeye', 'wynnaHidesEyes'],
      ['openeye', 'wynnaOpensEyes'],
    ]),
    ['think', 'wynnaKneelsThinks', { is: 'noticed' }],
    ...acting([
      ['sad', 'wynnaKneelsSad'],
      ['fingureclap', 'wynnaKneelsSnaps', { name: 'fingureclapbaby' }],
      ['ansoctopus', 'wynnaGuessesToy'],
      ['yeah', 'wynnaSaysYeah'],
      ['ansrattle', 'wynnaGuessesToy'],
    ]),
    ['hurray', 'wynnaSaysHurray', { is: 'rejoicing' }],
    ['enjoytalk', 'wynnaSaysSheEnjoyedIt', { is: 'acting' }],
    ['happy', 'wynnaOctopusHappy', { is: 'rejoicing' }],
    ['thanks', 'wynnaThanksForOctopus', { is: 'rejoicing' }],
    ['normaloctopus', 'wynnaOctopusNormal'],
    ['lookct', 'wynnaKneelsLooksAtCarer'],
  ],
});

/**
 * The two tables leave this module only through this list, so a further one must be added here as
 * well.
 */
export const states: Art[] = [atTheCastle, inTheTrayGame];
