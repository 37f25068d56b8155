/** The pop-up toy's pieces, and the ways that its ball flies. */
import type { Art, Classes } from '../../library/game.ts';
import { faint, stops } from '../../library/scenery.ts';
import { piece } from '../../library/stills.ts';
import { oval, type Track } from '../../stage/index.ts';
import { ends, heard, together } from '../motion/scripts.ts';

/**
 * Moves a ball along one of three flights, chosen by the label of a clip that otherwise shows a
 * faint disc. Ball and ground shadow are separate tracks that know nothing of each other; they
 * stay together because their keys name matching places on matching frames. A flight that is moved
 * or retimed therefore needs both tracks changed.
 */
const ball = (keys: Track['keys']): Track => ({ of: 'ball', keys });
/**
 * Hidden from frame 0 until a key turns it on; keys given for frame 0 would replace that start.
 */
const onGround = (keys: Track['keys']): Track => ({ of: 'flyingBallShadow', y: 0, keys: { 0: { on: false }, ...keys } });
/**
 * Shadows are strongest where the ball lands and fade while it is up: in the far flight alpha is
 * 0.4 at 17 and 1 at 21. Between landings a key may be left out if the way is even: at 33 the
 * shadow is halfway from -75 to -12, about -43.5, close under the ball at -42.
 */
const flights: Art[] = [
  {
    name: 'ballFallsShort', // falls short and rolls back
    frames: 30,
    layers: [
      ball({
        6: { x: -194, y: -52, turn: -110, ease: 1 },
        9: { x: -262, y: -13, turn: -150, ease: -1 },
        14: { x: -166, y: 159, turn: -220, ease: -1 },
        16: { x: -126, y: 140, turn: -260, ease: 1 },
        19: { x: -81, y: 189, turn: -300, ease: -1 },
        29: { x: -14.4, y: 216.2, turn: -360, ease: 1 },
      }),
      onGround({
        12: { on: true, x: -166, y: 178, alpha: 0.4, jump: true },
        14: { alpha: 1 },
        17: { x: -110, y: 194, alpha: 0 },
        19: { x: -81, y: 200, alpha: 1 },
        21: { alpha: 0 },
        22: { on: false },
      }),
    ],
  },
  {
    name: 'ballFliesFar', // far off, comes hopping back, and Matt claps
    frames: 58,
    layers: [
      ball({
        7: { x: -205, y: -84, turn: -120, ease: 1 },
        14: { x: -338, y: 178, turn: -240, ease: -1 },
        17: { x: -262, y: 120, turn: -180, ease: 1 },
        21: { x: -187, y: 187, turn: -120, ease: -1 },
        24: { x: -130, y: 150, turn: -60, ease: 1 },
        28: { x: -75, y: 180, turn: 0, ease: -1 },
        33: { x: -42, y: 164, turn: 60, ease: 1 },
        38: { x: -12, y: 178, turn: 120, ease: -1 },
        50: { x: -23, y: 175, turn: 90 },
        57: { x: -17, y: 176.1, turn: 100, ease: 1 },
      }),
      onGround({
        13: { on: true, x: -338, y: 192, jump: true },
        17: { x: -262, alpha: 0.4 },
        21: { x: -187, y: 199, alpha: 1 },
        24: { x: -130, alpha: 0.5 },
        28: { x: -75, y: 192, alpha: 1 },
        38: { x: -12, y: 190 },
        57: { x: -17, y: 188 },
      }),
      { of: '_bush', x: -434.2, y: -18.1, scale: 0.438 },
    ],
    scripts: together(heard('yesSND', 'YesSound_Playden', 57), { 57: ends() }),
  },
  {
    name: 'ballFliesToMatt', // in a bow to Matt
    frames: 12,
    layers: [
      {
        of: 'ball',
        x: 2.3,
        y: -1.9,
        keys: {
          6: { x: -208, y: -222, scale: 1.18, turn: -216, ease: 0.5 },
          10: { x: -358, y: -189, scale: 1.3, turn: -360, ease: -0.5 },
          11: { on: false },
        },
      },
    ],
    scripts: { 11: stops },
  },
  {
    name: 'flyingBall',
    labels: { wrong: 1, right: 2, matt: 3 },
    layers: [
      {
        states: {
          0: [{ draw: oval(0, 0, 12), fill: faint }],
          1: [{ of: 'ballFallsShort' }],
          2: [{ of: 'ballFliesFar' }],
          3: [{ of: 'ballFliesToMatt' }],
        },
      },
    ],
    scripts: { 0: stops },
  },
];

/**
 * The same picture serves twice with different origins. In the toy it hangs from its upper edge,
 * at 0; in flight it is set back by about half its size both ways, so that "turn" spins it about
 * its middle and the keys give its centre.
 */
export const popUpToy: Classes = [
  ...piece('popToyBody', '_popToyBody', -70.4, -108.7, 0.497),
  ...piece('popToyHandle', '_popToyHandle', -63.8, -18.1, 0.459),
  ...piece('ballInPopToy', '_ball', -13.9, 0, 0.121),
  ...piece('ball', '_ball', -11.9, -11.8, 0.121),
  ...piece('flyingBallShadow', '_shadow', -24.1, -12.2, 1, { sx: 0.135, sy: 0.293 }),
  ...flights,
];
