/** What goes on in her head, in the playroom and at the tray: she agrees, thinks, and has it. */

import type { Art } from '../../../library/game.ts';
import type { Limbed, Motion } from '../../motion/act.ts';
import { during, ends, heard } from '../../motion/scripts.ts';
import { figure, mouth } from '../turned/rig.ts';
import { kneel, kneeling, lookingDown, overhead, telling } from './rig.ts';

/** "Ok!" Up with her hand, and she nods with all of her. */
// biome-ignore format: a row for each part
const agreeing: Motion = { keys: {
  body: [[7, { stretch: -0.036, drop: 3, lean: -1 }], [14, { stretch: 0.045, lean: 0.8 }], [19, { stretch: -0.014 }], [25, { stretch: 0.02 }], [31, { stretch: -0.006 }], [39, { stretch: 0.012 }], [47]],
  head: [[6, { turn: -6, x: -2, y: 4 }], [13, { turn: 7, y: -3 }], [19, { turn: -7, y: 6, slide: -2 }], [25, { turn: 4, y: -1, slide: -2 }], [31, { turn: -4, y: 4, slide: -2 }], [37, { turn: 3 }], [41, { turn: 2 }], [47]],
  hair: [[10, { turn: 1.6 }], [16, { turn: -1.6 }], [22, { turn: 1.4 }], [28, { turn: -0.8 }], [40]],
  far: [[6, { arm: 10, elbow: 24, wrist: -14 }], [11, { arm: 78, elbow: 30, wrist: -20 }], [14, { arm: 90, elbow: 44, wrist: 18 }], [18, { arm: 76, elbow: 46 }], [25, { arm: 86, elbow: 40, wrist: 14 }], [32, { arm: 74, elbow: 48 }], [38, { arm: 74, elbow: 44, wrist: 8 }], [44, { arm: 18, elbow: 22, wrist: -14 }], [47]],
  near: [[7, { arm: -6, elbow: -60, wrist: 10 }], [15, { arm: 14, elbow: 16, wrist: 10 }], [20, { arm: 6, elbow: 4 }], [26, { arm: 10, elbow: 10 }], [39, { arm: 5, elbow: 6 }], [47]],
} };

/** Hmm. Her finger taps her cheek twice, her head rocks from one thought to the next, her mouth is drawn to the side. */
// biome-ignore format: a row for each part
const pondering: Motion = {
  keys: {
    body: [[0, { lean: -1 }], [11, { stretch: 0.018, lean: 1.2 }], [23, { lean: -1 }]],
    head: [[0, { turn: -7, x: -5, slide: -3, nod: -2 }], [12, { turn: 1, x: 1, slide: 1, nod: -4 }], [23, { turn: -7, x: -5, slide: -3, nod: -2 }]],
    hair: [[7, { turn: -0.6 }], [18, { turn: 0.6 }]],
    mouth: [[0, { wide: -0.3 }], [11, { wide: -0.36, tall: 0.1 }], [23, { wide: -0.3 }]],
    far: [[0, { wrist: 4 }], [3, { wrist: -12 }], [6, { wrist: 5 }, 'hit'], [9, { wrist: -10 }], [12, { wrist: 5 }, 'hit'], [23, { wrist: 4 }]],
    near: [[13, { arm: 2, elbow: -4, wrist: 5 }]],
  },
  held: { far: [[0, { x: -44, y: 36 }], [12, { x: -38, y: 34 }], [23, { x: -44, y: 36 }]] },
};
/**
 * The third joint of the far arm, where the hand hangs.
 */
const [wristX, wristY] = figure.far.joints[2];
/**
 * One still picture of the hand, frame 13, which moves with the far hand, so the wrist keys in
 * pondering make it tap. It stands in for the usual farHand, which think takes out of its stack;
 * with both in, she would have two hands there.
 */
const atHerCheek: Limbed = { part: 'farHand', of: 'wynnaHand', mode: 'single', start: 13, x: wristX, y: wristY, scale: 1.4, turn: -154, rx: -8, ry: -9 };
/**
 * One round is 24 frames, and she thinks for four. Body, head, mouth and far arm have the same
 * pose at 23 as at 0, so the jump back to the start doesn't show.
 */
const think = kneel({
  name: 'wynnaKneelsThinks',
  frames: 24,
  motion: pondering,
  eyes: 'up',
  smile: 0.952,
  first: [atHerCheek],
  stack: kneeling.filter(part => part !== 'farHand'),
  scripts: {
    // Counts the rounds as they begin; the jump back to 0 has to pass here again, or the count
    // would never reach 4.
    0: g => void g.thinkCount++,
    23: (g, self) => {
      // Counts of 1, 2 and 3 send her back for another round; the fourth goes on below.
      if (g.thinkCount < 4) return self.playFrom(0);
      // The count is kept on g and not on the clip, so it is cleared for the next time she thinks,
      // whatever the level.
      g.thinkCount = 0;
      // On other levels the clip is neither stopped nor reported as done from here.
      if (g.currentLevel !== 3) return;
      self.stop();
      g.done(self);
    },
  },
});

/** She gathers herself over her hand, and there it is: snap! */
// biome-ignore format: a row for each part
const snapping: Motion = { keys: {
  body: [[9, { stretch: -0.05, drop: 5, lean: -1.4 }], [14, { stretch: 0.02 }], [18, { stretch: 0.05, lean: 1 }], [23, { stretch: 0.01 }], [26, { stretch: 0.016 }]],
  head: [[8, { turn: -7, x: -3, y: 6, nod: 2 }], [14, { turn: -4, y: 1 }], [19, { turn: 9, y: -3 }], [23, { turn: 3 }], [26, { turn: 4 }]],
  hair: [[12, { turn: 1.6 }], [17, { turn: -1.8 }], [22, { turn: 0.8 }], [26]],
  far: [[0, { arm: 14, elbow: 198 }], [9, { arm: 20, elbow: 224, wrist: 14 }], [13, { arm: 14, elbow: 202, wrist: 26 }, 'hit'], [17, { arm: 46, elbow: 92, wrist: -26 }], [20, { arm: 56, elbow: 70, wrist: 10 }], [23, { arm: 48, elbow: 84 }], [26, { arm: 50, elbow: 80 }]],
  near: [[9, { arm: -4, elbow: -10 }], [17, { shrug: 3, arm: 12, elbow: 18 }], [22, { arm: 4 }], [26, { arm: 5 }]],
} };
/**
 * What both snaps share. The hand changes from farSnap to farSnapped at 15, and the forearm
 * follows at 16, from the one drawn in front to the usual one in its own place, while the arm
 * swings out (elbow 202 at 13, 92 at 17). Her mouth opens only at 20.
 */
const snap = {
  frames: 27,
  motion: snapping,
  pose: { mouth: { 20: mouth.open } },
  keys: { farSnap: during(0, 15), farSnapped: during(15, 27), farForeOver: during(0, 16), farFore: during(16, 27) },
  stack: kneeling.filter(part => part !== 'farHand'),
  first: ['farSnapped', 'farSnap', 'farForeOver'],
} as const;
/**
 * Heard on the frame where the hand changes, so the 15 here and in snap belong together. It stays
 * out of snap because each act writes its own scripts, and those would replace a shared set whole.
 */
const snapped = heard('chutakiSND', 'ChutakiSound_Playden', 15);

/**
 * In the first snap lookingDown is spread after snap, so where both have a field, that of
 * lookingDown replaces it whole.
 */
export const ideas: Art[] = [
  telling({
    name: 'wynnaNamesYourToy',
    frames: 48,
    motion: agreeing,
    eyes: 'high',
    instead: { farHand: 'farOpen' },
    bubble: { start: 0, ...overhead, size: 1.33 },
    speaks: [14, 39],
    scripts: {
      ...heard('okSND', 'OkSound_Playden', 14),
      // The sound is stopped before ends runs, and only on level 3; the act itself closes on every
      // level.
      47: (g, self) => {
        if (g.currentLevel === 3) g.stopSound(g.okSND);
        // ends() only makes the frame script, so it is called here with the same g and self.
        ends()(g, self);
      },
    },
  }),
  think,
  kneel({ name: 'wynnaKneelsSnapsAtBlocks', ...snap, ...lookingDown, scripts: { ...snapped, 26: ends('chutakiSND') } }),
  kneel({ name: 'wynnaKneelsSnaps', ...snap, scripts: { 0: g => g.stopSound(g.chutakiSND), ...snapped, 26: ends('chutakiSND') } }),
];
