/** The ball game's moving things: the balls left, the launcher and its shot, the basket. */
import type { Art, Classes } from '../../library/game.ts';
import { also, piece } from '../../library/stills.ts';
import type { Placed, Thing } from '../../stage/index.ts';
import { mirrored, pad, stops } from './props.ts';

/**
 * From the bottom up, because ballque keeps the front of this list: with two balls gone, slice(0,
 * 3) leaves 74, 37 and 0, so the column empties from the top.
 */
const column: Placed[] = [74, 37, 0, -37, -74].map(y => ({ of: 'ball1', y }));

/**
 * Kept as two pieces so that frame 1 of trtrr can list the falling ball between them, before the
 * first and behind the second.
 */
const inBasket: Placed[] = [
  { of: '_132a', x: -45.9, y: -97.8, scale: 0.479 },
  { of: '_133a', x: -37.6, y: -31.4, scale: 0.232 },
];
/**
 * This x holds only until slide runs, which writes the basket's own x into it; checkHit then
 * compares that with the x of ballhit.
 */
const mark: Placed = { name: 'hitbasket', of: 'hitcopy', x: 1, y: -31.3, sx: 0.431, sy: 0.273 };

/**
 * The basket rests on frame 0, and its way to and fro in the game comes from slide, which moves
 * the whole clip. The keys here are a separate sway from -110 to 130; its loop returns to frame 1,
 * since frame 0 would stop it.
 */
const basket: Art[] = [
  {
    name: 'basket',
    frames: 81,
    layers: [
      { of: 'trtrrcopydfaefg', name: 'inbasket_1', keys: { 0: { on: false }, 60: { on: true } } },
      { of: 'trtrr', name: 'inbasket', keys: { 1: {}, 20: { x: -110 }, 40: { x: 0 }, 60: { x: 130 }, 80: { x: 0 } } },
    ],
    scripts: { 0: stops, 80: (_, self) => self.playFrom(1) },
  },
  {
    name: 'trtrr',
    layers: [{ states: { 0: [...inBasket, mark], 1: [inBasket[0], { of: 'gfgfqw', x: 1.6, y: -32.3 }, inBasket[1]] } }],
    scripts: { 0: stops },
  },
  {
    name: 'gfgfqw', // falls through the net, hops twice, rolls aside
    layers: [
      {
        of: 'ball1',
        scale: 0.523,
        keys: {
          8: { y: 134.5, turn: 40, ease: -0.5 },
          15: { y: 104.5, turn: 90, ease: 0.5 },
          21: { y: 134.5, turn: 130, ease: -0.5 },
          27: { x: 4.5, y: 122.5, turn: 165, ease: 0.5 },
          33: { x: 5, y: 136.5, turn: 195, ease: -0.5 },
          38: { x: 11, y: 140, turn: 240 },
        },
      },
      {
        of: 'ballshadowcopy2',
        x: 0.3,
        y: 141.5,
        sx: 0.077,
        sy: 0.063,
        alpha: 0.48,
        keys: {
          0: { on: false },
          7: { on: true },
          8: { alpha: 1 },
          15: { alpha: 0.48 },
          21: { alpha: 1 },
          27: { x: 4.5, alpha: 0.6 },
          33: { x: 5, alpha: 1 },
          38: { x: 11.3, y: 147 },
        },
      },
    ],
    scripts: {
      // The sound ended here is the one checkHit began on the hit. Only now does afterBallDrop set
      // isreacheed, which makes slide leave the basket where it is.
      38: (game, self) => {
        self.stop();
        game.stopSound(game.pipeball);
        game.afterBallDrop();
      },
    },
  },
];

/** the launcher in one of its poses; the handle is up, or `sunk` when it fires, and the ball lies in it or flies */
const pose = (name: string, up: number, handle: Placed, ball: Thing): Art => {
  // With up at 32.3 this gives 56.9 - 32.3 + 0.1 = 24.7, and with 0 it stays at 56.9.
  const rear: Placed = { of: '_129a', x: 43.9, y: 56.9 - up - (up ? -0.1 : 0), scale: 0.154 };
  const front: Placed[] = [
    { of: '_130a', x: up ? 0 : 0.1, y: 176.1 - up - (up ? 0.1 : 0), scale: 0.232 },
    handle,
    { of: 'GHTTYTYTcopy_1', x: 13.9, y: 135 - up, scale: 0.564, ...mirrored },
    { of: '_127a', x: 44, y: 57.6 - up, scale: 0.138 },
  ];
  // The ball comes after the rear piece and before the front ones, so it is seen inside the toy.
  return { name, layers: [{ states: { 0: [rear, ball, ...front] } }] };
};
/**
 * Mirrored and tilted at once: ky is kx plus the half turn, -9.8 + 180 = 170.2. Change both
 * together, or the handle is skewed.
 */
const leaning = { of: 'DDGGDcopy', scale: 0.564, kx: -9.8, ky: 170.2 };

/**
 * Frame 0 waits with a still ball, frame 1 holds the one that flies. A shot goes from launch,
 * which sets frame 1, to the ball's last frame, which sets 0 again; launch refuses a press in
 * between because it asks for frame 0.
 */
const launcher: Art[] = [
  {
    name: 'pipz',
    layers: [
      pad(-60, -100, 120, 200),
      {
        states: {
          0: [{ of: 'Symbol31', x: -2.6, y: -1.6, rx: 55.3, ry: 98.2 }],
          1: [{ name: 'pip33', of: 'Symbol32', x: -2.7, y: 14.5, rx: 55.1, ry: 82 }],
        },
      },
    ],
    scripts: {
      0: (_, self) => {
        self.stop();
        self.mouseChildren = false;
      },
    },
  },
  pose('Symbol31', 0, { ...leaning, x: 60.5, y: 61, rx: 16.6, ry: 76.3 }, { of: '_25a', x: 47.4, y: 116.4, scale: 0.125 }),
  pose('Symbol32', 32.3, { ...leaning, x: 62.4, y: 16.9 }, { name: 'ball', of: 'balla1copy3gedigjeije', x: 56.7, y: 119.4, scale: 1.126 }),
  {
    name: 'balla1copy3gedigjeije', // straight up, away from us, to arrive above the launcher's middle: there it is judged
    layers: [
      { name: 'ballhit', of: 'hitcopy', x: 1, y: -225.3, scale: 0.2, keys: { 0: { on: false }, 15: { on: true } } },
      { of: 'ball', x: 4.1, y: -0.8, keys: { 15: { x: 1, y: -225.3, scale: 0.64, turn: 360 } } },
    ],
    scripts: {
      // The order matters: checkHit starts the sound of a hit in the same pipeball field, so
      // stopping it afterwards would silence that sound at once. The ball is judged before frame 0
      // takes it off the stage, and ballhit is switched on only at this frame.
      15: (game, self) => {
        self.stop();
        game.stopSound(game.pipeball);
        game.checkHit();
        game.scene('pip3').stopAt(0);
        // wound back while it is off the stage, so that the next shot starts in the toy
        game.scene('pip3.pip33.ball').playFrom(0);
      },
    },
  },
];

/**
 * In ballque the frame number is the count of balls gone, from 0 with five left to 5 with none.
 * Each launch moves it on by one, so BALLS and the column must agree.
 */
export const balls: Classes = [
  ...piece('ball', '_25a', -11.9, -11.8, 0.121),
  ...piece('ball1', '_25a', 16, -16.1, 0.165, mirrored),
  ...piece('ballshadowcopy2', '_1a', -118.4, -30.4, 1, { sx: 0.665, sy: 0.733 }),
  ...piece('bsha1', '_1a', -24.1, -12.2, 1, { sx: 0.135, sy: 0.293 }),
  // the flights from the toy are those of Wynna's throw
  ...['ballani1', 'balla1', 'balla1r', 'balla1copy'].flatMap(name => also(`${name}_1`, name)),
  { name: 'ballque', layers: [{ states: Object.fromEntries([5, 4, 3, 2, 1, 0].map((left, gone) => [gone, column.slice(0, left)])) }], scripts: { 0: stops } },
  ...basket,
  ...also('trtrr', 'trtrrcopydfaefg'),
  ...launcher,
];
