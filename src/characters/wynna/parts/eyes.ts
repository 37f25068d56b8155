/** Her eyes in the three-quarter view. Each is a loop of its own that blinks, looks about or wells up, whatever her body does. */
import type { Art, Classes } from '../../../library/game.ts';
import { type Key, oval, type Placed, type Track } from '../../../stage/index.ts';
import { brows, feeling } from '../../motion/feeling.ts';
import { looking } from '../../motion/gaze.ts';

type Spot = readonly [x: number, y: number];
/** spots by the frame from which they hold */
type Spots = Readonly<Record<number, Spot>>;

/** everything here jumps from key to key */
export const jumps = (keys: Readonly<Record<number, Key>>): Record<number, Key> =>
  Object.fromEntries(Object.entries(keys).map(([frame, key]) => [frame, { ...key, jump: true }]));
const spots = (at: Spots) => jumps(Object.fromEntries(Object.entries(at).map(([frame, [x, y]]) => [frame, { x, y }])));

interface Side {
  lower: Placed;
  half: Placed;
  /** a closed lid: skin, and lashes over it */
  skin: Placed;
  lashes: Placed;
  pupil: Placed;
  brow: Placed;
  worry: Placed;
  /** how the worried brow sinks with the lid */
  frown: Spots;
  open: Placed;
  squint: Placed;
  tear: Spot;
  /** where the pupil looks straight ahead */
  ahead: { x: number; y: number };
  /** half the width and height of the opening, and its middle */
  opening: readonly [number, number];
  middle: Spot;
}
const far: Side = {
  lower: { of: '_wynnaLowerLid', x: 19, y: 19.1, sx: 0.125, sy: 0.145, kx: -4.9, ky: -179.7 },
  half: { of: '_wynnaEyeHalf', x: -19.8, y: -14.6, sx: 0.225, sy: 0.248 },
  skin: { of: '_wynnaLid', x: -19.7, y: -27, sx: 0.357, sy: 0.403 },
  lashes: { of: '_wynnaLashes', x: -16.8, y: -14.2, sx: 0.169, sy: 0.186 },
  pupil: { of: 'wynnaPupil', sx: 0.964, sy: 0.971, rx: 0.2, ry: 0.1 },
  brow: { of: '_wynnaBrow', x: -6.3, sx: 0.235, sy: 0.246, kx: -3.4, ky: -0.9 },
  worry: { of: '_wynnaWorry', scale: 0.117 },
  frown: { 0: [-9.7, -42.5], 4: [-9.9, -41.6], 7: [-10.4, -38.6], 10: [-9.7, -42.5] },
  open: { of: 'wynnaEyeOpen', x: 2.8, y: -1.2, sx: 0.877, sy: 0.983, kx: 7.2, ky: -171.4, rx: 0.1, ry: -0.1 },
  squint: { of: 'wynnaEyeball', x: 3.7, y: -0.9, sx: 0.872, sy: 0.982, ky: 180, rx: -0.1 },
  tear: [3.9, 22.2],
  ahead: { x: 4.1, y: 6.8 },
  opening: [17.45, 17.65],
  middle: [6.7, 3.4],
};
const near: Side = {
  lower: { of: '_wynnaLowerLid', x: 17.9, y: 19.1, sx: 0.137, sy: 0.145, kx: -5.4, ky: -179.8 },
  half: { of: '_wynnaEyeHalf', x: -25, y: -14.6, scale: 0.248 },
  skin: { of: '_wynnaLid', x: -24.9, y: -27, sx: 0.393, sy: 0.403 },
  lashes: { of: '_wynnaLashes', x: -21.7, y: -14.2, scale: 0.186 },
  pupil: { of: 'wynnaPupil', sx: 0.955, ky: 180 },
  brow: { of: '_wynnaBrow', x: -10.1, sx: 0.258, sy: 0.246, kx: -3.7, ky: -0.8 },
  worry: { of: '_wynnaWorry', scale: 0.115, turn: -2.9 },
  frown: { 0: [-9.4, -41], 4: [-9.4, -40.4], 7: [-9.4, -37.8], 10: [-9.4, -41] },
  open: { of: 'wynnaEyeOpen', y: -1.2, sx: 0.964, sy: 0.984, kx: 8, ky: -172.1, rx: 0.1, ry: -0.1 },
  squint: { of: 'wynnaEyeball', x: 0.9, y: -0.9, sx: 0.96, sy: 0.982, ky: 180 },
  tear: [4.8, 22.9],
  ahead: { x: 6.5, y: 7.5 },
  opening: [19.2, 17.65],
  middle: [4.2, 3.4],
};

interface Look {
  /** where the pupil stands */
  pupil: Spots;
  /** where the opening stands, if not in its usual place */
  middle?: Spots;
  frames?: number;
  mood?: 'worried' | 'sobbing';
  /** nothing that happens turns her eyes */
  thinking?: true;
  /** the lower lid lies under the closed one */
  under?: true;
}

/** Half closed on frame 4, closed on 7, open again on 10. */
function eye(name: string, side: Side, { pupil, middle = { 0: side.middle }, frames = 40, mood, thinking, under }: Look): Classes {
  const { lower, half, skin, lashes, open, squint } = side;
  const hole = Object.fromEntries(Object.entries(middle).map(([frame, [x, y]]) => [frame, oval(x, y, ...side.opening)]));
  const worry: Track[] = [{ ...side.worry, keys: spots(side.frown) }];
  const brow: Track[] = [{ ...side.brow, keys: jumps({ 0: { y: -42.1 }, 4: { y: -41.1 }, 7: { y: -38.6 }, 10: { y: -42.1 } }) }];
  const art: Art = {
    name,
    frames,
    scripts: mood === 'sobbing' ? {} : thinking ? feeling(frames) : looking({ frames, ahead: [side.ahead], reach: [7, 6] }),
    layers: [
      ...(mood === 'sobbing' ? [{ of: 'tearWells', x: side.tear[0], y: side.tear[1] + 8, turn: 90 }] : []),
      ...(mood ? brows(brow, worry, true) : []),
      { states: { 0: [lower], 4: [lower, half], 7: under ? [lower, skin, lashes] : [skin, lower, lashes], 10: [lower] } },
      { ...side.pupil, name: 'pupil', mask: hole, keys: spots(pupil) },
      { states: { 0: [open], 4: [squint], 7: [], 10: [open] } },
      ...(mood ? [] : brows(brow, worry)),
    ],
  };
  return [art];
}

const details: Classes = [
  // the pupil, and the iris around it
  {
    name: 'wynnaPupil',
    layers: [
      { of: '_wynnaPupil', x: -16.7, y: -15.3, scale: 0.28 },
      { of: '_wynnaIris', x: -15.3, y: -19.9, scale: 0.31 },
    ],
  },

  {
    name: 'wynnaEyeOpen',
    layers: [
      { of: '_wynnaEyeOpen', x: 25, y: -19.2, sx: 0.263, sy: 0.241, kx: -5.3, ky: 178.3 },
      { of: '_wynnaEyeball', x: -26.3, y: -25.6, sx: 0.344, sy: 0.329, kx: 2.7, ky: 0.3 },
    ],
  },
  {
    name: 'wynnaEyeball',
    layers: [{ of: '_wynnaEyeball', x: -25.6, y: -25.6, sx: 0.344, sy: 0.329, kx: 2.7, ky: 0.3 }],
  },
];

/** The same blink, looking elsewhere. The near eye is drawn mirrored, so its pupil moves the other way. */
const gazes: Classes = [
  ...eye('wynnaFarEye', far, { pupil: { 0: [4.1, 6.8], 4: [4.3, 8.3], 10: [4.1, 6.8] } }),
  ...eye('wynnaNearEye', near, { pupil: { 0: [6.5, 7.5], 4: [6.5, 9.3], 10: [6.5, 7.5] } }),
  // up
  ...eye('wynnaFarEyeUp', far, { pupil: { 0: [1.4, 0] }, middle: { 0: [6.3, 3.4] }, thinking: true }),
  ...eye('wynnaNearEyeUp', near, { pupil: { 0: [9.1, 1.2] }, thinking: true }),
  // up and to the side that she faces
  ...eye('wynnaFarEyeHigh', far, { pupil: { 0: [-0.1, 0.7] }, middle: { 0: [6.3, 3.4] } }),
  ...eye('wynnaNearEyeHigh', near, { pupil: { 0: [10.2, 2.1] } }),
  // behind her
  ...eye('wynnaFarEyeAside', far, { pupil: { 0: [10.5, 6.4] } }),
  ...eye('wynnaNearEyeAside', near, { pupil: { 0: [-1.5, 6.4] }, middle: { 0: [3.7, 3.3] }, under: true }),
  // behind her and a little up
  ...eye('wynnaFarEyeBehind', far, { pupil: { 0: [9.5, 5.2] } }),
  ...eye('wynnaNearEyeBehind', near, { pupil: { 0: [-0.2, 4.6] } }),
  // down
  ...eye('wynnaFarEyeDown', far, { pupil: { 0: [3.7, 11.1] }, middle: { 0: [6.2, 3.7], 4: [6.7, 3.4], 10: [6.2, 3.7] } }),
  ...eye('wynnaNearEyeDown', near, { pupil: { 0: [6.2, 12.6] }, middle: { 0: [4.2, 3.7], 4: [4.2, 3.4], 10: [4.2, 3.7] } }),
  // a little down, to the side that she faces
  ...eye('wynnaFarEyeAtMatt', far, { pupil: { 0: [0.7, 7.7], 4: [1.1, 8.1], 10: [0.7, 7.7] }, middle: { 0: [6, 3.3] }, under: true }),
  ...eye('wynnaNearEyeAtMatt', near, { pupil: { 0: [9.3, 8.5], 4: [9.3, 8.8], 10: [9.3, 8.5] }, under: true }),
  // down behind her, and ahead again after the blink
  ...eye('wynnaFarEyeAtBlocks', far, { pupil: { 0: [8.4, 8.9], 4: [4.5, 8.6], 10: [4, 7.3] }, middle: { 0: [6.1, 4.6] } }),
  ...eye('wynnaNearEyeAtBlocks', near, { pupil: { 0: [-0.3, 10.4], 4: [6.5, 9.7], 10: [6.5, 7.9] }, middle: { 0: [3.7, 3.8] } }),
];

const farOpening: Spots = { 0: [6.7, 3.4], 16: [6.2, 3.3], 46: [6.7, 3.4], 60: [6.2, 3.3] };
const blink = { far: { 0: [4.1, 6.8], 4: [4.3, 8.3], 10: [4.1, 6.8] }, near: { 0: [6.6, 7.9], 4: [6.6, 9.2], 10: [6.6, 7.9] } } satisfies Record<string, Spots>;

/** She looks to one side and to the other, each glance and each return in two jumps; worried, she dares less. */
const moods: Classes = [
  ...eye('wynnaFarEyeAbout', far, {
    frames: 75,
    middle: farOpening,
    pupil: {
      ...blink.far,
      ...{ 16: [0.3, 6.4], 19: [-2.7, 6.1], 29: [0.3, 6.4], 32: [3.8, 6.8], 42: [8.3, 7.2], 46: [12.3, 7.6], 57: [8.3, 7.2], 60: [3.8, 6.8] },
    },
  }),
  ...eye('wynnaNearEyeAbout', near, {
    frames: 75,
    middle: { 0: [3.9, 3.8], 16: [4.6, 3.4], 19: [3.9, 3.8], 29: [4.6, 3.4], 46: [3.7, 3.4], 57: [4.2, 3.4] },
    pupil: {
      ...blink.near,
      ...{ 16: [9.3, 7.9], 19: [14.3, 7.7], 29: [9.3, 8], 32: [6.6, 7.9], 42: [2.5, 7.7], 46: [-3.4, 7.7], 57: [2.5, 7.7], 60: [6.6, 7.9] },
    },
  }),
  ...eye('wynnaFarEyeWorried', far, {
    frames: 75,
    mood: 'worried',
    middle: farOpening,
    pupil: {
      ...blink.far,
      ...{ 16: [1.3, 6.5], 19: [-1.2, 6.3], 29: [1.3, 6.5], 32: [3.8, 6.8], 42: [6.8, 7.1], 46: [10.3, 7.4], 57: [6.8, 7.1], 60: [3.8, 6.8] },
    },
  }),
  ...eye('wynnaNearEyeWorried', near, {
    frames: 75,
    mood: 'worried',
    middle: { 0: [3.8, 3.7], 16: [4.6, 3.4], 19: [3.8, 3.7] },
    pupil: {
      ...blink.near,
      ...{ 16: [8.7, 7.9], 19: [11.3, 7.7], 29: [8.5, 8], 32: [6.6, 7.9], 42: [3.5, 7.7], 46: [-1.6, 7.7], 57: [3.3, 7.7], 60: [6.6, 7.9] },
    },
  }),
  ...eye('wynnaFarEyeSobbing', far, { mood: 'sobbing', pupil: blink.far }),
  ...eye('wynnaNearEyeSobbing', near, { mood: 'sobbing', pupil: blink.near }),
];

export const eyes: Classes = [...details, ...gazes, ...moods];
