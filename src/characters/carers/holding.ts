/** The carer on her feet with Matt in her arms: she rocks him, and her hands go where he goes. */
import type { Classes } from '../../library/game.ts';
import { type Limbed, type Motion, spot } from '../motion/act.ts';
import { bubble } from '../motion/bubble.ts';
import { along, type Ride, riding } from '../motion/held.ts';
import { during, ends, except, heard, rounds, together } from '../motion/scripts.ts';
import { before, pose } from './cradling.ts';
import { act, hands, mouths, upright } from './rig.ts';

/** he lies with his head at her far shoulder */
const matt = (of: string, ride: Ride, keys?: Limbed['keys']): Limbed => ({
  of,
  scale: 0.46,
  turn: 40.1,
  rx: 37.8,
  ry: -9.8,
  path: riding(ride, -14.4, -8),
  keys,
});

/** where her wrists are, and how her hands are turned */
const wrists = { near: [15.7, 18], far: [-15.7, 13.3] } as const;
const turned = { near: { wrist: -39.4 }, far: { wrist: -113 } } as const;

interface Mood {
  ride: Ride;
  keys: Motion['keys'];
  /** what her near hand does, if it doesn't hold him */
  near?: NonNullable<Motion['held']>['near'];
}
const holds = (last: number, { ride, keys, near = along(ride, ...wrists.near) }: Mood): Motion => ({
  keys: { near: [0, last].map(frame => [frame, turned.near]), far: [0, last].map(frame => [frame, turned.far]), ...keys },
  held: { near, far: along(ride, ...wrists.far) },
});

const behind = ['body', 'hair', 'farArm', upright.shadow] as const;

// ---------- how she holds him while somebody waits, one round of 26 frames

/** From side to side, her head bent to him: sh, sh. */
// biome-ignore format: a row for each part
const hushing: Mood = {
  ride: [[0], [6, { x: 4.4, y: -2.4, turn: 4 }], [12, { y: 1 }], [19, { x: -4.4, y: -2.4, turn: -4 }], [25]],
  keys: {
    body: [[6, { lean: 1.1 }], [12, { stretch: -0.006 }], [19, { lean: -1.1 }]],
    head: [[0, { turn: -6, slide: -2, nod: 2 }], [4, { turn: -3, slide: -2, nod: 2 }], [9, { turn: -4.4, y: 1.6, slide: -2, nod: 2 }], [14, { turn: -7, slide: -2, nod: 2 }], [21, { turn: -9, y: 1.6, slide: -2, nod: 2 }], [25, { turn: -6, slide: -2, nod: 2 }]],
    hair: [[8, { turn: -0.8 }], [20, { turn: 0.8 }]],
  },
};
/** Up and down, faster and faster, and still he cries: who can help? */
// biome-ignore format: a row for each part
const jogging: Mood = {
  ride: [[0], [4, { y: -6 }], [7, { y: 1 }, 'hit'], [8, { y: 2 }], [12, { y: -6 }], [15, { y: 1 }, 'hit'], [16, { y: 2 }], [20, { y: -4 }], [25]],
  keys: {
    body: [[4, { stretch: 0.01 }], [8, { stretch: -0.01 }], [12, { stretch: 0.01 }], [16, { stretch: -0.01 }], [20, { stretch: 0.006 }]],
    head: [[0, { turn: -4 }], [5, { turn: -1, y: -2, slide: 1 }], [9, { turn: 1, y: 1.6, slide: 1.6 }], [13, { turn: 2, y: -2, slide: 1.6 }], [17, { turn: -2, y: 1.6 }], [25, { turn: -4 }]],
    hair: [[6, { turn: 1 }], [10, { turn: -0.6 }], [14, { turn: 1 }], [18, { turn: -0.6 }]],
  },
};
/** A breath that lifts him, and a nod to who speaks. */
// biome-ignore format: a row for each part
const listening: Mood = {
  ride: [[0], [12, { y: -2.2 }], [25]],
  keys: {
    body: [[12, { stretch: 0.007 }], [15, { stretch: 0.007, lean: -0.3 }]],
    head: [[0, { turn: -2 }], [8, { turn: 0.4, y: -0.8 }], [13, { turn: -3, y: 1.4, nod: 0.8 }], [17, { turn: -0.6, y: -0.4 }], [25, { turn: -2 }]],
    hair: [[9, { turn: 0.5 }], [18, { turn: -0.5 }]],
  },
};
/** He grows heavy: slowly he slips, and she hitches him up. */
// biome-ignore format: a row for each part
const hitching: Mood = {
  ride: [[0], [13, { y: 5, turn: -2 }], [16, { y: 6, turn: -2 }], [20, { y: -5, turn: 2 }], [23, { y: 1 }], [25]],
  keys: {
    body: [[12, { stretch: 0.004, lean: 0.6 }], [16, { stretch: -0.014 }], [20, { stretch: 0.012 }], [23, { stretch: -0.003 }]],
    head: [[0, { turn: 3 }], [9, { turn: 5, y: -1 }], [17, { turn: 1, y: 2.4 }], [21, { turn: 5, y: -1.4 }], [25, { turn: 3 }]],
    hair: [[14, { turn: -0.6 }], [19, { turn: 1.2 }], [23, { turn: -0.5 }]],
  },
};
/** Slower than all others, her cheek on his hair. */
// biome-ignore format: a row for each part
const lulling: Mood = {
  ride: [[0], [7, { x: 2, y: -1 }], [13, { y: -2 }], [19, { x: -2, y: -1 }], [25]],
  keys: {
    body: [[7, { lean: 0.5 }], [13, { stretch: 0.005 }], [19, { lean: -0.5 }]],
    head: [[0, { turn: -9, slide: -1.6, nod: 2 }], [9, { turn: -7.6, y: -0.6, slide: -1.6, nod: 2 }], [21, { turn: -10, y: 0.4, slide: -1.6, nod: 2 }], [25, { turn: -9, slide: -1.6, nod: 2 }]],
    hair: [[9, { turn: -0.5 }], [20, { turn: 0.5 }]],
  },
};
/** Her arms tire, but he must not wake: she looks round without a sound. */
// biome-ignore format: a row for each part
const tiring: Mood = {
  ride: [[0], [9, { y: 3 }], [13, { y: 3.4 }], [18, { y: -1.6 }], [25]],
  keys: {
    body: [[9, { stretch: -0.007, lean: 0.6 }], [18, { stretch: 0.008 }]],
    head: [[0, { turn: 2 }], [5, { turn: 4, slide: 2 }], [11, { turn: 5, y: 1, slide: 2.4 }], [17, { turn: -1, slide: -1.6, nod: 1 }], [21, { turn: -1.4, slide: -1.6, nod: 1 }], [25, { turn: 2 }]],
    hair: [[8, { turn: -0.7 }], [18, { turn: 1 }]],
  },
};
/** She bends over him, as if to lay him down. */
// biome-ignore format: a row for each part
const bending: Mood = {
  ride: [[0], [12, { x: -5, y: 6, turn: -6 }], [25]],
  keys: { body: [[12, { stretch: -0.012, lean: -2.4 }]], head: [[0, { turn: -6, nod: 2 }], [13, { turn: -10, y: 1, nod: 2 }], [25, { turn: -6, nod: 2 }]] },
};

/** her eyes begin in the middle of their round, or both would blink together */
const byHerself = { eyes: { 0: { start: 17 } } } as const;
const hold = (name: string, mood: Mood, eyes: string, child: string, mouth: number = mouths.calm) =>
  act({
    name,
    frames: 26,
    motion: holds(25, mood),
    wears: { eyes },
    pose: { ...pose, mouth },
    keys: byHerself,
    stack: [...before, upright.nose, 'mouth', 'eyes', 'nearArm', 'face', matt(child, mood.ride), ...behind],
  });
const [crying, awake, asleep, laughing] = ['mattCriesInArms', 'mattInArms', 'mattSleeps', 'mattLaughsInArms'];
const worried = 'carerEyesTense';

// ---------- what she does with him in her arms

/** Twice a round it comes down to his face, and it shakes all the way; he laughs at the first time and watches the second. */
const shaken: Ride = [[0], [6, { y: 1.4 }], [12, { y: -1.6 }], [19, { y: 1 }], [25]];
const flicks = [0, 3, 6, 9, 12, 15, 18, 21, 25].map((frame, n) => [frame, { wrist: n % 2 ? -66 : -94 }] as const);
// biome-ignore format: a row for each part
const rattling: Mood = {
  ride: shaken,
  near: [spot(0, 25, -19), spot(6, 15, -5), spot(12, 26, -20), spot(19, 15, -5), spot(25, 25, -19)],
  keys: {
    body: [[6, { stretch: -0.006, lean: -0.6 }], [12, { stretch: 0.008 }], [19, { stretch: -0.006, lean: -0.6 }]],
    head: [[0, { turn: -5, slide: -1.6, nod: 1.6 }], [7, { turn: -8, y: 1.4, slide: -1.6, nod: 1.6 }], [13, { turn: -4, y: -1, slide: -1.6, nod: 1.6 }], [20, { turn: -8, y: 1.4, slide: -1.6, nod: 1.6 }], [25, { turn: -5, slide: -1.6, nod: 1.6 }]],
    hair: [[9, { turn: -0.8 }], [15, { turn: 0.8 }], [22, { turn: -0.6 }]],
    near: flicks,
  },
};
const rattle: Limbed = { part: 'nearHand', of: 'rattleLying', x: 16, y: 50, scale: 0.6, turn: 100 };

/** A pat on his belly for every word, then her hand strokes him round and round: he is well here. */
const pats = [20, 28, 38] as const;
const patted: Ride = [[0], [9, { y: -3 }], ...pats.flatMap((at): Ride => [[at], [at + 2, { y: 2 }], [at + 5]]), [68]];
// biome-ignore format: a row for each part
const assuring: Mood = {
  ride: patted,
  near: [spot(0, ...wrists.near), spot(4, 18, 12), ...pats.flatMap((at, n) => [spot(at - 3, 38 - 6 * n, -18 + 8 * n), spot(at, 14, 16, 'hit'), spot(at + 2, 14, 18)]), spot(47, 19, 11), spot(51, 22, 16), spot(55, 17, 20), spot(59, 14, 17), spot(68, ...wrists.near)],
  keys: {
    body: [[9, { stretch: 0.01, lean: 0.7 }], [20, { stretch: -0.008, lean: -1.2 }], [24, { lean: -0.8 }], [29, { stretch: -0.006, lean: -1.6 }], [40, { lean: -1.4 }], [59, { lean: -0.9 }]],
    head: [[0, { turn: -2 }], [9, { turn: 4, y: -1.4 }], [21, { turn: -7, y: 2, slide: -1.6, nod: -1 }], [25, { turn: -1, y: -0.6, slide: -1.6, nod: -1 }], [30, { turn: -6, y: 2, slide: -1.6, nod: -1 }], [36, { turn: -2, slide: -1.6, nod: -1 }], [44, { turn: -5, y: 0.6, slide: -1.6, nod: -1 }], [52, { turn: -7, slide: -1.6 }], [59, { turn: -4, slide: -1 }], [68, { turn: -2 }]],
    hair: [[11, { turn: -1 }], [20, { turn: 1.4 }], [27, { turn: -0.8 }], [34, { turn: 0.6 }], [42]],
  },
};

export const holding: Classes = [
  hold('carerHushesMatt', hushing, 'carerEyesDown', crying),
  hold('carerJogsMatt', jogging, worried, crying, mouths.tense),
  hold('carerHoldsMatt', listening, 'carerEyesAside', awake),
  hold('carerHoldsMattTense', hitching, worried, awake, mouths.tense),
  hold('carerLullsMatt', lulling, 'carerEyesDown', asleep),
  hold('carerTiresOfMatt', tiring, worried, asleep, mouths.tense),
  hold('carerLaysMattDown', bending, 'carerEyesDown', asleep),
  act({
    name: 'carerRattlesForMatt',
    frames: 26,
    motion: holds(25, rattling),
    wears: { eyes: 'carerEyesDown' },
    pose: { ...pose, nearHand: hands.near.grip, mouth: mouths.laugh },
    keys: byHerself,
    stack: [
      'nearHand',
      rattle,
      'nearFore',
      'farHand',
      'farFore',
      upright.nose,
      'mouth',
      'eyes',
      'nearArm',
      'face',
      matt(laughing, shaken, during(0, 12)),
      matt(awake, shaken, during(12, 26)),
      ...behind,
    ],
    scripts: rounds('rattleCount', 2, 25, 'rattleSND'),
  }),
  act({
    name: 'carerSaysDontWorry',
    frames: 69,
    motion: holds(68, assuring),
    wears: { eyes: 'carerEyesUp' },
    pose: { ...pose, mouth: { 0: mouths.calm, 59: mouths.laugh, 68: mouths.calm } },
    keys: { ...byHerself, mouth: except(18, 59) },
    stack: [
      bubble({ of: 'carerSpeech', start: 0, x: 92, y: -110, rx: -84, ry: 46, small: { scale: 0.194 }, frames: [13, 18, 59, 64] }),
      ...before,
      upright.nose,
      'mouth',
      upright.speech(during(18, 59), 0),
      'eyes',
      'nearArm',
      'face',
      matt(laughing, patted, { 9: { on: false }, 68: { on: true } }),
      matt(awake, patted, during(9, 68)),
      ...behind,
    ],
    scripts: together(heard('dontworrySND', 'DontworryNanny_Playden', 18), { 68: ends('dontworrySND') }),
  }),
];
