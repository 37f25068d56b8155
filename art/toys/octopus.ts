/** Everybody's favourite: a soft octopus with a smile. About 80 wide, its middle at 0, 0. */
import { filled } from '../workshop/artboard';
import { blob, brush, mirrored, oval, points } from '../workshop/curve';
import { fill, form, glow } from '../workshop/paint';
import { shadows, toy } from '../workshop/palette';
import type { Pictures } from '../workshop/picture';

const ink = '#3B2356';
/**
 * The right half, from the head down to the middle of the underside.
 */
const arms = points([25, -24], [29, -2], [26, 12], [36, 20], [30, 30], [20, 22, 'c'], [16, 32], [6, 30], [4, 22, 'c']);
/**
 * The mirrored half has to be reversed so that the outline goes down the right side and back up
 * the left. The top point lies on the axis and is therefore given once, outside the half.
 */
const outline = blob([0, -34], ...arms, ...mirrored(arms).reverse());
/**
 * The radius is picked by index, so a fourth spot needs a fourth radius; without one its path
 * would hold NaN.
 */
const spots = points([14, -24], [20, -16], [8, -29]).map(([x, y], i) => fill(oval(x, y, [3, 2, 1.8][i]), '#E3C9FF'));
const cheeks = [-17, 17].map(x => glow(x, 6, 8, 6, '#FF6F91', 0.75));
/**
 * The white gleam is shifted by -1.4 in both eyes, not mirrored, so the light seems to come from
 * one side.
 */
const eyes = [-10, 10].map(x => fill(oval(x, -4, 5.2, 6.4), ink) + fill(oval(x - 1.4, -6.6, 2, 2.2), '#fff'));

export const octopus =
  form(outline, {
    ...toy('#C79BF2', '#A377DA', '#5E3A93', 2),
    inner: fill(oval(-13, -23, 8, 4.4, -35), '#fff', 'opacity=".6"') + [...spots, ...cheeks].join(''),
  }) +
  eyes.join('') +
  fill(brush([-5, 6, 1], [0, 9.4, 2.4], [5, 6, 1]), ink);
export const seatedOctopus = glow(0, 31, 34, 6, shadows.floor, 0.35, 0.6) + octopus;

/**
 * Each picture is fitted to its own bounds. The stroke of 4 adds 2 units all round the second, so
 * the two do not share a corner.
 */
export const pictures: Pictures = {
  _431a: filled('_431a', octopus),
  // the same shape in soft black, seen just below and behind it
  _432a: filled('_432a', fill(outline, '#2B2140', 'opacity=".3" stroke="#2B2140" stroke-width="4" stroke-linejoin="round"')),
};
