/** What hangs in the air when there is something to celebrate. */
import { blob, oval } from '../workshop/curve.ts';
import { clip, crescent, fill, group, stroke } from '../workshop/paint.ts';

const flags = ['#FFB5A4', '#FFE08A', '#9FE0D8', '#C9B5F5'];
/** little flags on a string from one point to another, sagging by so much */
export function bunting([x, y]: readonly [number, number], [u, v]: readonly [number, number], sag: number, count: number, colours = flags, size = 1) {
  const flag = (i: number) => {
    // The half step keeps flags off both ends: with 16 flags the first hangs at 1/32 of the way
    // and the last at 31/32.
    const t = (i + 0.5) / count;
    // `4 * t * (1 - t)` is 0 at the ends and 1 in the middle. The string below has its control
    // point at twice the sag, which gives the same curve, so the flags stay on it. Change both
    // together. From -10, 4 to 470, 0 with a sag of 15, the middle is at 230, 17.
    const [left, top] = [x + (u - x) * t, y + (v - y) * t + sag * 4 * t * (1 - t)];
    return fill(blob([left - 10 * size, top - 1, 'c'], [left + 10 * size, top - 1, 'c'], [left, top + 21 * size, 'c']), colours[i % colours.length]);
  };
  return (
    stroke(`M${x} ${y}Q${(x + u) / 2} ${(y + v) / 2 + sag * 2} ${u} ${v}`, '#FFFFFF', 2.4 * size) + Array.from({ length: count }, (_, i) => flag(i)).join('')
  );
}

const rubber = {
  coral: ['#FFD3C8', '#FF9F8C', '#EF8072'],
  sun: ['#FFF3C0', '#FFD766', '#F2BB46'],
  mint: ['#D6F5EF', '#8FDDD3', '#6CC4BB'],
  lilac: ['#E9DEFF', '#BDA6F2', '#A088DE'],
} as const;
/**
 * `x` and `y` are the middle of the balloon, and its string turns and scales with it.
 */
export function balloon(x: number, y: number, size: number, colour: keyof typeof rubber, turn = 0) {
  const [light, base, shade] = rubber[colour];
  const skin = oval(0, 0, 29, 36);
  return group(
    `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    stroke('M0 40Q-8 66 3 90T-2 140', '#FFFFFF', 1.6, 'opacity=".9"') + fill('M-5 42L0 33L5 42Z', shade) + fill(skin, base),
    clip(skin, crescent(skin, -6, -7, shade)) + fill(oval(-11, -15, 5, 9, 24), light),
  );
}
