/** What the page around the stage does for the game. The shell answers, the controller asks; clips know nothing of it. */
import type { Clip, Library, Stage } from '../stage/index.ts';
import type { Game, Sound } from './game.ts';
import type { SoundId } from './sounds.ts';

export type AdType = 'interstitial' | 'reward';

/** Flags that the page and the controller share. */
export interface PageState {
  /** the player wants sound */
  isSound: boolean;
  /** a level stands still behind the pause curtain */
  Paused: boolean;
  /** the screen, card or level on top, whose link bar is dressed */
  currentScreen: Clip | undefined;
  creditScreen: Clip | undefined;
  /** the maker's link on the credits screen may be pressed */
  readonly showLink: boolean;
  /** an ad is up: the tick loop waits */
  readonly isAdPlaying: boolean;
  readonly isMobile: boolean;
  readonly detectDevice: 'windows' | 'Android' | 'IOS';
}

export interface ShellServices extends PageState {
  readonly library: Library<Game>;
  /** its root takes the screens, its clock all that takes time */
  readonly stage: Stage;

  playSound(id: SoundId, loop?: boolean): Sound;
  stopSound(sound: Sound | undefined): void;
  /** All sound goes on unheard. */
  mute(): void;
  /** All sound is heard again, if the player wants any, no ad is up, nothing is Paused (clear that first), and the game is to be seen. */
  unmute(): void;
  /** The player has turned sound on: heard also while an ad is up. */
  unmuteByHand(): void;

  /** the page's own pointer */
  showMouse(): void;
  hideMouse(): void;
  /** the pause curtain: 1 lowers it, 2 raises it */
  showBlackPatch(shown: 1 | 2): void;

  /** the link bar of currentScreen: its names and switches, its full-screen icon, a press on one of its buttons */
  allBtnName(): void;
  toogleFullScreenBtn(): void;
  allBtnLinks(name: string): void;

  loadAd(type: AdType): void;
  showAd(type: AdType): void;
  /** waits no longer for an ad that hasn't come up */
  giveUp(): void;

  /** Makes pictures and sounds of a class ready that will be shown soon: a level's, behind its card. */
  getReady(className: string): void;
}

export type Ads = Pick<ShellServices, 'loadAd' | 'showAd' | 'giveUp'>;

/** What the page asks of the controller. `startController` returns it with the game: its first tick opens the welcome screen. */
export interface Controls {
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
  muteAllSounds(): void;
  createWelcome(): void;
}
