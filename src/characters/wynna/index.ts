import type { Classes } from '../../library/game.ts';

/** Wynna */
export const clips: Classes = [];
