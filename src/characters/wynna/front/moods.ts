/** What she does from the front while she waits, and how she laughs, in all that she wears. */
import type { Art, Classes } from '../../../library/game.ts';
import { untouched } from '../../../library/scenery.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { arms, heart, sobbing, watching, whimpering } from '../turned/moods.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

/** In breath, her head tips to one side, and slowly out; a little before Matt, who often breathes beside her. */
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[7, { stretch: 0.012 }], [10, { stretch: 0.012, lean: 0.4 }]],
  head: [[2, { turn: -0.4 }], [9, { turn: 2.7, y: -1 }], [12, { turn: 2.7, y: -0.4 }]],
  ...arms([[8, { shrug: 1, arm: 1 }], [12, { shrug: 0.8, arm: 2, elbow: 4, wrist: 5 }]]),
} };
/** Off to the nursery! She sways from one foot to the other, and Mom's bag swings. */
// biome-ignore format: a row for each part
const eager: Motion = { keys: {
  body: [[0, { stretch: -0.006 }], [6, { lean: -2, stretch: 0.012 }], [12, { stretch: -0.006 }], [18, { lean: 2, stretch: 0.012 }], [24, { stretch: -0.006 }]],
  head: [[0, { turn: 1, y: 1 }], [8, { turn: 4, y: -1 }], [13, { y: 1 }], [20, { turn: -4, y: -1 }], [24, { turn: 1, y: 1 }]],
  near: [[0, { wrist: 3 }], [8, { arm: 5, elbow: 6, wrist: 10 }], [13, { arm: 1 }], [20, { arm: -2, elbow: -2, wrist: -10 }], [24, { wrist: 3 }]],
  far: [[8, { arm: -2, elbow: -4, wrist: -6 }], [13], [20, { shrug: 1, arm: 8, elbow: 12, wrist: 10 }], [24]],
} };
/** A dip, ha, and a smaller ha. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.022 }], [5, { stretch: 0.018, lean: 0.5 }], [7, { stretch: -0.008 }], [8, { stretch: 0.005 }]],
  head: [[2, { turn: -1.8, y: 2.4 }], [5, { turn: 1.9, y: -1.3 }], [6, { turn: 2.8, y: -2.6 }], [8, { turn: 1, y: 1.4 }]],
  mouth: [[2, { tall: -0.14 }], [5, { wide: 0.04, tall: 0.1 }], [7, { tall: -0.08 }]],
  ...arms([[2, { shrug: -1.5, arm: -1 }], [5, { shrug: 2, arm: 9, elbow: 18, wrist: 10 }], [7, { arm: 5, elbow: 9 }]]),
} };
/** Ethan is too funny: she holds her tummy and shakes. */
// biome-ignore format: a row for each part
const giggling: Motion = {
  keys: {
    body: [[0, { stretch: -0.024, lean: 1 }], [3, { stretch: 0.004, lean: 1.6 }], [5, { stretch: -0.014, lean: 1.4 }], [7, { stretch: 0.01, lean: 2 }], [10, { stretch: -0.024, lean: 1 }]],
    head: [[0, { turn: 3, y: 5, slide: 3 }], [3, { turn: 6, y: -1, slide: 3 }], [5, { turn: 4.4, y: 3, slide: 3 }], [8, { turn: 8, y: -3, slide: 3 }], [10, { turn: 3, y: 5, slide: 3 }]],
    mouth: [[0, { tall: -0.14 }], [3, { tall: 0.04 }], [5, { tall: -0.08 }], [8, { tall: 0.12, wide: 0.04 }], [10, { tall: -0.14 }]],
    near: [[0, { arm: 4, wrist: -74 }], [4, { shrug: 4, arm: 8, wrist: -80 }], [6, { shrug: 1, arm: 4, wrist: -74 }], [8, { shrug: 5, arm: 8, wrist: -82 }], [10, { arm: 4, wrist: -74 }]],
    far: [[0, { arm: 4, wrist: -74 }], [4, { shrug: 4, arm: 8, wrist: -80 }], [6, { shrug: 1, arm: 4, wrist: -74 }], [8, { shrug: 5, arm: 8, wrist: -82 }], [10, { arm: 4, wrist: -74 }]],
  },
  held: {
    near: [spot(0, -30, 104), spot(4, -33, 99), spot(6, -30, 104), spot(8, -34, 98), spot(10, -30, 104)],
    far: [spot(0, 26, 110), spot(4, 30, 105), spot(6, 26, 110), spot(8, 31, 104), spot(10, 26, 110)],
  },
};

/** She hops for joy, and her arms fly up; with the bag, it flies too. */
// biome-ignore format: a row for each part
const hopping: Motion['keys'] = {
  all: [[0, {}, 'hit'], [1, {}, 'hit'], [5, { y: -15 }], [9, {}, 'hit'], [10]],
  body: [[0, { stretch: -0.034 }], [2, { stretch: 0.03 }], [5, { stretch: 0.01 }], [8, { stretch: 0.02 }, 'hit'], [10, { stretch: -0.034 }]],
  head: [[0, { turn: -1.6, y: 5 }], [3, { y: 4 }], [6, { turn: 2.6, y: -5 }], [9, { turn: 1, y: -2 }], [10, { turn: -1.6, y: 5 }]],
  mouth: [[0, { tall: -0.12 }], [5, { tall: 0.12, wide: 0.04 }], [10, { tall: -0.12 }]],
  near: [[0, { arm: 28, elbow: 88, wrist: -14 }], [5, { shrug: 4, arm: 50, elbow: 122, wrist: 14 }], [10, { arm: 28, elbow: 88, wrist: -14 }]],
  far: [[0, { arm: 32, elbow: 94, wrist: -8 }], [1, { arm: 28, elbow: 88, wrist: -14 }], [6, { shrug: 4, arm: 52, elbow: 124, wrist: 14 }], [10, { arm: 32, elbow: 94, wrist: -8 }]],
};
// biome-ignore format: a row for each part
const hoppingWithBag: Motion['keys'] = {
  ...hopping,
  near: [[0, { arm: 2, elbow: 4, wrist: 10 }], [5, { shrug: 4, arm: 22, elbow: 26, wrist: -14 }], [10, { arm: 2, elbow: 4, wrist: 10 }]],
};

const moods = {
  normal: { frames: 25, motion: waiting },
  // from her second round on, presses go through her to the area that lies over her
  watch: {
    frames: 25,
    motion: watching,
    eyes: 'wynnaEyesAbout',
    pose: { mouth: mouth.laugh },
    scripts: { 24: untouched },
  },
  tense: { frames: 25, motion: whimpering, eyes: 'wynnaEyesTense', pose: { mouth: mouth.unhappy } },
  sobbing: { frames: 19, motion: sobbing, eyes: 'wynnaEyesSobbing', pose: { mouth: mouth.unhappy } },
  laugh: { frames: 11, motion: laughing, pose: { mouth: mouth.laugh } },
  happy: { frames: 11, motion: { keys: hopping }, pose: { mouth: mouth.laugh } },
} as const satisfies Record<string, Omit<FrontAct, 'name'>>;

const withBag = { in: 'nursery', stack: stack.carrying } as const;
const loop = (mood: keyof typeof moods, name: string, more: Partial<FrontAct>): Art => act({ name, ...moods[mood], ...more });

const waits: Classes = [
  loop('normal', 'wynnaNormalFirst', { in: 'first' }),
  loop('watch', 'wynnaWatchFirst', { in: 'first' }),
  loop('tense', 'wynnaTenseFirst', { in: 'first' }),
  loop('sobbing', 'wynnaSobbingFirst', { in: 'first' }),
  loop('normal', 'wynnaNormalDress', { in: 'dress' }),
  loop('watch', 'wynnaWatchDress', { in: 'dress' }),
  loop('tense', 'wynnaTenseDress', { in: 'dress' }),
  loop('sobbing', 'wynnaSobbingDress', { in: 'dress' }),
  loop('normal', 'wynnaNormal', {}),
  loop('watch', 'wynnaWatch', {}),

  loop('tense', 'wynnaTense', {}),
  loop('sobbing', 'wynnaSobbing', {}),
  loop('normal', 'wynnaNormalNursery', { in: 'nursery' }),
  loop('watch', 'wynnaWatchNursery', { in: 'nursery' }),
  loop('tense', 'wynnaTenseNursery', { in: 'nursery' }),
  loop('sobbing', 'wynnaSobbingNursery', { in: 'nursery' }),
  loop('normal', 'wynnaEagerBag', { ...withBag, motion: eager }),
  loop('normal', 'wynnaNormalBag', withBag),
  loop('watch', 'wynnaWatchBag', { ...withBag, scripts: {} }),
  loop('tense', 'wynnaTenseBag', withBag),
  loop('sobbing', 'wynnaSobbingBag', withBag),
];

/** rising beside her head, where they don't hide her face */
const hearts = [
  heart(98, -4, 0.9, -12),
  heart(120, -84, 0.66, 4),
  ...[heart(-98, 10, 0.8, -12), heart(-122, -70, 0.6, 4)].map(left => ({ ...left, kx: 12, ky: 12 })),
];
const thrice = { scripts: rounds('laughCount', 3, 10) };

const laughs: Classes = [
  loop('laugh', 'wynnaLaughFirst', { in: 'first' }),
  loop('laugh', 'wynnaLaugh', thrice),

  loop('laugh', 'wynnaLaughDress', { in: 'dress', ...thrice }),
  loop('laugh', 'wynnaLaughBag', withBag),
  loop('laugh', 'wynnaLaughNursery', { in: 'nursery', ...thrice }),
  loop('laugh', 'wynnaGiggles', { motion: giggling, eyes: 'wynnaEyesAside', stack: ['nose', ...stack.standing] }),
  loop('happy', 'wynnaHops', { stack: [...hearts, ...stack.standing] }),
  loop('happy', 'wynnaHopsBag', { motion: { keys: hoppingWithBag }, stack: [...hearts, ...stack.carrying] }),
];

export const frontMoods: Classes = [...waits, ...laughs];
