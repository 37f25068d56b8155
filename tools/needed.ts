/** In which order the game needs its pictures and sounds. */
import { classes } from '../src/controller/classes.ts';
import { levels } from '../src/controller/levels.ts';
import type { Game } from '../src/library/game.ts';
import { fileId } from '../src/library/given-ids.ts';
import { pictures } from '../src/library/outlines.ts';
import { isHeardIn, type SoundId, sounds } from '../src/library/sounds.ts';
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

const tunes = new Set<string>(['WelcomeSound_Playden', 'WinSound_Playden', ...levels.map(({ music }) => music.id)] satisfies SoundId[]);
const noisesOf = (level: number) => (Object.keys(sounds) as SoundId[]).filter(id => !tunes.has(id) && isHeardIn(level, id));

/** Ids for each part of the day, in its order: who is quicker than the network waits for the next screen only. A tune may begin late, so it comes after its screen. */
export function needed(): string[][] {
  const [first, ...later] = levels.map(({ scene, music }, i): Part[] => [
    { screens: [['LevelInstruction', i]], heard: [] },
    { screens: [[scene]], heard: noisesOf(i + 1) },
    { screens: [], heard: [music.id] },
  ]);
  const [card, ...level] = first;
  const parts: Part[] = [
    { screens: [['Welcome']], heard: ['ClickSound_Playden'] satisfies SoundId[] },
    card,
    { screens: [], heard: ['WelcomeSound_Playden'] satisfies SoundId[] },
    ...level,
    { screens: [['Levelup'], ['InstructionScreen'], ['CreditScreen']], heard: [] },
    ...later.flat(),
    { screens: [['YouWinScreen']], heard: ['WinSound_Playden'] satisfies SoundId[] },
  ];
  const taken = new Set<string>();
  return parts.map(({ screens, heard }) => {
    const ids = new Set([...screens.flatMap(screen => [...shownBy(screen)]), ...heard].filter(id => !taken.has(id)));
    for (const id of ids) taken.add(id);
    return [...ids].map(fileId);
  });
}
