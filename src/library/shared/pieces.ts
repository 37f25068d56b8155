/*
 * Turns a table of rows into clips, one clip with a single layer for each row. A row's place,
 * scale and turn go to that layer, while its bounds go to the clip itself and are not worked out
 * from the picture, so whoever moves or rescales a picture must change both.
 */
import type { Bounds, Standing } from '../../stage/index.ts';
import type { Classes } from '../game.ts';

/** Single pictures that figures and rooms are put together from. */
const pictures: readonly (readonly [name: string, of: string, x: number, y: number, scale: number, bounds: Bounds, more?: Standing])[] = [
  // Matt's sleep, the basket for his clothes, the car
  ['zzzzzzz', '_502a', -7.9, -12.2, 0.08, [-7.9, -12.2, 14.9, 24]],
  ['zvbxzbxbx', '_160a', -40.6, -21.3, 0.134, [-40.6, -21.3, 81.7, 43.5]],
  ['xsvzvz', '_161a', -52.1, -31.1, 0.15, [-52.1, -31.1, 104.9, 63.1]],
  ['wheel', '_270a', -39.5, -39.5, 0.349, [-39.5, -39.5, 79.3, 79.3]],
  ['uyuyu', '_664a', -106.6, -59.7, 0.484, [-106.6, -59.7, 214.1, 117.7]],
  // the carers
  ['Tween20', '_443a', 40, -173.6, 0.489, [-49, -173.6, 98.1, 347.4], { turn: 88.5 }],
  // Ava
  ['vcopy', '_588a', 72.1, -60.7, 0.438, [-78.7, -60.7, 150.8, 126.7], { ky: 180 }],
  ['Tween30', '_561a', -49.4, -80.3, 0.348, [-49.4, -80.3, 98.8, 160.7]],
  ['Tween32', '_589a', 40.5, -74.4, 0.331, [-40.4, -74.4, 80.9, 148.8], { ky: 180 }],
  ['Tween38', '_662a', -52.2, -79.7, 0.401, [-52.2, -79.7, 104.6, 159.5]],
  // Ethan
  ['ytytyt', '_608a', -14.5, -20, 0.208, [-14.5, -20, 29.1, 39.8]],
  ['weew2', '_607a', -13.5, -19, 0.204, [-13.5, -19, 27.3, 37.9]],
  ['Tween31', '_576a', 41.1, -70.8, 0.338, [-41.1, -70.8, 82.2, 141.8], { ky: 180 }],
  ['Tween33', '_604a', 30.6, -72.1, 0.306, [-30.5, -72.1, 61.1, 144.3], { ky: 180 }],
  ['Tween35', '_619a', 36.4, -72.3, 0.321, [-36.4, -72.3, 72.9, 144.8], { ky: 180 }],
  ['ethan3thwin', 'ethanlaughbye', -4.5, 0.9, 0.897, [-55.9, -128.2, 112.5, 256.5], { ky: 180 }],
];
/**
 * A row without `more` spreads undefined, which adds nothing. With `ky: 180` the picture extends
 * leftwards from x, so x is the right edge of the bounds: for 'vcopy', -78.7 + 150.8 = 72.1.
 */
export const clips: Classes = pictures.map(([name, of, x, y, scale, bounds, more]) => ({ name, bounds, layers: [{ of, x, y, scale, ...more }] }));
