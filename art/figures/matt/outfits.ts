/** Matt's other clothes from the side, cut for the same parts as his first ones. */
import { artboard, filled } from '../../workshop/artboard';
import { type Corner, corner, inverse, type Matrix, multiply, place, placementOf, under } from '../../workshop/matrix';
import type { PictureId } from '../../workshop/picture';
import { backs, bare, feet, folds, nappies, neck, outfits } from './clothes';
import { layers } from './side-body';
import { lying, rests } from './side-rig';

const board = artboard(lying);
// The rests are registered before the poses, as every row below names one of these parts.
for (const [name, placement] of Object.entries(rests)) board.rest(name, placement);
const { purple, yellow } = outfits;
type Row = readonly [part: keyof typeof rests, id: PictureId, layer: string];
/**
 * One part may have many pictures, and one drawing may serve two ids, as the yellow far sleeve
 * does. The type ties each part to a key of the rests, so a misspelt one fails when types are
 * checked.
 */
const rows: readonly Row[] = [
  ['body', '_153a', bare.body],
  ['nearArm', '_167a', bare.nearArm],
  ['farArm', '_168a', bare.farArm],
  ['nearThigh', '_175a', bare.nearThigh],
  ['nearShin', '_174a', bare.nearShin],
  ['farThigh', '_176a', bare.farThigh],
  ['farShin', '_173a', bare.farShin],
  ['nearArm', '_185a', purple.nearArm],
  ['farArm', '_186a', purple.farArm],
  ['nearArm', '_150a', yellow.nearArm],
  ['farArm', '_149a', yellow.farArm],
  ['farArm', '_187a', yellow.farArm],
  // trousers go with the trunk, or a piece with each shin
  ['body', '_181a', purple.trousers],
  ['body', '_182a', yellow.trousers],
  ['nearShin', '_194a', yellow.nearShin],
  ['farShin', '_195a', yellow.farShin],
  ['nearFoot', '_151a', feet.near(feet.shoe)],
  ['farFoot', '_152a', feet.far(feet.shoe)],
  ['nearFoot', 'dfgdfg', feet.near(feet.sock)],
];
for (const [part, id, layer] of rows) board.pose(part, id, layer);

// pictures with a given corner: their parts stand where the drawing needs them
const at = (x: number, y: number, scale: number): Corner => ({ x, y, scale });
board.fit('bareBody', '_177a', bare.body, at(-68, -45, 0.348));
// The yellow shirt sets up the part that the purple one is posed on next. Both are given the same
// corner and scale, so a change of shirt doesn't shift it on his body.
board.fit('shirt', '_184a', yellow.shirt, at(-45.2, -54.8, 0.288));
board.pose('shirt', '_183a', purple.shirt, { corner: at(-45.2, -54.8, 0.288) });
board.pose('shirt', '_321a', yellow.shirt);
board.fit('nearJeans', '_196a', yellow.seat + yellow.nearThigh, at(-21.6, -61.2, 0.242));
board.fit('farJeans', '_197a', yellow.farThigh, at(-22.9, -44.3, 0.209));
board.part('neck', '_239a', neck, { x: -11.8, y: 2.6 }, { corner: at(-24.5, -25.6, 0.275) });
// Keeps everything of the hips' rest but y, which is replaced by 13.
board.part('backJeans', '_198a', backs.jeans, { ...rests.hips, y: 13 }, { corner: at(1, 0, 0.288) });
board.part('backNappy', '_172a', backs.nappy, { x: 85.5, y: 14.6, sx: 0.892, sy: 0.859, rx: 30.6, ry: 49.4 }, { corner: at(0.7, -0.5, 0.232) });
const { clean, dirty } = nappies;
board.fit('nappyPad', '_180a', clean.pad, at(-109.7, -89.4, 0.415), -90);
board.fit('nappySide', '_178a', clean.side, at(-124.4, -80.9, 0.42), -90);
board.fit('nappyBand', '_179a', clean.band, at(17.6, -81.6, 0.341), -90);
// The dirty pieces go on the parts that the fresh ones have just set up, so these lines must stay
// below them. Each picture has its own corner and scale, such as 0.506 against 0.42 for the side.
board.pose('nappyPad', '_170a', dirty.pad, { corner: at(-109.9, -88.7, 0.42) });
board.pose('nappySide', '_171a', dirty.side, { corner: at(-123.9, -81.4, 0.506) });
board.pose('nappyBand', '_169a', dirty.band, { corner: at(14.5, -80.7, 0.423) });

/**
 * The folds hang on no part of the board, so they are added beside its pictures.
 */
export const pictures = { ...board.pictures, _188a: filled('_188a', folds.narrow), _189a: filled('_189a', folds.wide) };

// one sock serves both feet
const inPart = (foot: 'nearFoot' | 'farFoot', drawing: Matrix) => multiply(inverse(place(rests[foot])), lying, drawing);
const [nearFoot, farFoot] = (['near', 'far'] as const).map(side => feet.place[side]);
/**
 * Read from right to left: from the sock's picture into the near foot's part, back to the foot's
 * own units, then out into the far foot's part. The sock's corner is known only once the rows have
 * been posed.
 */
const toFar = multiply(inPart('farFoot', farFoot), inverse(inPart('nearFoot', nearFoot)), corner(board.places.pictures.dfgdfg!));
export const places = { ...board.places, farSock: placementOf(toFar) };

/**
 * As an SVG matrix this is a quarter turn at one and a half times the size, with 0, 0 moved to
 * 225, 330: the point [100, 0] lands on [225, 480]. It stands the lying figure up for the views.
 */
const raised: Matrix = [0, 1.5, -1.5, 0, 225, 330];
const show = (...drawings: string[]) => ({ width: 450, height: 640, art: under(raised, under(lying, drawings.join(''))) });
const { farFore, face, nearFore, farFoot: farToes, nearFoot: nearToes } = layers;
/**
 * The list is the order of painting, back to front. The near thigh lies over the pad but under
 * side and band, so the leg seems to come out of the nappy. Without a nappy those places stay
 * empty.
 */
const undressed = (nappy?: typeof clean) =>
  show(
    nappy ? backs.nappy : '',
    bare.farThigh,
    bare.farShin,
    farToes,
    bare.farArm,
    bare.body,
    bare.nearArm,
    nappy?.pad ?? '',
    bare.nearThigh,
    nappy?.side ?? '',
    nappy?.band ?? '',
    bare.nearShin,
    nearToes,
    face,
    farFore,
    nearFore,
  );
/**
 * The trousers come as one drawing with both legs, so both bare shins must be painted before them,
 * or they would cover the hems.
 */
const wearing = ({ farArm, trousers, shirt, nearArm }: typeof purple, [far, near]: [string, string]) =>
  show(bare.farShin, far, farArm, bare.body, bare.nearShin, trousers, shirt, nearArm, near, face, farFore, nearFore);
export const views = {
  bare: undressed(),
  'dirty nappy': undressed(dirty),
  'fresh nappy': undressed(clean),
  dress1: wearing(purple, [farToes, nearToes]),
  dress2: wearing(yellow, [feet.far(feet.shoe), feet.near(feet.shoe)]),
  socks: wearing(yellow, [feet.far(feet.sock), feet.near(feet.sock)]),
};
