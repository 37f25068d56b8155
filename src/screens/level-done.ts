/*
 * Builds what comes up when a level is done: a board with three buttons, a lock and a round
 * portrait, and a black patch for darkening the stage. The outer clip holds both in their starting
 * state, the board above the stage and the patch at alpha 0, and has no keys to change that, so
 * moving them is left to the code that uses it. Smaller clips inside run by themselves: rays and
 * stars loop, while the lock waits at its first frame until it is sent to "unlock".
 */
import type { Art, Classes } from '../library/game.ts';
import { stops } from '../library/scenery.ts';
import { oval, type Placed, polygon, rect } from '../stage/index.ts';

/** reaches under the ring, so that no light shows between them */
const portrait = { 0: oval(398.3, 249.9, 111) };

/** Twelve rays from one point, which turn without end; and stars, each in its own time. */
const spot = (twelfths: number) => [130 * Math.sin((twelfths * Math.PI) / 6), -130 * Math.cos((twelfths * Math.PI) / 6)] as const;
/**
 * Each ray fills the first 15 of its 30 degrees, so gaps are as wide as rays; ray 0 runs from [0,
 * -130] to about [33.6, -125.6]. After a turn of 30 degrees the picture is the same again, which
 * lets the clip start over without a jump.
 */
const rays = Array.from({ length: 12 }, (_, i) => polygon([0, 0], spot(i), spot(i + 0.5))).join('');
/**
 * These have no mask, so they must be placed well inside the portrait's radius of 111; the
 * farthest centres are about 95 from its middle.
 */
const sky: readonly Placed[] = [
  { of: 'twinkle', x: 398, y: 158, scale: 0.8 },
  { of: 'twinkle', x: 452, y: 172, scale: 1.1 },
  { of: 'slowTwinkle', x: 480, y: 206, scale: 0.7 },
  { of: 'slowTwinkle', x: 344, y: 172, scale: 0.7 },
  { of: 'twinkle', x: 486, y: 244, scale: 0.5 },
];
/**
 * The star is smallest at frame `half` and full again at twice that: 15 and 30, or 22 and 44 for
 * the slow one. It ends turned by 72 degrees, a fifth of a circle.
 */
const twinkles = (name: string, half: number): Art => ({
  name,
  layers: [{ of: 'sunStar', keys: { [half]: { scale: 0.6, turn: 36, ease: -1 }, [2 * half]: { scale: 1, turn: 72, ease: 1 } } }],
});

/**
 * The bounds take in the raised board: its top at 12 - 500 gives -488. The patch, scaled by 1.02
 * about its point 400, 300, starts at x 389.9 - 1.02 * 394, about -12, and so spans the full width
 * of 824.2.
 */
export const levelDone: Classes = [
  {
    name: 'Levelup',
    bounds: [-12, -488, 824.2, 978],
    layers: [
      { name: 'mc', of: 'levelDoneBoard', y: -500 },
      { name: 'alphaPatch', of: 'levelDonePatch', x: 389.9, y: 1011.9, scale: 1.02, rx: 400, ry: 300, alpha: 0 },
    ],
  },
  {
    name: 'levelDoneBoard',
    bounds: [223, 12, 354.8, 463.5],
    layers: [
      { of: '_wellDone', x: 301, y: 12, scale: 0.5 },
      { name: 'lockMC', of: 'levelDoneLock', x: 546.4, y: 343.6 },
      { name: 'BtnNext', of: 'nextButton', x: 516.4, y: 373.8 },
      { name: 'BtnReplay', of: 'againButton', x: 400, y: 414.3 },
      { name: 'BtnHome', of: 'homeButton', x: 286.8, y: 373.1 },
      // a ring is an outline with a hole: the inner circle runs the other way round
      { draw: oval(398.3, 250.3, 114) + oval(398.3, 250.3, -110, 110), fill: '#FF3300' },
      { of: 'mattSeatedLaugh', x: 453, y: 301, scale: 0.42, mask: portrait },
      { of: 'laughingWynna', x: 367, y: 299, ry: 25, scale: 0.572, turn: 5, mask: portrait }, // she leans over to him
      { states: { 0: sky } },
      { of: 'turningRays', x: 398, y: 262, mask: portrait },
      { draw: oval(398.3, 248.9, 112), fill: '#6666CC', mask: portrait },
      { of: '_levelDoneBoard', x: 223, y: 76, scale: 0.849 },
      { of: 'landingStars', x: 400, y: 250 },
    ],
  },
  { name: 'laughingWynna', same: 'wynnaLaugh', quiet: true },
  { name: 'turningRays', layers: [{ draw: rays, fill: 'rgba(255, 255, 255, 0.16)', keys: { 144: { turn: 30 } } }] },
  twinkles('twinkle', 15),
  twinkles('slowTwinkle', 22),
  {
    name: 'landingStars', // from behind the panel, as it comes to rest
    layers: [{ of: 'starBurst', scale: 2.1, keys: { 0: { on: false }, 9: { on: true } } }],
    scripts: { 9: stops },
  },
  {
    name: 'openingLock',
    layers: [
      {
        of: '_padlock',
        x: 0,
        y: 17,
        rx: 28,
        ry: 69,
        scale: 0.5,
        keys: { 3: { sx: 0.62, sy: 0.38 }, 7: { y: -16, sx: 0.5, sy: 0.6, turn: 14, ease: 1 }, 15: { x: 16, y: 46, scale: 0.5, turn: 80, alpha: 0, ease: -1 } },
      },
    ],
    scripts: { 15: stops },
  },
  {
    name: 'levelDoneLock',
    bounds: [-14, -17.2, 28, 34.5],
    labels: { lock: 0, unlock: 1 },
    layers: [
      { of: '_padlock', x: -14, y: -17.2, scale: 0.5, keys: { 1: { on: false } } },
      { of: 'openingLock', through: true, keys: { 0: { on: false }, 1: { on: true } } },
    ],
    scripts: { 0: stops, 1: stops },
  },
  { name: 'levelDonePatch', layers: [{ draw: rect(6, -696.4, 808, 484.8), fill: '#000' }] },
];
