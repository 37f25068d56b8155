/** Turns pictures into files, several at a time, and keeps what it made by the content of the drawing. */
import { createHash } from 'node:crypto';
import { copyFile, link, mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import { cellSize } from '../src/library/outlines';
import type { Picture } from './workshop/picture';

export interface Rendered {
  /** the picture's file among the kept ones */
  file: string;
  bytes: number;
  /** drawn cells as turns, for src/library/outlines.ts */
  outline: Buffer;
  /** how many pixels the drawing reaches over its box: left, top, right, bottom */
  over: number[];
}

/** changes whenever pictures must be made anew although their drawings are the same */
const edition = 2;
const kept = '.cache/art';
const margin = 24;
sharp.concurrency(1);
sharp.cache(false);

export const svg = (width: number, height: number, art: string, view = [0, 0, width, height]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view.join(' ')}">${art}</svg>`;

/** Others may be drawing at the same time, so files appear whole or not at all. */
let drafts = 0;
const draft = (file: string) => `${file}.${process.pid}-${drafts++}`;
async function settle(file: string, content: Buffer | string) {
  const fresh = draft(file);
  await writeFile(fresh, content);
  await rename(fresh, file);
}

/** Looks at the strength of every pixel, the margin included. */
function measure(pixels: Buffer, width: number, height: number) {
  const [wide, tall, cell] = [width + 2 * margin, height + 2 * margin, cellSize(width, height)];
  const [columns, rows] = [Math.ceil(width / cell), Math.ceil(height / cell)];
  const drawn = new Uint8Array(columns * rows);
  const over = [0, 0, 0, 0];
  let solid = true;
  for (let y = 0, at = 3; y < tall; y++) {
    const [v, down] = [y - margin, y < margin || y >= margin + height];
    const row = down ? 0 : Math.floor(v / cell) * columns;
    for (let x = 0; x < wide; x++, at += 4) {
      const u = x - margin;
      const inside = !down && u >= 0 && u < width;
      if (inside && pixels[at] < 255) solid = false;
      if (pixels[at] <= 20) continue;
      if (inside) drawn[row + Math.floor(u / cell)]++;
      else for (const [side, far] of [-u, -v, u - width + 1, v - height + 1].entries()) if (far > over[side]) over[side] = far;
    }
  }
  const turns: number[] = [];
  for (let from = 0, state = false; from < drawn.length; state = !state) {
    let to = from;
    while (to < drawn.length && drawn[to] * 4 >= cell * cell === state) to++;
    for (let length = to - from; ; length -= 255) {
      turns.push(Math.min(length, 255));
      if (length < 255) break;
    }
    from = to;
  }
  return { over, solid, outline: Buffer.from(turns) };
}

export async function render({ width, height, art }: Picture, type: 'png' | 'jpg' = 'png'): Promise<Rendered> {
  const key = createHash('sha1').update(`${edition} ${width} ${height} ${art}`).digest('hex');
  const [file, notes] = [`${kept}/${key}.${type}`, `${kept}/${key}.json`];
  try {
    const { over, outline } = JSON.parse(await readFile(notes, 'utf8'));
    return { file, bytes: (await stat(file)).size, over, outline: Buffer.from(outline, 'base64') };
  } catch {
    // not made yet
  }
  const [wide, tall] = [width + 2 * margin, height + 2 * margin];
  const { pixels } = await renderAsync(svg(wide, tall, art, [-margin, -margin, wide, tall]), { font: { loadSystemFonts: false } });
  const { over, solid, outline } = measure(pixels, width, height);
  const image = sharp(pixels, { raw: { width: wide, height: tall, channels: 4, premultiplied: true } }).extract({ left: margin, top: margin, width, height });
  const data = {
    jpg: () => image.flatten({ background: '#fff' }).jpeg({ quality: 90, mozjpeg: true, chromaSubsampling: '4:4:4' }),
    // a palette would lay bands and grain over skies and walls
    scene: () => image.removeAlpha().png({ compressionLevel: 9 }),
    png: () => image.png({ palette: true, quality: 92, effort: 7 }),
  }[type === 'png' && solid ? 'scene' : type]();
  const made = await data.toBuffer();
  await settle(file, made);
  await settle(notes, JSON.stringify({ over, outline: outline.toString('base64') }));
  return { file, bytes: made.length, over, outline };
}

/** Puts a kept picture where the game looks for it. The two are one file, so one look tells whether it is there already. */
export async function show(file: string, place: string) {
  const [from, to] = await Promise.all([stat(file), stat(place).catch(() => undefined)]);
  if (from.ino === to?.ino) return;
  const fresh = draft(place);
  await link(file, fresh).catch(() => copyFile(file, fresh));
  await rename(fresh, place);
}

/** Works through a list, so many at a time. */
export async function each<Item>(items: readonly Item[], atOnce: number, work: (item: Item) => Promise<void>) {
  const queue = items.values();
  await Promise.all(
    Array.from({ length: atOnce }, async () => {
      for (const item of queue) await work(item);
    }),
  );
}
export const prepare = (...folders: string[]) => Promise.all([kept, ...folders].map(folder => mkdir(folder, { recursive: true })));
