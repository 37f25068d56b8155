/** Everybody looks at what happens: pupils slide towards what catches the eye, and lie as they are drawn where nothing does. */
import type { Art, FrameScript, Game, Sight } from '../../library/game.ts';
import { Clip, type Point } from '../../stage/index.ts';
import { feel, SHUT } from './feeling.ts';

interface Eyes {
  frames: number;
  /** where each pupil stands as it looks straight ahead, and how far it goes from there */
  ahead: readonly { x?: number; y?: number }[];
  reach: Point;
}
/** the names of the pupils in a clip of eyes */
export const pupils = ['pupil', 'otherPupil'] as const;

/** what a pair of eyes looks at, how far its pupils are from straight ahead, whether its face has changed, and when it was last on show */
interface Look {
  at?: Sight;
  x: number;
  y: number;
  feels: boolean;
  now: number;
}
const looks = new WeakMap<Clip, Look>();
/** Each pair sees something new in its own time, on every so many frames of its round; first under its blink, so nobody looks up just before. */
const EVERY = SHUT - 1;
/** in the units of the eyes: what is much farther away than this takes the pupils all the way */
const FAR = 80;
/** of the way that is left, so much in a tick: as quick as eyes are */
const QUICK = 0.6;

function isPartOf(eyes: Clip, who: Clip | undefined): boolean {
  for (let clip: Clip | undefined = eyes; clip && who; clip = clip.parent) if (clip === who) return true;
  return false;
}
/** What these eyes may look at. Whoever is looked at himself looks as his act tells, or back; and since his eyes know best where his face is, the others look there. */
function sightFor(eyes: Clip, g: Game, anew: boolean): Sight | undefined {
  const sight = g.sight(anew);
  if (!sight || !isPartOf(eyes, sight.who)) return sight;
  [sight.x, sight.y] = eyes.toStage(0, 0);
  return sight.back && sight;
}

/** Scripts for eyes that are free to look: they run only while the eyes are on show. */
export function looking({ frames, ahead, reach }: Eyes): NonNullable<Art['scripts']> {
  const straight = ahead.map(({ x = 0, y = 0 }) => ({ x, y }));
  const look: FrameScript = (g, self) => {
    const { now } = g.clock;
    const mine = looks.get(self) ?? { x: 0, y: 0, feels: false, now: Number.NEGATIVE_INFINITY };
    looks.set(self, mine);
    // eyes that have just come on show are there at once
    const anew = now - mine.now > 60;
    mine.now = now;
    mine.feels = feel(g, self, mine.feels, anew);

    const sight = sightFor(self, g, anew);
    if (anew || (self.currentFrame && self.currentFrame % EVERY === 0)) mine.at = sight;

    const drawn = straight.map((_, i) => self.find(pupils[i])!);
    let [x, y] = [drawn[0].x - straight[0].x, drawn[0].y - straight[0].y];
    if (mine.at) {
      const [u, v] = self.toOwn(mine.at.x, mine.at.y);
      const far = Math.hypot(u, v) + FAR;
      [x, y] = [(reach[0] * u) / far, (reach[1] * v) / far];
    }
    const there = anew || Math.hypot(x - mine.x, y - mine.y) < 0.3;
    mine.x += (there ? 1 : QUICK) * (x - mine.x);
    mine.y += (there ? 1 : QUICK) * (y - mine.y);
    for (const [i, pupil] of drawn.entries())
      pupil.over = there && !mine.at ? undefined : [1, 0, 0, 1, straight[i].x + mine.x - pupil.x, straight[i].y + mine.y - pupil.y];
  };
  return Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, look]));
}

/** A state's act is on show before its first turn: its eyes look at once where they will then. */
export const lookAtOnce: FrameScript = (g, self) => {
  for (const child of self.children) {
    if (!(child instanceof Clip)) continue;
    if (!child.find(pupils[0])) lookAtOnce(g, child);
    else if (!child.mode) {
      (child.sheet.scripts[child.currentFrame] as FrameScript | undefined)?.(g, child);
      // in that turn they are new on show once more, and see what else has begun by then
      looks.delete(child);
    }
  }
};
