/*
 * Lays out the first screen, front to back, with the garden last. The rider is held on a single
 * frame, so she does not move here.
 */
import type { Art } from '../library/game.ts';
import { linkBar } from '../library/shared/link-bar.ts';

/**
 * Shared by four buttons. The settings button comes first in the layers and so covers the others;
 * the sound button's own x must follow the spread to count.
 */
const corner = { x: 751.5, y: 434.1 };

/** The title. The buttons of the settings drawer lie in wait under the settings button. */
export const welcome: Art = {
  name: 'Welcome',
  bounds: [-8, -4.8, 816, 504.9],
  layers: [
    { states: { 0: linkBar } },
    { name: 'BtnSetting', of: 'settingsButton', ...corner },
    { name: 'BtnInstruction', of: 'helpButton', ...corner },
    { name: 'BtnCredit', of: 'creditsButton', ...corner },
    { name: 'BtnSound', of: 'soundButton', ...corner, x: 751.6 },
    { name: 'BtnPlay', of: 'playButton', x: 329.3, y: 371.6 },
    { of: 'wynnaRideWelcome', mode: 'single', start: 1, x: 584, y: 410, scale: 0.48, ky: 180, rx: -0.1, ry: 0.1 },
    { of: '_gameTitle', x: 74.2, y: 105.4, scale: 0.666, turn: -9.5 },
    { of: '_welcomeGarden', x: -8, y: -4.8, scale: 1.02 },
  ],
};
