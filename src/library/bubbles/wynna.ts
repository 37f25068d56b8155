/*
 * Builds the bubbles of Wynna, seen in three ways, and of Matt from tables that speech() turns
 * into clips. A frame shows a sentence or a toy, and whoever stops the clip there chooses what is
 * said. The two lists are exported apart and joined in index.ts.
 */
import type { Classes } from '../game.ts';
import { type Says, speech, toys } from './speech.ts';

/**
 * Rows that also shift the bubble's picture spread this into their own object, as a row has just
 * one place for such extras.
 */
const mirrored = { words: 'mirrored' } as const;
/**
 * Kept once because two clips show it at the same frame, 16. Its box is 243.3 wide and the room
 * only 0.997 × 231 = 230.3, so the words are not enlarged, only centred anew.
 */
const ballBlaster: Says = ["Let's play pick n' pop / ball blaster", [-142.9, -41.2, 100.4, 13.7], -25, -8.5, 0.997, 1.126];

/**
 * The labels bear the names of the tray's toys, but their numbers are this clip's own: trayshoe is
 * 17 here and 8 in ethanSpeech, so a toy is better asked for by name. A frame count given at the
 * end overrides the one speech() takes from the highest key. The ball game's clip thus has 20
 * frames instead of 17, empty but for 16, and the front view has 7 instead of 5, the last two
 * empty.
 */
export const wynna: Classes = [
  speech(
    'wynnaSpeech',
    [-142.1, -50.5, 198.5, 117.3],
    {
      0: ['OK', [-62.7, -11.1, -22.4, 12.6], -45.4, 10.3, 0.702, 0.849, mirrored],
      1: ['Thank you', [-73.1, -17.3, 54.4, 10.4], -19, 0.1, 0.89, 1, { ...mirrored, rx: 0.1, ry: 0.1 }],
      2: ['Castle is ready', [-114.4, -25.3, 118.7, 8.7], -5.1, -5.6, 0.99, 1.08, mirrored],
      3: ['Oh! Matt has / slept', [-86, -35, 63.2, 25], -19.1, 0, 0.89, 1, mirrored],
      4: ['Hi, I am Wynna', [-227.7, -116.1, 113.1, -71.3], -64.4, -81, 1.47, 1.57, mirrored],
      5: [toys.trayoctopus, [-59.7, -44.3, 20.5, 20.9], -34.1, 3.4, 1.02, 1.14],
      6: [toys.trayrattle, [-53.5, -40.3, 5.6, 20.2], -34.1, 3.4, 1.02, 1.14],
      7: ['I won', [-100.2, -2.4, -21.2, 20.3], -68.9, 17, 0.77, 0.94, { ...mirrored, rx: 0.1 }],
      8: ['Mom you have come. / Now let’s go home', [-200.5, -9.1, 43.7, 54.6], -78.6, 29.9, 1.02, 1.14],
      9: ['Good catch', [-167.4, 18.7, -27.2, 40], -103.7, 37.7, 0.79, 0.85],
      10: ['Nice catch / Matt', [-154.2, -12.4, -27, 45.6], -96.6, 23.7, 0.84, 1.05],
      11: ['Hurray! I like it', [-185.6, -28, 44.8, 3.5], -74.1, -10.8, 1, 1.07],
      12: ['Sure', [-140.3, -8.5, -86.4, 10], -116.5, 10.3, 0.69, 0.76],
      13: ['He is my brother, / Matt', [-293.2, -150.5, 114.6, -42.3], -103.7, -80.2, 1.74, 1.97, { ...mirrored, rx: -0.1 }],
      14: ['Hi', [-123.2, -36.1, -69.6, 8], -94.9, -4.8, 0.85, 1.1, { rx: -0.1 }],
      15: ['Thank You', [-77, -16.4, 57.3, 5.7], -19.1, 0, 0.89, 1, mirrored],
      16: ballBlaster,
      17: [toys.trayshoe, [-82, -35.1, -26, 28.2], -62.4, 8.1, 0.73, 0.88],
      18: [toys.trayapple, [-83, -32.3, -27.4, 23.2], -62.4, 8.1, 0.73, 0.88],
      19: [toys.traypen, [-96.5, -2.3, -12.8, 6.3], -62.4, 8.1, 0.73, 0.88],
    },
    { labels: { trayoctopus: 5, trayrattle: 6, trayshoe: 17, trayapple: 18, traypen: 19 } },
  ),
  speech('wynnaSpeechBallGame', [-142.1, -50.5, 198.5, 117.3], { 16: ballBlaster }, { frames: 20 }, 'speechBubble'), // in the ball game from near
  speech(
    'wynnaFrontSpeech', // seen from the front
    [-141.6, -71.6, 286.9, 138.3],
    {
      0: ['Don’t you like this / dress?', [-104.5, -38.6, 120.6, 21.5], -1.8, 0, 1.015, 1, mirrored],
      1: ['Thank you', [-98, -32, 102, 11.6], -1.8, 0, 1.015, 1, mirrored],
      2: ['Let me carry your / purse Mom', [-119.2, -45.1, 103.3, 20.7], -10.2, -7.2, 1.07, 1.16],
      3: ['Hi', [-32, -37, 32, 15.6], -1.8, 0, 1.01, 1],
      4: ['Bye Mom', [-70, -36, 172, 23.2], 47.1, 9.6, 1.07, 1.34, mirrored],
    },
    { frames: 7 },
  ),
];
/** Matt speaks one word */
export const matt: Classes = [
  speech('mattSpeech', [-141.9, -55.3, 241.9, 122.1], { 0: ['Nice', [-70, -24, 24, 12], -23.9, 7.9, 0.856, 0.883, { ...mirrored, rx: 0.1 }] }),
];
