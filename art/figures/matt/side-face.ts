/** Matt's head from the side, facing right, his mouth near 0, 0; and what moves in his face, each piece about its own middle. */
import { blob, brush, oval, points } from '../../workshop/curve.ts';
import { clip, crescent, fill, form, glow, group, linear, moved, stroke } from '../../workshop/paint.ts';
import { face, irises, skins } from '../../workshop/palette.ts';
import { matt, skin } from './look.ts';
import { mouths as childMouths } from './mouths.ts';

/**
 * Draws the head as one layered string without eyes or mouth, and those as separate small drawings
 * that side.ts scales, turns and, for the far eye, mirrors. The two eye openings are kept as
 * points because they serve twice: here they shape the white and its shade, and side.ts makes from
 * them the outlines that clip the pupils. Whoever changes an opening changes both, and has to
 * redraw the lashes that follow its upper edge.
 */
const { crease, strand, darkStrand } = matt;
const skull = blob(
  [4, -158],
  [60, -146],
  [86, -108],
  [87, -76],
  [98, -38],
  [90, -8],
  [60, 14],
  [18, 21],
  [-34, 12],
  [-72, -12],
  [-86, -54],
  [-84, -110],
  [-56, -146],
);
// biome-ignore format: back of the head, round the ear, fringe
const cap = blob([88, -84, 'c'], [94, -112], [70, -150], [8, -170], [-56, -160], [-92, -124], [-100, -82], [-97, -54],
  [-89, -34, 'c'], [-83, -40], [-74, -26, 'c'], [-73, -44], [-60, -66, 'c'], [-60, -86],
  [-50, -104, 'c'], [-32, -116], [-14, -124, 'c'], [2, -115], [20, -118], [34, -130, 'c'], [44, -117], [58, -114], [70, -122, 'c'], [82, -106]);
const cheeks = glow(-30, -6, 30, 21, skins.family.cheek, 0.5) + glow(78, -8, 20, 19, skins.family.cheek, 0.5);
/**
 * Shine and strands are the inner drawing of the hair; the strands start thin at its lower edge,
 * swell and thin out again towards the crown.
 */
const locks = [
  matt.shine([-70, -126, 1], [-44, -150, 8], [-4, -160, 8], [30, -155, 1]),
  darkStrand([34, -128, 1], [34, -148, 3.4], [22, -164, 0.8]),
  strand([-14, -122, 1], [-10, -140, 3], [0, -154, 0.8]),
  strand([-52, -100, 1], [-58, -122, 3], [-48, -142, 0.8]),
  strand([-84, -42, 1], [-90, -70, 3.4], [-82, -106, 0.8]),
];
/**
 * Painted from back to front. The curl comes first, so the skull covers its root. The hair's shade
 * is the cap moved 1 across and 6 down, clipped to the skull so that it falls on skin only; the
 * cap then covers all but the strip below the fringe. The ear comes last because it lies over the
 * hair.
 */
export const head = [
  matt.curl(2, -178, 1, 0.66),
  form(skull, { ...skin, shadeX: -2, shadeY: -6, shadeOpacity: 0.5, inner: cheeks + glow(46, -102, 42, 22, '#fff', 0.3) }),
  clip(skull, fill(cap, skins.family.shade, 'transform="translate(1 6)" opacity=".7"')),
  matt.freckles(-28, -12) + matt.freckles(76, -13, 0.7),
  moved(30, -21, crease([-7, 0, 1.4], [0, 5, 4], [7, 0, 1.4]) + fill(oval(-1, -4, 3.4, 2.2), '#fff', 'opacity=".7"')),
  form(cap, { ...matt.hair, inner: locks.join('') }),
  form(oval(-66, -42, 15, 18, -8), { ...skin, inner: crease([-61, -53, 1], [-72, -47, 3.6], [-67, -31, 1]) }),
].join('');

/** the shape that clips the pupil */
export const opening = points([-20.5, 3], [-17, -12], [-4, -19.4], [12, -15.9], [20, -2.9], [17.5, 12.1], [3, 18.9], [-13.5, 13.6]);
/** the same while his lids are heavy */
export const drowsyOpening = points([-20.5, 4], [-12, -3.4], [-1, -5.4], [12, -4.2], [20, 2], [16, 11.6], [3, 16.4], [-13, 12.4]);
const [deep, green, pale] = irises.green;
/**
 * The rim is stroked on a smaller oval about the same middle: 16.2 plus half of 2.1 is 17.25, so
 * its outer edge meets the disc's 17.2.
 */
const disc = oval(1.2, 1.4, 17.2, 17.5);
/**
 * White and iris are shaded by the same offsets and, with the eye wide open, from the same
 * outline, so the shade runs on across both while the pupil is centred.
 */
const shadow = (outline: string) => crescent(outline, 1, 6.5, '#40476B', 0.3, true);
/** it goes with the pupil */
const iris = [
  fill(disc, linear(0, -17, 0, 18.4, deep, [0.45, green], [1, pale])),
  stroke(oval(1.2, 1.4, 16.2, 16.5), deep, 2.1, 'opacity=".75"'),
  fill(brush([-8, 9.7, 1], [1.2, 13.6, 3.6], [10.4, 9.7, 1]), '#fff', 'opacity=".42"'),
  clip(disc, shadow(blob(...opening))),
].join('');
/**
 * The outline is a finished path, so the wide and the drowsy eye can share this; the clip keeps
 * the shade from spilling over the edge.
 */
const ball = (outline: string) => fill(outline, face.white) + clip(outline, shadow(outline));
/**
 * These follow the upper edge of opening, a unit or two outside it, and are thickest towards the
 * outer corner, where they end in a thin tip.
 */
const lashes = brush([20, -5.3, 2.4], [12.6, -16.9, 4.6], [-2, -21, 6.4], [-16, -13.3, 7.2], [-22, -1.7, 5.4], [-26.5, -0.3, 1]);
const shut = brush([-23, 2, 2.4], [-13, 12, 6], [1, 15, 7], [14, 11, 5.6], [22, 2, 2.2]);
/**
 * The iris belongs to the pupil's piece, so the highlights travel with the gaze. The worried brow
 * climbs from 6 to -7 towards the middle of the face; as the far eye is mirrored, both brows rise
 * towards each other.
 */
export const eyes = {
  white: ball(blob(...opening)) + fill(lashes, face.lash),
  shut: fill(shut, face.lash) + crease([-12, -7, 0.8], [1, -10, 2.4], [13, -7, 0.8]),
  pupil: iris + moved(1.2, 1, fill(oval(0, 0, 9.8, 10), face.pupil) + fill(oval(-2, -7, 6.2, 5.8), '#fff') + fill(oval(6.4, 6.6, 2.8), '#fff')),
  lowerLid: crease([-10, 20, 0.8], [2, 22.4, 2.4], [13, 19.4, 0.8]),
  brow: moved(2, -39, darkStrand([-13, 3.4, 2.4], [-1, -3, 6.6], [13, 1, 2.4])),
  worry: moved(2, -37, darkStrand([-12, 6, 2.4], [0, 0.6, 6.4], [13, -7, 3.2])),
};
const lowLashes = brush([20.4, 1.8, 2.2], [12, -5, 4.8], [-1, -6.6, 6.4], [-13, -3.4, 6.8], [-21.4, 4, 5], [-26.4, 4.6, 1]);
/**
 * White, lashes and crease only: there is no pupil in this drawing, and drowsyOpening is exported
 * to clip one.
 */
export const drowsy = ball(blob(...drowsyOpening)) + fill(lowLashes, face.lash) + crease([-13, -13, 0.8], [0, -17, 2.4], [13, -13, 0.8]);

/**
 * Shared by the mouths drawn here. Without as const, drop would widen to a list of any length
 * instead of a pair.
 */
const lip = { fill: face.mouth, ink: face.lips, line: 1.8, drop: [0, 0] } as const;
const tongue = fill(oval(0, 12, 11, 7), face.tongue);
/**
 * The side is -1 or 1 and mirrors the tooth; the inner edges at 0.6 leave a gap of 1.2 between the
 * two.
 */
const tooth = (side: number) => fill(blob([side * 6.4, -13], [side * 0.6, -14], [side * 0.6, -6], [side * 6, -5.4]), '#fff');
const pucker = form(oval(0, 0, 6.4, 7.4), { ...lip, fill: '#F4827E' });
/**
 * Five moods are the shared child's mouths, only scaled, so a change in mouths.ts shows here too;
 * the other four are drawn in place. The keys are what side.ts maps to pictures, and its Record
 * won't compile if a mood has none.
 */
export const mouths = {
  rest: group('scale(1.08)', childMouths.rest),
  laugh: group('scale(1.1 1.14)', childMouths.open),
  tense: group('scale(1.05 1.15)', childMouths.sad),
  sob: group('scale(1.16 1.2)', childMouths.cry),
  oh: group('scale(1.15)', childMouths.oh),
  wail: form(blob([-21, 12], [-17, -6], [0, -13], [17, -6], [21, 12], [11, 13], [0, 10], [-11, 13]), { ...lip, inner: tongue + tooth(-1) + tooth(1) }),
  pout:
    fill(brush([-13, 4, 1.6], [-5, -3, 4], [0, -1.6, 4.4], [5, -3, 4], [13, 4, 1.6]), face.lips) + fill(brush([-8, 5, 1], [0, 8.4, 5], [8, 5, 1]), '#F4827E'),
  kiss: pucker + fill(brush([-3, -0.4, 1], [0, 1, 2.4], [3, -0.4, 1]), face.lips) + fill(oval(-2, -4, 2, 1.2), '#fff', 'opacity=".7"'),
  eat: form(blob([-12, -3], [-8, -11], [0, -13], [8, -11], [12, -3], [9, 9], [0, 13], [-9, 9]), { ...lip, inner: tongue + tooth(-1) + tooth(1) }),
};

/** both eyes squeezed shut in crying, about the middle between them; the left one and its mirror image */
const squeezed = [
  fill(brush([-21, 3, 2.4], [-9, 1, 6], [4, 5, 6.4], [17, 11, 2]), face.lash),
  fill(brush([-20, 16, 1], [-4, 14, 4.4], [14, 14, 1.4]), face.lash, 'opacity=".55"'),
  crease([-16, -8, 0.8], [0, -7, 2.6], [15, 0, 0.8]),
  moved(1, -20, darkStrand([-15, 5, 2.4], [0, 1, 6.4], [14, 12, 3])),
].join('');
export const crying = moved(-34, 0, squeezed) + group('scale(-1 1)', moved(-34, 0, squeezed));
