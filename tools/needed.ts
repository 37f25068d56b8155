/** In which order the game needs its pictures and sounds. */
import { classes } from '../src/controller/classes.ts';
import { levels } from '../src/controller/levels.ts';
import type { Game } from '../src/library/game.ts';
import { pictureSizes } from '../src/library/picture-sizes.ts';
import { type SoundId, sounds } from '../src/library/sounds.ts';
import { Library } from '../src/stage/index.ts';

const sizes: Readonly<Record<string, readonly [number, number]>> = pictureSizes;
const library = new Library<Game>({ size: id => sizes[id], solid: () => false }).define(...classes);

/** all that a screen can show, whole and in part */
function shownBy(screen: string): Set<string> {
  const shown = new Set([screen]);
  for (const name of shown) for (const { thing } of library.sheet(name).slots) if ('of' in thing) shown.add(thing.of);
  return shown;
}

const [first, ...later] = levels.map(({ scene, music }) => ({ screens: [scene], music: [music.id as SoundId] }));
first.screens.unshift('Welcome', 'LevelInstruction', 'InstructionScreen', 'CreditScreen', 'Levelup');
const end = { screens: ['YouWinScreen'], music: ['WinSound_Playden' as SoundId] };

/** Ids for each part of the day: what comes before level 2, then level by level. Voices and noises are small and come first. */
export function needed(): string[][] {
  const laterMusic = new Set([...later, end].flatMap(({ music }) => music));
  const taken = new Set<string>();
  return [first, ...later, end].map(({ screens, music }, part) => {
    const heard = part ? music : Object.keys(sounds).filter(id => !laterMusic.has(id as SoundId));
    const ids = new Set([...heard, ...screens.flatMap(screen => [...shownBy(screen)])].filter(id => !taken.has(id)));
    for (const id of ids) taken.add(id);
    return [...ids];
  });
}
