/** What a figure is made of, what a pose can say of it, and where that puts every part. */
import { apply, type Matrix, type Point, times } from '../../stage/index.ts';
import { about, angle, carried, distance, inverse, shift } from './turns.ts';

export type Part =
  | 'all'
  | 'back'
  | 'hips'
  | 'farThigh'
  | 'farShin'
  | 'farFoot'
  | 'nearThigh'
  | 'nearShin'
  | 'nearFoot'
  | 'farArm'
  | 'farFore'
  | 'farHand'
  | 'body'
  | 'nearArm'
  | 'nearFore'
  | 'nearHand'
  | 'face'
  | 'mouth'
  | 'hair'
  | 'eyes';

/** The middles of the drawn joints: parts turn about these, not about their registration points, which lie beside them. */
export interface Limb {
  side: 1 | -1;
  joints: readonly [Point, Point, Point];
  /** seen from the front, elbows point away from the body, not to the back */
  out?: boolean;
  /** the elbow stays where the pose has it, and the forearm grows to a held point */
  grows?: boolean;
}
export interface Figure {
  feet: Point;
  neck: Point;
  crown: Point;
  mouth: Point;
  near: Limb;
  far: Limb;
  nearLeg?: Limb;
  farLeg?: Limb;
  /** from the units of joints and poses to the space that the parts are placed in, for a figure who lies there */
  space?: Matrix;
  /** faces right, so that elbows point to the left */
  right?: boolean;
  /** sits: the trunk rises from the seat, the legs hang from hips that stay there */
  sits?: boolean;
}

interface Arm {
  /** lifts the shoulder */
  shrug: number;
  /** turns outwards, away from the body */
  arm: number;
  elbow: number;
  wrist: number;
}
/** Differences from the rest pose, in units and degrees. */
export interface Pose {
  /** the whole figure off its place: the path of a jump or a walk */
  all: { x: number; y: number; turn: number; size: number };
  /** stretch is a share of the height, feet stay down; lean slants to the right; drop sinks on bent legs */
  body: { stretch: number; lean: number; drop: number };
  /** turns about the neck; slide and nod move eyes and mouth over the face, which makes a flat head look round */
  head: { x: number; y: number; turn: number; slide: number; nod: number };
  hair: { turn: number };
  mouth: { wide: number; tall: number };
  near: Arm;
  far: Arm;
  /** apart: on bowed legs, the knees outwards */
  feet: { toes: number; apart: number };
  /** the legs of one who sits swing like arms: arm is the thigh, elbow the shin, wrist the foot, all forwards */
  nearLeg: Arm;
  farLeg: Arm;
}
const hanging: Arm = { shrug: 0, arm: 0, elbow: 0, wrist: 0 };
export const still: Pose = {
  all: { x: 0, y: 0, turn: 0, size: 0 },
  body: { stretch: 0, lean: 0, drop: 0 },
  head: { x: 0, y: 0, turn: 0, slide: 0, nod: 0 },
  hair: { turn: 0 },
  mouth: { wide: 0, tall: 0 },
  near: hanging,
  far: hanging,
  feet: { toes: 0, apart: 0 },
  nearLeg: hanging,
  farLeg: hanging,
};

/** Two bones that reach over a length: how far the first swings off the straight line, and how much the joint between them opens. */
function reach(upper: number, lower: number, length: number): [swing: number, joint: number] {
  const corner = (a: number, b: number, c: number) => (Math.acos(Math.max(-1, Math.min(1, (a * a + b * b - c * c) / (2 * a * b)))) * 180) / Math.PI;
  const d = Math.min(length, upper + lower);
  return [corner(upper, d, lower), 180 - corner(upper, lower, d)];
}

function solveArm(
  trunk: Matrix,
  { side, out, grows, joints: [shoulder, elbow, wrist] }: Limb,
  pose: Arm,
  held?: Point,
  right?: boolean,
): [Matrix, Matrix, Matrix] {
  const hung = times(carried(trunk, shoulder), shift(0, -pose.shrug));
  const way = right ? -1 : out ? side : 1;
  let [a, b, c] = [-side * pose.arm, -side * pose.elbow, -side * pose.wrist];
  if (held && grows) {
    const upper = times(hung, about(shoulder, { turn: a }));
    const from = apply(upper, ...elbow);
    const stretched = about(elbow, { scaleX: distance(from, held) / distance(elbow, wrist) });
    const fore = times(about(elbow, { turn: angle(from, held) }), times(stretched, about(elbow, { turn: -angle(elbow, wrist) })));
    return [upper, times(shift(from[0] - elbow[0], from[1] - elbow[1]), fore), times(shift(held[0] - wrist[0], held[1] - wrist[1]), about(wrist, { turn: c }))];
  }
  if (held) {
    const from = apply(hung, ...shoulder);
    const [swing, joint] = reach(distance(shoulder, elbow), distance(elbow, wrist), distance(from, held));
    a = angle(from, held) - way * swing - angle(shoulder, elbow);
    b = way * joint - angle(elbow, wrist) + angle(shoulder, elbow);
    c -= a + b;
  }
  const upper = times(hung, about(shoulder, { turn: a }));
  const fore = times(upper, about(elbow, { turn: b }));
  return [upper, fore, times(fore, about(wrist, { turn: c }))];
}

function solveLeg(trunk: Matrix, { joints: [hip, knee, ankle] }: Limb, foot: Matrix, way = 1): [Matrix, Matrix] {
  const top = apply(trunk, ...hip);
  const end = apply(foot, ...ankle);
  const thigh = distance(hip, knee);
  const turn = ((angle(top, end) + way * reach(thigh, distance(knee, ankle), distance(top, end))[0]) * Math.PI) / 180;
  const bent: Point = [top[0] + thigh * Math.cos(turn), top[1] + thigh * Math.sin(turn)];
  const bone = (at: Point, from: Point, to: Point) => times(shift(from[0] - at[0], from[1] - at[1]), about(at, { turn: angle(from, to) - 90 }));
  return [bone(hip, top, bent), bone(knee, bent, end)];
}

/**
 * How far a pose takes every part from its place at rest. A held point keeps its hand, whatever the body does;
 * elbows then point to the figure's back. Mirrored, a body in one piece stands on its other leg.
 */
export function solve(f: Figure, p: Pose, held: { near?: Point; far?: Point } = {}, mirrored = false): Partial<Record<Part, Matrix>> {
  const size = 1 + p.all.size;
  const all = times(shift(p.all.x, p.all.y), about(f.feet, { turn: p.all.turn, scaleX: size, scaleY: size }));
  const trunk = times(shift(0, p.body.drop), about(f.feet, { scaleY: 1 + p.body.stretch, scaleX: 1 - 0.7 * p.body.stretch, lean: p.body.lean }));
  const head = times(carried(trunk, f.neck), times(shift(p.head.x, p.head.y), about(f.neck, { turn: p.head.turn })));
  const features = times(head, shift(p.head.slide, p.head.nod));
  const hair = times(head, about(f.crown, { turn: p.hair.turn }));
  const [nearArm, nearFore, nearHand] = solveArm(trunk, f.near, p.near, held.near, f.right);
  const [farArm, farFore, farHand] = solveArm(trunk, f.far, p.far, held.far, f.right);
  const places: Partial<Record<Part, Matrix>> = {
    all: shift(0, 0),
    back: hair,
    farArm,
    farFore,
    farHand,
    body: mirrored ? times(trunk, about(f.neck, { scaleX: -1 })) : trunk,
    nearArm,
    nearFore,
    nearHand,
    face: head,
    hair,
    eyes: features,
    mouth: times(features, about(f.mouth, { scaleX: 1 + p.mouth.wide, scaleY: 1 + p.mouth.tall })),
  };
  if (f.sits) places.hips = shift(0, 0);
  if (f.nearLeg && f.farLeg && f.sits) {
    [places.nearThigh, places.nearShin, places.nearFoot] = solveArm(shift(0, 0), f.nearLeg, p.nearLeg);
    [places.farThigh, places.farShin, places.farFoot] = solveArm(shift(0, 0), f.farLeg, p.farLeg);
  } else if (f.nearLeg && f.farLeg) {
    const stand = ({ side, joints }: Limb) => times(shift(side * p.feet.apart, 0), about(joints[2], { turn: p.feet.toes }));
    const way = f.right ? -1 : 1;
    places.nearFoot = stand(f.nearLeg);
    places.farFoot = stand(f.farLeg);
    [places.nearThigh, places.nearShin] = solveLeg(trunk, f.nearLeg, places.nearFoot, p.feet.apart ? -f.nearLeg.side : way);
    [places.farThigh, places.farShin] = solveLeg(trunk, f.farLeg, places.farFoot, p.feet.apart ? -f.farLeg.side : way);
  }
  for (const name in places) {
    const part = name as Part;
    const moved = times(all, places[part]!);
    places[part] = f.space ? times(f.space, times(moved, inverse(f.space))) : moved;
  }
  return places;
}
