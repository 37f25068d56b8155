import type { Classes } from '../library/game.ts';
import { stops } from '../library/scenery.ts';
import { oval, rect } from '../stage/index.ts';

/** A ring is an outline with a hole: the inner circle runs the other way round. The last one covers the stage from any of its corners. */
const hole = oval(0, 0, -100, 100);
const ring = {
  name: 'irisRing',
  layers: [
    { draw: oval(0, 0, 103.5) + hole, fill: '#FFFFFF' },
    { draw: oval(0, 0, 113) + hole, fill: '#6FD6CE' },
    { draw: rect(-2000, -2000, 4000, 4000) + hole, fill: '#2DB5AE' },
  ],
};

/** From screen to screen: one closes to a circle round the button that was tapped, the next one opens from its middle. */
export const iris: Classes = [
  ring,
  { name: 'irisCloses', layers: [{ of: ring.name, scale: 9.4, keys: { 3: { scale: 0.62, ease: 0.4 } } }], scripts: { 3: stops } },
  { name: 'irisOpens', layers: [{ of: ring.name, scale: 0.62, keys: { 7: { scale: 4.8, ease: -0.5 } } }], scripts: { 7: (_, self) => self.remove() } },
];
