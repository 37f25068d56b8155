import { type Curve, curve, dice, RATE, samples, shape, silence, struck, type Wave } from './wave.ts';

const at = (value: Curve | number): Curve => (typeof value === 'number' ? () => value : value);

/** A tone whose pitch may glide; `overtones` are the strengths of the harmonics. */
export function tone(seconds: number, hertz: Curve | number, gain: Curve | number = 1, overtones = [1]): Wave {
  const pitch = at(hertz);
  const loud = at(gain);
  let phase = 0;
  return silence(seconds).map((_, i) => {
    phase += (2 * Math.PI * pitch(i / RATE)) / RATE;
    return loud(i / RATE) * overtones.reduce((sum, strength, n) => sum + strength * Math.sin((n + 1) * phase), 0);
  });
}

export function noise(seconds: number, seed = 1): Wave {
  const roll = dice(seed);
  return silence(seconds).map(() => roll() * 2 - 1);
}

type Band = 'low' | 'band' | 'high';

/** A filter that may move while it sounds. `ring`: how long it sings at its frequency, 0.7 is none. */
export function filter(wave: Wave, band: Band, hertz: Curve | number, ring = 0.7): Wave {
  const cut = at(hertz);
  const k = 1 / ring;
  let a = 0;
  let b = 0;
  return wave.map((v, i) => {
    const g = Math.tan((Math.PI * Math.min(cut(i / RATE), 20000)) / RATE);
    const x = (v - a - (g + k) * b) / (1 + g * (g + k));
    const middle = g * x + b;
    const low = g * middle + a;
    b = g * x + middle;
    a = g * middle + low;
    return band === 'low' ? low : band === 'high' ? x : middle * k;
  });
}

/** Air that moves: noise in a band that wanders with `hertz`, as loud as `gain` says. */
export const air = (seconds: number, hertz: Curve | number, gain: Curve | number, ring = 1.2, seed = 1) =>
  shape(filter(filter(noise(seconds, seed), 'band', hertz, ring), 'low', 7000), gain);

/** The "pop" of a bubble or a cork: a tone that leaps up (or sinks) while it dies. */
export const pop = (from: number, to: number, seconds = 0.09): Wave =>
  tone(seconds * 1.6, curve([0, from], [seconds, to]), t => struck(seconds * 2.2, 0.004)(t) * curve([seconds, 1], [seconds * 1.6, 0])(t), [1, 0.12]);

/** Something solid that is knocked: a few wooden tones that die at once, and the touch itself. */
export function knock(tones: [hertz: number, seconds: number, db?: number][], touch = 0.25, seed = 3): Wave {
  const length = Math.max(...tones.map(t => t[1])) + 0.02;
  const sum = shape(filter(noise(length, seed), 'low', 2500), t => touch * struck(0.03, 0.001)(t));
  for (const [hertz, seconds, db = 0] of tones) {
    const sound = tone(length, hertz, struck(seconds));
    for (let i = 0; i < sum.length; i++) sum[i] += sound[i] * 10 ** (db / 20);
  }
  return sum;
}

/** A toy engine: one puff after another. `pace`: puffs a second, `near`: loudness. */
export function engine(seconds: number, pace: Curve, near: Curve, seed = 5): Wave {
  const roll = dice(seed);
  const sum = silence(seconds);
  const puffs = [0, 1, 2, 3].map(n => {
    const puff = filter(noise(0.12, seed + n), 'band', 420 + 40 * n, 1.5);
    const body = knock(
      [
        [170 + 8 * n, 0.12],
        [345 + 10 * n, 0.1, -2],
        [690 + 15 * n, 0.07, -7],
        [1240, 0.04, -14],
      ],
      0.15,
      seed + n,
    );
    return shape(puff, struck(0.09, 0.004)).map((v, i) => v * 1.6 + (body[i] ?? 0) * 0.55);
  });
  for (let t = 0, n = 0; t < seconds - 0.01; t += (1 + (roll() - 0.5) * 0.06) / pace(t), n++) {
    const loud = near(t) * (n % 2 ? 0.72 : 1) * (0.92 + roll() * 0.16);
    const start = samples(t);
    puffs[n % puffs.length].forEach((v, i) => {
      if (start + i < sum.length) sum[start + i] += v * loud;
    });
  }
  return sum;
}
