import type { Bounds, Drawn, Mask, Tint } from './art.ts';
import type { Clip } from './clip.ts';
import type { DrawList } from './draw-list.ts';
import type { Pictures } from './library.ts';
import { apply, type Matrix, type Placement, type Point, placeMatrix, room, times, unapply } from './matrix.ts';
import { inside } from './outline.ts';

export type Kind = 'press' | 'release' | 'click' | 'move' | 'over' | 'out' | 'tick';

/** What a listener is told: the clip that was pressed, and where, in stage units. */
export interface Touch {
  type: Kind;
  target: Node;
  x: number;
  y: number;
  /** whether a finger or button is down */
  held: boolean;
  finger: number;
  /** moved by a mouse, not by a finger */
  mouse?: boolean;
}
export type Listener = (touch: Touch) => void;

/** Anything on the stage. Code may set all its fields; a layer sets again only the numbers that it moves. */
export abstract class Node implements Placement {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  skewX = 0;
  skewY = 0;
  regX = 0;
  regY = 0;
  alpha = 1;
  visible = true;
  /** what presses go by: empty until code sets it, and another thing than the name by which scripts find a child */
  name = '';
  /** off: skipped by presses, with all its children */
  mouseEnabled = true;
  /** off: a press on a child is a press on the clip itself */
  mouseChildren = true;
  /** shows the hand of a link under a mouse */
  buttonMode = false;
  tint: Tint | undefined;
  /** its parent shows it only through this outline */
  mask: Mask | undefined;
  parent: Clip | undefined;
  /** the list of its parent in which it was last shown */
  shownIn = 0;
  /** six numbers of a compiled act stand in for the place above */
  moves: Float32Array | undefined;
  movesAt = 0;
  /** laid over its place for a moment, in its parent's units: a squash, a stretch */
  over: Matrix | undefined;
  /** what is seen in its place for a moment, whatever it does */
  standIn: Clip | undefined;
  private listeners: Map<Kind, Listener[]> | undefined;

  abstract readonly className: string;
  abstract get nominalBounds(): Bounds | undefined;
  /** whether it draws anything at a point of its own space; its own visibility and mouse flags play no part */
  abstract solidAt(x: number, y: number): boolean;
  abstract draw(list: DrawList, m: Matrix, alpha: number, tint: Tint | undefined): void;
  /** One tick. Who moves silently says nothing to the game. */
  advance(_silently?: boolean): void {}

  set rotation(degrees: number) {
    this.skewX = this.skewY = degrees;
  }
  get rotation(): number {
    return this.skewX;
  }
  set scale(size: number) {
    this.scaleX = this.scaleY = size;
  }

  matrix(into = room()): Matrix {
    const { moves, movesAt, over } = this;
    if (moves) for (let i = 0; i < 6; i++) into[i] = moves[movesAt + i];
    else placeMatrix(this, into);
    return over ? times(over, into, into) : into;
  }
  stageMatrix(): Matrix {
    return this.parent ? times(this.parent.stageMatrix(), this.matrix()) : this.matrix();
  }
  /** a stage place in its own space */
  toOwn(x: number, y: number): Point {
    return unapply(this.stageMatrix(), x, y) ?? [Number.NaN, Number.NaN];
  }
  /** a place of its own space on the stage */
  toStage(x: number, y: number): Point {
    return apply(this.stageMatrix(), x, y);
  }
  /** the drop test: whether it draws anything under a stage place */
  hits(x: number, y: number): boolean {
    const own = unapply(this.stageMatrix(), x, y);
    return !!own && this.solidAt(own[0], own[1]);
  }

  /** Listeners are called in the order in which they came. Returns what takes the listener off again. */
  on(kind: Kind, listener: Listener): () => void {
    this.listeners ??= new Map();
    this.listeners.set(kind, [...(this.listeners.get(kind) ?? []), listener]);
    return () => this.off(kind, listener);
  }
  off(kind: Kind, listener?: Listener): void {
    const left = listener ? (this.listeners?.get(kind) ?? []).filter(l => l !== listener) : [];
    this.listeners?.set(kind, left);
  }
  hears(kind: Kind): boolean {
    return !!this.listeners?.get(kind)?.length;
  }
  tell(touch: Touch): void {
    const listeners = this.listeners?.get(touch.type);
    if (listeners) for (const listener of listeners) listener(touch);
  }
  remove(): void {
    this.parent?.drop(this);
  }
}

/** A whole image, from its corner. */
export class Picture extends Node {
  constructor(
    readonly className: string,
    private readonly pictures: Pictures,
  ) {
    super();
  }
  get nominalBounds(): Bounds {
    const [width, height] = this.pictures.size(this.className) ?? [0, 0];
    return [0, 0, width, height];
  }
  solidAt(x: number, y: number): boolean {
    return this.pictures.solid(this.className, x, y);
  }
  draw(list: DrawList, m: Matrix, alpha: number, tint: Tint | undefined): void {
    list.picture(this.className, m, alpha, tint);
  }
}

/** A filled outline. However faint its fill, it can be pressed. */
export class Shape extends Node {
  readonly className = '';
  readonly nominalBounds = undefined;
  constructor(readonly drawn: Drawn) {
    super();
  }
  solidAt(x: number, y: number): boolean {
    return inside(this.drawn.draw, x, y);
  }
  draw(list: DrawList, m: Matrix, alpha: number, tint: Tint | undefined): void {
    list.shape(this.drawn, m, alpha, tint);
  }
}
