/**
 * What a level hands the controller: `export const level: Level` of its folder. The controller runs it and knows no
 * level by name. Children of the scene are given by path: 'matt1' or, one inside another, 'matt1.mhit'.
 */
import type { Touch } from '../stage/index.ts';
import type { Bubble, Counter, Flag, Game, Holder, Told } from './game.ts';
import type { SoundId } from './sounds.ts';

type Deed = (g: Game, touch: Touch) => void;

export interface Level {
  /** class of the scene */
  scene: string;
  music: { id: SoundId; holder: Holder; volume: number };
  /** Runs when the scene is made, and again in its first tick, after the clips' own first scripts: a sound that it starts belongs to the first run. */
  setUp(g: Game, again: boolean): void;
  /** A tick's work in its order. 'setUp' is the second set-up, 'pops' lets waiting bubbles grow, 'moods' makes those who wait impatient. */
  tick: readonly ('setUp' | 'end' | 'pops' | 'moods' | ((g: Game) => void))[];
  /** the level is over so many ticks after somebody turned "happy" */
  end: { who: string; after: number; meanwhile?: (g: Game) => void };

  /** who asks in which bubble; where two have popped, the first counts */
  bubbles: Readonly<Partial<Record<Bubble, Asker>>>;
  /** a bubble that pops counts for everybody whose bubble isn't hidden */
  allAsk?: true;
  /** where the hand points when a demand has popped up */
  asked: Readonly<Partial<Record<Demand, Pointing>>>;
  /** where it points while something is carried: the first row that fits. Comes after the above and so overrides it. */
  carried: readonly Carried[];
  /** what the frames of its hand pointers mean */
  taps: Readonly<Record<number, Tap>>;
  moods: readonly Mood[];

  /** taps by the pressed clip's name, while nothing is carried: the first row that fits */
  picks: Readonly<Record<string, readonly Pick[]>>;
  /** taps while something is carried, by its name ("Dmatt"): the first row that fits */
  drops: Readonly<Record<string, readonly Drop[]>>;
  /** what was picked with a source and is dropped nowhere slides back to here */
  homes?: Readonly<Record<string, readonly [x: number, y: number]>>;
  /** comes before all else at every press */
  press?: Deed;
  move?: Deed;
  /** what the level's clips may call on the game */
  told?: Partial<Record<Told, (g: Game) => void>>;
}

/** a bubble and what is asked in it: 'mhint h_swing' */
export type Demand = `${Bubble} ${string}`;
export const partsOf = (demand: Demand) => demand.split(' ') as [Bubble, string];

export interface Asker {
  /** whose patience begins when the bubble has popped */
  who: 'wynna' | 'char' | 'matt' | 'kids';
  /** whose patience ends when it is put away, if another's; and which hands it parks, if not all */
  ends?: Asker['who'];
  parks?: readonly Hand[];
}

export type Hand = 'hand' | 'hand_1';
export interface Pointing {
  /** frames of the hand pointers; left out, a hand stays as it is */
  hand?: number;
  hand_1?: number;
  /** takes presses from now on */
  opens?: string | readonly string[];
  does?: (g: Game) => void;
}
export interface Carried extends Pointing {
  what: string;
  /** several where a thing is wanted by a changing name */
  asks: Demand | ((g: Game) => Demand);
  /** only while the bubble is still to be seen */
  seen?: true;
}

/** One frame of a hand pointer: where it taps on the stage, and on whom. A test sees to it that a tap there works. */
export interface Tap {
  at: readonly [x: number, y: number];
  turn?: number;
  on?: string;
}

export interface Mood {
  who: (g: Game) => Clip | undefined;
  waits: Counter;
  /** the flag that tells that the demand is up */
  called: Flag;
  /** counts and steps also while it isn't */
  always?: true;
  /** ticks from step to step */
  every: number;
  /** the first that fits the label */
  steps: readonly MoodStep[];
}
type Clip = import('../stage/index.ts').Clip;
export interface MoodStep {
  /** the whole label, or a part of it */
  from: string | RegExp;
  /** only with the demand up, or only without */
  called?: boolean;
  /** a label, or so many frames on */
  to: string | 1 | -1;
  sound?: readonly [id: SoundId, holder: Holder, loop?: true];
}

export interface Pick {
  /** must have popped up, and still be seen */
  asks?: Demand;
  when?: (g: Game, touch: Touch) => boolean;
  first?: Deed;
  /** the drag image to be carried from now on, and what it is taken from: that one vanishes */
  take?: string;
  from?: string;
  /** no click is heard */
  quiet?: true;
  does?: Deed;
}

export interface Drop {
  /** must have popped up; a pick may have hidden it */
  asks?: Demand;
  seen?: true;
  when?: (g: Game, touch: Touch) => boolean;
  /** the press must lie on its drawn pixels */
  on: string;
  /** The bubble has been put away by now and nothing is carried any more. */
  does: Deed;
  /** leaves the bubble up */
  keeps?: true;
}
