/** Wynna while she is carried about, and riding in the car; and her eyes when she cries. */
import type { Art } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import { type Drawn, oval, type Placed } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { act, mouth, stack } from './rig.ts';

const eye = {
  far: { of: 'wynnaFarEyeBehind', sx: 0.907, sy: 0.967, kx: -9.1, ky: -6.2 },
  near: { of: 'wynnaNearEyeBehind', sx: 1.043, sy: 1.017, kx: 1.9, ky: -178.1 },
} satisfies Record<string, Placed>;
/** the whole of her as one picture, with eyes that blink */
const atRest: Art = {
  name: 'wynnaHeldPlain',
  layers: [
    { ...eye.far, x: 75.1, y: 153.1 },
    { ...eye.near, x: 150.2, y: 151.1 },
    { of: '_wynnaHeld', scale: 0.5 },
  ],
};
const facingRight: Art = {
  name: 'wynnaHeldMirrored',
  layers: [
    { ...eye.far, kx: 9.1, ky: 186.2, x: 193.9, y: 153.1 },
    { ...eye.near, kx: -1.9, ky: -1.9, x: 118.8, y: 151.1 },
    { of: '_wynnaHeldMirrored', scale: 0.5 },
  ],
};
const carried: Art = {
  name: 'wynnaHeld',
  layers: [
    {
      states: {
        0: [{ of: 'wynnaHeldPlain', x: 1.1, y: 26.1, rx: 134, ry: 228.5 }],
        1: [
          { of: 'wynnaHeldMirrored', x: -4.1, y: -29.3, rx: 134.5, ry: 228.75 },
          { of: '_popToy', x: -4.1, y: 28.2, scale: 0.5 },
        ],
      },
    },
  ],
  scripts: { 0: stops },
};

/** squeezed shut, with a gush of tears */
const drawn = (fill: string, x: number, y: number, rx: number, ry: number): Drawn => ({ draw: oval(x, y, rx, ry), fill });
const crying = (name: string, tears: Partial<Placed>): Art => ({
  name,
  layers: [
    { of: 'tearGush', x: 6, y: 14, scale: 0.774, ky: 180, ...tears },
    drawn('#FFD9C0', 1, 3, 15, 5),
    drawn('#5B2615', 1, 6, 17, 7),
    drawn('#FFD9C0', 1, -2, 20, 11),
    drawn('#F4AE90', 1, -1, 22, 13),
    drawn('#95401F', -1, -34, 13, 2.6),
  ],
});

/** A song for the ride: her head goes from side to side, with a nod on every beat. */
// biome-ignore format: a row for each part
const singing: Motion = { keys: {
  head: [[0, { turn: -1, y: 2 }], [6, { turn: 6, y: -3 }], [8, { turn: 6, y: -2 }], [12, { turn: 1, y: 2 }], [18, { turn: -6, y: -3 }], [20, { turn: -6, y: -2 }], [23, { turn: -1, y: 2 }]],
  hair: [[3, { turn: -1.4 }], [9, { turn: 0.8 }], [15, { turn: 1.4 }], [21, { turn: -0.8 }]],
  mouth: [[0, { tall: -0.14 }], [6, { tall: 0.08 }], [12, { tall: -0.14 }], [18, { tall: 0.08 }], [23, { tall: -0.14 }]],
} };

export const poses: Art[] = [
  atRest,
  facingRight,
  carried,
  crying('wynnaNearEyeCrying', {}),
  crying('wynnaFarEyeCrying', { y: 14.5, kx: 2 }),
  act({ name: 'wynnaInCar', frames: 24, motion: singing, pose: { mouth: mouth.laugh }, stack: [...stack.head, { of: 'wynnaSeated', y: 130 }] }),
];
