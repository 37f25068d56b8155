import type { Classes } from '../../../library/game.ts';
import { body } from './body.ts';
import { eyes } from './eyes.ts';
import { frontEyes } from './front-eyes.ts';
import { hands } from './hands.ts';
import { legs } from './legs.ts';
import { mouths } from './mouths.ts';

/** what she is put together from, in every view */
export const parts: Classes = [body, eyes, frontEyes, mouths, hands, legs].flat();
