/** A figure as the rooms hold it: a frame for each state, by its label, which shows one of the figure's loops or acts. */
import type { Art, Being, FrameScript, Holder } from '../../library/game.ts';
import type { Key, Placed, Standing } from '../../stage/index.ts';
import { lookAtOnce } from './gaze.ts';
import { together } from './scripts.ts';

/** What a frame shows: nothing, where nobody is seen. */
export type State = readonly [label: string, of?: string, more?: More];
interface More {
  /** what others make of him; if nothing is said, he waits or watches */
  is?: Being;
  /** Sounds that go on; the figure's others fall silent as the state begins. At "all", nothing is stopped. */
  keeps?: Holder | readonly Holder[] | 'all';
  /** by which scripts find the act */
  name?: string;
  /** who walks or sits brings a shadow of its own */
  shadow?: false;
  /** Where it is pressed, if not as the others are; or whether it can be: otherwise where somebody is seen. */
  hit?: Standing | boolean;
  /** things that stand there too, before the figure */
  with?: readonly Placed[];
}

interface States extends Pick<Art, 'name' | 'frames' | 'bounds'> {
  rows: readonly State[];
  /** where all that it shows stands */
  at: Standing;
  /** what the figure's moods sound like */
  sounds?: readonly Holder[];
  /** the area by which it is pressed and dropped on */
  hit?: Standing & { name: string };
  shadow?: Placed;
  /** runs through its states without end */
  restless?: true;
}

const noticed: FrameScript = (g, self) => g.notice(self);

/** Scripts that end these sounds, but for those that go on. */
export const hushes =
  (sounds: readonly Holder[]) =>
  (keeps: Holder | readonly Holder[] = []): FrameScript =>
  g => {
    for (const holder of sounds) if (![keeps].flat().includes(holder)) g.stopSound(g[holder]);
  };

const each = (all: More, rows: readonly State[]) => rows.map(([label, of, more]): State => [label, of, { ...all, ...more }]);
/** These states are pressed in a place of their own. */
export const pressedAt = (hit: Standing, rows: readonly State[]) => each({ hit }, rows);
/** In these he does something. */
export const acting = (rows: readonly State[]) => each({ is: 'acting' }, rows);

/** A key wherever something that is usually there goes, comes back or moves. */
function changes(usual: Standing, states: readonly (Standing | boolean)[]): Record<number, Key> {
  return Object.fromEntries(
    states.flatMap((now, frame) =>
      now === (states[frame - 1] ?? true) ? [] : [[frame, now ? { ...usual, ...(now as Standing), on: true, jump: true } : { on: false }]],
    ),
  );
}

export function states({ rows, at, sounds = [], hit, shadow, restless, ...art }: States): Art {
  const quiet = hushes(sounds);
  const entering = rows.flatMap(([, of, { keeps } = {}], frame): [number, FrameScript][] =>
    of && sounds.length && keeps !== 'all' ? [[frame, quiet(keeps)]] : [],
  );
  const being = Object.fromEntries(rows.flatMap(([, , more], frame) => (more?.is ? [[frame, more.is]] : [])));
  const seen = Object.keys(being).filter(frame => being[frame] !== 'fretting');
  const pressed = rows.map(([, of, more]) => (typeof more?.hit === 'boolean' ? more.hit : !!of && (more?.hit ?? true)));
  const shaded = rows.map(([, of, more]) => !!of && more?.shadow !== false);
  const first: FrameScript = (g, self) => {
    self.stop();
    quiet()(g, self);
  };
  return {
    frames: rows.length,
    ...art,
    notes: being,
    labels: Object.fromEntries(rows.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
    layers: [
      ...(hit ? [{ ...hit, of: 'hit', keys: changes(hit, pressed) }] : []),
      { states: Object.fromEntries(rows.map(([, of, more], frame) => [frame, of ? [{ of, name: more?.name, ...at }, ...(more?.with ?? [])] : []])) },
      ...(shadow ? [{ ...shadow, keys: changes({}, shaded) }] : []),
    ],
    scripts: restless
      ? {}
      : together(
          { ...Object.fromEntries(entering), 0: first },
          Object.fromEntries(seen.map(frame => [frame, noticed])),
          Object.fromEntries(rows.map((_, frame) => [frame, lookAtOnce])),
        ),
  };
}
