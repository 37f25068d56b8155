import { expect, test } from 'vitest';
import { playLevel } from './playing.ts';
import { robot } from './robot.ts';

test('the whole day: from the first touch through five levels to Play again, twice', () => {
  const player = robot();
  const { game, shell } = player;
  for (const round of [1, 2]) {
    player.startLevel();
    for (const level of [1, 2, 3, 4, 5]) {
      expect([round, game.currentLevel]).toEqual([round, level]);
      playLevel(player);
      game.levelupLockUnlock();
      player.push('BtnNext');
      if (level < 5) player.push('BtnStart');
    }
    // the last button comes a little later
    player.tick(48);
    player.push('BtnPlayAgain');
    player.until('the welcome screen', () => game.welcome);
    // nothing of the day is heard any more
    expect(shell.playing.filter(({ loop }) => loop).map(({ id }) => id)).toEqual(['WelcomeSound_Playden']);
  }
});
