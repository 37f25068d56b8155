/** The pieces of which all of Mom's clips are made. */
import type { Classes } from '../../library/game.ts';
import { also, piece, poses, type Still } from '../../library/stills.ts';
import type { Standing } from '../../stage/index.ts';
import { seated, standing } from './places.ts';

const corners: Readonly<Record<string, { x: number; y: number; scale: number }>> = { ...standing.pictures, ...seated.pictures };
/** a picture where it was cut out of its part */
export function cut(id: string, more?: Standing): Still {
  const { x, y, scale } = corners[id];
  return more ? [id, x, y, scale, more] : [id, x, y, scale];
}
const same = (id: string, frames: number) => Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, cut(id)]));

/** what she wears and carries is drawn once; the Mom in the arriving car has the names that end in _1 */
export const parts: Classes = [
  ...piece('motherfacecopy3 motherfacecopy3_1', ...cut('_46a')),
  ...piece('Tween6', ...cut('_42a')),
  ...piece('Tween13', ...cut('_284a')),
  ...piece('bagmom', '_237a', -24.3, -38.7, 0.184),
  { name: 'Tween14', layers: [{ draw: 'M-0.5 0a0.5 0.5 0 1 0 1 0a0.5 0.5 0 1 0 -1 0Z', fill: 'rgba(0, 0, 153, 0.4)' }], bounds: [-1, -1.1, 2.1, 2.3] },

  ...poses('mom_hair_01 mom_hair_01_1', 16, same('_47a', 16)),
  ...poses('mh5copy mh5copy_1', 2, { 0: cut('_40a') }),
  ...poses('mh6copy mh6copy_1', 2, same('_43a', 2)),
  ...poses('mh1copy mh1copy_1', 2, { 0: cut('_37a') }),
  ...poses('hand_1 hand_2', 16, { 0: cut('_45a') }),
  // hanging, and laid before her chest
  ...poses('mh1 mh1_1', 3, { 0: cut('_44a'), 1: cut('_238a') }),
  // open, and at rest
  ...poses('mh2copy2 mh2copy2_1', 6, { 0: cut('_285a'), 3: cut('_39a') }),

  ...poses('mouthmcopy mouthmcopy_1', 7, { 0: cut('_48a'), 4: cut('_49a'), 5: cut('_50a') }),
  {
    name: 'mouthmtalk',
    frames: 27,
    layers: [{ states: Object.fromEntries(['_48a', '_51a', '_49a', '_50a', '_48a'].map((id, i) => [6 * i, [{ of: id, ...corners[id] }]])) }],
  },

  // her shadow on the ground
  ...piece('Symbol8', '_1a', 0, 0, 0.245),
  ...piece('Symbol39', '_1a', 0, 0, 0.386),
  ...piece('Symbol82', '_1a', 0, 0, 0.32),
  ...also('Symbol68', 'Symbol69_1'),
];
