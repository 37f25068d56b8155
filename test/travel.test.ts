/*
 * Plays whole levels with the robot and checks that things taken up stay near the finger and, once
 * given, travel smoothly to their receiver. The main test puts its own function in place of
 * player.tap, so that the taps of the playing robot pass through its checks. The told flights are
 * used up one by one while deviations gather in a second list, and both lists must be empty at the
 * end. The other two tests follow a single handover tick by tick on the drawn stage.
 */
import { expect, test } from 'vitest';
import { placeToTap } from '../robot/child.ts';
import { playLevel, playUntil } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { boxOf, type Clip, itemsOf, type Matrix, type Point } from '../src/stage/index.ts';

/** what is carried, in turn, and who has it then */
const flights = [
  [1, 'Dmatt matt2, Dobject pip1, Dmatt matt1, Dbaby wynna2_1'],
  [
    2,
    'Ddress wynna, Dmattdress basket, Ddirtynappy dustbin, Dnappy matt, Dmattdress1 matt, Dnewdress matt, Dsocks matt, Dmattshoes1 matt, Dshoes wynna, Dmatt1 mom, Dbag wynna',
  ],
  [
    3,
    'Dboth car, Dboth outmom1, Dct caretaker2, Dboth mom2, Dmatt caretaker2, Drattle1 caretaker2, Dbag mom2, Dmom mom3, Dct caretaker3, Dhula wynna3, Dbaby wynna4, Dmatt rockhorse, ' +
      'Dbaby wynna5, Dmatt matt1, Dct caretaker4, Dpiano matt1, Dblocks blocks1, Dgreen wynna5, Dyellow wynna5, Dblue wynna5',
  ],
  [
    4,
    'Dct caretaker2, Dfries fries1, Dbib1 matt2, Dbowl bowl1, Dspoon caretaker3, Dtissue1 caretaker3, Dmilk matt2, Dbib1 bib, Dglass1 wynna2, Dmatt caretaker3, Dkids ava2, Dct caretaker5, ' +
      'Dmatt crib, Dall wynna4, Dct caretaker6, Dball wynna4, Dball wynna4, Dchoco wynna4, Dchoco ava3, Dchoco ethan3',
  ],
  [5, 'Dtray tray1, Dpen tray1, Dpen tray1, Doctopus1 caretaker1, Doctopus1 wynna1, Dmom mom2'],
] as const;

/** how far a box is from a point */
const away = ([left, top, right, bottom]: ReturnType<typeof boxOf>, [x, y]: Point) =>
  Math.hypot(Math.max(left - x, x - right, 0), Math.max(top - y, y - bottom, 0));

test.each(flights)('in level %i everything hangs at the finger, and flies from there to whoever has it then', (level, told) => {
  // A fixed random value keeps the course of the level the same on each run, which the told order
  // depends on.
  const player = robot({ random: () => 0.3 });
  const { game, stage, tap, tick, move } = player;
  const box = (clip: Clip) => boxOf(itemsOf(clip), player.shell.library.pictures);
  const middle = (clip: Clip): Point => {
    const [left, top, right, bottom] = box(clip);
    return [(left + right) / 2, (top + bottom) / 2];
  };
  // One entry is shifted off for each thing given away, so rest[0] is what is in hand or comes
  // next.
  const rest = told.split(', ');
  // Deviations are collected instead of failing at once, so one run of a level shows all that it
  // found.
  const astray: string[] = [];
  /** what hangs at the finger and belongs to nobody slides home; it is taken before what is wanted */
  const takeWrongly = () => {
    const { picks, drops } = game.level!;
    for (const [name, rows] of Object.entries(picks)) {
      const wrong = rows.find(({ take }) => take && !drops[take])?.take;
      const at = wrong && placeToTap(stage, game.scene(name));
      // Covers both a pick without such a row and one that has no place to tap at the moment.
      if (!at) continue;
      tap(...at);
      tick(12);
      if (away(box(game.scene(wrong)), at) > 100) astray.push(`${wrong} hangs at ${middle(game.scene(wrong)).map(Math.round)}, taken at ${at.map(Math.round)}`);
      // The second tap on the same spot lets go again, and the ticks give it time to get home.
      // Otherwise the finger would still be full when the wanted thing is to be taken.
      tap(...at);
      tick(12);
    }
  };
  player.tap = (x, y) => {
    // takeWrongly uses the original tap, fetched from player before the replacement, so it neither
    // calls itself nor uses up entries of rest.
    if (!game.dragObject) takeWrongly();
    const before = game.dragObject;
    // Measured before the tap, because the start of the flight is compared with this box after the
    // thing has been let go.
    const hung = before && box(before);
    tap(x, y);
    const held = game.dragObject;
    if (held && !before) {
      // until the finger moves it may keep clear of faces
      tick(12);
      if (away(box(held), [x, y]) > 100) astray.push(`${rest[0]} hangs at ${middle(held).map(Math.round)}, taken at ${[x, y].map(Math.round)}`);
      // Two places far apart, and then back to the tapped one, so that playing goes on with the
      // finger where the tap had put it.
      for (const finger of [
        [120, 140],
        [680, 380],
        [x, y],
      ] as [number, number][]) {
        move(...finger);
        tick(12);
        // away gives 0 inside the box and otherwise the straight distance to it: a finger 12 to
        // the right of the box and 5 above it is 13 away, which still passes.
        if (away(box(held), finger) > 16) astray.push(`${rest[0]} hangs at ${middle(held).map(Math.round)}, the finger is at ${finger}`);
      }
    } else if (before && hung && !held) {
      // When the list is used up the name becomes an empty string, so one flight too many fails at
      // the comparison below.
      const [name, who] = (rest.shift() ?? '').split(' ');
      const carried = Object.keys(game.level!.drops).find(drop => game.scene(drop) === before);
      expect(carried, 'is carried, but not told above').toBe(name);
      // several fly each by himself
      const flying = box(before)[2] > 0 ? before : game.scene(who);
      // Each middle is noted before its tick, so way[0] is the place right after the tap and
      // way[6] the one six ticks later. The next point follows from the last three as on a
      // parabola: 0, 1, 4 would give 3 * 4 - 3 * 1 + 0 = 9.
      const way = Array.from({ length: 7 }, () => {
        const at = middle(flying);
        tick();
        return at;
      });
      // on its curve one step further
      const arrives = way[6].map((last, i) => 3 * last - 3 * way[5][i] + way[4][i]) as [number, number];
      if (away(hung, way[0]) > 0) astray.push(`${name} sets out at ${way[0].map(Math.round)}`);
      // who is on his way out has gone on a step
      if (!(away(box(game.scene(who)), arrives) < 24))
        astray.push(`${name} flies to ${arrives.map(Math.round)}, ${who} is at ${middle(game.scene(who)).map(Math.round)}`);
    }
  };
  player.open(level);
  playLevel(player);
  // An entry left over is a flight that was told but did not take place.
  expect(rest).toEqual([]);
  expect(astray).toEqual([]);
});

test('whoever gets something goes on breathing until it has come, and has it only then', () => {
  const player = robot({ random: () => 0.3 });
  const { game, stage } = player;
  player.open(3);
  playUntil(player, () => game.dragObject === game.scene('Dhula'));
  player.serve();
  const seen = Array.from({ length: 7 }, () => {
    player.tick();
    const pictures = stage.draw().items.filter(item => item.kind === 'picture');
    const head = pictures.find(({ id, m }) => id === '_wynnaFrontHead' && m[4] > 0);
    return { head: `${head?.m}`, plays: pictures.some(({ id }) => id === '_hoopNearHalf') };
  });
  // A missing head would be noted as the text "undefined", so losing it twice would also bring the
  // count below seven.
  expect(new Set(seen.map(({ head }) => head)).size).toBe(7);
  expect(seen.map(({ plays }) => plays)).toEqual([false, false, false, false, false, false, true]);
});

test('nor does a hand jump to what has come', () => {
  const player = robot();
  const { game, stage } = player;
  player.open(4);
  playUntil(player, () => game.dragObject === game.scene('Dspoon'));
  player.serve();
  const hand = (): Point => {
    // Without a matching hand in this strip of the stage item is undefined, and reading its matrix
    // throws, so the test cannot pass on nothing.
    const item = stage.draw().items.find(item => item.kind === 'picture' && /^_carerHand(Rest|Grip)/.test(item.id) && item.m[4] > 0 && item.m[4] < 300);
    return [(item as { m: Matrix }).m[4], (item as { m: Matrix }).m[5]];
  };
  // The update part runs after the tick and sets before to the place just reached, so each
  // comparison spans a single tick.
  for (let i = 0, before = hand(); i < 12; i++, before = hand()) {
    player.tick();
    const [x, y] = hand();
    expect(Math.hypot(x - before[0], y - before[1])).toBeLessThan(40);
  }
});
