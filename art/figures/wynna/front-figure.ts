/** All of Wynna from the front in one drawing, in any pose: for the pictures that show her whole. */
import { clip, group, moved } from '../../workshop/paint.ts';
import type { Wear } from './clothes.ts';
import { eye, eyeAt, mouths, opening } from './face.ts';
import { body, forearm, joints, type Spot, upperArm } from './front-body.ts';
import { head } from './front-head.ts';
import { type HandPose, hands } from './hand.ts';

/** shoulder, elbow, wrist; a hand goes on where the forearm points */
export interface Arm {
  joints?: readonly [Spot, Spot, Spot];
  hand?: HandPose;
  turn?: number;
  size?: number;
}
interface Face {
  lips?: keyof typeof mouths;
  look?: Spot;
  brows?: 'brow' | 'worry';
  shut?: boolean;
  /** a clip lays blinking eyes over the face */
  blind?: boolean;
}
interface Look extends Face {
  wear?: Wear;
  shod?: boolean;
  near?: Arm;
  far?: Arm;
  /** of the head */
  tilt?: number;
  /** lies before her dress, behind her hands */
  between?: string;
}

function eyes({ look: [x, y] = [0, 0], brows = 'brow', shut }: Face) {
  const at = (piece: string) => eyeAt(-37, -45.5, 1.02, 0.99, piece);
  const one = (side: number) => [
    shut ? at(eye.lashes) : at(eye.white + clip(opening, moved(side * x, y, eye.iris + eye.pupil))) + at(eye.rim + eye.open),
    brows === 'brow' ? moved(-36.4, -87, eye.brow) : moved(-37, -84, eye.worry),
  ];
  return group('', ...one(1)) + group('scale(-1 1)', ...one(-1));
}
/** her head with its face, tilted about the neck */
export const portrait = ({ tilt = 0, lips = 'laugh', ...face }: Face & { tilt?: number } = {}) =>
  group(`rotate(${tilt} 0 24)`, head, moved(0, -3.4, mouths[lips]), face.blind ? '' : eyes(face));

export function handOf(side: 1 | -1, { joints: [, [u, v], [x, y]], hand = 'rest', turn = 0, size = 0.86 }: Arm & { joints: readonly Spot[] }) {
  const along = (Math.atan2(y - v, x - u) * 180) / Math.PI - 90;
  return group(`translate(${x} ${y}) rotate(${along + turn}) scale(${side * size} ${size})`, hands[hand]);
}
export function figure({ wear = 'pink', shod = true, near = {}, far = {}, between = '', ...face }: Look = {}) {
  const [left, right] = [
    { joints: joints.near, ...near },
    { joints: joints.far, ...far },
  ];
  const upper = ({ joints: [shoulder, elbow] }: typeof left | typeof right) => upperArm(shoulder, elbow);
  const lower = ({ joints: [, elbow, wrist] }: typeof left | typeof right, inwards: 1 | -1) => forearm(elbow, wrist, inwards);
  return [upper(left), upper(right), body(wear, shod), portrait(face), lower(left, 1), lower(right, -1), between, handOf(-1, left), handOf(1, right)].join('');
}
