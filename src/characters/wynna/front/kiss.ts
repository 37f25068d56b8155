/** A kiss for Matt: hand to her lips, eyes shut, a long "mmm", and off it flies, with her whole body behind it. */

import type { Classes } from '../../../library/game.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { ends } from '../../motion/scripts.ts';
import { act, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const blowing: Motion = {
  keys: {
    body: [[4, { stretch: -0.012, lean: 0.4 }], [11, { stretch: 0.01, lean: -0.8 }], [15, { stretch: -0.004, lean: -0.8 }], [24, { stretch: -0.012, lean: -1.4 }], [30, { stretch: -0.026, lean: -2 }], [34, { stretch: 0.03, lean: 2.6 }], [39, { stretch: -0.006, lean: 0.6 }], [43, { stretch: 0.002 }]],
    head: [[4, { turn: 2, y: 3 }], [11, { turn: -6, y: 13 }], [15, { turn: -4.7, y: 12 }], [24, { turn: -5.6, y: 13 }], [30, { turn: -8, y: 16 }], [35, { turn: 7, y: 1, x: 5, slide: 3 }], [40, { turn: 3, slide: 2 }], [45]],
    mouth: [[6], [10, { wide: -0.16, tall: -0.16 }], [24, { wide: -0.2, tall: -0.2 }], [30, { wide: -0.3, tall: -0.24 }], [32], [35, { wide: 0.06, tall: 0.12 }], [40]],
    near: [[3, { wrist: 8 }], [8, { arm: -20, wrist: -100 }], [12, { arm: -30, wrist: -148 }], [24, { arm: -30, wrist: -142 }], [30, { arm: -30, wrist: -152 }], [34, { arm: -46, wrist: -88 }], [38, { arm: -30, wrist: -44 }], [42, { wrist: 8 }], [45]],
    far: [[5, { shrug: -1, arm: -3, elbow: -4 }], [13, { shrug: 2, arm: 8, elbow: 14, wrist: 10 }], [30, { shrug: 3, arm: 10, elbow: 20, wrist: 14 }], [36, { arm: 22, elbow: 24, wrist: 20 }], [41, { arm: 4, elbow: 4, wrist: -6 }], [45]],
  },
  held: { near: [spot(0, -59, 115.4), spot(3, -66, 116), spot(7, -22, 88), spot(11, -15, 47), spot(15, -17, 51), spot(24, -16, 50), spot(30, -13, 52), spot(34, 32, 38), spot(36, 24, 56), spot(38, 0, 90), spot(41, -44, 119), spot(45, -59, 115.4)] },
};

export const kiss: Classes = [
  act({
    name: 'bodyBabyflyingkisstomatt',
    in: 'dress',
    frames: 46,
    motion: blowing,
    eyes: 'Eyefrontblinkdownupl',
    hands: { near: { 0: 'rest', 6: 'kiss', 41: 'rest' } },
    pose: { mouth: { 0: mouth.rest, 10: mouth.kiss, 32: mouth.laugh }, face: 0, nearFore: 1 },
    wears: { nearFore: 'hand', farHand: 'c_finger' },
    // shut from frame 7, and open again when the kiss is on its way
    keys: {
      eyes: {
        0: { mode: 'synched', loop: false },
        10: { mode: 'single', start: 8 },
        32: { mode: 'synched', start: 8, loop: false },
        41: { mode: 'single', start: 0 },
      },
    },
    stack: [
      { of: 'fddcopy', x: 26, y: 0, scale: 0.578, turn: 51.7, keys: { 0: { on: false }, 32: { on: true } } },
      ...(['nearHand', 'farHand', 'nearFore', 'farFore'] as const),
      ...stack.head,
      'body',
      ...stack.arms,
    ],
    scripts: {
      10: g => void (g.kissSND = g.playSound('KissSound_Playden')),
      41: g => g.stopSound(g.kissSND),
      45: ends('kissSND'),
    },
  }),
];
