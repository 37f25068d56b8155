/*
 * Leads the player from screen to screen, each step clearing away what came before. The title
 * opens the card, the card's button calls startGame, and setInitState sets the level going and
 * hands back the function that ends it. When the level is done showLevelUp lays the popup over the
 * scene, and its buttons lead on, back into the same level or home. What is open is remembered on
 * g, where the other controllers read it too, so removeStep has to run before another scene is put
 * up.
 */
import type { ShellServices } from '../library/shell.ts';
import type { Clip, Timer } from '../stage/index.ts';
import { hideHand } from './cursor.ts';
import { drawerOf } from './drawer.ts';
import type { Music } from './music.ts';
import { type Press, screensOf } from './opening.ts';
import { type Controller, resetS, resetScore } from './state.ts';
import type { SetInitState } from './tick.ts';

/** The popup's panel swings lower than the stage has room for. It lands on the edge like a cushion, and all its buttons stay in view. */
function cushion(panel: Clip): void {
  const [, top, , height] = panel.nominalBounds!;
  // Shrinks the panel's height just enough for its lower edge to meet 478, and widens it by half
  // as much. With the panel at y 28 and its bottom 500 below that, tall is 450 / 500 = 0.9 and
  // wide 1.05. The last two numbers keep x 400 and the panel's own y where they are.
  const tall = Math.min(1, (478 - panel.y) / (top + height));
  const wide = 1 + (1 - tall) / 2;
  panel.over = tall < 1 ? [wide, 0, 0, tall, 400 * (1 - wide), panel.y * (1 - tall)] : undefined;
}

/** From screen to screen: the title and what it leads to, the card, the level, the popup, the end. */
export function flowOf(g: Controller, shell: ShellServices, music: Music, setInitState: SetInitState) {
  const { clock } = g;
  const { click, dip, answer, noteTap, isAgain, leave, nameButtons, present, openScreen, closeScreens } = screensOf(g, shell, music);
  const drawer = drawerOf(g);
  let stopLevel: (() => void) | undefined;
  let pulse: Timer | undefined;

  // the welcome screen

  function removeWelcome(): void {
    if (!g.welcome) return;
    pulse?.stop();
    drawer.stop();
    closeScreens('welcome');
    g.stopSound(g.momlaughSND);
  }
  function createWelcome(): void {
    removeStep();
    resetScore(g);
    shell.Paused = false;
    resetS(g);
    closeScreens('instruction', 'creditScreen', 'levelInstruction', 'win', 'levelUp');
    openScreen(
      'welcome',
      'Welcome',
      {
        BtnPlay(button) {
          // The button goes on pulsing unless leave has taken the press.
          if (leave(g.welcome, button, createLevelInstruction)) pulse?.stop();
        },
        BtnInstruction: button => void leave(g.welcome, button, createInstruction),
        BtnCredit: button => void leave(g.welcome, button, createCreditScreen),
        BtnSound: button => dip(button, music.toggleSound),
        BtnSetting(button) {
          click();
          dip(button);
          drawer.move(!g.setting_open);
        },
      },
      screen => {
        const [small, full] = [0.9, 1].map(size => ({ to: { scaleX: size, scaleY: size }, ms: 700, ease: 'quadInOut' as const }));
        pulse = clock.tween(screen.child('BtnPlay'), [small, full], { loop: true });
      },
      () => drawer.move(false),
    );
  }

  function createInstruction(): void {
    removeWelcome();
    openScreen('instruction', 'InstructionScreen', { BtnClose: button => void leave(g.instruction, button, createWelcome) });
  }
  function createCreditScreen(): void {
    removeWelcome();
    openScreen('creditScreen', 'CreditScreen', { BtnBack: button => void leave(shell.creditScreen, button, createWelcome) }, screen => {
      Object.assign(screen.child('toviURL'), { name: 'toviURL', mouseEnabled: shell.showLink, mouseChildren: false });
    });
  }

  // card, level, popup

  function createLevelInstruction(): void {
    removeWelcome();
    removeStep();
    closeScreens('levelUp');
    openScreen('levelInstruction', 'LevelInstruction', { BtnStart: button => void leave(g.levelInstruction, button, g.startGame) }, screen => {
      // Levels count from 1 and frames from 0, so level 2 shows frame 1.
      screen.stopAt(g.currentLevel - 1);
      music.stopAllSounds();
      music.stopOtherMusic();
      music.decideMusic();
      if (g.level) shell.getReady(g.level.scene);
    });
  }

  function removeStep(): void {
    if (g.currentStep) {
      // The level is ended while its scene is still there, and the function is forgotten so that
      // it can't run twice.
      stopLevel?.();
      stopLevel = undefined;
      g.currentStep.remove();
      g.levelupDone = false;
    }
    for (let n = 1; n <= g.maxLevel; n++) g[`step${n}`] = undefined;
    // whoever is still remembered would keep the whole room in memory
    g.currentStep = g.currentBaby = g.currentChar = g.currentMatt = g.currentKids = g.targetObject = undefined;
  }
  function startGame(): void {
    removeWelcome();
    removeStep();
    closeScreens('instruction', 'levelUp', 'levelInstruction', 'creditScreen');
    const { level } = g;
    // a level without a scene leads home
    if (!level || !g.library.has(level.scene)) {
      goHome();
      return;
    }
    // A replay skips the card, where the music is otherwise chosen, so it is chosen here.
    if (g.isReplayCalled) {
      g.isReplayCalled = false;
      music.decideMusic();
    }
    const scene = g.root.add(g.library.create(level.scene));
    g[`step${g.currentLevel}`] = g.currentStep = scene;
    present(scene);
    scene.on('press', () => noteTap());
    stopLevel = setInitState(level);
    shell.giveUp();
    shell.getReady('Levelup');
    clock.after(10000, () => shell.loadAd('reward'));
    music.setSound();
  }
  function goHome(): void {
    music.stopOtherMusic();
    music.titleMusic();
    createWelcome();
  }

  function showLevelUp(): void {
    // One popup at a time: a second call while it is up changes nothing.
    if (g.levelUp) return;
    g.stopSound(g.LaughSND);
    g.showHand = false;
    hideHand(g);
    g.showMouse();
    g.levelupDone = true;
    music.stopAllSounds();
    g.playSound('LevelUpSound_Playden');

    const popup = g.root.add(g.library.create('Levelup'));
    g.levelUp = popup;
    const panel = popup.child('mc');
    panel.y = -500;
    const dimmer = popup.find('alphaPatch');
    clock.tween(panel, [{ to: { y: 0 }, ms: 1000, ease: 'backOut' }]);
    // Worked out anew on each tick, because the panel's y changes all through its swing.
    popup.on('tick', () => cushion(panel));
    if (dimmer) {
      dimmer.alpha = 0;
      clock.tween(dimmer, [{ to: { alpha: 0.5 }, ms: 500, ease: 'backOut' }]);
    }
    // goOn and replay call choose themselves, as each has more to do around it.
    const ways: Record<string, Press> = { BtnNext: goOn, BtnReplay: replay, BtnHome: button => void choose(button, goHome) };
    nameButtons(panel, Object.keys(ways));
    // whoever still taps on Wynna, who is so happy, means none of the buttons that land there
    if (isAgain(shell.stage.pointer)) noteTap(1000);
    popup.on('press', touch => {
      const { target } = touch;
      if (Object.hasOwn(ways, target.name) && !isAgain(touch)) ways[target.name](target as Clip);
      else answer(popup, touch);
    });
  }
  /** one way out of the popup: none of its buttons takes another press */
  function choose(button: Clip, then: () => void): boolean {
    // If leave refuses the press, the buttons and sounds stay as they are, and the caller learns
    // of it by false.
    if (!leave(g.levelUp, button, then)) return false;
    for (const name of ['BtnNext', 'BtnReplay', 'BtnHome']) g.levelUp!.child('mc').child(name).mouseEnabled = false;
    music.stopAllSounds();
    return true;
  }
  function goOn(button: Clip): void {
    // While the lock shows 'lock', a press only asks for the ad and the popup stays. Once
    // levelupLockUnlock has set 'unlock', the same button leads on.
    if (g.levelUp?.child('mc').child('lockMC').currentLabel === 'lock') shell.showAd('reward');
    else if (choose(button, gameOver)) clock.after(5000, () => shell.loadAd('interstitial'));
  }
  function replay(button: Clip): void {
    if (!choose(button, startGame)) return;
    music.stopOtherMusic();
    resetScore(g);
    // startGame reads this and clears it, so it has to run after these lines, not within choose.
    g.isReplayCalled = true;
    // the old scene is still there, and must not begin again
    g.levelupDone = true;
    g.showHand = false;
  }

  /** a level is well done */
  function gameOver(): void {
    // Counts up before comparing: with a maxLevel of 5, finishing level 4 opens the card for 5,
    // and finishing 5 leads to the last screen.
    if (++g.currentLevel <= g.maxLevel) createLevelInstruction();
    else createWinScreen();
  }

  function createWinScreen(): void {
    removeStep();
    closeScreens('levelUp');
    if (!g.win) {
      music.stopAllSounds();
      music.stopOtherMusic();
      music.winMusic();
    }
    openScreen('win', 'YouWinScreen', { BtnPlayAgain: playAgain }, screen => {
      const again = screen.child('BtnPlayAgain');
      again.x = 1000;
      clock.after(1000, () => {
        // The screen may have been closed or replaced during that second; then its button is left
        // alone.
        if (g.win === screen) clock.tween(again, [{ to: { x: 735 }, ms: 300, ease: 'backOut' }]);
      });
    });
  }
  function playAgain(): void {
    noteTap();
    goHome();
    if (shell.isAdPlaying) shell.mute();
    shell.showAd('interstitial');
  }

  return {
    createWelcome,
    startGame,
    showLevelUp,
    createWinScreen,
    Removelevelup: () => closeScreens('levelUp'),
    levelupLockUnlock() {
      g.levelUp?.child('mc').child('lockMC').stopAt('unlock');
    },

    callPause() {
      // Muting comes before the check, so it also works on the title and under the popup, where
      // there is no level to pause.
      shell.mute();
      if (!g.currentStep || shell.Paused || g.levelupDone) return;
      shell.Paused = true;
      hideHand(g);
      g.showHand = false;
      g.showMouse();
      shell.showBlackPatch(2);
    },
    callUnpause() {
      shell.Paused = false;
      shell.unmute();
      g.showHand = true;
    },
    muteAllSounds: () => shell.mute(),
  };
}
