/** Lunch: fries, one after the other, and a glass of water to the last drop. She sits at the table, which hides her hands when they are down. */
import type { Classes } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import { piece, poses } from '../../../library/stills.ts';
import { type Limbed, type Motion, spot } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

/** Her eyes shut from one frame to another, for what tastes so good. */
const shuts = (shut: number, open: number) =>
  ({
    [shut]: { mode: 'single', start: 4 },
    [shut + 2]: { start: 7 },
    [open]: { start: 4 },
    [open + 2]: { start: 10 },
    [open + 3]: { mode: 'own' },
  }) as const;

/** A bite on frame 15 and four times chewed, with her eyes shut over it for a while: what she holds, and what it leaves on her face. */
export const tasting = ([shut, open]: readonly [number, number], food: Limbed, ...traces: readonly Limbed[]) =>
  ({
    frames: 58,
    eyes: 'wynnaEyesDown',
    hands: { near: 'pinch' },
    pose: { mouth: Object.fromEntries([0, 7, 15, 28, 32, 36, 40, 45, 49, 53, 57].map((frame, i) => [frame, i % 2 ? mouth.round : mouth.rest])) },
    keys: { eyes: shuts(shut, open) },
    stack: ['nearHand', food, 'farHand', 'nearFore', 'farFore', 'eyes', 'mouth', ...traces, 'face', 'body', ...stack.arms],
  }) satisfies Partial<FrontAct>;

// while she chews: an open mouth would yawn
const [pressed, parted] = [{ wide: -0.2 }, { wide: -0.3, tall: -0.5 }];
/** Up with it, in with it, a tug; and while she chews, shoulders, head and what is left of the fry dance. */
// biome-ignore format: a row for each part
const relishing: Motion = {
  keys: {
    body: [[6, { stretch: -0.012, lean: -1 }], [13, { stretch: 0.01, lean: 0.6 }], [16, { stretch: -0.006, lean: -0.6 }], [20, { stretch: 0.014, lean: 0.8 }], [24, { lean: 0.4 }], [29, { lean: -2.2, stretch: 0.006 }], [33, { stretch: -0.008 }], [37, { lean: 2.2, stretch: 0.006 }], [41, { stretch: -0.008 }], [46, { lean: -1.8, stretch: 0.006 }], [50, { stretch: -0.006 }], [54, { lean: 0.8 }], [57]],
    head: [[6, { turn: -2, y: 5 }], [12, { turn: 6.2, y: 6, nod: -2 }], [15, { turn: 7, y: 9 }], [18, { turn: -3, y: -2, x: 3 }], [22, { turn: 1 }], [30, { turn: -6, x: -2 }], [34, { y: 3 }], [38, { turn: 6, x: 2 }], [42, { y: 3 }], [47, { turn: -5, x: -2 }], [51, { y: 2 }], [55, { turn: 1.5, y: 1 }], [57]],
    mouth: [[6], [7, { wide: 0.1, tall: 0.2 }], [10, { wide: 0.5, tall: 0.7 }], [14, { wide: 0.4, tall: 0.5 }], [15, { wide: -0.3, tall: 0.1 }], [19, { wide: -0.2 }], [27, pressed], [28, parted], [31, parted], [32, pressed], [35, pressed], [36, parted], [39, parted], [40, pressed], [44, pressed], [45, parted], [48, parted], [49, pressed], [52, pressed], [53, parted], [56, parted], [57]],
    near: [[0, { wrist: -20 }], [6, { wrist: -30 }], [10, { wrist: -150 }], [13, { wrist: -146 }], [16, { wrist: -150 }], [19, { wrist: -170 }], [24, { wrist: -160 }], [29, { wrist: -176 }], [37, { wrist: -150 }], [46, { wrist: -172 }], [52, { wrist: -120 }], [57, { wrist: -20 }]],
    far: [[29, { shrug: -2 }], [37, { shrug: 5 }], [46, { shrug: -2 }], [54]],
  },
  held: { near: [spot(0, -50, 140), spot(6, -52, 146), spot(10, -62, 94), spot(13, -42, 76), spot(15, -28, 55, 'hit'), spot(17, -28, 56), spot(20, -66, 92), spot(24, -58, 104), spot(29, -62, 98), spot(33, -57, 106), spot(37, -52, 98), spot(41, -57, 106), spot(46, -62, 98), spot(50, -57, 108), spot(57, -50, 140)] },
};
const fry: Limbed = { part: 'nearHand', of: 'wynnaFry', mode: 'single', x: -46, y: 133, turn: 12, keys: { 0: { start: 0 }, 15: { start: 1 } } };

const tip = { wrist: -130 };
/** Both hands lift the glass, her head goes back, and down it goes, glug, glug, glug; then she looks how much is left. */
// biome-ignore format: a row for each part
const drinking: Motion = {
  keys: {
    body: [[3, { stretch: -0.008 }], [8, { stretch: 0.022 }], [10, { stretch: 0.01 }], [12, { stretch: 0.024 }], [14, { stretch: 0.01 }], [16, { stretch: 0.02 }], [20, { stretch: -0.006 }], [24]],
    head: [[3, { y: 2 }], [8, { turn: 2.4, y: -3, nod: -7 }], [10, { turn: 1.8, y: 1, nod: -6 }], [12, { turn: 2.6, y: -3, nod: -8 }], [14, { turn: 1.8, y: 1, nod: -6 }], [16, { turn: 2.4, y: -2, nod: -7 }], [21, { turn: -0.8, y: 3, nod: 1 }], [24]],
    mouth: [[0, { wide: -0.2 }], [8, { wide: -0.42 }], [16, { wide: -0.42 }], [22, { wide: -0.16 }], [24, { wide: -0.2 }]],
    near: [[0, tip], [3, { wrist: -131 }], [9, { wrist: -120 }], [12, { wrist: -118 }], [16, { wrist: -119 }], [21, { wrist: -132 }], [24, tip]],
    far: [[0, tip], [9, { wrist: -136 }], [16, { wrist: -136 }], [24, tip]],
  },
  held: {
    near: [spot(0, -32, 76), spot(3, -32, 78), spot(9, -33, 40), spot(12, -33, 37), spot(16, -33, 38), spot(21, -32, 78), spot(24, -32, 76)],
    far: [spot(0, 32, 76), spot(3, 32, 78), spot(9, 31, 47), spot(12, 31, 45), spot(16, 31, 46), spot(21, 32, 78), spot(24, 32, 76)],
  },
};
/** it comes up from the table in her left hand */
const glass: Limbed = { part: 'nearHand', of: 'wynnaGlass', name: 'glass', x: -52, y: 163.1, kx: 130, ky: 310, rx: 26.8, ry: 38.7 };

export const eating: Classes = [
  // whole and bitten, from where she holds it down to its tip
  ...poses('wynnaFry', 2, { 0: ['_fry', 4.3, 66, 0.19, { turn: 180 }], 1: ['_fryBitten', 4.3, 41, 0.19, { turn: 180 }] }),
  act({
    name: 'wynnaEatsFries',
    in: 'nursery',
    motion: relishing,
    ...tasting([24, 34], fry),
    scripts: {
      0: g => void g.eatCount++,
      // the others are busy for long: later she chews without a sound
      24: g => {
        if (g.eatCount <= 2) g.eatSND = g.playSound('EatSound_Playden', true);
      },
      57: g => g.stopSound(g.eatSND),
    },
  }),
  ...piece('wynnaGlassWater', '_drunkWater', 0, 0, 0.121),
  {
    name: 'wynnaGlass', // it empties as she drinks
    layers: [
      { of: '_drunkGlass', x: 1.6, y: 3.6, scale: 0.115 },
      { of: 'wynnaGlassWater', x: 26.8, y: 69.4, rx: 24.1, ry: 45, keys: { 33: {}, 66: { alpha: 0, sx: 0.84, sy: 0.2 } } },
    ],
    scripts: { 66: stops },
  },
  act({
    name: 'wynnaDrinks',
    in: 'nursery',
    frames: 25,
    motion: drinking,
    eyes: 'wynnaEyesDown',
    hands: { near: 'glass', far: 'glass' },
    pose: { nearFore: 3, farFore: 3 },
    keys: { eyes: shuts(5, 17) },
    wears: { nearFore: 'wynnaFrontForearmDancing', farFore: 'wynnaFrontForearmDancing' },
    stack: ['nearHand', 'farHand', 'nearFore', 'farFore', 'eyes', glass, 'mouth', 'face', 'body', 'farArm', 'nearArm'],
    scripts: rounds('drinkCount', 3, 24, 'drinkSND'),
  }),
];
