/** The seated carer's near fist, told by its middle and its turn: so things stay in it, and her arm follows. */
import { type Key, spot } from '../motion/act.ts';
import type { Pose } from '../motion/figure.ts';
import { seated } from './places.ts';

export type Fist = readonly [frame: number, x: number, y: number, turn: number, hit?: 'hit'];
/** from her wrist to the middle of her fist */
const LENGTH = 13;
const [, rests] = seated.turns.near;
const radians = (turn: number) => (turn * Math.PI) / 180;

/** keys for the held point and for the hand */
export const fisted = (way: readonly Fist[]) => ({
  held: way.map(([frame, x, y, turn, hit]) => spot(frame, x + LENGTH * Math.sin(radians(turn)), y - LENGTH * Math.cos(radians(turn)), hit)),
  hand: way.map(([frame, , , turn, hit]): Key<Pose['near']> => [frame, { wrist: rests - turn }, hit]),
});
