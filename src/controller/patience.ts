import type { Patience, PatienceStep } from '../library/level.ts';
import type { Controller } from './state.ts';

/** One tick of somebody who waits: after so many of them the mood gets a step worse, or a little better. */
export function wait(g: Controller, mood: Patience): void {
  const { who, waits, called, always, every, steps } = mood;
  const clip = who(g);
  if (!clip || !(always || g[called])) return;
  if (g[waits] >= every) {
    const fits = ({ from, called: needs }: PatienceStep) =>
      (typeof from === 'string' ? from === clip.currentLabel : from.test(clip.currentLabel)) && (needs === undefined || needs === g[called]);
    const step = steps.find(fits);
    if (step) {
      clip.stopAt(typeof step.to === 'string' ? step.to : clip.currentFrame + step.to);
      // the new mood's first frame has ended the sounds of the others
      if (step.sound) g[step.sound[1]] = g.playSound(step.sound[0], step.sound[2]);
    }
    g[waits] = 0;
  }
  g[waits]++;
}
