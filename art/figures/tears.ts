/** Tears that gush from a shut eye: a flip-book of four, from the upper left to the lower right, each farther than the last. */
import { blob, brush, oval, type Touch } from '../workshop/curve.ts';
import { fill, form, group, linear } from '../workshop/paint.ts';
import { type PictureId, type Pictures, picture } from '../workshop/picture.ts';

const water = linear(0, -12, 0, 11, '#D9F5FF', '#7CCBF2');
const drop = form(blob([0, -13, 'c'], [7, 1], [5.5, 8], [0, 10.5], [-5.5, 8], [-7, 1]), {
  fill: water,
  ink: '#4C9CCB',
  line: 1.4,
  inner: fill(oval(-2.4, 4, 1.7, 2.8), '#fff'),
});

/** An arc of water, and drops that fly on from its end. */
function gush(id: PictureId, reach: number, fall: number, drops: number) {
  const at = (t: number): [number, number] => [14 + reach * t, 16 + fall * t * t];
  const wide = (more: number) => [0, 0.2, 0.42, 0.6].map((t, i): Touch => [...at(t), [10, 24, 26, 8][i] + more]);
  const flying = Array.from({ length: drops }, (_, i) => {
    const t = 0.66 + (0.34 * i) / (drops - 1);
    const [x, y] = at(t);
    const beside = i % 2 ? 13 : -11;
    return group(`translate(${x - 8} ${y + beside * (1 - t * 0.4)}) rotate(${-62 + t * 30}) scale(${1.5 - 0.1 * i})`, drop);
  });
  const stream =
    fill(brush(...wide(7)), '#4C9CCB') +
    fill(brush(...wide(0)), '#9BD9F6') +
    fill(brush([30, 16, 1], [...at(0.3), 6], [...at(0.52), 1]), '#fff', 'opacity=".8"');
  return picture(id, stream + flying.join(''));
}
export const pictures: Pictures = {
  _tearGush1: gush('_tearGush1', 226, 110, 3),
  _tearGush2: gush('_tearGush2', 300, 188, 4),
  _tearGush3: gush('_tearGush3', 356, 180, 5),
  _tearGush4: gush('_tearGush4', 324, 262, 6),
};
