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
  drawn('MC_BtnPlay', [-86.9, -90.6, 174, 181.4], ['_682_1', -86.9, -90.6, 0.617], ['_683', -54.8, -61.7, 0.459]),
  drawn('MC_BtnSetting', [-46.6, -48.4, 93.4, 96.8], ['BT_02', -46.6, -48.4, 0.286]),
  drawn('MC_BtnInstruction', [-46.9, -48.7, 94, 97.4], ['BT_12', -46.9, -48.7, 0.288]),
  drawn('MC_BtnCredit', [-47.8, -49.8, 95.7, 99.8], ['BT_05', -46.9, -48.7, 0.288]),
  button('MC_BtnSound', [-47.1, -49.3, 94.4, 98.2], { name: 's1', of: 'MC_Sound1', scale: 0.9 }, { name: 's2', of: 'MC_Sound2', scale: 0.9 }),
  ...piece('MC_Sound1', 'BT_03', -52.3, -54.8, 0.321),
  ...piece('MC_Sound2', 'BT_04', -52.4, -54.3, 0.322),

  // how to play, credits, level card
  drawn('MC_BtnClose', [-44, -46.1, 88.4, 92.5], ['_660a', -44, -46.1, 0.34]),
  drawn('MC_BtnBack_Credit', [-47.5, -49.5, 95.4, 99.4], ['_682pngcopy', -47.5, -49.5, 0.338], ['_686pngcopy', -23.8, -23.2, 0.308]),
  button('MC_BtnStart', [-47.1, -49.1, 94.4, 98.4], { of: 'startFace', ...breath() }),
  { name: 'startFace', layers: [placed(['_686_1', -23.6, -23.1, 0.305]), placed(['_682_1', -47.1, -49.1, 0.335])] },

  // level done: home, again, and the way on, which is what a child taps: green, and it beckons
  quiet('Symbol119', [-58.4, -60.9, 117, 121.9], ['_682', -58.4, -60.9, 0.415], ['_698', -31.9, -31.4, 0.357]),
  quiet('Symbol69', [-58.7, -61.2, 117.4, 122.4], ['_682', -58.7, -61.2, 0.416], ['_699', -27.9, -31.8, 0.371]),
  button('Symbol70', [-58.2, -60.6, 116.4, 121.4], { of: 'nextFace', ...breath(1.1) }, { of: 'ripple' }),
  { name: 'nextFace', layers: [placed(['_686', -30, -29.3, 0.391]), { ...placed(['_682', -58.2, -60.6, 0.413]), tint: { hue: 58, saturation: -14 } }] },
  { name: 'ripple', layers: [{ draw: oval(0, -3, 52), fill: '#FFFFFF', keys: { 8: {}, 28: { scale: 1.5, alpha: 0, ease: 1 }, 34: {} } }] },

  // the end of the day: alone on its screen, and so a little larger
  button('MC_BtnPlayAgain', [-52.2, -52.2, 104.5, 104.5], { of: 'replay4', x: -4, y: -12, rx: 129, ry: 129, ...breath(0.49) }),

  // link bar
  drawn('Symbol30copy5', [-30.5, -29.7, 61, 59.4], ['fb', -30.5, -29.7, 0.401]),
  drawn('Symbol9copy6', [-31.1, -30.3, 62.3, 60.6], ['utube', -31.1, -30.3, 0.41]),
  drawn('moreGamescopy3', [-65.5, -73.4, 135, 136.4], ['FlowerLogo', -65.5, -73.4, 0.462]),
  button(
    'Symbol19copy6',
    [-32, -30.3, 63.1, 61],
    { name: 'fullScreen1', of: 'MC_FullScreen1', x: 0.1, y: 0.2 },
    { name: 'fullScreen2', of: 'MC_FullScreen2', x: -0.5, y: 0.3 },
  ),
  ...piece('MC_FullScreen1', 'FullScreen1', -31, -30.5, 0.5),
  ...piece('MC_FullScreen2', 'FullScreen2', -31.5, -30.2, 0.5),
];
