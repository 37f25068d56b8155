/** Matt on the floor, at table and on the horse, as the rooms hold him. */
import type { Classes, Holder } from '../../library/game.ts';
import type { Standing } from '../../stage/index.ts';
import { together } from '../motion/scripts.ts';
import { type State, states } from '../motion/states.ts';
import { rocker, rocksOut } from './riding.ts';
import { moodSounds } from './states.ts';

/** the playroom keeps his sobs apart from those of the park */
const sounds: readonly Holder[] = [...moodSounds, 'mattsobbingSND'];
/**
 * Both sobbing sounds are named together, and the rows for floor and horse spread them in, so a
 * further sob needs adding only here, besides the list of sounds above.
 */
const sobs = { keeps: ['mattsobSND', 'mattsobbingSND'] } as const;

/**
 * What a room passes in comes last and wins: the horse gives its own place, while the others stay
 * at the empty one. The type leaves out sounds, so each room gets the same list. Leave the place
 * out altogether rather than passing undefined, which would overwrite the empty default.
 */
const inRoom = (art: Omit<Parameters<typeof states>[0], 'at' | 'sounds'> & { at?: Standing }) => states({ at: {}, sounds, ...art });
/**
 * The playroom and the tray use this area as it stands. Lunch spreads it and changes only y, from
 * 22 to -14, and sy, from 3.1 to 2.5.
 */
const whole = { name: 'mhit', x: -5, y: 22, sx: 1.95, sy: 3.1 };
/**
 * The opening rows of both playroom and tray, so a row added here moves all that follow in those
 * two. Lunch lists its own.
 */
const moods: readonly State[] = [
  ['normal', 'mattSeatedNormal'],
  ['tense', 'mattSeatedTense', { keeps: 'matttenseSND', is: 'fretting' }],
  ['sobbing', 'mattSeatedSobbing', { ...sobs, is: 'crying' }],
  ['laugh', 'mattSeatedLaugh', { keeps: 'matthappySND' }],
  ['clap', 'mattSeatedClap', { keeps: 'mattclapSND' }],
];

/** Without him the horse stays, and can't be pressed. */
const horse = inRoom({
  name: 'mattHorse',
  rows: [
    ['blank', 'horseStands', { hit: false }],
    ['playrockhorse', 'mattRocks', { name: 'ride', is: 'noticed' }],
    ['normal', 'mattHorseNormal', { name: 'still' }],
    ['tense', 'mattHorseTense', { keeps: 'matttenseSND', is: 'fretting' }],
    ['sobbing', 'mattHorseSobbing', { ...sobs, is: 'crying' }],
    ['', 'horseRocksAlone', { keeps: 'all', hit: false }],
  ],
  at: rocker,
  hit: { name: 'mhit', x: 7, y: -60, sx: 1.7, sy: 2.5 },
});

/**
 * The horse is finished last because its scripts are joined with one more; a plain scripts entry
 * would replace those that states made. The key 2 fits the row 'normal', counting from 0 after
 * 'blank' and 'playrockhorse', so check it when rows are added or moved.
 */
export const seatedStates: Classes = [
  inRoom({
    name: 'mattPlayroom',
    rows: [
      ...moods,
      ['playpiano', 'mattPlaysPiano', { is: 'noticed' }],
      ['', 'mattSeatedNormalOnce', { keeps: 'all' }],
      ['pickred', 'mattPicksUpBlock', { is: 'acting' }],
      ['', 'mattKnocksOverCastle'],
      ['lookwynna', 'mattSeatedLooksAtWynna'],
      ['blank'],
      ['placepiano', 'mattPutsPianoAside', { hit: false, is: 'acting' }],
    ],
    hit: whole,
  }),
  inRoom({
    name: 'mattLunch',
    rows: [
      ['normal', 'mattSeatedNormal'],
      ['', 'mattSeatedCries', { keeps: 'mattcrySND' }],
      ['laugh', 'mattSeatedLaugh', { keeps: 'matthappySND' }],
      ['', 'mattSeatedClap', { keeps: 'mattclapSND' }],
      ['Expnormalbib', 'mattBibNormal'],
      ['cry', 'mattBibCries', { keeps: 'mattcrySND', is: 'crying' }],
      ['normaldirty', 'mattBibSmeared'],
      ['drink', 'mattDrinks', { is: 'acting' }],
      ['', 'mattBibLaugh', { keeps: 'all' }],
      ['clap', 'mattBibClap', { keeps: 'all' }],
      ['yawn', 'mattYawns', { is: 'acting' }],
      ['normalsleep', 'mattSeatedSleepy'],
      ['blank', undefined, { hit: true }],
    ],
    // bib and bottle are given to him above the table
    hit: { ...whole, y: -14, sy: 2.5 },
  }),
  inRoom({
    name: 'mattTray',
    rows: [...moods, ['removerattle', 'mattTakesRattle', { is: 'acting' }], ['normalrattle', 'mattPlaysRattle']],
    hit: whole,
  }),
  { ...horse, scripts: together(horse.scripts ?? {}, { 2: rocksOut }) },
];
