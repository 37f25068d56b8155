/** New in the playroom, she looks round: up to one side, and to the other. */
import type { Classes } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { ends } from '../../motion/scripts.ts';
import { act, type FrontAct } from './rig.ts';

// biome-ignore format: a row for each part
const exploring: Motion = { keys: {
  body: [[6, { stretch: -0.02 }], [12, { lean: 1.4 }], [20, { lean: 1.4 }], [26, { stretch: -0.02 }], [32, { lean: -1.4 }], [37, { lean: -1.4 }]],
  head: [[6, { turn: 2.7, y: 9 }], [12, { turn: -6.7, slide: 3 }], [20, { turn: -6.7, slide: 3 }], [26, { turn: 2.7, y: 9 }], [32, { turn: 5.4, slide: -3 }], [37, { turn: 5.4, slide: -3 }]],
} };
const round = {
  frames: 47,
  motion: exploring,
  eyes: { 0: 'Eyefrontblink', 6: 'Eyefrontblinkleft', 26: 'Eyefrontblinkr', 46: 'Eyefrontblink' },
  scripts: { 46: ends() },
} satisfies Omit<FrontAct, 'name'>;

export const lookingRound: Classes = [act({ name: 'bodyBabynormallookroomcopy2', ...round }), act({ name: 'bodyBabynormallookroom', in: 'nursery', ...round })];
