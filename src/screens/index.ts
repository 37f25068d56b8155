import type { Classes } from '../library/game.ts';
import { buttons } from './buttons.ts';
import { credits } from './credits.ts';
import { howToPlay } from './how-to-play.ts';
import { iris } from './iris.ts';
import { levelCard } from './level-card.ts';
import { levelDone } from './level-done.ts';
import { welcome } from './welcome.ts';
import { win } from './win.ts';

/** menu screens and level card */
export const clips: Classes = [...buttons, welcome, howToPlay, ...credits, ...levelCard, ...levelDone, ...win, ...iris];
