import type { Classes } from '../game.ts';
import { piece } from '../stills.ts';
import { carers } from './carers.ts';
import { mom } from './mom.ts';
import { matt, wynna } from './wynna.ts';

/** speech bubbles: one sentence a frame */
export const clips: Classes = [...piece('speechBubble', '_speechBubble', -137.7, -71.6, 0.464), ...wynna, ...matt, ...mom, ...carers];
