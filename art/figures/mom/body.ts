/** Mom from the neck to her feet. She stands on one leg, that hip pushed out. */
import { seatBelt } from '../../toys/seat-belt.ts';
import { blob, brush, oval, type Point, points, type Touch, touches } from '../../workshop/curve.ts';
import { clip, fill, form, group } from '../../workshop/paint.ts';
import { faceLine } from './head.ts';
import { belt, dress, leafy, mom, skin, sun } from './look.ts';

/**
 * Draws the figure from the neck down in two poses, standing as `body` and sitting as `seated`.
 * Both use the same neck and girdle, and the outlines of gown and lap share their points around
 * neckline and shoulders, so a change there has to be made in both. Leaves and folds are handed to
 * the dress as its inner drawing, and the parts are joined in painting order.
 */
const leaf = ([x, y, turn]: readonly [number, number, number]) =>
  group(`translate(${x} ${y}) rotate(${turn})`, fill(blob([0, -9, 'c'], [5, -1], [0, 8, 'c'], [-5, -1]), leafy));
/**
 * Each touch is x, y and the width of the brush there.
 */
const fold = (...along: Touch[]) => fill(brush(...along), dress.shade!);

const leg = (knee: Touch[], ...shape: Point[]) =>
  form(blob(...shape), { ...mom.skin, shadeX: -5, shadeY: 0, inner: fill(brush(...knee), skin.crease, 'opacity=".7"') });
// biome-ignore format: down the outside, up the inside
const legs = [
  leg(touches([-39, 294, 0.8], [-30, 298, 2.2], [-21, 294, 0.8]),
    [-52, 236], [-12, 236], [-13, 270], [-16, 296], [-12, 318], [-18, 342], [-16, 362], [-36, 362], [-37, 342], [-47, 316], [-46, 294], [-50, 268]),
  leg(touches([12, 292, 0.8], [21, 297, 2.2], [30, 291, 0.8]),
    [-2, 236], [42, 236], [40, 268], [38, 292], [45, 315], [43, 338], [50, 356], [31, 362], [27, 340], [13, 318], [8, 294], [2, 270]),
];
/** a flat shoe: the instep shows in its opening */
function shoe(shape: Point[], instep: Point[], shine: readonly [number, number, number, number, number?]) {
  // The first four instep points must run along the rim of the opening, since they alone get the
  // inked edge. Their widths come out as 1, 2.6, 2.6, 1, thin at both ends; the fifth point only
  // closes the skin shape.
  const edge = instep.slice(0, 4).map(([x, y], i): Touch => [x, y, i % 3 ? 2.6 : 1]);
  const inner = fill(blob(...instep), skin.base) + fill(brush(...edge), sun.ink!) + fill(oval(...shine), '#fff', 'opacity=".6"');
  return form(blob(...shape), { ...sun, inner });
}
/**
 * The fifth number of a shine is optional, and only the second shoe gives one.
 */
const shoes = [
  shoe(
    points([-43, 364], [-41, 352], [-27, 346], [-13, 350], [-7, 362], [-11, 371], [-39, 371]),
    points([-38, 347], [-34, 356], [-19, 356], [-14, 347], [-26, 340]),
    [-32, 362, 4.4, 1.9],
  ),
  shoe(
    points([27, 360], [29, 350], [43, 345], [57, 349], [70, 360], [68, 368], [52, 372], [31, 370]),
    points([29, 345], [34, 355], [48, 353], [53, 344], [41, 338]),
    [53, 360, 4.4, 1.9, 22],
  ),
];

// biome-ignore format: neckline, right side, hem, left side
const gown = blob([-20, 40], [0, 46], [20, 41], [45, 55], [56, 73], [48, 102], [34, 134], [37, 160], [52, 208],
  [66, 256, 'c'], [46, 269], [22, 266], [-2, 278], [-28, 272], [-54, 280], [-91, 262, 'c'], [-84, 214], [-68, 166], [-46, 132], [-49, 98], [-57, 68], [-45, 51]);
// biome-ignore format: one row above the belt, three below
const leaves = [[-28, 82, 20], [20, 94, -20], [-13, 114, 10],
  [-50, 182, 25], [8, 178, -10], [37, 200, -20], [-72, 232, 25], [-34, 216, 15], [10, 238, -20], [47, 244, -15], [-30, 257, 10]] as const;
/**
 * Each fold is broad at the hem and thins towards the belt: the first is 7 wide at y 284, 3 at 226
 * and 0.8 at 162.
 */
const folds = [
  fold([-57, 284, 7], [-51, 226, 3], [-32, 162, 0.8]),
  fold([-2, 284, 6], [-7, 230, 3], [-6, 168, 0.8]),
  fold([46, 274, 6], [33, 222, 3], [20, 162, 0.8]),
];

/**
 * Reaches down to y 65, below the gown's own neckline at y 46, so its lower edge is the neckline
 * that shows. The chin's shadow is the face outline moved down by 13: its lowest point goes from y
 * 20 to 33.
 */
const throat = blob([-13, -4], [13, -4], [14, 28], [20, 41, 'c'], [12, 55], [0, 65], [-12, 55], [-20, 41, 'c'], [-14, 28]);
/** the neck in the neckline, with the chin's shadow; lies over the dress */
const neck = [
  fill(throat, skin.base) + clip(throat, fill(faceLine, skin.shade, 'transform="translate(0 13)"')),
  ...[-1, 1].map(side => fill(brush([side * 14, 8, 2.4], [side * 14, 28, 2.6], [side * 20, 41, 1.6]), skin.ink)),
  fill(brush([-20, 40, 1.4], [-12, 55.5, 2.8], [0, 65.5, 3], [12, 55.5, 2.8], [20, 41, 1.4]), dress.ink!),
].join('');
/**
 * Slightly wider than the waist of gown and lap, so it covers both edges there.
 */
const girdle = form(blob([-48, 123, 'c'], [-8, 135], [35, 132, 'c'], [36, 145, 'c'], [-8, 149], [-51, 137, 'c']), belt);

/**
 * The legs begin at y 236, above the hem, and must come before the gown that hides their tops. The
 * girdle comes last, to lie over the folds and the cloth.
 */
export const body = [...legs, ...shoes, form(gown, { ...dress, inner: leaves.map(leaf).join('') + folds.join('') }), neck, girdle].join('');

// biome-ignore format: neckline, right side, lap, left side
const lap = blob([-20, 40], [0, 46], [20, 41], [45, 55], [56, 73], [48, 102], [36, 132], [50, 152], [74, 172], [82, 204], [76, 240, 'c'], [0, 248], [-80, 240, 'c'],
  [-88, 204], [-78, 172], [-56, 150], [-46, 130], [-49, 98], [-57, 68], [-45, 51]);
/**
 * The first three are the same as in `leaves`, since the bodice does not change; the others are
 * spread over the lap.
 */
const lapLeaves = [
  [-28, 82, 20],
  [20, 94, -20],
  [-13, 114, 10],
  [-58, 184, 25],
  [-18, 176, -10],
  [30, 184, 20],
  [62, 212, -25],
  [-36, 220, 15],
  [10, 214, -20],
] as const;
/**
 * The first runs up the middle from the front edge; the other two curve out from the waist, widest
 * halfway.
 */
const lapFolds = [
  fold([-4, 250, 8], [-6, 200, 4], [-6, 166, 0.8]),
  fold([-40, 152, 1], [-60, 166, 3], [-72, 196, 1]),
  fold([36, 152, 1], [56, 168, 3], [68, 198, 1]),
];
/** from her neck to her lap, as she sits */
export const seated =
  form(lap, { ...dress, inner: lapLeaves.map(leaf).join('') + lapFolds.join('') }) +
  neck +
  girdle +
  clip(lap, seatBelt('M-50 58C-20 96 24 132 60 156') + seatBelt('M-90 172Q-4 176 90 160'));
