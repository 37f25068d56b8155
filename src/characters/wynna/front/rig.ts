/** Wynna from the front as an actor: her joints, what she wears, her hands, where she looks. An act says what differs from her standing there with her arms down. */
import type { Art } from '../../../library/game.ts';
import type { Placed } from '../../../stage/index.ts';
import type { Limbed } from '../../motion/act.ts';
import { type Act, actor } from '../../motion/actor.ts';
import type { Figure, Part } from '../../motion/figure.ts';
import { front } from './places.ts';

// biome-ignore format: a row for each limb
const figure: Figure = {
  feet: [0, 249],
  neck: [0, 24],
  crown: [0, -90],
  mouth: [0, 0],
  near: { side: -1, out: true, grows: true, joints: [[-41.7, 42.4], [-63.9, 83.6], [-59, 115.4]] },
  far: { side: 1, out: true, grows: true, joints: [[42, 47.3], [61.7, 83.6], [56.8, 115.4]] },
  nearLeg: { side: -1, out: true, joints: [[-22, 132], [-27, 180], [-31, 221]] },
  farLeg: { side: 1, out: true, joints: [[22, 132], [27, 180], [31, 221]] },
};

const goes = <Name extends Part>(part: Name, piece: Placed) => ({ ...piece, part });
/** another pose of a hand, from the same wrist */
const hand = (side: 'near' | 'far', of: string, start: number, rx: number, ry: number): Limbed => {
  const [x, y] = figure[side].joints[2];
  return { part: `${side}Hand`, of, start, x, y, rx, ry, ...(side === 'near' ? { kx: -14.1, ky: 165.9 } : {}) };
};
const bag = { of: 'bagmomcopy', x: -53.4, y: 113.7, sx: 1.947, sy: 2.271, kx: 6.5, ky: 15.7 };
const foot = { of: 'B_leg3', start: 4, y: 220, sx: 1.3, sy: 1.04 };
const shin = { of: 'B_leg2copy2', start: 0, y: 180, sx: 1.36, sy: 0.86, ry: -20 };
const thigh = { of: 'B_leg1copy2', start: 0, y: 156, scale: 0.9, turn: -40 };

/** her parts where they stand at rest, each at the pose that it usually holds */
const worn = {
  eyes: goes('eyes', front.eyes),
  mouth: goes('mouth', front.mouth),
  // in place of the mouth while she speaks; it runs with the act
  speech: { ...goes('mouth', front.mouth), of: 'Babymouth01lipsyn', mode: 'synched', scale: 1 },
  face: { ...goes('face', front.face), start: 6 },
  nearFore: goes('nearFore', front.nearFore),
  farFore: goes('farFore', front.farFore),
  nearHand: goes('nearHand', front.nearHand),
  farHand: goes('farHand', front.farHand),
  nearFist: hand('near', 'c_finger', 11, 7.2, -7),
  farFist: hand('far', 'c_finger', 11, 7.2, -7),
  nearKiss: hand('near', 'c_finger', 14, 6.1, -14),
  nearArm: goes('nearArm', front.nearArm),
  farArm: goes('farArm', front.farArm),
  body: goes('body', front.body),
  shod: goes('body', front.shod),
  firstBody: goes('body', front.firstBody),
  firstNearArm: goes('nearArm', front.firstNearArm),
  firstFarArm: goes('farArm', front.firstFarArm),
  // Mom's bag hangs from her near hand, its strap behind her arm
  bag: { part: 'nearHand', ...bag, start: 0 },
  strap: { part: 'nearHand', ...bag, start: 1 },
  // in place of the body, where her legs move
  dress: { ...goes('skirt', front.dress), y: 55.6 },
  torso: goes('body', front.torso),
  nearFoot: { part: 'nearFoot', ...foot, x: -31, kx: -14, ky: 166 },
  nearShin: { part: 'nearShin', ...shin, x: -27, ky: 180 },
  nearThigh: { part: 'nearThigh', ...thigh, x: -24 },
  farFoot: { part: 'farFoot', ...foot, x: 31, turn: 14 },
  farShin: { part: 'farShin', ...shin, x: 27 },
  farThigh: { part: 'farThigh', ...thigh, x: 24 },
} as const satisfies Record<string, Limbed>;
type Worn = keyof typeof worn;

const hands = ['nearHand', 'farHand', 'nearFore', 'farFore'] as const;
const head = ['eyes', 'mouth', 'face'] as const;
const arms = ['farArm', 'nearArm'] as const;
/** from the front to the back */
export const stack = {
  standing: [...hands, ...head, 'body', ...arms],
  carrying: [...hands, ...head, 'bag', 'body', ...arms, 'strap'],
  head,
  arms,
  legs: ['farFoot', 'farShin', 'farThigh', 'nearFoot', 'nearShin', 'nearThigh'],
} as const satisfies Record<string, readonly Worn[]>;

/** Her clothes by the time of the day: at home, in the new dress, with shoes on; and the same again as she comes to the nursery. */
const clothes = {
  first: { instead: { body: 'firstBody', nearArm: 'firstNearArm', farArm: 'firstFarArm' } },
  dress: { wears: { body: 'Tween9' } },
  shoes: {},
  nursery: { instead: { body: 'shod' } },
} as const satisfies Record<string, Pick<Act<Worn>, 'instead' | 'wears'>>;

export const mouth = { unhappy: 0, rest: 1, speak: 3, laugh: 7, round: 8, kiss: 10, wow: 15 } as const;

export interface FrontAct extends Act<Worn> {
  in?: keyof typeof clothes;
  eyes?: string;
}
const perform = actor(figure, worn, stack.standing);
export function act({ in: outfit = 'shoes', eyes = 'Eyefrontblink', wears, instead, ...act }: FrontAct): Art {
  const own: Pick<Act<Worn>, 'instead' | 'wears'> = clothes[outfit];
  return perform({ ...act, wears: { ...own.wears, eyes, ...wears }, instead: { ...own.instead, ...instead } });
}
