/** An iris opens onto Wynna with the loaded toy, and closes again after the game. */
import type { Art, Classes, Game } from '../../library/game.ts';
import { oval, type Placed, rect, type Thing, type Track } from '../../stage/index.ts';
import { mirrored } from './props.ts';

/** a rounded window onto the park seen from near */
const [left, top, width, height, round] = [-282, -143.3, 648.8, 439.6, 34];
const [right, bottom] = [left + width, top + height];
/**
 * Each edge stops 34 short of its corners, and a curve with the corner as its control point joins
 * them: the top edge runs from -248 to 332.8.
 */
const window_ =
  `M${left + round} ${top}L${right - round} ${top}Q${right} ${top} ${right} ${top + round}L${right} ${bottom - round}Q${right} ${bottom} ${right - round} ${bottom}` +
  `L${left + round} ${bottom}Q${left} ${bottom} ${left} ${bottom - round}L${left} ${top + round}Q${left} ${top} ${left + round} ${top}Z`;
const view: Art = { name: 'rtrtr', layers: [{ of: 'Bitmap9', x: -373.3, y: -144, scale: 0.745, mask: { 0: window_ } }] };

/**
 * The frame at which the iris is fully open and the popup waits. The radius grows from 24 at frame
 * 0 through 227 at 7 to 430 here, and min keeps it there.
 */
const open = 14;
/** From a spot to the corners of the stage. By frame 6 it covers the swing, which Matt leaves then, and uncovers it when he is back. */
const radius = (frame: number) => 24 + (406 * Math.min(frame, open)) / open;
const middle = { x: -1.6, y: -11.4 };
/**
 * Closing runs the opening backwards: frame 15 asks for radius(14), still full, and frame 29 for
 * radius(0).
 */
const everyFrame = <T>(make: (radius: number) => T) =>
  Object.fromEntries(Array.from({ length: 30 }, (_, frame) => [frame, make(radius(frame <= open ? frame : 29 - frame))]));
/**
 * The centre is part of these paths, while rim draws round 0, 0 and is moved to it. Both need the
 * same middle and radii, or the edge leaves the hole.
 */
const iris = everyFrame(radius => oval(middle.x, middle.y, radius));
/** the edge of the iris, which park on park would not show */
const rim = (fill: string, wide: number): Track => ({
  draw: oval(0, 0, 100 + wide) + oval(0, 0, 99, -99),
  fill,
  ...middle,
  through: true,
  keys: { ...everyFrame(radius => ({ scale: radius / 100 })), 30: { on: false } },
});

const near = (of: string, x: number, y: number, scale = 0.902, more: Partial<Placed> = {}): Placed => ({ of, x, y, scale, ...more });
const shown: Thing[] = [
  { draw: rect(-400, -280, 820, 560), fill: '#000000', alpha: 0.502, x: -1, y: -16.2 },
  near('Bitmap37', -318.1, -251.5, 1),
  near('rtrtr', -39, -102.6),
  near('basket', 28, -78.7, 0.902, { name: 'basket' }),
  near('Mc_Babystanding34_Rcopy4', -215.4, 30.7, 0.568, { name: 'wynna2', ...mirrored }),
  near('pip', -179.5, 99.1, 0.854, { name: 'pip2' }),
  near('ballque', 264.8, 75.6, 0.902, { name: 'ballList' }),
];
/**
 * Kept apart from the other pictures because only frame 14 shows it.
 */
const launcher = near('pipz', 25.2, 56.9, 0.902, { name: 'pip3' });
const seen = (things: Thing[]) => things.map(thing => ({ ...thing, mask: iris }));
const [pictures, withLauncher] = [seen(shown), seen([launcher])];

/**
 * Frames 0 to 14 open and then wait for the game; from goback at 15 the iris closes, and 30 is
 * empty.
 */
const popup: Art = {
  name: 'popup',
  frames: 32,
  labels: { goback: 15, blank: 31 },
  layers: [rim('#FFFFFF', 2.5), rim('#2DB5AE', 6), { states: { 0: pictures, 14: [...pictures, ...withLauncher], 15: pictures, 30: [] } }],
  scripts: {
    6: game => {
      if (!game.afterZoomm) return;
      game.scene('wynna1').stopAt('blank');
      game.scene('matt2').stopAt('blank');
    },
    // The toy beside Wynna is still to be pressed, so the launcher stays hidden at first.
    14: (game, self) => {
      self.stop();
      game.stopSound(game.swishSND);
      self.child('pip3').visible = false;
      game.currentBaby = self.child('wynna2');
      game.currentBaby.stopAt('talk');
    },
    // launch noted this frame: after three shots it is 3, which shows two balls.
    15: (game, self) => {
      if (!game.isBallHit) game.scene('wynna2').stopAt('tense');
      self.child('ballList').stopAt(game.ballFrames);
    },
    // The iris is down to 169 here, so Matt needs a pose again after the blank of frame 6. clappp
    // lets clap start its sound once, and only after a hit.
    24: (game: Game) => {
      game.charresponseTime = 0;
      game.scene('matt2').stopAt(game.isBallHit ? 'clap' : 'normalmatt');
      game.clappp = game.isBallHit;
    },
    26: game => {
      game.responseTime = 0;
      game.scene('wynna1').stopAt('normal');
    },
    // The garden takes over only when the pictures are gone; afterZoom hands currentBaby back to
    // wynna1.
    30: (game, self) => {
      self.stop();
      game.afterZoom();
    },
  },
};

export const closeUp: Classes = [view, popup];
