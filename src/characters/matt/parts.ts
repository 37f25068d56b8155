/** The pieces of which all of Matt's clips are made: pose tables, clothes that change, and pictures with one fixed place. */
import type { Art, Classes } from '../../library/game.ts';
import { also, piece, poses as stills } from '../../library/stills.ts';
import type { Placed, Standing } from '../../stage/index.ts';
import { outfits, seated, side, swing } from './places.ts';

/**
 * Four tables of corners become one, looked up by picture id. If an id stands in more than one
 * table the later spread wins, so swing beats seated, seated beats outfits, and outfits beat side.
 * An id in none of them is no error: cut then spreads undefined, which adds nothing, and the
 * picture is placed without a corner. The type doesn't tell of this, since it promises a Standing
 * for any string.
 */
const corners: Readonly<Record<string, Standing>> = { ...side.pictures, ...outfits.pictures, ...seated.pictures, ...swing.pictures };
/** a picture where it was cut out of its part */
export const cut = (id: string, more: Standing = {}): Placed => ({ of: id, ...corners[id], ...more });

/**
 * A string is one picture, put at its own corner by cut. A list is taken as it is, for frames that
 * need several pictures or a place other than the usual one. Undefined becomes an empty list, so
 * that frame is blank: [none, '_64a'] gives two frames, nothing on 0 and the head on 1.
 */
type Pose = string | undefined | readonly Placed[];
/** one pose a frame; what wears clothes stops on its first frame and is switched by labels */
export const poses = (name: string, shown: readonly Pose[], more: Partial<Art> = {}): Art => ({
  name,
  frames: shown.length,
  layers: [{ states: Object.fromEntries(shown.map((pose, frame) => [frame, typeof pose === 'string' ? [cut(pose)] : (pose ?? [])])) }],
  ...more,
});
/**
 * Labels give the frame to show, counted from 0 in the list of poses. For the near upper arm
 * dress1 is 2, so it shows _185a, and dress2 is 3 for _150a. The stop on frame 0 keeps the clip
 * from running on through the other clothes by itself. Adding a pose ahead of a labelled one means
 * raising its label too.
 */
const worn = (labels: Record<string, number>): Partial<Art> => ({ labels, scripts: { 0: (_, self) => self.stop() } });
/**
 * A blank frame still takes up a number. Leaving one out would move all later poses down by one,
 * away from the numbers by which labels and rigs ask for them.
 */
const none = undefined;

/**
 * The near foot wears the same picture, but by its id alone and so at the corner that cut finds.
 * The far foot's sock has a place of its own, which is why it is spelled out here and handed over
 * in a list.
 */
const farSock: Placed = { of: 'dfgdfg', ...outfits.farSock };
/**
 * The position in this list is the frame number that the side rig's mouth poses use: calm 0, laugh
 * 2, sob 4, tense 5, oh 6. The twelve entries fill frames 0 to 11, and each lips clip adds its own
 * frame 12, a picture in one and a blank in the other. A new mouth put into this list would push
 * that frame to 13.
 */
const mouths = ['_65a', '_449a', '_101a', none, '_100a', '_97a', '_105a', none, none, '_192a', '_201a', 'gfjkhdfg'];
/**
 * Clips with several poses, in which order is meaning: the side rig asks for body and head by
 * frame 1 because frame 0 is blank in both, and for the hand by 0, 2 and 7, which are _78a, _104a
 * and _107a. Two of the leg clips stack a second picture on the leg in frame 0 and show the bare
 * leg in frame 1.
 */
const rig: Classes = [
  poses('bro_side_baby_plam_02', ['_78a', '_193a', '_104a', '_190a', '_191a', '_200a', '_681a', '_107a', '_166a']),
  poses('bro_side_baby_lips', [...mouths, 'Bitmap8']),
  poses('bro_side_baby_lipscopy', [...mouths, none]),
  poses('bro_side_baby_head_01', [none, '_64a']),
  poses('bro_side_baby_hand', ['_79a', '_102a']),
  poses('bro_side_baby_hand1', ['_77a', '_103a', '_106a', '_199a']),
  poses('bro_side_baby_arm1', ['_80a', '_167a', '_185a', '_150a'], worn({ dress1: 2, dress2: 3 })),
  poses('bro_side_baby_2', ['_76a', '_168a', '_186a', '_149a', '_187a'], worn({ dress1: 2, dress2: 3 })),
  poses('bro_side_baby_body', [none, '_75a', '_153a', none]),
  poses('bro_side_baby_leg_04_1', ['_82a', '_174a']),
  poses('bro_side_baby_leg_03_1', ['_81a', '_175a']),
  poses('bro_side_baby_leg_02_1', ['_84a', '_173a']),
  poses('bro_side_baby_leg_01_1', ['_83a', '_176a']),
  poses('bro_side_baby_leg_04copy', [[cut('_174a'), cut('_194a')], '_174a']),
  poses('bro_side_baby_leg_02copy', [[cut('_173a'), cut('_195a')], '_173a']),
  poses('bro_side_baby_foot', ['_86a', 'dfgdfg', '_151a'], worn({ socks: 1, shoes: 2 })),
  poses('matt_sit_foot1', ['_85a', [farSock], '_152a'], worn({ socks: 1, shoes: 2 })),
  poses('tshirt1', ['_183a', '_184a'], worn({ dress1: 0, dress2: 1 })),
  poses('ffgfgfv', ['_181a', '_182a'], worn({ dress1: 0, dress2: 1 })),
  poses('tshirt1copy', [none, '_321a'], { labels: { dress2: 1 } }),
];

/** pictures with one fixed place: name, picture, its corner, its scale */
const single: readonly Parameters<typeof piece>[] = [
  // from the side: clothes, nappies, what lies behind the legs
  ['tshirt1purple', '_183a', -45.2, -54.8, 0.288],
  ['bro_side_baby_bodycopy', '_177a', -68, -45, 0.348],
  ['newnappy1copy', '_170a', -109.9, -88.7, 0.42],
  ['newnappy1copy2', '_169a', 14.5, -80.7, 0.423],
  ['newnappy1copy3', '_171a', -123.9, -81.4, 0.506],
  ['newnappy1copy6', '_180a', -109.7, -89.4, 0.415],
  ['newnappy1copy5', '_179a', 17.6, -81.6, 0.341],
  ['newnappy1copy4', '_178a', -124.4, -80.9, 0.42],
  ['Symbol78copy', '_172a', 0.7, -0.5, 0.232],
  ['dsdwwed', '_87a', 0.7, -0.6, 0.25],
  ['dsdwwedcopy', '_198a', 1, 0, 0.288],
  ['gfgfhh', '_239a', -24.5, -25.6, 0.275],
  ['HGHGHH', '_188a', -6.2, -38.1, 0.229],
  ['HGHGHHcopy', '_189a', -20.3, -35.3, 0.182],
  ['ball_1', '_25a', -11.9, -11.8, 0.121],
  // the swing
  ['swing', '_116a', -30.1, -133.7, 0.581],
  ['grttr', '_118a', -30.6, -4.8, 0.194],
  // seated, from the front
  ['matt_face', '_355a', -98.5, -108.4, 0.351],
  ['matt_sit_arm1', '_357a', -18.9, -24.3, 0.186],
  ['matt_sit_arm', '_360a', -19.1, -24.1, 0.231],
  ['matt_sit_arm1copy', '_395a', -18.9, -24.3, 0.208],
  ['matt_sit_armcopy', '_372a', -19.5, -24.3, 0.243],
  ['matt_sit_dress', '_654a', -47.6, -42.8, 0.347],
  ['matt_sit_dresscopy3', '_654a', -48, -43, 0.348, { sy: 0.347 }],
  ['Symbol33', 'Bitmap47', -40.2, -36.4, 0.67, { sy: 0.669 }],
  ['matt_sit_bady', '_655a', -47.7, -70.2, 0.415],
  ['matt_sit_jenss02', '_656a', -48.8, -21.9, 0.29],
  ['matt_sit_leg06', '_658a', -34.9, -25.5, 0.293],
  ['matt_sit_leg02', '_657a', -34.3, -25.2, 0.232],
  ['matt_sit_leg00', '_659a', -34.9, -25.5, 0.288],
  ['matt_sit_leg01', '_660a_1', -29.1, -25.7, 0.232],
  // what he plays and eats with
  ['fgfgfoi', '_362a', -43.2, -38.3, 0.288],
  ['dseef', '_363a', -51.8, -22.8, 0.242],
  ['s2', '_373a', -3.4, -4.8, 0.067],
  ['s1', '_374a', -4.4, -5.4, 0.066],
  ['hghgh1', '_497a', -10.7, -6.9, 0.062],
  ['gfgfgrr', '_498a', -4.6, -5.8, 0.032],
  ['fdfd2', '_424a', -24.9, -2.6, 0.194],
  // the rocking horse and its rider
  ['horse', '_317a', -74.7, -80, 0.453],
  ['bghghg_1', '_319a', -37.6, -44.5, 0.29],
  ['hgghghmm', '_318a', -6.6, -6.2, 0.107],
  ['_4gfgff_1', '_313a', -34.9, -20.3, 0.229],
  ['ashsccbc_1', '_312a', -43.6, -21.3, 0.333],
  ['trtr', '_316a', -110.4, -41.6, 0.417],
  ['gfgryy', '_324a', -13.7, -15.2, 0.16],
  ['gfgfghr', '_322a', -21.4, -15.7, 0.159],
  ['dfdbbr', '_323a', -24.1, -15.2, 0.241],
  // on all fours
  ['babyhane', '_375a', -33.7, -39.3, 0.243],
  ['babyhhdhs', '_387a', -11.6, -7.1, 0.092],
  ['babyhhdhs_bady', '_382a', -23.5, -13.4, 0.192],
  ['babyhhdhs_arm', '_376a', -7, -11.3, 0.135],
  ['babyhhdhs_hand', '_377a', -5.7, -10.5, 0.115],
  ['babyhhdhs_hand11', '_378a', -6.9, -4.6, 0.071],
  ['babyhhdhs_arm1', '_381a', -7.4, -11.1, 0.116],
  ['babyhhdhs_hand1', '_380a', -5.9, -10.5, 0.108],
  ['babyhhdhs_hand1121', '_379a', -7, -4.4, 0.076],
  ['babyhhdhs_leg', '_383a', -8.5, -12.4, 0.107],
  ['dsd', '_384a', -8.1, -10.5, 0.115],
  ['babyhhdhs_foot', '_385a', -6.2, -8.2, 0.07],
  ['bff', '_1a', -9.2, -3.5, 0.05, { sy: 0.104, turn: -4.2 }],
  ['Symbol103', '_1a', -35.8, -8.3, 0.2],
  ['Symbol95vddf', '_55pngxcdd', -12.2, 9.2, 0.493, { turn: -82 }],
];
/**
 * Each row is the argument list of one call to piece, in the order name, picture, x, y, scale, and
 * then whatever overrides these. So matt_sit_dresscopy3 is scaled by 0.348 but has 0.347 for its
 * sy. The row type is taken from piece itself, so a row with too few values or in the wrong order
 * of types doesn't compile.
 */
const fixed = single.flatMap(row => piece(...row));
/** trouser legs that are only there on the first of two frames */
const legs = [
  ...stills('bro_side_baby_leg_03copy', 2, { 0: ['_196a', -21.6, -61.2, 0.242] }),
  ...stills('bro_side_baby_leg_01copy', 2, { 0: ['_197a', -22.9, -44.3, 0.209] }),
];

/** the Matt whom Mom holds in the car is made of these */
const copies: Classes = [
  ...['plam_02', 'head_01', 'hand', 'hand1', 'foot', 'arm1', '2'].flatMap(part => also(`bro_side_baby_${part}`, `bro_side_baby_${part}copy`)),
  ...['04', '03', '02', '01'].flatMap(leg => also(`bro_side_baby_leg_${leg}_1`, `bro_side_baby_leg_${leg}`)),
  ...['tshirt1', 'ffgfgfv', 'matt_sit_foot1', 'Symbol78copy', 'newnappy1copy6', 'newnappy1copy5', 'newnappy1copy4'].flatMap(part => also(part, `${part}_1`)),
  ...also('gfgfhh', 'gfgfhhcopy'),
];

/**
 * The copies find their originals by name, in rig and in fixed, and the names are put together
 * from pieces: '2' makes bro_side_baby_2copy out of bro_side_baby_2, while leg '04' makes
 * bro_side_baby_leg_04 out of bro_side_baby_leg_04_1. A search for the full name won't find these,
 * so look through copies as well before renaming a part.
 */
export const parts: Classes = [...rig, ...fixed, ...legs, ...copies];
