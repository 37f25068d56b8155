/*
 * Holds Mom's sentences as one clip of eight frames, which speech() builds from the table.
 */
import type { Classes } from '../game.ts';
import { speech } from './speech.ts';

const mirrored = { words: 'mirrored' } as const;

/**
 * With kx at 180 the bubble's room for words lies on the other side of y: in frame 6 their middle
 * is 122.7 + 18.3 = 141, not 104.4. Frame 7 turns its writing over as well.
 */
export const mom: Classes = [
  speech('momSpeech', [-141.7, -61.2, 276.3, 137], {
    0: ['I am going out. So sending / both of you to the nursery', [-118.8, -18.6, 115.2, 27.2], -7, 9.8, 0.978, 0.991, mirrored],
    1: ['Today you will stay / at nursery', [-112.8, -32.1, 87.2, 23.8], -19.1, 0, 0.89, 1, mirrored],
    2: ['I will bring gifts / for you', [-93.6, -32.8, 76.6, 23.2], -19.1, 0, 0.89, 1, mirrored],
    3: ['Yes my sweetie', [-86.2, -8.8, 87.8, 15.2], -1.2, 5.4, 0.79, 0.81, mirrored],
    4: ['Good girl', [-67.9, -15.4, 30.4, 9.3], -19.1, 0, 0.66, 0.74],
    5: ['Hi', [-42, -29, 8, 12], -19.1, 0, 0.66, 0.74],
    6: ['I’ll be back in the / evening to pick them. / Take care of my kids', [-44.8, 72.3, 256.6, 190.5], 98.3, 122.7, 1.49, 1.83, { kx: 180 }],
    7: ['Take care Wynna. / Bye', [-97.3, 16.6, 168.8, 98.9], 26.6, 53.8, 1.16, 1.39, { kx: 180, words: 'upside down' }],
  }),
];
