/** What Matt plays with on the floor, and his bottle. */
import type { Art, Classes } from '../../library/game.ts';
import { pad } from '../../library/scenery.ts';
import { mirrored } from '../../library/shared/hint.ts';
import type { Key, Placed, Thing, Track } from '../../stage/index.ts';

// ---------- the toy piano and its notes
/** Its keys stand before its front, so that a hand fits between. */
export const piano = { front: { of: 'pianoFront', x: 7.5, y: -3.9 }, keyboard: { of: 'pianoKeys', x: 0, y: 19.9 } } satisfies Record<string, Placed>;

/** A note's way from the piano: how far along, and how high it swings there. */
const wave = (length: number, rise: number) => (way: number) => ({ x: length * way, y: rise * way - 11 * Math.sin(way * 2.5 * Math.PI) });
/** Each trip: from frame to frame, from one share of the way to another, and how much of the note is left. */
type Trip = readonly [from: number, to: number, way: number, end: number, alpha: number, left: number];
function note(of: string, way: (share: number) => { x: number; y: number }, trips: readonly Trip[]): Track {
  const keys: Record<number, Key> = {};
  for (const [from, to, start, end, alpha, left] of trips)
    for (let frame = from; frame <= to; frame = frame === to ? to + 1 : Math.min(frame + 5, to)) {
      const t = (frame - from) / (to - from);
      keys[frame] = { ...way(start + (end - start) * t), alpha: alpha + (left - alpha) * t, ...(frame === from && { jump: true }) };
    }
  return { of, scale: 3, keys };
}
const [light, heavy] = [wave(143, -14), wave(141, 13)];
// biome-ignore format: a row for each note
const music: Art = {
  name: 'flyingNotes',
  layers: [
    note('note', light, [[0, 44, 0.52, 1, 0.488, 0], [45, 92, 0, 1, 1, 0], [93, 105, 0, 0.5, 1, 0.512]]),
    note('note', light, [[0, 25, 0.71, 1, 0.43, 0], [26, 80, 0, 1, 1, 0], [81, 105, 0, 0.71, 1, 0.43]]),
    note('note', light, [[0, 9, 0.93, 1, 0.352, 0], [10, 67, 0, 1, 1, 0], [68, 105, 0, 0.93, 1, 0.352]]),
    note('notePair', heavy, [[0, 10, 0.58, 0.78, 0.801, 0.73], [11, 22, 0.8, 1, 0.67, 0], [23, 63, 0, 0.78, 1, 0.73], [64, 75, 0.8, 1, 0.67, 0], [76, 105, 0, 0.56, 1, 0.801]]),
    note('notePair', heavy, [[0, 40, 0, 0.81, 1, 0.871], [41, 52, 0.83, 1, 0.8, 0], [53, 93, 0, 0.81, 1, 0.871], [94, 105, 0.83, 1, 0.8, 0]]),
  ],
};

// ---------- the tower that he knocks over
/** Where a block stands, how far it has turned on the way down, where it lands, how high it jumps once more, and when. */
interface Block {
  stands: Placed;
  turns: readonly [frame: number, turn: number];
  lands: readonly [frame: number, x: number, y: number];
  jumps: readonly [frame: number, up: number];
  rests: number;
}
const block = (of: string, x: number, y: number, fall: Omit<Block, 'stands'>): Block => ({ stands: { of, x, y, ...mirrored }, ...fall });
const red = block('redBlock', 0, -199, { turns: [3, 56.3], lands: [7, -178, -20], jumps: [10, 10], rests: 13 });
const blue = block('blueBlock', 0, -127, { turns: [4, 64.3], lands: [7, -6, -24], jumps: [9, 20.1], rests: 13 });
const yellow = block('yellowBlock', 50, -46, { turns: [4, -54], lands: [8, -15, -46], jumps: [11, 13.4], rests: 14 });
const green = block('greenBlock', -52, -44, { turns: [3, -44.9], lands: [7, -99, -27], jumps: [10, 3.3], rests: 13 });
function falling({ stands, turns: [over, turn], lands: [down, x, y], jumps: [up, height], rests }: Block): Track {
  const from = { x: stands.x!, y: stands.y! };
  const way = (over / down) ** 2;
  return {
    ...stands,
    keys: {
      [over]: { x: from.x + (x - from.x) * (over / down), y: from.y + (y - from.y) * way, kx: turn, ky: 180 + turn },
      [down]: { x, y, ...upright },
      [up]: { y: y - height, ease: 1 },
      [rests]: { y, ease: -1 },
    },
  };
}
const upright = { kx: 0, ky: 180 };
const ground = (of: string, x: number, width: number): Placed => ({ of, x, y: -8, sx: width, sy: 0.5 });
const [underGreen, underTower, underHeap] = [ground('_greenBlockShadow', -104, 0.39), ground('_towerShadow', -120, 0.39), ground('_heapShadow', -240, 0.6)];
const standing = (...blocks: Block[]): Thing[] => blocks.map(({ stands }) => stands);
const lying = ({ stands, lands: [, x, y] }: Block): Placed => ({ ...stands, x, y });
const tower: Classes = [
  {
    name: 'castleTotters',
    layers: [
      {
        states: {
          0: [],
          1: [underGreen, ...standing(green)],
          2: [underTower, ...standing(green, yellow)],
          3: [underTower, ...standing(green, yellow, blue)],
          4: [underTower, ...standing(green, yellow, blue, red)],
          5: [underHeap, ...[green, yellow, blue, red].map(lying)],
        },
      },
    ],
  },
  {
    name: 'blocksFall',
    frames: 15,
    layers: [...[red, blue, yellow, green].map(falling), { states: { 0: [underTower], 3: [], 7: [underHeap] } }],
  },
];

export const playthings: Classes = [
  { name: 'piano', layers: [piano.front, piano.keyboard] },
  music,
  ...tower,
  {
    name: 'mattToy',
    layers: [
      pad(-38, -30, 76, 62),
      {
        states: {
          0: [{ of: 'pen', scale: 1.421, kx: -164.3, ky: 15.7 }],
          1: [{ of: 'shoe', scale: 0.387 }],
          2: [{ of: 'apple', scale: 0.812 }],
          3: [{ of: 'octopus', scale: 0.702 }],
          // upright, by its stick
          4: [{ of: '_rattleLying', y: -9.8, scale: 0.196, turn: -122, rx: 151.5, ry: 123 }],
        },
      },
    ],
  },
  {
    name: 'mattBottle',
    layers: [
      { of: '_mattBottle', x: -75, y: -127.6, scale: 0.67 },
      { of: '_mattBottleTeat', x: -27.8, y: -157.6, scale: 0.67 },
    ],
  },
];
