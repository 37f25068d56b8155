/*
 * Runs PagePictures in a real page, where the browser's own decoding is at hand, and reads the
 * widths of four pictures at three moments: after preparing, a little later, and after preparing
 * anew. The three expected rows stand in that order, with 0 for a picture that isn't there.
 */
import { expect } from 'vitest';
import type { PagePictures } from '../../src/stage/index.ts';
import { test, until } from './browser.ts';

export function pictureTests(): void {
  test('pictures are decoded as large as a screen draws them, forgotten with it, and decoded late when nobody asked before', async ({ openSource }) => {
    const page = await openSource('manifest.json');
    await page.addScriptTag({ type: 'module', content: "import { PagePictures } from '/src/stage/index.ts'; Object.assign(window, { PagePictures });" });
    await until(page, 'window.PagePictures');
    const seen = await page.evaluate(async () => {
      const pictures = new (window as unknown as { PagePictures: typeof PagePictures }).PagePictures({
        size: id => (id === 'broken' ? [800, 480] : [100, 50]),
      });
      const drawing = new OffscreenCanvas(100, 50);
      drawing.getContext('2d');
      const file = { file: drawing.convertToBlob().then(blob => blob.arrayBuffer()) };
      for (const id of ['ground', 'hand', 'late']) pictures.keep(id, file);
      // A single byte is no picture: its width has to stay 0 without the preparing being rejected.
      pictures.keep('broken', { file: Promise.resolve(new ArrayBuffer(1)) });
      const widths = () => ['ground', 'hand', 'late', 'broken'].map(id => (pictures.image(id)?.source as ImageBitmap | undefined)?.width ?? 0);
      // At a scale of 2, ground is 100 * 1 * 2 = 200 wide and hand 100 * 0.3 * 2 = 60. "late" is
      // in neither map, so only the first look at it sets off its decoding.
      await pictures.prepare([2, 1.5], Promise.resolve([new Map([['ground', 1]]), new Map(Object.entries({ hand: 0.3, broken: 1 }))]));
      const seen = [widths()];
      await new Promise(done => setTimeout(done, 200));
      seen.push(widths());
      // Ground and late are not named this time, so both have to be gone.
      await pictures.prepare([1, 1], Promise.resolve([new Map([['hand', 0.3]])]));
      await new Promise(done => setTimeout(done));
      return [...seen, widths()];
    });
    expect(seen).toEqual([
      [200, 60, 0, 0],
      [200, 60, 200, 0],
      [0, 42, 0, 0],
    ]);
  });
}
