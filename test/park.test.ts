/*
 * Plays the first level through the robot, which taps at stage places and steps the clock, and
 * then looks at the game's state. Most tests go through `startLevel` and `play`, where `manner`
 * says how many throws miss and what happens between the steps. Others walk the story by hand with
 * `asked`, `tapOn` and `followHand`, in the order in which the level makes its demands. Times are
 * counted in ticks, 24 to a second of play.
 */
import { describe, expect, test } from 'vitest';
import { gather } from '../art/drawings.ts';
import { ballGame, helpOn, type Manner, play } from './park-play.ts';
import { type Robot, robot } from './robot.ts';

/**
 * Taps at five spots while something may be held, and checks that the held clip is the same one
 * afterwards. Stray taps must neither drop it nor pick up another.
 */
const nosy = ({ tap, game, tick }: Robot) => {
  const held = game.dragObject;
  for (const [x, y] of [
    [20, 20],
    [700, 60],
    [640, 440],
    [420, 90],
    [760, 250],
  ])
    tap(x, y);
  tick(3);
  expect(game.dragObject).toBe(held);
};

describe('a morning in the park', () => {
  test.each<[string, Manner]>([
    ['the first ball lands', { misses: 0 }],
    ['the fifth ball lands', { misses: 4 }],
    ['no ball lands', { misses: 5 }],
    ['a child that waits long at every step', { misses: 0, meanwhile: player => player.tick(24 * 25) }],
    ['a child that taps all about', { misses: 5, meanwhile: nosy }],
    ['a phone that rings at every step', { misses: 0, meanwhile: player => player.pause(24 * 8) }],
  ])('from the welcome screen to the card of level 2: %s', (_, manner) => {
    const player = robot();
    const { game } = player;
    player.startLevel();
    play(player, manner);
    // With 0 or 4 misses a later throw lands, so `isBallHit` is true; with 5 misses the level ends
    // all the same, but with false.
    expect([game.isBallHit, game.currentStep?.currentFrame]).toEqual([manner.misses < 5, 0]);
    game.levelupLockUnlock();
    player.push('BtnNext');
    expect([game.currentLevel, game.levelInstruction?.currentFrame]).toEqual([2, 1]);
    expect([...player.shell.library.missing]).toEqual([]);
  });

  test('twenty children who tap wherever they like all reach the end', () => {
    for (let child = 1; child <= 20; child++) {
      // A seeded generator makes each child repeatable: child 1 starts at 7919, and its first draw
      // is 382258049 / 2147483647, about 0.178. The products stay far below 2^53, so no digits are
      // lost. Game and taps draw from the same row, so one more draw anywhere changes all that
      // follows.
      let seed = child * 7919;
      const chance = () => (seed = (seed * 48271) % 2147483647) / 2147483647;
      const player = robot({ random: chance });
      const { game } = player;
      player.startLevel();
      player.until(
        `the popup of child ${child}`,
        () => {
          // This runs once before each tick: a stray tap in about three ticks of ten, a pause
          // about once in 250.
          if (chance() < 0.3) player.tap(800 * chance(), 480 * chance());
          if (chance() < 0.004) player.pause(Math.floor(200 * chance()));
          // a press may find its way barred by a thing in front: the next try comes soon
          if (chance() < 0.1) {
            try {
              helpOn(player, chance);
            } catch {}
          }
          return game.levelUp;
        },
        24 * 300,
      );
    }
  });

  test('plays again after Replay, as if nothing had been', () => {
    const player = robot();
    player.startLevel();
    play(player, { misses: 0 });
    player.push('BtnReplay');
    expect([player.game.isBallHit, player.game.currentLevel, player.game.levelUp]).toEqual([false, 1, undefined]);
    play(player, { misses: 5 });
    expect(player.game.isBallHit).toBe(false);
  });

  test('a demand is served only once its bubble has popped up, and by nothing else', () => {
    const player = robot();
    const { game } = player;
    player.startLevel();
    // The first tap comes before the bubble and the second lands on the wrong thing; both must
    // leave the hand empty. Only the third, the same tap as the first, picks up `Dmatt`.
    player.tapOn('matt1.mhit');
    expect(game.dragObject).toBeUndefined();
    player.asked('mhint h_swing');
    player.tapOn('drag_pip');
    expect(game.dragObject).toBeUndefined();
    player.tapOn('matt1.mhit');
    expect(game.dragObject).toBe(game.scene('Dmatt'));
  });

  test.each([
    [26.65, true],
    [26.66, false],
  ])('a ball %f units beside the basket: lands %s', (apart, lands) => {
    const player = robot();
    const { game } = player;
    player.startLevel();
    player.tick(2);
    // The ball is put down by hand just inside or just outside the limit, so `checkHit` is tried
    // without a throw. A hit shows in `canMove` turning false.
    game.scene('ballhit').x = game.scene('hitbasket').x + apart;
    game.canMove = true;
    game.checkHit();
    expect(game.canMove).toBe(!lands);
  });

  test('a pause over the closing iris brings no second cheer', () => {
    const player = robot();
    const { game } = player;
    player.startLevel();
    player.asked('mhint h_swing');
    player.followHand();
    player.followHand();
    player.asked('hint h_pippop');
    player.tapOn('drag_pip');
    player.followHand();
    player.asked('hint h_askzoom');
    player.tapOn('wynna1.wynnahit');
    player.until('the toy', () => game.toyReady);
    player.followHand();
    ballGame(player, 0);
    player.until('the way back', () => game.isBallHit);
    // The pause has to start in the very tick in which the hit is seen, while the way back is
    // still running. Two ticks after it the story must already ask for the stroller.
    player.pause(24 * 6);
    player.tick(2);
    expect([game.scene('wynna1').currentLabel, game.asks('mhint', 'h_stroller')]).toEqual(['normal', true]);
  });
  test('every picture on view is drawn', async () => {
    const { pictures } = await gather();
    const player = robot();
    const { stage } = player;
    const seen = new Set<string>();
    // Listening starts before the level does, so pictures shown for a single tick are noted too.
    stage.root.on('tick', () => {
      for (const item of stage.draw().items) if (item.kind === 'picture') seen.add(item.id);
    });
    player.startLevel();
    play(player, { misses: 5, meanwhile: () => player.tick(24 * 12) });
    expect([...seen].filter(id => !pictures.has(id as never))).toEqual([]);
  });
});
