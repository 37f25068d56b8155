/** Mom's sentences. She lifts a hand by frame 9, has it where it stays by 16, speaks until the given frame and is at rest 16 frames later. */
import type { Act, Art, Classes, Game } from '../../library/game.ts';
import type { Standing, Track } from '../../stage/index.ts';
import type { Limbed, Motion } from '../motion/act.ts';
import { assuring, pampering, promising, telling, toBoth, waving } from './gestures.ts';
import { act, looks, mouths, onHip, openHand, speech, stacks, type Worn } from './rig.ts';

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

/** She strokes the air, and asks to be tapped. */
export const pamper = act({
  name: 'mommovehand',
  frames: 35,
  motion: { keys: pampering, held: onHip },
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
