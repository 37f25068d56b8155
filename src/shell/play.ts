/** The game on its stage: the big part of the code, fetched like the pictures while the page says how far it is. */
import { first } from '../controller/first.ts';
import { startController } from '../controller/index.ts';
import type { Game } from '../library/game.ts';
import { fileId } from '../library/given-ids.ts';
import * as outlines from '../library/outlines.ts';
import { pictureSizes } from '../library/picture-sizes.ts';
import type { Ads, Controls } from '../library/shell.ts';
import { isHeardIn, type SoundId, sounds } from '../library/sounds.ts';
import { decoders } from '../stage/decode.ts';
import { type Clip, type DrawItem, itemsOf, Library, listenTo, PagePictures, Redrawn, Repainter, Stage, Ticker } from '../stage/index.ts';
import type { SoundPlayer } from '../stage/sound.ts';
import { InView } from './in-view.ts';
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

/** behaves like a file that is here already */
const asFile = (coming: Coming) => ({ size: coming.bytes, arrayBuffer: () => coming.file }) as Blob;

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
  readonly inView: InView;
  private readonly painter: Repainter;
  private readonly margins: Margins;
  private readonly canvas = layer('canvas') as HTMLCanvasElement;
  private readonly context = this.canvas.getContext('2d')!;
  /** pixels of a stage unit */
  private scale: readonly [number, number] = [1, 1];
  /** the pictures of what is on the stage are there */
  private ready = true;
  /** what the topmost screen stands before */
  private behind: readonly DrawItem[] | undefined = undefined;
  /** what is drawn now, and what was drawn before */
  private readonly lists = [new Redrawn(), new Redrawn()];

  constructor(
    private readonly around: Around,
    readonly files: Files,
  ) {
    const { page, player, fullScreen, isAPK } = around;
    loadOutlines(files.outlines);
    const pictures = new PagePictures(outlines.pictures, decode);
    for (const id of Object.keys(pictureSizes)) {
      const picture = files.images.get(fileId(id));
      if (picture) pictures.keep(id, picture);
    }
    for (const [id, coming] of files.sounds) player.add(id, { ...sounds[id as SoundId], file: asFile(coming) });

    this.library = new Library<Game>(outlines.pictures).define(...first);
    this.stage = new Stage(this.library);
    this.inView = new InView(this.library, this.stage, pictures);
    this.links = new LinkBar(page, this.library, fullScreen, isAPK);
    this.painter = new Repainter(this.context, pictures);
    this.margins = new Margins(pictures);
    // while nobody looked, an iPad may have emptied the canvas, and every picture with it
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) return;
      pictures.doubt();
      // until the game begins, the loading page is in view
      if (this.inView.game) this.rescale(this.scale);
    });
    this.canvas.addEventListener('contextrestored', () => this.painter.forget());
    listenTo(this.canvas, this.stage, (x, y) => {
      const { left, top, width, height } = this.canvas.getBoundingClientRect();
      return [((x - left) / width) * WIDTH, ((y - top) / height) * HEIGHT];
    });
  }

  rescale(scale: readonly [number, number]): void {
    this.scale = scale;
    // behind the portrait hint nobody sees how sharp they are
    if (this.around.page.lockGame === null)
      void this.inView.prepare(scale).then(() => {
        this.painter.forget();
        this.margins.forget();
      });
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
        this.inView.announce(className);
        void this.around.player.getReady(id => isHeardIn(game.currentLevel, id as SoundId));
      },
    };
    const game = startController(together(this.around.page, this.around.ads, this.links, services, { library: this.library, stage: this.stage }), {
      levels: this.inView.levels,
    });
    // the title leaves time to make the first level's clips ready
    if (game.level) void this.inView.reach([game.level.scene]);
    return (this.inView.game = game);
  }

  async bringLevels(): Promise<void> {
    const { classes, levels, givenNames } = await import('../controller/all.ts').catch(importAnew);
    this.library.define(...classes.slice(first.length), ...givenNames);
    this.inView.bringLevels(levels);
  }

  fnStartAnimation(tooSlow: () => void): void {
    // the title is there before anybody looks
    this.stage.tick();
    const ticker = new Ticker(
      // behind its curtain a level stands still
      () => this.ready && !this.inView.early && !this.around.page.Paused && this.stage.tick(),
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
    const { inView } = this;
    if (inView.changes()) {
      const { screens } = inView;
      this.behind = undefined;
      this.ready = false;
      void inView.prepare().then(() => {
        if (this.ready || screens !== inView.screens) return;
        this.ready = true;
        this.painter.forget();
      });
    }
    const { early } = inView;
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
