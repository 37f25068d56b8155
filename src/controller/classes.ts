/** Every family of clips, a line each. */
import * as matt from '../characters/matt/index.ts';
import * as mom from '../characters/mom/index.ts';
import * as wynna from '../characters/wynna/index.ts';
import * as park from '../levels/park/index.ts';
import * as bubbles from '../library/bubbles/index.ts';
import type { Classes } from '../library/game.ts';
import * as screens from '../library/screens/index.ts';
import * as shared from '../library/shared/index.ts';

export const classes: Classes = [shared, bubbles, screens, wynna, matt, mom, park].flatMap(family => family.clips);
