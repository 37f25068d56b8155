/*
 * Holds the park's requests, the places the hand taps for them and the pictures in the bubbles. A
 * request is named by its bubble and a label, and the same label picks the picture. Hand numbers
 * lead to the taps, apart from 0, which has none. Matt's swing shows the path: h_swing points at
 * tap 2, on matt1.mhit, and at tap 3, on dropmatt2, once Dmatt is carried.
 */
import type { Art, Classes } from '../../library/game.ts';
import type { Level, Tap } from '../../library/level.ts';
import { boy, char, wynna } from '../../library/patience.ts';
import { flipped, hint, mirrored } from '../../library/shared/hint.ts';
import { pointer } from '../../library/shared/pointer.ts';
import type { Placed } from '../../stage/index.ts';

/** who wants what in the park, where the hand points for it, and how long they wait for it */
export const demands = {
  bubbles: { hint: { who: 'wynna' }, mhint: { who: 'char' }, momhint: { who: 'char' } },
  asked: {
    'mhint h_swing': { hand: 2 },
    'mhint h_stroller': { hops: 'matt2.swaying.matt' },
    'hint h_pippop': { hand: 0, hops: 'drag_pip' },
    'hint h_askzoom': { hops: 'pip1' },
    'hint h_askmatt': { hops: 'pip1' },
    'hint h_askball1': { hops: 'pip2_1' },
  },
  carried: [
    { what: 'Dobject', asks: 'hint h_pippop', seen: true, hand: 1, opens: 'droppip' },
    { what: 'Dmatt', asks: 'mhint h_swing', hand: 3, opens: 'dropmatt2' },
    { what: 'Dbaby', asks: 'hint h_askmatt', hand: 4, opens: 'dropwynna2' },
    { what: 'Dmatt', asks: 'mhint h_stroller', hand: 5, opens: 'dropmatt1' },
  ],
  patience: [
    wynna(),
    char(100, [
      { from: 'normal', to: 'tense' },
      { from: 'lookwynna', to: 'tense' },
      ...boy(['MattTense_Playden', 'matttenseSND'], ['MattSob_Playden', 'mattsobSND'], 'matt'),
    ]),
  ],
} satisfies Partial<Level>;

/**
 * Dmatt leads to tap 3 or 5 depending on whether the swing or the stroller is asked for. Tap 6 is
 * named by no request above; it lies on the toy inside the close-up.
 */
export const taps: Record<number, Tap> = {
  1: { at: [424, 398], turn: 230, on: 'droppip' },
  2: { at: [222, 326], turn: 230, on: 'matt1.mhit' },
  3: { at: [558, 227], turn: 225, on: 'dropmatt2' },
  4: { at: [516, 406], turn: 230, on: 'dropwynna2', stands: [484, 417] },
  5: { at: [192, 322], turn: 230, on: 'dropmatt1' },
  6: { at: [214, 398], turn: 230, on: 'zoomScreen.pip2' },
};

/**
 * Shared by both pictures below, so that the stroller keeps one place and size in them.
 */
const strollerWithMatt: Placed = { of: '_wishStroller', x: -87, y: -59.5, scale: 0.305 };
/** from her toy into Matt's stroller, as the two then stand */
const ballForMatt: Art = { name: 'ballForMatt', layers: [{ of: '_wishPopToyEmpty', x: 74.5, y: -55, scale: 0.23, ...mirrored }, strollerWithMatt] };
/** opposite him, as she is set down on the footprints that show her place */
const wynnaAtMatts: Art = {
  name: 'wynnaAtMatts',
  layers: [{ of: 'wynnaHeld', x: 27, y: -27.5, scale: 0.17, mode: 'single' }, { of: 'standsHere', x: 27, y: 20, scale: 0.5 }, strollerWithMatt],
};

/**
 * The two composed pictures must be in this list, because the wishes refer to them by name only.
 * h_askball1 mirrors the whole of ballForMatt; the toy in it is mirrored already and so comes out
 * as first drawn.
 */
export const bubbles: Classes = [
  ballForMatt,
  wynnaAtMatts,
  ...hint('parkMattBubble', 'parkMattWishes', { h_swing: [1, '_wishSwing', 0.43, { y: -19 }], h_stroller: [2, '_wishStroller', 0.38, { y: -20.5 }] }),
  ...hint('parkWynnaBubble', 'parkWynnaWishes', {
    h_pippop: [1, '_wishPopToy', 0.3, { x: 2, y: -17 }],
    h_askzoom: [2, '_wishPopToyEmpty', 0.315],
    h_askball1: [4, 'ballForMatt', 1, { ...mirrored, x: 0, y: 0 }],
    h_askmatt: [5, 'wynnaAtMatts', 1, { x: 0, y: 0 }],
    h_matt: [6, '_wishMomInDoorway', 0.33],
  }),
  // her bubble hangs upside down
  ...hint('parkMomBubble', 'parkMomWishes', { h_clickmom: [1, '_wishMom', 0.3, flipped] }),
  pointer('parkHand', { x: 1138.6, y: -54 }, 0.572, taps),
];
