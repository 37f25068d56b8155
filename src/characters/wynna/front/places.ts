/** Wynna from the front, standing with her arms down: her mouth is the origin, her feet stand 253 below it. The near side is the left one as seen. */
import type { Placed } from '../../../stage/index.ts';

const eyes = { x: 4.3, y: -56.9, scale: 1.387 };
/** the pictures of her upper arms reach past the elbow, round which they end */
const shoulder = { near: { x: -34.9, y: 30.2, sy: 1.32, turn: 30 }, far: { x: 35.8, y: 36.5, sy: 1.14, turn: -30 } } as const;

/** her parts where they stand at rest */
export const front = {
  eyes: { of: 'wynnaFrontEyes', ...eyes },
  mouth: { of: 'wynnaFrontMouth', start: 1, x: -1.9, y: -4.3, scale: 0.966 },
  face: { of: 'wynnaFrontHead', y: -81.5, scale: 0.966 },
  nearFore: { of: 'wynnaFrontForearm', start: 1, x: -63.9, y: 71.6, rx: -0.1, ry: -26.7 },
  farFore: { of: 'wynnaFrontForearm', start: 1, x: 61.7, y: 71.6, ky: 180, rx: -0.1, ry: -26.7 },
  nearHand: { of: 'wynnaFrontHand', start: 0, x: -57, y: 118.1, kx: -14.1, ky: 165.9, rx: 6.2, ry: -14.3 },
  farHand: { of: 'wynnaFrontHand', start: 0, x: 55.3, y: 112.9, rx: 6.2, ry: -14.3 },
  nearArm: { of: 'wynnaFrontArm', ...shoulder.near, ry: -24.9 },
  farArm: { of: 'wynnaFrontFarArm', ...shoulder.far, ry: -29.6 },
  // everything else below the head: the pink dress, and with shoes
  body: { of: 'wynnaFrontBodySandals', x: 1.2, y: 229.7, rx: -2.6, ry: 106.1 },
  shod: { of: 'wynnaFrontBodyNursery', x: 0.1, y: 232.2, rx: -3.6, ry: 104.7 },
  // her first clothes, with upper arms of their own
  firstBody: { of: 'wynnaFrontBodyFirst', x: 1.7, y: 231.1, rx: 1.7, ry: 106.5 },
  firstNearArm: { of: 'wynnaFrontArmFirst', ...shoulder.near, ry: -23.1 },
  firstFarArm: { of: 'wynnaFrontFarArmFirst', ...shoulder.far, ry: -29.4 },
  // where her legs move: a dress over a torso
  dress: { of: 'wynnaFrontDress', x: -2, y: 57, scale: 1.1 },
  torso: { of: 'wynnaFrontTorso', x: -2.6, y: 38, scale: 1.06 },
} as const satisfies Record<string, Placed>;

/** her shadow, where she brings her own */
export const ground = { of: 'wynnaShadow', x: 2, y: 250, scale: 0.91 } as const satisfies Placed;
