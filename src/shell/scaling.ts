import { layer, show, showBlackPatch } from './layers.ts';
import type { Page } from './page.ts';

export const WIDTH = 800;
export const HEIGHT = 480;
/** 3 fills the window as far as shapes allow, 1 keeps the shape */
export type ScaleType = 1 | 3;

/** no phone is so long, in pixels of the page */
const TABLET = 960;
/** how much longer one side may be drawn than the other before everybody looks too wide or too thin */
const MOST: Readonly<Record<ScaleType, number>> = { 1: 1, 3: 1.1 };

/** To the fraction: innerWidth and innerHeight are rounded, and a zoomed page would be blurred. */
export function windowSize(): [width: number, height: number] {
  const { width, height } = layer('container').getBoundingClientRect();
  return [width, height];
}

/** How large the stage is shown, in pixels of the page, and how many of the screen's pixels a unit gets. */
export function stretched(type: ScaleType, width: number, height: number, pixelRatio = 1) {
  const most = MOST[type] * Math.min(width / WIDTH, height / HEIGHT);
  const side = (units: number, window: number) => {
    const scale = Math.min(window / units, most);
    // a fraction may come out a hair below its whole number
    const pixels = Math.floor(units * scale * pixelRatio + 0.1);
    // where it ends within the window, it ends on a whole pixel: else all of it would be blurred
    return { scale: pixelRatio * scale, pixels, shown: scale < window / units ? pixels / pixelRatio : window };
  };
  const [x, y] = [side(WIDTH, width), side(HEIGHT, height)];
  return { shown: [x.shown, y.shown], buffer: [x.pixels, y.pixels], scale: [x.scale, y.scale] } as const;
}

/** Keeps the stage as large as the window, and the game to landscape. */
export class Scaling {
  /** the canvas gets at most so many pixels for each of the page */
  private most = Number.POSITIVE_INFINITY;
  private type: ScaleType = 1;
  private listening = false;

  constructor(
    private readonly page: Page,
    /** has pixels of a stage unit; the drawing is gone when its surface changes */
    private readonly rescale: (scale: readonly [number, number]) => void,
    /** where the web page still waits for its player, the splash comes back with landscape */
    private readonly waiting: () => void = () => {},
  ) {}

  makeResponsive(type: ScaleType): void {
    this.type = type;
    if (!this.listening) addEventListener('resize', () => this.resizeCanvas());
    this.listening = true;
    this.resizeCanvas();
  }
  resizeCanvas(): void {
    setTimeout(() => this.run(), 100);
  }

  /** Without a graphics chip a tablet's screen has too many pixels to paint in time: then half of them must do. A phone has few enough. */
  coarsen(): void {
    const now = Math.min(devicePixelRatio, this.most);
    if (now <= 1 || Math.max(innerWidth, innerHeight) < TABLET) return;
    this.most = Math.max(1, 0.7 * now);
    this.run();
  }

  private run(): void {
    const { shown, buffer, scale } = stretched(this.type, ...windowSize(), Math.min(devicePixelRatio || 1, this.most));
    const canvas = layer('canvas') as HTMLCanvasElement;
    if (canvas.width !== buffer[0] || canvas.height !== buffer[1]) [canvas.width, canvas.height] = buffer;
    for (const id of ['canvas', 'animation_container', 'dom_overlay_container', 'preloader_wynna', 'splash-screen', 'portraitHint'] as const)
      Object.assign(layer(id).style, { width: `${shown[0]}px`, height: `${shown[1]}px` });
    show('margins', this.type === 3);
    const { clientWidth, clientHeight } = layer('container');
    this.turn(clientHeight > clientWidth);
    this.rescale(scale);
  }

  private turn(portrait: boolean): void {
    const { page } = this;
    page.gameMode = portrait ? 'portrait' : 'landscape';
    show('portraitHint', portrait);
    if (portrait) {
      show('splash-screen', false);
      showBlackPatch(1);
      if (page.lockGame === null) page.mute();
      page.lockGame = 1;
      return;
    }
    if (!page.gameStarted) this.waiting();
    if (page.lockGame === null) return;
    page.lockGame = null;
    page.unmute();
    if (page.Paused) showBlackPatch(2);
  }
}
