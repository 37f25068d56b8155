import { blob, brush, oval, type Point, points, type Touch, touches } from './curve.ts';
import { fill, form, glow, type LimbLook, limb, linear } from './paint.ts';
import { cloth, type Hair, type Skin, skins } from './palette.ts';

const curl = {
  shape: points([-30, 4], [-22, -22], [2, -33], [27, -23], [35, 3], [24, 27], [-2, 33], [-24, 24]),
  roll: [
    ...touches([-32, 12, 1], [-22, 19, 4], [2, 23, 4.4], [21, 12, 4.4], [22, -8, 4.2], [6, -20, 4]),
    ...touches([-10, -14, 3.6], [-13, 1, 3.2], [-2, 9, 2.8], [8, 2, 2.2], [4, -6, 1]),
  ],
  shine: touches([-27, -7, 1], [-17, -22, 4.4], [-1, -28, 1.2]),
};

/** The looks and small shapes that share one person's skin and hair; the hair is shaded for a head whose mouth is at 0, 0. */
export function person(skin: Skin, hair: Hair, line = 2.6) {
  const skinLook = cloth(skin.base, skin.shade, skin.ink, { line });
  const hairLook = cloth(linear(0, -185, 0, -20, hair.top, hair.base), hair.shade, hair.ink, { line: Math.max(line, 2.8), shadeX: -2, shadeY: -5 });
  const dark = skin === skins.brown;
  const pen =
    (colour: string, more = '') =>
    (...line: Touch[]) =>
      fill(brush(...line), colour, more);
  const crease = pen(skin.crease);
  return {
    skin: skinLook,
    hair: hairLook,
    colours: { skin, hair },
    // tapered strokes
    strand: pen(hair.shade),
    darkStrand: pen(hair.strand),
    shine: pen(hair.light, 'opacity=".8"'),
    crease,
    parting: pen(skin.ink),
    /** the family's rolled curl; side 1 opens to the left, -1 to the right */
    curl(x: number, y: number, side: 1 | -1, size = 1) {
      const at = (line: Touch[], way: number) => line.map(([u, v, width]): Touch => [x + way * u * size, y + v * size, width * size]);
      const shape = curl.shape.map(([u, v]): Point => [x + side * u * size, y + v * size]);
      const inner = pen(hair.strand)(...at(curl.roll, side)) + pen(hair.light)(...at(curl.shine, 1));
      return form(blob(...shape), { ...hairLook, shadeX: -4, shadeY: -6, inner });
    },
    /** a head from the front, its cheeks at both sides of the middle */
    face(path: string, cheekX: number, cheekY: number, size = 1) {
      const cheeks = [-cheekX, cheekX].map(x => glow(x, cheekY, 27 * size, 19 * size, skin.cheek, 0.5));
      const inner = cheeks.join('') + glow(-26, -106, 44, 28, '#fff', dark ? 0.14 : 0.3);
      return form(path, { ...skinLook, shadeX: -2, shadeY: -6, shadeOpacity: 0.5, shadeSoft: true, inner });
    },
    ear(x: number, y: number, side: 1 | -1, size = 1) {
      const inner = crease([x - side * 2, y - 8 * size, 1], [x + side * 5 * size, y - 3 * size, 3], [x, y + 6 * size, 1]);
      return form(oval(x, y, 13 * size, 16 * size), { ...skinLook, inner });
    },
    nose: (x: number, y: number) =>
      crease([x - 6, y, 1], [x, y + 4, 3.2], [x + 6, y, 1]) + fill(oval(x - 1, y - 3.5, 3, 2), '#fff', `opacity="${dark ? 0.35 : 0.7}"`),
    /** three on a cheek; stretch draws them together on the far one */
    freckles: (x: number, y: number, stretch = 1) =>
      points([-9, -2], [0, 3], [8, -3])
        .map(([u, v]) => fill(oval(x + stretch * u, y + v, 1.7), skin.crease, 'opacity=".75"'))
        .join(''),
    limb: (from: readonly [number, number], to: readonly [number, number], fromRadius: number, toRadius: number, more: Partial<LimbLook> = {}) =>
      limb(from, to, fromRadius, toRadius, { ...skinLook, ...more }),
  };
}
