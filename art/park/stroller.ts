/** Matt's stroller in the park's units, facing right. He sits between the pieces behind him and those before him. */
import { cut } from '../workshop/artboard.ts';
import { blob, brush, oval } from '../workshop/curve.ts';
import { corner } from '../workshop/matrix.ts';
import { fill, form, glow, group, stroke } from '../workshop/paint.ts';
import { type Tone, tones, toyIn } from '../workshop/palette.ts';
import type { Pictures } from '../workshop/picture.ts';

/**
 * Draws the stroller in layers that a seated child can be put between. Chassis and shell lie
 * behind him, brim and bar before him, and each of the four is also cut into a picture of its own.
 * All share the park's coordinates, so the pieces fit together without being moved. Small helpers
 * make tubes, grips and wheels by laying narrower strokes or smaller ovals over wider ones, which
 * leaves the darker colour as an outline.
 */
const toy = (tone: Tone, more = {}) => toyIn(tone, 1.7, { shadeX: -2.4, shadeY: -3, drop: [0.3, 0.6], ...more });
const steel = { ink: '#36405C', base: '#8FA0C2', light: '#C3CFE6' };
/**
 * Three strokes on one path. At the usual width of 5 they are 8, 5 and 1.5 wide: the first leaves
 * an outline of 1.5 on either side, and the last is a gleam shifted up and left.
 */
const tube = (path: string, wide = 5) =>
  stroke(path, steel.ink, wide + 3) + stroke(path, steel.base, wide) + stroke(path, steel.light, wide * 0.3, 'transform="translate(-.8 -.8)"');
const grip = (path: string, wide: number) => stroke(path, tones.sun.ink, wide + 3) + stroke(path, tones.sun.base, wide);

function wheel(x: number, y: number, radius: number) {
  // Each line is a whole diameter, so four turns give eight spokes. They end at 0.58 of the
  // radius, inside the pale disc of 0.64, and the hub covers their crossing.
  const spokes = [0, 45, 90, 135].map(turn => group(`rotate(${turn} ${x} ${y})`, stroke(`M${x - radius * 0.58} ${y}H${x + radius * 0.58}`, '#AEB9CF', 2)));
  return (
    form(oval(x, y, radius), { fill: '#5E6C8C', shade: '#4A5675', ink: steel.ink, line: 1.7, shadeX: -2.4, shadeY: -3, drop: [0, 0.3] }) +
    fill(oval(x, y, radius * 0.64), '#F4F1E8') +
    spokes.join('') +
    fill(oval(x, y, radius * 0.2), tones.sun.base, `stroke="${tones.sun.ink}" stroke-width="1.2"`)
  );
}

/**
 * The wheels come last and cover the lower ends of the crossed tubes.
 */
const chassis = glow(192, 468.4, 102, 7, '#23473A', 0.5, 0.7) + tube('M156 404L258 452') + tube('M242 404L144 452') + wheel(142, 453, 19) + wheel(258, 453, 19);

// the hood opens to the right, round his head; the seat leans back as he does
const hood = blob([115, 322, 'c'], [107.6, 284], [118, 247], [147, 221], [186, 217], [226, 236, 'c'], [212, 264], [192, 300], [176, 332, 'c'], [140, 334]);
const lining = blob([128, 318], [117, 284], [128, 252], [156, 232], [194, 228], [219, 240], [204, 270], [186, 302], [168, 328]);
const padding = blob([140, 320], [130, 286], [140, 257], [164, 240], [194, 236], [211, 244], [198, 270], [180, 304], [164, 326]);
const seat = blob(
  [113, 318, 'c'],
  [144, 328],
  [164, 352],
  [182, 371],
  [212, 377],
  [246, 373, 'c'],
  [263, 381],
  [262, 396],
  [240, 403],
  [190, 405],
  [146, 388],
  [120, 354],
);
const cushion = fill(brush([114, 321, 6], [143, 331, 7], [162, 355, 7], [182, 375, 7], [212, 381, 7], [250, 376, 6]), '#FFF3DC');
/**
 * The order gives the depth: lining and padding lie within the hood, each smaller than the one
 * before, so a rim of each stays visible. The seat then covers their lower ends.
 */
const shell =
  tube('M138 380L107 330') +
  grip('M106.6 334L105 302', 3.6) +
  form(hood, toy('coral')) +
  fill(lining, '#C9525A') +
  fill(padding, '#DC6A66') +
  form(seat, toy('coral', { inner: cushion })) +
  tube('M254 394L274 424Q278 429 284 427', 4.4);

const brim = form(
  brush([122, 308.6, 6], [121.6, 280, 9], [132, 254.4, 10], [160, 237.4, 9], [193, 235.6, 5]),
  toy('coral', { fill: '#FFB39F', shade: '#F08F7E' }),
);
const bar = grip('M141 330.4L232 336.6', 5.4) + stroke('M147 329.6L222 334.6', '#FFE9A8', 1.4);

/**
 * Whoever is seated belongs between these two strings; joined directly, they give the empty
 * stroller.
 */
export const [behind, before] = [chassis + shell, brim + bar];
const stroller = behind + before;
export const pictures: Pictures = {
  _strollerChassis: cut('_strollerChassis', chassis, corner({ x: 86.6, y: 398.9, scale: 0.485 })),
  _strollerShell: cut('_strollerShell', shell, corner({ x: 100.9, y: 208.2, scale: 0.58 })),
  _strollerBar: cut('_strollerBar', bar, corner({ x: 135.5, y: 324.7, scale: 0.232 })),
  _strollerBrim: cut('_strollerBrim', brim, corner({ x: 114.1, y: 227.9, scale: 0.352 })),
};
/**
 * The shift and the scale of 3 show x from 85 to 305 and y from 203 to 483, which takes in wheels
 * and shadow.
 */
export const views = { stroller: { width: 660, height: 840, art: `<g transform="scale(3) translate(-85 -203)">${stroller}</g>` } };
