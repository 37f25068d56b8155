/** Ava as the rooms hold her. She owns no sounds of her moods, and nobody waits for her. */
import type { Classes } from '../../library/game.ts';
import { states as inRoom, type State } from '../motion/states.ts';

const turned = { at: { x: -1.1, y: 11.2, scale: 0.682, ky: 180 }, bounds: [-56.2, -87.1, 111.9, 178.5] } as const;
const ahead = { at: { x: -0.4, y: 13.9, scale: 0.694 }, bounds: [-68.9, -105.4, 138.2, 210.8] } as const;
const moods: readonly State[] = [
  ['normal', 'avaNormal'],
  ['laugh', 'avaLaugh'],
  ['tense', 'avaTense', { is: 'fretting' }],
  ['sobbing', 'avaSobbing', { is: 'crying' }],
];

export const states: Classes = [
  // in at the door
  inRoom({
    ...turned,
    name: 'avaArrival',
    // she is so glad to be here that she claps in place of laughing
    rows: [moods[0], ['', 'avaLaugh'], ...moods.slice(2), ['laugh', 'avaClap'], ['comein', 'avaTrotsIn', { hit: false, is: 'acting' }], ['blank']],
    hit: { name: 'ahit', x: 0, y: 1, sx: 0.732, sy: 1.321 },
  }),
  // in front, where all play
  inRoom({
    ...turned,
    name: 'avaVisit',
    rows: [
      ...moods,
      ['clap', 'avaClap'],
      ['yes', 'avaSaysHurray', { is: 'acting' }],
      ['normalball', 'avaHoldsBall'],
      ['tellherself', 'avaSaysHerName', { is: 'acting' }],
      ['eatchoco', 'avaEatsChocolate', { is: 'acting' }],
      ['blank'],
      ['lookct', 'avaLooksAtCarer'],
    ],
    // chocolate may land on her forehead, too
    hit: { name: 'ahit', x: -4, y: -4.5, sx: 0.736, sy: 1.39 },
  }),
  // at the end of the day
  inRoom({
    ...turned,
    name: 'avaWin',
    rows: [
      ['', 'avaRejoices'],
      ['', 'avaLaugh'],
    ],
  }),
  // by the little table
  inRoom({
    ...ahead,
    name: 'avaStanding',
    rows: [
      ['normal', 'avaFrontNormal'],
      ['laugh', 'avaFrontLaugh'],
      ['tense', 'avaFrontTense', { is: 'fretting' }],
      ['sobbing', 'avaFrontSobbing', { is: 'crying' }],
      ['clap', 'avaFrontClap'],
      ['movehand', 'avaFrontWaves', { is: 'acting' }],
      ['blank'],
    ],
  }),

  // on the floor, at the tray
  inRoom({
    ...ahead,
    name: 'avaTray',
    bounds: [-68.9, -105.4, 138.2, 208.3],
    rows: [
      ['normal', 'avaTrayNormal'],
      ['laugh', 'avaTrayLaugh'],
      ['tense', 'avaTrayTense', { is: 'fretting' }],
      ['sobbing', 'avaTraySobbing', { is: 'crying' }],
      ['clap', 'avaTrayClap'],
      ['moving hand', 'avaTrayWaves'],
    ],
  }),
];
