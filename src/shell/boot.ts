/** What both start pages do: load the game behind a percentage, then show and start it. */
import type { Ads, ShellServices } from '../library/shell.ts';
import { SoundPlayer } from '../stage/sound.ts';
import { guardInput, layer, preventDrag, show, showBlackPatch, showPreloader } from './layers.ts';
import { inTheEnd, loadFiles } from './load.ts';
import { Page, together } from './page.ts';
import { type ScaleType, Scaling, stretched, windowSize } from './scaling.ts';

export const player = new SoundPlayer();
export const page = new Page(player, navigator.userAgent);
/** one finger or button up is enough, also after a call has put sound to sleep */
for (const end of ['pointerup', 'touchend', 'keyup']) addEventListener(end, () => player.wake(), true);

export const fullScreen = {
  get available() {
    return document.fullscreenEnabled === true;
  },
  request: () => void document.documentElement.requestFullscreen().catch(() => {}),
  toggle: () => void (document.fullscreenElement ? document.exitFullscreen() : document.documentElement.requestFullscreen()).catch(() => {}),
};

/** Every name of the page and the running game, for support and for tests that play from outside. */
export function publish(...parts: object[]): void {
  Object.assign(window, { game: together(...parts, page, { preventDrag, showBlackPatch, fullScreen }) });
}

export interface Start {
  isAPK: boolean;
  ads: Ads;
  /** the page's own operations */
  parts: readonly object[];
  onTap: () => void;
  /** the game stands, unseen so far */
  complete(scaling: Scaling, links: Pick<ShellServices, 'toogleFullScreenBtn'>): void;
  waiting?: () => void;
}

export function handleProgress(loaded: number): void {
  layer('progress_count').textContent = `${Math.floor(loaded * 100)}%`;
  document.body.classList.remove('failed');
}

/** Nothing can be played: somebody may try again. */
export function fail(error: unknown): void {
  console.error(error);
  document.body.classList.add('failed');
}

export const scaleType = (): ScaleType => (page.isMobile ? 3 : 1);

/** On their way from the first moment on, while the page still asks who is there. Until it waits for nothing else, it says nothing of them. */
let [loaded, told] = [0, false];
const progress = (now: number) => {
  loaded = now;
  if (told) handleProgress(now);
};
const coming = [loadFiles(progress, fail), import('./play.ts')] as const;
for (const one of coming) one.catch(() => {});

export async function loadAssets(start: Start): Promise<void> {
  told = true;
  handleProgress(loaded);
  try {
    // lost code is told of when the files are there: their progress would hide it
    const files = await coming[0];
    const { Play } = await coming[1];
    const play = new Play({ page, player, ads: start.ads, fullScreen, isAPK: start.isAPK }, files);
    const [height, width] = windowSize().sort((a, b) => a - b); // the game is seen in landscape
    await play.inView.prepare(stretched(scaleType(), width, height, devicePixelRatio).scale);
    const scaling = new Scaling(page, scale => play.rescale(scale), start.waiting);

    showPreloader(false);
    show('canvas');
    layer('blackpatch').addEventListener('click', start.onTap);
    const game = play.begin();
    page.controls = game;
    publish(game, { stage: play.stage, exportRoot: play.stage.root, images: files.images }, ...start.parts, scaling, play.links);
    start.complete(scaling, play.links);
    scaling.makeResponsive(scaleType());
    play.fnStartAnimation(() => scaling.coarsen());
    // the first card has the line for itself
    await files.bringRest(1);
    bringUnseen();
    void files.bringRest();
    void inTheEnd(() => play.bringLevels(), fail);
  } catch (error) {
    fail(error);
  }
}

/** The page's pictures that nobody sees at first: they left the line to the game. */
function bringUnseen(): void {
  document.body.classList.add('begun');
  for (const picture of document.images) picture.loading = 'eager';
}

/** The title's music begins, and with it the game. */
export function onClick(): void {
  page.gameStarted = true;
  const music = page.playSound('WelcomeSound_Playden', true);
  music.volume = 0.2;
  if (page.controls) page.controls.welcomeMSC = music;
  show('splash-screen', false);
}

export function whenLoaded(init: () => void): void {
  guardInput();
  if (document.readyState === 'complete') init();
  else addEventListener('load', init, { once: true });
}
