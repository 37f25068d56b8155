/** Every family of clips, a line each. */
import * as matt from '../characters/matt/index.ts';
import * as mom from '../characters/mom/index.ts';
import * as wynna from '../characters/wynna/index.ts';
import * as dressingRoom from '../levels/dressing-room/index.ts';
import * as lunch from '../levels/lunch/index.ts';
import * as park from '../levels/park/index.ts';
import * as playroom from '../levels/playroom/index.ts';
import * as tray from '../levels/tray/index.ts';
import * as bubbles from '../library/bubbles/index.ts';
import type { Classes } from '../library/game.ts';
import * as screens from '../library/screens/index.ts';
import * as shared from '../library/shared/index.ts';

/**
 * Each module named here has to export clips. flatMap joins their lists into one, in this order. A
 * new family needs both its import and a place in this array, or its clips don't get into classes.
 */
const families = [shared, bubbles, screens, wynna, matt, mom, park, dressingRoom, playroom, lunch, tray];
export const classes: Classes = families.flatMap(family => family.clips);
