/*
 * Puts single clips of Matt to the test, first by what they report and then by what they draw. The
 * first half runs a clip through alone, which gives back the game, the lines heard and the ticks
 * at which it was done. The second half builds clips and whole rooms from one shared library and
 * compares the places of equal pictures, so that nothing jumps when one clip takes over from
 * another.
 */
import { expect, test } from 'vitest';
import { everyClass } from '../robot/classes.ts';
import { apply, Clip } from '../src/stage/index.ts';
import { alone, type Picture, picturesOf, playing } from './alone.ts';

// The story waits for each of these: an act that says nothing, or says it twice, would end the game.
test.each([
  ['mattPlayroom', 'placepiano', 'done'],
  ['mattPlayroom', 'pickred', 'done', 'blank', 'done'],
  ['mattLunch', 'drink', 'no mattdrinkSND', 'done'], // four sips
  ['mattLunch', 'yawn', 'MattYawn_Playden', 'no yawnSND', 'done'],
  ['mattTray', 'removerattle', 'NannyLaugh_Playden', 'done'],
])('%s hands on from "%s"', (name, label, ...told) => {
  // Only calls of done that carry a moment are noted. All that follows the label in a row is the
  // expected list, in order and complete.
  const { game, heard, enter } = alone(name, { done: (_, moment) => void (moment && heard.push(moment)) });
  // The sound must be in place before the label is entered, or there would be nothing for the
  // drinking to stop.
  game.mattdrinkSND = playing();
  enter(label);
  expect(heard).toEqual(told);
  expect(game.mattdrinkCount).toBe(0);
});

test('he crawls to the castle, and is gone', () => {
  const { clip, done, run } = alone('mattCrawls');
  clip.playFrom(1);
  // Without this look at the start, a clip that never showed him would pass as well.
  expect(clip.children).toHaveLength(1);
  run(200);
  expect(done).toHaveLength(1);
  expect(clip.children).toHaveLength(0);
});

test('the horse tells every rock, and rocks on', () => {
  const { game, done, enter } = alone('mattHorse');
  enter('playrockhorse', 200);
  // Slicing shifts the index by one, so done[i] is the rock before: ticks 40, 80, 120 would give
  // 40, 40. More than two equal gaps are asked for, hence at least four rocks.
  const rocks = done.slice(1).map((tick, i) => tick - done[i]);
  expect(rocks.length).toBeGreaterThan(2);
  expect(new Set(rocks).size).toBe(1);
  expect(game.horseCount).toBe(done.length + 1);
});

test('lifted off in the middle of a rock, he leaves the horse rocking out', () => {
  const { clip, game, enter } = alone('mattHorse');
  enter('playrockhorse', 10);
  clip.stopAt('normal');
  // Still tilted right after he has left, which proves that the horse was caught in the middle of
  // a rock and not set upright at once. Advancing the game's clock then brings it to rest.
  expect(Math.abs(clip.child('still').rotation)).toBeGreaterThan(1);
  game.clock.advance(1000);
  expect(clip.child('still').rotation).toBeCloseTo(0);
});

test.each(['mattPlayroom', 'mattHorse'])('%s: his sob ends with his sobbing, in the playroom too', name => {
  const { clip, game, heard } = alone(name);
  game.mattsobbingSND = playing();
  clip.stopAt('sobbing');
  // Entering the sobbing must leave its own sound alone; only the step out of it may stop the
  // sound.
  expect(heard).toEqual([]);
  clip.stopAt('tense');
  expect(heard).toEqual(['no mattsobbingSND']);
});

// ---------- what is handed from clip to clip stays where it is
const library = everyClass();
/** how far two corners of a picture are from where they were */
const apart = (a: Picture, b: Picture) => Math.max(...[0, 150].map(at => Math.hypot(...apply(a.m, at, at).map((x, i) => x - apply(b.m, at, at)[i]))));

test.each([
  ['mattPicksUpBlock', 32, 'mattGivesBlock', '_redBlock'],
  ['mattGivesBlock', 29, 'mattSeatedNormal', '_mattSeatedFace'],
  ['mattTakesRattle', 32, 'mattPlaysRattle', '_rattleLying'],
  ['mattYawns', 33, 'mattSeatedSleepy', '_mattSeatedFace'],
])('%s ends on frame %i as %s begins', (ends, last, begins, held) => {
  // Both clips are created directly on the frames that meet: the given last frame of one and frame
  // 0 of the next.
  const before = picturesOf(library.create(ends, 'single', last));
  const after = picturesOf(library.create(begins, 'single', 0));
  // Pictures missing on one side are skipped below, so the one handed over must be shown to be on
  // both.
  for (const shown of [before, after]) expect(shown.map(({ id }) => id)).toContain(held);
  const pupil = '_mattSeatedPupil';
  // Each picture is measured against the nearest one of the same id, as an id may be drawn more
  // than once. A block moved by 3.2 is reported as 3, one moved by 0.8 passes. New pictures have
  // no partner and are passed over, and the pupil is left free to move.
  const jumps = after.flatMap(picture => {
    const same = before.filter(({ id }) => id === picture.id);
    const jump = Math.min(...same.map(other => apart(picture, other)));
    return same.length && jump > 1 && picture.id !== pupil ? [`${picture.id} by ${Math.round(jump)}`] : [];
  });
  expect(jumps).toEqual([]);
});

test.each([
  ['Level3', 'matt1', 'placepiano', 20, 'piano1', 0, ['_pianoFront', '_pianoKeys']],
  ['Level3', 'matt2', 'pickred', 0, 'blocks1', 5, ['_redBlock']],
  ['Level5', 'matt1', 'removerattle', 0, 'tray1', 0, ['_trayBoard', '_rattle']],
] as const)('in %s, %s shows at "%s" what the room has there', (scene, who, label, frame, thing, state, ids) => {
  const room = library.create(scene, 'single', scene === 'Level3' ? 19 : 0);
  const matt = room.child(who);
  matt.stopAt(label);
  // The label shows a child clip marked as acting, and it is this child, not Matt himself, that is
  // set to the frame to compare.
  matt.children.find((child): child is Clip => child instanceof Clip && !!child.sheet.art.acting)!.stopAt(frame);
  const own = picturesOf(matt, ...ids);
  room.child(thing).stopAt(state);
  const rooms = picturesOf(room.child(thing), ...ids);
  // The same ids in the same order are a condition for the next step, which pairs the pictures by
  // index.
  expect(own.map(({ id }) => id)).toEqual(rooms.map(({ id }) => id));
  for (const [i, picture] of own.entries()) expect(apart(picture, rooms[i])).toBeLessThan(1);
});
