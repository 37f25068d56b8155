/*
 * Decodes the real sound files and holds them against the list they were made from. The first test
 * compares names and total size; the second runs once for each sound and checks loudness, length
 * and, for loops, the seam. One decoder serves all of them, so each run resets it before decoding.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { MPEGDecoder } from 'mpg123-decoder';
import { expect, test } from 'vitest';
import { list } from '../sounds/list.ts';
import { type SoundId, sounds } from '../src/library/sounds.ts';

const folder = new URL('../www/sounds/', import.meta.url);
const RATE = 44100;
const MARGIN = 0.1; // of a loop's neighbours, at both ends of its file
const decoder = new MPEGDecoder();

test('the folder holds the sounds of the list and nothing else, in less than 5 MB', () => {
  // Compares the order as well as the ids; the file names below are sorted first, so there order
  // does not count.
  expect(Object.keys(sounds)).toEqual(list.map(sound => sound.id));
  const files = readdirSync(folder);
  expect(files.sort()).toEqual(
    Object.values(sounds)
      .map(sound => sound.file)
      .sort(),
  );
  expect(files.reduce((sum, file) => sum + statSync(new URL(file, folder)).size, 0)).toBeLessThan(5e6);
});

test.each(list)('$id can be heard, is no louder than -2 dB and as long as listed', async ({ id, seconds, loop }) => {
  const sound: { file: string; loop?: number } = sounds[id as SoundId];
  await decoder.ready;
  await decoder.reset();
  const { channelData, samplesDecoded, sampleRate, errors } = decoder.decode(readFileSync(new URL(sound.file, folder)));
  expect(errors).toEqual([]);
  expect(sampleRate).toBe(RATE);

  const wave = channelData[0];
  // The highest swing in any channel, where 1 is full scale or 0 dB. The allowed range from -20 to
  // -2 dB is a peak between 0.1 and about 0.79.
  const peak = channelData.reduce((top, channel) => channel.reduce((a, v) => Math.max(a, Math.abs(v)), top), 0);
  expect(20 * Math.log10(peak)).toBeGreaterThan(-20);
  expect(20 * Math.log10(peak)).toBeLessThanOrEqual(-2);

  if (!loop) {
    expect(sound.loop).toBeUndefined();
    expect(samplesDecoded / RATE).toBeLessThanOrEqual(seconds + 0.05);
    return;
  }
  expect(sound.loop).toBeCloseTo(seconds, 4);
  // Both in samples. A round of 2.5 seconds is 110,250, and with 4,410 on either side the file
  // must hold exactly 119,070.
  const [start, round] = [MARGIN * RATE, Math.round(sound.loop! * RATE)];
  expect(samplesDecoded).toBe(round + 2 * start);
  // where the player jumps back, the wave goes on as if it had not
  const energy = (values: Float32Array) => values.reduce((sum, v) => sum + v * v, 0);
  // 1,800 samples, about 41 ms, centred on the given one; the margin of 4,410 keeps both windows
  // inside the file.
  const around = (sample: number) => wave.subarray(sample - 900, sample + 900);
  const [before, after] = [around(start), around(start + round)];
  // The difference of the two windows may hold at most about a tenth of the sound's own energy.
  // The small constant lets a silent seam pass, where both sides would be 0.
  expect(energy(before.map((v, i) => v - after[i]))).toBeLessThan(0.1 * energy(before) + 1e-3);
});
