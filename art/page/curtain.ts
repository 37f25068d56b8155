/** Before a paused game: the garden through a veil, and a button as large as a hand. Its foot is kept for the page's own words. */
import { button } from '../screens/button.ts';
import { garden, sunny } from '../screens/garden.ts';
import { seatedOctopus } from '../toys/octopus.ts';
import { teddy } from '../toys/teddy.ts';
import { box } from '../workshop/curve.ts';
import { fill, glow, group, linear, moved } from '../workshop/paint.ts';
import type { Picture } from '../workshop/picture.ts';

const veil = fill(box(0, 0, 800, 480), linear(0, 0, 0, 480, [0, '#0F5565', 0.42], [0.7, '#0F5565', 0.5], [1, '#0A3F4D', 0.72]));

export const pagePictures: Record<string, Picture> = {
  'Bg_Pause.jpg': {
    width: 1600,
    height: 960,
    tucked: true,
    art: group(
      'scale(2)',
      garden({ sky: sunny(322) }) + veil + glow(400, 214, 250, 190, '#FFF3C4', 0.55, 0.4),
      moved(262, 262, teddy, 1.25) + moved(530, 278, seatedOctopus, 1.15) + button(400, 208, 92, 'sun', 'play'),
    ),
  },
  'play_btn.png': { width: 320, height: 340, art: button(160, 156, 140, 'sun', 'play') },
};
