/** How Mom and her children hang at the pointer: still, but for their eyes. */
import type { Art, Classes } from '../../library/game.ts';
import { also } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';

const still = (of: string, x: number, y: number, scale: number): Placed => ({ of, x, y, scale, mode: 'single' });
const mom = still('momnormalmatt', -36, -32, 0.4);
const together = (name: string, ...people: Placed[]): Art => ({ name, layers: [{ states: { 0: people } }] });

export const family: Classes = [
  together('bothcopy3dvfg', mom, still('bodyBabynormalcopy5', 32, 22, 0.34)),
  together('htgtyyt', mom),
  ...also('bothcopy3dvfg', 'bothcopy'),
  {
    name: 'tytycopy',
    layers: [
      { of: 'Eyefrontblink', x: 0, y: -40, scale: 0.4 },
      { of: '_334a', x: -36, y: -60, scale: 0.3 },
    ],
  },
];
