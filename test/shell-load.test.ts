/*
 * Runs the loader against a small made-up server and checks which addresses it asks for, what
 * progress it tells and which files it gives up on. Before each test the server is filled anew
 * with a manifest, the single files and three packs that hold the same files joined together. A
 * test then takes entries away or spoils them and calls load, which pushes the fake clock on until
 * the loader has settled. The fake request reads the server at the moment of sending, so swapping
 * the map in the middle of a test changes what later requests find.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loadFiles } from '../src/shell/load.ts';

/** what a server has, by name; what it lacks is not found */
let site: Map<string, string>;
/**
 * Addresses in the order they were sent, repeats included, so that retries can be counted.
 */
let asked: string[];

class FakeRequest {
  status = 0;
  response?: ArrayBuffer;
  onprogress?: (event: { loaded: number }) => void;
  onloadend?: () => void;
  private src = '';
  open(_: string, src: string) {
    this.src = src;
  }
  setRequestHeader() {}
  abort() {}
  send() {
    asked.push(this.src);
    const content = site.get(this.src);
    // The answer comes in a microtask, after send has returned, as a real request never answers
    // inside send.
    queueMicrotask(() => {
      this.status = content === undefined ? 404 : 200;
      // A file that is not there gets an empty buffer, since encode turns undefined into no bytes;
      // only the status of 404 tells it from an empty file.
      this.response = new TextEncoder().encode(content).buffer;
      if (content) for (const part of [0.5, 1]) this.onprogress?.({ loaded: this.response.byteLength * part });
      this.onloadend?.();
    });
  }
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('XMLHttpRequest', FakeRequest);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  asked = [];
  const pictures = ['sun', 'moon', ...Array.from({ length: 40 }, (_, i) => `star${i}`)];
  // The sound's address ends in a query here and on the server, while packs/1 lists it without
  // one. The loader has to match the two, or hum would be asked for by itself.
  const manifest = [...pictures.map(id => ({ src: `images/${id}.png`, id })), { src: 'sounds/Hum.mp3?7', id: 'hum' }];
  site = new Map([
    ['manifest.json', JSON.stringify({ manifest })],
    ['outlines.bin', '#'],
    ...manifest.map(({ src, id }) => [src, id] as const),
    ['packs/1', '#sunhum'],
    ['packs/2', 'moon'],
    ['packs/3', pictures.slice(2).join('')],
  ]);
  // Each number is a length in bytes, and the files lie in the pack in this order: '#sunhum' is
  // cut after 1, 3 and 3 bytes into '#', 'sun' and 'hum'.
  const packs = [
    {
      src: 'packs/1',
      files: [
        ['outlines.bin', 1],
        ['images/sun.png', 3],
        ['sounds/Hum.mp3', 3],
      ],
    },
    { src: 'packs/2', files: [['images/moon.png', 4]] },
    { src: 'packs/3', files: pictures.slice(2).map(id => [`images/${id}.png`, id.length]) },
  ];
  site.set('packs.json', JSON.stringify(packs));
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  };
});

/** with all its waits made short */
async function load(progress = (_: number) => {}, failed = (_: unknown) => {}) {
  const loading = loadFiles(progress, failed);
  // Both outcomes count as settled, so that a failed load ends the waiting loop too; its error
  // then reaches the test through the returned promise.
  const settled = loading.then(
    () => true,
    () => true,
  );
  while (!(await Promise.race([settled, vi.advanceTimersByTimeAsync(500).then(() => false)])));
  return loading;
}
async function text(files: Awaited<ReturnType<typeof load>>, id: string) {
  const file = await (files.images.get(id) ?? files.sounds.get(id))!.file;
  return file && new TextDecoder().decode(file);
}

test('the game begins with the first pack; the others follow', async () => {
  const progress: number[] = [];
  const files = await load(loaded => progress.push(loaded));
  expect(asked).toEqual(['manifest.json', 'packs.json', 'packs/1']);
  expect(progress).toEqual([0.5, 1]);
  expect([await text(files, 'sun'), await text(files, 'hum'), new TextDecoder().decode(files.outlines)]).toEqual(['sun', 'hum', '#']);
  // All 42 pictures (sun, moon and 40 stars) have their entry already, though only sun has its
  // bytes.
  expect([files.images.size, files.sounds.size, files.complete]).toEqual([42, 1, false]);
  // Asked for before its pack is fetched, so this promise has to stay open until bringRest
  // delivers it.
  const moon = text(files, 'moon');
  await files.bringRest();
  expect([await moon, await text(files, 'star39'), files.complete]).toEqual(['moon', 'star39', true]);
});

test.each([
  ['no packs are there', 'packs.json', undefined],
  ['one is lost', 'packs/1', undefined],
  ['one is broken', 'packs/1', '#su'],
])('files come one by one where %s; a lost one is tried a few times and left out', async (_, name, content) => {
  site.delete(name);
  if (content) site.set(name, content);
  // With sun gone as a single file too, falling back from the packs can save hum only. The count
  // of 4 below is one first try and three more.
  site.delete('images/sun.png');
  const files = await load();
  expect([await text(files, 'sun'), await text(files, 'hum')]).toEqual([undefined, 'hum']);
  expect(asked.filter(src => src === 'images/sun.png')).toHaveLength(4);
});

test('without the manifest there is no game, nor without most files', async () => {
  const { manifest } = JSON.parse(site.get('manifest.json')!);
  for (const { src } of manifest) site.delete(src);
  site.delete('packs.json');
  await expect(load()).rejects.toThrow('404');
  site.delete('manifest.json');
  await expect(load()).rejects.toThrow('404');
});

test.each([
  ['for a moment', 3200, false],
  ['for long', 20_000, true],
])('when the network goes later %s, it is asked until all is there', async (_, time, told) => {
  const failed = vi.fn();
  const files = await load(undefined, failed);
  // Keeps the full server for later. The packs do not match the pattern, so moon and star1 can
  // only come as single files, and all others fail until the full map is back.
  const all = site;
  // some still come, each by itself
  site = new Map([...all].filter(([src]) => /moon|star1.png/.test(src)));
  const rest = files.bringRest();
  await vi.advanceTimersByTimeAsync(time);
  // After 3.2 seconds failed may have been called once at most; after 20 seconds it must have been
  // called repeatedly.
  expect([failed.mock.calls.length > 1, files.complete]).toEqual([told, false]);
  site = all;
  await vi.advanceTimersByTimeAsync(10_000);
  await rest;
  for (const id of ['moon', 'star0', 'star1', 'star39']) expect(await text(files, id)).toBe(id);
});
