/** Mom's sentences. She lifts a hand by frame 9, has it where it stays by 16, speaks until the given frame and is at rest 16 frames later. */
import type { Act, Art, Classes, Game } from '../../library/game.ts';
import type { Standing, Track } from '../../stage/index.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import type { Pose } from '../motion/figure.ts';
import { act, looks, mouths, onHip, openHand, speech, stacks, type Worn } from './rig.ts';

type Keys = Required<Motion>['keys'];
type Hand = Keys['near'];

/** The hand leaves the hip and beats on the strong words; at "both of you" it opens to Matt, then the other one touches Wynna's shoulder. */
// biome-ignore format: a row for each part
const toBoth: Keys = {
  body: [[4, { stretch: -0.004 }], [11, { stretch: 0.005, lean: 0.4 }], [25, { lean: 0.9 }], [38, { lean: -1.2 }], [51, { lean: 1.2 }], [61, { lean: 0.4 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 6.2, slide: 2 }], [24, { turn: 8, y: 1.6, slide: 2 }], [29, { turn: 5.5, slide: 2 }], [38, { y: 1, slide: -1 }],
    [43, { turn: 1.5 }], [52, { turn: 9.5, y: 2, slide: 3 }], [61, { turn: 6.2, slide: 2 }], [68, { turn: 6.2, slide: 2 }], [77, looks.down]],
  hair: [[6], [11, { turn: -1.4 }], [17], [30], [35, { turn: 1.2 }], [41, { turn: -0.6 }], [48, { turn: -1.4 }], [55], [70], [75, { turn: 1 }]],
  near: [[3, { arm: -2, elbow: 6 }], [9, { shrug: 2, arm: 6, elbow: -74, wrist: 10 }], [12, { shrug: 2, arm: 7, elbow: -80, wrist: 22 }], [16, { arm: 4, elbow: -64, wrist: 29 }],
    [23, { arm: 10, elbow: -90, wrist: 14 }], [29, { arm: 4, elbow: -62, wrist: 30 }], [37, { shrug: 2, arm: 18, elbow: -196, wrist: -6 }], [40, { shrug: 1, arm: 16, elbow: -186, wrist: -24 }],
    [44, { shrug: 1, arm: 15, elbow: -184, wrist: -20 }], [53, { arm: 5, elbow: -58, wrist: 26 }], [61, { arm: 4, elbow: -64, wrist: 29 }], [68, { arm: 6, elbow: -74, wrist: 10 }], [75, { elbow: 4 }], [77]],
  far: [[12, { shrug: 1, arm: 2, elbow: 3 }], [44, { arm: -2, elbow: -4 }], [51, { shrug: 3, arm: 15, elbow: 14, wrist: 26 }], [54, { shrug: 2, arm: 12, elbow: 10, wrist: 16 }], [57, { shrug: 2, arm: 12, elbow: 10, wrist: 20 }], [61]],
};

/** Three strong words, the last one half as big. */
// biome-ignore format: a row for each part
const telling = (until: number, last: Partial<Pose['head']> = {}, far: Hand = [[12, { shrug: 1, arm: 2, elbow: 3 }], [30, { arm: -1, elbow: -2 }], [until, { arm: 1 }]]): Keys => ({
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
const waving: Keys = {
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
const assuring = (until: number): Keys => ({
  ...telling(until),
  head: [[4, { turn: 1 }], [9, { y: 6, nod: 2 }], [16, { turn: -6, slide: 2 }], [23, { turn: -5, y: 2, slide: 2 }], [29, { turn: -7, slide: 2 }], [36, { turn: -5, y: 2, slide: 2 }], [until, { turn: -6, slide: 2 }],
    [until + 7, { turn: 1.5 }], [until + 16, looks.across]],
});
/** Up beside her hair, down a little while she speaks, up again and home: Mom's far hand when she promises or pampers. */
const high = { shrug: 3, arm: 47, elbow: 94, wrist: -6 };
const lower = { shrug: 2, arm: 40, elbow: 78, wrist: 8 };
const promising = (until: number): Hand => [
  [2, { arm: -3, elbow: -6, wrist: -6 }],
  [9, high],
  [16, lower],
  [30, { ...lower, arm: 43, wrist: -4 }],
  [44, lower],
  [until, lower],
  [until + 7, high],
  [until + 16],
];

interface Talk extends Omit<Art, 'frames' | 'layers'> {
  /** the frame on which she falls silent */
  until: number;
  /** the bubble's frame */
  says: number;
  motion?: Motion;
  /** where it hangs while it is small, and where at full size */
  beside: readonly [x: number, y: number, fullX?: number, fullY?: number];
  /** how small it begins */
  from?: number;
  turned?: Standing;
  eyes?: string;
  /** her far hand is open while it is up */
  open?: boolean;
  /** her speaking mouth comes to rest before the other one takes over */
  fades?: boolean;
}
type Bubble = Pick<Talk, 'says' | 'until' | 'from' | 'turned' | 'beside'>;
/** It grows out of its lower corner, beside her mouth. */
function bubble({ says, until, from = 0.493, turned = { ky: 180 }, beside: [x, y, fullX = x, fullY = y] }: Bubble): Track {
  const [small, full] = [
    { x, y, scale: from, alpha: 0 },
    { x: fullX, y: fullY, scale: 1.09, alpha: 1 },
  ];
  const keys = { 0: { on: false }, 11: { on: true }, 16: full, [until + 7]: full, [until + 12]: small, [until + 13]: { on: false } };
  return { of: 'texbmom', mode: 'single', start: says, rx: -99.7, ry: 59.2, ...turned, ...small, keys };
}
/** a speck behind her, all but invisible */
const speck: Track = { of: 'Tween14', mode: 'synched' };

function talk({ until, says, beside, from, turned, motion = { keys: telling(until) }, open, fades, eyes = 'mom_eye_01copy', ...art }: Talk): Art {
  const silent = until + (fades ? 7 : 0);
  const speaking = speech({ 0: { on: false }, 16: { on: true }, ...(fades && { [until]: { mode: 'single', start: 0 } }), [silent]: { on: false } });
  const raised = openHand({ 0: { on: false }, 6: { on: true }, [until + 12]: { on: false } });
  const [mouth, ...rest] = stacks.usual;
  const behind = (part: Worn): (Worn | Limbed | Track)[] => (part === 'farHand' && open ? [raised, part] : part === 'farArm' ? [speck, part] : [part]);
  return act({
    ...art,
    frames: until + 17,
    motion,
    eyes,
    keys: { mouth: { 16: { on: false }, [silent]: { on: true } }, ...(open && { farHand: { 6: { on: false }, [until + 12]: { on: true } } }) },
    stack: [bubble({ says, until, beside, from, turned }), mouth, speaking, ...rest.flatMap(behind)],
  });
}

/** What she says takes two rounds. */
const twice = (until: number, then?: Act): Pick<Art, 'labels' | 'scripts'> => ({
  labels: { continuetalk: 16 },
  scripts: {
    16: game => void game.talkCount++,
    [until]: (game, self) => {
      if (game.talkCount < 2) return self.playFrom('continuetalk');
      game.talkCount = 0;
      then?.(game, self);
    },
  },
});
/** a talk's last words: it stops, and the story goes on */
const ends = (until: number, { scripts, ...more }: Pick<Art, 'labels' | 'scripts'>, then: (game: Game) => void): Pick<Art, 'labels' | 'scripts'> => ({
  ...more,
  scripts: {
    ...scripts,
    [until + 16]: (game, self) => {
      self.stop();
      then(game);
    },
  },
});

/** Levels 1 and 3. The park's story has only the first one; the others of the park are states that nobody sends her to. */
export const talks: Classes = [
  talk({
    name: 'talk1',
    until: 61,
    says: 0,
    beside: [-78.8, -66, -111.2, -64.4],
    motion: { keys: toBoth },
    ...ends(61, twice(61), game => {
      game.scene('wynna2_1').stopAt('sure');
      game.scene('mom').stopAt('lookwynna');
    }),
  }),
  talk({
    name: 'talk1copy',
    until: 51,
    says: 1,
    motion: { keys: telling(51, looks.down) },
    beside: [-71.1, -54.6, -103.5, -53.1],
    ...ends(
      51,
      twice(51, game => game.stopSound(game.talkSND)),
      game => {
        game.saynoSND = game.playSound('NoSound_Playden');
        game.scene('wynna2').stopAt('sayno');
        game.scene('mom').stopAt('lookwynna');
      },
    ),
  }),
  talk({
    name: 'talk1copy2',
    until: 59,
    says: 2,
    beside: [-75.1, -56.5, -107.5, -55],
    motion: { keys: telling(59, {}, promising(59)) },
    open: true,
    ...ends(59, {}, game => {
      game.scene('wynna2_1').stopAt('sure');
      game.scene('mom').stopAt('normal');
    }),
  }),
  talk({
    name: 'talk1yes',
    until: 51,
    says: 3,
    beside: [-75, -70.7],
    from: 0.481,
    ...ends(
      51,
      {
        scripts: {
          16: game => void (game.momyesSND = game.playSound('MomYes_Playden')),
          58: game => game.stopSound(game.momyesSND),
        },
      },
      game => {
        game.LaughSND = game.playSound('LaughSound_Playden');
        game.momlaughSND = game.playSound('MomLaugh_Playden');
        game.scene('wynna2_1').stopAt('happy');
        game.scene('mom').stopAt('laugh');
      },
    ),
  }),
  talk({
    name: 'talkIwillbecoming',
    until: 51,
    says: 6,
    beside: [-79.5, -109.6],
    from: 0.338,
    eyes: 'mom_eye_01c',
    motion: { keys: assuring(51) },
    fades: true,
    ...ends(51, twice(51), game => {
      game.scene('caretaker2').stopAt('dontworry');
      game.scene('mom2').stopAt('lookct');
    }),
  }),
  talk({
    name: 'talk1copy3',
    until: 59,
    says: 7,
    beside: [-73.1, -114.9, -105.5, -116.4],
    turned: { turn: 180 },
    motion: { keys: waving, held: onHip },
    open: true,
    ...ends(
      59,
      {
        scripts: {
          16: game => void (game.mombyeSND = game.playSound('MomBye_Playden')),
          66: game => game.stopSound(game.mombyeSND),
        },
      },
      game => {
        game.scene('wynna2').stopAt('bye');
        game.scene('mom2').stopAt('lookdown');
      },
    ),
  }),
];

/** She strokes the air towards Wynna, and asks to be tapped. */
// biome-ignore format: a row for each part
const pampering: Motion = { held: onHip, keys: {
  body: [[4, { stretch: -0.004 }], [11, { stretch: 0.005, lean: 0.6 }], [25, { lean: 0.6 }]],
  head: [[3, { turn: -1.5 }], [9, { turn: 6.2, slide: 2 }], [16, { turn: 5, y: 1, slide: 2 }], [25, { turn: 6.2, slide: 2 }], [34, looks.down]],
  hair: [[6], [11, { turn: -1.4 }], [17], [30, { turn: 1 }]],
  far: [[2, { arm: -3, elbow: -6, wrist: -6 }], [9, high], [16, lower], [18, lower], [25, high], [34]],
} };
export const pamper = act({
  name: 'mommovehand',
  frames: 35,
  motion: pampering,
  eyes: 'mom_eye_01copy',
  keys: { mouth: { 9: { start: mouths.laugh }, 34: { start: mouths.calm } }, farHand: { 6: { on: false }, 30: { on: true } } },
  // biome-ignore format: from the front to the back
  stack: ['nearHand', 'nearFore', 'nearArm', 'mouth', 'eyes', 'face', 'body', openHand({ 0: { on: false }, 6: { on: true }, 30: { on: false } }), 'farHand', 'farFore', speck, 'farArm', 'hair'],
  scripts: {
    34: game => {
      Object.assign(game.scene('momhint'), { x: 285, y: 70 });
      game.showMom1Hint('h_clickmom');
      game.charresponseTime = 0;
      game.scene('mom').stopAt('lookwynna');
    },
  },
});
