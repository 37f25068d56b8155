/** Three sentences. Her hand beats on the strong words, her head nods a frame later, the mouth goes on its own clock. */

import type { Art, FrameScript } from '../../../library/game.ts';
import type { Layer, Standing } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { bubble } from '../../motion/bubble.ts';
import { during, ends, except, heard, repeats } from '../../motion/scripts.ts';
import { besideMatt } from './moods.ts';
import { act, mouth, stack, type TurnedAct } from './rig.ts';

/**
 * Lifts her hand by frame 9, has it where it stays by 17, and speaks until the given frame. What she repeats begins and
 * ends in one pose. Her hand stays above the toy that may stand before her.
 */
// biome-ignore format: a row for each part
const speaking: Motion = { keys: {
  body: [[3, { stretch: -0.008 }], [9, { stretch: 0.018, lean: -0.8 }], [17, { lean: -0.4 }], [28, { stretch: 0.006, lean: -1 }], [41, { lean: -0.2 }], [55, { lean: -0.4 }]],
  head: [[3, { turn: 1.5, y: 1 }], [9, { turn: -4, slide: -2, y: 2 }], [17], [23, { turn: -3, y: 2 }], [29, { turn: 1, y: -1 }], [35, { turn: -2.5, y: 2 }], [41, { turn: 1.5, y: -1 }], [48, { turn: -1.5, y: 1 }], [55]],
  far: [[0, { arm: 32, elbow: 90, wrist: 10 }], [4, { arm: 25, elbow: 78, wrist: -10 }], [9, { arm: 52, elbow: 78, wrist: 14 }], [17, { arm: 30, elbow: 84, wrist: 8 }],
    [22, { arm: 45, elbow: 88, wrist: 16 }], [29, { arm: 28, elbow: 74, wrist: -4 }], [34, { arm: 47, elbow: 89, wrist: 18 }], [41, { arm: 27, elbow: 74, wrist: -4 }], [48, { arm: 38, elbow: 86, wrist: 14 }],
    [55, { arm: 30, elbow: 84, wrist: 8 }], [64, { arm: 32, elbow: 90, wrist: 10 }]],
  near: [[10, { shrug: 1, arm: 5, elbow: 8, wrist: 6 }], [17, { arm: 2, elbow: 3 }], [30, { arm: 4, elbow: 8 }], [42, { arm: 2, elbow: 3 }], [55, { arm: 2, elbow: 3 }]],
} };
/** looks up at Mom, says it three times as fast, and can't keep her other arm down */
// biome-ignore format: a row for each part
const rejoicing: Motion = { keys: {
  body: [[3, { stretch: -0.018 }], [9, { stretch: 0.028, lean: -0.6 }], [17, { stretch: 0.008 }], [21, { stretch: -0.014 }], [26, { stretch: 0.024 }], [31, { stretch: -0.002 }], [36, { stretch: 0.008 }]],
  head: [[0, { turn: 3 }], [3, { turn: 1.5, y: 1 }], [10, { turn: 6, y: -2 }], [17, { turn: 3 }], [22, { turn: 0.5, y: 2 }], [28, { turn: 5, y: -1.5 }], [36, { turn: 3 }], [45, { turn: 3 }]],
  far: [[0, { arm: 32, elbow: 90, wrist: 10 }], [4, { arm: 24, elbow: 78, wrist: -10 }], [9, { arm: 64, elbow: 76, wrist: 14 }], [17, { arm: 36, elbow: 88, wrist: 8 }],
    [21, { arm: 30, elbow: 76, wrist: -4 }], [26, { arm: 60, elbow: 78, wrist: 16 }], [36, { arm: 36, elbow: 88, wrist: 8 }], [45, { arm: 32, elbow: 90, wrist: 10 }]],
  near: [[4, { arm: -5, elbow: -8 }], [11, { shrug: 3, arm: 42, elbow: 46, wrist: 10 }], [17, { arm: 28, elbow: 30 }], [22, { arm: 20, elbow: 18, wrist: -8 }], [28, { shrug: 2, arm: 40, elbow: 50, wrist: 12 }], [36, { arm: 28, elbow: 30 }], [44]],
} };

/** What she says stands beside her head. */
const saying = (of: string, start: number, until: number, place: Standing, size = 1, from = 4) =>
  bubble({
    of,
    start,
    rx: -114,
    ry: 66.7,
    ...place,
    small: { scale: 0.364 },
    full: { scale: size },
    gone: { scale: 0.36 },
    frames: [from, from + 5, until, until + 5],
  });

/** Until the given frame her mouth speaks instead of holding a pose. */
function talk({ until, layers = [], ...art }: Omit<TurnedAct, 'stack'> & { until: number; layers?: readonly Layer[] }): Art {
  return act({
    ...art,
    pose: { mouth: { 0: mouth.open, [until]: mouth.rest } },
    instead: { farHand: 'farOpen' },
    keys: { mouth: except(9, until), speech: during(9, until) },
    stack: stack.with(layers, stack.speaking),
  });
}

const silent: FrameScript = g => g.stopSound(g.talkSND);
const slowly = repeats('talkCount', 2, 17, 55, silent);
const gladly = repeats('talkCount', 3, 17, 36, silent);

export const talks: Art[] = [
  talk({
    name: 'wynnaTurnedTalks',
    frames: 65,
    until: 56,
    motion: speaking,
    eyes: 'aside',
    labels: slowly.labels,
    layers: [saying('wynnaSpeechBallGame', 16, 56, { x: -74, y: -186, ky: 180 }, 1.2)],
    scripts: {
      ...slowly.scripts,
      9: g => {
        if (g.talkk) g.talkSND = g.playSound('TalkSound_Playden', true);
      },
      64: (g, self) => {
        if (g.talkk) ends()(g, self);
      },
    },
  }),
  talk({
    name: 'wynnaTurnedSaysCatch',
    frames: 65,
    until: 56,
    motion: speaking,
    ...besideMatt,
    layers: [saying('wynnaSpeech', 9, 56, { x: 194, y: -156 }, 1.4)],
    scripts: { ...heard('goodcatchSND', 'GoodCatch_Playden', 9, 56), 64: ends() },
  }),
  talk({
    name: 'wynnaTurnedSaysLetsPlay',
    frames: 46,
    until: 37,
    motion: rejoicing,
    ...besideMatt,
    eyes: 'up',
    labels: gladly.labels,
    layers: [saying('wynnaSpeech', 11, 37, { x: 206, y: -124 }, 1.25)],
    scripts: {
      0: g => g.stopSound(g.hurraySND),
      ...gladly.scripts,
      ...heard('hurraySND', 'HurraySound_Playden', 9),
      45: ends('hurraySND'),
    },
  }),
];
