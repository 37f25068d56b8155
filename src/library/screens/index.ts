import type { Classes } from '../game.ts';

/** menu screens, level card, link bar */
export const clips: Classes = [];
