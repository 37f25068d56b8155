/** Wynna turned to the left, as the park and the last screen hold her. */
import type { Art, Classes } from '../../../library/game.ts';
import { also } from '../../../library/stills.ts';
import { inRoom, shadow, there } from '../states.ts';

/** At her place in the garden. */
const garden = inRoom({
  name: 'Mc_Babystanding34_01',
  hit: [-82.5, -186.3, 148.9, 350.5],
  rows: [
    ['normal', 'bodyBaby34normalcopy7'],
    ['laugh', 'bodyBaby34laugh_1'],
    ['watch', 'bodyBaby34watch_1'],
    ['tense', 'bodyBaby34tense__1'],
    ['sobbing', 'bodyBaby34sobing_1'],
    ['clap', 'bodyBaby34claping_1'],
    ['launchball', 'bodyBaby34launchball'],
    ['sayno', 'bodyBaby34nocopy2'],
    ['hurray', 'bodyBaby34yeecopy'],
    ['fingerclap', 'bodyBaby342fingerclappingcopy'],
    ['blank'],
  ],
});
const besideMatt = inRoom({
  name: 'Mc_Babystanding34_Rcopy2',
  hit: [-90.5, -192.4, 167.2, 350.5],
  rows: [
    ['normal', 'bodyBaby34normalcopy6'],
    ['laugh', 'bodyBaby34laughcopy'],
    ['watch', 'bodyBaby34watchcopy'],
    ['tense', 'bodyBaby34tense_copy'],
    ['sobbing', 'bodyBaby34sobingcopy'],
    ['clap', 'bodyBaby34clapingcopy'],
    ['launchball', 'bodyBaby34launchballcopy'],
    ['thumbsup', 'bodyBaby342thumbsup'],
    ['catchtalk', 'bodyBaby34catchtalk'],
    ['lookmom', 'bodyBaby34lookmom'],
    ['sadface', 'bodyBaby34sad'],
    ['sayno', 'bodyBaby34no1'],
    ['excitedly', 'bodyBaby34excitedly'],
    ['sure', 'bodyBaby34Letsplay'],
    ['happy', 'bodyBaby34happycopy'],
    ['blank'],
  ],
});
/** Near, in the ball game and before it. */
const closeUp = inRoom({
  name: 'Mc_Babystanding34_Rcopy4',
  frames: 11,
  hit: [-90.5, -192.4, 167.2, 350.5],
  also: { sayno: 'saynoSND' },
  rows: [
    ['normal', 'bodyBaby34normalcopy8'],
    ['lookball', 'bodyBaby34normallookball'],
    ['laugh', 'bodyBaby34laugh'],
    ['watch', 'bodyBaby34watch'],
    ['tense', 'bodyBaby34tense_'],
    ['sobbing', 'bodyBaby34sobing'],
    ['clap', 'bodyBaby34claping'],
    ['thumbsup', 'bodyBaby342thumbsupcopy'],
    ['talk', 'bodyBaby34normaltalk'],
    ['sayno', 'bodyBaby34nocopy'],
  ],
});
const offStage = inRoom({
  name: 'Mc_Babystanding34_Rcopy',
  restless: true,
  rows: [
    ['normal', 'bodyBaby34normal'],
    ['cry', 'bodyBaby34cry'],
    ['laugh', 'bodyBaby34laugh_1'],
    ['watch', 'bodyBaby34watch_1'],
    ['tense', 'bodyBaby34tense__1'],
    ['sob', 'bodyBaby34sobing_1'],
    ['clap', 'bodyBaby34claping_1'],
    ['launch ball', 'bodyBaby34launchball'],
    ['no', 'bodyBaby34no'],
    ['yee', 'bodyBaby34yee'],
    ['2 finger clapping ', 'bodyBaby342fingerclapping', { shadow: false }],
  ],
});
/** Goodbye on the last screen. */
const winner: Art = {
  name: 'Mc_Babystandingwin',
  labels: { bye: 0 },
  layers: [{ of: 'wynnaRejoices', ...there }, shadow],
  scripts: {
    0: (_, self) => {
      self.stop();
      self.mouseChildren = false;
    },
  },
};

export const states: Classes = [
  garden,
  ...also(garden.name, 'Mc_Babystanding34_01copy2greher'),
  besideMatt,
  ...also(besideMatt.name, 'Mc_Babystanding34_Rcopy3sgrwe'),
  closeUp,
  offStage,
  winner,
];
