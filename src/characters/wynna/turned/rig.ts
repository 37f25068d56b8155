/**
 * Wynna in three-quarter view. She faces left, her mouth is the origin, her feet stand 253 below it. An act says what
 * differs from her standing there with her arms down.
 */
import type { Art } from '../../../library/game.ts';
import type { Layer } from '../../../stage/index.ts';
import type { Limbed } from '../../motion/act.ts';
import { type Act, actor } from '../../motion/actor.ts';
import type { Figure } from '../../motion/figure.ts';

export const figure: Figure = {
  feet: [0, 248],
  neck: [-3, 12],
  crown: [0, -90],
  mouth: [-21, -6],
  near: {
    side: 1,
    joints: [
      [37.8, 41],
      [52.6, 81],
      [45.4, 118],
    ],
  },
  far: {
    side: -1,
    joints: [
      [-38.8, 43.2],
      [-43.8, 84.8],
      [-61.4, 113],
    ],
  },
  nearLeg: {
    side: 1,
    joints: [
      [20, 134],
      [20, 180],
      [21.5, 232],
    ],
  },
  farLeg: {
    side: -1,
    joints: [
      [-24, 134],
      [-24, 180],
      [-22.5, 232],
    ],
  },
};

/** A hand that hangs from its wrist; some lie on their side in their pictures. */
const hand = (side: 'near' | 'far', start: number, scale: number, rx: number, ry: number, lies?: 'lies'): Limbed => {
  const [x, y] = figure[side].joints[2];
  return { part: `${side}Hand`, of: 'wynnaHand', start, x, y, scale, rx, ry, ...(lies ? { kx: -90, ky: 90 } : { ky: 180 }) };
};

const atFarEye = { part: 'eyes', x: -57.6, y: -49.7, sx: 0.907, sy: 0.967, kx: -9.1, ky: -6.2 } as const;
const atNearEye = { part: 'eyes', x: 17.4, y: -51.7, sx: 1.043, sy: 1.017, kx: 1.9, ky: -178.1 } as const;
const lips = { part: 'mouth', x: -19.3, y: -9.7, sx: 1.403, sy: 1.232, kx: 16.9, ky: -165 } as const;

const farFore = { part: 'farFore', of: 'wynnaForearm', start: 0, x: -39.2, y: 78.8, sx: 0.994, sy: 0.973, kx: 28.5, ky: -150.7, rx: -1.9, ry: -25.5 } as const;
const nearArm = { part: 'nearArm', of: 'wynnaArm', start: 0, x: 33.8, y: 28.8, sx: 1.082, sy: 1.229, kx: -17.9, ky: 162.1, ry: -26.8 } as const;

/** her parts where they stand at rest, each at the pose that it usually holds */
export const worn = {
  farEye: { ...atFarEye, of: 'wynnaFarEye' },
  nearEye: { ...atNearEye, of: 'wynnaNearEye' },
  // down at what her hands do
  farEyeDown: { ...atFarEye, of: 'wynnaFarEyeDown' },
  nearEyeDown: { ...atNearEye, of: 'wynnaNearEyeDown' },
  hair: { part: 'hair', of: 'wynnaHair', x: -5.3, y: -99.5, sx: 1.082, sy: 0.938, kx: -8.2, ky: 172.2, rx: 0.2, ry: 0.1 },
  mouth: { ...lips, of: 'wynnaMouth', start: 0 },
  // in place of the mouth while she speaks; it runs with the act
  speech: { ...lips, of: 'wynnaMouthSpeaks', mode: 'synched' },
  face: { part: 'face', of: 'wynnaFace', x: -1.5, y: -73.6, sx: 1.56, sy: 1.52, turn: 1.5 },
  nearHand: { part: 'nearHand', of: 'wynnaHand', start: 0, x: 43.5, y: 114.3, sx: 1.204, sy: 1.173, kx: 18.9, ky: -161.1, rx: -0.5, ry: -13.5 },
  nearFore: { part: 'nearFore', of: 'wynnaForearm', start: 3, x: 56, y: 71.1, sx: 1.094, sy: 1.211, kx: 9.1, ky: -170.1, rx: -0.2, ry: -24.9 },
  nearArm,
  body: { part: 'body', of: 'wynnaBody', x: 1.4, y: 246.8, rx: 1.5, ry: 122.9 },
  farHand: { part: 'farHand', of: 'wynnaHand', start: 10, x: -60.4, y: 110.3, scale: 1.144, kx: 0.7, ky: -179.3, rx: -10.2, ry: -10.9 },
  farFore,
  farArm: { part: 'farArm', of: 'wynnaArm', start: 0, x: -36.2, y: 34.1, sx: 0.942, sy: 1.228, kx: 6.2, ky: 0.6, ry: -25.4 },

  // hands that do something, each as large as its picture holds it
  farOpen: hand('far', 14, 1.58, -1.9, -2.4),
  farFist: hand('far', 17, 1.61, -1.2, -4.7),
  farWave: hand('far', 6, 1.81, -4, -6.9),
  farPush: hand('far', 18, 1.69, -14, -7.3),
  farThumb: hand('far', 21, 1.95, -2, 0.7, 'lies'),
  farFlat: hand('far', 4, 1.76, 4.1, 3.4, 'lies'),
  // close before her eyes, and so larger
  farHides: hand('far', 4, 3.4, 4.1, 3.4, 'lies'),
  nearHides: hand('near', 12, 3.4, -2.1, 2.5, 'lies'),
  // before her dress, while her hand is there too
  farForeOver: farFore,
  // before her face, while her hands are there
  nearArmOver: nearArm,
  farSnap: hand('far', 15, 1.42, 0.9, -5.6),
  farSnapped: hand('far', 20, 1.44, -0.5, -5.3),
  nearFlat: hand('near', 12, 1.79, -2.1, 2.5, 'lies'),
  nearPalm: hand('near', 4, 1.76, 4.1, 3.4, 'lies'),
  nearSnap: hand('near', 15, 1.42, 0.9, -5.6),
  nearSnapped: hand('near', 20, 1.44, -0.5, -5.3),
  nearCheer: hand('near', 16, 2.67, -1, -5.4),
  nearHold: hand('near', 17, 1.61, -1.2, -4.7),
  nearNo: hand('near', 19, 1.8, -1.1, -4.9),
  raisedArm: { part: 'nearArm', of: 'wynnaArm', start: 1, x: 44.8, y: 59.2, sx: 1.07, sy: 1.56, kx: -17.9, ky: 162.1, rx: -0.75, ry: 5.2 },

  // in place of the body, where her legs bend
  dress: { part: 'body', of: 'wynnaDressFirst', y: 99.4, sx: 1.8, sy: 1.62 },
  torso: { part: 'body', of: 'wynnaTorso', y: 62, ky: 180 },
  nearFoot: { part: 'nearFoot', of: 'wynnaFoot', start: 6, x: 29.2, y: 223.7, sx: 1.8, ky: 180 },
  nearShin: { part: 'nearShin', of: 'wynnaShin', start: 0, x: 20, y: 180, sx: 1.32, turn: 12, rx: -9.4, ry: -28.5 },
  nearThigh: { part: 'nearThigh', of: 'wynnaThigh', start: 0, x: 24, y: 136, scale: 0.94, turn: -58.4, rx: 23.3, ry: -22.6 },
  farFoot: { part: 'farFoot', of: 'wynnaFoot', start: 5, x: -12.7, y: 223.7, sx: 1.72, ky: 180 },
  farShin: { part: 'farShin', of: 'wynnaShin', start: 0, x: -24, y: 180, sx: 1.32, turn: 12, rx: -9.4, ry: -28.5 },
  farThigh: { part: 'farThigh', of: 'wynnaThigh', start: 0, x: -20, y: 136, scale: 0.94, turn: -58.4, rx: 23.3, ry: -22.6 },
} as const satisfies Record<string, Limbed>;
export type Worn = keyof typeof worn;

const standing = [
  'farEye',
  'nearEye',
  'hair',
  'mouth',
  'face',
  'nearHand',
  'nearFore',
  'nearArm',
  'body',
  'farHand',
  'farFore',
  'farArm',
] as const satisfies Worn[];
const legs = ['dress', 'torso', 'nearFoot', 'nearShin', 'nearThigh', 'farFoot', 'farShin', 'farThigh'] as const satisfies Worn[];
const bending = (body: readonly Worn[]) => [...standing.flatMap((part): readonly Worn[] => (part === 'body' ? body : [part])), ...legs.slice(2)];
export const stack = {
  standing,
  head: standing.slice(0, 5),
  legs,
  /** with legs that bend */
  jointed: bending(['dress', 'torso']),
  /** with both bodies, to change between them */
  both: bending(['dress', 'body', 'torso']),
  /** her far hand changes into a thumb */
  thumb: standing.flatMap((part): Worn[] => (part === 'farHand' ? ['farThumb', part] : [part])),
  speaking: standing.flatMap((part): Worn[] => (part === 'mouth' ? ['mouth', 'speech'] : [part])),
  /** one part right before another */
  over: (part: Worn, other: Worn): Worn[] => standing.filter(p => p !== part).flatMap((p): Worn[] => (p === other ? [part, p] : [p])),
  /** these before all others */
  with: (first: readonly (Worn | Layer)[], rest: readonly Worn[] = standing): (Worn | Layer)[] => [...first, ...rest.filter(part => !first.includes(part))],
};

/** Where she looks. The rest of what her eyes do, they do by themselves. */
const looks = {
  ahead: ['wynnaFarEye', 'wynnaNearEye'],
  up: ['wynnaFarEyeUp', 'wynnaNearEyeUp'],
  high: ['wynnaFarEyeHigh', 'wynnaNearEyeHigh'],
  behind: ['wynnaFarEyeBehind', 'wynnaNearEyeBehind'],
  aside: ['wynnaFarEyeAside', 'wynnaNearEyeAside'],
  beside: ['wynnaFarEyeAside', 'wynnaNearEyeBehind'],
  about: ['wynnaFarEyeAbout', 'wynnaNearEyeAbout'],
  worried: ['wynnaFarEyeWorried', 'wynnaNearEyeWorried'],
  sobbing: ['wynnaFarEyeSobbing', 'wynnaNearEyeSobbing'],
  crying: ['wynnaFarEyeCrying', 'wynnaNearEyeCrying'],
} as const;

/** her arms thrown up for joy, beside her buns */
export const aloft = { near: { arm: 114, elbow: 40, grown: 0.55 }, far: { arm: 126, elbow: -10, grown: 0.55 } } as const;

/** her mouth's poses */
export const mouth = { rest: 0, laugh: 1, unhappy: 3, open: 5, no: 7 } as const;

export interface TurnedAct extends Act<Worn> {
  eyes?: keyof typeof looks;
  /** how large her mouth is drawn */
  smile?: number;
}
/** Plays her acts in one of her rigs: standing here, or on her knees. */
export const actress =
  (figure: Figure, parts: Readonly<Record<Worn, Limbed>>, usual: readonly Worn[]) =>
  ({ eyes = 'ahead', smile = 1, wears, ...act }: TurnedAct): Art => {
    const [farEye, nearEye] = looks[eyes];
    const { sx = 1, sy = 1 } = parts.mouth;
    const smiling = { ...parts, mouth: { ...parts.mouth, sx: sx * smile, sy: sy * smile } };
    return actor(figure, smiling, usual)({ ...act, wears: { ...wears, farEye, nearEye } });
  };
export const act = actress(figure, worn, standing);
