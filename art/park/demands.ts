/** What Wynna wishes for in the park: her toy, and a game with it. Seen small, in a bubble that cuts their corners. */
import { ball } from '../toys/ball.ts';
import { oval, roundedBox } from '../workshop/curve.ts';
import { fill, group, moved } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { popToy } from './pop-toy.ts';

const lawn = (x: number, wide: number) => fill(oval(x, 298, wide, 16), '#CDEBA6') + fill(oval(x, 300, wide * 0.86, 11), '#B7E08E');
const spark = '#FFB93A';
/** the ball's way, dot by dot, and its hurry */
const way = [
  [232, 150, 7],
  [252, 132, 8.5],
  [276, 120, 10],
].map(([x, y, radius]) => fill(oval(x, y, radius), spark));
const hurry = [-44, -14, 16].map(turn => group(`translate(334 128) rotate(${turn})`, fill(roundedBox(56, -4, 20, 8, 4), spark)));

export const pictures: Pictures = {
  _wishPopToy: picture('_wishPopToy', lawn(240, 112) + moved(244, 186, popToy(), 1.06)),
  _wishPopToyEmpty: picture(
    '_wishPopToyEmpty',
    lawn(156, 68) + moved(156, 200, popToy({ empty: true }), 0.92) + way.join('') + ball(334, 128, 48, -20) + hurry.join(''),
  ),
};
