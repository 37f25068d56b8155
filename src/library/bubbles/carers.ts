/*
 * Lays down as tables what the carers and Ethan say, one sentence or toy picture to a frame.
 * speech() turns each table into a clip. For words the box gives only a least size, since their
 * middle is worked out from the four numbers behind it, which place the bubble's picture; a toy is
 * centred in its box. The rx, ry and turn at a row's end reach the bubble's picture and do not
 * move the words. index.ts joins these clips with those of the other speakers.
 */
import type { Classes } from '../game.ts';
import { speech, toys } from './speech.ts';

/**
 * speech() takes this off a row before it places the bubble's picture, so only the writing is
 * turned.
 */
const mirrored = { words: 'mirrored' } as const;
/** numbers are counted in one bubble that stays as it is */
const counting = [-19.1, 0, 0.66, 0.74] as const;

/**
 * Keys are frame numbers, so when a toy's row moves, its number in ethanSpeech's labels must move
 * too. '1' is 19.7 high and may fill 0.74 × 90 × 0.8 = 53.3, so it grows 2.7 times. 'Stop' is 36
 * high and may fill only 0.42 of the height, about 28; as nothing is shrunk, it keeps its size. A
 * toy is scaled by the width of its box alone: Ethan's shoe gets 56 × 1.4 = 78.4 units. The ky of
 * 180 flips his octopus left to right on a copy, and the shared entry stays as it is.
 */
export const carers: Classes = [
  speech('carerGamesSpeech', [-109.6, -52.8, 185.7, 102], {
    0: ['Hi', [-29, -15.7, -6.9, 2.4], -19.1, 0, 0.657, 0.738, mirrored],
    1: ['Let’s all play pass / the parcel', [-80.4, -20.5, 44, 19.5], -23.7, 3.1, 0.6, 0.62, { rx: 0.1 }],
    2: ['Let’s start', [-78.9, -15.2, -3, -3.2], -43.8, -3.7, 0.48, 0.53, { ry: 0.1 }],
    3: ['1', [-24.9, -12.1, -16.8, 7.6], ...counting],
    4: ['2', [-28, -12.1, -13.7, 7.4], ...counting],
    5: ['3', [-28, -12.4, -13.7, 7.5], ...counting],
    6: ['4', [-28.6, -12.5, -13.1, 7.6], ...counting],
    7: ['5', [-28, -12.6, -13.7, 7.7], ...counting],
    8: ['Stop', [-57, -21, 21, 15], ...counting],
    9: ['Ava, come recite any / rhyme of your choice', [-90.9, -21.5, 60, 18.4], -17.2, -0.3, 0.64, 0.67],
    10: ['Time for a funny / act', [-85.5, -23, 36.7, 13.2], -27.5, -2, 0.6, 0.63, { ry: 0.1 }],
    11: ['Wynna your turn. / Show us your dance', [-90.5, -24.3, 50.2, 15.6], -24.6, -0.2, 0.6, 0.63, { ry: -0.1 }],
  }),
  speech('carerSpeech', [-111.8, -44.7, 180.7, 95.1], {
    0: ['Don’t worry', [-87.3, -13.4, 43.6, 12.2], -23.7, 4.6, 0.639, 0.688, mirrored],
    1: ['I will bring food / for you', [-88.4, -36.5, 87.3, 16.6], -5.2, -6.2, 0.77, 0.85, { rx: -0.1, ry: -0.1 }],
    2: ['Select one item to / hide', [-88.3, -22, 56.9, 15.9], -19.1, 0, 0.67, 0.76],
    3: ['You are the winner. / This gift is for you', [-90.4, -21, 37.9, 14.3], -29.5, -1.1, 0.6, 0.63, { rx: -0.1 }],
  }),
  speech('carerTraySpeech', [-112.7, -76.7, 252.5, 129.6], {
    0: ['I will remove one / toy', [-75.5, -40.4, 104.3, 15], 10.4, -9.6, 0.894, 0.937],
    1: ['Correct', [-80.6, -6.9, 13.8, 13.3], -35.2, 10.4, 0.67, 0.72],
    2: ['No it’s wrong. / Wynna can you guess it', [-109.7, -24.7, 103.4, 26.5], -7.8, 7.5, 0.86, 0.88],
    3: ['You have to guess / the missing toy', [-77.1, -40.9, 111.4, 14.5], 10.4, -9.6, 0.89, 0.94],
    4: ['Yes, you are / right', [-71, -38.4, 62, 15.9], -9, -4.5, 0.75, 0.86, { rx: 0.1, ry: 0.1 }],
  }),
  speech(
    'ethanSpeech', // the carer whispers in it, too
    [-125.7, -53.2, 200.8, 119.9],
    {
      0: ['Hi', [-42.2, -11.7, -7.9, 16.4], -27.9, 9, 0.71, 0.867],
      1: ['Hi, I am Ethan. / She is my sister, Ava', [-133.6, -77.3, 191.1, -7.6], 25, -35.2, 1.31, 1.36],
      2: ['Ok', [-82.3, 1.3, -48.2, 22.6], -66.8, 20.3, 0.55, 0.7],
      3: ['Sketch pen', [-96.1, -23, 62.4, 8.5], -19.1, 0, 0.89, 1],
      4: ['shoe toy', [-77.2, -23, 43.8, 8.4], -19.1, 0, 0.89, 1],
      5: ['Yes', [-43.4, -15.9, 5.4, 7], -19.1, 0, 0.57, 0.64],
      6: ['Someone is at / the door', [-107.6, -23.3, 25.8, 23.4], -44.1, 4.9, 0.74, 0.83, { turn: -1.2, rx: 0.1, ry: -0.1 }],
      7: ['Hurray', [-66.5, -18.6, 31, 12.1], -21.6, -0.4, 0.65, 0.78, { rx: -0.1 }],
      8: [toys.trayshoe, [-45.7, -44.2, 10.3, 19.1], -19.1, 0, 0.89, 1],
      9: [toys.trayrattle, [-64.1, -30, -14.8, 20.4], -41.6, 6, 0.73, 0.85],
      10: [{ ...toys.trayoctopus, ky: 180 }, [-68.5, -31.4, -1.7, 22.9], -34.9, 7.5, 0.78, 0.89],
      11: [toys.traypen, [-76.5, 4.8, 7.2, 13.5], -35.4, 11.5, 0.77, 0.83, { rx: 0.1 }],
      12: [toys.trayapple, [-48.4, -38.4, 7.2, 17], -19.1, 0, 0.89, 1],
      13: ['Rattle', [-59.5, -23, 26, 1], -19.1, 0, 0.89, 1],
    },
    { labels: { trayshoe: 8, trayoctopus: 10, traypen: 11, trayapple: 12, trayrattle: 13 } },
  ),
  speech('somebodySpeech', [-167.5, -86.6, 304.3, 167.2], { 0: ['some buddy is / coming', [-125.6, -44.5, 88.6, 36.6], -19.1, 0, 1.077, 1.209] }),
];
