/** The basket of the ball game, cut so that a ball falls behind its front. In the basket's units; the ball lands at its foot. */
import { cut } from '../workshop/artboard.ts';
import { blob, box, brush, oval, roundedBox } from '../workshop/curve.ts';
import { corner } from '../workshop/matrix.ts';
import { clip, fill, form, glow, moved, stroke } from '../workshop/paint.ts';
import { type Tone, tones, toyIn } from '../workshop/palette.ts';
import type { Pictures } from '../workshop/picture.ts';

/**
 * Whatever is handed in as more wins over these settings, as the backboard does with its own fill
 * and shade.
 */
const toy = (tone: Tone, more = {}) => toyIn(tone, 1.9, { shadeX: -3, shadeY: -3, drop: [0.2, 0.5], ...more });
const star = blob(
  ...Array.from({ length: 10 }, (_, i) => {
    // Ten points, 36 degrees apart, by turns 15 and 8 from the middle. The quarter turn taken off
    // puts the first at 0, -15, so a tip points up.
    const [angle, far] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 8 : 15];
    return [Math.cos(angle) * far, Math.sin(angle) * far] as const;
  }),
);
const rim = { x: -1, y: -22, wide: 31, high: 7.6 };
const hoop = oval(rim.x, rim.y, rim.wide, rim.high);
/**
 * Only a strip 40 high is kept of the hoop: from rim.y - 40 the half behind the ball, from rim.y
 * the half before it.
 */
const ring = (from: number) =>
  clip(
    box(-60, from, 120, 40),
    stroke(hoop, tones.coral.ink, 8.6) + stroke(hoop, tones.coral.base, 5) + stroke(hoop, tones.coral.light, 1.4, 'transform="translate(-.4 -1)"'),
  );

/** one cord from the hoop down to the narrow end of the net */
const cord = (from: number, to: number, side: 1 | -1) => {
  // t is the angle round the hoop, v the depth below it. The net narrows from 31 to about 17 at
  // its foot, where v is 52.
  const at = (t: number, v: number) => rim.x + Math.sin(t) * (rim.wide - v * 0.27);
  const y = (t: number, v: number) => rim.y + side * Math.cos(t) * (rim.high - v * 0.05) + v;
  const steps = [0, 0.5, 1].map(t => {
    const [turn, v] = [from + (to - from) * t, t * 52];
    return [at(turn, v), y(turn, v)] as const;
  });
  // Each point turns into text as x,y. The middle one only bends the cord, which doesn't pass
  // through it.
  return `M${steps[0]}Q${steps[1]} ${steps[2]}`;
};
/**
 * From seven places on the hoop one cord slants each way, and their crossings make the mesh.
 */
const net = (side: 1 | -1, colour: string, wide: number) =>
  [-1.5, -1, -0.5, 0, 0.5, 1, 1.5].map(t => stroke(cord(t, t + 0.5, side), colour, wide) + stroke(cord(t, t - 0.5, side), colour, wide)).join('');

const back =
  glow(0, 92, 42, 6, '#23473A', 0.45, 0.6) +
  form(roundedBox(-5, -30, 10, 118, 3), toy('wood')) +
  form(blob([-26, 92, 'c'], [-22, 84], [0, 80], [22, 84], [26, 92, 'c']), toy('teal')) +
  form(roundedBox(-42, -94, 84, 62, 12), toy('sky', { fill: '#FFFDF6', shade: '#D5E2EE' })) +
  stroke(roundedBox(-36, -88, 72, 50, 8), tones.sky.base, 3.4) +
  moved(0, -63, form(star, toy('sun'))) +
  ring(rim.y - 40) +
  net(-1, '#D8E4EC', 1.6);
const front = net(1, '#8296AC', 3.6) + net(1, '#FFFFFF', 2) + ring(rim.y) + fill(brush([-24, -15.4, 0.6], [-10, -13, 1.6], [4, -13, 0.6]), '#FFE3DA');

const basket = back + front;
export const pictures: Pictures = {
  _netStand: cut('_netStand', back, corner({ x: -45.9, y: -97.8, scale: 0.479 })),
  _net: cut('_net', front, corner({ x: -37.6, y: -31.4, scale: 0.232 })),
};
/**
 * At four times the size, 400 by 800 shows 50 units to each side and 100 up and down.
 */
export const views = { basket: { width: 400, height: 800, art: `<g transform="translate(200 400) scale(4)">${basket}</g>` } };
