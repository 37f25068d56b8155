/** Sets words as outlines, so that they look the same everywhere and no font is needed. */
import type { Drawn } from '../stage/index.ts';
import { type Letter, letters, tall } from './letters.gen.ts';

/** "reading" for sentences, "heavy" for titles */
export type Face = keyof typeof letters;
export interface Lettering {
  face?: Face;
  fill?: string;
}
export interface Setting extends Lettering {
  /** left edge, middle or right edge of the lines, by align; and the first baseline */
  x: number;
  y: number;
  /** height of the capitals; "fit" makes a single line as wide as the width */
  size: number | 'fit';
  /** breaks a text into lines of this width */
  width?: number;
  /** "both" sets all lines but the last to both edges of the width */
  align?: 'left' | 'middle' | 'right' | 'both';
  /** from baseline to baseline */
  leading?: number;
  /** how much the letters are drawn in */
  narrow?: number;
  /** how far they move apart, by the height of the capitals */
  apart?: number;
}

const spell = (text: string, face: Face): Letter[] =>
  [...text].map(sign => {
    const letter = (letters[face] as Record<string, Letter>)[sign];
    if (!letter) throw new Error(`The face "${face}" lacks the letter "${sign}": add it to art/words.ts`);
    return letter;
  });
const wide = (text: string, face: Face) => spell(text, face).reduce((sum, [width]) => sum + width, 0);
/** where a line is inked: left, top, right, bottom; all edges are those of the ink */
function ink(text: string, face: Face): [number, number, number, number] {
  const all = spell(text, face).filter(letter => letter[5]);
  const last = all.at(-1)!;
  return [all[0][1], Math.min(...all.map(l => l[2])), wide(text, face) - last[0] + last[3], Math.max(...all.map(l => l[4]))];
}
function row(text: string, face: Face, x: number, y: number, gap = 0, apart = 0): string {
  let path = '';
  for (const [width, , , , , outline] of spell(text, face)) {
    if (outline) path += `M${Math.round(x)} ${Math.round(y)}${outline}`;
    x += width + (outline ? apart : gap);
  }
  return path;
}
function broken(text: string, room: number, face: Face): string[] {
  const lines: string[] = [];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length && wide(longer, face) <= room) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** A text, broken to the width if there is one, or given lines that are kept. */
export function words(text: string | readonly string[], how: Setting): Drawn {
  const { x, y, size, width = 0, align = 'left', narrow = 1, apart = 0, face = 'reading', fill = '#000000' } = how;
  const fitted = size === 'fit' && typeof text === 'string' && ink(text, face);
  const scale = fitted ? width / (fitted[2] - fitted[0] + apart * tall * (text.length - 1)) : Number(size) / tall;
  const { leading = scale * tall * 2 } = how;
  const room = width / scale / narrow;
  const lines = typeof text !== 'string' ? text : width && !fitted ? broken(text, room, face) : [text];
  const draw = lines.map((line, i) => {
    const [left, , right] = ink(line, face);
    const gap = align === 'both' && i < lines.length - 1 ? (room - right + left) / (line.split(' ').length - 1) : 0;
    if (gap < -wide(' ', face) / 4) throw new Error(`"${line}" is too long for a line of ${width}`);
    const start = align === 'middle' ? (left + right) / 2 : align === 'right' ? right : left;
    return row(line, face, -start, (i * leading) / scale, gap, apart * tall);
  });
  return { draw: draw.join(''), fill, x, y, sx: scale * narrow, sy: scale };
}

/** words with a rim of another colour, from the back to the front */
export const rimmed = (text: Drawn, wide: number, fill = '#FFFFFF', copies = 12): Drawn[] => [
  ...Array.from({ length: copies }, (_, i) => {
    const turn = (2 * i * Math.PI) / copies;
    return { ...text, x: text.x! + wide * Math.cos(turn), y: text.y! + wide * Math.sin(turn), fill };
  }),
  text,
];

/** for words that reach the screen through a mirror */
export type Turned = 'mirrored' | 'upside down';

/** Lines in the middle of one another that fill a box with their ink. */
export function wordsIn(
  [left, top, right, bottom]: readonly [left: number, top: number, right: number, bottom: number],
  lines: readonly string[],
  { face = 'reading', fill = '#000000', turned }: Lettering & { turned?: Turned } = {},
): Drawn {
  const inks = lines.map(line => ink(line, face));
  const [first, last] = [inks[0], inks.at(-1)!];
  const sx = (right - left) / Math.max(...inks.map(([from, , to]) => to - from));
  // one line is as tall as it comes, more of them share the height
  const pitch = lines.length > 1 ? ((bottom - top) / sx - last[3] + first[1]) / (lines.length - 1) : 0;
  const sy = (bottom - top) / (last[3] + pitch * (lines.length - 1) - first[1]);
  const draw = lines.map((line, i) => row(line, face, -(inks[i][0] + inks[i][2]) / 2, i * pitch - first[1]));
  const x = (left + right) / 2;
  return {
    draw: draw.join(''),
    fill,
    x,
    y: turned === 'upside down' ? bottom : top,
    sx: turned === 'mirrored' ? -sx : sx,
    sy: turned === 'upside down' ? -sy : sy,
  };
}
