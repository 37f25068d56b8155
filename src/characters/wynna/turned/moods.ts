/** What she does while she waits, in loops. Each mood has its own tempo and its own place for the weight. */
import type { Art, Classes } from '../../../library/game.ts';
import type { Layer, Standing } from '../../../stage/index.ts';
import type { Key, Motion } from '../../motion/act.ts';
import type { Pose } from '../../motion/figure.ts';
import { act, mouth, stack, type TurnedAct } from './rig.ts';

type Arms = Pick<Motion['keys'], 'near' | 'far'>;
/** The far arm does what the near one does, a frame later: two arms in step look like a puppet's. */
export const arms = (keys: readonly Key<Pose['near']>[]): Arms => ({ near: keys, far: keys.map(([frame, ...rest]) => [frame && frame + 1, ...rest] as const) });

/** In breath, a short rest at the top, and slowly out. */
// biome-ignore format: a row for each part
const waiting: Motion = { keys: {
  body: [[9, { stretch: 0.011, lean: 0.2 }], [12, { stretch: 0.011, lean: 0.4 }]],
  head: [[13, { turn: 2.2, y: -1 }]],
  hair: [[7, { turn: -0.5 }], [17, { turn: 0.5 }]],
  ...arms([[10, { shrug: 1.2, arm: 1 }], [14, { shrug: 1.2, arm: 2, elbow: 4, wrist: 4 }]]),
} };
/** her head laid back, to look up at a grown-up */
// biome-ignore format: a row for each part
const lookingUp: Motion = { keys: {
  ...waiting.keys,
  head: [[0, { turn: 5 }], [13, { turn: 5.8, y: -1.2 }], [23, { turn: 5 }]],
} };
// biome-ignore format: a row for each part
const pitiful: Motion = { keys: {
  body: [[9, { stretch: 0.01 }]],
  head: [[0, { turn: 5 }], [5, { turn: 4.6, y: 1 }], [10, { turn: 5.8, y: -2 }], [18, { turn: 5 }]],
  mouth: [[9, { tall: -0.08 }]],
  ...arms([[9, { shrug: 2.4, elbow: -5, wrist: -5 }]]),
} };

// biome-ignore format: a row for each part
const watching: Motion = { keys: {
  body: [[11, { stretch: 0.012, lean: -0.6 }]],
  head: [[12, { turn: 0.8, x: -1.5, y: -1 }]],
  mouth: [[12, { wide: 0.02, tall: 0.03 }]],
  ...arms([[13, { shrug: 1.8, arm: 3, elbow: 4, wrist: 4 }]]),
} };

/** A dip, ha, and a smaller ha. */
// biome-ignore format: a row for each part
const laughing: Motion = { keys: {
  body: [[2, { stretch: -0.02 }], [6, { stretch: 0.024, lean: 0.6 }], [8, { stretch: -0.008 }], [10, { stretch: 0.012 }]],
  head: [[2, { turn: -1.5, y: 2 }], [6, { turn: 4, x: -3, y: -3 }], [8, { turn: 3, x: -2, y: 1.5 }], [10, { turn: 2.5, y: -1.5 }]],
  hair: [[4, { turn: -1 }], [8, { turn: 1 }]],
  mouth: [[2, { tall: -0.12 }], [6, { wide: 0.06, tall: 0.12 }], [8, { tall: -0.08 }], [10, { tall: 0.06 }]],
  ...arms([[3, { shrug: -1, arm: -1, elbow: -2 }], [7, { shrug: 4, arm: 9, elbow: 18, wrist: 8 }], [9, { shrug: 1, arm: 6, elbow: 10 }]]),
} };

/** Shoulders up, forearms in, and at the top her breath trembles. */
// biome-ignore format: a row for each part
const whimpering: Motion = { keys: {
  body: [[9, { stretch: 0.014 }], [16, { stretch: 0.012 }]],
  head: [[5, { y: 1.5, turn: -1 }], [10, { y: -3, turn: 0.8, x: 1.2 }], [12, { y: -0.8, turn: 0.5, x: -0.8 }], [14, { y: -3, turn: 0.8, x: 1.2 }], [16, { y: -0.8, turn: 0.5 }]],
  mouth: [[8, { tall: -0.1 }], [10, { wide: 0.04 }], [12, { tall: -0.1 }], [14, { wide: 0.04 }]],
  ...arms([[8, { shrug: 4, arm: -4, elbow: -14, wrist: -14 }], [17, { shrug: 4, arm: -4, elbow: -14, wrist: -4 }]]),
} };

/** Three gasps in, one long breath out that sinks below where she stood. */
// biome-ignore format: a row for each part
const sobbing: Motion = { keys: {
  body: [[2, { stretch: 0.012 }], [4, { stretch: 0.006 }], [6, { stretch: 0.02 }], [7, { stretch: 0.015 }], [9, { stretch: 0.022 }], [15, { stretch: -0.016, lean: -1 }]],
  head: [[2, { y: -1.5, turn: 1 }], [4, { y: 0.5 }], [6, { y: -2.5, turn: 1.6 }], [7, { y: -1, turn: 1.2 }], [9, { y: -3.5, turn: 2, x: -2 }], [15, { y: 5, turn: -4, x: -2 }]],
  mouth: [[2, { tall: 0.08 }], [4, { tall: -0.05 }], [6, { tall: 0.1 }], [7, { tall: -0.05 }], [9, { tall: -0.13, wide: -0.04 }], [14, { tall: 1.2, wide: 0.14 }]],
  ...arms([[2, { shrug: 2.5 }], [4, { shrug: 1 }], [6, { shrug: 4.5 }], [9, { shrug: 6, arm: 4, elbow: 8 }], [16, { shrug: -2, arm: -3, elbow: -4 }]]),
} };

/** Her elbows stay low: apart, fast together, two frames shut; her head nods after it. */
// biome-ignore format: a row for each part
const clapping: Motion = { keys: {
  body: [[0, { stretch: 0.014 }], [5, { stretch: -0.012 }, 'hit'], [10, { stretch: 0.014 }]],
  head: [[0, { turn: 2, y: -1 }], [6, { turn: -2.5, y: 2.5 }], [10, { turn: 2, y: -1 }]],
  near: [[0, { arm: 16, elbow: -190, wrist: -16 }], [5, { arm: -14, elbow: -106, wrist: -46 }, 'hit'], [6, { arm: -13, elbow: -109, wrist: -46 }], [10, { arm: 16, elbow: -190, wrist: -16 }]],
  far: [[0, { arm: 40, elbow: -230, wrist: -10 }], [5, { arm: -10, elbow: -146, wrist: -16 }, 'hit'], [6, { arm: -9, elbow: -148, wrist: -16 }], [10, { arm: 40, elbow: -230, wrist: -10 }]],
} };

/** Both fists fly up and down, her face turned to the sky. */
// biome-ignore format: a row for each part
const crying: Motion = { keys: {
  body: [[4, { stretch: 0.016 }]],
  head: [[0, { turn: 2 }], [4, { turn: 5, y: -2 }], [8, { turn: 2 }]],
  mouth: [[0, { tall: 1.1, wide: 0.14 }], [4, { tall: 1.6, wide: 0.24 }], [8, { tall: 1.1, wide: 0.14 }]],
  near: [[0, { arm: 62, elbow: 46 }], [4, { arm: 70, elbow: 74 }], [8, { arm: 62, elbow: 46 }]],
  far: [[0, { arm: 58, elbow: 50 }], [4, { arm: 66, elbow: 78 }], [8, { arm: 58, elbow: 50 }]],
} };

/** Her forearm waves, her hand drags behind it. */
// biome-ignore format: a row for each part
const waving: Motion = { keys: {
  body: [[8, { lean: 0.6, stretch: 0.008 }]],
  head: [[9, { turn: 3, y: -1 }]],
  far: [[0, { arm: 62, elbow: 44, wrist: -24 }], [7, { arm: 66, elbow: 68, wrist: 10 }], [9, { arm: 66, elbow: 66, wrist: 28 }], [15, { arm: 62, elbow: 42, wrist: -10 }], [16, { arm: 62, elbow: 44, wrist: -24 }]],
  near: [[9, { arm: 2, elbow: 3 }]],
} };

/** Beside Matt she wears the second drawing of her hair, and her body by its second name. */
export const besideMatt = { wears: { hair: 'wynnaHairKneeling', body: 'wynnaBodyBesideMatt' } } as const satisfies Partial<TurnedAct>;

/** what she wears on the last screen */
export const sandals = { nearFoot: 1, farFoot: 0 } as const;
export const atTheEnd = { hair: 'wynnaHairKneeling', dress: 'wynnaDress', nearArm: 'wynnaArmKneeling', farArm: 'wynnaArmKneeling' } as const;

/** the same loop for her place in the garden and for the one beside Matt */
const both = (names: readonly [string, string], loop: Omit<TurnedAct, 'name'>): Art[] => [
  act({ name: names[0], ...loop }),
  act({ name: names[1], ...loop, ...besideMatt }),
];
const idle = { frames: 24, motion: waiting, smile: 0.952 };
const upwards = { ...idle, ...besideMatt, motion: lookingUp, eyes: 'up' } as const;

/** rising beside her head, where they don't hide her face */
export const heart = (x: number, y: number, scale: number, turn: number, more?: Standing): Layer => ({
  of: 'heartRises',
  x,
  y,
  scale,
  kx: turn,
  ky: 180 + turn,
  ...more,
});

/** beside Mom: her hand lies in Mom's, and the hearts rise high over the two */
const handInHand: Motion = { ...laughing, held: { far: [[0, { x: -100, y: 47 }]] } };
const overBoth = [heart(-30, -110, 1.35, -36), heart(34, -120, 1.1, -20), heart(76, -70, 1.2, -8)];

const loops: Art[] = [
  act({ name: 'wynnaTurnedNormalPark', ...idle, eyes: 'behind' }),
  act({ name: 'wynnaTurnedNormalBallGame', ...idle }),
  act({ name: 'wynnaTurnedLooksAtBall', ...idle, eyes: 'high' }),
  act({ name: 'wynnaTurnedNormalBesideMatt', ...idle, ...besideMatt, eyes: 'beside', stack: stack.over('farHand', 'body') }),
  act({ name: 'wynnaTurnedNormal', ...idle, stack: stack.jointed }),
  act({ name: 'wynnaTurnedLooksAtMom', ...upwards }),
  act({ name: 'wynnaTurnedExcited', ...upwards, pose: { mouth: mouth.open } }),
  act({ name: 'wynnaTurnedSad', ...upwards, frames: 19, motion: pitiful, pose: { mouth: mouth.unhappy } }),
  act({
    name: 'wynnaTurnedHappy',
    ...besideMatt,
    frames: 13,
    motion: handInHand,
    eyes: 'behind',
    pose: { mouth: mouth.laugh },
    instead: { farHand: 'farOpen' },
    // they come up behind her head
    stack: [...stack.standing, ...overBoth],
  }),

  ...both(['wynnaTurnedWatch', 'wynnaTurnedWatchBesideMatt'], { frames: 25, motion: watching, eyes: 'about', pose: { mouth: mouth.laugh } }),
  ...both(['wynnaTurnedTense', 'wynnaTurnedTenseBesideMatt'], { frames: 25, motion: whimpering, eyes: 'worried', pose: { mouth: mouth.unhappy } }),
  ...both(['wynnaTurnedSobbing', 'wynnaTurnedSobbingBesideMatt'], {
    frames: 20,
    motion: sobbing,
    eyes: 'sobbing',
    pose: { mouth: mouth.unhappy },
    smile: 1.037,
  }),
  ...both(['wynnaTurnedClap', 'wynnaTurnedClapBesideMatt'], {
    frames: 11,
    motion: clapping,
    pose: { mouth: mouth.open, farFore: 1 },
    stack: ['nearFlat', 'farFlat', 'nearFore', 'nearEye', 'farEye', 'hair', 'mouth', 'face', 'nearArm', 'farFore', 'body', 'farArm'],
  }),
  act({
    name: 'wynnaTurnedCries',
    frames: 9,
    motion: crying,
    eyes: 'crying',
    pose: { mouth: mouth.unhappy },
    instead: { nearHand: 'nearHold', farHand: 'farFist' },
    stack: stack.jointed,
  }),
  act({
    name: 'wynnaTurnedWaves',
    frames: 17,
    motion: waving,
    pose: { mouth: mouth.open, ...sandals },
    instead: { farHand: 'farWave' },
    wears: atTheEnd,
    stack: stack.jointed,
  }),
];
export const moods: Classes = loops;
export { clapping, laughing, sobbing, watching, whimpering };
