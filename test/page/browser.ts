import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { build, createServer, preview } from 'vite';
import { afterAll, test as base, beforeAll, describe } from 'vitest';
import { findChromium } from '../../tools/chromium.ts';

const path = findChromium();
/** a busy machine may need so many milliseconds for a single step */
const PATIENCE = 120_000;
export const phone = { viewport: { width: 844, height: 390 }, userAgent: 'Linux; Android 14', hasTouch: true };
type Open = (page: string, options?: BrowserContextOptions) => Promise<Page>;

let site: Awaited<ReturnType<typeof start>>;
async function start() {
  const outDir = mkdtempSync(join(tmpdir(), 'pages-'));
  await build({ logLevel: 'error', build: { outDir } });
  // somebody who knows how to play
  const lib = { entry: 'robot/child.ts', formats: ['es' as const], fileName: 'child' };
  await build({ configFile: false, publicDir: false, logLevel: 'error', build: { outDir, emptyOutDir: false, lib } });
  const [browser, built, source] = await Promise.all([
    chromium.launch({ executablePath: path, args: ['--no-sandbox', '--autoplay-policy=no-user-gesture-required', '--js-flags=--expose-gc'] }),
    preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } }),
    createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } }).then(server => server.listen()),
  ]);
  const stop = async () => {
    await Promise.all([browser.close(), built.close(), source.close()]);
    rmSync(outDir, { recursive: true });
  };
  return { browser, built, source, stop };
}

/** Opens pages of a server for one test, and closes them after it. */
const opening =
  (server: 'built' | 'source') =>
  async ({ task: _ }: object & { task: unknown }, use: (open: Open) => Promise<void>): Promise<void> => {
    const opened: Page[] = [];
    await use(async (name, options) => {
      const page = await site.browser.newPage(options);
      page.setDefaultTimeout(PATIENCE);
      opened.push(page);
      await page.goto(site[server].resolvedUrls!.local[0] + name);
      return page;
    });
    await Promise.all(opened.map(page => page.close()));
  };

export const test = base.extend<{
  /** a page as it is built, from a server that knows nothing but files */
  open: Open;
  /** the same from the sources, as npm start serves it */
  openSource: Open;
}>({ open: opening('built'), openSource: opening('source') });

/** Tests that open pages of the project, side by side; left out, visibly, where there is no Chromium. */
export function describePages(title: string, tests: () => void): void {
  describe.skipIf(!path).concurrent(title, () => {
    beforeAll(async () => void (site = await start()));
    afterAll(() => site?.stop());
    tests();
  });
}

/** Waits for something on a page. The driver's own way would need what the pages forbid: to run texts as code. */
export async function until(page: Page, what: string): Promise<void> {
  const end = Date.now() + PATIENCE;
  // while a page loads anew there is nobody to ask
  while (!(await page.evaluate(`!!(${what})`).catch(() => false))) {
    if (Date.now() > end) throw new Error(`Waited in vain for ${what}`);
    await page.waitForTimeout(20);
  }
}

/** what is there can be seen and touched: no loading page lies over it any more */
const uncovered = 'getComputedStyle(preloader_wynna).visibility === "hidden"';
export const running = (page: Page) => until(page, `window.game?.gameMode && game.welcome && ${uncovered}`);
export async function touchable(page: Page): Promise<void> {
  // the game draws in every third frame at the latest, and only what has been drawn is pressed
  for (let frame = 0; frame < 4; frame++) await page.evaluate('new Promise(drawn => requestAnimationFrame(drawn))');
  await until(page, `canvas.style.pointerEvents === "" && ${uncovered}`);
}
