/** What flies up when something has succeeded, in any room: stars and hearts, once. */
import { type Placed, polygon, rect, type Track } from '../../stage/index.ts';
import type { Art, Classes } from '../game.ts';
import { stops } from '../scenery.ts';

const star = (radius: number) =>
  polygon(
    ...Array.from({ length: 10 }, (_, i): [number, number] => {
      const [angle, r] = [(i * Math.PI) / 5, i % 2 ? 0.48 * radius : radius];
      return [r * Math.sin(angle), -r * Math.cos(angle)];
    }),
  );
export const colours = {
  sun: { fill: '#FFC93F', rim: '#A8691C' },
  coral: { fill: '#FF7A66', rim: '#9A3340' },
  teal: { fill: '#2DB5AE', rim: '#0F5565' },
} as const;
type Colour = keyof typeof colours;
const single: Classes = (Object.keys(colours) as Colour[]).map(name => ({
  name: `${name}Star`,
  layers: [
    { draw: star(8), fill: colours[name].fill },
    { draw: star(10.6), fill: colours[name].rim },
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

/** confetti in five colours, each flake tumbling where it is */
export const paper = [...Object.values(colours).map(({ fill }) => fill), '#8E6FD8', '#FF9CC2'];
const scraps: Classes = paper.map((fill, i) => ({
  name: `scrap_${i}`,
  layers: [
    { draw: rect(-4.5, -6, 9, 12), fill, keys: { 7: { sx: 0.2, turn: 50 }, 14: { sx: 1, turn: 100 }, 21: { sx: 0.2, turn: 140 }, 28: { sx: 1, turn: 180 } } },
  ],
}));
const SCRAPS = 36;
/** Each shoots up like the stars, in a fan, hangs in the air and sails down. */
const sails = (i: number): Track => {
  const angle = -1.35 + (2.7 * i) / (SCRAPS - 1);
  const far = 190 + 26 * ((i * 3) % 7);
  const from = 1 + (i % 4);
  const [x, y] = [1.25 * far * Math.sin(angle), -far * Math.cos(angle)];
  return {
    of: `scrap_${i % paper.length}`,
    scale: 0.6,
    keys: {
      0: { on: false },
      [from]: { on: true },
      [from + 13]: { x, y, scale: 1.3 + 0.2 * (i % 3), ease: 1 },
      [from + 22]: { x: 1.06 * x, y: y + 14, ease: -1 },
      [from + 96]: { x: 1.2 * x, y: y + 420 },
      [from + 97]: { on: false },
    },
  };
};
/** For the great moments only: stars and confetti. */
const confettiBurst: Art = { name: 'confettiBurst', layers: [...burst, ...Array.from({ length: SCRAPS }, (_, i) => sails(i))], scripts: { 102: stops } };
/** A scene hides it until it springs up. */
export const joy = (x: number, y: number): Placed => ({ name: 'joy', of: confettiBurst.name, x, y, through: true });

export const clips: Classes = [
  ...single,
  ...scraps,
  confettiBurst,
  { name: 'starBurst', layers: burst, scripts: { 33: stops } },
  { name: 'heartsOnce', layers: [{ of: 'heartRises', keys: { 50: { on: false } } }], scripts: { 50: stops } },
];
