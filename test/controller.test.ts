/*
 * Plays the whole game through a robot that taps, moves and lets ticks pass, and checks what the
 * player would meet. Most cases start in a small made-up level with two wishes: a ball to be
 * carried to its place, then a tap on Wynna. Time passes by ticks, so the numbers of ticks between
 * steps are part of what is checked. What reaches the outside, such as sounds, ads and the mouse
 * pointer, is read from the shell's notes.
 */
import { describe, expect, test } from 'vitest';
import { type Robot, robot } from '../robot/robot.ts';
import type { Level } from '../src/library/level.ts';
import { pictures } from '../src/library/outlines.ts';
import { boxOf, itemsOf, type Point } from '../src/stage/index.ts';
import { small, smallClips } from './small-level.ts';

/**
 * Starts right in the first level, without title or card. The options are spread last, so they win
 * over the levels and clips given here.
 */
function begin(levels: readonly Level[] = [small, small], options: Parameters<typeof robot>[0] = {}): Robot {
  const player = robot({ levels, more: smallClips, ...options });
  player.startLevel();
  return player;
}
/** through the small level, to the popup at rest */
function finish(player: Robot): Robot {
  // The first tap of the hand takes the ball, the second drops it.
  player.followHand();
  player.followHand();
  player.asked('hint h_tap');
  player.tapOn('wynna1');
  player.until('the popup', () => player.game.levelUp);
  // Lets the popup come to rest; before that its buttons do not heed a press.
  player.tick(26);
  return player;
}
/**
 * Looped sounds with their volumes, as in "IngameSound1 0.2". Voices and effects are left out
 * because they come and go.
 */
const music = ({ shell }: Robot) => shell.playing.filter(sound => sound.loop).map(sound => `${sound.id.replace('_Playden', '')} ${sound.volume}`);

describe('from screen to screen', () => {
  test('through card, level, popup, next level and win screen, and back home', () => {
    const player = begin();
    const { game, shell } = player;
    expect([game.currentStep?.className, music(player)]).toEqual(['Small', ['IngameSound1 0.2']]);
    finish(player);

    player.push('BtnNext');
    // The first press on Next asks for the ad and leaves the popup standing. The way on opens with
    // levelupLockUnlock.
    expect([shell.noted.at(-1), game.levelUp !== undefined]).toEqual(['showAd reward', true]);
    game.levelupLockUnlock();
    player.push('BtnNext');
    // Frames count from 0, so the card of the second level stands on frame 1.
    expect([game.levelInstruction?.currentFrame, game.currentStep, game.levelUp]).toEqual([1, undefined, undefined]);

    player.push('BtnStart');
    finish(player);
    game.levelupLockUnlock();
    player.push('BtnNext');
    // With two levels the number is 3 after the last one: it has already gone one past the end.
    expect([game.win !== undefined, game.currentLevel, music(player)]).toEqual([true, 3, ['WinSound 1']]);
    player.tick(34);
    player.push('BtnPlayAgain');
    expect([game.welcome !== undefined, game.currentLevel, music(player)]).toEqual([true, 1, ['WelcomeSound 0.2']]);
  });

  test('a level that has no scene yet leads home', () => {
    const player = begin([{ ...small, scene: 'Nowhere' }]);
    expect([player.game.welcome !== undefined, music(player)]).toEqual([true, ['WelcomeSound 0.2']]);
  });

  test.each([
    ['BtnReplay', 'BtnHome', 'the same level anew', (p: Robot) => p.game.currentStep !== undefined && !p.game.levelUp && p.game.currentLevel === 1],
    ['BtnHome', 'BtnNext', 'home, the level gone', (p: Robot) => p.stage.root.children.at(-1) === p.game.welcome && p.stage.root.children.length === 2],
    ['BtnNext', 'BtnReplay', 'the next card', (p: Robot) => p.game.levelInstruction !== undefined && !p.game.currentStep],
  ])('of two quick presses in the popup the first counts: %s, %s', (first, second, _, there) => {
    const player = finish(begin());
    player.game.levelupLockUnlock();
    // Both places are found before the first tap, since the popup may be on its way out by the
    // second.
    const places = [first, second].map(name => player.placeToTap(player.game.levelUp!.child('mc').child(name)));
    for (const place of places) {
      player.tap(...place);
      player.tick(2);
    }
    player.tick(24);
    expect(there(player)).toBe(true);
  });

  test('the second tap of an impatient finger on Home misses Play, which lies there on the title; the next one hits', () => {
    const player = finish(begin());
    const home = player.placeToTap(player.game.levelUp!.child('mc').child('BtnHome'));
    // The same spot is tapped three times: the first tap goes home, the second comes 8 ticks later
    // and is swallowed, the third comes 24 ticks after that and opens the card.
    for (const [ticks, card] of [
      [8, false],
      [24, false],
      [12, true],
    ] as const) {
      player.tap(...home);
      player.tick(ticks);
      expect([player.game.currentStep, !!player.game.levelInstruction]).toEqual([undefined, card]);
    }
  });

  test.each([
    ['title', () => robot(), (p: Robot) => p.game.welcome],
    ['popup', () => finish(begin()), (p: Robot) => p.game.levelUp],
  ])('on the %s a tap beside all buttons lets stars fly, and none stays', (_, there, screenOf) => {
    const player = there();
    player.tick();
    const stars = () => screenOf(player)!.children.filter(({ className }) => className === 'tapSparks').length;
    player.tap(600, 200);
    expect(stars()).toBe(1);
    player.tick(20);
    expect(stars()).toBe(0);
  });

  test('fingers that tap on as the popup lands hit none of its buttons by accident', () => {
    const player = begin();
    player.tap(400, 414);
    player.game.showLevelUp();
    // Taps come after 8, 16, 24, 32 and 40 ticks. The first four are ignored, the fifth counts as
    // Replay.
    const replays = Array.from({ length: 5 }, () => {
      player.tick(8);
      player.tap(400, 414);
      return player.game.isReplayCalled;
    });
    expect(replays).toEqual([false, false, false, false, true]);
  });

  test('the popup swings down and up again, and all its buttons stay on the stage', () => {
    const player = begin();
    player.game.showLevelUp();
    const panel = player.game.levelUp!.child('mc');
    const lowest = Array.from({ length: 30 }, () => {
      player.tick();
      // The lower edge of the lowest button in this tick, in stage units. It has to be measured
      // while the panel swings, as the overshoot is gone once it rests.
      return Math.max(...['BtnHome', 'BtnReplay', 'BtnNext'].map(name => boxOf(itemsOf(panel.child(name), panel.stageMatrix()), pictures)[3]));
    });
    expect(Math.max(...lowest)).toBeLessThan(480);
    expect(panel.over).toBeUndefined();
  });

  test('a screen opens from its middle, takes presses meanwhile, and then nothing lies over it any more', () => {
    const player = robot();
    player.until('the welcome screen', () => player.game.welcome);
    player.push('BtnPlay');
    const card = player.game.levelInstruction!;
    const opens = () => card.children.some(({ className }) => className === 'irisOpens');
    // The button must already take the press while the opening still lies over the card.
    expect([opens(), player.stage.targetAt(739, 426) === card.child('BtnStart')]).toEqual([true, true]);
    player.tick(8);
    expect(opens()).toBe(false);
  });

  test('after Replay nothing is left of the old round, and it stands still until the new one begins', () => {
    const player = finish(begin());
    const { game } = player;
    // A count as an act cut off in mid-speech would leave it. Carried into the new round, it would
    // make somebody seem to be talking still.
    game.talkCount = 3;
    const [old, replay] = [game.currentStep, game.levelUp!.child('mc').child('BtnReplay')];
    player.tap(...player.placeToTap(replay));
    player.tick(3);
    // Three ticks after the press the old scene is still there, but silent and with its count
    // cleared. Three ticks later the new one has taken its place.
    expect([game.currentStep === old, game.talkCount, music(player)]).toEqual([true, 0, []]);
    player.tick(3);
    expect([game.currentStep === old, music(player)]).toEqual([false, ['IngameSound1 0.2']]);
    finish(player);
  });

  test('on the welcome screen the first way out counts, while sound and settings stay free', () => {
    const player = robot();
    player.until('the welcome screen', () => player.game.welcome);
    const { game, shell } = player;
    const child = (name: string) => game.welcome!.child(name);
    player.push('BtnSetting');
    player.tick(8);
    // The three buttons unfold in even steps of 87.12 units, here rounded to hundredths.
    expect(['BtnCredit', 'BtnInstruction', 'BtnSound'].map(name => Math.round(child(name).y * 100) / 100)).toEqual([346.98, 259.86, 172.74]);
    player.tap(...player.placeToTap(child('BtnInstruction')));
    player.tap(...player.placeToTap(child('BtnPlay')));
    player.tap(...player.placeToTap(child('BtnSound')));
    player.tick(6);
    // Instructions came first, so Play right after it opens no card, while the sound button still
    // works. Muted is a volume of 0.0001, not 0.
    expect([game.instruction !== undefined, game.levelInstruction, shell.isSound, shell.volume]).toEqual([true, undefined, false, 0.0001]);
    player.push('BtnClose');
    // The two pictures of the sound button belong to the button and not to the screen, and the
    // muted one is still shown after the instructions close.
    expect([game.welcome?.find('s1'), child('BtnSound').find('s1')?.visible, child('BtnSound').find('s2')?.visible]).toEqual([undefined, false, true]);
  });

  test('a level begins without waiting for an ad that has not come up', () => {
    const player = robot({ levels: [small], more: smallClips });
    // The flag alone must not hold the level back, or it would wait for an ad that may never show.
    player.shell.isAdPlaying = true;
    player.startLevel();
    player.asked('hint h_ball');
  });

  test('a pause holds a running level only, and gives it back as it was', () => {
    const player = robot({ levels: [small], more: smallClips });
    const { game, shell } = player;
    player.tick();
    game.callPause();
    // Outside a level a pause mutes the sound but does not set Paused.
    expect([shell.volume, shell.Paused]).toEqual([0.0001, false]);
    player.startLevel();
    const waited = () => game.responseTime;
    player.asked('hint h_ball');
    player.tick(10);
    game.callPause();
    const before = waited();
    player.tick(50);
    // Fifty ticks pass without adding to the waiting time. After the pause it goes on from the old
    // value, so 5 ticks add exactly 5.
    expect([waited() === before, shell.volume, shell.noted.at(-1)]).toEqual([true, 0.0001, 'showBlackPatch 2']);
    game.callUnpause();
    player.tick(5);
    expect([waited(), shell.volume]).toEqual([before + 5, 1]);
  });
});

test.each([
  ['Hint', 'hint h_ball'],
  ['MHint', 'mhint h_help'],
] as const)('who plays from outside may call a bubble by its old name: %s', (name, wish) => {
  const player = begin();
  // The method names are put together from the bubble's name, such as setHintPos and setMHintPos,
  // which the type of the game cannot express.
  const game = player.game as unknown as Record<string, (...what: unknown[]) => void>;
  const [bubble, wanted] = wish.split(' ');
  game[`set${name}Pos`](300, 100);
  game[`show${name}`](wanted);
  player.asked(wish);
  expect(player.game.scene(bubble).x).toBe(300);
  game[`reset${name}`]();
  expect(player.game.scene(bubble).visible).toBe(false);
});

describe('a demand', () => {
  test('is asked, pointed at, picked, carried, missed, dropped and answered', () => {
    // Without homes a thing that misses stays where it was let go. With them it would slide back,
    // and the places below would be wrong.
    const player = begin([{ ...small, homes: undefined }]);
    const { game } = player;
    // Nothing is asked yet, so a tap on the ball must not pick it up.
    player.tap(600, 300);
    expect(game.dragObject).toBeUndefined();
    player.asked('hint h_ball');
    player.tick();
    expect(player.pointed()?.map(Math.round)).toEqual([600, 300]);
    player.tap(600, 300);
    const held = game.scene('Dball');
    expect([game.dragObject, held.x, held.y, game.scene('ball').visible]).toEqual([held, 600, 300, false]);
    player.move(400, 200);
    player.tap(700, 50);
    // A tap that misses neither drops the thing nor pulls it along: it stays at 400, 200, while
    // the hand already points to its place at 200, 300.
    expect([game.dragObject, held.x, held.y, player.pointed()?.map(Math.round)]).toEqual([held, 400, 200, [200, 300]]);
    player.followHand();
    // Once dropped, the carried copy is put away at x -300, off the stage, and the hand has
    // nothing to point at until the next wish.
    expect([game.dragObject, held.x, game.scene('hint').visible, game.wynnaHintCalled, player.pointed()]).toEqual([undefined, -300, false, false, undefined]);
    player.asked('hint h_tap');
  });

  test('is met by dragging, too; let go anywhere else, the thing goes on hanging', () => {
    const player = begin([{ ...small, homes: undefined }]);
    const { game } = player;
    const drag = (from: Point, to: Point) => {
      player.stage.press(...from);
      player.stage.move(...to);
      player.stage.release(...to);
    };
    player.asked('hint h_ball');
    drag([600, 300], [700, 50]);
    // Letting go over nothing does not end the holding, so a second drag from there can still
    // bring the ball home.
    expect(game.dragObject).toBe(game.scene('Dball'));
    drag([700, 50], [200, 300]);
    expect(game.dragObject).toBeUndefined();
    player.asked('hint h_tap');
  });

  test('is met by dragging where the thing is over its place, though the finger that holds it at its edge is not', () => {
    const player = begin([{ ...small, homes: undefined }]);
    player.asked('hint h_ball');
    player.stage.press(600, 300);
    player.tick(8);
    player.move(200, 245);
    player.tick();
    // The finger itself is outside the place, so the drop can only have counted by the extent of
    // the thing it holds.
    expect(player.game.scene('dropkid').hits(200, 245)).toBe(false);
    player.stage.release(200, 245);
    expect(player.game.dragObject).toBeUndefined();
  });

  test('swells in its bubble at every tap that misses, and at none that serves it', () => {
    const player = begin([{ ...small, homes: undefined }]);
    const { game } = player;
    const swells = () => !!game.scene('hint').over;
    player.tap(700, 50);
    expect(swells()).toBe(false);
    player.asked('hint h_ball');
    // Miss, pick up, miss while holding, drop. The swelling must be over 12 ticks later, or the
    // next tap could not be told from the last.
    for (const [x, y, misses] of [
      [700, 50, true],
      [600, 300, false],
      [700, 50, true],
      [200, 300, false],
    ] as const) {
      player.tap(x, y);
      expect([x, y, swells()]).toEqual([x, y, misses]);
      player.tick(12);
      expect(swells()).toBe(false);
    }
  });

  test('of somebody who is carried has no bubble: at a tap that misses, the hand swells that shows his place', () => {
    const player = begin([{ ...small, homes: undefined }]);
    const { game } = player;
    player.followHand();
    // Stands in for a wish whose bubble is not shown, so that the hand is left to do the swelling.
    game.scene('hint').visible = false;
    player.tick(8);
    player.tap(700, 50);
    expect(game.scene('hand.hand2').over).toBeDefined();
    player.tick(12);
    expect(game.scene('hand.hand2').over).toBeUndefined();
  });

  test('is met also through its bubble, which lies over the thing', () => {
    // The usual set-up runs first, then the bubble is hung at 640, 330, up and left, which brings
    // its cloud over the ball at 600, 300.
    const player = begin([{ ...small, setUp: (g, again) => (small.setUp(g, again), g.hang('hint', 640, 330, 'up left')) }]);
    player.asked('hint h_ball');
    player.tap(600, 300);
    expect(player.game.dragObject).toBeDefined();
  });

  test('what has a home slides back there when it is dropped nowhere, and heeds no press on its way', () => {
    const player = begin();
    player.followHand();
    const { game } = player;
    player.move(300, 100);
    // Starts the slide back home. The tap on the right place 4 ticks later comes too late, and the
    // move to 10, 10 must not pull the ball along.
    player.tap(700, 50);
    player.tick(4);
    player.tap(200, 300);
    player.move(10, 10);
    expect(game.scene('Dball').x).toBeGreaterThan(300);
    player.tick(7);
    // Once home, the carried copy gives way to the ball in the scene, which can be taken again.
    expect([game.dragObject, game.isTweenPlaying, game.scene('ball').visible]).toEqual([undefined, false, true]);
    player.followHand();
    expect(game.dragObject).toBe(game.scene('Dball'));
  });

  test('what is held follows the finger that pressed last', () => {
    const player = begin([{ ...small, homes: undefined }]);
    player.followHand();
    const { game, stage } = player;
    stage.press(100, 100, 1);
    stage.press(600, 100, 7);
    // Finger 7 pressed after finger 1, so the ball goes to 610 and ignores the later move of
    // finger 1 to 50.
    stage.move(610, 110, 7);
    stage.move(50, 50, 1);
    expect(game.scene('Dball').x).toBe(610);
    // a palm comes down beside it
    stage.press(700, 400, 8);
    stage.move(701, 400, 8);
    stage.release(701, 400, 8);
    // With the palm lifted again, finger 7 must still be able to carry the ball to its place and
    // drop it there.
    stage.move(200, 300, 7);
    stage.release(200, 300, 7);
    expect(game.dragObject).toBeUndefined();
  });
});

describe('a bubble', () => {
  test('of Wynna pops 30 ticks after the first wish, with the last one, and not while the game is paused', () => {
    const player = begin();
    const { game } = player;
    const hint = game.scene('hint');
    player.asked('hint h_ball');
    game.served('hint');
    player.tick();
    game.ask('hint h_ball');
    player.tick(20);
    game.ask('hint h_tap');
    game.callPause();
    player.tick(40);
    game.callUnpause();
    // 20 ticks before the pause and 9 after it make 29, so nothing shows yet; the 40 paused ones
    // do not count. The second wish changes what is said but does not start the count anew.
    player.tick(9);
    expect([hint.visible, hint.currentFrame]).toEqual([false, 0]);
    player.tick();
    expect([hint.visible, hint.currentFrame, hint.child('hint').currentLabel]).toEqual([true, 1, 'h_tap']);
    player.tick(8);
    expect([game.wynnaHintCalled, game.responseTime]).toEqual([true, 1]);
  });

  test.each(['up left', 'up right', 'down left', 'down right'] as const)(
    'hangs %s of its place, however the scene placed it and however often it is said',
    side => {
      const player = begin();
      const { game } = player;
      game.hang('hint', 400, 240, side);
      game.hang('mhint', 400, 240, side);
      // Hung twice on purpose: a mirroring that was toggled rather than set would turn the bubble
      // back the second time.
      game.hang('mhint', 400, 240, side);
      for (const name of ['hint', 'mhint']) {
        // the cloud lies up and left of its tail in its own space
        const [x, y] = game.scene(name).toStage(-100, -80);
        expect(`${y < 240 ? 'up' : 'down'} ${x < 400 ? 'left' : 'right'}`).toBe(side);
      }
    },
  );
});

describe('those who wait', () => {
  test('Wynna only looks around before her bubble is up; then she whimpers and sobs by turns', () => {
    // Replaces the whole set-up, so that no wish is asked and Wynna is simply the one who waits.
    const player = begin([{ ...small, setUp: g => void (g.currentBaby = g.scene('wynna1')) }]);
    const { game, shell } = player;
    const moods = (steps: number) =>
      Array.from({ length: steps }, () => {
        player.tick(130);
        return game.currentBaby?.currentLabel;
      });
    player.tick();
    expect(moods(3)).toEqual(['watch', 'normal', 'watch']);
    // Set by hand in place of a bubble that has popped up. From here on waiting turns into
    // whimpering, with a sound for each mood.
    game.wynnaHintCalled = true;
    expect(moods(3)).toEqual(['tense', 'sobbing', 'tense']);
    expect(shell.noted.slice(-3)).toEqual(['playSound TensedSound_Playden', 'playSound SobSound_Playden', 'playSound TensedSound_Playden']);
  });
  test('whoever else asks waits from the moment the bubble is up', () => {
    const player = begin();
    const { game } = player;
    player.tick(300);
    expect(game.scene('mom').currentLabel).toBe('normal');
    game.served('hint');
    game.ask('mhint h_help');
    player.tick(8);
    // The bubble is up after 8 ticks, and only then does the waiting begin. The 300 ticks before
    // it must not count, or she would be impatient at once.
    expect([game.charHintCalled, game.scene('mom').currentLabel]).toEqual([true, 'normal']);
    player.tick(100);
    expect(game.scene('mom').currentLabel).toBe('tense');
  });
});

test('with a mouse the hand picture follows it, and steps aside for what is held and for the popup', () => {
  const player = begin([small, small], { mouse: true });
  const { game, shell } = player;
  const hand = game.scene('bighand');
  // Gives false while the hand picture is hidden, otherwise its x, together with the last call
  // that showed or hid the system's pointer.
  const seen = () => [hand.visible && hand.x, shell.noted.filter(call => call.endsWith('Mouse')).at(-1)];
  const at = (x: number) => {
    player.move(x, 100);
    return seen();
  };
  expect(at(50)).toEqual([50, 'hideMouse']);
  player.followHand();
  player.tick();
  player.pause();
  // While something is held, both the hand picture and the system's pointer are gone: the thing
  // itself shows where the mouse is.
  expect(at(60)).toEqual([false, 'hideMouse']);
  player.followHand();
  player.tick();
  // nobody loses sight of the place where something was dropped
  expect(seen()).toEqual([false, 'showMouse']);
  expect(at(70)).toEqual([70, 'hideMouse']);
  player.asked('hint h_tap');
  player.tapOn('wynna1');
  player.until('the popup', () => game.levelUp);
  // Over the popup the system's own pointer is used, and moving the mouse does not bring the hand
  // picture back.
  expect(at(80)).toEqual([false, 'showMouse']);
});
