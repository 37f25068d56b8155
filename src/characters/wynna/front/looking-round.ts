/** New in the playroom, she looks round: what is up there? And there, on the other side, hangs the hoop! */
import type { Classes } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { ends } from '../../motion/scripts.ts';
import { act, type FrontAct, mouth } from './rig.ts';

/** Her eyes turn under a blink, her head follows and goes past it, her trunk leans after it, and her arms swing. */
// biome-ignore format: a row for each part
const exploring: Motion = { keys: {
  body: [[6, { stretch: -0.02 }], [13, { stretch: 0.012, lean: 1.6 }], [20, { stretch: 0.004, lean: 1.2 }], [26, { stretch: -0.022 }], [33, { stretch: 0.022, lean: -1.8 }], [37, { stretch: 0.01, lean: -1.4 }], [42, { stretch: -0.008 }]],
  head: [[6, { turn: 2.7, y: 9 }], [14, { turn: -8.4, x: -3, y: -3, slide: 4, nod: -3 }], [18, { turn: -6.7, x: -2, y: -1, slide: 4, nod: -3 }], [20, { turn: -6.9, x: -2, y: -1, slide: 4, nod: -3 }], [26, { turn: 1.6, y: 9 }], [34, { turn: 7.4, x: 3, y: -4, slide: -4 }], [37, { turn: 5.4, x: 2, y: -1, slide: -4 }], [43, { turn: -0.6, y: 2 }]],
  mouth: [[30], [34, { tall: 0.1 }], [39, { tall: -0.06 }]],
  near: [[6, { shrug: -2, arm: -2, elbow: -4 }], [14, { arm: 8, elbow: 10, wrist: 12 }], [19, { arm: 5, elbow: 6 }], [26, { arm: -2, elbow: -6, wrist: -8 }], [34, { shrug: 3, arm: 12, elbow: 26, wrist: 12 }], [38, { shrug: 1, arm: 7, elbow: 14 }], [44, { arm: -1, elbow: -2 }]],
  far: [[7, { shrug: -2, arm: -2, elbow: -4 }], [15, { arm: -3, elbow: -8, wrist: -8 }], [20, { arm: -1, elbow: -4 }], [27, { arm: -2, elbow: -6, wrist: -8 }], [35, { shrug: 3, arm: 14, elbow: 30, wrist: 14 }], [39, { shrug: 1, arm: 8, elbow: 16 }], [45, { arm: -1, elbow: -2 }]],
} };
const round = {
  frames: 47,
  motion: exploring,
  eyes: { 0: 'wynnaFrontEyes', 6: 'wynnaEyesAtRoom', 26: 'wynnaEyesAtAva', 43: 'wynnaFrontEyes' },
  pose: { mouth: { 0: mouth.rest, 9: mouth.round, 20: mouth.rest, 29: mouth.laugh, 43: mouth.rest } },
  scripts: { 46: ends() },
} satisfies Omit<FrontAct, 'name'>;

export const lookingRound: Classes = [act({ name: 'wynnaLooksRound', ...round }), act({ name: 'wynnaLooksRoundNursery', in: 'nursery', ...round })];
