/** Mom in the park: what she does, by label, and the area by which she is tapped. */
import type { Art } from '../../library/game.ts';
import type { Placed } from '../../stage/index.ts';
import { inLevel } from './rig.ts';

const shown = {
  normal: 'GO',
  lookwynna: 'momlookwynna',
  tense: 'momtense',
  laugh: 'laugh',
  comein: 'tyyhjhj',
  outtalk: 'talk1',
  droptalk: 'talk1copy',
  pamper: 'mommovehand',
  gifttalk: 'talk1copy2',
  yes: 'talk1yes',
};
const names = [...Object.keys(shown), 'blank'];
const labels = Object.fromEntries(names.map((label, frame) => [label, frame]));
/** a little to the left, so that her hand leaves Wynna's face free */
const x = inLevel.x - 10;
const children = Object.values(shown).map((of): Placed => ({ of, x, y: inLevel.y }));

const inPark: Art = {
  name: 'mc_mom_step01copy3',
  labels,
  layers: [
    { name: 'momhit', of: 'hit', x: -1.8, y: 60.9, sx: 1.43, sy: 4.66, keys: { [labels.blank]: { on: false } } },
    { states: { ...children.map(child => [child]), [labels.blank]: [] } },
    {
      of: '_1a',
      x: 9.3,
      y: inLevel.y + 293.6,
      rx: 179,
      ry: 41.5,
      scale: 0.385,
      keys: { [labels.comein]: { on: false }, [labels.outtalk]: { on: true }, [labels.blank]: { on: false } },
    },
  ],
  scripts: { 0: (_, self) => self.stop() },
};
export const states = [inPark];
