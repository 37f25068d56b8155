/*
 * Measures where people look and what their mouths show in a level that the robot has opened.
 * looks() gathers how far each pupil is from the middle of its eye and mouths() the labels of the
 * mouths; a test changes what is held or what somebody does, lets some ticks pass so that the
 * faces can follow, and measures again. The last tests ask game.sight() what is looked at now,
 * which a wish, a tap or a new act can change.
 */
import { expect, test } from 'vitest';
import { playUntil } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { pupils } from '../src/characters/motion/gaze.ts';
import { Clip, type Node } from '../src/stage/index.ts';

/** the pupils of all who stand on the stage, and how far each is to the right in its eye, as a child sees it */
function looks(clip: Clip, held: Clip, all = new Map<Node, number>()): typeof all {
  for (const child of clip.children) {
    // What is carried is left out with all that is inside it, because it is the very thing that
    // the others look at.
    if (!(child instanceof Clip) || child === held) continue;
    const [middle] = child.toStage(0, 0);
    for (const name of pupils) {
      const pupil = child.find(name);
      // Measured on the stage and not inside the clip, so that right means right on the screen for
      // mirrored people too. Eyes whose middle is outside 0 to 800 don't count.
      if (pupil && middle > 0 && middle < 800) all.set(pupil, pupil.toStage(pupil.regX, pupil.regY)[0] - middle);
    }
    looks(child, held, all);
  }
  return all;
}

// scenes mirror and turn people: one slip there, and somebody looks away
test.each([
  [1, 'Dmatt'],
  [2, 'Dshoes'],
  [5, 'Dtray'],
])('in level %i all eyes go where %s is carried', (level, name) => {
  const { game, open, tick } = robot();
  open(level);
  const held = game.scene(name);
  const carriedTo = (x: number) => {
    // Object.assign moves the clip and gives the same clip back, so it is placed and put in the
    // hand in one step.
    game.dragObject = Object.assign(held, { x, y: 240 });
    tick(18);
    return looks(game.currentStep!, held);
  };
  const left = carriedTo(0);
  const right = carriedTo(800);
  // Without this an empty map would let the loop below pass with nothing checked.
  expect(left.size).toBeGreaterThan(2);
  // The maps share the pupils as keys, since both come from the same game. A pupil that is missing
  // on the right gives undefined and fails as well.
  for (const [pupil, x] of left) expect(right.get(pupil), pupil.parent!.className).toBeGreaterThan(x + 2);
});

/**
 * Goes down through the clips and gives one label for each mouth. It doesn't look inside a mouth.
 */
const mouths = (clip: Clip): string[] =>
  clip.children.flatMap(child => (!(child instanceof Clip) ? [] : child === clip.find('mouth') ? [child.currentLabel] : mouths(child)));

test.each([
  [1, 'matt1', 'sobbingmatt', 'wynna1'],
  [2, 'wynna', 'sobbing', 'matt'],
  [5, 'ethan1', 'sobbing', 'ava1'],
])('in level %i nobody smiles beside %s who cries, and all do again after that', (level, crying, sobs, beside) => {
  const { game, open, tick } = robot();
  open(level);
  // The one beside starts from "normal", so that the face comes from the crying and not from an
  // act of its own.
  game.scene(beside).stopAt('normal');
  const face = (state: string) => {
    game.scene(crying).stopAt(state);
    tick(80);
    return mouths(game.scene(beside));
  };
  expect(face(sobs)).toEqual(['worried']);
  expect(face('clap')).toEqual(['glad']);
});

test('who waits to be carried smiles in the hand, though somebody has cried before', () => {
  const { game, open, tick } = robot();
  open(5);
  // First the crying, then its end: if any sorrow stayed behind, it would show on Dmom afterwards.
  for (const state of ['sobbing', 'clap']) {
    game.scene('ethan1').stopAt(state);
    tick(80);
  }
  expect(mouths(game.scene('Dmom'))).toEqual(['glad']);
});

test('whoever has something to do beside him keeps his own face', () => {
  const { game, open, tick } = robot();
  open(1);
  game.scene('matt1').stopAt('sobbingmatt');
  const face = (state: string) => {
    game.scene('wynna1').stopAt(state);
    tick(5);
    return mouths(game.scene('wynna1'));
  };
  // matt1 is left sobbing all the time, so the two faces can differ only by what wynna1 does.
  expect([face('laugh'), face('fingerclap')]).toEqual([['worried'], ['glad']]);
});

test('who frets smiles while the right thing is on its way, and not a wrong one', () => {
  const { game, open, tick } = robot();
  open(2);
  const face = (held: string) => {
    game.dragObject = game.scene(held);
    game.scene('wynna').stopAt('tense');
    tick(80);
    return mouths(game.scene('wynna'));
  };
  // The same state, "tense", gives both faces; only what is held differs.
  expect([face('Ddress'), face('Dbluedress')]).toEqual([['glad'], ['worried']]);
});

test('who smiles since it is on its way smiles until it has come', () => {
  const player = robot();
  const { game, serve, tick } = player;
  player.open(2);
  playUntil(player, () => game.asks('hint h_dress', true));
  game.scene('wynna').stopAt('tense');
  // The first serve takes the dress up and the ticks let the smile come. The second sends it off,
  // and three ticks later she must still smile, now read from her standIn.
  serve();
  tick(12);
  serve();
  tick(3);
  expect(mouths(game.scene('wynna').standIn!)).toEqual(['glad']);
});

test('in between all look at what is wanted', () => {
  const player = robot();
  player.open(1);
  player.asked('mhint h_swing');
  player.until('a look there', () => {
    const [sight, hand] = [player.game.sight(), player.pointed()];
    // Near enough is less than 10 apart: a look at (300, 200) with the hand at (306, 207) passes,
    // as the distance is about 9.2.
    return sight && hand && Math.hypot(sight.x - hand[0], sight.y - hand[1]) < 10;
  });
});

test('whoever is tapped while nothing is wanted is looked at, and looks back', () => {
  const { game, open, tick, tap, placeToDrop } = robot();
  open(1);
  tap(...placeToDrop('matt1'));
  tick();
  const met = game.sight();
  expect([met?.who?.parent === game.scene('matt1'), met?.back]).toEqual([true, true]);
  tick(30);
  // Compared by identity: after 30 more ticks the glance at whoever was tapped must have given way
  // to another.
  expect(game.sight()).not.toBe(met);
});

test('whoever begins to do something is looked at, though something else is wanted already', () => {
  const player = robot();
  const { game } = player;
  player.open(4);
  // The order matters: her act has begun before the wish for the bib comes up, and she must still
  // be the one looked at.
  playUntil(player, () => game.scene('wynna2').currentLabel === 'eatfries');
  player.asked('chint h_bib');
  player.tick();
  expect(game.sight()?.who === game.scene('wynna2')).toBe(true);
});
