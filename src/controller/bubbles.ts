import type { Bubble, Counter, Demand, Flag, Side } from '../library/game.ts';
import { type Asker, partsOf } from '../library/level.ts';
import type { Controller } from './state.ts';

const patience: Record<Asker['who'], { waits: Counter; called: Flag }> = {
  wynna: { waits: 'responseTime', called: 'wynnaHintCalled' },
  char: { waits: 'charresponseTime', called: 'charHintCalled' },
  matt: { waits: 'mattresponseTime', called: 'mattHintCalled' },
  kids: { waits: 'kidsresponseTime', called: 'kidsHintCalled' },
};
/** ticks from the wish to its bubble */
const DELAY = 30;

/** The sign of a scale that leaves an axis of a child as it is on the stage, however the scene placed it. */
const upright = (skew: number) => Math.sign(Math.cos((skew * Math.PI) / 180));

/** What the game's object has always called its bubbles: showMom1Hint('h_askct') there is ask('momhint h_askct') here. */
const toldNames: Record<Bubble, string> = { hint: 'Hint', chint: 'CHint', mhint: 'MHint', ehint: 'EHint', momhint: 'Mom1Hint', momhint_1: 'MomHint' };

/** Thought bubbles: they pop, ask, and go again when their owner has got the thing. */
export function bubblesOf(g: Controller) {
  const names = () => Object.keys(g.level?.bubbles ?? {}) as Bubble[];
  const pop = (name: Bubble) => {
    const bubble = g.scene(name);
    bubble.visible = true;
    bubble.playFrom(1);
  };
  /** of a bubble that has popped up */
  function wishIn(name: Bubble, seen: boolean): Demand | undefined {
    const bubble = g.scene(name);
    const isUp = bubble.currentLabel === 'end' && (bubble.visible || !seen);
    return isUp ? `${name} ${bubble.child('hint').currentLabel}` : undefined;
  }
  function ask(demand: Demand): void {
    const [name, wish] = partsOf(demand);
    if (name === 'hint') g.responseTime = 0;
    if (name === 'mhint' || name === 'ehint') g.charresponseTime = 0;
    // these two take a moment to pop
    if (name === 'hint') g.hintBubble = true;
    else if (name === 'chint') g.chintBubble = true;
    else pop(name);
    g.scene(`${name}.hint`).stopAt(wish);
  }
  function hang(name: Bubble, x: number, y: number, side?: Side): void {
    const bubble = g.scene(name);
    Object.assign(bubble, { x, y });
    if (!side) return;
    bubble.scaleX = Math.abs(bubble.scaleX) * upright(bubble.skewY) * (side.endsWith('left') ? 1 : -1);
    bubble.scaleY = Math.abs(bubble.scaleY) * upright(bubble.skewX) * (side.startsWith('up') ? 1 : -1);
  }
  function served(name: Bubble): void {
    const bubble = g.scene(name);
    bubble.visible = false;
    bubble.stopAt(0);
    const asker = g.level?.bubbles[name];
    for (const hand of asker?.parks ?? ['hand', 'hand_1']) g.scene(hand).stopAt(0);
    if (!asker) return;
    const { waits, called } = patience[asker.ends ?? asker.who];
    g[waits] = 0;
    g[called] = false;
  }

  const told = (Object.entries(toldNames) as [Bubble, string][]).flatMap(([name, called]) => [
    [`show${called}`, (wish: string) => ask(`${name} ${wish}`)],
    [`set${called}Pos`, (x: number, y: number, side?: Side) => hang(name, x, y, side)],
    [`reset${called}`, () => served(name)],
  ]);

  return {
    ...(Object.fromEntries(told) as object),
    // it has always hung momhint, though showMomHint asks in momhint_1
    setMomHintPos: (x: number, y: number, side?: Side) => hang('momhint', x, y, side),
    ask,
    hang,
    served,

    asks: (wish: Demand, seen = false) => wishIn(partsOf(wish)[0], seen) === wish,
    wishes: () => names().flatMap(name => wishIn(name, true) ?? []),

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
      const up = allAsk ? names().filter(name => g.scene(name).visible) : g.wishes().map(wish => partsOf(wish)[0]);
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
