import type { Drawn, Fill, Tint } from './art.ts';
import type { DrawItem } from './draw-list.ts';
import { type Matrix, room, times } from './matrix.ts';

/** An image as it was decoded, perhaps smaller than the picture it shows. */
export interface Image {
  source: CanvasImageSource;
  width: number;
  height: number;
  /** pixels of the source for a unit of the picture, unless it is 1 */
  density?: number;
  /** it has no clear parts: nothing shows through */
  opaque?: boolean;
}
type Canvas = CanvasRenderingContext2D;

/** What differs between a page and a canvas library. */
export interface Surroundings {
  /** the decoded image of a picture, or none yet: it then draws nothing */
  image(id: string): Image | undefined;
  path(outline: string): Path2D;
  /** an empty drawing surface; "read" if its pixels will be asked for */
  canvas(width: number, height: number, read?: boolean): { surface: CanvasImageSource; context: Canvas };
}

const fills = new WeakMap<Drawn, string | CanvasGradient>();
function fillOf(canvas: Canvas, drawn: Drawn): string | CanvasGradient {
  let fill = fills.get(drawn);
  if (!fill) fills.set(drawn, (fill = typeof drawn.fill === 'string' ? drawn.fill : gradient(canvas, drawn.fill)));
  return fill;
}
function gradient(canvas: Canvas, { from, to, stops }: Exclude<Fill, string>): CanvasGradient {
  const [x, y, r] = from;
  const [u, v, s] = to;
  const made = r === undefined ? canvas.createLinearGradient(x, y, u, v) : canvas.createRadialGradient(x, y, r, u, v, s ?? 0);
  for (const [at, colour] of stops) made.addColorStop(at, colour);
  return made;
}

const placed = room();

type Mask = Extract<DrawItem, { kind: 'clip' }>;
/** the masks that are open at a place in a list */
function masksAt(items: readonly DrawItem[], place: number): Mask[] {
  const masks: Mask[] = [];
  for (let i = 0; i < place; i++) {
    const item = items[i];
    if (item.kind === 'clip') masks.push(item);
    else if (item.kind === 'unclip') masks.pop();
  }
  return masks;
}

/** There to be pressed, not to be seen. */
export const isFaint = ({ fill }: Drawn): boolean => typeof fill === 'string' && /, ?0?\.00\d*\)$/.test(fill);

/** Paints a flat draw list on a 2-D canvas. */
export class Painter {
  private readonly paths = new Map<string, Path2D>();
  private readonly tinted = new Map<string, Image>();
  constructor(
    private readonly canvas: Canvas,
    private readonly around: Surroundings,
    /** for a picture that is blurred anyway: a browser keeps smaller copies of all that it shrinks well */
    private readonly coarse = false,
  ) {}

  /** "base" takes stage units to pixels of the canvas. What is masked stays masked, wherever painting begins or ends. */
  paint(items: readonly DrawItem[], base: Matrix, from = 0, to = items.length): void {
    const { canvas } = this;
    const pixels = base[0] * base[3];
    const place = (m: Matrix) => {
      times(base, m, placed);
      canvas.setTransform(placed[0], placed[1], placed[2], placed[3], placed[4], placed[5]);
    };
    let masks = 0;
    const mask = ({ m, outline }: Mask) => {
      masks++;
      canvas.save();
      place(m);
      canvas.clip(this.path(outline));
    };
    for (const open of masksAt(items, from)) mask(open);
    for (let i = from; i < to; i++) {
      const item = items[i];
      if (item.kind === 'unclip') {
        masks--;
        canvas.restore();
      } else if (item.kind === 'clip') mask(item);
      else {
        canvas.globalAlpha = item.alpha;
        if (item.kind === 'shape') {
          if (isFaint(item.drawn)) continue;
          place(item.m);
          canvas.fillStyle = item.tint ? tintedFill(item.drawn, item.tint) : fillOf(canvas, item.drawn);
          canvas.fill(this.path(item.drawn.draw));
        } else {
          const image = item.tint ? this.inColour(item.id, item.tint) : this.around.image(item.id);
          if (!image) continue;
          const { m } = item;
          place(m);
          // "low" is twice as fast, but shows edges where a picture shrinks to less than two thirds
          const shrunk = Math.abs((m[0] * m[3] - m[1] * m[2]) * pixels) < 0.4 * (image.density ?? 1) ** 2;
          canvas.imageSmoothingQuality = shrunk && !this.coarse ? 'medium' : 'low';
          canvas.drawImage(image.source, 0, 0, image.width, image.height);
        }
      }
    }
    while (masks--) canvas.restore();
    canvas.globalAlpha = 1;
    canvas.setTransform(1, 0, 0, 1, 0, 0);
  }

  private path(outline: string): Path2D {
    let path = this.paths.get(outline);
    if (!path) this.paths.set(outline, (path = this.around.path(outline)));
    return path;
  }

  /** Canvas filters cost a hundred times a plain drawing, so a picture is coloured once and kept. */
  private inColour(id: string, tint: Tint): Image | undefined {
    const key = id + JSON.stringify(tint);
    const kept = this.tinted.get(key);
    if (kept) return kept;
    const image = this.around.image(id);
    if (!image) return undefined;
    // as many pixels as it has itself
    const { density = 1 } = image;
    const [width, height] = [image.width, image.height].map(side => Math.ceil(side * density));
    const { surface, context } = this.around.canvas(width, height, true);
    context.drawImage(image.source, 0, 0, width, height);
    const pixels = context.getImageData(0, 0, width, height);
    recolourAll(pixels.data, tint);
    context.putImageData(pixels, 0, 0);
    const made = { ...image, source: surface, opaque: false };
    this.tinted.set(key, made);
    return made;
  }
  /** forgets coloured pictures, as their screen goes */
  forget(): void {
    this.tinted.clear();
  }
}

type Colour = [number, number, number];
function recolour(tint: Tint): (r: number, g: number, b: number) => Colour {
  if ('multiply' in tint || 'add' in tint) {
    const { multiply = [255, 255, 255], add = [0, 0, 0] } = tint as { multiply?: readonly number[]; add?: readonly number[] };
    return (...c) => c.map((value, i) => (value * multiply[i]) / 255 + add[i]) as Colour;
  }
  const { brightness = 0, contrast = 0, saturation = 0, hue = 0 } = tint as { brightness?: number; contrast?: number; saturation?: number; hue?: number };
  const c = 1 + contrast / 100;
  const s = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;
  const [cos, sin] = [Math.cos((hue * Math.PI) / 180), Math.sin((hue * Math.PI) / 180)];
  return (...rgb) => {
    const [r, g, b] = rgb.map(value => (value + brightness - 127) * c + 127);
    const grey = 0.3086 * r + 0.6094 * g + 0.082 * b;
    const [x, y, z] = [r, g, b].map(value => grey + (value - grey) * s);
    const l = 0.213 * x + 0.715 * y + 0.072 * z;
    return [
      l + cos * (x - l) + sin * (-0.213 * x - 0.715 * y + 0.928 * z),
      l + cos * (y - l) + sin * (0.143 * x + 0.14 * y - 0.283 * z),
      l + cos * (z - l) + sin * (-0.787 * x + 0.715 * y + 0.072 * z),
    ];
  };
}
/** A large picture has a million pixels. Every tint adds up what each channel gives, so it is asked only what that is. */
function recolourAll(pixels: Uint8ClampedArray, tint: Tint): void {
  const colour = recolour(tint);
  const none = colour(0, 0, 0);
  const [red, green, blue] = [colour(1, 0, 0), colour(0, 1, 0), colour(0, 0, 1)].map(full => full.map((value, i) => value - none[i]));
  for (let i = 0; i < pixels.length; i += 4) {
    const [r, g, b] = [pixels[i], pixels[i + 1], pixels[i + 2]];
    for (let c = 0; c < 3; c++) pixels[i + c] = none[c] + r * red[c] + g * green[c] + b * blue[c];
  }
}
function tintedFill(drawn: Drawn, tint: Tint): string {
  const hex = typeof drawn.fill === 'string' && /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})/i.exec(drawn.fill);
  if (!hex) return typeof drawn.fill === 'string' ? drawn.fill : drawn.fill.stops[0][1];
  const [r, g, b] = recolour(tint)(...(hex.slice(1).map(h => Number.parseInt(h, 16)) as Colour));
  return `rgb(${r} ${g} ${b})`;
}
