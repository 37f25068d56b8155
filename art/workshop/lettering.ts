/** Lettering as outlines, so that no picture needs a font. y is the baseline. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Font } from 'opentype.js';
import { oval, rounded } from './curve.ts';
import { daisy } from './daisy.ts';
import { clip, crescent, fill, group, linear, type Paint } from './paint.ts';

/** Baloo 2 for everything short, heavy in titles; the narrower Fredoka for reading. */
const files = { plain: ['baloo-2', 600], heavy: ['baloo-2', 800], reading: ['fredoka', 500] } as const;
export type Face = keyof typeof files;
/** height of the capitals, in parts of the type size */
export const capital: Record<Face, number> = { plain: 0.615, heavy: 0.617, reading: 0.689 };

const loaded = new Map<Face, Font>();
export function font(face: Face) {
  if (!loaded.has(face)) {
    const [family, weight] = files[face];
    const { buffer, byteOffset, length } = readFileSync(
      createRequire(import.meta.url).resolve(`@fontsource/${family}/files/${family}-latin-${weight}-normal.woff`),
    );
    loaded.set(face, opentype.parse(buffer.slice(byteOffset, byteOffset + length) as ArrayBuffer));
  }
  return loaded.get(face)!;
}

export const textWidth = (text: string, size: number, face: Face = 'plain') => font(face).getAdvanceWidth(text, size);
/** the outline of a line that starts at x */
function outline(text: string, x: number, y: number, size: number, face: Face = 'plain') {
  // written here, because the library's own writer turns numbers very near to whole ones into NaN
  const { commands } = font(face).getPath(text, x, y, size);
  return commands
    .map(({ type, x1, y1, x2, y2, x, y }) => type + [x1, y1, x2, y2, x, y].flatMap(value => (value === undefined ? [] : [rounded(value)])).join(' '))
    .join('');
}

/** One line of text; anchor 0 starts it at x, 0.5 centres it there, 1 ends it there. */
export function label(
  text: string,
  x: number,
  y: number,
  size: number,
  colour: Paint,
  { face = 'plain', anchor = 0.5 }: { face?: Face; anchor?: number } = {},
) {
  return fill(outline(text, x - textWidth(text, size, face) * anchor, y, size, face), colour);
}

// Titles: every letter stands for itself, all rims lie below all letters, so that they run together.
const glazes = {
  sun: ['#FFEB9C', '#FFCB45', '#F5A42B'],
  cream: ['#FFFFFF', '#FFF9EA', '#FFDFA8'],
  coral: ['#FFB9A6', '#FF8872', '#E8605C'],
  mint: ['#B5F2E6', '#5AD6CB', '#2DB5AE'],
} as const;
export type Glaze = keyof typeof glazes;
/** Tilts in degrees and lifts in parts of the size are taken in turn; tight is added between letters. */
export interface Dance {
  tilts?: readonly number[];
  lifts?: readonly number[];
  tight?: number;
}
/** x is the left edge */
export type TitleWord = readonly [text: string, x: number, y: number, size: number, colour: Glaze, dance?: Dance];

export const titleWidth = (text: string, size: number, tight = -0.01) =>
  [...text].reduce((sum, sign) => sum + textWidth(sign, size, 'heavy') + tight * size, 0);
/** a word of a title with its middle at x */
export const centred = (text: string, x: number, y: number, size: number, colour: Glaze, dance: Dance = {}): TitleWord => [
  text,
  x - titleWidth(text, size, dance.tight) / 2,
  y,
  size,
  colour,
  dance,
];

function letters([text, left, y, size, colour, dance = {}]: TitleWord) {
  const { tilts = [-3, 2, -1, 3], lifts = [0, -0.03, 0.02, -0.02], tight = -0.01 } = dance;
  let x = left;
  return [...text].map((sign, i) => {
    const width = textWidth(sign, size, 'heavy');
    const how = `translate(${(x + width / 2).toFixed(2)} ${(y + lifts[i % lifts.length] * size).toFixed(2)}) rotate(${tilts[i % tilts.length]})`;
    x += width + tight * size;
    // an i wears a daisy for its dot
    return { sign, how, size, colour, dotted: sign === 'i', path: outline(sign === 'i' ? 'ı' : sign, -width / 2, 0, size, 'heavy') };
  });
}
/** A title that bounces; thick is its rim in parts of the size. */
export function title(words: readonly TitleWord[], { rim = '#0F5565', deep = '#0A3F4D', thick = 0.17 } = {}) {
  const all = words.flatMap(letters).filter(({ sign }) => sign !== ' ');
  const ring = (colour: string, more: number, down: number) =>
    all.map(({ how, path, size, dotted }) => {
      const shape = path + (dotted ? oval(0, -size * 0.66, size * 0.1) : '');
      return group(
        how,
        // outlines of letters are not closed, so their ends need round caps
        fill(
          shape,
          colour,
          `transform="translate(0 ${size * down})" stroke="${colour}" stroke-width="${size * (thick + more)}" stroke-linejoin="round" stroke-linecap="round"`,
        ),
      );
    });
  const sweet = all.map(({ how, path, size, colour, dotted }) => {
    const [light, base, shade] = glazes[colour];
    const body = fill(path, linear(0, -size * 0.64, 0, size * 0.1, light, base)) + clip(path, crescent(path, -size * 0.022, -size * 0.03, shade));
    return group(how, body, dotted ? daisy(0, -size * 0.66, size * 0.125, 12) : '');
  });
  return [...ring(deep, 0.02, 0.055), ...ring(rim, 0, 0), ...sweet].join('');
}
