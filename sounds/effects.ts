/*
 * Makes the game's sound effects by layering synthesised waves with notes played on sampled
 * instruments. A table gives each sound id a recipe that takes the length in seconds and returns a
 * promise of a wave, as the sampled takes have to be awaited. Small builders at the top supply the
 * notes, rhythms, knocks and gusts that the recipes lay over one another, each at its own start
 * time. The last function stands below the table yet is named in it, which works because function
 * declarations are hoisted.
 */
import { type Instrument, kit, type Note, play } from './studio/sampler.ts';
import { air, filter, knock, motor, pop, squeak, tone, vowel } from './studio/synth.ts';
import { curve, dice, mix, shape, struck, type Wave } from './studio/wave.ts';

/**
 * Times are in seconds. A take lasts until its latest note ends plus one second, and a missing
 * length counts as 1 there: hits at 0 and 0.55, both 2 long, give 3.55 seconds. At least one hit
 * is needed, since the maximum of nothing is -Infinity.
 */
type Hit = [at: number, key: Note['key'], hard?: number, long?: number];

/** Notes on one instrument: [start, key, how hard, how long]. */
const on = (instrument: Instrument, ...hits: Hit[]) =>
  play(
    instrument,
    Math.max(...hits.map(([at, , , long = 1]) => at + long)) + 1,
    hits.map(([at, key, hard, long]) => ({ at, key, hard, long })),
  );

/** The same hit at several times. */
const beats = (times: number[], hit: (n: number) => [key: Note['key'], hard: number]) => times.map((at, n): Hit => [at, ...hit(n)]);

/** A spring: its pitch shivers, and less and less. */
const boing = (seconds: number, from: number, to: number) =>
  tone(
    seconds,
    t => curve([0, from], [seconds, to])(t) * (1 + 0.16 * Math.sin(2 * Math.PI * 15 * t) * Math.exp(-5 * t)),
    struck(seconds * 1.5, 0.004),
    [1, 0.45, 0.3, 0.14, 0.08],
  );

/**
 * Two knocks 0.07 seconds apart, the second lower in all its pitches, so that it is heard as a
 * click and its return.
 */
const latch = () => mix(0.2, [knock(2, 0.03, 450, 875, 1450)], [knock(2, 0.04, 320, 650, 1150), 0.07]);
/** A board such as a door has; a smaller one sounds higher. */
const board = (size = 1, touch = 1) => knock(touch, 0.14, ...[150, 290, 470, 760, 1250].map(hertz => hertz / size));

/** Air pushed along by something that moves: silent, loud at `top`, silent. */
const breath = (seconds: number, from: number, to: number, top = 0.35, ring = 3) =>
  air(seconds, curve([0, from], [seconds * top, to], [seconds, from]), curve([0, 0], [seconds * top, 1], [seconds, 0]), ring);

/** What is neither voice nor tune: the sound of each id, `s` seconds long, before it enters the room. */
export const effects: Record<string, (s: number) => Promise<Wave>> = {
  // doors and things that open
  DoorOpen_Playden: async s => mix(s, [latch(), 0, -8], [board(1.3), 0.06], [board(), 0.2, -2], [breath(0.4, 300, 650), 0.08, -14]),
  // The gust peaks at 0.18 seconds, right before the two boards meet at 0.2 and 0.21. Their sizes
  // differ, so their lowest pitches do too: 150 / 0.74 is about 203 hertz, 150 / 0.96 about 156.
  DoorClose_Playden: async s =>
    mix(s, [breath(0.2, 300, 650, 0.9), 0, -14], [board(0.55), 0.04, -8], [board(0.74), 0.2], [board(0.96), 0.21], [latch(), 0.24, -18]),
  CupboardOpen_Playden: async s =>
    mix(s, [latch(), 0, -6], [breath(0.36, 400, 800), 0.05, -10], [await on('drums', [0.06, kit.guiro, 0.4]), 0, -18], [board(), 0.3]),
  CarOpen_Playden: async s => mix(s, [latch(), 0, -6], [board(1.1), 0.05], [breath(0.3, 320, 800), 0.08, -14]),
  CarClose_Playden: async s => mix(s, [board(1.1)], [board(0.8), 0.03, -6], [latch(), 0.04, -16]),
  KnockSound_Playden: async s => mix(s, [board()], [board(), 0.19, -1], [board(), 0.38, 0.5]),
  DustbinSound_Playden: async s => mix(s, [await on('drums', [0, kit.blockHigh, 0.8], [0.05, kit.blockLow, 0.6]), 0, 5], [pop(760, 260, 0.13), 0.13, -10]),

  // bells
  DoorBell_Playden: async s => {
    // The first note is held for 2 seconds, so it still rings when the second comes at 0.55. Both
    // instruments share these hits and stay together.
    const ding: Hit[] = [
      [0, 'E5', 0.85, 2],
      [0.55, 'C5', 0.85, 2],
    ];
    return mix(s, [await on('glockenspiel', ...ding)], [await on('vibraphone', ...ding), 0, -9]);
  },
  AppearSound_Playden: async s =>
    mix(
      s,
      [await on('glockenspiel', [0, 'C6', 0.6], [0.1, 'E6', 0.8], [0.1, 'C6', 0.5])],
      [await on('drums', [0, kit.jingle, 0.5], [0.1, kit.jingle, 0.8]), 0, -2],
    ),
  PopupSound_Playden: async s => mix(s, [pop(320, 1150)], [await on('glockenspiel', [0.08, 'G5', 0.6], [0.14, 'C6', 0.65], [0.2, 'E6', 0.7]), 0, 3]),
  HighlightSound_Playden: shimmer,
  GlowSound_Nollark2: shimmer,
  LoseSound_Playden: async s => mix(s, [await on('marimba', [0, 'G4', 0.7], [0.24, 'E4', 0.65])]),
  LevelUpSound_Playden: async s => {
    const run: Hit[] = [
      [0, 'G4', 0.6],
      [0.11, 'C5', 0.65],
      [0.22, 'E5', 0.7],
      [0.33, 'G5', 0.75],
    ];
    // The run moves in steps of 0.11 and ends at 0.33; the chord comes two steps later, which
    // leaves a short breath before it. Everything after the run is timed from here.
    const ta = 0.55;
    // The ukulele is strummed, its strings 0.012 seconds apart. The last glockenspiel note, at ta
    // + 0.28, falls together with the second clap.
    return mix(
      s,
      [await on('marimba', ...run, [ta, 'C5', 0.8], [ta, 'E5', 0.8], [ta, 'C6', 0.9])],
      [await on('glockenspiel', ...run.slice(1), [ta, 'G5', 0.7], [ta, 'C6', 0.8], [ta + 0.14, 'E6', 0.6], [ta + 0.28, 'G6', 0.6]), 0, -3],
      [await on('ukulele', ...['G4', 'C5', 'E5', 'G5'].map((key, n): Hit => [ta + n * 0.012, key, 0.8, 1.5])), 0, -1],
      [await on('bass', [ta, 'C3', 0.8, 2]), 0, -8],
      [await on('drums', ...beats([ta, ta + 0.28, ta + 0.42], () => [kit.clap, 0.6])), 0, -12],
    );
  },

  // taps and pops
  ClickSound_Playden: async s => mix(s, [shape(await on('marimba', [0, 'C6', 0.9]), struck(s, 0.0005))], [pop(700, 1150, 0.03), 0, -10]),
  MouseOverButton_Playden: async s => mix(s, [shape(await on('marimba', [0, 'G6', 0.7]), struck(s, 0.0005))]),
  DropSound_Playden: async s => mix(s, [pop(720, 260, 0.14)]),

  // balls
  BallPopUp_Playden: async s => mix(s, [boing(0.5, 240, 620)], [pop(420, 1100), 0.4, -1]),
  BallPress_Playden: async s => mix(s, [pop(280, 900, 0.07)], [pop(500, 1200, 0.06), 0.07, -3]),
  BallThrow_Playden: async s => mix(s, [breath(0.22, 500, 1500, 0.6)], [knock(0.5, 0.08, 330, 560), 0.19, -7]),
  HoppingBall_Playden: async s => mix(s, [boing(s, 330, 270)], [knock(0.3, 0.07, 220), 0, -8]),
  PipBall_Playden: async s =>
    mix(
      s,
      [await on('marimba', [0, 'G4', 0.7], [0.13, 'C5', 0.6])],
      [board(), 0, -14],
      [board(), 0.13, -18],
      [await on('glockenspiel', [0.25, 'E6', 0.7]), 0, -2],
    ),

  // the car; it comes softly, since the game may start it twice
  CarArrive_Playden: async s => shape(motor(s, curve([0, 68], [1.6, 62], [s, 48])), curve([0, 0], [0.5, 0.2], [1.9, 1], [s - 0.35, 0.8], [s, 0])),
  CarSound_Playden: async s => {
    // Both keys get the same two hits, so each toot is a chord: a short one, then a longer one.
    const toot: Hit[] = (['F4', 'A4'] as const).flatMap((key): Hit[] => [
      [0, key, 0.7, 0.2],
      [0.32, key, 0.75, 0.4],
    ]);
    // The points of this envelope are in order only while s is above 2.4, as the fade starts at s
    // - 1.4 and must come after 1.
    const drive = shape(
      motor(s, t => 62 + 7 * Math.sin(1.9 * t)),
      curve([0, 0.25], [1, 0.7], [s - 1.4, 0.7], [s, 0]),
    );
    return mix(s, [await on('harmonica', ...toot), 0.05, 9], [drive]);
  },

  // outdoors
  NatureSound_Playden: async s => {
    // The pitch wanders between 160 and 500 hertz at most, and the loudness between 0.2 and 1, so
    // the wind never stops altogether.
    const breeze = air(
      s,
      t => 330 + 110 * Math.sin(0.9 * t) + 60 * Math.sin(2.3 * t + 1),
      t => 0.6 + 0.4 * Math.sin(1.3 * t - 1),
      3,
    );
    // No call overlaps the next, and the last ends at 6 seconds. The closing fade begins at s -
    // 1.2, so it touches that call if s is under 7.2.
    const birds = await on(
      'bird',
      [0.9, 72, 0.6, 0.5],
      [1.5, 76, 0.5, 0.4],
      [2.9, 67, 0.5, 0.6],
      [4.1, 74, 0.6, 0.4],
      [4.5, 74, 0.5, 0.4],
      [5.4, 70, 0.4, 0.6],
    );
    return shape(mix(s, [breeze, 0, -6], [birds, 0, -4]), curve([0, 0], [0.8, 1], [s - 1.2, 1], [s, 0]));
  },
  SwingSound_Playden: async s =>
    mix(s, [breath(0.6, 250, 620, 0.5)], [breath(0.55, 250, 540, 0.5), 0.53, -3], [await on('drums', [0.5, kit.guiro, 0.3]), 0, -22]),
  SwishSound_Playden: async s => air(s, curve([0, 600], [0.22, 2600], [s, 700]), curve([0, 0], [0.2, 1], [s, 0]), 1.6),

  // toys
  HorseSound_Playden: async s => {
    // Ten strides start 0.4 seconds apart. The second hoof follows after 0.16 and leaves 0.24
    // until the next stride, which gives the uneven gait.
    const steps = Array.from({ length: 10 }, (_, n) => n * 0.4);
    const hoofs = steps.flatMap((t): Hit[] => [
      [t, kit.blockHigh, 0.75],
      [t + 0.16, kit.blockLow, 0.65],
    ]);
    return mix(s, [await on('drums', ...hoofs)], [await on('drums', ...beats(steps, n => [kit.jingle, n % 2 ? 0.35 : 0.55])), 0, -12]);
  },
  MonkeySound_Playden: async s => {
    const oo = vowel(0.24, curve([0, 330], [0.12, 460], [0.24, 380]), [450, 5], [1000, 8, -12]);
    const ah = vowel(0.42, curve([0, 440], [0.1, 580], [0.42, 350]), [900, 4], [1500, 6, -4]);
    // These times repeat the starts of the three short calls in the mix below, and the open hits
    // those of the two long ones; a call that is moved needs its drum moved too.
    const cuica = beats([0, 0.32, 1.12], () => [kit.cuicaMute, 0.7]);
    return mix(
      s,
      [oo],
      [oo, 0.32],
      [ah, 0.66],
      [oo, 1.12],
      [ah, 1.42],
      [await on('drums', ...cuica, [0.66, kit.cuicaOpen, 0.7], [1.42, kit.cuicaOpen, 0.7]), 0, -10],
    );
  },
  // The gaps shrink from 0.13 to 0.07 seconds and the hits weaken from 0.8 to 0.28, like a lid
  // that rattles to rest.
  PotSound_Playden: async s =>
    mix(
      s,
      [await on('drums', ...beats([0, 0.13, 0.24, 0.33, 0.4], n => [kit.blockLow, 0.8 - n * 0.13]))],
      [await on('drums', ...beats([0, 0.13], n => [kit.agogoLow, 0.4 - n * 0.1])), 0, -12],
    ),
  ToyOne_Playden: async s => mix(s, [squeak(0.16, 1800)], [squeak(0.22, 1512), 0.2, -1]),
  ToyTwo_Playden: async s => {
    const shakes = [0, 0.072, 0.144, 0.216, 0.288, 0.36];
    const beads = await Promise.all([kit.maracas, kit.shaker].map(piece => on('drums', ...beats(shakes, n => [piece, n % 2 ? 0.65 : 0.8]))));
    // The tuple type is spelled out because the rows are spread into the mix; an inferred array of
    // waves and numbers wouldn't fit.
    const shell = shakes.map((at, n): [Wave, number, number] => [knock(0.3, 0.03, 820, 1390, 2250), at, -26 - (n % 2) * 3]);
    return filter(mix(s, [beads[0]], [beads[1]], ...shell), 'low', 4000);
  },
  ToyThree_Playden: async s => {
    const roll = dice(4);
    // Chance picks only the block; times and strengths are fixed. The xylophone's notes fall on
    // the first, third and fifth of these hits.
    const falls = beats([0, 0.09, 0.16, 0.27, 0.33, 0.42, 0.48], n => [roll() < 0.5 ? kit.blockHigh : kit.blockLow, 0.8 - n * 0.07]);
    return mix(s, [await on('drums', ...falls)], [await on('xylophone', [0, 'G5', 0.6], [0.16, 'E5', 0.5], [0.33, 'C5', 0.5]), 0, -3]);
  },
};

/** A bell tree stroked upwards, with the bars of a glockenspiel among its bells. */
async function shimmer(s: number) {
  // Dividing by 13 starts the eighth bar at 7/13 of the length, so the rest is left for ringing:
  // with s = 1.3 the bars come every 0.1 seconds, the last at 0.7.
  const bars = ['C6', 'D6', 'E6', 'G6', 'A6', 'C7', 'D7', 'E7'].map((key, n): Hit => [(n * s) / 13, key, 0.3 + n * 0.03]);
  return mix(s, [await on('drums', [0, kit.bellTree, 0.8, s])], [await on('glockenspiel', ...bars), 0, -7]);
}
