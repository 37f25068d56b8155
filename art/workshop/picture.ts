import { type PictureId, pictureSizes } from '../../src/library/picture-sizes.ts';

export interface Picture {
  width: number;
  height: number;
  /** SVG in the picture's own pixels */
  art: string;
  /** its ends lie under a neighbour or off the stage, so it may run over its box */
  tucked?: boolean;
}
export type Pictures = Partial<Record<PictureId, Picture>>;
export type { PictureId };

/** a drawing in the pixels of its picture */
export function picture(id: PictureId, art: string, tucked = false): Picture {
  if (!pictureSizes[id]) throw new Error(`src/library/picture-sizes.ts has no ${id}`);
  const [width, height] = pictureSizes[id];
  return { width, height, art, tucked };
}
