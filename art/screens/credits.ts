/** Thanks on a cloud over the garden at dusk. The lower right corner is the way back, the upper right the mark's. */
import { blob, box, cloud, oval, points } from '../workshop/curve.ts';
import { centred, label, title } from '../workshop/lettering.ts';
import { fill, glow, group, linear } from '../workshop/paint.ts';
import { shadows } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { garden } from './garden.ts';
import { evening } from './house.ts';
import { posing } from './people.ts';

/**
 * The order here is the order on the board. Each pair takes 42 of height, so the fifth has its
 * lines at 311 and 330, and a sixth would come at 353 and 372.
 */
const thanks = [
  ['Story, play, pictures and sounds', 'the Playden team'],
  ['Letters, under the open font licence', 'Baloo 2, Fredoka and Pacifico'],
  ['Instruments', 'FluidR3 Mono (Frank Wen, Michael Cowgill)'],
  ['Voices', 'Kokoro-82M'],
  ['Open tools', 'Vite, resvg and sharp'],
] as const;

const stars = points([60, 60], [150, 30], [238, 92], [330, 40], [420, 84], [520, 34], [604, 110], [84, 140], [470, 140], [700, 150], [760, 96]);
/**
 * Size and strength follow the place in the list: every third star is large and every second one
 * fainter, so reordering the points changes the look. The night is added after the dusk, whose
 * multiply blend would otherwise dim it.
 */
const night =
  stars.map(([x, y], i) => fill(oval(x, y, i % 3 ? 1.7 : 2.6), '#FFF8DC', `opacity="${i % 2 ? 0.7 : 0.95}"`)).join('') +
  fill('M676 70a30 30 0 1 0 34 42a36 36 0 0 1-34-42Z', '#FFF3C4');
/** dusk takes the strength from every colour, most of it from the red */
const dusk = group('style="mix-blend-mode:multiply"', fill(box(0, 0, 800, 480), linear(0, 0, 0, 480, '#9C97DC', '#E2B9D0', '#B9B4D6', '#9FA6CF')));
/**
 * These places fit the small house that the garden sets at 732, 272 with its default horizon of
 * 292. If the horizon is changed, move them too. They also come after the dusk, to stay bright.
 */
const lamplight = [
  [695, 246, 24],
  [732, 207, 17],
  [766, 248, 16],
]
  .map(([x, y, far]) => glow(x, y, far, far, '#FFE48F', 0.8, 0.4))
  .join('');

/**
 * Board, title and words are all centred on this, right of the picture's own middle at 400, which
 * leaves the left side to the two figures.
 */
const middle = 470;
const board = blob(...cloud(middle, 239, 228, 130, 12, -Math.PI / 12, 0.1));
const words = thanks.map(([what, who], row) => label(what, middle, 143 + row * 42, 14.5, '#7D70AE') + label(who, middle, 162 + row * 42, 20, '#3B3560'));

export const pictures: Pictures = {
  _credits: picture(
    '_credits',
    garden({ light: evening }) +
      dusk +
      lamplight +
      night +
      fill(board, '#8E86C8', 'opacity=".35" transform="translate(0 7)"') +
      fill(board, linear(0, 116, 0, 330, '#FFFFFF', '#FFF3EA')) +
      title([centred('Thank you!', middle, 86, 60, 'sun')], { rim: '#3B3560', deep: '#2B2648' }) +
      words.join('') +
      glow(152, 446, 58, 9, shadows.lawn, 0.5, 0.6) +
      posing({ of: 'wynnaTurnedExcited', start: 6, x: 152, y: 321, scale: 0.5, ky: 180 }) +
      posing({ of: 'mattSeatedLaugh', start: 11, x: 262, y: 388, scale: 0.44 }),
    true,
  ),
};
