/**
 * Wynna's pop-up toy: she pushes the handle down, and a ball pops out of the yellow mouth.
 * Drawn in the units of its body, whose middle is the origin; balls behind the body show through the glass.
 */
import { ball } from '../toys/ball.ts';
import { cut, filled } from '../workshop/artboard.ts';
import { blob, brush, oval, roundedBox } from '../workshop/curve.ts';
import { corner, multiply, place } from '../workshop/matrix.ts';
import { clip, fill, form, glow, group, moved, stroke } from '../workshop/paint.ts';
import { sweets, type Tone, tones, toyIn } from '../workshop/palette.ts';
import type { Pictures } from '../workshop/picture.ts';

/** unlike her dress and the lawn, before which it stands */
export const shell: Tone = 'violet';
const line = 4.4;
const toy = (tone: Tone, more = {}) => toyIn(tone, line, { shadeX: -6, shadeY: -6, drop: [0.2, 0.5], ...more });
const plain = (x: number, y: number, radius: number, { light, base, shade, ink }: { light: string; base: string; shade: string; ink: string }) =>
  fill(oval(x, y, radius), ink) +
  fill(oval(x - 0.4, y - 0.5, radius - 2.2), base) +
  fill(brush([x - radius * 0.5, y + radius * 0.62, 0.6], [x + radius * 0.2, y + radius * 0.7, 3.4], [x + radius * 0.72, y + radius * 0.2, 0.6]), shade) +
  fill(oval(x - radius * 0.34, y - radius * 0.42, radius * 0.24, radius * 0.15, -24), light);

/** balls that lie in a glass; the toy's own ball is a picture behind it */
export const heap = (spots: readonly (readonly [x: number, y: number, colour: keyof typeof sweets])[], radius = 15) =>
  spots.map(([x, y, colour]) => plain(x, y, radius, sweets[colour])).join('');
export function glass(x: number, y: number, radius: number, content: string) {
  const globe = oval(x, y, radius);
  const at = (u: number, v: number, wide: number) => [x + u * radius, y + v * radius, wide] as const;
  return (
    fill(globe, '#DDF6FF', 'opacity=".13"') +
    clip(globe, content + fill(`M${x - 99} ${y - 99}h198v198h-198Z${oval(x - 5, y - 7, radius)}`, '#5BB9D8', 'fill-rule="evenodd" opacity=".34"')) +
    stroke(globe, tones[shell].ink, line) +
    stroke(oval(x, y, radius - 3.4), '#EAFBFF', 2.4, 'opacity=".75"') +
    fill(brush(at(-0.78, -0.2, 1), at(-0.6, -0.56, 5.4), at(-0.16, -0.8, 1)), '#fff', 'opacity=".92"') +
    fill(oval(x - radius * 0.7, y + radius * 0.08, 3, 4.4), '#fff', 'opacity=".9"')
  );
}

/** a drawing with a hole in it */
export function outside(hole: string, art: string) {
  const id = `hole-${hole.length}-${art.length}`;
  return `<defs><clipPath id="${id}"><path clip-rule="evenodd" d="M-999-999H999V999H-999Z${hole}"/></clipPath></defs><g clip-path="url(#${id})">${art}</g>`;
}

const neck = { x: -33.7, y: -97.4 };
const globe = [10, 7, 50] as const;

/** bar and rod; the rod reaches down into the neck, however far she pulls */
const handle =
  form(roundedBox(-41, -124, 10, 62, 4), toy('white', { shadeX: -4, shadeY: 0 })) +
  form(roundedBox(-99, -137, 117, 22, 11), toy('coral')) +
  [-81, 0].map(x => fill(roundedBox(x - 9, -137, 18, 22, 4), tones.sun.base) + fill(roundedBox(x - 9, -121, 18, 6, 3), tones.sun.shade)).join('') +
  fill(roundedBox(-64, -133, 44, 4.6, 2.3), '#fff', 'opacity=".55"');
const rim = form(oval(neck.x, neck.y, 15.6, 6.8), toy('sun', { line: 3.4, shade: undefined })) + fill(oval(neck.x, neck.y + 0.4, 10.6, 3.8), tones[shell].ink);

function body() {
  const foot = blob([-56, 82, 'c'], [60, 82, 'c'], [65, 88], [62, 102, 'c'], [-58, 102, 'c'], [-61, 88]);
  const housing = blob(
    [-47, -88, 'c'],
    [-34, -82],
    [-20, -88, 'c'],
    [-16, -40, 'c'],
    [0, -20],
    [44, 6],
    [59, 40],
    [58, 66],
    [56, 88, 'c'],
    [-54, 88, 'c'],
    [-57, 30],
    [-52, -40],
  );
  const hollow = oval(...globe);
  const collar = blob(
    [neck.x - 18, neck.y, 'c'],
    [neck.x, neck.y + 8],
    [neck.x + 18, neck.y, 'c'],
    [neck.x + 18, neck.y + 15],
    [neck.x, neck.y + 23],
    [neck.x - 18, neck.y + 15],
  );
  const mouth = group(
    'translate(51 -35) rotate(48)',
    form(blob([-11, 22, 'c'], [-12, 8], [-15, -2, 'c'], [0, 3], [15, -2, 'c'], [12, 8], [11, 22, 'c']), toy('sun')),
    form(oval(0, -3, 15.6, 6.4), toy('sun', { shade: undefined, fill: tones.sun.light })),
    fill(oval(0, -2.6, 10.4, 3.6), tones.coral.ink),
  );
  return (
    outside(hollow, mouth + form(housing, toy(shell, { inner: fill(brush([-46, -60, 3], [-49, 0, 7], [-47, 60, 3]), '#fff', 'opacity=".42"') }))) +
    glass(
      ...globe,
      heap([
        [-18, 23, 'sun'],
        [6, 40, 'blue'],
        [35, 32, 'coral'],
        [13, 11, 'green'],
        [41, 3, 'sun'],
      ]),
    ) +
    form(collar, toy('sun')) +
    form(foot, toy('coral', { inner: fill(roundedBox(-46, 87, 56, 4.4, 2.2), '#fff', 'opacity=".5"') }))
  );
}

/** where its own ball lies, and how large */
const loaded = { x: -18, y: -17.6, radius: 16.3 };
/** the whole toy with its shadow, 174 × 251 large */
export const popToy = ({ pulled = 0, empty = false } = {}) =>
  glow(0, 104, 84, 10, '#23473A', 0.4, 0.6) + moved(0, -pulled, handle) + rim + (empty ? '' : ball(loaded.x, loaded.y, loaded.radius)) + body();

/** the ring's picture is always shown turned by this much */
const lean = -18.9;
const ring = multiply(place({ x: neck.x, y: neck.y, rot: lean }), corner({ x: -88 * 0.2375, y: -51 * 0.2375, scale: 0.2375 }));

export const pictures: Pictures = {
  _popToyHandle: cut('_popToyHandle', handle, multiply(place({ x: -40.3, y: -124.3 }), corner({ x: -63.8, y: -18.1, scale: 0.459 }))),
  _popToyBody: cut('_popToyBody', body(), corner({ x: -70.4, y: -108.7, scale: 0.497 })),
  _popToyRim: cut('_popToyRim', rim, ring),
  _popToyHeld: filled('_popToyHeld', popToy(), 4),
  _popToy: filled('_popToy', popToy(), 4),
};
