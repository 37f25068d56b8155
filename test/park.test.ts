import { describe, expect, test } from 'vitest';
import { type Robot, robot } from './robot.ts';

/** how many balls fly before one is let go below the basket; none lands with five */
type Misses = 0 | 4 | 5;
interface Manner {
  misses: Misses;
  /** between any two steps */
  meanwhile?: (player: Robot) => void;
}

function ballGame(player: Robot, misses: Misses): void {
  const { game } = player;
  const [basket, marker] = ['hitbasket', 'ballhit'].map(game.scene);
  for (let ball = 0; game.canMove && ball < 5; ball++) {
    const lands = ball === misses;
    // it arrives 15 ticks later, so it is let go as the basket comes back to that place
    const apart = () => Math.abs(basket.x - marker.x);
    player.until('the launcher', () => game.scene('pip3').currentFrame === 0);
    player.move(424, 380);
    player.until('the basket', () => {
      const before = basket.x;
      player.tick();
      const there = marker.x - 15 * (basket.x - before);
      return lands ? Math.abs(basket.x - there) < 12 && Math.abs(basket.x - 460) > 100 : apart() > 110 && Math.abs(basket.x - there) > 60;
    });
    player.tap(400, 380);
    player.until('the ball', () => game.scene('pip3').currentFrame === 0 || !game.canMove);
  }
}

/** From the first demand to the popup, as the hand and the bubbles ask for it. */
function play(player: Robot, { misses, meanwhile = () => {} }: Manner): void {
  const { game } = player;
  const served = (act: () => void) => {
    meanwhile(player);
    act();
  };
  player.asked('mhint h_swing');
  served(player.followHand);
  served(player.followHand);
  player.asked('hint h_pippop');
  served(() => player.tapOn('drag_pip'));
  served(player.followHand);
  player.asked('hint h_askzoom');
  served(() => player.tapOn('wynna1.wynnahit'));
  player.until('the toy', () => game.toyReady);
  served(player.followHand);
  ballGame(player, misses);
  player.asked('mhint h_stroller');
  served(() => player.tapOn('matt2.mhit'));
  served(player.followHand);
  player.asked('hint h_askmatt');
  served(() => player.tapOn('wynna1.wynnahit'));
  served(player.followHand);
  player.asked('hint h_askball1');
  served(() => player.tapOn('wynna2_1'));
  meanwhile(player);
  player.until('the popup', () => game.levelUp);
  player.tick(24);
}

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
    expect([game.isBallHit, game.currentStep?.currentFrame]).toEqual([manner.misses < 5, 0]);
    game.levelupLockUnlock();
    player.push('BtnNext');
    expect([game.currentLevel, game.levelInstruction?.currentFrame]).toEqual([2, 1]);
    expect([...player.shell.library.missing]).toEqual([]);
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
    player.pause(24 * 6);
    player.tick(2);
    expect([game.scene('wynna1').currentLabel, game.asks('mhint', 'h_stroller')]).toEqual(['normal', true]);
  });
});
