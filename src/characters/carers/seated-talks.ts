/** Seated, the carer explains the game, promises food, gives the present. What she says can be told from her hands alone. */
import type { Classes } from '../../library/game.ts';
import type { Motion } from '../motion/act.ts';
import { ends, heard, repeats } from '../motion/scripts.ts';
import { far, figures, forearms, hands, near, onChair, onFloor, resting } from './rig.ts';
import { speaking } from './saying.ts';

/**
 * Only the far hand is held here: in promising and announcing the near hand is led by its own
 * keys. Explaining moves both arms and so holds neither.
 */
const inLap = resting(figures.seated, 'far');

/**
 * Reached at frame 19, when the bubble is full and her mouth starts, and again at 45. Between them
 * the arm only sways a little, so the finger comes back to exactly the same spot.
 */
const one = near(-46, 194, 188, 2);
/**
 * Both arms arrive at frame 66, drift at 79 and are back at 92. 66 is also where the pause of her
 * mouth ends, so the shrug stands as she begins the second sentence; shift the one and the other
 * has to follow.
 */
const where = { near: near(-36, -92, -96, 3), far: far(16, 66, 78, 2) };
/** "I will remove one": a finger. "Which one is missing?": she shrugs, one hand over the tray. Her hands keep clear of Ethan beside her. */
// biome-ignore format: a row for each part
const explaining: Motion = { keys: {
  body: [[5, { stretch: -0.012 }], [15, { stretch: 0.014, lean: -0.8 }], [19, { stretch: 0.004, lean: -1 }], [32, { stretch: 0.008, lean: -1.6 }], [45, { lean: -1 }], [52, { stretch: -0.014, lean: 0.4 }], [59, { stretch: 0.02, lean: 0.4 }], [66, { stretch: 0.01, lean: 0.4 }], [79, { stretch: 0.014, lean: -0.8 }], [92, { stretch: 0.008, lean: 0.4 }]],
  head: [[6, { turn: 5, y: 1.6 }], [15, { turn: -5, y: 0.6, slide: -1.4 }], [21, { turn: -2, slide: -1.2 }], [33, { turn: -6, y: 1, slide: -1.8 }], [45, { turn: -2, slide: -1.2 }], [52, { turn: -7, y: 2.4, slide: -1 }], [60, { turn: 8, y: -1 }], [67, { turn: 6 }], [74, { turn: -2, y: 1, slide: -1.4 }], [84, { turn: 7, slide: 0.4 }], [92, { turn: 5 }]],
  hair: [[9], [14, { turn: 1 }], [20, { turn: -0.6 }], [26], [50], [55, { turn: 1 }], [62, { turn: -1 }], [68]],
  near: [[4, near(-4, 52)], [9, near(-14, 126, 114)], [15, near(-42, 186, 174, 3)], [19, one], [26, near(-48, 202, 200, 2)], [32, near(-46, 190, 182, 2)], [45, one], [52, near(-10, 34, 50)], [59, near(-40, -106, -84, 5)], [66, where.near], [79, near(-38, -98, -88, 4)], [92, where.near], [96, near(-20, -20, -30)], [100]],
  far: [[46], [52, far(10, -6)], [59, far(24, 80, 96, 3)], [66, where.far], [79, far(20, 74, 72, 3)], [92, where.far], [97, far(14, 20, 24)], [100]],
} };

/** Fingers to the corner of her mouth, which stays in sight, twice, and then her hand goes round on her tummy: yum! Said again, it begins where it ended. */
const yum = near(30, 76, 88);
// biome-ignore format: a row for each part
const promising: Motion = { held: inLap, keys: {
  body: [[7, { stretch: -0.014, lean: 1 }], [15, { stretch: 0.014, lean: -1.6 }], [21, { lean: -1 }], [28, { stretch: 0.01, lean: -1.4 }], [34, { lean: -0.8 }], [40, { stretch: 0.01, lean: -1.4 }], [47, { stretch: 0.008, lean: 0.6 }], [55, { lean: -0.6 }], [62, { stretch: 0.008, lean: 0.4 }], [69, { lean: -1 }]],
  head: [[7, { turn: -6, y: 1.6 }], [16, { turn: 6, slide: -1 }], [21, { turn: 3, slide: -1.2 }], [28, { turn: -2, y: 1.6, slide: -1.4 }], [34, { turn: 2, slide: -1.2 }], [40, { turn: -2, y: 1.6, slide: -1.4 }], [49, { turn: 6, y: -1, slide: -0.8 }], [56, { turn: 1, slide: -1.2 }], [62, { turn: 5, slide: -0.8 }], [69, { turn: 3, slide: -1.2 }]],
  hair: [[9], [14, { turn: -1 }], [20, { turn: 0.6 }], [26]],
  near: [[3, near(2, 84, 90)], [7, near(8, 112, 116)], [13, near(44, 150, 150, 2)], [21, yum], [28, near(92, 147, 176, 3)], [34, near(66, 126, 146, 2)], [40, near(92, 147, 176, 3)], [46, near(16, 84, 96)], [50, near(4, 74, 76)], [54, near(-2, 84, 92)], [58, near(8, 98, 106)], [62, near(18, 82, 90)], [66, near(12, 70, 80)], [69, yum],
    [74, near(2, 72, 76)], [78]],
} };

/** She holds the octopus before her, and lets it dance to her words: this is for Wynna! */
const shown = near(32, 112, 118);
/** to one side, and to the other */
const [left, right] = [near(38, 116, 104, 3), near(26, 108, 132, 1)];
// biome-ignore format: a row for each part
const giving: Motion = { held: resting(figures.seated, 'far'), keys: {
  body: [[7, { stretch: -0.014, lean: 1 }], [15, { stretch: 0.014, lean: -2 }], [21, { lean: -1.4 }], [33, { stretch: 0.008, lean: -2 }], [45, { lean: -1.4 }], [57, { stretch: 0.008, lean: -2 }], [69, { lean: -1.4 }], [78, { stretch: 0.01, lean: -1.4 }]],
  head: [[7, { turn: 6.7, y: 2 }], [15, { turn: -6.4, slide: -1 }], [21, { turn: -2, slide: -1.4 }], [27, { turn: -6, y: 1, slide: -1.4 }], [33, { turn: 1, slide: -1 }], [39, { turn: -6, y: 1, slide: -1.4 }], [45, { turn: 1, slide: -1 }], [51, { turn: -6, y: 1, slide: -1.4 }], [57, { turn: 1, slide: -1 }], [69, { turn: -2, slide: -1.4 }], [78, { turn: -2, slide: -1.4 }]],
  hair: [[9], [14, { turn: -1 }], [20, { turn: 0.6 }], [26]],
  near: [[0, near(14, 96, 112)], [7, near(6, 88, 112, 0)], [15, near(38, 120, 114, 3)], [21, shown], [27, right], [33, left], [39, right], [45, left], [51, right], [57, left], [63, near(30, 110, 124, 2)], [69, shown], [78, near(34, 122, 118, 2)]],
} };

/** Somebody is coming: she leans out to see who, and points. */
const there = near(62, 94, 88, 2);
// biome-ignore format: a row for each part
const announcing: Motion = { held: inLap, keys: {
  body: [[7, { stretch: -0.01, lean: 1.6 }], [16, { stretch: 0.014, lean: -3.4 }], [22, { lean: -2.8 }], [38, { stretch: 0.006, lean: -3.2 }], [53, { lean: -2.8 }]],
  head: [[7, { turn: 3, y: 1 }], [17, { turn: -8, slide: -2 }], [23, { turn: -5, slide: -2 }], [31, { turn: 4, slide: 0.6 }], [42, { turn: -5, y: 0.6, slide: -2 }], [53, { turn: -4, slide: -2 }]],
  hair: [[9], [15, { turn: 1 }], [22, { turn: -0.6 }], [28]],
  near: [[4, near(-3, 54)], [9, near(12, 112, 116, 2)], [16, near(68, 90, 80, 2)], [22, there], [38, near(60, 96, 94, 2)], [53, there], [57, near(14, 84, 92)], [60]],
} };

/**
 * The bubble grows from 13 to 19, but her mouth moves only from 19 to 92, since speaking() counts
 * from the grown bubble. From 59 to 66 it rests between the two sentences. At 98 the bubble is
 * gone, ahead of the last frame, 100.
 */
const game = speaking({ says: ['carerTraySpeech', 0], x: -58.4, y: -174, frames: [13, 19, 92, 98], pause: [59, 66] });
/**
 * Takes the bubble off the front of the stack, so that the clip below can give it a further key:
 * at 59, as the pause begins, it turns to its frame 3 for the second question. This relies on
 * speaking() putting the bubble first; the other layers keep their order.
 */
const [announced, ...beneath] = game.stack;
/**
 * Shared by the promise and the present, both 79 frames long. The bubble is full from 15 to 69,
 * which takes in the whole stretch from 21 to 69 that is said again, and is gone at 75, before the
 * last frame, 78.
 */
const whole = [9, 15, 69, 75] as const;
/**
 * Its mouth and its stack belong together: the mouth is keyed for the frames outside 15 to 69, the
 * speech for those inside. A clip that takes one has to take the other from the same call.
 */
const food = speaking({ says: ['carerSpeech', 1], x: -55.3, y: -131.7, frames: whole });
/**
 * The same bubble as for food, at frame 3 instead of 1. The size touches only the full scale: 0.93
 * * 1.3 = 1.209, while it still starts to grow from 0.289.
 */
const gift = speaking({ says: ['carerSpeech', 3], size: 1.3, x: -45.9, y: -168.2, frames: whole });
/**
 * The skew given here replaces the plain ky of 180 in saying(): 180 - 6.2 = 173.8, with kx at
 * -6.2, tilts the words against her lean. They start to shrink at 53, the last frame on which she
 * points, and are gone at 58 of 60.
 */
const somebody = speaking({ says: ['somebodySpeech', 0], x: -56.3, y: -176.5, kx: -6.2, ky: 173.8, frames: [11, 16, 53, 58] });
/**
 * For the two floor clips that use it, frames 21 and 69 have to show the same pose, or the repeat
 * would jump. So body, head and near hand have equal keys there: in promising, for instance, the
 * body leans -1, the head turns 3 and the hand is at yum on both. Change one end and change the
 * other.
 */
const twice = repeats('talkCount', 2, 21, 69);
/**
 * What the promise has in common on the floor and at the table; eyes and stack are added by each
 * clip. The hand closes at 24, ahead of the first touch of her mouth at 28, and opens at 45, after
 * the second at 40. It is thus open at both 21 and 69, as the repeat needs.
 */
const promise = {
  frames: 79,
  motion: promising,
  pose: { nearFore: { 7: forearms.near.raised, 78: forearms.near.rest }, nearHand: { 24: hands.near.grip, 45: hands.near.rest } },
  keys: { mouth: food.mouth },
} as const;

/**
 * Frames count from 0, so ends() sits at one less than the length: 100 of 101, 78 of 79. Lengthen
 * a clip and this key has to move along. Hands and forearms are swapped while the arm is under
 * way, as at 9 and 54 in the game, where the change shows least. The name 'ctwinnerSND' is given
 * to both heard() and ends(), so it has to stay the same in the two. Only the floor clips take the
 * repeat; at the table the promise runs through once.
 */
export const seatedTalks: Classes = [
  onFloor({
    name: 'carerExplainsGame',
    frames: 101,
    motion: explaining,
    wears: { eyes: 'carerEyesAside' },
    pose: {
      nearHand: { 9: hands.near.no, 54: hands.near.ask, 96: hands.near.rest },
      nearFore: { 9: forearms.near.raised, 96: forearms.near.rest },
      farHand: { 55: hands.far.open, 96: hands.far.rest },
      farFore: { 53: forearms.far.bent, 96: forearms.far.rest },
    },
    keys: { mouth: game.mouth },
    stack: [{ ...announced, keys: { ...announced.keys, 59: { start: 3 } } }, ...beneath],
    scripts: { 100: ends() },
  }),
  onFloor({
    name: 'carerPromisesFood',
    ...promise,
    wears: { eyes: 'carerEyesGlance' },
    stack: food.stack,
    labels: twice.labels,
    scripts: { ...twice.scripts, 78: ends() },
  }),
  onChair({ name: 'carerTablePromisesFood', ...promise, wears: { eyes: 'carerEyesAside' }, stack: food.stack }),
  onFloor({
    name: 'carerSaysYouWon',
    frames: 79,
    motion: giving,
    wears: { eyes: 'carerEyesAside' },
    pose: { nearHand: hands.near.octopus, nearFore: { 7: forearms.near.raised } },
    keys: { mouth: gift.mouth },
    stack: gift.stack,
    labels: twice.labels,
    scripts: { ...heard('ctwinnerSND', 'WinnerSound_Playden', 20), ...twice.scripts, 78: ends('ctwinnerSND') },
  }),
  onChair({
    name: 'carerHearsSomebody',
    frames: 61,
    motion: announcing,
    wears: { eyes: 'carerEyesAside' },
    pose: { nearHand: { 10: hands.near.no, 57: hands.near.rest } },
    keys: { mouth: somebody.mouth },
    stack: somebody.stack,
  }),
];
