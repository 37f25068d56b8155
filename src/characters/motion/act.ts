/** From a few keys of head, trunk, arms and feet to a place for every part on every frame. */
import type { Art } from '../../library/game.ts';
import { type Acting, apply, type Layer, type Matrix, type Placed, type Point, placeMatrix, type Track, times } from '../../stage/index.ts';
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

type Held = { near?: Point; far?: Point };
type Stance = readonly [Pose, Held];

/** How many frames a figure takes from where one act was left into the next. */
const JOINT = 6;

/** Part of the way from one stance to another. A hand that holds on in one of them goes straight to its place. */
function between(figure: Figure, from: Stance, to: Stance, way: number): Stance {
  const mix = (a: number, b: number) => a + (b - a) * way;
  const mixed = <Values extends object>(a: Values, b: Values) =>
    Object.fromEntries(Object.entries(b).map(([field, value]) => [field, mix(a[field as keyof Values] as number, value)])) as Values;
  const pose = Object.fromEntries(Object.entries(to[0]).map(([group, values]) => [group, mixed(from[0][group as keyof Pose], values)])) as unknown as Pose;
  const held: Held = {};
  for (const side of ['near', 'far'] as const) {
    if (!from[1][side] && !to[1][side]) continue;
    const [[x, y, a], [u, v, b]] = [from, to].map(([own, holds]) => {
      const { arm, elbow, wrist } = own[side];
      if (holds[side]) return [...holds[side], wrist];
      const places = solve({ ...figure, space: undefined }, { ...own, all: still.all }, holds);
      return [...apply(places[`${side}Hand`]!, ...figure[side].joints[2]), arm + elbow + wrist];
    });
    held[side] = [mix(x, u), mix(y, v)];
    pose[side] = { ...pose[side], wrist: mix(a, b) };
  }
  return [{ ...pose, all: to[0].all }, held];
}

/** Places every layer on every frame: six numbers of a matrix each. */
class Role implements Acting {
  private rest: readonly Matrix[] | undefined;
  constructor(
    private readonly figure: Figure,
    private readonly motion: Motion,
    private readonly frames: number,
    private readonly layers: readonly Limbed[],
  ) {}

  private stance(frame: number): Stance {
    const { motion, frames } = this;
    const hold = (keys?: readonly Key<Spot>[]): Point | undefined => keys && [curve(keys, 'x', frame), curve(keys, 'y', frame)];
    return [poseAt(motion, frames, frame), { near: hold(motion.held?.near), far: hold(motion.held?.far) }];
  }

  private place(frame: number, [pose, held] = this.stance(frame), table = new Float32Array(6 * this.layers.length), at = 0): Float32Array {
    this.rest ??= this.layers.map(({ x = 0, y = 0, scale = 1, sx = scale, sy = scale, turn = 0, kx = turn, ky = turn, rx = 0, ry = 0 }) =>
      placeMatrix({ x, y, scaleX: sx, scaleY: sy, skewX: kx, skewY: ky, regX: rx, regY: ry }),
    );
    const mirrored = (this.motion.steps ?? []).filter(step => step <= frame).length % 2 > 0;
    const places = solve(this.figure, pose, held, mirrored);
    for (const [i, layer] of this.layers.entries()) {
      const moved = 'part' in layer ? places[layer.part]! : along(layer.path, frame);
      table.set(times(moved, this.rest[i]), at + 6 * i);
    }
    return table;
  }

  table(): Float32Array {
    const row = 6 * this.layers.length;
    const table = new Float32Array(row * this.frames);
    for (let frame = 0; frame < this.frames; frame++) this.place(frame, undefined, table, row * frame);
    return table;
  }

  after(before: Acting, left: number, frame: number): Float32Array | undefined {
    if (frame >= JOINT || this.frames <= JOINT || !(before instanceof Role) || before.figure !== this.figure) return undefined;
    const t = (frame + 1) / (JOINT + 1);
    return this.place(frame, between(this.figure, before.stance(left), this.stance(frame), t * t * (3 - 2 * t)));
  }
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
  const role = new Role(figure, motion, frames, limbed);
  return {
    ...art,
    frames,
    rows: limbed.length,
    layers: layers.map(layer => ('part' in layer || 'path' in layer ? { ...layer, row: limbed.indexOf(layer) } : layer)),
    moves: () => role.table(),
    acting: role,
  };
}
