/*
 * Runs single acts of Wynna with her friends apart from the rest of the game and checks what they
 * leave behind. The first tests compare the full list of sounds and the counters, the last follows
 * the ball through the tree of clips.
 */
import { describe, expect, test } from 'vitest';
import type { Clip } from '../src/stage/index.ts';
import { alone } from './alone.ts';

test.each([
  ['wynnaDrinks'],
  ['wynnaGreetsFriends', 'TalkSound_Playden', 'no talkSND'],
  ['wynnaSaysHerName', 'WynnaHi_Playden', 'TalkSound_Playden', 'no talkSND'],
  ['wynnaSaysYes', 'HurrayAll_Playden', 'no hurrayallSND'],
])('%s ends once, hands on and leaves nothing counted', (act, ...sounds) => {
  const { game, heard, run } = alone(act);
  run(400);
  // The whole list is compared, so a second "done" or a sound that is not stopped fails as well.
  expect(heard).toEqual([...sounds, 'done']);
  expect([game.talkCount, game.drinkCount]).toEqual([0, 0]);
});

test('she eats as long as the others need, and is heard for two fries', () => {
  const { game, heard, run } = alone('wynnaEatsFries');
  run(4 * 58);
  // There is no "done" in this list: after these 232 ticks she must not have handed on yet.
  expect(heard).toEqual(['EatSound_Playden', 'no eatSND', 'EatSound_Playden', 'no eatSND']);
  expect(game.eatCount).toBe(5);
});

describe('the ball', () => {
  type Seen = { x: number; y: number; holder: string };
  /** where it is seen, and in whose clip */
  const balls = (clip: Clip): Seen[] =>
    ((clip.children ?? []) as Clip[]).flatMap(part => {
      // The search does not look inside a ball. The holder is the clip directly around it, while
      // the place is on the stage and so can be compared from one holder to another.
      if (part.className !== 'beachBall') return balls(part);
      const [x, y] = part.toStage(0, 0);
      return [{ x, y, holder: clip.className }];
    });
  test.each([
    ['goes round', 'wynnaPassesBall', 'avaCatchesBall'],
    ['goes to and fro', 'wynnaGetsBallBack', 'ethanCatchesBall'],
  ])('%s, is never lost, and is where the carer finds it when she has counted', (_, act, found) => {
    const { clip, run } = alone(act);
    let last = balls(clip)[0];
    for (let tick = 1; tick <= 141; tick++) {
      run(1);
      const seen = balls(clip);
      expect(seen.length, `at ${tick}`).toBe(1);
      // The limit also holds in the tick in which the ball changes its holder, where a jump would
      // show.
      expect(Math.hypot(seen[0].x - last.x, seen[0].y - last.y), `at ${tick}, from ${last.holder} to ${seen[0].holder}`).toBeLessThan(50);
      last = seen[0];
    }
    expect(last.holder).toBe(found);
  });
});
