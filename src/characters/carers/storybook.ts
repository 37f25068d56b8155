/** Behind the low shelf she reads a storybook to herself, looks up at a knock, and waits with the book before her. */
import type { Classes } from '../../library/game.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { ends } from '../motion/scripts.ts';
import { behindShelf, hands, mouths, sitting } from './rig.ts';

/** where the book is, and how it leans */
type Hold = readonly [frame: number, x: number, y: number, turn: number];
const book = (holds: readonly Hold[]): Limbed => ({
  of: 'storybook',
  scale: 0.8,
  path: holds.map(([frame, x, y, turn]): Key<Course> => [frame, { x, y, turn }]),
});
/** Her hands hold its lower corners. */
const held = (holds: readonly Hold[]): Motion['held'] => {
  const at = (right: number, down: number) =>
    holds.map(([frame, x, y, turn]) => {
      const [c, s] = [Math.cos, Math.sin].map(f => f((turn * Math.PI) / 180));
      return spot(frame, x + c * right - s * down, y + s * right + c * down);
    });
  return { near: at(36, 20), far: at(-34, 20) };
};
/** Her fingers lie on the cover. */
const hand = { wrist: -30 };

/** She reads with the book up, and lets it sink as she looks away from it. */
const up: Hold = [0, -14, -8, 5];
const reads: readonly Hold[] = [up, [13, -14, -9.4, 4], [29, -14, -8, 5]];
const sinks: readonly Hold[] = [up, [8, -14, -4, 8], [14, -12, 15, -2], [18, -12, 13, 0]];
const waits: readonly Hold[] = [
  [0, -12, 13, 0],
  [12, -12, 12, 0],
  [23, -12, 13, 0],
];
/** knock, knock, on the shelf */
const taps: readonly Hold[] = [
  [0, -12, 13, 0],
  [4, -12, 6, -5],
  [7, -12, 13, 0],
  [10, -12, 7, -4],
  [13, -12, 13, 0],
  [23, -12, 13, 0],
];

/** Her face follows the lines: along, and quickly back. */
// biome-ignore format: a row for each part
const reading: Motion = { held: held(reads), keys: {
  body: [[13, { stretch: 0.01 }]],
  head: [[0, { turn: -9, y: 3, slide: 2.4, nod: 1 }], [22, { turn: -7, y: 2, slide: -3, nod: 1.4 }], [29, { turn: -9, y: 3, slide: 2.4, nod: 1 }]],
  hair: [[11, { turn: 0.5 }], [25, { turn: -0.6 }]],
  near: [[0, hand], [29, hand]],
} };
/** Deeper into the story, and up with a start: who is that? */
// biome-ignore format: a row for each part
const startled: Motion = { held: held(sinks), keys: {
  body: [[8, { stretch: -0.02, lean: 0.6 }], [13, { stretch: 0.034, lean: -1.6 }], [18, { stretch: 0.004, lean: -1.6 }]],
  head: [[0, { turn: -9, y: 3, slide: 2.4, nod: 1 }], [8, { turn: -13, y: 5, nod: 1.6 }], [14, { turn: 9, y: -3, slide: -2 }], [18, { turn: 4, slide: -2 }]],
  hair: [[9, { turn: 0.6 }], [13, { turn: -2 }], [17, { turn: 1 }], [18, { turn: 0.6 }]],
  near: [[0, hand], [18, hand]],
} };
// biome-ignore format: a row for each part
const waiting: Motion = { held: held(waits), keys: {
  body: [[0, { stretch: 0.004, lean: -1.6 }], [12, { stretch: 0.014, lean: -2 }], [23, { stretch: 0.004, lean: -1.6 }]],
  head: [[0, { turn: 4, slide: -2 }], [14, { turn: 5.4, y: -0.6, slide: -2 }], [23, { turn: 4, slide: -2 }]],
  hair: [[0, { turn: 0.6 }], [10, { turn: -0.4 }], [23, { turn: 0.6 }]],
  near: [[0, hand], [23, hand]],
} };
// biome-ignore format: a row for each part
const drumming: Motion = { held: held(taps), keys: {
  body: [[0, { lean: -1.6 }], [4, { stretch: 0.01, lean: -1.2 }], [10, { stretch: 0.012, lean: -1.2 }], [16, { stretch: -0.006, lean: -1.8 }], [23, { lean: -1.6 }]],
  head: [[0, { turn: 4, slide: -2 }], [8, { turn: 2, y: 1, slide: -2 }], [16, { turn: 8, y: -1, slide: 0.6 }], [23, { turn: 4, slide: -2 }]],
  hair: [[6, { turn: 0.6 }], [14, { turn: -0.7 }]],
  mouth: [[10, { wide: -0.08 }], [17, { wide: 0.06, tall: 0.1 }]],
  near: [[0, hand], [23, hand]],
} };

const stack = (holds: readonly Hold[], ...eyes: Limbed[]) =>
  [sitting.nose, 'mouth', 'eyes', ...eyes, 'nearHand', book(holds), 'nearFore', 'nearArm', 'face', 'body', 'hair', 'farFore', 'farArm', 'hips'] as const;

/** From the book to the door, under a blink. */
const upAgain = sitting.glance('carerEyesAside', 8);
const sits = { nearHand: hands.near.grip } as const;

export const storybook: Classes = [
  behindShelf({ name: 'carerReads', frames: 30, motion: reading, pose: sits, wears: { eyes: 'carerEyesDown' }, stack: stack(reads) }),
  behindShelf({
    name: 'carerLooksUpFromBook',
    frames: 19,
    motion: startled,
    pose: sits,
    wears: { eyes: 'carerEyesDown' },
    keys: { eyes: upAgain.own },
    stack: stack(sinks, upAgain.other),
    scripts: { 18: ends() },
  }),
  behindShelf({ name: 'carerBookNormal', frames: 24, motion: waiting, pose: sits, wears: { eyes: 'carerEyesAside' }, stack: stack(waits) }),
  behindShelf({
    name: 'carerBookTense',
    frames: 24,
    motion: drumming,
    pose: { ...sits, mouth: mouths.tense },
    wears: { eyes: 'carerEyesTense' },
    stack: stack(taps),
  }),
];
