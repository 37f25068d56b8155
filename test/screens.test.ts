/*
 * Puts single screens and bubbles on a stage without running the game, and checks which button
 * takes a press and what the cards and bubbles say. `open` builds a fresh library and stage for
 * each call, so nothing set in one test reaches another. Texts are drawn as outlines and not kept
 * as strings, so `read` turns them back into words, line by line.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/levels.ts';
import { clips as bubbles } from '../src/library/bubbles/index.ts';
import { letters } from '../src/library/letters.gen.ts';
import { pictures } from '../src/library/outlines.ts';
import { clips as shared } from '../src/library/shared/index.ts';
import { clips as screens } from '../src/screens/index.ts';
import { type Clip, Library, Stage } from '../src/stage/index.ts';
import { alone } from './alone.ts';

function newLibrary() {
  const library: Library<unknown> = new Library(pictures).define(...(shared as never[]), ...(screens as never[]), ...(bubbles as never[]));
  library.host = { library };
  return library;
}
/**
 * `prepare` runs after the links are hidden and before the first tick. It can therefore show one
 * of them again, as the logo test does, or choose the frame that the screen starts on.
 */
function open(name: string, prepare: (screen: Clip) => void = () => {}) {
  const library = newLibrary();
  const stage = new Stage(library as Library<never>);
  const screen = library.create(name);
  for (const link of ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnVNQ', 'moreBtn']) screen.child(link).visible = false;
  prepare(screen);
  stage.root.add(screen);
  stage.tick();
  return { stage, screen };
}

/** Reads what is set on a clip's frame: letters by their outlines, words by the gaps between them. */
function read(clip: Clip): string[][] {
  // Looks a sign up by its outline, across all the faces. An outline that is not in the letters
  // has no entry, and reading it fails at once instead of leaving a hole in the text.
  const signs = new Map(
    Object.values(letters).flatMap(face => Object.entries(face).map(([sign, letter]) => [letter[5] as string, { sign, width: letter[0] }])),
  );
  return clip.children.flatMap(child => {
    const lines = new Map<number, string>();
    let end = 0;
    for (const [, x, y, outline] of ('drawn' in child ? (child.drawn as { draw: string }).draw : '').matchAll(/M(-?\d+) (-?\d+)(m[^M]+)/g)) {
      const { sign, width } = signs.get(outline)!;
      const line = lines.get(+y);
      // A new y starts a new line; on the same line a gap of more than 20 units is a space. After
      // a letter at x = 100 with width 50, one at 170 still belongs to the word, while one at 171
      // begins the next.
      lines.set(+y, line === undefined ? sign : line + (+x - end > 20 ? ' ' : '') + sign);
      end = +x + width;
    }
    // Children without letters are left out, so the results are numbered by blocks of text: on a
    // card the body comes first and the title second.
    return lines.size ? [[...lines.values()]] : [];
  });
}

test.each([
  ['Welcome', 329, 372, 'BtnPlay'],
  ['Welcome', 751, 434, 'BtnSetting'], // the drawer's buttons lie under it
  ['InstructionScreen', 655, 115, 'BtnClose'],
  ['CreditScreen', 751, 434, 'BtnBack'],
  ['LevelInstruction', 739, 426, 'BtnStart'],
])('%s takes a press at %i, %i for %s', (name, x, y, button) => {
  const { stage, screen } = open(name);
  expect(stage.targetAt(x, y)).toBe(screen.child(button));
});

test('the logo of the maker stands still until a mouse comes over it', () => {
  const { stage, screen } = open('Welcome', welcome => {
    welcome.child('BtnVNQ').visible = true;
  });
  const logo = screen.child('BtnVNQ');
  stage.tick(9);
  expect(logo.currentFrame).toBe(0);
  stage.move(650, 35, 0, true);
  stage.tick(9);
  expect(logo.currentFrame).toBe(1);
  stage.move(400, 240, 0, true);
  // No tick in between: leaving with the mouse must set the logo back at once.
  expect(logo.currentFrame).toBe(0);
});

test('the padlock covers a corner of Next until it is open', () => {
  const { stage, screen } = open('Levelup', popup => {
    // The points below are stage places that hold only with the panel at y = 0.
    popup.child('mc').y = 0;
  });
  const panel = screen.child('mc');
  expect(stage.targetAt(516, 374)).toBe(panel.child('BtnNext'));
  expect(stage.targetAt(287, 373)).toBe(panel.child('BtnHome'));
  expect(stage.targetAt(400, 414)).toBe(panel.child('BtnReplay'));
  // The same point is tried twice: closed, the lock keeps it from `BtnNext`; after `unlock` the
  // button gets it.
  expect(stage.targetAt(546, 344)).not.toBe(panel.child('BtnNext'));
  panel.child('lockMC').stopAt('unlock');
  expect(stage.targetAt(546, 344)).toBe(panel.child('BtnNext'));
});

test.each([
  ['Baby Wynna and Matt are in the garden playing their favorite games. Keep the kids happy by fulfilling all their needs on time.', 'playing by time.'],
  ['Mom wants to drop her children at the playden. Dress up Baby Wynna and Baby Matt and get them ready for their day out.', 'playden. them out.'],
  [
    'Hmm... Baby Wynna and Matt are at the playden. Be with the siblings to entertain them and play their favorite games. Make sure that Wynna and Matt are happy at the playden and they don’t miss mom.',
    'Be their are mom.',
  ],
  [
    'It’s meal time! Help nanny to feed nutritious food to Matt and Wynna. Wow! Some more kids have joined them at the playden. Help Wynna to be friendly with them and enjoy playing games together.',
    'food have be games together.',
  ],
  [
    'It’s playtime! Join the kids to enjoy interesting activities and games. Keep the kids happy by fulfilling all their requirements.',
    'interesting by requirements.',
  ],
])('the card says: %s', (text, ends) => {
  // The row finds its own frame by how its text starts, counted from 0, while the title counts
  // from 1.
  const level = ['Baby', 'Mom', 'Hmm...', 'It’s meal', 'It’s play'].findIndex(start => text.startsWith(start));
  const { screen } = open('LevelInstruction', card => card.stopAt(level));
  const [body, title] = read(screen);
  expect(title).toEqual([`Level ${level + 1}`]);
  expect(body.join(' ')).toBe(text);
  // The last word of each line pins down where the text breaks: "playing by time." stands for
  // three lines that end in these words.
  expect(body.map(line => line.split(' ').at(-1)).join(' ')).toBe(ends);
});

test('every level has a card', () => {
  const titles = levels.map((_, i) => read(open('LevelInstruction', card => card.stopAt(i)).screen)[1]);
  expect(titles).toEqual(levels.map((_, i) => [`Level ${i + 1}`]));
});

test('who plays beside a card counts nothing: the level would begin with it', () => {
  const { clip, game, run } = alone('LevelInstruction');
  // A copy, since `game` itself may be changed by what runs on the card. Each card gets 60 ticks
  // in which to do so.
  const before = { ...game };
  for (const level of levels.keys()) {
    clip.stopAt(level);
    run(60);
  }
  expect({ ...game }).toEqual(before);
});

test('a bubble shows the frame it is held at, and empty frames show nothing', () => {
  const library = newLibrary();
  const says = (name: string, frame: number) => read(library.create(name, 'single', frame));
  expect(says('wynnaSpeech', 8)).toEqual([['Mom you have come.', 'Now let’s go home']]);
  expect(says('wynnaSpeechBallGame', 16)).toEqual([["Let's play pick n' pop", 'ball blaster']]);
  // The frames on both sides of 16 are empty, so being off by one would show here.
  for (const frame of [15, 17]) expect(library.create('wynnaSpeechBallGame', 'single', frame).children).toEqual([]);
  expect(library.create('wynnaFrontSpeech', 'single', 5).children).toEqual([]);
});
