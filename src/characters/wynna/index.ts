import type { Classes } from '../../library/game.ts';
import { eyes } from './eyes.ts';
import { frontEyes } from './front-eyes.ts';
import { hands } from './hands.ts';
import { legs } from './legs.ts';
import { mouths } from './mouths.ts';
import { parts } from './parts.ts';

/** Wynna */
export const clips: Classes = [...parts, ...eyes, ...frontEyes, ...mouths, ...hands, ...legs];
