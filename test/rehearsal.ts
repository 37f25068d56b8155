/** Plays a level whose cast isn't complete yet: stand-ins for the clips that are missing, and a prompter for acts that don't say yet when they are done. */
import type { Game } from '../src/library/game.ts';
import { momentOf } from '../src/library/level.ts';
import { Clip, type Library, oval } from '../src/stage/index.ts';
import type { Robot } from './robot.ts';

export function standIns(library: Library<Game>, scenes: readonly string[]): void {
  for (const scene of scenes)
    for (const name of new Set(library.lacking(scene)))
      library.define({ name, frames: 24, layers: [{ draw: oval(0, 0, 40, 60), fill: 'rgba(120, 120, 160, 0.5)' }] });
}

/** Who has nothing to say for himself is prompted on his last frame, if the story waits for him. */
export function prompt({ game, stage }: Robot): void {
  stage.root.on('tick', () => {
    for (const told of Object.keys(game.level?.after ?? {})) {
      const { who, label, moment } = momentOf(told);
      const clip = game.scene(who);
      if (!label || moment || clip.currentLabel !== label || !clip.visible) continue;
      const act = clip.children.findLast(child => child instanceof Clip && child.className !== 'hit' && !Object.keys(child.sheet.scripts).length) as
        | Clip
        | undefined;
      if (act && act.currentFrame === act.totalFrames - 1) game.done(act);
    }
  });
}
