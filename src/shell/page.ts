/** What the page's parts and the controller know of each other: flags, and who may be heard when. */
import type { Game, Sound } from '../library/game.ts';
import type { Controls, PageState } from '../library/shell.ts';
import type { Clip } from '../stage/index.ts';
import type { SoundPlayer } from '../stage/sound.ts';

/** Muted sounds play on: at 0 some browsers would stop them. */
const MUTE = 0.0001;

export function deviceOf(agent: string): Pick<PageState, 'isMobile' | 'detectDevice'> {
  const detectDevice = /iPad|iPhone|iPod/.test(agent) ? 'IOS' : /android/i.test(agent) ? 'Android' : 'windows';
  return { isMobile: /iphone|ipad|ipod|android/i.test(agent), detectDevice };
}

export class Page implements PageState {
  isSound = true;
  Paused = false;
  /** in the foreground */
  active = true;
  /** loaded, and on the web page: started by its player */
  gameStarted = false;
  isAdPlaying = false;
  readonly isMobile: boolean;
  readonly detectDevice: PageState['detectDevice'];
  /** 1 while the window is taller than wide: nothing is seen or heard */
  lockGame: 1 | null = null;
  gameMode: 'portrait' | 'landscape' | undefined = undefined;
  fullScreenMode = false;
  currentScreen: Clip | undefined = undefined;
  creditScreen: Clip | undefined = undefined;

  gameName = 'baby-wynna-play-den';
  showLink = true;
  fb_Link = true;
  youtube_Link = true;
  vnqlogo_Link = true;
  circlelogo_Link = true;

  /** the running game's own operations */
  controls: (Controls & Partial<Pick<Game, 'welcomeMSC'>>) | undefined = undefined;

  constructor(
    readonly player: Pick<SoundPlayer, 'play' | 'volume' | 'wake'>,
    agent = '',
  ) {
    ({ isMobile: this.isMobile, detectDevice: this.detectDevice } = deviceOf(agent));
  }

  playSound(id: string, loop?: unknown): Sound {
    return this.player.play(id, !!loop);
  }
  stopSound(sound: Sound | undefined): void {
    sound?.stop();
  }
  mute(): void {
    this.player.volume = MUTE;
  }
  unmute(): void {
    if (this.isSound && !this.isAdPlaying && !this.Paused) this.unmuteByHand();
  }
  unmuteByHand(): void {
    if (this.active && this.lockGame === null) this.player.volume = 1;
  }
}

type All<Parts> = Parts extends readonly [infer First, ...infer Rest] ? First & All<Rest> : unknown;

/** One object that speaks for several: each name is read, set and called on the first that has it. */
export function together<const Parts extends readonly object[]>(...parts: Parts): All<Parts> {
  const owner = (name: PropertyKey) => parts.find(part => name in part) ?? parts[0];
  const bound = new Map<PropertyKey, { from: unknown; call: unknown }>();
  return new Proxy(
    {},
    {
      has: (_, name) => parts.some(part => name in part),
      ownKeys: () => [...new Set(parts.flatMap(part => Reflect.ownKeys(part)))],
      getOwnPropertyDescriptor: (_, name) => ({ configurable: true, enumerable: true, writable: true, value: Reflect.get(owner(name), name) }),
      set: (_, name, value) => Reflect.set(owner(name), name, value),
      get(_, name) {
        const value: unknown = Reflect.get(owner(name), name);
        if (typeof value !== 'function') return value;
        if (bound.get(name)?.from !== value) bound.set(name, { from: value, call: value.bind(owner(name)) });
        return bound.get(name)!.call;
      },
    },
  ) as All<Parts>;
}
