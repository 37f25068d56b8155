/** Ethan in the tray game: he shuts his eyes, looks, thinks, and says what is missing. */
import type { Art, Classes, Game } from '../../library/game.ts';
import type { SoundId } from '../../library/sounds.ts';
import { type Motion, spot } from '../motion/act.ts';
import { bubble } from '../motion/bubble.ts';
import { ends, except, heard, together } from '../motion/scripts.ts';
import { aside } from './places.ts';
import { onFloor, poses, speech, stacks } from './rig.ts';

const { mouth, nearHand, farHand } = poses;

/** Eyes tight, shoulders up to the ears, and he cannot sit still for it. */
// biome-ignore format: a row for each part
const hiding: Motion = { keys: {
  body: [[0, { stretch: -0.01 }], [5, { lean: 1.4 }], [11, { stretch: 0.012 }], [17, { lean: -1.4 }], [23, { stretch: -0.01 }]],
  head: [[0, { turn: 5, y: 6 }], [6, { turn: 8, y: 5 }], [12, { turn: 3, y: 3 }], [18, { turn: 1, y: 5 }], [23, { turn: 5, y: 6 }]],
  near: [[0, { shrug: 6 }], [11, { shrug: 9, arm: 3 }], [23, { shrug: 6 }]],
  far: [[0, { shrug: 6, arm: -20, elbow: -46 }], [12, { shrug: 9, arm: -18, elbow: -42 }], [23, { shrug: 6, arm: -20, elbow: -46 }]],
} };
/** One look is enough: he is over the tray before his eyes are open. */
// biome-ignore format: a row for each part
const peering: Motion = { keys: {
  body: [[0, { stretch: -0.01 }], [7, { stretch: -0.03 }], [12, { stretch: 0.03, lean: 2 }], [16, { stretch: 0.01, lean: 4 }], [20, { stretch: 0.014, lean: 3 }], [23, { lean: 1 }]],
  head: [[0, { turn: 5, y: 6 }], [7, { turn: 8, y: 7 }], [13, { turn: -5, y: -3 }], [17, { turn: 8, y: 4, slide: 3 }], [21, { turn: 5, y: 2, slide: 2 }], [23, { turn: 4, y: 2 }]],
  near: [[0, { shrug: 6 }], [12, { shrug: 5, arm: 12 }], [17, { arm: -2 }]],
  far: [[0, { shrug: 6, arm: -20, elbow: -46 }], [12, { shrug: 4, arm: 14, elbow: 20 }], [18, { arm: -8, elbow: -10 }], [23, { arm: -4 }]],
} };
/** A finger at his chin, which taps, twice; his head goes after the thought. */
// biome-ignore format: a row for each part
const thinking: Motion = {
  keys: {
    body: [[0, { lean: 0.6 }], [11, { stretch: 0.014, lean: -0.8 }], [23, { lean: 0.6 }]],
    head: [[0, { turn: 4.7 }], [11, { turn: -3, y: -1, slide: -2 }], [17, { turn: 2, y: 1, slide: -1 }], [23, { turn: 4.7 }]],
    near: [[0, { wrist: -86 }], [4, { wrist: -72 }], [7, { wrist: -88 }], [11, { wrist: -72 }], [14, { wrist: -88 }], [23, { wrist: -86 }]],
    far: [[0, { arm: -22, elbow: -40 }], [12, { shrug: 2, arm: -20, elbow: -38 }], [23, { arm: -22, elbow: -40 }]],
  },
  held: { near: [spot(0, -12, 42), spot(4, -11, 46), spot(7, -13, 41), spot(11, -13, 45), spot(14, -15, 40), spot(23, -12, 42)] },
};

/** the other hand is up too: Matt sits before the first */
const me = { shrug: 8, arm: 24, elbow: 158, wrist: -6 };
const meMe = { shrug: 6, arm: 20, elbow: 126, wrist: 30 };
const up = { shrug: 7, arm: 58, elbow: 4, wrist: 46 };
const shaken = { shrug: 6, arm: 52, elbow: -24, wrist: 20 };
/** The hand shoots up and cannot keep still; he bounces on his seat, then sits there and is proud. */
// biome-ignore format: a row for each part
const knowing: Motion = { keys: {
  all: [[12, {}, 'hit'], [15, { y: -14 }], [18, {}, 'hit'], [21, {}, 'hit'], [23, { y: -9 }], [26, {}, 'hit']],
  body: [[3, { stretch: 0.01 }], [8, { stretch: -0.05, lean: -2 }], [12, { stretch: 0.03, lean: 2 }, 'hit'], [16, { stretch: 0.05, lean: 3.2 }], [18, { stretch: 0.02, lean: 3.2 }, 'hit'], [20, { stretch: -0.04, lean: 3 }], [23, { stretch: 0.04, lean: 3.2 }], [26, { stretch: 0.01, lean: 3.2 }, 'hit'], [28, { stretch: -0.03, lean: 3 }],
    [33, { stretch: 0.03, lean: 3.2 }], [40, { stretch: 0.018, lean: 2.4 }], [47, { stretch: 0.028, lean: 3.2 }], [52, { stretch: 0.016, lean: 2.6 }], [57, { stretch: -0.026 }], [60, { stretch: 0.004 }], [61]],
  head: [[3, { turn: -2 }], [7, { turn: 4, y: 5 }], [13, { turn: -5, y: 2 }], [17, { turn: 7.5, x: -5, y: -4 }], [21, { turn: 2, x: -3, y: 4 }], [25, { turn: 7.5, x: -5, y: -3 }], [29, { turn: 2, x: -3, y: 4 }], [34, { turn: 7.5, x: -6, y: -2 }], [41, { turn: 4, x: -4, y: 1 }], [46, { turn: 7.5, x: -6, y: -2 }], [52, { turn: 6, x: -4 }], [58, { turn: -2, y: 3 }], [61]],
  near: [[3, { arm: 2 }], [8, { shrug: -3, arm: -14, elbow: -10 }], [13, { ...me, arm: 34, elbow: 116 }], [16, me], [19, meMe], [22, me], [25, meMe], [28, me], [31, meMe], [35, me], [42, { ...me, elbow: 140, wrist: 16 }], [48, me], [52, me], [57, { arm: 6, elbow: 10 }], [59, { arm: -4 }], [61]],
  far: [[4, { arm: 4 }], [8, { shrug: -3, arm: -16, elbow: -40, wrist: -20 }], [12, { ...up, arm: 50, elbow: -10, wrist: -10 }], [15, { ...up, arm: 70, elbow: 12, wrist: 40 }], [18, shaken], [21, up], [24, shaken], [27, up], [30, shaken], [34, { ...up, elbow: 8, wrist: 54 }], [41, { ...up, elbow: -4, wrist: 38 }], [47, { ...up, elbow: 5, wrist: 50 }],
    [52, up], [57, { arm: 8, elbow: 10, wrist: 14 }], [59, { arm: -4, elbow: -8 }], [61]],
} };

const puzzled = { shrug: 9, arm: 74, elbow: 132, wrist: 38 };
/** He is sure of it at once; then he looks at the tray again and scratches his head; but no, that is it! */
// biome-ignore format: a row for each part
const guessing: Motion = { keys: {
  all: [[33, {}, 'hit'], [36, { y: -12 }], [39, {}, 'hit']],
  body: [[6, { stretch: -0.04, lean: -2 }], [12, { stretch: 0.04, lean: 3 }, 'hit'], [17, { stretch: 0.02, lean: 2.4 }], [24, { stretch: -0.01, lean: 4 }], [30, { stretch: -0.03, lean: 2 }], [33, { stretch: 0.03, lean: 2 }, 'hit'], [37, { stretch: 0.04, lean: 3 }], [39, { stretch: 0.01, lean: 3 }, 'hit'], [41, { stretch: -0.02, lean: 2.6 }], [46, { stretch: 0.024, lean: 3 }], [53, { stretch: 0.014, lean: 2 }], [58, { stretch: -0.026 }], [61, { stretch: 0.004 }], [62]],
  head: [[5, { turn: 5, y: 4 }], [13, { turn: -4, y: -2 }], [18, { turn: 4, x: -3 }], [25, { turn: 14, x: 2, y: 7, slide: 3, nod: 2 }], [30, { turn: 12, x: 1, y: 6, slide: 2, nod: 2 }], [36, { turn: -6, x: -4, y: -4 }], [41, { turn: 7, x: -4, y: 3 }], [45, { turn: 1, x: -4 }], [49, { turn: 6, x: -4, y: 2 }], [54, { turn: 3, x: -3 }], [59, { turn: -2, y: 3 }], [62]],
  near: [[6, { shrug: -3, arm: -14, elbow: -10 }], [12, { ...me, arm: 34, elbow: 116 }], [16, me], [19, { ...me, elbow: 142 }], [24, puzzled], [27, { ...puzzled, wrist: 70 }], [30, puzzled], [32, { ...puzzled, wrist: 70 }], [36, { ...me, arm: 30 }], [39, meMe], [42, me], [45, meMe], [48, me], [53, me], [58, { arm: 6, elbow: 10 }], [60, { arm: -4 }], [62]],
  far: [[6, { shrug: -3, arm: -16, elbow: -36, wrist: -20 }], [12, { ...up, arm: 54, elbow: 0 }], [15, { ...up, arm: 70, elbow: 12 }], [18, up], [25, { shrug: 6, arm: 14, elbow: 54, wrist: 10 }], [30, { shrug: 7, arm: 10, elbow: 48 }], [36, { ...up, arm: 72, elbow: 10 }], [39, shaken], [42, up], [45, shaken], [48, up], [53, up], [58, { arm: 8, elbow: 10, wrist: 14 }], [60, { arm: -4, elbow: -8 }], [62]],
} };

/** "Ok!" Nobody has asked him yet. */
// biome-ignore format: a row for each part
const agreeing: Motion = { keys: {
  all: [[11, {}, 'hit'], [14, { y: -12 }], [17, {}, 'hit']],
  body: [[7, { stretch: -0.04, lean: -1 }], [11, { stretch: 0.03, lean: 2 }, 'hit'], [15, { stretch: 0.04, lean: 3 }], [17, { stretch: 0.02, lean: 3 }, 'hit'], [20, { stretch: -0.02, lean: 2 }], [25, { stretch: 0.02, lean: 3 }], [32, { stretch: 0.008, lean: 2 }], [39, { stretch: 0.016, lean: 2.6 }], [44, { stretch: -0.02 }], [48]],
  head: [[6, { turn: 4, y: 5 }], [12, { turn: -6, y: 1 }], [16, { turn: 6, x: -4, y: -3 }], [20, { turn: 12, x: -2, y: 5 }], [24, { turn: 4, x: -3 }], [28, { turn: 11, x: -2, y: 4 }], [33, { turn: 4, x: -3 }], [39, { turn: 6, x: -3 }], [45, { turn: -2, y: 2 }], [48]],
  near: [[7, { shrug: -3, arm: -14, elbow: -10 }], [12, { ...me, arm: 34, elbow: 116 }], [16, me], [22, { ...me, elbow: 142, wrist: 14 }], [31, me], [39, me], [44, { arm: 6, elbow: 10 }], [46, { arm: -4 }], [48]],
  far: [[7, { shrug: -3, arm: -16, elbow: -40, wrist: -20 }], [11, { ...up, arm: 50, elbow: -10 }], [14, { ...up, arm: 66, elbow: 14 }], [18, up], [24, { ...up, elbow: -6, wrist: 34 }], [31, up], [39, { ...up, elbow: -4 }], [44, { arm: 8, elbow: 10 }], [46, { arm: -4, elbow: -8 }], [48]],
} };

/** His bubble hangs by its tail. */
const says = (frames: readonly [number, number, number, number], { size = 1, ...more }: ({ name: string } | { start: number }) & { size?: number }) =>
  bubble({
    of: 'ethanSpeech',
    mode: 'start' in more ? 'single' : 'own',
    ...more,
    x: 63.2,
    y: -127.5,
    rx: -114.1,
    ry: 67,
    small: { scale: 0.28 },
    full: { scale: 0.83 * size },
    frames,
  });

interface Answer extends Pick<Art, 'name' | 'scripts'> {
  frames: number;
  motion: Motion;
  bubble: Parameters<typeof says>[1];
  /** the frames on which he speaks, and on which he lets the hand sink */
  from: number;
  until: number;
}
/** He turns away under a blink, says it, and turns back under another. */
function answer({ bubble: shown, from, until, frames, ...art }: Answer) {
  const last = frames - 1;
  const turned = from - 9;
  return onFloor({
    ...art,
    frames,
    stack: [
      says([from - 5, from, until, until + 5], shown),
      ...stacks.usual.slice(0, 4),
      {
        part: 'eyes',
        of: 'ethanEyesBack',
        ...aside.parts.eyes,
        keys: {
          0: { on: false },
          [turned]: { on: true, mode: 'synched', start: 7, loop: false },
          [from]: { mode: 'single', start: 0 },
          [until]: { mode: 'synched', loop: false },
          [last]: { on: false },
        },
      },
      'mouth',
      speech({ 0: { on: false }, [from]: { on: true }, [until]: { start: 0 }, [last]: { on: false } }),
      ...stacks.usual.slice(5),
    ],
    pose: {
      nearHand: { [from - 4]: nearHand.wave, [until + 5]: nearHand.rest },
      nearFore: { [from - 4]: 1, [until + 5]: 0 },
      farHand: { [from - 4]: farHand.open, [until + 5]: farHand.rest },
      farFore: { [from - 4]: 2, [until + 5]: 0 },
    },
    keys: { eyes: { 0: { mode: 'synched', loop: false }, [turned]: { on: false }, [last]: { on: true, mode: 'own' } }, mouth: except(from, last) },
  });
}

/** first its picture, then its name */
const naming = (toyOf: (g: Game) => string): Art['scripts'] => ({
  // under its own name his bubble has the rattle in letters, which a small child can't read
  11: (g, self) => self.child('thint').stopAt(toyOf(g) === 'trayrattle' ? 9 : toyOf(g)),
  16: g => void g.playSound(`e${toyOf(g)}` as SoundId),
});
/** a toy that is still there: the shoe, or the rattle */
const wrong = ({ selectedToy }: Game) => (selectedToy === 'trayshoe' ? 'trayrattle' : 'trayshoe');

/** Ethan thinks in rounds, and Wynna counts them with him. In the second game it is she who knows. */
function ponders(g: Game): boolean {
  return g.removeCount === 2 ? g.thinkCount !== 3 : g.thinkCount < 3;
}

export const trayGame: Classes = [
  onFloor({ name: 'ethanShutsEyes', frames: 24, motion: hiding, pose: { eyes: 6, mouth: mouth.laugh } }),
  onFloor({
    name: 'ethanOpensEyes',
    frames: 24,
    motion: peering,
    pose: { mouth: mouth.laugh },
    keys: { eyes: { 0: { mode: 'single', start: 6 }, 11: { mode: 'synched', start: 9, loop: false } } },
    scripts: { 23: ends() },
  }),
  onFloor({
    name: 'ethanThinks',
    frames: 24,
    motion: thinking,
    pose: { nearHand: nearHand.point, nearFore: 1 },
    wears: { eyes: 'ethanEyesDown' },
    scripts: {
      0: g => void g.thinkCount++,
      23: (g, self) => {
        if (!ponders(g)) {
          g.done(self);
          if (g.removeCount !== 2) g.thinkCount = 0;
        }
        self.playFrom(0);
      },
    },
  }),
  answer({
    name: 'ethanGuessesRight',
    frames: 62,
    motion: knowing,
    bubble: { name: 'thint' },
    from: 16,
    until: 52,
    scripts: { ...naming(g => g.selectedToy), 61: ends() },
  }),
  answer({
    name: 'ethanGuessesWrong',
    frames: 63,
    motion: guessing,
    bubble: { name: 'thint' },
    from: 16,
    until: 53,
    scripts: { ...naming(wrong), 62: ends() },
  }),
  answer({
    name: 'ethanSaysOk',
    frames: 49,
    motion: agreeing,
    bubble: { start: 2, size: 1.25 },
    from: 15,
    until: 39,
    scripts: together(heard('boyokSND', 'BoyOk_Playden', 15), { 48: ends('boyokSND') }),
  }),
];
