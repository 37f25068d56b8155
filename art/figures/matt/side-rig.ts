/** How Matt lies in the space of his clips from the side, and where his parts rest there. */
import { apply, type Matrix, type Placement, tidy } from '../../workshop/matrix.ts';
import { joints } from './side-body.ts';

export const size = 0.82;
/** from the drawing, upright and in Wynna's units, to his clips: head to the left, front upwards */
export const lying: Matrix = [0, -size, size, 0, -20, 3.3];

/** a part hangs from a drawn joint; a mirrored one is turned by half a circle on one axis */
function hung(joint: readonly [number, number], turn = 0, mirrored = false): Placement {
  const [x, y] = apply(lying, joint);
  return tidy(mirrored ? { x, y, kx: turn - 180, ky: turn } : { x, y, rot: turn });
}
const [nearShoulder, nearElbow, nearWrist] = joints.nearArm;
const [farShoulder, farElbow, farWrist] = joints.farArm;
const [nearHip, nearKnee, nearAnkle] = joints.nearLeg;
const [farHip, farKnee, farAnkle] = joints.farLeg;
export const rests = {
  hips: { x: 84.8, y: 14.1, sx: 1.038, rx: 30.6, ry: 49.4 },
  farThigh: hung(farHip),
  farShin: hung(farKnee, -39.4),
  farFoot: hung(farAnkle, 29.2, true),
  nearThigh: hung(nearHip),
  nearShin: hung(nearKnee, -21),
  farArm: hung(farShoulder),
  nearFoot: hung(nearAnkle, -13.5),
  body: hung(joints.seat, -4.2),
  nearArm: hung(nearShoulder),
  face: { x: -93.9, y: 5.5, rot: -2.3 },
  farFore: hung(farElbow),
  nearFore: hung(nearElbow),
  farHand: hung(farWrist, 28),
  nearHand: hung(nearWrist, 20),
  mouth: hung([32, 1], -2.3),
  eyes: hung([28, -42], -2.3),
} satisfies Record<string, Placement>;
