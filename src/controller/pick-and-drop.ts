import type { Demand } from '../library/game.ts';
import { type Drop, forHeld, partsOf } from '../library/level.ts';
import { linkNames } from '../library/shared/link-bar.ts';
import type { ShellServices } from '../library/shell.ts';
import { boxOf, type Clip, itemsOf, type Node, type Touch } from '../stage/index.ts';
import { attachHand } from './cursor.ts';
import { middleOf } from './places.ts';
import { bounce, nod } from './spring.ts';
import type { Controller } from './state.ts';
import { flyIntoHand, flyToPlace, openEyes, seenBefore, TAKEN } from './travel.ts';

export const isLink = (name: string) => (linkNames as readonly string[]).includes(name);

/** One tap picks a thing up, it hangs at the pointer, and the next tap drops it where it is wanted. Small children drag: that does as well. */
export function pickAndDropOf(g: Controller, shell: ShellServices) {
  /** what is held follows the finger that pressed last */
  let finger: number | undefined;
  /** it moves along with that finger: a palm that comes down beside it doesn't take it away */
  let carries = false;
  /** the tap that picked it up */
  let taken = { x: 0, y: 0, at: 0 };
  /** Small fingers often tap twice: while it still flies into the hand, a tap at the same place is part of the first. */
  const isTwice = (touch: Touch) => !!g.dragObject && g.clock.now < taken.at + (TAKEN * 1000) / 24 && !isDragged(touch);
  const isDragged = ({ x, y }: Touch) => Math.hypot(x - taken.x, y - taken.y) >= 20;

  const isAsked = (wish: Demand | undefined, seen?: boolean) => !wish || g.asks(wish, seen);

  /** Whoever taps where nothing is to be done sees once more what is wanted, and where. Whose turn comes later answers with a skip. */
  function remind({ target }: Touch): void {
    if (g.wishes().length && Object.hasOwn(g.level?.picks ?? {}, target.name)) bounce(g, target as Clip);
    for (const wish of g.wishes()) nod(g, g.scene(partsOf(wish)[0]));
    for (const hand of ['hand', 'hand_1'].map(g.scene)) {
      const tapping = hand.child('hand2');
      if (hand.currentFrame > 0) nod(g, tapping, [tapping.x, tapping.y]);
    }
  }

  /** says whether it was taken */
  function drop(touch: Touch): boolean {
    const rows = forHeld(g, g.level?.drops) ?? [];
    const hit = ({ on }: Drop) => [on].flat().find(place => g.getHitPoint(g.scene(place), touch));
    const row = rows.find(each => isAsked(each.asks, each.seen) && (!each.when || each.when(g, touch)) && hit(each));
    const held = g.dragObject;
    if (!row || !held) return false;
    const lands = [row.lands ?? hit(row)!.split('.')[0]].flat().map(g.scene);
    // whoever hopped for it doesn't wait for it in the air, nor with shut eyes
    for (const clip of lands) {
      clip.over = undefined;
      openEyes(clip);
    }
    const before = seenBefore(g);
    if (row.asks && !row.keeps) g.served(partsOf(row.asks)[0]);
    g.removeDragObject();
    row.does(g, touch);
    flyToPlace(g, held, before, lands, row);
    return true;
  }

  /** What was taken from a place and is dropped nowhere slides back there. */
  function slideHome(): void {
    const { dragObject: held, targetObject: source } = g;
    const home = forHeld(g, g.level?.homes);
    if (!held || !source || !home) return;
    const [x, y] = home;
    g.isTweenPlaying = true;
    const arrive = () => {
      if (g.dragObject !== held) return;
      Object.assign(source, { visible: true, mouseEnabled: true });
      source.stopAt(0);
      g.removeDragObject();
      g.SetHand();
      g.isTweenPlaying = false;
    };
    g.clock.tween(held, [{ to: { x, y }, ms: 400, ease: 'cubicOut' }, arrive]);
  }

  /** says whether there was anything to do */
  function pick(key: string, touch: Touch): boolean {
    const rows = g.level?.picks;
    const row = rows && Object.hasOwn(rows, key) && rows[key].find(({ asks, when }) => isAsked(asks, true) && (!when || when(g, touch)));
    if (!row) return false;
    row.first?.(g, touch);
    const before = seenBefore(g);
    if (row.take) g.attachDragObject(g.scene(row.take), row.from ? g.scene(row.from) : undefined, touch);
    if (!row.quiet) g.playSound('ClickSound_Playden');
    row.does?.(g, touch);
    if (row.take && g.dragObject) {
      taken = { x: touch.x, y: touch.y, at: g.clock.now };
      flyIntoHand(g, g.dragObject, before, row);
    }
    return true;
  }

  return {
    attachDragObject(what: Clip, source: Clip | undefined, { x, y }: Touch) {
      if (g.dragObject) return;
      g.dragObject = what;
      g.targetObject = source;
      if (source) source.visible = false;
      Object.assign(what, { mouseEnabled: false, mouseChildren: false });
      g.SetHand();
      Object.assign(what, { x, y });
    },
    removeDragObject() {
      if (!g.dragObject) return;
      g.dragObject.x = -300;
      g.dragObject = undefined;
      g.showHand = true;
    },
    getHitPoint(clip: Node, touch?: Touch): boolean {
      const { x, y } = touch ?? shell.stage.pointer;
      return clip.hits(x, y);
    },

    /** A press is first a try to drop what is held. Only when nothing is held any more, it may pick something up. */
    onMouseDown(touch: Touch) {
      if (!carries || !g.dragObject) finger = touch.finger;
      const key = touch.target.name;
      if (g.isTweenPlaying || isTwice(touch)) return;
      g.level?.press?.(g, touch);
      let answered = false;
      if (g.dragObject) {
        answered = drop(touch);
        slideHome();
      }
      if (!g.dragObject && !g.isTweenPlaying) answered = pick(key, touch) || answered;
      if (!answered) remind(touch);
    },
    onMouseMove(touch: Touch) {
      if (finger !== undefined && touch.finger !== finger && touch.held) return;
      attachHand(g, shell, touch);
      carries = touch.held;
      if (g.dragObject && !g.isTweenPlaying) Object.assign(g.dragObject, { x: touch.x, y: touch.y });
      g.level?.move?.(g, touch);
    },
    /** What a finger has carried to its place stays there. Let go anywhere else, it goes on hanging. */
    onMouseUp(touch: Touch) {
      if (touch.finger !== finger || !carries) return;
      carries = false;
      if (!g.dragObject || g.isTweenPlaying || !isDragged(touch) || drop(touch)) return;
      // a child looks at the thing, and not at where its finger holds it
      const [x, y] = middleOf(boxOf(itemsOf(g.dragObject), g.library.pictures));
      drop({ ...touch, x, y });
    },
    onMouseClick({ target }: Touch) {
      if (isLink(target.name)) shell.allBtnLinks(target.name);
    },
  };
}
export type PickAndDrop = ReturnType<typeof pickAndDropOf>;
