/** The garden's swing, empty or with Matt: ropes, seat and child are one pendulum. */
import type { Art, Being, Classes, FrameScript } from '../../library/game.ts';
import { stops } from '../../library/scenery.ts';
import { type Matrix, type Placed, placeMatrix, type Standing, times } from '../../stage/index.ts';
import { curve, type Key } from '../motion/act.ts';
import { heard } from '../motion/scripts.ts';
import { hushes } from '../motion/states.ts';
import { about, shift } from '../motion/turns.ts';
import { cut } from './parts.ts';
import { swing as places } from './places.ts';
import { moodSounds } from './states.ts';

const quiet = hushes(moodSounds);

const { ropes } = places;
const bar = { x: 46.8, y: 44.3 };

// ---------- how it stands still
const post = (x: number, y: number, more: Standing = {}): Placed => ({ of: 'swingPost', x, y, sx: 0.681, sy: 0.772, ...more });
const leftPost = post(-128.2, 8.4);
// far enough from the seat for it to swing clear of both its legs
const rightPost = post(142, 4.6, { ky: 180 });
const brace = cut('_swingBrace');
const farBrace: Placed = { ...brace, x: 30 - places.pictures._swingBrace.x, ky: 180 };
const [ground, beam] = [cut('_swingShadow'), cut('_swingBeam')];

const nearRope: Placed = { of: 'swingRope', x: ropes.left, y: ropes.top };
const farRope: Placed = { of: 'swingFarRope', x: ropes.right, y: ropes.top };
const seat: Placed = { of: 'swingSeat', ...bar };
const plank: Placed = { of: 'swingBar', ...bar };
const sitting = (of: string, more: Partial<Placed> = {}): Placed => ({ of, x: 43, y: 20.2, scale: 0.284, turn: 87.3, ...more });

// ---------- how it swings
type Sway = { x: number; y: number; size: number };
const away: Sway = { x: -28.3, y: -17, size: -0.05 };
const near: Sway = { x: 22.8, y: 0.7, size: 0 };
/** Where the bar is off its rest. The keys run on beyond both ends, so that it is fastest below, also where the loop begins anew. */
const path: readonly Key<Sway>[] = [[-10, away], [0], [9, near], [19], [29, away], [39], [48, near]];
const frames = 39;

/** the seat with somebody in it, from the front to the back */
const hung = (child: Placed): Placed[] => [plank, nearRope, child, seat, farRope];
/** how it swings, or a part of that */
function pendulum(child: Placed, part = 1): Float32Array {
  const things = hung(child);
  const table = new Float32Array(6 * frames * things.length);
  for (let frame = 0; frame < frames; frame++) {
    const [x, y, size] = ['x', 'y', 'size'].map(field => part * curve(path, field, frame));
    const turn = (Math.atan2(-x, bar.y + y - ropes.top) * 180) / Math.PI;
    const seated = times(shift(x, y), about([bar.x, bar.y], { turn, scaleX: 1 + size, scaleY: 1 + size }));
    /** a rope reaches from its hook to its end of the seat */
    const rope = (from: number): Matrix => {
      const [a, b, c, d, e, f] = seated;
      const [u, v] = [a * from + c * ropes.end + e - from, b * from + d * ropes.end + f - ropes.top];
      return about([from, ropes.top], { turn: (Math.atan2(-u, v) * 180) / Math.PI, scaleY: Math.hypot(u, v) / (ropes.end - ropes.top) });
    };
    things.forEach((thing, row) => {
      const { x = 0, y = 0, scale = 1, turn = 0 } = thing;
      const rest = placeMatrix({ x, y, scaleX: scale, scaleY: scale, skewX: turn, skewY: turn, regX: 0, regY: 0 });
      const moved = thing === nearRope ? rope(ropes.left) : thing === farRope ? rope(ropes.right) : seated;
      table.set(times(moved, rest), 6 * (frame * things.length + row));
    });
  }
  return table;
}
const swings = (name: string, child: Placed, part?: number): Art => ({
  name,
  frames,
  rows: hung(child).length,
  layers: hung(child).map((thing, row) => ({ ...thing, row })),
  moves: () => pendulum(child, part),
});

/** How he sits when the swing has nearly come to rest. It sways on under all of them, so that no change of mood jerks it. */
const moods = ['mattClapsAtWynna', 'mattNormal', 'mattTense', 'mattSobbing', 'mattLooksAtWynna'];
/** the first of them in the clip that the garden holds */
const AT_REST = 2;
const swaying: Placed = { name: 'swaying', of: 'mattSways' };
const sits =
  (keeps?: Parameters<typeof quiet>[0]): FrameScript =>
  (g, self) => {
    quiet(keeps)(g, self);
    const matt = self.child('swaying').child('matt');
    matt.stopAt(self.currentFrame - AT_REST);
  };

const area: Placed = { name: 'mhit', of: 'hit', x: 44, y: 18, sx: 0.68, sy: 1.08 };

export const swing: Classes = [
  { name: 'swingRope', layers: [cut('_swingRopeUpper'), cut('_swingRopeLower')] },
  { name: 'swingFarRope', layers: [cut('_swingRopeUpper'), cut('_swingFarRopeLower')] },
  { name: 'swingSeat', layers: [cut('_swingSeat'), cut('_swingBack')] },

  {
    name: 'mattOnSwing',
    frames: 11,
    labels: { laugh: 3 },
    layers: [{ states: { 3: [{ of: 'mattLaugh' }, { name: 'mhit', of: 'hit', sx: 3.565, sy: 1.849 }], 4: [] } }],
    scripts: { 3: stops },
  },
  { ...swings('mattSwings', sitting('mattOnSwing', { mode: 'single', start: 3 })), scripts: heard('swingSND', 'SwingSound_Playden', 9, 38) },
  { name: 'mattSits', layers: [{ states: Object.fromEntries(moods.map((of, mood) => [mood, [{ of }]])) }], scripts: { 0: stops } },
  swings('mattSways', sitting('mattSits', { name: 'matt' }), 0.2),
  {
    name: 'mattSwing',
    labels: { blank: 0, swing: 1, clap: 2, normalmatt: 3, tensematt: 4, sobbingmatt: 5, lookwynna: 6 },
    notes: { 4: 'fretting', 5: 'crying' } satisfies Record<number, Being>,
    layers: [
      { ...area, keys: { 0: { on: false }, 1: { on: true } } },
      {
        states: {
          0: [ground, beam, farBrace, rightPost, farRope, { of: 'swingSeat', ...bar }, nearRope, plank, brace, leftPost],
          1: [beam, ground, farBrace, rightPost, { of: 'mattSwings' }, brace, leftPost],
          [AT_REST]: [ground, beam, farBrace, rightPost, brace, leftPost, swaying],
        },
      },
    ],
    scripts: {
      0: (g, self) => {
        self.stop();
        g.stopSound(g.swingSND);
      },
      1: quiet(),
      2: sits(),
      3: sits(),
      4: sits('matttenseSND'),
      5: sits('mattsobSND'),
      6: sits(),
    },
  },
];
