/** A figure as the rooms hold it: a frame for each state, by its label, which shows one of the figure's loops or acts. */
import type { Art, FrameScript, Holder } from '../../library/game.ts';
import type { Key, Placed, Standing, Track } from '../../stage/index.ts';
import { together } from './scripts.ts';

/** What a frame shows: nothing, where nobody is seen. */
export type State = readonly [label: string, of?: string, more?: More];
interface More {
  /** Sounds that go on; the figure's others fall silent as the state begins. At "all", nothing is stopped. */
  keeps?: Holder | readonly Holder[] | 'all';
  /** by which scripts find the act */
  name?: string;
  /** who walks or sits brings a shadow of its own */
  shadow?: false;
  /** things that stand there too, before the figure */
  with?: readonly Placed[];
}

interface States extends Pick<Art, 'name' | 'frames' | 'bounds'> {
  rows: readonly State[];
  /** where all that it shows stands */
  at: Standing;
  /** what the figure's moods sound like */
  sounds?: readonly Holder[];
  /** The area by which it is pressed and dropped on. Like the shadow, it is gone where nobody is seen, if its keys don't say otherwise. */
  hit?: Omit<Track, 'of' | 'draw'>;
  shadow?: Placed;
  /** runs through its states without end */
  restless?: true;
}

/** Labels of those who wait or watch: nothing to look at. */
const MOOD = /^$|^(Exp)?(normal|tense)|^(look|laugh|clap|watch|happy|blank|moving|joinin)|laugh$/;
const noticed: FrameScript = (g, self) => g.notice(self);

/** Scripts that end these sounds, but for those that go on. */
export const hushes =
  (sounds: readonly Holder[]) =>
  (keeps: Holder | readonly Holder[] = []): FrameScript =>
  g => {
    for (const holder of sounds) if (![keeps].flat().includes(holder)) g.stopSound(g[holder]);
  };

/** Off and on again with what the frames show; a track's own keys come first. */
function where(shown: readonly boolean[], keys: Readonly<Record<number, Key>> = {}): Record<number, Key> {
  const turns = shown.flatMap((on, frame) => (on === (shown[frame - 1] ?? true) ? [] : [[frame, { on, ...keys[frame] }] as const]));
  return { ...keys, ...Object.fromEntries(turns) };
}

export function states({ rows, at, sounds = [], hit, shadow, restless, ...art }: States): Art {
  const quiet = hushes(sounds);
  const entering = rows.flatMap(([, of, { keeps } = {}], frame): [number, FrameScript][] =>
    of && sounds.length && keeps !== 'all' ? [[frame, quiet(keeps)]] : [],
  );
  const acts = rows.flatMap(([label, of], frame): [number, FrameScript][] => (of && !MOOD.test(label) ? [[frame, noticed]] : []));
  const first: FrameScript = (g, self) => {
    self.stop();
    quiet()(g, self);
  };
  return {
    frames: rows.length,
    ...art,
    labels: Object.fromEntries(rows.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
    layers: [
      ...(hit
        ? [
            {
              ...hit,
              of: 'hit',
              keys: where(
                rows.map(([, of]) => !!of),
                hit.keys,
              ),
            },
          ]
        : []),
      { states: Object.fromEntries(rows.map(([, of, more], frame) => [frame, of ? [{ of, name: more?.name, ...at }, ...(more?.with ?? [])] : []])) },
      ...(shadow ? [{ ...shadow, keys: where(rows.map(([, of, more]) => !!of && more?.shadow !== false)) }] : []),
    ],
    scripts: restless ? {} : together({ ...Object.fromEntries(entering), 0: first }, Object.fromEntries(acts)),
  };
}
