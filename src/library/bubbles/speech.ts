import type { Again, Bounds, Box, Placed, Standing, Thing } from '../../stage/index.ts';
import type { Art } from '../game.ts';
import { type PictureId, pictureSizes } from '../picture-sizes.ts';
import { type Turned, wordsIn } from '../words.ts';

/**
 * What a bubble shows on one frame: a sentence, its lines parted by strokes, or a thing; the box that it fills; and how
 * the bubble's picture stands round it. Words that reach the screen through a mirror are set as mirror writing.
 */
export type Says = readonly [what: string | Toy, box: Box, x: number, y: number, sx: number, sy: number, more?: Standing & { words?: Turned }];

/** the things on the tray of the memory game, as they lie there */
export interface Toy {
  picture: PictureId;
  turn?: number;
  ky?: number;
  /** than its box: what is guessed must be seen from afar */
  larger?: number;
}
export const toys = {
  trayoctopus: { picture: '_octopus', larger: 1.4 },
  trayrattle: { picture: '_rattle', turn: 135.8, larger: 2.25 },
  trayshoe: { picture: '_shoe', larger: 1.4 },
  trayapple: { picture: '_apple', larger: 1.45 },
  traypen: { picture: '_pen', larger: 2.25 },
} as const satisfies Record<string, Toy>;

function shown({ picture, turn = 0, ky = turn, larger = 1 }: Toy, [left, top, right, bottom]: Box): Placed {
  const [width, height] = pictureSizes[picture];
  const [cos, sin] = [Math.cos, Math.sin].map(f => Math.abs(f((turn * Math.PI) / 180)));
  const scale = (larger * (right - left)) / (width * cos + height * sin);
  return { of: picture, x: (left + right) / 2, y: (top + bottom) / 2, rx: width / 2, ry: height / 2, scale, kx: turn, ky };
}

/** where the bubble's picture has room for words, in its own units */
const room = [-112, -55, 119, 35] as const;
/** What is said fills its bubble, for it must be read from afar: long sentences to its rim, short words up to a height, a number whole. */
function filling(text: readonly string[], box: Box, x: number, y: number, sx: number, sy: number, { kx, ky }: Standing): Box {
  const [toX, toY] = [ky === 180 ? -sx : sx, kx === 180 ? -sy : sy];
  const [midX, midY] = [x + (toX * (room[0] + room[2])) / 2, y + (toY * (room[1] + room[3])) / 2];
  const [wide, high] = [box[2] - box[0], box[3] - box[1]];
  const most = text.length > 1 ? 0.8 : text[0].length > 1 ? 0.42 : 0.8;
  const grown = Math.max(1, Math.min((sx * (room[2] - room[0])) / wide, (sy * (room[3] - room[1]) * most) / high));
  const [halfX, halfY] = [(grown * wide) / 2, (grown * high) / 2];
  return [midX - halfX, midY - halfY, midX + halfX, midY + halfY];
}

/** A speaker's bubble: whoever talks holds it at the frame of a sentence. Frames without one are empty. */
export function speech(name: string, bounds: Bounds, frames: Readonly<Record<number, Says>>, more: Partial<Art> = {}, of = 'speechBubble'): Art {
  const picture: Placed = { of };
  const states: Record<number, (Thing | Again)[]> = {};
  for (const [frame, [what, box, x, y, sx, sy, { words, ...place } = {}]] of Object.entries(frames)) {
    const lines = typeof what === 'string' && what.split(' / ');
    const content = lines ? wordsIn(filling(lines, box, x, y, sx, sy, place), lines, { turned: words }) : shown(what as Toy, box);
    states[+frame] = [{ same: picture, x, y, sx, sy, ...place }, content];
    if (!frames[+frame + 1]) states[+frame + 1] = [];
  }
  return { name, bounds, frames: Math.max(...Object.keys(frames).map(Number)) + 1, layers: [{ states: { 0: [], ...states } }], ...more };
}
