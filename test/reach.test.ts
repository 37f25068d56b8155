/*
 * Checks how `reachOf` walks from a class through its layers to the pictures it can show, and how
 * large each gets. The second test swaps the clock for a counter, so that the pauses made by
 * `inTurns` can be counted exactly.
 */
import { expect, test } from 'vitest';
import { type ClipArt, Library, reachOf } from '../src/stage/index.ts';
import { inTurns } from '../src/stage/reach.ts';

const library = () =>
  new Library({ size: id => (/^_/.test(id) ? [10, 10] : undefined), solid: () => false }).define(
    { name: 'hand', layers: [{ of: '_hand', scale: 0.5 }] },
    {
      name: 'doll',
      frames: 9,
      layers: [
        { of: 'hand', scale: 2 },
        { of: '_face', keys: { 4: { scale: 3 }, 8: { scale: 1 } } },
      ],
    },
    { name: 'card', layers: [{ states: { 0: [{ of: '_one' }], 1: [{ of: 'doll', scale: -2 }] } }] },
  );

test('finds every picture that a class can show, at its largest; or those of one frame', async () => {
  // Scales multiply on the way down and lose their sign: `_face` gets 2 × 3 = 6, `_hand` 2 × 2 ×
  // 0.5 = 2.
  expect(Object.fromEntries(await reachOf(library(), 'card'))).toEqual({ _one: 1, _hand: 2, _face: 6 });
  expect(Object.fromEntries(await reachOf(library(), 'card', [0, 0]))).toEqual({ _one: 1 });
});

test('gives way to what moves on the screen after every 8 ms of work', async () => {
  // acts whose moves take 3 ms each to make
  let now = 0;
  const acts = Array.from({ length: 20 }, (_, i): ClipArt => {
    const moves = () => ((now += 3), new Float32Array([1, 0, 0, 1, 0, 0]));
    return { name: `act${i}`, moves, layers: [{ of: '_body', row: 0 }] };
  });
  const acting = library().define({ name: 'scene', layers: acts.map(({ name }) => ({ of: name })) }, ...acts);
  const turns: number[] = [];
  let began = 0;
  const rest = async () => {
    turns.push(now - began);
    began = now;
  };
  await reachOf(
    acting,
    'scene',
    undefined,
    inTurns(() => now, rest),
  );
  expect(now).toBe(60);
  // Three acts take 9 ms, the first sum past 8. Eighteen acts make six such turns; the last two, 6
  // ms, end without a rest.
  expect(turns).toEqual(Array(6).fill(9));
});
