/** What she says at home: to Matt about his dress, and thank you; to Mom about the bag. Her hand beats on the strong words, her head nods a frame later. */
import type { Classes } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { ends, heard, repeats, together } from '../../motion/scripts.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';
import { saying } from './waving.ts';

/** Don't you like it? Her head goes to one side, her hand turns up beside her face. He cries, so she speaks softly. */
// biome-ignore format: a row for each part
const asking: Motion = { keys: {
  body: [[6, { stretch: -0.022 }], [13, { stretch: 0.018, lean: 0.8 }], [22, { lean: 1.2 }], [27, { stretch: 0.008, lean: 0.8 }], [33, { lean: 1.4 }], [40, { stretch: 0.012, lean: 0.6 }], [47, { lean: 1.6 }], [60, { lean: 1.2 }], [68, { stretch: -0.018 }]],
  head: [[6, { turn: 2.7, y: 8 }], [15, { turn: 12.4, y: -2, slide: 3 }], [22, { turn: 10.4, slide: 3 }], [28, { turn: 8, y: 3, slide: 2 }], [34, { turn: 10.6, slide: 3 }], [41, { turn: 7, y: 4, slide: 2 }], [49, { turn: 12, y: -1, slide: 4 }], [60, { turn: 10.4, slide: 3 }], [68, { turn: 5, y: 7 }], [72, { turn: -0.6, y: -1 }]],
  mouth: [[10, { wide: -0.2, tall: -0.3 }], [64, { wide: -0.2, tall: -0.3 }]],
  near: [[5, { shrug: -3, arm: -8, elbow: -14, wrist: -8 }], [10, { arm: 22, elbow: 50, wrist: -20 }], [15, { shrug: 3, arm: 50, elbow: 106, wrist: 12 }], [22, { shrug: 1, arm: 40, elbow: 82 }], [27, { shrug: 3, arm: 46, elbow: 106, wrist: 14 }], [34, { shrug: 1, arm: 38, elbow: 72, wrist: -8 }], [40, { shrug: 4, arm: 50, elbow: 114, wrist: 18 }], [49, { shrug: 1, arm: 46, elbow: 64, wrist: -26 }], [60, { shrug: 1, arm: 40, elbow: 82 }], [64, { arm: 30, elbow: 50, wrist: 18 }], [69, { arm: -3, elbow: -6, wrist: 8 }], [72, { wrist: -4 }]],
  far: [[8, { shrug: -2, arm: 2 }], [16, { shrug: 2, arm: 6, elbow: 9, wrist: 8 }], [22, { arm: 3, elbow: 4 }], [41, { shrug: 1, arm: 6, elbow: 10, wrist: 10 }], [60, { arm: 3, elbow: 4 }]],
} };

/** Let me! A hand on her chest, and out for the bag; she can hardly stand still. */
// biome-ignore format: a row for each part
const offering: Motion = {
  keys: {
    body: [[6, { stretch: -0.026 }], [12, { stretch: 0.028, lean: -0.6 }], [22, { stretch: 0.004, lean: -1 }], [27, { stretch: -0.012 }], [32, { stretch: 0.022, lean: -1.4 }], [38, { stretch: 0.004, lean: -1.2 }], [44, { stretch: -0.014 }], [49, { stretch: 0.026, lean: -1.8 }], [60, { stretch: 0.004, lean: -1 }], [68, { stretch: -0.018 }]],
    head: [[6, { turn: -1, y: 9 }], [14, { turn: -8, y: -4, slide: -3, nod: -2 }], [22, { turn: -5, slide: -3, nod: -2 }], [28, { turn: -1, y: 3, slide: -2 }], [34, { turn: -7, y: -2, slide: -3, nod: -3 }], [45, { turn: -1, y: 4, slide: -2 }], [51, { turn: -9, y: -3, slide: -4, nod: -3 }], [60, { turn: -5, slide: -3, nod: -2 }], [68, { turn: 1, y: 7 }], [72, { y: -1 }]],
    near: [[5, { wrist: 6 }], [13, { shrug: 3, arm: 32, wrist: 118 }], [22, { arm: 26, wrist: 104 }], [28, { shrug: 2, arm: -4, wrist: -96 }], [35, { shrug: 1, arm: 30, wrist: 112 }], [39, { arm: 26, wrist: 100 }], [45, { shrug: 2, arm: -4, wrist: -96 }], [51, { shrug: 3, arm: 36, wrist: 122 }], [60, { arm: 26, wrist: 104 }], [68, { arm: -4, wrist: 20 }], [72, { wrist: -4 }]],
    far: [[7, { arm: -4, elbow: -8 }], [14, { shrug: 3, arm: 14, elbow: 22, wrist: 10 }], [22, { arm: 8, elbow: 12 }], [33, { shrug: 2, arm: 15, elbow: 24, wrist: 12 }], [39, { arm: 8, elbow: 12 }], [50, { shrug: 3, arm: 17, elbow: 28, wrist: 14 }], [60, { arm: 8, elbow: 12 }], [69, { arm: -2, elbow: -4 }]],
  },
  held: { near: [spot(0, -59, 115.4), spot(5, -50, 118), spot(13, -113, 70), spot(22, -106, 78), spot(28, -24, 80), spot(35, -112, 70), spot(39, -108, 76), spot(45, -24, 80), spot(51, -118, 64), spot(60, -106, 78), spot(69, -56, 117), spot(74, -59, 115.4)] },
};

/** Both hands fly to her cheeks, and open towards him with a little curtsy. */
// biome-ignore format: a row for each part
const thanking: Motion = {
  keys: {
    body: [[6, { stretch: -0.024 }], [12, { stretch: 0.022 }], [18, { stretch: -0.004, lean: 0.6 }], [23, { stretch: 0.006, lean: 0.8 }], [28, { stretch: -0.034, lean: 1.8 }], [34, { stretch: 0.008, lean: 1.4 }], [41, { stretch: -0.014 }], [45, { stretch: 0.004 }]],
    head: [[6, { turn: 2, y: 9 }], [14, { turn: 9, y: -2, slide: 2 }], [19, { turn: 6, y: 1, slide: 2 }], [24, { turn: 8, slide: 3 }], [29, { turn: 12, y: 8, slide: 3 }], [35, { turn: 9, slide: 3 }], [42, { turn: 2, y: 6 }], [46, { turn: -0.6, y: -1 }]],
    near: [[5, { wrist: 4 }], [13, { shrug: 4, arm: 3, wrist: -118 }], [18, { shrug: 2, arm: 3, wrist: -110 }], [23, { shrug: 4, arm: 3, wrist: -118 }], [29, { arm: 30, wrist: 100 }], [34, { arm: 28, wrist: 88 }], [42, { arm: -2, wrist: 14 }], [46, { wrist: -3 }]],
    far: [[6, { wrist: 4 }], [14, { shrug: 4, arm: 3, wrist: -118 }], [19, { shrug: 2, arm: 3, wrist: -110 }], [24, { shrug: 4, arm: 3, wrist: -118 }], [30, { arm: 34, wrist: 104 }], [35, { arm: 32, wrist: 92 }], [43, { arm: -2, wrist: 14 }], [47, { wrist: -3 }]],
  },
  held: {
    near: [spot(0, -59, 115.4), spot(5, -52, 119), spot(13, -60, 14), spot(18, -56, 20), spot(23, -58, 16), spot(29, -108, 82), spot(34, -104, 84), spot(42, -56, 118), spot(48, -59, 115.4)],
    far: [spot(0, 56.8, 115.4), spot(6, 50, 119), spot(14, 70, 24), spot(19, 65, 28), spot(24, 68, 25), spot(30, 116, 76), spot(35, 112, 78), spot(43, 54, 118), spot(48, 56.8, 115.4)],
  },
};

/**
 * A stack runs from front to back and replaces stack.standing as a whole, so a part left out here
 * is not drawn. Unlike there, her near forearm comes before her far hand and so lies over it. The
 * act swaps some of these names for several layers: nearHand with rest at 0, speak at 11 and rest
 * at 65 becomes two layers, one for rest, which is off from 11 to 65, and one for speak, which is
 * on just then. The bubble is no name, so it passes through as it is.
 */
const speaking = (bubble: Layer): FrontAct['stack'] => [bubble, 'nearHand', 'nearFore', 'farHand', 'farFore', ...stack.head, 'body', ...stack.arms];
/**
 * The words go round between frames 22 and 60. Both motions that use this, asking and offering,
 * hold the same values at these two frames, for instance arm 40 and elbow 82 for the near arm in
 * asking, so going back from 60 to 22 makes no jerk. Whoever changes a key at one of them has to
 * change the other alike, and the spots of the held hand in offering too.
 */
const told = repeats('talkCount', 2, 22, 60, g => g.stopSound(g.talkSND));
/**
 * Frames count from 0, so 75 of them end at 74, where ends() stands; both numbers have to move
 * together. Her voice starts at 21 along with her speaking mouth, one frame before the stretch
 * that repeats. The satisfies clause also lets speaks be taken as a pair of numbers, where a plain
 * array would not fit FrontAct.
 */
const twice = {
  frames: 75,
  speaks: [21, 68],
  labels: told.labels,
  scripts: together(told.scripts, heard('talkSND', 'TalkSound_Playden', 21, undefined, true), { 74: ends() }),
} satisfies Partial<FrontAct>;
/**
 * A ky of 180 with no kx mirrors the bubble from left to right, for the side of her near hand; the
 * one in wynnaOffersToCarryBag stands on the other side and is not turned. A negative y lies above
 * her mouth, which is the origin.
 */
const left = { x: -115.8, y: -125.1, ky: 180 };

/** No smile comes between these words, as it does when she speaks elsewhere. */
const worried = Object.fromEntries(Array.from({ length: 12 }, (_, i) => [21 + 4 * i, i % 2 ? mouth.unhappy : mouth.round]));

/**
 * The order of the entries matters in the first act: speaks: undefined has to follow ...twice to
 * undo its [21, 68]. The act then adds no speech layer, and her usual mouth stays on and takes its
 * pictures from pose: unhappy at 0, round at 21, unhappy at 25 and so on every four frames, up to
 * unhappy at 65, which lasts to the end. The second act names no clothes and so gets shoes. The
 * third does not repeat: it has 49 frames and ends at 48, with voice and mouth both starting at
 * 15.
 */
export const talks: Classes = [
  act({
    name: 'wynnaDislikesDress',
    in: 'dress',
    ...twice,
    motion: asking,
    eyes: 'wynnaEyesWorried',
    speaks: undefined,
    pose: { mouth: { 0: mouth.unhappy, ...worried } },
    hands: { near: { 0: 'rest', 11: 'speak', 65: 'rest' } },
    stack: speaking(saying(0, 16, 60, left, 1.5)),
  }),
  act({
    name: 'wynnaOffersToCarryBag',
    ...twice,
    motion: offering,
    eyes: 'wynnaEyesUpLeft',
    hands: { near: { 0: 'rest', 10: 'speak', 65: 'rest' } },
    stack: speaking(saying(2, 16, 60, { x: 160.6, y: -123.4 }, 1.5)),
  }),
  act({
    name: 'wynnaSaysThanks',
    in: 'dress',
    frames: 49,
    motion: thanking,
    eyes: 'wynnaEyesAside',
    hands: { near: { 0: 'rest', 10: 'speak', 39: 'rest' }, far: { 0: 'rest', 11: 'speak', 40: 'rest' } },
    speaks: [15, 42],
    stack: speaking(saying(1, 10, 34, left, 1.15)),
    scripts: { ...heard('thanksSND', 'ThanksSound', 15), 48: ends() },
  }),
];
