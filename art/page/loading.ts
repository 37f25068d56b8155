/** What rocks above the percentage while the game loads, and the cover of the page in a browser. */
import { garden, sunny } from '../screens/garden';
import { gameTitle } from '../screens/titles';
import { teddy } from '../toys/teddy';
import { group, moved } from '../workshop/paint';
import type { Picture } from '../workshop/picture';

export const pagePictures: Record<string, Picture> = {
  'preloader_wynna.png': { width: 560, height: 600, art: moved(280, 300, teddy, 6) },
  'thumb.png': { width: 1600, height: 960, tucked: true, art: group('scale(2)', garden({ sky: sunny(322) }) + moved(150, 24, gameTitle, 0.86)) },
};
