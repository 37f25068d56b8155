/** The two great moments of this day: hearts between Mom and Wynna as they say goodbye, and a flag on the finished castle. */
import type { Classes } from '../../library/game.ts';
import { stops } from '../../library/scenery.ts';
import { mirrored } from '../../library/shared/hint.ts';
import { type Drawn, type Placed, polygon, rect, type Track } from '../../stage/index.ts';

const star = (radius: number) =>
  polygon(
    ...Array.from({ length: 10 }, (_, i): [number, number] => {
      const [angle, r] = [(i * Math.PI) / 5, i % 2 ? 0.48 * radius : radius];
      return [r * Math.sin(angle), -r * Math.cos(angle)];
    }),
  );
const colours = { sun: ['#FFC93F', '#A8691C'], coral: ['#FF7A66', '#9A3340'], teal: ['#2DB5AE', '#0F5565'] } as const;
type Colour = keyof typeof colours;
const sparks: Classes = (Object.keys(colours) as Colour[]).map(name => ({
  name: `${name}Star`,
  layers: [
    { draw: star(8), fill: colours[name][0] },
    { draw: star(10.6), fill: colours[name][1] },
  ],
}));

/** from behind the children, over their heads, and down again */
const shoots = (colour: Colour, angle: number, far: number, from: number): Track => {
  const [dx, dy] = [far * Math.sin(angle), -far * Math.cos(angle)];
  return {
    of: `${colour}Star`,
    scale: 0.4,
    keys: {
      0: { on: false },
      [from]: { on: true },
      [from + 10]: { x: dx, y: dy, scale: 1.5, turn: 100, ease: 1 },
      [from + 26]: { x: dx * 1.15, y: dy + 50, scale: 0.8, turn: 190, alpha: 0, ease: -1 },
      [from + 27]: { on: false },
    },
  };
};
const burst = [-1.6, -1.2, -0.8, -0.4, 0, 0.45, 0.9, 1.3, 1.7].map((angle, i) =>
  shoots((['sun', 'coral', 'teal'] as const)[i % 3], angle, i % 2 ? 150 : 120, 1 + ((i * 2) % 5)),
);

/** it springs up, and waves from then on */
const springs = { 0: { scale: 0.1 }, 5: { sx: 0.8, sy: 1.35, ease: 1 }, 8: { sx: 1.1, sy: 0.9 }, 11: { scale: 1 } } as const;
const cloth: Drawn = { draw: 'M1-31C8-34 13-28 22-30L18-23L22-15C13-13 8-19 1-16Z', fill: colours.teal[0] };
const hem: Drawn = { draw: 'M0-33C8-36 13-30 25-32.5L20-23L25-13C13-11 8-17 0-14Z', fill: colours.teal[1] };
const waves = { ...springs, 16: { ky: 9, sx: 0.94 }, 22: { ky: -5, sx: 1 }, 28: { ky: 7, sx: 0.95 }, 35: { ky: 0, sx: 1 } };

export const joys: Classes = [
  ...sparks,
  {
    name: 'castleFlag',
    layers: [
      { draw: rect(-1.4, -33, 2.8, 33), fill: colours.sun[1], keys: springs },
      { ...cloth, keys: waves },
      { ...hem, keys: waves },
    ],
    scripts: { 35: (_, self) => self.playFrom(11) },
  },
  { name: 'heartsOnce', layers: [{ of: 'Heart001', keys: { 50: { on: false } } }], scripts: { 50: stops } },
  { name: 'starBurst', layers: burst, scripts: { 33: stops } },
];

/** they rise from Wynna to Mom */
export const love: Placed = { name: 'love', of: 'heartsOnce', x: 449, y: 248, scale: 0.83, ...mirrored };
/** on the uppermost block */
export const flag: Placed = { name: 'flag', of: 'castleFlag', x: 537.1, y: 308.2, scale: 1 };
export const stars: Placed = { name: 'stars', of: 'starBurst', x: 520.2, y: 282.3 };
