import type { Classes } from '../../library/game.ts';

/** Mom */
export const clips: Classes = [];
