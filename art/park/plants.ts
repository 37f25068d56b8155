/** What grows before and beside the children: grass and flowers in front, the palm in its pot, roses over the gate. */
import { cut, filled } from '../workshop/artboard.ts';
import { blob, brush, cloud, oval, type Point, points } from '../workshop/curve.ts';
import { corner } from '../workshop/matrix.ts';
import { blossom, bush, greens, petals, shaded, tuft } from '../workshop/nature.ts';
import { clip, fill, group, linear, moved } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

/**
 * Draws the plants that are pictures of their own, and the gate's door, each as one SVG string
 * that is then cut, fitted or scaled into its picture. The drawings don't depend on each other,
 * apart from the two meadow greens that foreground and flower bed share. Variety comes from
 * remainders of the index instead of chance, so every run gives the same blades, leaves and roses.
 * Within a drawing, the order of joining decides what covers what.
 */
const meadow = ['#7DBE68', '#8FCB74'];
/** Low enough to leave feet, wheels and every press free: only a few blades reach over them. */
const foreground =
  fill(blob([-80, 470, 'c'], [100, 473], [260, 474], [420, 468], [600, 470], [820, 458, 'c'], [820, 500, 'c'], [-80, 500, 'c']), meadow[1]) +
  Array.from({ length: 66 }, (_, i) => tuft(i * 13 - 30 + ((i * 7) % 5), 484, 1.5 + ((i * 13) % 8) / 11, meadow[i % 2])).join('') +
  (
    [
      [28, 458, 2.5, 'white'],
      [56, 469, 1.9, 'pink'],
      [742, 456, 2.6, 'white'],
      [712, 468, 2, 'yellow'],
      [771, 469, 2.1, 'pink'],
    ] as const
  )
    .map(([x, y, size, colour]) => blossom(x, y, size, petals[colour]))
    .join('');

const flowerBed =
  bush(734, 441, 54, 48, greens.near, petals.white) +
  bush(688, 445, 34, 24, greens.middle, petals.pink) +
  [656, 667, 782].map((x, i) => tuft(x, 447, 1.1 + i * 0.1, meadow[0])).join('');

/** a leaf from the crown outwards: its stem, and leaflets hanging from it */
function frond(turn: number, length: number, tone: readonly [string, string]) {
  // Three points along one edge, from stem to tip. Side -1 is the upper edge before the leaf is
  // turned, 1 the lower.
  const half = (side: 1 | -1): Point[] => [
    [length * 0.3, side * 9],
    [length * 0.62, side * 11],
    [length * 0.86, side * 7],
  ];
  // Goes out along the upper edge, round the tip and back along the lower one. Without the
  // reversal the outline would jump back to the stem and cross itself.
  const leaf = blob([0, 0, 'c'], ...half(-1), [length, 4, 'c'], ...half(1).reverse());
  const notches = [0.34, 0.5, 0.66, 0.82].map(at => fill(`M${length * at} 13L${length * at + 5} 2L${length * at + 9} 14Z`, tone[1]));
  // The notches have the same colour as the shaded half and stand out from it just because that
  // half is laid on at .7 opacity.
  return group(`rotate(${turn})`, fill(leaf, tone[0]) + clip(leaf, fill(`M0 1H${length + 4}V20H0Z`, tone[1], 'opacity=".7"') + notches.join('')));
}
function palm() {
  const [dark, light] = [
    ['#73B578', '#62A56B'],
    ['#8FCF86', '#79BC78'],
  ] as const;
  // Turn, length and tones. Zero points right and negative turns go up, so -90 stands upright
  // while 22 and 158 droop. The dark fronds come first and lie behind the light ones.
  const crown = [
    [-168, 66, dark],
    [-12, 66, dark],
    [-62, 74, dark],
    [-118, 74, dark],
    [158, 62, light],
    [22, 62, light],
    [-146, 76, light],
    [-34, 76, light],
    [-90, 70, light],
  ] as const;
  const trunk = blob([48, 100, 'c'], [60, 100, 'c'], [61, 130], [66, 156, 'c'], [42, 156, 'c'], [47, 130]);
  const rings = [112, 124, 136, 147].map(y => fill(brush([45, y, 1], [54, y + 2.4, 2.4], [63, y, 1]), '#A98565'));
  const pot = blob([26, 150, 'c'], [82, 150, 'c'], [76, 180], [70, 186, 'c'], [38, 186, 'c'], [32, 180]);
  // Pot and rim come after the trunk and hide its foot, which reaches down to y 156, past the
  // pot's upper edge at 150.
  return (
    shaded(54, 186, 44, 5, 0.4) +
    fill(trunk, '#CDB092') +
    clip(trunk, fill('M56 96H70V160H58Z', '#B4947A') + rings.join('')) +
    moved(54, 98, crown.map(([turn, length, tone]) => frond(turn, length * 0.84, tone)).join('')) +
    fill(pot, '#FBEBD0') +
    clip(pot, fill('M62 140H90V190H56Z', '#EBD3AC') + fill('M20 164H90V172H20Z', '#8FD8CF')) +
    fill(blob(...points([22, 145, 'c'], [86, 145, 'c'], [87, 155, 'c'], [21, 155, 'c'])), '#FFF6E2') +
    fill('M62 145H86L87 155H62Z', '#F0DDBB')
  );
}

/** Blades that fan out from one root, so that the tuft may lean either way. */
const clump = Array.from({ length: 11 }, (_, i) => {
  // Remainders vary the length, and blades further from the middle lose some: i = 5 gives 60, i =
  // 0 gives 60 - 12 = 48, and i = 7 gives 60 + 24 - 4.8 = 79.2.
  const length = 60 + ((i * 7) % 5) * 6 - Math.abs(i - 5) * 2.4;
  const blade = brush([0, 0, 12], [i < 5 ? -4 : 4, -length * 0.55, 9], [0, -length, 1.6]);
  // Eleven blades, 14 degrees apart, fan from -70 to 70 about the root at 106 106.
  return group(`translate(106 106) rotate(${(i - 5) * 14})`, fill(blade, ['#A3D882', '#8FCF7C', '#B4E293'][i % 3]));
}).join('');

/** A garland over the gate, which slopes as the gate does. */
function garland() {
  // Takes t from 0 to 1 along the gate's top. The straight part falls from y 54 to 74, and the
  // sine lifts the middle by 18: t = 0.5 gives 166, 46, while the ends stay put.
  const along = (t: number) => [112 + t * 108, 54 + t * 20 - Math.sin(t * Math.PI) * 18] as const;
  const leaves = Array.from({ length: 13 }, (_, i) => {
    const [x, y] = along(i / 12);
    return fill(blob(...cloud(x, y, 12, 9, 6, i, 0.14)), greens.near[i % 3]);
  });
  // The .4 keeps the roses off both ends, with t from about 0.04 to 0.93. Odd ones are smaller and
  // hang 5 lower, even ones sit 2 higher, so the row zigzags.
  const roses = Array.from({ length: 9 }, (_, i) => {
    const [x, y] = along((i + 0.4) / 9);
    const size = i % 2 ? 4.4 : 6;
    const [base, shade, light] = i % 3 === 1 ? ['#FFF6E2', '#F1DDB6', '#FFFFFF'] : ['#FFB3BE', '#F48FA2', '#FFD6DC'];
    const [u, v] = [x, y + (i % 2 ? 5 : -2)];
    return (
      fill(oval(u, v, size), base) +
      fill(brush([u - size * 0.6, v + size * 0.1, 0.6], [u, v + size * 0.6, 1.6], [u + size * 0.7, v, 0.6]), shade) +
      fill(brush([u - size * 0.3, v - size * 0.2, 0.5], [u + size * 0.1, v + size * 0.1, 1.3], [u + size * 0.3, v - size * 0.4, 0.5]), shade) +
      fill(oval(u - size * 0.3, v - size * 0.5, size * 0.3, size * 0.18, -20), light)
    );
  });
  return leaves.join('') + roses.join('');
}

/** The leaf of the gate, pale so that Matt before it is seen. Its knob is on the left; the park shows it mirrored. */
function door() {
  const planks = [26, 51, 76].map(x => fill(`M${x - 1} 4H${x + 1.4}V446H${x - 1}Z`, '#93CCC6'));
  // Painted over the planks. The darker strip starts 18 down and reaches 2 below the band, as its
  // shaded lower edge.
  const band = (y: number) => fill(`M4 ${y}H98V${y + 22}H4Z`, '#D9F3EE') + fill(`M4 ${y + 18}H98V${y + 24}H4Z`, '#93CCC6');
  const heart = moved(51, 118, fill('M0 18C-26 2-22-18-10-17Q-3-16 0-9Q3-16 10-17C22-18 26 2 0 18Z', '#FFF9EA', 'stroke="#93CCC6" stroke-width="3"'), 1.1);
  return (
    fill('M1 1H101V449H1Z', '#86BFB9') +
    fill('M3.5 3.5H98.5V446.5H3.5Z', linear(0, 0, 0, 450, '#C5EAE4', '#B2DFD8')) +
    planks.join('') +
    band(40) +
    band(372) +
    heart +
    fill(oval(17, 246, 8, 7), '#A8691C') +
    fill(oval(17, 245, 6.6, 5.6), '#FFC93F') +
    fill(oval(15, 243, 2.4, 1.8), '#FFF0B8')
  );
}

export const pictures: Pictures = {
  _gardenForeground: cut('_gardenForeground', foreground, corner({ x: -71.8, y: 388.3, scale: 1.159 }), true),
  _garland: cut('_garland', garland(), corner({ x: 99.5, y: 18.4, scale: 0.419 })),
  _flowerBed: cut('_flowerBed', flowerBed, corner({ x: 543.3, y: 315.1, scale: 0.579 }), true),
  _palm: picture('_palm', group('translate(-1 -1) scale(1.98 1.57)', palm())),
  _grass: picture('_grass', clump, true),
  _gardenDoor: picture('_gardenDoor', door()),
  _bush: filled('_bush', bush(0, 0, 80, 62, greens.near, petals.pink)),
};
