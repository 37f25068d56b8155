import { expect, test } from 'vitest';
import { levels } from '../src/controller/levels.ts';
import type { Level } from '../src/library/level.ts';
import { robot } from './robot.ts';

/** A small child does what the hand shows, and doesn't hit a point. */
const NEAR = 12;
const around = [0, 1, 2, 3, 4, 5, 6, 7].map(i => [NEAR * Math.cos((i * Math.PI) / 4), NEAR * Math.sin((i * Math.PI) / 4)]);

/** the frames that a demand or a carried thing can choose */
function framesOf({ asked, carried }: Level): number[] {
  const rows = [...Object.values(asked), ...carried];
  return [...new Set(rows.flatMap(row => [row?.hand, row?.hand_1]))].filter(frame => !!frame) as number[];
}
test('whatever frame of a hand pointer is chosen, it is known on whom it taps', () => {
  const unknown = levels.flatMap(level => framesOf(level).map(frame => `${level.scene} ${frame} ${level.taps[frame]?.on}`));
  expect(unknown.filter(row => row.endsWith('undefined'))).toEqual([]);
});

const { shell } = robot();
// also those frames that clips and the story choose
const table = levels.flatMap(({ scene, taps }, i) =>
  shell.library.has(scene) ? Object.entries(taps).flatMap(([frame, tap]) => (tap.on ? { number: i + 1, frame, ...tap } : [])) : [],
);
if (table.length)
  test.each(table)('level $number: where the hand taps on frame $frame, and near it, lies $on', ({ number, at: [x, y], on }) => {
    const { game, tick } = robot();
    tick();
    game.currentLevel = number;
    game.startGame();
    tick(2);
    const area = game.scene(on!);
    expect([[0, 0], ...around].filter(([dx, dy]) => !area.hits(x + dx, y + dy))).toEqual([]);
  });
