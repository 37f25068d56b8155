/** One channel of sound, 44,100 samples a second. */
export type Wave = Float32Array;

export const RATE = 44100;
export const samples = (seconds: number) => Math.round(seconds * RATE);
export const silence = (seconds: number): Wave => new Float32Array(samples(seconds));
export const decibels = (db: number) => 10 ** (db / 20);

export type Curve = (t: number) => number;

/** A line through points [time, value], each reached by a soft S. */
export function curve(...points: [t: number, value: number][]): Curve {
  return t => {
    const next = points.findIndex(p => p[0] > t);
    if (next === 0) return points[0][1];
    if (next < 0) return points[points.length - 1][1];
    const [[t0, a], [t1, b]] = points.slice(next - 1, next + 1);
    const x = (t - t0) / (t1 - t0);
    return a + (b - a) * x * x * (3 - 2 * x);
  };
}

/** Struck at 0 and dying away: a thousandth is left after `seconds`. */
export const struck =
  (seconds: number, attack = 0.002): Curve =>
  t =>
    t < 0 ? 0 : Math.min(1, t / attack) * 10 ** ((-3 * t) / seconds);

export const each = (wave: Wave, change: (value: number, t: number) => number): Wave => wave.map((v, i) => change(v, i / RATE));
export const shape = (wave: Wave, gain: Curve | number): Wave => each(wave, (v, t) => v * (typeof gain === 'number' ? gain : gain(t)));

/** Lays sounds over each other: [sound, start in seconds, gain in dB]. */
export function mix(seconds: number, ...layers: [wave: Wave, at?: number, db?: number][]): Wave {
  const sum = silence(seconds);
  for (const [wave, at = 0, db = 0] of layers) {
    const start = samples(at);
    const gain = decibels(db);
    const end = Math.min(wave.length, sum.length - start);
    for (let i = 0; i < end; i++) sum[start + i] += wave[i] * gain;
  }
  return sum;
}

/** The same numbers in every run, so that a sound rendered again is the same sound. */
export function dice(seed = 1) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  };
}
