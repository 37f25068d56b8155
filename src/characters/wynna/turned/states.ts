/** Wynna turned to the left, as the park and the last screen hold her. */
import type { Art, Classes } from '../../../library/game.ts';
import { acting, type State } from '../../motion/states.ts';
import { inRoom, shadow, there } from '../states.ts';

/**
 * Builds the five mood rows with place added to each clip name, so 'laugh' leads to
 * wynnaTurnedLaugh by default and to wynnaTurnedLaughBesideMatt for 'BesideMatt'. The labels stay
 * the same either way. A new mood needs a clip under both names, since the garden, besideMatt and
 * closeUp all spread these rows.
 */
const moods = (place: '' | 'BesideMatt' = ''): readonly State[] => [
  ['laugh', `wynnaTurnedLaugh${place}`],
  ['watch', `wynnaTurnedWatch${place}`],
  ['tense', `wynnaTurnedTense${place}`, { is: 'fretting' }],
  ['sobbing', `wynnaTurnedSobbing${place}`, { is: 'crying' }],
  ['clap', `wynnaTurnedClap${place}`],
];

/** At her place in the garden. */
const garden = inRoom({
  name: 'wynnaPark',
  hit: [-82.5, -186.3, 148.9, 350.5],
  rows: [
    ['normal', 'wynnaTurnedNormalPark'],
    ...moods(),
    ...acting([
      ['launchball', 'wynnaTurnedLaunches'],
      ['sayno', 'wynnaTurnedNoPark'],
      ['hurray', 'wynnaTurnedHurrayPark'],
      ['fingerclap', 'wynnaTurnedSnapsPark'],
    ]),
    ['blank'],
  ],
});
/**
 * The acting rows come in two groups because 'lookmom' stands between them and carries no mark.
 * 'happy' stays outside them too, as it brings its own mark, rejoicing.
 */
const besideMatt = inRoom({
  name: 'wynnaParkBesideMatt',
  hit: [-90.5, -192.4, 167.2, 350.5],
  rows: [
    ['normal', 'wynnaTurnedNormalBesideMatt'],
    ...moods('BesideMatt'),
    ...acting([
      ['launchball', 'wynnaTurnedLaunchesBesideMatt'],
      ['thumbsup', 'wynnaTurnedThumbBesideMatt'],
      ['catchtalk', 'wynnaTurnedSaysCatch'],
    ]),
    ['lookmom', 'wynnaTurnedLooksAtMom'],
    ...acting([
      ['sadface', 'wynnaTurnedSad'],
      ['sayno', 'wynnaTurnedNoBesideMatt'],
      ['excitedly', 'wynnaTurnedExcited'],
      ['sure', 'wynnaTurnedSaysLetsPlay'],
    ]),
    ['happy', 'wynnaTurnedHappy', { is: 'rejoicing' }],
    ['blank'],
  ],
});
/** Near, in the ball game and before it. */
const closeUp = inRoom({
  name: 'wynnaParkBallGame',
  frames: 11,
  hit: [-90.5, -192.4, 167.2, 350.5],
  also: { sayno: 'saynoSND' },
  rows: [
    ['normal', 'wynnaTurnedNormalBallGame'],
    ['lookball', 'wynnaTurnedLooksAtBall'],
    ...moods(),
    ...acting([
      ['thumbsup', 'wynnaTurnedThumbBallGame'],
      ['talk', 'wynnaTurnedTalks'],
      ['sayno', 'wynnaTurnedNoBallGame'],
    ]),
  ],
});
/**
 * Writes its rows out instead of using moods, because its labels differ: 'sob' for 'sobbing', 'no'
 * for 'sayno', 'yee' for 'hurray'. The space at the end of the last label belongs to it. No row
 * here is marked as fretting, crying or acting.
 */
const offStage = inRoom({
  name: 'wynnaParkAlone',
  restless: true,
  rows: [
    ['normal', 'wynnaTurnedNormal'],
    ['cry', 'wynnaTurnedCries'],
    ['laugh', 'wynnaTurnedLaugh'],
    ['watch', 'wynnaTurnedWatch'],
    ['tense', 'wynnaTurnedTense'],
    ['sob', 'wynnaTurnedSobbing'],
    ['clap', 'wynnaTurnedClap'],
    ['launch ball', 'wynnaTurnedLaunches'],
    ['no', 'wynnaTurnedNo'],
    ['yee', 'wynnaTurnedHurray'],
    ['2 finger clapping ', 'wynnaTurnedSnaps', { shadow: false }],
  ],
});
/** Goodbye on the last screen. */
const winner: Art = {
  name: 'wynnaWin',
  labels: { bye: 0 },
  layers: [{ of: 'wynnaRejoices', ...there }, shadow],
  scripts: {
    0: (_, self) => {
      self.stop();
      // Presses land on the clip as a whole, not on the parts inside it.
      self.mouseChildren = false;
    },
  },
};

export const states: Classes = [
  garden,

  besideMatt,

  closeUp,
  offStage,
  winner,
];
