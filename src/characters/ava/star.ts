/** The little star of Ava's rhyme. */
import type { Classes } from '../../library/game.ts';
import type { Track } from '../../stage/index.ts';
import type { Course, Key, Limbed } from '../motion/act.ts';
import { during } from '../motion/scripts.ts';

/** five soft points, 57 units across */
const outline =
  'M-3.2-24.2Q0-30 3.2-24.2L6.2-18.7Q9.4-12.9 15.9-11.7L22-10.5Q28.5-9.3 24-4.4L19.7 0.1Q15.2 4.9 16 11.5L16.8 17.7Q17.6 24.3 11.6 21.5L6 18.8Q0 16-6 18.8L-11.6 21.5Q-17.6 24.3-16.8 17.7L-16 11.5Q-15.2 4.9-19.7 0.1L-24-4.4Q-28.5-9.3-22-10.5L-15.9-11.7Q-9.4-12.9-6.2-18.7Z';
/**
 * Four points, 20 units from tip to tip; the curves pull in towards the middle, so the sides are
 * hollow.
 */
const glint = 'M0-10Q1.4-1.4 10 0 1.4 1.4 0 10-1.4 1.4-10 0-1.4-1.4 0-10Z';
/**
 * Face and rim share these keys so that they turn as one. Each key needs a scale, because the rim
 * multiplies it by 1.17: at frame 5, 1.08 becomes about 1.26.
 */
const twinkles = { 5: { turn: 9, scale: 1.08, ease: 1 }, 13: { turn: -9, scale: 0.96 }, 18: { turn: 0, scale: 1 } };

/** On her fingertip it swells with every beat. */
const swelling: Track['keys'] = {
  3: { scale: 0.55, ease: 1 },
  9: { scale: 0.32 },
  14: { scale: 0.66, ease: 1 },
  20: { scale: 0.42 },
  25: { scale: 0.78, ease: 1 },
  31: { scale: 0.52 },
  36: { scale: 0.9, ease: 1 },
  42: { scale: 0.66 },
  46: { scale: 0.8 },
};
/**
 * The rim is the same outline, only larger, so it has to stay behind the face or it would cover
 * it.
 */
export const stars: Classes = [
  {
    name: 'avaStar',
    layers: [
      { draw: glint, fill: '#ffffff', x: -8, y: -9, scale: 0.7, keys: { 5: { scale: 1.1 }, 13: { scale: 0.4 }, 18: { scale: 0.7 } } },
      {
        draw: outline,
        fill: {
          from: [0, -26],
          to: [0, 24],
          stops: [
            [0, '#FFE27A'],
            [1, '#FFBE3B'],
          ],
        },
        keys: twinkles,
      },
      {
        draw: outline,
        fill: '#B4701C',
        scale: 1.17,
        keys: Object.fromEntries(Object.entries(twinkles).map(([at, key]) => [at, { ...key, scale: 1.17 * key.scale }])),
      },
    ],
  },
  { name: 'avaTwinkle', layers: [{ of: 'avaStar', scale: 0.1, keys: swelling }] },
];

/**
 * The middle of her hovering from frame 60 to 120: the keys in between change only y, by 4 to 6
 * units, and rock the turn 8 degrees to either side of 360.
 */
const above = { x: 50, y: -240 };
/**
 * Size counts from the full star, so -1 both ways leaves nothing of it.
 */
const gone = { wide: -1, tall: -1 };
/** Up it flies from her finger, hangs in the sky while she wonders, and comes down into her hands. */
// biome-ignore format: a row
const flight: readonly Key<Course>[] = [[51, { x: -62, y: -96 }], [53, { x: -104, y: -186, turn: 60 }], [56, { x: -40, y: -268, turn: 200 }], [60, { ...above, turn: 360, wide: 0.2, tall: 0.2 }], [68, { ...above, y: -246, turn: 352 }], [82, { ...above, y: -236, turn: 368 }], [97, { ...above, y: -246, turn: 352 }], [112, { ...above, y: -236, turn: 368 }], [120, { ...above, y: -242, turn: 360 }], [126, { x: 96, y: -84, turn: 500, wide: -0.3, tall: -0.3 }], [130, { x: 78, y: -36, turn: 560, ...gone }]];
/**
 * Tied to her near hand, it goes where the hand goes. Its span ends at 51, where the flying star's
 * begins; move one and the other must follow, or there are two stars or none.
 */
export const onFinger: Limbed = { part: 'nearHand', of: 'avaTwinkle', x: -8, y: 47, mode: 'synched', keys: during(4, 51) };
/**
 * No part carries it, so the path alone places it. The span matches the first and last keys of the
 * flight.
 */
export const inTheSky: Limbed = { of: 'avaStar', path: flight, keys: during(51, 130) };
