import type { Classes } from '../../library/game.ts';
import { blocks } from './blocks.ts';
import { hoppingBall } from './hopping-ball.ts';
import { overlays } from './overlays.ts';
import { popUpToy } from './pop-up-toy.ts';
import { rockingHorse } from './rocking-horse.ts';

/** what they play with, and what is laid over whoever cries or cheers */
export const clips: Classes = [...overlays, ...blocks, ...hoppingBall, ...popUpToy, ...rockingHorse];
