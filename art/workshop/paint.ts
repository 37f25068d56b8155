import { createHash } from 'node:crypto';
import { blob, extent, line, oval, type Point, rounded } from './curve';

/** A colour, or a colour at its place from 0 to 1, with its strength. */
export type Stop = string | readonly [place: number, colour: string, opacity?: number];
/**
 * Definitions travel with the shapes that use them and are named after their content.
 * So every drawing is complete in itself, can be cut and joined as text, and stays the same from one run to the next.
 */
class Gradient {
  readonly definition: string;
  readonly url: string;
  constructor(tag: 'linearGradient' | 'radialGradient', shape: string, stops: readonly Stop[]) {
    const marks = stops.map((stop, i) => {
      const [place, colour, opacity] = typeof stop === 'string' ? [i / (stops.length - 1), stop] : stop;
      return `<stop offset="${rounded(place)}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`;
    });
    const id = named(`${tag}${shape}${marks.join('')}`);
    this.definition = `<defs><${tag} id="${id}" ${shape}>${marks.join('')}</${tag}></defs>`;
    this.url = `url(#${id})`;
  }
  toString(): never {
    throw new Error('A gradient paints only through fill, stroke or form');
  }
}
export type Paint = string | Gradient;
const named = (content: string) => `d${createHash('sha1').update(content).digest('hex').slice(0, 12)}`;

export const linear = (x1: number, y1: number, x2: number, y2: number, ...stops: Stop[]): Paint =>
  new Gradient('linearGradient', `gradientUnits="userSpaceOnUse" x1="${rounded(x1)}" y1="${rounded(y1)}" x2="${rounded(x2)}" y2="${rounded(y2)}"`, stops);
export const radial = (x: number, y: number, radius: number, ...stops: Stop[]): Paint =>
  new Gradient('radialGradient', `gradientUnits="userSpaceOnUse" cx="${rounded(x)}" cy="${rounded(y)}" r="${rounded(radius)}"`, stops);

const painted = (attribute: 'fill' | 'stroke', paint: Paint, draw: (attribute: string) => string) =>
  typeof paint === 'string' ? draw(`${attribute}="${paint}"`) : paint.definition + draw(`${attribute}="${paint.url}"`);

/** `more` takes any further SVG attributes, such as 'opacity=".5"'. */
export const fill = (path: string, paint: Paint, more = '') => painted('fill', paint, colour => `<path d="${path}" ${colour} ${more}/>`);
export const stroke = (path: string, paint: Paint, width: number, more = '') =>
  painted(
    'stroke',
    paint,
    colour => `<path d="${path}" fill="none" ${colour} stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`,
  );

export function clip(path: string, art: string) {
  if (!art) return '';
  const id = named(path);
  return `<defs><clipPath id="${id}"><path d="${path}"/></clipPath></defs><g clip-path="url(#${id})">${art}</g>`;
}

/** Drawings as one; how: a transform ("translate(3 4)"), other attributes, or ''. */
export const group = (how: string, ...art: string[]) => `<g ${/^[a-zA-Z]+\(/.test(how) ? `transform="${how}"` : how}>${art.join('')}</g>`;
export const moved = (x: number, y: number, art: string, scale = 1, turn = 0) =>
  group(`translate(${rounded(x)} ${rounded(y)})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${scale})`}`, art);

/** Colour along the edge of a shape, on the side that x, y point away from. Soft edges are a few crescents over each other. */
export function crescent(path: string, x: number, y: number, colour: string, opacity = 1, soft = false) {
  const [left, top, right, bottom] = extent(path, 12 + Math.abs(x) + Math.abs(y)).map(rounded);
  const one = (far: number, strength: number) =>
    `<path transform="translate(${rounded(x * far)} ${rounded(y * far)})" d="M${left} ${top}H${right}V${bottom}H${left}Z${path}" fill="${colour}" fill-rule="evenodd" opacity="${rounded(strength)}"/>`;
  return soft ? [1.3, 1.1, 0.9, 0.7, 0.5].map(far => one(far, opacity * 0.3)).join('') : one(1, opacity);
}

/** an oval that fades towards its rim: cheeks, shine, shadows on the floor */
export function glow(x: number, y: number, radiusX: number, radiusY: number, colour: string, opacity = 1, middle = 0.45) {
  const paint = new Gradient('radialGradient', '', [
    [0, colour, opacity],
    [middle, colour, rounded(opacity * 0.72)],
    [1, colour, 0],
  ]);
  return fill(oval(x, y, radiusX, radiusY), paint);
}

/** How a body is painted; spread one into another to vary it. */
export interface Look {
  fill: Paint;
  ink?: string;
  /** width of the outline outside the fill */
  line?: number;
  shade?: string;
  /** the shade lies opposite to this shift */
  shadeX?: number;
  shadeY?: number;
  shadeOpacity?: number;
  shadeSoft?: boolean;
  light?: string;
  lightX?: number;
  lightY?: number;
  lightOpacity?: number;
  lightSoft?: boolean;
  /** how far the outline is heavier to the right and below, in thirds of its width */
  drop?: readonly [x: number, y: number];
  /** drawn inside the shape, over the shade */
  inner?: string;
}

/** The one way to draw a body: its outline, a little heavier below, then the fill, and clipped to it shade, inner drawing and light. */
export function form(path: string, look: Look) {
  const { ink, line: width = 3, shade, light, inner = '', drop = [0.5, 0.9] } = look;
  const under = (wide: number, how = '') => `<path d="${path}"${how} fill="${ink}" stroke="${ink}" stroke-width="${rounded(wide)}" stroke-linejoin="round"/>`;
  const outline =
    ink && width
      ? under(width * 2, ` transform="translate(${rounded((drop[0] * width) / 3)} ${rounded((drop[1] * width) / 3)})"`) + under(width * 2 - 0.6)
      : '';
  const shaded = shade ? crescent(path, look.shadeX ?? -6, look.shadeY ?? -8, shade, look.shadeOpacity, look.shadeSoft ?? true) : '';
  const lit = light ? crescent(path, look.lightX ?? 4, look.lightY ?? 5, light, look.lightOpacity ?? 0.7, look.lightSoft ?? true) : '';
  return outline + fill(path, look.fill) + clip(path, shaded + inner + lit);
}

export interface LimbLook extends Omit<Look, 'light' | 'drop'> {
  /** thickness in the middle */
  bulge?: number;
  /** how far the middle leaves the straight line */
  bend?: number;
  /** outlined all round: for the piece that lies underneath at the joint; the upper one stays open there */
  closed?: boolean;
}

/** a limb between two joints, its ends half circles about them */
export function limb(from: readonly [number, number], to: readonly [number, number], fromRadius: number, toRadius: number, look: LimbLook) {
  const { ink, line: width = 2.6, bulge = 1.06, bend = 0, closed = false, inner = '' } = look;
  const heading = Math.atan2(to[1] - from[1], to[0] - from[0]);
  const [along, across] = [heading, heading + Math.PI / 2].map(angle => [Math.cos(angle), Math.sin(angle)]);
  const at = (part: number, beside: number): Point => {
    const aside = beside + bend * Math.sin(Math.PI * part);
    return [from[0] + (to[0] - from[0]) * part + across[0] * aside, from[1] + (to[1] - from[1]) * part + across[1] * aside];
  };
  const middle = ((fromRadius + toRadius) / 2) * bulge;
  const tip: Point = [to[0] + along[0] * toRadius, to[1] + along[1] * toRadius];
  const root: Point = [from[0] - along[0] * fromRadius, from[1] - along[1] * fromRadius];
  const sides = (start: number) => [at(start, fromRadius), at(0.45, middle), at(1, toRadius), tip, at(1, -toRadius), at(0.45, -middle), at(start, -fromRadius)];
  const path = blob(...sides(0), root);
  const shaded = look.shade ? crescent(path, look.shadeX ?? -4, look.shadeY ?? -2, look.shade) : '';
  return (ink ? stroke(closed ? path : line(...sides(0.05)), ink, width * 2) : '') + fill(path, look.fill) + clip(path, shaded + inner);
}
