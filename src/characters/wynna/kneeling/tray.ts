/** The tray game: eyes shut, eyes open, what is missing? She knows it, and she has won. */

import type { Classes } from '../../../library/game.ts';
import type { SoundId } from '../../../library/sounds.ts';
import type { Motion } from '../../motion/act.ts';
import { during, ends, except, heard } from '../../motion/scripts.ts';
import { shouted } from '../../things/overlays.ts';
import { aloft, mouth } from '../turned/rig.ts';
import { cheering } from './castle.ts';
import { kneel, overhead, telling } from './rig.ts';

/** I know! Her hand shoots up, the toy springs up in her bubble, and she nods as she names it. */
// biome-ignore format: a row for each part
const knowing: Motion = { keys: {
  body: [[6, { stretch: -0.035, drop: 4, lean: -1 }], [13, { stretch: 0.055, lean: 0.8 }], [17, { stretch: 0.016 }], [25, { stretch: -0.012 }], [30, { stretch: 0.02, lean: -0.8 }], [38, { stretch: -0.006 }], [43, { stretch: 0.016 }], [49, { stretch: 0.008 }], [57]],
  head: [[7, { turn: -6, y: 4, x: -3 }], [14, { turn: 7, y: -3 }], [19, { turn: 3 }], [25, { turn: -3, y: 2.5, slide: -2 }], [31, { turn: 4, y: -1, slide: -2 }], [38, { turn: -1, y: 2, slide: -2 }], [44, { turn: 3.5, y: -1 }], [49, { turn: 3 }], [57]],
  hair: [[11, { turn: 1.6 }], [17, { turn: -1.6 }], [22, { turn: 0.5 }], [49], [57]],
  far: [[0, { arm: 22, elbow: 60 }], [6, { arm: 14, elbow: 26, wrist: -16 }], [10, { arm: 78, elbow: -6, wrist: -20 }], [13, { arm: 112, elbow: 4, wrist: 22 }], [17, { arm: 102, elbow: 10, wrist: -6 }], [24, { arm: 62, elbow: 62, wrist: 14 }], [31, { arm: 46, elbow: 54, wrist: -6 }], [37, { arm: 58, elbow: 72, wrist: 14 }], [44, { arm: 48, elbow: 58, wrist: -2 }], [49, { arm: 50, elbow: 60 }], [57]],
  near: [[8, { arm: -6, elbow: -106, wrist: 20 }], [16, { arm: 22, elbow: 22, wrist: 12 }], [20, { arm: 16, elbow: 14 }], [32, { arm: 20, elbow: 22, wrist: 8 }], [49, { arm: 16, elbow: 16 }], [57]],
} };
/**
 * Both eyes of wynnaGuessesToy take this one object, so they change mode on the same frame and
 * cannot drift apart. The change at 17 falls on the frame where she begins to speak: speaks starts
 * at 17 there, and the toy's sound is played at 17 too. These numbers are written out separately,
 * so moving her first word means moving all of them. telling spreads the act's keys after its own
 * for mouth and speech, and since only the eyes are named here, those two stay as telling set
 * them. The const assertion keeps the modes as literal types instead of plain strings.
 */
const answering = { 0: { mode: 'synched' }, 17: { mode: 'single' } } as const;

/** Her elbows out, her palms on her eyes. The near hand comes up before her chest, not round it. */
const covering = { near: { shrug: 4, arm: 143, elbow: -235, wrist: -72 }, far: { shrug: 4, arm: 113, elbow: 60, wrist: -6 } };
/** No peeping! Both hands before her eyes, she rocks from knee to knee and holds her breath. */
// biome-ignore format: a row for each part
const hiding: Motion = { keys: {
  body: [[0, { stretch: -0.01, lean: -2 }], [6, { stretch: 0.016 }], [12, { stretch: -0.01, lean: 2.4 }], [18, { stretch: 0.016 }], [23, { stretch: -0.01, lean: -2 }]],
  head: [[0, { turn: -2, y: 8 }], [7, { y: 7 }], [13, { turn: 2, y: 8 }], [19, { y: 7 }], [23, { turn: -2, y: 8 }]],
  hair: [[4, { turn: 0.8 }], [16, { turn: -0.8 }]],
  near: [[0, covering.near], [8, { ...covering.near, shrug: 6 }], [13, { ...covering.near, wrist: -75 }], [19, { ...covering.near, shrug: 6 }], [23, covering.near]],
  far: [[0, covering.far], [9, { ...covering.far, shrug: 6 }], [14, { ...covering.far, wrist: -9 }], [20, { ...covering.far, shrug: 6 }], [23, covering.far]],
} };
/** Peekaboo! Her hands open like two doors, she peeps from under her lids, and up she is to see the tray. */
// biome-ignore format: a row for each part
const peeping: Motion = { keys: {
  body: [[0, { stretch: -0.01, lean: -2 }], [8, { stretch: -0.03, drop: 2 }], [14, { stretch: 0.034, lean: -2.4 }], [19, { stretch: 0.02, lean: -2.4 }], [23, { lean: -0.6 }]],
  head: [[0, { turn: -2, y: 8 }], [8, { turn: 3, y: 9 }], [15, { turn: -6, x: -4, y: 1, slide: -3, nod: 2 }], [20, { turn: -6, x: -5, slide: -3, nod: 2 }], [23, { turn: -7, x: -5, slide: -3, nod: -2 }]],
  hair: [[4, { turn: 0.8 }], [12, { turn: 1.4 }], [19, { turn: -0.8 }], [23]],
  near: [[0, covering.near], [8, { ...covering.near, shrug: 7 }], [9, { ...covering.near, shrug: 7, elbow: 125 }], [13, { shrug: 3, arm: 80, elbow: 117, wrist: -44 }], [16, { shrug: 3, arm: 70, elbow: 98, wrist: -30 }], [23]],
  far: [[0, covering.far], [9, { ...covering.far, shrug: 7 }], [14, { shrug: 3, arm: 104, elbow: 16, wrist: 35 }], [16, { shrug: 3, arm: 94, elbow: 18, wrist: 22 }], [23]],
} };
/** Hurray, both arms to the sky; then a hand on her heart: "I", and out with both: "won!" */
// biome-ignore format: a row for each part
const winning: Motion = { keys: {
  body: [[8, { stretch: -0.06, drop: 8, lean: -1 }], [13, { stretch: 0.07 }], [17, { stretch: 0.02, lean: -1.4 }], [22, { stretch: 0.06, lean: 1.6 }], [27, { stretch: 0.024, lean: -1.2 }], [33, { stretch: 0.05, lean: 1 }], [42], [50, { stretch: -0.036, drop: 3, lean: -0.8 }], [58, { stretch: 0.05, lean: 0.8 }], [65, { stretch: 0.016 }], [74, { stretch: -0.01, lean: -0.8 }], [82, { stretch: 0.04, lean: 0.8 }], [90, { stretch: 0.01 }], [100, { stretch: 0.018 }], [108]],
  head: [[8, { turn: -7, y: 7 }], [14, { turn: 8, y: -4 }], [18, { turn: 2, y: 1 }], [23, { turn: 9, y: -3 }], [28, { turn: 1, y: 1 }], [34, { turn: 6, y: -2 }], [42, { turn: -1, y: 1 }], [50, { turn: -8, x: -2, y: 5 }], [59, { turn: 7, y: -3 }], [66, { turn: 3 }], [75, { turn: -5, y: 3, slide: -2 }], [83, { turn: 7, y: -2 }], [91, { turn: 3 }], [100, { turn: 4 }], [108]],
  hair: [[11, { turn: 2 }], [16, { turn: -2 }], [21, { turn: 1.4 }], [26, { turn: -1.4 }], [36], [54, { turn: 1.6 }], [62, { turn: -1.4 }], [70], [108]],
  near: [[8, { arm: -8, elbow: -14, wrist: 10 }], [10, { arm: 14, elbow: 0, wrist: -10 }], [14, { arm: 74, elbow: 24, wrist: -20 }], [17, { ...aloft.near, wrist: 16 }], [20, { ...aloft.near, arm: 102, wrist: -16 }], [24, { ...aloft.near, wrist: 16 }], [29, { ...aloft.near, arm: 102, wrist: -14 }], [34, { ...aloft.near, wrist: 8 }], [42, { arm: 20, elbow: 10 }], [50, { arm: -6, elbow: -112, wrist: 20 }], [53, { arm: -6, elbow: -114, wrist: 20 }], [57, { arm: 22, elbow: -40, wrist: 4 }], [62, { arm: 62, elbow: 44, wrist: 20 }], [68, { arm: 44, elbow: 40 }], [75, { arm: -6, elbow: -110, wrist: 20 }], [78, { arm: -6, elbow: -112, wrist: 20 }], [82, { arm: 22, elbow: -40, wrist: 4 }], [87, { arm: 58, elbow: 44, wrist: 18 }], [93, { arm: 42, elbow: 38 }], [100, { arm: 44, elbow: 42 }], [108]],
  far: [[8, { arm: -2, elbow: -8, wrist: -16 }], [10, { arm: 16, elbow: -6, wrist: -18 }], [13, { arm: 64, elbow: -4, wrist: -20 }], [17, { ...aloft.far, wrist: 16 }], [19, { ...aloft.far, arm: 114, wrist: -18 }], [23, { ...aloft.far, wrist: 18 }], [28, { ...aloft.far, arm: 114, wrist: -16 }], [33, { ...aloft.far, wrist: 12 }], [42, { arm: 30, elbow: 24 }], [50, { arm: 12, elbow: 20, wrist: -10 }], [58, { arm: 72, elbow: 54, wrist: 20 }], [65, { arm: 54, elbow: 60, wrist: 4 }], [75, { arm: 30, elbow: 50, wrist: -6 }], [83, { arm: 70, elbow: 56, wrist: 18 }], [91, { arm: 52, elbow: 60, wrist: 4 }], [100, { arm: 54, elbow: 60, wrist: 8 }], [108]],
} };

/**
 * Where a clip ends by script, ends sits on its last frame, one less than its length, as frames
 * count from 0: 24 gives 23, 109 gives 108. wynnaHidesEyes has no such script; its poses at 0 and
 * 23 are equal, so it can repeat without a jump. wynnaOpensEyes starts from that same pose, with
 * the eyes again at 7. Its hands are swapped by windows that must meet: the covering hands until
 * 12, the opened ones from 12 to 20, the plain ones after. A gap would leave her without a hand,
 * an overlap would show two.
 */
export const trayActs: Classes = [
  kneel({
    name: 'wynnaHidesEyes',
    frames: 24,
    motion: hiding,
    pose: { farEye: 7, nearEye: 7, mouth: mouth.laugh },
    instead: { nearHand: 'nearHides', farHand: 'farHides' },
    first: ['nearHand', 'farHand', 'nearFore', 'nearArm', 'farFore'],
  }),
  kneel({
    name: 'wynnaOpensEyes',
    frames: 24,
    motion: peeping,
    pose: { farEye: { 0: 7, 11: 4, 23: 0 }, nearEye: { 0: 7, 11: 4, 23: 0 }, mouth: mouth.laugh },
    keys: {
      nearHides: during(0, 12),
      nearCheer: during(12, 20),
      nearHand: except(0, 20),
      nearArmOver: during(0, 13),
      nearArm: except(0, 13),
      farHides: during(0, 12),
      farOpen: during(12, 20),
      farHand: except(0, 20),
      farForeOver: during(0, 20),
      farFore: except(0, 20),
    },
    first: ['nearHides', 'farHides', 'nearCheer', 'farOpen', 'nearHand', 'nearFore', 'nearArmOver', 'farForeOver'],
    scripts: { 23: ends() },
  }),
  telling({
    name: 'wynnaGuessesToy',
    bubble: { name: 'thint', mode: 'own', ...overhead },
    speaks: [17, 49],
    frames: 58,
    motion: knowing,
    eyes: 'high',
    instead: { farHand: 'farOpen' },
    keys: {
      farEye: answering,
      nearEye: answering,
    },
    scripts: {
      // The name must match the one given to the bubble above, since telling passes it on to the
      // bubble and this line finds the child by it. Frame 12 is the bubble's first: telling makes
      // its frames from speaks as from - 5, from, until and until + 5, here 12, 17, 49 and 54. So
      // the toy is chosen as the bubble begins to grow; chosen later, it could first show another
      // picture. If speaks moves, this key has to be moved by hand. Reading g.selectedToy at this
      // moment, not when the clip is defined, lets one clip answer for different toys.
      12: (g, self) => self.child('thint').stopAt(g.selectedToy),
      // The sound's id is built from the same g.selectedToy that chose the picture five frames
      // earlier, so what she says and what she shows agree as long as the value stays put in
      // between; a value of 3, say, would give 'h3'. The cast silences the type check, so a toy
      // with no sound of that name still compiles, and every new toy needs its own h sound. void
      // drops what playSound returns, and nothing here waits for it: her speaking mouth goes off
      // at 49 and the clip ends at 57 by frame count, however long the sound lasts.
      17: g => void g.playSound(`h${g.selectedToy}` as SoundId),
      57: ends(),
    },
  }),

  kneel({
    name: 'wynnaSaysYeah',
    frames: 30,
    motion: cheering,
    instead: { farHand: 'farOpen' },
    pose: { mouth: { 6: mouth.open } },
    first: [shouted('wordYeah', [6, 24, 29])],
    scripts: { 29: ends('yeahSND') },
  }),
  telling({
    name: 'wynnaSaysHurray',
    frames: 109,
    motion: winning,
    instead: { nearHand: 'nearCheer', farHand: 'farOpen' },
    pose: { mouth: { 8: mouth.open, 42: mouth.rest } },
    bubble: { start: 7, ...overhead },
    speaks: [48, 100],
    first: [shouted('wordHurray', [8, 31, 37])],
    scripts: { ...heard('hurraySND', 'HurraySound_Playden', 8, 38), ...heard('talkSND', 'TalkSound_Playden', 48, 100, true), 108: ends() },
  }),
];
