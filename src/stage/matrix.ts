/** a, b, c, d, e, f as a canvas takes them: a point lands at (a·x + c·y + e, b·x + d·y + f). */
export type Matrix = readonly [number, number, number, number, number, number];
/** room for a matrix: who draws all the time fills the same again, since new ones would litter the memory */
export type Room = [number, number, number, number, number, number];
export const room = (): Room => [0, 0, 0, 0, 0, 0];
export type Point = readonly [number, number];

/** Where a thing stands in its parent: its own point (rx, ry) lands at (x, y), and it scales, leans and turns about that point. */
export interface Placement {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  skewX: number;
  skewY: number;
  regX: number;
  regY: number;
}

export const identity: Matrix = [1, 0, 0, 1, 0, 0];
const RAD = Math.PI / 180;

function fill(into: Room, a: number, b: number, c: number, d: number, e: number, f: number): Matrix {
  into[0] = a;
  into[1] = b;
  into[2] = c;
  into[3] = d;
  into[4] = e;
  into[5] = f;
  return into;
}

export function placeMatrix(p: Placement, into = room()): Matrix {
  let a = p.scaleX;
  let b = 0;
  let c = 0;
  let d = p.scaleY;
  if (p.skewX || p.skewY) {
    const kx = p.skewX * RAD;
    const ky = p.skewY * RAD;
    a = p.scaleX * Math.cos(ky);
    b = p.scaleX * Math.sin(ky);
    c = -p.scaleY * Math.sin(kx);
    d = p.scaleY * Math.cos(kx);
  }
  return fill(into, a, b, c, d, p.x - a * p.regX - c * p.regY, p.y - b * p.regX - d * p.regY);
}

/** first n, then m */
export const times = (m: Matrix, n: Matrix, into = room()): Matrix =>
  fill(
    into,
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  );

export const apply = (m: Matrix, x: number, y: number): Point => [m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5]];

/** The point that the matrix takes to (x, y); none for a thing squeezed to a line. */
export function unapply(m: Matrix, x: number, y: number): Point | undefined {
  const size = m[0] * m[3] - m[1] * m[2];
  if (!size) return undefined;
  const u = x - m[4];
  const v = y - m[5];
  return [(m[3] * u - m[2] * v) / size, (m[0] * v - m[1] * u) / size];
}
