/** What Matt wears from the side besides his first outfit: nothing, a nappy, the purple shirt, the yellow one; over the same joints. */
import { blob, brush, line, type Touch } from '../../workshop/curve';
import { place, under } from '../../workshop/matrix';
import { fill, form, type Look, limb, moved, stroke } from '../../workshop/paint';
import { clothIn } from '../../workshop/palette';
import { denim, matt, skin, line as thick } from './look';
import { shoe, sock } from './shoe';
import { joints, star } from './side-body';

type Joint = readonly [x: number, y: number];
/**
 * Runs from the body outwards: hip, knee, ankle or shoulder, elbow, wrist. The helpers below pick
 * joints by position, so a limb listed the other way round would swap its thick and thin ends.
 */
type Limb = readonly [root: Joint, bend: Joint, end: Joint];
const pen =
  (colour: string) =>
  (...touches: Touch[]) =>
    fill(brush(...touches), colour);

// ---------- bare
// biome-ignore format: neck, belly, seat, back
const trunk = blob([-22, 10], [6, 14], [26, 12], [38, 28], [43, 52], [51, 80], [55, 106], [46, 130], [20, 148],
  [-18, 172], [-46, 175], [-72, 164], [-79, 136], [-66, 104], [-54, 76], [-42, 36]);
const navel = matt.crease([18, 100, 1], [23, 103, 3.4], [28, 100, 1]);
/**
 * Takes only the upper half of the leg: one radius at the hip, one at the knee. The shin is a
 * piece of its own, because the leg bends between them.
 */
const bareThigh = ([hip, knee]: Limb, from: number, to: number) => limb(hip, knee, from, to, { ...skin, closed: true, shadeX: -3, shadeY: -6 });
/**
 * Both shins narrow to the same 11.4 at the ankle, whatever their radius at the knee (16.4 far, 18
 * near).
 */
const bareShin = ([, knee, ankle]: Limb, radius: number) => limb(knee, ankle, radius, 11.4, { ...skin, closed: true, bulge: 1.08 });
const upperArm = ([shoulder, elbow]: Limb, radius: number) => limb(shoulder, elbow, radius, radius, { ...skin, closed: true });
/**
 * Every piece is finished markup over the shared joints, so pieces can be stacked by plain
 * joining. Those on the far side are a little thinner than their near twins, for instance 11
 * against 12.4 for the upper arms.
 */
export const bare = {
  farThigh: bareThigh(joints.farLeg, 20, 17),
  farShin: bareShin(joints.farLeg, 16.4),
  farArm: upperArm(joints.farArm, 11),
  body: form(trunk, { ...skin, inner: navel }),
  nearArm: upperArm(joints.nearArm, 12.4),
  nearThigh: bareThigh(joints.nearLeg, 24, 19),
  nearShin: bareShin(joints.nearLeg, 18),
};

// ---------- the nappy: round his hips, over the thigh that comes out of it, and its waist band on top
const cotton = clothIn('white', { line: thick });
// biome-ignore format: an outline a line
const pad = blob([-72, 112, 'c'], [-14, 120], [54, 108, 'c'], [55, 122], [42, 138], [18, 153], [-14, 174], [-48, 177], [-75, 166], [-80, 138]);
// biome-ignore format: an outline a line
const side = blob([-72, 112, 'c'], [-34, 118], [0, 118, 'c'], [8, 134], [2, 152], [-10, 175, 'c'], [-48, 177], [-75, 166], [-80, 138]);
/**
 * Follows the leg edge of the side piece, from [0, 118] down to [-10, 175], a few units off at
 * most. If that edge is moved, this line has to move with it.
 */
const cuff = stroke(line([3, 121], [9, 135], [3, 152], [-8, 174]), '#8FD3F2', 3.4);
// biome-ignore format: an outline a line
const band = blob([-74, 104, 'c'], [-16, 113], [54, 101, 'c'], [56, 115, 'c'], [-14, 128], [-78, 118, 'c']);
/**
 * The shade is set to undefined after the spread, since an earlier entry would be overwritten by
 * the cloth's own. The star sits within the tab, which reaches from 4 to 31 across and from 106 to
 * 124 down.
 */
const tab =
  form(blob([6, 110], [28, 106], [31, 113], [28, 121], [7, 124], [4, 117]), { ...clothIn('sky', { line: 2.2 }), shade: undefined }) + star(18, 115, 5);
const creases = pen('#D5E2EE');
const clean = creases([-70, 142, 1], [-48, 150, 3], [-30, 146, 1]) + creases([-60, 160, 1], [-40, 166, 3], [-22, 160, 1]);
const stain = fill(blob([-74, 140], [-52, 134], [-26, 144], [-14, 160], [-30, 176], [-60, 178], [-80, 162]), '#D9B36A', 'opacity=".85"');
/**
 * Painted from bottom to top: the wide stain, the smaller darker one, then the same creases as on
 * the fresh nappy, so that the folds stay visible over the stains.
 */
const soiled = stain + fill(blob([-62, 152], [-44, 148], [-32, 158], [-42, 170], [-60, 168]), '#B98A45', 'opacity=".7"') + clean;
/**
 * Pad and side get the same marks at the same coordinates, so the marks go on unbroken where the
 * side lies over the pad. The cuff comes after them and belongs to the side alone; the band takes
 * no marks.
 */
const nappy = (inner: string) => ({
  pad: form(pad, { ...cotton, inner }),
  side: form(side, { ...cotton, inner: inner + cuff }),
  band: form(band, { ...cotton }) + tab,
});
/**
 * Both have the same outlines and an identical band; only the marks on pad and side differ. That
 * lets the dirty pieces stand in for the fresh ones on the same parts.
 */
export const nappies = { clean: nappy(clean), dirty: nappy(soiled) };
const behind = blob([-62, 120], [-20, 108], [30, 110], [44, 130], [24, 150], [-30, 158], [-62, 150]);
/** what is seen of his hips behind the legs */
const narrow = blob([-52, 124], [-20, 113], [24, 114], [33, 130], [18, 145], [-28, 151], [-52, 146]);
/**
 * The fill stands after the spread in order to replace the cloth's own colour.
 */
export const backs = { nappy: form(narrow, { ...cotton, fill: '#E6EEF5' }), jeans: form(behind, { ...denim, fill: '#4A7FD6' }) };

// ---------- shirt, sleeves, trousers
interface Outfit {
  cloth: Look;
  trousers: Look;
  /**
   * Colour of the collar, the shirt's hem and the sleeve edges.
   */
  trim: string;
  /**
   * Finished markup, already moved to its spot on the chest. It is added after the whole shirt, so
   * it lies over cloth and hems.
   */
  motif: string;
  /**
   * Colour of the line across the end of each trouser leg.
   */
  seam: string;
}
// biome-ignore format: neck, front, hem, back
const top = blob([-24, 9, 'c'], [4, 17], [28, 9, 'c'], [40, 28], [46, 54], [54, 82], [58, 106], [55, 120, 'c'], [-12, 131], [-76, 121, 'c'],
  [-73, 102], [-57, 76], [-43, 38]);
// biome-ignore format: an outline a line
const nearSleeve = blob([-48, 24], [-30, 28], [-22, 46], [-34, 74, 'c'], [-52, 78], [-72, 66, 'c'], [-64, 42]);
// biome-ignore format: an outline a line
const farSleeve = blob([26, 22], [42, 28], [58, 46], [66, 62, 'c'], [54, 72], [36, 74, 'c'], [22, 50]);
// biome-ignore format: waist, belly, seat
const seat = blob([-70, 108, 'c'], [-10, 116], [54, 106, 'c'], [56, 120], [42, 136], [14, 152], [-16, 177], [-47, 181], [-77, 169], [-84, 138]);
/**
 * At 0 it gives the first joint, at 1 the second. From [10, 0] to [20, 50] with 0.62 it gives
 * [16.2, 31].
 */
const part = ([x, y]: Joint, [u, v]: Joint, t: number): Joint => [x + (u - x) * t, y + (v - y) * t];

/**
 * Cuts one outfit over the same joints as the bare pieces. Only colours and motif come from
 * outside, so all outfits share their outlines and can replace each other.
 */
function dressed({ cloth, trousers, trim, motif, seam }: Outfit) {
  const [white, light] = [pen(trim), pen(seam)];
  const look = { ...trousers, closed: true, shadeX: -3, shadeY: -6 };
  const thigh = ([hip, knee]: Limb, from: number, to: number) => limb(hip, knee, from, to, look);
  // The trouser leg ends 62 hundredths of the way down the shin and narrows to 0.8 of its radius,
  // from 22 to 17.6 on the near leg. Below that the bare shin must be drawn separately. The hem
  // line runs 30 to either side of the leg's end, wider than the leg, so that it reaches both
  // edges.
  const leg = ([, knee, ankle]: Limb, radius: number) => {
    const [x, y] = part(knee, ankle, 0.62);
    return limb(knee, [x, y], radius, radius * 0.8, { ...look, bulge: 1, inner: light([x - 30, y + 6, 4], [x, y + 10, 4.4], [x + 30, y + 5, 4]) });
  };
  // The order of the keys is the order of painting, because the values are joined into one drawing
  // below: far leg, seat, near leg on top.
  const parts = {
    farThigh: thigh(joints.farLeg, 23, 20.4),
    farShin: leg(joints.farLeg, 20),
    seat: form(seat, trousers),
    nearThigh: thigh(joints.nearLeg, 27, 22.4),
    nearShin: leg(joints.nearLeg, 22),
  };
  const collar = white([-26, 11, 7], [4, 21, 7], [30, 11, 7]);
  // The pieces are handed out singly as well as joined, since some pictures hold the whole
  // trousers and others just a shin or a thigh. Each arm is the bare upper arm with the sleeve
  // painted over it.
  return {
    ...parts,
    trousers: Object.values(parts).join(''),
    shirt: form(top, { ...cloth, inner: collar + white([-80, 115, 6], [-12, 125, 6.4], [60, 114, 6]) }) + motif,
    nearArm: upperArm(joints.nearArm, 12.4) + form(nearSleeve, { ...cloth, inner: white([-74, 61, 5.4], [-52, 72, 5.8], [-30, 69, 5.4]) }),
    farArm: upperArm(joints.farArm, 11) + form(farSleeve, { ...cloth, inner: white([68, 57, 5], [52, 67, 5.4], [32, 69, 5]) }),
  };
}
const cloud = blob([-14, 7], [-18, 0], [-11, -6], [-5, -13], [5, -12], [10, -5], [18, -1], [16, 7], [0, 8.6]);
export const outfits = {
  /** the one he doesn't like */
  purple: dressed({
    cloth: clothIn('violet', { line: thick }),
    trousers: clothIn('lilac', { line: thick, fill: '#8C79B8', shade: '#6E5C9C', ink: '#453466' }),
    trim: '#F3ECFF',
    seam: '#B9A9DD',
    motif: moved(10, 76, form(cloud, { fill: '#F3ECFF', ink: '#4B3590', line: 2 })),
  }),
  yellow: dressed({ cloth: clothIn('sun', { line: thick }), trousers: denim, trim: '#FFFDF8', seam: '#A9C8F7', motif: star(10, 76, 15, '#FFFDF8', '#A8691C') }),
};
/** folds of the purple shirt where he pulls at it */
const { ink: violet } = clothIn('violet');
/**
 * Drawn about their own middle and not over his joints, roughly 100 units high, so they have to be
 * placed by whoever uses them.
 */
export const folds = {
  narrow: form(blob([0, -50, 'c'], [5, -20], [4, 20], [1, 50, 'c'], [-4, 18], [-3, -20]), { ...clothIn('violet', { line: 1.6 }), shadeX: -2 }),
  wide: form(blob([-8, -48, 'c'], [10, -34], [26, 4], [20, 46, 'c'], [-2, 34], [-20, 40, 'c'], [-24, 0]), {
    ...clothIn('violet', { line: thick }),
    inner: pen(violet!)([-6, -44, 0.8], [2, -6, 3], [-4, 32, 0.8]) + pen(violet!)([0, -40, 0.8], [14, 2, 2.6], [12, 36, 0.8]),
  }),
};
/** nape and collar, for where the shirt leaves his neck free */
export const neck = form(blob([-22, -4], [22, -4], [24, 12], [2, 21], [-22, 12]), skin) + fill(brush([-20, 12, 4], [2, 19, 5], [22, 11, 4]), '#FFFDF8');

// ---------- feet
const ankle = ([, , [x, y]]: Limb, rot: number, size: number) => place({ x, y, sx: size, sy: size, rot });
/**
 * Each foot hangs on the last joint of its leg; the far one is smaller, 0.8 against 0.94.
 */
const places = { near: ankle(joints.nearLeg, 14, 0.94), far: ankle(joints.farLeg, 24, 0.8) };
/**
 * Any drawing of a foot can be put through near or far, shoe and sock alike. The bare placements
 * are handed out too, because the far sock's place is worked out from them.
 */
export const feet = { near: (drawing: string) => under(places.near, drawing), far: (drawing: string) => under(places.far, drawing), place: places, shoe, sock };
