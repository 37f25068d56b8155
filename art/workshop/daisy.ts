import { oval } from './curve.ts';
import { fill, group } from './paint.ts';

const petal = fill(oval(0, -7.4, 3.9, 5.2), '#fff', 'stroke="#9FB2C4" stroke-width="1.1"');
const flower =
  [0, 60, 120, 180, 240, 300].map(turn => group(`rotate(${turn})`, petal)).join('') + fill(oval(0, 0, 3.9), '#FFC531', 'stroke="#D98F1E" stroke-width="1"');

/** the family's flower, about as wide as twice its radius and a quarter */
export const daisy = (x: number, y: number, radius: number, turn = 0) => group(`translate(${x} ${y}) rotate(${turn}) scale(${radius / 10})`, flower);
