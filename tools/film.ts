/** npm run film: plays a level and paints what a child sees, in sheets, to judge the whole by. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import { picturesOnDisk } from '../robot/classes.ts';
import { lostOrders, unanswered } from '../robot/lost-orders.ts';
import { playLevel } from '../robot/playing.ts';
import { robot } from '../robot/robot.ts';
import { levels } from '../src/controller/levels.ts';
import { linkNames } from '../src/library/shared/link-bar.ts';
import { type DrawItem, Painter } from '../src/stage/index.ts';
import { NodeSurroundings } from './canvas.ts';

const help = `npm run film -- LEVEL [FOLDER] [EVERY]

  EVERY              a picture at every so many ticks, 24 if nothing is said: 24 are a second
  --ticks 400-480    only these
  --crop 250,20,350,460   only this part of the stage
  --scale 2          how large; half its size if nothing is said
`;
const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ticks: { type: 'string', default: '0-1000000' },
    crop: { type: 'string', default: '0,0,800,480' },
    scale: { type: 'string', default: '0.5' },
    help: { type: 'boolean' },
  },
});
const [level, folder = 'film', every = '24'] = positionals;
// Levels are counted from 1. Without a level the number is NaN, which finds nothing either, so the
// help appears.
if (!levels[Number(level) - 1] || options.help) {
  console.log(help);
  process.exit();
}
/**
 * "400-480" gives both ends, while "400" alone means just that tick.
 */
const [from, to = from] = options.ticks.split('-').map(Number);
const [left, top, width, height] = options.crop.split(',').map(Number);
const scale = Number(options.scale);

const lost = lostOrders();
const player = robot();
unanswered(player.game, lost);
// a phone shows no more of the link bar than the maker's logo
player.shell.allBtnName = () => {
  for (const name of linkNames) player.shell.currentScreen!.child(name).visible = name === 'BtnVNQ';
};
const shots: { tick: number; items: readonly DrawItem[] }[] = [];
let tick = 0;
/**
 * The real tick is kept, bound to its stage, before the next lines put another in its place;
 * otherwise that one would call itself without end.
 */
const step = player.stage.tick.bind(player.stage);
// Takes a call for many ticks apart into single ones, so that no tick to be pictured is jumped
// over.
player.stage.tick = (times = 1) => {
  for (let i = 0; i < times; i++) {
    step();
    // The count starts at 1, so by default the first picture is of tick 24. With "400-480" they
    // are of 400, 424, 448 and 472. The items are copied, as they are painted only after the play
    // is over.
    if (++tick >= from && tick <= to && (tick - from) % Number(every) === 0) shots.push({ tick, items: [...player.stage.draw().items] });
  }
};
// Follows the exchange of tick, so that ticks spent on opening the level are counted too.
player.open(Number(level));
try {
  playLevel(player, { misses: 1, meanwhile: p => p.tick(12) });
} catch (error) {
  // the film shows how far it came
  console.error(String(error));
}
for (const order of lost) console.error(order);
for (const name of player.shell.library.missing) console.error(`no picture and no class is called ${name}`);

mkdirSync(folder, { recursive: true });
const around = new NodeSurroundings(picturesOnDisk());
const [wide, tall] = [width * scale, height * scale];
/**
 * At the usual half size a picture is 400 by 240, which gives five columns and five rows. One
 * larger than a sheet still gets a sheet of its own.
 */
const [columns, rows] = [Math.max(1, Math.floor(2000 / wide)), Math.max(1, Math.floor(1400 / tall))];
for (let sheet = 0; sheet * columns * rows < shots.length; sheet++) {
  const cells = shots.slice(sheet * columns * rows, (sheet + 1) * columns * rows);
  // The last sheet is only as large as its pictures need: seven of them take five columns and two
  // rows. Each row has 14 pixels more for the tick's number.
  const canvas = createCanvas(wide * Math.min(columns, cells.length), (tall + 14) * Math.ceil(cells.length / columns));
  const context = canvas.getContext('2d');
  for (const [i, { tick: at, items }] of cells.entries()) {
    const [x, y] = [(i % columns) * wide, Math.floor(i / columns) * (tall + 14)];
    await around.load(items);
    const cell = createCanvas(wide, tall);
    // The crop's corner is moved to zero: a left edge of 250 at scale 0.5 shifts all by -125. A
    // canvas for each picture cuts off what lies beyond the crop.
    new Painter(cell.getContext('2d') as unknown as CanvasRenderingContext2D, around).paint(items, [scale, 0, 0, scale, -left * scale, -top * scale]);
    context.drawImage(cell, x, y);
    context.fillText(String(at), x + 4, y + tall + 11);
  }
  writeFileSync(`${folder}/${level}-${String(sheet).padStart(2, '0')}.png`, canvas.toBuffer('image/png'));
}
console.log(`${shots.length} pictures of ${tick} ticks in ${folder}`);
