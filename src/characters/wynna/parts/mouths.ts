/** Her mouths: poses that a body holds, and a loop that speaks. */
import type { Art, Classes } from '../../../library/game.ts';
import { labelled, poses, type Still } from '../../../library/stills.ts';

/**
 * Each entry is picture, x, y and scale. The held poses and the speaking loop both read from here,
 * so shifting one entry moves that mouth in both and a pose looks the same whether held or spoken.
 * The small mouth serves only the loop.
 */
const threeQuarter = {
  rest: ['_wynnaMouthRest', -12.9, -9.4, 0.139],
  laugh: ['_wynnaMouthLaugh', -21.5, -12.2, 0.201],
  unhappy: ['_wynnaMouthSad', -10.6, -4.7, 0.12],
  open: ['_wynnaMouthOpen', -24.4, -13.9, 0.162],
  no: ['_wynnaMouthNo', -8.2, -5, 0.088],
  small: ['_wynnaMouthSmall', -6.5, -3.9, 0.069],
} satisfies Record<string, Still>;

/**
 * Only the first four entries of a still are carried over. One with a fifth entry, such as a turn,
 * would lose it here; none of the mouths above has one.
 */
const mouth = ([of, x, y, scale]: Still) => ({ of, x, y, scale });
/** four mouths, six frames each */
const speaking: Art = {
  name: 'wynnaMouthSpeaks',
  frames: 24,
  layers: [{ states: { 0: [mouth(threeQuarter.rest)], 6: [mouth(threeQuarter.small)], 12: [mouth(threeQuarter.laugh)], 18: [mouth(threeQuarter.no)] } }],
};

/** the front mouth speaks in its own poses */
const frontSpeaking: Art = {
  name: 'wynnaFrontMouthSpeaks',
  frames: 21,
  layers: [
    {
      of: 'wynnaFrontMouth',
      mode: 'single',
      start: 1,
      scale: 0.966,
      keys: {
        4: { start: 3, jump: true },
        8: { start: 8, sx: 1.1, sy: 0.87, jump: true },
        12: { start: 1, scale: 0.97, jump: true },
        16: { start: 8, jump: true },
        20: { start: 1, jump: true },
      },
    },
  ],
};

/**
 * The label numbers must be frames that the poses below them fill, and they differ between the
 * views: worried is 3 in the three-quarter view but 0 from the front, glad is 0 there and 1 here.
 */
export const mouths: Classes = [
  ...labelled(
    { worried: 3, glad: 0 },
    poses('wynnaMouth', 8, { 0: threeQuarter.rest, 1: threeQuarter.laugh, 3: threeQuarter.unhappy, 5: threeQuarter.open, 7: threeQuarter.no }),
  ),
  speaking,

  ...labelled(
    { worried: 0, glad: 1 },
    poses('wynnaFrontMouth', 16, {
      0: ['_wynnaFrontMouthSad', -22, -12.1, 0.145], // unhappy
      1: ['_wynnaFrontMouthRest', -29.6, -13.2, 0.129], // rest
      3: ['_wynnaFrontMouthSpeak', -27.5, -12.4, 0.154], // speaks
      7: ['_wynnaFrontMouthLaugh', -41.3, -18.5, 0.172], // laughs
      8: ['_wynnaFrontMouthRound', -19.9, -12.3, 0.145], // speaks, chews
      10: ['_wynnaFrontMouthKiss', -14.3, -12.4, 0.144], // kisses
      15: ['_wynnaFrontMouthOh', -6.8, -10.3, 0.138], // wow
    }),
  ),
  frontSpeaking,
];
