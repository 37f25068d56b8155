import type { Classes } from '../library/game.ts';
import { mirrored } from '../library/shared/hint.ts';
import { linkBar } from '../library/shared/link-bar.ts';
import { colours } from '../library/shared/stars.ts';
import { type Placed, rect } from '../stage/index.ts';

/** from the back to the front */
const everybody: Placed[] = [
  { of: 'teacher1win', x: 370, y: 243, scale: 0.733, rx: -0.1, ry: 0.3, ...mirrored },
  // her bag on the free side, away from Matt's yellow shirt
  { of: 'mc_mom_win', x: 484.9, y: 163.1, scale: 0.468, rx: 6, ry: -24.7 },
  { of: 'stroller1', x: 537.5, y: 292.7, scale: 0.763, kx: -1.2, ky: 178.8 },
  { of: 'Mc_Babystandingwin', x: 637.1, y: 341.6, scale: 0.503, rx: 0.2, ry: 0.1 },
  { of: 'ava3thwin', x: 409, y: 333.3, scale: 0.942, rx: -0.1, ry: 0.1, ...mirrored },
  { of: 'ethan3thwin', x: 300, y: 332.4, scale: 0.894, rx: -0.1, ry: 0.1, ...mirrored },
];

/** Confetti rains behind them. The large flakes are near and fall faster; all of them tumble. */
const paper = [...Object.values(colours).map(({ fill }) => fill), '#8E6FD8', '#FF9CC2'];
const fall = 192;
const flakes: Classes = paper.map((fill, i) => ({
  name: `flake_${i}`,
  layers: [
    {
      draw: rect(-4.5, -6, 9, 12),
      fill,
      y: -20,
      keys: Object.fromEntries(
        Array.from({ length: 16 }, (_, n) => {
          const part = (n + 1) / 16;
          return [part * fall, { x: n % 2 ? 0 : 22 - 9 * i, y: -20 + 500 * part, sx: n % 2 ? 1 : 0.2, turn: (i % 2 ? 45 : -45) * (n + 1) }];
        }),
      ),
    },
  ],
}));
const confetti: readonly Placed[] = Array.from({ length: 40 }, (_, i) => ({
  of: `flake_${i % paper.length}`,
  x: 10 + ((i * 197) % 780),
  start: (i * 71) % fall,
  scale: 1.1 + 0.2 * (i % 4),
}));

/** The end of the day: everybody waves. */
export const win: Classes = [
  ...flakes,
  {
    name: 'YouWinScreen',
    bounds: [-8, -4.8, 816, 489.6],
    layers: [
      { states: { 0: linkBar } },
      { name: 'BtnPlayAgain', of: 'MC_BtnPlayAgain', x: 742.6, y: 422.3 },
      { of: 'you_winNew', x: 21.2, y: 100.6, scale: 0.54 },
      { states: { 0: everybody } },
      { states: { 0: confetti } },
      { of: 'Bitmap36', x: -8, y: -4.8, scale: 0.51 },
    ],
  },
  {
    name: 'stroller1',
    layers: [
      { of: '_108a', x: -86.2, y: -117, scale: 0.366 },
      { of: '_109a', x: -63.5, y: -16.2, scale: 0.244 },
      { of: 'bro_side_babybye', x: 1.5, y: -13.8, scale: 0.437, turn: 70.6, rx: 37.6, ry: -10 },
      { of: '_111a', x: -100.1, y: -138.5, scale: 0.61 },
      { of: '_110a', x: -113.1, y: 62.4, scale: 0.504 },
    ],
  },
];
