/** A child who understands what is asked, and where it taps next. It plays any level by the level's own tables, under Node and in the real page. */
import type { Demand, Game } from '../src/library/game.ts';
import { forHeld, type Level } from '../src/library/level.ts';
import { pictures } from '../src/library/outlines.ts';
import { fingertip } from '../src/library/shared/pointer.ts';
import { boxOf, type Clip, itemsOf, type Node, type Point, type Stage, type Touch } from '../src/stage/index.ts';

export interface Playing {
  game: Game & { readonly level?: Level };
  stage: Stage;
}

/** the places of a clip's box, from its middle outwards */
function* placesIn(clip: Node): Generator<Point> {
  const [left, top, right, bottom] = boxOf(itemsOf(clip as Clip, clip.parent?.stageMatrix()), pictures, true);
  const [x0, x1] = [Math.max(2, left), Math.min(798, right)];
  const [y0, y1] = [Math.max(2, top), Math.min(478, bottom)];
  const steps = 14;
  const order = Array.from({ length: steps + 1 }, (_, i) => (steps / 2 + (i % 2 ? 1 : -1) * Math.ceil(i / 2)) / steps);
  if (x0 <= x1 && y0 <= y1) for (const v of order) for (const u of order) yield [x0 + u * (x1 - x0), y0 + v * (y1 - y0)];
}
function first(clip: Node, fits: (at: Point) => boolean): Point | undefined {
  for (const at of placesIn(clip)) if (fits(at)) return at;
  return undefined;
}

/** a place where this clip takes the press, near its middle; none where something bars the way */
export const placeToTap = (stage: Stage, clip: Node) => first(clip, at => stage.targetAt(...at) === clip);
/** a place where it is drawn, for a drop */
export const placeToDrop = (clip: Node) => first(clip, at => clip.hits(...at));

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

const isAsked = (game: Game, wish: Demand | undefined, seen?: boolean) => !wish || game.asks(wish, seen);
/** the drops that what is held may come to now */
function drops({ game }: Playing): Level['drops'][string] {
  return (forHeld(game, game.level?.drops) ?? []).filter(({ asks, seen }) => isAsked(game, asks, seen));
}
/** what a press by this name may do of what is asked now */
function picks({ game }: Playing, name: string): Level['picks'][string] {
  const { drops = {}, picks = {} } = game.level ?? {};
  // what may be taken at any time is taken when somebody wants it
  const wanted = (what = '') => (drops[what] ?? []).some(({ asks }) => isAsked(game, asks, true));
  return Object.hasOwn(picks, name) ? picks[name].filter(({ asks, when, take }) => (asks || when || wanted(take)) && isAsked(game, asks, true)) : [];
}

/** Whether a tap at this place does what is asked now, as the level's tables tell it. */
export function serves(playing: Playing, at: Point): boolean {
  const { game, stage } = playing;
  const touch = { x: at[0], y: at[1], finger: 0, held: true, type: 'press', target: stage.targetAt(...at) } as Touch;
  const fits = ({ when }: Pick<Level['picks'][string][number], 'when'>) => !when || when(game, touch);
  return game.dragObject
    ? drops(playing).some(row => [row.on].flat().some(on => game.scene(on).hits(...at)) && fits(row))
    : picks(playing, touch.target.name).some(fits);
}

/** What is to be tapped now; nothing while only waiting helps. */
export function nextTap(playing: Playing): Point | undefined {
  const { game, stage } = playing;
  const { level, currentStep } = game;
  if (!level || !currentStep || game.levelUp) return undefined;
  const places = game.dragObject
    ? drops(playing).flatMap(({ on }) => [on].flat().map(place => placeToDrop(game.scene(place))))
    : Object.keys(level.picks).flatMap(name => (picks(playing, name).length ? named(currentStep, name).map(clip => placeToTap(stage, clip)) : []));
  return places.find(at => at && serves(playing, at));
}
