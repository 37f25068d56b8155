/** Chocolate, at last. She takes her time over it, as she never does. */
import type { Classes } from '../../../library/game.ts';
import { oval } from '../../../stage/index.ts';
import { type Limbed, type Motion, spot } from '../../motion/act.ts';
import { tasting } from './eating.ts';
import { act } from './rig.ts';

/** The whole mouth round it, a bite; and she melts as it does, her cheek in her hand, until she wakes and looks at it again. */
// biome-ignore format: a row for each part
const savouring: Motion = {
  keys: {
    body: [[6, { stretch: -0.014, lean: -0.8 }], [13, { stretch: 0.012, lean: 0.8 }], [16, { stretch: -0.02 }], [21, { stretch: 0.018, lean: 0.6 }], [28, { stretch: -0.012, lean: 2 }], [35, { stretch: 0.004, lean: 0.4 }], [42, { stretch: -0.014, lean: 2.2 }], [49, { stretch: 0.004, lean: 0.8 }], [53, { stretch: 0.012 }], [57]],
    head: [[7, { turn: 4.9, y: 4 }], [13, { turn: 6.2, y: 5 }], [15, { turn: 7, y: 9 }], [19, { turn: -2, y: -3 }], [24, { turn: 2, y: -1 }], [29, { turn: 9, x: 3, y: 5 }], [35, { turn: 4, y: 2 }], [42, { turn: 10, x: 3, y: 5 }], [48, { turn: 5, y: 2 }], [53, { turn: -2, y: -1 }], [57]],
    mouth: [[6], [10, { wide: 0.5, tall: 0.7 }], [14, { wide: 0.5, tall: 0.5 }], [15, { wide: -0.2 }], [19, { wide: -0.25 }], [27, { wide: -0.1 }], [29, { tall: -0.45, wide: 0.1 }], [34, { wide: -0.2 }], [37, { tall: -0.45, wide: 0.1 }], [42, { wide: -0.2 }], [46, { tall: -0.45, wide: 0.1 }], [51, { wide: -0.2 }], [54, { tall: -0.45 }], [57]],
    near: [[0, { wrist: -156 }], [7, { wrist: -164 }], [13, { arm: -8, wrist: -150 }], [16, { arm: -8, wrist: -154 }], [20, { wrist: -176 }], [24, { wrist: -160 }], [33, { wrist: -150 }], [44, { wrist: -164 }], [57, { wrist: -156 }]],
    far: [[12], [19, { arm: 8, wrist: 20 }], [26, { arm: 34, wrist: 176 }], [44, { arm: 36, wrist: 172 }], [50, { arm: 16, wrist: 60 }], [55]],
  },
  held: {
    near: [spot(0, -54, 98), spot(7, -56, 104), spot(13, -36, 66), spot(15, -26, 54, 'hit'), spot(17, -27, 55), spot(21, -58, 92), spot(25, -54, 100), spot(35, -56, 98), spot(44, -53, 101), spot(57, -54, 98)],
    far: [spot(0, 56.8, 115.4), spot(12, 56.8, 115.4), spot(19, 66, 92), spot(26, 66, 24), spot(29, 68, 30), spot(35, 63, 24), spot(42, 69, 31), spot(46, 65, 28), spot(51, 68, 86), spot(55, 56.8, 115.4)],
  },
};
const bar: Limbed = { part: 'nearHand', of: 'chocolateBitten', mode: 'single', start: 1, x: -46, y: 150, scale: 2.432, turn: 87.5 };
/** What is left round her mouth, and on the tip of her nose, until she has licked it off. */
const smears: Limbed = { part: 'eyes', of: 'wynnaChocolateSmears', x: -1.9, y: -4.3, keys: { 0: { on: false }, 15: { on: true }, 49: {}, 54: { alpha: 0 } } };

export const chocolate: Classes = [
  {
    name: 'wynnaChocolateSmears',
    layers: [
      [-20, -1, 6, 4.6],
      [-15, 4.4, 5.4, 3.4],
      [18.4, -2, 4.8, 4],
      [14.6, 4, 5.6, 3.2],
      [0, 12.6, 5.4, 2],
      [5.4, -20.6, 4.4, 3.2],
    ].map(([x, y, rx, ry]) => ({ draw: oval(x, y, rx, ry), fill: '#8C5230' })),
  },
  act({ name: 'wynnaEatsChocolate', motion: savouring, ...tasting([23, 36], bar, smears) }),
];
