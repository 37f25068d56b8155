/** Wynna as the rooms hold her: one frame a state, which shows one of her loops or acts and lets only its own sound play on. */
import type { Art, Classes, Game, Holder } from '../../../library/game.ts';
import { also } from '../../../library/stills.ts';
import type { Placed } from '../../../stage/index.ts';

/** whose sound each state may keep */
const owned: Partial<Record<Holder, readonly string[]>> = {
  LaughSND: ['laugh', 'laughdress', 'happy', 'ethanlaugh'],
  WatchSND: ['watch', 'watchdress', 'watchshoes'],
  tensedSND: ['tense', 'tensedress', 'tenseshoes', 'Exptensebag', 'Exptenseblock', 'sad'],
  sobbingSND: ['sobbing', 'sobbingdress', 'sobbingshoes', 'Expsobbingbag', 'Expsobbingblock'],
  clapSND: ['clap', 'clapdress'],
};
const moodSounds = Object.keys(owned) as Holder[];
export function hush(g: Game, but?: Holder, sounds: readonly Holder[] = moodSounds): void {
  for (const holder of sounds) if (holder !== but) g.stopSound(g[holder]);
}

type Box = readonly [left: number, top: number, width: number, height: number];
/** an area to be pressed and dropped on */
export const area = (name: string, [left, top, width, height]: Box): Placed => ({
  name,
  of: 'hit',
  x: left + width / 2,
  y: top + height / 2,
  sx: width / 111.3,
  sy: height / 111.3,
});

interface Wynna {
  name: string;
  /** label and body of each frame; no body at "blank" */
  rows: readonly (readonly [label: string, of?: string])[];
  hit?: Box;
  /** further sounds that her states stop, and who owns them */
  also?: Partial<Record<Holder, string>>;
  /** as many as rows, unless the last state lasts longer */
  frames?: number;
  /** runs through all her states without end */
  restless?: true;
}

/** Where her feet stand, below the place that all her bodies share. */
const anchor = { x: -2.4, y: -55.2 };
const shadow: Placed = { of: '_1a', x: -63, y: 181, scale: 0.35 };

export function wynna({ name, rows, frames = rows.length, hit, also: more = {}, restless }: Wynna): Art {
  const sounds = [...moodSounds, ...(Object.keys(more) as Holder[])];
  const owner = (label: string) => sounds.find(holder => owned[holder]?.includes(label) || more[holder] === label);
  const states = rows.map(([, of]) => (of ? [{ of, ...anchor }] : []));
  const hidden = Object.fromEntries(rows.flatMap(([, of], frame) => (of ? [] : [[frame, { on: false }]])));
  const silencing = rows.flatMap(([label, of], frame) => (of ? [[frame, (g: Game) => hush(g, owner(label), sounds)] as const] : []));
  const scripts: Art['scripts'] = restless
    ? {}
    : {
        ...Object.fromEntries(silencing),
        0: (g, self) => {
          self.stop();
          hush(g, undefined, sounds);
        },
      };
  return {
    name,
    frames,
    labels: Object.fromEntries(rows.map(([label], frame) => [label, frame])),
    layers: [...(hit ? [{ ...area('wynnahit', hit), keys: hidden }] : []), { states: { ...states } }, { ...shadow, keys: hidden }],
    scripts,
  };
}

/** At her place in the garden. */
const garden = wynna({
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
const besideMatt = wynna({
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
const closeUp = wynna({
  name: 'Mc_Babystanding34_Rcopy4',
  frames: 11,
  hit: [-90.5, -192.4, 167.2, 350.5],
  also: { saynoSND: 'sayno' },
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
const offStage = wynna({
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
    ['2 finger clapping ', 'bodyBaby342fingerclapping'],
  ],
});
/** Goodbye on the last screen. */
const winner: Art = {
  name: 'Mc_Babystandingwin',
  labels: { bye: 0 },
  layers: [{ of: 'bodyBaby34bye', ...anchor }, shadow],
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
