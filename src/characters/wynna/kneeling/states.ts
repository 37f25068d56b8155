/** Wynna on her knees, as the playroom and the tray game hold her. */
import type { Art } from '../../../library/game.ts';
import type { State } from '../../motion/states.ts';
import { inRoom, shadow } from '../states.ts';

/** Folded legs reach less far down than standing ones. */
const underKnees = { ...shadow, x: -84, y: 127, sx: 0.47, sy: 0.36 };

const moods: State[] = [
  ['normal', 'wynnaKneelsNormal'],
  ['laugh', 'wynnaKneelsLaugh'],
  ['watch', 'wynnaKneelsWatch'],
  ['tense', 'wynnaKneelsTense'],
  ['sobbing', 'wynnaKneelsSobbing'],
  ['clap', 'wynnaKneelsClap'],
];

const atTheCastle = inRoom({
  name: 'wynnaCastle',
  hit: [-93.6, -195.7, 184.5, 333.5],
  shadow: underKnees,
  rows: [
    ...moods,
    ['lookct', 'wynnaKneelsLooksAtCarer', { keeps: 'all' }],
    ['ok', 'wynnaNamesYourToy'],
    ['', 'wynnaKneelsLooksAtBlocks', { keeps: 'all' }],
    ['think', 'wynnaKneelsThinks'],
    ['fingerclap', 'wynnaKneelsSnapsAtBlocks'],
    ['dropgreen', 'wynnaPlacesGreen'],
    ['dropyellow', 'wynnaPlacesYellow'],
    ['dropblue', 'wynnaPlacesBlue'],
    ['dropred', 'wynnaPlacesRed'],
    ['takered', 'wynnaGetsRedBlock'],
    ['thanks', 'wynnaThanksMatt'],
    ['Expnormalblock', 'wynnaRedBlockNormal'],
    ['Exptenseblock', 'wynnaRedBlockTense'],
    ['Expsobbingblock', 'wynnaRedBlockSobbing'],
    ['hurray', 'wynnaCheersCastle'],
    ['castleready', 'wynnaShowsCastle'],
    ['happy', 'wynnaKneelsHappy'],
    ['blank'],
  ],
});

const inTheTrayGame = inRoom({
  name: 'wynnaTray',
  hit: [-110, -240, 207, 372],
  shadow: underKnees,
  rows: [
    ...moods,
    ['ok', 'wynnaNamesYourToy'],
    ['closeeye', 'wynnaHidesEyes'],
    ['openeye', 'wynnaOpensEyes'],
    ['think', 'wynnaKneelsThinks'],
    ['sad', 'wynnaKneelsSad'],
    ['fingureclap', 'wynnaKneelsSnaps', { name: 'fingureclapbaby' }],
    ['ansoctopus', 'wynnaGuessesToy'],
    ['yeah', 'wynnaSaysYeah'],
    ['ansrattle', 'wynnaGuessesToy'],
    ['hurray', 'wynnaSaysHurray'],
    ['enjoytalk', 'wynnaSaysSheEnjoyedIt'],
    ['happy', 'wynnaOctopusHappy'],
    ['thanks', 'wynnaThanksForOctopus'],
    ['normaloctopus', 'wynnaOctopusNormal'],
    ['lookct', 'wynnaKneelsLooksAtCarer'],
  ],
});

export const states: Art[] = [atTheCastle, inTheTrayGame];
