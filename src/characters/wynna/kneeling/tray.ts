/** The toy that is missing: she thinks, a finger at her cheek, and knows it. And the octopus, which is hers in the end. */

import type { Art } from '../../../library/game.ts';
import { mirrored } from '../../../library/shared/hint.ts';
import type { SoundId } from '../../../library/sounds.ts';
import type { Course, Key, Limbed, Motion, Spot } from '../../motion/act.ts';
import { ends, except } from '../../motion/scripts.ts';
import { hearts } from '../turned/moods.ts';
import { figure, type TurnedAct, type Worn } from '../turned/rig.ts';
import { saying } from '../turned/talks.ts';
import { laugh } from './moods.ts';
import { kneel, kneeling } from './rig.ts';

/** Hmm. Her finger taps her cheek twice, her head rocks from one thought to the next, her mouth is drawn to the side. */
// biome-ignore format: a row for each part
const pondering: Motion = {
  keys: {
    body: [[0, { lean: -0.6 }], [11, { stretch: 0.014, lean: 0.6 }], [23, { lean: -0.6 }]],
    head: [[0, { turn: -7, x: -5, slide: -3, nod: -2 }], [12, { turn: -3, x: -2, slide: 0, nod: -3 }], [23, { turn: -7, x: -5, slide: -3, nod: -2 }]],
    hair: [[7, { turn: -0.6 }], [18, { turn: 0.6 }]],
    mouth: [[0, { wide: -0.3 }], [11, { wide: -0.36, tall: 0.1 }], [23, { wide: -0.3 }]],
    far: [[0, { wrist: 4 }], [3, { wrist: -12 }], [6, { wrist: 5 }, 'hit'], [9, { wrist: -10 }], [12, { wrist: 5 }, 'hit'], [23, { wrist: 4 }]],
    near: [[13, { arm: 2, elbow: -4, wrist: 5 }]],
  },
  held: { far: [[0, { x: -44, y: 36 }], [12, { x: -40, y: 35 }], [23, { x: -44, y: 36 }]] },
};
const [wristX, wristY] = figure.far.joints[2];
const atHerCheek: Limbed = { part: 'farHand', of: 'bpaw_1', mode: 'single', start: 13, x: wristX, y: wristY, scale: 1.4, turn: -154, rx: -8, ry: -9 };
const think = kneel({
  name: 'bodyBaby34think',
  frames: 24,
  motion: pondering,
  eyes: 'high',
  smile: 0.952,
  first: [atHerCheek],
  stack: kneeling.filter(part => part !== 'farHand'),
  scripts: {
    0: g => void g.thinkCount++,
    23: (g, self) => {
      if (g.thinkCount < 4) return self.playFrom(0);
      g.thinkCount = 0;
      if (g.currentLevel !== 3) return;
      self.stop();
      g.done(self);
    },
  },
});

/** I know! Her hand shoots up, the toy springs up in her bubble, and she nods as she names it. */
// biome-ignore format: a row for each part
const knowing: Motion = { keys: {
  body: [[6, { stretch: -0.035, drop: 4, lean: -1 }], [13, { stretch: 0.055, lean: 0.8 }], [17, { stretch: 0.016 }], [25, { stretch: -0.012 }], [30, { stretch: 0.02, lean: -0.8 }], [38, { stretch: -0.006 }], [43, { stretch: 0.016 }], [49, { stretch: 0.008 }], [57]],
  head: [[7, { turn: -6, y: 4, x: -3 }], [14, { turn: 7, y: -3 }], [19, { turn: 3 }], [25, { turn: -3, y: 2.5, slide: -2 }], [31, { turn: 4, y: -1, slide: -2 }], [38, { turn: -1, y: 2, slide: -2 }], [44, { turn: 3.5, y: -1 }], [49, { turn: 3 }], [57]],
  hair: [[11, { turn: 1.6 }], [17, { turn: -1.6 }], [22, { turn: 0.5 }], [49], [57]],
  far: [[0, { arm: 22, elbow: 60 }], [6, { arm: 14, elbow: 26, wrist: -16 }], [10, { arm: 78, elbow: -6, wrist: -20 }], [13, { arm: 112, elbow: 4, wrist: 22 }], [17, { arm: 102, elbow: 10, wrist: -6 }], [24, { arm: 62, elbow: 62, wrist: 14 }], [31, { arm: 46, elbow: 54, wrist: -6 }], [37, { arm: 58, elbow: 72, wrist: 14 }], [44, { arm: 48, elbow: 58, wrist: -2 }], [49, { arm: 50, elbow: 60 }], [57]],
  near: [[8, { arm: -6, elbow: -106, wrist: 20 }], [16, { arm: 22, elbow: 22, wrist: 12 }], [20, { arm: 16, elbow: 14 }], [32, { arm: 20, elbow: 22, wrist: 8 }], [49, { arm: 16, elbow: 16 }], [57]],
} };
const answering = { 0: { mode: 'synched' }, 17: { mode: 'single' } } as const;
const answer = (name: string) =>
  kneel({
    name,
    frames: 58,
    motion: knowing,
    eyes: 'high',
    instead: { farHand: 'farOpen' },
    keys: {
      eye1: answering,
      eye2: answering,
      mouth: except(17, 49),
      speech: { 0: { on: false }, 17: { on: true, start: 0 }, 49: { on: false } },
    },
    first: [{ ...saying('textboxwynna', 0, 49, { x: -41.9, y: -174.1, ...mirrored }, 12), name: 'thint', mode: 'own' }, 'eye1', 'eye2', 'hair', 'speech'],
    scripts: {
      12: (g, self) => self.child('thint').stopAt(g.selectedToy),
      17: g => void g.playSound(`h${g.selectedToy}` as SoundId),
      57: ends(),
    },
  });

/** The octopus lies before her belly, both her hands on it: where it goes, they go. */
const embracing = (toy: readonly Key<Course>[]) => {
  const hold = (x: number, y: number): Key<Spot>[] => toy.map(([frame, off = {}, hit]) => [frame, { x: x + (off.x ?? 0), y: y + (off.y ?? 0) }, hit]);
  const octopus: Limbed = {
    of: 'toy1copy5',
    scale: 0.857,
    ...mirrored,
    path: toy.map(([frame, off = {}, hit]) => [frame, { ...off, x: -20 + (off.x ?? 0), y: 92 + (off.y ?? 0) }, hit]),
  };
  return {
    held: { near: hold(26, 97), far: hold(-44, 101) },
    stack: [
      'nearHand',
      'farHand',
      octopus,
      'nearFore',
      'nearArm',
      'farFore',
      ...kneeling.filter(part => !['nearHand', 'farHand', 'nearFore', 'nearArm', 'farFore'].includes(part)),
    ] as (Worn | Limbed)[],
    instead: { nearHand: 'nearHold' },
  } satisfies Partial<TurnedAct> & { held: Motion['held'] };
};
// biome-ignore format: a row for each part
const hands: Motion['keys'] = { near: [[0, { wrist: -80 }], [23, { wrist: -80 }]], far: [[0, { wrist: -96 }], [23, { wrist: -96 }]] };

/** rocks it like a baby, her cheek bent to it */
// biome-ignore format: a row for each part
const cradling: Motion['keys'] = {
  ...hands,
  body: [[0, { lean: -0.8 }], [11, { stretch: 0.016, lean: 1 }], [23, { lean: -0.8 }]],
  head: [[0, { turn: -6, nod: 3 }], [12, { turn: -2, y: -1, nod: 2 }], [23, { turn: -6, nod: 3 }]],
  hair: [[7, { turn: -0.6 }], [18, { turn: 0.6 }]],
};
const { held: heldStill, ...cradle } = embracing([
  [0, { turn: -8 }],
  [11, { x: 3, y: -3, turn: 5, wide: 0.02, tall: -0.02 }],
  [23, { turn: -8 }],
]);
// biome-ignore format: it bounces with her
const { held: heldLaughing, ...squeeze } = embracing([[0], [3, { y: 4, wide: 0.08, tall: -0.1 }], [7, { y: -10, turn: 7, wide: -0.04, tall: 0.05 }], [9, { y: 1, wide: 0.04, tall: -0.05 }], [11, { y: -4 }], [12]]);

export const trayActs: Art[] = [
  think,
  answer('bodyBaby34octopus'),
  answer('bodyBaby34rattle'),
  kneel({ name: 'bodyBaby34normalLcopy6', frames: 24, motion: { keys: cradling, held: heldStill }, smile: 0.952, ...cradle }),
  kneel({ name: 'bodyBaby34happystep5', ...laugh, motion: { keys: { ...laugh.motion.keys, ...hands }, held: heldLaughing }, ...squeeze, first: hearts }),
];
