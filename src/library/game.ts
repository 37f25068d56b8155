/** What a clip's script may ask of the game. The controller answers; nobody below it knows how. */
import type { Alias, Clip, ClipArt, Clock, Library, Node, Script, Touch } from '../stage/index.ts';
import type { SoundId } from './sounds.ts';

/** A playing sound. One that never started, or is over, takes every call and does nothing. */
export interface Sound {
  volume: number;
  stop(): void;
}

/** Counters and flags that clips, levels and the controller share. Two resets put them back. */
export interface State {
  /** from 1; behind the last level while the win screen is up */
  currentLevel: number;
  /** the hand picture may follow the mouse */
  showHand: boolean;
  /** the level-up popup is up: the level stands still */
  levelupDone: boolean;
  isReplayCalled: boolean;
  setting_open: boolean;

  setinitt1: boolean;
  setinitt2: boolean;
  setinitt3: boolean;
  setinitt4: boolean;
  setinitt5: boolean;
  setinitt6: boolean;
  /** ticks since a level's end was reached */
  timeCounter1: number;
  timeCounter2: number;
  timeCounter3: number;
  timeCounter4: number;
  timeCounter5: number;

  hintBubble: boolean;
  chintBubble: boolean;
  hintCount: number;
  chintCount: number;
  wynnaHintCalled: boolean;
  charHintCalled: boolean;
  mattHintCalled: boolean;
  kidsHintCalled: boolean;

  /** ticks that somebody has waited */
  responseTime: number;
  charresponseTime: number;
  mattresponseTime: number;
  kidsresponseTime: number;
  /** whose patience is counted */
  currentBaby: Clip | undefined;
  currentChar: Clip | undefined;
  currentMatt: Clip | undefined;
  currentKids: Clip | undefined;

  /** what the player carries, and what it was taken from */
  dragObject: Clip | undefined;
  targetObject: Clip | undefined;
  isTweenPlaying: boolean;

  /** how often a clip has gone through a stretch that it repeats */
  talkCount: number;
  thinkCount: number;
  clapCount: number;
  laughCount: number;
  actionCount: number;
  noCount: number;
  niceCount: number;
  rattleCount: number;
  hulaCount: number;
  horseCount: number;
  feedCount: number;
  drinkCount: number;
  mattdrinkCount: number;
  danceCount: number;
  actCount: number;
  eatCount: number;
  poemCount: number;
  hurraycnt: number;
  ballCount: number;
  closeCount: number;

  // the stories of the levels
  isBallHit: boolean;
  canMove: boolean;
  launchCount: number;
  ballFrames: number;
  afterZoomm: boolean;
  talkk: boolean;
  /** the close-up's toy waits for its tap */
  toyReady: boolean;
  isreacheed: boolean;
  isreach1End: boolean;
  isreach2End: boolean;
  isreach3End: boolean;
  clappp: boolean;
  dress1Drop: boolean;
  dress2Drop: boolean;
  socksDrop: boolean;
  shoesDrop: boolean;
  dress1old: boolean;
  mattAct: boolean;
  wynnaAct: boolean;
  totalToyCount: number;
  cardonee: boolean;
  cardonee1: number;
  /** demands still to be drawn */
  orderArray: string[];
  setcaree: boolean;
  startHint: boolean;
  startHintCount: number;
  removeCount: number;
  canSelect: boolean;
  /** the tray toy chosen last: "trayapple" and the like */
  selectedToy: string;
}

/** the bubbles of a scene by instance name; whose they are differs from level to level */
export type Bubble = 'hint' | 'mhint' | 'chint' | 'ehint' | 'momhint' | 'momhint_1';
/** To which side of its place a bubble hangs. */
export type Side = 'up left' | 'up right' | 'down left' | 'down right';
export type Counter = 'responseTime' | 'charresponseTime' | 'mattresponseTime' | 'kidsresponseTime';
export type Flag = 'wynnaHintCalled' | 'charHintCalled' | 'mattHintCalled' | 'kidsHintCalled';

const holders = [
  'step1MSC step2MSC step3MSC step4MSC step5MSC winMSC welcomeMSC carSND sobbingSND WatchSND tensedSND clapSND LaughSND talkSND superbSND momlaughSND hurraySND AppearSND',
  'saynoSND swishSND natureSND yesSND mattniceSND mattdressSND mattsadSND mattnoSND matthappySND mattkissSND mattLaughSND wowSND kissSND thanksSND kidsclapSND dustbinSND',
  'popupSND doorcloseSND mattclapSND goodcatchSND matttenseSND mattsobSND mattcrySND cupboardopenSND cararriveSND momhiSND mombyeSND cthiSND rattleSND dontworrySND okSND',
  'chutakiSND pianoSND readySND hiSND byeSND caropenSND carcloseSND knockSND potSND ballpopupSND toyoneSND dooropenSND horseSND ctlaughSND ladyclapSND toythreeSND toytwoSND',
  'mattsobbingSND hiiSND doorbellSND drinkSND eatSND avahiSND ethanhiSND ctstartSND ladyoneSND ladytwoSND ladythreeSND ladyfourSND ladyfiveSND ballthrowSND poemSND alllaughSND',
  'hurrayallSND monkeySND elaughSND mattdrinkSND yawnSND etenseSND esobSND yeahSND boyokSND ctwinnerSND selectSND ctnoSND rightSND ctcorrectSND glowSND ctstopSND swingSND',
  'clapSND2 ballpressSND hoppingballSND mattlaughSND momyesSND pipeballSND CrySND pipeball ctClapSND clapSND1',
] as const;
/** the words of a line */
export type Words<Text extends string> = Text extends `${infer Word} ${infer Rest}` ? Word | Words<Rest> : Text;
/** names under which a playing sound is kept, so that any clip can stop it */
export type Holder = Words<(typeof holders)[number]>;
export const holderNames = holders.flatMap(line => line.split(' ')) as Holder[];

/** Screens that are up now, and the running level's scene, also under its number. */
export type Screens = Partial<
  Record<'welcome' | 'instruction' | 'levelInstruction' | 'win' | 'levelUp' | 'step1' | 'step2' | 'step3' | 'step4' | 'step5', Clip>
>;

export interface Game extends State, Screens, Record<Holder, Sound | undefined>, Record<Told, () => void> {
  readonly library: Library<Game>;
  readonly clock: Clock;
  /** the running level's scene */
  currentStep: Clip | undefined;
  /** A child of the running scene, or 'matt1.mhit', a child's child. Where there is none of that name, a clip that nobody sees. */
  scene(path: string): Clip;

  playSound(id: SoundId | 'WynnaRattle_Playden', loop?: boolean): Sound;
  stopSound(sound: Sound | undefined): void;

  /** Bubbles: a demand of Wynna, a carer, Matt, Ethan, Mom; and where they hang */
  showHint(demand: string): void;
  showCHint(demand: string): void;
  showMHint(demand: string): void;
  showEHint(demand: string): void;
  showMomHint(demand: string): void;
  showMom1Hint(demand: string): void;
  setHintPos(x: number, y: number, side?: Side): void;
  setCHintPos(x: number, y: number, side?: Side): void;
  setMHintPos(x: number, y: number, side?: Side): void;
  setEHintPos(x: number, y: number, side?: Side): void;
  setMomHintPos(x: number, y: number, side?: Side): void;
  /** the bubble goes, its asker has been served, the hand is parked */
  resetHint(): void;
  resetMHint(): void;
  resetEHint(): void;
  resetMomHint(): void;
  resetMom1Hint(): void;
  resetCHint(): void;
  /** a bubble has finished popping */
  actHint(): void;

  /** has popped up, and asks for this */
  asks(bubble: Bubble, demand?: string, seen?: boolean): boolean;
  /** points the hand at what is to be tapped now */
  SetHand(): void;

  /** These take presses from now on, as one piece and under their own names. */
  open(...paths: string[]): void;
  /** These take none, but keep their names. */
  shut(...paths: string[]): void;
  /** not seen, not pressed, and at "blank" where they have it */
  hide(...paths: string[]): void;

  attachDragObject(what: Clip, source: Clip | undefined, touch: Touch): void;
  removeDragObject(): void;
  getHitPoint(clip: Node, touch?: Touch): boolean;
  /** the page's own pointer */
  showMouse(): void;
  hideMouse(): void;
  /** from 0 to 1; tests bring their own */
  random(): number;
}

const told = [
  'afterBallDrop afterZoom checkHit setInitState6 setVisibility afterThink setScreen afterHula afterRockHorse afterHopping',
  'setScreen1 setScreen2 addGlow afterRemoveToy',
] as const;
/** what the clips of one level tell its story */
export type Told = Words<(typeof told)[number]>;
export const toldNames = told.flatMap(line => line.split(' ')) as Told[];

/** a clip of this game, and a script of one of its frames */
export type Art = ClipArt<Game>;
export type Act = Script<Game>;
/** what a family of clips hands to the library */
export type Classes = readonly (Art | Alias)[];
