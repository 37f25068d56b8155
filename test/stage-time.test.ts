/*
 * Tests the two sides of time on the stage: the Clock, which moves tweens and rings timers, and
 * the Ticker, which turns the screen's uneven frames into 24 ticks a second. No real time passes;
 * the tests hand in the milliseconds themselves, which makes every result exact.
 */
import { describe, expect, test } from 'vitest';
import { Clock, Ticker } from '../src/stage/index.ts';

describe('the clock', () => {
  test('moves a target through its steps, calls on the way, and starts a loop over from where it began', () => {
    const clock = new Clock();
    const thing = { x: 5, alpha: 1 };
    const seen: unknown[] = [];
    clock.tween(thing, [{ to: { x: 15 }, ms: 100 }, () => seen.push('there'), { ms: 50 }, { to: { alpha: 0 }, ms: 100, ease: 'sineOut' }], { loop: true });
    // A round lasts 100 + 50 + 100 = 250 ms. At 200 ms alpha is halfway through its ease, 1 - sin
    // 45° = 0.29; at 250 ms both values are back at the start, and the sixth step begins the
    // second round.
    for (let i = 0; i < 6; i++) {
      clock.advance(50);
      seen.push([Math.round(thing.x), Math.round(thing.alpha * 100)]);
    }
    expect(seen).toEqual([[10, 100], 'there', [15, 100], [15, 100], [15, 29], [5, 100], [10, 100]]);
  });
  test('a tween may stop itself from its own callback', () => {
    const clock = new Clock();
    const thing = { x: 0 };
    // The callback can name the tween because it runs only when the clock advances. Once stopped,
    // neither the step to 9 nor the loop may follow.
    const tween = clock.tween(thing, [{ to: { x: 1 }, ms: 10 }, () => tween.stop(), { to: { x: 9 }, ms: 10 }], { loop: true });
    for (let i = 0; i < 9; i++) clock.advance(10);
    expect(thing.x).toBe(1);
  });
  test('a timer rings once, but not if it is stopped by one that rings in the same moment', () => {
    const clock = new Clock();
    const rung: string[] = [];
    // Both timers are due in the same advance, and the first to be made rings first, so the second
    // must be checked again just before it would ring.
    clock.after(20, () => (rung.push('once'), other.stop()));
    const other = clock.after(20, () => rung.push('never'));
    for (let i = 0; i < 9; i++) clock.advance(10);
    expect(rung).toEqual(['once']);
  });
});

test.each([
  ['quick ones', [16], false],
  ['thirteen a second', [76], false],
  ['eleven a second', [90], true],
  ['a level that takes its time to begin', [...Array(5).fill(400), ...Array(120).fill(16)], false],
  ['a page that sleeps now and then', [60_000, ...Array(60).fill(16)], false],
])('pictures that take too long for seconds are told of: %s', (_, passes, told) => {
  let slow = false;
  const ticker = new Ticker(
    () => {},
    () => {},
    () => (slow = true),
  );
  // Repeats the list of gaps until ten minutes have gone by or 2000 frames are through. A few long
  // frames among many quick ones, or a single long sleep, must not count as slowness.
  for (let now = 0, i = 0; now < 600_000 && i < 2000; now += passes[i++ % passes.length]) ticker.frame(now);
  expect(slow).toBe(told);
});

test.each([
  ['a quick screen', 1000 / 60, 60, 24, 24],
  ['a slow device: missed ticks are made up undrawn', 100, 10, 24, 10],
  ['a very slow one: three at most', 500, 10, 40, 10],
  ['gaps of a page that slept', 60_000, 3, 3, 3],
])('24 ticks a second on %s', (_, passes, frames, ticks, drawings) => {
  const counted = { ticks: 0, drawings: 0 };
  const ticker = new Ticker(
    () => counted.ticks++,
    () => counted.drawings++,
  );
  // The first frame only sets the starting time, hence one call more than is counted. At 500 ms a
  // frame 12 ticks would be due, but one and three made up are run, so 10 frames give 40; after a
  // sleep of a minute just one is run.
  for (let i = 0; i <= frames; i++) ticker.frame(i * passes);
  expect(counted).toEqual({ ticks, drawings });
});
