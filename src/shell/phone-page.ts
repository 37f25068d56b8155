/** The phone's start page: waits for the device and the ad plugin, but never for long. */
import { AdBridge } from './ads.ts';
import { fail, loadAssets, onClick, page, publish, whenLoaded } from './boot.ts';
import { Network, Presence } from './device.ts';
import { show, showBlackPatch } from './layers.ts';
import type { Phone } from './phone.ts';

/** after the page's load event; then the game begins without ads */
const LONGEST_WAIT = 8000;
/** a phone that says nothing of itself gets a moment, at the start and when the game comes back */
const SETTLING = { start: 1000, resume: 500 };

async function phone(): Promise<Phone> {
  const { Capacitor } = window as { Capacitor?: { isNativePlatform?(): boolean } };
  return Capacitor?.isNativePlatform?.() ? (await import('./capacitor.ts')).capacitor() : (await import('./stand-in-phone.ts')).standInPhone();
}

async function init(): Promise<void> {
  show('portraitHint', false);
  show('adContent', false);
  const began = performance.now();
  const { bridge, plugin } = await phone();

  const network = new Network(bridge, () => ads);
  const presence = new Presence(
    page,
    () => (bridge.deviceInfo ? 0 : SETTLING.resume),
    () => ads.giveUp(),
  );
  const parts = [presence, network];
  const ads: AdBridge = new AdBridge(page, plugin, {
    checkConnection: network.checkConnection,
    showBlackPatch,
    loadAssets: () => void loadAssets({ isAPK: true, ads, parts: [ads, ...parts], onTap: presence.onTap, complete: onClick }),
  });
  publish(ads, ...parts);

  let settled = false;
  const onReady = () => {
    if (settled) return;
    settled = true;
    setTimeout(
      () => {
        ads.initiatePlugin('kidozSDK');
        bridge.on('pause', presence.onPause);
        bridge.on('resume', presence.onResume);
        bridge.on('online', network.onOnline);
        bridge.on('offline', network.onOffline);
      },
      bridge.deviceInfo ? 0 : SETTLING.start,
    );
  };
  bridge.on('ready', onReady);
  setTimeout(() => ads.isFirstTime && ads.onInitSDKError('Init SDK Errror'), Math.max(0, LONGEST_WAIT - (performance.now() - began)));
}

whenLoaded(() => void init().catch(fail));
