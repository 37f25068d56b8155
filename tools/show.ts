/** npm run show: a sheet of a clip's frames, to judge drawing and motion by. */
import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import { everyClass, picturesOnDisk } from '../robot/classes.ts';
import { boxOf, type Clip, type DrawItem, identity, isFaint, itemsOf, type Matrix, Painter, Stage, times } from '../src/stage/index.ts';
import { NodeSurroundings } from './canvas.ts';

const help = `npm run show -- CLASS... [FRAMES] [options]

  FRAMES            0,5,9 or 0-40 or 0-40/4; without them up to 24, spread over the clip
  --label happy     from this label on
  --set wynna=sob,matt1.mhit=big   sends children to labels
  --time 0-96/8     real ticks in place of frames, so that children move by themselves and scripts run
  --on _garden  stands on a picture;  --at 400,300 where on it (the clip's own zero)
  --crop x,y,w,h    only this part, in the clip's units
  --hits            shows in red what is there only to be pressed
  --scale 2  --mirror  --turn 70.6  --out sheet.png
  --list word       names of classes with that in them, with their frames and labels
`;
const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    label: { type: 'string' },
    set: { type: 'string' },
    time: { type: 'string' },
    on: { type: 'string' },
    at: { type: 'string', default: '0,0' },
    crop: { type: 'string' },
    scale: { type: 'string' },
    hits: { type: 'boolean' },
    mirror: { type: 'boolean' },
    turn: { type: 'string', default: '0' },
    out: { type: 'string', default: 'sheet.png' },
    list: { type: 'string' },
    help: { type: 'boolean' },
  },
});
type Part = readonly [x: number, y: number, width: number, height: number];
interface Cell {
  text: string;
  items: readonly DrawItem[];
}

/**
 * Starts with a digit and holds nothing but digits, commas, strokes and slashes; any other word is
 * taken for a class.
 */
const isFrames = (text: string) => /^\d[\d,/-]*$/.test(text);
/** "0,5,9", "0-40/4" */
const numbers = (text: string) =>
  text.split(',').flatMap(part => {
    // A lone "5" ends where it starts and gives one number. "0-40/4" gives 11, from 0 to 40, both
    // ends included. Whatever does not fit the pattern ends the program.
    const [, from, to = from, step = '1'] = /^(\d+)(?:-(\d+))?(?:\/(\d+))?$/.exec(part) ?? fail(`"${part}" is no row of frames`);
    return Array.from({ length: Math.floor((+to - +from) / +step) + 1 }, (_, i) => +from + i * +step);
  });
/**
 * Returns never, so that it can stand after ?? in place of a value.
 */
function fail(text: string): never {
  console.error(text);
  process.exit(1);
}

const classes = positionals.filter(word => !isFrames(word));
/**
 * Only the first row of frames counts; further ones are passed over.
 */
const asked = positionals.find(isFrames);
if (options.help || !(classes.length || options.list !== undefined)) fail(help);

const library = everyClass();
if (options.list !== undefined) {
  for (const name of library.names.filter(n => n.toLowerCase().includes(options.list!.toLowerCase()))) {
    const { totalFrames, sheet } = library.create(name);
    console.log(`${name}  ${totalFrames}  ${[...sheet.labels.keys()].join(' ')}`);
  }
  process.exit();
}
const around = new NodeSurroundings(picturesOnDisk());
// Asked before any work is done, so that a misspelt name ends the run at once, with up to 20 names
// that contain its first four letters.
for (const name of classes) if (!library.has(name)) fail(`No class is called ${name}. Near it: ${near(name).join(' ') || 'none'}`);

function near(name: string): string[] {
  const start = name.toLowerCase().slice(0, 4);
  return library.names.filter(n => n.toLowerCase().includes(start)).slice(0, 20);
}

const turn = (Number(options.turn) * Math.PI) / 180;
const turned: Matrix = [Math.cos(turn), Math.sin(turn), -Math.sin(turn), Math.cos(turn), 0, 0];
const laid = times(options.mirror ? [-1, 0, 0, 1, 0, 0] : identity, turned);

/** sends children, named by their path, to labels */
function send(clip: Clip): void {
  for (const order of options.set?.split(',') ?? []) {
    const [path, label] = order.split('=');
    // "matt1.mhit" is walked from the clip to its child matt1 and on to that one's child mhit.
    const who = path.split('.').reduce((at, name) => at.child(name), clip);
    const frame = /^\d+$/.test(label) ? Number(label) : label;
    who.stopAt(frame);
    // Looks at where the child stands now, by label or by frame. A miss is only reported, and the
    // sheet is still made.
    if (who.currentLabel !== label && who.currentFrame !== frame) console.error(`${path} has no label ${label}`);
  }
}

function* cells(name: string): Generator<Cell> {
  const { totalFrames, sheet } = library.create(name);
  const from = options.label
    ? (sheet.labels.get(options.label) ?? fail(`${name} has no label ${options.label}. It has: ${[...sheet.labels.keys()].join(' ')}`))
    : 0;
  // A label reaches to the next one, or to the clip's end. With labels at 0, 10 and 25 in 40
  // frames, the second runs from 10 to 25 and the third from 25 to 40. Without a label it is the
  // whole clip.
  const to = Math.min(totalFrames, ...[...sheet.labels.values()].filter(frame => options.label && frame > from));
  const length = to - from;
  if (options.time) {
    const stage = new Stage(library, library.host.clock);
    const clip = stage.root.add(library.create(name));
    stage.tick();
    // a state is one frame, and whoever is sent there stays
    if (options.label && length === 1) clip.stopAt(options.label);
    else if (options.label) clip.playFrom(options.label);
    send(clip);
    let now = 0;
    for (const tick of numbers(options.time)) {
      // The stage is moved by the difference only: "0-96/8" asks for 0 ticks, then 8 each time. So
      // the numbers have to rise.
      stage.tick(tick - now);
      now = tick;
      yield { text: `+${tick}  ${clip.currentFrame} ${clip.currentLabel}`, items: itemsOf(clip, laid) };
    }
    return;
  }
  // Keeps the sheet to 24 frames at most: 60 frames are shown in steps of 3, which makes 20.
  const step = Math.ceil(length / 24);
  // Frames that were asked for are counted from the label: with a label at 10, "0,5" shows 10 and
  // 15. They may run past the label's end, but not past the clip's.
  const frames = asked ? numbers(asked).map(frame => frame + from) : numbers(`${from}-${to - 1}/${step}`);
  for (const frame of frames) {
    if (frame >= totalFrames) continue;
    // "single" shows a frame and runs no script
    const clip = library.create(name, 'single', frame);
    send(clip);
    const label = sheet.signs.find(([, at]) => at === frame)?.[0] ?? '';
    yield { text: `${frame} ${label}`, items: itemsOf(clip, laid) };
  }
}

/** What is shown of a class: its drawing; or the stage, where things wait outside it. */
function partOf(items: readonly DrawItem[]): Part {
  if (options.crop) return options.crop.split(',').map(Number) as unknown as Part;
  const [left, top, right, bottom] = boxOf(items, library.pictures).map(Math.round);
  // A drawing that covers the whole stage is shown as the stage, without what waits beyond its
  // edges.
  if (left <= 0 && top <= 0 && right >= 800 && bottom >= 480) return [0, 0, 800, 480];
  // Leaves four units free on each side.
  return [left - 4, top - 4, right - left + 8, bottom - top + 8];
}

const all = classes.flatMap(name => {
  const own = [...cells(name)];
  // One part for all frames of a class, wide enough for each of them, so that motion is seen
  // against a frame that stands still.
  const part = partOf(own.flatMap(cell => cell.items));
  return own.map((cell, i) => ({ ...cell, part, text: i ? cell.text : `${name}  ${cell.text}` }));
});
/**
 * The largest width and height among all cells, where a side of 10000 or more counts as 0. A class
 * that draws nothing has sides of minus infinity and so loses to any other; if there is no other,
 * the next line ends the run.
 */
const [width, height] = [2, 3].map(side => Math.max(...all.map(({ part }) => (part[side] < 10000 ? part[side] : 0))));
if (!(width > 0 && height > 0)) fail('Nothing is drawn there.');

// as large as a sheet of some 1600 pixels allows, unless a scale is given
const FOOT = 16;
/**
 * For 24 frames of 100 by 100 at scale 2, a cell with its gap is 204 wide, so there are seven
 * columns and four rows. The rows take 4 × 220 = 880 pixels, and the scale fits.
 */
const fits = (scale: number) => {
  const columns = Math.max(1, Math.floor(1600 / (width * scale + 4)));
  return width * scale <= 1600 && Math.ceil(all.length / columns) * (height * scale + FOOT + 4) <= 1600;
};
/**
 * Tried from large to small, so the first that fits is the largest. If even 0.15 is too much, it
 * is 0.1.
 */
const scale = Number(options.scale) || [2, 1.5, 1, 0.75, 0.5, 0.35, 0.25, 0.15].find(fits) || 0.1;
const [w, h] = [Math.ceil(width * scale), Math.ceil(height * scale)];
const columns = Math.min(all.length, Math.max(1, Math.floor(1600 / (w + 4))));
const sheet = createCanvas(columns * (w + 4) + 4, Math.ceil(all.length / columns) * (h + FOOT + 4) + 4);
const context = sheet.getContext('2d');
context.fillStyle = '#eef1ee';
context.fillRect(0, 0, sheet.width, sheet.height);
const painter = new Painter(context as unknown as CanvasRenderingContext2D, around);

/**
 * Makes a copy with a visible fill and full alpha, and leaves the clip's own item as it was.
 */
const redden = (item: DrawItem): DrawItem =>
  item.kind === 'shape' && isFaint(item.drawn) ? { ...item, alpha: 1, drawn: { ...item.drawn, fill: 'rgba(255, 0, 80, 0.25)' } } : item;
const [atX, atY] = options.at.split(',').map(Number);
/**
 * Moved back by the place given, so that this point of the picture lies under the clip's zero.
 */
const ground: DrawItem[] = options.on ? [{ kind: 'picture', id: options.on, m: [1, 0, 0, 1, -atX, -atY], alpha: 1, tint: undefined }] : [];
// Everything is fetched before the loop, because painting does not wait for images.
await around.load([...ground, ...all.flatMap(cell => cell.items)]);
for (const [i, { text, items, part }] of all.entries()) {
  // A part smaller than the cell is put in its middle: one 100 wide that starts at 10, in a cell
  // of 200, is shown from -40 on.
  const [x, y] = [part[0] - (width - part[2]) / 2, part[1] - (height - part[3]) / 2];
  const [left, top] = [4 + (i % columns) * (w + 4), 4 + Math.floor(i / columns) * (h + FOOT + 4)];
  context.fillStyle = '#fff';
  context.fillRect(left, top, w, h);
  // The clipping keeps a drawing out of its neighbours. It must be undone before the text is
  // written, which stands below the clipped box.
  context.save();
  context.beginPath();
  context.rect(left, top, w, h);
  context.clip();
  painter.paint([...ground, ...(options.hits ? items.map(redden) : items)], [scale, 0, 0, scale, left - x * scale, top - y * scale]);
  context.restore();
  context.fillStyle = '#333';
  context.font = '11px sans-serif';
  context.fillText(text, left + 2, top + h + 12, w);
}
writeFileSync(options.out, sheet.toBuffer('image/png'));
console.log(`${options.out}: ${all.length} frames, ${width} × ${height} units each, at scale ${scale}`);
// Asked at the very end, when all clips have been created and drawn.
if (library.missing.size) console.log(`Classes that nobody has defined: ${[...library.missing].join(' ')}`);
