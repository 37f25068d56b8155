/*
 * Plays level 4 through a robot and checks what the room shows on the way. Tests start from a
 * player of their own, move on with playLevel or playUntil, and then read labels, frames or
 * targets through game.scene and the stage. What must hold over a whole round is gathered by a
 * listener on the root's tick, which has to be attached before the playing starts. Findings go
 * into lists and sets that are compared at the end, so that a failure names what went wrong.
 */
import { describe, expect, test } from 'vitest';
import { last } from '../art/lunch/left.ts';
import { nextTap, serves } from '../robot/child.ts';
import { playLevel, playUntil } from '../robot/playing.ts';
import { type Robot, robot } from '../robot/robot.ts';
import { names } from '../src/levels/lunch/toys.ts';
import { partsOf } from '../src/library/level.ts';
import { Clip } from '../src/stage/index.ts';

function lunch(): Robot {
  const player = robot();
  player.open(4);
  return player;
}

test('one thing is asked at a time, and each friend has a turn', () => {
  const player = lunch();
  const { game, stage } = player;
  const told: string[] = [];
  let before: readonly string[] = [];
  stage.root.on('tick', () => {
    // The second part of a wish without its h_ is the word used in the day below: h_bowl becomes
    // bowl.
    const asked = game.wishes().map(wish => partsOf(wish)[1].replace('h_', ''));
    expect(asked.length).toBeLessThan(2);
    const turns = ['caretaker3', 'ava3', 'ethan3', 'wynna4']
      .map(who => game.scene(who).currentLabel)
      .filter(act => /feedmatt|pamper|tellherself|showact|dance/.test(act));
    // Only what was not there on the tick before is told. With bowl before and bowl, feedmatt now,
    // just feedmatt is added. Something that vanishes for a tick and returns is told twice, and
    // then the order below no longer fits.
    const now = [...asked, ...turns];
    told.push(...now.filter(line => !before.includes(line)));
    before = now;
  });
  playLevel(player);
  // The order counts, and so do repetitions: ball stands here twice because it is asked for before
  // and after tellherself.
  const day =
    'asktable fries bib bowl spoon feedmatt tissue milk removebib glass askmatt pamper pickkids crib asksleepmatt pickall askwynna ball tellherself ball showact askdance dance hchoco achoco echoco';
  // a new wish may come between them
  expect(told.filter(line => day.split(' ').includes(line)).join(' ')).toBe(day);
  // one is left over
  expect(game.scene('choco1').currentFrame).toBe(3);
});

test('a carer who was kept waiting is content as soon as she has got what she asked for', () => {
  const player = lunch();
  const { game, stage } = player;
  const cross = new Set<string>();
  // A tense label is allowed only while charHintCalled is set. On other ticks currentChar must
  // exist, or the listener itself throws.
  stage.root.on('tick', () => {
    if (!game.charHintCalled && /tense/i.test(game.currentChar!.currentLabel)) cross.add(game.currentChar!.name);
  });
  // The 140 ticks in between give a waiting carer time to grow tense; without them there would be
  // little to recover from.
  playLevel(player, { meanwhile: ({ tick }) => tick(140) });
  expect([...cross]).toEqual([]);
});

test('the door opens once the hand has shown it', () => {
  const player = lunch();
  // This tap has to come before followHand, since it shows that the door stays on frame 0 until
  // then.
  player.tapOn('door1');
  expect(player.game.scene('door1').currentFrame).toBe(0);
  player.followHand();
  expect(player.game.scene('door1').currentFrame).toBe(1);
});

test('a small finger that is thick on a phone hits what is wanted, beside its middle, too', () => {
  const player = lunch();
  const missed = new Set<string>();
  // The condition doubles as a probe: each time playUntil asks whether to stop, the next tap is
  // examined, up to the end of the level.
  playUntil(player, () => {
    const at = nextTap(player);
    // Nine points are tried around the tap, its middle included. For a tap at 400, 380 they run
    // from 380 to 420 across and from 360 to 400 down. While there is nothing to tap the list is
    // empty.
    for (const [x, y] of at ? [-20, 0, 20].flatMap(x => [-20, 0, 20].map(y => [x, y])) : [])
      if (!serves(player, [at![0] + x, at![1] + y])) missed.add(`${x}, ${y} from ${at!.map(Math.round)}`);
    return player.game.levelUp;
  });
  expect([...missed]).toEqual([]);
});

// The columns are the wish, where the thing is dropped, whose state is looked at, and the label or
// frame expected there.
test.each([
  ['h_bowl', 'caretaker3', 'bowl1', 0],
  ['h_spoon', 'matt2', 'caretaker3', 'feedmatt'],
  ['h_spoon', 'bowl1', 'caretaker3', 'feedmatt'],
  ['h_tissue', 'matt2', 'caretaker3', 'cleanface'],
  ['h_milk', 'caretaker3', 'matt2', 'drink'],
] as const)('what the carer wants for Matt is understood wherever a child takes it: %s to %s', (wish, to, who, does) => {
  const player = lunch();
  const { game } = player;
  playUntil(player, () => game.asks(`chint ${wish}`, true));
  player.serve();
  player.tap(...player.placeToDrop(to));
  // A thing that was not accepted would still be carried, so this tells a drop that was understood
  // from one that was ignored.
  expect(game.dragObject).toBeUndefined();
  // Label and frame share one list, so that the last column may be either: 0 is met by the frame
  // of bowl1, feedmatt by the label of caretaker3.
  expect([game.scene(who).currentLabel, game.scene(who).currentFrame]).toContain(does);
});

test('toys act when they are tapped, whatever is asked, but not while something is carried', () => {
  const player = lunch();
  const { game, tick } = player;
  playUntil(player, () => game.asks('chint h_bowl', true));
  // The order matters: the doll is tapped with empty hands, the kitty after pickbowl has been
  // taken. No tick passes before the frames are read, so the doll is still on frame 1.
  player.tapOn('doll_1');
  player.tapOn('pickbowl');
  player.tapOn('kitty_1');
  expect(['doll_1', 'kitty_1'].map(toy => game.scene(toy).currentFrame)).toEqual([1, 0]);
  tick(24);
  expect(game.scene('doll_1').currentFrame).toBe(0);
});

test('when all have played, nothing that lunch or bedtime needed lies over the toys', () => {
  const player = lunch();
  const { game, stage } = player;
  playUntil(player, () => game.scene('wynna4').currentLabel === 'happy');
  const here = names.filter(name => game.currentStep!.children.includes(game.scene(name)));
  const areas = new Set<string>();
  // Probes the 800 by 480 stage at the middle of each square of 10, which makes 80 by 48 points.
  // An area smaller than that can slip through the grid.
  for (let x = 5; x < 800; x += 10)
    for (let y = 5; y < 480; y += 10) {
      const target = stage.targetAt(x, y);
      if (target?.className === 'hit') areas.add(target.name);
    }
  expect([...areas]).toEqual([]);
  // The sweep finds what lies on top; this asks the reverse, whether each toy present still has a
  // place of its own to be tapped.
  for (const toy of here) expect(player.placeToTap(game.scene(toy))).toBeDefined();
});

test('she laughs as long as ever after her dance, however often she has laughed before', () => {
  const laughs = (before: number) => {
    const player = robot();
    player.tick();
    // The count has to be set before the level is opened, so that the whole level is played with
    // it.
    player.game.laughCount = before;
    player.open(4);
    let ticks = 0;
    player.stage.root.on('tick', () => {
      // The unary plus turns the comparison into 1 or 0, so the sum is the number of ticks spent
      // laughing.
      ticks += +(player.game.scene('wynna4').currentLabel === 'laugh');
    });
    playLevel(player);
    return ticks;
  };
  expect(laughs(2)).toBe(laughs(0));
});

test('the picture behind the opening circle shows the table as it was left', () => {
  const player = lunch();
  const { game } = player;
  playUntil(player, () => game.scene('caretaker3').currentLabel === 'doortalk');
  // The names come from the picture's own list, so a new entry there is checked without a change
  // here. A string stands for a label, a number for a frame.
  const left = Object.entries(last).map(([name, state]) => {
    const { currentLabel, currentFrame } = game.scene(name);
    return [name, typeof state === 'string' ? currentLabel : currentFrame];
  });
  expect(Object.fromEntries(left)).toEqual(last);
});

test('whoever has nothing to do but watch may tap stars into the air; a wish comes first', () => {
  const player = lunch();
  const { game, tick } = player;
  // A spark rests on frames divisible by 20: frame 7 counts as flying, 0 and 20 do not.
  const flying = () => [0, 1, 2, 3, 4, 5].filter(i => game.scene(`spark_${i}`).currentFrame % 20).length;
  playUntil(player, () => game.scene('ava3').currentLabel === 'tellherself');
  // Nine taps, from 60 down to 380, are more than the six sparks can answer, so all six must be in
  // the air at once.
  for (let taps = 0; taps < 9; taps++) player.tap(400, 60 + 40 * taps);
  tick();
  expect(flying()).toBe(6);
  tick(24);
  playUntil(player, () => game.asks('hint h_ball', true));
  player.tap(20, 200);
  tick();
  expect(flying()).toBe(0);
});

describe('whoever is tapped while there is nothing to do but watch', () => {
  const people = ['wynna1', 'wynna2', 'wynna4', 'matt2', 'caretaker3', 'caretaker4', 'caretaker6', 'ava2', 'ava3', 'ethan2', 'ethan3'];
  // Children that are not clips have no frames to compare and no answer to give, so they are left
  // out.
  const actsOf = ({ game }: Robot, who: string) => game.scene(who).children.filter(child => child instanceof Clip);

  test('goes on with what he does', () => {
    // Two players go through the same level in step, and only one of them has its people tapped.
    // Any difference between them must therefore come from the taps.
    const [tapped, left] = [lunch(), lunch()];
    const told = (player: Robot) => people.map(who => [who, player.game.scene(who).currentLabel, ...actsOf(player, who).map(act => act.currentFrame)]);
    const answered = new Set<string>();
    // Both are served and moved on by the same 6 ticks a round. The limit of 6000 turns a level
    // that has got stuck into a failure instead of an endless loop.
    for (let tick = 0; !left.game.levelUp; tick += 6) {
      expect(tick).toBeLessThan(6000);
      const busy = [tapped, left].map(player => player.serve());
      const isThere = (who: string) => tapped.game.currentStep!.children.includes(tapped.game.scene(who)) && actsOf(tapped, who).length > 0;
      // In a round in which something was served nobody is tapped, as the tap could then count as
      // part of the serving.
      for (const who of busy[0] ? [] : people.filter(isThere)) {
        tapped.tap(...tapped.placeToDrop(who));
        if (actsOf(tapped, who).some(act => act.over)) answered.add(who);
      }
      for (const player of [tapped, left]) player.tick(6);
      expect(told(tapped)).toEqual(told(left));
    }
    // she sits there with Matt asleep in her lap
    expect(people.filter(who => !answered.has(who))).toEqual(['caretaker4']);
  });

  test('doesn’t wake up in his cradle', () => {
    const player = lunch();
    const { game } = player;
    playUntil(player, () => game.scene('crib').currentFrame === 1);
    player.tap(...player.placeToDrop('crib'));
    player.tick();
    expect(game.sight()?.back).toBeUndefined();
  });

  test('leaves the table where it is: Matt bounces at his spoon, and who feeds him keeps still', () => {
    const player = lunch();
    const { game, tap, tick } = player;
    const carer = game.scene('caretaker3');
    playUntil(player, () => carer.currentLabel === 'feedmatt');
    tick(20);
    const shown = (clip: Clip, name: string) => clip.children.find(({ className }) => className === name) as Clip;
    const feeding = shown(carer, 'carerFeedsMatt');
    // The acts are nested: mattEats lies in mattFed, which lies in carerFeedsMatt. Both taps land
    // 20 above the origin of their clip, converted to the stage.
    const eating = shown(shown(feeding, 'mattFed'), 'mattEats');
    for (const somebody of [eating, feeding]) tap(...somebody.toStage(0, -20));
    expect([eating, feeding].map(act => !!act.over)).toEqual([true, false]);
    tick(24);
    expect(eating.over).toBeUndefined();
  });
});
