/** What she says at home: to Matt about his dress, and thank you; to Mom about the bag. */
import type { Classes } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { ends, heard, repeats, together } from '../../motion/scripts.ts';
import { act, type FrontAct, stack } from './rig.ts';
import { saying } from './waving.ts';

const told = repeats('talkCount', 2, 22, 60, g => g.stopSound(g.talkSND));
const left = { x: -115.8, y: -125.1, ky: 180 };

// biome-ignore format: a row for each part
const asking: Motion = { keys: {
  body: [[6, { stretch: -0.022 }], [13, { stretch: 0.016 }], [21], [60]],
  head: [[6, { y: 6 }], [15, { turn: 11.2 }], [21, { turn: 10.9 }], [60, { turn: 10.9 }], [68, { turn: 8.2 }]],
  near: [[6, { arm: -6, elbow: -8 }], [14, { arm: 60, elbow: 90 }], [21, { arm: 54, elbow: 80 }], [60, { arm: 54, elbow: 80 }], [68, { arm: 4 }]],
} };
const talk = (more: Pick<FrontAct, 'name' | 'in' | 'eyes' | 'motion'>, bubble: ReturnType<typeof saying>) =>
  act({
    frames: 75,
    hands: { near: { 0: 'rest', 11: 'speak', 65: 'rest' } },
    speaks: [21, 61],
    stack: [bubble, 'nearHand', 'nearFore', 'farHand', 'farFore', ...stack.head, 'body', ...stack.arms],
    labels: told.labels,
    scripts: together(told.scripts, heard('talkSND', 'TalkSound_Playden', 21, undefined, true), { 74: ends() }),
    ...more,
  });

export const talks: Classes = [
  talk({ name: 'bodyBabydintlike', in: 'dress', eyes: 'Eyefrontblinkdownupl', motion: asking }, saying(0, 16, 60, left)),
  talk({ name: 'bodyBabyLetmecarrybag', eyes: 'Eyefrontblinkl', motion: asking }, saying(2, 16, 60, { x: 160.6, y: -123.4 })),
  act({
    name: 'bodyBabyThankyou1',
    in: 'dress',
    frames: 49,
    motion: asking,
    eyes: 'Eyefrontblinkdownupl',
    hands: { near: { 0: 'rest', 11: 'speak', 39: 'rest' }, far: { 0: 'rest', 11: 'speak', 39: 'rest' } },
    speaks: [15, 35],
    stack: [saying(1, 10, 34, left), 'nearHand', 'nearFore', 'farHand', 'farFore', ...stack.head, 'body', ...stack.arms],
    scripts: { ...heard('thanksSND', 'ThanksSound', 15), 48: ends() },
  }),
];
