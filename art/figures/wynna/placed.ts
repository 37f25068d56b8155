/** Her pictures are cut for the very places that the game's clips give them, so a clip at rest is the drawing again. */
import { clips } from '../../../src/characters/wynna/index';
import type { Game } from '../../../src/library/game';
import { pictureSizes } from '../../../src/library/picture-sizes';
import { DrawList, identity, type Layer, Library } from '../../../src/stage/index';
import type { Matrix } from '../../workshop/matrix';
import type { PictureId } from '../../workshop/picture';

const library = new Library<Game>({ size: id => pictureSizes[id as PictureId], solid: () => false }).define(...clips);
let asked = 0;

/** Every picture that the layers of a clip show on its first frame, and what takes its pixels to the clip's units; one shown twice, where it lies on top. */
export function placed(...layers: Layer[]): Map<PictureId, Matrix> {
  const name = `placed ${asked++}`;
  library.define({ name, layers });
  const list = new DrawList();
  library.create(name).draw(list, identity, 1, undefined);
  return new Map(list.items.flatMap(item => (item.kind === 'picture' ? [[item.id as PictureId, item.m]] : [])));
}
