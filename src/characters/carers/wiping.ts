/** She wipes Matt's face: out of the corners, round the cheeks, and a dab on his nose. */
import type { Classes } from '../../library/game.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { ends } from '../motion/scripts.ts';
import { atTable } from './feeding.ts';
import { fisted } from './fist.ts';
import { figures, hands, mouths, onChair, resting, sitting } from './rig.ts';

// biome-ignore format: up, four strokes, and back
const strokes = fisted([
  [0, -42, -62, 96], [10, -38, -82, 110], [20, -82, -62, 82, 'hit'], [24, -86, -56, 88], [29, -93, -62, 100], [35, -88, -70, 96], [40, -82, -62, 82],
  [44, -86, -56, 88], [49, -93, -62, 100], [55, -88, -72, 98], [60, -84, -66, 86], [69, -42, -62, 96],
]);
// biome-ignore format: a row for each part
const motion: Motion = { held: { near: strokes.held, far: resting(figures.seated, 'far').far }, keys: {
  all: [[10], [20, { x: -12 }], [60, { x: -12 }], [69]],
  body: [[10, { stretch: 0.012, lean: 1 }], [20, { lean: -13 }, 'hit'], [29, { lean: -15 }], [40, { lean: -13 }], [49, { lean: -15 }], [60, { lean: -13 }], [69]],
  head: [[10, { turn: 5, y: -1 }], [21, { turn: 2, x: 6 }], [30, { turn: 6, x: 6 }], [41, { turn: 1, x: 6 }], [50, { turn: 6, x: 6 }], [61, { turn: 2, x: 6 }], [69]],
  hair: [[5, { turn: 0.6 }], [16, { turn: 1.8 }], [23, { turn: -1.6 }], [31, { turn: 1 }], [41, { turn: -0.8 }], [51, { turn: 0.8 }], [61, { turn: -0.6 }], [66, { turn: -1.4 }], [69]],
  near: strokes.hand,
} };
/**
 * Tied to the near hand, the tissue needs no path: it goes wherever the strokes take that hand.
 * Its place and turn count from the hand, so they have to be set again if the grip changes.
 */
const tissue: Limbed = { part: 'nearHand', of: 'wipingTissue', x: -13.6, y: 32.4, turn: -36, scale: 1.189 };
/**
 * She looks at him from the frame of the first touch, 20, until just before her hand is home again
 * at 69. The result has two halves, keys for her own eyes and a layer for the other pair, and the
 * clip must use both.
 */
const atMatt = sitting.glance('carerEyesGlance', 20, 68);

/**
 * Matt's clip is synched from its first frame and does not loop, so it runs in step with hers:
 * moving a stroke means looking at his frames too. Strokes, body and mouth are all back at 69, the
 * last of the 70 frames, where the script ends the clip.
 */
export const wiping: Classes = [
  onChair({
    name: 'carerWipesMatt',
    frames: 70,
    motion,
    wears: { eyes: 'carerEyesDown' },
    pose: { nearHand: hands.near.grip, mouth: { 20: mouths.laugh, 69: mouths.calm } },
    keys: { eyes: atMatt.own },
    stack: atTable([tissue], 'bowlWithSpoon', { of: 'mattWiped', mode: 'synched', start: 0, loop: false }, atMatt.other),
    scripts: { 69: ends() },
  }),
];
