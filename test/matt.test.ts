/*
 * Runs single clips of Matt with a game that only takes notes. put builds the library, the stage
 * and that game and returns the clip together with the list heard, into which messages to others,
 * started sounds and stopped sounds all go in the order they happen. Tests send the clip to a
 * label, let ticks pass and compare the list, so a surplus message fails just like a missing one.
 */
import { describe, expect, test } from 'vitest';
import { clips } from '../src/characters/matt/index.ts';
import type { Game, Holder } from '../src/library/game.ts';
import { type Clip, Library, Stage } from '../src/stage/index.ts';
import { quietGame } from '../tools/quiet-game.ts';

/** One of his clips on an empty stage; notes what it sends to the scene, and which sounds it plays and stops. */
function put(name: string) {
  const library = new Library<Game>({ size: () => [10, 10], solid: () => false }).define(...clips);
  const stage = new Stage(library as Library<never>);
  const heard: string[] = [];
  const matt = stage.root.add(library.create(name));
  const receiver = (path: string): Clip =>
    path === 'matt1' ? matt : Object.assign(library.nobody(), { stopAt: (to: string | number) => void heard.push(`${path} ${to}`) });
  // These members replace those of the quiet game. A stopped sound is named by the field that
  // holds the very same object; where there is no sound, nothing is noted.
  const game: Game = Object.assign(quietGame(library), {
    scene: receiver,
    playSound: (id: string) => (heard.push(id), { volume: 1, stop: () => {} }),
    stopSound: (sound: unknown) => void (sound && heard.push(`no ${Object.keys(game).find(key => game[key as Holder] === sound)}`)),
  });
  // The game is handed over before the first tick, so that whatever the clip calls on it is
  // already noted.
  library.host = game;
  stage.tick();
  return { matt, game, heard, run: (ticks: number) => stage.tick(ticks) };
}
/**
 * A new object for each call: one object shared by several fields would be reported under the
 * first of them, whichever was stopped.
 */
const playing = () => ({ volume: 1, stop: () => {} });

// the sound of a mood outlives the step into that mood, and no other
test.each([
  ['bro_side_babycopy2fdefwre', { normalmatt: '', tensematt: 'tense', sobbingmatt: 'sob', laugh: 'happy', balllaugh: 'happy', lookmom: '', playball: '' }],
  ['swingani', { swing: '', clap: '', normalmatt: '', tensematt: 'tense', sobbingmatt: 'sob' }],
])('%s hushes every mood but the one it enters', (name, states) => {
  for (const [label, kept] of Object.entries(states)) {
    const { matt, game, heard } = put(name);
    // Starting from blank makes the label a real change. The list is emptied and the sounds are
    // set only afterwards, so what blank did doesn't count.
    matt.stopAt('blank');
    heard.length = 0;
    for (const mood of ['tense', 'sob', 'cry', 'happy'] as const) game[`matt${mood}SND`] = playing();
    matt.stopAt(label);
    // An empty string matches no mood, so all four must fall silent. For tensematt, sob, cry and
    // happy are stopped, in this order.
    const stopped = ['tense', 'sob', 'cry', 'happy'].filter(mood => mood !== kept).map(mood => `no matt${mood}SND`);
    expect([label, ...heard]).toEqual([label, ...stopped]);
  }
});

test('he catches the ball when it arrives, tells the others, and keeps it', () => {
  const { matt, heard, run } = put('bro_side_babycopy2fdefwre');
  matt.stopAt('catchball11');
  matt.child('mattIn1').playFrom(0);
  // The first child is looked up anew on each call, since another label shows another clip.
  const holdsBall = () => (matt.children[0] as Clip).children.some(child => 'className' in child && child.className === 'ball_1');
  run(10);
  expect(holdsBall()).toBe(false);
  run(1);
  expect(holdsBall()).toBe(true);
  // This makes 23 ticks in all, the last on which he still catches and has told nobody; the 24th
  // changes both.
  run(12);
  expect([matt.currentLabel, ...heard]).toEqual(['catchball11']);
  run(1);
  expect([matt.currentLabel, ...heard]).toEqual(['lookmom', 'wynna2_1 thumbsup']);
  expect(holdsBall()).toBe(true);
});

test('the swing is heard from its foremost point to its rest, and falls silent when it is emptied', () => {
  const { matt, heard, run } = put('swingani');
  matt.stopAt('swing');
  run(9);
  expect(heard).toEqual([]);
  run(1);
  expect(heard).toEqual(['SwingSound_Playden']);
  // The ticks add up: silent at 9, heard at 10, stopped by 39, and no more than three lines by 49.
  run(29);
  expect(heard.at(-1)).toBe('no swingSND');
  run(10);
  expect(heard).toHaveLength(3);
  matt.stopAt('blank');
  expect(heard.at(-1)).toBe('no swingSND');
});

describe('clothes', () => {
  test.each([
    ['bro_side_baby_arm1', 'dress2', '_150a'],
    ['bro_side_baby_2', 'dress1', '_186a'],
    ['tshirt1', 'dress2', '_184a'],
    ['tshirt1purple', 'dress2', '_183a'],
    ['matt_sit_foot1', 'shoes', '_152a'],
    ['tshirt1', 'socks', '_183a'],
  ])('%s sent "%s" shows %s and stays', (name, label, id) => {
    const { matt, run } = put(name);
    matt.stopAt(label);
    run(3);
    // The list must match in length too, so the garment is the only child, and after three ticks
    // it has not played on to another.
    expect(matt.children).toMatchObject([{ className: id }]);
  });
});
