import type { Classes } from '../game.ts';
import * as hit from './hit.ts';
import * as linkBar from './link-bar.ts';
import * as pointer from './pointer.ts';
import * as sparks from './sparks.ts';
import * as stars from './stars.ts';
import * as toys from './toys.ts';

/** small clips that several rooms use: hit areas, buttons, toys, stars under the finger */
export const clips: Classes = [hit, linkBar, pointer, sparks, stars, toys].flatMap(family => family.clips);
