/** a, b, c, d, x, y as in SVG and canvas */
export type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

/** How a part stands in its clip: its point rx, ry comes to x, y; turned by rot, or skewed by kx and ky, in degrees. */
export interface Placement {
  x?: number;
  y?: number;
  sx?: number;
  sy?: number;
  rot?: number;
  kx?: number;
  ky?: number;
  rx?: number;
  ry?: number;
}
/** Where a picture lies in its part: its upper left corner and the size of its pixels, in the part's units. */
export interface Corner {
  x: number;
  y: number;
  scale: number;
}

export const identity: Matrix = [1, 0, 0, 1, 0, 0];

/** first `inner`, then `outer`; more than two from the outermost to the innermost */
export const multiply = (...matrices: Matrix[]): Matrix =>
  matrices.reduce(
    ([a, b, c, d, x, y], [e, f, g, h, u, v]) => [a * e + c * f, b * e + d * f, a * g + c * h, b * g + d * h, a * u + c * v + x, b * u + d * v + y],
    identity,
  );

export function inverse([a, b, c, d, x, y]: Matrix): Matrix {
  const area = a * d - b * c;
  return [d / area, -b / area, -c / area, a / area, (c * y - d * x) / area, (b * x - a * y) / area];
}

export function place({ x = 0, y = 0, sx = 1, sy = 1, rot = 0, kx = rot, ky = rot, rx = 0, ry = 0 }: Placement): Matrix {
  const [skewX, skewY] = [kx, ky].map(angle => (angle * Math.PI) / 180);
  return multiply([sx * Math.cos(skewY), sx * Math.sin(skewY), -sy * Math.sin(skewX), sy * Math.cos(skewX), x, y], [1, 0, 0, 1, -rx, -ry]);
}
/** the placement that gives a matrix, with its point at the part's origin */
export function placementOf([a, b, c, d, x, y]: Matrix): Placement {
  const degrees = (sin: number, cos: number) => (Math.atan2(sin, cos) * 180) / Math.PI;
  return tidy({ x, y, sx: Math.hypot(a, b), sy: Math.hypot(c, d), kx: degrees(-c, d), ky: degrees(b, a) });
}

export const corner = ({ x, y, scale }: Corner): Matrix => [scale, 0, 0, scale, x, y];
export const apply = ([a, b, c, d, x, y]: Matrix, [u, v]: readonly [number, number]): [number, number] => [a * u + c * v + x, b * u + d * v + y];
export const under = (matrix: Matrix, art: string) => `<g transform="matrix(${matrix.map(value => Math.round(value * 1e5) / 1e5).join(' ')})">${art}</g>`;

/** rounds every number of an object, for data that is written down */
export const tidy = <T extends object>(values: T, digits = 3): T =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, typeof value === 'number' ? Number(value.toFixed(digits)) : value])) as T;
