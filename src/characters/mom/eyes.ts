/** Mom's eyes. Each pair blinks once in its round, on its own clock. */
import type { Art, Classes } from '../../library/game.ts';
import { also, placed } from '../../library/stills.ts';
import type { Mask, Thing, Track } from '../../stage/index.ts';
import { cut } from './parts.ts';
import { standing } from './places.ts';

const { pupil, brow, worry, lids, open, half } = standing.eyes;
/** one eye, the right one as seen, under an upper lid */
const eye = (name: string, lid: string): Art => ({ name, layers: [placed(cut(lid)), placed(cut('_71'))] });
const pieces: Classes = [
  eye('Symbol168', '_68'),
  eye('Symbol169', '_69'),
  eye('Symbol170', '_70'),
  { name: 'Symbol167', layers: [{ of: '_73', ...pupil.own }] },
  { name: 'Symbol171', layers: [{ of: '_72', ...brow.own }] },
  { name: 'Symbol10', layers: [{ of: '_114', ...worry.own }] },
  ...['Symbol167', 'Symbol168', 'Symbol169', 'Symbol170', 'Symbol171'].flatMap(name => also(name, `${name}_1`)),
];

const pair = (of: string): Thing[] => [
  { of, x: -lids.x, ky: 180 },
  { of, x: lids.x },
];
const opening: Mask = { 0: open, 3: half, 6: null, 9: half, 12: open };

interface Look {
  /** where the pupils go from straight ahead */
  gaze?: readonly [x: number, y: number];
  /** how much higher the brows stand */
  raised?: number;
  worried?: boolean;
}
function blinking(name: string, { gaze: [x, y] = [0, 0], raised = 0, worried = false }: Look = {}): Art {
  // under half-closed lids a look aside would be sly
  const looking = [pupil.left, pupil.right].map((side): Track => {
    const towards = (part: number) => ({ x: side.x + part * x, y: side.y + part * y });
    const half = { ...towards(0.4), jump: true } as const;
    return { of: 'Symbol167', ...side, ...towards(1), mask: opening, keys: { 3: half, 6: { on: false }, 9: { on: true }, 12: { ...towards(1), jump: true } } };
  });
  const [of, at, sinks] = worried ? (['Symbol10', worry, { 3: 0.8, 6: 2.8, 9: 0.8, 12: 0 }] as const) : (['Symbol171', brow, { 6: 1.2, 9: 0 }] as const);
  const brows = [at.left, at.right].map((side): Track => {
    const high = side.y - raised;
    const sinking = Object.entries(sinks).map(([frame, by]) => [frame, { y: high + by, jump: true }] as const);
    return { of, ...side, y: high, keys: Object.fromEntries(sinking) };
  });
  return {
    name,
    frames: worried ? 40 : 35,
    layers: [
      ...brows,
      ...looking,
      { states: { 0: pair('Symbol168'), 3: pair('Symbol169'), 6: pair('Symbol170'), 9: pair('Symbol169'), 12: pair('Symbol168') } },
    ],
  };
}

export const eyes: Classes = [
  ...pieces,
  blinking('mom_eye_01'),
  blinking('mom_eye_01c', { gaze: [4.6, 1.8] }),
  // down at Wynna, who stands on the right
  blinking('mom_eye_d', { gaze: [4.4, 5.6], raised: 1 }),
  ...also('mom_eye_d', 'mom_eye_01copy', 'mom_eye_01copy_1'),
  blinking('mom_eye_01sad', { gaze: [4.2, 1.2], worried: true }),
];
