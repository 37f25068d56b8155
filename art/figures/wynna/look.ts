/** Wynna's skin, hair and line, for all her drawings: her mouth is at 0, 0, her feet stand 253 below it. */
import { hairs, skins } from '../../workshop/palette.ts';
import { person } from '../../workshop/person.ts';

export const wynna = person(skins.family, hairs.copper);
export const { skin, crease } = wynna;
export const { ink, base, shade } = skins.family;
/** arms are thin: so is their line */
export const slim = { ...skin, line: 2.2, shadeX: -3, shadeY: -1 };
