/** Matt at table, in his bib: he waits for his lunch, has had it, and drinks his milk. */
import type { Classes } from '../../library/game.ts';
import type { Standing } from '../../stage/index.ts';
import { type Limbed, type Motion, spot } from '../motion/act.ts';
import { rounds } from '../motion/scripts.ts';
import { mash } from './fed.ts';
import { cut } from './parts.ts';
import { seated as places } from './places.ts';
import { clapping } from './playing.ts';
import { poses as shown } from './rig.ts';
import { laughing } from './seated.ts';
import { bendingAct, first, poses, stacks } from './seated-rig.ts';

const { bib, shirt, whole } = places.parts;
/** what lies on his body where that is one picture */
const onBody = ({ x, y, ...rest }: Standing & { x: number; y: number }): Standing => ({ ...rest, x: x - whole.x, y: y - whole.y });
const clothes: Classes = [
  { name: 'mattBodyInBib', layers: [{ of: 'mattBib', ...onBody(bib) }, { of: 'mattShirtUnderBib', ...onBody(shirt) }, cut('_mattSeatedBodyInBib')] },
  { name: 'mattShirtAndBib', layers: [{ of: 'mattBib', x: 2.9, y: -8.9, sx: 0.936, sy: 0.946 }, { of: 'mattShirtUnderBib' }] },
];

/** Is it coming? He tips his head to one side and the other, and his lips are there already. */
// biome-ignore format: a row for each part
const longing: Motion = { keys: {
  body: [[6, { stretch: 0.008, lean: -0.6 }], [11, { stretch: 0.014 }], [17, { stretch: 0.004, lean: 0.6 }]],
  head: [[5, { turn: -2.4 }], [11, { turn: 2, y: -2 }], [16, { turn: 4, y: -1 }]],
  mouth: [[10], [13, { wide: -0.2, tall: 0.1 }], [15, { wide: 0.08 }], [17, { wide: -0.16, tall: 0.08 }], [20]],
  near: [[8, { shrug: 2 }], [13, { shrug: 1 }]],
  far: [[11], [16, { shrug: 2 }]],
} };
/** That was good! He smacks, full and proud. */
// biome-ignore format: a row for each part
const smacking: Motion = { keys: {
  body: [[4, { stretch: -0.006 }], [11, { stretch: 0.016 }], [18, { stretch: 0.004 }]],
  head: [[3, { turn: -1.4, y: 1 }], [6, { turn: 0.4 }], [11, { turn: 2, y: -2 }], [17, { turn: -2.6, y: 1 }]],
  mouth: [[2, { wide: 0.2, tall: -0.4 }], [4, { wide: -0.16 }], [6, { wide: 0.2, tall: -0.4 }], [8, { wide: -0.16 }], [11, { wide: 0.1 }], [18, { wide: 0.12 }]],
  near: [[9, { shrug: 2 }], [15]],
  far: [[12, { shrug: 2 }], [18]],
} };

// ---------- milk: gulp, a breath, and his toes curl
// biome-ignore format: a row for each part
const drinking: Motion = {
  keys: {
    body: [[4, { stretch: -0.008 }], [11, { stretch: 0.022 }], [14, { stretch: 0.018 }], [18, { stretch: -0.008 }]],
    head: [[4, { turn: -1, y: 1 }], [11, { turn: 2, y: -5 }], [14, { turn: 2.4, y: -4 }], [18, { turn: 0.6, y: 2 }]],
    mouth: [[4, { wide: 0.1 }], [11, { wide: -0.06, tall: -0.3 }], [14, { wide: 0.06 }], [16, { wide: -0.04, tall: -0.2 }]],
    near: [[0, { wrist: -34 }], [11, { wrist: -28 }], [22, { wrist: -34 }]],
    far: [[0, { wrist: -34 }], [12, { wrist: -28 }], [22, { wrist: -34 }]],
    nearLeg: [[8], [12, { wrist: 9 }], [16, { wrist: -3 }], [20]],
    farLeg: [[10], [14, { wrist: 9 }], [18, { wrist: -3 }], [22]],
  },
  held: {
    near: [spot(0, -52, 60), spot(4, -52, 61), spot(11, -52, 52), spot(14, -52, 53), spot(22, -52, 60)],
    far: [spot(0, 38, 60), spot(4, 38, 61), spot(11, 38, 52), spot(14, 38, 53), spot(22, 38, 60)],
  },
};
const bottle: Limbed = { of: 'mattBottle', x: -6, y: 51, scale: 0.35, path: [[0], [4, { y: 1 }], [11, { y: -8 }], [14, { y: -7 }], [22]] };

// ---------- never seen at table: in tears he kicks
// biome-ignore format: a row for each part
const kicking: Motion = { keys: {
  body: [[7, { stretch: 0.02 }]],
  head: [[7, { turn: -5.7, y: -4 }]],
  near: [[7, { wrist: -69, elbow: -22 }]],
  far: [[7, { wrist: -70, elbow: -23 }]],
  nearLeg: [[7, { elbow: 14, wrist: 10 }]],
  farLeg: [[7, { elbow: -8.4 }]],
} };
const crying = { frames: 15, motion: kicking, wears: { eyes: 'mattSeatedEyesCrying' }, pose: { mouth: 1 } };

const inBib = (clip: Parameters<typeof bendingAct>[0]) => bendingAct({ stack: stacks.bib, ...clip, wears: { body: 'mattShirtUnderBib', ...clip.wears } });
const { laugh, oh } = shown.mouth;
export const inBibs: Classes = [
  ...clothes,
  inBib({ name: 'mattBibNormal', frames: 23, motion: longing }),
  inBib({ name: 'mattBibSmeared', frames: 23, motion: smacking, stack: first([mash], stacks.bib) }),
  inBib({ name: 'mattBibLaugh', frames: 15, motion: laughing, pose: { mouth: laugh } }),
  inBib({ name: 'mattBibClap', frames: 15, motion: clapping, pose: { nearHand: poses.hand.clap, farHand: poses.hand.clap, mouth: laugh } }),
  bendingAct({ name: 'mattSeatedCries', ...crying }),
  inBib({ name: 'mattBibCries', ...crying }),
  bendingAct({
    name: 'mattDrinks',
    frames: 23,
    motion: drinking,
    wears: { eyes: 'mattSeatedEyesDown' },
    pose: { nearHand: poses.hand.hold, farHand: poses.hand.hold, mouth: oh },
    stack: first(['nearHand', 'farHand', 'nearFore', 'farFore', bottle], stacks.bib),
    scripts: rounds('mattdrinkCount', 4, 22, 'mattdrinkSND'),
  }),
];
