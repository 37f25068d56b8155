import { expect, test } from 'vitest';
import { robot } from '../robot/robot.ts';
import { pupils } from '../src/characters/motion/gaze.ts';
import { Clip, type Node } from '../src/stage/index.ts';

/** the pupils of all who stand on the stage, and how far each is to the right in its eye, as a child sees it */
function looks(clip: Clip, held: Clip, all = new Map<Node, number>()): typeof all {
  for (const child of clip.children) {
    if (!(child instanceof Clip) || child === held) continue;
    const [middle] = child.toStage(0, 0);
    for (const name of pupils) {
      const pupil = child.find(name);
      if (pupil && middle > 0 && middle < 800) all.set(pupil, pupil.toStage(pupil.regX, pupil.regY)[0] - middle);
    }
    looks(child, held, all);
  }
  return all;
}

// scenes mirror and turn people: one slip there, and somebody looks away
test.each([
  [1, 'Dmatt'],
  [2, 'Dshoes'],
  [5, 'Dtray'],
])('in level %i all eyes go where %s is carried', (level, name) => {
  const { game, open, tick } = robot();
  open(level);
  const held = game.scene(name);
  const carriedTo = (x: number) => {
    game.dragObject = Object.assign(held, { x, y: 240 });
    tick(18);
    return looks(game.currentStep!, held);
  };
  const left = carriedTo(0);
  const right = carriedTo(800);
  expect(left.size).toBeGreaterThan(2);
  for (const [pupil, x] of left) expect(right.get(pupil), pupil.parent!.className).toBeGreaterThan(x + 2);
});
