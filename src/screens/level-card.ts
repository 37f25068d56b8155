/*
 * Turns a table of cards into one clip with a frame for each level, shown before the level is
 * played. Title, text, people and background are separate layers, and each picks its part of the
 * same card, so that they change together when the clip goes to another frame. The clip stops at
 * its first frame, and going to a later one is left to the code that uses it. The people are
 * mostly acts borrowed from the levels under names of their own.
 */
import type { Classes } from '../library/game.ts';
import { stops } from '../library/scenery.ts';
import { linkBar } from '../library/shared/link-bar.ts';
import { piece } from '../library/stills.ts';
import { words } from '../library/words.ts';
import { type Placed, rect, type Thing } from '../stage/index.ts';

/**
 * Measures are those of the whole screen. Title and text are given by their edges, and the widths
 * are worked out only when the words are set.
 */
interface Card {
  /**
   * A whole placed thing and not just a name, since some backgrounds need an offset and a scale to
   * fill the screen and others fit as they are.
   */
  back: Thing;
  /** who is at play beside it, from the back to the front: they tell what is to come to those who can't read. In a browser Wynna stands above the flower. */
  people: readonly Placed[];
  /** baseline and right edge of the title */
  title: readonly [y: number, right: number];
  /** edges of the text and its first baseline */
  text: readonly [left: number, right: number, y: number];
  /**
   * Broken by hand, one entry for each printed line. Lines stand 26.4 apart, so a longer text
   * needs a higher first baseline: five lines from 231.8 end at 337.4, three from 263.9 at 316.7.
   */
  lines: readonly string[];
}
/**
 * The order is the order of the levels: the card at index 0 becomes frame 0 and is titled "Level
 * 1", the one at index 4 "Level 5". A card put in between shifts the frame and the number of those
 * after it.
 */
const cards: readonly Card[] = [
  {
    back: { of: '_garden' },
    people: [
      { of: 'atPlaySwing', x: 671, y: 156, scale: 1.13 },
      { of: 'atPlayPopping', x: 84, y: 246, scale: 0.54, ky: 180 },
    ],
    title: [181.8, 452.7],
    text: [190, 619.1, 263.9],
    lines: ['Baby Wynna and Matt are in the garden playing', 'their favorite games. Keep the kids happy by', 'fulfilling all their needs on time.'],
  },
  {
    back: { of: '_dressingRoom', x: -8, y: -4.8, scale: 1.02 },
    people: [
      { of: 'atPlayClapping', x: 734, y: 308, scale: 0.54 },
      { of: 'wynnaAdmiresDress', x: 86, y: 248, scale: 0.54 },
    ],
    title: [193, 458.3],
    text: [190.9, 618, 263.9],
    lines: ['Mom wants to drop her children at the playden.', 'Dress up Baby Wynna and Baby Matt and get them', 'ready for their day out.'],
  },
  {
    back: { of: 'arrivalCardBack' },
    people: [
      { of: 'atPlayRiding', x: 719, y: 336, scale: 0.6 },
      { of: 'atPlayHoop', x: 92, y: 248, scale: 0.54 },
    ],
    title: [169.3, 458.8],
    text: [181.4, 622.5, 239.3],
    lines: [
      'Hmm... Baby Wynna and Matt are at the playden. Be',
      'with the siblings to entertain them and play their',
      'favorite games. Make sure that Wynna and Matt are',
      'happy at the playden and they don’t miss mom.',
    ],
  },
  {
    back: { of: 'lunchCardBack' },
    people: [
      { of: 'mattBibClap', x: 736, y: 308, scale: 0.56 },
      { of: 'atPlayEating', x: 86, y: 248, scale: 0.53 },
    ],
    title: [169.3, 458.3],
    text: [178, 619.8, 231.8],
    lines: [
      'It’s meal time! Help nanny to feed nutritious food',
      'to Matt and Wynna. Wow! Some more kids have',
      'joined them at the playden. Help Wynna to be',
      'friendly with them and enjoy playing games',
      'together.',
    ],
  },
  {
    back: { of: '_trayRoom' },
    people: [
      { of: 'mattSeatedLaugh', x: 717, y: 306, scale: 0.54 },
      { of: 'wynnaOctopusNormal', x: 82, y: 262, scale: 0.56, ky: 180 },
    ],
    title: [181.8, 458],
    text: [194, 610.4, 260.7],
    lines: ['It’s playtime! Join the kids to enjoy interesting', 'activities and games. Keep the kids happy by', 'fulfilling all their requirements.'],
  },
];
/**
 * Left edge shared by the titles, which is why a card gives only the right one. The first card's
 * title gets 452.7 - 348.8 = 103.9 to fit into.
 */
const left = 348.8;

/** a frame for each level */
const onFrames = (things: (card: Card, level: number) => readonly Thing[]) => ({
  states: Object.fromEntries(cards.map((card, i) => [i, things(card, i + 1)])),
});

/**
 * Front to back: the half-dark sheet lies behind the panel and the people and before the
 * background, so it dims the background alone. Without the stop at frame 0 the clip would run on
 * through the cards. The quiet clips below it are the ones the cards name as their people.
 */
export const levelCard: Classes = [
  {
    name: 'LevelInstruction',
    bounds: [-8, -9.9, 820.2, 498.1],
    layers: [
      { states: { 0: linkBar } },
      { name: 'BtnStart', of: 'startButton', x: 739.2, y: 426.4 },
      onFrames(({ title: [y, right] }, level) => [words(`Level ${level}`, { x: left, y, width: right - left, size: 'fit', face: 'heavy', fill: '#660000' })]),
      onFrames(({ text: [x, right, y], lines }) => [
        words(lines, { x, y, width: right - x, size: 13.8, align: 'both', leading: 26.4, narrow: 0.93, fill: '#003333' }),
      ]),
      onFrames(({ people }) => people),
      { of: '_panel', x: 124.2, y: 108, sx: 0.727, sy: 0.725 },
      { draw: rect(-7.9, -9.9, 820.1, 498.1), fill: 'rgba(0, 0, 0, 0.447)' },
      onFrames(({ back }) => [back]),
    ],
    scripts: { 0: stops },
  },
  // acts from the levels, without their sounds, their counting and their end
  { name: 'atPlaySwing', same: 'mattSwings', quiet: true },
  { name: 'atPlayPopping', same: 'wynnaTurnedLaunches', quiet: true },
  { name: 'atPlayClapping', same: 'mattSeatedClap', quiet: true },
  { name: 'atPlayRiding', same: 'mattRocks', quiet: true },
  { name: 'atPlayHoop', same: 'wynnaHoops', quiet: true },
  { name: 'atPlayEating', same: 'wynnaEatsFries', quiet: true },
  ...piece('arrivalCardBack', '_arrivalCard', 0, 0),
  ...piece('lunchCardBack', '_lunchCard', 0, 0),
];
