/*
 * Loads the start pages as a phone, a tablet and a desktop browser and checks what surrounds the
 * play: loading, turning, hiding, sound, ads and lost files. Tests that tamper with requests or
 * the clock open manifest.json first: it puts the page on the right server without starting the
 * game, so the routes and the false clock are in place before the game's first request. After that
 * they go to the game and read its state by name through the global object. Names asked for
 * together come from one call, so they belong to the same moment.
 */
import type { Page } from 'playwright-core';
import { describe, expect } from 'vitest';
import { pictureSizes } from '../../src/library/picture-sizes.ts';
import { sounds } from '../../src/library/sounds.ts';
import { phone, running, test, touchable, until } from './browser.ts';

const desktop = { viewport: { width: 1280, height: 800 } };

/** names of the game's object, as they are now */
const state = (page: Page, ...names: string[]) => page.evaluate<unknown[]>(`[${names.map(name => `game.${name}`)}]`);
const volume = 'player.volume';
const curtain = (page: Page) => page.locator('#blackpatch.raised').count();

async function turn(page: Page, width: number, height: number): Promise<void> {
  await page.setViewportSize({ width, height });
  // Waits for the game's own answer to the new size. It must be square in neither call, as equal
  // sides would count as landscape.
  await until(page, `game.gameMode === '${width < height ? 'portrait' : 'landscape'}'`);
}
/**
 * Playwright's page stays visible, so the state is shadowed on the document and the event sent by
 * hand. The order matters: listeners read document.hidden when the event arrives.
 */
const hide = (page: Page, hidden: boolean) =>
  page.evaluate(
    `Object.defineProperty(document, 'hidden', { configurable: true, value: ${hidden} }), document.dispatchEvent(new Event('visibilitychange')), 0`,
  );

export function shellTests(): void {
  describe('in a phone', () => {
    test('the game loads behind a percentage, keeps its shape on a long phone and plays its title', async ({ open }) => {
      const page = await open('manifest.json', { ...phone, deviceScaleFactor: 2 });
      // 'commit' returns as soon as the answer begins to arrive; waiting for the load event could
      // miss the percentages.
      await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
      // Elements with an id are globals of the window, so this waits until the element has been
      // parsed.
      await until(page, 'window.progress_count');
      const texts = new Set<string>();
      // An empty text stands for a hidden preloader and ends the loop below.
      const text = () => page.evaluate<string>('preloader_wynna.hidden ? "" : progress_count.textContent');
      for (let seen = await text(); seen; seen = await text()) texts.add(seen);
      expect([...texts].filter(seen => !/^(Loading\.\.\.|\d+%)$/.test(seen))).toEqual([]);
      expect(texts.size).toBeGreaterThan(1);

      await running(page);
      expect(await state(page, 'gameStarted', 'currentScreen.className', 'welcomeMSC.volume', volume)).toEqual([true, 'Welcome', 0.2, 1]);
      // This phone must keep its sharpness even so: 1430 / 715 = 2 pixels of the canvas for each
      // one of the page.
      await page.evaluate('game.coarsen()');
      // The stage takes 715 of the window's 844 pixels in width and all 390 in height; the margins
      // are canvases of their own.
      expect(await page.evaluate('[canvas.width, canvas.height, canvas.clientWidth, canvas.clientHeight]')).toEqual([1430, 780, 715, 390]);
      await page.locator('#margins canvas').waitFor();
      // The numbers come from the library's own tables, so a new picture or sound needs no change
      // here.
      expect(await state(page, 'images.size', 'player.ids.length')).toEqual([pictureSizes, sounds].map(all => Object.keys(all).length));
    });

    test('a tablet that paints too slowly gets by with half the pixels, and its picture never goes out', async ({ open }) => {
      const page = await open('', { ...phone, viewport: { width: 1024, height: 768 }, deviceScaleFactor: 2 });
      await running(page);
      // The fourth byte of a pixel is its opacity: 255 where something solid is painted, 0 where
      // the canvas is empty.
      const corner = "canvas.getContext('2d').getImageData(9, 9, 1, 1).data[3]";
      // The entries are evaluated from left to right in one go, so the corner is read before the
      // page can paint another frame. 1433 / 2048 is about 0.7, and 0.7 * 0.7 leaves about half
      // the pixels.
      expect(await page.evaluate(`[canvas.width, game.coarsen(), canvas.width, canvas.clientWidth, ${corner}]`)).toEqual([2048, undefined, 1433, 1024, 255]);
    });

    test('where a browser decodes nothing in a worker, the page does it', async ({ open }) => {
      const page = await open('manifest.json', phone);
      // The real script is fetched and one line put before it, which takes createImageBitmap from
      // the worker only; the page keeps its own.
      await page.route(/decoder/, async route => {
        const response = await route.fetch();
        await route.fulfill({ response, body: `self.createImageBitmap = undefined;\n${await response.text()}` });
      });
      await page.goto(new URL('/', page.url()).href);
      await running(page);
      await page.evaluate('game.createWinScreen()');
      await touchable(page);
      expect(await page.evaluate("canvas.getContext('2d').getImageData(9, 9, 1, 1).data[3]")).toBe(255);
    });

    test('pictures that a resting tablet has emptied come back with it', async ({ open }) => {
      const page = await open('', phone);
      await running(page);
      // from now on, all that is drawn while nobody looks is empty for good
      await page.evaluate(`{
        const { prototype } = CanvasRenderingContext2D;
        const draw = prototype.drawImage;
        const empty = new WeakSet();
        prototype.drawImage = function (image, ...place) {
          if (document.hidden) empty.add(image);
          if (!empty.has(image)) draw.call(this, image, ...place);
        };
      }`);
      await hide(page, true);
      // Makes the game paint again while the page counts as hidden, which empties the pictures it
      // draws.
      await page.evaluate("canvas.dispatchEvent(new Event('contextrestored')), 0");
      const corner = "canvas.getContext('2d').getImageData(9, 9, 1, 1).data[3]";
      // The loss has to be seen first, or the last wait could be met by the picture from before.
      await until(page, `!${corner}`);
      await hide(page, false);
      // The emptied objects stay in the set, so showing the page isn't enough: something else has
      // to be drawn there.
      await until(page, corner);
    });

    test('a screen whose pictures are still on their way begins when they have come', async ({ open }) => {
      const page = await open('manifest.json', phone);
      let come = () => {};
      // The function given to a promise runs at once, so come already settles it before the route
      // is set.
      const coming = new Promise<void>(done => (come = done));
      // Packs whose names begin with "1-" pass; the others are held until come() is called. From
      // then on the promise is settled and later requests pass without delay.
      await page.route(/packs\/(?!1-)/, route => coming.then(() => route.continue()));
      await page.goto(new URL('/', page.url()).href);
      await running(page);
      await page.evaluate('game.createWinScreen()');
      await page.locator('#preloader_wynna').waitFor();
      // As long as the button stands at x = 1000, the win screen has not begun to play.
      const asleep = 'game.win.child("BtnPlayAgain").x === 1000';
      expect(await page.evaluate(`canvas.style.pointerEvents === 'none' && ${asleep}`)).toBe(true);
      // it still takes the taps as it begins to fade
      expect(await page.evaluate('preloader_wynna.hidden = true, document.elementFromPoint(10, 10).id')).toBe('preloader_wynna');
      come();
      await page.locator('#preloader_wynna').waitFor({ state: 'hidden' });
      await until(page, `canvas.style.pointerEvents === '' && !(${asleep})`);
    });

    test('who is sent straight to a later level waits for its code, even if that is lost at first', async ({ open }) => {
      const page = await open('manifest.json', phone);
      // Only the first two requests are broken off; a third one gets the real file.
      await page.route(/assets\/all/, route => route.abort(), { times: 2 });
      await page.goto(new URL('/', page.url()).href);
      await running(page);
      // Setting the level is enough to raise the preloader, and startGame may come only after the
      // canvas takes touches again.
      await page.evaluate('game.currentLevel = 4');
      await page.locator('#preloader_wynna').waitFor();
      await touchable(page);
      await page.evaluate('game.startGame()');
      expect(await page.evaluate('game.step4.className')).toBe('Level4');
    });

    test('a turned phone shows the hint and is silent; a level left alone waits behind its curtain', async ({ open }) => {
      const page = await open('', phone);
      await running(page);
      await turn(page, 390, 844);
      expect(await page.getByAltText('Play in landscape mode').isVisible()).toBe(true);
      expect(await state(page, 'lockGame', volume)).toEqual([1, 0.0001]);
      await turn(page, 844, 390);
      expect(await state(page, 'lockGame', volume)).toEqual([null, 1]);

      await page.evaluate('game.startGame()');
      await hide(page, true);
      // An audio context is suspended asynchronously, so the page is shown again only when that is
      // done.
      await until(page, 'game.player.context.state === "suspended"');
      await hide(page, false);
      await until(page, 'game.active');
      // Kept as a whole for later. The clock's value can't be foretold, so only the first three
      // are compared with fixed ones.
      const left = await state(page, 'Paused', volume, 'player.context.state', 'stage.clock.now');
      expect([await curtain(page), ...left.slice(0, 3)]).toEqual([1, true, 0.0001, 'suspended']);
      await turn(page, 390, 844);
      expect(await curtain(page)).toBe(0);
      await turn(page, 844, 390);
      // The clock is compared too: two turns must not let the waiting level run on by a single
      // tick.
      expect(await state(page, 'Paused', volume, 'player.context.state', 'stage.clock.now')).toEqual(left);
      await page.touchscreen.tap(400, 350);
      // Sound and clock start again at their own pace after the tap, so both are waited for.
      await until(page, `game.player.context.state === 'running' && game.stage.clock.now > ${left[3]}`);
      expect([await curtain(page), await state(page, 'Paused', volume)]).toEqual([0, [false, 1]]);
    });

    test('an ad covers the game until it is closed; without a network nobody asks for one', async ({ openSource }) => {
      const page = await openSource('index.html?ads=good', phone);
      await running(page);
      await page.evaluate('game.showAd("interstitial")');
      expect(await state(page, 'isAdPlaying', volume)).toEqual([true, 0.0001]);
      await page.getByLabel('Close').tap();
      expect(await state(page, 'isAdPlaying', volume, 'canIniterstitialLoad')).toEqual([false, 1, true]);
      await page.context().setOffline(true);
      expect(await state(page, 'checkConnection()')).toEqual([false]);
    });

    test('what hangs may be tried again; a slow line is left alone', async ({ open }) => {
      const page = await open('manifest.json', phone);
      // Has to come before the game's page is loaded, so that its timers are already set on the
      // false clock.
      await page.clock.install();
      // A handler that does nothing leaves the request open: it neither fails nor is answered.
      await page.route(/assets\/play/, () => {});
      await page.goto(new URL('/', page.url()).href, { waitUntil: 'commit' });
      await until(page, 'window.progress_count?.textContent === "100%"');
      const again = page.getByLabel('Try again');
      // Stands for a slow line: the text changes every 20 s, so 60 s pass without the button.
      // After the last change 20 s more go by, and only then, 40 s after "9%", must it show.
      for (const percentage of ['7%', '8%', '9%']) {
        await page.evaluate(`progress_count.textContent = '${percentage}'`);
        await page.clock.runFor(20_000);
        expect(await again.isVisible()).toBe(false);
      }
      await page.clock.runFor(20_000);
      expect(await again.isVisible()).toBe(true);
    });

    test('a plugin that says nothing holds the game up for 8 s and no longer', async ({ open }) => {
      const page = await open('manifest.json', phone);
      await page.clock.install();
      await page.goto(new URL('/?ads=silent', page.url()).href);
      await until(page, 'window.game?.initiatePlugin');
      await page.clock.fastForward(5000);
      expect(await page.textContent('#progress_count')).toBe('Loading...');
      // 5000 + 3000 makes the 8 s full; at 5 s the page was still waiting.
      await page.clock.fastForward(3000);
      await running(page);
      expect(await state(page, 'isSDK', 'gameStarted')).toEqual([false, true]);
    });
  });

  describe('in a browser', () => {
    test('the splash waits for its player, then the game starts with sound and fits the window', async ({ open }) => {
      const page = await open('web.html', desktop);
      await running(page);
      expect(await state(page, 'gameStarted', 'welcomeMSC')).toEqual([false, undefined]);
      await page.click('#playBtnImg', { force: true });
      expect(await page.isVisible('#splash-screen')).toBe(false);
      expect(await state(page, 'gameStarted', 'isAdPlaying', volume)).toEqual([true, false, 1]);
      // 768 is 1280 * 3 / 5, which leaves 32 of the window's 800 pixels beside the stage.
      expect(await page.evaluate('[canvas.clientWidth, canvas.clientHeight]')).toEqual([1280, 768]);
      expect(await page.isVisible('#margins canvas')).toBe(false);
      expect(await state(page, 'currentScreen.child("fullScreenBtn").visible')).toEqual([true]);
      // the lowered curtain takes no click beside the stage: it would call the hand back behind the popup
      expect(await page.evaluate('document.elementFromPoint(9, 9).id')).toBe('container');
    });

    test('broken outlines stop nobody; without the manifest or the game itself somebody may try again', async ({ open }) => {
      const page = await open('manifest.json', { ...desktop, hasTouch: true });
      // This route stays until the end, so the game that finally runs has to do with the broken
      // outlines.
      await page.route(/packs\/1-/, async route => {
        const response = await route.fetch();
        // they lie at its beginning
        await route.fulfill({ response, body: (await response.body()).fill(255, 0, 1000) });
      });
      // One file is lost per round and given back at its end, so each round shows that this loss
      // alone brings the button.
      for (const lost of [/assets\/web/, /manifest.json/, /assets\/play/]) {
        await page.route(lost, route => route.abort());
        await page.goto(new URL('/web.html', page.url()).href);
        await page.getByLabel('Try again').waitFor();
        await page.unroute(lost);
      }
      // while the server is gone, nothing takes the page's place
      await page.route(page.url(), route => route.abort());
      // The listener has to be there before the tap, or a quick failure would be missed. The
      // button must outlive it, as it is tapped once more below.
      await Promise.all([page.waitForEvent('requestfailed'), page.getByLabel('Try again').tap()]);
      await page.unroute(page.url());
      await page.getByLabel('Try again').tap();
      await running(page);
    });
  });
}
