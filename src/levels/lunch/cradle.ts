/** Matt's cradle: empty, rocking him, and with him asleep. Its legs stand still, all the rest swings between them. */
import type { Art, Classes } from '../../library/game.ts';
import { stops } from '../../library/scenery.ts';
import { piece } from '../../library/stills.ts';
import { type Key, type Placed, rect, type Track } from '../../stage/index.ts';

const [fore, foot, cot, rear]: Placed[] = [
  { of: '_cradleFore', x: 0, y: 20, scale: 0.34 },
  { of: '_cradleFoot', x: 1, y: -30, scale: 0.37 },
  { of: '_cradleCot', x: -48, y: -121, scale: 0.335 },
  { of: '_cradleRear', x: -47.5, y: -56, scale: 0.34 },
];
const pillow: Placed = { of: 'pillow', x: 4.4, y: -71.3, sx: 0.417, sy: 0.449, kx: -23.4, ky: -0.6 };
/** the beads on the near and on the far board hang by their upper ends */
const near: Placed = { of: 'cradleBeads', x: 58.3, y: -25.7, rx: 0.8, ry: -16.8 };
const far: Placed = { of: 'cradleBeads', x: -0.9, y: -118.5, rx: 0, ry: 17.9, scale: 0.805, kx: 180 };
/** the cover's clip lies along the bed */
const cover = (of: string, more: Partial<Placed> = {}): Placed => ({ of, x: 24, y: -31, sx: 0.68, sy: 1.06, kx: -33, ky: 0, ...more });
/** His feet don't come out at the end of the cover. */
const matt = (x = 0, y = 0): Placed => ({
  ...{ of: 'mattSleeps', x: 2 + x, y: -79 + y, scale: 0.35, turn: 68, rx: -94, ry: 0 },
  mask: { 0: rect(x - 100, y - 220, 240, 206) },
});

/** folded at his feet, then drawn up to his chin */
const spread = (name: string, more: Partial<Art> = {}): Art => ({
  name,
  frames: 15,
  layers: [
    {
      of: 'cradleBlanket',
      x: 4.9,
      y: 28.1,
      sx: 0.989,
      sy: 0.668,
      kx: 32.3,
      ky: 0,
      rx: 7.4,
      ry: 24.8,
      keys: { 14: { x: 7.7, y: 24.8, sx: 0.99, sy: 1, kx: -1.8 } },
    },
  ],
  ...more,
});

/** Left and right and to rest: it slows down towards each side. */
const swing = (at: (side: number) => Key): Track['keys'] =>
  Object.fromEntries([-1, 0, 1, 0, -0.8, 0, 0.5, 0].map((side, i) => [6 * (i + 1), { ...at(side), ease: side ? 1 : -1 }]));
const middle = { x: 30.5, y: -32.6 };
const inBed = <Thing extends Placed>(thing: Thing): Thing => ({ ...thing, x: thing.x! - middle.x, y: thing.y! - middle.y });

export const cradle: Classes = [
  ...piece('pillow', '_cradlePillow', -89.5, -45.6, 0.495),
  ...piece('cradleBeads', '_cradleBeads', -3, -17.6, 0.231),
  ...piece('cradleBlanket', '_cradleBlanket', -65.4, -29.6, 0.349),
  spread('blanketSpread', { scripts: { 14: stops } }),

  spread('blanketFolded'),
  { name: 'cradleEmpty', layers: [near, fore, foot, cover('blanketFolded', { mode: 'single' }), pillow, far, cot, rear] },
  { name: 'cradleWithMatt', layers: [near, fore, foot, cover('blanketSpread', { mode: 'single', start: 14 }), matt(), pillow, far, cot, rear] },
  { name: 'farBeadsSwing', layers: [{ ...inBed(far), keys: swing(side => ({ kx: 180 - 28 * side, ky: -28 * side })) }] },
  {
    name: 'cradleRockingPart',
    layers: [...[foot, cover('blanketSpread')].map(inBed), matt(-middle.x, -middle.y), inBed(pillow), { of: 'farBeadsSwing' }, inBed(cot)],
  },
  {
    name: 'cradleRocks',
    layers: [
      { ...near, keys: swing(side => ({ x: near.x! + 11 * side, turn: -36 * side })) },
      fore,
      { of: 'cradleRockingPart', ...middle, keys: swing(side => ({ x: middle.x + 10 * side, turn: -4.2 * side })) },
      rear,
    ],
    scripts: {
      48: (g, self) => {
        self.stop();
        g.done(self);
      },
    },
  },
  {
    name: 'cradle',
    frames: 3,
    labels: { blank: 2 },
    layers: [{ states: { 0: [{ of: 'cradleWithMatt' }], 1: [{ of: 'cradleRocks' }], 2: [{ of: 'cradleEmpty' }] } }],
    scripts: { 0: stops },
  },
];
