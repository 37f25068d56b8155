import { decoders } from './decode.ts';
import type { Pictures } from './library.ts';
import type { Image, Surroundings } from './painter.ts';
import type { Reach } from './reach.ts';

/** pixels of the canvas for a unit of the stage, across and down */
type Density = readonly [number, number];

/** How large a picture is decoded, across and down. On coarse screens turned parts need more pixels than they cover to stay crisp; what must grow grows here once. */
function sizeFor(scale: number, density: Density): Density {
  const most = Math.max(...density);
  // a whole background, pixel for pixel, is copied fifty times as fast as one that is stretched
  if (scale === 1 && most <= 2.5) return density;
  const drawn = scale * most;
  const size = drawn < 1 ? Math.min(1, scale * Math.max(1.4, most)) : Math.min(2, drawn);
  return [size, size];
}

/** Whether a picture has no clear parts, by the first bytes of its file: a photograph has none, and a drawing without any is saved without room for them. */
export const isOpaque = (file: Uint8Array): boolean => file[0] === 0xff || file[25] === 2;
/** The same bytes tell how many pixels a drawing has across; a photograph doesn't say it so soon. */
const widthOf = (file: Uint8Array): number => (file[0] === 0xff ? Number.POSITIVE_INFINITY : (file[18] << 8) | file[19]);

/** asked for whenever it is decoded */
type PictureFile = { readonly file: Promise<ArrayBuffer | undefined> };

const AT_ONCE = 4;
/** Larger than so many times its size, a picture is decoded anew, once there is time. */
const SPARE = 1.2;
/** in its own pixels: only such a picture can hide much, and takes much */
const LARGE = 100_000;

/**
 * A page's pictures: kept as the small files that they came in, and decoded for the screens that show them, at the very
 * size at which they are drawn. A canvas without a graphics chip paints them so in less than half the time.
 */
export class PagePictures implements Surroundings {
  private readonly files = new Map<string, PictureFile>();
  private readonly decoded = new Map<string, Image & { source: ImageBitmap; size: number; screen: string }>();
  private readonly coming = new Map<string, Promise<void>>();
  private density: Density = [1, 1];
  private latest = 0;

  constructor(
    private readonly pictures: Pick<Pictures, 'size'>,
    private readonly decodeFile = decoders(),
  ) {}

  /** The file may still be on its way: whoever needs it waits. */
  keep(id: string, file: PictureFile): void {
    this.files.set(id, file);
  }

  /** Decodes all that is seen now; then others make room for what will be soon. */
  async prepare(density: Density, now: Promise<readonly Reach[]>, soon: Promise<readonly Reach[]> = Promise.resolve([])): Promise<void> {
    const call = ++this.latest;
    this.density = density;
    const seen = await now;
    await this.decodeAll(seen);
    void soon.then(async coming => {
      const wanted = [...seen, ...coming];
      const isLatest = () => call === this.latest;
      const forgetOthers = () => isLatest() && this.forget(id => !wanted.some(reach => reach.has(id)));
      forgetOthers();
      await this.decodeAll(wanted, SPARE, isLatest);
      // some may have been on their way
      forgetOthers();
    });
  }
  private async decodeAll(classes: readonly Reach[], spare = Number.POSITIVE_INFINITY, wanted = () => true): Promise<void> {
    const scales = new Map<string, number>();
    for (const reach of classes) for (const [id, scale] of reach) scales.set(id, Math.max(scale, scales.get(id) ?? 0));
    // each takes its full size for a moment
    const waiting = [...scales];
    const next = async (): Promise<void> => {
      const one = wanted() && waiting.pop();
      if (one) return this.decode(...one, spare).then(next);
    };
    await Promise.all(Array.from({ length: AT_ONCE }, next));
  }
  /** All may be empty: each is decoded anew as it is prepared, and stays in view until then. */
  doubt(): void {
    for (const picture of this.decoded.values()) picture.screen = '';
  }
  private forget(which: (id: string) => boolean): void {
    for (const [id, { source }] of this.decoded)
      if (which(id)) {
        source.close();
        this.decoded.delete(id);
      }
  }

  private decode(id: string, scale: number, spare = Number.POSITIVE_INFINITY): Promise<void> {
    const size = sizeFor(scale, this.density);
    const key = `${id} ${size}`;
    const known = this.decoded.get(id);
    // nobody waits for one that was shown larger a moment ago
    if (known?.screen === `${this.density}` && known.size >= size[0] && known.size <= spare * size[0]) return Promise.resolve();
    const coming = this.coming.get(key) ?? this.make(id, size).finally(() => this.coming.delete(key));
    this.coming.set(key, coming);
    return coming;
  }
  private async make(id: string, asked: Density): Promise<void> {
    const screen = `${this.density}`;
    const file = await this.files.get(id)?.file;
    const [width, height] = this.pictures.size(id) ?? [];
    if (!file || !width || !height) return;
    const head = width * height > LARGE ? new Uint8Array(file) : undefined;
    // more pixels than its file has would only fill the memory
    const most = head ? widthOf(head) / width : Number.POSITIVE_INFINITY;
    const [across, down] = asked.map(size => Math.min(size, most));
    const [resizeWidth, resizeHeight] = [width * across, height * down].map(side => Math.max(1, Math.round(side)));
    const source = await this.decodeFile(file, { resizeWidth, resizeHeight, resizeQuality: 'high' });
    if (!source) {
      this.files.delete(id); // broken: it stays unseen, and the game goes on
      return;
    }
    this.decoded.get(id)?.source.close();
    this.decoded.set(id, { source, width, height, density: across, opaque: !!head && isOpaque(head), size: asked[0], screen });
  }

  /** One that nobody prepared is decoded when it is first asked for, and shows a moment later. */
  image = (id: string): Image | undefined => {
    const image = this.decoded.get(id);
    if (!image) void this.decode(id, 1);
    return image;
  };
  path = (outline: string): Path2D => new Path2D(outline);
  canvas = (width: number, height: number, willReadFrequently = false) => {
    const surface = Object.assign(document.createElement('canvas'), { width, height });
    return { surface, context: surface.getContext('2d', { willReadFrequently })! };
  };
}
