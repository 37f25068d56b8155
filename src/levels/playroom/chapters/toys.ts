/** At any time the toys may be played with: each has an act of its own, and waits for nobody. */
import type { Game } from '../../../library/game.ts';
import type { Chapter, Pick } from '../../../library/level.ts';

const resting = (g: Game, toy: string) => g.scene(toy).currentFrame === 0;
/** a toy that begins by itself; it clicks at every tap */
const starts = (toy: string): readonly Pick[] => [
  {
    does: g => {
      if (resting(g, toy)) g.scene(toy).playFrom(1);
    },
  },
];
/** One that sounds as it moves. While it does, it is deaf to taps. */
const sounds = (toy: string, act: string | number, plays: (g: Game) => void): readonly Pick[] => [
  {
    quiet: true,
    does: g => {
      if (!resting(g, toy)) return;
      plays(g);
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
    rattle: sounds('rattle', 2, g => void (g.toytwoSND = g.playSound('ToyTwo_Playden'))),
    piano2: sounds('piano2', 2, g => void (g.toyoneSND = g.playSound('ToyOne_Playden'))),
    blockstoy: sounds('blockstoy', 'shake', g => void (g.toythreeSND = g.playSound('ToyThree_Playden'))),
    wynna4: sounds('wynna4', 'playanim', g => void (g.ballpopupSND = g.playSound('BallPopUp_Playden'))),
  },
  after: {
    rattle: g => g.scene('rattle').stopAt(0),
    piano2: g => g.scene('piano2').stopAt(0),
    'wynna4 playanim': g => g.scene('wynna4').stopAt(0),
  },
};
export const free = Object.keys(toys.picks!);
