/** The building blocks: a heap from which one after the other is taken, and the castle that grows. */
import type { Art, Classes } from '../../library/game.ts';
import { pad, stops, taken, waits } from '../../library/scenery.ts';
import { mirrored } from '../../library/shared/hint.ts';
import { piece } from '../../library/stills.ts';
import type { Placed, Standing, Thing, Track } from '../../stage/index.ts';

/**
 * Draws a heap of four blocks that dwindles and a castle that gains the same blocks, both as clips
 * in which the frame decides how much is shown. The heap loses green, yellow and blue in turn
 * before it is empty, and the castle gains them in that order, with red last. Block and shadow
 * placements are shared objects: the heap filters them, and the tumble builds its moving tracks
 * from them, so both agree on where things rest. After a tumble the inner clip sends its parent
 * back to frame 0, the whole heap.
 */
const green: Placed = { of: 'greenBlock', x: 41.3, y: -13.9, scale: 0.339, kx: -94, ky: 86 };
const yellow: Placed = { of: 'yellowBlock', x: 31.2, y: 0.8, scale: 0.339, kx: 2.7, ky: -177.3 };
const blue: Placed = { of: 'blueBlock', x: -19, y: 10.6, sx: 0.361, sy: 0.34, ...mirrored };
const red: Placed = { of: 'redBlock', x: -15.1, y: 18.5, scale: 0.339 };
const under = {
  green: { of: '_greenBlockShadow', x: 41.5, y: 0.3, rx: 135, ry: 33, sx: 0.13, sy: 0.13 },
  yellow: { of: '_blockShadow', x: 32, y: 16.4, rx: 133.5, ry: 14, sx: 0.15, sy: 0.24 },
  blue: { of: '_blueBlockShadow', x: -18.7, y: 22.6, rx: 172.5, ry: 19, sx: 0.245, sy: 0.24 },
  red: { of: '_blockShadow', x: -15, y: 30.4, rx: 133.5, ry: 14, sx: 0.18, sy: 0.24 },
} satisfies Record<string, Placed>;
const heap: Thing[] = [...Object.values(under), green, yellow, blue, red];
/**
 * Things are matched by identity, so the very objects in the heap must be passed; an equal copy
 * would stay in view.
 */
const without = (...gone: Thing[]) => heap.filter(thing => !gone.includes(thing));
/**
 * The lists add up: whatever lacks yellow lacks green too, and each block takes its shadow along.
 */
const [noGreen, noYellow] = [
  [green, under.green],
  [green, under.green, yellow, under.yellow],
];
/** the middles of the castle's blocks */
const middles = { greenBlock: [42.1, 105.4], yellowBlock: [177.6, 108.9], blueBlock: [108.5, 41.7], redBlock: [107.2, -20.3] } as const;
/**
 * A key doubles as the name of the clip that draws the block, since built hands it straight to
 * "of".
 */
export type Block = keyof typeof middles;
/**
 * The mirroring is spread last, so its fields win over the same ones in "more".
 */
const built = (of: Block, more: Standing = {}): Placed => ({ of, x: middles[of][0], y: middles[of][1], ...more, ...mirrored });
const grown: Thing[][] = [
  [{ of: '_castleShadowGreen', x: -3, y: 127, sx: 0.349, sy: 0.354 }, built('greenBlock')],
  [{ of: '_castleShadowYellow', x: 143, y: 134, sx: 0.289, sy: 0.28 }, built('yellowBlock')],
  [built('blueBlock', { sx: 1.071 })],
  [built('redBlock')],
];
/** One after the other they jump, turn over a little and bounce; the long blue one is the heaviest. */
const jumps = (thing: Placed, from: number, up: number, tilt: number): Track => {
  // Up is negative. Red rests at 18.5 and jumps 24: frame 4 has y at -5.5 and 26 added to kx and
  // ky, frame 8 is back at 18.5 with -5.2, frame 10 bounces to 12.5, and frame 12 is the resting
  // pose again.
  const { y = 0, kx = 0, ky = 0 } = thing;
  const turned = (share: number) => ({ kx: kx + tilt * share, ky: ky + tilt * share });
  return {
    ...thing,
    keys: {
      [from]: {},
      [from + 4]: { y: y - up, ...turned(1), ease: 1 },
      [from + 8]: { y, ...turned(-0.2), ease: -1 },
      [from + 10]: { y: y - up / 4, ease: 1 },
      [from + 12]: { y, ...turned(0), ease: -1 },
    },
  };
};
/** The shadow of each shrinks while it is in the air. */
const shrinks = (thing: Placed & { sx: number; sy: number }, from: number): Track => {
  // Shares are of the resting size. The key frames mirror those in jumps, so a block and its
  // shadow need the same "from".
  const to = (share: number) => ({ sx: thing.sx * share, sy: thing.sy * share });
  return {
    ...thing,
    keys: {
      [from]: {},
      [from + 4]: { ...to(0.7), ease: 1 },
      [from + 8]: { ...to(1), ease: -1 },
      [from + 10]: { ...to(0.9), ease: 1 },
      [from + 12]: { ...to(1), ease: -1 },
    },
  };
};
const tumble: Art = {
  name: 'blocksShake',
  layers: [
    jumps(red, 0, 24, 26),
    jumps(blue, 2, 14, -7),
    jumps(yellow, 4, 24, 18),
    jumps(green, 6, 20, -22),
    shrinks(under.red, 0),
    shrinks(under.blue, 2),
    shrinks(under.yellow, 4),
    shrinks(under.green, 6),
  ],
  scripts: {
    // Green starts last, at 6, and needs 12 frames, so 18 is where it comes to rest; a later start
    // or longer jump must move this script too.
    18: (g, self) => {
      self.stop();
      g.stopSound(g.toythreeSND);
      self.parent?.stopAt(0);
    },
  },
};
const tower: Art = {
  name: 'castle',
  labels: { blank: 0, green: 1, yellow: 2, blue: 3, red: 4 },
  layers: [{ states: Object.fromEntries([0, 1, 2, 3, 4].map(stage => [stage, grown.slice(0, stage).flat()])) }],
  scripts: { 0: stops },
};
/** where Wynna builds, in her own clips too */
export const castle = { x: -94, y: 75, scale: 0.85 };
/**
 * From the castle's own measure to that of its surroundings, x before y: green's middle gives 0.85
 * * 42.1 - 94 = -58.2 and 0.85 * 105.4 + 75 = 164.6.
 */
export const inCastle = (block: Block) => middles[block].map((at, i) => castle.scale * at + [castle.x, castle.y][i]);
export const blocks: Classes = [
  // red, blue, green, yellow
  ...piece('redBlock', '_redBlock', -55.6, -34.9, 0.289),
  ...piece('redBlockSpare', '_redBlock', -56.1, -34.8, 0.289),
  ...piece('blueBlock', '_blueBlock', 105.9, -36.9, 1, { sx: 0.466, sy: 0.49, ...mirrored }),
  ...piece('greenBlock', '_greenBlock', -46.6, -43.6, 0.396),
  ...piece('yellowBlock', '_yellowBlock', 50.9, -44.3, 1, { sx: 0.398, sy: 0.399, kx: 2.2, ky: -177.4 }),
  {
    name: 'blocksOnFloor',
    labels: { blank: 6, shake: 7 },
    layers: [
      pad(-62, -9, 126, 47),
      pad(10, -36, 54, 30),
      {
        states: {
          0: heap,
          1: [],
          2: heap,
          3: without(...noGreen),
          4: without(...noYellow),
          5: without(...noYellow, blue, under.blue),
          6: [],
          7: [{ of: 'blocksShake' }],
          8: heap,
          9: [],
        },
      },
    ],
    scripts: { ...Object.fromEntries([0, 1, 2, 3, 4, 5, 8, 9].map(frame => [frame, waits])), 6: taken },
  },
  tumble,
  tower,
  {
    name: 'castleOnFloor',
    labels: tower.labels,
    layers: [{ states: Object.fromEntries([0, 1, 2, 3, 4].map(start => [start, [{ of: 'castle', ...castle, mode: 'single', start } as Placed]])) }],
    scripts: { 0: stops },
  },
];
