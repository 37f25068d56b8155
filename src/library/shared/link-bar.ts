/** The five small buttons at the edges of every screen. */
import { makeButton, type Placed, type Track } from '../../stage/index.ts';
import type { Classes } from '../game.ts';

export const linkNames = ['BtnFacebook', 'BtnYouTube', 'BtnVNQ', 'moreBtn', 'fullScreenBtn'] as const;

/** a layer of every screen and scene, from the back to the front */
export const linkBar: readonly Placed[] = [
  { name: 'moreBtn', of: 'moreGames', x: 48.8, y: 433.8, sx: 0.741, sy: 0.733 },
  { name: 'BtnFacebook', of: 'friendsButton', x: 38.8, y: 35 },
  { name: 'BtnVNQ', of: 'makersLink', x: 650.1, y: 35.1, scale: 0.9, rx: 0.1, ry: 0.1 },
  { name: 'fullScreenBtn', of: 'fullScreenButton', x: 190.3, y: 35 },
  { name: 'BtnYouTube', of: 'filmButton', x: 114.7, y: 35.1, rx: 0.1, ry: 0.1 },
];

/** a star with four points, 20 units across */
const star = 'M0-10Q1.4-1.4 10 0 1.4 1.4 0 10-1.4 1.4-10 0-1.4-1.4 0-10Z';
/** Eight glints fly apart and shrink: place, width and height; then the same at the end, and how far they turn. */
const glints = [
  [-30, -27, 30, 34, -44, -39, 6, 7, 40],
  [12, -28, 38, 24, 14, -50, 9, 5, -30],
  [54, -22, 24, 36, 84, -44, 5, 8, 35],
  [-33, 18, 24, 24, -55, 26, 5, 5, -45],
  [8, 8, 44, 44, 0, 19, 12, 12, 25],
  [50, 24, 40, 28, 92, 38, 9, 6, -35],
  [-18, 56, 26, 36, -38, 84, 5, 8, 30],
  [38, 60, 21, 32, 58, 92, 4, 7, -40],
] as const;
const glint = ([x, y, wide, high, u, v, narrow, low, turn]: (typeof glints)[number]): Track => ({
  draw: star,
  fill: '#ffffff',
  x,
  y,
  sx: wide / 20,
  sy: high / 20,
  keys: { 13: { x: u, y: v, sx: narrow / 20, sy: low / 20, turn } },
});

export const clips: Classes = [
  {
    name: 'makersLink', // the maker's logo: out, over, down and its shape for presses
    bounds: [-161.5, -36.5, 323, 73],
    layers: [
      { of: 'makersMarkGleams', x: -56.3, y: -2, rx: -12, ry: 5.9, keys: { 0: { on: false }, 1: { on: true }, 2: { on: false } } },
      {
        states: {
          0: [{ of: '_makersMark', x: -161.5, y: -36.5 }],
          1: [{ of: '_makersMarkLit', x: -162, y: -37 }],
          2: [{ of: '_makersMark', x: -161.5, y: -36.5 }],
        },
      },
    ],
    frames: 4,
    scripts: {
      0: (g, self) => {
        if (!self.isButton) makeButton(self, g.library.create(self.className));
      },
    },
  },
  {
    name: 'makersMarkGleams', // the sparkle sweeps over the logo and back
    bounds: [-158.6, -25.7, 70.6, 68.7],
    layers: [
      {
        of: 'makersMarkSparkle',
        x: -85,
        y: -3.4,
        scale: 0.618,
        turn: 11.2,
        rx: -0.1,
        ry: -0.1,
        keys: { 26: { x: 173.8, y: -9.4 }, 56: { x: -85, y: -3.4 } },
      },
    ],
  },
  { name: 'makersMarkSparkle', bounds: [-45.5, -40.7, 113.4, 113.6], layers: glints.map(glint) },
];
