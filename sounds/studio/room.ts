import { decibels, RATE, type Wave } from './wave.ts';

const delays = [0.0113, 0.0137, 0.0171, 0.0193, 0.0229, 0.0263, 0.0307, 0.0349];

/** What the walls of a small soft room answer, left and right. `seconds`: until the echo is a thousandth. */
function echo(dry: Wave, seconds: number): [Wave, Wave] {
  const left = new Float32Array(dry.length);
  const right = new Float32Array(dry.length);
  const lines = delays.map(delay => new Float32Array(Math.round(delay * RATE)));
  const keep = lines.map(line => 10 ** ((-3 * line.length) / RATE / seconds));
  const soft = new Float32Array(8);
  const heard = new Float32Array(8);
  for (let i = 0; i < dry.length; i++) {
    for (let n = 0; n < 8; n++) {
      const back = lines[n][i % lines[n].length];
      soft[n] += (back - soft[n]) * 0.45; // walls swallow the highs first
      heard[n] = soft[n] * keep[n];
    }
    left[i] = (heard[0] - heard[2] + heard[4] - heard[6]) / 2;
    right[i] = (heard[1] - heard[3] + heard[5] - heard[7]) / 2;
    // every wall feeds every other: a Hadamard matrix in three rounds of sums and differences
    for (let step = 1; step < 8; step *= 2)
      for (let n = 0; n < 8; n++)
        if (!(n & step)) {
          const [a, b] = [heard[n], heard[n + step]];
          heard[n] = a + b;
          heard[n + step] = a - b;
        }
    for (let n = 0; n < 8; n++) lines[n][i % lines[n].length] = heard[n] / Math.sqrt(8) + dry[i] * (n % 2 ? 0.5 : -0.5);
  }
  return [left, right];
}

/** Puts a sound of one or two channels into the room. `db`: how loud the room is beside it. */
export function inRoom(dry: Wave[], db = -12, seconds = 0.35): Wave[] {
  const gain = decibels(db) / dry.length;
  const walls = echo(dry.length === 1 ? dry[0] : dry[0].map((v, i) => v + dry[1][i]), seconds);
  return dry.map((wave, side) => wave.map((v, i) => v + walls[side][i] * gain));
}
