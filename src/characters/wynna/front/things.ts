/** What she holds and sends off, seen from the front. */
import type { Classes } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import { poses } from '../../../library/stills.ts';

export const frontThings: Classes = [
  // the near half of the hoop before her, and the far one behind her
  ...poses('wynnaHoop', 2, { 0: ['_hoopNearHalf', -198.7, 0.2, 0.663], 1: ['_hoopFarHalf', -197.9, -74.2, 0.695] }),
  {
    name: 'wynnaBag', // before her, and the strap behind her arm
    layers: [
      { of: '_wynnaBagFront', x: -23.7, y: 3.4, scale: 0.107 },
      { states: { 0: [{ of: '_wynnaBag', x: -24.3, y: -33.8, scale: 0.162 }], 1: [{ of: '_wynnaBagStrap', x: -13.3, y: -33.8, scale: 0.107 }] } },
    ],
  },

  {
    name: 'wynnaKiss', // a kiss on its way
    layers: [
      {
        of: 'heartRises',
        scale: 2.2,
        keys: { 0: { on: false }, 1: { on: true }, 11: { x: 280, y: -310, scale: 3.35, turn: -40, ease: 0.7 }, 14: { x: 349, y: -386, scale: 3.7, alpha: 0 } },
      },
    ],
    scripts: { 14: stops },
  },
];
