/** npm run film -- LEVEL [FOLDER] [EVERY]: plays a level and paints what a child sees at every so many ticks, in sheets, to judge the whole by. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { createCanvas } from '@napi-rs/canvas';
import { linkNames } from '../src/library/shared/link-bar.ts';
import { Painter } from '../src/stage/index.ts';
import { playLevel } from '../test/playing.ts';
import { robot } from '../test/robot.ts';
import { NodeSurroundings } from './canvas.ts';
import { picturesOnDisk } from './classes.ts';

const [level = '1', folder = 'film', every = '24'] = process.argv.slice(2);
mkdirSync(folder, { recursive: true });
const player = robot();
// a phone shows no more of the link bar than the maker's logo
player.shell.allBtnName = () => {
  for (const name of linkNames) player.shell.currentScreen!.child(name).visible = name === 'BtnVNQ';
};
const around = new NodeSurroundings(picturesOnDisk());
const shots: { tick: number; items: ReturnType<typeof player.stage.draw>['items'] }[] = [];
let tick = 0;
const step = player.stage.tick.bind(player.stage);
player.stage.tick = (times = 1) => {
  for (let i = 0; i < times; i++) {
    step();
    if (tick++ % Number(every) === 0) shots.push({ tick, items: [...player.stage.draw().items] });
  }
};
player.open(Number(level));
try {
  playLevel(player, { misses: 1, meanwhile: p => p.tick(12) });
} catch (error) {
  // the film shows how far it came
  console.error(String(error));
}

const [wide, tall, columns] = [400, 240, 5];
const rows = 5;
for (let sheet = 0; sheet * columns * rows < shots.length; sheet++) {
  const canvas = createCanvas(wide * columns, (tall + 14) * rows);
  const context = canvas.getContext('2d');
  for (const [i, { tick: at, items }] of shots.slice(sheet * columns * rows, (sheet + 1) * columns * rows).entries()) {
    const [x, y] = [(i % columns) * wide, Math.floor(i / columns) * (tall + 14)];
    await around.load(items);
    const cell = createCanvas(wide, tall);
    new Painter(cell.getContext('2d') as unknown as CanvasRenderingContext2D, around).paint(items, [0.5, 0, 0, 0.5, 0, 0]);
    context.drawImage(cell, x, y);
    context.fillText(String(at), x + 4, y + tall + 11);
  }
  writeFileSync(`${folder}/${level}-${String(sheet).padStart(2, '0')}.png`, canvas.toBuffer('image/png'));
}
console.log(`${shots.length} pictures in ${folder}`);
