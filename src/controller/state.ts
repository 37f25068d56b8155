/*
 * Builds the flags and counters a game starts with, and declares the controller that the game's
 * parts share. The start values come in two groups: resetScore writes the first anew and leaves
 * the second as it was. firstState joins both into a fresh object, while the two resets change the
 * object they are given, so whoever holds it sees the new values.
 */
import type { Game, Progress } from '../library/game.ts';
import type { Level } from '../library/level.ts';
import type { Controls } from '../library/shell.ts';
import type { Clip } from '../stage/index.ts';

/**
 * Gives one value to several names: each(0, 'hintCount', 'chintCount') becomes { hintCount: 0,
 * chintCount: 0 }. The names are checked against Progress, the value isn't checked here. It is
 * shared, not copied, so don't pass an array or object that will be changed.
 */
const each = <Name extends keyof Progress, Value>(value: Value, ...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, value])) as Record<Name, Value>;

/** How the game begins: after the welcome screen, and after Replay. */
const score = () => ({
  ...each(true, 'showHand', 'startHint'),
  ...each(false, 'levelupDone', 'isReplayCalled', 'setting_open', 'isTweenPlaying'),
  ...each(false, 'setinitt1', 'setinitt2', 'setinitt3', 'setinitt4', 'setinitt5', 'setinitt6'),
  ...each(0, 'timeCounter1', 'timeCounter2', 'timeCounter3', 'timeCounter4', 'timeCounter5'),
  ...each(false, 'hintBubble', 'chintBubble', 'wynnaHintCalled', 'charHintCalled', 'mattHintCalled', 'kidsHintCalled'),
  ...each(0, 'hintCount', 'chintCount', 'responseTime', 'charresponseTime', 'mattresponseTime', 'kidsresponseTime'),
  ...each(undefined as Clip | undefined, 'currentBaby', 'currentChar', 'dragObject'),
  ...each(0, 'talkCount', 'thinkCount', 'clapCount', 'laughCount', 'actionCount', 'noCount', 'niceCount', 'rattleCount', 'hulaCount'),
  ...each(0, 'horseCount', 'feedCount', 'drinkCount', 'mattdrinkCount', 'danceCount', 'actCount', 'eatCount', 'poemCount', 'hurraycnt'),
  ...each(0, 'ballCount', 'closeCount', 'launchCount', 'ballFrames', 'totalToyCount', 'cardonee1', 'startHintCount', 'removeCount'),
  ...each(false, 'isBallHit', 'canMove', 'afterZoomm', 'talkk', 'toyReady', 'isreacheed', 'isreach1End', 'isreach2End', 'isreach3End', 'clappp'),
  ...each(false, 'dress1Drop', 'dress2Drop', 'socksDrop', 'shoesDrop', 'dress1old', 'mattAct', 'wynnaAct', 'cardonee', 'setcaree', 'canSelect'),
});

/** what no reset touches: whoever reads these has set them before */
const rest = () => ({
  currentLevel: 1,
  orderArray: [] as string[],
  orderArray1: [] as string[],
  selectedToy: '',
  ...each(undefined as Clip | undefined, 'currentMatt', 'currentKids', 'targetObject'),
});
/**
 * Both halves are functions, so two games don't share the arrays in rest.
 */
export const firstState = (): Progress => ({ ...score(), ...rest() });

/** The game as the controller's own parts see it. */
export interface Controller extends Game, Controls {
  /** all screens lie on it, the latest on top */
  readonly root: Clip;
  readonly maxLevel: number;
  readonly level: Level | undefined;

  /** the child who plays has tapped on somebody */
  meet(who: Clip, x: number, y: number): void;
  startGame(): void;
  showLevelUp(): void;
  createWinScreen(): void;
  Removelevelup(): void;
}

export const resetScore = (g: Progress): void => void Object.assign(g, score());
/**
 * Flags and counters keep their values here; resetScore is for those.
 */
export function resetS(g: Controller): void {
  g.currentLevel = 1;
  // setInitState reads currentStep without a check, so a step must be set again before a level
  // starts.
  g.currentStep = g.currentBaby = undefined;
}
