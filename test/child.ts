/** A child who understands what is asked, and where it taps next. It plays any level by the level's own tables, under Node and in the real page. */
import type { Game } from '../src/library/game.ts';
import { type Demand, type Level, partsOf } from '../src/library/level.ts';
import { fingertip } from '../src/library/shared/pointer.ts';
import type { Clip, Node, Point, Stage, Touch } from '../src/stage/index.ts';

export interface Playing {
  game: Game & { readonly level?: Level };
  stage: Stage;
}

const onStage = ([x, y]: Point) => x > 0 && x < 800 && y > 0 && y < 480;
/** rings about a clip's middle, from the inside */
function* around(clip: Node): Generator<Point> {
  const [x, y] = clip.toStage(0, 0);
  yield [x, y];
  for (let r = 6; r < 90; r += 6) for (let i = 0; i < r; i++) yield [x + r * Math.cos((i / r) * 2 * Math.PI), y + r * Math.sin((i / r) * 2 * Math.PI)];
}
function* everywhere(): Generator<Point> {
  for (let y = 6; y < 480; y += 10) for (let x = 6; x < 800; x += 10) yield [x, y];
}
function first(places: Iterable<Point>, fits: (at: Point) => boolean): Point | undefined {
  for (const at of places) if (onStage(at) && fits(at)) return at;
  return undefined;
}

/** a place where this clip takes the press, near its middle; none where something bars the way */
export const placeOf = (stage: Stage, clip: Node) =>
  first(around(clip), at => stage.targetAt(...at) === clip) ?? first(everywhere(), at => stage.targetAt(...at) === clip);
/** a place where it is drawn, for a drop */
export const placeUnder = (clip: Node) => first(around(clip), at => clip.hits(...at)) ?? first(everywhere(), at => clip.hits(...at));

/** where a hand taps now */
export function pointed({ game }: Playing): Point | undefined {
  for (const name of ['hand_1', 'hand']) {
    const hand = game.scene(name);
    const tapping = hand.child('hand2');
    const at = tapping.toStage(...fingertip);
    if (hand.visible && hand.currentFrame > 0 && hand.children.includes(tapping) && at[0] < 800) return at;
  }
  return undefined;
}

/** the shown clips of the scene that take presses by this name */
const named = (clip: Clip, name: string): Clip[] =>
  (clip.children as Clip[]).flatMap(c => (!c.children || !c.visible ? [] : [...(c.name === name && c.mouseEnabled ? [c] : []), ...named(c, name)]));

const up = (game: Game, demand: Demand | undefined, seen?: boolean) => !demand || game.asks(...partsOf(demand), seen);
/** the drops that what is held may come to now */
function drops({ game }: Playing): Level['drops'][string] {
  const { drops = {} } = game.level ?? {};
  const held = Object.keys(drops).find(name => game.scene(name) === game.dragObject);
  return (held ? drops[held] : []).filter(({ asks, seen }) => up(game, asks, seen));
}
/** what a press by this name may do of what is asked now */
function picks({ game }: Playing, name: string): Level['picks'][string] {
  const { drops = {}, picks = {} } = game.level ?? {};
  // what may be taken at any time is taken when somebody wants it
  const wanted = (what = '') => (drops[what] ?? []).some(({ asks }) => up(game, asks, true));
  return Object.hasOwn(picks, name) ? picks[name].filter(({ asks, when, take }) => (asks || when || wanted(take)) && up(game, asks, true)) : [];
}

/** Whether a tap at this place does what is asked now, as the level's tables tell it. */
export function serves(playing: Playing, at: Point): boolean {
  const { game, stage } = playing;
  const touch = { x: at[0], y: at[1], finger: 0, held: true, type: 'press', target: stage.targetAt(...at) ?? game.currentStep } as Touch;
  const fits = ({ when }: Pick<Level['picks'][string][number], 'when'>) => !when || when(game, touch);
  return game.dragObject ? drops(playing).some(row => game.scene(row.on).hits(...at) && fits(row)) : picks(playing, touch.target.name).some(fits);
}

/** What is to be tapped now; nothing while only waiting helps. */
export function nextTap(playing: Playing): Point | undefined {
  const { game, stage } = playing;
  const { level, currentStep } = game;
  if (!level || !currentStep || game.levelUp) return undefined;
  const places = game.dragObject
    ? drops(playing).map(({ on }) => placeUnder(game.scene(on)))
    : Object.keys(level.picks).flatMap(name => (picks(playing, name).length ? named(currentStep, name).map(clip => placeOf(stage, clip)) : []));
  return places.find(at => at && serves(playing, at));
}
