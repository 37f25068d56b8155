/** Matt's eyes from the side. He lies: his brows are towards negative x. They blink once in 35 frames, each pair on its own clock. */
import type { Art, Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Layer, Placed, States } from '../../stage/index.ts';
import { looking } from '../motion/gaze.ts';
import { cut } from './parts.ts';
import { side } from './places.ts';

const { across, openings, drowsy } = side;
type Shift = readonly [x: number, y: number];
const still: Shift = [0, 0];
const moved = (thing: Placed, [x, y]: Shift): Placed => ({ ...thing, x: (thing.x ?? 0) + x, y: (thing.y ?? 0) + y });

/** a piece of the near eye on the far one, turned over */
function over({ x = 0, y = 0, scale = 1, ...thing }: Placed): Placed {
  return { ...thing, x: across.x + across.sx * x, y: across.y - across.sy * y, sx: across.sx * scale, sy: across.sy * scale, kx: across.kx, ky: across.ky };
}
/** the same for both eyes, or with a picture of its own for the far one */
const both = (near: string, far?: string): Placed[] => [cut(near), far ? cut(far) : over(cut(near))];
/** two eyes in one picture are drawn upright */
function upright(id: string): Placed {
  const { of, x = 0, y = 0, scale } = cut(id);
  return { of, x: y, y: -x, scale, turn: -90 };
}
const pair = (name: string, things: readonly Placed[]): Art => ({ name, layers: things });

const copies = (name: string, ...numbers: (number | '')[]) => numbers.map(number => `${name}copy${number}`);
const pupils = both('_96a');
const lowerLids = both('_90a');
const pieces: Classes = [
  pair('Symbol20', both('_88a', '_89a')),
  ...also('Symbol20', 'Symbol17', 'Symbol18', ...copies('Symbol17', 2, 3, 4), ...copies('Symbol18', 2, 3, 4), ...copies('Symbol20', 2, 3, 4)),
  pair('Symbol19', both('_92a', '_91a')),
  ...also('Symbol19', ...copies('Symbol19', 2, 3, 4)),
  pair('Symbol16', pupils),
  ...also('Symbol16', 'Symbol12', 'Symbol15', ...copies('Symbol12', 2, 3, 4), ...copies('Symbol15', 2), ...copies('Symbol16', 2, 3)),
  pair('Symbol27', [pupils[0], moved(pupils[1], [0, 1.1])]),
  pair('Symbol22', lowerLids),
  ...also('Symbol22', 'Symbol22copy4'),
  pair('Symbol26copy3', [lowerLids[0], moved(lowerLids[1], [0, 1])]),
  ...also('Symbol26copy3', 'Symbol22copy', 'Symbol22copy3', 'Symbol23copy', 'Symbol23copy3', 'Symbol26copy'),
];

interface Look {
  /** where the pupils go; their place under the shut lids does not matter */
  gaze?: Shift;
  pupils?: string;
  lowerLids?: string;
  brows?: readonly Placed[];
  /** how far a blink moves the two brows */
  frown?: readonly [Shift, Shift];
  /** a second gaze from frame 4 to the blink */
  twitch?: Shift;
  tears?: readonly Placed[];
}
const calm = both('_93a');
const worried = both('_99a', '_98a');
const worriedBlink = [
  [3.2, 0.6],
  [3.2, 0.6],
] as const;
const gentle = [
  [3.3, 0.9],
  [2.3, 0.4],
] as const;
/** a brow goes down with the lids */
function sinking(brow: Placed, by: Shift): Layer {
  const { x, y } = moved(brow, by);
  return { ...brow, keys: { 7: { x, y, jump: true }, 10: { x: brow.x, y: brow.y, jump: true } } };
}
/** open, shut on frames 7 to 9, open again */
function blinking(name: string, look: Look = {}): Art {
  const { gaze = still, twitch, pupils = 'Symbol16', brows = calm, frown = gentle, tears = [] } = look;
  const open: Placed = { ...moved({ of: pupils }, gaze), name: 'pupil', mask: { 0: openings } };
  const lids = { of: look.lowerLids ?? 'Symbol22' };
  const twitching: States['states'] = twitch ? { 4: [{ same: open, x: gaze[0] + twitch[0], y: gaze[1] + twitch[1] }] } : {};
  const layers: Layer[] = [
    ...tears,
    ...brows.map((brow, i) => sinking(brow, frown[i])),
    { states: { 0: [lids], 7: [], 10: [lids] } },
    { states: { 0: [open], ...twitching, 7: [], 10: [open] } },
    { states: { 0: [{ of: 'Symbol20' }], 7: [{ of: 'Symbol19' }], 10: [{ of: 'Symbol20' }] } },
  ];
  return { name, frames: 35, layers, scripts: tears.length ? {} : looking({ frames: 35, ahead: [{}], reach: [5, 6.5] }) };
}

/** drops well on his lower lids */
const tears: Placed[] = [
  { of: 'teardropqqqq', x: 24, y: 34, scale: 0.8 },
  { of: 'teardropqqqq', x: 23, y: -32, sx: 0.72, sy: -0.68 },
];

const lids: Placed = { of: 'Symbol22' };
const masked = pupils.map((pupil): Placed => ({ ...pupil, mask: { 0: drowsy } }));
export const eyes: Classes = [
  ...pieces,
  blinking('bro_side_baby_eye_blink'),
  ...also('bro_side_baby_eye_blink', 'bro_side_baby_eye_blinkcopy'),
  blinking('bro_side_baby_eye_blinklookh', { pupils: 'Symbol27', gaze: [-0.6, 4.4] }),
  blinking('bro_side_baby_eye_blinkd', { lowerLids: 'Symbol26copy3', gaze: [3.2, 1.1] }),
  // the worried brows alone: a whimper would not show with calm ones
  blinking('mattWorriedEyes', { brows: worried, frown: worriedBlink }),
  blinking('bro_side_baby_eye_tense', { brows: worried, frown: worriedBlink, twitch: [0.9, 0.2] }),
  blinking('bro_side_baby_eye_SOB', { brows: worried, frown: worriedBlink, lowerLids: 'Symbol26copy3', twitch: [0.9, 0.2], tears }),
  {
    name: 'bro_side_baby_eye_blinkcry',
    frames: 35,
    layers: [{ of: 'eyedrops', x: 25, y: -50, scale: 0.8, turn: -90 }, { of: 'eyedrops', x: 25, y: 50, sx: -0.8, sy: 0.8, turn: -90 }, upright('_444a')],
  },
  // stroked to sleep, he can hardly keep them open
  {
    name: 'bro_side_baby_eye_blinkcopy_1',
    frames: 35,
    layers: [
      ...calm.map((brow, i) => sinking(brow, gentle[i])),
      { states: { 0: [lids], 7: [], 10: [lids] } },
      { states: { 0: masked, 7: [], 10: masked } },
      { states: { 0: [upright('_500a')], 7: [upright('_501a')], 10: [upright('_500a')] } },
    ],
  },
];
