/** The carer sits and waits, laughs, claps, looks fondly, grows impatient; on the floor and on a chair. */
import type { Classes, FrameScript } from '../../library/game.ts';
import { type Motion, spot } from '../motion/act.ts';
import { rounds } from '../motion/scripts.ts';
import { far, figures, forearms, hands, inTurn, mouths, near, onChair, onFloor, resting, sitting } from './rig.ts';

const inLap = resting(figures.seated, 'near', 'far');

// biome-ignore format: a row for each part
const waiting: Motion = { held: inLap, keys: {
  body: [[12, { stretch: 0.01 }], [15, { stretch: 0.01, lean: -0.3 }]],
  head: [[14, { turn: 0.8, y: -0.4 }], [18, { turn: 1.2, y: -0.3 }]],
  hair: [[8, { turn: 0.4 }], [20, { turn: -0.5 }]],
  near: [[14, { shrug: 0.7 }]],
  far: [[15, { shrug: 0.7 }]],
} };
const [x, y] = figures.seated.far.joints[2];
/** Her far arm hangs nearly straight: where the laughter lifts her, the hand comes along, or the elbow would snap. */
// biome-ignore format: a row for each part
const shaking: Motion = { held: { ...inLap, far: [spot(0, x, y), spot(2, x, y + 1), spot(6, x, y - 4), spot(8, x, y - 0.5), spot(10, x, y - 2), spot(12, x, y)] }, keys: {
  body: [[2, { stretch: -0.016 }], [6, { stretch: 0.02, lean: 0.6 }], [8, { stretch: -0.002 }], [10, { stretch: 0.01 }]],
  head: [[2, { turn: -1, y: 1.4 }], [6, { turn: 4.6, y: -1.4 }], [8, { turn: 3.6, y: 0.8 }], [10, { turn: 2.6, y: -0.6 }]],
  hair: [[4, { turn: -1 }], [8, { turn: 1.2 }]],
  mouth: [[2, { tall: -0.12 }], [6, { wide: 0.05, tall: 0.1 }], [8, { tall: -0.08 }], [10, { tall: 0.05 }]],
  near: [[6, { shrug: 1.6 }]],
  far: [[6, { shrug: 1.6 }]],
} };
/** She leans to the child, and her head tips to one side: go on, I'm listening. */
// biome-ignore format: a row for each part
const listening: Motion = { held: inLap, keys: {
  body: [[0, { lean: -1.4 }], [13, { stretch: 0.009, lean: -2 }], [28, { lean: -1.4 }]],
  head: [[0, { turn: -1, slide: -1.4 }], [8, { turn: 2, slide: -1.4 }], [15, { turn: 4, y: -0.6, slide: -1.6 }], [20, { turn: 3.6, y: 0.8, slide: -1.6 }], [28, { turn: -1, slide: -1.4 }]],
  hair: [[9, { turn: 0.5 }], [20, { turn: -0.6 }]],
  near: [[14, { shrug: 0.7 }]],
  far: [[16, { shrug: 0.7 }]],
} };
/** A sigh, and her hand pats her knee. */
// biome-ignore format: a row for each part
const patting: Motion = { held: { far: inLap.far }, keys: {
  body: [[7, { stretch: 0.014 }], [9, { stretch: 0.014, lean: 0.4 }], [15, { stretch: -0.006 }], [20]],
  head: [[0, { turn: 4 }], [4, { turn: 3, y: 1 }], [9, { turn: 7, y: -1.4 }], [15, { turn: 4.4, y: 1.6 }], [20, { turn: 4 }]],
  hair: [[6, { turn: 0.6 }], [14, { turn: -0.7 }]],
  mouth: [[9, { wide: -0.08 }], [14, { wide: 0.06, tall: 0.1 }]],
  near: [[0, near(2, 62, 56)], [4, near(4, 74, 84)], [7, near(2, 62, 54), 'hit'], [10, near(4, 74, 84, 2)], [13, near(2, 62, 54), 'hit'], [16, near(3, 68, 70)], [20, near(2, 62, 56)]],
  far: [[8, { shrug: 2 }], [15, { shrug: -0.5 }]],
} };
/** Chin on her fist; her head sinks into it. */
// biome-ignore format: a row for each part
const propped: Motion = { held: { far: inLap.far }, keys: {
  body: [[0, { lean: -2 }], [8, { stretch: 0.012, lean: -2 }], [14, { stretch: -0.006, lean: -2.3 }], [18, { lean: -2 }]],
  head: [[0, { turn: -3 }], [8, { turn: -1.4, y: -1 }], [14, { turn: -4, y: 1 }], [18, { turn: -3 }]],
  hair: [[6, { turn: 0.5 }], [13, { turn: -0.6 }]],
  mouth: [[9, { wide: -0.08 }], [14, { wide: 0.06 }]],
  near: [[0, near(66, 172, 178)], [8, near(67, 174, 180, 2)], [14, near(66, 172, 176, 0)], [18, near(66, 172, 178)]],
} };

/** She holds the prize out, where Wynna sees it, until it is taken. */
const out = near(34, 122, 118, 2);
// biome-ignore format: a row for each part
const offering: Motion = { held: { far: inLap.far }, keys: {
  body: [[0, { stretch: 0.01, lean: -1.4 }], [13, { stretch: 0.018, lean: -1.8 }], [28, { stretch: 0.01, lean: -1.4 }]],
  head: [[0, { turn: -2, slide: -1.4 }], [15, { turn: -3.4, y: -0.5, slide: -1.4 }], [28, { turn: -2, slide: -1.4 }]],
  near: [[0, out], [14, near(35, 124, 119, 2.6)], [28, out]],
} };

/** One clap a round: together at its ends, apart between them; her head nods along. */
const together = { near: near(-4, 124, 164), far: far(16, -128, -166) };
const apart = { near: near(-26, 140, 186, 2), far: far(40, -150, -190, 2) };
// biome-ignore format: a row for each part
const clapping: Motion = { keys: {
  body: [[2, { stretch: -0.01 }], [6, { stretch: 0.012 }]],
  head: [[0, { turn: -3, y: 1 }], [6, { turn: 3.5, y: -1 }], [12, { turn: -3, y: 1 }]],
  hair: [[3, { turn: -0.8 }], [9, { turn: 1 }]],
  near: [[0, together.near], [1, together.near], [6, apart.near], [12, together.near, 'hit']],
  far: [[0, together.far], [1, together.far], [6, apart.far], [12, together.far, 'hit']],
} };
const claps = {
  frames: 13,
  motion: clapping,
  pose: { mouth: mouths.laugh, nearHand: hands.near.ask, nearFore: forearms.near.raised, farHand: hands.far.clap, farFore: forearms.far.bent },
  stack: ['nearHand', 'nearFore', 'farHand', 'farFore', sitting.nose, 'mouth', 'eyes', 'nearArm', 'face', 'body', 'hair', 'farArm', 'hips'],
} as const;

/** shut in laughter: the blinking pair stays at that frame */
const laughs = { frames: 13, motion: shaking, pose: { mouth: mouths.laugh, eyes: 6 }, wears: { eyes: 'carerEyesAside' } } as const;
const thrice = rounds('laughCount', 3, 12, 'ctlaughSND');
/** She laughs as long as the others do; over Matt and his rattle three times. */
const overMatt: FrameScript = (g, self) => {
  if (g.scene('matt1').currentLabel === 'normalrattle') thrice[12](g, self);
};

export const seatedMoods: Classes = [
  onFloor({ name: 'carerRugNormal', frames: 29, motion: waiting, wears: { eyes: 'carerEyes' }, keys: inTurn }),
  onFloor({ name: 'carerRugLaugh', ...laughs, scripts: { 0: thrice[0], 12: overMatt } }),
  onFloor({ name: 'carerRugTense', frames: 21, motion: patting, pose: { mouth: mouths.tense }, wears: { eyes: 'carerEyesTenseRug' } }),
  onFloor({ name: 'carerRugClap', ...claps, wears: { eyes: 'carerEyes' } }),
  onFloor({ name: 'carerRugLooksAtWynna', frames: 29, motion: listening, wears: { eyes: 'carerEyesAside' } }),
  onFloor({
    name: 'carerOffersOctopus',
    frames: 29,
    motion: offering,
    wears: { eyes: 'carerEyesAside' },
    pose: { nearHand: hands.near.octopus, nearFore: forearms.near.raised },
  }),

  onChair({ name: 'carerTableNormal', frames: 30, motion: waiting, keys: inTurn }),
  onChair({ name: 'carerTableLaugh', ...laughs }),
  onChair({
    name: 'carerTableTense',
    frames: 19,
    motion: propped,
    pose: { mouth: mouths.tense, nearHand: hands.near.grip },
    wears: { eyes: 'carerEyesTense' },
  }),
  onChair({ name: 'carerTableClap', ...claps, wears: { eyes: 'carerEyesAside' } }),
];
