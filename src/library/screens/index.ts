import type { Classes } from '../game.ts';
import { buttons } from './buttons.ts';
import { credits } from './credits.ts';
import { howToPlay } from './how-to-play.ts';
import { levelCard } from './level-card.ts';
import { levelDone } from './level-done.ts';
import { links } from './link-bar.ts';
import { welcome } from './welcome.ts';

/** menu screens, level card, link bar */
export const clips: Classes = [...buttons, ...links, welcome, howToPlay, ...credits, ...levelCard, ...levelDone];
