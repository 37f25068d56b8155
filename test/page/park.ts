/*
 * Plays one level in a real page by touch, from the welcome screen to the card of the next. The
 * player object turns a clip's name into a point on the stage where that clip takes the press, and
 * that point into a touch on the screen. Between touches the game is ticked by hand, so long
 * animations cost little real time. The test is one chain: a demand has to be asked before its tap
 * is made, and each step needs the state that the steps before it left.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { fingertip } from '../../src/library/shared/pointer.ts';
import { test, until as waitFor } from './browser.ts';

const phone = { viewport: { width: 844, height: 390 }, userAgent: 'Linux; Android 14', hasTouch: true };

/** A child's finger on the real page. Only the waiting is made shorter: the game's own clock is stepped. */
function player(page: Page) {
  // Ticks inside a single evaluate, so no round trip is spent per tick. A condition that already
  // holds costs no tick; one that still fails after 2000 ticks throws with its own text as the
  // message.
  const until = (what: string) =>
    page.evaluate(`{ let ticks = 0; while (!(${what}) && ticks++ < 2000) game.stage.tick(); if (!(${what})) throw new Error(${JSON.stringify(what)}); }`);
  const tap = async ([x, y]: readonly [number, number]) => {
    // a new screen can't be touched before it is seen
    await page.waitForTimeout(50);
    // With 'none' in this style the browser would hand the touch to whatever lies beneath the
    // canvas.
    await waitFor(page, "canvas.style.pointerEvents === ''");
    const surface = (await page.locator('#canvas').boundingBox())!;
    // Stage points count in 800 by 480 whatever the canvas measures: on one of 650 by 390, the
    // point (400, 240) is touched 325 and 195 from its corner.
    await page.touchscreen.tap(surface.x + (x * surface.width) / 800, surface.y + (y * surface.height) / 480);
  };
  /** on a clip where it takes the press, near its middle */
  const on = async (clip: string) => {
    // Searches in rings 8 apart around the clip's origin, 13 directions each, because the origin
    // itself may be covered or empty. The first point that the stage gives to this very clip wins;
    // if none does within 192, nothing is returned and the tap fails.
    const found = await page.evaluate(`(() => {
      const clip = ${clip}, [x, y] = clip.toStage(0, 0);
      for (let r = 0; r < 200; r += 8) for (let a = 0; a < 6.3; a += 0.5) {
        const at = [x + r * Math.cos(a), y + r * Math.sin(a)];
        if (game.stage.targetAt(...at) === clip) return at;
      }
    })()`);
    await tap(found as [number, number]);
  };
  return {
    until,
    tap,
    on: (path: string) => on(`game.scene('${path}')`),
    push: async (button: string, panel = 'game.currentScreen') => {
      await on(`${panel}.child('${button}')`);
      await until('true');
      await page.evaluate('game.stage.tick(8)');
    },
    asked: (bubble: string, demand: string) => until(`game.asks('${bubble}', '${demand}', true)`),
    followHand: async () => tap((await page.evaluate(`game.scene('hand').child('hand2').toStage(${fingertip})`)) as [number, number]),
  };
}

export function parkTests(): void {
  test('the park is played by finger, from the welcome screen to the card of level 2', async ({ open }) => {
    const page = await open('index.html', phone);
    // Collected during the whole play and compared at the end, so an error that stops nothing
    // still fails the test.
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.message));
    page.on('console', message => message.type() === 'error' && errors.push(message.text()));
    await waitFor(page, 'window.game?.welcome && game.gameMode');
    const { until, tap, on, push, asked, followHand } = player(page);
    await push('BtnPlay');
    await waitFor(page, 'game.levelInstruction');
    await push('BtnStart');
    await waitFor(page, 'game.currentStep');
    await asked('mhint', 'h_swing');
    await followHand();
    await followHand();
    await asked('hint', 'h_pippop');
    await on('drag_pip');
    await followHand();
    await asked('hint', 'h_askzoom');
    await on('wynna1.wynnahit');
    await until('game.toyReady');
    await followHand();
    // A ball may miss, so up to five are thrown; the loop ends as soon as canMove is no longer
    // set.
    for (let ball = 0; ball < 5 && (await page.evaluate('game.canMove')); ball++) {
      await until("game.scene('pip3').currentFrame === 0");
      await tap([400, 380]);
      await until("game.scene('pip3').currentFrame === 0 || !game.canMove");
    }
    await asked('mhint', 'h_stroller');
    await on('matt2.mhit');
    await followHand();
    await asked('hint', 'h_askmatt');
    await on('wynna1.wynnahit');
    await followHand();
    await asked('hint', 'h_askball1');
    await on('wynna2_1');
    await until('game.levelUp');
    await page.evaluate('game.stage.tick(30)');
    const popup = "game.levelUp.child('mc')";
    await push('BtnNext', popup);
    await push('BtnNext', popup);
    await waitFor(page, 'game.levelInstruction');
    expect(await page.evaluate('[game.currentLevel, game.currentScreen.className]')).toEqual([2, 'LevelInstruction']);
    expect(errors).toEqual([]);
  });
}
