/** Matt's colours. His lines are heavier than Wynna's, because the game shows him at two thirds of her size. */
import { brush, type Touch } from '../../workshop/curve.ts';
import { fill } from '../../workshop/paint.ts';
import { clothIn, hairs, skins } from '../../workshop/palette.ts';
import { person } from '../../workshop/person.ts';

export const line = 3.4;
export const matt = person(skins.family, hairs.copper, line);
export const skin = { ...matt.skin, shadeX: -4, shadeY: -3 };
export const denim = clothIn('denim', { line });
export const shirt = clothIn('cream', { line });

const pen =
  (colour: string) =>
  (...touches: Touch[]) =>
    fill(brush(...touches), colour);
export const seam = pen('#A9C8F7');
export const fold = pen('#3B6CC4');
export const stripe = pen('#F2A93B');
