/*
 * Opens one clip in the viewer under a false clock, starts it again and lets exactly half a second
 * pass, so the frame reached hardly depends on the machine. Then it looks at the canvas itself.
 */
import { expect } from 'vitest';
import { test, until } from './browser.ts';

export function viewerTests(): void {
  test('a clip in the viewer plays at its pace and is drawn, sharp on a dense screen', async ({ openSource }) => {
    const page = await openSource('manifest.json', { viewport: { width: 900, height: 600 }, deviceScaleFactor: 2 });
    const faults: string[] = [];
    page.on('pageerror', error => faults.push(error.message));
    await page.clock.install();
    await page.goto(new URL('/tools/viewer.html#wynnaRideNormal', page.url()).href);
    await until(page, "told.textContent.includes('of')");
    // parseInt stops at the first character that is no digit, so only the leading number counts.
    const frame = async () => Number.parseInt((await page.textContent('#told'))!, 10);
    // The clock can only be paused ahead of its present time, hence the minute.
    await page.clock.pauseAt(Date.now() + 60_000);
    await page.evaluate('again.click()');
    await page.clock.runFor(500);
    // A precision of -0.5 allows a difference below about 1.6, so frames 11 to 13 pass.
    expect(await frame()).toBeCloseTo(12, -0.5);
    const seen = await page.evaluate(() => {
      const canvas = document.querySelector('canvas')!;
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
      return { density: canvas.width / canvas.clientWidth, drawn: data.some((value, i) => i % 4 === 3 && value > 0) };
    });
    expect(seen).toEqual({ density: 2, drawn: true });
    expect(faults).toEqual([]);
  });
}
