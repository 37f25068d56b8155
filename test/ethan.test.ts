/*
 * Runs Ethan's clips by themselves through alone(), with just the game state that an act reads,
 * and compares what they report, in order: sounds, entries that begin with "no", and "done". The
 * later tests play nothing: they build clips at single frames and compare where the pictures lie,
 * so that ball and limbs don't jump when one clip takes over from another.
 */
import { expect, test } from 'vitest';
import { everyClass } from '../robot/classes.ts';
import type { Game } from '../src/library/game.ts';
import { apply, type Clip } from '../src/stage/index.ts';
import { alone, type Picture, picturesOf, playing, within } from './alone.ts';

/**
 * Both eatchoco rows share this, so the laughs must come in the same order whether or not eatCount
 * was 1 at the start.
 */
const laughter = ['LaughSound_Playden', 'Elaugh_Playden', 'NannyLaugh_Playden'];
// The story waits for each of these: an act that says nothing, or says it twice, would end the game.
test.each<[string, string, Partial<Game>, ...string[]]>([
  ['ethanArrival', 'comein', {}, 'DoorClose_Playden', 'done'],
  ['ethanTable', 'hello', {}, 'EthanHi_Playden', 'no ethanhiSND', 'done'],
  ['ethanTable', 'intro', {}, 'EthanHi_Playden', 'no ethanhiSND', 'done'],
  ['ethanVisit', 'yes', {}, 'done'],
  ['ethanVisit', 'showact', {}, 'MonkeySound_Playden', 'no monkeySND', 'MonkeySound_Playden', 'no monkeySND', 'done'],
  // Wynna has eaten before him, and has counted it; otherwise he takes a second bite
  ['ethanVisit', 'eatchoco', { eatCount: 1 }, ...laughter, 'done'],
  ['ethanVisit', 'eatchoco', {}, ...laughter, 'done'],
  ['ethanTray', 'openeye', {}, 'done'],
  ['ethanTray', 'ok', {}, 'BoyOk_Playden', 'no boyokSND', 'done'],
])('%s hands on from "%s" %o', (name, label, over, ...told) => {
  const { game, heard, enter } = alone(name, over);
  enter(label);
  expect(heard).toEqual(told);
  // The act has to leave both counts at 0, also where the row began with an eatCount of 1.
  expect([game.actCount, game.eatCount]).toEqual([0, 0]);
});

// A row holds removeCount, thinkCount at the start, and the rounds that end in an idea. With 1 and
// 2, the first round is already the third thought, and three more lead to round 4, hence [1, 4].
test.each([
  [1, 0, [3, 6]],
  [1, 2, [1, 4]],
  [2, 0, [3]],
  [2, 5, []],
  [3, 5, [1, 4]],
])('in game %i he has an idea when he or Wynna has thought three rounds, %i of them before', (removeCount, thinkCount, ideas) => {
  const { clip, done, enter } = alone('ethanTray', { removeCount, thinkCount });
  // Entering without letting time pass puts ethanThinks in place, so that its length can be read
  // before the real run.
  enter('think', 0);
  const round = within(clip, 'ethanThinks').totalFrames;
  enter('think', 6 * round + 2);
  // Turns ticks into rounds counted from 1: were a round 40 ticks long, ticks 81 to 120 would all
  // give 3.
  expect(done.map(tick => Math.ceil(tick / round))).toEqual(ideas);
});

test.each([
  ['giveans', 'trayrattle', 9, 'etrayrattle'],
  ['giveans', 'trayapple', 12, 'etrayapple'],
  ['givewrongans', 'trayapple', 8, 'etrayshoe'],
  ['givewrongans', 'trayshoe', 9, 'etrayrattle'],
])('at "%s", with %s gone, his bubble shows frame %i and he says %s', (label, selectedToy, frame, says) => {
  const { clip, heard, enter } = alone('ethanTray', { selectedToy });
  enter(label, 62);
  // The act is found by its bubble, as the first child whose thint has more than one frame, so its
  // own name doesn't matter here.
  const act = clip.children.find((child): child is Clip => (child as Clip).child('thint').totalFrames > 1)!;
  expect(act.child('thint').currentFrame).toBe(frame);
  expect(heard).toEqual([says, 'done']);
});

test('he laughs on after the chocolate, and is quiet when he stands again', () => {
  const { clip, game, heard } = alone('ethanVisit');
  // The laugh is put in by hand, as if an earlier act had started it. Going to "laugh" must leave
  // it alone, and going to "normal" must end it.
  game.elaughSND = playing();
  clip.stopAt('laugh');
  expect(heard).toEqual([]);
  clip.stopAt('normal');
  expect(heard).toEqual(['no elaughSND']);
});

// ---------- what is handed from clip to clip stays where it is
const library = everyClass();
const shown = (name: string, frame: number, ...ids: string[]) => picturesOf(library.create(name, 'single', frame), ...ids);
const [ball, half] = ['_beachBall', 91];
/**
 * Takes the point (91, 91) of the picture through its matrix and rounds it, so that tiny fractions
 * don't make two equal places differ.
 */
const middle = (picture: Picture) => apply(picture.m, half, half).map(x => Math.round(x));

test.each([
  ['ethanCatchesBall', 15, [25, 21]],
  ['ethanPassesBallToWynna', 13, [70, 13]],
  ['ethanPassesBall', 16, [210, 12]],
])('%s has the ball on frame %i where Wynna’s and Ava’s clips have it', (name, frame, at) => {
  expect(shown(name, frame, ball).map(middle)).toEqual([at]);
  // The neighbouring frame must be without the ball: the one before for a catch (14 for 15), the
  // one after for a pass (17 for 16). Otherwise two clips would show it at once.
  const without = name === 'ethanCatchesBall' ? frame - 1 : frame + 1;
  expect(shown(name, without, ball)).toEqual([]);
});

test.each([
  ['ethanCatchesBall', 28, 'ethanPassesBall', 0],
  ['ethanCatchesBall', 28, 'ethanHoldsBall', 0],
  ['ethanPassesBall', 26, 'ethanNormal', 0],
  ['ethanPassesBallToWynna', 26, 'ethanCatchesBall', 0],
  ['ethanArrivalNormal', 0, 'ethanTableNormal', 23],
])('%s stands on frame %i as %s does on %i', (one, frame, other, then) => {
  const parts = ['_ethanHead', '_ethanForearm', '_ethanFarForearm', '_ethanFarHandRest', '_ethanHandRest', '_friendHandFlat', '_ethanHandFlat', ball];
  // A part that neither clip shows is left out of both results, but one that only a single clip
  // shows makes them differ.
  const places = (name: string, at: number) => Object.fromEntries(shown(name, at, ...parts).map(picture => [picture.id, middle(picture)]));
  expect(places(one, frame)).toEqual(places(other, then));
});
