/** What all rooms that hold Wynna have in common, in whatever view. */
import type { Art, Holder } from '../../library/game.ts';
import type { Bounds, Placed, Standing } from '../../stage/index.ts';
import { type State, states } from '../motion/states.ts';

/** the sounds of her moods, and the labels that let them go on */
const owned = {
  LaughSND: ['laugh', 'laughdress', 'happy', 'ethanlaugh'],
  WatchSND: ['watch', 'watchdress', 'watchshoes'],
  tensedSND: ['tense', 'tensedress', 'tenseshoes', 'Exptensebag', 'Exptenseblock', 'sad'],
  sobbingSND: ['sobbing', 'sobbingdress', 'sobbingshoes', 'Expsobbingbag', 'Expsobbingblock'],
  clapSND: ['clap', 'clapdress'],
} satisfies Partial<Record<Holder, readonly string[]>>;
export const moodSounds = Object.keys(owned) as Holder[];

/** Her feet stand below the place that all her bodies share. */
export const there = { x: -2.4, y: -55.2 } satisfies Standing;
export const shadow: Placed = { of: '_shadow', x: -63, y: 181, scale: 0.35 };

/** a place for the square that is pressed, by the box that it covers */
export const covering = ([left, top, width, height]: Bounds) => ({ x: left + width / 2, y: top + height / 2, sx: width / 111.3, sy: height / 111.3 });

interface Room extends Omit<Parameters<typeof states>[0], 'at' | 'sounds' | 'hit'> {
  hit?: Bounds;
  /** further sounds that her states stop, by the label that lets them go on */
  also?: Readonly<Record<string, Holder>>;
}
export function inRoom({ rows, hit, also = {}, ...room }: Room): Art {
  const keeps = (label: string) => also[label] ?? moodSounds.find(holder => (owned[holder as keyof typeof owned] as readonly string[]).includes(label));
  return states({
    shadow,
    ...room,
    rows: rows.map(([label, of, more]): State => [label, of, { keeps: keeps(label), ...more }]),
    at: there,
    sounds: [...moodSounds, ...Object.values(also)],
    hit: hit && { name: 'wynnahit', ...covering(hit) },
  });
}
