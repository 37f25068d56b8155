/** The browser's start page: a splash, and a video ad if the site that shows the game brings one. */
import { fail, fullScreen, loadAssets, page, publish, onClick as start, whenLoaded } from './boot.ts';
import { Presence } from './device.ts';
import { layer, show, showBlackPatch } from './layers.ts';
import type { Scaling } from './scaling.ts';

/** what a site's own ad script offers */
interface AdScript {
  initAd?(): void;
  playAds?(): void;
}
const script = window as AdScript;
const SCRIPT_PATIENCE = 3000;

/** Adds a script to the page and waits until it has run, though not for long. */
function getJSfile(path: string): Promise<unknown> {
  const element = Object.assign(document.createElement('script'), { src: path });
  // A script that can't be fetched ends the wait just like one that has run, so the promise never
  // rejects and the page goes on without it.
  const over = new Promise(call => (element.onload = element.onerror = call));
  document.head.append(element);
  // Whichever comes first wins. A slow script isn't taken off the page and may still run after the
  // wait.
  return Promise.race([over, new Promise(call => setTimeout(call, SCRIPT_PATIENCE))]);
}

const presence = new Presence(page);
function handleVisibilityChange(): void {
  if (!page.gameStarted) return;
  if (document.hidden) presence.onPause();
  else presence.onResume();
}

function withoutAd(): void {
  show('adContent', false);
  page.isAdPlaying = false;
  page.unmute();
}
/** From here on the script has the word: when its ad is over, it clears isAdPlaying and calls unmute. */
function playAd(): void {
  // Set before the script is called: an ad that ends within playAds clears it again, and setting
  // it afterwards would leave it standing.
  page.isAdPlaying = true;
  page.controls?.muteAllSounds();
  try {
    // Where no script has brought playAds, this call throws too, so a missing ad and a broken one
    // take the same way out.
    script.playAds!();
  } catch {
    withoutAd();
    page.controls?.levelupLockUnlock();
  }
}

function splash(): void {
  show('splash-screen');
  layer('container').classList.add('backdrop');
}

function onClick(): void {
  if (page.gameStarted) return;
  // Browsers grant full screen only on a user's gesture, so it is asked for within the click
  // itself.
  if (page.isMobile && fullScreen.available) fullScreen.request();
  // From here on a second click does nothing, hiding the page counts as a pause, and turning to
  // landscape no longer brings the splash back.
  page.gameStarted = true;
  playAd();
  page.playSound('ClickSound_Playden');
  start();
  page.controls?.createWelcome();
  layer('container').classList.remove('backdrop');
  layer('container').style.background = '#ffffff';
}

function followFullScreen(scaling: Scaling, toogleFullScreenBtn: () => void): void {
  document.addEventListener('fullscreenchange', () => {
    if (page.detectDevice === 'IOS') return;
    page.fullScreenMode = !!document.fullscreenElement;
    // Full screen fills the window with a slight stretch, and leaving it restores the true shape.
    scaling.makeResponsive(page.fullScreenMode ? 3 : 1);
    toogleFullScreenBtn();
  });
  document.addEventListener('fullscreenerror', () => alert('Please try after sometime'));
}

async function init(): Promise<void> {
  show('portraitHint', false);
  show('ad_img', false);
  const address = document.querySelector<HTMLMetaElement>('meta[name="ad-script"]')?.content;
  // Awaited so that initAd can exist by the time it is called. If it still doesn't, the call
  // throws and withoutAd clears the way.
  if (address) await getJSfile(address);
  try {
    script.initAd!();
  } catch {
    withoutAd();
  }
  const ads = {
    loadAd: () => {},
    giveUp: () => {},
    // There are no ads between levels here: a "reward" is answered at once, as if it had been
    // watched, and other types do nothing.
    showAd: (type: string) => void (type === 'reward' && page.controls?.levelupLockUnlock()),
  };
  const parts = [ads, presence, { playAd, getJSfile, handleVisibilityChange, onClick }];
  publish(...parts);
  document.addEventListener('visibilitychange', handleVisibilityChange);
  await loadAssets({
    isAPK: false,
    ads,
    parts,
    onTap: presence.onTap,
    waiting: splash,
    complete(scaling, links) {
      followFullScreen(scaling, () => links.toogleFullScreenBtn());
      splash();
      layer('playBtnImg').addEventListener('click', onClick);
      show('ad_img', page.showLink);
      showBlackPatch(1);
    },
  });
}

// Whatever init throws, also while the assets load, ends in fail.
whenLoaded(() => void init().catch(fail));
