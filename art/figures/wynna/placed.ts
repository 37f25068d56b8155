/** Her pictures are cut for the very places that the game's clips give them, so a clip at rest is the drawing again. */
import { clips } from '../../../src/characters/wynna/index.ts';
import type { Placed } from '../../../src/stage/index.ts';
import { cut } from '../../workshop/artboard.ts';
import type { Matrix } from '../../workshop/matrix.ts';
import type { PictureId, Pictures } from '../../workshop/picture.ts';
import { stager } from '../../workshop/posing.ts';

const staged = stager(clips);

/** What takes a picture's pixels to the units in which a part of hers stands. If it is shown twice, the upper one counts. */
function placed(id: PictureId, part: Placed): Matrix {
  const shown = staged(part).flatMap(item => (item.kind === 'picture' && item.id === id ? [item.m] : []));
  if (!shown.length) throw new Error(`${part.of} doesn't show ${id} there`);
  return shown.at(-1)!;
}

/** Collects pictures: `take` cuts the one that a part shows out of a drawing. */
export function cutting() {
  const pictures: Pictures = {};
  const take = (id: PictureId, part: Placed, drawing: string, tucked = false) => {
    if (pictures[id]) throw new Error(`${id} is cut twice`);
    pictures[id] = cut(id, drawing, placed(id, part), tucked);
  };
  return { pictures, take };
}
/** the part at another frame of its clip */
export const posed = (part: Placed, start: number): Placed => ({ ...part, start });
