/** Her dresses on their hangers: empty, as the wardrobe holds them. */
import { filled } from '../../workshop/artboard.ts';
import type { Pictures } from '../../workshop/picture.ts';
import { dress } from './clothes.ts';

export const pictures: Pictures = {
  _redDress: filled('_redDress', dress('red', 'front')),
  _pinkDress: filled('_pinkDress', dress('pink', 'front')),
  _blueDress: filled('_blueDress', dress('blue', 'front')),
  _yellowDress: filled('_yellowDress', dress('yellow', 'front')),
};
