/** npm run bench: what a level costs, against what it may. Words behind it choose classes. */
import { createCanvas } from '@napi-rs/canvas';
import { everyClass, picturesOnDisk } from '../robot/classes.ts';
import { levels } from '../src/controller/levels.ts';
import { type ClipArt, type Library, oval, Painter, Repainter, Stage } from '../src/stage/index.ts';
import { NodeSurroundings } from './canvas.ts';

/** milliseconds: the median, so that another process hardly counts */
function time(times: number, act: () => void, before = () => {}): number {
  const taken = Array.from({ length: times }, () => {
    before();
    const start = performance.now();
    act();
    return performance.now() - start;
  });
  // Of 15 times this takes the eighth, and of 200 the upper of the two in the middle. What before
  // does is not counted, as the clock starts after it.
  return taken.sort((a, b) => a - b)[times >> 1];
}

/** As heavy as the real levels: eight figures of 18 states, each an act of 25 moving parts with two masked eyes. */
function heavyLevel(): ClipArt[] {
  // Five to a row and 20 units apart: part 7 stands at 40, 20. Its row is its place among the 25
  // in each frame of the table of moves.
  const part = (i: number) => ({ of: 'part', x: 20 * (i % 5), y: 20 * Math.floor(i / 5), row: i });
  const eye = {
    name: 'eye',
    layers: [
      { of: 'part', mask: { 0: oval(30, 30, 20) }, keys: { 30: { x: 4 }, 60: { x: 0 } } },
      { of: 'part', scale: 0.5 },
    ],
    frames: 61,
  };
  const moves = () => {
    const table = new Float32Array(60 * 25 * 6);
    // Six numbers make a matrix, 25 matrices a frame, 60 frames the table. The last term is the
    // frame's number, so all parts sink by one unit a frame. At 156, for instance, begins part 1
    // of frame 1, with x 20 and y 4 + 1.
    for (let i = 0; i < table.length; i += 6) table.set([0.5, 0.1, -0.1, 0.5, 20 * ((i / 6) % 5), 20 * (((i / 6) % 25) / 5) + Math.floor(i / 150)], i);
    return table;
  };
  const act = { name: 'act', frames: 60, moves, layers: [{ of: 'eye', x: 30 }, { of: 'eye', x: 60 }, ...Array.from({ length: 25 }, (_, i) => part(i))] };
  // The scale runs from 1 to 1.17, so that no two states are alike.
  const states = Object.fromEntries(Array.from({ length: 18 }, (_, i) => [i, [{ of: 'act', scale: 1 + i / 100 }]]));
  const figure = { name: 'figure', layers: [{ states }], scripts: { 0: (_: unknown, self: { stop(): void }) => self.stop() } };
  const crowd = Array.from({ length: 8 }, (_, i) => ({ of: 'figure', name: `figure${i}`, x: 90 * i, y: 120 + 40 * (i % 3) }));
  return [{ name: 'heavy', layers: [...crowd, { of: '_garden' }] }, figure, act, eye, { name: 'part', layers: [{ of: '_mattFace', scale: 0.4 }] }];
}

const library = everyClass() as Library;
// Must follow everyClass, for the heavy level borrows _garden and _mattFace, which are not defined
// here.
library.define(...heavyLevel());
const asked = process.argv.slice(2);
const classes = asked.length ? asked : ['heavy', ...levels.map(({ scene }) => scene)];
const around = new NodeSurroundings(picturesOnDisk());
/**
 * In milliseconds. The heading takes its order from these keys and the rows take theirs from what
 * measure returns, so both must list the costs in the same order.
 */
const budgets = { create: 25, tick: 0.5, list: 1, 'draw 1×': 15, 'draw 2×': 41, 'next 2×': 41, 'hit test': 0.05 };
type Cost = keyof typeof budgets;

async function measure(name: string): Promise<Record<Cost, number>> {
  // Once before the clock runs, so that work done only the first time is not among the 15.
  library.create(name);
  const create = time(15, () => library.create(name));
  const stage = new Stage(library);
  const clip = stage.root.add(library.create(name));
  const tick = time(200, () => stage.tick());
  const list = time(50, () => stage.draw());
  // The painter asks for its images without waiting, so they must be there before the first paint.
  await around.load(stage.draw().items);
  const draw = (density: number) => {
    const canvas = createCanvas(800 * density, 480 * density);
    const context = canvas.getContext('2d');
    const painter = new Painter(context as unknown as CanvasRenderingContext2D, around);
    const paint = () => {
      painter.paint(stage.draw().items, [density, 0, 0, density, 0, 0]);
      // the library paints when somebody looks
      context.getImageData(0, 0, 1, 1);
    };
    paint();
    return time(20, paint);
  };
  /** a picture as it follows on another */
  const next = async (density: number) => {
    const context = createCanvas(800 * density, 480 * density).getContext('2d');
    const repainter = new Repainter(context as unknown as CanvasRenderingContext2D, around);
    // Reading files has to wait, and must not fall into the timed paints below; so the pictures of
    // 48 ticks are fetched beforehand.
    for (let i = 0; i < 48; i++) {
      stage.tick();
      await around.load(stage.draw().items);
    }
    const paint = () => {
      repainter.paint(stage.draw().items, [density, density]);
      context.getImageData(0, 0, 1, 1);
    };
    // The tick goes in as before, so that only the repainting is timed.
    return time(48, paint, () => stage.tick());
  };
  let at = 0;
  // The index is taken before the factors, so the first try asks child 0 about the point 37, 91.
  // The remainders keep every point on the stage of 800 by 480.
  const hit = time(500, () => clip.children[at++ % clip.children.length].hits((at * 37) % 800, (at * 91) % 480));
  // The next pictures come last, because they move the stage on; both draws before them paint the
  // same moment.
  return { create, tick, list, 'draw 1×': draw(1), 'draw 2×': draw(2), 'next 2×': await next(2), 'hit test': hit };
}

const row = (name: string, values: string[]) => console.log(name.padEnd(12) + values.map(value => value.padStart(11)).join(''));
row('ms', Object.keys(budgets));
row(
  'may cost',
  Object.values(budgets).map(value => `${value}`),
);
for (const name of classes) {
  const costs = await measure(name);
  // A cost above its budget is marked: a tick of 0.6 against 0.5 reads "! 0.600", while one of
  // exactly 0.5 has no mark.
  row(
    name,
    Object.entries(costs).map(([what, cost]) => `${cost > budgets[what as Cost] ? '! ' : ''}${cost.toFixed(3)}`),
  );
}
