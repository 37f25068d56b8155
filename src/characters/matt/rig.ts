/**
 * Matt from the side, as he sits in stroller and swing. He lies in his clips: head to the left, front upwards; the
 * scenes turn him upright. Motion is told upright, in the units of his drawing.
 */
import type { Course, Key } from '../motion/act.ts';
import { actor } from '../motion/actor.ts';
import type { Figure } from '../motion/figure.ts';
import { side } from './places.ts';

const { joints, space, parts } = side;
export const figure: Figure = {
  space,
  right: true,
  sits: true,
  feet: joints.seat,
  neck: joints.neck,
  crown: [0, -90],
  mouth: [32, 1],
  near: { side: -1, joints: joints.nearArm },
  far: { side: 1, joints: joints.farArm },
  nearLeg: { side: 1, joints: joints.nearLeg },
  farLeg: { side: 1, joints: joints.farLeg },
};

/** A hand's place on a frame. It is said in his clip: x runs down his body, y to his back. */
export const hand = (frame: number, x: number, y: number, hit?: 'hit'): Key<{ x: number; y: number }> => {
  const spot = { x: (y - space[5]) / space[1], y: (x - space[4]) / space[2] };
  return hit ? [frame, spot, hit] : [frame, spot];
};
/** the ball's place and turn on a frame, in his clip */
export const roll = (frame: number, x: number, y: number, turn: number, hit?: 'hit'): Key<Course> =>
  hit ? [frame, { x, y, turn }, hit] : [frame, { x, y, turn }];

export type Worn = keyof typeof parts;
/** each part's clip and the pose in which it usually stands */
const worn: Record<Worn, readonly [string, number?]> = {
  hips: ['dsdwwed'],
  farThigh: ['bro_side_baby_leg_01_1', 0],
  farShin: ['bro_side_baby_leg_02_1', 0],
  farFoot: ['matt_sit_foot1', 0],
  nearThigh: ['bro_side_baby_leg_03_1', 0],
  nearShin: ['bro_side_baby_leg_04_1', 0],
  nearFoot: ['bro_side_baby_foot', 0],
  farArm: ['bro_side_baby_2', 0],
  farFore: ['bro_side_baby_hand1', 0],
  farHand: ['bro_side_baby_plam_02', 0],
  body: ['bro_side_baby_body', 1],
  nearArm: ['bro_side_baby_arm1', 0],
  nearFore: ['bro_side_baby_hand', 0],
  nearHand: ['bro_side_baby_plam_02', 0],
  face: ['bro_side_baby_head_01', 1],
  mouth: ['bro_side_baby_lips', 0],
  eyes: ['bro_side_baby_eye_blink'],
};

export const poses = { mouth: { calm: 0, laugh: 2, sob: 4, tense: 5, oh: 6 }, hand: { rest: 0, flat: 2, cup: 7 } } as const;
const legs = ['nearShin', 'nearThigh', 'farFoot', 'farShin', 'farThigh', 'hips'] as const;
export const stacks = {
  legs,
  rest: ['nearHand', 'farHand', 'nearFore', 'mouth', 'eyes', 'farFore', 'face', 'nearArm', 'body', 'nearFoot', 'farArm', ...legs],
} as const satisfies Record<string, readonly Worn[]>;

export const act = actor(figure, worn, parts, stacks.rest);
