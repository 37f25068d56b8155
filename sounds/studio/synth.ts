import { type Curve, curve, decibels, dice, RATE, samples, shape, silence, struck, type Wave } from './wave.ts';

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

function noise(seconds: number, seed = 1): Wave {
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

/** Something solid that is knocked: its tones from the lowest up, each softer and shorter than the last, and the `touch` itself. */
export function knock(touch: number, seconds: number, ...tones: number[]): Wave {
  const sum = shape(filter(noise(seconds + 0.02, 3), 'low', 2500), t => touch * struck(0.03, 0.001)(t));
  tones.forEach((hertz, n) => {
    const sound = tone(seconds + 0.02, hertz, struck(seconds * 0.77 ** n));
    for (let i = 0; i < sum.length; i++) sum[i] += sound[i] * decibels(-2.3 * n);
  });
  return sum;
}

/** A little motor: `pace` bursts a second through an exhaust pipe, every fourth one stronger: that is its putt-putt. */
export function motor(seconds: number, pace: Curve, seed = 5): Wave {
  const roll = dice(seed);
  const hiss = noise(seconds, seed + 1);
  const bursts = silence(seconds);
  for (let t = 0, n = 0; t < seconds; t += (0.975 + roll() * 0.05) / pace(t), n++) {
    const start = samples(t);
    const strong = (n % 4 ? 1 : 2) * (0.7 + roll() * 0.6);
    for (let i = 0; i < 1300 && start + i < bursts.length; i++)
      bursts[start + i] += strong * (Math.min(1, i / 20) * Math.exp(-i / 110) + 0.6 * hiss[start + i] * Math.exp(-i / 275));
  }
  const pipe = [filter(bursts, 'band', 330, 2), filter(bursts, 'band', 900, 2), filter(bursts, 'low', 1800)];
  return filter(
    pipe[0].map((v, i) => v + pipe[1][i] * 0.7 + pipe[2][i] * 0.25),
    'high',
    120,
  );
}

/** A rubber toy that is pressed: air and tone through one small hole, up and down again. */
export function squeak(seconds: number, hertz: number): Wave {
  const pitch = curve([0, hertz * 0.7], [0.04, hertz], [seconds * 0.7, hertz * 1.06], [seconds, hertz * 0.75]);
  const breath = filter(noise(seconds, 3), 'band', pitch, 8);
  const press = curve([0, 0], [0.02, 1], [seconds * 0.75, 0.8], [seconds, 0]);
  return shape(
    tone(seconds, pitch, 1, [1, 0.7, 0.5, 0.3, 0.2]).map((v, i) => v + breath[i] * 1.2),
    press,
  );
}

/** A vowel without a mouth: a buzz through bands [hertz, ring, dB]. */
export function vowel(seconds: number, pitch: Curve, ...bands: [hertz: number, ring: number, db?: number][]): Wave {
  const breath = noise(seconds, 4);
  const buzz = tone(
    seconds,
    pitch,
    1,
    Array.from({ length: 18 }, (_, n) => (n + 1) ** -0.8),
  ).map((v, i) => v + breath[i] * 0.2);
  const sum = silence(seconds);
  for (const [hertz, ring, db = 0] of bands) {
    const sung = filter(buzz, 'band', hertz, ring);
    for (let i = 0; i < sum.length; i++) sum[i] += sung[i] * decibels(db);
  }
  return shape(sum, curve([0, 0], [0.03, 1], [seconds * 0.65, 0.8], [seconds, 0]));
}
