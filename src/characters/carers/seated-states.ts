/** The seated carer as the rooms hold her: with the storybook, on the carpet and by the tray, at the lunch table. */
import type { Classes } from '../../library/game.ts';
import type { Placed } from '../../stage/index.ts';
import { acting, pressedAt, type State, states } from '../motion/states.ts';

/**
 * The offset given to the book, the rug and both table classes, so she keeps her place when one
 * takes over from another. The rooms of the standing carer in states.ts use the same numbers.
 */
const at = { x: -9.1, y: 0.4 };

/**
 * A row pairs the label a room asks for with the clip that shows it; 'blank' has no clip. Only
 * 'readbook' counts as acting.
 */
const reading = states({
  name: 'carerBook',
  rows: [
    ['readbook', 'carerReads', { is: 'acting' }],
    ['lookdoor', 'carerLooksUpFromBook'],
    ['normal', 'carerBookNormal'],
    ['tense', 'carerBookTense'],
    ['blank'],
  ],
  at,
  hit: { name: 'chit', x: -22.4, y: -112.2, sx: 1.415, sy: 1.877 },
});

/**
 * Rows spread from acting() share that option, while those from pressedAt() bring their own
 * smaller area in place of the hit below. 'givereward' stands in the second group, so it has to
 * state its acting itself.
 */
const onTheFloor = states({
  name: 'carerRug',
  rows: [
    ['normal', 'carerRugNormal'],
    ['laugh', 'carerRugLaugh'],
    ['tense', 'carerRugTense'],
    ['clap', 'carerRugClap'],
    ['lookwynna', 'carerRugLooksAtWynna'],
    ...acting([
      ['foodtalk', 'carerPromisesFood'],
      ['removetalk', 'carerExplainsGame'],
      ['removetoy', 'carerTakesToy', { name: 'removetoycaretaker' }],
      ['thumbsup', 'carerSaysCorrect'],
      ['removeoctopus', 'carerTakesOctopus'],
      ['right', 'carerSaysRight', { name: 'rightcaretake' }],
      ['no', 'carerSaysNo'],
      ['selecttalk', 'carerAsksWhichToy'],
    ]),
    ['blank'],
    // with the octopus in her hand she is pressed there
    ...pressedAt({ x: -54.6, y: -41.2, sx: 0.92, sy: 1.1 }, [
      ['Expnormalocta', 'carerOffersOctopus'],
      ['givereward', 'carerSaysYouWon', { is: 'acting' }],
    ]),
  ],
  at,
  hit: { name: 'chit', x: -9.1, y: -75.6, sx: 1.096, sy: 2.081, rx: 0.2 },
});

/**
 * Kept to frame 0, and listed only with feeding and wiping, so it comes and goes with those two
 * rows.
 */
const bowl: Placed = { of: 'bowlOnTable', x: 270.5, y: 415, mode: 'single', start: 0 };
/**
 * Both table classes take this one list, so a row added or renamed here changes them together.
 */
const atTable: readonly State[] = [
  ['normal', 'carerTableNormal'],
  ['laugh', 'carerTableLaugh'],
  ['tense', 'carerTableTense'],
  ['clap', 'carerTableClap'],
  ...acting([
    ["I'll get food", 'carerTablePromisesFood'],
    ['feedmatt', 'carerFeedsMatt', { with: [bowl] }],
    ['cleanface', 'carerWipesMatt', { with: [bowl] }],
    ['pamper', 'carerRocksMattToSleep'],
  ]),
  ['Expnormalmatt', 'carerHoldsSleeper'],
  ['Exptensematt', 'carerHoldsSleeperTense'],
  ['hello', 'carerWhispersHi', { is: 'acting' }],
  // Wynna looks where it rings, not at her
  ['doortalk', 'carerHearsDoorBell'],
  ['blank'],
  ['', 'carerHearsSomebody', { hit: false }],
];
/**
 * The two classes differ only in their own name and in the name of the area, 'chit_1' or 'chit';
 * its place and size are the same.
 */
const onAChair = (name: string, hit: string) => states({ name, rows: atTable, at, hit: { name: hit, x: -2.5, y: -110.8, sx: 0.921, sy: 1.596 } });

export const seatedStates: Classes = [
  reading,

  onTheFloor,
  onAChair('carerTable', 'chit_1'),
  onAChair('carerTableLater', 'chit'),
];
