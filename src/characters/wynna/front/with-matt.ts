/** In her new dress Wynna feels with Matt: as long as his shirt won't do, she has a worried face for him, whatever she does. */
import type { Classes, FrameScript } from '../../../library/game.ts';
import { stops } from '../../../library/scenery.ts';
import type { Limbed } from '../../motion/act.ts';
import { together } from '../../motion/scripts.ts';
import { front } from './places.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

export function withMatt({ eyes = 'wynnaFrontEyes', scripts = {}, ...more }: FrontAct & { eyes?: string }, smile: number = mouth.rest): Classes {
  const looking = `${more.name}Eyes`;
  const face: Limbed[] = [
    { ...front.eyes, part: 'eyes', of: looking, name: 'eyes' },
    { ...front.mouth, part: 'mouth', mode: 'own', start: smile, name: 'mouth' },
  ];
  const feels: FrameScript = (g, self) => {
    self.child('eyes').stopAt(g.dress1Drop ? 1 : 0);
    self.child('mouth').stopAt(g.dress1Drop ? mouth.unhappy : smile);
  };
  return [
    { name: looking, layers: [{ states: { 0: [{ of: eyes }], 1: [{ of: 'wynnaEyesWorried' }] } }], scripts: { 0: stops } },
    act({ ...more, in: 'dress', stack: [...stack.hanging, ...face, 'face', 'body', ...stack.arms], scripts: together({ 0: feels }, scripts) }),
  ];
}
