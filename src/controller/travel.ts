/** Things travel: what is picked up flies into the hand and hangs there, what is set down flies to its place. Only what is seen does: who stands where is settled in the tick of the tap. */
import { boxOf, type Clip, type DrawItem, itemsOf } from '../stage/index.ts';
import { overlay } from './spring.ts';
import type { Controller } from './state.ts';

type Picture = Extract<DrawItem, { kind: 'picture' }>;
type Seen = readonly DrawItem[];
const pictures = (some: Seen) => some.filter((item): item is Picture => item.kind === 'picture');
/** as it is seen now */
export const seen = (clip: Clip): Seen => (clip.visible && clip.alpha && clip.parent?.children.includes(clip) ? itemsOf(clip) : []);
/** what stands in the scene, without the bubbles and all that can be carried */
export function standing(g: Controller): Map<Clip, Seen> {
  const apart = [g.level?.drops, g.level?.bubbles].flatMap(names => Object.keys(names ?? {}).map(g.scene));
  return new Map(((g.currentStep?.children ?? []) as Clip[]).filter(clip => !apart.includes(clip)).map(clip => [clip, seen(clip)]));
}
/** What has gone, or what has come: the pictures that others lack, or else those that lie elsewhere in them. */
function without(some: Seen, others: Seen): Picture[] {
  const lacking = (key: (picture: Picture) => string) => {
    const there = new Set(pictures(others).map(key));
    return pictures(some).filter(picture => !there.has(key(picture)));
  };
  const gone = lacking(({ id }) => id);
  return gone.length ? gone : lacking(({ id, m }) => `${id} ${m}`);
}

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));
/** How large and where something has to be drawn to lie over another: by the pictures that both show, or else as a whole, but for another's eyes and mouth. */
function over(g: Controller, held: Seen, there: readonly Picture[]) {
  const box = (some: Seen) => boxOf(some, g.library.pictures);
  const tall = (some: Seen) => box(some)[3] - box(some)[1];
  const times = (some: readonly Picture[], id: string) => some.filter(picture => picture.id === id).length;
  const both = (some: readonly Picture[], others: readonly Picture[]) => some.filter(({ id }) => times(some, id) === times(others, id));
  const [mine, its] = [both(pictures(held), there), both(there, pictures(held))];
  const least = Math.max(...there.map(picture => tall([picture]))) / 2;
  const [a, b] = mine.length ? [box(mine), box(its)] : [box(held), box(there.filter(picture => tall([picture]) > least))];
  const area = ({ m }: Picture) => Math.abs(m[0] * m[3] - m[1] * m[2]);
  const sizes = mine.map(picture => Math.sqrt(area(its.find(({ id }) => id === picture.id)!) / area(picture))).sort((one, other) => one - other);
  const size = sizes[sizes.length >> 1] ?? within(0.4, (b[3] - b[1]) / (a[3] - a[1]), 1.2);
  return there.length ? { size, alike: mine.length > 0, x: (b[0] + b[2] - size * (a[0] + a[2])) / 2, y: (b[1] + b[3] - size * (a[1] + a[3])) / 2 } : undefined;
}

const eased = (t: number) => t * (2 - t);
const arc = (t: number) => 4 * 26 * t * (1 - t);
/** ticks that a way takes: from its place into the hand, from there to a moving finger, and down again */
const [TAKEN, FOLLOWS, SET_DOWN] = [6, 5, 7];
/** the stage, but for its edge */
const [LEFT, TOP, RIGHT, BOTTOM] = [6, 6, 794, 474];
/** Things come nearer when they are taken. Who is as tall as this keeps his size. */
const CHILD = 90;

/** Hangs a little above where it stood, and so hides no other face than it did; from the finger as soon as that moves, and then it sways. It never leaves the stage. */
export function hang(g: Controller, held: Clip, stood: ReturnType<typeof standing>): void {
  held.over = undefined;
  const [left, top, right, bottom] = boxOf(itemsOf(held), g.library.pictures);
  const from = over(g, seen(held), without([...stood.values()].flat(), [...standing(g).values()].flat())) ?? {
    size: 0.6,
    alike: false,
    x: 0.4 * held.x,
    y: 0.4 * held.y,
  };
  const last = bottom - top > CHILD ? from.size : 1;
  // but what somebody wore would come before his face
  const rises = from.alike ? 12 : 0;
  const [x0, y0] = [held.x, held.y];
  // so far from the finger; what grows does so downwards
  const [fromX, fromY] = [from.x - (1 - from.size) * x0, from.y - (1 - from.size) * y0];
  const [restX, restY] = [fromX + (from.size - last) * ((left + right) / 2 - x0), fromY + (from.size - last) * (top - y0) - rises];
  let [tick, follows, lean, swing, before] = [0, 0, 0, 0, x0];
  overlay(g, held, () => {
    if (g.dragObject !== held) return undefined;
    const { x, y } = held;
    if (follows || Math.hypot(x - x0, y - y0) > 8) follows = Math.min(1, follows + 1 / FOLLOWS);
    const behind = 1 - eased(follows);
    const dx = within(LEFT - x - last * (left - x0), behind * restX, RIGHT - x - last * (right - x0));
    const dy = within(TOP - y - last * (top - y0), behind * restY, BOTTOM - y - last * (bottom - y0));
    const t = eased(Math.min(1, tick++ / TAKEN));
    swing = 0.8 * swing - 0.16 * lean + 0.0016 * (x - before);
    lean = within(-0.25, lean + swing, 0.25);
    before = x;
    const size = from.size + t * (last - from.size);
    const [a, b] = [size * Math.cos(lean), size * Math.sin(lean)];
    return [a, b, -b, a, x - a * x + b * y + t * dx + (1 - t) * (fromX + x0 - x), y - b * x - a * y + t * dy + (1 - t) * (fromY + y0 - y) - arc(t)];
  });
}

/** What was held flies to where it is set down. Who stands there from now on, or gets it, is seen as before until it has come. */
export function setDown(g: Controller, held: Clip, hung: Seen, lands: readonly Clip[], stood: ReturnType<typeof standing>, arrived: () => void): void {
  held.over = undefined;
  const items = seen(held);
  const came = lands.flatMap(clip => without(seen(clip), stood.get(clip) ?? []));
  const [from, to] = [pictures(hung), came].map(there => over(g, items, there));
  if (!from || !to) {
    arrived();
    return;
  }
  let tick = 0;
  overlay(g, held, () => {
    const t = tick++ / SET_DOWN;
    if (t >= 1) return void arrived();
    const size = from.size + t * (to.size - from.size);
    return [size, 0, 0, size, from.x + t * (to.x - from.x), from.y + t * (to.y - from.y) - arc(t)];
  });
  // their act has begun, but they are seen as they were, with all whom it draws, too
  const still = [...stood].flatMap(([clip, as]) => (lands.includes(clip) || seen(clip).length < as.length / 2 ? as : []));
  const until = g.clock.now + ((SET_DOWN - 0.5) * 1000) / 24;
  for (const clip of lands)
    clip.draw = (list, ...more) => {
      if (g.clock.now < until) return void (clip === lands[0] && list.items.push(...still));
      Reflect.deleteProperty(clip, 'draw');
      clip.draw(list, ...more);
    };
}
