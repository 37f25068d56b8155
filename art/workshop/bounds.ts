/*
 * Measures a drawing by rendering it to pixels and finding the outermost ones that show, first
 * coarsely and then close up. Results are kept under a hash of the drawing, read from disk when
 * the module loads and written back as the process exits if anything new was measured.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

/** What a drawing covers, in its own units. */
export type Bounds = readonly [left: number, top: number, right: number, bottom: number];

const file = '.cache/art/bounds.json';
const known: Record<string, Bounds> = (() => {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return {};
  }
})();
let learnt = false;
process.on('exit', () => {
  if (!learnt) return;
  mkdirSync('.cache/art', { recursive: true });
  // Written under a name of its own and then renamed, so a run that reads meanwhile finds the old
  // file or the new one, not half of one.
  writeFileSync(`${file}.${process.pid}`, JSON.stringify(known));
  renameSync(`${file}.${process.pid}`, file);
});

/** looks at the box from left, top with the given side, as so many pixels */
function look(art: string, left: number, top: number, side: number, pixels: number, faintest: number): Bounds | undefined {
  const view = `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels}" height="${pixels}" viewBox="${left} ${top} ${side} ${side}">${art}</svg>`;
  const data = new Uint32Array(new Uint8Array(new Resvg(view, { font: { loadSystemFonts: false } }).render().pixels).buffer);
  let [from, to, first, last] = [pixels, -1, -1, -1];
  for (let y = 0; y < pixels; y++) {
    for (let x = 0; x < pixels; x++) {
      // The top byte of each number is the pixel's alpha, as the bytes come in the order RGBA on a
      // little-endian machine.
      if (data[y * pixels + x] >>> 24 <= faintest) continue;
      if (first < 0) first = y;
      last = y;
      if (x < from) from = x;
      if (x > to) to = x;
    }
  }
  const unit = side / pixels;
  // The + 1 takes in the far edge of the last pixel.
  return to < 0 ? undefined : [left + from * unit, top + first * unit, left + (to + 1) * unit, top + (last + 1) * unit];
}

/** Looks roughly within 1200 units round the origin, then closely at what it found. */
export function bounds(art: string): Bounds {
  // The key covers the drawing alone, so after a change to the measuring the cache file has to be
  // deleted.
  const key = createHash('sha1').update(art).digest('base64url');
  if (known[key]) return known[key];
  const rough = look(art, -1200, -1200, 2400, 800, 0);
  if (!rough) throw new Error(`Nothing to be seen in ${art.slice(0, 200)}`);
  const [left, top, right, bottom] = rough;
  // A rough pixel is 3 units wide, hence 3 units of room all round. Alpha up to 12 is ignored
  // here; a drawing fainter than that keeps its rough box.
  const found = look(art, left - 3, top - 3, Math.max(right - left, bottom - top) + 6, 800, 12) ?? rough;
  learnt = true;
  known[key] = found;
  return found;
}
