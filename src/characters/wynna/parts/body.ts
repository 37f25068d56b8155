/** The still pieces she is put together from. Each is a picture at its place about a joint; the rigs turn and mirror them. */
import type { Classes } from '../../../library/game.ts';
import { also, piece } from '../../../library/stills.ts';
import { oval } from '../../../stage/index.ts';

const front: Classes = [
  { name: 'Babyface1', frames: 8, layers: [{ of: '_203a', x: -134.5, y: -106.9, scale: 0.493 }] },
  ...also('Babyface1', 'Babyface1copy10'),
  {
    name: 'nose01', // the one in her face once more, where something may lie over it
    layers: [
      { draw: oval(-0.4, -1.5, 3, 2), fill: '#FFF4EC' },
      { draw: 'M-5.6 2Q0.6 9 6.8 2Q0.6 4.6 -5.6 2Z', fill: '#E58B6E' },
    ],
  },
  // upper arms, at the right and at the left of the picture
  ...piece('Babyhand01copy2 Babyhand01copy3 Babyhand01copy5 Babyhand01copy15', '_216a', -14.3, -29.6, 0.194),
  ...piece('babyhand02copy2 babyhand02copy5 babyhand02copy13', '_217a', -12.7, -24.9, 0.174),
  ...piece('Babyhand01copy', '_207a', -13.4, -29.4, 0.204),
  ...piece('babyhand02copy', '_206a', -12.7, -23.1, 0.238),

  // a torso and the dress over it
  ...piece('c_body_1 c_bodycopy2', '_232a', -37.9, -42.2, 0.348),
  ...piece('c_body', '_399a', -38.4, -41.4, 0.29),
  ...piece('swimdress01copy3 swimdress01copy2', '_231a', -84.8, -43.6, 0.42),

  // or everything below the neck as one picture
  ...piece('Tween8', '_209a', -70.9, -127.2, 0.572),
  ...piece('Tween9', '_218a', -87.9, -126, 0.56, { sx: 0.561 }),
  ...piece('Tween11 Tween11copyhghghgh Tween11copy2 Tween11copy3 Tween11copy4', '_227a', -86.8, -129.8, 0.569),
  {
    name: 'Tween9copy', // with her shoes: each goes under and over the foot
    layers: [
      { of: 'klmfdglk', x: -52.8, y: 90.3, scale: 0.336, turn: 22 },
      { of: 'klmfdglk', x: 46.5, y: 90.3, scale: 0.336, kx: -22, ky: 158 },
      { of: '_218a', x: -87.9, y: -126, sx: 0.561, sy: 0.56 },
      { of: 'dfkjghjkjdf', x: -52.8, y: 90.3, scale: 0.336, turn: 22 },
      { of: 'dfkjghjkjdf', x: 46.5, y: 90.3, scale: 0.336, kx: -22, ky: 158 },
    ],
  },
];

const threeQuarter: Classes = [
  ...piece('baby_facecopy baby_facecopy_1', '_9a', -59.9, -64.3, 0.39),
  ...piece('bhair03 bhair03_1', '_52a', -121.3, -92.1, 0.409),
  ...piece('bhair01copy2', '_8a', -120.2, -91.8, 0.48),

  ...piece('bclbodycopy', '_57a', -45.9, -57.5, 0.316),
  ...piece('Baby34Dresssimple4', '_56a', -37.1, -58.6, 0.223),
  ...piece('Baby34Dresssimplecopy', '_389a', -57.8, -62.3, 0.311),
  ...piece('Baby34Dresssimplecopy2', '_678a', -51.9, -62.6, 0.349),

  ...piece('Tween7 Tween7_1', '_2a', -67.5, -129.5, 0.517),
  ...piece('Tween5 Tween5_1', '_2a', -67.4, -129.4, 0.517),
  ...piece('Tween12', 'Bitmap24', -96.2, -138, 0.5), // seated in the car
];

export const body: Classes = [...front, ...threeQuarter, ...piece('SHADOW22', '_1a', -69, -14.3, 1, { sx: 0.385, sy: 0.347 })];
