import type { Alias, ClipArt, Mode, Thing } from './art.ts';
import { Clip } from './clip.ts';
import { type Node, Picture, Shape } from './node.ts';
import { compile, type Row, type Sheet } from './sheet.ts';

/** What the stage must know of the pictures: never their pixels, so that the game runs before they are decoded. */
export interface Pictures {
  size(id: string): readonly [number, number] | undefined;
  /** whether a pixel is drawn */
  solid(id: string, x: number, y: number): boolean;
}

/** Every class of the game by its name. Clips are written down as data and made ready when the first one is created. */
export class Library<Game = unknown> {
  private readonly arts = new Map<string, ClipArt<never> | Alias>();
  private readonly sheets = new Map<string, Sheet>();
  /** names that somebody asked for and nobody defined: they show nothing */
  readonly missing = new Set<string>();

  constructor(
    readonly pictures: Pictures,
    /** handed to every script */
    public host: Game = undefined as Game,
  ) {}

  define(...classes: readonly (ClipArt<Game> | Alias)[]): this {
    for (const art of classes) {
      if (this.arts.has(art.name)) throw new Error(`The class ${art.name} is defined twice.`);
      this.arts.set(art.name, art as ClipArt<never> | Alias);
    }
    return this;
  }
  has(name: string): boolean {
    return this.arts.has(name) || !!this.pictures.size(name);
  }
  get names(): string[] {
    return [...this.arts.keys()];
  }
  /** the clip behind a name, whatever the order in which names came */
  art(name: string): ClipArt<never> | undefined {
    const art = this.arts.get(name);
    if (!art || !('same' in art)) return art;
    const same = this.art(art.same);
    return same && { ...same, name, bounds: art.bounds ?? same.bounds, scripts: art.quiet ? undefined : same.scripts };
  }

  create(name: string, mode?: Mode, start?: number, loop?: boolean): Clip {
    return new Clip(this.sheet(name), this as Library, mode, start, loop);
  }
  /** another instance of the same class that stands like the first, on the same frame */
  clone(clip: Clip): Clip {
    const { mode, startFrame, loop, x, y, scaleX, scaleY, skewX, skewY, regX, regY, alpha, visible, name, mouseEnabled, mouseChildren, buttonMode, tint } =
      clip;
    const copy = this.create(clip.className, mode, startFrame, loop);
    Object.assign(copy, { x, y, scaleX, scaleY, skewX, skewY, regX, regY, alpha, visible, name, mouseEnabled, mouseChildren, buttonMode, tint });
    copy.stopAt(clip.currentFrame);
    copy.playing = clip.playing;
    return copy;
  }

  /** a child as its parent's layer describes it */
  make(thing: Thing, row?: Row): Node {
    if ('draw' in thing) return new Shape(thing);
    if (!this.arts.has(thing.of) && this.pictures.size(thing.of)) return new Picture(thing.of, this.pictures);
    return new Clip(this.sheet(thing.of), this as Library, row?.mode, row?.start, row?.loop);
  }

  /** stands in where a scene lacks a child, so that scripts need not ask first */
  nobody(): Clip {
    return new Clip(empty, this as Library);
  }

  /** a clip's layers, made ready to play */
  sheet(name: string): Sheet {
    let sheet = this.sheets.get(name);
    if (!sheet) {
      const art = this.art(name);
      const picture = !art && this.pictures.size(name);
      sheet = compile(art ?? { name, layers: picture ? [{ of: name }] : [] });
      // who is missing may still come
      if (art || picture) this.sheets.set(name, sheet);
      else this.missing.add(name);
    }
    return sheet;
  }
}

const empty = compile({ name: '' });
