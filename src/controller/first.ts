/** What the title and the first level need, a line for each family of clips. The page begins with these, and fetches all others meanwhile. */
import * as matt from '../characters/matt/index.ts';
import * as mom from '../characters/mom/index.ts';
import * as things from '../characters/things/index.ts';
import * as wynna from '../characters/wynna/index.ts';
import * as park from '../levels/park/index.ts';
import * as bubbles from '../library/bubbles/index.ts';
import type { Classes } from '../library/game.ts';
import * as shared from '../library/shared/index.ts';
import * as screens from '../screens/index.ts';

const families = [shared, bubbles, things, wynna, matt, mom, park, screens];
export const first: Classes = families.flatMap(family => family.clips);
export { level } from '../levels/park/index.ts';
