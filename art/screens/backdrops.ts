/** The nursery's garden behind the first screen and the last. */
import { letterBlocks } from '../toys/blocks.ts';
import { seatedOctopus } from '../toys/octopus.ts';
import { teddy } from '../toys/teddy.ts';
import { group, moved } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { garden, sunny } from './garden.ts';
import { balloon, bunting } from './party.ts';

/**
 * Later toys overlap earlier ones: the blocks lie over the octopus, and both over the teddy.
 */
const toys = moved(174, 398, teddy, 0.88) + moved(226, 420, seatedOctopus, 0.64) + moved(131, 424, letterBlocks, 0.56);
/**
 * Both strings of bunting share the point 396, 8, so move it in both. These are places before the
 * doubling in _winGarden: the balloon at 292, 84 lands at 584, 168.
 */
const feast =
  bunting([-20, 30], [396, 8], 34, 15) +
  bunting([396, 8], [820, 34], 32, 15) +
  balloon(292, 84, 0.8, 'coral', -6) +
  balloon(326, 118, 0.62, 'sun', 5) +
  balloon(746, 92, 0.96, 'mint', 6) +
  balloon(700, 128, 0.76, 'lilac', -5);

/**
 * The rainbow's feet at 322 stay hidden, since the hills are painted over the sky down to 420.
 */
export const pictures: Pictures = {
  _welcomeGarden: picture('_welcomeGarden', garden({ sky: sunny(322) }) + toys, true),
  _winGarden: picture('_winGarden', group('scale(2)', garden({ home: false, horizon: 262, sky: sunny() }) + feast), true),
};
