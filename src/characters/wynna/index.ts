import type { Classes } from '../../library/game.ts';
import { acts } from './acts.ts';
import { ball } from './ball.ts';
import { poses } from './carried.ts';
import { eyes } from './eyes.ts';
import { frontEyes } from './front-eyes.ts';
import { hands } from './hands.ts';
import { legs } from './legs.ts';
import { moods } from './moods.ts';
import { mouths } from './mouths.ts';
import { overlays } from './overlays.ts';
import { parts } from './parts.ts';
import { states } from './states.ts';
import { talks } from './talks.ts';
import { throws, toy } from './throw.ts';
import { toys } from './toys.ts';

/** Wynna */
export const clips: Classes = [parts, eyes, frontEyes, mouths, hands, legs, moods, acts, talks, throws, toy, toys, poses, overlays, ball, states].flat();
