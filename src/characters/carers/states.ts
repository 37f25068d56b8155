/** The carer on her feet as the rooms hold her: what she does, by label, and the area by which she is tapped and dropped on. */
import type { Classes } from '../../library/game.ts';
import { acting, states as inRoom, type State } from '../motion/states.ts';

type Area = readonly [x: number, y: number, sx: number, sy: number];
const room = (name: string, [x, y, sx, sy]: Area, rows: readonly State[]) =>
  inRoom({ name, rows, at: { x: -9.1, y: 0.4 }, hit: { name: 'chit', x, y, sx, sy } });

const moods: readonly State[] = [
  ['normal', 'carerNormal'],
  ['laugh', 'carerLaugh'],
  ['tense', 'carerTense'],
  ['clap', 'carerClap'],
  ['hi', 'carerSaysHi', { is: 'acting' }],
];
const whole: Area = [3, -80.3, 1.196, 2.057];

/** who waits for long goes from an "Expnormal" to the "Exptense" behind it */
export const states: Classes = [
  // she welcomes the family; she goes out
  room('carerNursery', whole, [
    ...moods,
    ['lookmom', 'carerLooksAtMom'],
    // it is Matt who cries, in her arms
    ['Expnormalcrymatt', 'carerHushesMatt', { is: 'fretting' }],
    ['Exptensecrymatt', 'carerJogsMatt', { is: 'fretting' }],
    ['playrattle', 'carerRattlesForMatt', { is: 'acting' }],
    ['Expnormalmatt', 'carerHoldsMatt'],
    ['Exptensematt', 'carerHoldsMattTense'],
    ['dontworry', 'carerSaysDontWorry', { is: 'acting' }],
    ['goout', 'carerRunsOut', { is: 'acting' }],
    ['blank'],
  ]),
  // she brings lunch
  room(
    'carerLunch',
    [-0.9, -68.6, 1.048, 2.458],
    [
      ...moods,
      ['', 'carerHushesMatt'],
      ['', 'carerRattlesForMatt'],
      ['', 'carerSaysDontWorry'],
      ['comein', 'carerBringsLunch', { is: 'acting' }],
      ['Expnormaltray', 'carerTrayNormal'],
      ['Exptensetray', 'carerTrayTense'],
      ['blank'],
    ],
  ),
  // she takes Matt to bed; she leads the ball game
  room(
    'carerVisit',
    [-8, -79.2, 0.984, 2.351],
    [
      ...moods,
      ['Expnormalmatt', 'carerLullsMatt'],
      ['Exptensematt', 'carerTiresOfMatt'],
      ...acting([
        ['dropmatt', 'carerLaysMattDown'],
        ['passtalk', 'carerSaysLetsPlay'],
        ['starttalk', 'carerSaysLetsStart'],
        ['counting', 'carerCounts', { name: 'countingcaretaker' }],
        ['urself', 'carerAsksForRhyme'],
      ]),
      ['lookdown', 'carerLooksAtChild'],
      ['showact', 'carerAsksForFunnyAct', { is: 'acting' }],
      ['showdance', 'carerAsksForDance', { is: 'acting' }],
      ['ethanlaugh', 'carerLaughsTillItHurts'],
      ['blank'],
    ],
  ),
  // she shares the joy at the end
  room('carerWin', whole, [['laugh', 'carerRejoices']]),
];
