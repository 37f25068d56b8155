/** While the others keep their eyes shut, the carer takes a toy off the tray and hides it behind her: shh! */
import type { Art, Classes, FrameScript } from '../../library/game.ts';
import { mirrored } from '../../library/shared/hint.ts';
import type { Track } from '../../stage/index.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { during, ends, except } from '../motion/scripts.ts';
import { forearms, hands, mouths, onFloor, reach, sitting } from './rig.ts';

/** where her near hand is, how it is turned, and the toy in it */
type Hold = readonly [frame: number, x: number, y: number, hand: number, toy: number, hit?: 'hit'];
// biome-ignore format: from her lap to the tray, up before her, round to her other side, and back
const holds: readonly Hold[] = [
  [0, 5.4, 21.4, 60, 0], [7, 2, -14, 100, 0], [13, -50, -26, 92, 0], [19, -92, 6, 62, 0, 'hit'], [22, -92, 5, 62, 0],
  [28, -46, -16, 84, -8], [34, 2, -8, 100, 6], [38, 48, -8, 40, 10], [42, 78, -2, -12, 0, 'hit'], [46, 74, -6, -10, 0], [52, 36, 24, 30, 0], [57, 5.4, 21.4, 60, 0],
];
const PALM = 14;
const inHand = ([, x, y, hand]: Hold) => {
  const turn = (hand * Math.PI) / 180;
  return { x: x - PALM * Math.sin(turn), y: y + PALM * Math.cos(turn) };
};
const far = (...turns: [upper: number, fore: number, hand?: number, shrug?: number]) => reach.seated('far', ...turns);
/** a finger before her lips */
const hush = far(85, 232, 202, 2);
// biome-ignore format: a row for each part
const taking: Motion = { held: { near: holds.map(([frame, x, y, , , hit]) => spot(frame, x, y, hit))}, keys: {
  all: [[7], [19, { turn: -5 }], [22, { turn: -5 }], [33]],
  body: [[7, { stretch: 0.012, lean: 2 }], [19, { stretch: 0.02, lean: -25 }, 'hit'], [22, { stretch: 0.02, lean: -25 }], [34, { stretch: 0.006, lean: -1 }], [42, { stretch: -0.01, lean: 5 }], [46, { lean: 4 }]],
  head: [[7, { turn: 6, y: -1 }], [19, { turn: 4, y: 2 }], [22, { turn: 4, y: 2 }], [33, { turn: 4, slide: 1 }], [42, { turn: 2 }], [57]],
  near: holds.map(([frame, , , hand]) => [frame, { wrist: 60 - hand }]),
  far: [[23], [27, far(54, 100, 130, 2)], [32, hush], [36, far(83, 229, 198, 2)], [40, hush], [45, far(58, 92, 110)], [50]],
} };

/** It hops into her hand, from wherever it lay on the tray. */
const carried: Key<Course>[] = [
  [19, { x: -146, y: 34 }],
  [21, { x: -122, y: 2, turn: -10 }],
  ...holds.slice(4).map((hold): Key<Course> => [hold[0] + 1, { ...inHand(hold), turn: hold[4] }, hold[5]]),
];
/** as the tray on the floor, which is hidden meanwhile */
const tray = (until: number): Track => ({ name: 'intray', of: 'toytray', x: -168.1, y: 45.9, scale: 0.737, ...mirrored, keys: during(0, until) });
const atTray = sitting.glance('doc_01_eyed', 8, 42);

const removal = (name: string, scripts: Art['scripts'], ...things: (Limbed | Track)[]) =>
  onFloor({
    name,
    frames: 58,
    motion: taking,
    wears: { eyes: 'doc_01_eyedcopy' },
    pose: {
      nearHand: { 8: hands.near.grip, 41: hands.near.rest },
      mouth: { 31: mouths.no, 42: mouths.calm },
      farFore: { 25: forearms.far.bent, 47: forearms.far.rest },
    },
    keys: { eyes: atTray.own, farHand: except(27, 45) },
    // biome-ignore format: from the front to the back
    stack: ['nearHand', 'nearFore', ...things, 'farHand', sitting.count(during(27, 45)), 'farFore', sitting.nose, 'mouth', 'eyes', atTray.other, 'nearArm', 'face', 'body', 'hair', 'farArm', 'hips'],
    scripts: { ...scripts, 57: ends() },
  });

const chosen: FrameScript = (g, self) => {
  for (const name of ['intoy', 'intray']) self.child(name).stopAt(g.selectedToy);
};
export const removals: Classes = [
  removal(
    'teachernormalremove',
    // the tray in the room comes back as she lets go
    { 19: chosen, 43: (g, self) => g.done(self, 'wynnaeye') },
    { name: 'intoy', of: 'hghtytyt', path: carried, keys: during(19, 43) },
    tray(43),
  ),
  removal(
    'teachernormalremovecopy',
    { 19: (g, self) => g.done(self, 'trayoctopus') },
    { of: 'toy01copy', scale: 0.783, path: carried, keys: during(19, 46) },
    { of: 'toy01', x: 84, y: 30, scale: 0.783, keys: during(46, 58) },
    { ...tray(57), mode: 'single', start: 0, keys: { 19: { start: 3 }, 57: { on: false } } },
  ),
];
