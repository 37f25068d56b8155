/** What Mom's head and hands do while she talks. What she repeats begins, on frame 16, and ends in one pose. */
import type { Motion } from '../motion/act.ts';
import type { Pose } from '../motion/figure.ts';
import { looks } from './rig.ts';

type Keys = Required<Motion>['keys'];
type Hand = Keys['near'];

/** The hand leaves the hip and beats on the strong words; at "both of you" it opens to Matt, then the other one touches Wynna's shoulder. */
// biome-ignore format: a row for each part
export const toBoth: Keys = {
  body: [[4, { stretch: -0.004 }], [11, { stretch: 0.005, lean: 0.4 }], [25, { lean: 0.9 }], [38, { lean: -1.2 }], [51, { lean: 1.2 }], [61, { lean: 0.4 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 6.2, slide: 2 }], [24, { turn: 8, y: 1.6, slide: 2 }], [29, { turn: 5.5, slide: 2 }], [38, { y: 1, slide: -1 }],
    [43, { turn: 1.5 }], [52, { turn: 9.5, y: 2, slide: 3 }], [61, { turn: 6.2, slide: 2 }], [68, { turn: 6.2, slide: 2 }], [77, looks.down]],
  hair: [[6], [11, { turn: -1.4 }], [17], [30], [35, { turn: 1.2 }], [41, { turn: -0.6 }], [48, { turn: -1.4 }], [55], [70], [75, { turn: 1 }]],
  near: [[3, { arm: -2, elbow: 6 }], [9, { shrug: 2, arm: 6, elbow: -74, wrist: 10 }], [12, { shrug: 2, arm: 7, elbow: -80, wrist: 22 }], [16, { arm: 4, elbow: -64, wrist: 29 }],
    [23, { arm: 10, elbow: -90, wrist: 14 }], [29, { arm: 4, elbow: -62, wrist: 30 }], [37, { shrug: 2, arm: 18, elbow: -196, wrist: -6 }], [40, { shrug: 1, arm: 16, elbow: -186, wrist: -24 }],
    [44, { shrug: 1, arm: 15, elbow: -184, wrist: -20 }], [53, { arm: 5, elbow: -58, wrist: 26 }], [61, { arm: 4, elbow: -64, wrist: 29 }], [68, { arm: 6, elbow: -74, wrist: 10 }], [75, { elbow: 4 }], [77]],
  far: [[12, { shrug: 1, arm: 2, elbow: 3 }], [44, { arm: -2, elbow: -4 }], [51, { shrug: 3, arm: 15, elbow: 14, wrist: 26 }], [54, { shrug: 2, arm: 12, elbow: 10, wrist: 16 }], [57, { shrug: 2, arm: 12, elbow: 10, wrist: 20 }], [61, { shrug: 1, arm: 2, elbow: 3 }]],
};

/** Three strong words, the last one half as big. */
// biome-ignore format: a row for each part
export const telling = (until: number, last: Partial<Pose['head']> = {}, far: Hand = [[12, { shrug: 1, arm: 2, elbow: 3 }], [30, { arm: -1, elbow: -2 }], [until, { shrug: 1, arm: 2, elbow: 3 }]]): Keys => ({
  body: [[4, { stretch: -0.004 }], [11, { stretch: 0.005, lean: 0.4 }], [24, { lean: 0.9 }], [37, { lean: -0.3 }], [until, { lean: 0.4 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 6.2, slide: 2 }], [23, { turn: 8, y: 1.6, slide: 2 }], [29, { turn: 5, slide: 2 }], [36, { turn: 8, y: 2, slide: 2 }], [42, { turn: 5.4, slide: 2 }],
    [until, { turn: 6.2, slide: 2 }], [until + 7, { turn: 6.2, slide: 2 }], [until + 16, last]],
  hair: [[6], [11, { turn: -1.4 }], [17], [30, { turn: 0.6 }], [40, { turn: -0.6 }], [until], [until + 9], [until + 14, { turn: 1 }]],
  near: [[3, { arm: -2, elbow: 6 }], [9, { shrug: 2, arm: 6, elbow: -74, wrist: 10 }], [12, { shrug: 2, arm: 7, elbow: -80, wrist: 22 }], [16, { arm: 4, elbow: -64, wrist: 29 }],
    [22, { arm: 10, elbow: -90, wrist: 14 }], [29, { arm: 4, elbow: -62, wrist: 30 }], [35, { arm: 10, elbow: -90, wrist: 14 }], [42, { arm: 4, elbow: -62, wrist: 30 }], [47, { arm: 7, elbow: -76, wrist: 22 }],
    [until, { arm: 4, elbow: -64, wrist: 29 }], [until + 7, { arm: 6, elbow: -74, wrist: 10 }], [until + 14, { elbow: 4 }], [until + 16]],
  far,
});

const out = { shrug: 1, arm: 20, elbow: 30, wrist: 26 };
const up = { shrug: 3, arm: 49, elbow: 98 };
const aside = { shrug: 3, arm: 46, elbow: 70 };
/** From the given pose, the open hand held out low, up into a wave beside her hair and back; the hand drags behind the arm. */
// biome-ignore format: a row for each part
export const waving: Keys = {
  body: [[4, { stretch: -0.005 }], [12, { stretch: 0.006, lean: -0.6 }], [30, { lean: -0.2 }], [44, { lean: -0.8 }], [59, { lean: -0.4 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 6.2, slide: 2 }], [27, { turn: 9, y: 1, slide: 2 }], [37, { turn: 5, slide: 2 }], [47, { turn: 9, y: 1, slide: 2 }],
    [59, { turn: 6.2, slide: 2 }], [66, { turn: 6.2, slide: 2 }], [75, looks.down]],
  hair: [[6], [11, { turn: -1.4 }], [17], [68], [73, { turn: 1 }]],
  far: [[3, { arm: -3, elbow: -6, wrist: -6 }], [9, out], [12, { ...out, arm: 23, elbow: 36 }], [16, out], [23, { ...up, wrist: -10 }],
    [30, { ...aside, wrist: -12 }], [32, { ...aside, elbow: 72, wrist: 14 }], [39, { ...up, wrist: 14 }], [41, { ...up, elbow: 96, wrist: -18 }], [48, { ...aside, wrist: -12 }], [50, { ...aside, elbow: 68, wrist: 14 }],
    [59, out], [66, out], [75]],
};

/** She reassures a grown-up: a small bow first, then upright, the head aside. */
// biome-ignore format: a row for each part
export const assuring = (until: number): Keys => ({
  ...telling(until),
  head: [[4, { turn: 1 }], [9, { y: 6, nod: 2 }], [16, { turn: -6, slide: 2 }], [23, { turn: -5, y: 2, slide: 2 }], [29, { turn: -7, slide: 2 }], [36, { turn: -5, y: 2, slide: 2 }], [until, { turn: -6, slide: 2 }],
    [until + 7, { turn: 1.5 }], [until + 16, looks.across]],
});
/** Up beside her hair, down a little while she speaks, up again and home: Mom's far hand when she promises or pampers. */
const high = { shrug: 3, arm: 47, elbow: 94, wrist: -6 };
const lower = { shrug: 2, arm: 40, elbow: 78, wrist: 8 };
export const promising = (until: number): Hand => [
  [2, { arm: -3, elbow: -6, wrist: -6 }],
  [9, high],
  [16, lower],
  [30, { ...lower, arm: 43, wrist: -4 }],
  [44, lower],
  [until, lower],
  [until + 7, high],
  [until + 16],
];

/** She strokes the air towards Wynna. */
// biome-ignore format: a row for each part
export const pampering: Keys = {
  body: [[4, { stretch: -0.004 }], [11, { stretch: 0.005, lean: 0.6 }], [25, { lean: 0.6 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 5, y: 1, slide: 2 }], [25, { turn: 6.2, slide: 2 }], [34, looks.down]],
  hair: [[6], [11, { turn: -1.4 }], [17], [30, { turn: 1 }]],
  far: [[2, { arm: -3, elbow: -6, wrist: -6 }], [9, high], [16, lower], [18, lower], [25, high], [34]],
};
