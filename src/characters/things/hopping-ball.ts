/** The hopping ball with nobody on it, and how it pops up when it is tapped. */
import type { Art, Classes, FrameScript } from '../../library/game.ts';
import { also, piece } from '../../library/stills.ts';
import { ends } from '../motion/scripts.ts';

const pieces: Classes = [
  ...piece('ball2 ball2_1 ball2copy', '_308a', -127, -130.1, 0.696),
  ...piece('hghghhjjj hghghhjjj_1 hghghhjjjcopy', '_309a', -65.4, -47.3, 0.258),
  ...piece('Symbol23 Symbol23_1', 'ball2', -0.3, 1.1),
  ...piece('Symbol24 Symbol24_1', 'hghghhjjj', 1.2, -0.5),
  ...piece('ballshadow ballshadowcopy ballshadowcopy2', '_1a', -118.4, -30.4, 1, { sx: 0.665, sy: 0.733 }),
  ...piece('httytyz', '_311a', -127.2, -155.9, 0.747),
  ...piece('Symbol48 Symbol47', '_1a', 0, 0, 1, { sx: 0.665, sy: 0.775 }),
  {
    name: 'Tween34', // the ball with its handle
    layers: [
      { of: 'Symbol24', x: 6.6, y: -109.1 },
      { of: 'ball2', x: -0.3, y: 29 },
    ],
  },
  ...also('Tween34', 'Tween19'),
  // squashed and stretched
  ...Object.entries({ Tween21: 0.885, Tween23: 1.135, Tween24: 0.9, Tween28: 0.995 }).flatMap(([name, sy]) => piece(name, 'Tween34', 0, 0, 1, { sy })),
];

/** Tapped, the ball pops up once by itself. It is squashed and stretched about the point where it touches the floor. */
const popping = (name: string, of: string, x: number, floor: number, own: number, last?: FrameScript): Art => ({
  name,
  frames: 23,
  layers: [
    {
      of,
      x,
      y: floor,
      ry: own,
      keys: {
        5: { sx: 1.12, sy: 0.86, ease: 1 },
        9: { y: floor - 90.6, sx: 0.92, sy: 1.14, ease: 1 },
        14: { y: floor, sx: 1.12, sy: 0.86, ease: -1 },
        18: { y: floor - 31.5, scale: 1, ease: 1 },
        22: { y: floor, ease: -1 },
      },
    },
    {
      of: 'Symbol48',
      x: 9.9,
      y: floor - 22,
      rx: 119.1,
      ry: 32.1,
      keys: { 5: { sx: 1.07 }, 9: { scale: 0.76 }, 14: { sx: 1.07, sy: 0.99 }, 18: { scale: 0.77 }, 22: { scale: 1 } },
    },
  ],
  scripts: last && { 22: last },
});
const pops: Art[] = [
  popping('Symbol36', 'Tween34', 0, 156.6, 156.6, ends('ballpopupSND')),
  popping('fefe', 'httytyz', -1.5, 151.15, 156.35, (g, self) => {
    g.stopSound(g.ballpopupSND);
    self.stopAt(0);
  }),
  popping('fefecopystep5sre', 'httytyz', -1.5, 151.15, 156.35),
];

export const hoppingBall: Classes = [...pieces, ...pops];
