/** Shown while a phone is held upright: turn it, the game lies on its side. */
import { garden, sunny } from '../screens/garden.ts';
import { gameTitle } from '../screens/titles.ts';
import { oval, roundedBox } from '../workshop/curve.ts';
import { clip, fill, glow, group, moved, stroke } from '../workshop/paint.ts';
import { shadows, sweets, tones } from '../workshop/palette.ts';
import type { Picture } from '../workshop/picture.ts';

const { teal, sun } = sweets;
/** lying, its middle at 0, 0 */
const phone = (inside: string) =>
  fill(roundedBox(-228, -126, 456, 260, 40), teal.ink) +
  fill(roundedBox(-223, -121, 446, 242, 36), teal.base) +
  clip(roundedBox(-186, -103, 372, 206, 14), inside) +
  fill(oval(205, 0, 8), '#fff', 'opacity=".75"') +
  fill(roundedBox(-208, -16, 6, 32, 3), '#fff', 'opacity=".75"');
/**
 * At 0.465 the garden's 800 units become 372, exactly the width of the phone's screen. Its 480
 * become about 223, more than the 206 there, so the screen's clip trims some 7 units above and 10
 * below.
 */
const game = moved(-186, -110, garden({ sky: sunny(322) }) + moved(96, 96, gameTitle, 0.98), 0.465);

/** as it is held now */
const before = group('transform="rotate(90)" opacity=".3"', phone(fill(roundedBox(-186, -103, 372, 206, 14), '#E3F6F4')));
/**
 * Shaft and head are one path, stroked twice below: 36 wide in dark, then 23 in yellow, which
 * leaves a rim of 6.5.
 */
const arrow = (colour: string, width: number) => stroke('M158-232C214-226 254-194 266-146M224-166L268-140L296-182', colour, width);

/**
 * The faint upright phone comes first and lies under the other; the arrow goes over both.
 */
export const pagePictures: Record<string, Picture> = {
  'portrait.png': {
    width: 640,
    height: 560,
    art: group('translate(298 300)', before + glow(0, 140, 230, 22, shadows.floor, 0.3, 0.6) + phone(game), arrow(tones.sun.ink, 36) + arrow(sun.base, 23)),
  },
};
