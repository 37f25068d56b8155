/** She gets dressed: she thinks what to wear, is delighted with her new dress, and steps into her shoes. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { during, ends, except, heard, rounds, together } from '../../motion/scripts.ts';
import { act, mouth, stack } from './rig.ts';

/** A finger at her chin. */
// biome-ignore format: a row for each part
const thinking: Motion = {
  keys: {
    body: [[10, { stretch: 0.012 }], [13, { stretch: 0.012, lean: 0.6 }]],
    head: [[0, { turn: 0 }], [12, { turn: 2.7, x: 4 }], [24, { turn: 0 }]],
    near: [[0, { arm: -12, wrist: -150 }], [12, { arm: -12, wrist: -158 }], [24, { arm: -12, wrist: -150 }]],
  },
  held: { near: [spot(0, -24, 54), spot(12, -20, 53), spot(24, -24, 54)] },
};

/** Both hands up beside her face. */
// biome-ignore format: a row for each part
const amazed: Motion = { keys: {
  body: [[6, { stretch: -0.02 }], [12, { stretch: 0.02 }], [21]],
  head: [[6, { y: 5 }], [12, { turn: 2.7, y: -2 }], [21]],
  near: [[0, { arm: 30, elbow: 130 }], [12, { arm: 44, elbow: 130 }], [21, { arm: 30, elbow: 130 }], [44, { arm: 30, elbow: 130 }]],
  far: [[0, { arm: 30, elbow: 130 }], [12, { arm: 44, elbow: 130 }], [21, { arm: 30, elbow: 130 }], [44, { arm: 30, elbow: 130 }]],
} };
const wow: Layer = {
  of: 'wow',
  x: -60,
  y: -10,
  scale: 0.389,
  alpha: 0,
  keys: {
    0: { on: false },
    12: { on: true },
    17: { scale: 0.5, alpha: 1 },
    31: { x: -150, y: -90, scale: 0.82 },
    39: { x: -170, y: -110, scale: 1, alpha: 0 },
    40: { on: false },
  },
};

/** One foot after the other, her eyes on them. */
// biome-ignore format: a row for each part
const steppingIn: Motion = { keys: {
  body: [[9, { sway: 6, drop: 4 }], [18], [25, { sway: -6, drop: 4 }], [32]],
  head: [[9, { turn: 5.7, x: 6 }], [18], [25, { turn: -4.9, x: -6 }], [32]],
  nearFoot: [[4, { y: -14 }], [9, {}, 'hit'], [32]],
  farFoot: [[18], [21, { y: -14 }], [25, {}, 'hit'], [32]],
} };
const moving = during(1, 33);
const waiting = (picture: string, ground: string, x: number, until: number): Layer[] => [
  { of: picture, x, y: 224, keys: { [until]: { on: false } } },
  { of: ground, x, y: 240, scale: 0.2, keys: { [until]: { on: false } } },
];

export const dressing: Classes = [
  act({
    name: 'bodyBabythink',
    in: 'first',
    frames: 25,
    motion: thinking,
    eyes: 'Eyefrontblinkl',
    hands: { near: 'point' },
    scripts: rounds('thinkCount', 4, 24),
  }),
  act({
    name: 'bodyBabynormalcopy2',
    in: 'dress',
    frames: 45,
    motion: amazed,
    hands: { near: 'speak', far: 'speak' },
    pose: { mouth: { 0: mouth.rest, 12: mouth.round, 21: mouth.wow, 30: mouth.laugh } },
    stack: [wow, ...stack.standing],
    scripts: together(heard('wowSND', 'WowSound_Playden', 12), { 44: ends('wowSND') }),
  }),
  act({
    name: 'bodyBabyshoes',
    frames: 34,
    motion: steppingIn,
    eyes: 'Eyefrontblinkdown',
    pose: { nearFoot: { 0: 1, 9: 4 }, farFoot: { 0: 1, 25: 4 } },
    wears: { body: 'Tween9copy' },
    keys: { body: except(1, 33), ...Object.fromEntries(['dress', 'torso', ...stack.legs].map(part => [part, moving])) },
    stack: [
      ...stack.standing.filter(part => part !== 'body'),
      'dress',
      'torso',
      'body',
      ...stack.legs,
      ...waiting('_235a', '_1a', -60, 9),
      ...waiting('_236a', '_163a', 20, 25),
    ],
    scripts: { 33: ends() },
  }),
];
