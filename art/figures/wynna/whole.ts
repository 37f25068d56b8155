/** Wynna in one picture: beside the page that explains the game, carried about, and as others wish for her in their bubbles. */
import { cut } from '../../workshop/artboard.ts';
import { corner, place, under } from '../../workshop/matrix.ts';
import type { Pictures } from '../../workshop/picture.ts';
import { type Arm, figure, handOf } from './front-figure.ts';

// ---------- she shows the page; her eyes blink over the picture, and her hand lies in one of its own as well
const besidePage = place({ x: 99.5, y: 298.9, sx: 0.513, sy: 0.502, rot: -3, rx: 4.3, ry: -56.9 });
const showing = {
  joints: [
    [42, 47.3],
    [70, 77.7],
    [100, 66],
  ],
  hand: 'open',
  turn: -30,
  size: 0.9,
} as const satisfies Arm;

export const pictures: Pictures = {
  _wynnaShowing: cut('_wynnaShowing', under(besidePage, figure({ blind: true, far: showing })), corner({ x: 28.5, y: 228.2, scale: 0.523 })),
  _wynnaShowingHand: cut('_wynnaShowingHand', under(besidePage, handOf(1, showing)), corner({ x: 149.6, y: 346.2, scale: 0.128 }), true),
};
