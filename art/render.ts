/** npm run art: see README.md beside this file */
import { parseArgs } from 'node:util';
import { gather } from './drawings.ts';
import { each, prepare, type Rendered, render, show } from './engine.ts';
import { contactSheet } from './sheet.ts';
import type { Picture, PictureId } from './workshop/picture.ts';
import { fileOf, finenessOf, ids, writeFonts, writeManifest, writeOutlines, writePlaces } from './written.ts';

const { values: options } = parseArgs({
  options: {
    only: { type: 'string' },
    sheet: { type: 'string' },
    on: { type: 'string' },
    out: { type: 'string', default: 'sheet.png' },
    size: { type: 'string', default: '200' },
  },
});

const gathered = await gather();
const { files, pictures, faults } = gathered;
const isId = (name: string): name is PictureId => (ids as string[]).includes(name);

/** ids and beginnings of drawing files, joined by commas */
function chosen(list: string) {
  // A known id without a drawing is passed over silently, while a beginning that matches no file
  // throws. Thus art/park/pop-toy.ts becomes park/pop-toy and picks every picture drawn there.
  return list.split(',').flatMap(name => {
    if (isId(name)) return pictures.has(name) ? [name] : [];
    const found = [...pictures].filter(([, { file }]) => file.startsWith(name.replace(/^art\//, '').replace(/\.ts$/, ''))).map(([id]) => id);
    if (!found.length) throw new Error(`No picture or drawing file is called ${name}`);
    return found;
  });
}

async function drawSheet(list: string) {
  const prefix = list.replace(/^art\//, '').replace(/\.ts$/, '');
  const views = [...files]
    .filter(([file]) => file.startsWith(prefix))
    .flatMap(([, { views = {}, pagePictures = {} }]) => Object.entries({ ...views, ...pagePictures }));
  // A file may have views but no pictures, and then chosen would throw, so it is not asked. If
  // neither is found, it is asked and its error names the mistake.
  const own = views.length && ![...pictures.values()].some(({ file }) => file.startsWith(prefix)) ? [] : chosen(list);
  const background = pictures.get(options.on as PictureId);
  await prepare();
  await contactSheet(options.out, [...views, ...own.map(id => [id, pictures.get(id)!] as const)], { background, size: Number(options.size) });
  console.log(`${options.out}: ${views.length + own.length} pictures`);
}

/** Something must be seen. Only the outermost pixel may be touched, unless the ends are tucked away. */
function check(name: string, { tucked }: Picture, { over, outline }: Rendered) {
  // an outline begins with what is free; a run that goes on is 255
  if (outline.subarray(0, -1).every(run => run === 255)) faults.push(`${name} shows nothing`);
  // Overruns come in the order left, top, right, bottom. With 0, 3, 1, 24 the report reads 3 px
  // top, 24 or more px bottom; the 1 is allowed.
  const sides = ['left', 'top', 'right', 'bottom'].flatMap((side, i) => (over[i] > 1 ? [`${over[i]}${over[i] >= 24 ? ' or more' : ''} px ${side}`] : []));
  if (sides.length && !tucked) faults.push(`${name} runs over its box: ${sides.join(', ')}`);
}

async function renderAll(list?: string) {
  const start = performance.now();
  await prepare('www/images', 'www/page');
  const game = (list ? chosen(list) : [...pictures.keys()]).map(id => [id, pictures.get(id)!, fileOf(id)] as const);
  // Page pictures have no id that a list could name, so they are drawn in full runs alone.
  const page = list
    ? []
    : [...files.values()].flatMap(({ pagePictures = {} }) => Object.entries(pagePictures).map(([name, picture]) => [name, picture, `page/${name}`] as const));
  const jobs = [...game, ...page];
  console.log(`Drawing what is new of ${jobs.length} pictures …`);
  const outlines = new Map<string, Uint8Array>();
  let [done, bytes, told] = [0, 0, performance.now()];
  await each(jobs, 16, async ([name, picture, place]) => {
    // The ending of the target decides the format, and anything but .jpg becomes a png. Fineness
    // is looked up for game images; the page's are drawn at 1.
    const made = await render(picture, place.endsWith('.jpg') ? 'jpg' : 'png', place.startsWith('images/') ? finenessOf(name) : 1);
    await show(made.file, `www/${place}`);
    check(pictures.has(name as PictureId) ? `${name} (art/${pictures.get(name as PictureId)!.file}.ts)` : name, picture, made);
    outlines.set(name, made.outline);
    bytes += made.bytes;
    done++;
    // Progress is told when a picture is done and more than two seconds have passed since the last
    // message.
    if (performance.now() - told > 2000) {
      told = performance.now();
      console.log(`${done} of ${jobs.length}`);
    }
  });
  writePlaces(gathered);
  // A partial run knows the outlines of the chosen pictures alone, so it leaves manifest, outlines
  // and fonts as they are.
  if (!list) {
    writeManifest(outlines);
    // with some of them missing, the others would be read at wrong places
    if (ids.every(id => outlines.has(id))) writeOutlines(outlines);
    writeFonts();
  }
  console.log(`${jobs.length} pictures, ${(bytes / 1e6).toFixed(1)} MB, ${((performance.now() - start) / 1000).toFixed(1)} s`);
}

if (options.sheet) await drawSheet(options.sheet);
else await renderAll(options.only);

for (const fault of faults) console.error(fault);
// Setting the code instead of exiting lets pending output finish.
if (faults.length) process.exitCode = 1;
