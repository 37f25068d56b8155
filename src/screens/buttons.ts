import type { Art, Classes } from '../library/game.ts';
import { piece, placed, type Still } from '../library/stills.ts';
import { type Bounds, type Layer, oval } from '../stage/index.ts';

/** A press on any part of a button is a press on the button. */
const button = (name: string, bounds: Bounds, ...layers: Layer[]): Art => ({
  name,
  bounds,
  layers,
  scripts: {
    0: (_, self) => {
      self.mouseChildren = false;
    },
  },
});
/** pictures about the button's middle, from the back to the front */
const drawn = (name: string, bounds: Bounds, ...pictures: Still[]) => button(name, bounds, { states: { 0: pictures.map(placed) } });

/** the same, but pale beside the one that is meant to be pressed */
const quiet = (name: string, bounds: Bounds, face: Still, sign: Still) =>
  button(name, bounds, { states: { 0: [{ ...placed(face), tint: { saturation: -42, brightness: 10 } }, placed(sign)] } });

/** A little smaller and back, softly at both ends, as Play does on the first screen: here it goes on. */
const breath = (scale = 1) => ({
  scale,
  keys: { 8: { scale: 0.95 * scale, ease: -1 }, 17: { scale: 0.9 * scale, ease: 1 }, 25: { scale: 0.95 * scale, ease: -1 }, 34: { scale, ease: 1 } },
});

export const buttons: Classes = [
  // welcome screen; the height of the settings button is the measure of its drawer
  drawn('playButton', [-86.9, -90.6, 174, 181.4], ['_playButton', -86.9, -90.6, 0.617], ['_playSign', -54.8, -61.7, 0.459]),
  drawn('settingsButton', [-46.6, -48.4, 93.4, 96.8], ['_settingsButton', -46.6, -48.4, 0.286]),
  drawn('helpButton', [-46.9, -48.7, 94, 97.4], ['_helpButton', -46.9, -48.7, 0.288]),
  drawn('creditsButton', [-47.8, -49.8, 95.7, 99.8], ['_creditsButton', -46.9, -48.7, 0.288]),
  button('soundButton', [-47.1, -49.3, 94.4, 98.2], { name: 's1', of: 'soundOn', scale: 0.9 }, { name: 's2', of: 'soundOff', scale: 0.9 }),
  ...piece('soundOn', '_soundButton', -52.3, -54.8, 0.321),
  ...piece('soundOff', '_muteButton', -52.4, -54.3, 0.322),

  // how to play, credits, level card
  drawn('closeButton', [-44, -46.1, 88.4, 92.5], ['_closeButton', -44, -46.1, 0.34]),
  drawn('backButton', [-47.5, -49.5, 95.4, 99.4], ['_backButton', -47.5, -49.5, 0.338], ['_backSign', -23.8, -23.2, 0.308]),
  button('startButton', [-47.1, -49.1, 94.4, 98.4], { of: 'startFace', ...breath() }),
  { name: 'startFace', layers: [placed(['_startSign', -23.6, -23.1, 0.305]), placed(['_playButton', -47.1, -49.1, 0.335])] },

  // level done: home, again, and the way on, which is what a child taps: green, and it beckons
  quiet('homeButton', [-58.4, -60.9, 117, 121.9], ['_sunButton', -58.4, -60.9, 0.415], ['_homeSign', -31.9, -31.4, 0.357]),
  quiet('againButton', [-58.7, -61.2, 117.4, 122.4], ['_sunButton', -58.7, -61.2, 0.416], ['_againSign', -27.9, -31.8, 0.371]),
  button('nextButton', [-58.2, -60.6, 116.4, 121.4], { of: 'nextFace', ...breath(1.1) }, { of: 'ripple' }),
  {
    name: 'nextFace',
    layers: [placed(['_nextSign', -30, -29.3, 0.391]), { ...placed(['_sunButton', -58.2, -60.6, 0.413]), tint: { hue: 58, saturation: -14 } }],
  },
  { name: 'ripple', layers: [{ draw: oval(0, -3, 52), fill: '#FFFFFF', keys: { 8: {}, 28: { scale: 1.5, alpha: 0, ease: 1 }, 34: {} } }] },

  // the end of the day: alone on its screen, and so a little larger
  button('playAgainButton', [-52.2, -52.2, 104.5, 104.5], { of: '_againButton', x: -4, y: -12, rx: 129, ry: 129, ...breath(0.49) }),

  // link bar
  drawn('friendsButton', [-30.5, -29.7, 61, 59.4], ['_friendsButton', -30.5, -29.7, 0.401]),
  drawn('filmButton', [-31.1, -30.3, 62.3, 60.6], ['_filmButton', -31.1, -30.3, 0.41]),
  drawn('moreGames', [-65.5, -73.4, 135, 136.4], ['_flowerLogo', -65.5, -73.4, 0.462]),
  button(
    'fullScreenButton',
    [-32, -30.3, 63.1, 61],
    { name: 'fullScreen1', of: 'fullScreenLarger', x: 0.1, y: 0.2 },
    { name: 'fullScreen2', of: 'fullScreenSmaller', x: -0.5, y: 0.3 },
  ),
  ...piece('fullScreenLarger', '_largerButton', -31, -30.5, 0.5),
  ...piece('fullScreenSmaller', '_smallerButton', -31.5, -30.2, 0.5),
];
