import type { Classes } from '../../library/game.ts';
import { eyes } from './eyes.ts';
import { moods } from './moods.ts';
import { parts } from './parts.ts';
import { states } from './states.ts';
import { pamper, talks } from './talks.ts';
import { walks } from './walks.ts';

/** Mom */
export const clips: Classes = [...parts, ...eyes, ...moods, ...talks, pamper, ...walks, ...states];
