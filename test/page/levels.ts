import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { levels } from '../../src/controller/levels.ts';
import { phone, running, test, touchable, until } from './browser.ts';

/** Taps with a finger where a place of the stage is seen. */
async function tap(page: Page, [x, y]: readonly number[]): Promise<void> {
  await touchable(page);
  const surface = (await page.locator('#canvas').boundingBox())!;
  await page.touchscreen.tap(surface.x + (x * surface.width) / 800, surface.y + (y * surface.height) / 480);
}
/** on a button of the screen or popup that is up */
async function push(page: Page, button: string): Promise<void> {
  await tap(page, await page.evaluate(`child.placeToTap(game.stage, (game.levelUp?.child('mc') ?? game.currentScreen).child('${button}'))`));
  await page.evaluate('game.stage.tick(8)');
}

/** Serves what is asked, until the popup is up. Only the waiting is made shorter: the game's own clock is stepped. */
async function play(page: Page): Promise<void> {
  const next = `{
    let at;
    for (let tick = 0; !at && !game.levelUp; tick += 4) {
      if (tick > 3000) throw new Error('Nothing goes on in level ' + game.currentLevel);
      game.stage.tick(4);
      at = game.canMove ? game.scene('pip3').currentFrame === 0 && [400, 380] : child.nextTap({ game, stage: game.stage });
    }
    at;
  }`;
  for (let at = await page.evaluate<number[] | undefined>(next); at; at = await page.evaluate<number[] | undefined>(next)) await tap(page, at);
}

export function levelTests(): void {
  test.for(levels.map((_, i) => i + 1))('level %i is played by finger, from the welcome screen to what follows it', async (level, { open }) => {
    const page = await open('', phone);
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.message));
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    await running(page);
    await page.evaluate("import('/child.js').then(child => void Object.assign(window, { child }))");
    await page.evaluate(`game.currentLevel = ${level}`);
    await push(page, 'BtnPlay');
    await until(page, 'game.levelInstruction');
    await push(page, 'BtnStart');
    await until(page, 'game.currentStep');
    await page.evaluate('void (window.room = new WeakRef(game.currentStep))');
    await play(page);
    await page.evaluate('game.stage.tick(30)');
    // the first press unlocks the way
    await push(page, 'BtnNext');
    await push(page, 'BtnNext');
    await until(page, level < levels.length ? `game.levelInstruction?.currentFrame === ${level}` : 'game.win');
    // a phone has no memory for two rooms
    await until(page, 'gc() || !room.deref()');
    expect(errors).toEqual([]);
  });
}
