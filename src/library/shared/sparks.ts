/** While there is nothing to do but watch, a tap anywhere lets little stars fly up: the player applauds. Whoever is tapped answers. */
import type { Placed, Track } from '../../stage/index.ts';
import type { Classes } from '../game.ts';
import type { Level } from '../level.ts';
import { untouched } from '../scenery.ts';

/** up in a curve, and down again as it fades */
const flies = (of: string, dx: number, dy: number, size: number): Track => ({
  of,
  scale: 0.3,
  keys: {
    0: { on: false },
    1: { on: true },
    8: { x: dx, y: dy, scale: size, turn: 70, ease: 1 },
    19: { x: dx * 1.5, y: dy + 34, scale: 0.6 * size, turn: 170, alpha: 0, ease: -1 },
    20: { on: false },
  },
});
export const clips: Classes = [
  {
    name: 'tapSparks',
    layers: [flies('sunStar', 4, -58, 1.9), flies('coralStar', -40, -30, 1.3), flies('tealStar', 42, -34, 1.3)],
    scripts: {
      0: (g, self) => {
        self.stop();
        untouched(g, self);
      },
      20: (_, self) => {
        self.stop();
        // the menus add theirs as they are needed
        self.remove();
      },
    },
  },
];

/** as many as small fingers can want at a time, in turn */
const names = ['spark_0', 'spark_1', 'spark_2', 'spark_3', 'spark_4', 'spark_5'];
export const sparks: readonly Placed[] = names.map(name => ({ name, of: 'tapSparks', x: -100, y: -100 }));

/** What a level does at a press: as long as somebody wants something, there are no stars. */
export const applause: NonNullable<Level['press']> = (g, touch) => {
  const isPointed = ['hand', 'hand_1'].some(hand => g.scene(hand).currentFrame > 0);
  if (g.dragObject || g.canSelect || isPointed || g.wishes().length) return;
  g.greet(touch);
  const free = names.map(g.scene).find(spark => spark.currentFrame % 20 === 0);
  if (!free) return;
  g.playSound('MouseOverButton_Playden');
  Object.assign(free, { x: touch.x, y: touch.y });
  free.playFrom(1);
};
