import { apply, type Matrix, type Point, times } from '../../stage/index.ts';

const RAD = Math.PI / 180;
export const shift = (x: number, y: number): Matrix => [1, 0, 0, 1, x, y];
export const angle = (from: Point, to: Point) => Math.atan2(to[1] - from[1], to[0] - from[0]) / RAD;
export const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);
export function inverse([a, b, c, d, e, f]: Matrix): Matrix {
  const size = a * d - b * c;
  return [d / size, -b / size, -c / size, a / size, (c * f - d * e) / size, (b * e - a * f) / size];
}

/** Turns, stretches and slants about a point that stays where it is. A positive turn is clockwise; a positive lean moves what is above the point to the right. */
export function about([x, y]: Point, { turn = 0, scaleX = 1, scaleY = 1, lean = 0 }): Matrix {
  const c = Math.cos(turn * RAD);
  const s = Math.sin(turn * RAD);
  const m = times([c, s, -s, c, 0, 0], [scaleX, 0, -Math.tan(lean * RAD), scaleY, 0, 0]);
  return times(shift(x, y), times(m, shift(-x, -y)));
}

/** goes with a point of another part, without its stretch or turn */
export function carried(by: Matrix, p: Point): Matrix {
  const [x, y] = apply(by, p[0], p[1]);
  return shift(x - p[0], y - p[1]);
}
