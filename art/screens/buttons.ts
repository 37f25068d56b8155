/** All buttons of the menus and the link bar, and the signs that are pictures of their own. */

import { pictureSizes } from '../../src/library/picture-sizes.ts';
import { roundedBox } from '../workshop/curve.ts';
import { fill, form, group, moved, stroke } from '../workshop/paint.ts';
import { type Sweet, sweets, toyIn } from '../workshop/palette.ts';
import { type PictureId, type Pictures, picture } from '../workshop/picture.ts';
import { button, heart, type SignName, signs } from './button.ts';

/** a face a little above the middle of its picture, with room for lip and shadow below */
function round(id: PictureId, radius: number, colour: Sweet, sign?: SignName) {
  const [width, height] = pictureSizes[id];
  return { [id]: picture(id, button(width / 2, height - radius * 1.29, radius, colour, sign)) };
}

/** where a picture is placed in its button */
type Place = readonly [x: number, y: number, scale: number];
/** A sign in a picture of its own lands on the middle of the orange face, wherever the two pictures are placed. */
function sign(id: PictureId, name: SignName, [x, y, scale]: Place, [faceX, faceY, faceScale]: Place) {
  const middle = [faceX + 141 * faceScale, faceY + (294 - 121 * 1.29) * faceScale];
  return { [id]: picture(id, moved((middle[0] - x) / scale, (middle[1] - y) / scale, signs[name](sweets.sun.ink), (121 * faceScale) / scale / 50)) };
}

const bow = 'M-12-8V-18Q-12-30 0-30T12-18V-8';
const padlock = moved(
  28,
  40,
  stroke(bow, '#36405C', 12) +
    stroke(bow, '#C3CFE6', 6.4) +
    form(roundedBox(-22, -10, 44, 34, 10), { ...toyIn('sun', 3), shadeX: -4, shadeY: -5, drop: [0, 0.6] }) +
    fill(roundedBox(-15, -5.4, 17, 4.6, 2.3), '#FFF0B8') +
    group('translate(0 8) scale(.42)', fill(heart, '#A8691C')),
);

export const pictures: Pictures = {
  ...round('_sunButton', 121, 'sun'),
  ...round('_playButton', 121, 'sun'),
  ...round('_backButton', 121, 'sun'),
  ...sign('_playSign', 'play', [-54.8, -61.7, 0.459], [-86.9, -90.6, 0.617]),
  ...sign('_startSign', 'start', [-23.6, -23.1, 0.305], [-47.1, -49.1, 0.335]),
  ...sign('_homeSign', 'home', [-31.9, -31.4, 0.357], [-58.4, -60.9, 0.415]),
  ...sign('_againSign', 'again', [-27.9, -31.8, 0.371], [-58.7, -61.2, 0.416]),
  ...sign('_nextSign', 'next', [-30, -29.3, 0.391], [-58.2, -60.6, 0.413]),
  // its button is shown mirrored
  ...sign('_backSign', 'next', [-23.8, -23.2, 0.308], [-47.5, -49.5, 0.338]),
  ...round('_settingsButton', 139, 'teal', 'gear'),
  ...round('_creditsButton', 139, 'coral', 'heart'),
  ...round('_helpButton', 139, 'blue', 'question'),
  ...round('_soundButton', 139, 'violet', 'sound'),
  ...round('_muteButton', 139, 'violet', 'mute'),
  ...round('_closeButton', 112, 'coral', 'cross'),
  ...round('_againButton', 110, 'sun', 'again'),
  ...round('_friendsButton', 62, 'blue', 'friends'),
  ...round('_filmButton', 62, 'coral', 'film'),
  ...round('_largerButton', 51, 'green', 'larger'),
  ...round('_smallerButton', 51, 'green', 'smaller'),
  _padlock: picture('_padlock', padlock),
};
