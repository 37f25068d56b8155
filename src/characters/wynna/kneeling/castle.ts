/** The castle at her knees: she bows low for the first blocks, holds her breath for the last, and shows it to everybody. */

import type { Art } from '../../../library/game.ts';
import type { Track } from '../../../stage/index.ts';
import { type Key, type Limbed, type Motion, type Spot, spot } from '../../motion/act.ts';
import type { Pose } from '../../motion/figure.ts';
import { along } from '../../motion/held.ts';
import { ends, except, heard, repeats } from '../../motion/scripts.ts';
import { type Block, castle, inCastle } from '../../things/blocks.ts';
import { shouted } from '../../things/overlays.ts';
import { aloft, figure, mouth, type Worn } from '../turned/rig.ts';
import { atMatt, kneel, kneeling, telling } from './rig.ts';

/** from where the room shows the castle to her body */
const [offX, offY] = [2.4, 55.2];
const tower: Track = { of: 'castle', mode: 'single', x: castle.x + offX, y: castle.y + offY, scale: castle.scale };

/** Her eyes shut as she bows, look down at her hands, and shut again as she comes up. */
const open = { 0: { mode: 'synched', start: 1 }, 9: { on: false }, 31: { on: true, mode: 'own' } } as const;
const down = {
  0: { on: false },
  9: { on: true, mode: 'synched', start: 8 },
  21: { mode: 'single', start: 0 },
  24: { mode: 'synched', start: 1 },
  31: { on: false },
} as const;

const [wristX, wristY] = figure.near.joints[2];
type Path = readonly Key<Spot>[];

/** a block that hangs from her fingers and stands upright when her hand is turned so far */
export const inHand = (of: string, grip: number, turn: number): Limbed => ({
  part: 'nearHand',
  of,
  x: wristX,
  y: wristY + grip,
  scale: castle.scale,
  kx: -turn,
  ky: 180 - turn,
});
/** how she holds it before her belly */
export const before = { x: 26, y: 90, wrist: -90 };

interface Placing {
  name: string;
  block: Block;
  /** how many blocks stand there before */
  stands: number;
  /** from her wrist to the middle of the block that hangs from her fingers, and how her hand is turned when it lets go */
  grip: number;
  turn: number;
  /** how her trunk is bent then */
  bow: Partial<Pose['body']>;
  /** from before her belly to the castle, as seen from where she lets go, and back to her side */
  there: Path;
  back: Path;
}
function placing({ name, block, stands, grip, turn, bow, there, back }: Placing): Art {
  const [atX, atY] = inCastle(block);
  const x = atX + offX + grip * Math.sin((turn * Math.PI) / 180);
  const y = atY + offY - grip * Math.cos((turn * Math.PI) / 180);
  // biome-ignore format: a row for each part
  const motion: Motion = {
    keys: {
      body: [[5, { stretch: 0.03, lean: 1.6 }], [9, { stretch: 0.012, lean: -1 }], [19, bow], [21, bow], [23, bow], [30, { stretch: 0.014, lean: 0.4 }], [31, { stretch: 0.014, lean: 0.4 }]],
      head: [[5, { turn: 3, y: -1 }], [9, { turn: -3, y: 3, nod: 3 }], [18, { turn: -9, y: 3, x: -4, nod: 7 }], [23, { turn: -9, y: 4, x: -4, nod: 7 }], [30, { turn: 3.5, y: -1 }], [31, { turn: 3.5, y: -1 }]],
      hair: [[12, { turn: 1.6 }], [20, { turn: -1.6 }], [23], [27, { turn: -1.6 }], [30, { turn: 0.6 }], [31]],
      near: [[0, { wrist: before.wrist }], [6, { wrist: -96 }], [17, { wrist: -turn }], [23, { wrist: -turn }], [31]],
      far: [[6, { arm: 8, elbow: 10 }], [12, { arm: 30, elbow: 20 }], [20, { arm: 52, elbow: 44, wrist: 20 }], [23, { arm: 50, elbow: 46, wrist: 10 }], [31]],
    },
    held: {
      near: [spot(0, before.x, before.y), [6, { x: 28, y: 83 }], ...along(there, x, y), [23, { x, y }], ...back, [31, { x: wristX, y: wristY }]],
    },
  };
  const held: Limbed = { ...inHand(block, grip, turn), keys: { 22: { on: false } } };
  return kneel({
    name,
    frames: 32,
    motion,
    pose: { mouth: { 9: mouth.open, 23: mouth.rest } },
    instead: { nearHand: 'nearHold' },
    keys: { farEye: open, nearEye: open, farEyeDown: down, nearEyeDown: down },
    stack: kneeling.flatMap((part): (Worn | Limbed | Track)[] => {
      if (part === 'nearHand') return [part, held];
      return part === 'dress' ? [{ ...tower, start: stands, keys: { 22: { start: stands + 1 } } }, part] : [part];
    }),
    first: ['farEyeDown', 'nearEyeDown'],
    scripts: {
      // wood on wood
      22: g => void g.playSound('ClickSound_Playden'),
      31: ends(),
    },
  });
}

/** down with a knock, and the arm swings back to her side */
const briskly = {
  there: [
    [19, { y: -5 }],
    [21, {}, 'hit'],
  ],
  back: [[26, { x: 42, y: 128 }]],
} as const;
/** high over the castle, waits, lower, and her hand is off it: it stands! */
const carefully = { there: [[12, { x: 6, y: -26 }], [15, { x: -1, y: -20 }], [17, { x: 1, y: -13 }], [21]], back: [[27, { x: 62, y: 102 }]] } as const;

// biome-ignore format: a row for each block
const building = [
  placing({ name: 'wynnaPlacesGreen', block: 'greenBlock', stands: 0, grip: 49, turn: 24, bow: { lean: -18, stretch: -0.15, drop: 36 }, ...briskly }),
  placing({ name: 'wynnaPlacesYellow', block: 'yellowBlock', stands: 1, grip: 47, turn: 4, bow: { lean: -3, stretch: -0.15, drop: 36 }, ...briskly }),
  placing({ name: 'wynnaPlacesBlue', block: 'blueBlock', stands: 2, grip: 42, turn: 24, bow: { lean: -4, stretch: -0.08, drop: 10 }, ...briskly }),
  placing({ name: 'wynnaPlacesRed', block: 'redBlock', stands: 3, grip: 37, turn: 24, bow: { lean: -2, stretch: -0.03, drop: 4 }, ...carefully }),
];

/** Hand on her heart; "castle": both hands show it, low beside it; "ready": they fly up, and she bounces off her heels. */
// biome-ignore format: a row for each part
const presenting: Motion = { keys: {
  body: [[7, { stretch: -0.03, drop: 3, lean: -1 }], [14, { stretch: 0.045, lean: 0.6 }], [22, { stretch: 0.014 }], [27, { stretch: -0.02, drop: 2, lean: -3.4 }], [31, { stretch: -0.014, drop: 2, lean: -3 }], [34, { stretch: -0.04, drop: 4, lean: -1.6 }], [39, { stretch: 0.055, lean: 0.8 }], [43, { stretch: 0.03, lean: 0.8 }], [48, { stretch: 0.014 }], [57]],
  head: [[8, { turn: -6, y: 3, x: -3 }], [15, { turn: 5, y: -2 }], [22, { turn: -2, slide: -2 }], [28, { turn: -8, y: 3, x: -2, slide: -3, nod: 3 }], [32, { turn: -7, slide: -3, nod: 3 }], [35, { turn: -6, y: 4 }], [41, { turn: 6, y: -2 }], [48, { turn: -2, slide: -2 }], [57]],
  hair: [[12, { turn: 1.6 }], [18, { turn: -1.4 }], [22], [37, { turn: 1.6 }], [43, { turn: -1.4 }], [48], [57]],
  far: [[0, { arm: 22, elbow: 108, wrist: 10 }], [8, { arm: 12, elbow: 96, wrist: -10 }], [15, { arm: 66, elbow: 70, wrist: 24 }], [22, { arm: 50, elbow: 66, wrist: 8 }], [27, { arm: 44, elbow: -4, wrist: -24 }], [31, { arm: 42, elbow: -2, wrist: -18 }], [34, { arm: 36, elbow: 4, wrist: -24 }], [39, { arm: 100, elbow: 6, wrist: 24 }], [43, { arm: 94, elbow: 18, wrist: -4 }], [48, { arm: 50, elbow: 66, wrist: 8 }], [57]],
  near: [[0], [8, { arm: -6, elbow: -112, wrist: 24 }], [10, { arm: -6, elbow: -114, wrist: 24 }], [17, { arm: 32, elbow: 44, wrist: 14 }], [22, { arm: 24, elbow: 30, wrist: 6 }], [28, { arm: 14, elbow: -14, wrist: -10 }], [32, { arm: 13, elbow: -12, wrist: -6 }], [34, { arm: 10, elbow: -8, wrist: -16 }], [41, { arm: 82, elbow: 58, wrist: 20 }], [43, { arm: 80, elbow: 60, wrist: 4 }], [48, { arm: 24, elbow: 30, wrist: 6 }], [57]],
} };
/** She looks up at them, blinks, and keeps her eyes on them as she speaks. */
const upAtThem = { 0: { mode: 'synched' }, 10: { on: false }, 57: { on: true, mode: 'single' } } as const;
const onThem = {
  0: { on: false },
  10: { on: true, mode: 'synched', start: 7 },
  21: { mode: 'single', start: 0 },
  48: { mode: 'synched', start: 0 },
  57: { on: false },
} as const;
const twice = repeats('talkCount', 2, 22, 48, g => g.stopSound(g.readySND));
const ready = telling({
  name: 'wynnaShowsCastle',
  bubble: { start: 2, x: -122.7, y: -119.1, size: 1.3 },
  speaks: [21, 48],
  frames: 58,
  labels: twice.labels,
  motion: presenting,
  pose: { mouth: { 3: mouth.open } },
  eyes: 'high',
  wears: atMatt,
  instead: { farHand: 'farOpen' },
  keys: {
    // wide open on "ready"
    speech: { 0: { on: false }, 21: { on: true, start: 17 }, 48: { on: false } },
    farEye: upAtThem,
    nearEye: upAtThem,
    farEyeDown: onThem,
    nearEyeDown: onThem,
  },
  first: ['farEyeDown', 'nearEyeDown'],
  scripts: {
    ...twice.scripts,
    ...heard('readySND', 'WynnaReady_Playden', 21),
    57: ends(),
  },
});

/** Hurray! She shoots up off her heels, throws an arm to the sky, waves it, and drops back with a bounce. */
// biome-ignore format: a row for each part
export const cheering: Motion = { keys: {
  body: [[3, { stretch: -0.05, drop: 6, lean: -1 }], [8, { stretch: 0.08, lean: 0.8 }], [12, { stretch: 0.05, lean: -1 }], [17, { stretch: 0.06, lean: 1.6 }], [22, { stretch: -0.03, drop: 4 }], [26, { stretch: 0.014 }], [29]],
  head: [[3, { turn: -6, y: 4 }], [9, { turn: 7, y: -3 }], [13, { turn: 3 }], [18, { turn: 8, y: -2 }], [23, { turn: -4, y: 3 }], [27, { turn: 2 }], [29]],
  hair: [[6, { turn: 2 }], [11, { turn: -2 }], [16, { turn: 1 }], [20, { turn: 2 }], [25, { turn: -1.4 }], [29]],
  far: [[0, { arm: 40, elbow: 40 }], [3, { arm: 16, elbow: 8, wrist: -16 }], [7, { arm: 74, elbow: -4, wrist: -20, grown: 0.1 }], [11, { ...aloft.far, wrist: 16 }], [14, { ...aloft.far, arm: 104, wrist: -20 }], [17, { ...aloft.far, wrist: 20 }], [23, { arm: 54, elbow: 30, wrist: 18 }], [29, { arm: 40, elbow: 40 }]],
  near: [[0], [6, { arm: -8, elbow: -16, wrist: 8 }], [12, { arm: 22, elbow: 16 }], [19, { arm: 28, elbow: 22, wrist: 10 }], [25, { arm: -3, elbow: -6 }], [29]],
} };
const hurray = kneel({
  name: 'wynnaCheersCastle',
  frames: 30,
  motion: cheering,
  pose: { mouth: mouth.open },
  instead: { farHand: 'farOpen' },
  // small on "hur", laughing on "ray"
  keys: { mouth: except(6, 18), speech: { 0: { on: false }, 6: { on: true, start: 6 }, 18: { on: false } } },
  first: [shouted('wordHurray', [6, 24, 29]), 'farEye', 'nearEye', 'hair', 'speech'],
  scripts: { ...heard('hurraySND', 'HurraySound_Playden', 6), 29: ends('hurraySND', 'mattclapSND') },
});

export const castleActs: Art[] = [...building, ready, hurray];
