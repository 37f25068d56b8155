/** A large striped ball on the ground, 58 wide, its middle at 0, 0. */
import { oval } from '../workshop/curve.ts';
import { crescent, fill, form, glow } from '../workshop/paint.ts';
import { shadows, tones, toy } from '../workshop/palette.ts';

/**
 * Also handed to crescent in the stripes, so the shading follows the same edge as the ball.
 */
const round = oval(0, 0, 29);
/**
 * The coral and teal pieces run out to x -34 and 34, past the radius of 29, so drawn on their own
 * they would stick out of the ball.
 */
const stripes =
  fill('M-9-30Q-26 0-9 30H-34V-30Z', tones.coral.base) +
  fill('M9-30Q26 0 9 30H34V-30Z', tones.teal.base) +
  fill(oval(0, -27, 9, 5), tones.sun.base) +
  crescent(round, -5, -6, '#5B2A55', 0.17) +
  fill(oval(-18.5, -8, 3, 6.5, 14), '#fff', 'opacity=".7"');

/**
 * The floor glow comes first so that the ball is painted over it.
 */
export const beachBall = glow(0, 30, 30, 6, shadows.floor, 0.35, 0.6) + form(round, { ...toy('#FFFDF6', '#DCE4EE', '#8A3B44', 2), inner: stripes });
