/** The five toys of the guessing game, and how each is called wherever it turns up: "traypen" on the trays, in bubbles and in what is said, "traypen1" where it lies when it is missing. */
import type { Clip } from '../../stage/index.ts';

export const toys = {
  traypen: { glow: 'penglow', held: 'Dpen' },
  trayshoe: { glow: 'shoesglow', held: 'Dshoe' },
  trayoctopus: { glow: 'octopusglow', held: 'Doctopus' },
  trayapple: { glow: 'appleglow', held: 'Dapple' },
  trayrattle: { glow: 'rattleglow', held: 'Drattle' },
} as const;
export type Toy = keyof typeof toys;
export const toyNames = Object.keys(toys) as Toy[];
/** where it lies, beside the carer, while it is missing */
export const aside = (toy: string) => `${toy}1`;

/** On the tray seen from near they can be chosen as long as they glow. */
export function glow(tray: Clip, on: boolean): void {
  for (const name of toyNames) {
    const toy = Object.assign(tray.child(name), { name, mouseEnabled: on, mouseChildren: false });
    toy.child(toys[name].glow).visible = on;
  }
}
