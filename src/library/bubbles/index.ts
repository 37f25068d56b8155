import type { Classes } from '../game.ts';

/** speech bubbles: one sentence a frame */
export const clips: Classes = [];
