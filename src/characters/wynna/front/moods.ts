/** What she does from the front while she waits, and how she laughs, in all that she wears. */
import type { Art, Classes } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { arms, heart, sobbing, watching, whimpering } from '../turned/moods.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

/** In breath, her head tips to one side, and slowly out. */
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[10, { stretch: 0.012 }], [13, { stretch: 0.012, lean: 0.4 }]],
  head: [[3, { turn: -0.4 }], [12, { turn: 2.7, y: -1 }], [15, { turn: 2.7, y: -0.4 }]],
  ...arms([[11, { shrug: 1, arm: 1 }], [15, { shrug: 0.8, arm: 2, elbow: 4, wrist: 5 }]]),
} };
/** A dip, ha, and a smaller ha. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.022 }], [5, { stretch: 0.018, lean: 0.5 }], [7, { stretch: -0.008 }], [8, { stretch: 0.005 }]],
  head: [[2, { turn: -1.8, y: 2.4 }], [5, { turn: 1.9, y: -1.3 }], [6, { turn: 2.8, y: -2.6 }], [8, { turn: 1, y: 1.4 }]],
  mouth: [[2, { tall: -0.14 }], [5, { wide: 0.04, tall: 0.1 }], [7, { tall: -0.08 }]],
  ...arms([[2, { shrug: -1.5, arm: -1 }], [5, { shrug: 2, arm: 9, elbow: 18, wrist: 10 }], [7, { arm: 5, elbow: 9 }]]),
} };

const moods = {
  normal: { frames: 25, motion: waiting },
  // from her second round on, presses go through her to the area that lies over her
  watch: {
    frames: 25,
    motion: watching,
    eyes: 'Babyst4happy',
    pose: { mouth: mouth.laugh },
    scripts: { 24: (_, self) => void (self.mouseEnabled = self.mouseChildren = false) },
  },
  tense: { frames: 25, motion: whimpering, eyes: 'Babyst4tense', pose: { mouth: mouth.unhappy } },
  sobbing: { frames: 19, motion: sobbing, eyes: 'Babycrysobing', pose: { mouth: mouth.unhappy } },
  laugh: { frames: 11, motion: laughing, pose: { mouth: mouth.laugh } },
} as const satisfies Record<string, Omit<FrontAct, 'name'>>;

const withBag = { in: 'nursery', stack: stack.carrying } as const;
const loop = (mood: keyof typeof moods, name: string, more: Partial<FrontAct>): Art => act({ name, ...moods[mood], ...more });

const waits: Art[] = [
  loop('normal', 'bodyBabynormalcopy', { in: 'first' }),
  loop('watch', 'bodyBabyhappycopy', { in: 'first' }),
  loop('tense', 'bodyBabywatchtensecopy', { in: 'first' }),
  loop('sobbing', 'bodyBabysobbingcopy', { in: 'first' }),
  loop('normal', 'bodyBabynormalcopy3', { in: 'dress' }),
  loop('watch', 'bodyBabyhappycopy3', { in: 'dress' }),
  loop('tense', 'bodyBabywatchtensecopy3', { in: 'dress' }),
  loop('sobbing', 'bodyBabysobbingcopy3', { in: 'dress' }),
  loop('normal', 'bodyBabynormalcopy4', {}),
  loop('watch', 'bodyBabyhappycopy2', {}),
  loop('watch', 'bodyBabyhappywihnshow', {}),
  loop('tense', 'bodyBabywatchtensecopy2', {}),
  loop('sobbing', 'bodyBabysobbingcopy2', {}),
  loop('normal', 'bodyBabynormalcopy8', { in: 'nursery' }),
  loop('watch', 'bodyBabyhappycopy6', { in: 'nursery' }),
  loop('tense', 'bodyBabywatchtensecopy6', { in: 'nursery' }),
  loop('sobbing', 'bodyBabysobbingcopy6', { in: 'nursery' }),
  loop('normal', 'bodyBabynormalcopy5', withBag),
  loop('normal', 'bodyBabynormalcopy9', withBag),
  loop('watch', 'bodyBabyhappycopy4', { ...withBag, scripts: {} }),
  loop('tense', 'bodyBabywatchtensecopy4', withBag),
  loop('sobbing', 'bodyBabysobbingcopy4', withBag),
];

/** rising round her smile */
const hearts = [
  heart(-44, -8, 0.4, -32, { sy: 0.46, ky: -32 }),
  heart(35, -6, 0.46, 30, { sy: 0.52 }),
  heart(-30, -17, 0.29, -48, { sy: 0.34, ky: -48 }),
  heart(26, -3, 0.57, 46, { sy: 0.65 }),
];
const thrice = { scripts: rounds('laughCount', 3, 10) };

const laughs: Art[] = [
  loop('laugh', 'bodyBabylaughcopy', { in: 'first' }),
  loop('laugh', 'bodyBabylaughcopy2', thrice),
  loop('laugh', 'bodyBabylaughcopy3', { in: 'dress', ...thrice }),
  loop('laugh', 'bodyBabylaughcopy4', withBag),
  loop('laugh', 'bodyBabylaughcopy5', { in: 'nursery', ...thrice }),
  loop('laugh', 'bodyBabylaughcopy6', thrice),
  loop('laugh', 'bodyBabylaughlooethan', { eyes: 'Eyefrontblinkdownupl', stack: ['nose', ...stack.standing] }),
  loop('laugh', 'bodyBabyhappypink', { stack: [...hearts, ...stack.standing] }),
  loop('laugh', 'bodyBabyhappybag', { stack: [...hearts, ...stack.carrying] }),
];

export const frontMoods: Classes = [...waits, ...laughs];
