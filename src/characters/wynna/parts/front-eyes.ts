/** Her eyes from the front: both in one clip, the right one mirrored. They run on their own clock like all her eyes. */

import type { Art, Classes } from '../../../library/game.ts';
import { piece, poses } from '../../../library/stills.ts';
import { type Key, oval, type Track } from '../../../stage/index.ts';
import { brows } from '../../motion/feeling.ts';
import { pupils as called, looking } from '../../motion/gaze.ts';
import { except } from '../../motion/scripts.ts';
import { jumps } from './eyes.ts';

/** where both pupils are moved, by the frame from which it holds */
type Shifts = Readonly<Record<number, readonly [x: number, y: number]>>;
interface Look {
  pupils?: Shifts;
  frames?: number;
  mood?: 'worried' | 'sobbing';
  /** where a pair of pupils stands that is gone under the closed lids, in place of two that stay */
  one?: readonly [x: number, y: number];
  /** how far the two openings follow the gaze */
  openings?: readonly [left: number, right: number];
}

/** the right eye's y of a part is the left one's */
const pair = (left: Track, right: Track, keys: (side: 'left' | 'right') => Record<number, Key> = () => ({})): Track[] => [
  { ...left, keys: jumps(keys('left')) },
  { ...right, keys: jumps(keys('right')) },
];

/** where the pupils look straight ahead */
const ahead = [
  { x: -42, y: -3.9 },
  { x: 35.4, y: -3.6 },
];

function eyes(name: string, { pupils = { 0: [0, 0] }, frames = 40, mood, one, openings = [0, 0] }: Look = {}): Classes {
  const holes = [-27.75, 21.25].map((x, i) => oval(x + openings[i], 6.75, 13.05, 11.95));
  const moved = ({ x, y }: (typeof ahead)[number]) => Object.fromEntries(Object.entries(pupils).map(([frame, [dx, dy]]) => [frame, { x: x + dx, y: y + dy }]));
  const worried = pair({ of: '_wynnaFrontWorry', x: -37.3, scale: 0.08 }, { of: '_wynnaFrontWorry', x: 30.7, scale: 0.08, ky: 180 }, () => ({
    0: { y: -24.2 },
    4: { y: -23.6 },
    7: { y: -23.2 },
    10: { y: -24.2 },
  }));
  const calm = pair({ of: 'wynnaFrontBrow', x: -29.4 }, { of: 'wynnaFrontBrow', x: 22.8, ky: 180 }, () => ({
    0: { y: -21.9 },
    4: { y: -20.3 },
    7: { y: -17.8 },
    10: { y: -21.9 },
  }));
  const lid = { of: 'wynnaFrontLid', mode: 'single', y: 4.5, scale: 0.678 } as const;
  const art: Art = {
    name,
    frames,
    scripts: mood === 'sobbing' || one ? {} : looking({ frames, ahead, reach: [6, 5] }),
    layers: [
      // the drop lies on its side: turned, it runs down her cheek
      ...(mood === 'sobbing'
        ? pair({ of: 'tearWells', x: -38.2, y: 28.6, scale: 0.57, turn: 90 }, { of: 'tearWells', x: 31.7, y: 28.6, scale: 0.57, kx: -90, ky: 90 })
        : []),
      ...brows(calm, worried, !!mood),
      ...pair({ ...lid, x: -30.6, kx: 0.8, ky: 0.2 }, { ...lid, x: 24, kx: -0.8, ky: 179.8 }, () => ({
        0: { start: 0 },
        4: { start: 1 },
        7: { start: 2 },
        10: { start: 0 },
      })),
      ...pair({ of: '_wynnaFrontLowerLid', x: -37.7, y: 17.7, scale: 0.133 }, { of: '_wynnaFrontLowerLid', x: 11.9, y: 17.6, scale: 0.133 }),
      ...(one
        ? [{ of: 'wynnaFrontPupils', x: one[0], y: one[1], mask: { 0: holes.join('') }, keys: except(7, 10) }]
        : pair(
            { of: '_wynnaFrontPupil', name: called[0], scale: 0.25, mask: { 0: holes[0] } },
            { of: '_wynnaFrontPupil', name: called[1], scale: 0.25, ky: 180, mask: { 0: holes[1] } },
            side => moved(ahead[side === 'left' ? 0 : 1]),
          )),
      ...pair({ of: 'wynnaFrontEyeball', x: -30.2, y: 3.6 }, { of: 'wynnaFrontEyeball', x: 23.6, y: 3.6, ky: 180 }),
    ],
  };
  return [art];
}

const to = (x: number, y: number): Shifts => ({ 0: [x, y] });
/** to one side, back, to the other side, back */
const about: Shifts = { 0: [0, 0], 16: [-1.8, 0], 19: [-3.8, 0.2], 29: [-1.8, 0], 32: [0, 0], 42: [1.8, 0], 46: [3.8, 0.2], 57: [1.8, 0], 60: [0, 0] };

export const frontEyes: Classes = [
  ...piece('wynnaFrontEyeball', '_wynnaFrontEyeball', -17.4, -17.4, 0.295),
  ...piece('wynnaFrontBrow', '_wynnaFrontBrow', -8.7, -2.7, 0.172),
  ...poses('wynnaFrontLid', 3, {
    0: ['_wynnaFrontEyeOpen', -26.4, -21.7, 0.365],
    1: ['_wynnaFrontEyeHalf', -24.8, -14.3, 0.256],
    2: ['_wynnaFrontEyeShut', -21.4, -14.2, 0.379],
  }),
  {
    name: 'wynnaFrontPupils', // a pair of pupils
    layers: [
      { of: '_wynnaFrontPupil', x: -38.4, y: -12.9, scale: 0.25 },
      { of: '_wynnaFrontPupil', x: 38.4, y: -12.9, scale: 0.25, ky: 180 },
    ],
  },

  ...eyes('wynnaFrontEyes'),
  ...eyes('wynnaEyesAtAva', { pupils: to(-4.5, 0), openings: [-0.2, -0.2] }),
  ...eyes('wynnaEyesAtPass', { pupils: to(4.2, 1) }),
  ...eyes('wynnaEyesAtEthan', { pupils: to(5.2, -2), openings: [0.5, 0.35] }),
  ...eyes('wynnaEyesAtRoom', { pupils: to(5.7, -5.5), openings: [0.4, 0.2] }),
  ...eyes('wynnaEyesAtDoor', { pupils: to(6, -3.5), openings: [0.2, 0.2] }),
  ...eyes('wynnaEyesAside', { pupils: to(6.2, 0) }),
  ...eyes('wynnaEyesWorried', { pupils: to(6.2, 0), mood: 'worried' }),
  ...eyes('wynnaEyesDown', { pupils: to(0, 5.1) }),
  ...eyes('wynnaEyesUpRight', { one: [2.2, 2.6], openings: [0.4, 0.3] }),
  ...eyes('wynnaEyesUpLeft', { one: [-9.5, 3.9], openings: [-0.2, -0.4] }),

  ...eyes('wynnaEyesAbout', { frames: 73, pupils: about }),
  ...eyes('wynnaEyesTense', { frames: 73, pupils: about, mood: 'worried' }),
  ...eyes('wynnaEyesSobbing', { frames: 25, mood: 'sobbing' }),
];
