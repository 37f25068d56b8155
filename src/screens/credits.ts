/*
 * Shows the credits as one picture, with the back button, the link bar and a nearly transparent
 * link area in front of it.
 */
import type { Classes } from '../library/game.ts';
import { linkBar } from '../library/shared/link-bar.ts';
import { rect } from '../stage/index.ts';

/**
 * The link area, 35.3 by 100.9, is stretched by 8.63 and 1.857 to about 305 by 187.
 */
export const credits: Classes = [
  {
    name: 'CreditScreen',
    bounds: [-8, -4.8, 816.1, 489.7],
    layers: [
      { name: 'BtnBack', of: 'backButton', x: 750.6, y: 434.4, ky: 180 },
      { states: { 0: linkBar } },
      { name: 'toviURL', of: 'linkArea', x: 400.9, y: 240.6, sx: 8.63, sy: 1.857 },
      { of: '_credits', x: -8, y: -4.8, scale: 1.02 },
    ],
  },
  { name: 'linkArea', layers: [{ draw: rect(-17.6, -50.4, 35.3, 100.9), fill: 'rgba(0, 0, 0, 0.008)' }] },
];
