import type { Classes } from '../../../library/game.ts';
import { acts } from './acts.ts';
import { poses } from './carried.ts';
import { moods } from './moods.ts';
import { states } from './states.ts';
import { talks } from './talks.ts';
import { throws } from './throw.ts';

/** turned to the left: in the park, and on the last screen */
export const turned: Classes = [moods, acts, talks, throws, poses, states].flat();
