/** The toys that a child may tap at any time, by their names in the scene. */
import type { Chapter, Pick } from '../../library/level.ts';

export const names = [
  ...['kitty_1', 'doll_1', 'reptile_1'],
  ...['ship', 'doll', 'kitty', 'reptile', 'flower', 'photoframe', 'teddy'],
  ...['ship_2', 'doll_3', 'kitty_3', 'reptile_3', 'flower_2', 'photoframe_2', 'teddy_2'],
];

const acts: Pick = {
  quiet: true,
  does: (g, { target }) => {
    const toy = g.scene(target.name);
    if (toy.currentFrame === 0) toy.playFrom(1);
  },
};
export const toys: Chapter = { picks: Object.fromEntries(names.map(name => [name, [acts]])) };
