const TICK = 1000 / 24;
/** on a slow device so many ticks are made up at once, undrawn, so that lips keep pace with voices */
const MADE_UP = 3;
/** Thirteen pictures a second still look like moving. What others take longer adds up, and quick ones make up for it: beyond a second it is too much. */
const SLOW = 1000 / 13;
const TOO_LATE = 1000;

/** Calls for ticks 24 times a second, however often the screen is drawn. After a gap (a hidden page, a locked phone) it goes on from where it stood. */
export class Ticker {
  private before: number | undefined;
  private owed = 0;
  private drawn = 0;
  private late = 0;
  constructor(
    private readonly tick: () => void,
    private readonly draw: () => void,
    /** pictures have taken too long for seconds */
    private readonly tooSlow = () => {},
  ) {}

  /** The screen is about to be drawn, at a time in milliseconds. */
  frame(now: number): void {
    const passed = now - (this.before ?? now);
    this.before = now;
    // the gap of a page that slept, or of a picture that took too long, is no time that anybody watched
    this.owed = Math.min(this.owed + passed, TICK * (MADE_UP + 1));
    if (passed > 1000) this.owed = TICK;
    if (this.owed < TICK - 1) return;
    while (this.owed >= TICK - 1) {
      this.owed -= TICK;
      this.tick();
    }
    this.late = Math.max(this.late + Math.min(now - this.drawn, 3 * SLOW) - SLOW, Math.min(this.late, 0));
    this.drawn = now;
    if (this.late > TOO_LATE) {
      // what is done about it takes time, too
      this.late = -TOO_LATE;
      this.tooSlow();
    }
    this.draw();
  }
}
