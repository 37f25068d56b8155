/** The game on its stage: the big part of the code, fetched like the pictures while the page says how far it is. */
import { first, level } from '../controller/first.ts';
import { startController } from '../controller/index.ts';
import type { Game } from '../library/game.ts';
import { fileId } from '../library/given-ids.ts';
import { type Level, stretchOf } from '../library/level.ts';
import * as outlines from '../library/outlines.ts';
import { pictureSizes } from '../library/picture-sizes.ts';
import type { Ads, Controls } from '../library/shell.ts';
import { isHeardIn, type SoundId, sounds } from '../library/sounds.ts';
import { decoders } from '../stage/decode.ts';
import {
  type Clip,
  type DrawItem,
  type Frames,
  itemsOf,
  Library,
  listenTo,
  PagePictures,
  type Reach,
  Redrawn,
  Repainter,
  reachOf,
  Stage,
  Ticker,
} from '../stage/index.ts';
import type { SoundPlayer } from '../stage/sound.ts';
import { layer, showBlackPatch, showPreloader } from './layers.ts';
import { type FullScreen, LinkBar } from './link-bar.ts';
import type { Coming, Files } from './load.ts';
import { Margins } from './margins.ts';
import { type Page, together } from './page.ts';
import { HEIGHT, WIDTH } from './scaling.ts';

export interface Around {
  page: Page;
  player: SoundPlayer;
  ads: Ads;
  fullScreen: FullScreen;
  isAPK: boolean;
}

/** they start while the pictures are on their way */
const decode = decoders();

/** a class of the stage and, where that isn't all, which of its frames */
type Shown = readonly [name: string, frames?: Frames];

/** behaves like a file that is here already */
const asFile = (coming: Coming) => ({ size: coming.bytes, arrayBuffer: async () => (await coming.file)!.arrayBuffer() }) as Blob;

/** Firefox asks again for code that it has lost only under another address. Its error tells the old one. */
async function importAnew(error: unknown): Promise<typeof import('../controller/all.ts')> {
  const address = /\w+:\/\/\S+/.exec(String(error));
  if (!address) throw error;
  return import(/* @vite-ignore */ `${address}?${Date.now()}`);
}

/** They tell which parts of a picture can be touched. Without them, or with broken ones, all of it can. */
function loadOutlines(file: ArrayBuffer | undefined): void {
  try {
    if (!file) throw new Error('there is no file');
    outlines.load(file);
  } catch (error) {
    console.warn(`The game goes on without outlines: ${error}`);
  }
}

export class Play {
  readonly library: Library<Game>;
  readonly stage: Stage;
  readonly links: LinkBar;
  private readonly pictures: PagePictures;
  private readonly painter: Repainter;
  private readonly margins: Margins;
  private readonly canvas = layer('canvas') as HTMLCanvasElement;
  private readonly context = this.canvas.getContext('2d')!;
  /** pixels of a stage unit */
  private scale: readonly [number, number] = [1, 1];
  /** for which the pictures are decoded */
  private density = this.scale;
  /** what is on the stage, from the back to the front, and whether its pictures are there */
  private screens: readonly Shown[] = [['Welcome']];
  private ready = true;
  /** what the topmost screen stands before */
  private behind: readonly DrawItem[] | undefined = undefined;
  /** what is drawn now, and what was drawn before */
  private readonly lists = [new Redrawn(), new Redrawn()];
  /** will be seen soon */
  private coming: readonly Shown[] = [];
  /** their pictures, by screen */
  private readonly reaches = new Map<string, Promise<Reach>>();
  private game: ReturnType<typeof startController> | undefined = undefined;
  /** All five have their places; the later ones come while the first is played. */
  private readonly levels: Level[] = Object.assign(Array(5), [level]);

  constructor(
    private readonly around: Around,
    readonly files: Files,
  ) {
    const { page, player, fullScreen, isAPK } = around;
    loadOutlines(files.outlines);
    this.pictures = new PagePictures(outlines.pictures, decode);
    for (const id of Object.keys(pictureSizes)) {
      const picture = files.images.get(fileId(id));
      if (picture) this.pictures.keep(id, picture);
    }
    for (const [id, coming] of files.sounds) player.add(id, { ...sounds[id as SoundId], file: asFile(coming) });

    this.library = new Library<Game>(outlines.pictures).define(...first);
    this.stage = new Stage(this.library);
    this.links = new LinkBar(page, this.library, fullScreen, isAPK);
    this.painter = new Repainter(this.context, this.pictures);
    this.margins = new Margins(this.pictures);
    // while nobody saw it, or the graphics chip was lost, the canvas may have been emptied
    document.addEventListener('visibilitychange', () => this.painter.forget());
    this.canvas.addEventListener('contextrestored', () => this.painter.forget());
    listenTo(this.canvas, this.stage, (x, y) => {
      const { left, top, width, height } = this.canvas.getBoundingClientRect();
      return [((x - left) / width) * WIDTH, ((y - top) / height) * HEIGHT];
    });
  }

  /** Decodes what is seen now, and then what comes soon, for a stage of this size. */
  prepare(density = this.density): Promise<void> {
    this.density = density;
    // a screen that has just come onto the stage isn't drawn yet
    const [now, soon] = [this.screens, [...this.onStage(), ...this.coming, ...this.next()]].map(screens =>
      Promise.all(screens.map(screen => this.reach(screen))),
    );
    return this.pictures.prepare(density, now, soon);
  }
  /** Sought once: when all pictures are there, a level goes on without a halt. */
  private reach(screen: Shown): Promise<Reach> {
    const key = screen.join();
    const reach = this.reaches.get(key) ?? reachOf(this.library, ...screen);
    this.reaches.set(key, reach);
    return reach;
  }
  /** Where the title or a popup leads: the next card, after the last level the end, and from there the title; or the same level once more. */
  private next(): readonly Shown[] {
    if (!this.game || this.early) return [];
    const { currentLevel, currentStep, level, levelUp, maxLevel } = this.game;
    // a level that is played needs the room for itself
    if (currentStep && !levelUp) return level?.rests?.includes(currentStep.currentFrame) ? [stretchOf(level, currentStep.currentFrame + 1)] : [];
    const next = currentStep ? currentLevel : currentLevel - 1;
    const again = currentStep && level ? [stretchOf(level, 0)] : [];
    return [next < maxLevel ? ['LevelInstruction', [next, next]] : [currentStep ? 'YouWinScreen' : 'Welcome'], ...again];
  }
  /** The screens lie on the game itself, which shows nothing. */
  private onStage(): readonly Shown[] {
    return (this.stage.root.children as readonly Clip[]).slice(1).map(({ className, currentFrame }) => this.shown(className, currentFrame));
  }
  /** what to have ready of a class that stands on a frame */
  private shown(className: string, frame: number): Shown {
    const level = this.levels.find(level => level?.scene === className);
    if (level) return stretchOf(level, frame);
    return className === 'LevelInstruction' ? [className, [frame, frame]] : [className];
  }
  rescale(scale: readonly [number, number]): void {
    this.scale = scale;
    // behind the portrait hint nobody sees how sharp they are
    if (this.around.page.lockGame === null) void this.prepare(scale).then(() => this.painter.forget());
    this.painter.forget();
    this.draw();
  }

  /** The first tick opens the welcome screen. */
  begin(): Game & Controls {
    const services = {
      showBlackPatch,
      showMouse: () => document.body.classList.remove('pointerless'),
      hideMouse: () => document.body.classList.add('pointerless'),
      getReady: (className: string) => {
        this.coming = [this.shown(className, 0)];
        // its card leaves time to make all of its clips ready, also those of later parts
        void this.prepare().then(() => this.reach([className]));
        void this.around.player.getReady(id => isHeardIn(this.game!.currentLevel, id as SoundId));
      },
    };
    this.game = startController(together(this.around.page, this.around.ads, this.links, services, { library: this.library, stage: this.stage }), {
      levels: this.levels,
    });
    // the title leaves time to make the first level's clips ready
    if (this.game.level) void this.reach([this.game.level.scene]);
    return this.game;
  }

  async bringLevels(): Promise<void> {
    const { classes, levels, givenNames } = await import('../controller/all.ts').catch(importAnew);
    this.library.define(...classes.slice(first.length), ...givenNames);
    Object.assign(this.levels, levels);
    this.reaches.clear();
    void this.prepare();
  }
  /** Whoever has done the first level before the others are here, or is sent straight to one of them, waits. */
  private get early(): boolean {
    return !this.levels[1] && !!this.game && (this.game.currentLevel > 1 || !!this.game.levelUp);
  }

  fnStartAnimation(tooSlow: () => void): void {
    // the title is there before anybody looks
    this.stage.tick();
    const ticker = new Ticker(
      // behind its curtain a level stands still
      () => this.ready && !this.early && !this.around.page.Paused && this.stage.tick(),
      () => this.draw(),
      // the canvas is empty until it is painted anew
      () => this.ready && tooSlow(),
    );
    const frame = (now: number) => {
      requestAnimationFrame(frame);
      ticker.frame(now);
    };
    requestAnimationFrame(frame);
  }

  /** Draws what the stage shows. A new screen begins when its pictures are there: until then the one before stays in view. */
  draw(): void {
    const screens = this.onStage();
    if (screens.join() !== this.screens.join()) {
      this.screens = screens;
      this.behind = undefined;
      this.coming = this.coming.filter(([name]) => !screens.some(screen => screen[0] === name));
      this.ready = false;
      void this.prepare().then(() => {
        if (this.ready || screens !== this.screens) return;
        this.ready = true;
        this.painter.forget();
      });
    }
    const { early } = this;
    this.canvas.style.pointerEvents = this.ready && !early ? '' : 'none';
    // a child may be quicker than the network
    const { gameStarted, Paused, lockGame } = this.around.page;
    showPreloader((early || (!this.ready && !this.files.complete)) && gameStarted && !Paused);
    // nor is anything seen behind the portrait hint
    if (!this.ready || lockGame) return;
    const items = this.items();
    this.margins.show(items, !!this.behind?.length);
    this.painter.paint(items, this.scale);
  }
  /** Behind a popup everything stands still. */
  private items(): readonly DrawItem[] {
    const screens = this.stage.root.children as readonly Clip[];
    this.behind ??= screens.slice(0, -1).flatMap(screen => itemsOf(screen));
    // the painter still compares with the picture before
    this.lists.reverse();
    const [list] = this.lists;
    list.clear();
    list.items.push(...this.behind);
    for (const screen of screens.slice(-1)) itemsOf(screen, undefined, list);
    return list.items;
  }
}
