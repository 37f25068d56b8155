/** The gloved hand that shows where to tap, and the one that follows a mouse. */
import { blob, brush, oval, roundedBox } from '../workshop/curve';
import { corner, multiply, place } from '../workshop/matrix';
import { fill, form, group, type Look, stroke } from '../workshop/paint';
import { tones } from '../workshop/palette';
import { type Pictures, picture } from '../workshop/picture';

/**
 * The width is that of the visible outline. Strokes are drawn twice as wide, 8.8, because the half
 * inside a shape is covered by its fill.
 */
const [ink, line] = ['#46588A', 4.4];
const glove = (lit: Lit): Look => ({ fill: '#FFFFFF', shade: '#CBD9EE', shadeX: lit[0], shadeY: lit[1], shadeSoft: false });
/** where its shade is not: the tapping hand is turned by 138 degrees, the mouse's hand a little */
type Lit = readonly [x: number, y: number];
/**
 * Gives the strokes alone. Pass all shapes that belong together in one call and fill them
 * afterwards, so that no outline cuts through a neighbour.
 */
const outlined = (...shapes: string[]) => shapes.map(shape => stroke(shape, ink, line * 2)).join('');

/** The hand points left: the long finger above, the others folded under it. Pixels of the two pictures, the finger's 52 higher. */
const finger = (lit: Lit) => {
  // The root at the right, near 67, has a full outline too. It is hidden only once the fist is
  // painted over it.
  const shape = blob([6, 46], [12, 35.4], [26, 32.4], [52, 34], [65, 42], [67, 54], [54, 65], [28, 62], [11, 58]);
  return outlined(shape) + form(shape, glove(lit)) + fill(brush([15, 42, 0.6], [20, 38.6, 2.6], [29, 38, 0.6]), '#fff');
};
function fist(lit: Lit) {
  const palm = blob([52, 12], [70, 6], [86, 10], [92, 30], [92, 66], [82, 86], [60, 92], [40, 84], [34, 50]);
  // Neighbours overlap a little, the first ending at 46 and the second starting at 43, so their
  // fills cover the outlines between them.
  const folded = [
    blob([29, 32], [36, 19], [56, 18], [64, 32], [56, 46], [36, 45]),
    blob([26, 56], [33, 43.6], [54, 43], [62, 56], [54, 69], [33, 68.4]),
    blob([32, 78], [38, 67], [56, 66.6], [64, 78], [56, 89.4], [38, 89]),
  ];
  const sleeve = roundedBox(85, 12, 20, 72, 8);
  // Brings back the lines between the folded fingers, at about 45 and 68. It has to follow the
  // white patch in the palm, which would paint over them.
  const parted = fill(brush([31, 44.6, 4.4], [44, 44.4, 4.2], [56, 46, 1]) + brush([32, 68, 4.4], [46, 67.6, 4.2], [58, 69, 1]), ink);
  return (
    outlined(sleeve) +
    form(sleeve, { fill: tones.coral.base, shade: tones.coral.shade, shadeX: lit[0], shadeY: lit[1], shadeSoft: false }) +
    outlined(palm, ...folded) +
    form(palm, glove(lit)) +
    folded.map(shape => form(shape, glove(lit))).join('') +
    fill(blob([50, 18], [74, 12], [84, 30], [82, 66], [70, 82], [52, 80], [46, 50]), '#FFFFFF') +
    parted +
    fill(brush([88, 62, 1], [76, 56, 4.2], [70, 44, 3.6], [74, 34, 1]), ink)
  );
}

/**
 * The dark stroke is 3 wider than the light one and shows 1.5 on either side. Its outer edge is at
 * radius + 3.8, which must stay within half the size: 21.8 of 22 for the smaller ring.
 */
const ring = (size: number, radius: number) =>
  stroke(oval(size / 2, size / 2, radius), tones.sun.ink, 7.6, 'opacity=".7"') + stroke(oval(size / 2, size / 2, radius), '#FFE98F', 4.6);

/**
 * An offset in the hand's own pixels, before it is turned. The hand for the mouse is turned
 * differently and so has its own pair.
 */
const tapping: Lit = [-1, 5];
/**
 * The finger is drawn 52 lower than it belongs on the fist, so it is lifted first. The fist comes
 * second to cover its root.
 */
const mouse = group('translate(72 40) rotate(42) scale(.7)', group('translate(0 -52)', finger([-3, -5])), fist([-3, -5]));

export const pictures: Pictures = {
  _0127: picture('_0127', fist(tapping)),
  _0128: picture('_0128', finger(tapping), true),
  _0129: picture('_0129', ring(44, 18)),
  _0130: picture('_0130', ring(45.5, 18.6)),
  _484a: picture('_484a', mouse),
};
/** as the game puts the two together */
const shown = (id: '_0127' | '_0128', x: number, y: number, rx: number, ry: number, left: number, top: number) => {
  // Builds the matrix from the placement and the corner of the picture, which is taken at half
  // size. The six numbers go into the SVG matrix in the same order.
  const [a, b, c, d, e, f] = multiply(place({ x, y, rot: 138.3, rx, ry }), corner({ x: left, y: top, scale: 0.5 }));
  return `<g transform="matrix(${a} ${b} ${c} ${d} ${e} ${f})">${pictures[id]!.art}</g>`;
};
/**
 * A view of the joined hand, enlarged five times about 460, 300. The finger goes in first and the
 * fist over it. The red dot at -8.9, -20 lands at 415.5, 200.
 */
export const views = {
  tapping: {
    width: 500,
    height: 400,
    art: `<g transform="translate(460 300) scale(5)">${shown('_0128', -38.7, 0.6, 18.9, 10, -18.6, -17.2)}${shown('_0127', -59.1, -6.9, 20, -4.8, -27.9, -24.7)}${fill(oval(-8.9, -20, 1), 'red')}</g>`,
  },
};
