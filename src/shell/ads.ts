import type { AdType } from '../library/shell.ts';
import type { Page } from './page.ts';
import type { AdPlugin } from './phone.ts';

const RETRY = 15_000;
const RELOAD = 20_000;
/** An ad that has not come up by then is none: the game must not wait for it. */
const PATIENCE = 10_000;

/** whether an ad of a type may be loaded, and the timer that tries again */
const fields = {
  interstitial: { can: 'canIniterstitialLoad', timer: 'interstitialTimer' },
  reward: { can: 'canRewardLoad', timer: 'rewardTimer' },
} as const;
type Timer = ReturnType<typeof setInterval> | undefined;

export interface Around {
  /** the plugin has answered, with or without ads: the game can be loaded */
  loadAssets(): void;
  checkConnection(): boolean;
  showBlackPatch(shown: 1 | 2): void;
}

/** Loads and shows ads when the controller asks. Nobody ever sees that one failed. */
export class AdBridge {
  isFirstTime = true;
  isSDK = false;
  canIniterstitialLoad = false;
  canRewardLoad = false;
  interstitialTimer: Timer = undefined;
  rewardTimer: Timer = undefined;

  /** asked for, and the game waits for its answer */
  private awaited: AdType | undefined = undefined;
  private covered = false;
  private watchdog: Timer = undefined;

  constructor(
    private readonly page: Page,
    private readonly plugin: AdPlugin,
    private readonly around: Around,
  ) {
    plugin.watch(up => this.adCovers(up));
  }

  initiatePlugin(kind: 'kidozSDK' | AdType): void {
    this.plugin.initiate(`init${kind}`, this.onInitSDK, this.onInitSDKError);
  }
  onInitSDK = (text: string): void => {
    if (text === 'initInterstitial') this.loadAnew('interstitial');
    if (text === 'initReward') this.loadAnew('reward');
    if (text !== 'sdk initialized') return;
    this.canRewardLoad = this.canIniterstitialLoad = true;
    const first = this.begin();
    this.isSDK = true;
    if (!first) this.loadAd('reward');
  };
  onInitSDKError = (text: string): void => {
    if (text !== 'Init SDK Errror') return;
    this.isSDK = false;
    this.begin();
  };
  /** The first answer that says anything starts the game, whatever it says. */
  private begin(): boolean {
    const first = this.isFirstTime;
    this.isFirstTime = false;
    if (first) this.around.loadAssets();
    return first;
  }

  loadAd(type: AdType): void {
    const { can } = fields[type];
    if (!this.isSDK) this.initiatePlugin('kidozSDK');
    else if (this[can]) {
      this[can] = false;
      if (type === 'reward') this.plugin.load(type, this.onRewardAdLoaded, this.onRewardAdLoadFailed);
      else this.plugin.load(type, this.onInterstitialLoaded, this.onInterstitialLoadFailed);
    }
  }
  private loadAnew(type: AdType): void {
    this[fields[type].can] = true;
    this.loadAd(type);
  }

  onInterstitialLoaded = (text: string): void => this.loaded('interstitial', text);
  onRewardAdLoaded = (text: string): void => this.loaded('reward', text);
  private loaded(type: AdType, text: string): void {
    if (text !== 'ready') return;
    this[fields[type].can] = false;
    this.stopTimer(type);
  }
  onInterstitialLoadFailed = (text: string): void => this.loadFailed('interstitial', text);
  onRewardAdLoadFailed = (text: string): void => this.loadFailed('reward', text);
  private loadFailed(type: AdType, text: string): void {
    this[fields[type].can] = true;
    if (text === 'not initialised') this.initiatePlugin(type);
    if (text === 'failed' || text === 'no offers') this.offerCheckTimer(type);
  }

  /** tries again now and then, while the game runs and somebody could answer */
  offerCheckTimer(type: AdType): void {
    this.stopTimer(type);
    if (type === 'reward' && !(this.canRewardLoad && this.around.checkConnection())) return;
    this[fields[type].timer] = setInterval(() => {
      if (this.page.Paused || this.page.isAdPlaying) return;
      if (type === 'reward' || this.around.checkConnection()) this.loadAd(type);
    }, RETRY);
  }
  private stopTimer(type: AdType): void {
    const { timer } = fields[type];
    clearInterval(this[timer]);
    this[timer] = undefined;
  }

  /** The reward is given for the wish to watch, whether or not an ad comes. */
  showAd(type: AdType): void {
    if (this.isSDK) {
      this.page.isAdPlaying = true;
      this.awaited = type;
      clearTimeout(this.watchdog);
      this.watchdog = setTimeout(() => this.giveUp(), PATIENCE);
    }
    if (type === 'reward') this.page.controls?.levelupLockUnlock();
    if (!this.isSDK) this.initiatePlugin('kidozSDK');
    else if (type === 'reward') this.plugin.show(type, this.onRewardAdClose, this.onRewardAdFailed);
    else this.plugin.show(type, this.onInterstitialClose, this.onInterstitialFailed);
  }

  onInterstitialClose = (text: string): void => {
    const inTime = this.answered('interstitial');
    if (text !== 'closed') return;
    this.canIniterstitialLoad = true;
    if (!inTime) return;
    this.page.controls?.callUnpause();
    this.around.showBlackPatch(1);
  };
  onRewardAdClose = (text: string): void => {
    this.answered('reward');
    if (text !== 'closed') return;
    this.canRewardLoad = true;
    setTimeout(() => this.loadAd('reward'), RELOAD);
  };
  onInterstitialFailed = (text: string): void => {
    this.answered('interstitial');
    this.canIniterstitialLoad = true;
    if (text === 'not initialised') this.initiatePlugin('interstitial');
    if (text === 'not loaded') this.loadAd('interstitial');
  };
  onRewardAdFailed = (text: string): void => {
    this.answered('reward');
    if (text === 'not initialised') this.initiatePlugin('reward');
    if (text === 'not loaded') this.loadAnew('reward');
  };

  /** whether the game still waited for this answer */
  private answered(type: AdType): boolean {
    if (this.awaited !== type) return false;
    this.goOn();
    return true;
  }
  /** An ad may also come up when nobody waits any more. */
  private adCovers(up: boolean): void {
    if (up) {
      this.covered = true;
      this.page.isAdPlaying = true;
      this.page.mute();
    } else this.goOn();
  }
  /** No ad came up in time, the player is back and sees none, or a level begins. */
  giveUp(): void {
    if (this.awaited && !this.covered) this.goOn();
  }
  private goOn(): void {
    clearTimeout(this.watchdog);
    this.awaited = undefined;
    this.covered = false;
    this.page.isAdPlaying = false;
    this.page.unmute();
  }
}
