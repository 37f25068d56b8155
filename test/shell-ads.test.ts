/*
 * Drives `AdBridge` with a plugin that only notes requests and answers on the test's word, under
 * fake timers, so that waits of seconds pass at once. `told` gathers plugin requests and calls
 * into the game in one row, which lets a test check their order too. `at` brings an ad to a given
 * state and clears that row; after that a test answers, reads `news` and looks at the flags. A
 * true `canIniterstitialLoad` or `canRewardLoad` means that another load may go out.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { AdType, Controls } from '../src/library/shell.ts';
import { AdBridge } from '../src/shell/ads.ts';
import { Page } from '../src/shell/page.ts';
import type { AdPlugin } from '../src/shell/phone.ts';

const PHONE = 'kidozSDK';
type Answers = [done: (text: string) => void, failed: (text: string) => void];

/** A plugin that notes what it is asked, and answers when the test says so. */
function start({ first = 'sdk initialized', online = true } = {}) {
  const told: string[] = [];
  const answers = new Map<string, Answers>();
  let cover: (up: boolean) => void = () => {};
  const asked =
    (what: string): AdPlugin['load'] =>
    (type, ...callbacks) => {
      told.push(`${what} ${type}`);
      // Kept under what was asked and for which type, so a repeated request replaces the callbacks
      // of the one before it.
      answers.set(`${what} ${type}`, callbacks);
    };
  const plugin: AdPlugin = {
    initiate: asked('initiate') as AdPlugin['initiate'],
    load: asked('load'),
    show: asked('show'),
    watch: call => void (cover = call),
  };
  const page = new Page({ volume: 1, play: () => ({}) as never, wake: () => {} });
  const note = (name: string) => () => void told.push(name);
  page.controls = { levelupLockUnlock: note('unlock'), callUnpause: note('unpause') } as unknown as Controls;
  const around = { loadAssets: note('load the game'), checkConnection: () => online, showBlackPatch: note('curtain') };
  const ads = new AdBridge(page, plugin, around);
  ads.initiatePlugin(PHONE);
  // `+failed` picks the callback: 0 for done, 1 for failed. Answering something that was never
  // asked throws, which also shows that the request went out.
  const answer = (request: string, text: string, failed = false) => answers.get(request)![+failed](text);
  // An empty `first` leaves the plugin unanswered, for tests that give the first answer
  // themselves.
  if (first) answer(`initiate init${PHONE}`, first, first === 'Init SDK Errror');
  /** what was asked since the last look */
  const news = () => told.splice(0).join(', ');
  // `cover` is wrapped because the bridge puts its own callback there through `watch`; the wrapper
  // calls whatever is set at that time.
  return { ads, page, answer, news, cover: (up: boolean) => cover(up), setOnline: (on: boolean) => void (online = on) };
}

beforeEach(() => {
  vi.useFakeTimers();
  // Vitest runs a function returned from `beforeEach` after the test, so the real timers come back
  // even when it fails.
  return () => vi.useRealTimers();
});

const flags = { interstitial: 'canIniterstitialLoad', reward: 'canRewardLoad' } as const;
type Start = 'idle' | 'loading' | 'loaded';
/** brings an ad of a type to where a row of the table begins */
function at(state: Start, type: AdType) {
  const game = start();
  if (state !== 'idle') game.ads.loadAd(type);
  if (state === 'loaded') game.answer(`load ${type}`, 'ready');
  game.news();
  return game;
}

describe('loads', () => {
  // The last two columns are what the answer sets off and whether the type may be loaded again.
  // "ready" blocks it, as an ad now waits to be shown; a failure frees it.
  test.each<[AdType, Start, string, boolean, string, boolean]>([
    ['reward', 'loading', 'ready', false, '', false],
    ['reward', 'loading', 'failed', true, '', true],
    ['reward', 'loading', 'busy thread', true, '', true],
    ['reward', 'loading', 'not initialised', true, 'initiate initreward', true],
    ['interstitial', 'loading', 'ready', false, '', false],
    ['interstitial', 'loading', 'no offers', true, '', true],
    ['interstitial', 'loading', 'not initialised', true, 'initiate initinterstitial', true],
  ])('%s, %s: "%s"', (type, state, text, failed, then, free) => {
    const { ads, answer, news } = at(state, type);
    answer(`load ${type}`, text, failed);
    expect(news()).toBe(then);
    expect(ads[flags[type]]).toBe(free);
  });

  test('go out once while one is pending or waits to be shown', () => {
    const { ads, answer, news } = start();
    ads.loadAd('reward');
    ads.loadAd('reward');
    answer('load reward', 'ready');
    ads.loadAd('reward');
    // Three calls, one load: the second meets a pending request, the third an ad that is ready.
    // The first two entries come from `start`.
    expect(news()).toBe('initiate initkidozSDK, load the game, load reward');
  });

  test('are tried again every 15 s, but not while the game is paused, an ad is up or nobody could answer', () => {
    const { ads, page, answer, news, setOnline } = start({ online: false });
    for (const type of ['reward', 'interstitial'] as const) {
      ads.loadAd(type);
      answer(`load ${type}`, 'no offers', true);
    }
    news();
    vi.advanceTimersByTime(15_000);
    expect(news()).toBe(''); // offline, the rewarded ad gets no timer at all
    setOnline(true);
    // The retry that falls due during the pause is passed over, but the timer goes on: 15 s after
    // the pause ends the interstitial is asked for again.
    page.Paused = true;
    vi.advanceTimersByTime(15_000);
    expect(news()).toBe('');
    page.Paused = false;
    vi.advanceTimersByTime(15_000);
    expect(news()).toBe('load interstitial');
    answer('load interstitial', 'ready');
    // Four more rounds go by without a request, since a loaded ad waits to be shown.
    vi.advanceTimersByTime(60_000);
    expect(news()).toBe('');
  });
});

describe('shows', () => {
  // Columns as for the loads. Only a closed interstitial unpauses the game and draws the curtain;
  // a reward calls nothing back at its end, as its unlock came when it was asked for.
  test.each<[AdType, string, boolean, string, boolean]>([
    ['reward', 'closed', false, '', true],
    ['reward', 'skipped', false, '', false],
    ['reward', 'not loaded', true, 'load reward', false],
    ['reward', 'not initialised', true, 'initiate initreward', false],
    ['reward', 'invalid adtype', true, '', false],
    ['interstitial', 'closed', false, 'unpause, curtain', true],
    ['interstitial', 'skipped', false, '', false],
    ['interstitial', 'not loaded', true, 'load interstitial', false],
    ['interstitial', 'not initialised', true, 'initiate initinterstitial', true],
    ['interstitial', 'invalid adtype', true, '', true],
  ])('%s: "%s"', (type, text, failed, then, free) => {
    const { ads, page, answer, news } = at('loaded', type);
    ads.showAd(type);
    expect(page.isAdPlaying).toBe(true);
    // The unlock stands before the show, so the reward doesn't hang on how the ad ends.
    expect(news()).toBe(type === 'reward' ? 'unlock, show reward' : 'show interstitial');
    answer(`show ${type}`, text, failed);
    expect(page.isAdPlaying).toBe(false);
    expect(news()).toBe(then);
    expect(ads[flags[type]]).toBe(free);
  });

  test('a watched ad is followed by another load 20 s later', () => {
    const { ads, answer, news } = at('loaded', 'reward');
    ads.showAd('reward');
    answer('show reward', 'closed');
    news();
    vi.advanceTimersByTime(20_000);
    expect(news()).toBe('load reward');
  });

  test('an ad that never answers holds the game for 10 s; a late answer unpauses nothing', () => {
    const { ads, page, answer, news } = at('loaded', 'interstitial');
    // Muted beforehand, so that the volume of 1 below proves that giving up also brings the sound
    // back.
    page.mute();
    ads.showAd('interstitial');
    // Stops just short of the limit at 9.9 s; the next step goes to 10.1 s and past it.
    vi.advanceTimersByTime(9_900);
    expect(page.isAdPlaying).toBe(true);
    vi.advanceTimersByTime(200);
    expect(page).toMatchObject({ isAdPlaying: false, player: { volume: 1 } });
    news();
    answer('show interstitial', 'closed');
    // The game has long gone on by itself, so the late "closed" may only free the type for another
    // load.
    expect(news()).toBe('');
    expect(ads.canIniterstitialLoad).toBe(true);
  });

  test('an ad that is up holds the game as long as it likes, also when it came late', () => {
    const { ads, page, cover } = at('loaded', 'interstitial');
    ads.showAd('interstitial');
    // Once the plugin reports the ad as up, the 10 s limit no longer counts, and neither does
    // `giveUp`; only `cover(false)` lets the game go on.
    cover(true);
    vi.advanceTimersByTime(60_000);
    ads.giveUp(); // the player is back, the ad is still there
    expect(page.isAdPlaying).toBe(true);
    cover(false);
    expect(page.isAdPlaying).toBe(false);
    // Comes without a new `showAd`: an ad that appears on its own must hold and mute the game just
    // the same.
    cover(true);
    expect(page).toMatchObject({ isAdPlaying: true, player: { volume: 0.0001 } });
    cover(false);
    expect(page).toMatchObject({ isAdPlaying: false, player: { volume: 1 } });
  });
});

describe('the plugin', () => {
  test('starts the load of the game with its first telling answer, and only once', () => {
    const { ads, answer, news } = start({ first: '' });
    // An unknown text starts nothing. The error does start the game, which has to run without ads
    // too, and the later success must not load it a second time but asks for a rewarded ad.
    answer('initiate initkidozSDK', 'something else', true);
    expect(news()).toBe('initiate initkidozSDK');
    answer('initiate initkidozSDK', 'Init SDK Errror', true);
    expect(news()).toBe('load the game');
    answer('initiate initkidozSDK', 'sdk initialized');
    expect(news()).toBe('load reward');
    // The reward is already being loaded, so its flag is false, while the interstitial is still
    // free.
    expect(ads).toMatchObject({ isSDK: true, canIniterstitialLoad: true, canRewardLoad: false });
  });

  test('is asked again where there are no ads, and the reward is given all the same', () => {
    const { ads, page, news } = start({ first: 'Init SDK Errror' });
    news();
    ads.showAd('reward');
    ads.loadAd('interstitial');
    // Both calls ask the plugin to start again instead of asking for an ad. The unlock comes
    // first, and as no ad is shown the game isn't held.
    expect(news()).toBe('unlock, initiate initkidozSDK, initiate initkidozSDK');
    expect(page.isAdPlaying).toBe(false);
  });
});
