import type { Bubble, Counter, Flag, Side } from '../library/game.ts';
import type { Asker } from '../library/level.ts';
import type { Clip } from '../stage/index.ts';
import type { Controller } from './state.ts';

const patience: Record<Asker['who'], { waits: Counter; called: Flag }> = {
  wynna: { waits: 'responseTime', called: 'wynnaHintCalled' },
  char: { waits: 'charresponseTime', called: 'charHintCalled' },
  matt: { waits: 'mattresponseTime', called: 'mattHintCalled' },
  kids: { waits: 'kidsresponseTime', called: 'kidsHintCalled' },
};
/** ticks from the wish to its bubble */
const DELAY = 30;

const isUp = (bubble: Clip) => bubble.currentLabel === 'end';
/** The sign of a scale that leaves an axis of a child as it is on the stage, however the scene placed it. */
const upright = (skew: number) => Math.sign(Math.cos((skew * Math.PI) / 180));

/** Thought bubbles: they pop, ask, and go again when their owner has got the thing. */
export function bubblesOf(g: Controller) {
  const asks = (name: Bubble, demand: string) => g.scene(`${name}.hint`).stopAt(demand);
  const pop = (name: Bubble) => {
    const bubble = g.scene(name);
    bubble.visible = true;
    bubble.playFrom(1);
  };
  const popNow = (name: Bubble) => (demand: string) => {
    pop(name);
    asks(name, demand);
  };
  const place = (name: Bubble) => (x: number, y: number, side?: Side) => {
    const bubble = g.scene(name);
    Object.assign(bubble, { x, y });
    if (!side) return;
    bubble.scaleX = Math.abs(bubble.scaleX) * upright(bubble.skewY) * (side.endsWith('left') ? 1 : -1);
    bubble.scaleY = Math.abs(bubble.scaleY) * upright(bubble.skewX) * (side.startsWith('up') ? 1 : -1);
  };
  const reset = (name: Bubble) => () => {
    const bubble = g.scene(name);
    bubble.visible = false;
    bubble.stopAt(0);
    const asker = g.level?.bubbles[name];
    for (const hand of asker?.parks ?? ['hand', 'hand_1']) g.scene(hand).stopAt(0);
    if (!asker) return;
    const { waits, called } = patience[asker.ends ?? asker.who];
    g[waits] = 0;
    g[called] = false;
  };

  return {
    showHint(demand: string) {
      g.responseTime = 0;
      g.hintBubble = true;
      asks('hint', demand);
    },
    showCHint(demand: string) {
      g.chintBubble = true;
      asks('chint', demand);
    },
    showMHint(demand: string) {
      g.charresponseTime = 0;
      popNow('mhint')(demand);
    },
    showEHint(demand: string) {
      g.charresponseTime = 0;
      popNow('ehint')(demand);
    },
    showMom1Hint: popNow('momhint'),
    showMomHint: popNow('momhint_1'),

    setHintPos: place('hint'),
    setCHintPos: place('chint'),
    setMHintPos: place('mhint'),
    setEHintPos: place('ehint'),
    setMomHintPos: place('momhint'),

    resetHint: reset('hint'),
    resetCHint: reset('chint'),
    resetMHint: reset('mhint'),
    resetEHint: reset('ehint'),
    resetMom1Hint: reset('momhint'),
    resetMomHint: reset('momhint_1'),

    asks(name: Bubble, demand?: string, seen = false): boolean {
      const bubble = g.scene(name);
      return isUp(bubble) && (bubble.visible || !seen) && (demand === undefined || bubble.child('hint').currentLabel === demand);
    },

    /** one tick of the bubbles that are still to come */
    playHintAnim() {
      if (g.hintBubble && ++g.hintCount >= DELAY) {
        g.responseTime = g.hintCount = 0;
        g.hintBubble = false;
        pop('hint');
      }
      if (g.chintBubble && ++g.chintCount >= DELAY) {
        g.charresponseTime = g.chintCount = 0;
        g.chintBubble = false;
        pop('chint');
      }
    },

    /** Some bubble has popped up. It doesn't say which, so the first that is up counts. */
    actHint() {
      const { bubbles = {}, allAsk } = g.level ?? {};
      const up = (Object.keys(bubbles) as Bubble[]).filter(name => (allAsk ? g.scene(name).visible : g.asks(name, undefined, true)));
      for (const name of allAsk ? up : up.slice(0, 1)) {
        const { waits, called } = patience[bubbles[name]!.who];
        g[waits] = 0;
        g[called] = true;
      }
      g.SetHand();
    },
  };
}
export type Bubbles = ReturnType<typeof bubblesOf>;
