/*
 * Silences the game when the app leaves, wakes it on return, and turns to the ads again when the
 * network is back. Presence acts on the page's flags and sound, Network on the ads. Their handlers
 * are arrow functions, so they can be passed on without their object.
 */
import type { AdBridge } from './ads.ts';
import { showBlackPatch } from './layers.ts';
import type { Page } from './page.ts';
import type { Bridge } from './phone.ts';

const ONLINE = 5000;

/** What the game does when the app leaves and comes back. */
export class Presence {
  private coming: ReturnType<typeof setTimeout> | undefined = undefined;
  constructor(
    private readonly page: Page,
    private readonly settling: () => number = () => 0,
    /** before sound returns */
    private readonly back: () => void = () => {},
  ) {}

  onPause = (): void => {
    const { page } = this;
    // A return that is still settling is called off, or its timer would bring the sound back in
    // the background.
    clearTimeout(this.coming);
    page.active = false;
    page.mute();
    if (page.gameStarted && !page.isAdPlaying && page.gameMode === 'landscape') page.controls?.callPause();
  };
  onResume = (): void => {
    clearTimeout(this.coming);
    this.coming = setTimeout(() => {
      // Unmuting leaves the volume alone while the page is inactive, so this flag comes first.
      this.page.active = true;
      this.back();
      this.page.unmute();
      this.page.player.wake();
    }, this.settling());
  };
  /** a tap on the raised curtain */
  onTap = (): void => {
    this.page.playSound('ClickSound_Playden');
    showBlackPatch(1);
    this.page.controls?.callUnpause();
  };
}

/** The network comes and goes. */
export class Network {
  constructor(
    private readonly bridge: Bridge,
    private readonly ads: () => AdBridge,
  ) {}
  onOnline = (): void => {
    const ads = this.ads();
    if (!ads.isSDK) ads.initiatePlugin('kidozSDK');
    else if (ads.canRewardLoad) setTimeout(() => ads.loadAd('reward'), ONLINE);
  };
  onOffline = (): void => {};
  /**
   * A connection that is still 'unknown' counts as one.
   */
  checkConnection = (): boolean => this.bridge.connection !== 'none';
}
