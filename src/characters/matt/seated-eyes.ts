/** The eyes of Matt on the floor. Pieces are drawn for the eye on the left as seen; the other is its mirror image. */
import type { Art, Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Layer, Placed, States } from '../../stage/index.ts';
import { cut } from './parts.ts';
import { seated } from './places.ts';

/**
 * The mirror line is x = 0: x changes its sign, and ky 180 turns the picture itself over. A drop
 * at -31 thus gets its twin at 31, at the same height and scale. Any ky the piece had is replaced.
 */
const mirrored = (thing: Placed): Placed => ({ ...thing, x: -(thing.x ?? 0), ky: 180 });
const both = (id: string): Placed[] => [cut(id), mirrored(cut(id))];
const copies = (...numbers: number[]) => numbers.map(number => `Symbol${number}`);
const lowerLids = both('_190');
const pieces: Classes = [
  { name: 'Symbol102', layers: [...both('_189'), ...lowerLids] },
  ...also('Symbol102', ...copies(84, 87, 89, 92, 94, 97, 99)),
  { name: 'Symbol100', layers: [...both('_191'), ...lowerLids] },
  ...also('Symbol100', ...copies(85, 90, 95)),
  { name: 'Symbol101', layers: [...both('_192'), ...lowerLids] },
  ...also('Symbol101', ...copies(86, 91, 96)),
  { name: 'Symbol98', layers: both('_194') },
  ...also('Symbol98', ...copies(83, 88, 93)),
];

type Gaze = readonly [x: number, y: number];
const open: Placed = { of: 'Symbol102' };
const half: Placed = { of: 'Symbol100' };
const shut: Placed = { of: 'Symbol101' };
/**
 * Open for frames 0 to 3, half for 4 to 6, shut for 7 to 9, then open until the clip's 35 frames
 * are over.
 */
const blink: States['states'] = { 0: [open], 4: [half], 7: [shut], 10: [open] };
const drowse: States['states'] = { 0: [half], 7: [shut], 10: [half] };
/** how low the brows hang over half-closed and closed lids */
const [low, lower] = [2, 3.5];

interface Look {
  gaze?: Gaze;
  lids?: States['states'];
  tears?: readonly Placed[];
}
function eyes(name: string, { gaze: [x, y] = [0, 0], lids = blink, tears = [] }: Look = {}): Art {
  // The brows sink on the same frames on which the lids change, so the two tables must be kept in
  // step. Drowsy lids are known by being this very object; an equal copy would get the blinking
  // brows.
  const sinks = lids === drowse ? { 0: low, 7: lower, 10: low } : { 4: low, 7: lower, 10: 0 };
  const brow = (thing: Placed): Layer => {
    // The sink is added to the brow's own height, and it jumps there as the lids do, without
    // gliding between frames.
    const keys = Object.entries(sinks).map(([frame, sink]) => [frame, { y: (thing.y ?? 0) + sink, jump: true }]);
    return { ...thing, keys: Object.fromEntries(keys) };
  };
  // The gaze is added after mirroring, so both eyes look the same way; added before, they would
  // turn towards or away from each other. The mask keeps the balls inside the openings of the
  // lids.
  const balls = both('_193').map((ball): Placed => ({ ...ball, x: (ball.x ?? 0) + x, y: (ball.y ?? 0) + y, mask: { 0: seated.openings } }));
  // Layers run from front to back: tears, brows, lids, balls, and Symbol98 behind them all.
  return { name, frames: 35, layers: [...tears, ...both('_188').map(brow), { states: lids }, ...balls, { of: 'Symbol98' }] };
}

const drop: Placed = { of: 'teardrop', x: -31, y: 18, scale: 0.57 };
/**
 * This one is drawn for the other side, so it is turned over here and its twin at x 56 is not.
 */
const stream: Placed = { of: 'eyedrops', x: -56, y: 28, scale: 0.9, ky: 180 };
// the pair that cries from the side, a little farther apart
const { x = 0, y = 0, scale = 1 } = cut('_444a');
/**
 * Place and scale grow by the same 1.13, so the gap between the eyes widens along with them.
 */
const squeezed: Placed = { of: '_444a', x: x * 1.13, y: y * 1.13, scale: scale * 1.13 };
export const seatedEyes: Classes = [
  ...pieces,
  eyes('matt_eyewynna'),
  eyes('matt_eyewynnad', { gaze: [0, 4.4] }),
  eyes('matt_eyewynnacopy', { gaze: [4.6, -3] }),
  eyes('matt_eyewynnadcopy', { gaze: [5, 0.5] }),
  eyes('matt_eyewynnacopy2', { gaze: [-4.6, -3.6] }),
  eyes('matt_eyewynnasleep', { lids: drowse }),
  eyes('matt_eyesobbing', { tears: [drop, mirrored(drop)] }),
  { name: 'matt_eyecray', frames: 35, layers: [stream, { ...stream, x: 56, ky: 0 }, squeezed] },
];
