/** A morning in the park: the swing, the toy, the ball game, the stroller, and a ball for Matt. */
import type { Game } from '../../library/game.ts';
import type { Level } from '../../library/level.ts';
import * as ballGame from './ball-game.ts';

/**
 * Seven parts of a level are promised here, so whoever assembles the level must bring the others.
 */
type Story = Pick<Level, 'setUp' | 'picks' | 'drops' | 'press' | 'move' | 'tick' | 'told'>;

/**
 * Puts the garden back to its beginning, for the first round and for later ones. With `again` set,
 * the nature sound is not started a second time. The areas are shut because the story opens them
 * step by step.
 */
function setUp(g: Game, again: boolean): void {
  g.scene('zoomScreen').stopAt(0);
  g.hide('wynna2', 'mom', 'wynna2_1');
  g.shut('droppip', 'dropmatt1', 'dropmatt2', 'dropwynna2', 'hitZoom1', 'hitZoom2');
  for (const name of ['zoomScreen', 'pip1', 'pip2', 'pip2_1']) Object.assign(g.scene(name), { name, visible: false });
  if (!again) g.natureSND = g.playSound('NatureSound_Playden');
  g.currentBaby = g.scene('wynna1');
  g.currentChar = g.scene('matt1');
  g.responseTime = 0;
  g.showMHint('h_swing');
  g.setMHintPos(200, 255, 'up right');
  g.open('matt1.mhit', 'drag_pip', 'wynna1.wynnahit', 'zoomScreen.pip2');
}

/** he vanishes from stroller or swing and hangs at the pointer */
function carryMatt(g: Game, to: string): void {
  // `currentChar` is whichever clip shows him now: `matt1` after `setUp`, `matt2` once he is on
  // the swing. That is why one function serves both pick-ups.
  g.scene('mhint').visible = false;
  g.currentChar?.stopAt('blank');
  g.open(to);
}

export const story: Story = {
  setUp,
  picks: {
    mhit: [
      { asks: 'mhint h_swing', take: 'Dmatt', from: 'matt1', quiet: true, does: g => carryMatt(g, 'dropmatt2') },
      { asks: 'mhint h_stroller', take: 'Dmatt', quiet: true, does: g => carryMatt(g, 'dropmatt1') },
    ],
    drag_pip: [{ asks: 'hint h_pippop', take: 'Dobject', from: 'drag_pip' }],
    wynnahit: [
      { asks: 'hint h_askzoom', does: ballGame.open },
      {
        asks: 'hint h_askmatt',
        take: 'Dbaby',
        from: 'wynna1',
        quiet: true,
        does: g => {
          // The toy beside her goes as well, because she is about to leave this place for
          // `wynna2_1`.
          g.scene('hint').visible = g.scene('pip1').visible = false;
          g.scene('Dbaby').stopAt(1);
          g.currentBaby?.stopAt('blank');
          // The area was shut by `setUp`, so without this she could not be set down.
          g.open('dropwynna2');
        },
      },
    ],
    pip2: [{ when: g => g.toyReady, does: ballGame.start }],
    wynna2_1: [
      {
        asks: 'hint h_askball1',
        does: g => {
          g.resetHint();
          // The throw itself belongs to her act `launchball`; the tap merely starts it.
          g.scene('wynna2_1').stopAt('launchball');
          g.scene('pip2_1').visible = false;
        },
      },
    ],
  },
  drops: {
    Dmatt: [
      {
        asks: 'mhint h_swing',
        on: 'dropmatt2',
        does: g => {
          g.shut('dropmatt2');
          // Must change with him, or the next pick-up would blank `matt1` and leave a second Matt
          // on the swing.
          g.currentChar = g.scene('matt2');
          g.currentChar.stopAt('swing');
          g.scene('wynna1').stopAt('laugh');
          g.LaughSND = g.playSound('LaughSound_Playden');
        },
      },
      {
        asks: 'mhint h_stroller',
        on: 'dropmatt1',
        does: g => {
          g.shut('dropmatt1');
          g.currentChar = g.scene('matt1');
          // A label alone does not show a hidden clip, so he is made visible as well.
          g.currentChar.visible = true;
          g.currentChar.stopAt('normalmatt');
          g.scene('wynna1').stopAt('fingerclap');
        },
      },
    ],
    Dobject: [
      {
        asks: 'hint h_pippop',
        seen: true,
        on: 'droppip',
        does: g => {
          g.shut('droppip');
          g.scene('pip1').visible = true;
          g.scene('wynna1').stopAt('normal');
          // This wish is what lets a tap on `wynnahit` reach `ballGame.open`.
          g.showHint('h_askzoom');
        },
      },
    ],
    Dbaby: [
      {
        asks: 'hint h_askmatt',
        on: 'dropwynna2',
        does: g => {
          g.shut('dropwynna2');
          g.currentBaby = g.scene('wynna2_1');
          // Both were hidden by `setUp` and come into view together at her new place.
          g.currentBaby.visible = g.scene('pip2_1').visible = true;
          g.currentBaby.stopAt('normal');
          // Taps on her count from now on, and the wish raised next is the one her pick waits for.
          g.open('wynna2_1');
          g.showHint('h_askball1');
          g.setHintPos(540, 265, 'up right');
        },
      },
    ],
  },
  press: ballGame.launch,
  move: ballGame.aim,
  tick: [ballGame.clap, ballGame.slide, 'setUp', ballGame.comeBackAgain, 'end', 'pops', 'moods'],
  told: { checkHit: ballGame.checkHit, afterBallDrop: ballGame.afterBallDrop, afterZoom: ballGame.afterZoom, setInitState6: ballGame.setInitState6 },
};
