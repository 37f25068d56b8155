/** A game in which nothing happens: host for clips that are looked at or tested by themselves. */
import { firstState } from '../src/controller/state.ts';
import { type Game, holderNames, type Sound, toldNames } from '../src/library/game.ts';
import { Clock, type Library } from '../src/stage/index.ts';

const nothing = () => {};
const silence: Sound = { volume: 1, stop: nothing };

/**
 * All keys share the one value, which is no matter for nothing and undefined.
 */
const every = <Key extends string, Value>(keys: readonly Key[], value: Value) => Object.fromEntries(keys.map(key => [key, value])) as Record<Key, Value>;
const deeds = [
  'showHint showCHint showMHint showEHint showMomHint showMom1Hint setHintPos setCHintPos setMHintPos setEHintPos setMomHintPos',
  'resetHint resetMHint resetEHint resetMomHint resetMom1Hint resetCHint actHint SetHand open shut hide',
  'attachDragObject removeDragObject showMouse hideMouse stopSound',
].flatMap(line => line.split(' ')) as (keyof Game)[];

/**
 * Where a name occurs twice the later entry wins, so the fields written out at the end hold
 * against the lists spread before them. Each call makes a new game with its own clock.
 */
export function quietGame(library: Library<Game>): Game {
  const nobody = library.nobody();
  return {
    ...firstState(),
    ...every(holderNames, undefined),
    ...every(toldNames, nothing),
    ...(every(deeds, nothing) as unknown as Game),
    library,
    clock: new Clock(),
    currentStep: undefined,
    // The same nobody for every path, so orders to any figure find a receiver.
    scene: () => nobody,
    playSound: () => silence,
    asks: () => false,
    getHitPoint: () => false,
    // Always the middle, so that what depends on chance comes out the same each time.
    random: () => 0.5,
  };
}
