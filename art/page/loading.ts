/** What bounces above the percentage while the game loads, and the cover of the page in a browser. */
import { garden, sunny } from '../screens/garden.ts';
import { posing } from '../screens/people.ts';
import { gameTitle } from '../screens/titles.ts';
import { letterBlocks } from '../toys/blocks.ts';
import { group, moved } from '../workshop/paint.ts';
import type { Picture } from '../workshop/picture.ts';

const hopping = { of: 'wynnaRideWelcome', start: 1 };
const cover = [
  garden({ home: false, sky: sunny(322) }),
  moved(98, 14, gameTitle, 0.8),
  posing({ ...hopping, x: 686, y: 392, scale: 0.47 }),
  posing({ of: 'mattSeatedLaugh', start: 11, x: 176, y: 346, scale: 0.5 }),
  moved(284, 428, letterBlocks, 0.72),
];

export const pagePictures: Record<string, Picture> = {
  'preloader_wynna.png': { width: 400, height: 680, art: posing({ ...hopping, x: 200, y: 538, scale: 0.84 }) },
  'thumb.png': { width: 1600, height: 960, tucked: true, art: group('scale(2)', ...cover) },
};
