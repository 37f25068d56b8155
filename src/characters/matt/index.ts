import type { Classes } from '../../library/game.ts';

/** Matt */
export const clips: Classes = [];
