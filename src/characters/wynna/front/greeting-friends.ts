/** What she has to say to the others at lunch and when Ava and Ethan come, and how she cheers with them. */
import type { Classes } from '../../../library/game.ts';
import type { Layer, Standing } from '../../../stage/index.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { bubble } from '../../motion/bubble.ts';
import { during, ends, except, heard, repeats, together } from '../../motion/scripts.ts';
import { act, mouth, stack } from './rig.ts';

/** Left of her head, and written to be read in a mirror. */
const saying = (start: number, frames: readonly [number, number, number, number], place: Standing) =>
  bubble({ of: 'textboxwynna', start, rx: -114, ry: 66.7, ky: 180, ...place, small: { scale: 0.248 }, gone: { scale: 0.25 }, frames });

const whispers = repeats('talkCount', 2, 20, 49, g => g.stopSound(g.talkSND));
// biome-ignore format: a row for each part
const tellingOfMatt: Motion = {
  keys: {
    body: [[9, { stretch: -0.02 }], [19, { stretch: 0.01, lean: -0.6 }], [49, { stretch: 0.01, lean: -0.6 }]],
    head: [[9, { turn: 2.7, y: 8 }], [19, { turn: 6.2, y: -5 }], [49, { turn: 6.2, y: -5 }]],
    near: [[9, { wrist: -40 }], [19, { arm: -10, wrist: -110 }], [49, { arm: -10, wrist: -110 }]],
  },
  held: { near: [spot(0, -59, 115.4), spot(9, -52, 116), spot(19, -16, 70), spot(49, -16, 70), spot(58, -59, 115.4)] },
};

const introduces = repeats('talkCount', 3, 20, 40);
const presents = repeats('talkCount', 3, 60, 87, g => g.stopSound(g.talkSND));
// biome-ignore format: a row for each part
const introducing: Motion = {
  keys: {
    body: [[9, { stretch: -0.02 }], [19, { stretch: 0.012, lean: 0.6 }], [41, { stretch: 0.012, lean: 0.6 }], [49, { stretch: -0.01 }], [59, { stretch: 0.01, lean: -1 }], [88, { stretch: 0.01, lean: -1 }]],
    head: [[9, { turn: 2.7, y: 8 }], [19, { turn: -3.5, y: -6 }], [41, { turn: -3.5, y: -6 }], [49, { y: 3 }], [59, { turn: 6.2, y: -5 }], [88, { turn: 6.2, y: -5 }]],
    near: [[9, { wrist: -40 }], [19, { arm: -10, wrist: -110 }], [41, { arm: -10, wrist: -110 }], [49, { wrist: -30 }], [59, { arm: 60, wrist: 110 }], [88, { arm: 60, wrist: 110 }]],
  },
  held: { near: [spot(0, -59, 115.4), spot(9, -52, 116), spot(19, -16, 70), spot(41, -16, 70), spot(49, -56, 112), spot(59, -112, 40), spot(88, -112, 40), spot(97, -59, 115.4)] },
};

// biome-ignore format: a row for each part
const cheering: Motion = { keys: {
  all: [[10, {}, 'hit'], [18, { y: -34 }], [27, {}, 'hit']],
  body: [[8, { stretch: -0.03 }], [10, {}, 'hit'], [18, { stretch: 0.02 }], [27, {}, 'hit'], [30, { stretch: -0.04 }], [39]],
  head: [[8, { y: 10 }], [18, { turn: -7.5, y: -5 }], [30, { turn: 4.9, y: 14 }], [39]],
  near: [[8, { arm: -8, elbow: -20 }], [18, { arm: 100, elbow: 70 }], [28, { arm: 60, elbow: 40 }], [39]],
  far: [[8, { arm: -8, elbow: -20 }], [18, { arm: 100, elbow: 70 }], [28, { arm: 60, elbow: 40 }], [39]],
} };
const jumps = during(10, 28);
const hurray: Layer = {
  of: 'Hurrayq',
  x: 80,
  y: 40,
  scale: 0.43,
  alpha: 0,
  keys: {
    0: { on: false },
    7: { on: true },
    14: { x: 130, y: -80, scale: 1.14, alpha: 1, ease: 1 },
    28: { x: 90, y: -190, scale: 1.33 },
    34: { y: -220, scale: 1.41, alpha: 0 },
    35: { on: false },
  },
};
const shadow: Layer = { of: 'SHADOW22', x: -6.2, y: 240.3, keys: { 10: {}, 18: { scale: 0.7 }, 28: { scale: 1 } } };

export const greetingFriends: Classes = [
  act({
    name: 'bodyBabylookmatt1',
    in: 'nursery',
    frames: 59,
    motion: tellingOfMatt,
    eyes: { 0: 'Eyefrontblink', 9: 'Eyefrontblinkr', 53: 'Eyefrontblink' },
    speaks: [19, 49],
    stack: [saying(3, [13, 19, 49, 55], { x: -125.6, y: -61.1 }), ...stack.standing],
    labels: whispers.labels,
    scripts: { ...whispers.scripts, ...heard('talkSND', 'TalkSound_Playden', 19, undefined, true), 58: ends() },
  }),
  act({
    name: 'bodyBabyHiIamwynna',
    in: 'nursery',
    frames: 98,
    motion: introducing,
    eyes: { 0: 'Eyefrontblinkdownupl', 49: 'Eyefrontblinkr', 93: 'Eyefrontblinkleftcopy' },
    hands: { near: { 0: 'rest', 54: 'flat', 93: 'rest' } },
    speaks: [9, 49],
    stack: [saying(4, [13, 19, 51, 53], { x: -122.7, y: -119.1 }), saying(13, [53, 59, 88, 94], { x: -122.7, y: -148.3 }), ...stack.standing],
    labels: { ...introduces.labels, continuetalk1: 60 },
    scripts: together(
      introduces.scripts,
      presents.scripts,
      heard('hiiSND', 'WynnaHi_Playden', 19),
      heard('talkSND', 'TalkSound_Playden', 59, undefined, true),
      {
        97: ends(),
      },
    ),
  }),
  act({
    name: 'bodyBabyyes',
    frames: 46,
    motion: cheering,
    hands: { near: { 0: 'cheer', 18: 'thrown', 34: 'rest' }, far: { 0: 'cheer', 18: 'thrown', 34: 'rest' } },
    pose: { mouth: { 0: mouth.rest, 8: mouth.laugh, 39: mouth.rest } },
    keys: { body: except(10, 28), ...Object.fromEntries(['dress', 'torso', ...stack.legs].map(part => [part, jumps])) },
    stack: [hurray, 'nearHand', 'nearFore', 'farHand', 'farFore', ...stack.head, 'body', 'dress', 'torso', ...stack.arms, ...stack.legs, shadow],
    scripts: { ...heard('hurrayallSND', 'HurrayAll_Playden', 18), 45: ends('hurrayallSND') },
  }),
];
