/** Wynna on her knees, in her pink dress. Her head and arms are those she stands with; her folded legs never move. */
import { mirrored } from '../../../library/shared/hint.ts';
import type { Layer, Placed } from '../../../stage/index.ts';
import type { Limbed } from '../../motion/act.ts';
import { bubble } from '../../motion/bubble.ts';
import type { Figure } from '../../motion/figure.ts';
import { except } from '../../motion/scripts.ts';
import { actress, figure, stack, type TurnedAct, type Worn, worn } from '../turned/rig.ts';

const onKnees: Figure = { ...figure, feet: [0, 196], nearLeg: undefined, farLeg: undefined, sits: true };

const parts: Readonly<Record<Worn, Limbed>> = {
  ...worn,
  hair: { ...worn.hair, of: 'wynnaHairKneeling' },
  nearArm: { ...worn.nearArm, of: 'wynnaArmKneeling' },
  nearArmOver: { ...worn.nearArmOver, of: 'wynnaArmKneeling' },
  farArm: { ...worn.farArm, of: 'wynnaArmKneeling' },
  dress: { part: 'body', of: 'wynnaDressKneeling', x: 1.6, y: 111.4, sx: 1.56, sy: 1.512, kx: 1.3, ky: 0.8 },
  nearThigh: { part: 'hips', of: 'wynnaThighKneeling', start: 1, x: 30, y: 135.5, sx: 1.17, sy: 1.146, kx: -13.8, ky: -19.7, rx: 23.3, ry: -22.6 },
  nearFoot: { part: 'hips', of: 'wynnaFrontFoot', start: 4, x: 43.3, y: 189.2, scale: 1.255, turn: -82.4 },
  farThigh: { part: 'hips', of: 'wynnaThighKneeling', start: 1, x: -23.4, y: 137.2, scale: 1.129, turn: -4.2, rx: 23.1, ry: -22.6 },
};
const below = ['nearThigh', 'nearFoot', 'farThigh'] as const satisfies Worn[];
export const kneeling: readonly Worn[] = [...stack.standing.flatMap((part): Worn[] => (part === 'body' ? ['dress', 'torso'] : [part])), ...below];

const inPink = actress(onKnees, parts, kneeling);
export type KneelingAct = TurnedAct & { first?: readonly (Worn | Layer)[] };
/** An act on her knees; what is named first lies before all the rest. */
export const kneel = ({ first = [], stack: rest = kneeling, ...act }: KneelingAct) =>
  inPink({ ...act, stack: [...first, ...rest.filter(part => !first.includes(part as Worn))] });

/** Where she looks down to: at her own hands, if nothing else is said, or at somebody as small as she is. */
export const lookingDown = { instead: { farEye: 'farEyeDown', nearEye: 'nearEyeDown' } } as const satisfies Partial<TurnedAct>;
export const atMatt = { farEyeDown: 'wynnaFarEyeAtMatt', nearEyeDown: 'wynnaNearEyeAtMatt' } as const;

/** the tail of a bubble that hides nobody beside her */
export const overhead = { x: 112, y: -188 } as const;

interface Telling extends KneelingAct {
  /** the frames on which she begins to speak and falls silent */
  speaks: readonly [from: number, until: number];
  /** what her bubble says, where its tail ends, and how large it grows */
  bubble: Partial<Placed> & { size?: number };
}
/** She speaks, and her bubble stands beside her head. */
export const telling = ({ speaks: [from, until], bubble: { size = 1, ...says }, first = [], keys, ...act }: Telling) =>
  kneel({
    ...act,
    keys: { mouth: except(from, until), speech: { 0: { on: false }, [from]: { on: true, start: 0 }, [until]: { on: false } }, ...keys },
    first: [
      bubble({
        of: 'wynnaSpeech',
        rx: -114,
        ry: 66.7,
        ...mirrored,
        ...says,
        small: { scale: 0.28 * size },
        full: { scale: size },
        frames: [from - 5, from, until, until + 5],
      }),
      ...first,
      'farEye',
      'nearEye',
      'hair',
      'speech',
    ],
  });
