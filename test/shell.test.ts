/*
 * Tests what stands between the game and the browser or phone around it: telling devices apart,
 * scaling, joining objects, falling silent while the player is away, the link bar and the phone's
 * plugins. Most tests build a real Page with a player that does nothing but hold a volume, act on
 * it as the browser would, and read the page's state afterwards. The link bar works on a real
 * Welcome screen from the class library, while the plugins are faked so that the test decides when
 * an ad opens, closes and answers.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Controls } from '../src/library/shell.ts';
import { capacitor } from '../src/shell/capacitor.ts';
import { Presence } from '../src/shell/device.ts';
import { LinkBar } from '../src/shell/link-bar.ts';
import { deviceOf, Page, together } from '../src/shell/page.ts';
import { stretched } from '../src/shell/scaling.ts';
import { everyClass } from '../tools/classes.ts';

/**
 * The player's volume is the one thing in it that changes, so the tests read from it whether the
 * page is muted: 1 is full sound and 0.0001 is silence.
 */
const newPage = (agent = '') => new Page({ volume: 1, play: () => ({}) as never, wake: () => {} }, agent);

// An iPhone is recognised before Android when both names occur. The small-letter 'ipad' counts as
// mobile but not as IOS, so the mobile check ignores case and the device check does not.
test.each([
  ['Linux; Android 14', true, 'Android'],
  ['iPad; CPU OS 17', true, 'IOS'],
  ['Android iPhone', true, 'IOS'],
  ['ipad', true, 'windows'],
  ['Windows NT 10.0', false, 'windows'],
])('the browser that calls itself "%s"', (agent, isMobile, detectDevice) => {
  expect(deviceOf(agent)).toEqual({ isMobile, detectDevice });
});

// The stage measures 800 x 480. Type 1 keeps that shape, so a height of 540 gives a width of 900
// and 1.125 both ways. Type 3 fills the window: 640 x 2 / 800 = 1.6 and 360 x 2 / 480 = 1.5.
// Broken buffer sizes are rounded down, as 915 x 2.625 = 2401.875 becomes 2401.
test.each([
  [1, 960, 540, 1, { shown: [900, 540], buffer: [900, 540], scale: [1.125, 1.125] }],
  [3, 640, 360, 2, { shown: [640, 360], buffer: [1280, 720], scale: [1.6, 1.5] }],
  [3, 915, 412, 2.625, { shown: [915, 412], buffer: [2401, 1081], scale: [expect.closeTo(3.002), expect.closeTo(2.253)] }],
] as const)('scale type %i in a window of %i x %i at %d pixels', (type, width, height, ratio, expected) => {
  expect(stretched(type, width, height, ratio)).toEqual(expected);
});

test('several objects speak as one', () => {
  const first = { a: 1, get: () => 'first' };
  const second = new (class {
    a = 2;
    b = 3;
    add(n: number) {
      return (this.b += n);
    }
  })();
  const both = together(first, second);
  // Taken off the joined object and called bare, add must still work on second. Writing b through
  // the joined object reaches second too, so 4 + 1 gives 5 in both places. For a, which both have,
  // the first object wins.
  const { add } = both;
  both.b = 4;
  expect([both.a, both.get(), add(1), second.b, 'add' in both, 'c' in both]).toEqual([1, 'first', 5, 5, true, false]);
});

describe('leaving the game and coming back', () => {
  let paused: number;
  let page: Page;
  let presence: Presence;
  beforeEach(() => {
    vi.useFakeTimers();
    paused = 0;
    page = newPage();
    page.controls = { callPause: () => void paused++ } as unknown as Controls;
    // The wait before the sound returns, in milliseconds; the tests below look shortly before and
    // after it.
    presence = new Presence(page, () => 500);
    return () => vi.useRealTimers();
  });
  const volumeAfter = (ms: number) => {
    vi.advanceTimersByTime(ms);
    return page.player.volume;
  };

  test('pauses a game that can be seen; sound returns half a second after the player', () => {
    // Both are needed for a game that can be seen: it has started, and no portrait hint covers it.
    Object.assign(page, { gameStarted: true, gameMode: 'landscape' });
    presence.onPause();
    expect([paused, page.active, page.player.volume]).toEqual([1, false, 0.0001]);
    presence.onResume();
    // The second look is at 600 ms in all, as the clock runs on from the first.
    expect([volumeAfter(400), volumeAfter(200)]).toEqual([0.0001, 1]);
  });

  test.each([
    ['behind the portrait hint', { gameMode: 'portrait', lockGame: 1 }],
    ['with an ad up', { isAdPlaying: true }],
  ])('%s it only falls silent, and stays so', (_, state) => {
    // The later state overrides the landscape mode. In both cases callPause must not be called,
    // the page stays active, and coming back does not bring the sound, since the hint or the ad is
    // still there.
    Object.assign(page, { gameStarted: true, gameMode: 'landscape' }, state);
    presence.onPause();
    presence.onResume();
    expect([paused, volumeAfter(600), page.active]).toEqual([0, 0.0001, true]);
  });

  test('a second pause holds back the return', () => {
    page.gameStarted = true;
    presence.onPause();
    presence.onResume();
    // This has to cancel the return that onResume has just set going; otherwise the sound would be
    // back after 500 ms, well within the 1000 waited for below.
    presence.onPause();
    page.unmute(); // as a new screen would
    expect([volumeAfter(1000), page.active]).toEqual([0.0001, false]);
  });

  test('one who leaves while the game loads finds it silent until she is back', () => {
    presence.onPause();
    // Asking for sound while the player is away must have no effect yet. The game has not started,
    // so there is nothing to pause either.
    page.unmute();
    expect([paused, volumeAfter(0)]).toEqual([0, 0.0001]);
    presence.onResume();
    expect(volumeAfter(500)).toBe(1);
  });
});

// The callback is async because the classes must be loaded before the tests are declared; Vitest
// waits for it.
describe('the link bar', async () => {
  const library = await everyClass();
  const names = ['BtnFacebook', 'BtnYouTube', 'fullScreenBtn', 'BtnVNQ', 'moreBtn'];
  function dress({ isAPK = false, available = true, agent = '', ...switches }: Partial<Page> & { isAPK?: boolean; available?: boolean; agent?: string } = {}) {
    const page = Object.assign(newPage(agent), { currentScreen: library.create('Welcome') }, switches);
    const asked: string[] = [];
    const bar = new LinkBar(page, library, { available, toggle: () => void asked.push('toggle'), request: () => void asked.push('request') }, isAPK);
    // Dressing runs twice on purpose: the second round must neither add another icon nor move a
    // button again.
    for (let i = 0; i < 2; i++) {
      bar.allBtnName();
      bar.toogleFullScreenBtn();
    }
    const button = (name: string) => page.currentScreen.child(name);
    return {
      page,
      bar,
      asked,
      button,
      shown: () => names.filter(name => button(name).visible).join(' '),
      // Visible and open to the mouse. A button can be shown without being free: BtnVNQ in the
      // phone, and moreBtn when there are no more games to link to.
      free: () => names.filter(name => button(name).visible && button(name).mouseEnabled).join(' '),
    };
  }

  test.each([
    ['in the phone', { isAPK: true }, 'BtnVNQ', ''],
    ['on a desktop', {}, 'BtnFacebook BtnYouTube fullScreenBtn BtnVNQ moreBtn', 'BtnFacebook BtnYouTube fullScreenBtn BtnVNQ moreBtn'],
    ['in a tablet’s browser', { agent: 'iPad' }, 'BtnFacebook BtnYouTube BtnVNQ moreBtn', 'BtnFacebook BtnYouTube BtnVNQ moreBtn'],
    ['without more games', { circlelogo_Link: false }, 'BtnFacebook BtnYouTube fullScreenBtn BtnVNQ moreBtn', 'BtnFacebook BtnYouTube fullScreenBtn BtnVNQ'],
  ])('%s', (_, options, shown, free) => {
    const bar = dress(options);
    expect([bar.shown(), bar.free()]).toEqual([shown, free]);
    expect(bar.button('BtnVNQ').currentFrame).toBe(0);
  });

  // The places lie at 38.8, 114.7 and 190.3, and the full screen button takes the first one that
  // no visible button before it needs. A hidden YouTube button stays at 114.7, which is why two
  // buttons share that number in the third row.
  test.each([
    [true, true, 114.7, 190.3],
    [false, true, 38.8, 114.7],
    [true, false, 114.7, 114.7],
    [false, false, 114.7, 38.8],
  ])('closes its gaps: Facebook %s, YouTube %s', (fb_Link, youtube_Link, second, third) => {
    const { button } = dress({ fb_Link, youtube_Link });
    expect([button('BtnYouTube').x, button('fullScreenBtn').x]).toEqual([second, third]);
  });

  test('adds its icons once', () => {
    // A fresh screen that no bar has touched gives the count to compare with.
    const plain = library.create('Welcome').child('BtnFacebook').children.length;
    expect(dress().button('BtnFacebook').children.length).toBe(plain + 1);
  });

  test('goes to full screen and back, where a browser lets it', () => {
    // fullScreen2 is the part of the button that shows while the game fills the screen.
    const full = (game: ReturnType<typeof dress>) => game.button('fullScreenBtn').child('fullScreen2').visible;
    const desktop = dress();
    const icons = [full(desktop)];
    for (const name of ['fullScreenBtn', 'moreBtn', 'fullScreenBtn']) {
      desktop.bar.allBtnLinks(name);
      icons.push(full(desktop));
    }
    // The four states are the start and the one after each of the three calls. moreBtn in the
    // middle changes nothing, so only two toggles are asked for.
    expect(icons).toEqual([false, true, true, false]);
    expect(desktop.asked).toEqual(['toggle', 'toggle']);
    const without = dress({ available: false });
    without.bar.allBtnLinks('fullScreenBtn');
    expect([full(without), without.asked.length]).toEqual([false, 0]);
  });
});

test('the phone’s plugins speak as the page expects: one answer, and then the news that the ad has gone', async () => {
  // The three plugins share this record, so their event names must differ. Calling an entry plays
  // the part of the phone sending that event.
  const heard: Record<string, (status?: object) => void> = {};
  const addListener = (event: string, call: () => void) => void (heard[event] = call);
  let close: (answer: object) => void = () => {};
  const KidsAds = {
    initiate: async ({ message }: { message: string }) => ({ text: message === 'initreward' ? 'initReward' : '' }),
    load: () => Promise.reject(new Error('no offers')),
    // The promise stays open until the test calls close, as an ad answers only when it is over.
    show: () => new Promise(done => (close = done)),
    addListener,
  };
  const Network = { getStatus: async () => ({ connectionType: 'wifi' }), addListener };
  vi.stubGlobal('window', { Capacitor: { Plugins: { KidsAds, Network, App: { addListener } } } });
  const { bridge, plugin } = capacitor();
  // The plugins are on the window only while capacitor() runs, so it has to pick them up then and
  // keep them.
  vi.unstubAllGlobals();

  const told: string[] = [];
  const note = (name: string) => (text: unknown) => void told.push(`${name} ${text}`);
  plugin.watch(note('up'));
  bridge.on('offline', () => told.push(`offline ${bridge.connection}`));
  plugin.initiate('initreward', note('done'), note('failed'));
  plugin.load('reward', note('done'), note('failed'));
  plugin.show('reward', note('done'), note('failed'));
  // Load's rejection arrives as its message alone. Show has said nothing yet, because its ad is
  // still up.
  await vi.waitFor(() => expect(told).toEqual(['done initReward', 'failed no offers']));
  heard.opened();
  // The closing event comes before the answer to show, yet the page must hear 'done closed' first
  // and 'up false' after it, so the news is held back until the answer is through.
  heard.closed();
  close({ text: 'closed' });
  await vi.waitFor(() => expect(told.slice(2)).toEqual(['up true', 'done closed', 'up false']));
  // Three changes give one piece of news: going from connected to not connected is told, and the
  // repeated loss is not. The connection must already read 'none' when the news arrives.
  for (const connected of [true, false, false]) heard.networkStatusChange({ connected, connectionType: connected ? 'cellular' : 'none' });
  expect(told.slice(5)).toEqual(['offline none']);
});
