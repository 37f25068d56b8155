/** While others act she watches them: where she looks, her head goes. */
import type { Art, Classes } from '../../../library/game.ts';
import type { Motion } from '../../motion/act.ts';
import { arms } from '../turned/moods.ts';
import { act, type FrontAct, stack } from './rig.ts';

/** Her eyes lead, her face slides after them, and she leans a little there. To the right is 1, to the left -1. */
const towards = (side: number, up: number): Motion => {
  const head = { slide: side * 3, nod: -up * 3, x: side * 2 };
  return {
    keys: {
      body: [
        [0, { lean: side * 0.8 }],
        [10, { lean: side * 1.1, stretch: 0.012 }],
        [24, { lean: side * 0.8 }],
      ],
      head: [
        [0, { ...head, turn: side * 2 }],
        [12, { ...head, turn: side * 4, y: -1 - up }],
        [24, { ...head, turn: side * 2 }],
      ],
      ...arms([
        [11, { shrug: 1, arm: 1 }],
        [15, { shrug: 0.8, arm: 2, elbow: 4, wrist: 5 }],
      ]),
    },
  };
};
const looks = (name: string, eyes: string, side: number, up = 0, more: Partial<FrontAct> = {}): Art =>
  act({ name, frames: 25, motion: towards(side, up), eyes, ...more });
const withBag = { stack: stack.carrying } as const;

export const watching: Classes = [
  looks('bodyBabylookmattcopyfdsssfsfe', 'Eyefrontblinkdownupl', 1, 0, { in: 'dress' }),
  looks('bodyBabylookmom', 'Eyefrontblinkl', -1, 1, withBag),
  looks('bodyBabylookmomright', 'Eyefrontblinklcopy', 1, 1, { in: 'nursery', ...withBag }),
  looks('bodyBabylookdoor', 'Eyefrontblinkdownuplcopy', 1, 0.5, { in: 'nursery' }),
  looks('bodyBabylookmatt', 'Eyefrontblinkdownupl', 1, 0, { in: 'nursery' }),
  looks('bodyBabylookava', 'Eyefrontblinkr', -1),
  looks('bodyBabynormallookup', 'Eyefrontblinkl', -1, 1),
  looks('bodyBabylookethan', 'Eyefrontblinkleftcopy', 1, 0.3),
  looks('bodyBabynormalhurray', 'Eyefrontblink', 0),
];
