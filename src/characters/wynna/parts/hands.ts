/** Her arms below the sleeve: libraries of poses, each held at the frame that a body asks for. */
import type { Classes } from '../../../library/game.ts';
import { poses, type Still } from '../../../library/stills.ts';

const threeQuarter: Classes = [
  ...poses('bpaw_1 bpaw', 23, {
    0: ['_4a', -10.8, -12.7, 0.139], // near, at rest
    4: ['_16a', -4.5, -11.2, 0.145], // far, claps
    6: ['_32a', -10.6, -13.2, 0.097], // waves
    10: ['_7a', -14.4, -13.4, 0.13], // far, at rest
    11: ['_391a', -8.5, -11.4, 0.117], // near, claps, facing left
    12: ['_17a', -8.5, -11.2, 0.139], // near, claps
    13: ['_392a', -8.8, -18.8, 0.156], // at her chin
    14: ['_28a', -9, -9.7, 0.147], // speaks
    15: ['_62a', -8, -13.6, 0.14], // about to snap
    16: ['_54a', -10.8, -9.7, 0.121], // cheers
    17: ['_19a', -8.3, -11.8, 0.105], // holds a toy
    18: ['_21a', -20.3, -14.8, 0.113], // throws
    19: ['_53a', -10.2, -12.6, 0.175], // says no
    20: ['_63a', -13.7, -13.2, 0.144], // has snapped
    21: ['_27a', -12.7, -15.8, 0.145], // thumb up
  }),
  ...poses('bhand_1 bhand', 6, {
    0: ['_6a', -10.1, -25.1, 0.192], // far
    1: ['_15a', -11.1, -25.3, 0.245], // far, claps
    3: ['_3a', -10.6, -25.2, 0.193], // near
    4: ['_20a', -10.3, -25, 0.175], // far, throws
    5: ['_33a', -10.7, -24.6, 0.174], // far, says no
  }),
  ...poses('barmsimple_1 barmsimple', 3, {
    0: ['_5a', -11.7, -26.5, 0.235],
    1: ['_55a', -11.6, -15.3, 0.175], // near, raised
    2: ['_34a', -12.1, -26.6, 0.196], // far, says no
  }),
  ...poses('barmsimplecopy', 3, {
    0: ['_388a', -13.5, -27.9, 0.223],
    2: ['_663a', -13.6, -27.9, 0.233], // far, raised
  }),
];

const fingers = {
  rest: ['_204a', -12.8, -14.8, 0.145],
  wave: ['_402a', -14.5, -16.2, 0.162],
  handle: ['_310a', -7.7, -16.5, 0.13],
} satisfies Record<string, Still>;
const openHand: Still = ['_205a', -13, -26.7, 0.193];
const openHandBounds = [-12.9, -25.8, 25.4, 52.6] as const;

const front: Classes = [
  ...poses('c_finger_1', 16, {
    0: fingers.rest,
    1: ['_215a', -20.4, -16.2, 0.175], // clap, one hand
    2: fingers.wave,
    4: ['_506a', -14.8, -14.5, 0.08], // hold food
    5: ['_214a', -14.8, -21.2, 0.193], // clap, the other hand
    6: ['Bitmap40', -7.2, -15.8, 0.5], // "I am Wynna"
    8: ['_213a', -23.1, -14.9, 0.174], // think
    10: ['_219a', -16.9, -9.2, 0.173], // speak
    12: fingers.handle,
    13: ['_599a', -15.6, -20.9, 0.209], // hold a ball
    14: ['_596a', -11, -19.6, 0.212], // cheer
    15: ['_597a', -3, -15.9, 0.21], // cheer, thrown open
  }),
  ...poses('c_fingercopy14', 16, { 12: fingers.handle }, [-12.8, -14.8, 25.5, 29.7]),
  ...poses('c_fingercopy2', 16, { 0: fingers.rest, 2: fingers.wave }),
  ...poses('c_fingercopy4', 16, { 0: fingers.rest }),
  ...poses('c_finger', 25, {
    0: ['_224a', -12.9, -14.8, 0.174],
    4: ['_506a', -14.8, -14.6, 0.08], // hold a glass
    9: ['_601a', -1.7, -9.9, 0.208], // dance, bent
    11: ['_398a', -2.1, -5.8, 0.174], // hold the hoop, dance
    14: ['_223a', -11.8, -18.9, 0.176, { turn: 3 }], // blow a kiss
  }),
  ...poses('hand1', 8, { 1: openHand, 7: ['_598a', -12.6, -27, 0.348] }, openHandBounds), // 7 holds a ball
  ...poses('hand1copy14 hand1copy2 hand1copy4', 8, { 1: openHand }, openHandBounds),
  ...poses('hand', 4, {
    0: openHand,
    1: ['_222a', -12.5, -27, 0.228], // blows a kiss
    3: ['_509a', -12.5, -26.9, 0.129], // holds a glass
  }),
];

export const hands: Classes = [...threeQuarter, ...front];
