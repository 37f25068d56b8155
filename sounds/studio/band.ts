import { limit, loudness } from './level.ts';
import { inRoom } from './room.ts';
import { type Instrument, key, kit, type Note, play } from './sampler.ts';
import { decibels, dice, RATE, samples, type Wave } from './wave.ts';

/**
 * `pace`: beats a minute. `beats`: of a bar. `swing`: how late the second eighth comes, in beats.
 * Bars stand between strokes; a note lasts one beat unless `:beats` says otherwise, R is a rest.
 */
export interface Tune {
  pace: number;
  beats: number;
  swing: number;
  chords: string;
  lead: string;
  band: Player[];
}

/** Who plays what; `bars` if not all through. */
export type Player = [instrument: Instrument, plays: keyof typeof parts, bars?: [from: number, to: number]];

/** `beat` counts from the start of the tune, `late` is in seconds, `hard` from 0 to 1. */
interface Beat {
  beat: number;
  key: number;
  beats: number;
  hard: number;
  late?: number;
}

interface Song {
  lead: Beat[];
  /** First beats of all bars. */
  bars: number[];
  beats: number;
  chord(beat: number): Chord;
}

interface Chord {
  root: number;
  third: number;
  fifth: number;
  strings: number[];
}

/** Frets on the four strings of a ukulele, tuned G4 C4 E4 A4. */
const frets: Record<string, string> = Object.fromEntries(
  'C 0003, C7 0001, D 2220, D7 2223, Dm 2210, Em 0432, E7 1202, F 2010, G 0232, G7 0212, Gm 0231, A7 0100, Am 2000, Bb 3211, Bm 4222'
    .split(', ')
    .map(chord => chord.split(' ')),
);

function chord(name: string): Chord {
  const [, root, kind] = name.match(/^([A-G]b?)(m?)/)!;
  const low = key(`${root}3`);
  return { root: low, third: low + (kind ? 3 : 4), fifth: low + 7, strings: [67, 60, 64, 69].map((open, n) => open + Number(frets[name][n])) };
}

/** Moves a key by octaves until it lies in the octave that begins at `from`. */
const near = (from: number, note: number) => from + ((((note - from) % 12) + 12) % 12);

function read(tune: Tune): Song {
  const chords = tune.chords.split('|').map(bar => bar.trim().split(' ').map(chord));
  const lead: Beat[] = [];
  let beat = 0;
  for (const word of tune.lead.replaceAll('|', ' ').trim().split(/\s+/)) {
    const [name, beats = '1'] = word.split(':');
    const first = beat % tune.beats === 0;
    if (name !== 'R') lead.push({ beat, key: key(name), beats: Number(beats), hard: first ? 0.8 : beat % 1 ? 0.62 : 0.7 });
    beat += Number(beats);
  }
  return {
    lead,
    bars: chords.map((_, bar) => bar * tune.beats),
    beats: tune.beats,
    chord: at => {
      const bar = chords[Math.floor(at / tune.beats)];
      return bar[Math.floor(((at % tune.beats) / tune.beats) * bar.length)];
    },
  };
}

const drum = (beat: number, piece: number, hard: number): Beat => ({ beat, key: piece, beats: 0.4, hard });

/** What each part makes of a song, how loud it is beside the lead, and where it stands (-1 left, 1 right). */
const parts = {
  lead: { db: 0, side: 0, write: (song: Song) => song.lead },

  /** Rings along with each bar's first note, an octave up, and answers when the lead holds a note. */
  answer: {
    db: -6,
    side: 0.35,
    write: (song: Song) =>
      song.lead.flatMap(({ beat, key: held, beats }) => {
        const notes: Beat[] = beat % song.beats === 0 ? [{ beat, key: held + 12, beats: Math.min(1, beats), hard: 0.5 }] : [];
        if (beats < 2) return notes;
        const { root, third, fifth } = song.chord(beat + 1);
        const run = [root, third, fifth].map(tone => near(held + 8, tone)).sort((a, b) => a - b);
        return [...notes, ...run.slice(0, beats > 2 ? 3 : 2).map((tone, n) => ({ beat: beat + 1 + n / 2, key: tone, beats: 0.5, hard: 0.62 }))];
      }),
  },

  strum: {
    db: -8,
    side: -0.35,
    write: (song: Song) =>
      song.bars.flatMap(bar =>
        [0, 1.5, 2, 2.5, 3, 3.5].flatMap((beat, n, all) => {
          const up = beat % 1 > 0;
          const { strings } = song.chord(bar + beat);
          const hit = up ? [...strings].reverse().slice(0, 3) : strings;
          return hit.map((note, s) => ({
            beat: bar + beat,
            key: note,
            beats: ((all[n + 1] ?? 4) - beat) * 0.9,
            hard: n ? (up ? 0.42 : 0.5) : 0.72,
            late: s * 0.011,
          }));
        }),
      ),
  },

  pick: {
    db: -8,
    side: -0.3,
    write: (song: Song) =>
      song.bars.flatMap(bar =>
        [1, 2, 0, 3, 1, 2, 0, 3].map((string, n) => ({
          beat: bar + n / 2,
          key: song.chord(bar + n / 2).strings[string],
          beats: 3.5,
          hard: n % 4 ? 0.5 : 0.66,
        })),
      ),
  },

  /** Low string on the strong beats, two high ones on the others. */
  pluck: {
    db: -8,
    side: -0.3,
    write: (song: Song) =>
      song.bars.flatMap(bar =>
        Array.from({ length: song.beats }, (_, n) => {
          const { root, third, fifth } = song.chord(bar + n);
          const low = n === 0 ? [near(43, root)] : n === 2 && song.beats === 4 ? [near(43, fifth)] : null;
          return (low ?? [near(60, third), near(60, fifth)]).map(note => ({ beat: bar + n, key: note, beats: 0.8, hard: low ? 0.75 : 0.5 }));
        }).flat(),
      ),
  },

  bass: {
    db: -9,
    side: 0,
    write: (song: Song) =>
      song.bars.flatMap(bar => [
        { beat: bar, key: near(40, song.chord(bar).root), beats: 1.7, hard: 0.75 },
        { beat: bar + 2, key: near(40, song.chord(bar + 2) === song.chord(bar) ? song.chord(bar).fifth : song.chord(bar + 2).root), beats: 1.6, hard: 0.65 },
      ]),
  },

  shaker: {
    db: -17,
    side: 0.4,
    write: (song: Song) => song.bars.flatMap(bar => [0, 1, 2, 3, 4, 5, 6, 7].map(n => drum(bar + n / 2, kit.shaker, n % 2 ? 0.75 : 0.5))),
  },
  claps: { db: -14, side: -0.2, write: (song: Song) => song.bars.flatMap(bar => [drum(bar + 1, kit.clap, 0.7), drum(bar + 3, kit.clap, 0.7)]) },
  drum: {
    db: -14,
    side: 0.2,
    write: (song: Song) =>
      song.bars.flatMap(bar => [
        drum(bar, kit.drumLow, 0.7),
        drum(bar + 1, kit.drumHigh, 0.45),
        drum(bar + 2, kit.drumLow, 0.6),
        drum(bar + 2.5, kit.drumLow, 0.4),
        drum(bar + 3, kit.drumHigh, 0.5),
      ]),
  },
  /** A clock that tiptoes. */
  blocks: {
    db: -17,
    side: 0.4,
    write: (song: Song) =>
      song.bars.flatMap((bar, n) => [0, 1, 2, 3, ...(n % 4 === 3 ? [3.5] : [])].map(beat => drum(bar + beat, beat % 2 ? kit.blockLow : kit.blockHigh, 0.55))),
  },
};

/**
 * Plays a tune as a loop, left and right, a soloist in one channel. The band plays three rounds and the third is kept,
 * so that what still rings at its end is already heard at its start.
 */
export async function perform(tune: Tune): Promise<Wave[]> {
  const song = read(tune);
  const beat = 60 / tune.pace;
  const round = samples(song.bars.length * tune.beats * beat);
  const third = (wave: Wave) => wave.slice(2 * round, 3 * round);
  const mixed = (tune.band.length > 1 ? [0, 1] : [0]).map(() => new Float32Array(3 * round));

  for (const [instrument, name, [from, to] = [0, song.bars.length]] of tune.band) {
    const part = parts[name];
    const roll = dice(name.length);
    const beats: Beat[] = part.write(song);
    const notes: Note[] = beats
      .filter(note => note.beat >= from * tune.beats && note.beat < to * tune.beats)
      .map(note => ({
        at: (note.beat + (note.beat % 1 === 0.5 ? tune.swing : 0)) * beat + (note.late ?? 0) + roll() * 0.006,
        key: note.key,
        long: note.beats * beat * 0.96,
        hard: note.hard * (0.94 + roll() * 0.12),
      }));
    const dry = await play(
      instrument,
      (3 * round) / RATE,
      [0, 1, 2].flatMap(n => notes.map(note => ({ ...note, at: note.at + (n * round) / RATE }))),
    );
    const [wave] = limit([dry], loudness([third(dry)], 'whole') + 11); // no pluck jumps out of its part
    const gain = decibels(part.db - loudness([third(wave)], 'whole') - 20);
    mixed.forEach((sum, side) => {
      const share = gain * Math.sqrt(1 + (side ? part.side : -part.side));
      wave.forEach((v, i) => {
        sum[i] += v * share;
      });
    });
  }
  return inRoom(mixed, -14, 0.6).map(third);
}
