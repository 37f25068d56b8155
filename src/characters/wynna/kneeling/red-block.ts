/** The last block: Matt hands it to her, she thanks him, and waits with it until she may put it on the castle. */

import type { Art } from '../../../library/game.ts';
import { mirrored } from '../../../library/shared/hint.ts';
import type { Track } from '../../../stage/index.ts';
import { type Course, type Key, type Motion, spot } from '../../motion/act.ts';
import { along, type Ride } from '../../motion/held.ts';
import { during, ends, except, heard, repeats } from '../../motion/scripts.ts';
import { castle } from '../../things/blocks.ts';
import { mouth } from '../turned/rig.ts';
import { before, inHand } from './castle.ts';
import { waits } from './moods.ts';
import { atMatt, type KneelingAct, kneel, lookingDown, telling } from './rig.ts';

const block = inHand('redBlock', 37, 24);
const inHerHand = { instead: { nearHand: 'nearHold' }, first: ['nearHand', block] } as const satisfies Partial<KneelingAct>;
/** her hand, turned as the block wants it */
const grip = { wrist: before.wrist };

/** One of her moods with the block before her belly, which moves as told. */
function waiting(name: string, mood: keyof typeof waits, ride: Ride): Art {
  const { motion, frames, ...more } = waits[mood];
  const keys: Motion['keys'] = { ...motion.keys, near: ride.map(([frame]) => [frame, grip]) };
  return kneel({ name, frames, ...more, ...inHerHand, motion: { keys, held: { near: along(ride, before.x, before.y) } } });
}

/** For me? She leans over and takes it with the hand that is nearer to him; her other hand comes for it, and it is before her belly. */
// biome-ignore format: a row for each part
const taking: Motion = {
  keys: {
    body: [[5, { stretch: 0.03, lean: 1 }], [9, { stretch: 0.01 }], [17, { stretch: -0.02, lean: -7, drop: 2 }], [21, { stretch: -0.02, lean: -7, drop: 2 }], [26, { stretch: 0.03, lean: 1 }], [29]],
    head: [[5, { turn: 4, y: -2 }], [9, { turn: -2, y: 2 }], [18, { turn: -1, x: 9, y: 2, nod: 4 }], [22, { turn: -2, x: 8, y: 3, nod: 4 }], [27, { turn: 4, y: -2 }], [29]],
    hair: [[8, { turn: -1.4 }], [14, { turn: 1.6 }], [23, { turn: -1.6 }], [29]],
    far: [[0], [8, { wrist: 70 }], [14, { wrist: 80 }], [18, { wrist: 36 }], [21, { wrist: 36 }], [25, { wrist: 30 }], [29]],
    near: [[0], [9, { wrist: -40 }], [20, { wrist: -20 }], [23, { wrist: -30 }], [29, grip]],
  },
  held: {
    far: [spot(0, -61.4, 113), spot(8, -80, 92), spot(13, -92, 78), spot(18, -74, 90), spot(20, -74, 90), spot(23, -64, 86), spot(26, -72, 104), spot(29, -61.4, 113)],
    near: [spot(0, 45.4, 118), spot(9, 34, 100), spot(18, -14, 96), spot(23, -49.5, 81), spot(26, -14, 76), spot(29, before.x, before.y)],
  },
};
/** from his hand to hers */
const over: readonly Key<Course>[] = [
  [19, { x: -95, y: 116, turn: -5 }],
  [20, { x: -95, y: 116, turn: -5 }],
  [23, { x: -64, y: 106, turn: 6 }],
];
/** he stands here exactly where the room has him */
const matt: Track = { of: 'mattGivesBlock', mode: 'synched', loop: false, x: -151.6, y: 79.8, scale: 0.695, turn: 0.2 };

/** The block to her heart, her head over it; then she holds out her hand to him. */
// biome-ignore format: a row for each part
const thanking: Motion = {
  keys: {
    body: [[4, { stretch: 0.014 }], [10, { stretch: -0.02, lean: 0.6 }], [18, { stretch: 0.024, lean: -2.4 }], [24, { lean: -1.8 }], [35, { stretch: 0.016, lean: -2.6 }], [47, { lean: -1.8 }], [57]],
    head: [[4, { turn: 2, y: -1 }], [11, { turn: -8, x: -2, y: 5, nod: 2 }], [20, { turn: 3, slide: -3 }], [25, { turn: -4, y: 3, slide: -3 }], [31, { turn: 2, slide: -3 }], [37, { turn: -5, y: 4, slide: -3 }], [43, { turn: 2.4, slide: -3 }], [47, { turn: 1, slide: -3 }], [57]],
    hair: [[14, { turn: 1.6 }], [21, { turn: -1.4 }], [28], [47], [57]],
    far: [[5, { arm: -4, elbow: -10 }], [12, { arm: 22, elbow: 40, wrist: -14 }], [18, { arm: 46, elbow: 58, wrist: 20 }], [24, { arm: 38, elbow: 46, wrist: 4 }], [30, { arm: 42, elbow: 60, wrist: 16 }], [38, { arm: 36, elbow: 42, wrist: -2 }], [47, { arm: 38, elbow: 48, wrist: 6 }], [54, { arm: 4, elbow: 4, wrist: -8 }], [57]],
    near: [[0, grip], [57, grip]],
  },
  held: { near: along([[0], [4, { y: 3 }], [11, { x: -2, y: -20 }], [16, { x: -2, y: -18 }], [22], [35, { y: -3 }], [47], [57]], before.x, before.y) },
};
const twice = repeats('talkCount', 2, 22, 47, g => g.stopSound(g.talkSND));

export const redBlock: Art[] = [
  kneel({
    name: 'wynnaGetsRedBlock',
    frames: 30,
    motion: taking,
    ...lookingDown,
    wears: atMatt,
    pose: { mouth: { 9: mouth.open, 28: mouth.rest } },
    keys: { nearHand: { 20: { on: false } }, nearHold: during(20, 30), farHand: except(9, 27), farOpen: during(9, 27) },
    // before him as he lets go of it, and one hand under it
    first: [
      'nearHold',
      'nearHand',
      { ...block, keys: during(23, 30) },
      { of: 'redBlock', ...mirrored, scale: castle.scale, path: over, keys: during(19, 23) },
      matt,
      'farOpen',
    ],
    scripts: { 29: ends() },
  }),
  telling({
    name: 'wynnaThanksMatt',
    frames: 58,
    motion: thanking,
    instead: { ...lookingDown.instead, ...inHerHand.instead, farHand: 'farOpen' },
    wears: atMatt,
    bubble: { start: 1, x: -128.6, y: -98.3, size: 1.3 },
    speaks: [21, 48],
    first: inHerHand.first,
    labels: twice.labels,
    scripts: { ...twice.scripts, ...heard('thanksSND', 'ThanksSound', 21), 57: ends() },
  }),
  waiting('wynnaRedBlockNormal', 'normal', [[0], [11, { x: 0.6, y: -3 }], [23]]),
  // biome-ignore format: pressed to her heart
  waiting('wynnaRedBlockTense', 'tense', [[0], [4, { y: 1 }], [10, { x: 3, y: -12 }], [12, { x: 3, y: -9 }], [14, { x: 3, y: -12 }], [17, { x: 3, y: -10 }], [24]]),
  // biome-ignore format: up with each gasp, and into her lap
  waiting('wynnaRedBlockSobbing', 'sobbing', [[0], [2, { y: -2.5 }], [4, { y: -1 }], [6, { y: -4.5 }], [7, { y: -3 }], [9, { y: -6 }], [15, { x: -3, y: 11 }], [19]]),
];
