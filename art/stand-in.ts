/*
 * Makes a simple placeholder of the right size for a picture id. The id's owner picks the colours,
 * and its size and owner decide between a full area and a rounded shape.
 */
import { type Owner, ownerOf } from './owners';
import { box, roundedBox } from './workshop/curve';
import { fill } from './workshop/paint';
import { sweets, tones } from './workshop/palette';
import { type Picture, type PictureId, picture } from './workshop/picture';

/**
 * As a `Record` over `Owner`, this fails the type check when an owner has no colours.
 */
const colours: Record<Owner, { light: string; ink: string }> = {
  screen: sweets.sun,
  scene: { light: '#DDEFD9', ink: '#8FCB85' },
  shared: tones.sky,
  prop: tones.wood,
  wynna: tones.teal,
  matt: tones.denim,
  mom: tones.raspberry,
  carer: tones.lilac,
  ava: tones.violet,
  ethan: tones.orange,
};

/** What stands for a picture until it is drawn: a plain shape in its owner's colours. */
export function standIn(id: PictureId): Picture {
  // Built with empty art just to learn the size that belongs to the id.
  const { width, height } = picture(id, '');
  const { light, ink } = colours[ownerOf(id)];
  // Large scenes are filled to the edges, without outline or rounded corners.
  if (ownerOf(id) === 'scene' && width >= 800 && height >= 480) return picture(id, fill(box(0, 0, width, height), light));
  // The shape is inset by 2, and half of the line lies outside it, so 1 stays free all round.
  const [line, thin] = [2, Math.min(width, height)];
  const shape = roundedBox(line, line, width - 2 * line, height - 2 * line, thin * 0.35);
  return picture(id, fill(shape, light, `stroke="${ink}" stroke-width="${line}" opacity=".85"`));
}
