/*
 * Plays each level to its end with the robot, in several manners and by chance, and watches on the
 * way for lost orders, missing sounds and pictures, taps that do nothing and joy at the end.
 * Watchers that listen to the ticks are attached before the level opens, so they see its first
 * ticks too. Most findings are gathered in a Set while playing and compared at the end, so that a
 * failure lists them all and not just the first.
 */
import { describe, expect, test } from 'vitest';
import { gather } from '../art/drawings.ts';
import { nextTap, pointed, serves } from '../robot/child.ts';
import { lostOrders, unanswered } from '../robot/lost-orders.ts';
import { chances, type Manner, playByChance, playLevel, playUntil } from '../robot/playing.ts';
import { type Robot, robot } from '../robot/robot.ts';
import { levels } from '../src/controller/levels.ts';
import type { Demand } from '../src/library/game.ts';
import { forHeld, partsOf, stretchOf } from '../src/library/level.ts';
import { isHeardIn, type SoundId } from '../src/library/sounds.ts';
import { itemsOf, reachOf } from '../src/stage/index.ts';

const nosy = ({ tap, game, tick }: Robot) => {
  const held = game.dragObject;
  // what slides home when it is dropped nowhere would never arrive
  if (forHeld(game, game.level?.homes)) return;
  for (const [x, y] of [
    [20, 20],
    [700, 60],
    [780, 470],
    [420, 40],
  ])
    tap(x, y);
  tick(3);
  // Whatever was in the hand, or nothing, must be the same after all the taps. The ticks before
  // give a wrong pick or drop time to show.
  expect(game.dragObject === held).toBe(true);
};
/** A small child doesn't hit a point. */
const NEAR = 12;
/**
 * The point itself and eight around it, 45 degrees apart. For i = 1 both parts are 12 * 0.707 =
 * 8.49, which rounds to [8, 8].
 */
const around = [[0, 0], ...[0, 1, 2, 3, 4, 5, 6, 7].map(i => [Math.round(NEAR * Math.cos((i * Math.PI) / 4)), Math.round(NEAR * Math.sin((i * Math.PI) / 4))])];

const manners: Record<string, Manner> = {
  'a child that knows what to do': {},
  'one that waits long at every step': { meanwhile: player => player.tick(24 * 25) },
  'one that taps all about': { meanwhile: nosy, misses: 5 },
  'one whose phone rings at every step': { meanwhile: player => player.pause(24 * 8), misses: 4 },
};

/** sounds that a level has played, or would for whoever waits long, though their list doesn't name it: on a slow phone they come late */
function unready({ shell }: Robot, level: number) {
  const played = shell.noted.flatMap(what => (what.startsWith('playSound ') ? [what.slice('playSound '.length) as SoundId] : []));
  // Levels are counted from 1 but the array from 0, hence the minus one. The first entry of a
  // step's sound is its id; steps without sound add nothing.
  const waiting = levels[level - 1].patience.flatMap(({ steps }) => steps.flatMap(({ sound }) => sound?.[0] ?? []));
  return [...new Set([...played, ...waiting])].filter(id => !isHeardIn(level, id));
}

const lost = lostOrders();
describe.each(levels.map((_, i) => i + 1))('level %i', number => {
  test.each(Object.entries(manners))('is played to its end by %s', (_, manner) => {
    // One collection serves all the tests here, so it is emptied first; otherwise what an earlier
    // test lost would be blamed on this one.
    lost.clear();
    const player = robot();
    unanswered(player.game, lost);
    player.open(number);
    playLevel(player, manner);
    expect(player.game.levelUp).toBeDefined();
    expect([...lost]).toEqual([]);
    expect([...player.shell.library.missing], 'classes that nobody defines').toEqual([]);
    expect(unready(player, number), `sounds/list.ts doesn’t name level ${number} at`).toEqual([]);
  });

  test('twenty children who tap wherever they like all reach the end', () => {
    for (let child = 1; child <= 20; child++) {
      // The same source of chance drives the game and the taps, and it is made from the child's
      // number, so each of the twenty plays differently.
      const chance = chances(child);
      const player = robot({ random: chance });
      player.open(number);
      playByChance(player, chance);
    }
  });

  test('where the hand taps, and a finger’s width beside it, a tap does what is asked', () => {
    const player = robot();
    const { game } = player;
    const failed = new Set<string>();
    player.open(number);
    // The condition is used as a probe: whenever playUntil asks whether to stop, all nine points
    // around the hand are tried. It gives back levelUp, so the playing ends with the level.
    playUntil(player, () => {
      const hand = pointed(player);
      if (hand && nextTap(player))
        for (const [x, y] of around)
          if (!serves(player, [hand[0] + x, hand[1] + y]))
            failed.add(`hand ${game.scene('hand').currentFrame} at ${hand.map(Math.round)}: not ${x}, ${y} from there`);
      return game.levelUp;
    });
    expect([...failed]).toEqual([]);
  });

  test('every wish in its tables is shown by a bubble', () => {
    const { game, open } = robot();
    open(number);
    const { asked, carried, picks, drops } = levels[number - 1];
    const rows = [carried, ...Object.values(picks), ...Object.values(drops)].flat();
    // Some rows choose their wish by a function and some have none. Only wishes written as strings
    // can be looked up in a bubble.
    const told = [...Object.keys(asked), ...rows.map(({ asks }) => asks)].filter(wish => typeof wish === 'string') as Demand[];
    // A wish falls into its bubble and a label: "hint h_dress" needs the label h_dress in the hint
    // of that bubble.
    const isShown = ([bubble, wish]: ReturnType<typeof partsOf>) => game.scene(`${bubble}.hint`).sheet.labels.has(wish);
    expect(told.filter(wish => !isShown(partsOf(wish)))).toEqual([]);
  });

  test('two quick taps at one place pick up, and don’t set down at once', () => {
    const player = robot();
    const { game, tap } = player;
    const atOnce = new Set<string>();
    // Puts a second tap behind the robot's own. The plain tap was taken out above, so calling it
    // here doesn't lead back into this function.
    player.tap = (x, y) => {
      const before = game.dragObject;
      tap(x, y);
      const held = game.dragObject;
      // Only a tap that took something up with an empty hand is followed by a second one.
      if (!held || before) return;
      player.tick(4);
      tap(x + 10, y);
      // If the thing has left the hand or is sliding already, the second tap was taken for a drop.
      if (game.dragObject !== held || game.isTweenPlaying) atOnce.add(held.className);
    };
    player.open(number);
    playLevel(player);
    expect([...atOnce]).toEqual([]);
  });

  test('at its end confetti flies, and others hop for joy', () => {
    const player = robot();
    const { game } = player;
    const happy = levels[number - 1].end.who;
    const joys = new Set<string>();
    player.stage.root.on('tick', () => {
      // Joy counts only while the one named in end.who is celebrating and the hand is empty, so
      // hops from earlier in the level don't pass for it.
      if (!/hurray|happy/.test(game.scene(happy).currentLabel) || game.dragObject) return;
      const joy = game.scene('joy');
      if (joy.visible && joy.currentFrame > 0) joys.add('confetti');
      if (game.currentStep?.children.some(child => child.over && child !== game.scene(happy))) joys.add('hops');
    });
    player.open(number);
    playLevel(player);
    // Sorted, because either of the two may come first.
    expect([...joys].sort()).toEqual(['confetti', 'hops']);
  });

  test('every picture on view is drawn', async () => {
    const { pictures, faults } = await gather();
    expect(faults).toEqual([]);
    const player = robot();
    const { stage } = player;
    const seen = new Set<string>();
    stage.root.on('tick', () => {
      for (const item of stage.draw().items) if (item.kind === 'picture') seen.add(item.id);
    });
    player.open(number);
    // Misses and 24 * 12 = 288 ticks of waiting at each step bring out pictures that a quick,
    // faultless game might never show.
    playLevel(player, { misses: 5, meanwhile: () => player.tick(24 * 12) });
    expect([...seen].filter(id => !pictures.has(id as never))).toEqual([]);
  });
});

// a phone gets pictures ready from rest to rest, and lets go of those before
test.each(levels.flatMap((level, i) => (level.rests ? [[i + 1, level] as const] : [])))(
  'level %i rests where it says, never goes back, and shows no picture of another part',
  async (number, level) => {
    const player = robot();
    player.open(number);
    const stood: number[] = [];
    const seen: Set<string>[] = [];
    player.stage.root.on('tick', () => {
      const { currentFrame: frame } = player.game.currentStep!;
      // stood is as long as the highest frame reached plus one. After frame 5 its length is 6, so
      // a return to frame 4 would fail here.
      expect(frame).toBeGreaterThanOrEqual(stood.length - 1);
      stood[frame] = (stood[frame] ?? 0) + 1;
      seen[frame] ??= new Set();
      for (const item of itemsOf(player.game.currentStep!)) if (item.kind === 'picture') seen[frame].add(item.id);
    });
    playLevel(player);
    // A frame counts as a rest when it has stood for more than 24 ticks. The frames come out in
    // rising order, and level.rests must list exactly these.
    expect(stood.flatMap((ticks, frame) => (ticks > 24 ? [frame] : []))).toEqual(level.rests);
    for (const rest of level.rests!) {
      const held = await reachOf(player.shell.library, ...stretchOf(level, rest));
      // All that was drawn during a rest must be within reach of its stretch, or a phone that
      // holds only that stretch would lack the picture.
      expect([...seen[rest]].filter(id => !held.has(id))).toEqual([]);
    }
  },
);
