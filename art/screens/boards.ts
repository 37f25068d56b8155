/** The panels that words and buttons stand on: cream in a teal frame, with daisies at the corners. */
import { beachBall } from '../toys/beach-ball.ts';
import { letterBlocks } from '../toys/blocks.ts';
import { blob, oval, points, roundedBox } from '../workshop/curve.ts';
import { daisy } from '../workshop/daisy.ts';
import { tuft } from '../workshop/nature.ts';
import { clip, crescent, fill, group, linear, moved, stroke } from '../workshop/paint.ts';
import { sweets } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { star } from './star.ts';

const { teal } = sweets;
/** the frame stands on a darker lip */
function framed(width: number, height: number, radius: number, rim: number, inside = '') {
  // Taking the rim from the radius keeps the inner corners parallel to the outer ones, so the
  // radius must be larger than the rim. The further 4 off the height leaves room for the lip. The
  // large panel, 738 by 473 with radius 54 and rim 22, gets a cream field of 694 by 425 with
  // corners of 32. The same outline clips whatever is put inside, which may therefore run past the
  // edges.
  const inner = roundedBox(rim, rim, width - 2 * rim, height - 2 * rim - 4, radius - rim);
  return (
    fill(roundedBox(0, 0, width, height, radius), teal.ink) +
    fill(roundedBox(4, 4, width - 8, height - 8, radius - 4), teal.shade) +
    fill(roundedBox(4, 4, width - 8, height - 17, radius - 4), teal.base) +
    stroke(`M${radius} 8H${width - radius}`, teal.light, 5, 'opacity=".8"') +
    fill(inner, linear(0, rim, 0, height, '#FFFEF8', '#FFF5DC')) +
    clip(inner, inside + crescent(inner, 0, -5, '#EBD9B0') + crescent(inner, 0, 5, '#E9DDC0', 0.7))
  );
}
/**
 * The size scales the distance between the two flowers as well as the flowers, so the pair keeps
 * its shape.
 */
const daisies = (x: number, y: number, size = 1) => daisy(x, y, 22 * size, 10) + daisy(x + 31 * size, y + 17 * size, 14 * size, 40);

/** a strip of meadow, so that the foot of the page isn't empty under a short text */
const meadow =
  fill(blob([-10, 424, 'c'], [120, 412], [300, 422], [470, 408], [620, 414], [760, 404, 'c'], [760, 480, 'c'], [-10, 480, 'c']), '#CDEBA6') +
  fill(blob([-10, 440, 'c'], [200, 428], [420, 438], [760, 424, 'c'], [760, 480, 'c'], [-10, 480, 'c']), '#B4DF8E') +
  points([58, 424], [212, 420], [372, 422], [448, 416], [548, 414], [300, 432])
    .map(([x, y], i) => tuft(x, y, 1.05, i % 2 ? '#8FCB74' : '#A3D694'))
    .join('') +
  points([108, 424], [160, 432], [262, 428], [410, 427], [494, 424])
    .map(([x, y], i) => daisy(x, y, i % 2 ? 7.5 : 9, i * 25))
    .join('') +
  moved(648, 399, letterBlocks, 1.02) +
  moved(574, 408, beachBall, 0.78);

/** rays behind the place of the portrait */
const sunburst = Array.from({ length: 16 }, (_, i) => {
  // 207, 207 is the middle of the square board. A corner is about 293 away, so a reach of 330
  // carries the rays past it, and the clip in the frame trims them.
  const at = (turn: number) => [207 + Math.cos(turn) * 330, 207 + Math.sin(turn) * 330].map(Math.round).join(' ');
  // Each ray is 0.2 radians wide in a step of about 0.39, so rays and gaps are nearly equal. The
  // first one runs from the middle to 535 174 and 535 240.
  return fill(`M207 207L${at((i * Math.PI) / 8 - 0.1)}L${at((i * Math.PI) / 8 + 0.1)}Z`, '#FFE9AE', 'opacity=".75"');
}).join('');

/**
 * Daisies and stars are added after the frame and outside its clip, so they can lie across the
 * rim. The pair at the right is the left one mirrored about the width: 28 becomes 710.
 */
export const pictures: Pictures = {
  _panel: picture('_panel', framed(738, 473, 54, 22, meadow) + daisies(28, 32) + group('translate(738 0) scale(-1 1)', daisies(28, 32, 0.8))),
  _levelDoneBoard: picture(
    '_levelDoneBoard',
    framed(418, 419, 92, 20, sunburst) +
      fill(oval(206.5, 207, 150), '#FFFDF6', 'stroke="#EBD9B0" stroke-width="3"') +
      daisies(34, 72, 0.9) +
      star(380, 58, 20, { turn: 12 }) +
      star(352, 30, 12, { colour: '#FF9C86', turn: -10 }),
  ),
};
