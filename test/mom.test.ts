/*
 * Follows Mom's clips tick by tick and checks when she speaks, whom she tells and where she goes
 * next. inThePark gives her a game in which she alone is real; what she sends to others or does
 * with sounds is written down with the number of the tick. Tests enter a label, run up to the tick
 * before a change and then one further, which pins the change to a single tick. The last test
 * needs no notes and builds its own small stage.
 */
import { expect, test } from 'vitest';
import { clips } from '../src/characters/mom/index.ts';
import type { Game, Holder } from '../src/library/game.ts';
import { type Clip, Library, Stage } from '../src/stage/index.ts';
import { quietGame } from '../tools/quiet-game.ts';

/** Mom in the park, with nobody else there; notes what she tells the others, what is heard and on which tick. */
function inThePark(over: Partial<Game> = {}) {
  const library = new Library<Game>({ size: () => [10, 10], solid: () => false }).define(...clips);
  const stage = new Stage(library as Library<never>);
  const mom = stage.root.add(library.create('mc_mom_step01copy3'));
  const heard: string[] = [];
  let now = 0;
  const note = (line: string) => void heard.push(`${now} ${line}`);
  const others = new Map<string, Clip>([['mom', mom]]);
  const game: Game = Object.assign(quietGame(library), {
    scene: (path: string) => {
      if (!others.has(path)) others.set(path, Object.assign(library.nobody(), { stopAt: (to: string | number) => note(`${path} ${to}`) }));
      return others.get(path)!;
    },
    playSound: (id: string) => (note(id), { volume: 1, stop: () => {} }),
    stopSound: (sound: unknown) => sound && note(`no ${Object.keys(game).find(key => game[key as Holder] === sound)}`),
    showMom1Hint: (demand: string) => note(demand),
    ...over,
  });
  library.host = game;
  stage.tick();
  const run = (ticks: number) => {
    // Ticks go one by one, with the number raised first, so that a line bears the number of the
    // tick in which it was written.
    for (const end = now + ticks; now < end; ) {
      now++;
      stage.tick();
    }
  };
  /** shows the label's first frame, and plays on */
  const enter = (label: string, ticks: number) => {
    mom.stopAt(label);
    // This tick is not counted: enter with 10 makes eleven ticks of the stage, and whatever
    // happens on the first is noted under 0.
    stage.tick();
    run(ticks);
  };
  return { mom, game, heard, enter, run };
}
/**
 * One object will do here, as only AppearSND is ever given it.
 */
const playing = { volume: 1, stop: () => {} };
/** a nameless child, by its class */
const within = (clip: Clip, of: string) => clip.children.find(child => 'className' in child && child.className === of) as Clip;

test('she comes in, shuts the gate behind her, is the one who waits now, and speaks', () => {
  const { mom, game, heard, enter, run } = inThePark({ AppearSND: playing });
  enter('comein', 10);
  // The tick before the change: she is still coming in, and nobody has been made the one who
  // waits.
  expect([mom.currentLabel, game.currentChar]).toEqual(['comein', undefined]);
  expect(within(within(mom, 'tyyhjhj'), 'momWalking').currentFrame).toBe(10);
  run(1);
  // The order within the tick is part of the rule: her sound stops first, then the door is set to
  // 0, then it is heard.
  expect(heard).toEqual(['11 no AppearSND', '11 door 0', '11 DoorClose_Playden']);
  expect([mom.currentLabel, game.currentChar]).toEqual(['outtalk', mom]);
});

test.each([
  ['outtalk', 122, 'lookwynna', ['122 wynna2_1 sure']],
  ['droptalk', 102, 'lookwynna', ['102 NoSound_Playden', '102 wynna2 sayno']],
  ['gifttalk', 75, 'normal', ['75 wynna2_1 sure']],
  ['yes', 67, 'laugh', ['16 MomYes_Playden', '58 no momyesSND', '67 LaughSound_Playden', '67 MomLaugh_Playden', '67 wynna2_1 happy']],
  ['pamper', 34, 'lookwynna', ['34 h_clickmom']],
])('"%s" takes %i ticks, then she is at "%s"', (label, ticks, next, told) => {
  const { mom, game, heard, enter, run } = inThePark();
  enter(label, ticks - 1);
  // For yes this is tick 66, and she must still be there; tick 67 brings her to laugh. The lines
  // are compared as a whole, including those written on the way at 16 and 58.
  expect(mom.currentLabel).toBe(label);
  run(1);
  expect([mom.currentLabel, ...heard]).toEqual([next, ...told]);
  expect(game.talkCount).toBe(0);
});

test('whoever was cut short while talking costs her the second round, not her last words', () => {
  const { mom, game, heard, enter } = inThePark({ talkCount: 1 });
  // With talkCount at 1 she is finished after 77 ticks instead of 122, 45 fewer, yet with the same
  // message to wynna2_1 and the count back at 0.
  enter('outtalk', 77);
  expect([mom.currentLabel, game.talkCount, ...heard]).toEqual(['lookwynna', 0, '77 wynna2_1 sure']);
});

// in the second round she speaks from the start again
test.each([
  [10, 'mouthmcopy'],
  [11, 'texbmom mouthmcopy'],
  [16, 'texbmom mouthmtalk'],
  [105, 'texbmom mouthmtalk'],
  [106, 'texbmom mouthmcopy'],
  [119, 'mouthmcopy'],
])('%i ticks into her talk she shows: %s', (ticks, shown) => {
  const { mom, enter } = inThePark();
  enter('outtalk', ticks);
  const talk = within(mom, 'talk1');
  // Only the children whose class begins with texbmom or mouthm are compared; whatever else
  // belongs to the talk may change freely. The reversed list puts the later child first, as the
  // table has it.
  const names = talk.children.flatMap(child => ('className' in child && /^texbmom|^mouthm/.test(child.className) ? [child.className] : []));
  expect(names.reverse().join(' ')).toBe(shown);
});

test('carried or standing still, she blinks', () => {
  const library = new Library<Game>({ size: () => [10, 10], solid: () => false }).define(...clips);
  library.host = quietGame(library);
  const stage = new Stage(library as Library<never>);
  const carried = stage.root.add(library.create('GOcopy4'));
  const lids = () => {
    // The eyes are looked up afresh each time, so the set holds what is shown at that moment:
    // Symbol168 after the first tick, Symbol170 seven ticks later.
    const eyes = within(carried.children[0] as Clip, 'mom_eye_01');
    return new Set(eyes.children.flatMap(child => ('className' in child ? [child.className] : [])));
  };
  stage.tick();
  expect(lids()).toContain('Symbol168');
  stage.tick(7);
  expect(lids()).toContain('Symbol170');
});
