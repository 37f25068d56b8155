/** What the page expects of a phone around it: the device's own events, and a plugin that shows ads. */
import type { AdType } from '../library/shell.ts';

export interface Bridge {
  /** "ready" comes once, also to whoever asks late */
  on(event: 'ready' | 'pause' | 'resume' | 'online' | 'offline', call: () => void): void;
  /** Without a word of the device the page gives it a moment, at its start and when it comes back. */
  readonly deviceInfo: boolean;
  /** "none" without a connection */
  readonly connection: string;
}

type Answer = (text: string) => void;
/** Answers each request once, by one of two callbacks. */
export interface AdPlugin {
  initiate(message: string, done: Answer, failed: Answer): void;
  load(type: AdType, done: Answer, failed: Answer): void;
  show(type: AdType, done: Answer, failed: Answer): void;
  /** tells when an ad covers the game and, after its answer, when it has gone */
  watch(call: (up: boolean) => void): void;
}

export interface Phone {
  bridge: Bridge;
  plugin: AdPlugin;
}
