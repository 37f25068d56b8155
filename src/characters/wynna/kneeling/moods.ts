/** What she does on her knees while she waits: her weight rests on her heels, so she bounces and rocks rather than sways. */
import type { Art } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { arms, clapping, heart } from '../turned/moods.ts';
import { mouth } from '../turned/rig.ts';
import { kneel } from './rig.ts';

/** In breath she grows off her heels, and sinks back on them. */
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[10, { stretch: 0.018, lean: 0.5 }], [12, { stretch: 0.017, lean: 0.7 }]],
  head: [[13, { turn: 2.4, y: -1, x: 0.6 }]],
  hair: [[7, { turn: -0.6 }], [18, { turn: 0.6 }]],
  ...arms([[10, { shrug: 1.4, arm: 2 }], [14, { shrug: 1, arm: 3, elbow: 5, wrist: 6 }]]),
} };

/** Where is it? She sits up off her heels, to see farther. */
// biome-ignore format: a row for each part
const watching: Motion = { keys: {
  body: [[4, { stretch: -0.01 }], [11, { stretch: 0.036, lean: -0.8 }], [17, { stretch: 0.032, lean: -1.4 }]],
  head: [[5, { turn: -1, y: 1 }], [13, { turn: 2, x: -1, y: -2 }], [18, { turn: 0.6, x: -3, y: -1 }]],
  hair: [[8, { turn: -0.6 }], [20, { turn: 0.6 }]],
  mouth: [[12, { wide: 0.02, tall: 0.03 }]],
  ...arms([[5, { shrug: -1 }], [12, { shrug: 3, arm: 5, elbow: 8, wrist: 8 }], [18, { shrug: 2, arm: 5, elbow: 10 }]]),
} };

/** Her hand creeps into her lap, her shoulders to her ears, and her breath trembles. */
// biome-ignore format: a row for each part
const whimpering: Motion = { keys: {
  body: [[4, { stretch: -0.008 }], [10, { stretch: 0.018, lean: 0.6 }], [17, { stretch: 0.014, lean: 0.6 }]],
  head: [[5, { turn: -1, y: 2 }], [10, { turn: 0.8, x: 1.2, y: -3 }], [12, { turn: 0.5, x: -0.8, y: -0.8 }], [14, { turn: 0.8, x: 1.2, y: -3 }], [16, { turn: 0.5, y: -0.8 }]],
  mouth: [[8, { tall: -0.1 }], [10, { wide: 0.04 }], [12, { tall: -0.1 }], [14, { wide: 0.04 }]],
  near: [[9, { shrug: 5, arm: -4, elbow: -34, wrist: -14 }], [17, { shrug: 5, arm: -4, elbow: -38, wrist: -4 }]],
  far: [[10, { shrug: 5, arm: -4, elbow: -14, wrist: -14 }], [18, { shrug: 5, arm: -4, elbow: -14, wrist: -4 }]],
} };

/** Three gasps in, and with the long breath out she folds over her knees. */
// biome-ignore format: a row for each part
const sobbing: Motion = { keys: {
  body: [[2, { stretch: 0.014 }], [4, { stretch: 0.006 }], [6, { stretch: 0.024 }], [7, { stretch: 0.017 }], [9, { stretch: 0.028 }], [15, { stretch: -0.036, lean: -2.4, drop: 4 }]],
  head: [[2, { turn: 1, y: -1.5 }], [4, { y: 0.5 }], [6, { turn: 1.8, y: -3 }], [7, { turn: 1.2, y: -1 }], [9, { turn: 2.4, x: -1, y: -4 }], [15, { turn: -7, x: -3, y: 7 }]],
  mouth: [[2, { tall: 0.08 }], [4, { tall: -0.05 }], [6, { tall: 0.1 }], [7, { tall: -0.05 }], [9, { tall: -0.13, wide: -0.04 }], [14, { tall: 1.2, wide: 0.14 }]],
  near: [[2, { shrug: 2.5 }], [4, { shrug: 1 }], [6, { shrug: 4.5 }], [9, { shrug: 6, arm: 4, elbow: 8 }], [16, { shrug: -2, arm: -4, elbow: -30, wrist: -10 }]],
  far: [[3, { shrug: 2.5 }], [5, { shrug: 1 }], [7, { shrug: 4.5 }], [10, { shrug: 6, arm: 4, elbow: 8 }], [17, { shrug: -2, arm: -3, elbow: -10 }]],
} };

/** Bounces on her heels: a dip, ha with her head thrown back and her arms flying, and a smaller ha. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.035, drop: 3, lean: -0.8 }], [6, { stretch: 0.04, lean: 1.4 }], [8, { stretch: -0.016, drop: 1.5, lean: 0.4 }], [10, { stretch: 0.018, lean: 0.8 }]],
  head: [[2, { turn: -2.5, y: 2.5 }], [6, { turn: 5.5, x: 1, y: -3 }], [8, { turn: 3, y: 2 }], [10, { turn: 3.5, y: -1.5 }]],
  hair: [[4, { turn: -1.4 }], [8, { turn: 1.4 }]],
  mouth: [[2, { tall: -0.14 }], [6, { wide: 0.07, tall: 0.16 }], [8, { tall: -0.1 }], [10, { tall: 0.08 }]],
  near: [[3, { shrug: -1, arm: -2, elbow: -6 }], [7, { shrug: 5, arm: 16, elbow: 30, wrist: 12 }], [9, { shrug: 1, arm: 10, elbow: 12, wrist: -6 }], [11, { shrug: 1, arm: 8, elbow: 12 }]],
  far: [[2, { shrug: -1, arm: 4, elbow: 10 }], [6, { shrug: 5, arm: 24, elbow: 78, wrist: 20 }], [8, { shrug: 1, arm: 16, elbow: 50, wrist: -14 }], [10, { shrug: 2, arm: 10, elbow: 34, wrist: 6 }]],
} };

/** Every clap lifts her off her heels. */
// biome-ignore format: a row for each part
const bouncing: Motion = { keys: {
  ...clapping.keys,
  body: [[0, { stretch: 0.03, lean: 0.8 }], [5, { stretch: -0.026, drop: 2 }, 'hit'], [10, { stretch: 0.03, lean: 0.8 }]],
  head: [[0, { turn: 4, y: -2 }], [6, { turn: -3, y: 4 }], [10, { turn: 4, y: -2 }]],
  hair: [[3, { turn: -1.4 }], [8, { turn: 1.4 }]],
} };

/** She looks up at who explains it, and is all ears. */
// biome-ignore format: a row for each part
const listening: Motion = { keys: {
  body: [[0, { lean: -1 }], [9, { stretch: 0.02, lean: -1.6 }], [23, { lean: -1 }]],
  head: [[0, { turn: 4, slide: -3 }], [6, { turn: 5, y: -1, slide: -3 }], [12, { turn: 1.5, y: 2, slide: -3 }], [18, { turn: 4.6, slide: -3 }], [23, { turn: 4, slide: -3 }]],
  hair: [[9, { turn: 0.6 }], [16, { turn: -0.6 }]],
  ...arms([[10, { shrug: 1.6, arm: 2, elbow: 4 }], [15, { shrug: 1, arm: 3, elbow: 6, wrist: 6 }]]),
} };

/** The others clap, and it wasn't she who knew: a deep sigh. */
// biome-ignore format: a row for each part
const sighing: Motion = { keys: {
  body: [[0, { stretch: -0.02, lean: -0.6 }], [8, { stretch: 0.012 }], [17, { stretch: -0.026, lean: -0.8, drop: 1 }], [23, { stretch: -0.02, lean: -0.6 }]],
  head: [[0, { turn: -5, y: 4 }], [9, { turn: -3, y: 1 }], [18, { turn: -6.5, y: 6 }], [23, { turn: -5, y: 4 }]],
  mouth: [[9, { tall: -0.1 }], [17, { tall: 0.1 }]],
  ...arms([[0, { shrug: -2 }], [8, { shrug: 3 }], [17, { shrug: -3, arm: -2, elbow: -4 }], [23, { shrug: -2 }]]),
} };

const idle = { frames: 24, motion: waiting, smile: 0.952 } as const;
const worried = { pose: { mouth: mouth.unhappy } } as const;
/** those that she may also be in with a block in her hand */
export const waits = {
  normal: idle,
  tense: { frames: 25, motion: whimpering, ...worried, eyes: 'worried' },
  sobbing: { frames: 20, motion: sobbing, ...worried, eyes: 'sobbing', smile: 1.037 },
} as const;
export const laugh = { frames: 13, motion: laughing, pose: { mouth: mouth.laugh } } as const;

/** large, for she kneels far off; at the tray a friend sits close on her other side */
export const hearts = [heart(100, -6, 1.2, -12), heart(124, -96, 1, 4), heart(20, -180, 1.1, -24)];

export const moods: Art[] = [
  kneel({ name: 'wynnaKneelsNormal', ...waits.normal }),
  kneel({ name: 'wynnaKneelsWatch', frames: 25, motion: watching, eyes: 'about', pose: { mouth: mouth.laugh } }),
  kneel({ name: 'wynnaKneelsTense', ...waits.tense }),
  kneel({ name: 'wynnaKneelsSobbing', ...waits.sobbing }),
  kneel({ name: 'wynnaKneelsLaugh', ...laugh }),
  kneel({ name: 'wynnaKneelsHappy', ...laugh, first: [...hearts, heart(-116, -46, 1.1, -50)] }),
  kneel({
    name: 'wynnaKneelsClap',
    frames: 11,
    motion: bouncing,
    pose: { mouth: mouth.open, nearFlat: 11, farFore: 1 },
    instead: { nearHand: 'nearFlat', farHand: 'farFlat' },
    first: ['nearHand', 'farHand', 'nearFore', 'nearEye', 'farEye', 'hair', 'mouth', 'face', 'nearArm', 'farFore'],
    scripts: rounds('clapCount', 3, 10),
  }),
  kneel({ name: 'wynnaKneelsLooksAtCarer', ...idle, motion: listening, eyes: 'high' }),
  kneel({ name: 'wynnaKneelsSad', ...idle, motion: sighing, ...worried }),
  // never seen: down at the block
  kneel({
    name: 'wynnaKneelsLooksAtBlocks',
    ...idle,
    instead: { farEye: 'farEyeDown', nearEye: 'nearEyeDown' },
    wears: { farEyeDown: 'wynnaFarEyeAtBlocks', nearEyeDown: 'wynnaNearEyeAtBlocks', hair: 'wynnaHair' },
  }),
];
