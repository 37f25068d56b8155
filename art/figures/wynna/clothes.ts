/** What Wynna wears. One row is one outfit; `dress` draws it in each of her views, so that all pictures of an outfit match. */
import { blob, brush, oval, type Point, points, touches } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, fill, form, group, type Look, linear } from '../../workshop/paint.ts';
import { cloth, clothIn, skins, tones } from '../../workshop/palette.ts';

const trim = { line: 2.2, shadeX: -2, shadeY: -3 };
export const white = clothIn('white', trim);
const sun = clothIn('sun', trim);
export const coral = clothIn('coral', trim);

const star = blob(
  ...Array.from({ length: 10 }, (_, i): Point => {
    const [angle, far] = [Math.PI * (i / 5 - 0.5), i % 2 ? 4.4 : 8.6];
    return [far * Math.cos(angle), far * Math.sin(angle), 'c'];
  }),
);
const heart = blob([0, -3, 'c'], [4.4, -7], [8.4, -2.6], [0, 7.4, 'c'], [-8.4, -2.6], [-4.4, -7]);
const prints = {
  daisies: (turn: number) => daisy(0, 0, 9.6, turn),
  dots: () => fill(oval(0, 0, 5), '#FFF6EC'),
  stars: (turn: number) => group(`rotate(${turn})`, fill(star, '#FFF3CF', 'stroke="#FFF3CF" stroke-width="2.4" stroke-linejoin="round"')),
  hearts: (turn: number) => group(`rotate(${turn / 2 - 16})`, fill(heart, '#FF7A66')),
};

/** from the middle of the neckline; one side, mirrored for the other */
const petal = (side: number) =>
  form(blob([0, 14, 'c'], [side * 10, 11], [side * 16, 0, 'c'], [side * 28, 7], [side * 30, 20], [side * 19, 30], [side * 6, 28]), white);
// biome-ignore format: an outline a line
const wingEdge = points([17, 0, 'c'], [34, 2], [47, 18, 'c'], [45, 27], [39, 25, 'c'], [36, 35], [30, 32, 'c'], [25, 39], [21, 34, 'c'], [20, 16]);
function wing(side: number, paint: Paint) {
  const pleat = (x: number, y: number, u: number, v: number) => fill(brush([side * x, y, 1.8], [side * u, v, 0.8]), paint.shade);
  const look = { ...paint.look, fill: paint.light, line: 2.4, shadeX: -2, inner: pleat(38, 25, 30, 12) + pleat(29, 32, 25, 18) };
  return form(blob(...wingEdge.map(([x, y, corner]): Point => [side * x, y, corner])), look);
}
/** how deep each leaves the neckline, and what lies round it */
const collars = {
  petals: { deep: 13, side: petal },
  wings: { deep: 17, side: wing },
  straps: { deep: 25, side: () => '' },
};

const clasps = {
  bow(belt: Look) {
    const loop = (side: number) =>
      form(blob([0, -3, 'c'], [side * 12, -10], [side * 19, -7], [side * 19, 7], [side * 12, 9], [0, 3, 'c']), {
        ...belt,
        inner: fill(brush([0, 0, 2.2], [side * 12, -1, 0.6]), belt.ink!, 'opacity=".5"'),
      });
    return loop(-1) + loop(1) + form(oval(0, 0, 4.6, 5.6), belt);
  },
  daisy: () => daisy(0, 1, 11.5, 8),
  button: (belt: Look) => form(oval(0, 0, 6.8), { ...belt, inner: fill(oval(-1.6, -2, 1.8, 1.4), '#fff', 'opacity=".8"') }),
};

interface Paint {
  light: string;
  base: string;
  shade: string;
  ink: string;
  look: Look;
}
const dyed = (light: string, base: string, shade: string, ink: string): Paint => ({ light, base, shade, ink, look: cloth(base, shade, ink, { line: 2.8 }) });

interface Outfit {
  paint: Paint;
  /** half the width of the hem, the waves along it and how deep they are */
  hem: readonly [half: number, waves: number, deep: number];
  collar: keyof typeof collars;
  belt: Look;
  clasp: keyof typeof clasps;
  print: keyof typeof prints;
}
const { teal } = tones;
export const outfits = {
  first: { paint: dyed('#35BFB7', teal.base, teal.shade, teal.ink), hem: [64, 4, 8], collar: 'petals', belt: sun, clasp: 'bow', print: 'daisies' },
  pink: { paint: dyed('#FFA9C2', '#FF8FB0', '#E5628F', '#98305E'), hem: [78, 5, 10], collar: 'wings', belt: white, clasp: 'daisy', print: 'daisies' },
  red: { paint: dyed('#F9685C', '#EE4F4A', '#C4323F', '#79202E'), hem: [72, 2, 5], collar: 'petals', belt: white, clasp: 'bow', print: 'dots' },
  blue: { paint: dyed('#7CBDF4', '#5FA6EA', '#3D7DCB', '#234B8A'), hem: [66, 3, 7], collar: 'straps', belt: sun, clasp: 'button', print: 'stars' },
  yellow: { paint: dyed('#FFDB6E', '#FFCB45', '#F0A22F', '#A5651B'), hem: [76, 6, 8], collar: 'straps', belt: coral, clasp: 'bow', print: 'hearts' },
} satisfies Record<string, Outfit>;
export type Wear = keyof typeof outfits;

interface View {
  /** heights of waist and hem */
  top: number;
  low: number;
  /** half the waist, and its middle */
  waist: number;
  middle: number;
  /** how far the front is turned aside */
  turn: number;
  /** how far the hem swings out, and slants */
  sway: number;
  tilt: number;
  /** how wide the hem is of its width from the front */
  wide: number;
  bodice: readonly Point[];
  neck: readonly [x: number, y: number];
}
// biome-ignore format: an outline a line
const bodices = {
  front: points([-17, 12, 'c'], [0, 17], [17, 12, 'c'], [33, 25], [31, 42], [36, 58, 'c'], [0, 64], [-36, 58, 'c'], [-31, 42], [-33, 25]),
  side: points([-22, 12, 'c'], [-6, 16], [14, 11, 'c'], [29, 25], [28, 42], [32, 56, 'c'], [-4, 63], [-38, 57, 'c'], [-34, 42], [-35, 26]),
};
const side: View = { top: 53, low: 164, waist: 34, middle: -3, turn: -0.24, sway: 0, tilt: 0, wide: 0.93, bodice: bodices.side, neck: [-6, 12] };
const views = {
  front: { top: 55, low: 168, waist: 35, middle: 0, turn: 0, sway: 3, tilt: 1.6, wide: 1, bodice: bodices.front, neck: [0, 12] },
  side,
  /** on her knees the skirt spreads to the floor; her sleeves lie lower, since the picture ends at her shoulders */
  kneeling: { ...side, low: 155, middle: 1, wide: 1.06, neck: [-6, 19.5] },
} satisfies Record<string, View>;

/** across from -1 to 1, down from 0 to 1 */
const spots = [
  [-0.64, 0.93],
  [0.25, 0.6],
  [-0.2, 0.8],
  [0.64, 0.95],
  [0.25, 0.98],
  [-0.35, 0.5],
  [0.03, 0.3],
] as const;

/** the skirt's own measure, its outline and that of the white one under it */
function skirtLines([hem, waves, deep]: Outfit['hem'], { top, low, waist, middle, turn, sway, tilt, wide }: View) {
  const half = (down: number) => waist + (hem * wide - waist) * Math.sin((Math.min(1, down) * Math.PI) / 2) ** 0.7;
  const at = (across: number, down: number): [number, number] => [
    middle + sway * down * down + (across + turn * (1 - across * across)) * half(down),
    top + down * (low - top) + (1 - across * across) * (4 + 8 * down) - tilt * across * (1 + down),
  ];
  const corner = (across: number, down: number): Point => [...at(across, down), 'c'];
  const seam = (drop: number) =>
    Array.from({ length: 2 * waves + 1 }, (_, i): Point => {
      const [x, y] = at((1 - i / waves) * (drop ? 0.94 : 1), 1);
      return i % 2 ? [x, y + drop + deep] : [x, y + drop, 'c'];
    });
  const edge = (across: number) => [0.27, 0.66].map(down => at(across, down));
  return {
    at,
    skirt: blob(corner(-1, 0), at(0, 0), corner(1, 0), ...edge(1), ...seam(0), ...edge(-1).reverse()),
    under: blob(corner(-0.86, 0.9), corner(0.86, 0.9), ...seam(8)),
  };
}

/** The dress in a view. `chin`, the outline of the face above it, throws its shadow on the neck; without one the dress hangs empty. */
export function dress(wear: Wear, viewName: keyof typeof views, chin?: string) {
  const { paint, belt, hem, collar, clasp, print }: Outfit = outfits[wear];
  const view: View = views[viewName];
  const { top, low, middle, turn } = view;
  const { at, skirt, under } = skirtLines(hem, view);

  const fold = (across: number) =>
    fill(
      brush([...at(across, 1.06), 7], [...at(across * 0.92, 0.68), 4], [...at(across * 0.74, 0.3), 0.8]),
      paint.shade,
      `opacity="${Math.abs(across) > 0.6 ? 0.7 : 1}"`,
    );
  const motifs = spots.map(([across, down], i) => {
    const [x, y] = at(across, down);
    return group(`translate(${x} ${y}) scale(${0.66 - 0.16 * Math.abs(turn * across) ** 0.5} .66)`, prints[print](i * 17));
  });

  const [x, y] = view.neck;
  const { deep, side: lapel } = collars[collar];
  const rim = touches([x - 17, y - 2, 1.6], [x - 12, y + deep * 0.72, 2.6], [x, y + deep, 2.6], [x + 12, y + deep * 0.72, 2.6], [x + 17, y - 2, 1.6]);
  const opening = blob(...rim.map(([u, v], i): Point => (i % 4 ? [u, v] : [u, v, 'c'])));
  const neckline = fill(opening, chin ? skins.family.base : paint.shade) + fill(brush(...rim), paint.ink);
  const bodice = blob(...view.bodice);

  const [[left, leftY], [right, rightY]] = [at(-1, 0), at(1, 0)];
  // biome-ignore format: upper and lower edge
  const band = blob([left - 1, leftY - 3, 'c'], [middle, top + 2], [right + 1, rightY - 3, 'c'],
    [right + 3, rightY + 6, 'c'], [middle, top + 12], [left - 3, leftY + 6, 'c']);
  return [
    form(under, white),
    form(skirt, {
      ...paint.look,
      fill: linear(0, top, 0, low + 10, paint.light, paint.base),
      inner: [-0.84, -0.5, 0, 0.5, 0.84].map(fold).join('') + motifs.join(''),
    }),
    form(bodice, { ...paint.look, shadeX: -3, shadeY: -3, inner: neckline }),
    form(band, belt),
    group(`translate(${at(0, 0)[0]} ${top + 7}) scale(.8)`, clasps[clasp](belt)),
    group(`translate(${x} ${y})`, lapel(1, paint), lapel(-1, paint)),
    chin ? clip(bodice, group('translate(0 7)', clip(chin, fill(oval(x, y - 7, 27, 14), '#9C3B2E', 'opacity=".3"')))) : '',
  ].join('');
}
