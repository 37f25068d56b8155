import type { Acting, Bounds, Mask, Mode, Tint } from './art.ts';
import { boundsOf } from './box.ts';
import type { DrawList } from './draw-list.ts';
import type { Library } from './library.ts';
import { type Matrix, times, unapply } from './matrix.ts';
import { Node } from './node.ts';
import { inside } from './outline.ts';
import { NUMBERS, type Row, rowAt, type Sheet, type Slot } from './sheet.ts';

/** The outline that a mask has on a frame. */
function outlineAt(mask: Mask, frame: number): string | null {
  let outline: string | null = null;
  for (const from in mask) if (+from <= frame) outline = mask[from];
  return outline;
}

/**
 * A timeline with children, which live as long as it does; its frames only show and move them. What is shown anew
 * starts again at its first frame.
 */
export class Clip extends Node {
  /** what is shown now, from the back to the front; children that code added lie on top */
  children: readonly Node[] = [];
  /** by the class's slots; made when first shown or asked for, since most are never seen */
  private readonly made: (Node | undefined)[] = [];
  private added: Node[] = [];
  private frame: number;
  private list = -1;
  private shownNow = 0;
  /** false until the script of its frame has had its turn */
  private entered = false;
  /** the act whose place this one has taken, the frame on which that was left, and the own one on which that was */
  private before: readonly [act: Acting, left: number, since: number] | undefined;
  playing = true;
  /** set by a parent's keys: the parent then moves its frames, and its scripts stay silent */
  mode: Mode | undefined;
  startFrame: number;
  loop: boolean;
  /** presses are tested against this clip in place of its own drawing */
  hitArea: Node | undefined;
  /** a button stands still but for the frames of its states */
  isButton = false;

  constructor(
    readonly sheet: Sheet,
    private readonly library: Library,
    mode?: Mode,
    start = 0,
    loop = true,
  ) {
    super();
    this.mode = mode;
    this.frame = this.startFrame = start;
    this.loop = loop;
    this.display(this.clamp(start));
  }

  private slot(index: number): Node {
    let child = this.made[index];
    if (!child) {
      const { thing, rows } = this.sheet.slots[index];
      child = this.made[index] = this.library.make(thing, rows[0]);
      child.parent = this;
      setNumbers(child, rows[0].numbers);
      child.tint = thing.tint;
      child.mask = thing.mask;
      child.mouseEnabled = !thing.through;
    }
    return child;
  }

  get className(): string {
    return this.sheet.art.name;
  }
  /** what its class states, or else the box that its first frame fills */
  get nominalBounds(): Bounds | undefined {
    const { sheet, library } = this;
    return (sheet.bounds ??= sheet.art.bounds ?? boundsOf(new Clip(sheet, library, 'single'), library.pictures));
  }
  get totalFrames(): number {
    return this.sheet.frames;
  }
  get currentFrame(): number {
    return this.frame;
  }
  /** the frame's label, or the nearest one before it; empty before the first */
  get currentLabel(): string {
    return this.sheet.signs.find(([, frame]) => frame <= this.frame)?.[0] ?? '';
  }
  /** what its class notes of this frame */
  get note(): string | undefined {
    return this.sheet.art.notes?.[this.frame];
  }

  play(): void {
    this.playing = !this.isButton;
  }
  stop(): void {
    this.playing = false;
  }
  /** Goes to a frame or label at once, runs its script, and stays there. */
  stopAt(to: number | string): void {
    this.playing = false;
    this.go(to);
  }
  playFrom(to: number | string): void {
    this.play();
    this.go(to);
  }
  private go(to: number | string): void {
    const frame = typeof to === 'string' ? this.sheet.labels.get(to) : this.clamp(to);
    if (frame !== undefined && (frame !== this.frame || !this.entered)) this.enter(frame);
  }
  private clamp(frame: number): number {
    return Math.max(0, Math.min(frame, this.sheet.frames - 1));
  }
  private enter(frame: number, silently = false): void {
    this.entered = true;
    this.display(frame);
    if (!silently) (this.sheet.scripts[frame] as ((game: unknown, self: Clip) => void) | undefined)?.(this.library.host, this);
  }

  /** The first turn of a new showing enters its frame; each further one moves on. */
  override advance(silently = false): void {
    if (!this.mode) {
      if (!this.entered) this.enter(this.frame, silently);
      else if (this.playing && this.sheet.frames > 1) {
        const next = this.frame + 1;
        if (next < this.sheet.frames) this.enter(next, silently);
        else if (this.loop) this.enter(0, silently);
        else this.playing = false;
      }
    }
    // each has one turn, also when a script changes what is shown; who is gone by then has none
    const turns = this.children;
    for (let i = turns.length - 1; i >= 0; i--) if (this.children === turns || this.children.includes(turns[i])) turns[i].advance(silently);
    if (!silently && this.hears('tick')) this.tell({ type: 'tick', target: this, x: 0, y: 0, held: false, finger: 0 });
  }

  /** back to the beginning, as a parent shows it anew */
  private restart(before?: Clip): void {
    this.playing = !this.isButton;
    this.entered = false;
    // an act that never had its turn was never seen, but it may stand for one that was
    this.before = before?.entered ? [before.sheet.art.acting!, before.frame, 0] : before?.before;
    this.display(0, true);
  }

  /** Shows a frame: who is on it, where each of them stands, and what each clip shows by itself. */
  private display(frame: number, anew = false): void {
    const { sheet } = this;
    this.frame = frame;
    const earlier = this.children;
    const appeared = this.showList(sheet.listAt[frame]);
    // an act that goes hands its last pose to the one that comes
    const left = anew || !appeared ? undefined : earlier.find((c): c is Clip => c instanceof Clip && !!c.sheet.art.acting && !this.children.includes(c));
    const moves = this.movesOn(frame);
    for (const index of sheet.lists[this.list] ?? []) {
      const slot = sheet.slots[index];
      const child = this.slot(index);
      const row = rowAt(slot, frame);
      if (slot.move >= 0 && moves) {
        child.moves = moves.table;
        child.movesAt = moves.from + 6 * slot.move;
      }
      if (slot.moving.length) move(child, slot, row, frame);
      if (child instanceof Clip) {
        child.mode = row.mode;
        if (row.mode) child.follow(row, frame);
        else if (appeared?.has(child)) child.restart(left);
      }
    }
  }

  /** The table from which a compiled act's parts take their places, and where the frame begins in it. The first frames lead over from the act before. */
  private movesOn(frame: number): { table: Float32Array; from: number } | undefined {
    const { art, rows } = this.sheet;
    const joint = this.before && art.acting?.after(...this.before, frame);
    if (joint) return { table: joint, from: 0 };
    this.before = undefined;
    const table = rows ? (this.sheet.table ??= art.moves?.()) : undefined;
    return table && { table, from: 6 * frame * rows };
  }

  /** Puts a list on show; returns those who were not there before. */
  private showList(list: number): Set<Node> | undefined {
    if (list === this.list) return undefined;
    const first = this.list < 0;
    this.list = list;
    const before = this.shownNow++;
    let appeared: Set<Node> | undefined;
    const shown = Array.from(this.sheet.lists[list] ?? [], index => this.slot(index));
    for (const child of shown) {
      if (!first && child.shownIn !== before) (appeared ??= new Set()).add(child);
      child.shownIn = this.shownNow;
    }
    this.children = [...shown, ...this.added];
    return appeared;
  }

  /** the frame that a parent's key asks for */
  private follow(row: Row, frame: number): void {
    const { frames } = this.sheet;
    const at = row.mode === 'single' ? row.start : row.start + frame - row.frame;
    const shown = at < frames ? at : row.loop ? at % frames : frames - 1;
    this.entered = true;
    if (shown !== this.frame) this.display(shown);
  }

  /** A child by its instance name, whether or not it is shown now; of several, the one that is. */
  find(name: string): Node | undefined {
    const { named, lists } = this.sheet;
    const slots = named.get(name);
    if (!slots) return undefined;
    const shown = slots.length > 1 ? slots.find(slot => lists[this.list].includes(slot)) : undefined;
    return this.slot(shown ?? slots[0]);
  }
  /** The same for clips. Where there is none, a clip that nobody sees takes what is done to it. */
  child(name: string): Clip {
    const found = this.find(name);
    return found instanceof Clip ? found : this.library.nobody();
  }

  /** What it looks like now, whatever it does from now on. The two share their children. */
  copy(): Clip {
    return Object.assign(Object.create(Clip.prototype) as Clip, this);
  }
  /** It is seen again itself: its act leads over from the one that was seen in its place. */
  takeOver(): void {
    const [before, now] = [this.standIn?.act, this.act];
    this.standIn = undefined;
    if (!before || !now || before === now) return;
    now.before = [before.sheet.art.acting!, before.frame, now.frame];
    now.display(now.frame);
  }
  private get act(): Clip | undefined {
    return this.children.find((child): child is Clip => child instanceof Clip && !!child.sheet.art.acting);
  }

  add<Child extends Node>(child: Child): Child {
    child.remove();
    child.parent = this;
    this.added.push(child);
    this.children = [...this.children, child];
    return child;
  }
  drop(child: Node): void {
    if (!this.added.includes(child)) return;
    this.added = this.added.filter(c => c !== child);
    this.children = this.children.filter(c => c !== child);
    child.parent = undefined;
  }

  private shownThroughMask({ mask }: Node, x: number, y: number): boolean {
    const outline = mask && outlineAt(mask, this.frame);
    return !outline || inside(outline, x, y);
  }

  solidAt(x: number, y: number): boolean {
    return this.children.some(child => {
      if (!child.visible || !child.alpha) return false;
      const own = unapply(child.matrix(), x, y);
      return !!own && child.solidAt(own[0], own[1]) && this.shownThroughMask(child, x, y);
    });
  }

  /** Who takes a press at a point of this clip's space. */
  targetAt(x: number, y: number): Node | undefined {
    for (let i = this.children.length - 1; i >= 0; i--) {
      const child = this.children[i];
      if (!child.visible || !child.alpha || !child.mouseEnabled) continue;
      const own = unapply(child.matrix(), x, y);
      if (!own || !this.shownThroughMask(child, x, y)) continue;
      const clip = child instanceof Clip ? child : undefined;
      const target =
        clip?.mouseChildren && !clip.hitArea ? clip.targetAt(own[0], own[1]) : (clip?.hitArea ?? child).solidAt(own[0], own[1]) ? child : undefined;
      if (target) return target;
    }
    return undefined;
  }

  draw(list: DrawList, m: Matrix, alpha: number, tint: Tint | undefined): void {
    let clipped: string | null = null;
    for (const own of this.children) {
      const child = own.standIn ?? own;
      const faded = alpha * child.alpha;
      if (!child.visible || faded <= 0) continue;
      const outline = child.mask ? outlineAt(child.mask, this.frame) : null;
      if (outline !== clipped) {
        if (clipped) list.unclip();
        if (outline) list.clip(outline, m);
        clipped = outline;
      }
      const place = list.room();
      child.draw(list, times(m, child.matrix(place), place), faded, tint ?? child.tint);
    }
    if (clipped) list.unclip();
  }
}

function setNumbers(child: Node, numbers: readonly number[]): void {
  [child.x, child.y, child.scaleX, child.scaleY, child.skewX, child.skewY, child.regX, child.regY, child.alpha] = numbers;
}

/** Numbers go from key to key; each takes its value on the key's own frame. */
function move(child: Node, slot: Slot, from: Row, frame: number): void {
  const to = slot.rows[slot.rows.indexOf(from) + 1];
  let p = 0;
  if (to?.ease !== undefined && frame > from.frame) {
    p = (frame - from.frame) / (to.frame - from.frame);
    p *= 1 + to.ease * (1 - p);
  }
  for (const i of slot.moving) child[NUMBERS[i]] = p ? from.numbers[i] + (to.numbers[i] - from.numbers[i]) * p : from.numbers[i];
}
