/** Wynna's head in three-quarter view, facing left: the bare head, and the hair that lies over it. */
import { blob, oval } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, fill, form, glow } from '../../workshop/paint.ts';
import { skins } from '../../workshop/palette.ts';
import { crease, shade, skin, wynna } from './look.ts';

// biome-ignore format: from the crown over the near cheek and the chin to the far one
export const chin = blob([2, -167], [59, -150], [85, -104], [85, -56], [72, -18], [40, 7], [-14, 17],
  [-62, 6], [-87, -18], [-92, -44], [-84, -72], [-87, -106], [-62, -150]);
// biome-ignore format: over the head, round the ear, fringe
const cap = blob([-86, -86, 'c'], [-92, -112], [-68, -152], [-4, -177], [60, -163], [96, -120], [101, -78], [98, -58],
  [90, -42], [78, -40], [68, -62, 'c'], [62, -56], [55, -46, 'c'],
  [54, -70], [48, -98, 'c'], [32, -112], [25, -139, 'c'], [12, -120], [-12, -110], [-29, -110, 'c'], [-25, -114], [-21, -120, 'c'],
  [-42, -107], [-59, -104], [-69, -106, 'c'], [-66, -109], [-64, -114, 'c'], [-78, -102]);

const { cheek } = skins.family;
/**
 * Three glows joined into one string: the larger cheek on the near side at x 42, the smaller on
 * the far side at -70, and a white light on the brow. The form of the face takes them as its inner
 * drawing.
 */
const blush = glow(-70, -12, 21, 17.5, cheek, 0.5) + glow(42, -14, 27.5, 19, cheek, 0.5) + glow(-40, -104, 41, 26, '#fff', 0.3);
/**
 * Painted in this order: skin, shadow, freckles, nose. The shadow is the hair's own outline,
 * shifted by 1 and 6 and clipped to the head, so once the hair lies on top only a narrow edge
 * shows below the fringe: its tip at -21, -120 throws shade at -20, -114. Change cap and the
 * shadow follows.
 */
export const face = [
  form(chin, { ...skin, shadeX: -2, shadeY: -6, shadeOpacity: 0.5, shadeSoft: true, inner: blush }),
  clip(chin, fill(cap, shade, 'transform="translate(1 6)" opacity=".75"')),
  wynna.freckles(-68, -17, 0.8) + wynna.freckles(41, -19),
  wynna.nose(-26, -26),
].join('');

const { strand, darkStrand, shine } = wynna;
const locks = [
  shine([-76, -124, 1], [-54, -151, 8], [-12, -164, 9], [22, -163, 1]),
  darkStrand([25, -139, 1.2], [27, -158, 3], [18, -171, 0.8]),
  strand([14, -143, 0.8], [-10, -130, 3], [-21, -121, 1]),
  strand([4, -150, 0.8], [-38, -135, 3], [-64, -115, 1]),
  strand([38, -146, 0.8], [58, -116, 3], [62, -76, 0.8]),
  strand([58, -148, 0.8], [84, -108, 3.4], [84, -50, 0.8]),
  shine([46, -158, 1], [72, -140, 5], [86, -112, 1]),
];
const ear = form(oval(71, -51, 12.5, 15, 8), { ...skin, inner: crease([66, -59, 1], [74, -57, 3], [71, -46, 1]) });
/**
 * The curls come first so that the cap covers their roots. The ear comes after the cap, or the
 * hair would be painted over it, and it belongs to this drawing, not to the face: whatever moves
 * the hair takes the ear along.
 */
export const hair = [
  wynna.curl(-72, -140, -1, 0.78) + wynna.curl(82, -150, 1, 0.92),
  form(cap, { ...wynna.hair, shadeOpacity: 0.9, inner: locks.join('') }),
  ear,
  daisy(-50, -142, 14, 8),
].join('');
