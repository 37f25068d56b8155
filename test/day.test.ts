/*
 * Plays every level in order with one robot, and then does it all again, so whatever the first
 * round leaves behind is still there when the second begins.
 */
import { expect, test } from 'vitest';
import { playLevel } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { levels } from '../src/controller/levels.ts';

test('the whole day: from the first touch through all levels to Play again, twice', () => {
  const player = robot();
  const { game, shell } = player;
  for (const round of [1, 2]) {
    player.startLevel();
    for (let level = 1; level <= levels.length; level++) {
      // The round stands on both sides so that a failure tells in which of the two it came.
      expect([round, game.currentLevel]).toEqual([round, level]);
      playLevel(player);
      game.levelupLockUnlock();
      player.push('BtnNext');
      if (level < levels.length) player.push('BtnStart');
    }
    // the last button comes a little later
    player.tick(48);
    player.push('BtnPlayAgain');
    player.until('the welcome screen', () => game.welcome);
    // nothing of the day is heard any more
    expect(shell.playing.filter(({ loop }) => loop).map(({ id }) => id)).toEqual(['WelcomeSound_Playden']);
  }
});
