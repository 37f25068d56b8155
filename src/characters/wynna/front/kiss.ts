/** A kiss for Matt: hand to her lips, eyes shut, a long "mmm", and off it flies, with her whole body behind it. */

import type { Classes } from '../../../library/game.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { ends, heard } from '../../motion/scripts.ts';
import { act, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const blowing: Motion = {
  keys: {
    body: [[4, { stretch: -0.012, lean: 0.4 }], [11, { stretch: 0.01, lean: -0.8 }], [15, { stretch: -0.004, lean: -0.8 }], [24, { stretch: -0.012, lean: -1.4 }], [30, { stretch: -0.026, lean: -2 }], [34, { stretch: 0.03, lean: 2.6 }], [39, { stretch: -0.006, lean: 0.6 }], [43, { stretch: 0.002 }]],
    head: [[4, { turn: 2, y: 3 }], [11, { turn: -6, y: 13 }], [15, { turn: -4.7, y: 12 }], [24, { turn: -5.6, y: 13 }], [30, { turn: -8, y: 16 }], [35, { turn: 7, y: 1, x: 5, slide: 3 }], [40, { turn: 3, slide: 2 }], [45]],
    mouth: [[6], [10, { wide: -0.16, tall: -0.16 }], [24, { wide: -0.2, tall: -0.2 }], [30, { wide: -0.3, tall: -0.24 }], [32], [35, { wide: 0.06, tall: 0.12 }], [40]],
    near: [[5, { shrug: -1, arm: -3, elbow: -4 }], [13, { shrug: 2, arm: 8, elbow: 14, wrist: 10 }], [30, { shrug: 3, arm: 10, elbow: 20, wrist: 14 }], [36, { arm: 24, elbow: 28, wrist: 20 }], [41, { arm: 5, elbow: 6, wrist: -6 }], [45]],
    far: [[3, { wrist: 8 }], [8, { arm: -20, wrist: -100 }], [12, { arm: -30, wrist: -148 }], [24, { arm: -30, wrist: -142 }], [30, { arm: -30, wrist: -154 }], [32, { arm: 10, wrist: -176 }], [35, { arm: 72, wrist: -262 }], [38, { arm: 66, wrist: -250 }], [39, { arm: 64, wrist: 108 }], [43, { arm: 12, wrist: 24 }], [45]],
  },
  held: { far: [spot(0, 56.8, 115.4), spot(3, 64, 116), spot(7, 24, 88), spot(11, 15, 47), spot(15, 17, 51), spot(24, 16, 50), spot(30, 12, 52), spot(32, 40, 34), spot(35, 118, 28), spot(38, 112, 36), spot(40, 104, 58), spot(43, 68, 108), spot(45, 56.8, 115.4)] },
};

/**
 * Hand, mouth and kiss have to agree on their frames: the far hand is at her lips from about 11 to
 * 30, the mouth is puckered from 10, and at 32 the laugh replaces it just as wynnaKiss is switched
 * on and the arm swings out. The far wrist jumps from -250 at 38 to 108 at 39; since -250 and 110
 * are one full turn apart, only 2 degrees show, and the wrist can then unwind through 24 to rest
 * instead of spinning back. The held far hand ends at 56.8, 115.4, where it began. With 46 frames
 * the last is 45, so the closing script sits there.
 */
export const kiss: Classes = [
  act({
    name: 'wynnaBlowsKiss',
    in: 'dress',
    frames: 46,
    motion: blowing,
    eyes: 'wynnaEyesAside',
    hands: { far: { 0: 'rest', 6: 'kiss', 42: 'rest' } },
    pose: { mouth: { 0: mouth.rest, 10: mouth.kiss, 32: mouth.laugh }, farFore: 1 },
    wears: { farFore: 'wynnaFrontForearmDancing', nearHand: 'wynnaFrontHandDancing' },
    // shut from frame 7, and open again when the kiss is on its way
    keys: {
      eyes: {
        0: { mode: 'synched', loop: false },
        10: { mode: 'single', start: 8 },
        32: { mode: 'synched', start: 8, loop: false },
        41: { mode: 'single', start: 0 },
      },
    },
    stack: [{ of: 'wynnaKiss', x: 30, y: 2, scale: 0.578, turn: 74, keys: { 0: { on: false }, 32: { on: true } } }, ...stack.standing],
    scripts: { ...heard('kissSND', 'KissSound_Playden', 10, 41), 45: ends('kissSND') },
  }),
];
