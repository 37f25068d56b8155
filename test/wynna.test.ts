/*
 * Plays her states tick by tick on a stage whose pictures have a size but no solid points, and
 * checks when and what she tells the rest of the scene. For each case put builds a fresh library,
 * stage and host, and the host's scene is replaced by receivers that write down each order with
 * its tick. A test sends her to a label, lets run move the time on, and then reads the notes, the
 * host's fields or the places of her hands.
 */
import { describe, expect, test } from 'vitest';
import { clips } from '../src/characters/wynna/index.ts';
import type { Game } from '../src/library/game.ts';
import { type Clip, Library, Stage } from '../src/stage/index.ts';
import { quietGame } from '../tools/quiet-game.ts';

/** One of her states on an empty stage; notes what is sent to the rest of the scene, and when. */
function put(name: string, over: Partial<Game> = {}) {
  const library = new Library<Game>({ size: () => [10, 10], solid: () => false }).define(...clips);
  const stage = new Stage(library as Library<never>);
  const wynna = stage.root.add(library.create(name));
  const sent: string[] = [];
  let now = 0;
  const receiver = (path: string) =>
    Object.assign(library.nobody(), {
      stopAt: (to: string | number) => void sent.push(`${now} ${path} ${to}`),
      playFrom: (to: string | number) => void sent.push(`${now} ${path} > ${to}`),
    });
  const game = (library.host = { ...quietGame(library), scene: receiver, ...over } as Game);
  // Not counted in now, so that tick 1 in the notes is the first one after a test has sent her to
  // a label.
  stage.tick();
  const run = (ticks: number) => {
    for (const end = now + ticks; now < end; ) {
      // Counted up before the stage ticks, so an order sent during the third tick is noted with a
      // 3.
      now++;
      stage.tick();
    }
  };
  return { wynna, game, sent, run };
}

const [garden, besideMatt, near] = ['Mc_Babystanding34_01', 'Mc_Babystanding34_Rcopy2', 'Mc_Babystanding34_Rcopy4'];

describe('an act', () => {
  // the first tick after the label shows its frame 0
  test.each<[string, string, string, number, Partial<Game>?]>([
    [garden, 'laugh', 'wynna1 normal', 48],
    [garden, 'hurray', 'wynna1 normal', 30],
    [garden, 'fingerclap', 'wynna1 normal', 22],
    [near, 'talk', 'zoomScreen.wynna2 normal', 102, { talkk: true }],
    [near, 'sayno', 'wynna2 normal', 18],
    [near, 'thumbsup', 'zoomScreen goback', 40],
    [besideMatt, 'launchball', 'matt1 catchball11', 26],
    [besideMatt, 'thumbsup', 'wynna2_1 catchtalk', 28],
    [besideMatt, 'catchtalk', 'wynna2_1 laugh', 64],
    [besideMatt, 'laugh', 'wynna2_1 lookmom', 36],
    [besideMatt, 'sure', 'wynna2_1 happy', 83],
  ])('of %s at "%s" hands over with "%s" after %i ticks', (name, label, order, ticks, over) => {
    const { wynna, sent, run } = put(name, over);
    wynna.stopAt(label);
    run(ticks);
    // Both sides of the moment are checked: for "laugh" in the garden nothing may have come after
    // 48 ticks, and the 49th must bring "49 wynna1 normal".
    expect(sent.filter(line => line.endsWith(order))).toEqual([]);
    run(1);
    expect(sent).toContain(`${ticks + 1} ${order}`);
  });
  test('that nobody waits for does not end: without a game to point at she goes on talking', () => {
    const { wynna, sent, run } = put(near);
    wynna.stopAt('talk');
    run(300);
    expect(sent).toEqual([]);
  });
});

test.each([
  [garden, 'fingerclap', 'normal'],
  [near, 'talk', 'normal'],
  [besideMatt, 'normal', 'launchball'],
  [besideMatt, 'catchtalk', 'laugh'],
])('no hand of %s jumps from "%s" to "%s"', (name, before, after) => {
  const { wynna, run } = put(name, { talkk: true });
  const hands = () => (wynna.children.at(-2) as Clip).children.filter(part => part.className.startsWith('bpaw')).map(part => part.toStage(0, 0));
  wynna.stopAt(before);
  // "catchtalk" hands over on its 65th tick, so 64 ticks bring her to the end of that act, where a
  // jump would show most.
  run(64);
  let last = hands();
  wynna.stopAt(after);
  for (let tick = 0; tick < 9; tick++) {
    run(1);
    const now = hands();
    // Each hand is measured against the nearest one of the tick before, not by its index, as the
    // parts may be listed in another order. A move of 30 by 30 is about 42 and passes; 30 by 40 is
    // 50 and fails.
    for (const [x, y] of now) expect(Math.min(...last.map(([u, v]) => Math.hypot(x - u, y - v)))).toBeLessThan(45);
    last = now;
  }
});

test('five missed balls end the game, four do not', () => {
  for (const [ballCount, over] of [
    [4, false],
    [5, true],
  ] as const) {
    const { wynna, game, sent, run } = put(near, { ballCount, canMove: true });
    wynna.stopAt('sayno');
    // "sayno" hands over on its 19th tick, so this is just long enough for the count of balls to
    // be judged.
    run(19);
    expect([game.canMove, sent.some(line => line.endsWith('goback'))]).toEqual([!over, over]);
  }
});

test('a state lets its own sound play on and stops the others', () => {
  const playing = { volume: 1, stop: () => {} };
  const stopped: unknown[] = [];
  const { wynna, game } = put(besideMatt, { stopSound: sound => void stopped.push(sound) });
  game.LaughSND = playing;
  wynna.stopAt('happy');
  expect(stopped).not.toContain(playing);
  wynna.stopAt('normal');
  expect(stopped).toContain(playing);
});

test('every third hop is told to the level', () => {
  let told = 0;
  const { wynna, game, run } = put('hoopingball', { afterHopping: () => void told++ });
  wynna.stopAt('playhopping');
  // Two hops of 37 ticks make 74, and nothing is told yet. The 38 that follow make 112, one more
  // than three hops, for the call comes on the tick after the third.
  run(2 * 37);
  expect(told).toBe(0);
  run(38);
  expect([told, game.wynnaAct, game.ballCount]).toEqual([1, true, 1]);
});
