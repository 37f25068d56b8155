/** What she does once, or a counted number of times, before the story goes on: laughing, thumbs up, no, a snap, the jump. */

import type { Art, Classes } from '../../../library/game.ts';
import { mirrored } from '../../../library/shared/hint.ts';
import type { Motion } from '../../motion/act.ts';
import { rejoicing } from '../../motion/joy.ts';
import { during, ends, except, heard, rounds } from '../../motion/scripts.ts';
import { shouted } from '../../things/overlays.ts';
import { atTheEnd, besideMatt, laughing, sandals } from './moods.ts';
import { act, aloft, mouth, stack, type TurnedAct, type Worn } from './rig.ts';

const laugh = { frames: 13, motion: laughing, pose: { mouth: mouth.laugh } } satisfies Omit<TurnedAct, 'name'>;
const laughs: Classes = [
  act({ name: 'wynnaTurnedLaugh', ...laugh, eyes: 'high', scripts: rounds('laughCount', 4, 12) }),

  act({ name: 'wynnaTurnedLaughBesideMatt', ...laugh, ...besideMatt, scripts: rounds('laughCount', 3, 12) }),
];

/** Head down to the hand, hand up and ten degrees too far, head back a frame later. The hand never quite stops. */
// biome-ignore format: a row for each part
const thumbUp: Motion = { keys: {
  body: [[7, { stretch: -0.02 }], [14, { stretch: 0.03 }], [18, { stretch: -0.006 }], [22], [27], [32, { stretch: 0.008 }], [40]],
  head: [[7, { turn: -7, y: 4 }], [15, { turn: 9, y: -3 }], [19, { turn: -1 }], [23], [28], [33, { turn: 2.5, y: -1 }], [40]],
  near: [[8, { arm: -8, elbow: -16 }], [15, { arm: 8, elbow: 12 }], [22]],
  far: [[7, { arm: 14, elbow: 30 }], [11, { arm: 42, elbow: 84 }], [14, { arm: 64, elbow: 92 }], [18, { arm: 52, elbow: 80 }], [22, { arm: 56, elbow: 86 }], [27, { arm: 53, elbow: 82 }], [32, { arm: 58, elbow: 88 }], [40, { arm: 55, elbow: 84 }]],
} };
/** the same, while her lips say "Su-perb!" */
// biome-ignore format: a row for each part
const superb: Motion = { keys: {
  ...thumbUp.keys,
  mouth: [[14, { wide: -0.2, tall: -0.25 }], [17], [19, { wide: -0.1, tall: -0.6 }], [22], [25], [28, { tall: -0.5 }], [32]],
} };
const thumbsUp = {
  motion: thumbUp,
  pose: { mouth: { 14: mouth.open } },
  keys: { farHand: { 11: { on: false } }, farThumb: { 0: { on: false }, 11: { on: true } } },
  stack: stack.with(['nearHand', 'nearFore', 'nearArm'], stack.thumb),
} satisfies Partial<TurnedAct>;

const thumbs: Art[] = [
  act({
    name: 'wynnaTurnedThumbBallGame',
    frames: 41,
    ...thumbsUp,
    motion: superb,
    scripts: { 0: g => g.stopSound(g.superbSND), ...heard('superbSND', 'WynnaSuperb_Playden', 14), 40: ends('superbSND') },
  }),
  act({
    name: 'wynnaTurnedThumbBesideMatt',
    frames: 29,
    ...thumbsUp,
    ...besideMatt,
    scripts: { 28: ends() },
  }),
];

/** One finger out and back, eyes and mouth slide the other way. */
// biome-ignore format: a row for each part
const sayingNo: Motion = {
  keys: {
    body: [[9, { lean: 0.8 }]],
    head: [[0], [4, { slide: -4, turn: -1 }], [9, { slide: 3, turn: 2, x: 2 }], [14, { slide: -3, turn: -1 }], [18]],
    near: [[0, { wrist: -148 }], [8, { wrist: -182 }], [10, { wrist: -182 }], [18, { wrist: -148 }]],
  },
  held: { near: [[0, { x: -22, y: 66 }], [9, { x: -12, y: 62 }], [18, { x: -22, y: 66 }]] },
};
/** both hands, and her head laid back */
// biome-ignore format: a row for each part
const sayingNoWithBoth: Motion = {
  keys: {
    body: [[8, { lean: 0.8, stretch: 0.01 }]],
    head: [[0, { turn: 5 }], [4, { turn: 4, slide: -3 }], [8, { turn: 7, slide: 3 }], [12, { turn: 4, slide: -2 }], [16, { turn: 5 }]],
    near: [[0, { wrist: -164 }], [7, { wrist: -192 }], [8, { wrist: -194 }], [16, { wrist: -164 }]],
    far: [[0, { arm: 30, elbow: 84, wrist: -22 }], [8, { arm: 36, elbow: 92, wrist: 30 }], [9, { arm: 36, elbow: 92, wrist: 34 }], [16, { arm: 30, elbow: 84, wrist: -22 }]],
  },
  held: { near: [[0, { x: 14, y: 88 }], [8, { x: 22, y: 84 }], [16, { x: 14, y: 88 }]] },
};
const no = {
  frames: 19,
  motion: sayingNo,
  pose: { mouth: mouth.no },
  stack: stack.with(['nearHand']),
  instead: { nearHand: 'nearNo' },
} satisfies Partial<TurnedAct>;
const refusals: Art[] = [
  act({ name: 'wynnaTurnedNoBallGame', ...no, eyes: 'aside', scripts: { 0: g => void g.noCount++, 18: ends('saynoSND') } }),
  act({ name: 'wynnaTurnedNoPark', ...no, eyes: 'behind', scripts: { 0: g => void g.noCount++, 18: ends('saynoSND') } }),
  act({ name: 'wynnaTurnedNo', ...no, stack: stack.with(['nearHand'], stack.jointed) }),
  act({
    name: 'wynnaTurnedNoBesideMatt',
    ...besideMatt,
    frames: 17,
    motion: sayingNoWithBoth,
    eyes: 'up',
    pose: { mouth: mouth.no, farFore: 5, farArm: 2 },
    instead: { nearHand: 'nearPalm', farHand: 'farWave' },
    stack: stack.with(['nearHand', 'nearFore']),
    scripts: rounds('noCount', 2, 16, 'saynoSND'),
  }),
];

/** Hand before the dress, back, and a flick of a hundred degrees in four frames. */
// biome-ignore format: a row for each part
const snapping: Motion = { keys: {
  body: [[7, { stretch: -0.016 }], [14, { stretch: 0.022 }], [18, { stretch: -0.004 }], [22]],
  head: [[7, { turn: -4, y: 4, x: -2 }], [14, { turn: 5, y: -3, x: 2 }], [19, { turn: -0.6 }], [22]],
  near: [[0, { arm: -10, elbow: -84 }], [7, { arm: -18, elbow: -72 }], [10, { arm: -14, elbow: -92 }, 'hit'], [14, { arm: 16, elbow: -196, wrist: -14 }], [18, { arm: 10, elbow: -182 }], [22, { arm: 11, elbow: -185 }]],
  far: [[8, { arm: 3, elbow: 4 }], [15, { shrug: 3, arm: 6, elbow: 10 }], [22]],
} };
const snap = {
  frames: 23,
  motion: snapping,
  pose: { mouth: { 14: mouth.open, 22: mouth.rest } },
  keys: { nearSnap: { 11: { on: false } }, nearSnapped: { 0: { on: false }, 11: { on: true } } },
} satisfies Partial<TurnedAct>;
const snapFirst = (rest: readonly Worn[] = stack.standing) =>
  stack.with(
    ['nearSnapped', 'nearSnap', 'nearFore'],
    rest.filter(part => part !== 'nearHand'),
  );
const snaps: Art[] = [
  act({
    name: 'wynnaTurnedSnapsPark',
    ...snap,
    eyes: 'behind',
    stack: snapFirst(),
    scripts: { ...heard('chutakiSND', 'ChutakiSound_Playden', 11), 22: ends('chutakiSND') },
  }),
  act({ name: 'wynnaTurnedSnaps', ...snap, stack: snapFirst(stack.jointed) }),
];

/** Deep down, push off ever faster, an arm over her head, a moment in the air, down into a squash, a little too tall, stand. Head and arms arrive after the body. */
// biome-ignore format: a row for each part
const jumping: Motion = { keys: {
  all: [[8, {}, 'hit'], [13, { y: -64 }], [18, {}, 'hit']],
  body: [[5, { drop: 34, stretch: -0.08 }], [6, { drop: 34, stretch: -0.08 }], [8, { stretch: 0.03 }, 'hit'], [10, { stretch: 0.06 }], [14, { stretch: 0.01 }], [18, { stretch: 0.03 }, 'hit'], [20, { drop: 32, stretch: -0.09 }], [25, { stretch: 0.03 }], [28, { stretch: -0.006 }]],
  head: [[6, { turn: -6, y: 5 }], [9, { turn: 2, y: 7 }], [14, { turn: 7, y: -3 }], [18, { turn: 4, y: -3 }], [21, { turn: -6, y: 8 }], [26, { turn: 3, y: -2 }]],
  hair: [[8, { turn: 2.4 }], [14, { turn: -2.4 }], [20, { turn: 2.4 }], [24, { turn: -1 }]],
  near: [[0, { arm: 24, elbow: 30 }], [6, { arm: -14, elbow: 20, wrist: 10 }], [9, { arm: 60, elbow: 20, wrist: -22 }], [12, { ...aloft.near, wrist: 10 }], [15, { ...aloft.near, arm: 108, wrist: -14 }], [18, { ...aloft.near, wrist: 14 }], [22, { arm: 74, elbow: 44, wrist: 20 }], [26, { arm: 30, elbow: 34 }], [30, { arm: 24, elbow: 30 }]],
  far: [[6, { arm: -10, elbow: -20 }], [9, { arm: 34, elbow: -2, wrist: -16 }], [13, { arm: 76, elbow: 8, wrist: 14 }], [18, { arm: 66, elbow: 16, wrist: -8 }], [22, { arm: 46, elbow: 20 }], [26, { arm: 14, elbow: 10 }]],
  feet: [[8, {}, 'hit'], [12, { toes: -32 }], [17, {}, 'hit']],
} };
/** It is written mirrored, since the garden mirrors her. */
const hurray = shouted('wordHurrayLarge', [8, 25, 30], { y: -292, scale: 1.05, ...mirrored });
const jump = {
  frames: 31,
  motion: jumping,
  pose: { mouth: mouth.open },
  instead: { nearHand: 'nearCheer', nearArm: 'raisedArm' },
} satisfies Partial<TurnedAct>;
// she stands on the body in one piece, and jumps on the one with legs
const bent = during(1, 30);
const jumps: Art[] = [
  act({ name: 'wynnaJumps', ...jump, wears: atTheEnd, pose: { ...jump.pose, ...sandals }, stack: stack.jointed }),
  rejoicing('wynnaRejoices', 'wynnaJumps', [4, 35], 'wynnaTurnedWaves'),
  act({ name: 'wynnaTurnedHurray', ...jump, stack: stack.with([hurray], stack.jointed) }),
  act({
    name: 'wynnaTurnedHurrayPark',
    ...jump,
    eyes: 'behind',
    stack: stack.with([hurray], stack.both),
    keys: { body: except(1, 30), ...Object.fromEntries(stack.legs.map(part => [part, bent])) },
    scripts: {
      0: g => {
        g.stopSound(g.hurraySND);
        g.hurraySND = undefined;
        g.hurraycnt++;
      },
      6: g => {
        if (g.hurraycnt !== 2) return;
        g.hurraySND = g.playSound('HurraySound_Playden');
        g.hurraycnt = 0;
      },
      30: ends('hurraySND'),
    },
  }),
];

export const acts: Classes = [...laughs, ...thumbs, ...refusals, ...snaps, ...jumps];
