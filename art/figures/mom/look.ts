/** Mom's colours. */
import { clothIn, hairs, skins } from '../../workshop/palette.ts';
import { person } from '../../workshop/person.ts';

/**
 * Sets the colours of one person and her clothes, for all drawings of her to share.
 */
export const mom = person(skins.family, hairs.copper);
export const { skin, hair } = mom.colours;
export const dress = clothIn('raspberry');
export const leafy = '#FFD3D6';
/**
 * The values after the spread replace those of the cream cloth.
 */
export const belt = { ...clothIn('cream'), fill: '#FFF3DC', shade: '#E7CFAE', ink: '#A07B62', line: 2.2, shadeX: -2, shadeY: -3 };
export const sun = clothIn('sun', { shadeX: -2, shadeY: -4 });
