/** How the carer comes in with lunch, and goes out for it. The door's frame hides the rest of her. */
import type { Art, Classes } from '../../library/game.ts';
import { type Key as Change, rect, type Track } from '../../stage/index.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { type Ride, riding } from '../motion/held.ts';
import { ends, heard, together } from '../motion/scripts.ts';
import { standing } from './places.ts';
import { act, figures, mouths, resting, upright } from './rig.ts';
import { bearing, withTray } from './tray.ts';

type Act = Parameters<typeof act>[0];
/** Her body is drawn in one piece. For walking it comes apart below the hem: the gown hides where the legs begin. */
const pieces = {
  carerGown: 'M-90-70H110V90L64 102.4C48 111.4 32 115.4 18 115.4C4 115.4-20 112.4-32 106.6L-90 90Z',
  carerFarLeg: 'M-44 150L-23 140V109.6C-12 113-1 114.4 12 114.6V190H-44Z',
  carerNearLeg: 'M12 114.6C27 114.8 42 111.6 54 106.6V140L72 150V190H12Z',
} as const;
const legs = { far: { of: 'carerFarLeg', rx: -5, ry: 112 }, near: { of: 'carerNearLeg', rx: 33, ry: 112 } } as const;
const leg = (side: keyof typeof legs, steps: Ride): Limbed => {
  const { rx, ry } = legs[side];
  return { ...legs[side], path: riding(steps, rx, ry) };
};
/** a step every third frame */
const strides = [
  leg('near', [[0], [3, { x: 4 }], [5, { x: -3, y: -14, turn: 8 }], [6, { x: -6 }, 'hit'], [9]]),
  leg('far', [[0], [1, { x: -4, y: -13, turn: 8 }], [3, { x: -6 }, 'hit'], [6, { x: 4 }], [8, { x: -2, y: -12, turn: 6 }], [9, {}, 'hit']]),
];
const gown: Limbed = { part: 'body', of: 'carerGown' };

// biome-ignore format: a row for each part
const bobbing: Motion['keys'] = {
  body: [[0], [1, { drop: 3, lean: -1.4 }], [3, { drop: 9, lean: -1 }, 'hit'], [4, { drop: 3, lean: 1.4 }], [6, { drop: 9, lean: 1 }, 'hit'], [7, { drop: 2, lean: -1.2 }], [9]],
  head: [[0], [2, { turn: 3, y: 1 }], [5, { turn: -3, y: 1 }], [8, { turn: 2, y: 1 }], [9]],
  hair: [[2, { turn: -2 }], [5, { turn: 1.6 }], [8, { turn: -1.6 }]],
};
/** Her free arm swings; the other hand holds up her apron. */
// biome-ignore format: a row for each part
const hurrying: Motion = { held: resting(figures.standing, 'near'), keys: { ...bobbing,
  far: [[0], [3, { shrug: 1, arm: 20, elbow: 26, wrist: 10 }], [6, { arm: -14, elbow: -6 }], [9, { arm: 8, elbow: 10 }]],
} };
/** The tray must not tip: it stays behind each step, and her arms take the bumps. */
const balanced: Ride = [[0], [2, { y: -3, turn: 1.4 }], [5, { y: -4, turn: -1.4 }], [8, { y: -3, turn: 1 }], [9]];

/** Her way is short: no blink falls into it. */
const walk = (name: string, motion: Motion, stack: NonNullable<Act['stack']>) =>
  act({
    name,
    frames: 10,
    motion,
    pose: { mouth: mouths.laugh },
    keys: { eyes: { 0: { start: 12 } } },
    stack: stack.flatMap(piece => (piece === 'body' ? ['plait', gown, ...strides] : [piece])),
  });

/** where she is on her way, and how large: farther away she is smaller */
const way = (of: string, from: number, mask: NonNullable<Track['mask']>, path: Readonly<Record<number, Change>>): Track => {
  const last = Math.max(...Object.keys(path).map(Number));
  return { of, mode: 'synched', mask, keys: { 0: { on: from === 0 }, ...path, [from]: { ...path[from], on: true }, [last + 1]: { on: false } } };
};

export const doorways: Classes = [
  ...Object.entries(pieces).map(([name, mask]): Art => ({ name, layers: [{ of: 'carerBody', ...standing.parts.body, mask: { 0: mask } }] })),
  walk('carerHurrying', hurrying, ['farHand', upright.nose, 'mouth', ...upright.rest]),
  walk('carerServing', bearing(balanced, 9, bobbing), withTray(balanced)),
  {
    name: 'carerRunsOut',
    layers: [way('carerHurrying', 0, { 0: null, 5: rect(-77.5, -240, 400, 460) }, { 5: { x: -44, y: -61, scale: 0.84 }, 9: { x: -148, y: -28, scale: 0.8 } })],
    scripts: together(heard('doorcloseSND', 'DoorClose_Playden', 10), { 10: ends('AppearSND') }),
  },
  {
    name: 'carerBringsLunch',
    layers: [
      way(
        'carerServing',
        14,
        { 0: rect(-400, -300, 529.7, 600), 18: null },
        {
          14: { x: 151, y: -36, scale: 0.7, jump: true },
          17: { x: 84, y: -53, scale: 0.75 },
          19: { x: 61, y: -52, scale: 0.8 },
          23: { x: 0, y: 0, scale: 1 },
        },
      ),
    ],
    scripts: together(heard('AppearSND', 'AppearSound_Playden', 14), heard('doorcloseSND', 'DoorClose_Playden', 24), { 24: ends('AppearSND') }),
  },
];
