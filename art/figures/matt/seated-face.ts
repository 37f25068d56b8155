/** Matt's head from the front, his mouth at 0, 0; and what moves in his face, each piece about its own middle. */
import { blob, brush, mirrored, oval, type Point, points } from '../../workshop/curve.ts';
import { clip, crescent, fill, form, glow, linear, moved, stroke } from '../../workshop/paint.ts';
import { face, irises, skins } from '../../workshop/palette.ts';
import { matt, skin } from './look.ts';

const { crease, strand } = matt;
/**
 * One half of the skull, from beside the crown down to beside the chin. The other half is its
 * mirror image in reverse order, so the outline goes on round: [50, 15], [0, 24], [-50, 15].
 */
const right = points([50, -150], [80, -118], [87, -78], [96, -40], [86, -8], [50, 15]);
const skull = blob([0, -158], ...right, [0, 24], ...mirrored(right).reverse());
// biome-ignore format: round the head, then the fringe
const cap = blob([-95, -62, 'c'], [-99, -98], [-82, -140], [-46, -165], [0, -172], [46, -166], [82, -140], [99, -98], [95, -62, 'c'],
  [89, -80], [84, -98, 'c'], [74, -102], [62, -109], [55, -121, 'c'], [42, -109], [26, -112], [14, -131, 'c'], [-2, -111], [-25, -106],
  [-45, -121, 'c'], [-53, -106], [-66, -99], [-82, -97, 'c'], [-88, -80]);
const cheeks = [-66, 66].map(x => glow(x, -8, 30, 21, skins.family.cheek, 0.52)).join('');
/**
 * The side is -1 or 1 and flips every x. The ear reaches from about 80 to 106, and the skull, 96
 * at its widest, is painted later and hides its inner part.
 */
const ear = (side: number) =>
  form(oval(side * 93, -42, 13.4, 16.6), { ...skin, inner: crease([side * 91, -51, 1], [side * 98, -45, 3.2], [side * 93, -35, 1]) });
const locks = [
  matt.shine([-74, -126, 1], [-46, -152, 8], [-10, -161, 8], [22, -159, 1]),
  matt.darkStrand([14, -129, 1], [16, -147, 3.4], [8, -165, 0.8]),
  strand([-43, -119, 1], [-44, -136, 3], [-32, -154, 0.8]),
  strand([56, -119, 1], [57, -136, 3], [46, -152, 0.8]),
  strand([-81, -96, 1], [-87, -110, 2.8], [-82, -126, 0.8]),
  strand([83, -97, 1], [88, -110, 2.8], [82, -126, 0.8]),
];
/**
 * Painted from back to front. Curl and ears go first, to be partly covered. The fringe's shadow is
 * the cap's own outline shifted by 1 and 6 and clipped to the skull, so it falls on the face and
 * not beside it. The hair itself comes last.
 */
export const head = [
  matt.curl(10, -180, 1, 0.64),
  ear(-1) + ear(1),
  form(skull, { ...skin, shadeX: -2, shadeY: -6, shadeOpacity: 0.5, inner: cheeks + glow(-24, -104, 44, 24, '#fff', 0.3) }),
  clip(skull, fill(cap, skins.family.shade, 'transform="translate(1 6)" opacity=".7"')),
  matt.freckles(-65, -13) + matt.freckles(65, -13),
  moved(1, -20, crease([-6.6, 0, 1.3], [0, 4.6, 3.8], [6.6, 0, 1.3]) + fill(oval(-1, -3.8, 3.2, 2.1), '#fff', 'opacity=".7"')),
  form(cap, { ...matt.hair, inner: locks.join('') }),
].join('');

// ---------- eyes
const [top, low] = [-19.4, 18.9];
/**
 * Heights are shares of top and low, so changing these two opens or narrows the eye while its
 * corners stay nearly in place: the second point lies at -19.4 × 0.62, about -12.
 */
export const opening: Point[] = [
  [-20.5, 3],
  [-17, top * 0.62],
  [-4, top],
  [12, top * 0.82],
  [20, top * 0.2 + 1],
  [17.5, low * 0.64],
  [3, low],
  [-13.5, low * 0.72],
];
/**
 * What stays open of a half-shut eye. It must lie wholly inside the lids, because it is cut out of
 * them as a hole by the even-odd rule; a piece outside would be filled with skin instead.
 */
const narrow = blob([-20.5, 4, 'c'], [-12, -3.4], [-1, -5.4], [12, -4.2], [20, 2, 'c'], [16, 11.6], [3, 16.4], [-13, 12.4]);
/**
 * The same eight points as the opening, pushed outwards by a unit or two (-20.8 against -19.4 at
 * the top), so that no rim of white shows round a shut eye.
 */
const lids = blob(
  [-21.6, 3],
  [-17.8, top * 0.64],
  [-4, top - 1.4],
  [12.4, top * 0.85],
  [21, top * 0.2 + 1],
  [18.4, low * 0.68],
  [3, low + 2.2],
  [-14.4, low * 0.78],
);
const [deep, green, pale] = irises.green;
const disc = oval(1.2, 1.4, 17.4, 17.7);
/**
 * One shadow for white and iris, clipped to each in turn, so that the shading under the upper lid
 * runs on across both.
 */
const shadow = crescent(blob(...opening), 1, 6.5, '#40476B', 0.3, true);
/** it goes with the pupil: a look aside shows more of the white */
export const iris = [
  fill(disc, linear(0, -17, 0, 18.4, deep, [0.45, green], [1, pale])),
  stroke(oval(1.2, 1.4, 16.4, 16.7), deep, 2.1, 'opacity=".75"'),
  fill(brush([-8, 9.7, 1], [1.2, 13.6, 3.6], [10.4, 9.7, 1]), '#fff', 'opacity=".42"'),
  clip(disc, shadow),
].join('');
/**
 * The lids are filled with the plain colour of his skin, so they merge with the face around them.
 */
const { base } = skins.family;
/** the left one as seen; the other is its mirror image */
export const eye = {
  white: fill(blob(...opening), face.white) + clip(blob(...opening), shadow),
  pupil: moved(1.2, 1, fill(oval(0, 0, 9.8, 10), face.pupil) + fill(oval(-2, -7, 6, 5.4), '#fff') + fill(oval(6.4, 6.6, 2.8), '#fff')),
  open: fill(brush([20, -5.3, 2.4], [12.6, -16.9, 4.6], [-2, -21, 6.4], [-16, -13.3, 7.2], [-22, -1.7, 5.4], [-26.5, -0.3, 1]), face.lash),
  half:
    fill(lids + narrow, base, 'fill-rule="evenodd"') +
    crease([-13, -13, 0.8], [0, -17, 2.4], [13, -13, 0.8]) +
    fill(brush([20.4, 1.8, 2.2], [12, -5, 4.8], [-1, -6.6, 6.4], [-13, -3.4, 6.8], [-21.4, 4, 5], [-26.4, 4.6, 1]), face.lash),
  shut:
    fill(lids, base) +
    fill(brush([-23, 2, 2.4], [-13, 11, 6], [1, 14, 7], [14, 10, 5.6], [22, 1, 2.2]), face.lash) +
    crease([-12, -8, 0.8], [1, -11, 2.4], [13, -8, 0.8]),
  lowerLid: moved(0, 21.4, crease([-10, 0, 0.8], [2, 2.4, 2.4], [13, -0.6, 0.8])),
  brow: moved(-1.5, -39.5, matt.darkStrand([-13, 3.4, 2.4], [-1, -3, 6.6], [13, 1, 2.4])),
};
/**
 * The side, -1 or 1, mirrors the tooth; 0.6 on either side leaves a narrow gap between the two.
 */
const tooth = (side: number) => fill(blob([side * 6.4, -16], [side * 0.6, -17], [side * 0.6, -9], [side * 6, -8.4]), '#fff');
/**
 * The tongue is centred at 16, near the lower edge at 17, so only its upper half rises into the
 * mouth. The teeth are added after it and hang from the upper edge.
 */
export const yawn = form(blob([-15, -2], [-10, -13], [0, -16], [10, -13], [15, -2], [11, 12], [0, 17], [-11, 12]), {
  fill: face.mouth,
  ink: face.lips,
  line: 1.7,
  drop: [0, 0],
  inner: fill(oval(0, 16, 11, 9), face.tongue) + tooth(-1) + tooth(1),
});
