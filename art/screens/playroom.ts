/** The large playroom, seen from places a little apart: behind level 5, and from nearer behind the page on how to play. */
import { blob, oval, roundedBox } from '../workshop/curve';
import { puff } from '../workshop/nature';
import { clip, fill, form, glow, group, linear, moved } from '../workshop/paint';
import { shadows, tones, toy } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';
import { heart } from './button';
import { floorboards, pastels, sunlight, white, window, wood, woodShade } from './indoors';
import { bunting } from './party';

/**
 * Stands on 0, 0, the middle of its foot. The poles come first, so the cloth covers all but their
 * crossed tips, and the open flaps lie over the dark of the entrance.
 */
const tent =
  fill('M-4-182L9-176L-40-4H-56ZM4-182L-9-176L40-4H56Z', woodShade) +
  fill(blob([0, -168, 'c'], [34, -84], [64, 0, 'c'], [-64, 0, 'c'], [-34, -84]), '#FFF7E8') +
  fill(blob([0, -168, 'c'], [34, -84], [64, 0, 'c'], [30, 0, 'c'], [17, -76]), '#F3E2C8') +
  fill(blob([0, -124, 'c'], [15, -60], [28, 0, 'c'], [-28, 0, 'c'], [-15, -60]), '#F2C9B4') +
  fill(blob([0, -124, 'c'], [-15, -60], [-28, 0, 'c'], [-44, 0, 'c'], [-22, -64]), '#FFE2D6') +
  fill(blob([0, -124, 'c'], [15, -60], [28, 0, 'c'], [44, 0, 'c'], [22, -64]), '#F9D2C3') +
  [
    [-20, -92],
    [22, -96],
    [-44, -22],
    [47, -24],
    [-34, -52],
    [38, -58],
  ]
    .map(([x, y]) => fill(oval(x, y, 3.4), '#BFE6DF'))
    .join('');
/** painted on the side wall */
const mural = group(
  'opacity=".75"',
  puff(112, 52, 0.56, 0.9) + puff(206, 34, 0.34, 0.9),
  moved(
    40,
    92,
    fill(oval(0, 0, 22, 25), '#FFD9CE') +
      fill(oval(0, 0, 9, 25), '#FFF3D6') +
      fill('M-9 25L-6 37H6L9 25Z', '#F6E6C4') +
      fill(roundedBox(-7, 37, 14, 10, 3), woodShade),
    1,
    -4,
  ),
);

/**
 * All that tells one place in the room from another, in the coordinates of an 800 × 480 picture.
 * What is not in here, such as the window and the mural, stays where it is in both views.
 */
interface View {
  /** where the side wall ends, and where the back wall meets the floor */
  corner: number;
  /**
   * Panelling, rail and shelf are fractions of this height, so they move along when it changes.
   */
  foot: number;
  /** opening in the side wall: middle, width, top, foot */
  side: readonly [number, number, number, number];
  /** opening in the back wall: middle, half its width, top */
  door: readonly [number, number, number];
  /** a little shelf: its middle */
  sill: number;
  /**
   * `x` and `y` are its middle, and `wide` and `high` are half its size, since they become the
   * radii of an oval: 262 gives a rug 524 across.
   */
  rug: readonly [x: number, y: number, wide: number, high: number];
}
/**
 * `satisfies` checks each entry and still keeps the exact keys, so `places[5]` is known to exist.
 */
const places = {
  3: { corner: 292, foot: 190, side: [242, 66, 105, 233], door: [489, 32, 50], sill: 577, rug: [385, 322, 186, 92] },
  5: { corner: 264, foot: 202, side: [211, 74, 112, 238], door: [472, 34, 62], sill: 546, rug: [385, 362, 262, 102] },
} satisfies Record<number, View>;

/**
 * Paints one view, from the walls to the rug. The side wall runs down towards us by 0.46 of its
 * width: for place 5 its foot drops from 202 in the corner to about 323 at the left edge.
 */
export function playroom({ corner, foot, side, door, sill, rug }: View) {
  /** foot of the side wall */
  const near = foot + corner * 0.46;
  const [sideX, wide, top, base] = side;
  const [doorX, half, head] = door;
  // The back wall and the floor are painted across the full width, and the side wall then covers
  // their left part. Rail and skirting follow, so that they hide the joints. The shadow in the
  // corner is masked to the floor, or it would creep up the walls.
  const walls =
    fill(`M0 0H800V${foot + 2}H0Z`, linear(0, 0, 0, foot, '#FFF8E6', '#FFF1D4')) +
    fill(`M${corner} ${foot * 0.64}H800V${foot}H${corner}Z`, '#E3F2E4') +
    fill(`M${corner} ${foot * 0.62}H800V${foot * 0.645}H${corner}Z`, white) +
    floorboards(foot, ['#F6E5C8', '#E9CEA3'], 470) +
    fill(`M0 0L${corner} 0L${corner} ${foot}L0 ${near}Z`, '#D9ECF0') +
    fill(`M0 ${foot * 0.95}L${corner} ${foot * 0.64}L${corner} ${foot}L0 ${near}Z`, '#D3EBDD') +
    fill(`M0 ${foot * 0.92}L${corner} ${foot * 0.62}L${corner} ${foot * 0.645}L0 ${foot * 0.955}Z`, white) +
    fill(`M0 ${near - 9}L${corner} ${foot - 6}H800V${foot + 2}H${corner}L0 ${near + 3}Z`, white) +
    fill(`M${corner - 1.5} 0h3V${foot}h-3Z`, '#B7D6D8', 'opacity=".55"') +
    clip(`M0 ${near}L${corner} ${foot}H800V480H0Z`, glow(corner, foot + 14, 300, 12, shadows.floor, 0.13, 0.6));
  // `half` is half the opening's width, while `wide` for the side wall is the whole of it.
  const [left, right] = [doorX - half, doorX + half];
  // Each opening is a white frame with the passage painted into it. The one in the side wall is
  // slanted, taller on the side near us: for place 5 its left edge runs from 106 to about 268, its
  // right edge from 118 to about 229.
  const openings =
    fill(
      `M${left - 7} ${foot + 2}V${head}Q${left - 7} ${head - 9} ${left + 2} ${head - 9}H${right - 2}Q${right + 7} ${head - 9} ${right + 7} ${head}V${foot + 2}Z`,
      white,
    ) +
    fill(`M${left} ${foot + 2}V${head}H${right}V${foot + 2}Z`, linear(0, head, 0, foot, '#F3E3C6', '#E6CFA6')) +
    fill(`M${sideX - wide / 2 - 7} ${base + 14 + wide * 0.28}V${top - 16}L${sideX + wide / 2 + 6} ${top - 3}V${base - wide * 0.16}Z`, white) +
    fill(
      `M${sideX - wide / 2} ${base + 9 + wide * 0.28}V${top - 6}L${sideX + wide / 2} ${top + 6}V${base - wide * 0.12}Z`,
      linear(sideX - 30, 0, sideX + 30, 0, '#E9D7B8', '#DCC49A'),
    );
  // The two brackets are outlines joined into one path, so a single fill paints both.
  const shelf =
    fill(roundedBox(sill - 34, foot * 0.75, 68, 8, 4), wood) +
    fill(roundedBox(sill - 24, foot * 0.75 + 8, 6, 12, 2) + roundedBox(sill + 18, foot * 0.75 + 8, 6, 12, 2), woodShade);
  // Colour, share of the rug's size, and how far it is lowered. Largest first, since each covers
  // the middle of the one before. The first, 5 lower, peeps out below as the rug's thickness.
  const rings = [
    ['#EAD3C4', 1.01, 5],
    ['#FFE3D8', 1, 0],
    ['#FFF3D6', 0.86, 0],
    ['#CFEBE3', 0.7, 0],
    ['#FFF9EC', 0.5, 0],
  ] as const;
  // Mural, bunting and window need the walls beneath them. The rug comes last and lies over the
  // floorboards and any sunlight it meets.
  return [
    walls,
    mural,
    bunting([corner, 8], [800, -12], 16, 15, pastels, 0.86),
    window(640, 82, 112, 66),
    openings + shelf + sunlight(620, foot + 12, 100, 110),
    glow(764, foot + 76, 92, 13, shadows.floor, 0.24, 0.6) + moved(764, foot + 76, tent, 1.16),
    ...rings.map(([colour, size, down]) => fill(oval(rug[0], rug[1] + down, rug[2] * size, rug[3] * size), colour)),
  ].join('');
}

/** shut doors, where nobody comes through them */
const knob = (x: number, y: number) => form(oval(x, y, 3.2), toy('#FFDC82', '#F2BE5C', tones.sun.ink, 1.2));
/**
 * Drawn around its middle, 62 wide and 139 high. Placed at 472, 132 it spans 441 to 503 and 63 to
 * 202, which fills the opening of place 5, from 438 to 506 and 62 to 202. If that opening moves,
 * the place given in `Bitmap1` must move too.
 */
const entrance =
  form(roundedBox(-31, -69, 62, 139, 6), toy('#BFE8E0', '#98D0C7', '#3F8A85')) +
  fill(roundedBox(-23, -60, 46, 52, 8), '#DDF4EF') +
  fill(roundedBox(-23, 2, 46, 58, 8), '#A9DAD1') +
  moved(0, -33, fill(heart, '#FF9C86'), 0.62) +
  knob(22, 4);
/**
 * Repeats the slant of the side opening in `playroom`, about 1 smaller above and below, so the
 * leaf sits inside the frame. Change the two together.
 */
function sideDoor([x, wide, top, base]: View['side']) {
  const leaf = blob(
    [x - wide / 2, top - 5, 'c'],
    [x + wide / 2, top + 7, 'c'],
    [x + wide / 2, base - wide * 0.13, 'c'],
    [x - wide / 2, base + 8 + wide * 0.27, 'c'],
  );
  const pane = `M${x - wide * 0.34} ${top + 12}L${x + wide * 0.32} ${top + 20}V${top + 62}L${x - wide * 0.34} ${top + 62}Z`;
  // The knob hangs 10 below the middle of the door: for place 5 at (112 + 238) / 2 + 10 = 185.
  return form(leaf, { ...toy('#E9A08C', '#D78875', '#8A4A3C'), inner: fill(pane, '#F6C4B4') }) + knob(x + wide * 0.32, (top + base) / 2 + 10);
}

/**
 * Kept, because it is used twice: as it is, and enlarged behind the shut doors.
 */
const tray = playroom(places[5]);
/**
 * In `Bitmap1` the doors are added before the scaling, so they grow with the room. A point at `x`
 * ends up at `x * 2.315 - 94`, which puts the entrance's middle near 999.
 */
export const pictures: Pictures = {
  _03a: picture('_03a', playroom(places[3]), true),
  _05jpgcopy: picture('_05jpgcopy', tray, true),
  Bitmap1: picture('Bitmap1', moved(-94, 0, tray + sideDoor(places[5].side) + moved(472, 132, entrance), 2.315), true),
};
