/** The rocking horse: its pieces, and where they are while it stands still. How it rocks, and who sits between them: `matt/riding.ts`. */
import type { Classes } from '../../library/game.ts';
import { also, piece } from '../../library/stills.ts';
import type { Placed } from '../../stage/index.ts';

/** from the front to the back */
export const horse = {
  mane: { of: 'bghghg', x: 55.7, y: -51.1 },
  eye: { of: 'hgghghmm', x: 74, y: -74.6 },
  body: { of: 'horse', x: 22.1, y: -15 },
  rocker: { of: 'xcbxb', x: -13.2, y: 51.2, scale: 0.976 },
  hindLeg: { of: '_4gfgff', x: -19.7, y: 23.1 },
  rockerEnd: { of: 'ashsccbc', x: 53.8, y: 51, scale: 0.976 },
  foreLeg: { of: 'xcbxbxzb', x: 46.6, y: 10.5, scale: 0.976 },
  shadow: { of: 'trtr', x: -9.5, y: 54.2 },
} satisfies Record<string, Placed>;

export const rockingHorse: Classes = [
  ...piece('bghghg bghghg_1', '_319a', -37.6, -44.5, 0.29),
  ...piece('hgghghmm hgghghmm_1', '_318a', -6.6, -6.2, 0.107),
  ...piece('horse horse_1', '_317a', -74.7, -80, 0.453),
  ...piece('xcbxb xcbxb_1', '_314a', -74.4, -42.4, 0.481),
  ...piece('_4gfgff _4gfgff_1', '_313a', -34.9, -20.3, 0.229),
  ...piece('ashsccbc ashsccbc_1', '_312a', -43.6, -21.3, 0.333),
  ...piece('xcbxbxzb xcbxbxzb_1', '_315a', -74.4, -42.8, 0.348),
  ...piece('trtr trtr_1', '_316a', -110.4, -41.6, 0.417),
  { name: 'rockhorsecopy3', layers: Object.values(horse) },
  ...also('rockhorsecopy3', 'rockhorsecopy3_1'),
];
