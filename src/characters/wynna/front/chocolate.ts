/** Chocolate, at last. */
import type { Classes } from '../../../library/game.ts';
import { type Limbed, type Motion, spot } from '../../motion/act.ts';
import { act, mouth } from './rig.ts';

// biome-ignore format: a row for each part
const savouring: Motion = {
  keys: {
    head: [[7, { turn: 4.9, y: 2 }], [15, { turn: 6.2, y: 8 }], [24]],
    near: [[0, { wrist: -150 }], [57, { wrist: -150 }]],
  },
  held: { near: [spot(0, -50, 96), spot(7, -52, 100), spot(13, -36, 62), spot(15, -26, 50), spot(24, -50, 96), spot(57, -50, 96)] },
};
const bar: Limbed = { part: 'nearHand', of: 'Chocolate4copy', mode: 'single', start: 1, x: -46, y: 150, scale: 2.432, turn: 87.5 };

export const chocolate: Classes = [
  act({
    name: 'bodyBabychoco',
    frames: 58,
    motion: savouring,
    eyes: 'Eyefrontblinkdown',
    hands: { near: 'pinch' },
    pose: { mouth: { 0: 1, 7: 8, 15: 1, 28: 8, 32: 1, 36: 8, 40: 1, 45: 8, 49: 1, 53: 8, 57: mouth.rest } },
    stack: ['nearHand', bar, 'farHand', 'nearFore', 'farFore', 'eyes', 'mouth', 'face', 'body', 'farArm', 'nearArm'],
  }),
];
