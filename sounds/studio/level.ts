import { decibels, RATE, samples, type Wave } from './wave.ts';

const toDecibels = (value: number) => 20 * Math.log10(value || 1e-9);

/** Loudness as the ear weighs it (ITU-R BS.1770): a shelf for the head, then less bass. */
function weigh(wave: Wave): Wave {
  const filters = [
    { hertz: 1681.974, q: 0.7071752, shelf: 10 ** (3.999843 / 20) },
    { hertz: 38.13547, q: 0.500327, shelf: 0 },
  ];
  let heard = wave;
  for (const { hertz, q, shelf } of filters) {
    const k = Math.tan((Math.PI * hertz) / RATE);
    const a0 = 1 + k / q + k * k;
    const half = shelf ** 0.4996667741545416;
    const [b0, b1, b2] = shelf ? [(shelf + (half * k) / q + k * k) / a0, (2 * (k * k - shelf)) / a0, (shelf - (half * k) / q + k * k) / a0] : [1, -2, 1];
    const a1 = (2 * (k * k - 1)) / a0;
    const a2 = (1 - k / q + k * k) / a0;
    let [x1, x2, y1, y2] = [0, 0, 0, 0];
    heard = heard.map(x => {
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      return y;
    });
  }
  return heard;
}

/** Loudness in LUFS: of the loudest 0.4 s, or on average over everything that is not a pause. */
export function loudness(channels: Wave[], of: 'loudest' | 'whole'): number {
  const step = samples(0.1);
  const heard = channels.map(weigh);
  const powers = Array.from({ length: Math.ceil(channels[0].length / step) }, (_, n) =>
    heard.reduce((sum, wave) => sum + wave.subarray(n * step, (n + 1) * step).reduce((s, v) => s + v * v, 0) / step, 0),
  );
  const blocks = powers.map((_, n) => [0, 1, 2, 3].reduce((sum, k) => sum + (powers[n + k - 3] ?? 0), 0) / 4);
  const lufs = (power: number) => -0.691 + 10 * Math.log10(power || 1e-12);
  if (of === 'loudest') return lufs(Math.max(...blocks));
  const mean = (list: number[]) => list.reduce((a, b) => a + b, 0) / list.length;
  const audible = blocks.slice(3).filter(p => lufs(p) > -70);
  const floor = lufs(mean(audible)) - 10;
  return lufs(mean(audible.filter(p => lufs(p) > floor)));
}

const between = [0.25, 0.5, 0.75].map(shift =>
  Array.from({ length: 16 }, (_, n) => {
    const x = n - 7 - shift;
    return (Math.sin(Math.PI * x) / (Math.PI * x)) * Math.cos((Math.PI * x) / 17) ** 2;
  }),
);

/** The highest peak in dB, between the samples too, where a loudspeaker would reach it. */
export function peak(channels: Wave[]): number {
  let top = 0;
  for (const wave of channels)
    for (let i = 0; i < wave.length; i++) {
      const here = Math.abs(wave[i]);
      if (here > top) top = here;
      if (here < top * 0.6) continue;
      for (const taps of between) {
        let sum = 0;
        for (let n = 0; n < 16; n++) sum += (wave[i + n - 7] ?? 0) * taps[n];
        if (Math.abs(sum) > top) top = Math.abs(sum);
      }
    }
  return toDecibels(top);
}

/** Holds peaks under a ceiling: turns down softly before each and comes back slowly after it. */
export function limit(channels: Wave[], ceiling: number): Wave[] {
  const top = decibels(ceiling);
  const reach = samples(0.003);
  const length = channels[0].length;
  const gain = new Float32Array(length).fill(1);
  for (let i = 0; i < length; i++) {
    const need = top / Math.max(...channels.map(wave => Math.abs(wave[i])));
    if (need < 1) for (let k = Math.max(0, i - reach); k <= i; k++) gain[k] = Math.min(gain[k], need);
  }
  const back = 1 / samples(0.05);
  for (let i = 1; i < length; i++) gain[i] = Math.min(gain[i], gain[i - 1] + (1 - gain[i - 1]) * back);
  // the mean over the reach glides into each turn and has arrived when its peak comes
  let sum = reach * gain[0];
  const glide = gain.map((v, i) => (sum += v - (gain[i - reach] ?? gain[0])) / reach);
  return channels.map(wave => wave.map((v, i) => v * glide[i]));
}
