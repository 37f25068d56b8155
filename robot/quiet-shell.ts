import type { Game, Sound } from '../src/library/game.ts';
import type { PageState, ShellServices } from '../src/library/shell.ts';
import { type Clip, Library, type Pictures, Stage } from '../src/stage/index.ts';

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
    giveUp: () => void (shell.isAdPlaying = false),
    getReady: note('getReady'),
  };
  return shell satisfies ShellServices;
}
