/** Behind the low shelf she reads a storybook to herself, looks up at a knock, and waits with the book before her. */
import type { Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { ends } from '../motion/scripts.ts';
import { behindShelf, hands, mouths, sitting } from './rig.ts';

/** where the book is, and how it leans */
type Hold = readonly [frame: number, x: number, y: number, turn: number];
const book = (holds: readonly Hold[]): Limbed => ({
  of: 'PRISTORYBOOK',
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
const hand = { wrist: -30 };

const low: Hold = [0, -14, 4, 4];
const reads: readonly Hold[] = [low, [14, -14, 3, 3.4], [29, -14, 4, 4]];
const rests: readonly Hold[] = [
  [0, -12, 16, 0],
  [12, -12, 15.4, 0],
  [23, -12, 16, 0],
];
const rises: readonly Hold[] = [low, [8, -14, 8, 6], [18, -12, 16, 0]];

/** Her eyes run along the lines. */
// biome-ignore format: a row for each part
const reading: Motion = { held: held(reads), keys: {
  body: [[14, { stretch: 0.008 }]],
  head: [[0, { turn: -9, y: 3, slide: 1 }], [14, { turn: -7.6, y: 2, slide: -1.6 }], [29, { turn: -9, y: 3, slide: 1 }]],
  near: [[0, hand]],
} };
// biome-ignore format: a row for each part
const lookingUp: Motion = { held: held(rises), keys: {
  head: [[0, { turn: -9, y: 3, slide: 1 }], [8, { turn: -12, y: 4 }], [15, { turn: 7, y: -1 }], [18, { turn: 6 }]],
  near: [[0, hand], [18, hand]],
} };
// biome-ignore format: a row for each part
const waiting: Motion = { held: held(rests), keys: {
  head: [[0, { turn: 6 }], [12, { turn: 6.6, y: -0.5 }], [23, { turn: 6 }]],
  near: [[0, hand], [23, hand]],
} };

const stack = (holds: readonly Hold[]) =>
  [sitting.nose, 'mouth', 'eyes', 'nearHand', book(holds), 'nearFore', 'nearArm', 'face', 'body', 'hair', 'farFore', 'farArm', 'hips'] as const;
const pose = { nearHand: hands.near.grip } as const;

export const storybook: Classes = [
  behindShelf({ name: 'teachernormalcopy3', frames: 30, motion: reading, pose, wears: { eyes: 'doc_01_eyed' }, stack: stack(reads) }),
  behindShelf({
    name: 'teacherlookdoor',
    frames: 19,
    motion: lookingUp,
    pose,
    wears: { eyes: 'doc_01_eyedcopy' },
    stack: stack(rises),
    scripts: { 18: ends() },
  }),
  behindShelf({ name: 'teachernormalbook', frames: 24, motion: waiting, pose, wears: { eyes: 'doc_01_eyedcopy' }, stack: stack(rests) }),
  behindShelf({
    name: 'teachertensebook',
    frames: 24,
    motion: waiting,
    pose: { ...pose, mouth: mouths.tense },
    wears: { eyes: 'doc_01_eyetense' },
    stack: stack(rests),
  }),
  // while the room opens
  ...also('teachernormalcopy3', 'teachernormalcopy'),
  ...also('teacherlookdoor', 'teacherlookdoorcopy'),
  ...also('teachernormalbook', 'teachernormalbookcopy'),
  ...also('teachertensebook', 'teachertensebookcopy'),
];
