/** What others wish Wynna would do, and what she is asked: one bold motif in a bubble, seen as small as a thumb. */

import { pictureSizes } from '../../../src/library/picture-sizes';
import { ball, hoppingBall } from '../../toys/hopping-ball';
import { cut, filled } from '../../workshop/artboard';
import { blob, oval, roundedBox, symmetric } from '../../workshop/curve';
import { eye, pair, mouths as plainMouths } from '../../workshop/faces';
import { corner } from '../../workshop/matrix';
import { fill, form, group, moved, stroke } from '../../workshop/paint';
import { clothIn, hairs, irises, skins, tones } from '../../workshop/palette';
import { person } from '../../workshop/person';
import type { PictureId, Pictures } from '../../workshop/picture';
import { type Arm, figure, portrait } from './front-figure';

const thick = { line: 3.4 };
/** a ring round her waist: half behind her, half before her */
const ring = (from: string, to: string) =>
  ['#9A3340', '#FF7A66', '#FFD766'].map((colour, i) => stroke(`M-118 112A118 30 0 0 ${from} 118 112`, colour, [15, 9.6, 2.4][i], to));
/**
 * The side, -1 or 1, turns only x about, so one set of joints serves both arms: raised(-1) ends at
 * -104, 30. As y grows downwards, the last joint at 30 lies above the middle one at 62, and the
 * forearm points up.
 */
const raised = (side: number): Arm => ({
  joints: [
    [side * 42, 45],
    [side * 80, 62],
    [side * 104, 30],
  ],
  hand: 'open',
  size: 1.05,
});
/**
 * Written out for each arm, since the two are not mirrored: one hand ends at 18, the other lower,
 * at 56.
 */
const dancing = {
  near: {
    joints: [
      [-42, 43],
      [-84, 52],
      [-104, 18],
    ],
    hand: 'open',
    size: 1.05,
  },
  far: {
    joints: [
      [42, 47],
      [80, 72],
      [112, 56],
    ],
    hand: 'open',
    size: 1.05,
  },
} as const satisfies Record<string, Arm>;
/**
 * The size works about the note's own origin before the shift. With size 2.3 at 166, -30 the
 * middle of the head, -8, 14, comes to 147.6, 2.2.
 */
const note = (x: number, y: number, size: number, colour: string) =>
  moved(x, y, fill(oval(-8, 14, 10, 7.6, -18), colour) + stroke('M1 12V-22Q4-10 16-8', colour, 5), size);

// ---------- things
const chocolate = form(roundedBox(-46, -58, 92, 116, 10), { fill: '#9A5B38', ink: '#552A1C', line: 3.4, shade: '#7A4228', shadeSoft: false });
/**
 * Two columns by two rows, each piece set about its middle. The lower row ends at 0 - 13 + 27 =
 * 14, just above the wrapper's edge, so nothing is drawn where the wrapper would hide it.
 */
const pieces = [-22, 22].flatMap(x => [-36, 0].map(y => form(roundedBox(x - 17, y - 13, 34, 27, 5), { fill: '#B8754C', ink: '#6B3820', line: 1.6 })));
/**
 * Wider and longer than the chocolate, 52 against 46 to each side and 66 against 58 below, so that
 * no brown shows past it.
 */
const wrapper = form(blob([-52, 22, 'c'], [-26, 30], [0, 20], [26, 30], [52, 22, 'c'], [52, 66, 'c'], [-52, 66, 'c']), clothIn('coral', thick));
const bar = group('rotate(12)', chocolate, ...pieces, wrapper);
/**
 * The dot is a line only 0.1 long; its size comes from the width of the stroke.
 */
const question = (colour: string, width: number) => stroke('M-24-34Q-22-62 4-62Q32-62 32-36Q32-18 14-8Q4-2 4 14M4 42h.1', colour, width);
/**
 * The same path twice, the broad dark one first: what stands out on each side is (30 - 19) / 2 =
 * 5.5 units of outline.
 */
const mark = question(tones.teal.ink, 30) + question(tones.sun.base, 19);

// ---------- the carer, as much of her as is seen behind Wynna
const carer = person(skins.tan, hairs.dark, 3);
const chin = symmetric([
  [0, -150],
  [56, -138],
  [82, -92],
  [80, -40],
  [54, 4],
  [0, 20],
]);
const fringe = blob(
  [-84, -34, 'c'],
  [-96, -96],
  [-62, -156],
  [0, -170],
  [62, -156],
  [96, -96],
  [84, -34, 'c'],
  [74, -92],
  [22, -132, 'c'],
  [-20, -98],
  [-72, -84],
);
/**
 * More than a face: it begins with her shoulders, and the fringe comes last to lie over the brow.
 * In _635a it is painted before Wynna and so stands behind her.
 */
const carerFace = [
  form(blob([-120, 210, 'c'], [-106, 70], [-40, 34], [40, 34], [106, 70], [120, 210, 'c']), clothIn('lilac', thick)),
  carer.face(chin, 54, -14),
  carer.nose(0, -24),
  pair(34, -52, eye({ iris: irises.brown, skin: skins.tan, tall: 17, size: 0.9 })),
  plainMouths.open,
  form(fringe, carer.hair),
].join('');

// ---------- her hands before her eyes
const hiding = (side: number): Arm => ({
  joints: [
    [side * 42, 45],
    [side * 82, 44],
    [side * 52, -18],
  ],
  hand: 'flat',
  size: 1.7,
  turn: side * 14,
});
const thinking: Arm = {
  joints: [
    [42, 47],
    [66, 88],
    [26, 46],
  ],
  hand: 'point',
  size: 1,
  turn: 20,
};
/**
 * The hands end at 44 to either side and 108 down, about the ball that _635a puts at 0, 106. Move
 * one and the other must follow.
 */
const holding = (side: number): Arm => ({
  joints: [
    [side * 42, 45],
    [side * 70, 84],
    [side * 44, 108],
  ],
  hand: 'flat',
  size: 0.95,
  turn: side * -8,
});

/** from her head down to her waist; below, the bubble cuts it off */
const bust = (id: PictureId, drawing: string, middle: number, wide: number) => {
  // Units of the drawing to one pixel, so that the picture's whole width shows wide units whatever
  // its size.
  const scale = wide / pictureSizes[id][0];
  // For _635a, 430 units about 44 begin at 44 - 215 = -171. The top stays at -212; how far down
  // the bubble reaches follows from the picture's own height.
  return cut(id, drawing, corner({ x: middle - wide / 2, y: -212, scale }), true);
};

/**
 * Within each drawing, what is joined first lies behind. In _296a the upper half of the ring
 * therefore comes before the figure, and the lower half goes in as between; swapped, the ring
 * would no longer run round her.
 */
export const pictures: Pictures = {
  _296a: filled('_296a', [...ring('1', ''), figure({ near: raised(-1), far: raised(1), between: ring('0', '').join('') })].join('')),
  _298a: filled('_298a', portrait()),
  _301a: filled(
    '_301a',
    moved(190, 170, hoppingBall, 0.62) +
      figure({
        far: {
          joints: [
            [42, 47],
            [78, 70],
            [106, 62],
          ],
          hand: 'open',
        },
      }),
  ),
  _334a: filled(
    '_334a',
    figure({
      blind: true,
      near: {
        joints: [
          [-40, 43],
          [-84, 30],
          [-104, -10],
        ],
        hand: 'open',
      },
      far: {
        joints: [
          [40, 45],
          [84, 30],
          [104, -10],
        ],
        hand: 'open',
      },
    }),
  ),
  _635a: bust('_635a', moved(122, -36, carerFace, 1.02) + figure({ near: holding(-1), far: holding(1), between: moved(0, 106, ball, 0.34) }), 44, 430),
  _638a: filled(
    '_638a',
    figure({ ...dancing, tilt: 7 }) + note(-158, -70, 1.9, tones.teal.base) + note(166, -30, 2.3, tones.coral.base) + note(150, 120, 1.6, tones.sun.shade),
  ),
  _639a: filled('_639a', portrait({ look: [5, 2] }) + moved(176, -40, bar, 1.25)),
  _670a: bust('_670a', figure({ far: thinking, tilt: 5, lips: 'round', look: [5, -4] }) + moved(178, -70, mark, 1.5), 50, 420),
  _671a: bust('_671a', figure({ near: hiding(-1), far: hiding(1), shut: true }), 0, 400),
};
