/** What the renderer uses of its packages. They are installed only to render sounds, but its types are checked with all others. */
declare module '@ffmpeg-installer/ffmpeg' {
  const ffmpeg: { path: string };
  export default ffmpeg;
}
declare module 'spessasynth_core' {
  export const SoundBankLoader: { fromArrayBuffer(file: ArrayBuffer): object };
  export class SpessaSynthProcessor {
    constructor(rate: number, options: { effectsEnabled: boolean; eventsEnabled: boolean });
    readonly soundBankManager: { addSoundBank(bank: object, id: string): void };
    readonly processorInitialized: Promise<unknown>;
    programChange(channel: number, program: number): void;
    noteOn(channel: number, key: number, velocity: number): void;
    noteOff(channel: number, key: number): void;
    process(left: Float32Array, right: Float32Array, start: number, count: number): void;
  }
}
