/*
 * Opens one clip in the viewer and watches it for half a second of real time, counting the
 * different texts that the viewer shows. The same visit tells whether the canvas is dense enough
 * and has anything painted on it.
 */
import { expect, test } from 'vitest';
import { describePages } from './browser.ts';

describePages('a clip in a page', open => {
  test('plays at its pace and is drawn, sharp on a dense screen', async () => {
    const page = await open('tools/viewer.html#hoppnormal', { viewport: { width: 900, height: 600 }, deviceScaleFactor: 2 });
    const faults: string[] = [];
    page.on('pageerror', error => faults.push(error.message));
    await page.locator('#told', { hasText: 'of' }).waitFor();
    const seen = await page.evaluate(async () => {
      const canvas = document.querySelector('canvas')!;
      const frames = new Set<string>();
      const end = performance.now() + 500;
      while (performance.now() < end) {
        await new Promise(requestAnimationFrame);
        frames.add(document.getElementById('told')!.textContent!);
      }
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
      // Every fourth byte is a pixel's opacity; one above 0 is enough.
      return { frames: frames.size, density: canvas.width / canvas.clientWidth, drawn: data.some((value, i) => i % 4 === 3 && value > 0) };
    });
    // A precision of -1 allows a difference below 5, so 8 to 17 texts pass: a busy machine may
    // skip some.
    expect(seen).toEqual({ frames: expect.closeTo(12.5, -1), density: 2, drawn: true });
    expect(faults).toEqual([]);
  });
});
