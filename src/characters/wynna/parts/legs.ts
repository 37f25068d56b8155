/** Her legs where they move by themselves: thigh, shin and foot. Like the hands, most are held at one frame of a library. */
import type { Classes } from '../../../library/game.ts';
import { poses, type Still } from '../../../library/stills.ts';

const thigh: Still = ['_wynnaThigh', -29.2, -26.8, 0.232];
const shin: Still = ['_wynnaShin', -18.9, -30.9, 0.203];
const bareFoot: Still = ['_wynnaBareFoot', -5.5, -7.8, 0.162];

export const legs: Classes = [
  ...poses('wynnaThigh', 3, { 0: thigh }, [-30.1, -27.7, 51.1, 57.4]),
  ...poses('wynnaShin', 2, { 0: shin }, [-19.9, -31.4, 36, 66.6]),
  ...poses('wynnaShinKneeling', 11, { 0: ['_wynnaShin', -18.8, -30.3, 0.201] }, [-19.9, -30.4, 36, 65.6]),
  ...poses('wynnaThighKneeling', 3, { 0: ['_wynnaThigh', -33.4, -26.9, 0.231, { turn: -4.2 }], 1: ['_wynnaThighKneeling', -30.5, -23.7, 0.209] }), // 1 kneels
  ...poses('wynnaFrontFoot', 5, { 1: bareFoot, 4: ['_wynnaSandalFoot', -5.4, -5.6, 0.22] }), // 4 in a shoe
  ...poses('wynnaFrontFarFoot', 5, { 1: bareFoot, 4: ['_wynnaSandalFoot', -5.6, -6.1, 0.22] }),
  // far and near foot, in two outfits
  ...poses('wynnaFoot', 7, {
    0: ['_wynnaFarSandal', -5.6, -6.7, 0.211],
    1: ['_wynnaSandal', -5.4, -8.2, 0.17],
    5: ['_wynnaFarShoe', -7.4, -7.7, 0.12],
    6: ['_wynnaShoe', -8.1, -8.4, 0.121],
  }),
  {
    name: 'wynnaFrontLeg',
    layers: [
      { of: 'wynnaShin', mode: 'single', x: -11.4, y: -4.6, sx: 1.053, sy: 1.055, kx: -8.3, ky: -10.2, rx: -9.3, ry: -28.4 },
      { of: 'wynnaThigh', mode: 'single', x: 1.1, y: -61, sx: 1.165, sy: 1.14, kx: -42.3, ky: -48.2, rx: 23.3, ry: -22.6 },
    ],
  },
];
