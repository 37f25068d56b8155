/** The still pieces she is put together from. Each is a picture at its place about a joint; the rigs turn and mirror them. */
import type { Classes } from '../../../library/game.ts';
import { piece } from '../../../library/stills.ts';
import { oval } from '../../../stage/index.ts';

const front: Classes = [
  { name: 'wynnaFrontHead', frames: 8, layers: [{ of: '_wynnaFrontHead', x: -134.5, y: -106.9, scale: 0.493 }] },

  {
    name: 'wynnaNose', // the one in her face once more, where something may lie over it
    layers: [
      { draw: oval(-0.4, -1.5, 3, 2), fill: '#FFF4EC' },
      { draw: 'M-5.6 2Q0.6 9 6.8 2Q0.6 4.6 -5.6 2Z', fill: '#E58B6E' },
    ],
  },
  // upper arms, at the right and at the left of the picture
  ...piece('wynnaFrontFarArm', '_wynnaFrontFarArm', -14.3, -29.6, 0.194),
  ...piece('wynnaFrontArm', '_wynnaFrontArm', -12.7, -24.9, 0.174),
  ...piece('wynnaFrontFarArmFirst', '_wynnaFrontFarArmFirst', -13.4, -29.4, 0.204),
  ...piece('wynnaFrontArmFirst', '_wynnaFrontArmFirst', -12.7, -23.1, 0.238),

  // a torso and the dress over it
  ...piece('wynnaFrontTorso', '_wynnaFrontTorso', -37.9, -42.2, 0.348),
  ...piece('wynnaFrontTorsoDancing', '_wynnaFrontTorsoDancing', -38.4, -41.4, 0.29),
  ...piece('wynnaFrontDress', '_wynnaFrontDress', -84.8, -43.6, 0.42),

  // or everything below the neck as one picture
  ...piece('wynnaFrontBodyFirst', '_wynnaFrontBodyFirst', -70.9, -127.2, 0.572),
  ...piece('wynnaFrontBody', '_wynnaFrontBody', -87.9, -126, 0.56, { sx: 0.561 }),
  ...piece('wynnaFrontBodyNursery', '_wynnaFrontBodyNursery', -86.8, -129.8, 0.569),
  {
    name: 'wynnaFrontBodySandals', // with her shoes: each goes under and over the foot
    layers: [
      { of: '_sandalStrap', x: -52.8, y: 90.3, scale: 0.336, turn: 22 },
      { of: '_sandalStrap', x: 46.5, y: 90.3, scale: 0.336, kx: -22, ky: 158 },
      { of: '_wynnaFrontBody', x: -87.9, y: -126, sx: 0.561, sy: 0.56 },
      { of: '_sandalSole', x: -52.8, y: 90.3, scale: 0.336, turn: 22 },
      { of: '_sandalSole', x: 46.5, y: 90.3, scale: 0.336, kx: -22, ky: 158 },
    ],
  },
];

const threeQuarter: Classes = [
  ...piece('wynnaFace', '_wynnaFace', -59.9, -64.3, 0.39),
  ...piece('wynnaHair', '_wynnaHair', -121.3, -92.1, 0.409),
  ...piece('wynnaHairKneeling', '_wynnaHairKneeling', -120.2, -91.8, 0.48),

  ...piece('wynnaTorso', '_wynnaTorso', -45.9, -57.5, 0.316),
  ...piece('wynnaDressFirst', '_wynnaDressFirst', -37.1, -58.6, 0.223),
  ...piece('wynnaDressKneeling', '_wynnaDressKneeling', -57.8, -62.3, 0.311),
  ...piece('wynnaDress', '_wynnaDress', -51.9, -62.6, 0.349),

  ...piece('wynnaBody', '_wynnaBody', -67.5, -129.5, 0.517),
  ...piece('wynnaBodyBesideMatt', '_wynnaBody', -67.4, -129.4, 0.517),
  ...piece('wynnaSeated', '_wynnaSeated', -96.2, -138, 0.5), // seated in the car
];

export const body: Classes = [...front, ...threeQuarter, ...piece('wynnaShadow', '_shadow', -69, -14.3, 1, { sx: 0.385, sy: 0.347 })];
