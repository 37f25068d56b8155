/** The pop-up toy at her side: she pulls its bar up with both hands, waits, and pushes it down, and its ball flies away. */

import type { Art } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import type { Track } from '../../../stage/index.ts';
import type { Motion } from '../../motion/act.ts';
import { along, type Ride } from '../../motion/held.ts';
import { besideMatt } from './moods.ts';
import { act, mouth, type TurnedAct, type Worn } from './rig.ts';

/** how far the bar is off its place, and her hands with it */
const bar: Ride = [[0], [3, { y: 3 }], [11, { y: -27 }], [19, { y: -29 }], [26, { y: 5 }, 'hit'], [27, { y: 4.5 }], [30, { y: -3 }], [33]];
// biome-ignore format: a row for each part
const launching: Motion = {
  keys: {
    body: [[3, { stretch: -0.014, lean: -1.5 }], [11, { stretch: 0.03, lean: 0.8 }], [19, { stretch: 0.034, lean: 1.2 }], [26, { stretch: -0.03, lean: -4 }, 'hit'], [27, { stretch: -0.028, lean: -4 }], [31, { stretch: 0.014, lean: -0.3 }], [35, { lean: -1 }]],
    head: [[3, { turn: -3, y: 2 }], [11, { turn: 6 }], [19, { turn: 7.5, y: -1 }], [26, { turn: -5.9, y: 5, x: -3 }], [28, { turn: -7, y: 6, x: -3 }], [32, { turn: 5, y: -2 }], [38, { turn: 3 }]],
    hair: [[24, { turn: 1.5 }], [29, { turn: -1.8 }], [33, { turn: 0.6 }], [36]],
  },
  held: { near: along(bar, -14, 84), far: along(bar, -73, 84) },
};

/**
 * A ky of 180 turns the picture over from left to right, here and on the handle.
 */
const base: Track = { of: 'popToyBody', x: -72.9, y: 187.8, scale: 0.732, ky: 180 };
const shadow: Track = { of: '_shadow', x: -133, y: 251, scale: 0.335 };
const collar: Track = { of: '_popToyRim', x: -48.2, y: 116.5, scale: 0.175, kx: 18.9, ky: 198.9, rx: 88, ry: 51 };
/**
 * Follows the same bar track that launching gives to both hands through along, so bar and hands
 * rise and fall together: 29 up on frame 19, 5 below its place on frame 26. A change to bar moves
 * all three.
 */
const handle = { of: 'popToyHandle', x: -43.4, y: 96.8, scale: 0.732, ky: 180, path: bar };
/**
 * Where the ball rests in the toy, shared by both stacks. Beside Matt it sinks to 163 + 14 = 177
 * on frame 27 and is gone on 28; in the other act the balls lie at x -57.7 - 13.9 = -71.6.
 */
const loaded = { x: -57.7, y: 163 };
/**
 * The scripts on frame 26 find this layer by its name, 'ball', and choose its flight by a label.
 */
const flying: Track = { name: 'ball', of: 'flyingBall', x: -86.8, y: 192.6 };
const arms: Worn[] = ['nearFore', 'nearArm', 'body', 'farFore', 'farArm'];

/** On frame 26 the ball goes, and she looks after it. */
const throwing = {
  frames: 43,
  motion: launching,
  pose: { mouth: { 11: mouth.open }, farFore: 4 },
  instead: { nearHand: 'nearHold', farHand: 'farPush' },
  keys: {
    farEye: { 26: { on: true }, 0: { on: false } },
    nearEye: { 26: { on: true }, 0: { on: false } },
    farEyeDown: { 26: { on: false } },
    nearEyeDown: { 26: { on: false } },
  },
} satisfies Partial<TurnedAct>;
/**
 * Both pairs of eyes are in the stack. The keys in throwing change them over on frame 26, from the
 * lowered pair to the other.
 */
const head: Worn[] = ['farEyeDown', 'farEye', 'nearEyeDown', 'nearEye', 'hair', 'mouth', 'face'];

export const throws: Art[] = [
  act({
    name: 'wynnaTurnedLaunchesBesideMatt',
    ...throwing,
    ...besideMatt,
    stack: [
      flying,
      'farHand',
      'nearHand',
      base,
      shadow,
      collar,
      { of: 'ballInPopToy', ...loaded, keys: { 26: {}, 27: { y: loaded.y + 14 }, 28: { on: false } } },
      handle,
      ...head,
      ...arms,
    ],
    scripts: {
      26: (g, self) => {
        g.ballpressSND = g.playSound('BallPress_Playden');
        // Reports on the frame of the hit, 16 frames before the act ends, so whatever waits for it
        // needn't wait for her to straighten up.
        g.done(self);
        self.child('ball').stopAt('matt');
      },
      // The last of the 43 frames, counted from 0. It holds her there and ends the sound that
      // frame 26 began.
      42: (g, self) => {
        self.stop();
        g.stopSound(g.ballpressSND);
      },
    },
  }),
  act({
    name: 'wynnaTurnedLaunches',
    ...throwing,
    stack: [
      flying,
      'farHand',
      'nearHand',
      handle,
      base,
      shadow,
      collar,
      { of: '_ball', x: loaded.x - 13.9, y: loaded.y, scale: 0.122 },
      { of: '_ball', x: loaded.x - 13.9, y: loaded.y - 9, scale: 0.122, keys: { 26: { on: false } } },
      ...head,
      ...arms,
    ],
    scripts: {
      26: (g, self) => {
        // launchCount counts from 1: the first throw flies 'wrong', the second 'right', the third
        // to 'matt'. With any other count there is no flight, and the ball is left as it is.
        const flight = ['wrong', 'right', 'matt'][g.launchCount - 1];
        if (flight) self.child('ball').stopAt(flight);
      },
      42: stops,
    },
  }),
];
