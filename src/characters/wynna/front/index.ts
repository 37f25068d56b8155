import type { Classes } from '../../../library/game.ts';
import { chocolate } from './chocolate.ts';
import { applause } from './clapping.ts';
import { dance } from './dance.ts';
import { dressing } from './dressing.ts';
import { eating } from './eating.ts';
import { greetingFriends } from './greeting-friends.ts';
import { hulaHoop } from './hoop.ts';
import { kiss } from './kiss.ts';
import { legs } from './legs.ts';
import { lookingRound } from './looking-round.ts';
import { watching } from './looks.ts';
import { frontMoods } from './moods.ts';
import { passing } from './passing.ts';
import { riding } from './riding.ts';
import { states } from './states.ts';
import { talks } from './talks.ts';
import { frontThings } from './things.ts';
import { waving } from './waving.ts';

/** from the front: when she dresses up, plays, eats and dances */
export const front: Classes = [
  frontThings,
  legs,
  frontMoods,
  lookingRound,
  talks,
  dressing,
  watching,
  applause,
  dance,
  hulaHoop,
  kiss,
  waving,
  riding,
  states,
  eating,
  greetingFriends,
  passing,
  chocolate,
].flat();
