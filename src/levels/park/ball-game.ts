/** The ball game seen from near: the launcher follows the pointer, a press lets a ball fly, the basket slides to and fro. */
import type { Game } from '../../library/game.ts';
import type { Touch } from '../../stage/index.ts';

const BALLS = 5;
/** so far may launcher and basket be apart; a little more, since both move by sums */
const REACH = 26.65 + 1e-6;
const STEP = 5;

/** the iris opens onto Wynna with her toy */
export function open(g: Game): void {
  g.resetHint();
  g.afterZoomm = g.talkk = true;
  g.swishSND = g.playSound('SwishSound_Playden');
  const closeUp = g.scene('zoomScreen');
  closeUp.visible = true;
  closeUp.playFrom(1);
}

export function start(g: Game): void {
  g.toyReady = false;
  g.scene('hand').stopAt(0);
  g.scene('zoomScreen.pip2').visible = false;
  g.currentStep?.stopAt(1);
  g.currentBaby = g.scene('wynna2_1');
  const wynna = g.scene('wynna2');
  wynna.visible = true;
  wynna.stopAt('normal');
  g.canMove = true;
  // the ball is aimed with the page's own pointer
  g.showHand = g.scene('bighand').visible = false;
  g.showMouse();
}

export function aim(g: Game, { x }: Touch): void {
  if (g.canMove && x > g.scene('hitZoom1').x && x < g.scene('hitZoom2').x) g.scene('pip3').x = g.scene('ballhit').x = x;
}

export function launch(g: Game, touch: Touch): void {
  const launcher = g.scene('pip3');
  if (!g.canMove || launcher.currentFrame !== 0 || g.ballCount >= BALLS) return;
  if (!['hitZoom1', 'hitZoom2'].some(area => g.getHitPoint(g.scene(area), touch))) return;
  g.ballpressSND = g.playSound('BallPress_Playden');
  g.scene('wynna2').stopAt('lookball');
  launcher.stopAt(1);
  g.ballCount++;
  const left = g.scene('ballList');
  left.stopAt(left.currentFrame + 1);
  g.ballFrames = left.currentFrame;
}

/** a ball has arrived where the basket is, or isn't */
export function checkHit(g: Game): void {
  if (Math.abs(g.scene('ballhit').x - g.scene('hitbasket').x) > REACH) {
    g.saynoSND = g.playSound('NoSound_Playden');
    g.scene('wynna2').stopAt('sayno');
    return;
  }
  g.pipeball = g.playSound('PipBall_Playden');
  g.canMove = false;
  g.showHand = true;
  g.scene('basket.inbasket').stopAt(1);
  g.scene('pip3').visible = false;
  g.scene('pip2').visible = true;
}

export function afterBallDrop(g: Game): void {
  g.isreacheed = true;
  g.scene('wynna2').stopAt('thumbsup');
  g.scene('basket').stop();
}

/** The basket turns at the ends of its way. It never waits for the game to begin. */
export function slide(g: Game): void {
  if (g.isreacheed) return;
  const basket = g.scene('basket');
  basket.x += g.isreach1End && !g.isreach3End ? STEP : -STEP;
  const { x } = basket;
  if (g.isreach3End) g.isreach1End = g.isreach2End = g.isreach3End = false;
  else if (g.isreach2End) g.isreach3End = x >= 660;
  else if (g.isreach1End) g.isreach2End = x >= 410 && x < 660;
  else g.isreach1End = x < 260;
  g.scene('hitbasket').x = x;
}

export function clap(g: Game): void {
  if (g.clappp && g.scene('wynna2').currentLabel !== 'tense') {
    g.clapSND2 = g.playSound('ClapSound_Playden');
    g.clappp = false;
  }
  if (g.scene('matt2').currentLabel === 'normalmatt') g.stopSound(g.clapSND2);
}

/** Matt has asked for his stroller: the way back is done, and a late call must not begin it again. */
const isBack = (g: Game) => g.scene('mhint.hint').currentLabel === 'h_stroller';

/** The garden after the game. Called more than once on the way: the cheer needs it, for the rest the first time counts. */
export function setInitState6(g: Game): void {
  if (isBack(g)) return;
  g.open('matt2.mhit');
  if (g.isBallHit) {
    g.scene('wynna1').stopAt('hurray');
    return;
  }
  g.scene('matt2').stopAt('normalmatt');
  g.showMHint('h_stroller');
  g.setMHintPos(510, 180, 'up left');
  g.responseTime = 0;
  g.scene('wynna1').stopAt('tense');
  g.tensedSND = g.playSound('TensedSound_Playden');
}

export function afterZoom(g: Game): void {
  g.currentBaby = g.scene('wynna1');
  setInitState6(g);
  // what is sent to the garden while it is off the stage is lost, so the tick sends it once more
  g.setinitt6 = g.isBallHit;
}

export function comeBackAgain(g: Game): void {
  if (!g.setinitt6) return;
  g.setinitt6 = false;
  setInitState6(g);
}
