/** Ava from the front, on her feet and on the floor, while nothing is asked of her. */
import type { Classes } from '../../library/game.ts';
import { type Motion, spot } from '../motion/act.ts';
import { actAhead, actSeated, poses } from './rig.ts';

const { mouth, hand } = poses;

/** She sways like a flower. */
// biome-ignore format: a row for each part
const swaying: Motion = { keys: {
  body: [[9, { stretch: 0.01, lean: 0.6 }], [12, { stretch: 0.008, lean: 0.8 }]],
  head: [[9, { turn: 3, y: -1.7 }], [12, { turn: 3.8, y: -1 }]],
  near: [[9, { shrug: 2 }], [13, { shrug: 1, arm: 2, wrist: 5 }]],
  far: [[9, { shrug: 2 }], [13, { shrug: 1, arm: 2, elbow: 3, wrist: -5 }]],
} };
/** On the floor there is so much to see: she leans towards it and pats the dress on her knees. */
// biome-ignore format: a row for each part
const looking: Motion = { keys: {
  body: [[5, { stretch: 0.014, lean: -0.6 }], [10, { stretch: -0.006, lean: -1.4 }], [15, { stretch: 0.004, lean: -0.4 }]],
  head: [[4, { turn: -1, y: -1 }], [9, { turn: -5, y: 2, slide: -3, nod: 2 }], [12, { turn: -5.6, y: 2.4, slide: -3, nod: 2 }], [17, { turn: -0.8 }]],
  near: [[6, { shrug: 1, arm: 3 }], [11, { arm: 5, elbow: 3, wrist: 8 }], [16, { arm: 1 }]],
  far: [[4, { arm: 4, elbow: 8, wrist: 14 }], [7, { arm: -1, elbow: -3, wrist: -4 }], [10, { arm: 4, elbow: 8, wrist: 12 }], [13, { arm: -1, elbow: -2 }]],
} };
/** A giggle that she tries to keep in: up go the shoulders, the fists knock on her knees. */
// biome-ignore format: a row for each part
const giggling: Motion = { keys: {
  body: [[0, { stretch: -0.008 }], [3, { stretch: 0.026, lean: 0.8 }], [6, { stretch: -0.004 }], [9, { stretch: 0.03, lean: -0.8 }], [13, { stretch: -0.014 }], [19, { stretch: -0.008 }]],
  head: [[0, { y: 2 }], [4, { turn: 5, y: -3 }], [7, { turn: 2, y: 1 }], [10, { turn: -6, y: -4 }], [14, { turn: -1, y: 4 }], [19, { y: 2 }]],
  mouth: [[3, { wide: 0.05, tall: 0.1 }], [6, { tall: -0.1 }], [10, { wide: 0.08, tall: 0.14 }], [14, { tall: -0.06 }]],
  near: [[0, { arm: -2 }], [4, { shrug: 7, arm: 8, elbow: -16, wrist: -10 }], [7, { shrug: 3, arm: 2 }], [10, { shrug: 8, arm: 10, elbow: -20, wrist: -12 }], [14, { arm: -3 }], [19, { arm: -2 }]],
  far: [[0, { arm: -2 }], [5, { shrug: 7, arm: 8, elbow: -16, wrist: -10 }], [8, { shrug: 3, arm: 2 }], [11, { shrug: 8, arm: 10, elbow: -20, wrist: -12 }], [15, { arm: -3 }], [19, { arm: -2 }]],
} };
/** She pulls her head in and rubs her hands along the dress. */
// biome-ignore format: a row for each part
const worrying: Motion = { keys: {
  body: [[0, { stretch: -0.012 }], [9, { stretch: 0.004, lean: -0.8 }], [19, { stretch: -0.012 }]],
  head: [[0, { turn: -5, y: 4 }], [8, { turn: -2, y: 2 }], [10, { turn: -3, y: 3 }], [12, { turn: -2, y: 2 }], [19, { turn: -5, y: 4 }]],
  near: [[0, { shrug: 4, arm: -8, elbow: -10 }], [5, { shrug: 5, arm: -4, elbow: -20 }], [10, { shrug: 6, arm: -8, elbow: -8 }], [15, { shrug: 5, arm: -4, elbow: -18 }], [19, { shrug: 4, arm: -8, elbow: -10 }]],
  far: [[0, { shrug: 4, arm: -4 }], [5, { shrug: 5, arm: -8, elbow: 8 }], [10, { shrug: 6, arm: -4, elbow: -2 }], [15, { shrug: 5, arm: -8, elbow: 8 }], [19, { shrug: 4, arm: -4 }]],
} };
/** Two sobs in, and all of it out again. */
// biome-ignore format: a row for each part
const sobbing: Motion = { keys: {
  body: [[0, { stretch: -0.02 }], [3, { stretch: 0.006 }], [5, { stretch: -0.002 }], [8, { stretch: 0.02 }], [14, { stretch: -0.024 }], [19, { stretch: -0.02 }]],
  head: [[0, { turn: 4, y: 5 }], [4, { turn: 1, y: 1 }], [6, { turn: 2, y: 3 }], [9, { turn: -3, y: -2 }], [15, { turn: 5, y: 6 }], [19, { turn: 4, y: 5 }]],
  near: [[0, { arm: -4 }], [4, { shrug: 5 }], [6, { shrug: 3 }], [9, { shrug: 9, arm: 6, elbow: -14 }], [15, { shrug: -1, arm: -5 }], [19, { arm: -4 }]],
  far: [[0, { arm: -4 }], [4, { shrug: 5 }], [6, { shrug: 3 }], [10, { shrug: 9, arm: 6, elbow: -14 }], [16, { shrug: -1, arm: -5 }], [19, { arm: -4 }]],
} };
/** The hands fly up and apart, her chin goes up with them; then they meet before the heart. */
// biome-ignore format: a row for each part
const clapping: Motion = {
  keys: {
    body: [[1, { stretch: -0.012 }], [8, { stretch: 0.024, lean: -0.6 }], [16, {}, 'hit']],
    head: [[0, { y: 1 }], [2, { turn: 2, y: 3 }], [9, { turn: -4.5, y: -3 }], [16, { y: 1 }]],
    near: [[0, { wrist: -150 }], [1, { wrist: -150 }], [8, { wrist: -184 }], [16, { wrist: -150 }, 'hit']],
    far: [[0, { wrist: -130 }], [1, { wrist: -130 }], [8, { wrist: -164 }], [16, { wrist: -130 }, 'hit']],
  },
  held: {
    near: [spot(0, -8, 92), spot(1, -8, 92.6), spot(8, -34, 66), spot(16, -8, 92, 'hit')],
    far: [spot(0, 8, 92), spot(1, 8, 92.6), spot(8, 34, 66), spot(16, 8, 92, 'hit')],
  },
};

const laughs = { mouth: mouth.laugh };
const claps = { mouth: mouth.laugh, nearHand: hand.clap, farHand: hand.clap, nearFore: 1, farFore: 1 };
const tense = { pose: { mouth: mouth.tense }, wears: { eyes: 'avaFrontEyesTense' } };
const sobs = { pose: { mouth: mouth.tense }, wears: { eyes: 'avaFrontEyesSobbing' } };
export const moodsAhead: Classes = [
  actAhead({ name: 'avaFrontNormal', frames: 20, motion: swaying }),
  actAhead({ name: 'avaFrontLaugh', frames: 20, motion: giggling, pose: laughs }),
  actAhead({ name: 'avaFrontTense', frames: 20, motion: worrying, ...tense }),
  actAhead({ name: 'avaFrontSobbing', frames: 20, motion: sobbing, ...sobs }),
  actAhead({ name: 'avaFrontClap', frames: 17, motion: clapping, pose: claps }),

  actSeated({ name: 'avaTrayNormal', frames: 20, motion: looking }),
  actSeated({ name: 'avaTrayLaugh', frames: 20, motion: giggling, pose: laughs }),
  actSeated({ name: 'avaTrayTense', frames: 20, motion: worrying, ...tense }),
  actSeated({ name: 'avaTraySobbing', frames: 20, motion: sobbing, ...sobs }),
  actSeated({ name: 'avaTrayClap', frames: 17, motion: clapping, pose: claps }),

  // a still picture of her, whose eyes blink
  {
    name: 'avaWhole',
    layers: [
      { of: 'avaFrontEyes', x: -0.3, y: -76.5, sx: 1.069, sy: 1.418 },
      { of: '_ava', x: -98.3, y: -172.9, scale: 0.317 },
    ],
  },
];
