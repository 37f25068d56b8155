import { fork, spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import ffmpeg from '@ffmpeg-installer/ffmpeg';
import { effects } from './effects.ts';
import { list, type Sound } from './list.ts';
import { tunes } from './scores.ts';
import { perform } from './studio/band.ts';
import { limit, loudness, peak } from './studio/level.ts';
import { inRoom } from './studio/room.ts';
import { decibels, RATE, samples, type Wave } from './studio/wave.ts';

/** Renders all sounds, or those named: `npm run render -- DoorBell_Playden`. */

const here = import.meta.dirname;
const CEILING = -2;
/** Before and after a loop's round a piece of its neighbours, so that no player's trimming is ever heard. */
const MARGIN = 0.1;
/** LAME turns everything down by this many dB at these bit rates. */
const LAME = 0.45;
const fileOf = (sound: Sound) => sound.file ?? sound.id;

function run(args: string[], input?: Buffer): Buffer {
  const { status, stdout, stderr } = spawnSync(ffmpeg.path, ['-v', 'error', '-y', ...args], { input, maxBuffer: 2 ** 28 });
  if (status !== 0) throw new Error(`${args.join(' ')}: ${stderr}`);
  return stdout;
}

function decode(path: string, channels = 1): Wave[] {
  const all = new Float32Array(new Uint8Array(run(['-i', path, '-f', 'f32le', '-ar', String(RATE), '-ac', String(channels), '-'])).buffer);
  return Array.from({ length: channels }, (_, side) => Float32Array.from({ length: all.length / channels }, (_, i) => all[i * channels + side]));
}

function encode(path: string, wanted: Wave[]) {
  const channels = turn(wanted, LAME);
  const all = Float32Array.from({ length: channels[0].length * channels.length }, (_, i) => channels[i % channels.length][Math.floor(i / channels.length)]);
  const source = ['-f', 'f32le', '-ar', String(RATE), '-ac', String(channels.length), '-i', 'pipe:'];
  const lame = ['-c:a', 'libmp3lame', '-compression_level', '0', '-ar', String(RATE), '-b:a', channels.length === 2 ? '96k' : '64k'];
  run([...source, ...lame, '-map_metadata', '-1', '-id3v2_version', '0', '-fflags', '+bitexact', path], Buffer.from(all.buffer));
}

const turn = (channels: Wave[], db: number) => channels.map(wave => wave.map(v => v * decibels(db)));

/** Brings a sound to its loudness, a tune on average and all else in its loudest moment. What would stick out more than 3 dB keeps the whole softer. */
function level(channels: Wave[], lufs: number): Wave[] {
  const gain = Math.min(lufs - loudness(channels, channels.length === 2 ? 'whole' : 'loudest'), CEILING + 3 - peak(channels));
  return limit(turn(channels, gain), CEILING - 0.4);
}

/** A loop gets its neighbours, everything else fades out. */
function finish(channels: Wave[], sound: Sound): Wave[] {
  const length = channels[0].length;
  if (sound.loop) {
    const margin = samples(MARGIN);
    return channels.map(wave => Float32Array.from({ length: length + 2 * margin }, (_, i) => wave[(i - margin + length) % length]));
  }
  const fade = Math.min(samples(0.1), length * 0.4);
  return channels.map(wave => wave.map((v, i) => v * Math.min(1, (length - i) / fade) ** 2));
}

async function make(sound: Sound): Promise<Wave[]> {
  const { id, seconds, lufs = -20 } = sound;
  if (tunes[id]) return level(finish(await perform(tunes[id]), sound), lufs);
  if (effects[id]) return level(finish(inRoom([await effects[id](seconds)]), sound), lufs);
  const voice = decode(`${here}/voices/${fileOf(sound)}.flac`);
  return sound.loop ? finish(voice, sound) : voice;
}

async function render(sound: Sound) {
  const path = `${here}/../www/sounds/${fileOf(sound)}.mp3`;
  let channels = await make(sound);
  const over = channels[0].length / RATE - sound.seconds - (sound.loop ? 2 * MARGIN : 0);
  if (over > 0.05 || (sound.loop && Math.abs(over) > 1 / RATE)) throw new Error(`${sound.id} is ${over} s too long`);
  // what mp3 leaves out can push a peak up
  encode(path, channels);
  for (let loud = 0; (loud = peak(decode(path, channels.length)) - CEILING) > 0; encode(path, channels)) channels = turn(channels, -loud - 0.05);
}

/** Writes the list that the game reads. */
function publish() {
  const rows = list.map(sound => `  ${sound.id}: { file: '${fileOf(sound)}.mp3'${sound.loop ? `, loop: ${samples(sound.seconds)} / ${RATE}` : ''} },`);
  const lines = [
    '// Written by sounds/render.ts: change sounds/list.ts and render again.',
    `/** Every sound of the game by its id. \`loop\`: exact seconds of one round; it starts ${MARGIN} s into the file. */`,
    'export const sounds = {',
    ...rows,
    '} as const satisfies Record<string, { file: string; loop?: number }>;',
    '',
    'export type SoundId = keyof typeof sounds;',
    '',
  ];
  writeFileSync(`${here}/../src/library/sounds.ts`, lines.join('\n'));
}

const wanted = process.argv.slice(2);
if (process.send) {
  for (const id of wanted) await render(list.find(sound => sound.id === id)!);
} else {
  mkdirSync(`${here}/../www/sounds`, { recursive: true });
  publish();
  const unknown = wanted.filter(id => !list.some(sound => sound.id === id));
  if (unknown.length) throw new Error(`No such sound: ${unknown.join(', ')}`);
  // tunes take longest, so each hand gets its share of them
  const jobs = list
    .map(sound => sound.id)
    .filter(id => !wanted.length || wanted.includes(id))
    .sort((a, b) => Number(b in tunes) - Number(a in tunes));
  const hands = Math.min(availableParallelism(), jobs.length);
  for (let hand = 0; hand < hands; hand++)
    fork(
      import.meta.filename,
      jobs.filter((_, n) => n % hands === hand),
    ).on('exit', code => {
      if (code) process.exitCode = 1;
    });
}
