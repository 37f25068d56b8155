/** What the seated carer says hangs beside her temple; her mouth speaks as soon as it can be read. */
import type { Standing } from '../../stage/index.ts';
import type { Limbed } from '../motion/act.ts';
import { bubble } from '../motion/bubble.ts';
import { during, except } from '../motion/scripts.ts';
import { sitting } from './rig.ts';

/** her bubbles: the corner by which each hangs, how large it is at first and when it is read */
const bubbles = {
  carerTraySpeech: [{ rx: -114.2, ry: 66.7 }, 0.184, 0.84],
  carerSpeech: [{ rx: -99.8, ry: 59.2 }, 0.289, 0.93],
  ethanSpeech: [{ rx: -114.2, ry: 66.5 }, 0.228, 0.61],
  somebodySpeech: [{ rx: -139.2, ry: 77.9 }, 0.124, 0.6],
} as const satisfies Record<string, readonly [Standing, number, number]>;

export interface Saying extends Standing {
  /** the bubble and its frame */
  says: readonly [of: keyof typeof bubbles, frame: number];
  /** It begins to grow, has grown, begins to shrink and is gone. */
  frames: readonly [from: number, grown: number, until: number, end: number];
  /** over the heads of those who stand beside her it may be larger */
  size?: number;
  /** between two sentences her mouth is shut */
  pause?: readonly [from: number, until: number];
}
/** She is turned over in every room, and her words with her: so they read from left to right. Where she leans, they lean back. */
export const saying = ({ says: [of, start], frames, size = 1, pause: _, ...place }: Saying) => {
  const [corner, small, full] = bubbles[of];
  return bubble({ of, start, ky: 180, ...corner, ...place, small: { scale: small }, full: { scale: full * size }, frames });
};

/** The same in the stack of an act on the floor; others lie before her eyes. */
export const speaking = (words: Saying, ...others: readonly Limbed[]) => {
  const [, from, until] = words.frames;
  const { pause } = words;
  return {
    mouth: { ...except(from, until), ...(pause && during(...pause)), 0: {} },
    stack: [
      saying(words),
      'farHand',
      sitting.nose,
      'mouth',
      sitting.speech({ ...during(from, until), ...(pause && except(...pause)) }),
      ...others,
      ...sitting.rest,
    ],
  } as const;
};
