/** Matt's eyes from the side. He lies: his brows are towards negative x. They blink once in 35 frames, each pair on its own clock. */
import type { Art, Classes } from '../../library/game.ts';
import type { Layer, Placed, States, Track } from '../../stage/index.ts';
import { brows } from '../motion/feeling.ts';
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

const pupils = both('_mattPupil');
const lowerLids = both('_mattLowerLid');
const pieces: Classes = [
  pair('mattEyesOpen', both('_mattEyeOpen', '_mattFarEyeOpen')),

  pair('mattEyesShut', both('_mattEyeShut', '_mattFarEyeShut')),

  pair('mattPupils', pupils),

  pair('mattPupilsAtWynna', [pupils[0], moved(pupils[1], [0, 1.1])]),
  pair('mattLowerLids', lowerLids),

  pair('mattLowerLidsUneven', [lowerLids[0], moved(lowerLids[1], [0, 1])]),
];

interface Look {
  /** where the pupils go; their place under the shut lids does not matter */
  gaze?: Shift;
  pupils?: string;
  lowerLids?: string;
  worried?: true;
  /** a second gaze from frame 4 to the blink */
  twitch?: Shift;
  tears?: readonly Placed[];
}
const calm = both('_mattBrow');
const worried = both('_mattWorry', '_mattFarWorry');
const worriedBlink = [
  [3.2, 0.6],
  [3.2, 0.6],
] as const;
const gentle = [
  [3.3, 0.9],
  [2.3, 0.4],
] as const;
/** a brow goes down with the lids */
function sinking(brow: Placed, by: Shift): Track {
  const { x, y } = moved(brow, by);
  return { ...brow, keys: { 7: { x, y, jump: true }, 10: { x: brow.x, y: brow.y, jump: true } } };
}
const calmBrows = calm.map((brow, i) => sinking(brow, gentle[i]));
const worriedBrows = worried.map((brow, i) => sinking(brow, worriedBlink[i]));

/** open, shut on frames 7 to 9, open again */
function blinking(name: string, look: Look = {}): Art {
  const { gaze = still, twitch, pupils = 'mattPupils', tears = [] } = look;
  const open: Placed = { ...moved({ of: pupils }, gaze), name: 'pupil', mask: { 0: openings } };
  const lids = { of: look.lowerLids ?? 'mattLowerLids' };
  const twitching: States['states'] = twitch ? { 4: [{ same: open, x: gaze[0] + twitch[0], y: gaze[1] + twitch[1] }] } : {};
  const layers: Layer[] = [
    ...tears,
    ...brows(calmBrows, worriedBrows, look.worried),
    { states: { 0: [lids], 7: [], 10: [lids] } },
    { states: { 0: [open], ...twitching, 7: [], 10: [open] } },
    { states: { 0: [{ of: 'mattEyesOpen' }], 7: [{ of: 'mattEyesShut' }], 10: [{ of: 'mattEyesOpen' }] } },
  ];
  return { name, frames: 35, layers, scripts: tears.length ? {} : looking({ frames: 35, ahead: [{}], reach: [5, 6.5] }) };
}

/** drops well on his lower lids */
const tears: Placed[] = [
  { of: 'tearWells', x: 24, y: 34, scale: 0.8 },
  { of: 'tearWells', x: 23, y: -32, sx: 0.72, sy: -0.68 },
];

const lids: Placed = { of: 'mattLowerLids' };
const masked = pupils.map((pupil): Placed => ({ ...pupil, mask: { 0: drowsy } }));
export const eyes: Classes = [
  ...pieces,
  blinking('mattEyes'),

  blinking('mattEyesAtWynna', { pupils: 'mattPupilsAtWynna', gaze: [-0.6, 4.4] }),
  blinking('mattEyesDown', { lowerLids: 'mattLowerLidsUneven', gaze: [3.2, 1.1] }),
  // the worried brows alone: a whimper would not show with calm ones
  blinking('mattEyesWorried', { worried: true }),
  blinking('mattEyesTense', { worried: true, twitch: [0.9, 0.2] }),
  blinking('mattEyesSobbing', { worried: true, lowerLids: 'mattLowerLidsUneven', twitch: [0.9, 0.2], tears }),
  {
    name: 'mattEyesCrying',
    frames: 35,
    layers: [
      { of: 'tearGush', x: 25, y: -50, scale: 0.8, turn: -90 },
      { of: 'tearGush', x: 25, y: 50, sx: -0.8, sy: 0.8, turn: -90 },
      upright('_mattEyesCrying'),
    ],
  },
  // stroked to sleep, he can hardly keep them open
  {
    name: 'mattEyesDrowsy',
    frames: 35,
    layers: [
      ...calmBrows,
      { states: { 0: [lids], 7: [], 10: [lids] } },
      { states: { 0: masked, 7: [], 10: masked } },
      { states: { 0: [upright('_mattEyesDrowsy')], 7: [upright('_mattEyesClosed')], 10: [upright('_mattEyesDrowsy')] } },
    ],
  },
];
