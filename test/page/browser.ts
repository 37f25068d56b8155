import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, describe } from 'vitest';
import { findChromium } from '../../tools/chromium.ts';

const path = findChromium();
export const openBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: path, args: ['--no-sandbox', '--autoplay-policy=no-user-gesture-required'] });
/** Serves the project as npm start does, at a free port. */
export async function serve(): Promise<ViteDevServer> {
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  return server.listen();
}

/** Tests that open pages of the project; left out, visibly, where there is no Chromium. */
export function describePages(title: string, tests: (open: (page: string, options?: BrowserContextOptions) => Promise<Page>) => void): void {
  describe.skipIf(!path)(title, () => {
    let browser: Browser;
    let server: ViteDevServer;
    beforeAll(async () => void ([browser, server] = await Promise.all([openBrowser(), serve()])));
    afterAll(() => Promise.all([browser?.close(), server?.close()]));
    tests(async (name, options) => {
      const page = await browser.newPage(options);
      await page.goto(server.resolvedUrls!.local[0] + name);
      return page;
    });
  });
}
