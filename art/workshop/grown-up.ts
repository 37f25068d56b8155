/** Eyes and mouths of the grown-ups, smaller in their faces than the children's. The eye is the left one as seen; each piece lies about its own middle. */
import { blob, brush, oval, points, touches } from './curve';
import { clip, crescent, fill, form, linear, stroke } from './paint';
import { face, type Hair, type irises, type Skin } from './palette';

/** where left eye and left brow lie, from the middle between the eyes */
export const eyeAt = [-31, 0] as const;
/**
 * y grows downwards, so a brow lies 32 above its eye and 2 further out. The pieces are drawn about
 * 0, 0 and need this shift when a face is put together.
 */
export const browAt = [-33, -32] as const;

/** what the open lids leave free, and the half-closed ones: a smile, not a sleepy slit */
export const openings = {
  open: points([-17.4, 2.6], [-14.4, -10.4], [-3.4, -16.7], [10.2, -13.7], [17, -2.3], [14.9, 10.4], [2.6, 16.2], [-11.5, 11.7]),
  half: points([-17, 2.4, 'c'], [-10.6, -6.4], [-1.4, -9.4], [10, -7.6], [17, 0.6, 'c'], [11, 6.4], [1, 8.6], [-10, 7.4]),
};
/**
 * One path serves as the white, as the clip for the iris and as the source of the upper lid's
 * shadow, so all three share the same edge.
 */
const opening = blob(...openings.open);
/**
 * Slightly larger than the opening all round, for example 18.8 against 16.2 at the bottom, so that
 * skin painted with it leaves no white rim when the eye is shut.
 */
const lids = blob([-18, 2.6], [-15, -10.7], [-3.4, -17.5], [10.4, -14], [17.6, -2.3], [15.6, 10.7], [2.6, 18.8], [-12, 12.3]);
const lash = (...line: ReturnType<typeof touches>) => fill(brush(...line), face.lash);

/**
 * Gives layers as SVG text, not a whole eye: white goes first, then pupil, then one of open, half
 * or shut. The last two paint skin over what lies beneath, so they must come after the pupil. For
 * half, the even-odd rule turns the inner path into a hole; it trims the pupil, whose lower edge
 * at 0.8 + 8.3 = 9.1 passes the lid's 8.6.
 */
export function eyeOf(skin: Skin, hair: Hair, iris: (typeof irises)[keyof typeof irises]) {
  const crease = (line: ReturnType<typeof touches>, more = '') => fill(brush(...line), skin.crease, more);
  // Back to front: iris, dark ring, light below, shadow of the lid. The ring reaches 13.8 + 0.9 =
  // 14.7 and so covers the iris edge at 14.6. The soft shadow is five crescents of strength 0.3 *
  // 0.3 = 0.09, moved down by 2.75 to 7.15; each is a large rectangle with a hole, so this list
  // has to stay inside the clip.
  const ball = [
    fill(oval(1, 1.2, 14.6, 15), linear(0, -14.8, 0, 16, iris[0], [0.45, iris[1]], [1, iris[2]])),
    stroke(oval(1, 1.2, 13.8, 14.2), iris[0], 1.8, 'opacity=".75"'),
    fill(brush([-6.8, 8.4, 0.8], [1, 11.6, 3], [8.8, 8.4, 0.8]), '#fff', 'opacity=".42"'),
    crescent(opening, 0.8, 5.5, '#40476B', 0.3, true),
  ];
  const brow = (...line: ReturnType<typeof touches>) => fill(brush(...line), hair.strand);
  return {
    white: fill(opening, face.white) + clip(opening, ball.join('')) + crease(touches([-7.6, 17, 0.5], [1.7, 18.4, 1.4], [10.2, 15.9, 0.5]), 'opacity=".7"'),
    pupil: fill(oval(1, 0.8, 8.3), face.pupil) + fill(oval(-0.7, -5, 5, 4.8), '#fff') + fill(oval(6.4, 6.4, 2.2), '#fff'),
    open:
      lash([17, -4.3, 1.8], [10.6, -14.7, 3.4], [-2, -18.1, 4.8], [-13.6, -11.5, 5.4], [-18.6, -1.6, 4], [-22.4, -0.2, 0.8]) +
      lash([-16, -9.6, 3.4], [-21.8, -12.4, 0.8]),
    half: [
      fill(lids + blob(...openings.half), skin.base, 'fill-rule="evenodd"'),
      crease(touches([-13, -12.4, 0.6], [-3, -15.4, 1.6], [12, -12.6, 0.6])) + crease(touches([-14, 8.4, 0.6], [1, 11, 2.6], [14, 7.6, 0.6])),
      lash([17.4, 0.4, 1.6], [10, -8.2, 3.6], [-1.4, -10.6, 4.8], [-11, -7, 5.2], [-17.8, 1, 3.6], [-22.4, 1.4, 0.8]) +
        lash([-15.6, -2.4, 3.2], [-21.4, -5.4, 0.8]),
    ].join(''),
    shut: [
      fill(lids, skin.base),
      lash([-18, 8, 2], [-11.4, -1.4, 4.6], [1, -5.6, 5.4], [12.4, -1, 4.2], [18, 7.4, 1.6]),
      lash([-16, 4, 3], [-22.4, 1.6, 0.8]) + lash([-13.4, -0.4, 2.8], [-19, -5, 0.8]),
    ].join(''),
    brow: brow([-13, 4, 1.6], [-2, -3.4, 4], [12, 1, 1.2]),
    worry: brow([-12.4, 5, 1.5], [-1, -0.6, 4], [11.6, -6.6, 2]),
  };
}

const lip = '#E8676B';
const line = (...along: ReturnType<typeof touches>) => fill(brush(...along), face.lips);
/** open between two corners, so far down, so much of the upper teeth and of the tongue to be seen */
function opened(corner: number, y: number, depth: number, teeth: number, tongue: number) {
  // Depth counts from the corners, while the upper edge sags 4.4 in the middle: talk runs there
  // from -2.2 to 7.4, which leaves 9.6 open. A depth of 4.4 or less would close or turn over the
  // shape.
  const rim = blob([-corner, y, 'c'], [0, y + 4.4], [corner, y, 'c'], [corner * 0.74, y + depth * 0.62], [0, y + depth], [-corner * 0.74, y + depth * 0.62]);
  // The top edge lies above the rim and is cut off by the clip in form, so no gap shows under the
  // lip. In the middle, exactly the given teeth height remains visible.
  const row = blob([-corner, y - 2], [0, y + 2], [corner, y - 2], [corner * 0.8, y + teeth * 0.7], [0, y + 4.4 + teeth], [-corner * 0.8, y + teeth * 0.7]);
  // The lower lip lies beneath the mouth and the upper lip line above it, hiding the upper rim.
  // The tongue is centred on the bottom edge, so only its upper half shows, and the teeth come
  // after it to lie in front.
  return [
    fill(brush([-corner * 0.62, y + depth * 0.86, 1], [0, y + depth + 2.6, 4.6], [corner * 0.62, y + depth * 0.86, 1]), lip),
    form(rim, {
      fill: face.mouth,
      ink: face.lips,
      line: 1.5,
      drop: [0, 0],
      inner: fill(oval(0, y + depth, corner * 0.56, tongue), face.tongue) + fill(row, '#fff'),
    }),
    line([-corner - 1.6, y - 1.8, 1], [-corner + 3, y + 1.2, 2.4], [0, y + 4, 2.6], [corner - 3, y + 1.2, 2.4], [corner + 1.6, y - 1.8, 1]),
  ].join('');
}
const small = form(oval(0, 2.4, 6.6, 4), { fill: face.mouth, ink: face.lips, line: 1.4, drop: [0, 0], inner: fill(oval(0, 6, 5, 2.6), face.tongue) });
/**
 * Finished strings, made once on loading: unlike the eyes, mouths take no colour from skin or
 * hair.
 */
export const mouths = {
  rest:
    fill(blob([-13, -3, 'c'], [0, 1.4], [13, -3, 'c'], [7.6, 5.6], [0, 8], [-7.6, 5.6]), lip) +
    line([-20, -9.6, 1.2], [-11, -2.8, 2.8], [0, 0, 3.2], [11, -2.8, 2.8], [20, -9.6, 1.2]) +
    fill(oval(-2, 4.6, 4, 1.2), '#fff', 'opacity=".55"'),
  talk: opened(15, -6.6, 14, 3.4, 5),
  tense:
    fill(brush([-5.6, 6, 1], [0, 8.4, 3.6], [5.6, 6, 1]), lip) +
    small +
    line([-9.4, 2.2, 0.8], [-6.6, 0.6, 2], [-4, -0.8, 0.8]) +
    line([9.4, 2.2, 0.8], [6.6, 0.6, 2], [4, -0.8, 0.8]),
  laugh: opened(21, -9.4, 23, 4.6, 9),
};
