/** Every level in its order, a line each. */

import { level as dressingRoom } from '../levels/dressing-room/index.ts';
import { level as lunch } from '../levels/lunch/index.ts';
import { level as park } from '../levels/park/index.ts';
import { level as playroom } from '../levels/playroom/index.ts';
import { level as tray } from '../levels/tray/index.ts';
import type { Level } from '../library/level.ts';

/**
 * Sets the order of play: by default `currentLevel` 1 is the park and 5 the tray, and the list's
 * length becomes `maxLevel`.
 */
export const levels: readonly Level[] = [park, dressingRoom, playroom, lunch, tray];
