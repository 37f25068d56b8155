import type { Being } from '../library/game.ts';
import { Clip, type Touch } from '../stage/index.ts';
import { bounce } from './spring.ts';
import type { Controller } from './state.ts';

/** somebody, as the act shows him that he is in */
interface Person {
  act: Clip;
  eyes: Clip;
}
function* peopleIn(clip: Clip, act?: Clip): Generator<Person> {
  for (const child of clip.children) {
    if (!(child instanceof Clip) || !child.visible) continue;
    if (act && child.find('pupil')) yield { act, eyes: child };
    else yield* peopleIn(child, child.sheet.art.acting ? child : act);
  }
}
const isAsleep = ({ act }: Person) => act.note === ('asleep' satisfies Being);

export const greetingOf = (g: Controller) => ({
  /** He looks back and gives a little, whatever he does meanwhile, and the others look at him. */
  greet({ x, y }: Touch) {
    const apart = ({ eyes }: Person) => Math.abs(eyes.toStage(0, 0)[0] - x);
    const [person] = [...peopleIn(g.currentStep!)]
      // all that takes a press or a drop for him counts
      .filter(each => each.act.parent!.hits(x, y) && !isAsleep(each))
      .sort((a, b) => apart(a) - apart(b));
    if (!person) return;
    const { act } = person;
    g.meet(act, x, y);
    // who feeds or carries somebody keeps still
    if (!act.over && [...peopleIn(act, act)].every(other => other.act === act)) bounce(g, act);
  },
});
