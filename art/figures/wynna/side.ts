/** Wynna in three-quarter view, cut into the pictures of her clips. */
import { figure, worn } from '../../../src/characters/wynna/turned/rig.ts';
import { cut } from '../../workshop/artboard.ts';
import { group, moved } from '../../workshop/paint.ts';
import type { PictureId } from '../../workshop/picture.ts';
import { dress } from './clothes.ts';
import { eye, eyeAt, mouths } from './face.ts';
import { type HandPose, hands } from './hand.ts';
import { cutting, posed } from './placed.ts';
import { arms, body, dressed, feet, folded, handAt, seated, standing, torso } from './side-body.ts';
import { chin, face, hair } from './side-head.ts';

/**
 * Both come from one call. The takes below use no return value; what they make is found in
 * pictures, to which the last two assignments also write directly.
 */
const { pictures, take } = cutting();

export { pictures };

take('_wynnaFace', worn.face, face);
take('_wynnaHair', worn.hair, hair);
// The same drawing in another place: of stands after the spread and so replaces the one from
// worn.hair, while the other fields stay as they are.
take('_wynnaHairKneeling', { ...worn.hair, of: 'wynnaHairKneeling' }, hair);
take('_wynnaBody', worn.body, body('first', 'shoe'));

// One name finds both the place in worn and the drawing in arms, so the two must use the same
// keys. The const assertion keeps ids and names as literals, which lets both lookups be checked.
for (const [id, name] of [
  ['_wynnaArm', 'nearArm'],
  ['_wynnaForearm', 'nearFore'],
  ['_wynnaHandRest', 'nearHand'],
  ['_wynnaFarForearm', 'farFore'],
  ['_wynnaFarHandRest', 'farHand'],
] as const)
  take(id, worn[name], arms[name], true);

// further drawings of the same arm, for single acts
take('_wynnaArmRaised', worn.raisedArm, arms.nearArm, true);
take('_wynnaFarArmNo', posed(worn.farArm, 2), arms.farArm, true);
// The clap has a bent forearm of its own; the throw and the no share the straight one and differ
// in their frame, 4 and 5.
take('_wynnaFarForearmClap', posed(worn.farFore, 1), arms.farBent, true);
take('_wynnaFarForearmThrow', posed(worn.farFore, 4), arms.farFore, true);
take('_wynnaFarForearmNo', posed(worn.farFore, 5), arms.farFore, true);
take('_wynnaArmKneeling', { ...worn.nearArm, of: 'wynnaArmKneeling' }, arms.nearFrilled, true);
// Kneeling, both upper arms name the same of; this one adds start 2. Both fields must follow the
// spread to win over those of worn.farArm.
take('_wynnaFarArmRaised', { ...worn.farArm, of: 'wynnaArmKneeling', start: 2 }, arms.farArm, true);

// ---------- where her legs bend, she wears the dress alone
take('_wynnaDressFirst', worn.dress, dressed('first'));
take('_wynnaTorso', worn.torso, torso);
take('_wynnaFarShoe', worn.farFoot, standing('far', feet.shoe));
take('_wynnaShoe', worn.nearFoot, standing('near', feet.shoe));

// ---------- goodbye in the pink dress, and playing on her knees
take('_wynnaDress', { ...worn.dress, of: 'wynnaDress' }, dressed('pink'));
// The sandals stand as the shoes do, through the same standing, and are then shifted a little as a
// whole: 1.8 to the left here, 4.3 to the left and 1 up for the near one.
take('_wynnaFarSandal', posed(worn.farFoot, 0), moved(-1.8, 0, standing('far', feet.sandal)));
take('_wynnaSandal', posed(worn.nearFoot, 1), moved(-4.3, -1, standing('near', feet.sandal)));
take('_wynnaDressKneeling', { of: 'wynnaDressKneeling', x: 1.6, y: 111.4, sx: 1.56, sy: 1.512, kx: 1.3, ky: 0.8 }, dress('pink', 'kneeling', chin), true);
// No shift here, only the size of 0.96.
take('_wynnaThighKneeling', { of: 'wynnaThighKneeling', start: 1 }, moved(0, 0, folded, 0.96));
take('_wynnaSeated', { of: 'wynnaSeated', y: 130 }, seated, true);

// ---------- the near eye, mirrored, serves as the far one too
const near = (piece: string) => eyeAt(15.6, -47.7, -1.05, 1.01, piece);
/**
 * The frame says at which moment of worn.nearEye a piece is fitted: the parts of the open eye at
 * 0, the half-closed eye at 4, the closed lid and its lashes at 7. A piece fitted at another frame
 * than the one it is seen in would sit askew.
 */
const eyePictures: [PictureId, frame: number, piece: string][] = [
  ['_wynnaEyeball', 0, eye.white],
  ['_wynnaIris', 0, eye.iris],
  ['_wynnaPupil', 0, eye.pupil],
  ['_wynnaEyeOpen', 0, eye.open],
  ['_wynnaLowerLid', 0, eye.rim],
  ['_wynnaEyeHalf', 4, eye.half],
  ['_wynnaLid', 7, eye.lid],
  ['_wynnaLashes', 7, eye.lashes],
];
for (const [id, frame, piece] of eyePictures) take(id, posed(worn.nearEye, frame), near(piece), id === '_wynnaEyeHalf');
// Brow and worry need places of their own, about 42 units above the eye, and so are not in the
// list.
take('_wynnaBrow', worn.nearEye, eyeAt(17, -89.4, -1.05, 1.05, eye.brow));
take('_wynnaWorry', { ...worn.nearEye, of: 'wynnaNearEyeWorried' }, eyeAt(15.8, -89.2, -1.05, 0.94, eye.worry));

// ---------- her lips lie a little aslant
const lips = (drawing: string, wide = 0.92, tall = 1) => group(`translate(-22 -6) scale(${wide} ${tall})`, drawing);
// The scale works before the shift, so the middle of each mouth lands at -22, -6 however wide or
// tall it is made.
take('_wynnaMouthRest', worn.mouth, lips(mouths.rest));
take('_wynnaMouthLaugh', posed(worn.mouth, 1), lips(mouths.open, 1, 1.02));
take('_wynnaMouthSad', posed(worn.mouth, 3), lips(mouths.sad));
take('_wynnaMouthOpen', posed(worn.mouth, 5), lips(mouths.laugh, 0.95, 0.89));
take('_wynnaMouthNo', posed(worn.mouth, 7), lips(mouths.oh));
take('_wynnaMouthSmall', posed(worn.speech, 6), lips(mouths.round, 0.84, 0.84));

// ---------- gestures hang from the wrist like the hand at rest; what a finger says is drawn larger
const telling: readonly HandPose[] = ['thumb', 'point'];
/**
 * Each key is also a key of worn, and its beginning, near or far, chooses the arm; a new gesture
 * must keep to both. The satisfies clause checks ids and poses without widening them.
 */
const gestures = {
  farOpen: ['_wynnaHandSpeak', 'speak'],
  farWave: ['_wynnaHandWave', 'open'],
  farPush: ['_wynnaHandThrow', 'over'],
  farThumb: ['_wynnaHandThumb', 'thumb'],
  farFlat: ['_wynnaFarHandClap', 'flat'],
  nearFlat: ['_wynnaHandClap', 'flat'],
  nearSnap: ['_wynnaHandSnap', 'snap'],
  nearSnapped: ['_wynnaHandSnapped', 'open'],
  nearCheer: ['_wynnaHandCheer', 'open'],
  nearHold: ['_wynnaHandHold', 'grip'],
  nearNo: ['_wynnaHandNo', 'point'],
} as const satisfies Record<string, readonly [PictureId, HandPose]>;
// For example, farThumb is drawn on the far arm at 1.07, as thumb is in telling, and nearCheer on
// the near arm at 0.86. A key that doesn't begin with near counts as far. The cast is needed
// because Object.entries gives plain strings.
for (const [name, [id, pose]] of Object.entries(gestures))
  take(id, worn[name as keyof typeof gestures], handAt(name.startsWith('near') ? figure.near : figure.far, pose, telling.includes(pose) ? 1.07 : 0.86));
take('_wynnaHandClapMirrored', posed(worn.nearFlat, 11), handAt(figure.near, 'flat', 0.86), true);
take('_wynnaHandAtChin', { of: 'wynnaHand', start: 13 }, group('translate(-5 -11) rotate(-40) scale(.8)', hands.point), true);

// ---------- all of her in one picture, without eyes: as she is carried about, facing either way
const whole = [arms.farArm, arms.farFore, arms.farHand, body('first', 'shoe'), arms.nearArm, arms.nearFore, arms.nearHand, face, lips(mouths.rest), hair].join(
  '',
);
pictures._wynnaHeld = cut('_wynnaHeld', whole, [0.5, 0, 0, 0.5, -132.7, -202.8]);
// Here x runs backwards from 136.3. The two pictures mirror each other over a width of 538 pixels:
// 0.5 * 538 - 132.7 is 136.3, just where this one begins.
pictures._wynnaHeldMirrored = cut('_wynnaHeldMirrored', whole, [-0.5, 0, 0, 0.5, 136.3, -202.8]);
