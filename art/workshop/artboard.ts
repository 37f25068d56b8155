/**
 * A figure is a stack of flat pictures, each placed, skewed and often mirrored. It is drawn once, whole, in its own units,
 * and every picture is cut out under the inverse of its place. So the assembled clip is the drawing again.
 */
import { pictureSizes } from '../../src/library/picture-sizes';
import { bounds } from './bounds';
import { box } from './curve';
import { apply, type Corner, corner, identity, inverse, type Matrix, multiply, type Placement, place, tidy, under } from './matrix';
import { clip } from './paint';
import { type Picture, type PictureId, type Pictures, picture } from './picture';

/** The part of a drawing that a picture shows; `at` takes the picture's pixels to the drawing's units. */
export const cut = (id: PictureId, drawing: string, at: Matrix, tucked = false): Picture => picture(id, under(inverse(at), drawing), tucked);

/** The corner at which a drawing just fits into its picture, with so many pixels free all round. */
export function fitted(id: PictureId, drawing: string, free = 1.5): Corner {
  const [width, height] = pictureSizes[id];
  const [left, top, right, bottom] = bounds(drawing);
  const scale = Number((Math.max((right - left) / (width - 2 * free), (bottom - top) / (height - 2 * free)) + 5e-5).toFixed(4));
  return tidy({ x: (left + right - width * scale) / 2, y: (top + bottom - height * scale) / 2, scale }, 4);
}
/** a picture filled with a drawing, wherever it was drawn */
export const filled = (id: PictureId, drawing: string, free?: number) => cut(id, drawing, corner(fitted(id, drawing, free)));

/** Where a part stands, turned, so that a drawing fits into its picture, whose corner in the part is given. */
export function standing(id: PictureId, drawing: string, given: Corner, rot = 0): Placement {
  const [left, top, right, bottom] = bounds(under(inverse(place({ rot })), drawing));
  const [width, height] = pictureSizes[id].map(pixels => pixels * given.scale);
  const free = 3 * given.scale;
  const [x, y] = apply(place({ rot }), [(left + right) / 2, (top + bottom) / 2]);
  const [sx, sy] = [(right - left) / (width - free), (bottom - top) / (height - free)];
  return tidy({ x, y, sx, sy, rot, rx: given.x + width / 2, ry: given.y + height / 2 });
}

/** Places a cut figure hands to its rig. */
export interface Places {
  /** where each part rests in the clip */
  parts: Record<string, Placement>;
  /** where each picture lies in its part */
  pictures: Partial<Record<PictureId, Corner>>;
}
interface Cutting {
  /** where the picture lies in its part, if that is given; else it is fitted to the drawing */
  corner?: Corner;
  tucked?: boolean;
}

/** Collects the pictures and places of one clip; `space` takes the drawing's units to the clip's. */
export function artboard(space: Matrix = identity) {
  const pictures: Pictures = {};
  const places: Places = { parts: {}, pictures: {} };
  const layers: string[] = [];
  const cuttings: string[] = [];

  /** A picture drawn in the units of its part. */
  function piece(id: PictureId, drawing: string, { corner: given, tucked }: Cutting = {}) {
    if (pictures[id]) throw new Error(`${id} is cut twice`);
    const lies = given ?? fitted(id, drawing);
    pictures[id] = cut(id, drawing, corner(lies), tucked);
    places.pictures[id] = lies;
    return lies;
  }
  /** where a part without a layer of its own rests: hands, mouths, eyes */
  function rest(name: string, placement: Placement) {
    places.parts[name] = placement;
    return place(placement);
  }
  return {
    pictures,
    places,
    piece,
    rest,
    /** A layer of the figure, cut as the picture of a part that rests at the placement. Later ones lie on top. */
    part(name: string, id: PictureId, layer: string, placement: Placement, cutting?: Cutting) {
      const matrix = rest(name, placement);
      piece(id, under(multiply(inverse(matrix), space), layer), cutting);
      layers.push(under(space, layer));
      cuttings.push(shown(pictures[id]!, multiply(matrix, corner(places.pictures[id]!))));
    },
    /** The same where the part has given its picture a corner and may stand wherever the layer needs it. */
    fit(name: string, id: PictureId, layer: string, given: Corner, turn?: number) {
      this.part(name, id, layer, standing(id, under(space, layer), given, turn), { corner: given });
    },
    /** Another picture that a part can show, drawn in the figure's units. */
    pose: (name: string, id: PictureId, layer: string, cutting?: Cutting) =>
      piece(id, under(multiply(inverse(place(places.parts[name])), space), layer), cutting),
    /** the parts' pictures at their places, in the clip's units; and what they were cut from, which must look the same */
    assembled: () => cuttings.join(''),
    drawn: () => layers.join(''),
  };
}

/** a picture as the game shows it: kept to its box */
export const shown = ({ width, height, art }: Picture, at: Matrix) => under(at, clip(box(0, 0, width, height), art));
