/** Clothes of the dressing room: one picture each, where it is worn, hung and carried. */
import type { Art, Classes } from '../../library/game.ts';
import { pad, shadow, stops, taken, waits } from '../../library/scenery.ts';
import { piece, placed } from '../../library/stills.ts';
import type { Thing } from '../../stage/index.ts';

/** there until it is taken */
const garment = (name: string, shown: Thing[], ...always: Thing[]): Art => ({
  name,
  layers: [...always, { states: { 0: shown, 1: [] } }],
  scripts: { 0: waits, 1: taken },
});
/**
 * The first four hang in the wardrobe as well as on the board, where cupboards.ts squeezes them to
 * fit; a change here shows in both. The old dress stays hidden up to frame 6 and appears at 7,
 * since the new one needs SET_DOWN, 7 ticks, to reach her. It rises to y -118 at frame 13, falls
 * to -38 at 20, is pressed flat at 22 and rests from 26 on.
 */
const dresses: Classes = [
  garment('blueDress', [placed(['_blueDress', -47.3, -32.5, 0.293])]),
  garment('yellowDress', [placed(['_yellowDress', -46, -30, 0.242])]),
  garment('redDress', [placed(['_redDress', -47.6, -32.8, 0.275])]),
  garment('pinkDress', [placed(['_pinkDress', -51.8, -41.2, 0.29])]),
  {
    name: 'usedDress', // Wynna's old one flies off her and comes to lie on the bench
    layers: [
      {
        of: '_usedDress',
        x: -131,
        y: 53,
        rx: 134,
        ry: 146,
        scale: 0.5,
        turn: 90,
        keys: {
          // she wears it until the new one has come
          0: { on: false },
          7: { on: true },
          13: { x: -24, y: -118, scale: 0.46, turn: 44, ease: 1 },
          20: { x: 8, y: -38, sx: 0.41, sy: 0.41, turn: 0, ease: -1 },
          22: { y: -34, sx: 0.43, sy: 0.34, ease: 1 },
          26: { y: -38, sx: 0.41, sy: 0.41 },
        },
      },
    ],
    scripts: { 26: stops },
  },
];
/**
 * The pictures of clothes that also hang or stand somewhere keep about the same scale in the hand,
 * but lie differently about the clip's origin: the pink dress is 0.29 in both, and 10.6 higher
 * here.
 */
const carried: Classes = [
  ...piece('heldBlueDress', '_blueDress', -41.9, -58, 0.293),
  ...piece('heldYellowDress', '_yellowDress', -50.5, -50.6, 0.242),
  ...piece('heldRedDress', '_redDress', -45.7, -49.8, 0.275),
  ...piece('heldPinkDress', '_pinkDress', -53.7, -51.8, 0.29),
  ...piece('heldDungarees', '_dungarees', -39.2, -45.9, 0.241),
  ...piece('heldDirtyNappy', '_heldDirtyNappy', -42.5, -27.5, 0.193),
  ...piece('heldNappy', '_heldNappy', -53.1, -31.1, 0.232),
  ...piece('heldPurpleOutfit', '_purpleOutfit', -53.1, -40.1, 0.242),
  ...piece('heldYellowOutfit', '_yellowOutfit', -52.8, -40.1, 0.265),
  ...piece('heldSocks', '_socks', -30.7, -15.7, 0.221),
  ...piece('heldSneakers', '_sneakers', -36.1, -11.5, 0.17),
  ...piece('heldSandals', '_sandals', -42.9, -10.4, 0.146),
  ...piece('heldHandbag', '_handbagHeld', -55.5, -64.2, 0.347),
];

// ---------- shoes on the floor; a wide pad helps small fingers
const wide = pad(-50, -30, 100, 62);
/**
 * The bare shoes come first and are reused in the ones on the floor. There the shadow belongs to
 * what is shown and goes with the shoes, while the pad is a layer of its own and stays when they
 * are taken.
 */
const shoes: Classes = [
  ...piece('sneakers', '_sneakers', -30.8, -16.2, 0.17),
  ...piece('sandals', '_sandals', -42.6, -13.4, 0.144),
  garment('sneakersOnFloor', [shadow(0, 13, 0.2, 0.16), { of: 'sneakers' }], wide),
  garment('sandalsOnFloor', [shadow(0, 11, 0.2, 0.08), placed(['_sandalsShadow', -42, -7, 0.27]), { of: 'sandals' }], wide),
];

export const clothes: Classes = [...dresses, ...carried, ...shoes];
