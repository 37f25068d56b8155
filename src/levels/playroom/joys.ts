/** The two great moments of this day: hearts between Mom and Wynna as they say goodbye, and a flag on the finished castle. */
import type { Classes } from '../../library/game.ts';
import { mirrored } from '../../library/shared/hint.ts';
import { colours, joy } from '../../library/shared/stars.ts';
import { type Drawn, type Placed, rect } from '../../stage/index.ts';

/** it springs up, and waves from then on */
const springs = { 0: { scale: 0.1 }, 5: { sx: 0.8, sy: 1.35, ease: 1 }, 8: { sx: 1.1, sy: 0.9 }, 11: { scale: 1 } } as const;
const cloth: Drawn = { draw: 'M1-31C8-34 13-28 22-30L18-23L22-15C13-13 8-19 1-16Z', fill: colours.teal.fill };
const hem: Drawn = { draw: 'M0-33C8-36 13-30 25-32.5L20-23L25-13C13-11 8-17 0-14Z', fill: colours.teal.rim };
const waves = { ...springs, 16: { ky: 9, sx: 0.94 }, 22: { ky: -5, sx: 1 }, 28: { ky: 7, sx: 0.95 }, 35: { ky: 0, sx: 1 } };

export const joys: Classes = [
  {
    name: 'castleFlag',
    layers: [
      { draw: rect(-1.4, -33, 2.8, 33), fill: colours.sun.rim, keys: springs },
      { ...cloth, keys: waves },
      { ...hem, keys: waves },
    ],
    scripts: { 35: (_, self) => self.playFrom(11) },
  },
];

/** they rise from Wynna to Mom */
export const love: Placed = { name: 'love', of: 'heartsOnce', x: 449, y: 248, scale: 0.83, ...mirrored };
/** on the uppermost block */
export const flag: Placed = { name: 'flag', of: 'castleFlag', x: 537.1, y: 308.2, scale: 1 };
export const stars: Placed[] = [{ name: 'stars', of: 'starBurst', x: 520.2, y: 282.3 }, joy(500, 290)];
