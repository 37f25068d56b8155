/**
 * A phone for the browser. Its ads are as the address wishes: `?ads=good` loads and shows a plain screen, `failing` and
 * `silent` do what they say, and unasked there are none. Code may change `game.plugin.ads` while it runs.
 */
import type { AdPlugin, Bridge, Phone } from './phone.ts';

type Answer = (text: string) => void;
const kinds = ['none', 'good', 'failing', 'silent'] as const;
export type Ads = (typeof kinds)[number];

/** soon, but never within the call */
const soon = (answer: Answer, text: string) => void setTimeout(answer, 50, text);

export class StandInAds implements AdPlugin {
  /**
   * Does nothing until watch replaces it, so an ad can open and close with nobody watching. A
   * later watcher takes the place of the one before.
   */
  private up: (up: boolean) => void = () => {};
  constructor(public ads: Ads = 'none') {}

  watch(call: (up: boolean) => void): void {
    this.up = call;
  }
  /**
   * Only "failing" fails here. "none" starts as well as "good" does, and differs first in load,
   * which then answers "no offers".
   */
  initiate(message: string, done: Answer, failed: Answer): void {
    const texts: Record<string, string> = { initkidozSDK: 'sdk initialized', initinterstitial: 'initInterstitial', initreward: 'initReward' };
    if (this.ads === 'failing') soon(failed, 'Init SDK Errror');
    else if (this.ads !== 'silent') soon(done, texts[message]);
  }
  load(_type: string, done: Answer, failed: Answer): void {
    if (this.ads === 'good') soon(done, 'ready');
    else if (this.ads !== 'silent') soon(failed, this.ads === 'none' ? 'no offers' : 'failed');
  }
  /**
   * Doesn't ask whether load came before: with "good" an ad opens on each call, and done waits
   * until its button is pressed.
   */
  show(type: string, done: Answer, failed: Answer): void {
    if (this.ads === 'good') this.open(type, done);
    else if (this.ads !== 'silent') soon(failed, 'not loaded');
  }
  private open(type: string, done: Answer): void {
    const ad = document.createElement('div');
    ad.className = 'ad';
    ad.textContent = `An ad (${type})`;
    const close = document.createElement('button');
    close.textContent = '✕';
    close.ariaLabel = 'Close';
    // The caller hears "closed" before the watcher hears that the ad is down, so done runs while
    // the watcher still counts it as up.
    close.onclick = () => {
      ad.remove();
      done('closed');
      this.up(false);
    };
    ad.append(close);
    document.body.append(ad);
    this.up(true);
  }
}

const bridge: Bridge = {
  deviceInfo: true,
  get connection() {
    return navigator.onLine ? 'unknown' : 'none';
  },
  // "ready" answers once the running code has finished, for each listener anew. Any name but the
  // first three shares visibilitychange: with "pause" the call comes when the page is hidden,
  // otherwise when it is visible again.
  on(event, call) {
    if (event === 'ready') queueMicrotask(call);
    else if (event === 'online' || event === 'offline') addEventListener(event, call);
    else document.addEventListener('visibilitychange', () => document.hidden === (event === 'pause') && call());
  },
};

export function standInPhone(): Phone {
  const asked = new URLSearchParams(location.search).get('ads');
  // Without the parameter, or with an unknown word, find gives undefined and the constructor's
  // default "none" holds.
  return { bridge, plugin: new StandInAds(kinds.find(kind => kind === asked)) };
}
