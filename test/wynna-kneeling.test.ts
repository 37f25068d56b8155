/*
 * Checks the two clips in which Wynna plays with the blocks and with the tray. Her acts are
 * entered by label, alone or in the order of her day, and judged by the noted ends, the sounds and
 * the way her hands, face and the red block move. One test puts her beside Matt in a clip made for
 * it, because the two share a count.
 */
import { expect, test } from 'vitest';
import type { Game } from '../src/library/game.ts';
import type { Clip, Point } from '../src/stage/index.ts';
import { alone, playing, steps } from './alone.ts';

const [castle, tray] = ['wynnaCastle', 'wynnaTray'];

test.each<[string, string, Partial<Game>?]>([
  [castle, 'ok'],
  [castle, 'think', { currentLevel: 3 }],
  [castle, 'fingerclap'],
  [castle, 'dropgreen'],
  [castle, 'dropyellow'],
  [castle, 'dropblue'],
  [castle, 'clap'],
  [castle, 'takered'],
  [castle, 'thanks'],
  [castle, 'dropred'],
  [castle, 'castleready'],
  [castle, 'hurray'],
  [tray, 'ok'],
  [tray, 'openeye'],
  [tray, 'fingureclap'],
  [tray, 'ansoctopus'],
  [tray, 'ansrattle'],
  [tray, 'yeah'],
  [tray, 'hurray'],
  [tray, 'thanks'],
  [tray, 'enjoytalk'],
])('%s at "%s" ends once and hands on', (name, label, over) => {
  // The toy is only a default: what a row brings along is spread after it and wins.
  const { clip, done, enter } = alone(name, { selectedToy: 'trayapple', ...over });
  enter(label);
  expect([done.length, clip.currentLabel]).toEqual([1, label]);
});

/** what she does one after the other, as her day goes */
test.each([
  [
    castle,
    'normal lookct ok normal watch think fingerclap normal dropgreen sobbing dropyellow normal dropblue clap normal takered thanks Expnormalblock Exptenseblock Expsobbingblock dropred castleready hurray happy',
  ],
  [
    tray,
    'normal lookct ok normal tense closeeye openeye think normal sad normal closeeye openeye think fingureclap normal ansoctopus normal yeah normal ansrattle normal hurray normal lookct thanks normaloctopus enjoytalk happy',
  ],
])('neither hands nor face of %s jump from one act to the next', (name, day) => {
  // Both days run with the same level and toy, set before the first act is entered.
  const wynna = alone(name, { currentLevel: 5, selectedToy: 'trayapple' });
  for (const { far, limit, at } of steps(wynna, day.split(' '), 64, { wynnaHand: 48, wynnaFace: 24 })) expect(far, at).toBeLessThan(limit);
});

test('the red block passes from his hand into hers where it is, and there is only one', () => {
  const { clip, run } = alone(castle);
  clip.stopAt('takered');
  // Goes down through all clips but not into a block that has been found, so a block made of parts
  // counts once. Places are on the stage, which makes his hand and hers comparable.
  const blocks = (within: Clip): Point[] =>
    (within.children as Clip[]).flatMap(part => (part.className.startsWith('redBlock') ? [part.toStage(0, 0)] : part.children ? blocks(part) : []));
  let [last] = blocks(clip);
  for (let tick = 1; tick < 29; tick++) {
    run(1);
    const now = blocks(clip);
    // Two would mean that both hands show the block in the same tick, none that it vanishes
    // between them.
    expect(now.length, `${tick}`).toBe(1);
    expect(Math.hypot(now[0][0] - last[0], now[0][1] - last[1]), `${tick}`).toBeLessThan(24);
    [last] = now;
  }
});

test('she and Matt count their claps together, so she is done after her second', () => {
  // A clip with two layers, each named after what it shows, so that both play within one game and
  // its counters.
  const both = { name: 'both', layers: [castle, 'mattPlayroom'].map(of => ({ of, name: of })) };
  const { clip, done, run } = alone('both', {}, both);
  for (const child of clip.children as Clip[]) child.stopAt('clap');
  run(60);
  const { done: byHerself, enter } = alone(castle);
  enter('clap');
  expect(done).toHaveLength(1);
  // With Matt clapping too the shared count is reached earlier than when she claps alone.
  expect(done[0]).toBeLessThan(byHerself[0]);
});

test.each<[string, string, readonly string[]]>([
  [castle, 'lookct', []],
  [castle, 'Exptenseblock', ['WatchSND', 'sobbingSND', 'clapSND', 'LaughSND']],
  [castle, 'dropred', ['WatchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'LaughSND']],
  [tray, 'lookct', ['WatchSND', 'tensedSND', 'sobbingSND', 'clapSND', 'LaughSND']],
  [tray, 'sad', ['WatchSND', 'sobbingSND', 'clapSND', 'LaughSND']],
  [tray, 'happy', ['WatchSND', 'tensedSND', 'sobbingSND', 'clapSND']],
])('%s at "%s" silences the other moods', (name, label, silent) => {
  const { clip, game, heard } = alone(name);
  // All five sounds are set as playing first, so whatever the label leaves alone is missing from
  // the list: "sad" keeps tensedSND and "happy" keeps LaughSND.
  for (const holder of ['LaughSND', 'WatchSND', 'tensedSND', 'sobbingSND', 'clapSND'] as const) game[holder] = playing();
  clip.stopAt(label);
  // Both sides are sorted because the order in which the sounds are silenced does not matter. A
  // sound started by the label would also fail here.
  expect(heard.sort()).toEqual(silent.map(holder => `no ${holder}`).sort());
});

test('she snaps her fingers again, and is heard again, when her act is played from its beginning', () => {
  const { clip, heard, enter, run } = alone(tray);
  enter('fingureclap', 40);
  // Only the clip inside her goes back to its beginning, while she stays at the same label, so the
  // second snap cannot come from entering the act again.
  clip.child('fingureclapbaby').playFrom(0);
  run(20);
  expect(heard.filter(line => line.includes('Chutaki')).length).toBe(2);
});
