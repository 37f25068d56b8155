/** How Mom and her children hang at the pointer: still, but for their eyes. */
import type { Art, Classes } from '../../library/game.ts';
import type { Placed } from '../../stage/index.ts';

const still = (of: string, x: number, y: number, scale: number): Placed => ({ of, x, y, scale, mode: 'single' });
const mom = still('momHoldsMatt', -42, -32, 0.4);
const together = (name: string, ...people: Placed[]): Art => ({ name, layers: [{ states: { 0: people } }] });

/** Wynna with her arms up, held at her belly, is one picture without eyes: from her own units to those at the pointer. */
const lifted = (of: string, x: number, y: number, scale: number): Placed => ({ of, x: 0.31 * x, y: 0.31 * (y - 80), scale: 0.31 * scale });

export const family: Classes = [
  together('momAndWynnaHeld', mom, still('wynnaEagerBag', 32, 22, 0.34)),
  together('momAndMattHeld', mom),

  together('wynnaLifted', lifted('_wynnaLifted', -131.7, -185.4, 1.1), lifted('wynnaFrontEyes', 4.3, -56.9, 1.387)),
];
