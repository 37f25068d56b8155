/** What she plays with and drinks: single pieces that her clips hold. */
import type { Classes } from '../../../library/game.ts';
import { piece } from '../../../library/stills.ts';

export const toys: Classes = [
  ...piece('block1', '_307a', -55.6, -34.9, 0.289),
  ...piece('block2', '_306a', 105.9, -36.9, 1, { sx: 0.466, sy: 0.49, ky: 180 }),
  ...piece('block3', '_330a', -46.6, -43.6, 0.396),
  ...piece('block4', '_305a', 50.9, -44.3, 1, { sx: 0.398, sy: 0.399, kx: 2.2, ky: -177.4 }),
  ...piece('toy1copy5', '_431a', -60, -59.4, 0.292),
  ...piece('Symbol75', '_508a', 0, 0, 0.121),
];
