/** The garden's swing in the units of its clip: the frame stands, ropes, seat and bar hang. */
import { artboard } from '../../workshop/artboard.ts';
import { blob, brush, line, oval, type Point } from '../../workshop/curve.ts';
import { fill, form, glow, moved, stroke } from '../../workshop/paint.ts';
import { shadows, tones, toyIn } from '../../workshop/palette.ts';

type Spot = readonly [x: number, y: number];
const wood = toyIn('wood', 1.6);
const farWood = { ...wood, fill: '#D39F69' };
const pole = ([x, y]: Spot, [u, v]: Spot, wide: number) =>
  blob([x - wide / 2, y, 'c'], [x + wide / 2, y, 'c'], [u + wide * 0.6, v, 'c'], [u - wide * 0.6, v, 'c']);
const beam = (x: number, y: number, u: number, v: number) => {
  const corners: Point[] = [
    [x + 4, y, 'c'],
    [u - 4, y, 'c'],
    [u, y + 4],
    [u, v - 4],
    [u - 4, v, 'c'],
    [x + 4, v, 'c'],
    [x, v - 4],
    [x, y + 4],
  ];
  return blob(...corners);
};
const yellow = toyIn('sun', 1.6);
const tubes = (path: string, ...strokes: [colour: string, wide: number][]) => strokes.map(([colour, wide]) => stroke(path, colour, wide)).join('');
const grain = (...lines: Spot[]) => lines.map(([x, y]) => stroke(line([x, y], [x + 16, y + 0.6]), tones.wood.shade, 1.1, 'opacity=".7"')).join('');

/** where the ropes hang from the beam and end on the seat */
const ropes = { top: -100, end: 46, left: 18, right: 75 };
const rope = (from: number, to: number) => {
  const twists = Array.from({ length: Math.floor((to - from - 4) / 5) }, (_, i) => stroke(`M-.7 ${from + 5 + i * 5}l1.4 -1.6`, '#B58F5E', 0.6)).join('');
  // the light core covers the dark round end, which would show where two pieces meet
  return stroke(`M0 ${from}V${to}`, '#8A6A46', 3.4) + stroke(`M0 ${from}V${to + 0.8}`, '#F1DDB6', 2) + twists;
};
const ring = (y: number) =>
  stroke(`M0 ${y}m-2.6 0a2.6 3 0 1 0 5.2 0a2.6 3 0 1 0 -5.2 0`, tones.sun.ink, 2.6) +
  stroke(`M0 ${y}m-2.6 0a2.6 3 0 1 0 5.2 0a2.6 3 0 1 0 -5.2 0`, tones.sun.base, 1.3);
const length = ropes.end - ropes.top;
const middle = 78;

const frame = artboard();
// a post stands in a clip of its own, squeezed to two thirds; the right one is the left one turned over
frame.piece('_swingPole', form(pole([19.6, -130], [-4, 129], 16), { ...wood, line: 2.2 }), { corner: { x: -30.1, y: -133.7, scale: 0.581 } });
frame.piece('_swingShadow', glow(6, 110, 148, 11, shadows.lawn, 0.34) + glow(34, 109, 50, 6, '#B9A070', 0.5));
frame.piece('_swingBrace', form(pole([-103, -94], [-88, 99], 11), farWood));
frame.piece('_swingBeam', form(beam(-136, -109, 150, -92), { ...wood, inner: grain([-116, -99], [-56, -103], [-4, -99], [58, -102], [112, -99]) }));

// a rope is two pieces, the upper one the same on both sides
frame.piece('_swingRopeUpper', rope(0, middle) + form(oval(0, 1, 2.2, 2.8), { fill: '#F1DDB6', ink: '#8A6A46', line: 0.9 }));
frame.piece('_swingRopeLower', rope(middle - 3, length) + ring(length));
frame.piece('_swingFarRopeLower', rope(middle - 3, length + 2) + ring(length + 2));

// seat and bar hang about the point that the bar has in the clip
const seatBack = form(blob([-27, -16, 'c'], [-20, -22], [0, -24], [20, -22], [27, -16, 'c'], [29, 12, 'c'], [-29, 12, 'c']), {
  ...yellow,
  fill: '#FFD766',
  inner: stroke('M-12 -14V8M0 -15V8M12 -14V8', tones.sun.shade, 2.4, 'opacity=".6"'),
});
const board = form(beam(-35, 8, 35, 19), yellow) + fill(brush([-29, 11, 1], [-4, 10.8, 2], [22, 11, 1]), '#FFF0B8');
const bar = tubes('M-27 0H27', ['#9A3340', 7.4], ['#FF7A66', 4.8]) + stroke('M-23 -1H18', '#FFC3B0', 1.2);
frame.piece('_swingBack', seatBack);
frame.piece('_swingSeat', board);
frame.piece('_swingBar', bar, { corner: { x: -30.6, y: -4.8, scale: 0.194 } });
/** the same with a child in it, in the units of its clip */
export function around(child: string) {
  const line = rope(0, length) + ring(length);
  return [moved(ropes.right, ropes.top, line), moved(46.8, 44.3, seatBack + board), child, moved(ropes.left, ropes.top, line), moved(46.8, 44.3, bar)].join('');
}

export const { pictures } = frame;
export const places = { ...frame.places, ropes };
