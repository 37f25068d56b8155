/** Mom from the front, standing with one hand on her hip: her mouth at 7, -49, her feet at 10, 294. */
import type { Standing, Track } from '../../stage/index.ts';
import type { Key, Limbed } from '../motion/act.ts';
import { actor } from '../motion/actor.ts';
import type { Figure } from '../motion/figure.ts';
import { standing } from './places.ts';

const { joints, parts } = standing;
export const figure: Figure = {
  ...joints,
  near: { side: -1, out: true, joints: joints.near },
  far: { side: 1, out: true, joints: joints.far },
};
/** where her clips stand in those of a level */
export const inLevel = { x: -7.8, y: 74 } as const satisfies Standing;

const [hipX, hipY] = joints.near[2];
/** the hand stays on her hip while the shoulder moves */
export const onHip: { near: Key<{ x: number; y: number }>[] } = { near: [[0, { x: hipX, y: hipY }]] };

export type Worn = Exclude<keyof typeof parts, 'farOpen'>;
const worn: Record<Worn, readonly [of: string, pose?: number]> = {
  mouth: ['mouthmcopy', 0],
  eyes: ['mom_eye_01'],
  face: ['motherfacecopy3', 0],
  nearHand: ['mh2copy2', 3],
  nearFore: ['mh1copy', 0],
  nearArm: ['mh5copy', 0],
  body: ['Tween6'],
  farHand: ['hand_1', 0],
  farFore: ['mh1', 0],
  farArm: ['mh6copy', 0],
  hair: ['mom_hair_01', 10],
};
/** how she holds her head while she looks down at a child, or across at a grown-up; what she says to them ends so */
export const looks = {
  down: { turn: 3, slide: 3, nod: 2.4 },
  across: { turn: 1, slide: 3 },
} as const;
export const mouths = { calm: 0, tense: 4, laugh: 5 } as const;

const head = ['mouth', 'eyes', 'face'] as const;
const nearArm = ['nearHand', 'nearFore', 'nearArm'] as const;
const farArm = ['farHand', 'farFore', 'farArm'] as const;
/** her bag hangs from the arm on her hip, or behind her from the other hand */
const bag = {
  front: { part: 'nearArm', of: 'bagmom', x: -54, y: 152, sx: 2.31, sy: 2.44, turn: 2 },
  behind: { part: 'farHand', of: 'bagmom', x: 96, y: 202, sx: 2.31, sy: 2.44, turn: -3 },
} as const satisfies Record<string, Limbed>;
export const stacks = {
  usual: [...head, ...nearArm, 'body', ...farArm, 'hair'],
  bag: [...head, ...nearArm, bag.front, 'body', ...farArm, 'hair'],
  bagBehind: [...head, ...nearArm, 'body', bag.behind, ...farArm, 'hair'],
} as const satisfies Record<string, readonly (Worn | Limbed)[]>;

/** in place of her mouth while she speaks; it runs with the act */
export const speech = (keys: Track['keys']): Limbed => ({ part: 'mouth', of: 'mouthmtalk', ...parts.mouth, mode: 'synched', keys });
/** in place of her far hand; the open one is drawn for the other arm */
export const openHand = (keys: Track['keys']): Limbed => ({ part: 'farHand', of: 'mh2copy2', ...parts.farOpen, mode: 'single', keys });

export const act = actor<Worn>(figure, worn, parts, stacks.usual);
