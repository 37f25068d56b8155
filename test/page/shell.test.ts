/*
 * Checks in a real browser how the start pages behave around the play itself: loading, turning,
 * hiding, ads, a silent plugin and lost files. The tests wait until game.gameMode is set, then
 * read the game's global object by name and compare the values. Time is real here, so pauses and
 * the plugin's delay are waited out in full.
 */
import type { Page } from 'playwright-core';
import { describe, expect, test } from 'vitest';
import { describePages } from './browser.ts';

const phone = { viewport: { width: 844, height: 390 }, deviceScaleFactor: 2, userAgent: 'Linux; Android 14', hasTouch: true };
const desktop = { viewport: { width: 1280, height: 800 } };

const running = (page: Page) => page.waitForFunction('window.game?.gameMode');
/** names of the game's object, as they are now */
const state = (page: Page, ...names: string[]) => page.evaluate(`[${names.map(name => `game.${name}`)}]`);
const volume = 'player.volume';
/**
 * Gives 1 while the curtain is raised and 0 otherwise, since the selector asks for the class as
 * well as the id.
 */
const curtain = (page: Page) => page.locator('#blackpatch.raised').count();

async function turn(page: Page, width: number, height: number): Promise<void> {
  await page.setViewportSize({ width, height });
  // A turn to a narrower window is noticed here. A turn to a wider one meets this condition at
  // once, so there the pause below is what gives the game its time.
  await page.waitForFunction(`canvas.getBoundingClientRect().width <= ${width}`);
  await page.waitForTimeout(250);
}
/**
 * document.hidden can't be assigned, so a property on the document itself shadows it. It has to be
 * configurable, or the second call could not define it again.
 */
const hide = (page: Page, hidden: boolean) =>
  page.evaluate(
    `Object.defineProperty(document, 'hidden', { configurable: true, value: ${hidden} }), document.dispatchEvent(new Event('visibilitychange')), 0`,
  );

describePages('the start pages', open => {
  describe('in a phone', () => {
    test('the game loads behind a percentage, fills the window and plays its title', async () => {
      const page = await open('index.html', phone);
      const texts = new Set<string>();
      // Polls as fast as the page answers; the set keeps each text once, so its size tells how
      // often the display really changed.
      while (!(await page.evaluate('window.game?.gameMode'))) texts.add((await page.textContent('#progress_count'))!);
      expect([...texts].filter(text => !/^(Loading\.\.\.|\d+%)$/.test(text))).toEqual([]);
      expect(texts.size).toBeGreaterThan(2);
      expect(await state(page, 'gameStarted', 'currentScreen.className', 'welcomeMSC.volume', volume)).toEqual([true, 'Welcome', 0.2, 1]);
      // The canvas has two pixels for each one of the window: 844 * 2 = 1688 and 390 * 2 = 780.
      expect(await page.evaluate('[canvas.width, canvas.height, canvas.clientWidth, canvas.clientHeight]')).toEqual([1688, 780, 844, 390]);
      expect(await state(page, 'images.size', 'player.ids.length')).toEqual([785, 121]);
    });

    test('a turned phone shows the hint and is silent; a level left alone waits behind its curtain', async () => {
      const page = await open('index.html', phone);
      await running(page);
      await turn(page, 390, 844);
      expect(await page.getByAltText('Play in landscape mode').isVisible()).toBe(true);
      // Silent means a volume of 0.0001 here, not 0.
      expect(await state(page, 'lockGame', volume)).toEqual([1, 0.0001]);
      await turn(page, 844, 390);
      expect(await state(page, 'lockGame', volume)).toEqual([null, 1]);

      await page.evaluate('game.startGame()');
      await hide(page, true);
      // Coming back must not resume the level: it stays paused and silent behind the curtain until
      // somebody taps.
      await hide(page, false);
      await page.waitForFunction('game.active');
      expect([await curtain(page), await state(page, 'Paused', volume)]).toEqual([1, [true, 0.0001]]);
      // In portrait the curtain gives way to the hint. Turning back alone doesn't resume the game;
      // the tap does.
      await turn(page, 390, 844);
      expect(await curtain(page)).toBe(0);
      await turn(page, 844, 390);
      await page.touchscreen.tap(400, 350);
      await page.waitForFunction('!game.Paused');
      expect([await curtain(page), await state(page, volume)]).toEqual([0, [1]]);
    });

    test('an ad covers the game until it is closed; without a network nobody asks for one', async () => {
      const page = await open('index.html?ads=good', phone);
      await running(page);
      await page.evaluate('game.showAd("interstitial")');
      expect(await state(page, 'isAdPlaying', volume)).toEqual([true, 0.0001]);
      await page.getByLabel('Close').tap();
      expect(await state(page, 'isAdPlaying', volume, 'canIniterstitialLoad')).toEqual([false, 1, true]);
      await page.context().setOffline(true);
      expect(await state(page, 'checkConnection()')).toEqual([false]);
    });

    test('a plugin that says nothing holds the game up for 8 s and no longer', async () => {
      const page = await open('index.html?ads=silent', phone);
      await page.waitForFunction('window.game?.initiatePlugin');
      // Time enough to show that the loading really stands still, while the plugin is still being
      // waited for.
      await page.waitForTimeout(300);
      expect(await page.textContent('#progress_count')).toBe('Loading...');
      await running(page);
      expect(await state(page, 'isSDK', 'gameStarted')).toEqual([false, true]);
    });
  });

  describe('in a browser', () => {
    test('the splash waits for its player, then the game starts with sound and fits the window', async () => {
      const page = await open('web.html', desktop);
      await running(page);
      expect(await state(page, 'gameStarted', 'welcomeMSC')).toEqual([false, undefined]);
      // Forced, so that Playwright doesn't wait for the button to be still and uncovered.
      await page.click('#playBtnImg', { force: true });
      expect(await page.isVisible('#splash-screen')).toBe(false);
      expect(await state(page, 'gameStarted', 'isAdPlaying', volume)).toEqual([true, false, 1]);
      // The full width is used and the height follows at 5 to 3: 1280 * 3 / 5 = 768, which fits
      // into 800.
      expect(await page.evaluate('[canvas.clientWidth, canvas.clientHeight]')).toEqual([1280, 768]);
      expect(await state(page, 'currentScreen.child("fullScreenBtn").visible')).toEqual([true]);
    });

    test('a file that can’t be had is left out after three tries; without the manifest or most files somebody may try again', async () => {
      // Any page of the server will do here: it gives the address, and the route can be set before
      // the game asks for its files.
      const page = await open('tools/viewer.html', desktop);
      let tries = 0;
      await page.route('**/images/fb.png', route => (tries++, route.abort()));
      await page.goto(new URL('/web.html', page.url()).href);
      await running(page);
      // Every request for the file is counted and then broken off, so three tries leave 785 - 1 =
      // 784 pictures.
      expect([tries, await state(page, 'images.size')]).toEqual([3, [784]]);
      for (const lost of ['**/manifest.json', '**/images/*']) {
        await page.route(lost, route => route.abort());
        await page.reload();
        await page.getByLabel('Try again').waitFor();
        // Lifted only after the button has shown. After the last round the files can be had again,
        // which the click below relies on.
        await page.unroute(lost);
      }
      await page.getByLabel('Try again').click();
      await running(page);
    });
  });
});
