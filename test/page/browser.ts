/** A Chromium for tests of the real page: the one that npm test found, or one on the PATH. */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { createServer } from 'vite';

export const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];

export function findChromium(): string | undefined {
  const set = process.env.CHROMIUM;
  const places = (process.env.PATH ?? '').split(delimiter).flatMap(folder => names.map(name => join(folder, name)));
  const usual = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', '/Applications/Chromium.app/Contents/MacOS/Chromium'];
  return (set ? [set] : [...places, ...usual]).find(file => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** `describe.skipIf(!chromiumPath)` leaves page tests out, visibly, where there is none. */
export const chromiumPath = findChromium();

export const openBrowser = (): Promise<Browser> =>
  chromium.launch({ executablePath: chromiumPath, args: ['--no-sandbox', '--autoplay-policy=no-user-gesture-required'] });

/** Serves the project as npm start does, at a free port. */
export async function serve(): Promise<{ home: string; close(): Promise<void> }> {
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  return { home: server.resolvedUrls!.local[0], close: () => server.close() };
}
