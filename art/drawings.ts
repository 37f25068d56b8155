/**
 * Gathers everything that is drawn. A drawing file lies in a folder beside this one and exports any of these:
 *   pictures       the game's pictures by id
 *   pagePictures   pictures of the page round the game, by file name
 *   places         data for the rig in src/characters
 *   views          whole figures or screens, only to be looked at
 */
import { readdirSync } from 'node:fs';
import { pictureSizes } from '../src/library/picture-sizes.ts';
import type { Places } from './workshop/artboard.ts';
import type { Picture, PictureId, Pictures } from './workshop/picture.ts';

export interface Drawing {
  pictures?: Pictures;
  pagePictures?: Record<string, Picture>;
  places?: Places | Record<string, unknown>;
  views?: Record<string, Picture>;
}
export interface Gathered {
  /** each file's path without ending, such as figures/matt/side */
  files: Map<string, Drawing>;
  pictures: Map<PictureId, Picture & { file: string }>;
  /** files that gave nothing, for whatever reason */
  failed: string[];
  /** what went wrong in them; pictures drawn twice, at a wrong size or not at all */
  faults: string[];
}

const here = new URL('.', import.meta.url);
const paths = () =>
  readdirSync(here, { recursive: true, encoding: 'utf8' })
    .map(path => path.replaceAll('\\', '/'))
    .filter(path => /^(?!workshop\/)[^/]+\/.*(?<!\.d|\.test)\.ts$/.test(path))
    .map(path => path.slice(0, -3))
    .sort();

/** The line of a drawing on which it failed, and why. */
function told(file: string, error: unknown): string {
  const { message, stack = '' } = error instanceof Error ? error : new Error(`${error}`);
  return `${/art\/(?!workshop\/)[^/:()]+\/[^:()]+\.ts:\d+/.exec(stack.replace(message, '')) ?? `art/${file}.ts`}: ${message}`;
}

/** A drawing that shows others gathers them without itself. */
export async function gather(itself?: string): Promise<Gathered> {
  const [files, pictures, failed, faults]: [Gathered['files'], Gathered['pictures'], string[], string[]] = [new Map(), new Map(), [], []];
  const drawn = new Set<string>();
  const errors = new Set<unknown>();
  for (const file of paths()) {
    if (file === itself) continue;
    try {
      files.set(file, await import(new URL(`${file}.ts`, here).href));
    } catch (error) {
      failed.push(file);
      // whoever uses a faulty drawing fails with the same error
      if (!errors.has(error)) faults.push(told(file, error));
      errors.add(error);
      continue;
    }
    for (const [id, picture] of Object.entries(files.get(file)!.pictures ?? {}) as [PictureId, Picture][]) {
      drawn.add(id);
      const other = pictures.get(id);
      const size = pictureSizes[id];
      if (!size) faults.push(`art/${file}.ts: the game has no picture ${id}`);
      else if (picture.width !== size[0] || picture.height !== size[1]) faults.push(`art/${file}.ts: ${id} must be ${size.join(' × ')} pixels`);
      else if (other) faults.push(`${id} is drawn twice, in art/${other.file}.ts and art/${file}.ts`);
      else pictures.set(id, { ...picture, file });
    }
  }
  const missing = Object.keys(pictureSizes).filter(id => !drawn.has(id));
  if (missing.length) faults.push(`No drawing in art/ gives ${missing.join(', ')}`);
  return { files, pictures, failed, faults };
}
