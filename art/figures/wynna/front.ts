/** Wynna from the front, cut into the pictures of her clips. */
import { front } from '../../../src/characters/wynna/front/places';
import { group, moved } from '../../workshop/paint';
import type { PictureId } from '../../workshop/picture';
import { dress } from './clothes';
import { eye, eyeAt, mouths } from './face';
import { body, forearm, joints, sandal, torso, upperArm } from './front-body';
import { chin, head } from './front-head';
import { type HandPose, hands } from './hand';
import { shin, thigh } from './leg';
import { cutting, posed } from './placed';
import { feet } from './side-body';

const { pictures, take } = cutting();

export { pictures };

const [shoulder, elbow, wrist] = joints.near;
const arms = { near: upperArm(shoulder, elbow), far: upperArm(joints.far[0], joints.far[1]), fore: forearm(elbow, wrist) };
/** turned to the right, its ankle at 0, 0 */
const footOnBall = (drawing: string) => group('translate(11.4 5.4) rotate(35) scale(-.62 .62)', drawing);
take('_203a', front.face, head);
take('_217a', front.nearArm, arms.near, true);
take('_216a', front.farArm, arms.far, true);
take('_206a', front.firstNearArm, arms.near, true);
take('_207a', front.firstFarArm, arms.far, true);
for (const [id, start] of [
  ['_205a', 0],
  ['_222a', 1],
  ['_509a', 3],
] as const)
  take(id, { ...front.nearFore, of: 'hand', start }, arms.fore, true);
take('_598a', posed(front.nearFore, 7), arms.fore, true);

// ---------- clothes
take('_209a', front.firstBody, body('first'));
take('_218a', front.body, body('pink'));
take('_227a', front.shod, body('pink', true));
take('dfkjghjkjdf', front.body, sandal('sole'));
take('klmfdglk', front.body, sandal('strap'));
take('Bitmap25', { of: 'B_leg3', start: 4 }, footOnBall(feet.sandal));
take('_233a', { of: 'B_leg3', start: 1 }, group('translate(0 -2) scale(.94)', footOnBall(feet.bare)));
take('_231a', front.dress, dress('pink', 'front', chin));
take('_232a', front.torso, torso, true);
take('_399a', { ...front.torso, of: 'c_body' }, torso, true);

take('_58a', { of: 'legfull01' }, thigh);
take('_59a', { of: 'legfull01' }, shin);

// ---------- the left eye as seen; the right one is its mirror image
const at = (piece: string) => eyeAt(-37, -45.5, 1.02, 0.99, piece);
const eyePictures: [PictureId, frame: number, piece: string][] = [
  ['_20pngxcsds', 0, eye.white],
  ['_20', 0, eye.iris + eye.pupil],
  ['_21', 0, eye.rim],
  ['_16pngxcxc', 0, eye.open],
  ['_17pngxcxcx', 4, eye.half],
  ['_18pngzxczxc', 7, eye.lid + eye.lashes],
];
for (const [id, frame, piece] of eyePictures) take(id, posed(front.eyes, frame), at(piece), frame > 0);
take('_15pngzxczxc', front.eyes, moved(-36.4, -87, eye.brow));
take('_212a', { ...front.eyes, of: 'Babyst4tense' }, moved(-37, -84, eye.worry));

// ---------- mouths
const mouthPictures: [PictureId, frame: number, piece: string][] = [
  ['_211a', 0, mouths.sad],
  ['_208a', 1, mouths.rest],
  ['_226a', 3, mouths.speak],
  ['_210a', 7, mouths.laugh],
  ['_220a', 8, mouths.round],
  ['_225a', 10, mouths.kiss],
  ['_221a', 15, group('scale(.94)', mouths.oh)],
];
for (const [id, frame, piece] of mouthPictures) take(id, posed(front.mouth, frame), moved(0, -3.4, piece));

// ---------- hands, as near to the wrist as their pictures allow
type Hanging = [PictureId, frame: number, pose: HandPose, x: number, y: number, turn: number, size: number];
const handPictures: Hanging[] = [
  ['_204a', 0, 'rest', 4.6, -13, 9, 0.9],
  ['_215a', 1, 'flat', 4.8, -11, 16, 0.99],
  ['_402a', 2, 'open', 5, -12.8, 7, 0.88],
  ['_214a', 5, 'flat', 6.2, -15, 18, 1],
  ['_213a', 8, 'point', 5.4, -9.2, 42, 0.82],
  ['_219a', 10, 'speak', 1.4, -8.4, 30, 0.78],
  ['Bitmap40', 6, 'flat', 7.4, -13, 0, 0.9],
  ['_310a', 12, 'grip', 4.8, -12, 0, 0.98],
  ['_599a', 13, 'grip', 3.2, -14, 20, 0.98],
  ['_596a', 14, 'grip', 2.2, -14, 0, 0.9],
  ['_597a', 15, 'open', 5.6, -12, -46, 0.84],
];
const otherHands: Hanging[] = [
  ['_224a', 0, 'rest', 4.6, -13, 9, 0.9],
  ['_506a', 4, 'pinch', 4.6, -13, 10, 0.78],
  ['_601a', 9, 'straight', 8.6, -8, 0, 0.84],
  ['_398a', 11, 'grip', 6, -6, 0, 0.66],
  ['_223a', 14, 'flat', 7, -14, 2, 1.02],
];
const hang = (id: PictureId, of: string, start: number, pose: HandPose, x: number, y: number, turn: number, size: number) =>
  take(id, { of, start }, group(`translate(${x} ${y}) rotate(${turn}) scale(${size})`, hands[pose]), true);
for (const [id, ...how] of handPictures) hang(id, 'c_finger_1', ...how);
for (const [id, ...how] of otherHands) hang(id, 'c_finger', ...how);
