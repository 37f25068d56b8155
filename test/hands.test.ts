/*
 * Checks the tables of the levels against each other without running a game: a hand frame must
 * have somebody to tap on, and a wish that a pick or a drop answers must be pointed out to the
 * child.
 */
import { expect, test } from 'vitest';
import { levels } from '../src/controller/levels.ts';
import { toyNames } from '../src/levels/tray/toys.ts';
import type { Demand, Game } from '../src/library/game.ts';
import type { Level, Pointing } from '../src/library/level.ts';

/** the frames that a demand or a carried thing can choose */
function framesOf({ asked, carried }: Level): number[] {
  const rows = [...Object.values(asked), ...carried];
  // Empty entries and frame 0 fall out here, and the Set keeps each frame once.
  return [...new Set(rows.flatMap(row => [row?.hand, row?.hand_1]))].filter(frame => !!frame) as number[];
}
test('whatever frame of a hand pointer is chosen, it is known on whom it taps', () => {
  // A frame without an entry in taps makes the row end in "undefined", while the rest of the row
  // tells which level and frame it is.
  const unknown = levels.flatMap(level => framesOf(level).map(frame => `${level.scene} ${frame} ${level.taps[frame]?.on}`));
  expect(unknown.filter(row => row.endsWith('undefined'))).toEqual([]);
});

test.each(levels)('in $scene whatever is wished for can be found, and so can its place', ({ asked, carried, picks, drops }) => {
  // frame 0 parks a hand
  const shows = (row: Pointing | undefined) => !!(row?.hand || row?.hand_1 || row?.hops || row?.does);
  // the tray's toys are wished for by turns
  const wishes = (asks: Level['carried'][number]['asks']): Demand[] =>
    typeof asks === 'string' ? [asks] : toyNames.map(selectedToy => asks({ selectedToy } as Game));
  const places = new Set(carried.filter(shows).flatMap(({ what, asks }) => wishes(asks).map(wish => `${what} for ${wish}`)));

  const taken = Object.values(picks).flatMap(rows => rows.flatMap(({ asks }) => asks ?? []));
  // Written in the same "what for wish" form as places, so that the two can be compared as
  // strings. Rows without a wish add nothing.
  const dropped = Object.entries(drops).flatMap(([what, rows]) => rows.flatMap(({ asks }) => (asks ? `${what} for ${asks}` : [])));
  expect(taken.filter(wish => !shows(asked[wish]))).toEqual([]);
  expect(dropped.filter(drop => !places.has(drop))).toEqual([]);
});
