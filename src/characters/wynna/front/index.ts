import type { Classes } from '../../../library/game.ts';
import { dance } from './dance.ts';
import { hulaHoop } from './hoop.ts';
import { kiss } from './kiss.ts';
import { frontMoods } from './moods.ts';
import { riding } from './riding.ts';
import { states } from './states.ts';
import { frontThings } from './things.ts';
import { waving } from './waving.ts';

/** from the front: when she dresses up, plays, eats and dances */
export const front: Classes = [frontThings, frontMoods, dance, hulaHoop, kiss, waving, riding, states].flat();
