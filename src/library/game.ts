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
  currentLevel: number;
  showHand: boolean;

  setinitt1: boolean;
  setinitt2: boolean;
  setinitt3: boolean;
  setinitt4: boolean;
  setinitt5: boolean;
  setinitt6: boolean;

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

  dragObject: Clip | undefined;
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
  setcaree: boolean;
  startHint: boolean;
  startHintCount: number;
  removeCount: number;
  canSelect: boolean;
}

const holders = [
  'step1MSC step2MSC step3MSC step4MSC step5MSC winMSC welcomeMSC carSND sobbingSND WatchSND tensedSND clapSND LaughSND talkSND superbSND momlaughSND hurraySND AppearSND',
  'saynoSND swishSND natureSND yesSND mattniceSND mattdressSND mattsadSND mattnoSND matthappySND mattkissSND mattLaughSND wowSND kissSND thanksSND kidsclapSND dustbinSND',
  'popupSND doorcloseSND mattclapSND goodcatchSND matttenseSND mattsobSND mattcrySND cupboardopenSND cararriveSND momhiSND mombyeSND cthiSND rattleSND dontworrySND okSND',
  'chutakiSND pianoSND readySND hiSND byeSND caropenSND carcloseSND knockSND potSND ballpopupSND toyoneSND dooropenSND horseSND ctlaughSND ladyclapSND toythreeSND toytwoSND',
  'mattsobbingSND hiiSND doorbellSND drinkSND eatSND avahiSND ethanhiSND ctstartSND ladyoneSND ladytwoSND ladythreeSND ladyfourSND ladyfiveSND ballthrowSND poemSND alllaughSND',
  'hurrayallSND monkeySND elaughSND mattdrinkSND yawnSND etenseSND esobSND yeahSND boyokSND ctwinnerSND selectSND ctnoSND rightSND ctcorrectSND glowSND ctstopSND swingSND',
  'clapSND2 ballpressSND hoppingballSND mattlaughSND momyesSND pipeballSND CrySND pipeball ctClapSND clapSND1',
] as const;
type Words<Text extends string> = Text extends `${infer Word} ${infer Rest}` ? Word | Words<Rest> : Text;
/** names under which a playing sound is kept, so that any clip can stop it */
export type Holder = Words<(typeof holders)[number]>;
export const holderNames = holders.flatMap(line => line.split(' ')) as Holder[];

export interface Game extends State, Record<Holder, Sound | undefined> {
  readonly library: Library<Game>;
  readonly clock: Clock;
  /** the running level's scene */
  currentStep: Clip | undefined;
  /** a child of the running scene; where the scene has none of that name, a clip that nobody sees */
  scene(name: string): Clip;

  playSound(id: SoundId | 'WynnaRattle_Playden', loop?: boolean): Sound;
  stopSound(sound: Sound | undefined): void;

  /** Bubbles: a demand of Wynna, a carer, Matt, Ethan, Mom; and where they hang */
  showHint(demand: string): void;
  showCHint(demand: string): void;
  showMHint(demand: string): void;
  showEHint(demand: string): void;
  showMomHint(demand: string): void;
  showMom1Hint(demand: string): void;
  setHintPos(x: number, y: number): void;
  setCHintPos(x: number, y: number): void;
  setMHintPos(x: number, y: number): void;
  setEHintPos(x: number, y: number): void;
  setMomHintPos(x: number, y: number): void;
  resetCHint(): void;
  /** a bubble has finished popping */
  actHint(): void;

  getHitPoint(clip: Node, touch?: Touch): boolean;
  removeDragObject(): void;

  // what the clips of one level tell its story
  afterBallDrop(): void;
  afterZoom(): void;
  checkHit(): void;
  setInitState6(): void;
  setVisibility(): void;
  afterThink(): void;
  setScreen(): void;
  afterHula(): void;
  afterRockHorse(): void;
  afterHopping(): void;
  setScreen1(): void;
  setScreen2(): void;
  addGlow(): void;
  afterRemoveToy(): void;
}

/** a clip of this game, and a script of one of its frames */
export type Art = ClipArt<Game>;
export type Act = Script<Game>;
/** what a family of clips hands to the library */
export type Classes = readonly (Art | Alias)[];
