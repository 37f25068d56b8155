/** The phone itself, through the plugins that Capacitor puts into its web view. Only the phone build loads this. */
import type { AdType } from '../library/shell.ts';
import type { AdPlugin, Bridge, Phone } from './phone.ts';

/** as much of them as is used */
interface Plugins {
  App?: { addListener(event: 'pause' | 'resume', call: () => void): unknown };
  Network?: {
    getStatus(): Promise<{ connectionType: string }>;
    addListener(event: 'networkStatusChange', call: (status: { connected: boolean; connectionType: string }) => void): unknown;
  };
  Device?: unknown;
  /** The app's own plugin for its ad network. A refused call is an error answer. */
  KidsAds?: {
    initiate(options: { message: string }): Promise<{ text: string }>;
    load(options: { type: AdType }): Promise<{ text: string }>;
    show(options: { type: AdType }): Promise<{ text: string }>;
    addListener(event: 'opened' | 'closed', call: () => void): unknown;
  };
}

/** A load that nobody answers has failed, so that the next one may try. */
const LOAD_PATIENCE = 60_000;
type Answer = (text: string) => void;

function answer(request: Promise<{ text: string }> | undefined, done: Answer, failed: Answer, missing: string): void {
  if (!request) return void setTimeout(failed, 0, missing);
  request.then(
    ({ text }) => done(text),
    (error: { message?: string }) => failed(error.message ?? missing),
  );
}

function adsOf({ KidsAds }: Plugins): AdPlugin {
  const late = () => new Promise<never>((_, fail) => setTimeout(fail, LOAD_PATIENCE, new Error('failed')));
  /** the answer comes before the news that the ad has gone */
  let answered: Promise<unknown> = Promise.resolve();
  return {
    // whatever it says, also that the phone has no such plugin, means the same
    initiate: (message, done, failed) => answer(KidsAds?.initiate({ message }), done, () => failed('Init SDK Errror'), ''),
    load: (type, done, failed) => answer(KidsAds && Promise.race([KidsAds.load({ type }), late()]), done, failed, 'not initialised'),
    show(type, done, failed) {
      const request = KidsAds?.show({ type });
      answer(request, done, failed, 'not loaded');
      answered = request?.catch(() => {}) ?? answered;
    },
    watch(call) {
      KidsAds?.addListener('opened', () => call(true));
      KidsAds?.addListener('closed', () => void Promise.race([answered, new Promise(wait => setTimeout(wait, 1000))]).then(() => call(false)));
    },
  };
}

function bridgeOf({ App, Network, Device }: Plugins): Bridge {
  let connection = 'unknown';
  let connected = true;
  const changed: Partial<Record<'online' | 'offline', () => void>> = {};
  Network?.getStatus().then(
    status => (connection = status.connectionType),
    () => {},
  );
  Network?.addListener('networkStatusChange', status => {
    connection = status.connectionType;
    if (status.connected === connected) return;
    connected = status.connected;
    changed[connected ? 'online' : 'offline']?.();
  });
  return {
    deviceInfo: !!Device,
    get connection() {
      return connection;
    },
    on(event, call) {
      if (event === 'ready') queueMicrotask(call);
      else if (event === 'online' || event === 'offline') changed[event] = call;
      else App?.addListener(event, call);
    },
  };
}

export function capacitor(): Phone {
  const plugins = (window as unknown as { Capacitor: { Plugins?: Plugins } }).Capacitor.Plugins ?? {};
  return { bridge: bridgeOf(plugins), plugin: adsOf(plugins) };
}
