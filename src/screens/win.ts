import type { Art, Classes } from '../library/game.ts';
import { shadow } from '../library/scenery.ts';
import { mirrored } from '../library/shared/hint.ts';
import { linkBar } from '../library/shared/link-bar.ts';
import { paper } from '../library/shared/stars.ts';
import { type Placed, rect } from '../stage/index.ts';

/** Wynna in the middle, all others round her; from the back to the front. */
const everybody: Placed[] = [
  { of: 'carerWin', x: 432, y: 218, scale: 0.733, rx: -0.1, ry: 0.3, ...mirrored },
  // at the handle of Matt's stroller, her bag on the free side
  { of: 'momWin', x: 706, y: 147, scale: 0.468, rx: 6, ry: -24.7, ...mirrored },
  { of: 'mattInStroller', x: 620, y: 288, scale: 0.763, kx: -1.2, ky: 178.8 },
  { of: 'ethanWin', x: 292, y: 330, scale: 0.894, rx: -0.1, ry: 0.1, ...mirrored },
  { of: 'avaWin', x: 400, y: 338, scale: 0.942, rx: -0.1, ry: 0.1, ...mirrored },
  { of: 'prizeRejoices', x: 450, y: 454 },
  { of: 'wynnaWin', x: 516, y: 340, scale: 0.6, rx: 0.2, ry: 0.1 },
];

/** What she has won goes home with her, and hops as often as they jump, the last of all. */
const size = 0.185;
const squashed = (tall: number) => ({ sx: size / tall, sy: size * tall });
const prize: Art = {
  name: 'prizeRejoices',
  frames: 200,
  layers: [
    {
      of: '_octopus',
      rx: 148,
      ry: 232,
      ...squashed(1),
      keys: {
        16: squashed(1),
        20: { ...squashed(0.84), ease: 1 },
        23: { y: -12, ...squashed(1.1), ease: -1 },
        27: { y: -30, ...squashed(1), ease: 1 },
        31: { y: 0, ...squashed(1.08), ease: -1 },
        33: squashed(0.84),
        37: { ...squashed(1.05), ease: 1 },
        40: squashed(1),
      },
    },
    { ...shadow(0, 0, 0.13, 0.1), keys: { 20: {}, 27: { alpha: 0.5 }, 31: { alpha: 1 } } },
  ],
};

/** Confetti rains behind them. The large flakes are near and fall faster; all of them tumble. */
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

/** The end of the day: everybody jumps for joy and waves. */
export const win: Classes = [
  ...flakes,
  prize,
  // as often as they jump
  { name: 'confettiShot', frames: 200, layers: [{ of: 'confettiBurst', keys: { 0: { on: false }, 9: { on: true } } }] },
  {
    name: 'YouWinScreen',
    bounds: [-8, -4.8, 816, 489.6],
    layers: [
      { states: { 0: linkBar } },
      { name: 'BtnPlayAgain', of: 'playAgainButton', x: 742.6, y: 422.3 },
      { of: '_whatADay', x: 12, y: 98, scale: 0.54 },
      { states: { 0: everybody } },
      { of: 'confettiShot', x: 490, y: 300 },
      { states: { 0: confetti } },
      { of: '_winGarden', x: -8, y: -4.8, scale: 0.51 },
    ],
  },
  {
    name: 'mattInStroller',
    layers: [
      { of: '_strollerBrim', x: -86.2, y: -117, scale: 0.366 },
      { of: '_strollerBar', x: -63.5, y: -16.2, scale: 0.244 },
      { of: 'mattRejoices', x: 1.5, y: -13.8, scale: 0.437, turn: 70.6, rx: 37.6, ry: -10 },
      { of: '_strollerShell', x: -100.1, y: -138.5, scale: 0.61 },
      { of: '_strollerChassis', x: -113.1, y: 62.4, scale: 0.504 },
    ],
  },
];
