/** While others act she watches them, each in its own way: where she looks, her face goes, and she leans a little there. */
import type { Classes } from '../../../library/game.ts';
import type { Key, Motion } from '../../motion/act.ts';
import type { Pose } from '../../motion/figure.ts';
import { arms } from '../turned/moods.ts';
import { act, type FrontAct, mouth, stack } from './rig.ts';

interface Look extends Omit<FrontAct, 'frames' | 'motion'> {
  eyes: string;
  /** 1 is to the right, -1 to the left */
  side: number;
  /** 1 is up to a grown-up's face */
  up?: number;
  motion?: Motion['keys'];
}

// biome-ignore format: a row for each part
const breathing: Motion['keys'] = {
  body: [[10, { stretch: 0.012 }], [13, { stretch: 0.012 }]],
  head: [[3, { turn: -0.4 }], [12, { turn: 2, y: -1 }], [15, { turn: 2, y: -0.4 }]],
  ...arms([[11, { shrug: 1, arm: 1 }], [15, { shrug: 0.8, arm: 2, elbow: 4, wrist: 5 }]]),
};
const ends = [[0], [24]] as const;
/** the same motion by one who leans and looks to a side */
function aside({ body = ends, head = ends, ...rest }: Motion['keys'], side: number, up: number): Motion {
  const closed = <Values>(keys: readonly Key<Values>[]) => (keys[0][0] === 0 ? keys : [ends[0], ...keys, ends[1]]);
  return {
    keys: {
      ...rest,
      body: closed<Pose['body']>(body).map(([frame, { lean = 0, ...more } = {}]) => [frame, { ...more, lean: lean + side }]),
      head: closed<Pose['head']>(head).map(([frame, { x = 0, y = 0, turn = 0, slide = 0, nod = 0 } = {}]) => [
        frame,
        { x: x + 2 * side, y: y - 2 * up, turn: side * (turn + 2), slide: slide + 3 * side, nod: nod - 3 * up },
      ]),
    },
  };
}
const looks = ({ side, up = 0, motion = breathing, ...more }: Look) => act({ frames: 25, motion: aside(motion, side, up), ...more });

/** What will he say? Her hands don't know where to go. */
// biome-ignore format: a row for each part
const curious: Motion['keys'] = {
  body: [[7, { stretch: 0.014 }], [13, { stretch: 0.002 }], [19, { stretch: 0.01 }]],
  head: [[8, { turn: 3, y: -1 }], [14, { turn: 1, y: 1 }], [20, { turn: 2 }]],
  near: [[0, { arm: -4, elbow: -14, wrist: -6 }], [8, { shrug: 2, arm: -2, elbow: -20, wrist: -12 }], [16, { arm: -4, elbow: -12, wrist: 2 }], [24, { arm: -4, elbow: -14, wrist: -6 }]],
  far: [[0, { arm: -4, elbow: -14, wrist: -6 }], [10, { shrug: 2, arm: -2, elbow: -20, wrist: -12 }], [18, { arm: -4, elbow: -12, wrist: 2 }], [24, { arm: -4, elbow: -14, wrist: -6 }]],
};
/** Look what I carry! */
// biome-ignore format: a row for each part
const proud: Motion['keys'] = {
  body: [[4, { stretch: -0.01 }], [9, { stretch: 0.022 }], [14, { stretch: 0.008 }], [18, { stretch: 0.014 }]],
  head: [[4, { y: 2 }], [10, { turn: 3, y: -3 }], [15, { turn: 1 }], [19, { turn: 2, y: -1 }]],
  near: [[4, { shrug: -1 }], [10, { shrug: 5, arm: 8, elbow: 6, wrist: -8 }], [16, { shrug: 2, arm: 4, elbow: 2, wrist: 6 }]],
  far: [[11, { shrug: 2, arm: 5, elbow: 10, wrist: 8 }], [17, { arm: 3, elbow: 4 }]],
};
/** She listens, and nods. */
// biome-ignore format: a row for each part
const nodding: Motion['keys'] = {
  body: [[10, { stretch: 0.01 }]],
  head: [[4, { y: 4, turn: -1 }], [8, { y: -1, turn: 1 }], [12, { y: 3, turn: -0.6 }], [16, { y: -1, turn: 0.6 }]],
  ...arms([[12, { shrug: 1, arm: 1, elbow: 3, wrist: 4 }]]),
};
/** Who is it? She stretches to see more. */
// biome-ignore format: a row for each part
const craning: Motion['keys'] = {
  body: [[5, { stretch: -0.008 }], [11, { stretch: 0.03, lean: 0.6 }], [17, { stretch: 0.026, lean: 0.8 }]],
  head: [[5, { y: 2 }], [12, { turn: 3, y: -4 }], [18, { turn: 4, y: -4 }]],
  ...arms([[12, { shrug: 4, arm: 6, elbow: 8, wrist: 10 }], [18, { shrug: 4, arm: 6, elbow: 6, wrist: 2 }]]),
};
/** She sways to the rhyme from one side to the other, skirt and arms and all, and beams. */
// biome-ignore format: a row for each part
const swaying: Motion['keys'] = {
  body: [[0, { stretch: -0.014 }], [6, { lean: -3.4, stretch: 0.016 }], [12, { stretch: -0.014 }], [18, { lean: 3.4, stretch: 0.016 }], [24, { stretch: -0.014 }]],
  head: [[0, { turn: -1, y: 2 }], [8, { turn: 8, y: -2 }], [13, { y: 3 }], [20, { turn: -8, y: -2 }], [24, { turn: -1, y: 2 }]],
  near: [[7, { shrug: 2, arm: 16, elbow: 18, wrist: 14 }], [13, { arm: 2 }], [19, { arm: -3, elbow: -16, wrist: -10 }]],
  far: [[7, { arm: -3, elbow: -16, wrist: -10 }], [13, { arm: 2 }], [19, { shrug: 2, arm: 16, elbow: 18, wrist: 14 }]],
};

export const watching: Classes = [
  looks({ name: 'wynnaLooksAtMattDress', in: 'dress', eyes: 'wynnaEyesAside', side: 1, motion: curious }),
  looks({ name: 'wynnaLooksAtMom', eyes: 'wynnaEyesUpLeft', side: -1, up: 1, motion: proud, stack: stack.carrying }),
  looks({ name: 'wynnaLooksAtMomNursery', in: 'nursery', eyes: 'wynnaEyesUpRight', side: 1, up: 1, motion: nodding, stack: stack.carrying }),
  looks({ name: 'wynnaLooksAtDoor', in: 'nursery', eyes: 'wynnaEyesAtDoor', side: 1, up: 0.4, motion: craning }),
  looks({ name: 'wynnaLooksAtMatt', in: 'nursery', eyes: 'wynnaEyesAside', side: 1 }),
  looks({ name: 'wynnaLooksAtAva', eyes: 'wynnaEyesAtAva', side: -1, motion: swaying, pose: { mouth: mouth.laugh } }),
  looks({ name: 'wynnaLooksUp', eyes: 'wynnaEyesUpLeft', side: -1, up: 1, motion: nodding }),
  looks({ name: 'wynnaLooksAtEthan', eyes: 'wynnaEyesAtEthan', side: 1, up: 0.3 }),
  looks({ name: 'wynnaLooksAhead', eyes: 'wynnaFrontEyes', side: 0 }),
];
