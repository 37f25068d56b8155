import { type Instrument, kit, type Note, play } from './studio/sampler.ts';
import { air, engine, filter, knock, noise, pop, tone } from './studio/synth.ts';
import { curve, dice, mix, shape, struck, type Wave } from './studio/wave.ts';

/** Notes on one instrument: [start, key, how hard, how long]. */
const on = (instrument: Instrument, ...notes: [at: number, key: Note['key'], hard?: number, long?: number][]) => {
  const end = Math.max(...notes.map(([at, , , long = 1]) => at + long));
  return play(
    instrument,
    end + 1,
    notes.map(([at, key, hard, long]) => ({ at, key, hard, long })),
  );
};

/** A spring: its pitch shivers, and less and less. */
const boing = (seconds: number, from: number, to: number) =>
  tone(
    seconds,
    t => curve([0, from], [seconds, to])(t) * (1 + 0.16 * Math.sin(2 * Math.PI * 15 * t) * Math.exp(-5 * t)),
    t => struck(seconds * 1.5, 0.004)(t),
    [1, 0.45, 0.3, 0.14, 0.08],
  );

const latch = () =>
  mix(
    0.12,
    [
      knock(
        [
          [900, 0.04],
          [1750, 0.03, -4],
          [2900, 0.02, -10],
        ],
        0.5,
      ),
    ],
    [
      knock(
        [
          [640, 0.05],
          [1300, 0.03, -4],
        ],
        0.5,
        8,
      ),
      0.055,
      -3,
    ],
  );
const thud = () =>
  knock(
    [
      [155, 0.18],
      [310, 0.13, -3],
      [520, 0.08, -8],
      [840, 0.05, -13],
    ],
    0.7,
  );

const bellTree = (seconds: number) => on('drums', [0, kit.bellTree, 0.7, seconds]);

/** What is not a voice and not a tune: the sound of each id, `seconds` long, before it enters the room. */
export const effects: Record<string, (seconds: number) => Promise<Wave>> = {
  AppearSound_Playden: async s =>
    mix(s, [await on('glockenspiel', [0, 'C6', 0.6], [0.1, 'E6', 0.8], [0.1, 'C6', 0.5])], [await on('drums', [0.1, kit.jingle, 0.7]), 0, -8]),

  BallPopUp_Playden: async s => mix(s, [boing(0.5, 240, 620)], [pop(420, 1100), 0.4, -1]),
  BallPress_Playden: async s => mix(s, [boing(0.3, 320, 760), 0, -3], [pop(330, 900, 0.07), 0.02]),
  BallThrow_Playden: async s =>
    mix(
      s,
      [air(0.22, curve([0, 700], [0.16, 2200]), curve([0, 0], [0.13, 1], [0.2, 0]))],
      [
        knock(
          [
            [330, 0.08],
            [560, 0.05, -4],
          ],
          0.5,
        ),
        0.19,
        -4,
      ],
    ),
  HoppingBall_Playden: async s => mix(s, [boing(s, 330, 270)], [knock([[220, 0.07]], 0.3), 0, -8]),
  PipBall_Playden: async s =>
    mix(s, [await on('marimba', [0, 'G4', 0.7], [0.13, 'C5', 0.6])], [thud(), 0, -12], [await on('glockenspiel', [0.25, 'E6', 0.7]), 0, -2]),

  CarArrive_Playden: async s => engine(s, curve([0, 15], [1.6, 12], [s, 6]), curve([0, 0], [0.5, 0.25], [1.9, 1], [s - 0.3, 0.8], [s, 0])),
  CarSound_Playden: async s => {
    const toot = await on('harmonica', [0, 'F4', 0.7, 0.2], [0, 'A4', 0.7, 0.2], [0.32, 'F4', 0.75, 0.4], [0.32, 'A4', 0.75, 0.4]);
    return mix(s, [toot, 0.05], [engine(s, t => 11 + 1.5 * Math.sin(1.9 * t), curve([0, 0.3], [1, 0.7], [s - 1.4, 0.7], [s, 0]))]);
  },
  CarOpen_Playden: async s => mix(s, [latch(), 0, -3], [air(0.25, curve([0, 350], [0.2, 900]), curve([0, 0], [0.08, 1], [0.25, 0])), 0.07, -2]),
  CarClose_Playden: async s => mix(s, [thud()], [latch(), 0.02, -12]),

  DoorOpen_Playden: async s => mix(s, [latch()], [await on('marimba', [0.12, 'G4', 0.6], [0.27, 'C5', 0.7]), 0, -2]),
  DoorClose_Playden: async s => mix(s, [await on('marimba', [0, 'C5', 0.6], [0.14, 'G4', 0.6]), 0, -2], [thud(), 0.16, 1], [latch(), 0.17, -10]),
  CupboardOpen_Playden: async s =>
    mix(
      s,
      [latch(), 0, -2],
      [air(0.4, curve([0, 500], [0.35, 950]), curve([0, 0], [0.12, 1], [0.4, 0]), 2), 0.07, -4],
      [await on('drums', [0.08, kit.guiro, 0.4]), 0, -14],
    ),
  KnockSound_Playden: async s => {
    const rap = knock(
      [
        [230, 0.12],
        [410, 0.1, -2],
        [690, 0.07, -4],
        [1150, 0.04, -9],
      ],
      0.8,
    );
    return mix(
      s,
      [rap],
      [rap, 0.19, -1],
      [rap, 0.38, 0.5],
      [await on('drums', [0, kit.blockLow, 0.5], [0.19, kit.blockLow, 0.45], [0.38, kit.blockLow, 0.55]), 0, -8],
    );
  },
  DoorBell_Playden: async s => {
    const ding: Parameters<typeof on>[1][] = [
      [0, 'E5', 0.75, 0.6],
      [0.55, 'C5', 0.75, 1.4],
    ];
    return mix(s, [await on('vibraphone', ...ding)], [await on('glockenspiel', ...ding), 0, -8]);
  },
  DustbinSound_Playden: async s => mix(s, [await on('drums', [0, kit.blockHigh, 0.6], [0.05, kit.blockLow, 0.4])], [pop(760, 260, 0.13), 0.14, -8]),

  HorseSound_Playden: async s => {
    const hoofs = Array.from({ length: 10 }, (_, n) => n * 0.4).flatMap(
      t =>
        [
          [t, kit.blockHigh, 0.7],
          [t + 0.15, kit.blockLow, 0.6],
        ] as [number, number, number][],
    );
    const bells = hoofs.filter((_, n) => n % 2 === 0).map(([t], n) => [t, kit.jingle, n % 2 ? 0.4 : 0.6] as [number, number, number]);
    return mix(s, [await on('drums', ...hoofs)], [await on('drums', ...bells), 0, -6]);
  },
  MonkeySound_Playden: async s =>
    on('drums', [0, kit.cuicaMute, 0.7], [0.35, kit.cuicaMute, 0.7], [0.75, kit.cuicaOpen, 0.8], [1.15, kit.cuicaMute, 0.7], [1.4, kit.cuicaOpen, 0.8]).then(
      w => mix(s, [w]),
    ),

  NatureSound_Playden: async s => {
    const breeze = air(
      s,
      t => 520 + 180 * Math.sin(0.9 * t) + 90 * Math.sin(2.3 * t + 1),
      t => 0.7 + 0.3 * Math.sin(1.3 * t - 1),
      0.8,
    );
    const leaves = shape(filter(noise(s, 9), 'high', 2500), t => 0.05 + 0.04 * Math.sin(1.3 * t - 1.4));
    const birds = await on(
      'bird',
      [0.9, 72, 0.6, 0.5],
      [1.5, 76, 0.5, 0.4],
      [2.9, 67, 0.5, 0.6],
      [4.1, 74, 0.6, 0.4],
      [4.5, 74, 0.5, 0.4],
      [5.4, 70, 0.4, 0.6],
    );
    return shape(mix(s, [breeze, 0, -6], [leaves, 0, -6], [birds, 0, -4]), curve([0, 0], [0.8, 1], [s - 1.2, 1], [s, 0]));
  },
  SwingSound_Playden: async s => {
    const there = air(s, curve([0, 450], [0.3, 1000], [0.55, 500], [0.85, 900], [s, 450]), curve([0, 0], [0.3, 1], [0.55, 0.15], [0.85, 0.8], [s, 0]));
    return mix(s, [there], [await on('drums', [0.5, kit.guiro, 0.3]), 0, -20]);
  },
  SwishSound_Playden: async s => air(s, curve([0, 600], [0.22, 2600], [s, 700]), curve([0, 0], [0.2, 1], [s, 0]), 1.6),

  ClickSound_Playden: async s => mix(s, [await on('marimba', [0, 'C6', 0.7])], [pop(900, 1300, 0.03), 0, -16]),
  MouseOverButton_Playden: async s => mix(s, [await on('marimba', [0, 'G6', 0.5])]),
  DropSound_Playden: async s => mix(s, [pop(720, 260, 0.14)]),
  PopupSound_Playden: async s => mix(s, [pop(320, 1150)], [await on('glockenspiel', [0.08, 'G5', 0.6], [0.14, 'C6', 0.65], [0.2, 'E6', 0.7]), 0, 3]),
  HighlightSound_Playden: async s =>
    mix(
      s,
      [await bellTree(s), 0, -2],
      [await on('glockenspiel', ...['C6', 'E6', 'G6', 'C7'].map((k, n) => [0.1 + n * 0.12, k, 0.4 + n * 0.05] as [number, string, number]))],
    ),
  GlowSound_Nollark2: async s => mix(s, [await bellTree(s)]),
  LoseSound_Playden: async s => mix(s, [await on('marimba', [0, 'G4', 0.7], [0.24, 'E4', 0.65])]),
  LevelUpSound_Playden: async s => {
    const run: [number, string, number][] = [
      [0, 'G4', 0.6],
      [0.11, 'C5', 0.65],
      [0.22, 'E5', 0.7],
      [0.33, 'G5', 0.75],
    ];
    const chord = 0.55;
    const strings = ['G4', 'C5', 'E5', 'G5'].map((k, n) => [chord + n * 0.012, k, 0.8, 1.5] as [number, string, number, number]);
    return mix(
      s,
      [await on('marimba', ...run, [chord, 'C5', 0.8], [chord, 'E5', 0.8], [chord, 'C6', 0.9])],
      [await on('glockenspiel', ...run.slice(1), [chord, 'G5', 0.7], [chord, 'C6', 0.8], [chord + 0.14, 'E6', 0.6], [chord + 0.28, 'G6', 0.6]), 0, -3],
      [await on('ukulele', ...strings), 0, -1],
      [await on('bass', [chord, 'C3', 0.8, 1.2]), 0, -6],
      [await on('drums', [chord, kit.clap, 0.7], [chord + 0.28, kit.clap, 0.5], [chord + 0.42, kit.clap, 0.6]), 0, -12],
    );
  },

  PotSound_Playden: async s => {
    const clay = knock(
      [
        [560, 0.12],
        [1130, 0.09, -5],
        [1890, 0.05, -11],
      ],
      0.2,
    );
    return mix(s, ...[0, 0.13, 0.24, 0.33, 0.4].map((t, n) => [clay, t, -3 * n - (n % 2)] as [Wave, number, number]), [
      await on('drums', [0, kit.agogoLow, 0.4]),
      0,
      -14,
    ]);
  },
  ToyOne_Playden: async s =>
    mix(s, [
      await play('ocarina', 0.6, [
        {
          at: 0,
          key: 'E6',
          long: 0.13,
          bend: [
            [0, -2],
            [0.03, -1],
            [0.06, 0],
          ],
        },
        {
          at: 0.19,
          key: 'C6',
          long: 0.2,
          bend: [
            [0, 1],
            [0.04, 0],
            [0.12, -1],
            [0.16, -2],
          ],
        },
      ]),
    ]),
  ToyTwo_Playden: async s => {
    const shakes = [0, 1, 2, 3, 4, 5].map(n => n * 0.07);
    return mix(
      s,
      [await on('drums', ...shakes.map((t, n) => [t, kit.maracas, n % 2 ? 0.5 : 0.8] as [number, number, number]))],
      [await on('drums', ...shakes.map(t => [t, kit.shaker, 0.5] as [number, number, number])), 0, -6],
    );
  },
  ToyThree_Playden: async s => {
    const roll = dice(4);
    const falls = [0, 0.09, 0.16, 0.27, 0.33, 0.42, 0.48].map(
      (t, n) => [t, roll() < 0.5 ? kit.blockHigh : kit.blockLow, 0.8 - n * 0.07] as [number, number, number],
    );
    return mix(s, [await on('drums', ...falls)], [await on('xylophone', [0, 'G5', 0.5], [0.16, 'E5', 0.4], [0.33, 'C5', 0.4]), 0, -6]);
  },
};
