/** She gets dressed: she thinks what to wear, is delighted with her new dress, and steps into her shoes. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { during, ends, heard, rounds, together } from '../../motion/scripts.ts';
import { shouted } from '../../things/overlays.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

/** What shall I wear? A finger taps her chin, her head goes to one side, and her weight to one leg. */
// biome-ignore format: a row for each part
const thinking: Motion = {
  keys: {
    body: [[11, { stretch: 0.014, lean: 0.8 }], [14, { stretch: 0.012, lean: 0.8 }]],
    head: [[0, { turn: -1, nod: -1 }], [12, { turn: 2.7, x: 4, nod: -2, slide: -2 }], [15, { turn: 2.7, x: 4, nod: -2, slide: -2 }], [24, { turn: -1, nod: -1 }]],
    mouth: [[0, { wide: -0.14 }], [12, { wide: -0.24 }], [24, { wide: -0.14 }]],
    near: [[0, { arm: -14, wrist: -98 }], [4, { arm: -14, wrist: -82 }], [7, { arm: -14, wrist: -102 }], [11, { arm: -14, wrist: -84 }], [14, { arm: -14, wrist: -102 }], [24, { arm: -14, wrist: -98 }]],
    far: [[12, { shrug: 1, arm: 3, elbow: -4, wrist: 6 }]],
  },
  held: { near: [spot(0, -36, 31), spot(4, -35, 35), spot(7, -34, 30), spot(11, -32, 34), spot(14, -31, 29), spot(24, -36, 31)] },
};

/** She sees what she wears: down to it, up on her toes with both hands in the air, and it swings so nicely that she does it again. */
// biome-ignore format: a row for each part
const amazed: Motion = { keys: {
  body: [[6, { drop: 5, stretch: -0.024 }], [12, { drop: -5, stretch: 0.03 }], [16, { drop: -4, stretch: 0.014 }], [21, { drop: -4, stretch: 0.02 }], [24, { drop: 2, stretch: -0.014 }], [28, { sway: -5, lean: -1.6, stretch: 0.01 }], [34, { sway: 5, lean: 1.6, stretch: 0.01 }], [39, { sway: -3, lean: -0.6 }], [44]],
  skirt: [[6, { wide: 0.03 }], [12, { wide: -0.04 }], [15, { wide: 0.04 }], [19], [25, { wide: 0.04, swing: 3 }], [29, { swing: -7, wide: 0.03 }], [35, { swing: 7, wide: 0.03 }], [40, { swing: -5 }], [44]],
  head: [[6, { turn: 2, y: 9, nod: 6 }], [13, { turn: 2.7, y: -4, nod: -3 }], [17, { turn: 1, y: -1, nod: -1 }], [21, { turn: 2.7, y: -3, nod: -2 }], [25, { y: 4 }], [30, { turn: -5, x: -3 }], [36, { turn: 5, x: 3 }], [41, { turn: -2 }], [44]],
  near: [[0, { arm: 4, elbow: 6 }], [5, { arm: -4, elbow: -8, wrist: -8 }], [9, { arm: 26, elbow: 76, wrist: -16 }], [13, { shrug: 5, arm: 58, elbow: 112, wrist: 14 }], [17, { shrug: 4, arm: 50, elbow: 104, wrist: -4 }], [21, { shrug: 4, arm: 54, elbow: 110, wrist: 8 }], [25, { arm: 30, elbow: 50, wrist: -12 }], [29, { arm: 24, elbow: 4, wrist: 24 }], [35, { arm: 8, elbow: 6, wrist: 10 }], [40, { arm: 12, elbow: 4, wrist: 12 }], [44]],
  far: [[0, { arm: 4, elbow: 6 }], [6, { arm: -4, elbow: -8, wrist: -8 }], [10, { arm: 26, elbow: 76, wrist: -16 }], [14, { shrug: 5, arm: 58, elbow: 112, wrist: 14 }], [18, { shrug: 4, arm: 50, elbow: 104, wrist: -4 }], [22, { shrug: 4, arm: 54, elbow: 110, wrist: 8 }], [26, { arm: 28, elbow: 46, wrist: -12 }], [30, { arm: 8, elbow: 6, wrist: 10 }], [36, { arm: 24, elbow: 4, wrist: 24 }], [41, { arm: 8, elbow: 4, wrist: 6 }], [44]],
} };
const delighted = {
  frames: 45,
  motion: amazed,
  eyes: { 0: 'wynnaEyesDown', 8: 'wynnaFrontEyes' },
  hands: { near: { 0: 'rest', 9: 'speak', 27: 'rest' }, far: { 0: 'rest', 10: 'speak', 28: 'rest' } },
  pose: { mouth: { 0: mouth.rest, 12: mouth.round, 21: mouth.wow, 30: mouth.laugh } },
  stack: [...stack.above, 'dress', 'torso', ...stack.arms, 'nearLeg', 'farLeg'],
} satisfies Partial<FrontAct>;
/** One foot after the other, her eyes on them and her arms out, for it is a wobbly business; then she stands in them, taller than before. */
// biome-ignore format: a row for each part
const steppingIn: Motion = { keys: {
  body: [[3, { sway: 5, drop: 2, stretch: -0.012 }], [6, { sway: 9, stretch: 0.012, lean: 1 }], [9, { sway: 8, drop: 5, stretch: -0.014, lean: -1.4 }, 'hit'], [13, { sway: 3, stretch: 0.006 }], [17, { sway: -3, drop: 2, stretch: -0.01 }], [21, { sway: -9, stretch: 0.012, lean: -1 }], [25, { sway: -8, drop: 5, stretch: -0.014, lean: 1.4 }, 'hit'], [29, { sway: -2, stretch: 0.02 }], [33, { stretch: 0.012 }]],
  head: [[4, { turn: 1, y: 4, nod: 3 }], [10, { turn: 5.7, x: 5, y: 7, nod: 4, slide: -2 }], [15, { turn: 1, y: 4, nod: 3 }], [18, { turn: -1, y: 4, nod: 3 }], [26, { turn: -4.9, x: -5, y: 7, nod: 4, slide: 2 }], [30, { turn: -1, y: 2, nod: 1 }], [33, { y: -2 }]],
  skirt: [[5, { swing: -3 }], [10, { swing: 4, wide: 0.02 }], [15, { swing: -2 }], [21, { swing: 3 }], [26, { swing: -4, wide: 0.02 }], [31, { swing: 2 }]],
  nearFoot: [[3, {}, 'hit'], [6, { x: 3, y: -17, turn: 5 }], [9, { x: -3, y: 12 }, 'hit'], [11, { x: -3, y: 12 }], [14, { x: 1, y: -5, turn: 3 }], [17, {}, 'hit'], [33]],
  farFoot: [[18, {}, 'hit'], [21, { x: -3, y: -17, turn: -5 }], [25, { x: 3, y: 12 }, 'hit'], [27, { x: 3, y: 12 }], [30, { x: -1, y: -5, turn: -3 }], [33, {}, 'hit']],
  near: [[4, { shrug: 2, arm: 12, elbow: 16 }], [8, { shrug: 3, arm: 34, elbow: 30, wrist: 14 }], [12, { arm: 20, elbow: 24 }], [17, { arm: 16, elbow: 12, wrist: -8 }], [22, { shrug: 2, arm: 26, elbow: 36, wrist: 10 }], [27, { arm: 18, elbow: 22 }], [32, { arm: 2, elbow: 4 }]],
  far: [[4, { shrug: 2, arm: 16, elbow: 20 }], [7, { shrug: 2, arm: 28, elbow: 40, wrist: 10 }], [12, { arm: 18, elbow: 20 }], [18, { arm: 16, elbow: 14, wrist: -8 }], [24, { shrug: 3, arm: 36, elbow: 30, wrist: 14 }], [28, { arm: 20, elbow: 24 }], [33, { arm: 2, elbow: 4 }]],
} };
/** a shoe on the floor, until her foot is in it */
const shoe = (picture: string, x: number, scale: number, until: number): Layer[] => [
  { of: picture, x, y: 238, scale, keys: { [until]: { on: false } } },
  { of: '_shadow', x: x - 3, y: 256, scale: 0.15, keys: { [until]: { on: false } } },
];

export const dressing: Classes = [
  act({
    name: 'wynnaThinks',
    in: 'first',
    frames: 25,
    motion: thinking,
    eyes: 'wynnaEyesUpLeft',
    hands: { near: 'point' },
    scripts: rounds('thinkCount', 4, 24),
  }),
  act({
    name: 'wynnaSaysWow',
    ...delighted,
    stack: [shouted('wordWow', [12, 31, 39], { x: 19, y: -276, scale: 1.1 }), ...delighted.stack],
    scripts: together(heard('wowSND', 'WowSound_Playden', 12), { 44: ends('wowSND') }),
  }),
  // without a word, on a menu
  act({ name: 'wynnaAdmiresDress', ...delighted }),
  act({
    name: 'wynnaPutsOnShoes',
    frames: 34,
    motion: steppingIn,
    eyes: 'wynnaEyesDown',
    pose: { mouth: { 0: mouth.rest, 5: mouth.round, 10: mouth.rest, 20: mouth.round, 26: mouth.laugh } },
    keys: { nearLeg: during(0, 9), nearShodLeg: during(9, 34), farLeg: during(0, 25), farShodLeg: during(25, 34) },
    stack: [
      ...stack.above,
      'dress',
      'torso',
      ...stack.arms,
      'nearLeg',
      'nearShodLeg',
      'farLeg',
      'farShodLeg',
      ...shoe('_sandalLeft', -62, 0.17, 9),
      ...shoe('_sandalRight', 14, 0.132, 25),
    ],
    scripts: { 33: ends() },
  }),
];
