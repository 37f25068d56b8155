/** While the others keep their eyes shut, the carer takes a toy off the tray and hides it under her skirt: shh! */
import type { Art, Classes, FrameScript } from '../../library/game.ts';
import { mirrored } from '../../library/shared/hint.ts';
import type { Track } from '../../stage/index.ts';
import type { Course, Key, Limbed, Motion } from '../motion/act.ts';
import { during, ends, except } from '../motion/scripts.ts';
import { type Fist, fisted } from './fist.ts';
import { far, forearms, hands, mouths, onFloor, sitting } from './rig.ts';

// biome-ignore format: from her lap to the tray, up before her, round to her other side, under the hem of her skirt, and back
const way: readonly Fist[] = [
  [0, -6, 28, 60], [7, -11, -16, 100], [13, -63, -26, 92], [19, -103, 12, 62, 'hit'], [22, -103, 11, 62],
  [28, -59, -15, 84], [33, -11, -10, 100], [36, 50, -2, 40], [38, 84, 8, -12], [42, 53, 26, -12, 'hit'], [44, 53, 26, -12], [50, 20, 36, 36], [57, -6, 28, 60],
];
const fist = fisted(way);
/** a finger before her lips */
const hush = far(100, 266, 205, 2);
// biome-ignore format: a row for each part
const taking: Motion = { held: { near: fist.held }, keys: {
  all: [[7], [19, { turn: -5 }], [22, { turn: -5 }], [33]],
  body: [[7, { stretch: 0.012, lean: 2 }], [19, { stretch: 0.02, lean: -25 }, 'hit'], [22, { stretch: 0.02, lean: -25 }], [34, { stretch: 0.006, lean: -1 }], [42, { stretch: -0.01, lean: 5 }], [46, { lean: 4 }]],
  head: [[7, { turn: 6, y: -1 }], [19, { turn: 4, y: 2 }], [22, { turn: 4, y: 2 }], [33, { turn: 4, slide: 3 }], [40, { turn: 4, slide: 3 }], [42, { turn: 2 }], [57]],
  hair: [[5, { turn: -0.8 }], [14, { turn: 1.8 }], [21, { turn: -1.2 }], [26, { turn: -1.6 }], [33, { turn: 1 }], [39, { turn: 0.4 }], [44, { turn: -1 }], [50, { turn: 0.5 }], [57]],
  near: fist.hand,
  far: [[23], [27, far(36, 150, 158, 2)], [32, hush], [36, far(96, 260, 203)], [40, hush], [45, far(30, 130, 120)], [50]],
} };

/** from here on it is beside her, and goes behind her skirt */
const BESIDE = 38;
/** It hops into her hand, from wherever it lay on the tray. */
const carried: Key<Course>[] = [
  [19, { x: -146, y: 34 }],
  [21, { x: -122, y: 2, turn: -10 }],
  ...way.slice(4).map(([frame, x, y, , hit]): Key<Course> => [frame, { x, y, turn: frame > BESIDE ? 12 : 0 }, hit]),
];
/** as the tray on the floor, which is hidden meanwhile */
const tray = (until: number): Track => ({ name: 'intray', of: 'toyTray', x: -168.1, y: 45.9, scale: 0.737, ...mirrored, keys: during(0, until) });
const atTray = sitting.glance('carerEyesDown', 8, 42);

const removal = (name: string, scripts: Art['scripts'], things: readonly (Limbed | Track)[], hidden: readonly (Limbed | Track)[]) =>
  onFloor({
    name,
    frames: 58,
    motion: taking,
    wears: { eyes: 'carerEyesAside' },
    pose: {
      nearHand: { 8: hands.near.grip, 41: hands.near.rest },
      mouth: { 31: mouths.no, 42: mouths.calm },
      farFore: { 25: forearms.far.bent, 47: forearms.far.rest },
    },
    keys: { eyes: atTray.own, farHand: except(27, 45) },
    // biome-ignore format: from the front to the back
    stack: ['nearHand', 'nearFore', ...things, 'farHand', sitting.count(during(27, 45)), 'farFore', sitting.nose, 'mouth', 'eyes', atTray.other, 'nearArm', 'face', 'body', 'hair', 'farArm', 'hips', ...hidden],
    scripts: { ...scripts, 57: ends() },
  });

const chosen: FrameScript = (g, self) => {
  for (const name of ['intoy', 'intray']) self.child(name).stopAt(g.selectedToy);
};
export const removals: Classes = [
  removal(
    'carerTakesToy',
    // the tray in the room comes back as she lets go
    { 19: chosen, [BESIDE]: chosen, 43: (g, self) => g.done(self, 'wynnaeye') },
    [{ name: 'intoy', of: 'carerToy', path: carried, keys: during(19, BESIDE) }, tray(43)],
    [{ name: 'intoy', of: 'carerToyHidden', path: carried, keys: during(BESIDE, 43) }],
  ),
  removal(
    'carerTakesOctopus',
    { 19: (g, self) => g.done(self, 'trayoctopus') },
    [
      { of: 'carerOctopus', scale: 0.783, path: carried, keys: during(19, BESIDE) },
      { ...tray(57), mode: 'single', start: 0, keys: { 19: { start: 3 }, 57: { on: false } } },
    ],
    [
      { of: 'carerOctopus', scale: 0.783, path: carried, keys: during(BESIDE, 46) },
      { of: 'octopus', x: 52, y: 48, scale: 0.783, turn: 12, keys: during(46, 58) },
    ],
  ),
];
