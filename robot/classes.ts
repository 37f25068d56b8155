/** Every class of the game in a library of its own, with a host that does nothing. */
import { existsSync, readFileSync } from 'node:fs';
import { classes } from '../src/controller/classes.ts';
import type { Game } from '../src/library/game.ts';
import { givenNames } from '../src/library/given-names.ts';
import * as outlines from '../src/library/outlines.ts';
import { Library, type Pictures } from '../src/stage/index.ts';
import { quietGame } from './quiet-game.ts';

export function picturesOnDisk(): Pictures {
  const file = new URL('../www/outlines.bin', import.meta.url);
  if (existsSync(file)) outlines.load(readFileSync(file));
  return outlines.pictures;
}

export function everyClass(): Library<Game> {
  const library = new Library<Game>(picturesOnDisk()).define(...classes, ...givenNames);
  library.host = quietGame(library);
  return library;
}
