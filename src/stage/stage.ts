import type { Clip } from './clip.ts';
import { Clock } from './clock.ts';
import { DrawList } from './draw-list.ts';
import type { Library } from './library.ts';
import { identity } from './matrix.ts';
import type { Kind, Listener, Node } from './node.ts';

/** So far a small finger slides as it taps: it may leave a button by that. */
const SLIDES = 20;

/** The root of all clips: turns ticks, fingers and the mouse into what clips hear, and writes down what is to be drawn. */
export class Stage {
  readonly root: Clip;
  readonly list = new DrawList();
  /** where the pointer was last, in stage units */
  pointer = { x: 0, y: 0 };
  cursor = false;
  private readonly pressed = new Map<number, { target: Node; x: number; y: number }>();
  private under: Node[] = [];

  constructor(
    library: Library,
    readonly clock = new Clock(),
  ) {
    this.root = library.nobody();
  }

  /** Tweens and timers first, then the clips with their scripts, then whoever listens to their ticks. */
  tick(times = 1): void {
    for (let i = 0; i < times; i++) {
      this.clock.advance(1000 / 24);
      this.root.advance();
    }
  }

  draw(): DrawList {
    this.list.clear();
    this.root.draw(this.list, identity, 1, undefined);
    return this.list;
  }

  /** hears everything that bubbles up from any clip */
  on(kind: Kind, listener: Listener): () => void {
    return this.root.on(kind, listener);
  }

  /** Who takes a press at a place: the clip drawn there, or, where there is none, the topmost screen. */
  targetAt(x: number, y: number): Node {
    return this.root.targetAt(x, y) ?? this.root.children.at(-1) ?? this.root;
  }

  press(x: number, y: number, finger = 0): void {
    const target = this.targetAt(x, y);
    this.pressed.set(finger, { target, x, y });
    this.tell('press', target, x, y, finger);
  }
  move(x: number, y: number, finger = 0, mouse = false): void {
    this.pointer = { x, y };
    const target = this.pressed.get(finger)?.target ?? this.targetAt(x, y);
    if (mouse) this.hover(x, y, finger);
    this.tell('move', target, x, y, finger, mouse);
  }
  /** A press that ends on the clip where it began, or close by, is a click. */
  release(x: number, y: number, finger = 0): void {
    const began = this.pressed.get(finger);
    if (!began) return;
    const { target } = began;
    const slid = Math.hypot(x - began.x, y - began.y) < SLIDES;
    const still = this.targetAt(x, y) === target || (slid && this.targetAt(began.x, began.y) === target);
    this.pressed.delete(finger);
    this.tell('release', target, x, y, finger);
    if (still) this.tell('click', target, x, y, finger);
  }
  /** the mouse has left the stage */
  leave(finger = 0): void {
    this.hover(Number.NaN, Number.NaN, finger);
  }
  /** the system took the finger away: no click */
  cancel(finger = 0): void {
    const target = this.pressed.get(finger)?.target;
    this.pressed.delete(finger);
    if (target) this.tell('release', target, Number.NaN, Number.NaN, finger);
  }

  private tell(type: Kind, target: Node, x: number, y: number, finger: number, mouse = false): void {
    if (!Number.isNaN(x)) this.pointer = { x, y };
    const touch = { type, target, x, y, finger, held: this.pressed.has(finger), mouse };
    for (const node of lineage(target)) node.tell(touch);
  }

  private hover(x: number, y: number, finger: number): void {
    const now = lineage(this.root.targetAt(x, y));
    const held = this.pressed.has(finger);
    const tell = (type: 'over' | 'out', node: Node) => node.tell({ type, target: node, x, y, finger, held });
    for (const node of this.under) if (!now.includes(node)) tell('out', node);
    const before = this.under;
    this.under = now;
    for (const node of now) if (!before.includes(node)) tell('over', node);
    this.cursor = now.some(node => node.buttonMode);
  }
}

/** a node and all that hold it */
function lineage(node: Node | undefined): Node[] {
  const line: Node[] = [];
  for (let n = node; n; n = n.parent) line.push(n);
  return line;
}

/** Frames for a button's looks. Its shape for presses is another instance, held on a frame of its own. */
export function makeButton(button: Clip, hitArea: Clip, looks = { out: 0, over: 1, down: 2, hit: 3 }): void {
  hitArea.stopAt(looks.hit);
  button.hitArea = hitArea;
  button.isButton = true;
  button.mouseChildren = false;
  button.buttonMode = true;
  button.stopAt(looks.out);
  button.on('over', ({ held }) => button.stopAt(held ? looks.down : looks.over));
  button.on('out', () => button.stopAt(looks.out));
  button.on('press', () => button.stopAt(looks.down));
  button.on('release', ({ x, y }) => button.stopAt(hitArea.solidAt(...button.toOwn(x, y)) ? looks.over : looks.out));
}
