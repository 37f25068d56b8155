/** The pop-up toy at her side: she pulls its bar up with both hands, waits, and pushes it down, and its ball flies away. */
import type { Art, Classes } from '../../library/game.ts';
import { piece } from '../../library/stills.ts';
import { type Key as Frame, oval, type Track } from '../../stage/index.ts';
import type { Key, Motion } from '../motion/act.ts';
import { besideMatt } from './moods.ts';
import { mouth, type Play, play, type Worn } from './rig.ts';

/** how far the bar is off its place, and her hands with it */
const bar: readonly Key<{ y: number }>[] = [
  [0],
  [3, { y: 3 }],
  [11, { y: -27 }],
  [19, { y: -29 }],
  [26, { y: 5 }, 'hit'],
  [27, { y: 4.5 }],
  [30, { y: -3 }],
  [33],
];
/**
 * Adds the bar's offset to a hand's resting place, so that hand and bar stay together at each key.
 * The near hand rests at y 84 and stands at 84 - 27 = 57 on frame 11. Keys without an offset, 0
 * and 33, count as zero and bring the hand back to rest. The hit mark is passed on too, so the
 * hands land in step with the bar.
 */
const hold = (x: number, y: number) => bar.map(([frame, up, hit]) => [frame, { x, y: y + (up?.y ?? 0) }, hit] as const);
// biome-ignore format: a row for each part
const launching: Motion = {
  keys: {
    body: [[3, { stretch: -0.014, lean: -1.5 }], [11, { stretch: 0.03, lean: 0.8 }], [19, { stretch: 0.034, lean: 1.2 }], [26, { stretch: -0.03, lean: -4 }, 'hit'], [27, { stretch: -0.028, lean: -4 }], [31, { stretch: 0.014, lean: -0.3 }], [35, { lean: -1 }]],
    head: [[3, { turn: -3, y: 2 }], [11, { turn: 6 }], [19, { turn: 7.5, y: -1 }], [26, { turn: -5.9, y: 5, x: -3 }], [28, { turn: -7, y: 6, x: -3 }], [32, { turn: 5, y: -2 }], [38, { turn: 3 }]],
    hair: [[24, { turn: 1.5 }], [29, { turn: -1.8 }], [33, { turn: 0.6 }], [36]],
  },
  held: { near: hold(-14, 84), far: hold(-73, 84) },
};

/**
 * The toy's still parts are shared by both throws below, so it stands in the same spot whether or
 * not Matt is beside her.
 */
const base: Track = { of: 'GHTTYTYT', x: -72.9, y: 187.8, scale: 0.732, ky: 180 };
const shadow: Track = { of: '_1a', x: -133, y: 251, scale: 0.335 };
const collar: Track = { of: '_24a', x: -48.2, y: 116.5, scale: 0.175, kx: 18.9, ky: 198.9, rx: 88, ry: 51 };
/**
 * Its path is the same list that moves her hands. A change to the timing or height of the bar
 * therefore belongs in that list, not here.
 */
const handle = { of: 'DDGGD_1', x: -43.4, y: 96.8, scale: 0.732, ky: 180, path: bar };
/**
 * The place is that of the joint, not of the picture. The class ytytyter brings its own shift of
 * -13.9, while the second throw uses the bare picture and must subtract it itself: -57.7 - 13.9 =
 * -71.6.
 */
const loaded = { x: -57.7, y: 163 };
/**
 * The scripts on frame 26 find this track by the name ball. Until they send it to a label it waits
 * on its frame 0, which is all but invisible.
 */
const flying: Track = { name: 'ball', of: 'ballani1_1', x: -86.8, y: 192.6 };
const arms: Worn[] = ['nearFore', 'nearArm', 'body', 'farFore', 'farArm'];

/** On frame 26 the ball goes, and she looks after it. */
const throwing = {
  frames: 43,
  motion: launching,
  poses: { mouth: { 11: mouth.open }, farFore: 4 },
  instead: { nearHand: 'nearHold', farHand: 'farPush' },
  keys: {
    eye1: { 26: { on: true }, 0: { on: false } },
    eye2: { 26: { on: true }, 0: { on: false } },
    eye1down: { 26: { on: false } },
    eye2down: { 26: { on: false } },
  },
} satisfies Partial<Play>;
/**
 * Both pairs of eyes have to be listed: the lowered pair shows up to frame 26, then the other pair
 * takes over.
 */
const head: Worn[] = ['eye1down', 'eye1', 'eye2down', 'eye2', 'hair', 'mouth', 'face'];

/**
 * The two throws share motion and timing but differ in what is loaded. In the first, one ball
 * drops from y 163 to 177 on frame 27 and is gone on 28. In the second, two lie 9 apart, and the
 * upper one vanishes on 26 while the lower stays. In the first, besideMatt is spread after the
 * common part, so its fields win where both set the same one.
 */
const throws: Art[] = [
  play({
    name: 'bodyBaby34launchballcopy',
    ...throwing,
    ...besideMatt,
    layers: [
      flying,
      'farHand',
      'nearHand',
      base,
      shadow,
      collar,
      { of: 'ytytyter', ...loaded, keys: { 26: {}, 27: { y: loaded.y + 14 }, 28: { on: false } } },
      handle,
      ...head,
      ...arms,
    ],
    scripts: {
      // Frame 26 is also the bar's hit and the change of eyes, so these have to move together. The
      // sound is kept on the game because frame 42 needs it to stop it.
      26: (game, self) => {
        game.ballpressSND = game.playSound('BallPress_Playden');
        game.scene('matt1').stopAt('catchball11');
        game.scene('matt1.mattIn1').playFrom(0);
        self.child('ball').stopAt('matt');
      },
      // 42 is the last of the 43 frames; stopping here keeps the throw from starting over.
      42: (game, self) => {
        self.stop();
        game.stopSound(game.ballpressSND);
      },
    },
  }),
  play({
    name: 'bodyBaby34launchball',
    ...throwing,
    layers: [
      flying,
      'farHand',
      'nearHand',
      handle,
      base,
      shadow,
      collar,
      { of: '_25a', x: loaded.x - 13.9, y: loaded.y, scale: 0.122 },
      { of: '_25a', x: loaded.x - 13.9, y: loaded.y - 9, scale: 0.122, keys: { 26: { on: false } } },
      ...head,
      ...arms,
    ],
    scripts: {
      // The count runs from 1: the first launch falls short, the second goes far off, the third
      // flies to Matt. With 0 or anything above 3 the lookup finds nothing, and the ball stays on
      // its waiting frame. The far flight needs 58 frames and so goes on after the throw itself
      // has stopped on 42.
      26: (game, self) => {
        const flight = ['wrong', 'right', 'matt'][game.launchCount - 1];
        if (flight) self.child('ball').stopAt(flight);
      },
      42: (_, self) => self.stop(),
    },
  }),
];

/** spots on the ball's way by frame; "up" spots are passed slowly, the others are hit */
type Way = Readonly<Record<number, Frame>>;
const ball = (keys: Way): Track => ({ of: 'ball_1', keys });
/**
 * The shadow stays hidden until a flight switches it on, so each flight has to do so itself, with
 * a jump to put it straight in place. Its x should match the ball's at shared frames: on 19 of the
 * short flight both are at -81, with the shadow 11 lower. A flight that gave its own key 0 would
 * replace the hiding one.
 */
const onGround = (keys: Way): Track => ({ of: 'bsha1_1', y: 0, keys: { 0: { on: false }, ...keys } });
/**
 * The last clip is the switch: its labels pick frames 1 to 3, each holding one flight, and its
 * script stops it on 0 so that it does not run into them unasked.
 */
const flights: Art[] = [
  {
    name: 'balla1_1', // falls short and rolls back
    frames: 30,
    layers: [
      ball({
        6: { x: -194, y: -52, turn: -110, ease: 1 },
        9: { x: -262, y: -13, turn: -150, ease: -1 },
        14: { x: -166, y: 159, turn: -220, ease: -1 },
        16: { x: -126, y: 140, turn: -260, ease: 1 },
        19: { x: -81, y: 189, turn: -300, ease: -1 },
        29: { x: -14.4, y: 216.2, turn: -360, ease: 1 },
      }),
      onGround({
        12: { on: true, x: -166, y: 178, alpha: 0.4, jump: true },
        14: { alpha: 1 },
        17: { x: -110, y: 194, alpha: 0 },
        19: { x: -81, y: 200, alpha: 1 },
        21: { alpha: 0 },
        22: { on: false },
      }),
    ],
  },
  {
    name: 'balla1r_1', // far off, comes hopping back, and Matt claps
    frames: 58,
    layers: [
      ball({
        7: { x: -205, y: -84, turn: -120, ease: 1 },
        14: { x: -338, y: 178, turn: -240, ease: -1 },
        17: { x: -262, y: 120, turn: -180, ease: 1 },
        21: { x: -187, y: 187, turn: -120, ease: -1 },
        24: { x: -130, y: 150, turn: -60, ease: 1 },
        28: { x: -75, y: 180, turn: 0, ease: -1 },
        33: { x: -42, y: 164, turn: 60, ease: 1 },
        38: { x: -12, y: 178, turn: 120, ease: -1 },
        50: { x: -23, y: 175, turn: 90 },
        57: { x: -17, y: 176.1, turn: 100, ease: 1 },
      }),
      onGround({
        13: { on: true, x: -338, y: 192, jump: true },
        17: { x: -262, alpha: 0.4 },
        21: { x: -187, y: 199, alpha: 1 },
        24: { x: -130, alpha: 0.5 },
        28: { x: -75, y: 192, alpha: 1 },
        38: { x: -12, y: 190 },
        57: { x: -17, y: 188 },
      }),
      { of: '_26a', x: -434.2, y: -18.1, scale: 0.438 },
    ],
    scripts: {
      // The praise waits for the last frame, when the ball has come to rest, and so belongs to
      // this flight alone.
      57: (game, self) => {
        self.stop();
        game.yesSND = game.playSound('YesSound_Playden');
        game.scene('matt2').stopAt('clap');
        game.scene('pip1').visible = true;
      },
    },
  },
  {
    name: 'balla1copy_1', // to Matt
    frames: 12,
    layers: [{ of: 'ball_1', x: 2.3, y: -1.9, keys: { 10: { x: -358, y: -189, scale: 1.3, turn: -360 }, 11: { on: false } } }],
    scripts: { 11: (_, self) => self.stop() },
  },
  {
    name: 'ballani1_1',
    labels: { wrong: 1, right: 2, matt: 3 },
    layers: [
      {
        states: {
          0: [{ draw: oval(0, 0, 12), fill: 'rgba(213, 228, 236, 0.008)' }],
          1: [{ of: 'balla1_1' }],
          2: [{ of: 'balla1r_1' }],
          3: [{ of: 'balla1copy_1' }],
        },
      },
    ],
    scripts: { 0: (_, self) => self.stop() },
  },
];

/**
 * These names are what the tracks above refer to, so renaming a piece means changing its tracks as
 * well. The throws are not among them and have to be taken in separately.
 */
export const toy: Classes = [
  ...piece('GHTTYTYT', '_23a', -70.4, -108.7, 0.497),
  ...piece('DDGGD_1', '_22a', -63.8, -18.1, 0.459),
  ...piece('ytytyter', '_25a', -13.9, 0, 0.121),
  ...piece('bsha1_1', '_1a', -24.1, -12.2, 1, { sx: 0.135, sy: 0.293 }),
  ...flights,
];
export { throws };
