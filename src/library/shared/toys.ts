/** The ball, the building blocks and what else goes from hand to hand, and shadows on the floor. */
import type { Classes } from '../game.ts';
import { piece } from '../stills.ts';

const mirrored = { ky: 180 };
export const clips: Classes = [
  ...piece('mc_boll', '_534a', -29.3, -29.5, 0.322),
  // red, blue, green, yellow
  ...piece('block1_1', '_307a', -55.6, -34.9, 0.289),
  ...piece('block1copy', '_307a', -56.1, -34.8, 0.289),
  ...piece('block2_1', '_306a', 105.9, -36.9, 1, { sx: 0.466, sy: 0.49, ...mirrored }),
  ...piece('block3_1', '_330a', -46.6, -43.6, 0.396),
  ...piece('block4_1', '_305a', 50.9, -44.3, 1, { sx: 0.398, sy: 0.399, kx: 2.2, ky: -177.4 }),
  ...piece('hghghgddd', '_302a', -323.2, -94.6, 1, { sx: 1.155, sy: 1 }), // the carpet
  // the hopping ball with nobody on it, and its handle
  ...piece('ball2', '_308a', -127, -130.1, 0.696),
  ...piece('hghghhjjj_1', '_309a', -65.4, -47.3, 0.258),
  ...piece('Symbol47', '_1a', 0, 0, 1, { sx: 0.665, sy: 0.775 }),
  ...piece('Symbol68', '_1a', 0, 0, 0.385),
];
