/** Wynna from the front as an actor: her joints, what she wears, her hands, where she looks. An act says what differs from her standing there with her arms down. */
import type { Art } from '../../../library/game.ts';
import type { Layer, Placed } from '../../../stage/index.ts';
import type { Limbed } from '../../motion/act.ts';
import { type Act, actor } from '../../motion/actor.ts';
import type { Figure, Part } from '../../motion/figure.ts';
import { during, except } from '../../motion/scripts.ts';
import { front } from './places.ts';

// biome-ignore format: a row for each limb
export const figure: Figure = {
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

/** Her hands, each from its wrist. */
// biome-ignore format: a row for each pose
const hands = {
  clap: ['wynnaFrontHand', 1, 4.8, -11], clapped: ['wynnaFrontHand', 5, 6.2, -15], // the front and the back one
  wave: ['wynnaFrontHand', 2, 5, -12.8],
  pinch: ['wynnaFrontHand', 4, 4.6, -13],
  flat: ['wynnaFrontHand', 6, 7.4, -13],
  point: ['wynnaFrontHand', 8, 5.4, -9.2],
  speak: ['wynnaFrontHand', 10, 1.4, -8.4],
  ball: ['wynnaFrontHand', 13, 3.2, -14],
  cheer: ['wynnaFrontHand', 14, 2.2, -14], thrown: ['wynnaFrontHand', 15, 5.6, -12],
  glass: ['wynnaFrontHandDancing', 4, 4.6, -13],
  bent: ['wynnaFrontHandDancing', 9, 8.6, -8],
  fist: ['wynnaFrontHandDancing', 11, 7.2, -7],
  kiss: ['wynnaFrontHandDancing', 14, 6.1, -14],
} as const satisfies Record<string, readonly [of: string, start: number, rx: number, ry: number]>;
type Hand = 'rest' | keyof typeof hands;
/** one pose, or the frames on which it changes */
type Hands = Hand | Readonly<Record<number, Hand>>;

const bag = { of: 'wynnaBag', x: -53.4, y: 113.7, sx: 1.947, sy: 2.271, kx: 6.5, ky: 15.7 };
const foot = { of: 'wynnaFrontFoot', start: 4, y: 220, sx: 1.3, sy: 1.04 };
const shin = { of: 'wynnaShinKneeling', start: 0, y: 180, sx: 1.36, sy: 0.86, ry: -20 };
const thigh = { of: 'wynnaThighKneeling', start: 0, y: 156, scale: 0.9, turn: -40 };

/** her parts where they stand at rest, each at the pose that it usually holds */
const worn = {
  eyes: goes('eyes', front.eyes),
  mouth: goes('mouth', front.mouth),
  // in place of the mouth while she speaks; it runs with the act
  speech: { ...goes('mouth', front.mouth), of: 'wynnaFrontMouthSpeaks', mode: 'synched', start: undefined, scale: 1 },
  nose: { part: 'eyes', of: 'wynnaNose', x: -0.6, y: -26.8 },
  face: { ...goes('face', front.face), start: 6 },
  nearFore: goes('nearFore', front.nearFore),
  farFore: goes('farFore', front.farFore),
  nearHand: goes('nearHand', front.nearHand),
  farHand: goes('farHand', front.farHand),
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
  // or from her elbow, when she needs both hands
  hungBag: { part: 'nearArm', ...bag, start: 0 },
  hungStrap: { part: 'nearArm', ...bag, start: 1 },
  // in place of the body, where her legs move
  dress: { ...goes('skirt', front.dress), y: 55.6 },
  torso: goes('body', front.torso),
  // or only lift a foot
  nearLeg: { part: 'nearFoot', of: 'wynnaBareLeg' },
  farLeg: { part: 'farFoot', of: 'wynnaFarBareLeg' },
  nearShodLeg: { part: 'nearFoot', of: 'wynnaShodLeg' },
  farShodLeg: { part: 'farFoot', of: 'wynnaFarShodLeg' },
  nearFoot: { part: 'nearFoot', ...foot, x: -31, kx: -14, ky: 166 },
  nearShin: { part: 'nearShin', ...shin, x: -27, ky: 180 },
  nearThigh: { part: 'nearThigh', ...thigh, x: -24 },
  farFoot: { part: 'farFoot', ...foot, x: 31, turn: 14 },
  farShin: { part: 'farShin', ...shin, x: 27 },
  farThigh: { part: 'farThigh', ...thigh, x: 24 },
} as const satisfies Record<string, Limbed>;
type Worn = keyof typeof worn;

const hanging = ['nearHand', 'farHand', 'nearFore', 'farFore'] as const;
const head = ['eyes', 'mouth', 'face'] as const;
const arms = ['farArm', 'nearArm'] as const;
const legs = ['farFoot', 'farShin', 'farThigh', 'nearFoot', 'nearShin', 'nearThigh'] as const;
/** from the front to the back */
export const stack = {
  standing: [...hanging, ...head, 'body', ...arms],
  carrying: [...hanging, ...head, 'bag', 'body', ...arms, 'strap'],
  /** all that lies over her dress */
  above: [...hanging, ...head],
  hanging,
  head,
  arms,
  /** all below her head, for one whose legs bend on the way */
  bending: ['dress', 'torso', ...arms, 'nearShodLeg', 'farShodLeg', ...legs],
} as const satisfies Record<string, readonly Worn[]>;

/** Her legs bend from one frame to another; before and after, they stand as they always do. */
export function bends(from: number, until: number): Act<Worn>['keys'] {
  const stands = except(from, until);
  return { nearShodLeg: stands, farShodLeg: stands, ...Object.fromEntries(legs.map(part => [part, during(from, until)])) };
}

/** Her clothes by the time of the day: at home, in the new dress, with shoes on; and the same again as she comes to the nursery. */
const clothes = {
  first: { instead: { body: 'firstBody', nearArm: 'firstNearArm', farArm: 'firstFarArm' } },
  dress: { wears: { body: 'wynnaFrontBody' } },
  shoes: {},
  nursery: { instead: { body: 'shod' } },
} as const satisfies Record<string, Pick<Act<Worn>, 'instead' | 'wears'>>;

export const mouth = { unhappy: 0, rest: 1, speak: 3, laugh: 7, round: 8, kiss: 10, wow: 15 } as const;

const turns = <Value extends string>(held: Value | Readonly<Record<number, Value>>) =>
  Object.entries(typeof held === 'string' ? { 0: held } : held).map(([frame, value]) => [+frame, value] as const);

/** a layer for each pose that a hand takes on the way */
function posing(side: 'near' | 'far', poses: Hands): Limbed[] {
  const [x, y] = figure[side].joints[2];
  const changes = turns<Hand>(poses);
  const mirrored = side === 'near' ? { kx: -14.1, ky: 165.9 } : {};
  return [...new Set(changes.map(([, pose]) => pose))].map(pose => {
    const keys = Object.fromEntries(changes.map(([frame, shown]) => [frame, { on: shown === pose }]));
    if (pose === 'rest') return { ...worn[`${side}Hand`], mode: 'single', keys };
    const [of, start, rx, ry] = hands[pose];
    return { part: `${side}Hand`, of, mode: 'single', start, x, y, rx, ry, ...mirrored, keys };
  });
}

/** Her eyes turn under a blink: one pair shuts, and the next one opens two frames after it has taken over. */
const turning = (gazes: Readonly<Record<number, string>>, frames: number): Limbed[] =>
  turns(gazes).map(([from, of], i, all) => {
    const until = all[i + 1]?.[0];
    const open = from ? from + 3 : 0;
    // meanwhile they blink as ever, and are half shut as the next pair takes over
    const start = until ? (((open + 6 - until) % 40) + 40) % 40 : 10;
    return {
      ...worn.eyes,
      of,
      keys: {
        0: { on: !from },
        ...(from && { [from]: { on: true, mode: 'synched', start: 7 } }),
        ...(open < frames && { [open]: { on: true, mode: 'synched', start } }),
        // one blink at a time: if the next would follow at once, they stay open until it is due
        ...(until && start < 10 && { [open]: { on: true, mode: 'single', start: 0 }, [until - 6]: { on: true, mode: 'synched', start: 0 } }),
        ...(until && { [until]: { on: false } }),
      },
    };
  });

export interface FrontAct extends Act<Worn> {
  in?: keyof typeof clothes;
  /** the clip of her eyes, or the frames on which she looks elsewhere */
  eyes?: string | Readonly<Record<number, string>>;
  hands?: { near?: Hands; far?: Hands };
  /** her mouth speaks from one frame to another */
  speaks?: readonly [from: number, until: number];
}
const perform = actor(figure, worn, stack.standing);
export function act({ in: outfit = 'shoes', eyes = 'wynnaFrontEyes', hands = {}, speaks, wears, instead, keys, ...act }: FrontAct): Art {
  const own: Pick<Act<Worn>, 'instead' | 'wears'> = clothes[outfit];
  const more: Partial<Record<Worn, readonly (Worn | Limbed)[]>> = {
    nearHand: hands.near && posing('near', hands.near),
    farHand: hands.far && posing('far', hands.far),
    eyes: typeof eyes === 'string' ? undefined : turning(eyes, act.frames),
    mouth: speaks && ['mouth', 'speech'],
  };
  return perform({
    ...act,
    stack: (act.stack ?? stack.standing).flatMap((entry): readonly (Worn | Limbed | Layer)[] => (typeof entry === 'string' && more[entry]) || [entry]),
    keys: {
      ...keys,
      ...(speaks && {
        mouth: { ...keys?.mouth, ...except(...speaks) },
        speech: { 0: { on: false }, [speaks[0]]: { on: true, start: 3 }, [speaks[1]]: { on: false } },
      }),
    },
    wears: { ...own.wears, ...(typeof eyes === 'string' && { eyes }), ...wears },
    instead: { ...own.instead, ...instead },
  });
}
