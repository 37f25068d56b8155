/** Whoever is beside a child that frets or cries feels with it: at once the brows change, and the smile goes. Whoever frets himself smiles as soon as help is on its way. Their own faces come back under a blink. */
import type { Art, Game } from '../../library/game.ts';
import { Clip, type Track } from '../../stage/index.ts';

const called = (name: string, brows: readonly Track[], alpha?: number) => brows.map((brow, i): Track => ({ ...brow, name: name + i, alpha }));
/** The brows of eyes that can feel with somebody, or hope if they worry themselves, and what else differs then. */
export const brows = (calm: readonly Track[], worried: readonly Track[], worries?: boolean): Track[] =>
  worries ? [...called('own', worried), ...called('glad', calm, 0)] : [...called('own', calm), ...called('worried', worried, 0)];
function show(eyes: Clip, name: string, shown: boolean): void {
  for (let i = 0; ; i++) {
    const brow = eyes.find(name + i);
    if (!brow) return;
    brow.alpha = shown ? 1 : 0;
  }
}

/** Whoever is carried is a still picture and keeps his mouth: no act would give him back his own. */
function mouthOf(eyes: Clip): Clip | undefined {
  for (let clip = eyes.parent; clip; clip = clip.parent) if (clip.find('mouth')) return clip.mode === 'single' ? undefined : clip.child('mouth');
  return undefined;
}

/** All eyes are shut on this frame of their round. */
export const SHUT = 7;
/** a long round has a second chance half-way */
const changes = (frame: number) => frame % 36 === SHUT;
/** The face around a pair of eyes, or around one of them. Returns whether it is another than its own from now on. */
export function feel(g: Game, eyes: Clip, before: boolean, anew: boolean): boolean {
  const change = eyes.find('glad0') ? 'glad' : 'worried';
  const feels = anew || !before || changes(eyes.currentFrame) ? g.feels(eyes, change) : before;
  if (feels !== before || anew) {
    show(eyes, 'own', !feels);
    show(eyes, change, feels);
  }
  // its act gives the mouth back its own pose in every tick
  if (feels) mouthOf(eyes)?.stopAt(change);
  return feels;
}

/** Who moves silently keeps the face that he has. */
export function keepFace(clip: Clip): void {
  const change = (['worried', 'glad'] as const).find(name => clip.find(`${name}0`)?.alpha);
  if (change) mouthOf(clip)?.stopAt(change);
  for (const child of clip.children) if (child instanceof Clip) keepFace(child);
}

/** The same for eyes that don't look about, and for an act that moves its eyes itself: their own scripts are silent then. */
export const feeling = (frames: number): NonNullable<Art['scripts']> =>
  Object.fromEntries(
    Array.from({ length: frames }, (_, frame) => [
      frame,
      (g: Game, self: Clip) => {
        for (const eyes of [self, ...self.children]) if (eyes instanceof Clip && eyes.find('worried0')) feel(g, eyes, false, true);
      },
    ]),
  );
