/** Every class of the game in a library of its own, with a host that does nothing. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Classes, Game } from '../src/library/game.ts';
import { givenNames } from '../src/library/given-names.ts';
import * as outlines from '../src/library/outlines.ts';
import { Library, type Pictures } from '../src/stage/index.ts';
import { quietGame } from './quiet-game.ts';

/**
 * The project's folder, one above this one; all paths below are taken from here, wherever the
 * command is started.
 */
const root = new URL('../', import.meta.url);

export function picturesOnDisk(): Pictures {
  // Without this file nothing is loaded, and the pictures are returned as they stand.
  const file = new URL('www/outlines.bin', root);
  if (existsSync(file)) outlines.load(readFileSync(file));
  return outlines.pictures;
}

/** While one family is broken, the others can still be looked at. */
async function families(): Promise<Classes> {
  // One import brings all families, but fails as a whole if one of them does. Only then is each
  // family's index.ts imported by itself, so that an error costs no more than its own classes.
  try {
    return (await import('../src/controller/classes.ts')).classes;
  } catch {
    const all: Classes[] = [];
    for (const room of ['library', 'characters', 'levels'])
      for (const family of readdirSync(new URL(`src/${room}`, root))) {
        const file = `src/${room}/${family}/index.ts`;
        if (!existsSync(new URL(file, root))) continue;
        try {
          // A family that exports no clips counts as an empty list.
          all.push((await import(new URL(file, root).href)).clips ?? []);
        } catch (error) {
          console.error(`Left out, for it is broken: ${file}: ${String(error).split('\n').slice(0, 2).join(' ')}`);
        }
      }
    return all.flat();
  }
}

export async function everyClass(): Promise<Library<Game>> {
  const library = new Library<Game>(picturesOnDisk());
  // Defined one at a time: a class that is refused is reported, and those after it still get in.
  for (const art of [...(await families()), ...givenNames]) {
    try {
      library.define(art);
    } catch (error) {
      console.error(String(error));
    }
  }
  // Comes last, because the quiet game is made from the library that it serves.
  library.host = quietGame(library);
  return library;
}
