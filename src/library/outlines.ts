import type { Pictures } from '../stage/index.ts';
import { type PictureId, pictureSizes } from './picture-sizes.ts';

/**
 * Which parts of a picture are drawn, for touches. A picture is laid out in square cells; its cells, row by row,
 * are stored as lengths of turns: so many empty, so many drawn, and so on. A byte of 255 goes on in the next one.
 */
export const cellSize = (width: number, height: number) => {
  const thin = Math.min(width, height);
  return thin < 32 ? 1 : thin < 80 ? 2 : 4;
};
export function grid(id: PictureId) {
  const [width, height] = pictureSizes[id];
  const cell = cellSize(width, height);
  return { cell, columns: Math.ceil(width / cell), rows: Math.ceil(height / cell) };
}

let data = new Uint8Array();
let starts: ReadonlyMap<PictureId, number> = new Map();
const opened = new Map<PictureId, Uint8Array>();

/** reads the turns from a place on until the cells are full; returns where the next picture begins */
function read(start: number, cells: number, turn?: (from: number, to: number, drawn: boolean) => void) {
  let at = start;
  let drawn = false;
  for (let cell = 0; cell < cells; drawn = !drawn) {
    const from = cell;
    while (data[at] === 255) cell += data[at++];
    cell += data[at++];
    if (!(cell <= cells)) throw new Error('The outlines do not fit the pictures: npm run art makes them anew');
    turn?.(from, cell, drawn);
  }
  return at;
}

/** Broken ones are refused as a whole. */
export function load(buffer: ArrayBuffer | Uint8Array) {
  data = new Uint8Array(buffer);
  starts = new Map();
  opened.clear();
  const found = new Map<PictureId, number>();
  let at = 0;
  for (const id of Object.keys(pictureSizes) as PictureId[]) {
    const { columns, rows } = grid(id);
    found.set(id, at);
    at = read(at, columns * rows);
  }
  starts = found;
}

/** whether the picture is drawn at a point, in its own pixels; until outlines are loaded, everywhere */
export function solid(id: PictureId, x: number, y: number) {
  const [width, height] = pictureSizes[id];
  if (!(x >= 0 && y >= 0 && x < width && y < height)) return false;
  const start = starts.get(id);
  if (start === undefined) return true;
  const { cell, columns, rows } = grid(id);
  let cells = opened.get(id);
  if (!cells) {
    const filled = new Uint8Array(columns * rows);
    read(start, filled.length, (from, to, drawn) => drawn && filled.fill(1, from, to));
    opened.set(id, filled);
    cells = filled;
  }
  return cells[Math.floor(y / cell) * columns + Math.floor(x / cell)] === 1;
}

/** the game's pictures, as a stage wants to know them */
export const pictures: Pictures = {
  size: id => pictureSizes[id as PictureId],
  solid: (id, x, y) => solid(id as PictureId, x, y),
};
