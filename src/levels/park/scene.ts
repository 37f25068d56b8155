/*
 * Lays out the park as plain data: a display list of two frames in which an entry gives a drawing,
 * its place and its size. Layers with a `states` table list their content by frame number, and
 * entries without one stand outside that choice. Within a list the order is the order of painting,
 * so a later entry covers an earlier one. The `name` strings are what the story uses to reach a
 * clip, so renaming one here means renaming it there too. Placements used on both frames are
 * constants, which keeps the garden from shifting when the close-up opens.
 */
import type { Art } from '../../library/game.ts';
import { linkBar } from '../../library/screens/link-bar.ts';
import { type Placed, rect, type Thing } from '../../stage/index.ts';
import { stops } from './props.ts';

/**
 * Half a turn of skew on one axis reverses that axis alone, so a drawing is mirrored while its
 * scale stays positive. Where it is spread last, it would overwrite a `ky` given before it.
 */
const mirrored = { ky: 180 } as const;

/** what the player carries waits right of the stage */
const carried: Placed[] = [
  { name: 'Dmatt', of: 'ghghg', x: 1080.5, y: 93.6, scale: 0.951 },
  { name: 'Dobject', of: 'pipnadop', x: 953.7, y: 40.5, scale: 0.951, rx: 0.1, ry: 0.1 },
  { name: 'Dpip2', of: 'pipcopy2', x: 859.8, y: 398.3, scale: 1.102, ...mirrored },
  { name: 'Dbaby', of: 'bodyBaby34normalcopy3', x: 1108.2, y: 342.7, scale: 0.47 },
  { name: 'Dmom', of: 'GOcopy4', x: 973.8, y: 304.5, scale: 0.497 },
];
/**
 * These are waiting places: the story moves `mhint` to 200, 255 at the start and `hint` to 540,
 * 265 later. On frame 1 the layer is emptied by an explicit empty list.
 */
const bubbles: Placed[] = [
  { name: 'hint', of: 'hintwynnaste01', x: 1009.6, y: -56.4, scale: 0.761, rx: -3.6, ry: 2.7 },
  { name: 'mhint', of: 'hintmattste01', x: 922.1, y: -54.3, scale: 0.761, rx: -3.8, ry: 2.7, ...mirrored },
  { name: 'momhint', of: 'hintmomste01', x: 1018.7, y: -157, scale: 0.761, kx: 180, rx: -3.6, ry: 2.9 },
];
/**
 * Size is given as a stretch of one shared drawing. Leaving out `sy` stretches both ways alike,
 * and a caller who wants another drawing must pass `sy` first, as `ballhit` does.
 */
const area = (name: string, x: number, y: number, sx: number, sy = sx, of = 'hit'): Placed => ({ name, of, x, y, sx, sy });

/** The garden's children and the close-up's, from the back to the front. */
const closeUp: Placed = { name: 'zoomScreen', of: 'popup', x: 396.9, y: 280.7, scale: 1.141 };
/**
 * The half-transparent black sheet must stay first, or it would darken the players too. At scale
 * 1.141 its left edge lies at 395.6 - 400 × 1.141, about -61, so it reaches past the stage's edge.
 */
const game: Thing[] = [
  { draw: rect(-400, -280, 820, 560), fill: '#000000', alpha: 0.502, x: 395.6, y: 262, scale: 1.141 },
  { of: 'Bitmap37', x: 33.8, y: -6.4, scale: 1.141 },
  { of: 'rtrtr', x: 352.3, y: 163.5, scale: 1.03 },
  { name: 'basket', of: 'basket', x: 428.7, y: 190.6, scale: 1.03 },
  { name: 'wynna2', of: 'Mc_Babystanding34_Rcopy4', x: 151, y: 315.5, scale: 0.648, ...mirrored },
  { name: 'pip2', of: 'pip', x: 192, y: 393.5, scale: 0.974 },
  { name: 'ballList', of: 'ballque', x: 698.8, y: 366.7, scale: 1.03 },
  { name: 'pip3', of: 'pipz', x: 425.5, y: 345.4, scale: 1.03 },
];

/**
 * `pip1` in an earlier layer has the same x, y, scale and mirroring, so whoever moves her must
 * move it along.
 */
const wynna1: Placed = { name: 'wynna1', of: 'Mc_Babystanding34_01', x: 370.5, y: 316.2, scale: 0.527, ...mirrored };
/**
 * The clip answers to `wynna2_1`; the plain name `wynna2` belongs to a child of the close-up.
 */
const wynna2: Placed = { name: 'wynna2_1', of: 'Mc_Babystanding34_Rcopy2', x: 484.7, y: 323.9, scale: 0.527 };
/**
 * It keeps its name on both frames, since the story's pick is keyed by `drag_pip`.
 */
const toyBox: Placed = { name: 'drag_pip', of: 'Picnpoptoy', x: 678.1, y: 255.4, scale: 0.359, ...mirrored };
/**
 * Painted before the children on both frames. The door's `ky` of -166.8 is 13.2 degrees short of a
 * full mirroring, which gives it a slant.
 */
const byTheGate: Placed[] = [
  { name: 'door', of: 'hdoor2', x: 169.6, y: 248.6, sx: 1.68, sy: 1.92, kx: 0, ky: -166.8 },
  { of: '_114a', x: 99.5, y: 18.4, scale: 0.419 },
  { of: 'palmtree11', x: 68.2, y: 312.5, scale: 2.142 },
];
/**
 * Painted after the children and the toy, so mom covers them where they overlap.
 */
const inFront: Placed[] = [
  { name: 'mom', of: 'mc_mom_step01copy3', x: 382.4, y: 165.7, scale: 0.669, rx: 6, ry: -24.9 },
  { of: '_115a', x: 543.3, y: 315.1, scale: 0.579 },
];
/** behind the close-up the same two stand in for her, since only what is on the garden's frame starts anew with it */
const [standIn1, standIn2]: Placed[] = [
  { ...wynna1, name: 'wynna4', of: 'Mc_Babystanding34_01copy2greher' },
  { ...wynna2, name: 'wynna3', of: 'Mc_Babystanding34_Rcopy3sgrwe' },
];

/**
 * Six tufts differ in place alone. Their x and y come from two lists paired by index, so 398.8
 * gets 278.2; an x added without its y would be placed at undefined.
 */
const tuft = (x: number, y: number): Placed => ({ of: 'grassnnncczxv', x, y, scale: 0.502, turn: -18.5 });
const grass: Placed[] = [
  { of: 'grassnnncczxv', x: 374.7, y: 259.1, sx: 0.438, sy: 0.511, kx: 23.1, ky: 27.4, rx: 0.3, tint: { multiply: [0, 0, 0], add: [14, 116, 88] } },
  { of: 'grassnnncczxv', x: 372, y: 259.1, sx: 0.438, sy: 0.511, kx: 25.4, ky: 29.6, rx: 0.3 },
  ...[398.8, 442.5, 484.9, 528.5, 576.1, 622.6].map((x, i) => tuft(x, [278.2, 277.8, 277.4, 276.5, 276.4, 276.5][i])),
];

/** The park: frame 0 is the garden, frame 1 the ball game seen from near. */
export const scene: Art = {
  name: 'Level1',
  frames: 2,
  layers: [
    { states: { 0: carried } },
    { name: 'bighand', of: 'bighandprog', x: 1230.7, y: -43.8 },
    { name: 'hand', of: 'Step1hand', x: 1138.6, y: -54 },
    { states: { 0: linkBar } },
    { states: { 0: bubbles, 1: [] } },
    { states: { 0: [area('hitZoom1', 305.2, 371.9, 2.153, 1.857), area('hitZoom2', 541, 371.9, 1.93, 1.857)] } },
    {
      states: {
        0: [
          area('droppip', 397.4, 392, 1.307, 1.044),
          area('dropmatt2', 540.8, 203.2, 0.95, 0.747),
          area('dropmatt1', 194.7, 329, 1.118, 1.191),
          area('dropwynna2', 482.9, 376.4, 1.118, 1.191),
        ],
      },
    },
    // marks of launcher and basket: only their x counts
    { ...area('ballhit', 428.6, 162.2, 0.479, 0.505, 'hitcopy4'), through: true },
    { ...area('hitbasket', 425.5, 158.5, 0.444, 0.281, 'hitcopy4'), through: true },
    { states: { 0: [closeUp], 1: game } },
    { of: '_113a', x: -71.8, y: 388.3, scale: 1.159 },
    {
      states: {
        0: [
          { name: 'pip2_1', of: 'Symbol9', x: 451.3, y: 387.4, rx: 33.9, ry: 48.6 },
          { name: 'pip1', of: 'Mc_Babystanding34_01copy', x: 370.5, y: 316.2, scale: 0.527, ...mirrored },
        ],
      },
    },
    {
      states: {
        0: [
          { of: '_110a', x: 86.6, y: 398.9, scale: 0.485 },
          { of: '_111a', x: 100.9, y: 208.2, scale: 0.58 },
          { name: 'matt1', of: 'bro_side_babycopy2fdefwre', x: 200.3, y: 326, scale: 0.415, turn: 70.6, rx: 37.9, ry: -10.1 },
          { of: '_109a', x: 135.5, y: 324.7, scale: 0.232, through: true },
          { of: '_108a', x: 114.1, y: 227.9, scale: 0.352, through: true },
        ],
      },
    },
    { states: { 0: [...byTheGate, wynna1, toyBox, wynna2, ...inFront], 1: [...byTheGate, standIn1, toyBox, standIn2, ...inFront] } },
    { states: { 0: [{ name: 'matt2', of: 'swingani', x: 503.3, y: 175.4, scale: 0.951 }, ...grass], 1: [] } },
    { of: '_01jpgcopy3' },
  ],
  scripts: { 0: stops, 1: stops },
};
