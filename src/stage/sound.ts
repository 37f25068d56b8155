/** Plays sounds by id. Where there is no audio (tests, tools) it is silent and behaves the same. */

/** Loops lie this far inside their files, so that they have no gap whether or not a browser trims an mp3. */
const MARGIN = 0.1;
/** how many of one sound may play at once; then the oldest gives way */
const CHANNELS = 8;
/** Bigger files, from two seconds on, are decoded when they play, and are the browser's to forget after: they take up to 45 times their size. */
const LONG = 16_000;
/** A sound that can't begin at once may do so a little later; after that its moment has passed. Loops wait. */
const PATIENCE = 500;
/** what the compressor adds by itself to a sound that it leaves alone */
const MAKEUP = 1.166;

export interface SoundFile {
  /** as it came, compressed */
  file: Blob;
  /** exact seconds of one round, for a file made to loop */
  loop?: number;
}

interface Sound extends SoundFile {
  playing: Playing[];
  buffer?: Promise<AudioBuffer | undefined>;
  /** a long one that has played, while it is still there */
  played?: WeakRef<AudioBuffer>;
}

/** One sound as it plays. Over or never begun, it takes every call and does nothing. */
export class Playing {
  private loudness = 1;
  private gain: GainNode | undefined;
  private source: AudioBufferSourceNode | undefined;
  over = false;
  constructor(
    readonly id: string,
    readonly loop: boolean,
    readonly asked: number,
    private readonly ended: (self: Playing) => void,
  ) {}

  get begun(): boolean {
    return !!this.source;
  }
  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (this.gain) this.gain.gain.value = volume;
  }
  begin(buffer: AudioBuffer, round: number | undefined, output: AudioNode): void {
    const { context } = output;
    this.gain = context.createGain();
    this.gain.gain.value = this.loudness;
    this.gain.connect(output);
    this.source = context.createBufferSource();
    this.source.buffer = buffer;
    this.source.connect(this.gain);
    this.source.onended = () => this.stop();
    const start = round ? MARGIN : 0;
    if (this.loop) {
      this.source.loop = true;
      this.source.loopStart = start;
      this.source.loopEnd = round ? start + round : buffer.duration;
      this.source.start(0, start);
    } else this.source.start(0, start, round);
  }
  stop(): void {
    if (this.over) return;
    this.over = true;
    this.source?.stop();
    this.gain?.disconnect();
    this.ended(this);
  }
}

export class SoundPlayer {
  private readonly sounds = new Map<string, Sound>();
  private readonly input: AudioNode | undefined;
  private readonly output: GainNode | undefined;
  private loudness = 1;

  constructor(
    private readonly context = typeof AudioContext === 'undefined' ? undefined : new AudioContext({ latencyHint: 'interactive' }),
    private readonly now = () => performance.now(),
  ) {
    if (!context) return;
    // several voices at a level's end would clip
    const compressor = new DynamicsCompressorNode(context, { threshold: -6, knee: 6, ratio: 3, attack: 0.005, release: 0.2 });
    this.output = context.createGain();
    this.output.gain.value = 1 / MAKEUP;
    compressor.connect(this.output).connect(context.destination);
    this.input = compressor;
    context.onstatechange = () => this.beginWaiting();
  }

  add(id: string, file: SoundFile): void {
    this.sounds.set(id, { ...file, playing: [] });
  }
  get ids(): string[] {
    return [...this.sounds.keys()];
  }

  /** of all sounds together; applied at once */
  get volume(): number {
    return this.loudness;
  }
  set volume(volume: number) {
    this.loudness = volume;
    if (this.output) this.output.gain.value = volume / MAKEUP;
  }

  play(id: string, loop = false): Playing {
    const sound = this.sounds.get(id);
    const playing = new Playing(id, loop, this.now(), self => sound?.playing.splice(sound.playing.indexOf(self), 1));
    if (!sound) {
      playing.over = true;
      return playing;
    }
    if (sound.playing.length === CHANNELS) sound.playing[0].stop();
    sound.playing.push(playing);
    void this.begin(sound, playing);
    return playing;
  }

  /** A page may make no sound before it is touched, and a call or a locked phone can put it to sleep again: to be called whenever a finger is lifted. */
  wake(): void {
    if (this.context && this.context.state !== 'running') void this.context.resume().catch(() => {});
  }

  /** Decodes all short sounds, a few at a time, so that voices start on time. */
  async getReady(): Promise<void> {
    const waiting = [...this.sounds.values()].filter(sound => sound.file.size < LONG);
    const next = async (): Promise<void> => {
      const sound = waiting.pop();
      if (!sound) return;
      await this.decoded(sound);
      return next();
    };
    await Promise.all([next(), next(), next(), next()]);
  }

  private beginWaiting(): void {
    for (const sound of this.sounds.values()) for (const playing of [...sound.playing]) if (!playing.begun) void this.begin(sound, playing);
  }

  private async begin(sound: Sound, playing: Playing): Promise<void> {
    if (!this.context || !this.input) return;
    const buffer = await this.decoded(sound);
    if (playing.over || playing.begun || this.context.state !== 'running') return;
    if (!buffer || (!playing.loop && this.now() - playing.asked > PATIENCE)) playing.stop();
    else playing.begin(buffer, sound.loop, this.input);
  }

  private decoded(sound: Sound): Promise<AudioBuffer | undefined> {
    if (sound.buffer) return sound.buffer;
    const played = sound.played?.deref();
    if (played) return Promise.resolve(played);
    const { context } = this;
    const buffer = sound.file
      .arrayBuffer()
      .then(bytes => context?.decodeAudioData(bytes))
      .catch(() => undefined);
    sound.buffer = buffer;
    if (sound.file.size >= LONG)
      void buffer.then(done => {
        sound.buffer = undefined;
        sound.played = done && new WeakRef(done);
      });
    return buffer;
  }
}
