import type { DrawItem } from './draw-list.ts';
import { Painter, type Surroundings } from './painter.ts';
import { extentOf, seenOf } from './seen.ts';

/** What has stood still for so many pictures is kept. */
const SPELL = 12;

const what = (item: DrawItem) => (item.kind === 'picture' ? item.id : item.kind === 'shape' ? item.drawn : item.kind === 'clip' ? item.outline : '');
function isSame(a: DrawItem, b: DrawItem): boolean {
  if (a === b) return true;
  if (a.kind !== b.kind || what(a) !== what(b)) return false;
  if ('m' in a && 'm' in b) for (let i = 0; i < 6; i++) if (a.m[i] !== b.m[i]) return false;
  return !('alpha' in a && 'alpha' in b) || (a.alpha === b.alpha && a.tint === b.tint);
}

/** left, top, right and bottom, in stage units */
type Area = [number, number, number, number];

/**
 * Paints one canvas again and again. What stands still at the back of the stage is painted once, kept and copied; where
 * nothing has moved, nothing is done.
 */
export class Repainter {
  private readonly painter: Painter;
  private kept: ReturnType<Surroundings['canvas']> | undefined;
  /** how many of the first items the kept picture shows */
  private keeps = 0;
  private before: readonly DrawItem[] = [];
  /** how many of the first items have stood still in this spell, and did in the last one */
  private still = Number.POSITIVE_INFINITY;
  private stood = Number.POSITIVE_INFINITY;
  private pictures = 0;

  constructor(
    private readonly context: CanvasRenderingContext2D,
    private readonly around: Surroundings,
  ) {
    this.painter = new Painter(context, around);
  }

  /** to be called when the canvas has lost its picture, or when pictures have been decoded anew */
  forget(): void {
    this.painter.forget();
    this.before = [];
    this.still = this.stood = Number.POSITIVE_INFINITY;
    this.keeps = 0;
  }

  /** "scale" has pixels of a stage unit, across and down */
  paint(all: readonly DrawItem[], [x, y]: readonly [number, number]): void {
    const { context, before } = this;
    const { width, height } = context.canvas;
    const items = seenOf(all, this.around.image, [width / x, height / y]);
    const moved = items.findIndex((item, i) => i >= before.length || !isSame(item, before[i]));
    const same = moved < 0 ? items.length : moved;
    if (++this.pictures % SPELL === 0) [this.stood, this.still] = [this.still, Number.POSITIVE_INFINITY];
    this.before = items;
    if (same === items.length && same === before.length) return;
    if (before.length) this.still = Math.min(this.still, same);

    const paint = (from: number, to?: number) => this.painter.paint(items, [x, 0, 0, y, 0, 0], from, to);
    // the first picture of a screen tells nothing of what moves
    const still = before.length ? Math.min(this.still, this.stood) : 0;
    if (still < this.keeps) this.keeps = 0;
    context.save();
    // most that moves does so in a part of the stage
    if (before.length && still <= this.keeps) this.clipTo(this.changed(before, items), [x, y]);
    context.clearRect(0, 0, width, height);
    if (this.kept && this.keeps) context.drawImage(this.kept.surface, 0, 0);
    if (still > this.keeps) {
      // half painted, the canvas shows just what is to be kept
      paint(this.keeps, still);
      this.keep();
      this.keeps = still;
    }
    paint(this.keeps);
    context.restore();
  }
  /** the box around all that isn't as it was */
  private changed(before: readonly DrawItem[], items: readonly DrawItem[]): Area {
    const area: Area = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY, 0, 0];
    const add = (item: DrawItem | undefined) => {
      const box = item && item.kind !== 'unclip' && extentOf(item, this.around.image);
      if (!box) return;
      area[0] = Math.min(area[0], box.left);
      area[1] = Math.min(area[1], box.top);
      area[2] = Math.max(area[2], box.right);
      area[3] = Math.max(area[3], box.bottom);
    };
    for (let i = 0; i < Math.max(before.length, items.length); i++) {
      if (before[i] && items[i] && isSame(before[i], items[i])) continue;
      add(before[i]);
      add(items[i]);
    }
    return area;
  }
  /** whole pixels, and one more for soft edges */
  private clipTo([left, top, right, bottom]: Area, [x, y]: readonly [number, number]): void {
    const { context } = this;
    const [l, t] = [Math.floor(left * x) - 1, Math.floor(top * y) - 1];
    context.beginPath();
    context.rect(l, t, Math.ceil(right * x) + 1 - l, Math.ceil(bottom * y) + 1 - t);
    context.clip();
  }
  private keep(): void {
    const { canvas } = this.context;
    const { width, height } = this.kept?.context.canvas ?? {};
    if (!this.kept || width !== canvas.width || height !== canvas.height) this.kept = this.around.canvas(canvas.width, canvas.height);
    this.kept.context.globalCompositeOperation = 'copy';
    this.kept.context.drawImage(canvas, 0, 0);
  }
}
