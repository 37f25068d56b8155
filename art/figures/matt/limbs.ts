/** Where Matt's limbs bend in each of his views, and the bare arm that comes out of whatever he wears. */
import { limb } from '../../workshop/paint.ts';
import { skin } from './look.ts';

export type Joint = readonly [x: number, y: number];
export type Limb = readonly [root: Joint, bend: Joint, end: Joint];
export const jointed = (...joints: Limb) => joints;
/** a part of the way from one joint to the next */
export const between = ([x, y]: Joint, [u, v]: Joint, part: number): Joint => [x + (u - x) * part, y + (v - y) * part];

export const upperArm = ([shoulder, elbow]: Limb, radius: number) => limb(shoulder, elbow, radius, radius, { ...skin, closed: true });
