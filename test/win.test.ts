/*
 * Finishes the last level, checks that the people on the closing screen move and ignore taps, and
 * then follows Play again to the welcome screen and level 1.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { type Clip, itemsOf } from '../src/stage/index.ts';

test('after the last level everybody waves or laughs, and Play again leads back to the beginning', () => {
  const player = robot();
  const { game, shell } = player;
  player.open(game.maxLevel);
  playLevel(player);
  game.levelupLockUnlock();
  player.push('BtnNext');

  const screen = game.win!;
  const people = screen.children.filter((child): child is Clip => /Win$|^mattInStroller$/.test((child as Clip).className ?? ''));
  const drawn = (clip: Clip) => JSON.stringify(itemsOf(clip));
  // One set for each person, keyed by the drawn items as text, so a pose that comes back is
  // counted once and somebody standing still stays at 1.
  const poses = people.map(() => new Set<string>());
  for (let tick = 0; tick < 24; tick++) {
    player.tick();
    for (const [i, person] of people.entries()) poses[i].add(drawn(person));
  }
  expect(people).toHaveLength(6);
  for (const seen of poses) expect(seen.size).toBeGreaterThan(8);
  expect([...shell.library.missing]).toEqual([]);

  for (const person of people) player.tap(...person.toStage(0, 0));
  expect(game.win).toBe(screen);
  player.tick(8);
  // The place is kept as coordinates, because the closing screen is gone by the time of the second
  // tap.
  const again = player.placeToTap(screen.child('BtnPlayAgain'));
  player.tap(...again);
  player.tick(6);
  expect([game.welcome !== undefined, game.win, game.currentLevel]).toEqual([true, undefined, 1]);
  // the second tap of an impatient finger: the settings lie there now
  player.tap(...again);
  expect(game.setting_open).toBe(false);
});
