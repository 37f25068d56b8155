import { expect, test } from 'vitest';
import type { Game } from '../src/library/game.ts';
import { apply } from '../src/stage/index.ts';
import { everyClass } from '../tools/classes.ts';
import { alone, picturesOf, playing } from './alone.ts';

// The story waits for each of these: an act that says nothing, or says it twice, would end the game.
test.each<[string, string, Partial<Game>, ...string[]]>([
  ['ava3th', 'comein', {}, 'done'],
  ['avafcopyavaa2_new', 'movehand', {}, 'AvaHi_Playden', 'no avahiSND', 'done'],
  ['ava3thcopy', 'yes', {}, 'done'],
  ['ava3thcopy', 'tellherself', { poemSND: playing() }, 'no poemSND', 'done'],
])('%s hands on from "%s"', (name, label, over, ...told) => {
  const { game, heard, enter } = alone(name, over);
  enter(label);
  expect(heard).toEqual(told);
  expect(game.poemCount).toBe(0);
});

test('chocolate can be given to her wherever she stands, and only there', () => {
  const { clip } = alone('ava3thcopy');
  const there = (label: string) => {
    clip.stopAt(label);
    return clip.children.includes(clip.child('ahit'));
  };
  expect(['blank', 'lookct', 'normal'].map(there)).toEqual([false, true, true]);
});

// ---------- the ball goes round in clips of three children
const library = await everyClass();
const balls = (name: string, frame: number) => picturesOf(library.create(name, 'single', frame), '_534a').map(({ m }) => apply(m, 91, 91));

test('there is one ball, and it never jumps from hand to hand', () => {
  const way = Array.from({ length: 87 }, (_, frame) => balls('bodyBabyball', frame % 86));
  expect(way.filter(seen => seen.length !== 1)).toEqual([]);
  const steps = way.slice(1).map(([[x, y]], i) => Math.hypot(x - way[i][0][0], y - way[i][0][1]));
  expect(Math.max(...steps)).toBeLessThan(60);
});

test('what she has caught, she holds where she throws it from', () => {
  const [[held]] = [balls('ava3thnormalcopy', 0)];
  for (const [name, frame] of [
    // where the counting ends the game, and where she goes on to throw
    ['ava3thnormalballcopy', 24],
    ['ava3thnormalballcopy', 27],
    ['ava3thnormalballcopy2', 0],
  ] as const)
    expect(Math.hypot(...balls(name, frame)[0].map((x, i) => x - held[i]))).toBeLessThan(1);
});
