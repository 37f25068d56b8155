/** The hopping ball with nobody on it, and how it pops up when it is tapped. */
import type { Art, Classes, FrameScript } from '../../library/game.ts';
import { piece } from '../../library/stills.ts';
import { ends } from '../motion/scripts.ts';

const pieces: Classes = [
  ...piece('hoppingBallBody', '_hoppingBallBody', -127, -130.1, 0.696),
  ...piece('hoppingBallHandle', '_hoppingBallHandle', -65.4, -47.3, 0.258),
  ...piece('hoppingBallAtRest', 'hoppingBallBody', -0.3, 1.1),
  ...piece('hoppingBallHandleAtRest', 'hoppingBallHandle', 1.2, -0.5),
  ...piece('ballShadow', '_shadow', -118.4, -30.4, 1, { sx: 0.665, sy: 0.733 }),
  ...piece('hoppingBallWhole', '_hoppingBall', -127.2, -155.9, 0.747),
  ...piece('hoppingBallShadow', '_shadow', 0, 0, 1, { sx: 0.665, sy: 0.775 }),
  {
    name: 'hoppingBall', // the ball with its handle
    layers: [
      { of: 'hoppingBallHandleAtRest', x: 6.6, y: -109.1 },
      { of: 'hoppingBallBody', x: -0.3, y: 29 },
    ],
  },

  // squashed and stretched
  ...Object.entries({ hoppingBallLow: 0.885, hoppingBallHigh: 1.135, hoppingBallLower: 0.9, hoppingBallSettled: 0.995 }).flatMap(([name, sy]) =>
    piece(name, 'hoppingBall', 0, 0, 1, { sy }),
  ),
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
      of: 'hoppingBallShadow',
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
  popping('hoppingBallPopsUp', 'hoppingBall', 0, 156.6, 156.6, ends('ballpopupSND')),
  popping('hoppingBallDropsIn', 'hoppingBallWhole', -1.5, 151.15, 156.35, (g, self) => {
    g.stopSound(g.ballpopupSND);
    self.stopAt(0);
  }),
  popping('hoppingBallDropsInQuietly', 'hoppingBallWhole', -1.5, 151.15, 156.35),
];

export const hoppingBall: Classes = [...pieces, ...pops];
