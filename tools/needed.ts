/** In which order the game needs its pictures and sounds. */
import { classes } from '../src/controller/classes.ts';
import { levels } from '../src/controller/levels.ts';
import type { Game } from '../src/library/game.ts';
import { pictures } from '../src/library/outlines.ts';
import { type SoundId, sounds } from '../src/library/sounds.ts';
import { Library } from '../src/stage/index.ts';

const library = new Library<Game>(pictures).define(...classes);

/** a class and, for a card, the only frame that it shows */
type Screen = readonly [name: string, frame?: number];
interface Part {
  screens: readonly Screen[];
  heard: readonly string[];
}

/** names of all that a screen can show, whole and in part */
function shownBy([screen, frame]: Screen): Set<string> {
  const { slots, lists, listAt } = library.sheet(screen);
  const first = frame === undefined ? slots : Array.from(lists[listAt[frame]], slot => slots[slot]);
  const shown = new Set(first.flatMap(({ thing }) => ('of' in thing ? thing.of : [])));
  for (const name of shown) for (const { thing } of library.sheet(name).slots) if ('of' in thing) shown.add(thing.of);
  return shown;
}

const title: Part = { screens: [['Welcome']], heard: ['WelcomeSound_Playden', 'ClickSound_Playden'] satisfies SoundId[] };
const [first, second, ...later] = levels.map(({ scene, music }, i): Part => ({ screens: [['LevelInstruction', i], [scene]], heard: [music.id] }));
const end: Part = { screens: [['YouWinScreen']], heard: ['WinSound_Playden'] satisfies SoundId[] };
const music = new Set([second, ...later, end].flatMap(({ heard }) => heard));

/** Ids for each part of the day, in its order. Voices and noises are small: all come with the first level. */
export function needed(): string[][] {
  const withFirst: Part = { screens: [...first.screens, ['Levelup']], heard: Object.keys(sounds).filter(id => !music.has(id)) };
  const withSecond: Part = { screens: [['InstructionScreen'], ['CreditScreen'], ...second.screens], heard: second.heard };
  const taken = new Set<string>();
  return [title, withFirst, withSecond, ...later, end].map(({ screens, heard }) => {
    const ids = new Set([...heard, ...screens.flatMap(screen => [...shownBy(screen)])].filter(id => !taken.has(id)));
    for (const id of ids) taken.add(id);
    return [...ids];
  });
}
