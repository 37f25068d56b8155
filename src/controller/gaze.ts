import type { Demand, Sight } from '../library/game.ts';
import { boxOf, type Clip, itemsOf, type Point } from '../stage/index.ts';
import type { Controller } from './state.ts';

/** In milliseconds: so long all look at somebody who begins to do something, whatever is wanted, and after he has done it. */
const WHILE = 2500;
/** and at somebody whom the child taps, who looks back */
const MEETING = 1000;
/** What waits is looked at in turn with the child who plays: it is the child who is to fetch it. */
const [ROUND, THERE] = [4000, 2400];
/** Wynna sits on it. */
const ballOnTitle: Sight = { x: 584, y: 440 };

/**
 * What everybody looks at: what is carried, who begins to do something, what is wanted, who still does it. Only eyes that
 * are on show ask. They keep the sight that they have found and go with it, so it is one object as long as it is the same.
 */
function sightsOf(g: Controller) {
  let carried: (Sight & { who: Clip }) | undefined;
  let actor: (Sight & { who: Clip; act: number; began: number; last: number }) | undefined;
  let met: (Sight & { began: number }) | undefined;
  let wish: (Sight & { demand: Demand }) | undefined;
  let found: Sight | undefined;
  let now = -1;

  /** people in the face, which is in the upper part of the area by which they are pressed; things in the middle */
  function focusOf(clip: Clip): Point {
    const area = clip.children.find(({ className }) => className === 'hit') as Clip | undefined;
    const whole = area ?? clip;
    const [left, top, right, bottom] = boxOf(itemsOf(whole, whole.parent?.stageMatrix()), g.library.pictures, true);
    return left < right ? [(left + right) / 2, top + (bottom - top) * (area ? 0.3 : 0.5)] : clip.toStage(0, 0);
  }

  function inHand(who: Clip): Sight {
    if (carried?.who !== who) carried = { who, x: 0, y: 0 };
    [carried.x, carried.y] = who.toStage(who.regX, who.regY);
    return carried;
  }
  /** what the first bubble asks for: where the hand taps for it, or what hops */
  function wanted(): typeof wish {
    const { asked = {}, taps = {} } = g.level ?? {};
    for (const demand of g.wishes()) {
      if (demand === wish?.demand) return wish;
      const { hand, hand_1, left = 0, hops } = asked[demand] ?? {};
      const [hopping] = [hops ?? []].flat();
      const at = taps[hand || hand_1 || 0]?.at ?? (hopping && focusOf(g.scene(hopping)));
      if (at) return { x: at[0] - left, y: at[1], demand };
    }
    return undefined;
  }

  function find(): Sight | undefined {
    const inTurn = (sight: Sight) => (now % ROUND < THERE ? sight : undefined);
    if (met && now - met.began >= MEETING) met = undefined;
    if (g.welcome) return inTurn(ballOnTitle);
    if (g.dragObject) return inHand(g.dragObject);
    if (met) return met;
    if (actor && actor.who.currentFrame === actor.act) actor.last = now;
    if (actor && now - actor.began < WHILE) return actor;
    wish = wanted();
    if (wish) return inTurn(wish);
    return actor && now - actor.last < WHILE ? actor : undefined;
  }

  return {
    notice(who: Clip) {
      const [x, y] = focusOf(who);
      const began = g.clock.now;
      // who is noticed again is still the same sight, and eyes go with him
      actor = Object.assign(actor?.who === who ? actor : {}, { who, x, y, act: who.currentFrame, began, last: began });
    },
    meet(who: Clip, x: number, y: number) {
      met = { who, x, y, back: true, began: g.clock.now };
    },
    /** found once in a tick, and again for whoever has just come on show */
    sight(afresh?: boolean): Sight | undefined {
      if (afresh || now !== g.clock.now) {
        now = g.clock.now;
        found = find();
      }
      return found;
    },
  };
}

/** Sights go with their room: whoever is still remembered would keep all of it in memory. */
export function gazeOf(g: Controller): ReturnType<typeof sightsOf> {
  const rooms = new WeakMap<Clip, ReturnType<typeof sightsOf>>();
  function here() {
    const room = g.currentStep ?? g.root;
    let sights = rooms.get(room);
    if (!sights) rooms.set(room, (sights = sightsOf(g)));
    return sights;
  }
  return {
    notice: who => here().notice(who),
    meet: (who, x, y) => here().meet(who, x, y),
    sight: afresh => here().sight(afresh),
  };
}
