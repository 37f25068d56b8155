/** What is laid over children in tears or in joy: drops, hearts, words that spring up. */
import type { Art, Classes } from '../../library/game.ts';
import { piece } from '../../library/stills.ts';
import { rimmed, words } from '../../library/words.ts';
import type { Key, Standing, Track } from '../../stage/index.ts';

const tears: Classes = [
  ...piece('drop', '_drop', -16.8, -10.7, 0.164),
  {
    name: 'tearWells', // wells up and sinks in place
    layers: [{ of: 'drop', x: 0.1, y: 0.7, keys: { 6: { sy: 0.69, y: -0.5 }, 12: { sy: 1, y: 0.7 } } }],
  },

  {
    name: 'tearGush', // a gush
    layers: [
      {
        states: {
          0: [{ of: '_tearGush1', x: -11.6, y: -25.1, scale: 0.231 }],
          1: [{ of: '_tearGush2', x: -11.5, y: -25.8, scale: 0.236 }],
          2: [{ of: '_tearGush3', x: -15.5, y: -29.1, scale: 0.237 }],
          3: [{ of: '_tearGush4', x: -9.6, y: -27.7, scale: 0.303 }],
        },
      },
    ],
  },
];

/** Two hearts leave one point, rise on ways of their own and fade away together. */
const small: Standing = { x: -1, y: 0.7, sx: 0.145, sy: 0.111, kx: -21, ky: -30.4 };
const away: Key = { x: -161, y: -243.3, sx: 0.14, sy: 0.11, kx: -51, ky: -49.1, alpha: 0 };
const heart = (keys: Track['keys']): Track => ({ of: 'heart', ...small, tint: { saturation: 19, hue: -3 }, keys });
const hearts: Art = {
  name: 'heartRises',
  layers: [
    heart({
      0: { on: false },
      6: { on: true },
      17: { x: -30.9, y: -42.1, sx: 0.26, sy: 0.2, kx: -64, ky: -61.3 },
      30: { x: -100.3, y: -81, sx: 0.28, sy: 0.22, kx: -46.7, ky: -43.1 },
      42: { x: -96.8, y: -167.8, kx: 9.5, ky: 2.6, alpha: 0.512 },
      50: away,
    }),
    heart({
      11: { x: -50.3, y: -50.6, sx: 0.26, sy: 0.2, kx: -64, ky: -61.3 },
      24: { x: -106.6, y: -116.7, sx: 0.42, sy: 0.33, kx: -1.7, ky: -4.1 },
      36: { x: -101.5, y: -193.4, sx: 0.28, sy: 0.22, kx: -11.5, ky: -17.3, alpha: 0.512 },
      50: away,
    }),
  ],
};

/** A word in fat round letters, which is read on any ground by the white round it. */
const word = (name: string, text: string, fill: string, x: number, y: number, width: number, fat: number): Art => {
  const letters = words(text, { face: 'heavy', x, y, size: 'fit', width, apart: 0.14, fill });
  return { name, layers: [...rimmed(letters, 5 * fat, '#FFC93F', 20), ...rimmed(letters, 3 * fat), ...rimmed(letters, fat, fill)].reverse() };
};
/** It pops up over the head of whoever shouts it, is read until the second frame, and has floated away by the third. */
export const shouted = (of: string, [from, read, gone]: readonly [number, number, number], { scale = 2.2, y = -274, ...place }: Standing = {}): Track => ({
  of,
  ...place,
  y: y + 60,
  scale: 0.2 * scale,
  keys: {
    0: { on: false },
    [from]: { on: true },
    [from + 4]: { y: y - 8, scale: 1.16 * scale, ease: 1 },
    [from + 7]: { y, scale },
    [read]: { y: y - 6 },
    [gone]: { y: y - 36, alpha: 0 },
    [gone + 1]: { on: false },
  },
});

export const overlays: Classes = [
  ...tears,
  ...piece('heart', '_heart', -78.4, -43.2),
  hearts,
  word('wordWow', 'wow', '#330099', -140.3, 67.8, 243.4, 2.6),
  word('wordHurray', 'HURRAY', '#000099', -64.9, 10.6, 129.5, 1.3),
  word('wordYeah', 'YEAHHHH', '#0000CC', -72.4, 10.6, 144.4, 1.3),
  word('wordHurrayLarge', 'HURRAY!', '#2B4CB8', -140, 34, 280, 2.8),
];
