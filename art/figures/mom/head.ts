/** Mom's head, upright, her mouth near 0, 0. Fringe, ears and earrings lie over the face; the rest of her hair hangs behind her. */
import { blob, brush, symmetric, type Touch } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, fill, form } from '../../workshop/paint.ts';
import { hair, mom, skin } from './look.ts';

export const faceLine = symmetric([
  [0, -156],
  [44, -149],
  [69, -114],
  [73, -72],
  [68, -34],
  [44, 4],
  [0, 20],
]);
// biome-ignore format: left temple, over the crown, right temple, and back under the parting
const fringe = blob([-78, -30, 'c'], [-86, -66], [-82, -118], [-52, -160], [0, -172], [52, -160], [82, -118], [86, -66],
  [78, -30, 'c'], [74, -62], [62, -92], [34, -118], [22, -140, 'c'], [6, -119], [-22, -103], [-54, -94], [-72, -70]);
const locks = [
  mom.shine([-66, -112, 1], [-46, -142, 7], [-14, -156, 8], [14, -158, 1]),
  mom.darkStrand([22, -140, 1], [24, -156, 3], [16, -168, 0.8]),
  mom.strand([14, -141, 0.8], [-20, -118, 3.4], [-62, -98, 0.8]),
  mom.strand([32, -142, 0.8], [62, -112, 3.4], [78, -62, 0.8]),
];
export const face = [
  mom.ear(-73, -46, -1, 0.8) + mom.ear(73, -46, 1, 0.8) + daisy(-76, -26, 7) + daisy(76, -26, 7),
  mom.face(faceLine, 46, -18, 0.85),
  clip(faceLine, fill(fringe, skin.shade, 'transform="translate(1 6)" opacity=".75"')),
  mom.freckles(-45, -23, 0.8) + mom.freckles(45, -23, 0.8) + mom.nose(0, -27),
  form(fringe, { ...mom.hair, inner: locks.join('') }),
].join('');

// biome-ignore format: right side down to its tip, the nape, the left tip and up
const loose = blob([0, -172], [56, -162], [83, -118], [87, -64], [86, -22], [93, 14], [98, 40], [110, 52, 'c'], [97, 68], [76, 70], [58, 60],
  [30, 56], [0, 50], [-36, 60], [-58, 66], [-78, 78], [-100, 72], [-108, 54, 'c'], [-96, 44], [-92, 16], [-85, -22], [-87, -64], [-83, -118], [-56, -162]);
const lock = (...along: Touch[]) => fill(brush(...along), hair.base);
const lengths = [
  mom.darkStrand([-62, -6, 1], [-78, 34, 4], [-72, 70, 1]),
  mom.darkStrand([62, -6, 1], [76, 30, 4], [78, 64, 1]),
  lock([-84, 0, 1], [-90, 34, 3.4], [-96, 62, 1]),
  lock([84, -2, 1], [88, 30, 3.4], [96, 56, 1]),
];
export const back = mom.curl(10, -186, 1, 1.02) + form(loose, { ...mom.hair, fill: hair.shade, shade: hair.strand, inner: lengths.join('') });
