import type { Classes } from '../game.ts';

/** small clips that several rooms use: tear, hearts, hit areas, toys */
export const clips: Classes = [];
