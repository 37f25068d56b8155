import { type DrawItem, isFaint, outlineBox, Painter, type Surroundings } from '../stage/index.ts';
import { layer } from './layers.ts';
import { HEIGHT, WIDTH } from './scaling.ts';

/** Drawn so small, and then twice as large again and again, a picture is blurred on every browser. */
const SMALLEST = 25;
const LARGEST = 200;

/** What a phone's window has left beside the stage: the screen's own backdrop, blurred and a little deeper, as one still picture. */
export class Margins {
  private shown = '';
  constructor(private readonly pictures: Surroundings) {}

  /** they are painted anew */
  forget(): void {
    this.shown = '';
  }

  /** takes what the stage shows, from the back to the front, and whether a popup darkens it */
  show(items: readonly DrawItem[], darkened: boolean): void {
    layer('margins').classList.toggle('darkened', darkened);
    const end = items.findIndex(item => !this.spans(item));
    const backdrop = items.slice(0, end < 0 ? items.length : end);
    const shown = backdrop.map(item => (item.kind === 'picture' ? item.id : '')).join();
    if (!shown || shown === this.shown) return;
    this.shown = shown;

    const canvas = (width: number) => this.pictures.canvas(width, (width * HEIGHT) / WIDTH);
    let { surface, context } = canvas(LARGEST);
    const scale = LARGEST / WIDTH;
    new Painter(context, this.pictures, true).paint(backdrop, [scale, 0, 0, scale, 0, 0]);
    for (let width = SMALLEST; width <= LARGEST; width *= 2) {
      const next = canvas(width);
      next.context.imageSmoothingQuality = 'high';
      next.context.drawImage(surface, 0, 0, width, (width * HEIGHT) / WIDTH);
      ({ surface, context } = next);
    }
    // over itself it gets deeper, where a dark veil would make it grey
    context.globalCompositeOperation = 'multiply';
    context.globalAlpha = 0.45;
    context.drawImage(surface, 0, 0);
    layer('margins').replaceChildren(surface as HTMLCanvasElement);
  }

  /** a picture or a colour from the stage's left side to its right */
  private spans(item: DrawItem): boolean {
    const [left, right] = this.sides(item);
    return left <= 0 && right >= WIDTH;
  }
  private sides(item: DrawItem): readonly number[] {
    if (item.kind === 'picture') return [item.m[4], item.m[4] + item.m[0] * (this.pictures.image(item.id)?.width ?? 0)];
    if (item.kind !== 'shape' || isFaint(item.drawn)) return [0, 0];
    const [left, , right] = outlineBox(item.drawn.draw);
    return [left, right].map(x => item.m[4] + item.m[0] * x);
  }
}
