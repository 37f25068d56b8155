/** Matt's mouths as every child has them, each about its own middle; his face stretches them. */
import { blob, brush, oval, type Touch } from '../../workshop/curve.ts';
import { fill, form, group } from '../../workshop/paint.ts';
import { face, skins } from '../../workshop/palette.ts';

/**
 * Spread first into the open mouths, which add their own inside. The const assertion keeps drop a
 * pair instead of a list of any length.
 */
const lip = { fill: face.mouth, ink: face.lips, line: 1.6, drop: [0, 0] } as const;
const opened = blob([-22, -9, 'c'], [0, -5], [22, -9, 'c'], [17, 8], [0, 16], [-17, 8]);
const crying = blob([-19, 9], [-14, -5], [0, -9], [14, -5], [19, 9], [9, 8], [0, 6], [-9, 8]);
/**
 * The left one, from -8.4 to -0.6. Its mirror image starts at 0.6, which leaves a gap of 1.2 in
 * the middle.
 */
const tooth = fill(blob([-8.4, -9], [-0.6, -9], [-0.6, 0.6], [-4.4, 2.2], [-8.2, 0.6]), '#fff');
const tongue = fill(oval(0, 15, 13, 9), face.tongue) + fill(oval(-4, 10, 4, 2), '#FFC0BC');
const crease = (...line: Touch[]) => fill(brush(...line), skins.family.crease, 'opacity=".75"');

/**
 * Since y grows downwards, corners at -7 and a middle at 2.6 make the smile of rest, while corners
 * at 5 and a middle at -3.6 make sad.
 */
export const mouths = {
  rest:
    fill(brush([-17, -7, 1.6], [-9, 0.5, 3.6], [0, 2.6, 4], [9, 0.5, 3.6], [17, -7, 1.6]), face.lips) + crease([-5, 9.5, 0.6], [0, 10.6, 2.2], [5, 9.5, 0.6]),
  open: form(opened, { ...lip, inner: tongue + tooth + group('scale(-1 1)', tooth) }),
  sad: fill(brush([-14, 5, 1.6], [-7, -2, 3.6], [0, -3.6, 4], [7, -2, 3.6], [14, 5, 1.6]), face.lips) + crease([-6, 7, 0.6], [0, 5.6, 2.2], [6, 7, 0.6]),
  cry: form(crying, { ...lip, inner: fill(oval(0, 9, 9, 5), face.tongue) }),
  oh: form(oval(0, 1, 7, 8.5), { ...lip, inner: fill(oval(0, 8, 5, 4), face.tongue) }),
};
