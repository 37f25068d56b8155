/** The hopping ball: by itself, with Wynna hopping on it, and with her sitting there in each of her moods. */

import type { Art, Being, Classes } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import type { Layer, Placed, Standing } from '../../../stage/index.ts';
import { curve, figureClip, type Key, type Limbed, type Motion } from '../../motion/act.ts';
import type { Figure } from '../../motion/figure.ts';
import { lookAtOnce } from '../../motion/gaze.ts';
import { during, heard, together } from '../../motion/scripts.ts';
import { hushes } from '../../motion/states.ts';
import { moodSounds } from '../states.ts';
import { front } from './places.ts';
import { figure as standing } from './rig.ts';

/** She is drawn larger here than elsewhere, and mirrored; every scene mirrors her back. */
const size = 1.518;
const zero = [2.5, -352.4] as const;
const grips = { near: { x: -29, y: 128 }, far: { x: 29, y: 128 } };
/** the ball's radius and the height of her seat on it */
const radius = 84;
const seat = 162;

const figure: Figure = {
  ...standing,
  space: [-size, 0, 0, size, ...zero],
  sits: true,
  feet: [0, seat],
  // biome-ignore format: hip, knee, ankle
  nearLeg: { side: -1, joints: [[-40, 142], [-74, 184], [-87, 233]] },
  // biome-ignore format: hip, knee, ankle
  farLeg: { side: 1, joints: [[40, 142], [74, 184], [87, 233]] },
};
/** from her units to those of the clips */
const seated = ({ x = 0, y = 0, scale = 1, sx = scale, sy = scale, turn = 0, kx = turn, ky = turn, ...rest }: Standing): Standing => ({
  ...rest,
  x: zero[0] - size * x,
  y: zero[1] + size * y,
  sx: sx * size,
  sy: sy * size,
  kx: -kx,
  ky: 180 - ky,
});
const held = (of: string, start: number): Pick<Placed, 'of' | 'mode' | 'start'> => ({ of, mode: 'single', start });

/** where a hand that holds the bar turns */
const gripping = { rx: 6.4, ry: -13.3 };
const leg = { x: -68.9, y: 190.1, scale: 0.92, turn: 30 };
const foot = { x: -83.8, y: 229.2, scale: 1.35, kx: -8, ky: 188 };
const other = ({ x, kx = 30, ky = 30, ...place }: { x: number; kx?: number; ky?: number }): Standing => ({
  ...place,
  turn: undefined,
  x: -x,
  kx: -kx,
  ky: 180 - ky,
});

interface Ride {
  name: string;
  frames: number;
  motion: Motion;
  eyes?: string;
  mouth?: number;
  /** the ball's way; without it, the ball lies still */
  path?: readonly Key<Record<string, number>>[];
  /** the handle's way */
  top?: readonly Key<Record<string, number>>[];
  scripts?: Art['scripts'];
}
function ride({ eyes = 'wynnaFrontEyes', mouth = 1, path = [[0]], top = [[0]], ...act }: Ride): Art {
  const fingers = held('wynnaFrontHand', 12);
  const layers: (Limbed | Layer)[] = [
    { part: 'nearHand', ...seated({ ...front.nearHand, ...gripping }), ...fingers },
    { part: 'farHand', ...seated({ ...front.farHand, ...gripping }), ...fingers },
    { path: top, of: 'hoppingBallHandle', x: 6.6, y: -116.6 },
    { part: 'nearFore', ...seated(front.nearFore), ...held('wynnaFrontForearm', 1) },
    { part: 'farFore', ...seated(front.farFore), ...held('wynnaFrontForearm', 1) },
    { part: 'eyes', ...seated(front.eyes), of: eyes },
    { part: 'mouth', ...seated(front.mouth), ...held('wynnaFrontMouth', mouth) },
    { part: 'face', ...seated(front.face), ...held('wynnaFrontHead', 6) },
    { part: 'body', ...seated(front.dress), of: 'wynnaFrontDress' },
    { part: 'body', ...seated(front.torso), of: 'wynnaFrontTorso' },
    { part: 'farArm', ...seated(front.farArm), of: 'wynnaFrontFarArm' },
    { part: 'nearArm', ...seated(front.nearArm), of: 'wynnaFrontArm' },
    { part: 'nearFoot', ...held('wynnaFrontFoot', 4), ...seated(foot) },
    { part: 'nearThigh', of: 'wynnaFrontLeg', ...seated(leg) },
    { part: 'farFoot', ...held('wynnaFrontFoot', 4), ...seated(other(foot)) },
    { part: 'farThigh', of: 'wynnaFrontLeg', ...seated(other(leg)) },
    { path, of: 'hoppingBallBody', x: -1.5, y: 22.1 },
    { of: 'ballShadow', x: 10.4, y: 129.5, keys: path.length > 1 ? under : {} },
  ];
  return figureClip({ figure, layers, ...act });
}
/** the shadow widens as the ball comes down on it */
const under = {
  7: { sx: 1.06, sy: 1, ease: 1 },
  12: { scale: 0.84, ease: -1 },
  17: { scale: 0.76 },
  23: { sx: 1.08, sy: 1, ease: -0.5 },
  30: { scale: 1, ease: 1 },
};

/** Both hands stay on the bar. */
const sitting = (keys: Motion['keys']): Motion => ({ keys, held: { near: [[0, grips.near]], far: [[0, grips.far]] } });

// biome-ignore format: a row for each part
const hop = {
  squash: [[0], [7, { v: -0.16 }], [10, { v: 0.12 }], [17], [22, { v: 0.06 }, 'hit'], [24, { v: -0.2 }], [28, { v: 0.05 }], [31, { v: -0.015 }], [34], [37]],
  height: [[0], [9, {}, 'hit'], [17, { v: 66 }], [22, {}, 'hit'], [37]],
  stretch: [[0], [8, { v: -0.05 }], [12, { v: 0.05 }], [18, { v: 0.01 }], [25, { v: -0.07 }], [29, { v: 0.025 }], [33], [37]],
  lift: [[0], [12], [18, { v: 7 }], [25], [37]],
  head: [[0], [9, { y: 7, turn: -2 }], [13, { y: 4, turn: 1 }], [19, { y: -5, turn: 3 }], [26, { y: 9, turn: -3 }], [30, { y: -3, turn: 1 }], [34]],
  legs: [[0], [8, { v: 10 }], [13, { v: -8 }], [19, { v: 24 }], [25, { v: 6 }], [30, { v: -3 }], [34], [37]],
} satisfies Record<string, readonly Key<Record<string, number>>[]>;

/** The ball leads: she sits on its top; her trunk, head and feet follow a little later. */
function hopping(name: string, scripts?: Art['scripts']): Art {
  const at = (group: keyof typeof hop, frame: number) => curve(hop[group], 'v', frame);
  const every = <Values>(value: (frame: number) => Values) => Array.from({ length: 38 }, (_, frame) => [frame, value(frame)] as const);
  /** how far the top of the ball is off its place at rest */
  const sinks = (frame: number) => -2 * radius * at('squash', frame) - at('height', frame);
  const floor = 22.1 + radius * size;
  const swing = every(frame => ({ arm: at('legs', frame) * 0.7, wrist: at('legs', frame) * 0.4 }));
  return ride({
    name,
    scripts,
    frames: 38,
    mouth: 7,
    motion: sitting({
      all: every(frame => ({ y: sinks(frame) })),
      body: every(frame => ({ stretch: at('stretch', frame), drop: -at('lift', frame) })),
      head: hop.head,
      nearLeg: swing,
      farLeg: swing,
    }),
    top: every(frame => ({ y: size * sinks(frame) })),
    path: every(frame => {
      const tall = at('squash', frame);
      return { tall, wide: 1 / (1 + tall) - 1, y: -floor * tall - size * at('height', frame) };
    }),
  });
}

// Her moods as she sits there, her head to one side: a breath, a trembling one, three gasps and a long sigh.
// biome-ignore format: a row for each part
const breathing = sitting({
  body: [[10, { stretch: 0.018 }]],
  head: [[12, { turn: 2.2, y: -1 }]],
});
// biome-ignore format: a row for each part
const trembling = sitting({
  body: [[9, { stretch: 0.018 }], [14, { stretch: 0.016 }]],
  head: [[4, { y: 1.5 }], [10, { turn: -3.7, y: -3 }], [12, { turn: -3.4, y: -0.8 }], [14, { turn: -3.7, y: -3 }], [16, { turn: -3, y: -0.8 }]],
  mouth: [[10, { tall: 0.08 }]],
  near: [[8, { shrug: 4 }], [15, { shrug: 4 }]],
  far: [[9, { shrug: 4 }], [16, { shrug: 4 }]],
});
// biome-ignore format: a row for each part
const sobbing = sitting({
  body: [[3, { stretch: 0.012 }], [5, { stretch: 0.006 }], [7, { stretch: 0.02 }], [9, { stretch: 0.014 }], [12, { stretch: 0.024 }], [18, { stretch: -0.016 }]],
  head: [[3, { turn: -1, y: -2 }], [5, { turn: -0.8 }], [7, { turn: -1.8, y: -3 }], [9, { turn: -1.6, y: -1 }], [12, { turn: -2.5, y: -4 }], [18, { turn: 1, y: 5 }]],
  mouth: [[12, { tall: -0.13 }], [18, { tall: 1.1, wide: 0.12 }]],
});
const rides: Classes = [
  hopping('wynnaRideHopsWelcome'),
  hopping('wynnaRideHops', {
    0: g => void g.ballCount++,
    ...heard('hoppingballSND', 'HoppingBall_Playden', 23),
    37: (g, self) => {
      self.stop();
      g.stopSound(g.ballpopupSND);
      if (g.ballCount >= 3) {
        g.wynnaAct = true;
        g.ballCount = 0;
        g.done(self);
      }
      self.playFrom(0);
    },
  }),
  ride({ name: 'wynnaRideNormal', frames: 24, motion: breathing }),
  ride({ name: 'wynnaRideTense', frames: 21, motion: trembling, eyes: 'wynnaEyesTense', mouth: 0 }),
  ride({ name: 'wynnaRideSobbing', frames: 24, motion: sobbing, eyes: 'wynnaEyesSobbing', mouth: 0 }),
];

const alone: Placed[] = [
  { of: 'ballShadow', x: 11.9, y: 134.7 },
  { of: 'hoppingBallAtRest', x: 0.3, y: 26.3 },
  { of: 'hoppingBallHandleAtRest', x: 6.9, y: -110.8 },
];
const labels = { blank: 0, playhopping: 1, Expnormalball: 2, Exptenseball: 3, Expsobbingball: 4, playanim: 5 };
const there = { x: 1.5, y: 5.2 };
/** The ball as the rooms hold it: alone, hopped on, sat on, popping up. */
const state = (name: string, blank: Placed[], hops: string, pop: Placed[], scripts: Art['scripts']): Art => ({
  name,
  labels,
  notes: { 3: 'fretting', 4: 'crying' } satisfies Record<number, Being>,
  layers: [
    { name: 'wynnahit', of: 'hit', x: 2.5, y: -315.3, sx: 2.236, sy: 4.302, rx: -0.1, keys: during(1, 5) },
    {
      states: {
        0: blank,
        1: [{ of: hops, ...there }],
        2: [{ of: 'wynnaRideNormal', ...there }],
        3: [{ of: 'wynnaRideTense', ...there }],
        4: [{ of: 'wynnaRideSobbing', ...there }],
        5: pop,
      },
    },
  ],
  scripts,
});
const quiet = hushes(moodSounds);
const scripts = together(
  { 0: stops, 1: quiet(), 2: quiet(), 3: quiet('tensedSND'), 4: quiet('sobbingSND') },
  { 1: lookAtOnce, 2: lookAtOnce, 3: lookAtOnce, 4: lookAtOnce },
);
const pop: Placed = { of: 'hoppingBallDropsIn', ...there };
const states: Art[] = [
  state('wynnaRide', alone, 'wynnaRideHops', [{ of: 'hoppingBallPopsUp', x: 0.3, y: -1.7 }], scripts),
  state('wynnaRideAlone', alone, 'wynnaRideHops', alone, scripts),
  state('wynnaRideTray', [{ of: 'hoppingBallDropsInQuietly', ...there }], 'wynnaRideHops', [pop], { 0: stops }),
  state('wynnaRideWelcome', [pop], 'wynnaRideHopsWelcome', [pop], {}),
];

export const riding: Classes = [...rides, ...states];
