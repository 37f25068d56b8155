/** From a few keys of head, trunk, arms and feet to a place for every part on every frame. */
import type { Art } from '../../library/game.ts';
import { type Layer, type Matrix, type Placed, type Point, placeMatrix, type Track, times } from '../../stage/index.ts';
import { type Figure, type Part, type Pose, solve, still } from './figure.ts';
import { about, shift } from './turns.ts';

/** A key: the frame, what differs from rest there, and 'hit' where the motion meets something hard and must not slow down before it. */
export type Key<Values> = readonly [frame: number, values?: Partial<Values>, hit?: 'hit'];
type Spot = { x: number; y: number };
export interface Motion {
  /** keys of each group; it starts and ends at rest unless its own first and last keys say otherwise */
  keys: { readonly [Group in keyof Pose]?: readonly Key<Pose[Group]>[] };
  /** points that the hands hold on to */
  held?: { near?: readonly Key<Spot>[]; far?: readonly Key<Spot>[] };
  /** frames on which a figure whose body is one piece changes the leg it stands on */
  steps?: readonly number[];
}

/** A curve through the keys that slows down where the motion turns, runs through where it goes on, and neither brakes before nor starts softly after a hit. */
export function curve(keys: readonly Key<Record<string, number>>[], field: string, frame: number): number {
  const points = keys.map(([at, values, hit]) => ({ at, value: values?.[field] ?? 0, hit }));
  const next = points.findIndex(p => p.at >= frame);
  if (next < 1) return points.at(next)!.value;
  const pace = (n: number) => (points[n] && points[n - 1] ? (points[n].value - points[n - 1].value) / (points[n].at - points[n - 1].at) : 0);
  const through = (n: number) => {
    const [a, b] = [pace(n), pace(n + 1)];
    return a * b > 0 ? (2 * a * b) / (a + b) : 0;
  };
  const [from, to] = [points[next - 1], points[next]];
  const length = to.at - from.at;
  const t = (frame - from.at) / length;
  const leave = length * (from.hit ? 2 * pace(next) : through(next - 1));
  const arrive = length * (to.hit ? 2 * pace(next) : through(next));
  return from.value * (2 * t ** 3 - 3 * t * t + 1) + leave * (t ** 3 - 2 * t * t + t) + to.value * (3 * t * t - 2 * t ** 3) + arrive * (t ** 3 - t * t);
}

function poseAt({ keys }: Motion, frames: number, frame: number): Pose {
  const groups = Object.entries(still).map(([group, values]) => {
    const own = [...(keys[group as keyof Pose] ?? [[0]])] as Key<Record<string, number>>[];
    if (own[0][0] > 0) own.unshift([0]);
    if (own.at(-1)![0] < frames - 1) own.push([frames - 1]);
    return [group, Object.fromEntries(Object.keys(values).map(field => [field, curve(own, field, frame)]))];
  });
  return Object.fromEntries(groups) as Pose;
}

/** One of a figure's layers: a child that goes with a part, standing where it does at rest; or a thing on a path of its own, which hands may hold. */
export type Limbed = Placed & Pick<Track, 'keys'> & ({ part: Part } | { path: readonly Key<Course>[] });
/** wide and tall are what it is wider and taller by, about the clip's own zero */
export type Course = Spot & { turn: number; wide: number; tall: number };

function along(path: readonly Key<Course>[], frame: number): Matrix {
  const [x, y, turn, wide, tall] = ['x', 'y', 'turn', 'wide', 'tall'].map(field => curve(path, field, frame));
  return times(shift(x, y), about([0, 0], { turn, scaleX: 1 + wide, scaleY: 1 + tall }));
}

/** Six numbers of a matrix for every layer on every frame. */
function compile(figure: Figure, motion: Motion, frames: number, layers: readonly Limbed[]): Float32Array {
  const table = new Float32Array(6 * frames * layers.length);
  const rest = layers.map(({ x = 0, y = 0, scale = 1, sx = scale, sy = scale, turn = 0, kx = turn, ky = turn, rx = 0, ry = 0 }) =>
    placeMatrix({ x, y, scaleX: sx, scaleY: sy, skewX: kx, skewY: ky, regX: rx, regY: ry }),
  );
  for (let frame = 0; frame < frames; frame++) {
    const hold = (keys?: readonly Key<Spot>[]): Point | undefined => keys && [curve(keys, 'x', frame), curve(keys, 'y', frame)];
    const mirrored = (motion.steps ?? []).filter(step => step <= frame).length % 2 > 0;
    const places = solve(figure, poseAt(motion, frames, frame), { near: hold(motion.held?.near), far: hold(motion.held?.far) }, mirrored);
    layers.forEach((layer, i) => {
      const moved = 'part' in layer ? places[layer.part]! : along(layer.path, frame);
      table.set(times(moved, rest[i]), 6 * (frame * layers.length + i));
    });
  }
  return table;
}

/** A figure's act as a clip: its layers from the front to the back, moved by the motion's keys. Others, like a speech bubble, have keys of their own. Compiled when it is first seen. */
export function figureClip({
  figure,
  motion,
  layers,
  frames,
  ...art
}: Omit<Art, 'layers' | 'frames'> & { figure: Figure; motion: Motion; layers: readonly (Limbed | Layer)[]; frames: number }): Art {
  const limbed = layers.filter((layer): layer is Limbed => 'part' in layer || 'path' in layer);
  return {
    ...art,
    frames,
    rows: limbed.length,
    layers: layers.map(layer => ('part' in layer || 'path' in layer ? { ...layer, row: limbed.indexOf(layer) } : layer)),
    moves: () => compile(figure, motion, frames, limbed),
  };
}
