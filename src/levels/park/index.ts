import type { Classes } from '../../library/game.ts';

/** level 1 */
export const clips: Classes = [];
