/*
 * Tests the sound player on a fake audio context and a clock set by hand, so nothing is heard and
 * the result is read from the sources that were started. Each test begins with two sounds: click,
 * a few bytes without a loop length, and tune, 20,000 bytes with a round of 2.5 seconds. Sounds
 * begin only after their file has been read and decoded, so the tests call play, wait with settled
 * and look at the context afterwards.
 */
import { beforeEach, expect, test } from 'vitest';
import { SoundPlayer } from '../src/stage/sound.ts';

/** As much of a browser's audio as the player uses; every source that starts is noted. */
class FakeNode {
  gain = { value: 1 };
  constructor(public context: FakeContext) {}
  connect = <Node>(to: Node) => to;
  disconnect() {}
}
class FakeSource extends FakeNode {
  buffer: unknown;
  loop = false;
  loopStart = 0;
  loopEnd = 0;
  onended?: () => void;
  began?: unknown[];
  stopped = false;
  /**
   * Keeps the arguments as they came: when to start, where in the buffer, and for how long if that
   * is given.
   */
  start(...when: unknown[]) {
    this.began = when;
    this.context.sources.push(this);
  }
  stop() {
    this.stopped = true;
  }
}
class FakeContext {
  state = 'running';
  destination = {};
  sources: FakeSource[] = [];
  gains: FakeNode[] = [];
  onstatechange?: () => void;
  decoded = 0;
  createGain() {
    this.gains.push(new FakeNode(this));
    return this.gains.at(-1);
  }
  createBufferSource = () => new FakeSource(this);
  /**
   * Every file decodes to 3 seconds, which leaves tune longer than its round of 2.5.
   */
  async decodeAudioData() {
    this.decoded++;
    return { duration: 3 };
  }
  async resume() {
    this.state = 'running';
    this.onstatechange?.();
  }
}
// Node has no audio node classes, so this one is put on the global object before a player is made.
Object.assign(globalThis, { DynamicsCompressorNode: FakeNode });

const settled = () => new Promise(resolve => setTimeout(resolve, 5));
let context: FakeContext;
let now: number;
let player: SoundPlayer;
beforeEach(() => {
  context = new FakeContext();
  now = 0;
  player = new SoundPlayer(context as unknown as AudioContext, () => now);
  player.add('click', { file: new Blob(['click']) });
  player.add('tune', { file: new Blob([new Uint8Array(20_000)]), loop: 2.5 });
});

test('a loop repeats exactly its round, also when its file has a margin; played once it ends there', async () => {
  for (const [id, loop] of [
    ['tune', true],
    ['tune', false],
    ['click', true],
  ] as const) {
    player.play(id, loop);
    await settled();
  }
  // Tune skips a margin of 0.1 seconds and loops from there to 0.1 + 2.5 = 2.6; played once, it
  // gets 2.5 as its duration instead. Click states no round and so loops over the whole 3 seconds.
  const heard = context.sources.map(({ loop, loopStart, loopEnd, began }) => [loop && [loopStart, loopEnd], began]);
  expect(heard).toEqual([
    [
      [0.1, 2.6],
      [0, 0.1],
    ],
    [false, [0, 0.1, 2.5]],
    [
      [0, 3],
      [0, 0],
    ],
  ]);
});

test('what is stopped before it could begin never begins; an unknown sound takes every call', async () => {
  // play hands back its handle before the file is decoded, so stop has to be remembered and
  // checked again when the buffer is there. A second stop must do no harm.
  const early = player.play('tune', true);
  early.stop();
  early.stop();
  const unknown = player.play('nothing', true);
  unknown.volume = 0.5;
  unknown.stop();
  await settled();
  expect(context.sources).toEqual([]);
});

test('while the page may make no sound, music waits with its volume, and effects pass', async () => {
  context.state = 'suspended';
  const music = player.play('tune', true);
  music.volume = 0.2;
  player.play('click');
  // The two clicks are asked for 3000 apart on the player's clock. After waking, two sources
  // begin, the music and a single click, so one of the clicks has lapsed.
  now = 3000;
  player.play('click');
  await settled();
  expect(context.sources).toEqual([]);
  player.wake();
  await settled();
  expect(context.sources.map(source => source.loop).sort()).toEqual([false, true]);
  expect(context.gains.map(({ gain }) => gain.value)).toContain(0.2);
});

test('the ninth of a kind silences the first', async () => {
  // Loops never end by themselves, so the first can only be over because the ninth pushed it out;
  // eight of one kind may sound together.
  const all = Array.from({ length: 9 }, () => player.play('click', true));
  await settled();
  expect(all.map(playing => playing.over)).toEqual([true, ...Array(8).fill(false)]);
});

test('short sounds are decoded ahead, long ones when they play, and none again while it is there', async () => {
  await player.getReady();
  // Only click has been decoded so far. Tune adds the second decoding when it first plays, and its
  // second playing takes the same buffer but a source of its own, which makes three sources.
  expect(context.decoded).toBe(1);
  for (const id of ['click', 'tune', 'tune']) {
    player.play(id);
    await settled();
  }
  expect([context.decoded, context.sources.length]).toEqual([2, 3]);
});

test('without audio it behaves the same, unheard', () => {
  // Without a context the handle still keeps its own state: a loop is not over until it is
  // stopped.
  const silent = new SoundPlayer(undefined);
  silent.add('click', { file: new Blob() });
  const playing = silent.play('click', true);
  silent.volume = 0.0001;
  silent.wake();
  expect([playing.over, silent.volume]).toEqual([false, 0.0001]);
  playing.stop();
  expect(playing.over).toBe(true);
});
