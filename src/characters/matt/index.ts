import type { Classes } from '../../library/game.ts';
import { acts } from './acts.ts';
import { eyes } from './eyes.ts';
import { moods } from './moods.ts';
import { parts } from './parts.ts';
import { seated } from './seated.ts';
import { states } from './states.ts';
import { swing } from './swing.ts';

/** Matt */
export const clips: Classes = [...parts, ...eyes, ...moods, ...acts, ...swing, ...states, ...seated];
