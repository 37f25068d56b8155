/** The words that are pictures: the game's name, the praise after a level, the good-bye after the last. */
import { blob } from '../workshop/curve.ts';
import { centred, type Dance, type TitleWord, title, titleWidth } from '../workshop/lettering.ts';
import { form } from '../workshop/paint.ts';
import { toyIn } from '../workshop/palette.ts';
import { type Pictures, picture } from '../workshop/picture.ts';
import { star } from './star.ts';

const wave: Dance = { tilts: [-4, 1, 3, -2], lifts: [0, -0.03, 0.01, -0.02] };

/** words side by side, their common middle at x */
function row(x: number, y: number, gap: number, ...words: (readonly [text: string, size: number, dance: Dance])[]): TitleWord[] {
  // Starts half the total width left of `x`. There is one gap fewer than there are words, so three
  // words with a gap of 22 add 44.
  let left = x - (words.reduce((sum, [text, size]) => sum + titleWidth(text, size), 0) + gap * (words.length - 1)) / 2;
  // `left` moves on with each word, so the words must be handled in order, and each must take its
  // place before `left` changes. All share the line `y`, whatever their size.
  return words.map(([text, size, dance]) => {
    const word: TitleWord = [text, left, y, size, 'cream', dance];
    left += titleWidth(text, size) + gap;
    return word;
  });
}
/** 622 × 300; it ends at 590, since Wynna sits before its right end */
export const gameTitle = title([
  centred('Wynna’s', 290, 124, 139, 'sun', { tilts: [-4, 2, -2, 2, -1, 0, 3], lifts: [0, -0.02, 0.02, -0.02, 0.01, 0, 0.02] }),
  ...row(
    292,
    240,
    22,
    ['Big', 105, { tilts: [-5, 2, 3] }],
    ['Little', 79, { tilts: [5, -4, 4, -3, 5, -4], lifts: [0, -0.07, 0.03, -0.05, 0.04, -0.04] }],
    ['Day', 105, { tilts: [-2, 3, 5], lifts: [0, 0.01, -0.02] }],
  ),
]);

/**
 * The tails take outline and width from this but set their own darker `fill` and `shade`, so they
 * seem to lie further back.
 */
const coral = toyIn('coral', 4);
/** a bowed band with two tails behind it */
function ribbon(width: number, height: number, y: number, tail: number) {
  const middle = width / 2;
  // For a width of 390 and tails of 42 this is 153, so the upper edge of the band runs from 42 to
  // 348.
  const half = middle - tail;
  // Multiplying by `side` mirrors the tail, so the notch cuts inwards on both. On the right it
  // goes from 326 to 382 with the notch at 364: it starts 22 inside the band, which hides that
  // end, and stops 8 short of the full width.
  const end = (side: 1 | -1) => {
    const [near, far] = [middle + side * (half - 22), middle + side * (half + tail - 8)];
    const notch = far - side * 18;
    return form(
      blob([near, y + 26, 'c'], [far, y + 18, 'c'], [notch, y + height * 0.56 + 14, 'c'], [far, y + height + 12, 'c'], [near, y + height + 18, 'c']),
      {
        ...coral,
        fill: '#E8605C',
        shade: '#C9444D',
      },
    );
  };
  // Both long edges bow upwards by 11. With `y` at 42 the upper one goes from 54 at the ends to 43
  // in the middle, since a curve like this comes halfway to its control point.
  const band = `M${middle - half} ${y + 12}Q${middle} ${y - 10} ${middle + half} ${y + 12}L${middle + half + 4} ${y + height + 8}Q${middle} ${y + height - 14} ${middle - half - 4} ${y + height + 8}Z`;
  // The band is painted last, over the inner ends of the tails.
  return end(-1) + end(1) + form(band, { ...coral, shadeX: 0, shadeY: -8, light: '#FFA594', lightX: 0, lightY: 6 });
}

/**
 * The stars at the sides stand equally far from the middle: 127 from 197, and 178 from 226. The
 * words follow them, so they lie on top.
 */
export const pictures: Pictures = {
  _gameTitle: picture('_gameTitle', gameTitle),
  _wellDone: picture(
    '_wellDone',
    ribbon(390, 92, 42, 42) +
      star(70, 40, 17, { turn: -14 }) +
      star(197, 25, 22) +
      star(324, 40, 17, { turn: 14 }) +
      title([centred('Well done!', 197, 119, 62, 'cream', wave)], { rim: '#9A3340', deep: '#7C2438' }),
  ),
  _whatADay: picture(
    '_whatADay',
    star(48, 60, 20, { turn: -18 }) +
      star(226, 30, 24) +
      star(404, 66, 20, { turn: 16 }) +
      title([centred('What', 226, 166, 138, 'sun', wave), centred('a day!', 226, 294, 138, 'cream', wave)]),
  ),
};
