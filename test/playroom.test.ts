/*
 * Plays level 3, the playroom, partly with the helpers `playUntil` and `playLevel` and partly with
 * single taps, to check what the game does when a child taps early, twice, beside the mark or not
 * at all. `onCarpet` and `wishing` bring a fresh robot to a given demand, and each test goes on
 * from there. `listen` and `asked` record sounds and wishes from the moment they are called, so
 * they have to be set up before the thing they should catch.
 */
import { describe, expect, test } from 'vitest';
import { nextTap } from '../robot/child.ts';
import { lostOrders, unanswered } from '../robot/lost-orders.ts';
import { playLevel, playUntil, stateOf } from '../robot/playing.ts';
import { type Robot, robot } from '../robot/robot.ts';
import type { Demand } from '../src/library/game.ts';
import { partsOf } from '../src/library/level.ts';
import type { Clip } from '../src/stage/index.ts';

const LEVEL = 3;
/** Plays up to the carpet, where chance has its say: "01" takes the first of the first two wishes, and the second of the other two. */
function onCarpet(chances = '00'): Robot {
  // Each digit answers two draws: with "01" draws 0 and 1 give 0.2, draws 2 and 3 give 0.8, and
  // later ones fall back to 0.2. `drawn` is set up only after `robot()` has returned, so nothing
  // may draw while the robot is being built.
  const player = robot({ random: () => (chances[Math.floor(drawn++ / 2)] === '1' ? 0.8 : 0.2) });
  let drawn = 0;
  player.open(LEVEL);
  playUntil(player, () => player.game.asks('hint h_hula', true));
  return player;
}
/** what is heard from now on */
function listen({ game }: Robot): string[] {
  const heard: string[] = [];
  const { playSound } = game;
  // The sound is noted before it is passed on, so its result still reaches the caller. The array
  // is live: a test may empty it with `length = 0` and go on listening, but must not replace it.
  game.playSound = (id, loop) => {
    heard.push(id);
    return playSound(id, loop);
  };
  return heard;
}
/** what is asked from now on, in its order, until the carer goes for lunch */
function asked(player: Robot, until = 'h_askdoor'): string[] {
  const { game } = player;
  const wishes: string[] = [];
  playUntil(
    player,
    () => {
      const now = game.wishes().map(wish => partsOf(wish)[1]);
      // A wish that stands for several looks is kept once, at the place where it was first seen.
      // `partsOf(wish)[1]` drops who asks, so only the label counts.
      wishes.push(...now.filter(wish => !wishes.includes(wish)));
      return wishes.includes(until);
    },
    { meanwhile: () => player.tick(40) },
  );
  return wishes;
}

describe('ball and horse, and down again', () => {
  // Keyed by the digit handed to `onCarpet`. For 1, 0 the row is `h_hula`, `h_rockhorse`,
  // `h_hoppingball`, `h_wynnafloor`, `h_mattfloor`, `h_askdoor`.
  const acts = { 0: ['h_hoppingball', 'h_rockhorse'], 1: ['h_rockhorse', 'h_hoppingball'] };
  const floor = { 0: ['h_wynnafloor', 'h_mattfloor'], 1: ['h_mattfloor', 'h_wynnafloor'] };
  test.each([
    [0, 0],
    [0, 1],
    [1, 0],
    [1, 1],
  ] as const)('come in the order that chance gives: %i, %i', (first, second) => {
    const lost = lostOrders();
    const player = onCarpet(`${first}${second}`);
    // Has to be hooked in before the wishes are played, as `lost` is looked at only after the
    // whole level is through.
    unanswered(player.game, lost);
    expect(asked(player)).toEqual(['h_hula', ...acts[first], ...floor[second], 'h_askdoor']);
    playLevel(player);
    expect([...lost]).toEqual([]);
  });

  test('both may want down at once, and either may be served first', () => {
    for (const first of ['hint', 'mhint'] as const) {
      const player = onCarpet('01');
      const { game } = player;
      playUntil(player, () => game.asks('mhint h_mattfloor', true));
      player.asked('hint h_wynnafloor');
      // The second bubble has just popped up and the first is still there, so both demands are
      // open at once and the loop can serve either.
      expect(game.asks('mhint h_mattfloor', true)).toBe(true);
      const [from, to] = first === 'hint' ? ['wynna4', 'dropwynna5'] : ['rockhorse.mhit', 'dropmatt1'];
      player.tapOn(from);
      player.tick(10);
      player.tap(...player.placeToDrop(to));
      expect(game.scene(first).visible).toBe(false);
      player.tick(200);
      // Only one of the two has been set down, so the count stands at 1 although 200 ticks have
      // passed.
      expect(game.totalToyCount).toBe(1);
      // Whoever was not served must still draw attention by hopping within 60 ticks, or the child
      // would not know that a wish is left.
      const waits = game.scene(first === 'hint' ? 'rockhorse' : 'wynna4');
      player.until('the other’s hop', () => waits.over, 60);
      playLevel(player);
    }
  });

  test('balls thrown in the park don’t count as hops', () => {
    const player = robot();
    const { game } = player;
    player.tick();
    // Leaves a count behind as an earlier level would; opening the playroom must set it back to 0.
    game.ballCount = 5;
    player.open(LEVEL);
    expect(game.ballCount).toBe(0);
  });
});

test('a toy plays once for a tap, in the middle of everything, and holds up nobody', () => {
  const player = onCarpet();
  const { game } = player;
  const heard = listen(player);
  // Which sound belongs to which toy; `undefined` marks one that moves without a sound.
  const toys = {
    teddy: 'ToyOne_Playden',
    flower: 'PotSound_Playden',
    photoframe: undefined,
    rattle: 'ToyTwo_Playden',
    piano2: 'ToyOne_Playden',
    blockstoy: 'ToyThree_Playden',
    wynna4: 'BallPopUp_Playden',
  };
  for (const [toy, sound] of Object.entries(toys)) {
    heard.length = 0;
    player.tapOn(toy);
    player.tick(4);
    // The second tap comes while the toy is still playing. The sounds are joined into one string,
    // so a repeated one would read "X X" and fail.
    player.tapOn(toy);
    player.tick(4);
    expect(game.scene(toy).currentFrame, toy).not.toBe(0);
    expect(heard.filter(id => id !== 'ClickSound_Playden').join(' '), toy).toBe(sound ?? '');
    player.tick(30);
    // Back at rest 38 ticks after the first tap; the demand below must have outlived all this
    // playing.
    expect(game.scene(toy).currentFrame, toy).toBe(0);
  }
  expect(game.asks('hint h_hula', true)).toBe(true);
});

test('the car comes once, with one sound, and only when it has come there is something to be tapped', () => {
  const player = robot();
  const { game } = player;
  const heard = listen(player);
  player.open(LEVEL);
  // Thirteen taps along the road, from x = 20 to x = 740, before the car is there. They must
  // neither hurry it nor make its sound start again.
  for (let x = 20; x < 800; x += 60) player.tap(x, 330);
  player.tick(60);
  expect(game.scene('car').currentLabel).toBe('comein');
  player.asked('momhint_1 h_car');
  expect(heard.filter(id => id === 'CarArrive_Playden')).toHaveLength(1);
});

test('on the way whoever only watches may tap stars into the air, but none while the car waits to be opened', () => {
  const player = robot();
  const { game } = player;
  // A star counts as thrown when `spark_0` has left frame 0 one tick after the tap.
  const stars = () => {
    player.tap(60, 60);
    player.tick();
    return game.scene('spark_0').currentFrame > 0;
  };
  player.open(LEVEL);
  playUntil(player, () => game.currentStep?.currentFrame === 1);
  expect(stars()).toBe(true);
  playUntil(player, () => game.scene('car').currentLabel === 'carstop1');
  player.tick(24);
  // Puts the spark from the first check back to rest, since one still flying would pass for a new
  // one.
  game.scene('spark_0').stopAt(0);
  expect(stars()).toBe(false);
});

test('whatever is wanted in the playroom, a hand taps on it or it hops', () => {
  const player = robot();
  const { game } = player;
  const still = new Set<string>();
  /** some child of the scene is in the middle of a hop */
  const hops = (clip: Clip): boolean => clip.children.some(child => child.over || ('children' in child && hops(child as Clip)));
  player.open(LEVEL);
  playUntil(player, () => {
    // Outside `gameplay`, or when there is nothing to tap, no hint is due, so such moments are
    // passed over and not counted as still.
    if (game.currentStep?.currentLabel !== 'gameplay' || !nextTap(player)) return game.levelUp;
    // what has been picked up or set down springs, too, but not for long
    player.tick(20);
    let shown = false;
    // Gives the game 60 ticks to show a hand or a hop. A state without either goes into `still` by
    // name, so a failure lists all the places at once instead of stopping at the first.
    for (let i = 0; i < 60 && !shown; i++, player.tick()) shown = !!player.pointed() || hops(game.currentStep);
    if (!shown) still.add(stateOf(game));
    return game.levelUp;
  });
  expect([...still]).toEqual([]);
});

test('those who are set down together fly each to his own place, and don’t jump there', () => {
  const player = robot();
  const { game } = player;
  player.open(LEVEL);
  playUntil(player, () => game.dragObject === game.scene('Dct') && game.asks('chint h_carpet'));
  player.serve();
  const [carer, matt] = ['caretaker3', 'matt1'].map(game.scene);
  const heights = () => [carer, matt].map(clip => clip.toStage(0, 0)[1]);
  // Measured right after serving and before any tick. Had the two jumped to their places at once,
  // the heights would not change any more and the differences below would be 0 instead of more
  // than 20.
  const before = heights();
  player.tick(24);
  for (const [i, height] of heights().entries()) expect(height - before[i]).toBeGreaterThan(20);
});

test('whoever taps on something else sees at once who is meant', () => {
  const player = onCarpet();
  const { game } = player;
  playUntil(player, () => game.asks('hint h_hoppingball', true));
  // between two hops
  player.tick(30);
  expect(game.scene('wynna3').over).toBeUndefined();
  // `wynna4` is not what is wanted; the tap on it must set off the hop of `wynna3` without waiting
  // for the next one due.
  player.tapOn('wynna4');
  player.tick(2);
  expect(game.scene('wynna3').over).toBeDefined();
});

describe('a child that taps beside what is meant, but near enough, is understood', () => {
  function wishing(wish: Demand): Robot {
    const player = robot();
    player.open(LEVEL);
    playUntil(player, () => player.game.asks(wish, true));
    return player;
  }
  // The last column is what must follow: a clip and its label, or a clip alone, as with `Dct`,
  // which then has to be the thing held.
  test.each([
    ['chint h_stand', 'door', 'Dct'],
    ['momhint h_askwynna', 'wynna2', 'mom2 talkwynna'],
    ['mhint h_askred', 'matt2', 'matt2 pickred'],
    ['mhint h_askred', 'blocks1', 'matt2 pickred'],
    ['hint h_red', 'blocks2', 'wynna5 dropred'],
  ] as const)('%s: on %s', (wish, on, follows) => {
    const player = wishing(wish);
    const { game } = player;
    const [who, label] = follows.split(' ');
    player.tapOn(on);
    // No tick has passed since the tap, so the answer must come with the press itself and not on a
    // later frame.
    if (label) expect(game.scene(who).currentLabel).toBe(label);
    else expect(game.dragObject).toBe(game.scene(who));
    playLevel(player);
  });

  // Here the demand takes two taps, one on a thing and one at a stage point near its goal. The
  // third column serves only the title of the test.
  test.each([
    ['chint h_stand', 'caretaker1.chit', 'the door', [488, 110], 'caretaker2 normal'],
    ['chint h_rattle', 'rattle', 'his face', [350, 165], 'caretaker2 playrattle'],
    ['hint h_blocks', 'blockstoy', 'Wynna', [530, 230], 'wynna5 think'],
    ['hint h_yellow', 'blocks1', 'her castle', [505, 376], 'wynna5 dropyellow'],
  ] as const)('%s: %s for %s', (wish, from, _, [x, y], follows) => {
    const player = wishing(wish);
    const { game } = player;
    const [who, label] = follows.split(' ');
    player.tapOn(from);
    player.tap(x, y);
    expect(game.scene(who).currentLabel).toBe(label);
  });
});
