/**
 * Gathers everything that is drawn. A drawing file lies in a folder beside this one and exports any of these:
 *   pictures       the game's pictures by id
 *   pagePictures   pictures of the page round the game, by file name
 *   places         data for the rig in src/characters
 *   views          whole figures or screens, only to be looked at
 */
import { readdirSync } from 'node:fs';
import { pictureSizes } from '../src/library/picture-sizes';
import type { Places } from './workshop/artboard';
import type { Picture, PictureId, Pictures } from './workshop/picture';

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
  /** files that failed, pictures drawn twice or at a wrong size */
  faults: string[];
}

const here = new URL('.', import.meta.url);
const paths = () =>
  readdirSync(here, { recursive: true, encoding: 'utf8' })
    .map(path => path.replaceAll('\\', '/'))
    .filter(path => /^(?!workshop\/)[^/]+\/.*(?<!\.d|\.test)\.ts$/.test(path))
    .map(path => path.slice(0, -3))
    .sort();

export async function gather(): Promise<Gathered> {
  const [files, pictures, faults]: [Gathered['files'], Gathered['pictures'], string[]] = [new Map(), new Map(), []];
  for (const file of paths()) {
    try {
      files.set(file, await import(new URL(`${file}.ts`, here).href));
    } catch (error) {
      faults.push(`art/${file}.ts: ${error instanceof Error ? error.message : error}`);
      continue;
    }
    for (const [id, picture] of Object.entries(files.get(file)!.pictures ?? {}) as [PictureId, Picture][]) {
      const other = pictures.get(id);
      const size = pictureSizes[id];
      if (!size) faults.push(`art/${file}.ts: the game has no picture ${id}`);
      else if (picture.width !== size[0] || picture.height !== size[1]) faults.push(`art/${file}.ts: ${id} must be ${size.join(' × ')} pixels`);
      else if (other) faults.push(`${id} is drawn twice, in art/${other.file}.ts and art/${file}.ts`);
      else pictures.set(id, { ...picture, file });
    }
  }
  return { files, pictures, faults };
}
