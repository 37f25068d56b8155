/** Vector outlines as path text: written by small helpers, painted by the canvas, hit by geometry. */

const round = (n: number) => Math.round(n * 100) / 100;
export const rect = (x: number, y: number, width: number, height: number) => `M${round(x)} ${round(y)}h${round(width)}v${round(height)}h${round(-width)}Z`;
export const polygon = (...points: (readonly [number, number])[]) => `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}Z`;
export function oval(x: number, y: number, rx: number, ry = rx): string {
  const k = 0.5523;
  const at = (u: number, v: number) => `${round(x + u * rx)} ${round(y + v * ry)}`;
  return `M${at(1, 0)}C${at(1, k)} ${at(k, 1)} ${at(0, 1)}C${at(-k, 1)} ${at(-1, k)} ${at(-1, 0)}C${at(-1, -k)} ${at(-k, -1)} ${at(0, -1)}C${at(k, -1)} ${at(1, -k)} ${at(1, 0)}Z`;
}

type Ring = number[];
const rings = new Map<string, Ring[]>();
const STEPS = 12;

/** Straight pieces fine enough for a finger. Knows M L H V C Q Z, large and small; arcs are taken as straight lines. */
function flatten(path: string): Ring[] {
  const found: Ring[] = [];
  let ring: Ring = [];
  let [x, y] = [0, 0];
  const line = (u: number, v: number) => ring.push((x = u), (y = v));
  for (const [, letter, text] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const n = (text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? []).map(Number);
    const kind = letter.toUpperCase();
    const own = letter !== kind;
    const size = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, A: 7 }[kind] ?? 0;
    if (kind === 'Z') {
      if (ring.length) [x, y] = ring;
      continue;
    }
    for (let i = 0; size && i + size <= n.length; i += size) {
      const dx = own ? x : 0;
      const dy = own ? y : 0;
      if (kind === 'M' && i === 0) {
        ring = [];
        found.push(ring);
      }
      if (kind === 'H') line(n[i] + dx, y);
      else if (kind === 'V') line(x, n[i] + dy);
      else if (kind === 'C' || kind === 'Q') {
        const p = n.slice(i, i + size).map((value, k) => value + (k % 2 ? dy : dx));
        const [x0, y0] = [x, y];
        for (let k = 1; k <= STEPS; k++) {
          const t = k / STEPS;
          const u = 1 - t;
          const blend = (a: number, b: number, c: number, d: number) =>
            kind === 'C' ? u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d : u * u * a + 2 * u * t * b + t * t * c;
          line(blend(x0, p[0], p[2], p[4]), blend(y0, p[1], p[3], p[5]));
        }
      } else line(n[i + size - 2] + dx, n[i + size - 1] + dy);
    }
  }
  return found;
}

function ringsOf(path: string): Ring[] {
  let flat = rings.get(path);
  if (!flat) rings.set(path, (flat = flatten(path)));
  return flat;
}

export type Box = readonly [left: number, top: number, right: number, bottom: number];
const boxes = new Map<string, Box>();

/** how far the outline goes */
export function outlineBox(path: string): Box {
  const known = boxes.get(path);
  if (known) return known;
  const box: [number, number, number, number] = [Infinity, Infinity, -Infinity, -Infinity];
  // one by one: a whole page of words has more points than a call can take, and too many to keep for its box
  for (const ring of flatten(path))
    for (let i = 0; i < ring.length; i++) {
      const axis = i % 2;
      box[axis] = Math.min(box[axis], ring[i]);
      box[axis + 2] = Math.max(box[axis + 2], ring[i]);
    }
  boxes.set(path, box);
  return box;
}

/** Whether the outline encloses the point, counting turns as a canvas does. */
export function inside(path: string, x: number, y: number): boolean {
  const [left, top, right, bottom] = outlineBox(path);
  if (x < left || x > right || y < top || y > bottom) return false;
  let turns = 0;
  for (const ring of ringsOf(path)) {
    let [px, py] = ring.slice(-2);
    for (let i = 0; i < ring.length; i += 2) {
      const qx = ring[i];
      const qy = ring[i + 1];
      if (py <= y !== qy <= y && x < px + ((y - py) / (qy - py)) * (qx - px)) turns += qy > py ? 1 : -1;
      px = qx;
      py = qy;
    }
  }
  return turns !== 0;
}
