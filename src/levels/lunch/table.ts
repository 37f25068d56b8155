/** The lunch table from near. Lists from the back to the front. */
import { mirrored } from '../../library/shared/hint.ts';
import type { Placed } from '../../stage/index.ts';
import { shelf } from './visit.ts';

/** as the seated carer is turned over, and the table with her, which her acts draw again */
const leaning = { kx: -6.2, ky: 173.8 } as const;

/** seen through the circle that opens upon it */
export const table: Placed[] = [
  { of: '_lunchRoom' },
  ...shelf(596, 212, 0.108, [undefined, 'doll_1', 'kitty_1', 'reptile_1']),
  { of: 'chairBack', x: 499.5, y: 290.2 },
  { name: 'wynna2', of: 'wynnaLunch', x: 501.2, y: 302.9, scale: 0.653 },
  { of: '_boosterSeat', x: 228, y: 268, scale: 0.46 },
  { of: 'chair', x: 157, y: 449.1, scale: 0.859, ...mirrored },
  { name: 'caretaker3', of: 'carerTable', x: 147.9, y: 402.8, scale: 1.4, ...leaning },
  { name: 'matt2', of: 'mattLunch', x: 298.8, y: 297.6, scale: 0.554 },
  { name: 'table1', of: 'diningTable', x: 449.5, y: 485, scale: 1.4, ...leaning },
  { name: 'tissue', of: 'tissueBox', x: 621, y: 409, scale: 0.47 },
  { name: 'tray1', of: 'lunchTray', x: 464, y: 416, scale: 0.65 },
  { name: 'glass', of: 'glassOfWater', x: 616, y: 347 },
  { name: 'bib', of: 'bib', x: 225, y: 418 },
];
/** once it has opened */
export const near: Placed[] = [
  { name: 'echoSound', of: 'doorBell', x: 708, y: 96, scale: 0.62 },
  // beside her: her mouth stays free
  { name: 'fries1', of: 'friesOnTable', x: 568, y: 339, scale: 1.12 },
  { name: 'bowl1', of: 'bowlOnTable', x: 258.9, y: 356.8, scale: 0.898 },
];
