import { front } from '../characters/wynna/front/places.ts';
import type { Classes } from '../library/game.ts';
import { piece } from '../library/stills.ts';
import { oval, type Placed } from '../stage/index.ts';

/** Wynna laughing, from the back to the front. She blinks; all else holds still. */
const wynna: readonly Placed[] = [
  front.nearArm,
  front.farArm,
  { of: 'Tween11', x: 0.1, y: 232.2, rx: -3.6, ry: 104.7 },
  { of: 'hand1', mode: 'single', start: 1, x: -63.9, y: 71.6, rx: -0.1, ry: -26.7 },
  { of: 'hand1', mode: 'single', start: 1, x: 61.7, y: 71.6, ky: 180, rx: -0.1, ry: -26.7 },
  { of: 'c_finger_1', mode: 'single', x: -57, y: 118.1, kx: -14.1, ky: 165.9, rx: 6.2, ry: -14.3 },
  { of: 'c_finger_1', mode: 'single', x: 55.3, y: 112.9, rx: 6.2, ry: -14.3 },
  { of: 'Babyface1', mode: 'single', start: 6, y: -81.5, scale: 0.966 },
  { of: 'Babymouth01', mode: 'single', start: 7, x: -1.9, y: -4.3, scale: 0.966 },
  { of: 'Eyefrontblink', x: 4.3, y: -56.9, scale: 1.387 },
];
/** reaches under the ring, so that no light shows between them */
const portrait = { 0: oval(398.3, 249.9, 111) };

/** Behind them shine rays and little stars: each a path through points at turns of a twelfth or a tenth about a middle. */
const spot = (x: number, y: number, far: number, turn: number) => `${(x + far * Math.sin(turn)).toFixed(1)} ${(y - far * Math.cos(turn)).toFixed(1)}`;
const rays = Array.from({ length: 12 }, (_, i) => `M398 262L${spot(398, 262, 130, (i * Math.PI) / 6)}L${spot(398, 262, 130, ((i + 0.5) * Math.PI) / 6)}Z`).join(
  '',
);
const star = (x: number, y: number, size: number) =>
  `M${Array.from({ length: 10 }, (_, i) => spot(x, y, i % 2 ? size / 2 : size, (i * Math.PI) / 5)).join('L')}Z`;
const stars = star(398, 158, 7) + star(452, 172, 9) + star(480, 206, 5) + star(344, 172, 5) + star(486, 244, 4);

export const levelDone: Classes = [
  {
    name: 'Levelup',
    bounds: [-12, -488, 824.2, 978],
    layers: [
      { name: 'mc', of: 'MC_Levelup123', y: -500 },
      { name: 'alphaPatch', of: 'Symbol35bhhg', x: 389.9, y: 1011.9, scale: 1.02, rx: 400, ry: 300, alpha: 0 },
    ],
  },
  {
    name: 'MC_Levelup123',
    bounds: [223, 12, 354.8, 463.5],
    layers: [
      { of: '_5s', x: 301, y: 12, scale: 0.5 },
      { name: 'lockMC', of: 'MC_Lock_Next', x: 546.4, y: 343.6 },
      { name: 'BtnNext', of: 'Symbol70', x: 516.4, y: 373.8 },
      { name: 'BtnReplay', of: 'Symbol69', x: 400, y: 414.3 },
      { name: 'BtnHome', of: 'Symbol119', x: 286.8, y: 373.1 },
      // a ring is an outline with a hole: the inner circle runs the other way round
      { draw: oval(398.3, 250.3, 114) + oval(398.3, 250.3, -110, 110), fill: '#FF3300' },
      { of: 'matt_happy', mode: 'single', x: 453, y: 301, scale: 0.42, mask: portrait },
      { of: 'portrait', x: 367, y: 299, ry: 25, scale: 0.572, turn: 5, mask: portrait }, // she leans over to him
      { draw: stars, fill: '#FFE486' },
      { draw: rays, fill: 'rgba(255, 255, 255, 0.16)', mask: portrait },
      { draw: oval(398.3, 248.9, 112), fill: '#6666CC', mask: portrait },
      { of: 'Bitm800ap1', x: 223, y: 76, scale: 0.849 },
    ],
  },
  { name: 'portrait', layers: [{ states: { 0: wynna } }] },
  {
    name: 'MC_Lock_Next',
    bounds: [-14, -17.2, 28, 34.5],
    labels: { lock: 0, unlock: 1 },
    layers: [{ of: 'MC_Lock', x: -14, y: -17.2, scale: 0.5, keys: { 1: { on: false } } }],
    scripts: { 0: (_, self) => self.stop(), 1: (_, self) => self.stop() },
  },
  ...piece('Symbol35bhhg', 'Bitmap7', 6, -696.4, 1, { sx: 1.01, sy: 0.808 }),
];
