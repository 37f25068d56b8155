/** Matt takes the rattle off the tray at his feet, shakes it, and listens. */
import type { Classes } from '../../library/game.ts';
import type { Placed } from '../../stage/index.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { during, ends, heard, together } from '../motion/scripts.ts';
import { poses as shown } from './rig.ts';
import { bendingAct, first, poses, stacks } from './seated-rig.ts';

/** The tray and its rattle, exactly where the room has them: it hides its own while he reaches. */
const tray = { of: 'toyTray', x: -40.2, y: 224.5, scale: 1.936, mode: 'single' } satisfies Placed;
const onTray = { x: 74.8, y: 211, turn: 135.3 };
/** how he holds it when he has it */
const has = { rattle: { x: 34.4, y: 87.1, turn: 36 }, hand: { x: 50, y: 93 }, wrist: -36 };
const toy = { of: 'mattToy', scale: tray.scale, mode: 'single', start: 4 } as const;
/** as it lies on the tray, the little sun looks the other way */
const lying = { of: 'rattlePlain', y: -19, scale: 0.251 * tray.scale } as const;

const taken: readonly Key<Course>[] = [
  [22, onTray],
  [23, onTray],
  [27, { x: 74, y: 134, turn: 84 }],
  [30, { x: 42, y: 73, turn: 22 }],
  [32, has.rattle],
];
const low = { stretch: -0.24, lean: 7, drop: 38 };
const face = { turn: 9, y: 10, x: 4, nod: 7 };
// biome-ignore format: a row for each part
const taking: Motion = {
  keys: {
    body: [[4, { stretch: -0.02 }], [10, { stretch: 0.05 }], [12, { stretch: 0.04 }], [21, low], [23, low], [29, { stretch: 0.05, lean: -1 }], [32]],
    head: [[4, { turn: 3, y: 2 }], [11, { turn: -1, y: -3 }], [22, face], [24, face], [30, { turn: -5, y: -4 }], [32]],
    mouth: [[11, { tall: 0.14 }], [21, { tall: -0.1 }], [29, { tall: 0.16, wide: 0.05 }], [32]],
    far: [[0], [6, { wrist: 20 }], [13, { wrist: 10 }], [21, { wrist: 66, shrug: -8 }], [23, { wrist: 66, shrug: -8 }], [29, { wrist: -44 }], [32, { wrist: has.wrist }]],
    near: [[8], [14, { shrug: 2, arm: 6 }], [21, { arm: 24, elbow: 40, wrist: 10 }], [24, { arm: 24, elbow: 40, wrist: 10 }], [30, { shrug: 3, arm: 4 }], [32]],
  },
  held: { far: [spot(0, 36.4, 95.9), spot(5, 40, 88), spot(11, 36, 70), spot(16, 68, 104), spot(21, 64, 176), spot(22, 64, 180), spot(23, 64, 180), spot(27, 72, 122), spot(30, 56, 80), [32, has.hand]] },
};

/** Chica chica, and he listens; chica, once more. */
// biome-ignore format: a row for each part
const shaking: Motion = {
  keys: {
    body: [[2, { stretch: -0.01 }], [5, { stretch: 0.014 }], [8, { stretch: -0.008 }], [12, { stretch: 0.012 }], [18, { stretch: -0.01 }]],
    head: [[3, { turn: 3, y: 1 }], [6, { turn: -2 }], [11, { turn: 6, y: -1 }], [15, { turn: 6.6, y: -1 }], [19, { turn: -1, y: 1 }]],
    mouth: [[3, { tall: 0.1 }], [9], [18, { tall: 0.1 }]],
    far: [[0, { wrist: has.wrist }], [2, { wrist: has.wrist + 26 }], [4, { wrist: has.wrist - 22 }], [6, { wrist: has.wrist + 24 }], [8, { wrist: has.wrist - 14 }], [11, { wrist: has.wrist }], [15, { wrist: has.wrist }], [17, { wrist: has.wrist + 26 }], [19, { wrist: has.wrist - 20 }], [22, { wrist: has.wrist }]],
    near: [[4, { shrug: 2 }], [8], [12, { shrug: 1, elbow: 8, wrist: 10 }], [17]],
  },
  held: { far: [[0, has.hand], spot(2, 60, 104), spot(4, 48, 72), spot(6, 60, 102), spot(8, 48, 80), [11, has.hand], [15, has.hand], spot(17, 60, 104), spot(19, 48, 74), [22, has.hand]] },
};
/** it goes with his hand */
const inHand: Limbed = { ...toy, part: 'farHand', x: 20, y: 100 };

export const rattling: Classes = [
  bendingAct({
    name: 'mattTakesRattle',
    frames: 33,
    motion: taking,
    wears: { eyes: 'mattSeatedEyesDown' },
    pose: { farHand: { 0: poses.hand.rest, 16: poses.hand.hold }, mouth: { 0: shown.mouth.calm, 11: shown.mouth.laugh } },
    stack: first(
      [
        'farHand',
        { ...lying, path: taken, keys: during(22, 27) },
        { ...toy, path: taken, keys: during(27, 33) },
        { ...tray, keys: { 22: { start: 4 }, 32: { on: false } } },
        'farFore',
        'farArm',
      ],
      stacks.bowing,
    ),
    scripts: together(heard('ctlaughSND', 'NannyLaugh_Playden', 32), { 32: ends() }),
  }),
  bendingAct({
    name: 'mattPlaysRattle',
    frames: 23,
    motion: shaking,
    pose: { farHand: poses.hand.hold, mouth: { 0: shown.mouth.laugh, 10: shown.mouth.calm, 16: shown.mouth.laugh } },
    stack: first(['farHand', inHand, 'farFore', 'farArm'], stacks.usual),
  }),
];
