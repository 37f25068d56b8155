/** Wynna and the ball: how she holds it, and who plays with her. */
import type { Key as Change, Track } from '../../../stage/index.ts';
import { type Course, curve, type Key, type Limbed, type Motion, type Spot, spot } from '../../motion/act.ts';
import { front } from './places.ts';
import { act, type FrontAct, stack } from './rig.ts';

/** frames on which something comes and goes, in turn */
type Turns = readonly number[];
const there = (turns: Turns): Record<number, Change> => ({ 0: { on: false }, ...Object.fromEntries(turns.map((frame, i) => [frame, { on: i % 2 === 0 }])) });
const gone = (turns: Turns): Record<number, Change> => Object.fromEntries(turns.map((frame, i) => [frame, { on: i % 2 > 0 }]));

export type Way = readonly Key<Course>[];
/** where it is before each throw */
export const chest = { x: 0, y: 78 };
export const lap = { x: 0, y: 106 };
/** Her hands lie on it wherever it goes. */
export const holds = (way: Way, side: 'near' | 'far', from: number, until: number) =>
  Array.from({ length: until - from + 1 }, (_, i): Key<Spot> => {
    const [x, y] = ['x', 'y'].map(field => curve(way, field, from + i));
    return spot(from + i, x + (side === 'near' ? -42 : 42), y + 6);
  });
export const grip = { wrist: -70 };
export const both = <Pose>(hand: Pose) => ({ near: hand, far: hand });

const places = {
  ethan: { x: 224.7, y: 64.2, sx: 1.594, sy: 1.594, kx: 0, ky: 180 },
  ava: { x: -231.2, y: 101.9, scale: 1.342 },
} as const;
/** Another child's act, from one frame to another. The room holds both of them where they are drawn here. */
export const plays = (who: keyof typeof places, of: string, from: number, until: number, showing: Change = { mode: 'synched', loop: false }): Track => ({
  of,
  ...places[who],
  keys: { 0: { on: false }, [from]: { on: true, start: 0, ...showing }, [until]: { on: false } },
});

interface Game extends Omit<FrontAct, 'stack' | 'keys'> {
  ball: Way;
  /** when it is hers or on its way from her and to her */
  hers: Turns;
  /** when her upper arms swing before her dress */
  swings?: { near: Turns; far: Turns };
  friends?: readonly Track[];
}
export function playing({ ball, hers, swings = both([]), friends = [], ...art }: Game) {
  const before = (['near', 'far'] as const).map((side): Limbed => ({ part: `${side}Arm`, ...front[`${side}Arm`], keys: there(swings[side]) }));
  return act({
    ...art,
    keys: { nearArm: gone(swings.near), farArm: gone(swings.far) },
    stack: [
      ...friends,
      'nearHand',
      'farHand',
      { path: ball, of: 'beachBall', scale: 1.32, keys: there(hers) },
      'nearFore',
      'farFore',
      ...stack.head,
      ...before,
      'body',
      ...stack.arms,
    ],
  });
}

const breath: Way = [
  [0, chest],
  [11, { x: 1, y: 76 }],
  [15, { x: 1, y: 76.6 }],
  [24, chest],
];
// biome-ignore format: a row for each part
const waiting: Motion = {
  keys: {
    body: [[10, { stretch: 0.012 }], [13, { stretch: 0.012, lean: 0.4 }]],
    head: [[3, { turn: -0.4 }], [12, { turn: 2.7, y: -1 }], [15, { turn: 2.7, y: -0.4 }]],
    ...both([[0, grip], [24, grip]] as const),
  },
  held: { near: holds(breath, 'near', 0, 24), far: holds(breath, 'far', 0, 24) },
};
/** She has it, and waits for the word. */
export const withBall = playing({ name: 'wynnaHoldsBall', frames: 25, motion: waiting, hands: both('ball'), ball: breath, hers: [0] });
