/** Wynna from the front, cut into the pictures of her clips. */
import { front } from '../../../src/characters/wynna/front/places.ts';
import { group, moved } from '../../workshop/paint.ts';
import type { PictureId } from '../../workshop/picture.ts';
import { dress } from './clothes.ts';
import { eye, eyeAt, mouths } from './face.ts';
import { body, forearm, joints, sandal, torso, upperArm } from './front-body.ts';
import { chin, head } from './front-head.ts';
import { type HandPose, hands } from './hand.ts';
import { shin, thigh } from './leg.ts';
import { cutting, posed } from './placed.ts';
import { feet } from './side-body.ts';

/**
 * Every call of take below fills this one object while the module loads. An id taken twice throws,
 * and so does a part that doesn't show the picture at the given frame.
 */
const { pictures, take } = cutting();

export { pictures };

const [shoulder, elbow, wrist] = joints.near;
const arms = { near: upperArm(shoulder, elbow), far: upperArm(joints.far[0], joints.far[1]), fore: forearm(elbow, wrist) };
/** turned to the right, its ankle at 0, 0 */
const footOnBall = (drawing: string) => group('translate(11.4 5.4) rotate(35) scale(-.62 .62)', drawing);
take('_wynnaFrontHead', front.face, head);
take('_wynnaFrontArm', front.nearArm, arms.near, true);
take('_wynnaFrontFarArm', front.farArm, arms.far, true);
// The drawing is the same as for the picture without First, but it is cut for another place, so it
// needs an id of its own.
take('_wynnaFrontArmFirst', front.firstNearArm, arms.near, true);
take('_wynnaFrontFarArmFirst', front.firstFarArm, arms.far, true);
// The spread keeps the rest of the near forearm's placing and replaces only clip and frame, so one
// drawing is cut to fit each of these frames.
for (const [id, start] of [
  ['_wynnaFrontForearm', 0],
  ['_wynnaFrontForearmKiss', 1],
  ['_wynnaFrontForearmGlass', 3],
] as const)
  take(id, { ...front.nearFore, of: 'wynnaFrontForearmDancing', start }, arms.fore, true);
take('_wynnaFrontForearmBall', posed(front.nearFore, 7), arms.fore, true);

// ---------- clothes
take('_wynnaFrontBodyFirst', front.firstBody, body('first'));
take('_wynnaFrontBody', front.body, body('pink'));
// Here the sandals are part of the picture, soles under the legs and straps over them; the next
// two pictures hold one sandal's sole and strap alone, at the place of the barefoot body.
take('_wynnaFrontBodyNursery', front.shod, body('pink', true));
take('_sandalSole', front.body, sandal('sole'));
take('_sandalStrap', front.body, sandal('strap'));
take('_wynnaSandalFoot', { of: 'wynnaFrontFoot', start: 4 }, footOnBall(feet.sandal));
// The outer scale works on the foot already made smaller, so it ends at .62 × .94, about .58 of
// its drawn size.
take('_wynnaBareFoot', { of: 'wynnaFrontFoot', start: 1 }, group('translate(0 -2) scale(.94)', footOnBall(feet.bare)));
take('_wynnaFrontDress', front.dress, dress('pink', 'front', chin));
take('_wynnaFrontTorso', front.torso, torso, true);
take('_wynnaFrontTorsoDancing', { ...front.torso, of: 'wynnaFrontTorsoDancing' }, torso, true);

take('_wynnaThigh', { of: 'wynnaFrontLeg' }, thigh);
take('_wynnaShin', { of: 'wynnaFrontLeg' }, shin);

// ---------- the left eye as seen; the right one is its mirror image
const at = (piece: string) => eyeAt(-37, -45.5, 1.02, 0.99, piece);
/**
 * The frame must be one at which the clip of the eyes shows that picture. The pieces are drawn
 * about the eye's own middle and then put in place: the lash point 20, -5 lands at -37 + 20.4 and
 * -45.5 - 4.95, which is -16.6, -50.45.
 */
const eyePictures: [PictureId, frame: number, piece: string][] = [
  ['_wynnaFrontEyeball', 0, eye.white],
  ['_wynnaFrontPupil', 0, eye.iris + eye.pupil],
  ['_wynnaFrontLowerLid', 0, eye.rim],
  ['_wynnaFrontEyeOpen', 0, eye.open],
  ['_wynnaFrontEyeHalf', 4, eye.half],
  ['_wynnaFrontEyeShut', 7, eye.lid + eye.lashes],
];
for (const [id, frame, piece] of eyePictures) take(id, posed(front.eyes, frame), at(piece), frame > 0);
// Both brows stand where the whole figure has them, at the same numbers; change them in both or
// the clips and the whole drawings differ.
take('_wynnaFrontBrow', front.eyes, moved(-36.4, -87, eye.brow));
take('_wynnaFrontWorry', { ...front.eyes, of: 'wynnaEyesTense' }, moved(-37, -84, eye.worry));

// ---------- mouths
const mouthPictures: [PictureId, frame: number, piece: string][] = [
  ['_wynnaFrontMouthSad', 0, mouths.sad],
  ['_wynnaFrontMouthRest', 1, mouths.rest],
  ['_wynnaFrontMouthSpeak', 3, mouths.speak],
  ['_wynnaFrontMouthLaugh', 7, mouths.laugh],
  ['_wynnaFrontMouthRound', 8, mouths.round],
  ['_wynnaFrontMouthKiss', 10, mouths.kiss],
  ['_wynnaFrontMouthOh', 15, group('scale(.94)', mouths.oh)],
];
// The shift of -3.4 is also that of the whole portrait, so keep the two alike.
for (const [id, frame, piece] of mouthPictures) take(id, posed(front.mouth, frame), moved(0, -3.4, piece));

// ---------- hands, as near to the wrist as their pictures allow
type Hanging = [PictureId, frame: number, pose: HandPose, x: number, y: number, turn: number, size: number];
/**
 * The frame picks the moment in the clip, so the order of rows is free. The last four numbers set
 * where the wrist comes, the turn in degrees and the size.
 */
const handPictures: Hanging[] = [
  ['_wynnaFrontHandRest', 0, 'rest', 4.6, -13, 9, 0.9],
  ['_wynnaFrontHandClap', 1, 'flat', 4.8, -11, 16, 0.99],
  ['_wynnaFrontHandWave', 2, 'open', 5, -12.8, 7, 0.88],
  ['_wynnaFrontFarHandClap', 5, 'flat', 6.2, -15, 18, 1],
  ['_wynnaFrontHandThink', 8, 'point', 5.4, -9.2, 42, 0.82],
  ['_wynnaFrontHandSpeak', 10, 'speak', 1.4, -8.4, 30, 0.78],
  ['_wynnaFrontHandMe', 6, 'flat', 7.4, -13, 0, 0.9],
  ['_wynnaFrontHandHandle', 12, 'grip', 4.8, -12, 0, 0.98],
  ['_wynnaFrontHandBall', 13, 'grip', 3.2, -14, 20, 0.98],
  ['_wynnaFrontHandCheer', 14, 'grip', 2.2, -14, 0, 0.9],
  ['_wynnaFrontHandThrown', 15, 'open', 5.6, -12, -46, 0.84],
];
/**
 * These frames count in the dancing clip: 14 is the kiss here, but the cheer in the list above.
 * The resting hand has the same numbers in both, yet is cut once for each clip.
 */
const otherHands: Hanging[] = [
  ['_wynnaFrontHandRestDancing', 0, 'rest', 4.6, -13, 9, 0.9],
  ['_wynnaFrontHandPinch', 4, 'pinch', 4.6, -13, 10, 0.78],
  ['_wynnaFrontHandDance', 9, 'straight', 8.6, -8, 0, 0.84],
  ['_wynnaFrontHandHoop', 11, 'grip', 6, -6, 0, 0.66],
  ['_wynnaFrontHandKiss', 14, 'flat', 7, -14, 2, 1.02],
];
/**
 * The hand is scaled, then turned about its wrist, then moved. With the numbers of the resting
 * hand, a point 20 below the wrist comes to 0, 18, turns by 9 degrees to -2.8, 17.8 and ends at
 * 1.8, 4.8; a positive turn thus swings the fingers to the left.
 */
const hang = (id: PictureId, of: string, start: number, pose: HandPose, x: number, y: number, turn: number, size: number) =>
  take(id, { of, start }, group(`translate(${x} ${y}) rotate(${turn}) scale(${size})`, hands[pose]), true);
// The rest of a row is passed on by position, so its order must match the parameters of hang; two
// numbers swapped would still compile.
for (const [id, ...how] of handPictures) hang(id, 'wynnaFrontHand', ...how);
for (const [id, ...how] of otherHands) hang(id, 'wynnaFrontHandDancing', ...how);
