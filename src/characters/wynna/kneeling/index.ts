import type { Classes } from '../../../library/game.ts';
import { castleActs } from './castle.ts';
import { moods } from './moods.ts';
import { states } from './states.ts';
import { trayActs } from './tray.ts';

/** on her knees: at the castle, and in the tray game */
export const kneeling: Classes = [...moods, ...castleActs, ...trayActs, ...states];
