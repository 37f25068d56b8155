/** The carer with the lunch tray: both hands have it by its ends. */
import type { Classes } from '../../library/game.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { along, type Ride, riding } from '../motion/held.ts';
import { act, hands, mouths, upright } from './rig.ts';

/**
 * The tray is given the same ride as the two hands, with an offset of its own, so it keeps its
 * place between them while all three move. It is drawn turned over by ky 180.
 */
const tray = (ride: Ride): Limbed => ({
  of: 'laidTray',
  scale: 0.349,
  ky: 180,
  path: riding(ride, -30, 6),
});
/**
 * Both wrists have one value at frame 0 and at the last frame, so they stay bent round the ends of
 * the tray throughout. The caller's keys are spread last: a near or far row among them would
 * replace the wrist row here, not add to it.
 */
export const bearing = (ride: Ride, last: number, keys: Motion['keys']): Motion => ({
  held: { near: along(ride, 31, 19), far: along(ride, -58, 16) },
  keys: { near: [0, last].map(frame => [frame, { wrist: -41 }]), far: [0, last].map(frame => [frame, { wrist: 47 }]), ...keys },
});

/**
 * The ride starts and ends without an offset, so frame 25 joins on to frame 0 when the clip
 * repeats. In between, the tray rises by 2, as y grows downwards.
 */
const breath: Ride = [[0], [12, { y: -2 }], [25]];
// biome-ignore format: a row for each part
const serving = bearing(breath, 25, {
  body: [[12, { stretch: 0.007 }]],
  head: [[13, { turn: 1.2, y: -0.6 }], [18, { turn: 0.6 }]],
  hair: [[9, { turn: 0.4 }], [19, { turn: -0.5 }]],
});
/** It is heavy: it sinks on one side, then on the other. */
const tipping: Ride = [[0], [8, { y: 3, turn: -2.4 }], [13, { y: -1 }], [19, { y: 2.4, turn: 2 }], [25]];
// biome-ignore format: a row for each part
const labouring = bearing(tipping, 25, {
  body: [[8, { stretch: -0.006, lean: -0.8 }], [13, { stretch: 0.008 }], [19, { stretch: -0.004, lean: 0.6 }]],
  head: [[0, { turn: 2 }], [9, { turn: -1, y: 1.4 }], [14, { turn: 4, y: -1 }], [20, { turn: 5, y: 1 }], [25, { turn: 2 }]],
  hair: [[10, { turn: -0.8 }], [16, { turn: 0.8 }]],
});

/**
 * From the front to the back: her near hand lies over the tray and her far hand under it, while
 * the far forearm goes behind body and hair.
 */
export const withTray = (ride: Ride) =>
  [
    'nearFore',
    'nearHand',
    tray(ride),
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
/**
 * The ride comes in twice, once inside the motion for the hands and once here for the tray. Both
 * must be the same one, or the tray slides out of her hands. The 26 frames fit the last key, 25.
 */
const bring = (name: string, motion: Motion, ride: Ride, mouth: number, eyes: string) =>
  act({ name, frames: 26, motion, wears: { eyes }, pose: { nearHand: hands.near.grip, mouth }, stack: withTray(ride) });
export const trays: Classes = [
  bring('carerTrayNormal', serving, breath, mouths.calm, 'carerEyes'),
  bring('carerTrayTense', labouring, tipping, mouths.tense, 'carerEyesTense'),
];
