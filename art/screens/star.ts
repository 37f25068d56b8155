/*
 * Draws a single five-pointed star. Ten points are laid around 0, 0, rounded into a blob, and then
 * turned and moved to their place.
 */
import { blob, type Point } from '../workshop/curve.ts';
import { form, moved } from '../workshop/paint.ts';
import { tones } from '../workshop/palette.ts';

/** a soft star for a job well done */
export function star(x: number, y: number, radius: number, { colour = '#FFD04A', turn = 0 } = {}) {
  const tips = Array.from({ length: 10 }, (_, i): Point => {
    // Steps of 36 degrees, starting straight up at -90. Even points are tips, odd ones the hollows
    // between: a radius of 20 puts those at 11.2.
    const [angle, far] = [((i - 2.5) * Math.PI) / 5, i % 2 ? radius * 0.56 : radius];
    return [Math.cos(angle) * far, Math.sin(angle) * far];
  });
  // The outline grows with the star but stays at least 2, which takes effect below a radius of
  // about 15.4.
  const look = { fill: colour, ink: tones.sun.ink, line: Math.max(2, radius * 0.13), shade: '#F0A02E', shadeX: -radius * 0.1, shadeY: -radius * 0.14 };
  return moved(x, y, form(blob(...tips), { ...look, drop: [0, 0.6] }), 1, turn);
}
