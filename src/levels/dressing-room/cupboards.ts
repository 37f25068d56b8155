/** The wardrobe with the board of dresses that grows out of it, and the small cupboard. */
import type { Art, Classes } from '../../library/game.ts';
import { shadow, stops, taken } from '../../library/scenery.ts';
import { piece, placed } from '../../library/stills.ts';
import type { Placed, Thing, Track } from '../../stage/index.ts';
import { doors } from './doors.ts';

/** each hangs squeezed between its neighbours */
const hanging = (of: string, x: number): Placed => ({ of, x, y: -84, sx: 0.36, sy: 1, mode: 'single' });
const [rail, things]: Thing[] = [placed(['_wardrobeRod', -30, -125, 0.98]), placed(['_wardrobeThings', -27, 34, 0.28])];
/**
 * Without the pink dress, which is the one that leaves. These three stay in the wardrobe to the
 * end.
 */
const inWardrobe = [hanging('redDress', 35), hanging('yellowDress', 11), hanging('blueDress', -12)];
const body = placed(['_wardrobeBody', -80.4, -147, 0.69]);
/**
 * A state lists its things from the back to the front, so the pink dress hangs behind the others.
 */
const full = [hanging('pinkDress', 59), ...inWardrobe, rail, things];
/**
 * What the doors open on and close on must be the same as states 1 and 2 of the wardrobe, or
 * things would jump when one picture follows the other. A grip has the hinge of the door it sits
 * on: 75 on the right, -30 on the left.
 */
const wardrobeDoors = doors({
  name: 'wardrobe',
  inside: full,
  left: [...inWardrobe, rail, things],
  frame: [-28, -125, 101, 264],
  shut: [
    { of: '_wardrobeGripRight', x: 24, y: -5, sx: 0.13, sy: 0.13, hinge: 75 },
    { of: '_wardrobeGripLeft', x: 11, y: -3, sx: 0.13, sy: 0.13, hinge: -30, stays: true },
    { of: '_wardrobeDoorLeft', x: -30.2, y: -129, sx: 0.6, sy: 0.6, hinge: -30, stays: true },
    { of: '_wardrobeDoorRight', x: 18, y: -130, sx: 0.59, sy: 0.59, hinge: 75 },
  ],
  open: [
    { of: '_wardrobeAjarRight', x: 70, y: -135, sx: 0.63, sy: 0.63, hinge: 71 },
    { of: '_wardrobeAjarLeft', x: -55, y: -135, sx: 0.63, sy: 0.63, hinge: -27 },
  ],
});
const swungOpen: Placed = { of: 'wardrobeOpen' };
/**
 * 0 is shut, 1 open and full, 2 open without the pink dress. The chapter goes from 0 to 1 to 2 and
 * back to 0, and finds the shut doors by the name 'doors'.
 */
const wardrobe: Art = {
  name: 'wardrobe',
  layers: [
    {
      states: {
        0: [body, { name: 'doors', of: 'wardrobeShut' }],
        1: [body, ...full, swungOpen],
        2: [body, ...inWardrobe, rail, things, swungOpen],
      },
    },
    shadow(4, 146, 0.56, 0.22),
  ],
  scripts: { 0: taken },
};

const board = placed(['_dressBoard', -218.2, -80.9, 0.658]);
/** from the right to the left */
const choice: readonly (Placed & { y: number })[] = [
  { name: 'drag_pinkdress', of: 'pinkDress', x: 154.5, y: -9.2, sx: 0.712, sy: 0.771 },
  { name: 'drag_reddress', of: 'redDress', x: 45.6, y: -9.2, sx: 0.88, sy: 0.763 },
  { name: 'drag_yellowdress', of: 'yellowDress', x: -59.2, y: -11.6, sx: 0.847, sy: 0.763 },
  { name: 'drag_bluedress', of: 'blueDress', x: -159, y: -15, sx: 0.868, sy: 0.714 },
];
/** Wynna thinks first, for four rounds. Then they can be taken, and one after the other hops. */
const [OPENS, APART] = [112, 25];
/**
 * One hop: it crouches, wider and lower, leaps 16 up, and rocks to rest. Sizes are multiplied by
 * the dress's own, so its squeeze is kept.
 */
const hops = ({ y, sx = 1, sy = 1, ...dress }: (typeof choice)[number], i: number): Track => {
  // The list runs from right to left but the hops from left to right: blue (i = 3) starts at 112,
  // yellow at 137, red at 162, pink at 187. A hop ends 21 frames after its start, before the next
  // begins.
  const from = OPENS + (3 - i) * APART;
  const at = { y, sx, sy };
  return {
    ...dress,
    ...at,
    keys: {
      [from + 4]: at,
      [from + 7]: { sx: 1.08 * sx, sy: 0.9 * sy, ease: 1 },
      [from + 11]: { y: y - 16, sx: 0.96 * sx, sy: 1.08 * sy, turn: -7, ease: 1 },
      [from + 15]: { ...at, turn: 6, ease: -1 },
      [from + 18]: { turn: -4 },
      [from + 21]: { turn: 0 },
    },
  };
};
/**
 * At frame 212 it goes back to 112, so the thinking time isn't repeated, only the 100 frames of
 * hops. Layers run from front to back, a state's things from back to front: hence the board is
 * last in one and first in the other, and reverse() keeps the dresses in the same order of depth.
 */
const panels: Art[] = [
  { name: 'dressChoice', layers: [...choice.map(hops).reverse(), board], scripts: { [OPENS + 4 * APART]: (_, self) => self.playFrom(OPENS) } },
  { name: 'dressChoiceLeft', layers: [{ states: { 0: [board, ...choice.slice(1)] } }] },
];
/**
 * Narrow and unseen, at the wardrobe: from here the board grows, and to here it shrinks again.
 */
const inside = { x: 15.5, y: -8.1, sx: 0.111, sy: 0.742, alpha: 0 };
/**
 * Frames 1 to 19 bring the full board, 20 to 29 take away the one without the pink dress. Both
 * swing past their size to 1.09 and settle at 1. The chapter reaches the dresses through the name
 * dresspopup1.
 */
const popup: Art = {
  name: 'dressPopup',
  labels: { blank: 0, goback: 20 },
  layers: [
    {
      of: 'dressChoice',
      name: 'dresspopup1',
      keys: {
        0: { on: false },
        1: { on: true, ...inside, jump: true },
        7: { x: 87.5, y: 4.9, sx: 1, sy: 1, alpha: 1 },
        10: { sx: 1.09, sy: 1.04 },
        14: { sx: 0.95, sy: 1 },
        18: { sx: 1 },
        20: { on: false },
      },
    },
    {
      of: 'dressChoiceLeft',
      name: 'dresspopup1_1',
      x: 87.5,
      y: 4.9,
      keys: {
        0: { on: false },
        20: { on: true },
        22: { sx: 0.95 },
        24: { sx: 1.09, sy: 1.04 },
        26: { sx: 1, sy: 1 },
        28: { ...inside, sx: 0.11, sy: 0.74 },
        29: { on: false },
      },
    },
  ],
  scripts: {
    1: stops,
    // The last frame with the full board: one further and it would be exchanged for the other. The
    // dresses hop on, as their clip has its own frames.
    19: (g, self) => {
      self.stop();
      g.stopSound(g.popupSND);
      g.done(self, 'open');
    },
    // Both boards are off by now, and the chapter can shut the wardrobe behind them.
    29: (g, self) => {
      self.stop();
      g.doorcloseSND = g.playSound('DoorClose_Playden');
      g.done(self, 'shut');
    },
  },
};

// ---------- the small cupboard: two outfits on a rail, nappy and socks on a blanket
/** The rail's clip is stretched in the cupboard, so what hangs on it is squeezed: places and sizes are the cupboard's. */
const rack = { x: 12.7, y: -18.3, sx: 0.954, sy: 1.182 };
/**
 * Undoes the rack's place and stretch, so that callers can give numbers of the cupboard. The
 * hanger at 67.5 has x 40.5: (40.5 - 12.7) / 0.954 is 29.1 on the rail, and the rack brings it
 * back to 40.5.
 */
const hung = (of: string, x: number, y: number, scale: number): Placed => ({
  of,
  x: (x - rack.x) / rack.sx,
  y: (y - rack.y) / rack.sy,
  sx: scale / rack.sx,
  sy: scale / rack.sy,
});
const hanger = (x: number) => hung('_hanger', x - 27, -80, 0.2);
type Outfit = readonly [shirt: string, nape: string, trousers: string, seat: string];
/** from the back to the front; the hangers stay when the clothes are gone */
const outfit = (x: number, [shirt, nape, trousers, seat]: Outfit, sizes: readonly number[], there: boolean): Thing[] => {
  // In the order of the names: shirt, nape, trousers, seat.
  const [a, b, c, d] = sizes;
  // Two hangers, 7 apart. The one behind goes between seat and trousers, the one in front between
  // nape and shirt, so that the clothes seem to hang round them.
  return [
    ...(there ? [hung(seat, x - 20, -25, d)] : []),
    hanger(x + 7),
    ...(there ? [hung(trousers, x - 20, -23, c), hung(nape, x - 12.5, -62, b)] : []),
    hanger(x),
    ...(there ? [hung(shirt, x - 29.5, -60, a)] : []),
  ];
};
/**
 * The flags don't follow the order of drawing: first is the purple outfit, second the yellow one,
 * which is drawn before it and so lies behind.
 */
const garments = (name: string, first: boolean, second: boolean): Art => ({
  name,
  layers: [
    {
      states: {
        0: [
          ...outfit(67.5, ['_yellowShirt', '_yellowShirtBack', '_blueTrousers', '_blueTrousersBack'], [0.179, 0.16, 0.18, 0.155], second),
          ...outfit(8.5, ['_purpleShirt', '_purpleShirtBack', '_purpleTrousers', '_purpleTrousersBack'], [0.19, 0.143, 0.207, 0.172], first),
        ],
      },
    },
  ],
});
const shelf: Classes = [...piece('nappy', '_nappy', -77.6, -64.4, 0.579), ...piece('cupboardSocks', '_cupboardSocks', -28.6, -21.4, 0.184)];
const carcass = placed(['_cupboardBody', -30.9, -94, 0.45]);
const blanket: Placed = { of: '_cupboardBlanket', x: -17, y: 42.6, sx: 0.178, sy: 0.067 };
const socks: Placed = { of: 'cupboardSocks', x: 13, y: 45, scale: 0.72 };
const nappy: Placed = { of: 'nappy', x: 52, y: 46, scale: 0.31 };
/**
 * From the back to the front: blanket, what lies on it, the rod, and the clothes on their rail.
 * The doors and the states both use this, so they show the same.
 */
const shelves = (rail: string, ...lying: Placed[]): Thing[] => [blanket, ...lying, placed(['_cupboardRod', -6, -77, 0.5]), { of: rail, ...rack }];
/**
 * It closes on the purple outfit alone, as in state 6, for by then nappy, yellow outfit and socks
 * are gone.
 */
const cupboardDoors = doors({
  name: 'cupboard',
  inside: shelves('bothOutfits', socks, nappy),
  left: shelves('purpleOutfit'),
  frame: [-20, -78, 117, 140],
  shut: [
    { of: '_cupboardDoorLeft', x: -22.6, y: -80, sx: 0.436, sy: 0.331, hinge: -22.6 },
    { of: '_cupboardDoorRight', x: 36.6, y: -80, sx: 0.455, sy: 0.32, hinge: 99 },
  ],
  open: [
    { of: '_cupboardAjarRight', x: 95, y: -86.5, sx: 0.34, sy: 0.353, hinge: 96 },
    { of: '_cupboardAjarLeft', x: -47, y: -86.5, sx: 0.39, sy: 0.37, hinge: -18.5 },
  ],
});
const ajar: Placed = { of: 'cupboardOpen' };
/**
 * Takes what shelves takes. The open doors come last and so lie in front.
 */
const filledWith = (...what: Parameters<typeof shelves>): Thing[] => [carcass, ...shelves(...what), ajar];
/**
 * The chapters pick these states by number: 1 all there, 2 nappy taken, 3 purple outfit taken, 4
 * yellow one too, 5 purple one back, 6 socks taken, and 0 shut again. A state put in between would
 * shift the rest.
 */
const cupboard: Art = {
  name: 'cupboard',
  layers: [
    {
      states: {
        0: [carcass, { name: 'doors', of: 'cupboardShut' }],
        1: filledWith('bothOutfits', socks, nappy),
        2: filledWith('bothOutfits', socks),
        3: filledWith('yellowOutfit', socks),
        4: filledWith('emptyHangers', socks),
        5: filledWith('purpleOutfit', socks),
        6: filledWith('purpleOutfit'),
      },
    },
    shadow(40, 74, 0.46, 0.2),
  ],
  scripts: { 0: stops },
};
/**
 * The names are those that shelves puts on the rack. With both flags false the hangers remain.
 */
const rails = [
  garments('bothOutfits', true, true),
  garments('yellowOutfit', false, true),
  garments('emptyHangers', false, false),
  garments('purpleOutfit', true, false),
];

export const cupboards: Classes = [...wardrobeDoors, wardrobe, ...panels, popup, ...shelf, ...rails, ...cupboardDoors, cupboard];
