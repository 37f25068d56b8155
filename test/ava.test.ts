import { expect, test } from 'vitest';
import { everyClass } from '../robot/classes.ts';
import type { Game } from '../src/library/game.ts';
import { apply } from '../src/stage/index.ts';
import { alone, picturesOf, playing } from './alone.ts';

// The story waits for each of these: an act that says nothing, or says it twice, would end the game.
test.each<[string, string, Partial<Game>, ...string[]]>([
  ['avaArrival', 'comein', {}, 'done'],
  ['avaStanding', 'movehand', {}, 'AvaHi_Playden', 'no avahiSND', 'done'],
  ['avaVisit', 'yes', {}, 'done'],
  ['avaVisit', 'tellherself', { poemSND: playing() }, 'no poemSND', 'done'],
])('%s hands on from "%s"', (name, label, over, ...told) => {
  const { game, heard, enter } = alone(name, over);
  enter(label);
  expect(heard).toEqual(told);
  expect(game.poemCount).toBe(0);
});

test('chocolate can be given to her wherever she stands, and only there', () => {
  const { clip } = alone('avaVisit');
  const there = (label: string) => {
    clip.stopAt(label);
    return clip.children.includes(clip.child('ahit'));
  };
  expect(['blank', 'lookct', 'normal'].map(there)).toEqual([false, true, true]);
});

// ---------- the ball goes round in clips of three children
const library = everyClass();
const balls = (name: string, frame: number) => picturesOf(library.create(name, 'single', frame), '_beachBall').map(({ m }) => apply(m, 91, 91));

test('there is one ball, and it never jumps from hand to hand', () => {
  const way = Array.from({ length: 87 }, (_, frame) => balls('wynnaPassesBall', frame % 86));
  expect(way.filter(seen => seen.length !== 1)).toEqual([]);
  const steps = way.slice(1).map(([[x, y]], i) => Math.hypot(x - way[i][0][0], y - way[i][0][1]));
  expect(Math.max(...steps)).toBeLessThan(60);
});

test('what she has caught, she holds where she throws it from', () => {
  const [[held]] = [balls('avaHoldsBall', 0)];
  for (const [name, frame] of [
    // where the counting ends the game, and where she goes on to throw
    ['avaCatchesBall', 24],
    ['avaCatchesBall', 27],
    ['avaPassesBall', 0],
  ] as const)
    expect(Math.hypot(...balls(name, frame)[0].map((x, i) => x - held[i]))).toBeLessThan(1);
});
