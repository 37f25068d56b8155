/** What flies up when something has succeeded, in any room: stars and hearts, once. */
import { polygon, type Track } from '../../stage/index.ts';
import type { Classes } from '../game.ts';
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

export const clips: Classes = [
  ...single,
  { name: 'starBurst', layers: burst, scripts: { 33: stops } },
  { name: 'heartsOnce', layers: [{ of: 'Heart001', keys: { 50: { on: false } } }], scripts: { 50: stops } },
];
