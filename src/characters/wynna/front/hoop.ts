/** The hula hoop: her tummy leads, the hoop runs after it, her arms swing over it and her head stays where it is. */
import type { Classes } from '../../../library/game.ts';
import type { Course, Key, Motion } from '../../motion/act.ts';
import { rounds } from '../../motion/scripts.ts';
import { act, mouth, stack } from './rig.ts';

const circle = 18;
/** Goes on where it begins, without a halt between two rounds. */
const round = <Values>(keys: readonly Key<Values>[]) =>
  [-circle, 0, circle].flatMap(way => keys.map(([frame, ...rest]): Key<Values> => [frame + way, ...rest]));

// biome-ignore format: a row for each part
const circling: Motion['keys'] = {
  body: [[1, { lean: 1.8, stretch: -0.004 }], [5, { lean: -0.6, stretch: -0.022 }], [10, { lean: -2.9, stretch: 0.004 }], [14, { lean: -0.4, stretch: 0.018 }]],
  head: [[0, { turn: 4.2, x: -4 }], [4, { turn: 1.3, y: 2.5 }], [9, { turn: -4, x: 5 }], [14, { turn: 0.6, y: -1.5 }]],
  mouth: [[4, { tall: -0.08 }], [13, { tall: 0.08, wide: 0.02 }]],
  near: [[1, { shrug: 2, arm: 62, elbow: 108, wrist: -6 }], [6, { arm: 52, elbow: 84, wrist: -16 }], [11, { arm: 46, elbow: 76, wrist: 12 }], [15, { shrug: 1, arm: 56, elbow: 98, wrist: 14 }]],
  far: [[2, { arm: 46, elbow: 74, wrist: 12 }], [6, { shrug: 1, arm: 55, elbow: 96, wrist: 14 }], [11, { shrug: 2, arm: 62, elbow: 110, wrist: -6 }], [15, { arm: 52, elbow: 84, wrist: -16 }]],
};
const way = round<Course>([
  [0, { x: -45, y: 70, turn: 8 }],
  [4, { x: -2.8, y: 116, turn: 1 }],
  [9, { x: 45, y: 68, turn: -8 }],
  [14, { x: -2.3, y: 60, turn: -1 }],
]);
const hoop = (half: 0 | 1) => ({ path: way, of: 'wynnaHoop', mode: 'single', start: half, sx: 0.596, sy: 0.678 }) as const;

export const hulaHoop: Classes = [
  act({
    name: 'wynnaHoops',
    frames: circle + 1,
    motion: { keys: Object.fromEntries(Object.entries(circling).map(([part, keys]) => [part, round<object>(keys)])) },
    stack: [...stack.above, hoop(0), 'body', ...stack.arms, hoop(1)],
    hands: { near: 'fist', far: 'fist' },
    pose: { mouth: mouth.laugh, nearFore: 0, farFore: 0 },
    wears: { nearFore: 'wynnaFrontForearmDancing', farFore: 'wynnaFrontForearmDancing' },
    scripts: rounds('hulaCount', 3, circle),
  }),
];
