/** Doors with two leaves: they swing open and fall shut. While somebody wants them opened, they do it a little by themselves, and let see what is inside. */
import type { Classes, Game } from '../../library/game.ts';
import { back, stops } from '../../library/scenery.ts';
import { type Key, type Placed, rect, type Thing, type Track } from '../../stage/index.ts';

/** its picture, and the edge about which it turns */
type Leaf = Placed & { x: number; y: number; sx: number; hinge: number; stays?: true };
interface Doors {
  name: string;
  /** each with its handle; who "stays" doesn't open by itself */
  shut: readonly Leaf[];
  open: readonly Leaf[];
  /** what is seen through the gap, and the frame in which it is seen */
  inside: readonly Thing[];
  /** and what is still in there when they fall shut */
  left: readonly Thing[];
  frame: readonly [x: number, y: number, width: number, height: number];
}
/** how wide a leaf is seen on a frame, from 0 to 1; past it and back where it comes to rest */
type Turn = Readonly<Record<number, readonly [width: number, ease?: number]>>;

function turning({ hinge, stays, ...leaf }: Leaf, turn: Turn, shown: Readonly<Record<number, Key>> = {}): Track {
  const keys = Object.entries(turn).map(([frame, [width, ease]]) => [frame, { ...shown[+frame], sx: leaf.sx * width, ease }]);
  return { ...leaf, x: hinge, rx: (hinge - leaf.x) / leaf.sx, keys: { ...shown, ...Object.fromEntries(keys) } };
}

/** after a peep they rest; from this frame on they fall shut */
const [REST, FALLS] = [22, 62];
const peeping: Turn = { 0: [1], 4: [0.74, 1], 8: [0.84], 12: [0.7, 1], 17: [1, -1], 19: [0.96, 1], 21: [1] };
const falling: Turn = { [FALLS - 1]: [1], [FALLS]: [0.1], [FALLS + 3]: [1, -1], [FALLS + 5]: [0.93, 1], [FALLS + 8]: [1, -1] };

export const doors = ({ name, shut, open, inside, left, frame }: Doors): Classes => [
  { name: `${name}Inside`, layers: [{ states: { 0: inside } }] },
  { name: `${name}Left`, layers: [{ states: { 0: left } }] },
  {
    name: `${name}Shut`,
    layers: [
      ...shut.map(leaf => turning(leaf, { ...(leaf.stays ? { 0: [1] } : peeping), ...falling })),
      { of: `${name}Inside`, mask: { 0: rect(...frame) }, keys: { 0: { on: false }, 1: { on: true }, [REST]: { on: false } } },
      { of: `${name}Left`, mask: { 0: rect(...frame) }, keys: { 0: { on: false }, [FALLS]: { on: true } } },
    ],
    scripts: { 0: stops, [FALLS - 1]: (_, self) => self.playFrom(1), [FALLS + 8]: back },
  },
  {
    name: `${name}Open`,
    layers: [
      ...open.map(leaf => turning(leaf, { 2: [0.1], 6: [1.14, 1], 9: [0.93], 12: [1] }, { 0: { on: false }, 2: { on: true } })),
      ...shut.map(leaf => turning(leaf, { 0: [0.9], 3: [0.1, -1] }, { 3: { on: false } })),
    ],
    scripts: { 12: stops },
  },
];

/** for a wish that comes without a hand */
export const calls = (path: string) => (g: Game) => {
  const leaves = g.scene(path);
  if (leaves.currentFrame === 0) leaves.playFrom(1);
};
export const fallShut = (g: Game, path: string): void => g.scene(path).playFrom(FALLS);
