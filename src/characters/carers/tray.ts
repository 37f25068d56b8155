/** The carer with the lunch tray: both hands have it by its ends. */
import type { Classes } from '../../library/game.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { act, hands, mouths, upright } from './rig.ts';

export type Carried = readonly Key<Partial<Course>>[];
const tray = (course: Carried): Limbed => ({
  of: 'hghgyycopy2',
  scale: 0.349,
  ky: 180,
  path: course.map(([frame, by, hit]) => [frame, { ...by, x: -30 + (by?.x ?? 0), y: 6 + (by?.y ?? 0) }, hit]),
});
const along = (course: Carried, x: number, y: number) => course.map(([frame, by, hit]) => spot(frame, x + (by?.x ?? 0), y + (by?.y ?? 0), hit));
export const bearing = (course: Carried, last: number, keys: Motion['keys']): Motion => ({
  held: { near: along(course, 31, 19), far: along(course, -58, 16) },
  keys: { near: [0, last].map(frame => [frame, { wrist: -41 }]), far: [0, last].map(frame => [frame, { wrist: 47 }]), ...keys },
});

const breath: Carried = [[0], [12, { y: -2 }], [25]];
// biome-ignore format: a row for each part
const serving = bearing(breath, 25, {
  body: [[12, { stretch: 0.007 }]],
  head: [[13, { turn: 1.2, y: -0.6 }], [18, { turn: 0.6 }]],
  hair: [[9, { turn: 0.4 }], [19, { turn: -0.5 }]],
});
/** It is heavy: it sinks on one side, then on the other. */
const tipping: Carried = [[0], [8, { y: 3, turn: -2.4 }], [13, { y: -1 }], [19, { y: 2.4, turn: 2 }], [25]];
// biome-ignore format: a row for each part
const labouring = bearing(tipping, 25, {
  body: [[8, { stretch: -0.006, lean: -0.8 }], [13, { stretch: 0.008 }], [19, { stretch: -0.004, lean: 0.6 }]],
  head: [[0, { turn: 2 }], [9, { turn: -1, y: 1.4 }], [14, { turn: 4, y: -1 }], [20, { turn: 5, y: 1 }], [25, { turn: 2 }]],
  hair: [[10, { turn: -0.8 }], [16, { turn: 0.8 }]],
});

export const withTray = (course: Carried) =>
  [
    'nearFore',
    'nearHand',
    tray(course),
    'farHand',
    upright.nose,
    'mouth',
    'eyes',
    'nearArm',
    'face',
    'body',
    'hair',
    'farFore',
    'farArm',
    upright.shadow,
  ] as const;
const bring = (name: string, motion: Motion, course: Carried, more: { eyes?: string; mouth?: number } = {}) =>
  act({
    name,
    frames: 26,
    motion,
    wears: more.eyes ? { eyes: more.eyes } : {},
    pose: { nearHand: hands.near.grip, mouth: more.mouth ?? mouths.calm },
    stack: withTray(course),
  });
export const trays: Classes = [
  bring('caretakertry', serving, breath),
  bring('caretakertrytense', labouring, tipping, { eyes: 'doc_01_eyetense', mouth: mouths.tense }),
];
