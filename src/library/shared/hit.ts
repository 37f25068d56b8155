import type { Art, Classes } from '../game.ts';
import { pad } from '../scenery.ts';

/** Places to tap and to drop on. Scenes stretch it as they need. Until the game gives it a name, presses go through it. */
const hit: Art = {
  name: 'hit',
  layers: [pad(-55.6, -55.5, 111.3, 111.1)],
  scripts: {
    0: (_, self) => {
      if (!self.name) self.mouseEnabled = false;
    },
  },
  bounds: [-55.6, -55.5, 111.3, 111.1],
};
export const clips: Classes = [hit];
