/** Wynna in three-quarter view, cut into the pictures of her clips. */
import { figure, worn } from '../../../src/characters/wynna/turned/rig';
import { cut } from '../../workshop/artboard';
import { group, moved } from '../../workshop/paint';
import type { PictureId } from '../../workshop/picture';
import { dress } from './clothes';
import { eye, eyeAt, mouths } from './face';
import { type HandPose, hands } from './hand';
import { cutting, posed } from './placed';
import { arms, body, dressed, feet, folded, handAt, seated, standing, torso } from './side-body';
import { chin, face, hair } from './side-head';

const { pictures, take } = cutting();

export { pictures };

take('_9a', worn.face, face);
take('_52a', worn.hair, hair);
take('_8a', { ...worn.hair, of: 'bhair01copy2' }, hair);
take('_2a', worn.body, body('first', 'shoe'));

for (const [id, name] of [
  ['_5a', 'nearArm'],
  ['_3a', 'nearFore'],
  ['_4a', 'nearHand'],
  ['_6a', 'farFore'],
  ['_7a', 'farHand'],
] as const)
  take(id, worn[name], arms[name], true);

// further drawings of the same arm, for single acts
take('_55a', worn.raisedArm, arms.nearArm, true);
take('_34a', posed(worn.farArm, 2), arms.farArm, true);
take('_15a', posed(worn.farFore, 1), arms.farBent, true);
take('_20a', posed(worn.farFore, 4), arms.farFore, true);
take('_33a', posed(worn.farFore, 5), arms.farFore, true);
take('_388a', { ...worn.nearArm, of: 'barmsimplecopy' }, arms.nearFrilled, true);
take('_663a', { ...worn.farArm, of: 'barmsimplecopy', start: 2 }, arms.farArm, true);

// ---------- where her legs bend, she wears the dress alone
take('_56a', worn.dress, dressed('first'));
take('_57a', worn.torso, torso);
take('_60a', worn.farFoot, standing('far', feet.shoe));
take('_61a', worn.nearFoot, standing('near', feet.shoe));

// ---------- goodbye in the pink dress, and playing on her knees
take('_678a', { ...worn.dress, of: 'Baby34Dresssimplecopy2' }, dressed('pink'));
take('_679a', posed(worn.farFoot, 0), moved(-1.8, 0, standing('far', feet.sandal)));
take('_680a', posed(worn.nearFoot, 1), moved(-4.3, -1, standing('near', feet.sandal)));
take('_389a', { of: 'Baby34Dresssimplecopy', x: 1.6, y: 111.4, sx: 1.56, sy: 1.512, kx: 1.3, ky: 0.8 }, dress('pink', 'kneeling', chin), true);
take('_390a', { of: 'B_leg1copy2', start: 1 }, moved(0, 0, folded, 0.96));
take('Bitmap24', { of: 'Tween12', y: 130 }, seated, true);

// ---------- the near eye, mirrored, serves as the far one too
const near = (piece: string) => eyeAt(15.6, -47.7, -1.05, 1.01, piece);
const eyePictures: [PictureId, frame: number, piece: string][] = [
  ['_60pngffg', 0, eye.white],
  ['_59pngxcvcxv', 0, eye.iris],
  ['_84pngxcxvxcv', 0, eye.pupil],
  ['_85pngxcv', 0, eye.open],
  ['_58pngvffv', 0, eye.rim],
  ['_66', 4, eye.half],
  ['_69_1', 7, eye.lid],
  ['_68_1', 7, eye.lashes],
];
for (const [id, frame, piece] of eyePictures) take(id, posed(worn.eye2, frame), near(piece), id === '_66');
take('_15pngxcxc', worn.eye2, eyeAt(17, -89.4, -1.05, 1.05, eye.brow));
take('_13a', { ...worn.eye2, of: 'Eyeblinkwacthtense1' }, eyeAt(15.8, -89.2, -1.05, 0.94, eye.worry));

// ---------- her lips lie a little aslant
const lips = (drawing: string, wide = 0.92, tall = 1) => group(`translate(-22 -6) scale(${wide} ${tall})`, drawing);
take('_10a', worn.mouth, lips(mouths.rest));
take('_11a', posed(worn.mouth, 1), lips(mouths.open, 1, 1.02));
take('_12a', posed(worn.mouth, 3), lips(mouths.sad));
take('_18a', posed(worn.mouth, 5), lips(mouths.laugh, 0.95, 0.89));
take('_30a', posed(worn.mouth, 7), lips(mouths.oh));
take('_29a', posed(worn.speech, 6), lips(mouths.round, 0.84, 0.84));

// ---------- gestures hang from the wrist like the hand at rest; what a finger says is drawn larger
const telling: readonly HandPose[] = ['thumb', 'point'];
const gestures = {
  farOpen: ['_28a', 'speak'],
  farWave: ['_32a', 'open'],
  farPush: ['_21a', 'over'],
  farThumb: ['_27a', 'thumb'],
  farFlat: ['_16a', 'flat'],
  nearFlat: ['_17a', 'flat'],
  nearSnap: ['_62a', 'snap'],
  nearSnapped: ['_63a', 'open'],
  nearCheer: ['_54a', 'open'],
  nearHold: ['_19a', 'grip'],
  nearNo: ['_53a', 'point'],
} as const satisfies Record<string, readonly [PictureId, HandPose]>;
for (const [name, [id, pose]] of Object.entries(gestures))
  take(id, worn[name as keyof typeof gestures], handAt(name.startsWith('near') ? figure.near : figure.far, pose, telling.includes(pose) ? 1.07 : 0.86));
take('_391a', posed(worn.nearFlat, 11), handAt(figure.near, 'flat', 0.86), true);
take('_392a', { of: 'bpaw_1', start: 13 }, group('translate(-5 -11) rotate(-40) scale(.8)', hands.point), true);

// ---------- all of her in one picture, without eyes: as she is carried about, facing either way
const whole = [arms.farArm, arms.farFore, arms.farHand, body('first', 'shoe'), arms.nearArm, arms.nearFore, arms.nearHand, face, lips(mouths.rest), hair].join(
  '',
);
pictures.Bitmap4 = cut('Bitmap4', whole, [0.5, 0, 0, 0.5, -132.7, -202.8]);
pictures.Bitmap5 = cut('Bitmap5', whole, [-0.5, 0, 0, 0.5, 136.3, -202.8]);
