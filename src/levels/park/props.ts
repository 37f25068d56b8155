/** The park's small things: the pop-up toy, what is carried, door, palm, grass. */
import type { Act, Art, Classes } from '../../library/game.ts';
import { piece } from '../../library/stills.ts';
import { type Placed, rect } from '../../stage/index.ts';

export const mirrored = { ky: 180 } as const;
/** drawn too faintly to be seen, and pressed all the same */
export const pad = (x: number, y: number, width: number, height: number) => ({ draw: rect(x, y, width, height), fill: 'rgba(213, 228, 236, 0.008)' });
export const stops: Act = (_, self) => self.stop();
/** the clip takes presses as one piece */
export const whole: Act = (_, self) => {
  self.mouseEnabled = true;
  self.mouseChildren = false;
};

/**
 * The pieces of the pop-up toy where its drawing has them, for a body at x, y of the given size.
 * The ring round its neck is a picture that lies at a slant, and its ball shows through the glass.
 */
function popToy(x: number, y: number, size: number, flip = false) {
  const side = flip ? -size : size;
  const facing = flip ? mirrored : {};
  const at = (u: number, v: number) => ({ x: x + u * side, y: y + v * size });
  const ring = flip ? { kx: 18.9, ky: 198.9 } : { turn: -18.9 };
  /** a ball of the toy, which another class or picture may stand for */
  const ball = (u = -18, v = -17.6): Placed => ({ of: '_25a', ...at(u, v), scale: size * 0.166, rx: 98.5, ry: 98.5, ...facing });
  return {
    body: { of: 'GHTTYTYT', x, y, scale: size, ...facing },
    bar: { of: 'DDGGD_1', ...at(-40.3, -124.3), scale: size, ...facing },
    neck: { of: '_24a', ...at(-33.7, -97.4), scale: size * 0.239, rx: 88, ry: 51, ...ring },
    shadow: { of: '_1a', ...at(0, 103), scale: size * 0.46, rx: 179, ry: 41.5 },
    ball,
  } satisfies Record<string, Placed | ((u: number, v: number) => Placed)>;
}

const waiting = popToy(16.6, 17.1, 1);
const atHerFeet = popToy(-75.8, 132.6, 0.732, true);
const besideHer = popToy(27.2, 55, 0.386, true);

const carried: Placed = { of: 'DDGGDcopy_1', scale: 0.487, turn: 9.8, rx: 16.6, ry: 76.3 };
const toy: Classes = [
  ...piece('GHTTYTYT_1', '_23a', -70.4, -108.7, 0.497),
  ...piece('DDGGD', '_22a', -63.8, -18.1, 0.459),
  ...piece('GHTTYTYTcopy_1 GHTTYTYTcopy', '_126a', -164.6, -127.2, 0.569),
  ...piece('DDGGDcopy DDGGDcopy_1', '_128a', -56.8, -20.5, 0.499),
  {
    name: 'Picnpoptoy',
    layers: [pad(-87.5, -125.3, 188.4, 270.9), waiting.body, waiting.neck, waiting.bar, waiting.shadow, { ...waiting.ball(), ...mirrored }],
    scripts: {
      0: (g, self) => {
        self.stop();
        whole(g, self);
      },
      1: (_, self) => {
        self.stop();
        self.mouseEnabled = false;
        self.mouseChildren = true;
      },
    },
  },
  {
    name: 'Mc_Babystanding34_01copy',
    layers: [
      { name: 'ball', of: 'ballani1_1', x: -88.9, y: 137.6 },
      // here the bar lies in front, so its rod ends at the neck
      { ...atHerFeet.bar, mask: { 0: rect(-120, 0, 140, atHerFeet.neck.y + 1) } },
      atHerFeet.body,
      atHerFeet.shadow,
      atHerFeet.neck,
      atHerFeet.ball(),
      atHerFeet.ball(8, -23),
    ],
    scripts: { 0: whole },
  },
  {
    name: 'Symbol9',
    layers: [
      { name: 'ball', of: 'ballani1_1', x: 20.3, y: 57.5, scale: 0.527 },
      besideHer.body,
      besideHer.shadow,
      besideHer.neck,
      { of: 'ytytyter', x: 35.1, y: 41.9, scale: 0.527 },
      besideHer.bar,
    ],
    scripts: { 0: whole },
  },
  {
    // the toy of the ball game, as it waits beside Wynna
    name: 'pip',
    layers: [
      // the hand taps beside the toy: there, too, it takes the press
      pad(22, -10, 36, 38),
      { of: 'ballani1', x: 17.2, y: 11.4, scale: 0.665, ...mirrored },
      { of: 'GHTTYTYT_1', x: 8, y: 8.2, scale: 0.487 },
      { of: '_24a', x: -19.9, y: -41.5, scale: 0.115, turn: -18.9 },
      { of: '_1a', x: -33.1, y: 42.9, scale: 0.212 },
      { of: '_25a', x: 7.2, y: -8.4, scale: 0.081, ...mirrored },
      { of: 'DDGGD', x: -11.6, y: -52.3, scale: 0.487 },
    ],
    scripts: { 0: whole },
  },
  {
    name: 'Symbol35',
    layers: [
      { of: '_127a', x: 27.2, y: 53.2, scale: 0.119 },
      { of: 'GHTTYTYTcopy', x: 81.6, y: 88.7, scale: 0.487 },
      { of: '_130a', x: 95.4, y: 124.2, scale: 0.2, ...mirrored },
      { ...carried, x: 41.4, y: 52.5 },
      { of: '_129a', x: 27.2, y: 52.6, scale: 0.133 },
    ],
  },
  {
    name: 'pipcopy2',
    layers: [
      {
        states: {
          0: [
            { of: '_25a', x: 16.4, y: -8.4, scale: 0.081, ...mirrored },
            { of: '_130a', x: 29, y: 43.7, scale: 0.2, ...mirrored },
            { of: '_129a', x: -46.4, y: -55.6, scale: 0.133 },
            { ...carried, x: -32.3, y: -55.7 },
            { of: 'GHTTYTYTcopy', x: 8, y: 8.2, scale: 0.487 },
            { of: '_127a', x: -46.4, y: -55, scale: 0.119 },
          ],
          1: [{ of: 'Symbol35', x: -73.6, y: -108.2 }],
        },
      },
    ],
    scripts: { 0: stops },
  },
];

const swungOpen: Placed = { of: 'hdoor', x: 5.3, y: -11.2, sx: 0.81, ky: -144.2, rx: -16.6, ry: -5.7 };
const garden: Classes = [
  ...piece('palmtree11', 'Bitmap1_1', -37.8, -43.3, 0.288),
  ...piece('grassnnncczxv', 'Bitmap2111111', -54.5, -13.1, 0.5),
  ...piece('hdoor', '_112a', -19.6, -86.4, 0.384),
  { name: 'hdoor2', layers: [{ states: { 0: [{ of: 'hdoor', x: 20.3, y: 0.9, rx: 20.3, ry: 0.9 }], 1: [swungOpen] } }], scripts: { 0: stops } },
];

const held: Art[] = [
  { name: 'pipnadop', labels: { drag_pip: 0 }, layers: [{ of: 'Bitmap7_1', x: -58.5, y: -84.5, scale: 0.257 }], bounds: [-58.5, -84.5, 118.3, 169] },
  {
    name: 'ghghg',
    layers: [
      { of: 'bro_side_baby_eye_blink', x: 9.3, y: -26.7, scale: 0.424, turn: 87.7 },
      { of: 'dfsdf', x: -39, y: -83, sx: 0.269, sy: 0.267 },
    ],
  },
];

export const props: Classes = [...toy, ...garden, ...held];
