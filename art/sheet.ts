/*
 * Writes one PNG that shows many pictures in rows. Each picture is rendered in turn, read back
 * from its file and embedded, while a running position places it like a word on a line. The height
 * is known only after the last one, so background and page are put together at the end.
 */
import { readFile, writeFile } from 'node:fs/promises';
import { Resvg } from '@resvg/resvg-js';
import { render, svg } from './engine.ts';
import { box } from './workshop/curve.ts';
import { label, textWidth } from './workshop/lettering.ts';
import { fill, moved } from './workshop/paint.ts';
import type { Picture } from './workshop/picture.ts';

/** Pictures side by side with their names, each at most `size` large; on a background, if one is given. */
export async function contactSheet(
  out: string,
  items: readonly (readonly [name: string, picture: Picture])[],
  { background, size = 200 }: { background?: Picture; size?: number } = {},
) {
  const [width, gap, foot] = [1600, 14, 20];
  let [x, y, tall] = [gap, gap, 0];
  const drawn: string[] = [];
  for (const [name, picture] of items) {
    // The smallest of three limits: never enlarged, no side above `size`, and never wider than the
    // page between its margins. At a `size` of 200, a picture of 800 × 480 gets 0.25 and becomes
    // 200 × 120.
    const scale = Math.min(1, size / Math.max(picture.width, picture.height), (width - 2 * gap) / picture.width);
    const [wide, high] = [picture.width * scale, picture.height * scale];
    const title = `${name}  ${picture.width}×${picture.height}`;
    // A caption can be wider than its picture, so the wider of the two keeps the place.
    const room = Math.max(wide, textWidth(title, 11));
    // Starts a new row below the tallest picture of this one and its caption, and resets `tall`
    // for the next.
    if (x + room > width - gap) [x, y, tall] = [gap, y + tall + foot + gap, 0];
    const { file } = await render(picture);
    const image = `<image width="${wide}" height="${high}" href="data:image/png;base64,${(await readFile(file)).toString('base64')}"/>`;
    const frame = `<path d="${box(0, 0, wide, high)}" fill="none" stroke="#3C4A5E" stroke-width=".5" stroke-dasharray="3 3" opacity=".5"/>`;
    drawn.push(moved(x, y, image + frame + label(title, 0, high + 13, 11, '#3C4A5E', { anchor: 0 })));
    x += room + gap;
    tall = Math.max(tall, high);
  }
  // Adds the last row, which no line break has counted yet. Without any pictures this gives 48.
  const height = Math.ceil(y + tall + foot + gap);
  const tiles: string[] = [];
  if (background) {
    const { file } = await render(background);
    const href = `data:image/png;base64,${(await readFile(file)).toString('base64')}`;
    // Tiles start at the upper left, and the page cuts off those that run over its edges.
    for (let top = 0; top < height; top += background.height)
      for (let left = 0; left < width; left += background.width)
        tiles.push(`<image x="${left}" y="${top}" width="${background.width}" height="${background.height}" href="${href}"/>`);
  }
  const art = fill(box(0, 0, width, height), '#F4F1E8') + tiles.join('') + drawn.join('');
  await writeFile(out, new Resvg(svg(width, height, art), { font: { loadSystemFonts: false } }).render().asPng());
}
