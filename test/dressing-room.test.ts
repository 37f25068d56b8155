/*
 * Opens the dressing room as level 2, plays on to a chosen wish, and then checks what a tap, a
 * drop or a wait changes on the stage. Every test takes a new robot, so nothing carries over
 * between them, but inside a test the story only moves forward and the checks have to follow its
 * order. A wish is written as bubble and label, as in "hint h_dress", and what is in the hand is
 * read from game.dragObject.
 */
import { expect, test } from 'vitest';
import { playUntil } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { itemsOf } from '../src/stage/index.ts';

const dressing = () => {
  const player = robot();
  player.open(2);
  return player;
};

test('a dress that she doesn’t want slides home and hangs there again; only the pink one is hers', () => {
  const player = dressing();
  const { game } = player;
  playUntil(player, () => game.asks('hint h_dress', true));
  for (const [area, what, from] of [
    ['hitbluedress', 'Dbluedress', 'drag_bluedress'],
    ['hityellowdress', 'Dyellowdress', 'drag_yellowdress'],
    ['hitreddress', 'Dreddress', 'drag_reddress'],
  ]) {
    // The dress on its hanger and the dress in the hand are two clips: a tap hides the first and
    // makes the second the dragObject, so both have to be checked at each step.
    const hanging = game.scene(`dressPopup.dresspopup1.${from}`);
    player.tapOn(area);
    expect([game.dragObject, hanging.visible]).toEqual([game.scene(what), false]);
    player.tap(...player.placeToDrop('wynna.wynnahit'));
    // The slide home takes time. Only when it is over is the hand empty and the hanging dress
    // visible again.
    player.tick(12);
    expect([game.dragObject, hanging.visible, game.scene('wynna').currentLabel]).toEqual([undefined, true, 'normal']);
  }
  player.tapOn('hitdress');
  // The drop goes to the same place as for the three other dresses, so only the choice of dress
  // can make the difference.
  player.tap(...player.placeToDrop('wynna.wynnahit'));
  expect([game.scene('wynna').currentLabel, game.scene('useddress').visible]).toEqual(['wow', true]);
});

test('what is wanted without a hand moves until it is tapped', () => {
  const player = dressing();
  const { game } = player;
  // Gives back a function and not a value, because the state is read twice: once before the thing
  // may move and once after.
  const doors = (of: string) => () => game.scene(`${of}.doors`).playing;
  for (const [wish, moves] of [
    ['h_door', doors('door')],
    ['h_smalldoor', doors('smalldoor')],
    ['h_shoes', () => !!game.scene('shoes').over],
  ] as const) {
    // The bubble shows the wish already, but nothing may move yet. Movement is expected only three
    // ticks after player.asked has returned.
    playUntil(player, () => game.scene('hint.hint').currentLabel === wish);
    expect([wish, moves()]).toEqual([wish, false]);
    player.asked(`hint ${wish}`);
    player.tick(3);
    expect([wish, moves()]).toEqual([wish, true]);
  }
  player.tapOn('shoes');
  player.tick(60);
  expect(game.scene('shoes').over).toBeUndefined();
});

test('who is to get what is carried hops, where no hand taps there', () => {
  const player = dressing();
  const { game } = player;
  for (const [what, who] of [
    ['Ddress', 'wynna'],
    ['Dmatt1', 'mom'],
    ['Dbag', 'wynna'],
  ]) {
    playUntil(player, () => game.dragObject === game.scene(what));
    player.tick(2);
    // No hand is pointing, so pointed() gives undefined, and the hop shows as something set in the
    // receiver's over.
    expect([what, player.pointed(), !!game.scene(who).over]).toEqual([what, undefined, true]);
  }
});

test('what is set down is seen on its way, also where it changes little', () => {
  const player = dressing();
  const { game } = player;
  for (const what of ['Ddirtynappy', 'Dsocks', 'Dshoes']) {
    const thing = game.scene(what);
    playUntil(player, () => game.dragObject === thing);
    player.serve();
    // Three ticks are few enough to catch the thing on its way: the hand is empty already, while
    // over is still set.
    player.tick(3);
    expect([what, game.dragObject, !!thing.over]).toEqual([what, undefined, true]);
  }
});

test('Wynna takes her shoes wherever on her they are dropped', () => {
  const player = dressing();
  const { game } = player;
  playUntil(player, () => game.dragObject === game.scene('Dshoes'));
  // A point on her head, far from where shoes belong. The const assertion keeps it a pair, so that
  // it can be spread into the two arguments of tap.
  const head = [430, 240] as const;
  player.tap(...head);
  expect([game.dragObject, game.scene('wynna').currentLabel]).toEqual([undefined, 'wearshoe']);
});

test('of two outfits side by side, the hand taps on the one that is wished for', () => {
  const player = dressing();
  const { game } = player;
  const tapsAt = (wish: string) => {
    playUntil(player, () => game.asks(`hint ${wish}`, true));
    return player.pointed()![0];
  };
  // The x that parts the two outfits: the hand for h_mattdress has to be left of it, the one for
  // h_newdress right of it.
  const between = 218;
  expect(tapsAt('h_mattdress')).toBeLessThan(between);
  player.serve();
  // and then on Matt himself
  expect(game.scene('matt.mhit').hits(...player.pointed()!)).toBe(true);
  expect(tapsAt('h_newdress')).toBeGreaterThan(between);
});

test('what he put on last is what Matt wears', () => {
  const player = dressing();
  const { game } = player;
  // The labels come in the order of the layers named here. Between the two wishes below only the
  // third may change, from socks to shoes.
  const worn = () => ['body', 'pant', 'foot1'].map(layer => game.scene(`matt.inmatt8.${layer}`).currentLabel);
  playUntil(player, () => game.asks('hint h_mattshoes', true));
  expect(worn()).toEqual(['dress2', 'dress2', 'socks']);
  playUntil(player, () => game.asks('hint h_shoes', true));
  expect(worn()).toEqual(['dress2', 'dress2', 'shoes']);
});

test('Wynna is unhappy with Matt until he has a shirt that he likes', () => {
  const player = dressing();
  const { game } = player;
  // Judged by what is drawn and not by a label: she counts as unhappy when the sad mouth is among
  // her pictures.
  const unhappy = () => itemsOf(game.scene('wynna')).some(item => item.kind === 'picture' && item.id === '_wynnaFrontMouthSad');
  // The rows follow the story, since one player goes through all three. Her mouth has to turn sad
  // for the second and recover by the third.
  for (const [wish, feels] of [
    ['h_mattdress', false],
    ['h_newdress', true],
    ['h_socks', false],
  ] as const) {
    playUntil(player, () => game.asks(`hint ${wish}`, true));
    expect([wish, unhappy()]).toEqual([wish, feels]);
  }
});

test('Mom hides teddy and cupboard: a tap there is one on her, and takes her bag', () => {
  const player = dressing();
  const { game } = player;
  playUntil(player, () => game.asks('mhint h_matt', true));
  expect(player.stage.targetAt(198, 165)).toBe(game.scene('mom'));
  playUntil(player, () => game.asks('hint h_bag', true));
  player.tap(215, 315);
  expect(game.dragObject).toBe(game.scene('Dbag'));
});

test('teddy, car and bin answer a tap at any time, and come to rest again', () => {
  const player = dressing();
  const { game } = player;
  for (const toy of ['teddy', 'cartoy', 'dustbin']) {
    // A tap goes to the whole bin, but only its lid moves, so the frames are counted there.
    const moving = game.scene(toy === 'dustbin' ? 'dustbin.lid' : toy);
    player.tapOn(toy);
    player.tick(5);
    expect([toy, moving.currentFrame > 0]).toEqual([toy, true]);
    // Long enough for the movement to run out: after 5 ticks the frame has left 0, and after 45 it
    // must be back.
    player.tick(40);
    expect([toy, moving.currentFrame]).toEqual([toy, 0]);
  }
});

test('the nappy falls without a click, and they laugh together once', () => {
  const player = dressing();
  playUntil(player, () => player.game.levelUp);
  // The shell notes each sound as "playSound " and its id. That prefix has 10 characters, so
  // slice(10) leaves the id, and flatMap drops all other notes.
  const sounds = player.shell.noted.flatMap(note => (note.startsWith('playSound ') ? [note.slice(10)] : []));
  expect(sounds[sounds.indexOf('DustbinSound_Playden') + 1]).toBe('CupboardOpen_Playden');
  // Counted and not just looked for, because a second laugh has to fail too.
  expect(sounds.filter(id => id === 'MomLaugh_Playden')).toHaveLength(1);
});
