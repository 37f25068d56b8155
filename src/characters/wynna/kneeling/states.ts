/** Wynna on her knees, as the playroom and the tray game hold her. */
import type { Art } from '../../../library/game.ts';
import type { State } from '../../motion/states.ts';
import { inRoom, shadow } from '../states.ts';

/** Folded legs reach less far down than standing ones. */
const underKnees = { ...shadow, x: -84, y: 127, sx: 0.47, sy: 0.36 };

const moods: State[] = [
  ['normal', 'bodyBaby34normalL'],
  ['laugh', 'bodyBaby34laughL'],
  ['watch', 'bodyBaby34watchL'],
  ['tense', 'bodyBaby34tenseL'],
  ['sobbing', 'bodyBaby34sobingL'],
  ['clap', 'bodyBaby34clapingL'],
];

const atTheCastle = inRoom({
  name: 'Mc_Babystanding34L1copy',
  hit: [-93.6, -195.7, 184.5, 333.5],
  shadow: underKnees,
  rows: [
    ...moods,
    ['lookct', 'bodyBaby34lookct', { keeps: 'all' }],
    ['ok', 'bodyBaby34yourprop'],
    ['', 'bodyBaby34lookblockcopy', { keeps: 'all' }],
    ['think', 'bodyBaby34think'],
    ['fingerclap', 'bodyBaby34twoclapcopy2'],
    ['dropgreen', 'bodyBaby34normalLcopy11'],
    ['dropyellow', 'bodyBaby34normalLcopy10'],
    ['dropblue', 'bodyBaby34normalLcopy9'],
    ['dropred', 'bodyBaby34normalLcopy8'],
    ['takered', 'bodyBaby34normalLcopy7'],
    ['thanks', 'bodyBaby34thankyoucopy3'],
    ['Expnormalblock', 'bodyBaby34normalLwithbl'],
    ['Exptenseblock', 'bodyBaby34tenseLcopy3'],
    ['Expsobbingblock', 'bodyBaby34sobingLcopy2'],
    ['hurray', 'bodyBaby34cheeringcopy'],
    ['castleready', 'bodyBaby34mycastleisreadycopy'],
    ['happy', 'bodyBaby34laughhappy'],
    ['blank'],
  ],
});

const inTheTrayGame = inRoom({
  name: 'Mc_Babystanding34L1copy2',
  hit: [-110, -240, 207, 372],
  shadow: underKnees,
  rows: [
    ...moods,
    ['ok', 'bodyBaby34yourprop'],
    ['closeeye', 'bodyBaby34closeeyes'],
    ['openeye', 'bodyBaby34openeyes'],
    ['think', 'bodyBaby34think'],
    ['sad', 'bodyBaby34sad1'],
    ['fingureclap', 'bodyBaby34twoclapcopy', { name: 'fingureclapbaby' }],
    ['ansoctopus', 'bodyBaby34octopus'],
    ['yeah', 'bodyBaby34yeah'],
    ['ansrattle', 'bodyBaby34rattle'],
    ['hurray', 'bodyBaby34hurray'],
    ['enjoytalk', 'bodyBaby34hereIenjoyed'],
    ['happy', 'bodyBaby34happystep5'],
    ['thanks', 'bodyBaby34thankyoucopy'],
    ['normaloctopus', 'bodyBaby34normalLcopy6'],
    ['lookct', 'bodyBaby34lookct'],
  ],
});

export const states: Art[] = [atTheCastle, inTheTrayGame];
