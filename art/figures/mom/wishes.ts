/** Mom as others think of her: one bold shape each, for a thought bubble as large as a thumb. */
import { line, roundedBox } from '../../workshop/curve';
import { mouths } from '../../workshop/grown-up';
import { type Matrix, under } from '../../workshop/matrix';
import { fill, form, stroke } from '../../workshop/paint';
import { toyIn } from '../../workshop/palette';
import { type PictureId, picture } from '../../workshop/picture';
import { type Arm, forearm, openHand, upperArm } from './arms';
import { whole } from './standing';

const lifted: Arm = [
  [45, 72],
  [98, 82],
  [124, 26],
];
const waving = upperArm(lifted, true) + forearm(lifted) + openHand(lifted, 1, 12);
const goodbye = whole(waving, mouths.laugh);

/** an open doorway behind her, and light in it */
const doorway = (tone: 'sky' | 'teal') =>
  form(roundedBox(-154, -256, 334, 700, 70), { ...toyIn(tone, 6), inner: fill(roundedBox(-128, -230, 282, 700, 48), '#FFF9E2') }) +
  stroke(line([-128, 330], [154, 330]), '#E6D6A8', 5);

const shown = (id: PictureId, at: Matrix, art: string) => ({ [id]: picture(id, under(at, art), true) });
export const pictures = {
  ...shown('_299a', [1.2, 0, 0, 1.2, 292, 318], doorway('sky') + goodbye),
  ...shown('_135a', [0.92, 0, 0, 0.92, 188, 216], goodbye),
  ...shown('Bitmap11', [0.5, 0, 0, 0.5, 196, 126], doorway('teal') + goodbye),
};
