/** Wynna below the head, from the front. She stands on the right leg as seen, the other knee turns in. */
import { blob, brush, oval, type Point, points } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, crescent, fill, form, group, limb } from '../../workshop/paint.ts';
import { dress, outfits, type Wear } from './clothes.ts';
import { chin } from './front-head.ts';
import { base, crease, ink, shade, skin } from './look.ts';

// ---------- arms: the forearm on the left serves both
export type Spot = readonly [x: number, y: number];
/** shoulder, elbow, wrist */
export const joints = {
  near: [
    [-41.7, 42.4],
    [-63.9, 83.6],
    [-59, 115.4],
  ],
  far: [
    [42, 47.3],
    [61.7, 83.6],
    [56.8, 115.4],
  ],
} as const satisfies Record<string, readonly Spot[]>;
const thick = { ...skin, line: 2.3, shadeX: -2.4, shadeY: -1 };
export const upperArm = (shoulder: Spot, elbow: Spot) => limb(shoulder, elbow, 9.4, 8.8, { ...thick, closed: true, bulge: 1.04 });
/** It lies over the upper arm, whose end is the outline of the elbow; only towards her dress it brings a line of its own, which fades. */
export const forearm = (elbow: Spot, wrist: Spot, inwards: 1 | -1 = 1) =>
  limb(elbow, wrist, 9, 5, { ...thick, root: 4.6, bulge: 1.14, bend: -0.6 }) +
  group(`translate(${elbow})`, fill(brush([inwards * 10, 2, 2.4], [inwards * 9.3, -2.4, 1.9], [inwards * 7.4, -5.2, 0.4]), ink));

// ---------- legs: leg and foot are one shape, so first all of them in ink, then all in skin
const footAt = (side: number) => `translate(${side < 0 ? -36.3 : 37.6} 235.8) scale(${-side * 0.93} .93) rotate(22)`;
const sole = blob([-10, -14], [-13, -4], [-12.6, 5], [-4, 9.6], [6, 9], [13.4, 4], [13, -4], [9, -14]);
const toes = points([9.6, 7.2], [3.4, 10], [-1.8, 10.6], [-6.6, 9.6], [-10.8, 7]).map(([x, y], i) => ({ x, y, radius: [4.3, 3.6, 3.4, 3.2, 2.9][i] }));
// biome-ignore format: an outline a line
const shanks = [
  blob([-54, 158], [-3, 158], [-5, 192], [-11, 209], [-20, 224], [-22, 236], [-47, 236], [-49, 224], [-46, 208], [-54, 188]),
  blob([3, 158], [54, 158], [55, 190], [50, 208], [48, 224], [48, 236], [24, 236], [21, 224], [16, 209], [5, 190]),
];
const inked = (path: string) => fill(path, ink, `stroke="${ink}" stroke-width="5.2" stroke-linejoin="round"`);
const shaded = (path: string, x: number, y: number) => fill(path, base) + clip(path, crescent(path, x, y, shade));
const foot = [sole, ...toes.map(({ x, y, radius }) => oval(x, y, radius))];
const gaps = toes.slice(1).map(({ x, y, radius }) => fill(brush([x + radius, y - 2.8, 0.5], [x + radius, y + 1.8, 1.6]), ink, 'opacity=".75"'));
const bareFoot = (side: number) => group(footAt(side), ...foot.map(path => fill(path, base)), clip(sole, crescent(sole, side * 2.4, -1, shade)), ...gaps);
const legs = [
  ...shanks.map(inked),
  ...[-1, 1].map(side => group(footAt(side), ...foot.map(inked))),
  ...shanks.map(path => shaded(path, -4, -2)),
  bareFoot(-1) + bareFoot(1),
  crease([-36, 207, 0.8], [-27, 212, 2.2], [-17, 208, 0.8]) + crease([24, 208, 0.8], [34, 212, 2.2], [43, 208, 0.8]),
  crease([-40, 228, 0.6], [-33, 231, 1.8], [-26, 229, 0.6]) + crease([27, 229, 0.6], [34, 231, 1.8], [41, 228, 0.6]),
].join('');

const pink = { ...outfits.pink.paint.look, line: 2.2, shadeX: -2, shadeY: -3 };
/** broad, as on the pair that stands on the floor */
// biome-ignore format: upper and lower edge
const strapLine: Point[] = [
  [-14.6, -10.4, 'c'], [-6, -8.4], [5, -8.6], [13, -11, 'c'],
  [14, -1.6, 'c'], [4, 2], [-6, 2], [-16, -1, 'c'],
];
const sandals = {
  /** lies under the foot */
  sole: form(blob([-9, -10.6], [-15.6, -3], [-15.8, 7], [-7, 13.4], [4, 14], [14.6, 10], [16.4, 0], [11, -10.6]), { ...pink, drop: [0, 0.6] }),
  strap: form(blob(...strapLine), { ...pink, line: 1.9, drop: [0, 0.3] }) + daisy(-0.8, -4.4, 6.6, 8),
};
/** of the left foot as seen, which serves both */
export const sandal = (piece: keyof typeof sandals) => group(footAt(-1), sandals[piece]);
const shoes = (piece: keyof typeof sandals) => sandal(piece) + group(footAt(1), sandals[piece]);

/** everything below the head but the arms */
export const body = (wear: Wear, shod = false) => [shod ? shoes('sole') : '', legs, shod ? shoes('strap') : '', dress(wear, 'front', chin)].join('');
// biome-ignore format: neck, chest, hips
const trunk = blob([-13, -6], [13, -6], [14, 16], [33, 28], [31, 60], [40, 110], [30, 134], [0, 137], [-30, 134], [-40, 110], [-31, 60], [-33, 28], [-14, 16]);
/** bare, under a dress */
export const torso =
  form(trunk, { ...skin, line: 2.4 }) + clip(blob([-13, -6], [13, -6], [16, 30], [-16, 30]), fill(chin, shade, 'transform="translate(0 8)"'));
