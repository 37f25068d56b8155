/** What the page around the stage does for the game. The shell answers, the controller asks; clips know nothing of it. */
import { type Clip, Library, type Pictures, Stage } from '../stage/index.ts';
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

  playSound(id: SoundId | 'WynnaRattle_Playden', loop?: boolean): Sound;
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

  /** Makes pictures and sounds of a class ready that will be shown soon: a level's, behind its card. */
  getReady(className: string): void;
}

/** What the page asks of the controller. `startController` returns it with the game: its first tick opens the welcome screen. */
export interface Controls {
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
  muteAllSounds(): void;
  createWelcome(): void;
}

/** A stand-in without a page, for tests: it notes what it was asked, and how loud the game is. */
export function quietShell(pictures: Pictures = { size: () => undefined, solid: () => false }) {
  const library = new Library<Game>(pictures);
  const noted: string[] = [];
  const note =
    (name: string) =>
    (...what: unknown[]): void =>
      void noted.push([name, ...what].join(' '));
  const shell = {
    library,
    stage: new Stage(library as Library<never>),
    isSound: true,
    Paused: false,
    currentScreen: undefined as Clip | undefined,
    creditScreen: undefined as Clip | undefined,
    showLink: true,
    isAdPlaying: false,
    isMobile: true,
    detectDevice: 'Android' as PageState['detectDevice'],
    /** what was asked, in order: "showAd reward" */
    noted,
    /** sounds that play now; one that plays once stays until it is stopped */
    playing: [] as (Sound & { id: string; loop: boolean })[],
    volume: 1,
    playSound(id: string, loop = false): Sound {
      const sound = { id, loop: !!loop, volume: 1, stop: () => void (shell.playing = shell.playing.filter(s => s !== sound)) };
      noted.push(`playSound ${id}`);
      shell.playing.push(sound);
      return sound;
    },
    stopSound: (sound: Sound | undefined) => sound?.stop(),
    mute: () => void (shell.volume = 0.0001),
    unmute: () => void (shell.isSound && !shell.isAdPlaying && !shell.Paused && (shell.volume = 1)),
    unmuteByHand: () => void (shell.volume = 1),
    showMouse: note('showMouse'),
    hideMouse: note('hideMouse'),
    showBlackPatch: note('showBlackPatch'),
    allBtnName: note('allBtnName'),
    toogleFullScreenBtn: note('toogleFullScreenBtn'),
    allBtnLinks: note('allBtnLinks'),
    loadAd: note('loadAd'),
    showAd: note('showAd'),
    getReady: note('getReady'),
  };
  return shell satisfies ShellServices;
}
