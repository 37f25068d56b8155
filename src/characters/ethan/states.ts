/** Ethan as the friends' visit and the tray game hold him. */
import type { Art, Classes, Holder } from '../../library/game.ts';
import { acting, type State, states } from '../motion/states.ts';

const sounds: readonly Holder[] = ['etenseSND', 'esobSND', 'elaughSND'];
/** his clips are drawn turned to the right */
const at = { x: -4.5, y: 0.9, scale: 0.897, ky: 180 } as const;

/** Each place has its own copy of his moods. In two of them he claps at "laugh", and nothing asks for his laugh. */
const moods = (place: 'Arrival' | 'Table' | 'Tray' | '', clap: 'clap' | 'laugh'): readonly State[] => [
  ['normal', `ethan${place}Normal`],
  [clap === 'laugh' ? '' : 'laugh', `ethan${place}Laugh`, { keeps: 'elaughSND' }],
  ['tense', `ethan${place}Tense`, { keeps: 'etenseSND', is: 'fretting' }],
  ['sobbing', `ethan${place}Sobbing`, { keeps: 'esobSND', is: 'crying' }],
  [clap, `ethan${place}Clap`, clap === 'laugh' ? { keeps: 'elaughSND' } : {}],
];

const atDoor = states({
  name: 'ethanArrival',
  rows: [...moods('Arrival', 'laugh'), ['comein', 'ethanLeapsIn', { hit: false, is: 'acting' }], ['blank'], ['']],
  at,
  sounds,
  hit: { name: 'ehit', x: -1.2, y: 3.9, rx: -0.1, ry: -0.1, sx: 0.813, sy: 1.833 },
});

const atTable = states({
  name: 'ethanTable',
  rows: [
    ...moods('Table', 'laugh'),
    ['hello', 'ethanSaysHi', { is: 'acting' }],
    ['intro', 'ethanSaysHisName', { is: 'acting' }],
    ['blank'],
    ['lookwynna', 'ethanLooksAtWynna'],
  ],
  at,
  sounds,
});

const onCarpet = states({
  name: 'ethanVisit',
  rows: [
    ...moods('', 'clap'),
    ['yes', 'ethanSaysHurray', { is: 'acting' }],
    ['normalball', 'ethanHoldsBall'],
    ['showact', 'ethanPlaysMonkey', { is: 'acting' }],
    ['eatchoco', 'ethanEatsChocolate', { is: 'acting' }],
    ['blank'],
    // here he is given his chocolate, but not while he looks up at the carer
    ['lookct', 'ethanLooksAtCarer', { keeps: 'all', hit: false }],
    ['joinin', 'ethanJoinsIn'],
  ],
  at,
  sounds,
  hit: { name: 'ehit', x: 2.2, y: 7.9, sx: 0.847, sy: 1.806 },
});

const onFloor = states({
  name: 'ethanTray',
  rows: [
    ...moods('Tray', 'clap'),
    ...acting([
      ['ok', 'ethanSaysOk'],
      ['closeeye', 'ethanShutsEyes'],
      ['openeye', 'ethanOpensEyes'],
    ]),
    ['think', 'ethanThinks', { is: 'noticed' }],
    ['giveans', 'ethanGuessesRight', { is: 'acting' }],
    ['givewrongans', 'ethanGuessesWrong', { is: 'acting' }],
    ['lookct', 'ethanTrayLooksAtCarer'],
  ],
  at,
  sounds,
  hit: { name: 'ehit', x: -2.9, y: -3.6, rx: 0.1, sx: 0.907, sy: 1.562 },
});

/** from the front; he runs through his moods without end, off the stage */
const ahead = states({
  name: 'ethanStanding',
  rows: ['ethanFrontNormal', 'ethanFrontLaugh', 'ethanFrontTense', 'ethanFrontSobbing', 'ethanFrontClap'].map((of): State => ['', of]),
  at: { x: 3.7, y: 7.9, scale: 0.893 },
  restless: true,
});

const atTheEnd: Art = { name: 'ethanWin', layers: [{ of: 'ethanRejoices', ...at }] };

export const rooms: Classes = [atDoor, atTable, onCarpet, onFloor, ahead, atTheEnd];
