/**
 * How a clip is written down. A clip is data: layers from the front to the back, each a child with its keys or a
 * list of what is shown from which frame on. Frames count from 0.
 */
import type { Clip } from './clip.ts';

/** Where a child stands; what is left out is 0, scales and alpha are 1. */
export interface Standing {
  x?: number;
  y?: number;
  /** both scales at once */
  scale?: number;
  sx?: number;
  sy?: number;
  /** turned clockwise, in degrees; the same as equal kx and ky */
  turn?: number;
  /** leans of the two axes; kx 0 with ky 180 mirrors left and right */
  kx?: number;
  ky?: number;
  /** the child's own point that lands on x, y */
  rx?: number;
  ry?: number;
  alpha?: number;
}

/** "single" shows one frame, "synched" runs along with the parent; without a mode a child plays by itself. */
export type Mode = 'single' | 'synched';

interface Showing {
  mode?: Mode | 'own';
  /** the frame shown, or with which "synched" starts */
  start?: number;
  /** whether "synched" wraps (it does) or holds its last frame */
  loop?: boolean;
}

/** Another colour for everything in a child: each channel (0 to 255) is multiplied, then added to; or turned in the way of a photo editor. */
export type Tint =
  | { multiply?: readonly [number, number, number]; add?: readonly [number, number, number] }
  | { brightness?: number; contrast?: number; saturation?: number; hue?: number };

/** An outline in the parent's units that lets its children through, by the frame from which it holds; null lets everything through. */
export type Mask = Readonly<Record<number, string | null>>;

interface Common extends Standing {
  /** the instance name by which scripts find it */
  name?: string;
  mask?: Mask;
  tint?: Tint;
  /** presses go through it to what lies beneath */
  through?: true;
}
/** a picture or a clip, by its class name */
export interface Placed extends Common, Showing {
  of: string;
}
export type Fill = string | { from: readonly [number, number, number?]; to: readonly [number, number, number?]; stops: readonly (readonly [number, string])[] };
/** a filled outline: a colour, or a gradient between two points (with radii: between two circles) */
export interface Drawn extends Common {
  draw: string;
  fill: Fill;
}
export type Thing = Placed | Drawn;

/** What changes on a frame. Numbers move there from the key before, in a straight line or with an ease from -1 (in) to 1 (out); "jump" sets them at once. The rest changes on its frame. */
export interface Key extends Standing, Showing {
  ease?: number;
  jump?: true;
  on?: boolean;
}

/** One child on a layer of its own. It is there from the first frame to the last, unless its keys take it off. */
export type Track = Thing & {
  keys?: Readonly<Record<number, Key>>;
  /** its row in the clip's table of moves */
  row?: number;
};

/** The same child as in another list, standing differently: `{ same: hand, x: 4 }`. */
export type Again = Standing & Showing & { same: Thing };
/** Lists of what is shown from a frame on, each from the back to the front. A thing that is in two lists is one child. */
export interface States {
  states: Readonly<Record<number, readonly (Thing | Again)[]>>;
}
export type Layer = Track | States;

export type Script<Game> = (game: Game, self: Clip) => void;
export type Bounds = readonly [x: number, y: number, width: number, height: number];

export interface ClipArt<Game = unknown> {
  name: string;
  /** from the front to the back */
  layers?: readonly Layer[];
  /** as many as the latest key, label or script needs, unless given */
  frames?: number;
  labels?: Readonly<Record<string, number>>;
  scripts?: Readonly<Record<number, Script<Game>>>;
  bounds?: Bounds;
  /** what the game is to know of a frame */
  notes?: Readonly<Record<number, string>>;
  /** a figure's compiled act: six numbers of a matrix for every row on every frame; made when the clip first moves */
  moves?: () => Float32Array;
  /** rows of the table, when a layer doesn't name the last one */
  rows?: number;
  acting?: Acting;
}

/** What a figure does in a clip, known to the clip that takes its place, so that no arm jumps from one act to the next. */
export interface Acting {
  /** one frame of the table, on the way from the frame on which another act was left; none once it has arrived, or where the figure is another */
  after(before: Acting, left: number, since: number, frame: number): Float32Array | undefined;
}

/** a further name for a clip that stands elsewhere */
export interface Alias {
  name: string;
  same: string;
  bounds?: Bounds;
  /** without its scripts: it plays on and on, and tells nobody */
  quiet?: true;
}
