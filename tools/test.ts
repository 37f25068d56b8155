/** npm test: formatting, types and all tests. */
import { findChromium } from './chromium.ts';
import { run } from './run.ts';

/** Page tests need a browser. Where root may install one, it does. */
function chromium(): void {
  if (findChromium()) return;
  const debian = !process.env.CHROMIUM && process.getuid?.() === 0 && run('command -v apt-get');
  if (debian) run('(apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium) > /dev/null');
}

chromium();
const drawn = run('npm run --silent art');
const well = [drawn, run('biome check'), run('tsc')];
if (!findChromium()) console.log('\nNo Chromium was found or could be installed: the page tests are skipped. Put one on the PATH, or its file into CHROMIUM.');
well.push(run('vitest run'));
process.exitCode = well.every(Boolean) ? 0 : 1;
