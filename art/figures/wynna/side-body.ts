/** Wynna below the head, in three-quarter view: arms, legs and feet, and what she wears. */
import { figure } from '../../../src/characters/wynna/turned/rig.ts';
import { seatBelt } from '../../toys/seat-belt.ts';
import { blob, brush, line, oval, points } from '../../workshop/curve.ts';
import { daisy } from '../../workshop/daisy.ts';
import { clip, crescent, fill, form, group, limb, moved, stroke } from '../../workshop/paint.ts';
import { coral, dress, outfits, type Wear, white } from './clothes.ts';
import { type HandPose, hands } from './hand.ts';
import { base, crease, ink, shade, skin, slim } from './look.ts';
import { chin } from './side-head.ts';

// ---------- arms
const { near, far } = figure;
const upper = ({ joints: [shoulder, [x, y]] }: typeof near, radius: number) =>
  limb(shoulder, [x, y - 1.4], radius, radius * 1.03, { ...slim, closed: true, bulge: 1 });
const fore = ({ joints: [, elbow, wrist] }: typeof near, radius: number, closed = false) =>
  limb(elbow, wrist, radius, radius * 0.92, { ...slim, bulge: 1.03, closed });
/** goes on where the forearm points */
export function handAt({ joints: [, [u, v], [x, y]] }: typeof near, pose: HandPose, size: number, turn = 0) {
  const along = (Math.atan2(y - v, x - u) * 180) / Math.PI - 90;
  return group(`translate(${x} ${y}) rotate(${along + turn}) scale(${size})`, hands[pose]);
}
/** The near arm lies over her pink dress, so the frill at its shoulder is drawn on the arm; towards her neck it goes over into the wing of the dress. */
// biome-ignore format: three waves from the dress outwards, and up over the shoulder
const frill = points([-10.4, 9, 'c'], [-6.8, 13], [-3.4, 9.8, 'c'], [0, 14], [3.4, 9.8, 'c'], [6.8, 13], [10.4, 9, 'c'], [9.8, -2], [6.4, -8.8], [0, -10.6]);
function frilled(arm: typeof near, drawing: string) {
  const { paint } = outfits.pink;
  const pleats = [-3.4, 3.4].map(x => fill(brush([x, 9, 1.8], [x * 0.6, 0, 0.7]), paint.shade)).join('');
  const [[x, y], [u, v]] = arm.joints;
  const turn = (Math.atan2(v - y, u - x) * 180) / Math.PI - 90;
  const whole = blob(...frill, [-6.4, -8.8], [-9.8, -2]);
  const cloth = form(whole, { ...paint.look, fill: paint.light, line: 0, shadeX: -2, inner: pleats });
  return drawing + moved(x, y, stroke(whole, paint.shade, 3) + stroke(line(...frill), paint.ink, 4.8) + cloth, 1, turn);
}
export const arms = {
  nearArm: upper(near, 7.7),
  nearFrilled: frilled(near, upper(near, 7.7)),
  nearFore: fore(near, 7.8),
  nearHand: group('translate(44.2 117.6) rotate(17) scale(.86)', hands.rest),
  farArm: upper(far, 6.6),
  farFore: fore(far, 6.9),
  /** bent in front of her, where its elbow is seen */
  farBent: fore(far, 6.9, true),
  farHand: group('translate(-63.6 113) rotate(4) scale(.7)', hands.rest),
};

// ---------- legs: leg and bare foot are one shape, drawn about the ankle
const calf = blob([-20, -62], [25, -62], [25, -38], [18, -20], [17, -6], [15, 6], [-14, 6], [-15, -6], [-14, -20], [-21, -38]);
const sole = blob([-27, 12], [-22, 5], [-14, 0], [13, -2], [17, 8], [13, 16], [-6, 16.6], [-22, 17.4]);
const toes = points([-25.4, 13.4], [-20.4, 16], [-15, 17], [-10, 17.2]).map(([x, y], i) => ({ x, y, radius: [4.2, 3.4, 3.1, 2.8][i] }));
const toe = ({ x, y, radius }: (typeof toes)[number]) => oval(x, y, radius);
const inked = (path: string) => fill(path, ink, `stroke="${ink}" stroke-width="5.2" stroke-linejoin="round"`);
const shaded = (path: string, x: number, y: number) => fill(path, base) + clip(path, crescent(path, x, y, shade));
const gap = ({ x, y, radius }: (typeof toes)[number]) => fill(brush([x - radius + 0.4, y - 1.8, 0.5], [x - radius + 0.2, y + 2, 1.5]), ink, 'opacity=".75"');
const footInk = [sole, ...toes.map(toe)].map(inked).join('');
const footSkin = [shaded(sole, -3, -3), ...toes.map(each => fill(toe(each), base)), ...toes.slice(1).map(gap)].join('');
const knee = crease([-10, -20, 0.8], [0, -16, 2.2], [10, -20, 0.8]);
const bare = [inked(calf), footInk, shaded(calf, -4, -2), footSkin, knee, crease([-9, -1, 0.6], [0, 2.4, 1.8], [9, 0, 0.6])].join('');

const pink = { ...outfits.pink.paint.look, line: 2.2, shadeX: -2, shadeY: -3, drop: [0.2, 0.4] } as const;
const sandal = form(blob([-31, 13], [-26, 5], [-8, 0], [15, 0], [20.6, 10], [15, 19.4], [-8, 21], [-27, 20.6]), pink);
const strap =
  form(blob([-20, 3, 'c'], [-8, -2.2, 'c'], [-0.6, 6], [1.4, 18.8, 'c'], [-13, 19.4, 'c'], [-16, 10]), { ...pink, line: 1.9 }) + daisy(-8.4, 8.6, 7, 8);

const leg = form(blob([-20, -62], [25, -62], [25, -38], [18, -20], [18, -4], [14, 8], [-12, 8], [-15, -6], [-15, -20], [-21, -38]), {
  ...skin,
  shadeY: -3,
  inner: knee,
});
const sock = form(blob([-14, -4], [-6, -9], [3, -6], [11, -9], [18, -5], [16, 10], [-13, 10]), white);
const band = fill(brush([-17, 0, 5], [-8, 10, 5], [4, 14, 5], [21, 11, 5]), '#FFD766') + fill(oval(-23, 12, 4.5, 2, -14), '#fff', 'opacity=".55"');
const shoe = form(blob([-32, 17], [-27, 6], [-12, 1], [8, 2], [18, 8], [19, 18], [10, 20.5], [-26, 20.5]), { ...coral, line: 2.6, shadeY: -5, inner: band });

/** the foot alone, for legs that move by themselves */
export const feet = { shoe: sock + shoe, sandal: sandal + footInk + footSkin + strap, bare: footInk + footSkin };
const legs = { shoe: leg + feet.shoe, sandal: sandal + bare + strap, bare };
export type Foot = keyof typeof feet;

export const standing = (side: 'far' | 'near', drawing: string) => moved(side === 'far' ? -24 : 20, 227.6, drawing);
export const dressed = (wear: Wear) => moved(0, -2.4, dress(wear, 'side', chin));
/** neck, chest and hips, under any dress */
export const torso = form(blob([-20, 12], [8, 12], [27, 27], [27, 60], [32, 92], [24, 112], [-4, 115], [-30, 112], [-36, 92], [-32, 60], [-32, 28]), {
  ...skin,
  inner: fill(chin, shade, 'transform="translate(0 8)"'),
});
/** everything below the head but the arms */
export const body = (wear: Wear, foot: Foot) => standing('far', legs[foot]) + standing('near', legs[foot]) + dressed(wear);

/** a leg folded under her as she kneels, about the knee */
export const folded = form(blob([20, -20], [4, -17], [-15, -5], [-26, 10], [-25, 22], [-14, 27], [4, 26], [19, 18], [24, 0]), {
  ...skin,
  line: 2.3,
  shadeX: -3,
  shadeY: -3,
  inner: crease([-18, 6, 0.8], [-12, 15, 2.2], [-2, 19, 0.8]),
});

/** as she sits in the car, her hands in her lap */
const lap = { near: { ...near, joints: [near.joints[0], [50, 84], [14, 104]] }, far: { ...far, joints: [far.joints[0], [-52, 86], [-30, 108]] } } as const;
export const seated = [
  moved(-62, 176, legs.sandal) + moved(-22, 180, legs.sandal),
  upper(lap.far, 6.6),
  dress('pink', 'kneeling', chin),
  seatBelt('M30 32C18 66-8 104-46 128', 9) + seatBelt('M-52 130Q4 146 57 128', 9),
  frilled(lap.near, upper(lap.near, 7.7)),
  fore(lap.far, 6.9, true) + fore(lap.near, 7.8),
  handAt(lap.far, 'rest', 0.8) + handAt(lap.near, 'rest', 0.86),
].join('');
