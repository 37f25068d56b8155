import type { Classes } from '../../../library/game.ts';
import { castleActs } from './castle.ts';
import { ideas } from './ideas.ts';
import { moods } from './moods.ts';
import { octopus } from './octopus.ts';
import { redBlock } from './red-block.ts';
import { states } from './states.ts';
import { trayActs } from './tray.ts';

/** on her knees: at the castle, and in the tray game */
export const kneeling: Classes = [moods, ideas, castleActs, redBlock, trayActs, octopus, states].flat();
