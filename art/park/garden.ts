/** The park itself: lawn, path and trees, and on the left the gate in the hedge, through which Mom comes. */
import { blob, cloud, oval } from '../workshop/curve.ts';
import { blossom, bush, greens, lawn, petals, puff, shaded, strewn, sunbeams, tree, tuft } from '../workshop/nature.ts';
import { clip, fill, glow, linear, stroke } from '../workshop/paint.ts';
import { type Pictures, picture } from '../workshop/picture.ts';

/**
 * Builds the park as SVG text, far things first, because what is joined later is painted over what
 * came before. Sky, ground, trees and strewn plants join into one scenery string, which serves two
 * pictures: the whole garden adds the hedge with its gate and the sunbeams, and the close-up
 * enlarges the scenery without them. Meadow, path and opening are outlines used twice or more, as
 * a shape to fill and as a clip that holds details inside it.
 */
const meadow = blob([-20, 222, 'c'], [120, 210], [300, 216], [520, 206], [820, 214, 'c'], [820, 500, 'c'], [-20, 500, 'c']);
const path =
  'M366 212H398C402 236 344 246 342 272C340 306 436 336 468 392C484 420 498 458 522 500H170C206 440 262 400 258 352C254 316 240 296 262 268C284 242 364 238 366 212Z';
const gravel = ['#F8EDD2', '#F2E0BA', '#DFCFA6'] as const;
/**
 * Centre, half width and half height. The stones grow towards the viewer, from 10 by 2.8 at y 288
 * to 21 by 5.5 at y 436, as the path widens.
 */
const stones = [
  [292, 288, 10, 2.8],
  [330, 322, 13, 3.4],
  [300, 356, 15, 4],
  [386, 378, 17, 4.5],
  [306, 410, 19, 5],
  [402, 436, 21, 5.5],
] as const;

/**
 * The hills reach down to y 240, below the meadow's upper edge at about 206 to 222, so the ground
 * painted afterwards leaves no gap.
 */
function sky() {
  const hills = [
    fill(blob([-20, 190, 'c'], [90, 150], [220, 178], [340, 148], [500, 176], [640, 140], [820, 170, 'c'], [820, 240, 'c'], [-20, 240, 'c']), '#CFE9E0'),
    fill(blob([-20, 206, 'c'], [120, 178], [280, 200], [430, 176], [600, 198], [740, 174], [820, 186, 'c'], [820, 240, 'c'], [-20, 240, 'c']), '#C3E5CB'),
  ];
  const clouds = puff(262, 84, 0.95) + puff(560, 52, 1.1) + puff(716, 108, 0.7, 0.9) + puff(404, 122, 0.55, 0.8);
  // The remainders make an uneven row that comes out the same on every run. For i = 1, x is 20 +
  // 56 + 2 * 3 = 82 and the scale 0.42 + 5 * 0.03 = 0.57.
  const trees = Array.from({ length: 15 }, (_, i) => tree(20 + i * 56 + ((i * 7) % 5) * 3, 217, 0.42 + ((i * 5) % 7) * 0.03, greens.distant, 'pale'));
  return (
    fill('M0 0H800V480H0Z', linear(0, 0, 0, 230, '#B5E3F8', '#D6F0F7', '#F4FBEF')) +
    glow(150, 40, 280, 170, '#FFF9DA', 0.9, 0.3) +
    clouds +
    hills.join('') +
    trees.join('')
  );
}

function fence() {
  // Posts stand 19 apart and are 10 wide. The last starts at 438 + 19 * 19 = 799, so the fence
  // runs out of the 800 wide scene instead of ending in it.
  const posts = Array.from({ length: 20 }, (_, i) => 438 + i * 19).map(
    x => fill(`M${x} 244V212L${x + 5} 206L${x + 10} 212V244Z`, '#FFFDF6') + fill(`M${x + 7} 208.4L${x + 10} 212V244H${x + 7}Z`, '#E4E8DC'),
  );
  return fill('M430 217H820V221H430ZM430 232H820V236H430Z', '#EEF0E6') + posts.join('');
}

function ground() {
  const waves =
    fill(blob([-20, 262], [200, 246], [480, 268], [820, 244], [820, 286], [480, 306], [200, 288], [-20, 304]), '#C3E79C', 'opacity=".6"') +
    fill(blob([-20, 350], [220, 332], [520, 356], [820, 330], [820, 384], [520, 408], [220, 388], [-20, 404]), '#B9E292', 'opacity=".6"');
  const sunny = [
    [640, 300, 150, 34],
    [540, 392, 170, 30],
    [700, 420, 130, 24],
  ].map(([x, y, wide, high]) => glow(x, y, wide, high, '#E6F7B4', 0.75, 0.6));
  // Retraces the left edge of the path backwards, point for point. Clipped to the path, the 12
  // wide stroke shows just its inner half, so a change to that edge must be made in both.
  const rim = stroke('M366 212C364 238 284 242 262 268C240 296 254 316 258 352C262 400 206 440 170 500', '#FFF8E6', 12, 'opacity=".9"');
  // The path is filled twice: first darker and 2.4 lower, then in its own place, which leaves a
  // thin dark edge below it.
  return (
    fill(meadow, linear(0, 206, 0, 480, ...lawn)) +
    clip(meadow, waves) +
    fence() +
    sunny.join('') +
    fill(path, gravel[2], 'transform="translate(0 2.4)"') +
    fill(path, linear(0, 210, 0, 480, gravel[0], gravel[1])) +
    clip(path, rim + stones.map(([x, y, wide, high]) => fill(oval(x, y, wide, high), '#E6D3A8', 'opacity=".55"')).join(''))
  );
}

/**
 * Size follows y, so that nearer plants are larger: a tuft at y 250 gets about 0.41, one at 440
 * about 1.01.
 */
const strewnMeadow =
  strewn(26, [490, 250, 800, 440], 7, (x, y, i) => tuft(x, y, 0.35 + (y - 230) / 320, i % 2 ? '#93CC70' : '#C6E89A')) +
  strewn(20, [494, 262, 800, 440], 31, (x, y, i) => blossom(x, y, 0.5 + (y - 250) / 240, [petals.white, petals.white, petals.pink, petals.yellow][i % 4]));

/** the leaf of the door fills this opening, a little slanted as the hedge runs towards us */
const opening = 'M137 75L202 90V422L137 407Z';
function gate() {
  const hedge =
    blob([-30, 398, 'c'], [-30, 90, 'c'], [230, 96, 'c'], [236, 250], [232, 430, 'c'], [120, 412]) +
    [
      [14, 92, 62, 40],
      [92, 86, 60, 42],
      [172, 92, 66, 44],
      [222, 130, 24, 40],
      [224, 200, 24, 44],
      [226, 276, 24, 46],
      [228, 352, 24, 46],
      [226, 408, 26, 26],
    ]
      .map(([x, y, wide, high], i) => blob(...cloud(x, y, wide, high, 8, i, 0.09)))
      .join('');
  const lobes = strewn(46, [-20, 50, 246, 420], 11, (x, y, i) =>
    fill(blob(...cloud(x, y, 17, 13, 6, i, 0.12)), i % 3 ? greens.middle[2] : greens.middle[1], 'opacity=".42"'),
  );
  const roses = strewn(34, [-10, 66, 236, 386], 5, (x, y, i) =>
    blossom(x, y, [1.6, 0.9, 1.2][i % 3], [petals.white, petals.pink, petals.white, petals.yellow][i % 4]),
  );
  const foot = Array.from({ length: 19 }, (_, i) => tuft(i * 7.6 - 6, 402 + i * 0.9, 0.7 + (i % 3) * 0.14, i % 2 ? '#93CC70' : '#84C27A'));
  /** from the gate to the way through the park */
  const step = blob([126, 412, 'c'], [212, 432, 'c'], [262, 436], [256, 470], [206, 486], [150, 450]);
  // The view through the gate, with a lawn and path of its own. It is drawn wider than the opening
  // and clipped to it later.
  const beyond =
    fill('M130 214H210V430H130Z', linear(0, 214, 0, 420, lawn[0], lawn[1])) +
    fill(
      'M163 214H177C184 250 168 270 176 300C186 346 214 384 224 440H104C126 384 152 346 150 300C148 270 166 246 163 214Z',
      linear(0, 214, 0, 430, gravel[0], gravel[1]),
    ) +
    fill('M130 60H142V430H130Z', '#6FA97A', 'opacity=".25"');
  // Its inner edge repeats the corners of the opening, 137 75, 202 90, 202 422 and 137 407. Move
  // them together, or a gap or overlap appears.
  const frame = 'M124 62L214 82V425L202 422V90L137 75V407L124 404Z';
  return (
    fill(step, gravel[1]) +
    shaded(150, 424, 130, 16, 0.34) +
    fill(hedge, linear(0, 60, 0, 430, greens.middle[0], '#93CB8A')) +
    clip(hedge, lobes) +
    roses +
    foot.join('') +
    clip(opening, fill('M130 60H210V230H130Z', linear(0, 60, 0, 220, '#CDEBF8', '#F1FAF0')) + fill(oval(150, 222, 46, 30), '#C3E5CB') + beyond) +
    fill(frame, '#FFF9EA') +
    fill('M208 80.6L214 82V425L208 423.4Z', '#E6DBC0') +
    fill('M137 75L202 90V94L137 79Z', '#E6DBC0') +
    fill('M122 403.5L216 425.2V434L122 412.3Z', '#FFF9EA') +
    fill('M122 411L216 432.7V437L122 415.3Z', '#E6DBC0')
  );
}

/**
 * Leaves out gate and sunbeams because the close-up uses it too.
 */
export const scenery = () =>
  sky() +
  ground() +
  tree(296, 226, 0.8, greens.far) +
  tree(772, 258, 1.6) +
  bush(688, 258, 40, 28, greens.far, '#FFE39A') +
  bush(800, 292, 46, 38, greens.near, petals.pink) +
  strewnMeadow;

export const pictures: Pictures = {
  _garden: picture(
    '_garden',
    scenery() +
      gate() +
      sunbeams([
        [60, 10, 300, 60],
        [170, 16, 470, 100],
        [10, 4, 130, 40],
      ]),
    true,
  ),
};
