import { expect, test } from 'vitest';
import { levels } from '../src/controller/levels.ts';
import type { Level } from '../src/library/level.ts';

/** the frames that a demand or a carried thing can choose */
function framesOf({ asked, carried }: Level): number[] {
  const rows = [...Object.values(asked), ...carried];
  return [...new Set(rows.flatMap(row => [row?.hand, row?.hand_1]))].filter(frame => !!frame) as number[];
}
test('whatever frame of a hand pointer is chosen, it is known on whom it taps', () => {
  const unknown = levels.flatMap(level => framesOf(level).map(frame => `${level.scene} ${frame} ${level.taps[frame]?.on}`));
  expect(unknown.filter(row => row.endsWith('undefined'))).toEqual([]);
});
