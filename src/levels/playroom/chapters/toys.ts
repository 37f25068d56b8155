/** At any time the toys may be played with: each has an act of its own, and waits for nobody. */
import type { Game, Holder } from '../../../library/game.ts';
import type { Chapter, Pick } from '../../../library/level.ts';
import type { SoundId } from '../../../library/sounds.ts';

const resting = (g: Game, toy: string) => g.scene(toy).currentFrame === 0;
/** a toy that begins by itself; it clicks at every tap */
const starts = (toy: string): readonly Pick[] => [
  {
    does: g => {
      if (resting(g, toy)) g.scene(toy).playFrom(1);
    },
  },
];
/** One that sounds as it moves. While it does, or when it is about to be wanted, it is deaf to taps. */
const sounds = (toy: string, act: string | number, holder: Holder, sound: SoundId, busy?: (g: Game) => boolean): readonly Pick[] => [
  {
    quiet: true,
    does: g => {
      if (!resting(g, toy) || busy?.(g)) return;
      g[holder] = g.playSound(sound);
      g.playSound('ClickSound_Playden');
      g.scene(toy).stopAt(act);
    },
  },
];

/** Whoever wants one of them comes first: this chapter is the last. */
export const toys: Chapter = {
  picks: {
    teddy: starts('teddy'),
    flower: starts('flower'),
    photoframe: starts('photoframe'),
    rattle: sounds('rattle', 2, 'toytwoSND', 'ToyTwo_Playden', g => g.scene('chint.hint').currentLabel === 'h_rattle'),
    piano2: sounds('piano2', 2, 'toyoneSND', 'ToyOne_Playden'),
    blockstoy: sounds('blockstoy', 'shake', 'toythreeSND', 'ToyThree_Playden'),
    wynna4: sounds('wynna4', 'playanim', 'ballpopupSND', 'BallPopUp_Playden'),
  },
  after: {
    rattle: g => g.scene('rattle').stopAt(0),
    piano2: g => g.scene('piano2').stopAt(0),
    'wynna4 playanim': g => g.scene('wynna4').stopAt(0),
  },
};
export const free = Object.keys(toys.picks!);
