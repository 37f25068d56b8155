/** She claps before her chest: apart, fast together, two frames shut, and her head nods after it. */
import type { Art, Classes } from '../../../library/game.ts';
import { type Motion, spot } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

// biome-ignore format: a row for each part
const clapping: Motion = {
  keys: {
    body: [[0, { stretch: 0.014 }], [5, { stretch: -0.016 }, 'hit'], [10, { stretch: 0.014 }]],
    head: [[0, { turn: 1.6, y: -2 }], [6, { turn: -1.4, y: 4 }], [10, { turn: 1.6, y: -2 }]],
    mouth: [[0, { tall: -0.12 }], [5, { tall: 0.08 }], [10, { tall: -0.12 }]],
    near: [[0, { shrug: 2, arm: 8, wrist: -158 }], [5, { arm: 0, wrist: -144 }, 'hit'], [6, { arm: 0, wrist: -146 }], [10, { shrug: 2, arm: 8, wrist: -158 }]],
    far: [[0, { shrug: 2, arm: 8, wrist: -158 }], [5, { arm: 0, wrist: -144 }, 'hit'], [6, { arm: 0, wrist: -146 }], [10, { shrug: 2, arm: 8, wrist: -158 }]],
  },
  held: {
    near: [spot(0, -70, 50), spot(5, -14, 72, 'hit'), spot(6, -14, 71), spot(10, -70, 50)],
    far: [spot(0, 70, 50), spot(5, 14, 72, 'hit'), spot(6, 14, 71), spot(10, 70, 50)],
  },
};
/**
 * The stack runs from front to back, so naming both hands and forearms before the head parts lets
 * them pass over her face.
 */
const hands = ['farHand', 'nearHand', 'farFore', 'nearFore', ...stack.head] as const;
/**
 * Frame 10 repeats the pose of frame 0, so the clap can go round without a jump. What more brings
 * is spread last and replaces a whole field: a stack given there must list every part again.
 */
const claps = (name: string, more: Partial<FrontAct> = {}): Art =>
  act({
    name,
    frames: 11,
    motion: clapping,
    hands: { near: 'clapped', far: 'clap' },
    pose: { mouth: mouth.laugh },
    stack: [...hands, 'body', ...stack.arms],
    ...more,
  });

/**
 * Only the first carries scripts, with 10 as the last of its 11 frames; the others count no rounds
 * here. With the bag, hungBag goes between hands and body, and its strap behind the arms.
 */
export const applause: Classes = [
  claps('wynnaClap', { scripts: rounds('clapCount', 3, 10) }),

  claps('wynnaClapDress', { in: 'dress' }),
  claps('wynnaClapFirst', { in: 'first' }),
  claps('wynnaClapBag', { in: 'nursery', stack: [...hands, 'hungBag', 'body', ...stack.arms, 'hungStrap'] }),
];
