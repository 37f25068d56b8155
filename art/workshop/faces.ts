/** What every face is made of, each about its own middle. The eye is the left one as seen; `pair` mirrors it. */
import { blob, brush, oval, type Touch, touches } from './curve';
import { clip, crescent, fill, form, group, linear, stroke } from './paint';
import { face, hairs, irises, type Skin, skins } from './palette';

export interface Gaze {
  /**
   * the colours from top to bottom; the first also draws the ring round the edge
   */
  iris?: readonly [string, string, string];
  /** moves the pupil; the iris stands still */
  look?: readonly [number, number];
  /** 0 open, 1 shut */
  lid?: number;
  /** the lower lid pushed up by the cheek */
  low?: number;
  /** a small lash at the outer corner, for girls and women */
  lash?: boolean;
  /**
   * colour of the upper lashes and the corner lash
   */
  ink?: string;
  /**
   * gives the colour of the crease under the eye
   */
  skin?: Skin;
  size?: number;
  wet?: boolean;
  /**
   * scales the width and height of the pupil; 1 is the usual size
   */
  pupil?: number;
  /** half the height of the opening */
  tall?: number;
}
/**
 * Works out the upper and lower edge from tall, lid and low, and hangs the opening, the lashes and
 * the lower crease on these two numbers, so that they move together. With nothing given it is an
 * open green eye with the corner lash.
 */
export function eye(how: Gaze = {}) {
  const {
    iris = irises.green,
    look = [0, 0],
    lid = 0,
    low = 0,
    lash = true,
    ink = face.lash,
    skin = skins.family,
    size = 1,
    wet,
    pupil = 1,
    tall = 21.5,
  } = how;
  // With tall at 21.5 the upper edge lies at -21.5 when open, and at 6.45 when lid is 1: it comes
  // down past the middle.
  const top = -tall + lid * tall * 1.3;
  // From 21 with low at 0 up to 11 with low at 1.
  const bottom = tall - 0.5 - low * 10;
  const opening = blob(
    [-20.5, 3],
    [-17, top * 0.62],
    [-4, top],
    [12, top * 0.82],
    [20, top * 0.2 + 1],
    [17.5, bottom * 0.64],
    [3, bottom],
    [-13.5, bottom * 0.72],
  );
  // The pupil and its two gleams hang on this point, so they travel together when the eye looks
  // aside.
  const [x, y] = [1.2 + look[0], 1 + look[1]];
  // Painted from back to front: iris, ring, light from below, pupil, shade under the lid, tears,
  // gleams. The pieces may reach past the opening, as they are clipped to it at the end.
  const ball = [
    fill(oval(1.2, 1.4, 17.2, tall * 0.9), linear(0, -tall * 0.88, 0, tall * 0.95, iris[0], [0.45, iris[1]], [1, iris[2]])),
    stroke(oval(1.2, 1.4, 16.3, tall * 0.9 - 0.9), iris[0], 2.1, 'opacity=".75"'),
    fill(brush([-8, tall * 0.5, 1], [1.2, tall * 0.7, 3.6], [10.4, tall * 0.5, 1]), '#fff', 'opacity=".42"'),
    fill(oval(x, y, 9.8 * pupil, tall * 0.5 * pupil), face.pupil),
    crescent(opening, 1, 6.5, '#40476B', 0.3, true),
    wet ? fill(oval(0, bottom - 2, 17, 5.4), '#DDF4FF', 'opacity=".85"') : '',
    fill(oval(x - 2, y - tall * 0.36, 6, tall * 0.29), '#fff') + fill(oval(x + 6.4, y + tall * 0.34, 2.6), '#fff', 'opacity=".95"'),
  ];
  // The outer end of the upper lash line. It depends on top like the rest, so it sinks with the
  // lid.
  const outer = touches([-16, top * 0.66 - 0.5, 6.4], [-22, top * 0.12 + 0.6, 4.8], [-26.5, top * 0.12 + 2, 0.9]);
  const upper = brush([20, top * 0.2 - 1.4, 2], [12.6, top * 0.82 - 1, 4], [-2, top - 1.6, 5.6], ...outer);
  const corner = brush([-19, top * 0.5 - 1.5, 4], [-25.6, top * 0.5 - 4.6, 0.9]);
  const pushed = brush([-16.5, bottom * 0.74, 1], [0, bottom + 1, 3], [17.5, bottom * 0.68, 1]);
  const calm = brush([-9, bottom + 1, 0.6], [2, bottom + 2.6, 1.6], [12, bottom - 0.4, 0.6]);
  // Any low above 0 changes to the heavier line of a raised cheek; the strength of low shows in
  // bottom.
  const lower = low ? fill(pushed, skin.crease) : fill(calm, skin.crease, 'opacity=".7"');
  // The lashes lie outside the clip and over its edge, so they cover the rim of the opening. The
  // scale works about the eye's own middle.
  return group(`scale(${size})`, fill(opening, face.white), clip(opening, ball.join('')), fill(upper, ink), lash ? fill(corner, ink) : '', lower);
}

/**
 * The lid line arches up to y -12, with two short lashes at the outer side. Its points are fixed,
 * so nothing of Gaze applies.
 */
export const happyEye = (ink = face.lash) =>
  fill(brush([-21, 7, 2.4], [-13, -7, 5.4], [1, -12, 6.4], [14, -6, 5], [21, 6, 2]), ink) +
  fill(brush([-19, 2, 3.4], [-27, -1, 0.8]), ink) +
  fill(brush([-16, -4, 3], [-23, -9.5, 0.8]), ink);
/**
 * The opposite of the happy eye: the line sags to y 15 and the lashes point down.
 */
export const shutEye = (ink = face.lash) =>
  fill(brush([-21, 3, 2.4], [-12, 12, 5.4], [1, 15, 6], [14, 11, 4.8], [21, 3, 2]), ink) +
  fill(brush([-17, 9, 3.2], [-24, 14, 0.8]), ink) +
  fill(brush([-9, 14, 3.2], [-13, 21, 0.8]), ink);

const calmBrow = touches([-11.4, 3, 1.8], [-1.6, -2.4, 4.4], [10.8, 0.6, 1.4]);
export const brow = (colour: string = hairs.copper.strand, line: readonly Touch[] = calmBrow) => fill(brush(...line), colour);

/** two of a thing, apart from the middle by x; the right one mirrored */
export const pair = (x: number, y: number, left: string, right = left, middle = 0) =>
  group('', group(`translate(${middle - x} ${y})`, left), group(`translate(${middle + x} ${y}) scale(-1 1)`, right));

/**
 * What the open mouths share; each adds its own inner.
 */
const lip = { fill: face.mouth, ink: face.lips, line: 1.6, drop: [0, 0] } as const;
/**
 * The corners at both ends let the upper and lower lip meet in a point. Without them the curve
 * would run round the ends.
 */
const opened = blob([-22, -9, 'c'], [0, -5], [22, -9, 'c'], [17, 8], [0, 16], [-17, 8]);
const crying = blob([-19, 9], [-14, -5], [0, -9], [14, -5], [19, 9], [9, 8], [0, 6], [-9, 8]);
/**
 * The left one of two. Its edge at x -0.6 leaves a gap of 1.2 when the open mouth adds the
 * mirrored one.
 */
const tooth = fill(blob([-8.4, -9], [-0.6, -9], [-0.6, 0.6], [-4.4, 2.2], [-8.2, 0.6]), '#fff');
const tongue = fill(oval(0, 15, 13, 9), face.tongue) + fill(oval(-4, 10, 4, 2), '#FFC0BC');
/**
 * The short line under the lip. Its colour is that of the family's skin, so these mouths suit no
 * other skin as they stand.
 */
const crease = (...line: Touch[]) => fill(brush(...line), skins.family.crease, 'opacity=".75"');

/** the mouths of a fair-skinned child */
export const mouths = {
  rest:
    fill(brush([-17, -7, 1.6], [-9, 0.5, 3.6], [0, 2.6, 4], [9, 0.5, 3.6], [17, -7, 1.6]), face.lips) + crease([-5, 9.5, 0.6], [0, 10.6, 2.2], [5, 9.5, 0.6]),
  open: form(opened, { ...lip, inner: tongue + tooth + group('scale(-1 1)', tooth) }),
  sad: fill(brush([-14, 5, 1.6], [-7, -2, 3.6], [0, -3.6, 4], [7, -2, 3.6], [14, 5, 1.6]), face.lips) + crease([-6, 7, 0.6], [0, 5.6, 2.2], [6, 7, 0.6]),
  cry: form(crying, { ...lip, inner: fill(oval(0, 9, 9, 5), face.tongue) }),
  oh: form(oval(0, 1, 7, 8.5), { ...lip, inner: fill(oval(0, 8, 5, 4), face.tongue) }),
};
/**
 * The one corner is the tip; from there a single smooth run goes round and comes back to it.
 */
const drop = blob([0, -13, 'c'], [7, 1], [5.5, 8], [0, 10.5], [-5.5, 8], [-7, 1]);
export const tear = form(drop, { fill: linear(0, -12, 0, 11, '#D9F5FF', '#7CCBF2'), ink: '#4C9CCB', line: 1.1, inner: fill(oval(-2.4, 4, 1.7, 2.8), '#fff') });
