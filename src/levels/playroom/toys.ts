/** The toys that may be played with at any time. Each waits on frame 0, has an act of its own when it is tapped, and comes back to its place. */
import { ends, heard, together } from '../../characters/motion/scripts.ts';
import type { Classes } from '../../library/game.ts';
import { back, pad, stops, taken, waits } from '../../library/scenery.ts';
import { piece } from '../../library/stills.ts';
import type { Drawn, Key, Placed, Thing, Track } from '../../stage/index.ts';

/** It springs from a toy, flies up and is gone: a heart, a note, a petal. */
const flies = (thing: Thing & { x: number; y: number }, from: number, until: number, dx: number, dy: number, turn = 0): Track => {
  // A thing without a scale counts as 1, since the start and the middle key both reckon with it.
  const { x, y, scale = 1 } = thing;
  // It is hidden on frame 0 and jumps into view at `from`, small, so nothing is seen to grow
  // beforehand. A third of the way along it has its full scale and more than half its path behind
  // it, then it slows and fades. Teddy's heart, from 6 until 16: it starts at scale 0.06 at 6,
  // -24; on frame 9 it is 0.15 at 13, -45.6; on frame 16 it has faded out at 20, -60.
  return {
    ...thing,
    scale: 0.4 * scale,
    keys: {
      0: { on: false },
      [from]: { on: true, jump: true },
      [Math.round((2 * from + until) / 3)]: { x: x + 0.5 * dx, y: y + 0.6 * dy, scale, ease: 1 },
      [until]: { x: x + dx, y: y + dy, turn, alpha: 0 },
    },
  };
};

// ---------- teddy, flower, picture
/** He ducks, hops for joy, and lands on his bottom. */
const teddy: Track = {
  of: 'teddy',
  x: -7.1,
  y: 30.2,
  scale: 0.735,
  turn: 9.7,
  rx: 1.2,
  ry: 43.3,
  keys: {
    3: { sx: 0.81, sy: 0.62, turn: 8, ease: 1 },
    7: { x: -4, y: 14, sx: 0.69, sy: 0.8, turn: 15, ease: 1 },
    11: { x: -7.1, y: 30.2, sx: 0.81, sy: 0.64, turn: 6, ease: -1 },
    14: { sx: 0.71, sy: 0.765, turn: 11.5, ease: 1 },
    16: { scale: 0.735, turn: 9.7 },
  },
};
/**
 * Its keys fall on the same frames as teddy's, 3, 7, 11 and 16, so change both together. It
 * spreads to 0.76 when he is squashed and narrows to 0.6 on frame 7, when he is highest, but it
 * stays on the ground: x and y have no keys.
 */
const underTeddy: Track = {
  of: 'teddyShadow',
  x: 4.2,
  y: 4.5,
  sx: 0.705,
  sy: 0.768,
  turn: 9.7,
  keys: { 3: { sx: 0.76 }, 7: { sx: 0.6, sy: 0.72, ease: 1 }, 11: { sx: 0.76, sy: 0.768, ease: -1 }, 16: { sx: 0.705 } },
};
/**
 * 0.15 is the full size that flies lets it reach, not the size it starts with.
 */
const heart = { of: '_heart', rx: 73, ry: 68, scale: 0.15 };

/**
 * Drawn around 0, 0, from -7 to 7 in height, so that it spins about its own middle as flies turns
 * it, the first one from -50 to -200.
 */
const petal: Drawn = { draw: 'M0-7C4-6 5 2 0 7C-5 2-4-6 0-7Z', fill: '#FFC93F' };
const inPot = { x: 11.4, y: 21.7, rx: 3.8, ry: 21.7 };

/** To and fro about its nail, less each time: through the middle it is fastest. */
function swings(...turns: readonly number[]): Record<number, Key> {
  // The first turn is the push, reached on frame 4. The rest share the 22 frames up to 26, where
  // photoFrame has its `back`; a change to either number must be made in both places.
  const keys: Record<number, Key> = { 4: { turn: turns[0], ease: 1 } };
  turns.slice(1).forEach((turn, i) => {
    // With 16, -12, 8, -4, 0 there are four swings of 5.5 frames, and rounding puts their ends on
    // 10, 15, 21 and 26. Rounding from the whole span instead of adding up rounded steps makes the
    // last one end exactly on 26.
    const start = 4 + Math.round((22 * i) / (turns.length - 1));
    const end = 4 + Math.round((22 * (i + 1)) / (turns.length - 1));
    const middle = Math.round((start + end) / 2);
    // turns[i] is the turn before this one, because slice(1) has moved the index by one. From 16
    // to -12 the middle is 2, on frame 7. Ease -1 gathers speed up to here, and ease 1 on the next
    // key slows it down again.
    keys[middle] = { turn: (turn + turns[i]) / 2, ease: -1 };
    keys[end] = { turn, ease: 1 };
  });
  return keys;
}

/**
 * The still pieces come first under their own names, and the moving clips place them through `of`.
 * The frame with `back` is also the last key of the movement: 16 for teddy, 14 for the flower, 26
 * for the photo. The flower joins its scripts with together because 14 is given to heard as well,
 * and a plain spread would keep just one script for that frame.
 */
const decorations: Classes = [
  ...piece('teddy', '_teddy', -58.4, -42.7, 0.377, { turn: -10.2 }),
  ...piece('teddyShadow', '_teddyShadow', -46.7, -41.5, 0.29),
  {
    name: 'teddyWithHeart',
    layers: [teddy, flies({ ...heart, x: 6, y: -24 }, 6, 16, 14, -36, 14), underTeddy],
    scripts: { 0: waits, ...heard('toyoneSND', 'ToyOne_Playden', 1), 16: back },
  },

  ...piece('flowerPot', '_flowerPot', -15.7, -21.2, 0.166),
  ...piece('flowerLeaves', '_flowerLeaves', -18.7, -17.9, 0.231),
  {
    name: 'flower',
    layers: [
      flies({ ...petal, x: 0, y: -12, turn: -50 }, 3, 14, -20, -12, -200),
      flies({ ...petal, x: 18, y: -14, turn: 40 }, 5, 14, 18, -14, 190),
      {
        of: 'flowerPot',
        ...inPot,
        keys: {
          2: { sx: 1.1, sy: 0.86, ease: 1 },
          5: { turn: 12, sx: 0.92, sy: 1.14, ease: 1 },
          8: { turn: -9, scale: 1 },
          11: { turn: 5 },
          14: { turn: 0 },
        },
      },
      {
        of: 'flowerLeaves',
        x: 1.5,
        y: 17,
        ry: 13.2,
        keys: { 2: { sy: 0.8 }, 6: { kx: 12, sy: 1.15, ease: 1 }, 9: { kx: -9, sy: 1 }, 12: { kx: 4 }, 14: { kx: 0 } },
      },
    ],
    scripts: together({ 0: waits }, heard('potSND', 'PotSound_Playden', 1, 14), { 14: back }),
  },

  ...piece('photo', '_photoFrame', -18.1, -33.2, 0.23),
  { name: 'photoFrame', layers: [{ of: 'photo', x: -0.4, y: -31.8, rx: -0.4, ry: -31.8, keys: swings(16, -12, 8, -4, 0) }], scripts: { 0: waits, 26: back } },
];

// ---------- piano, rattle, hoop
const pianoShadow: Placed = { of: 'pianoShadow', x: -0.3, y: 30.5 };
/**
 * Frames 0 and 3 of toyPiano share this. Held at 1, pianoKeysPressed shows its first picture, as
 * the second begins at 2; placed without that mode in pianoPlays, it runs through both.
 */
const atRest: Thing[] = [pianoShadow, { of: 'pianoKeysPressed', mode: 'single', start: 1 }];
/**
 * By their order, quaver is the clip notePair and beam the clip note. At 3.6 they leave the piano
 * at 1.44, after the 0.4 in flies.
 */
const [quaver, beam] = ['notePair', 'note'].map(of => ({ of, scale: 3.6 }));

/**
 * rattleShakes is placed at these same numbers, so the rattle doesn't jump when the shaking
 * begins.
 */
const rattle: Placed = { of: 'rattleLying', x: 19.8, y: 7.5 };
const faint = 0.301;
/**
 * Both the rattle and its dark copy take these keys, or they would drift apart. It is upright
 * again on 11, where rattleShakes ends.
 */
const shaken = { 2: { turn: -15 }, 5: { turn: 13 }, 8: { turn: -9 }, 10: { turn: 4 }, 11: { turn: 0 } };
/** what is heard, drawn: short strokes beside its smiling head */
const sound = (from: number, until: number): Track => ({
  draw: 'M46-24L60-38L66-32L51-19ZM56 2L74 0V8L56 10ZM46 34L60 47L54 53L41 39Z',
  fill: '#F0485A',
  keys: { 0: { on: false }, [from]: { on: true }, [until]: { on: false } },
});

/**
 * It is in both frames of hoopOnHook, so it stays on the wall while the hoop is gone.
 */
const hook: Placed = { of: '_hoopHook', x: -24.9, y: -69, scale: 0.284 };
/** From Wynna's waist it flies back to its hook, and swings there. */
const hoop: Track = {
  of: '_hoopHanging',
  y: -63.7,
  rx: 109,
  ry: 8,
  scale: 0.284,
  keys: {
    1: { x: 351, y: 72, sx: 0.186, sy: 0.255, turn: -90, jump: true },
    3: { x: 272, y: -30, turn: -78 },
    6: { x: 172, y: -96, sx: 0.26, sy: 0.28, turn: -54 },
    8: { x: 103, y: -108, turn: -28 },
    11: { x: 0, y: -63.7, scale: 0.284, turn: 0 },
    14: { turn: 15, ease: 1 },
    18: { turn: -9 },
    22: { turn: 4 },
    25: { turn: 0 },
  },
};

/**
 * The pads lie outside the states, so they are there even on frames whose picture is empty. In
 * pianoPlays the notes overlap, 1 to 11, 4 to 14 and 7 to 17, and `ends` waits for the last. The
 * piano is up on 5 and 11, just when its shadow is narrowest.
 */
const playthings: Classes = [
  {
    name: 'pianoKeysPressed',
    layers: [{ states: { 0: [{ of: '_piano', x: -51, y: -36.6, scale: 0.322 }], 2: [{ of: '_pianoPlaying', x: -51, y: -36.6, scale: 0.322 }] } }],
    frames: 4,
  },
  ...piece('pianoShadow', '_pianoShadow', -52.6, -7.9, 0.268),
  {
    name: 'pianoPlays',
    layers: [
      flies({ ...quaver, x: -26, y: -30 }, 1, 11, -16, -44, -16),
      flies({ ...beam, x: 22, y: -30 }, 4, 14, 18, -50, 14),
      flies({ ...quaver, x: -2, y: -32 }, 7, 17, -4, -56, 10),
      {
        of: 'pianoKeysPressed',
        y: 32,
        ry: 32,
        keys: {
          2: { sx: 1.05, sy: 0.9, ease: 1 },
          5: { y: 22, turn: 6, scale: 1, ease: 1 },
          8: { y: 32, turn: 0, sx: 1.05, sy: 0.92, ease: -1 },
          11: { y: 22, turn: -7, scale: 1, ease: 1 },
          14: { y: 32, turn: 0, sx: 1.04, sy: 0.94, ease: -1 },
          17: { scale: 1, ease: 1 },
        },
      },
      { ...pianoShadow, keys: { 2: {}, 5: { x: 4.1, sx: 0.9 }, 8: { x: -0.3, sx: 1 }, 11: { sx: 0.88 }, 14: { sx: 1 } } },
    ],
    scripts: { 17: ends('toyoneSND') },
  },
  {
    name: 'toyPiano',
    layers: [pad(-58, -52, 101, 104), { states: { 0: atRest, 1: [], 2: [{ of: 'pianoPlays' }], 3: atRest, 4: [] } }],
    scripts: { 0: waits, 1: taken, 3: waits, 4: taken },
  },
  {
    name: 'pianoOnFloor',
    layers: [
      { of: 'pianoFront', x: 7.5, y: -3.9 },
      { of: 'pianoKeys', x: 0, y: 19.9 },
      { of: '_pianoShadowMatt', x: -56, y: 24, scale: 0.21 },
    ],
  },

  ...piece('rattleLying', '_rattleLying', -40, -32.2, 0.264),
  ...piece('rattleLyingDark', '_rattleLyingDark', -39.8, -32.2, 0.322),
  {
    name: 'rattleShakes',
    layers: [sound(1, 4), sound(7, 10), { of: 'rattleLying', keys: shaken }, { of: 'rattleLyingDark', x: -3.1, y: -0.6, alpha: faint, keys: shaken }],
    scripts: { 11: ends('toytwoSND') },
  },
  {
    name: 'rattleOnRug',
    layers: [
      pad(-50, -40, 135, 140),
      { states: { 0: [{ ...rattle, x: 17, y: 7, alpha: faint, tint: { multiply: [0, 0, 0] } }, rattle], 1: [], 2: [{ of: 'rattleShakes', x: 19.8, y: 7.5 }] } },
    ],
    scripts: { 0: waits, 1: taken },
  },
  { name: 'rattleHeld', layers: [{ states: { 0: [rattle], 1: [] } }], scripts: { 0: waits, 1: taken } },

  { name: 'hoopReturns', layers: [hoop], scripts: { 0: stops, 25: back } },
  {
    name: 'hoopOnHook',
    layers: [pad(-40, -74, 80, 150), { states: { 0: [hook, { name: 'hoop', of: 'hoopReturns' }], 1: [hook] } }],
    scripts: { 0: waits, 1: taken },
  },
];
export const toys: Classes = [...decorations, ...playthings];
