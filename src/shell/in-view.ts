/** What is seen now, and what soon: their pictures are made ready, and no others are kept. */
import { level } from '../controller/first.ts';
import type { startController } from '../controller/index.ts';
import type { Game } from '../library/game.ts';
import { type Level, stretchOf } from '../library/level.ts';
import { type Clip, type Frames, type Library, type PagePictures, type Reach, reachOf, type Stage } from '../stage/index.ts';

/** a class of the stage and, where that isn't all, which of its frames */
type Shown = readonly [name: string, frames?: Frames];

export class InView {
  game: ReturnType<typeof startController> | undefined = undefined;
  /** All five have their places; the later ones come while the first is played. */
  readonly levels: Level[] = Object.assign(Array(5), [level]);
  /** what is on the stage, from the back to the front */
  screens: readonly Shown[] = [['Welcome']];
  /** announced, and not on it yet */
  private coming: readonly Shown[] = [];
  /** their pictures, by screen */
  private readonly reaches = new Map<string, Promise<Reach>>();
  /** for which they are decoded */
  private density: readonly [number, number] = [1, 1];

  constructor(
    private readonly library: Library<Game>,
    private readonly stage: Stage,
    private readonly pictures: PagePictures,
  ) {}

  /** Decodes what is seen now, and then what comes soon, for a stage of this size. */
  prepare(density = this.density): Promise<void> {
    this.density = density;
    // a screen that has just come onto the stage isn't drawn yet
    const [now, soon] = [this.screens, [...this.onStage(), ...this.coming, ...this.next()]].map(screens =>
      Promise.all(screens.map(screen => this.reach(screen))),
    );
    return this.pictures.prepare(density, now, soon);
  }
  /** A class will be shown soon. Its card leaves time to make all of its clips ready, also those of later parts. */
  announce(className: string): void {
    this.coming = [this.shown(className, 0)];
    void this.prepare().then(() => this.reach([className]));
  }
  /** Looks at the stage anew: whether other screens are on it, or other parts of them. */
  changes(): boolean {
    const screens = this.onStage();
    if (screens.join() === this.screens.join()) return false;
    this.screens = screens;
    this.coming = this.coming.filter(([name]) => !screens.some(screen => screen[0] === name));
    return true;
  }
  bringLevels(levels: readonly Level[]): void {
    Object.assign(this.levels, levels);
    this.reaches.clear();
    void this.prepare();
  }
  /** Whoever has done the first level before the others are here, or is sent straight to one of them, waits. */
  get early(): boolean {
    return !this.levels[1] && !!this.game && (this.game.currentLevel > 1 || !!this.game.levelUp);
  }

  /** Sought once: when all pictures are there, a level goes on without a halt. */
  reach(screen: Shown): Promise<Reach> {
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
}
