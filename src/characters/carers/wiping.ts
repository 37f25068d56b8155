/** She wipes Matt's face: out of the corners, round the cheeks, and a dab on his nose. */
import type { Classes } from '../../library/game.ts';
import { type Course, type Key, type Limbed, type Motion, spot } from '../motion/act.ts';
import { ends } from '../motion/scripts.ts';
import { atTable } from './feeding.ts';
import { figures, hands, mouths, onChair, resting, sitting } from './rig.ts';

/** where her fist is, how it is turned, and the tissue in it */
type Hold = readonly [frame: number, x: number, y: number, hand: number, tissue: number, hit?: 'hit'];
// biome-ignore format: up, four strokes, and back
const holds: readonly Hold[] = [
  [0, -42, -62, 96, 0], [10, -38, -82, 108, 14], [20, -82, -62, 84, -13, 'hit'], [24, -86, -56, 80, -4], [29, -93, -62, 86, 6], [35, -88, -70, 92, 0], [40, -82, -62, 84, -13],
  [44, -86, -56, 80, -4], [49, -93, -62, 86, 6], [55, -88, -72, 94, 0], [60, -84, -66, 86, -10], [69, -42, -62, 96, 0],
];
/** from her wrist to the middle of her fist */
const FIST = 13;
const wrists = holds.map(([frame, x, y, hand, , hit]) => {
  const turn = (hand * Math.PI) / 180;
  return spot(frame, x + FIST * Math.sin(turn), y - FIST * Math.cos(turn), hit);
});
// biome-ignore format: a row for each part
const motion: Motion = { held: { near: wrists, far: resting(figures.seated, 'far').far }, keys: {
  all: [[10], [20, { x: -12 }], [60, { x: -12 }], [69]],
  body: [[10, { stretch: 0.012, lean: 1 }], [20, { lean: -13 }, 'hit'], [29, { lean: -15 }], [40, { lean: -13 }], [49, { lean: -15 }], [60, { lean: -13 }], [69]],
  head: [[10, { turn: 5, y: -1 }], [21, { turn: 2, x: 6 }], [30, { turn: 6, x: 6 }], [41, { turn: 1, x: 6 }], [50, { turn: 6, x: 6 }], [61, { turn: 2, x: 6 }], [69]],
  hair: [[12], [17, { turn: 1.2 }], [23, { turn: -0.8 }], [30]],
  near: holds.map(([frame, , , hand]) => [frame, { wrist: 60 - hand }]),
} };
const tissue: Limbed = {
  of: 'fgf',
  scale: 1.189,
  path: holds.map(([frame, x, y, , turn, hit]): Key<Course> => [frame, { x: x - 9, y: y - 2, turn }, hit]),
};
const atMatt = sitting.glance('doc_01_eyedcopy2', 20, 68);

export const wiping: Classes = [
  onChair({
    name: 'teachercleanmattface',
    frames: 70,
    motion,
    wears: { eyes: 'doc_01_eyed' },
    pose: { nearHand: hands.near.grip, mouth: { 20: mouths.laugh, 69: mouths.calm } },
    keys: { eyes: atMatt.own },
    stack: [
      'nearHand',
      tissue,
      'nearFore',
      ...atTable('bvbvbcopy2', { of: 'matt_sitstep04acleanface', mode: 'synched', start: 0, loop: false }),
      'farHand',
      sitting.nose,
      'mouth',
      'eyes',
      atMatt.other,
      'nearArm',
      'face',
      'body',
      'farFore',
      'hair',
      'farArm',
      'hips',
    ],
    scripts: { 69: ends() },
  }),
];
