/** Her arms below the sleeve: libraries of poses, each held at the frame that a body asks for. */
import type { Classes } from '../../../library/game.ts';
import { poses, type Still } from '../../../library/stills.ts';

const threeQuarter: Classes = [
  ...poses('wynnaHand', 23, {
    0: ['_wynnaHandRest', -10.8, -12.7, 0.139], // near, at rest
    4: ['_wynnaFarHandClap', -4.5, -11.2, 0.145], // far, claps
    6: ['_wynnaHandWave', -10.6, -13.2, 0.097], // waves
    10: ['_wynnaFarHandRest', -14.4, -13.4, 0.13], // far, at rest
    11: ['_wynnaHandClapMirrored', -8.5, -11.4, 0.117], // near, claps, facing left
    12: ['_wynnaHandClap', -8.5, -11.2, 0.139], // near, claps
    13: ['_wynnaHandAtChin', -8.8, -18.8, 0.156], // at her chin
    14: ['_wynnaHandSpeak', -9, -9.7, 0.147], // speaks
    15: ['_wynnaHandSnap', -8, -13.6, 0.14], // about to snap
    16: ['_wynnaHandCheer', -10.8, -9.7, 0.121], // cheers
    17: ['_wynnaHandHold', -8.3, -11.8, 0.105], // holds a toy
    18: ['_wynnaHandThrow', -20.3, -14.8, 0.113], // throws
    19: ['_wynnaHandNo', -10.2, -12.6, 0.175], // says no
    20: ['_wynnaHandSnapped', -13.7, -13.2, 0.144], // has snapped
    21: ['_wynnaHandThumb', -12.7, -15.8, 0.145], // thumb up
  }),
  ...poses('wynnaForearm', 6, {
    0: ['_wynnaFarForearm', -10.1, -25.1, 0.192], // far
    1: ['_wynnaFarForearmClap', -11.1, -25.3, 0.245], // far, claps
    3: ['_wynnaForearm', -10.6, -25.2, 0.193], // near
    4: ['_wynnaFarForearmThrow', -10.3, -25, 0.175], // far, throws
    5: ['_wynnaFarForearmNo', -10.7, -24.6, 0.174], // far, says no
  }),
  ...poses('wynnaArm', 3, {
    0: ['_wynnaArm', -11.7, -26.5, 0.235],
    1: ['_wynnaArmRaised', -11.6, -15.3, 0.175], // near, raised
    2: ['_wynnaFarArmNo', -12.1, -26.6, 0.196], // far, says no
  }),
  ...poses('wynnaArmKneeling', 3, {
    0: ['_wynnaArmKneeling', -13.5, -27.9, 0.223],
    2: ['_wynnaFarArmRaised', -13.6, -27.9, 0.233], // far, raised
  }),
];

const fingers = {
  rest: ['_wynnaFrontHandRest', -12.8, -14.8, 0.145],
  wave: ['_wynnaFrontHandWave', -14.5, -16.2, 0.162],
  handle: ['_wynnaFrontHandHandle', -7.7, -16.5, 0.13],
} satisfies Record<string, Still>;
const openHand: Still = ['_wynnaFrontForearm', -13, -26.7, 0.193];
const openHandBounds = [-12.9, -25.8, 25.4, 52.6] as const;

const front: Classes = [
  ...poses('wynnaFrontHand', 16, {
    0: fingers.rest,
    1: ['_wynnaFrontHandClap', -20.4, -16.2, 0.175], // clap, one hand
    2: fingers.wave,
    4: ['_wynnaFrontHandPinch', -14.8, -14.5, 0.08], // hold food
    5: ['_wynnaFrontFarHandClap', -14.8, -21.2, 0.193], // clap, the other hand
    6: ['_wynnaFrontHandMe', -7.2, -15.8, 0.5], // "I am Wynna"
    8: ['_wynnaFrontHandThink', -23.1, -14.9, 0.174], // think
    10: ['_wynnaFrontHandSpeak', -16.9, -9.2, 0.173], // speak
    12: fingers.handle,
    13: ['_wynnaFrontHandBall', -15.6, -20.9, 0.209], // hold a ball
    14: ['_wynnaFrontHandCheer', -11, -19.6, 0.212], // cheer
    15: ['_wynnaFrontHandThrown', -3, -15.9, 0.21], // cheer, thrown open
  }),
  ...poses('wynnaFrontHandHandle', 16, { 12: fingers.handle }, [-12.8, -14.8, 25.5, 29.7]),
  ...poses('wynnaFrontHandWave', 16, { 0: fingers.rest, 2: fingers.wave }),
  ...poses('wynnaFrontHandRest', 16, { 0: fingers.rest }),
  ...poses('wynnaFrontHandDancing', 25, {
    0: ['_wynnaFrontHandRestDancing', -12.9, -14.8, 0.174],
    4: ['_wynnaFrontHandPinch', -14.8, -14.6, 0.08], // hold a glass
    9: ['_wynnaFrontHandDance', -1.7, -9.9, 0.208], // dance, bent
    11: ['_wynnaFrontHandHoop', -2.1, -5.8, 0.174], // hold the hoop, dance
    14: ['_wynnaFrontHandKiss', -11.8, -18.9, 0.176, { turn: 3 }], // blow a kiss
  }),
  ...poses('wynnaFrontForearm', 8, { 1: openHand, 7: ['_wynnaFrontForearmBall', -12.6, -27, 0.348] }, openHandBounds), // 7 holds a ball
  ...poses('wynnaFrontForearmOpen', 8, { 1: openHand }, openHandBounds),
  ...poses('wynnaFrontForearmDancing', 4, {
    0: openHand,
    1: ['_wynnaFrontForearmKiss', -12.5, -27, 0.228], // blows a kiss
    3: ['_wynnaFrontForearmGlass', -12.5, -26.9, 0.129], // holds a glass
  }),
];

export const hands: Classes = [...threeQuarter, ...front];
