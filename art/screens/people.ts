/** Children on pictures that are more than a child: taken from the game's own clips, so that they look there as they do in play. */
import { clips as matt } from '../../src/characters/matt/index';
import { clips as wynna } from '../../src/characters/wynna/index';
import type { Game } from '../../src/library/game';
import { type PictureId, pictureSizes } from '../../src/library/picture-sizes';
import { clips as shared } from '../../src/library/shared/index';
import { DrawList, identity, Library, type Placed } from '../../src/stage/index';
import { pictures as mattSeated } from '../figures/matt/seated';
import { pictures as mattAside } from '../figures/matt/side';
import { pictures as wynnaFront } from '../figures/wynna/front';
import { pictures as wynnaAside } from '../figures/wynna/side';
import { pictures as hoppingBall } from '../toys/hopping-ball';
import { pictures as small } from '../toys/small';
import { shown } from '../workshop/artboard';
import { inverse, type Matrix, under } from '../workshop/matrix';
import { clip, group } from '../workshop/paint';
import type { Pictures } from '../workshop/picture';

const library = new Library<Game>({ size: id => pictureSizes[id as PictureId], solid: () => false }).define(...shared, ...wynna, ...matt);
/**
 * Where two sets hold the same id, the later one wins. A picture that a clip shows but that is in
 * none of these sets makes `posing` throw.
 */
const pictures: Pictures = { ...small, ...hoppingBall, ...mattAside, ...mattSeated, ...wynnaAside, ...wynnaFront };
/**
 * The library lives on between calls, so this count gives each pose a name of its own.
 */
let asked = 0;

/** one frame of a clip, at its place */
export function posing(placed: Placed) {
  const name = `posing ${asked++}`;
  library.define({ name, layers: [{ ...placed, mode: 'single' }] });
  const list = new DrawList();
  // Drawing fills the list with pictures and with the starts and ends of masks, in the order in
  // which they are painted.
  library.create(name).draw(list, identity, 1, undefined);
  const masks: { outline: string; m: Matrix }[] = [];
  // A stack of drawings. The lowest is the result, and each mask that opens puts an empty one on
  // top, which collects everything until that mask closes. `masks` grows and shrinks in step with
  // it.
  const layers = [''];
  const add = (art: string) => layers.push(layers.pop() + art);
  for (const item of list.items) {
    if (item.kind === 'picture') {
      const picture = pictures[item.id as PictureId];
      if (!picture) throw new Error(`${placed.of} shows ${item.id}`);
      add(item.alpha < 1 ? group(`opacity="${item.alpha}"`, shown(picture, item.m)) : shown(picture, item.m));
    } else if (item.kind === 'clip') {
      masks.push(item);
      layers.push('');
    } else if (item.kind === 'unclip') {
      // The outline is in the mask's own coordinates, but the pictures already stand at their
      // final places. So they are taken back by the inverse, cut, and put forward again by `m`.
      // The inner `pop` runs before the one in `add`, so the cut drawing lands on the layer below.
      const { outline, m } = masks.pop()!;
      add(under(m, clip(outline, under(inverse(m), layers.pop()!))));
    }
  }
  // This is the whole pose as long as each mask that was opened has been closed. Art in an open
  // one would still lie higher on the stack.
  return layers[0];
}
