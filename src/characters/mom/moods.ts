/** Mom standing: she waits, looks at somebody, laughs, grows impatient; with her bag or without. */
import type { Art, Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Motion } from '../motion/act.ts';
import { act, looks, mouths, onHip, stacks } from './rig.ts';

// biome-ignore format: a row for each part
const waiting: Motion = { held: onHip, keys: {
  body: [[9, { stretch: 0.006 }], [12, { stretch: 0.006, lean: 0.2 }]],
  head: [[11, { turn: -0.7, y: -0.8 }], [14, { turn: -1.2, y: -0.6 }]],
  hair: [[7, { turn: 0.4 }], [17, { turn: -0.5 }]],
  far: [[11, { shrug: 0.8, arm: 1 }], [14, { shrug: 0.8, arm: 2, elbow: 4, wrist: 5 }]],
} };
/** the same, her head turned to somebody */
function watching(look: { turn: number; slide: number; nod?: number }): Motion {
  const { turn } = look;
  const head = [
    [0, look],
    [11, { ...look, turn: turn - 0.7, y: -0.8 }],
    [14, { ...look, turn: turn - 1.2, y: -0.6 }],
    [23, look],
  ] as const;
  return { ...waiting, keys: { ...waiting.keys, head } };
}
/** ha, and ha */
// biome-ignore format: a row for each part
const laughing: Motion = { held: onHip, keys: {
  body: [[3, { stretch: -0.013 }], [8, { stretch: 0.015, lean: -0.4 }], [10, { stretch: -0.005 }], [13, { stretch: 0.008 }]],
  head: [[3, { turn: 1, y: 1.6 }], [8, { turn: -3.7, y: -1.6 }], [10, { turn: -3, y: 1 }], [13, { turn: -2.5, y: -1 }]],
  hair: [[5, { turn: 1 }], [10, { turn: -1.2 }]],
  mouth: [[3, { tall: -0.12 }], [8, { wide: 0.05, tall: 0.1 }], [10, { tall: -0.08 }], [13, { tall: 0.05 }]],
  far: [[4, { shrug: -0.8, arm: -1, elbow: -2 }], [8, { shrug: 2.4, arm: 1, elbow: -4, wrist: 12 }], [11, { shrug: 0.8, arm: -1, elbow: -3 }], [14, { shrug: 2, elbow: -4, wrist: 8 }]],
} };
/** A sigh: shoulders up, head aside, and down again. */
// biome-ignore format: a row for each part
const sighing = (frames: number): Motion => {
  const at = (part: number) => Math.round(part * (frames - 1));
  return { held: onHip, keys: {
    body: [[at(0.4), { stretch: 0.01 }], [at(0.5), { stretch: 0.01, lean: 0.3 }], [at(0.8), { stretch: -0.004 }]],
    head: [[at(0.2), { turn: 1, y: 1 }], [at(0.5), { turn: -2, y: -1.6 }], [at(0.6), { turn: -1.6, y: -1.6 }], [at(0.84), { turn: 1.6, y: 1.6 }]],
    hair: [[at(0.3), { turn: 0.6 }], [at(0.75), { turn: -0.7 }]],
    mouth: [[at(0.5), { wide: -0.08 }], [at(0.75), { wide: 0.06, tall: 0.1 }]],
    far: [[at(0.45), { shrug: 3, arm: 2, elbow: 4 }], [at(0.55), { shrug: 3, arm: 3, elbow: 8, wrist: 6 }], [at(0.84), { shrug: -0.6, wrist: -3 }]],
  } };
};

type Play = Partial<Parameters<typeof act>[0]>;
const wait = (name: string, eyes: string, more: Play = {}) => act({ name, frames: 24, motion: waiting, eyes, ...more });
// her blinking eyes stay at the frame on which they are shut
const laugh = (name: string, more: Play = {}) => act({ name, frames: 17, motion: laughing, pose: { mouth: mouths.laugh, eyes: 6 }, ...more });
const tense = (name: string, frames: number, more: Play = {}) =>
  act({ name, frames, motion: sighing(frames), pose: { mouth: mouths.tense }, eyes: 'mom_eye_01sad', ...more });
/** as she is carried at the pointer: her eyes go on blinking */
const still = (name: string, of: string, x: number, y: number): Art => ({ name, layers: [{ of, mode: 'single', x, y }] });

const atChild = { motion: watching(looks.down) };
const withBag = { stack: stacks.bag };
const bagBehind = { stack: stacks.bagBehind };
export const moods: Classes = [
  wait('GO', 'mom_eye_01'),
  wait('GOcopy', 'mom_eye_01', withBag),
  wait('GOcopy5', 'mom_eye_01', bagBehind),
  still('GOcopy4', 'GO', -1.7, 1),
  still('GOcopy3', 'GOcopy', 1.9, -4),
  ...also('GOcopy3', 'step5mommocopy'),

  wait('momlookwynna', 'mom_eye_01copy', atChild),
  ...also('momlookwynna', 'momlookdown'),
  wait('momlookwyn', 'mom_eye_01copy', { ...atChild, ...withBag }),
  wait('momlookwyncopy', 'mom_eye_01copy', { ...atChild, ...bagBehind }),
  wait('momlookatcatretaleret', 'mom_eye_01c', { motion: watching(looks.across) }),

  laugh('laugh'),
  laugh('laughcopy2', withBag),
  laugh('laughcopy', bagBehind),

  tense('momtense', 24),
  tense('tense', 17, withBag),
  tense('tensecopy', 17, bagBehind),
];
