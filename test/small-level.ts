/*
 * Describes a level small enough for a test to play through, in two parts: the clip classes it is
 * drawn with and the rules that run on them. The rules refer to clips by the layer names of the
 * scene Small, so a name changed in one part must be changed in the other. Play goes from asking
 * for the ball, to carrying it as Dball, to dropping it on dropkid, which asks for a tap; the tap
 * on wynna1 serves the wish and shows her happy.
 */
import type { Art, Classes } from '../src/library/game.ts';
import type { Level } from '../src/library/level.ts';
import { char, frowns, wynna } from '../src/library/patience.ts';
import { hint } from '../src/library/shared/hint.ts';
import { pointer } from '../src/library/shared/pointer.ts';
import { oval, type Placed, rect } from '../src/stage/index.ts';

/** A level of a few clips: Wynna wants her ball, and then a tap. */
const kid: Art = {
  name: 'kid',
  labels: { normal: 0, watch: 1, tense: 2, sobbing: 3, happy: 4 },
  layers: [{ draw: oval(0, 0, 40), fill: 'red' }],
  scripts: Object.fromEntries([0, 1, 2, 3, 4].map(frame => [frame, (_: unknown, self: { stop(): void }) => self.stop()])),
};
const thing = (name: string, fill: string): Art => ({ name, layers: [{ draw: oval(0, 0, 20), fill }] });
/**
 * The extra settings are spread last, so they can override the place and scale given here.
 */
const bubble = (name: string, of: string, x: number, more?: Partial<Placed>): Placed => ({ name, of, x, y: 150, scale: 0.7, ...more });

/**
 * Used twice, for the pointer clip and for the level, so that the hand and the rules agree on the
 * places. Hand 1 belongs to asking for the ball and points at it; hand 2 belongs to carrying it
 * and points at the drop area.
 */
const taps = { 1: { at: [600, 300], on: 'ball' }, 2: { at: [200, 300], on: 'dropkid' } } as const;
/**
 * In a list of layers the first lies in front. That is why Dball leads the scene, to be seen above
 * everything while it is carried, and the green ground comes last.
 */
export const smallClips: Classes = [
  kid,
  thing('aball', 'blue'),
  thing('aballcarried', 'blue'),
  ...hint('smallhint', 'smallhintcontent', { h_ball: [1, '_beachBall', 0.3], h_tap: [2, '_beachBall', 0.3] }),
  ...hint('smallcare', 'smallcarecontent', { h_help: [1, '_beachBall', 0.3] }),
  pointer('smallhand', { x: 1000, y: -50 }, 0.6, taps),
  {
    name: 'Small',
    layers: [
      { name: 'Dball', of: 'aballcarried', x: 900, y: 100 },
      { name: 'bighand', of: 'mouseHand', x: 1000 },
      { name: 'hand', of: 'smallhand', x: 1000, y: -50 },
      bubble('hint', 'smallhint', 200),
      bubble('mhint', 'smallcare', 500, { ky: 180 }),
      { name: 'dropkid', of: 'hit', x: 200, y: 300, scale: 0.8 },
      // an area that nobody names lies in the way of nothing
      { name: 'unused', of: 'hit', x: 600, y: 300 },
      { name: 'wynna1', of: 'kid', x: 200, y: 300 },
      { name: 'mom', of: 'kid', x: 400, y: 300 },
      { name: 'ball', of: 'aball', x: 600, y: 300 },
      { draw: rect(0, 0, 800, 480), fill: 'green' },
    ],
  },
];

export const small: Level = {
  scene: 'Small',
  music: { id: 'IngameSound1_Playden', holder: 'step1MSC', volume: 0.2 },
  bubbles: { hint: { who: 'wynna' }, mhint: { who: 'char' } },
  asked: { 'hint h_ball': { hand: 1 } },
  carried: [{ what: 'Dball', asks: 'hint h_ball', hand: 2 }],
  taps,
  patience: [wynna(130), char(100, [frowns])],
  // The nature sound starts on the first set-up only, so that playing again does not lay a second
  // one over it. The drop area and the carried ball begin shut, since nothing is being carried
  // yet.
  setUp(g, again) {
    if (!again) g.natureSND = g.playSound('NatureSound_Playden');
    g.shut('dropkid', 'Dball');
    g.open('ball', 'wynna1');
    g.currentBaby = g.scene('wynna1');
    g.currentChar = g.scene('mom');
    g.ask('hint h_ball');
  },
  tick: ['setUp', 'end', 'pops', 'patience'],
  end: { who: 'wynna1', after: 80 },
  picks: {
    ball: [{ asks: 'hint h_ball', take: 'Dball', from: 'ball' }],
    wynna1: [{ asks: 'hint h_tap', does: g => (g.served('hint'), g.scene('wynna1').stopAt('happy')) }],
  },
  drops: { Dball: [{ asks: 'hint h_ball', on: 'dropkid', does: g => g.ask('hint h_tap') }] },
  homes: { Dball: [600, 300] },
};
