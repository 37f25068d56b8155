/*
 * Checks three clips of Wynna one at a time: that her acts end once, that they join without jumps
 * and that her sounds start and stop as they should. Acts are entered by their label, and the
 * tests read the noted ends, the sounds heard and the clips inside her.
 */
import { expect, test } from 'vitest';
import { alone, playing, steps, within } from './alone.ts';

const [home, goodbye, playroom] = ['wynnaDressingRoom', 'wynnaNursery', 'wynnaPlayroom'];

test.each<[string, string]>([
  [home, 'think'],
  [home, 'wow'],
  [home, 'kiss'],
  [home, 'dontlike'],
  [home, 'laughdress'],
  [home, 'thanks'],
  [home, 'wearshoe'],
  [home, 'clap'],
  [home, 'bagtalk'],
  [goodbye, 'hi'],
  [goodbye, 'bye'],
  [playroom, 'lookherethere'],
  [playroom, 'playhula'],
])('%s at "%s" ends once and hands on', (name, label) => {
  const { clip, done, enter } = alone(name);
  enter(label);
  // The label must be unchanged too: handing on is reported, but she does not leave the act by
  // herself.
  expect([done.length, clip.currentLabel]).toEqual([1, label]);
});

test('what Matt has thought she needn’t think again', () => {
  const [whole, rest] = [0, 3].map(thinkCount => {
    const { done, enter } = alone(home, { thinkCount });
    enter('think');
    return done[0];
  });
  // Starting the count at 3 leaves a quarter of the act: if the whole ended at 80, the rest would
  // end at 20.
  expect(rest).toBe(whole / 4);
});

test('she babbles through both rounds of a sentence, and is quiet after them', () => {
  const { heard, enter } = alone(home);
  enter('dontlike');
  expect(heard).toEqual(['TalkSound_Playden', 'no talkSND', 'done']);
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
  // The hands may move further in a step than the head. The labels are entered in the order told,
  // since each join depends on the pose the act before has left.
  const limits = { wynnaFrontHand: 46, wynnaFrontHead: 20 };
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
    // splice(0) empties the list while reading it, so the next check sees only what the change to
    // normaldress has caused.
    expect(heard.splice(0), label).toEqual([]);
    clip.stopAt('normaldress');
    expect(heard.splice(0), label).toEqual([`no ${holder}`]);
  }
});

test('she waits for her first state instead of running through all of them', () => {
  const { clip, run } = alone(playroom);
  run(20);
  // No label has been entered here, so this is where she stays when left alone.
  expect(clip.currentLabel).toBe('normal');
});

test('from her second round on, presses go through her as she watches, also when she does so again', () => {
  const { clip, enter } = alone(home);
  // Looked up anew for each check, as the clip inside her may be another one after she has left
  // the act and come back.
  const watching = () => within(clip, 'wynnaWatchFirst');
  enter('watch', 23);
  expect(watching().mouseEnabled).toBe(true);
  enter('normal', 5);
  enter('watch', 24);
  enter('normal', 5);
  enter('watch', 1);
  // Both flags are needed: the first lets presses through the clip itself, the second through what
  // it contains.
  expect([watching().mouseEnabled, watching().mouseChildren]).toEqual([false, false]);
});
