/** The octopus is hers in the end: she hugs it, thanks, cradles it, and shows it to Mom. */

import type { Classes } from '../../../library/game.ts';
import { mirrored } from '../../../library/shared/hint.ts';
import { piece } from '../../../library/stills.ts';
import { type Limbed, type Motion, spot } from '../../motion/act.ts';
import { along, type Ride, riding } from '../../motion/held.ts';
import { during, ends, except, heard, repeats } from '../../motion/scripts.ts';
import { mouth, type TurnedAct, type Worn } from '../turned/rig.ts';
import { hearts, laugh } from './moods.ts';
import { kneel, kneeling, overhead, telling } from './rig.ts';

/** The octopus lies before her belly, both her hands on it: where it goes, they go. */
const embracing = (ride: Ride) => {
  const octopus: Limbed = {
    of: 'wynnaOctopus',
    scale: 1.24,
    ...mirrored,
    path: riding(ride, -20, 100),
  };
  return {
    held: { near: along(ride, 34, 106), far: along(ride, -56, 112) },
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
/** both hands round it, until the given frame */
// biome-ignore format: a row for each hand
const round = (last: number): Motion['keys'] => ({
  near: [[0, { wrist: -80 }], [last, { wrist: -80 }]],
  far: [[0, { wrist: -96 }], [last, { wrist: -96 }]],
});

/** rocks it like a baby, her cheek bent to it */
// biome-ignore format: a row for each part
const cradling: Motion['keys'] = {
  ...round(23),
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

/** "For me?" It lands in her arms; she buries her cheek in it, looks up, and thanks. */
// biome-ignore format: a row for each part
const thanking: Motion['keys'] = {
  ...round(60),
  body: [[3, { stretch: -0.03, drop: 3 }], [8, { stretch: 0.02, lean: 0.8 }], [14, { stretch: -0.012, lean: -1 }], [21, { stretch: 0.03, lean: 0.6 }], [28, { lean: -0.8 }], [36, { stretch: 0.02, lean: 0.8 }], [44, { lean: -0.6 }], [51, { stretch: 0.012 }], [60]],
  head: [[3, { turn: -3, y: 4 }], [7, { turn: 2, y: -1 }], [14, { turn: -11, x: -3, y: 7, nod: 3 }], [22, { turn: 6, y: -2 }], [28, { turn: 1, y: 2, slide: -2 }], [35, { turn: 7, y: -1, slide: -2 }], [43, { turn: 2, y: 2, slide: -2 }], [51, { turn: 5 }], [60, { turn: -4, nod: 2 }]],
  hair: [[6, { turn: 1.6 }], [18, { turn: 1.6 }], [25, { turn: -1.6 }], [32, { turn: 0.6 }], [51], [60]],
};
// biome-ignore format: it is squeezed, and swings with her
const { held: heldThanking, ...hug } = embracing([[0, { y: -6, wide: -0.04, tall: 0.06 }], [3, { y: 5, wide: 0.12, tall: -0.14 }], [7, { y: -3, wide: -0.04, tall: 0.05 }], [14, { y: -8, turn: 6, wide: 0.08, tall: -0.04 }], [22, { x: 2, turn: -6 }], [28, { x: -3, y: 1, turn: 6 }], [36, { x: 3, y: -3, turn: -7 }], [44, { x: -2, turn: 5 }], [51, { turn: -4 }], [60, { turn: -8 }]]);

/** her head laid back and turned as far as it goes: Mom stands behind them all */
const toMom = { turn: 10, slide: -6, nod: -5 };
/** Mom! Her hand reaches up for her, and she can't sit still; what is said again ends as it began. */
// biome-ignore format: a row for each part
const rejoicing: Motion['keys'] = {
  ...round(58),
  body: [[0, { lean: -0.8 }], [6, { stretch: -0.03, drop: 2 }], [12, { stretch: 0.045, lean: -1 }], [18, { stretch: 0.02, lean: -0.6 }], [25, { stretch: -0.008 }], [32, { stretch: 0.03, lean: 0.8 }], [40, { stretch: -0.004 }], [49, { stretch: 0.02, lean: -0.6 }], [58]],
  head: [[0, { turn: -4, nod: 2 }], [6, { turn: -6, y: 5 }], [13, { ...toMom, turn: 14, y: -3 }], [18, toMom], [26, { ...toMom, turn: 6, y: 2 }], [33, { ...toMom, turn: 12, y: -2 }], [41, { ...toMom, turn: 7, y: 2 }], [49, toMom], [58]],
  hair: [[9, { turn: 1.6 }], [16, { turn: -1.6 }], [22], [49], [58]],
  far: [[0, { wrist: -96 }], [5, { wrist: -100 }], [11, { wrist: -180 }], [14, { wrist: -226 }], [18, { wrist: -206 }], [25, { wrist: -226 }], [32, { wrist: -196 }], [40, { wrist: -224 }], [49, { wrist: -206 }], [54, { wrist: -150 }], [58, { wrist: -96 }]],
};
// biome-ignore format: under one arm
const { held: heldUnderArm, ...underArm } = embracing([[0, { turn: -8 }], [6, { y: 3, turn: -2 }], [13, { x: 4, y: -6, turn: 6 }], [18, { x: 3, y: -3, turn: 2 }], [26, { x: 2, turn: -4 }], [33, { x: 5, y: -6, turn: 8 }], [41, { x: 2, turn: -3 }], [49, { x: 3, y: -3, turn: 2 }], [58]]);
// biome-ignore format: from the octopus up to Mom, and back to it
const upToMom = [spot(0, -44, 101), spot(5, -48, 104), spot(11, -98, 56), spot(14, -108, 18), spot(18, -106, 26), spot(25, -100, 44), spot(32, -110, 18), spot(40, -102, 42), spot(49, -106, 26), spot(54, -78, 76), spot(58, -44, 101)];
const often = repeats('talkCount', 4, 18, 49, g => g.stopSound(g.talkSND));

export const octopus: Classes = [
  ...piece('wynnaOctopus', '_octopus', -60, -59.4, 0.292),
  telling({
    name: 'wynnaThanksForOctopus',
    frames: 61,
    motion: { keys: thanking, held: heldThanking },
    eyes: 'high',
    ...hug,
    pose: { mouth: { 2: mouth.open, 51: mouth.open } },
    bubble: { start: 15, ...overhead },
    speaks: [21, 51],
    scripts: { ...heard('thanksSND', 'ThanksSound', 21), 60: ends('thanksSND') },
  }),
  kneel({ name: 'wynnaOctopusNormal', frames: 24, motion: { keys: cradling, held: heldStill }, smile: 0.952, ...cradle }),
  telling({
    name: 'wynnaSaysSheEnjoyedIt',
    frames: 59,
    motion: { keys: rejoicing, held: { ...heldUnderArm, far: upToMom } },
    eyes: 'high',
    ...underArm,
    stack: [...underArm.stack.flatMap((part): typeof underArm.stack => (part === 'farFore' ? ['farForeOver'] : [part])), 'farOpen', 'farFore'],
    keys: { farHand: except(8, 55), farForeOver: except(8, 55), farOpen: during(8, 55), farFore: during(8, 55) },
    bubble: { start: 8, x: 112, y: -232, ky: 0, size: 1.3 },
    speaks: [17, 50],
    labels: often.labels,
    scripts: { ...often.scripts, ...heard('talkSND', 'TalkSound_Playden', 17, undefined, true), 58: ends() },
  }),
  kneel({ name: 'wynnaOctopusHappy', ...laugh, motion: { keys: { ...laugh.motion.keys, ...round(12) }, held: heldLaughing }, ...squeeze, first: hearts }),
];
