/** Mom's eyes. */
import type { Art, Classes } from '../../library/game.ts';
import { also, placed } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';
import { blinking, type Eye } from '../motion/eyes.ts';
import { cut } from './parts.ts';
import { standing } from './places.ts';

const { pupil, brow, worry, lids, open, half } = standing.eyes;
/** one eye, the right one as seen, under an upper lid */
const eye = (name: string, lid: string): Art => ({ name, layers: [placed(cut(lid)), placed(cut('_71'))] });
const pieces: Classes = [
  eye('Symbol168', '_68'),
  eye('Symbol169', '_69'),
  eye('Symbol170', '_70'),
  { name: 'Symbol167', layers: [{ of: '_73', ...pupil.own }] },
  { name: 'Symbol171', layers: [{ of: '_72', ...brow.own }] },
  { name: 'Symbol10', layers: [{ of: '_114', ...worry.own }] },
  ...['Symbol167', 'Symbol168', 'Symbol169', 'Symbol170', 'Symbol171'].flatMap(name => also(name, `${name}_1`)),
];

const eyeOn = (side: 'left' | 'right'): Eye => {
  const lid = (of: string): Placed => (side === 'left' ? { of, x: -lids.x, ky: 180 } : { of, x: lids.x });
  return {
    lids: [lid('Symbol168'), lid('Symbol169'), lid('Symbol170')],
    pupil: { of: 'Symbol167', ...pupil[side] },
    calm: { of: 'Symbol171', ...brow[side] },
    worry: { of: 'Symbol10', ...worry[side] },
  };
};
const pair = { near: eyeOn('left'), far: eyeOn('right'), open, half, reach: [7, 5.5] } as const;
const usual = { blink: [3, 6, 9, 12], sinks: [0, 1.2] } as const;

export const eyes: Classes = [
  ...pieces,
  blinking('mom_eye_01', pair, usual),
  blinking('mom_eye_01c', pair, { ...usual, gaze: [4.6, 1.8] }),
  // down at Wynna, who stands on the right
  blinking('mom_eye_d', pair, { ...usual, gaze: [4.4, 5.6], raised: 1 }),
  ...also('mom_eye_d', 'mom_eye_01copy', 'mom_eye_01copy_1'),
  blinking('mom_eye_01sad', pair, { ...usual, gaze: [4.2, 1.2], worried: true, sinks: [0.8, 2.8], frames: 40 }),
];
