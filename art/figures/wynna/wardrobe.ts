/** Her dresses on their hangers: empty, as the wardrobe holds them. */
import { filled } from '../../workshop/artboard';
import type { Pictures } from '../../workshop/picture';
import { dress } from './clothes';

export const pictures: Pictures = {
  _136a: filled('_136a', dress('red', 'front')),
  _137a: filled('_137a', dress('pink', 'front')),
  _139a: filled('_139a', dress('blue', 'front')),
  _140a: filled('_140a', dress('yellow', 'front')),
};
