import type { Bubble, Sight } from '../library/game.ts';
import type { Demand } from '../library/level.ts';
import { boxOf, type Clip, itemsOf, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

/** In milliseconds: so long all look at somebody who begins to do something, whatever is wanted, and after he has done it. */
const WHILE = 2500;
/** What waits is looked at in turn with the child who plays: it is the child who is to fetch it. */
const [ROUND, THERE] = [4000, 2400];
/** the one on the title, on which she sits */
const ball: Sight = { x: 584, y: 440 };

/** What everybody looks at: what is carried, who begins to do something, what is wanted, who still does it. Only eyes that are on show ask. */
export function gazeOf(g: Controller) {
  let held: Sight | undefined;
  let actor: (Sight & { who: Clip; frame: number; began: number; seen: number; scene?: Clip }) | undefined;
  let wish: (Sight & { demand: Demand }) | undefined;
  let seen: Sight | undefined;
  let now = -1;
  const glance = (at: Sight) => (now % ROUND < THERE ? at : undefined);

  /** people in the face, which is in the upper part of the area by which they are pressed; things in the middle */
  function placeOf(clip: Clip): Point {
    const area = clip.children.find(({ className }) => className === 'hit') as Clip | undefined;
    const whole = area ?? clip;
    const [left, top, right, bottom] = boxOf(itemsOf(whole, whole.parent?.stageMatrix()), g.library.pictures, true);
    return left < right ? [(left + right) / 2, top + (bottom - top) * (area ? 0.3 : 0.5)] : clip.toStage(0, 0);
  }
  function wanted(): typeof wish {
    const { bubbles = {}, asked = {}, taps = {} } = g.level ?? {};
    for (const name of Object.keys(bubbles) as Bubble[]) {
      if (!g.asks(name, undefined, true)) continue;
      const demand: Demand = `${name} ${g.scene(`${name}.hint`).currentLabel}`;
      if (demand === wish?.demand) return wish;
      const { hand = 0, hand_1 = 0, left = 0, hops } = asked[demand] ?? {};
      const tap = taps[hand || hand_1];
      if (!tap && !hops) continue;
      const [x, y] = tap?.at ?? placeOf(g.scene([hops!].flat()[0]));
      return { x: x - left, y, demand };
    }
    return undefined;
  }

  function find(): Sight | undefined {
    const { dragObject, currentStep } = g;
    if (g.welcome) return glance(ball);
    if (dragObject) {
      if (held?.who !== dragObject) held = { who: dragObject, x: 0, y: 0 };
      [held.x, held.y] = dragObject.toStage(dragObject.regX, dragObject.regY);
      return held;
    }
    if (actor?.scene !== currentStep) actor = undefined;
    if (actor && actor.who.currentFrame === actor.frame) actor.seen = now;
    if (actor && now - actor.began < WHILE) return actor;
    wish = wanted();
    if (wish) return glance(wish);
    return actor && now - actor.seen < WHILE ? actor : undefined;
  }

  return {
    notice(who: Clip) {
      const [x, y] = placeOf(who);
      const began = g.clock.now;
      actor = { who, x, y, frame: who.currentFrame, began, seen: began, scene: g.currentStep };
    },
    /** found once in a tick */
    sight(): Sight | undefined {
      if (now !== g.clock.now) {
        now = g.clock.now;
        seen = find();
      }
      return seen;
    },
  };
}
