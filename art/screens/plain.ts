/** What is hardly seen as a picture: a dimmer, a shadow, the rings of the door bell, the card behind the toy tray. */
import { box, oval, roundedBox } from '../workshop/curve.ts';
import { clip, crescent, fill, glow, linear, stroke } from '../workshop/paint.ts';
import { shadows, tones } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

/**
 * The white is nearly twice as wide and lies beneath, so it shows on both sides of the yellow. For
 * 144 and 7 the radius is 65 and the white reaches 71.65, just inside the edge at 72.
 */
const ring = (size: number, line: number) => {
  const round = oval(size / 2, size / 2, size / 2 - line);
  return stroke(round, '#fff', line * 1.9, 'opacity=".8"') + stroke(round, tones.sun.shade, line);
};
const card = roundedBox(9, 9, 424, 221, 40);

/**
 * The tray's three boxes lie inside each other. The rim is 3 wide at the sides but 7 below, which
 * gives the panel a thicker foot. `card` is filled and then used as the mask for its own shading.
 */
export const pictures: Pictures = {
  _black: picture('_black', fill(box(0, 0, 800, 600), '#000')),
  _showingShadow: picture('_showingShadow', glow(138.5, 29, 136, 28, shadows.lawn, 0.4, 0.7)),
  _ring: picture('_ring', ring(144, 7)),
  _largeRing: picture('_largeRing', ring(314, 14)),
  _trayPanel: picture(
    '_trayPanel',
    fill(roundedBox(1, 1, 440, 241, 48), tones.sun.ink) +
      fill(roundedBox(4, 4, 434, 231, 45), linear(0, 0, 0, 240, '#FFDC82', tones.sun.base)) +
      fill(card, linear(0, 9, 0, 230, '#FFFEF8', '#FFF3D2')) +
      clip(card, crescent(card, 0, -5, '#EFDBA8') + crescent(card, 0, 4, '#F1E2BC', 0.8)),
  ),
};
