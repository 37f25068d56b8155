import { expect, test } from 'vitest';
import type { Game } from '../src/library/game.ts';
import { alone, playing, steps, within } from './alone.ts';

const [home, goodbye, playroom] = ['Mc_Babystanding', 'Mc_Babystep3acopy2', 'Mc_Babystep3acopy3'];

test.each<[string, string, number, Partial<Game>?]>([
  [home, 'think', 96],
  [home, 'think', 24, { thinkCount: 3 }],
  [home, 'wow', 44],
  [home, 'kiss', 45],
  [home, 'dontlike', 112],
  [home, 'laughdress', 30],
  [home, 'thanks', 48],
  [home, 'wearshoe', 33],
  [home, 'clap', 30],
  [home, 'bagtalk', 112],
  [goodbye, 'hi', 43],
  [goodbye, 'bye', 56],
  [playroom, 'lookherethere', 46],
  [playroom, 'playhula', 54],
])('%s at "%s" is done once, after %i ticks', (name, label, ticks, over) => {
  const { clip, done, enter, run } = alone(name, over);
  enter(label, ticks);
  expect(done).toEqual([ticks]);
  run(200);
  expect([done.length, clip.currentLabel]).toEqual([1, label]);
});

test('she babbles through both rounds of a sentence, and is quiet after them', () => {
  const { heard, enter } = alone(home);
  enter('dontlike', 112);
  expect(heard).toEqual(['21 TalkSound_Playden', '98 no talkSND', '112 done']);
});

/** what she does one after the other, as her day goes */
test.each([
  [
    home,
    'normal sobbing think normal wow lookmatt kiss normaldress lookmatt dontlike lookmatt laughdress normaldress thanks wearshoe clap normalshoes bagtalk normalshoes lookmom happy',
  ],
  [goodbye, 'Expnormalbag hi Expnormalbag lookmom bye Expsobbingbag normal watch'],
  [playroom, 'lookherethere normal playhula normal sobbing normal'],
])('neither hands nor face of %s jump from one act to the next', (name, day) => {
  const limits = { c_finger: 46, Babyface: 20 };
  for (const { far, limit, at } of steps(alone(name), day.split(' '), 76, limits)) expect(far, at).toBeLessThan(limit);
});

test('each mood lets its own sound play on, in every dress', () => {
  const { clip, game, heard } = alone(home);
  for (const [label, holder] of [
    ['laughdress', 'LaughSND'],
    ['watchshoes', 'WatchSND'],
    ['tensedress', 'tensedSND'],
    ['sobbingshoes', 'sobbingSND'],
    ['clap', 'clapSND'],
  ] as const) {
    game[holder] = playing();
    clip.stopAt(label);
    expect(heard.splice(0), label).toEqual([]);
    clip.stopAt('normaldress');
    expect(heard.splice(0), label).toEqual([`0 no ${holder}`]);
  }
});

test('she waits for her first state instead of running through all of them', () => {
  const { clip, run } = alone(playroom);
  run(20);
  expect(clip.currentLabel).toBe('normal');
});

test('from her second round on, presses go through her as she watches, also when she does so again', () => {
  const { clip, enter } = alone(home);
  const watching = () => within(clip, 'bodyBabyhappycopy');
  enter('watch', 23);
  expect(watching().mouseEnabled).toBe(true);
  enter('normal', 5);
  enter('watch', 24);
  enter('normal', 5);
  enter('watch', 1);
  expect([watching().mouseEnabled, watching().mouseChildren]).toEqual([false, false]);
});
