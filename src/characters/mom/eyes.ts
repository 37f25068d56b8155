/** Mom's eyes. */
import type { Art, Classes } from '../../library/game.ts';
import { placed } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';
import { blinking, type Eye } from '../motion/eyes.ts';
import { cut } from './parts.ts';
import { standing } from './places.ts';

const { pupil, brow, worry, lids, open, half } = standing.eyes;
/** one eye, the right one as seen, under an upper lid */
const eye = (name: string, lid: string): Art => ({ name, layers: [placed(cut(lid)), placed(cut('_momEyeball'))] });
/**
 * Each piece is drawn once, about its own origin; `eyeOn` then places it for either side.
 */
const pieces: Classes = [
  eye('momEyesOpen', '_momEyeOpen'),
  eye('momEyesHalf', '_momEyeHalf'),
  eye('momEyesShut', '_momEyeShut'),
  { name: 'momPupils', layers: [{ of: '_momPupil', ...pupil.own }] },
  { name: 'momBrows', layers: [{ of: '_momBrow', ...brow.own }] },
  { name: 'momWorry', layers: [{ of: '_momWorry', ...worry.own }] },
];

const eyeOn = (side: 'left' | 'right'): Eye => {
  // One drawing serves both eyes: on the left x changes its sign and a `ky` of 180 mirrors the
  // lid. Pupils and brows aren't mirrored but have a place for each side.
  const lid = (of: string): Placed => (side === 'left' ? { of, x: -lids.x, ky: 180 } : { of, x: lids.x });
  return {
    lids: [lid('momEyesOpen'), lid('momEyesHalf'), lid('momEyesShut')],
    pupil: { of: 'momPupils', ...pupil[side] },
    calm: { of: 'momBrows', ...brow[side] },
    worry: { of: 'momWorry', ...worry[side] },
  };
};
/**
 * Shared by all four blinking clips, so a change here moves the eyes in each of them. `near` is
 * the left eye as seen.
 */
const pair = { near: eyeOn('left'), far: eyeOn('right'), open, half, reach: [7, 5.5] } as const;
const usual = { blink: [3, 6, 9, 12], sinks: [0, 1.2] } as const;

/**
 * What follows `...usual` overrides it: the sad eyes take their own `sinks` of 0.8 and 2.8 but
 * keep the usual blink. The pieces are listed too, because the blinking clips refer to them by
 * name.
 */
export const eyes: Classes = [
  ...pieces,
  blinking('momEyes', pair, usual),
  blinking('momEyesAside', pair, { ...usual, gaze: [4.6, 1.8] }),
  // down at Wynna, who stands on the right
  blinking('momEyesDown', pair, { ...usual, gaze: [4.4, 5.6], raised: 1 }),

  blinking('momEyesSad', pair, { ...usual, gaze: [4.2, 1.2], worried: true, sinks: [0.8, 2.8], frames: 40 }),
];
