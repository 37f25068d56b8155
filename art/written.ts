/** What is written beside the pictures: the manifest, the outlines, the places of cut figures, and the letters of the start pages. */
import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileId } from '../src/library/given-ids.ts';
import { type PictureId, pictureSizes } from '../src/library/picture-sizes.ts';
import { sounds } from '../src/library/sounds.ts';
import type { Gathered } from './drawings.ts';

export const ids = Object.keys(pictureSizes) as PictureId[];
const photographs: ReadonlySet<string> = new Set<PictureId>(['_credits', '_arrivalCard', '_lunchCard']);
/** where the game looks for a picture */
export const fileOf = (id: PictureId) => `images/${fileId(id)}.${photographs.has(id) ? 'jpg' : 'png'}`;

/** Whole backgrounds and what else is shown as large as it is drawn or larger: beside people it would look blurred on a dense screen. _lunchLeft is gone too soon for that. */
// biome-ignore format: names
const large: ReadonlySet<string> = new Set<PictureId>([
  '_welcomeGarden', '_credits', '_arrivalCard', '_lunchCard', '_garden', '_dressingRoom', '_napRoom', '_playroom', '_visitRoom', '_lunchRoom', '_trayRoom',
  '_gameTitle', '_makersMark', '_makersMarkLit', '_panel', '_levelDoneBoard', '_closeUpFrame', '_sky', '_gardenDoor', '_gardenForeground',
  '_nurseryStreet', '_street', '_sideDoor', '_sideDoorOpen', '_hall', '_sideDoorFrame', '_binShadow', '_closeUpView', '_palm', '_carInside', '_carBody', '_roadDashes', '_kerbJoints', '_trayPanel',
]);
/** how many pixels of its file a picture has for each of its own, across and down */
export const finenessOf = (id: string) => (large.has(id) ? 2 : 1);

function write(file: string, content: string | Uint8Array) {
  if (existsSync(file) && readFileSync(file).equals(Buffer.from(content))) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

/** What isn't drawn is left out: a page would wait for it in vain. */
export function writeManifest(drawn: ReadonlyMap<string, unknown>) {
  const images = ids.filter(id => drawn.has(id)).map(id => ({ src: fileOf(id), id: fileId(id) }));
  const heard = Object.entries(sounds).map(([id, { file }]) => ({ src: `sounds/${file}?1560430718595`, id }));
  write('www/manifest.json', `${JSON.stringify({ manifest: [...images, ...heard] }, null, 1)}\n`);
}

export const writeOutlines = (outlines: ReadonlyMap<string, Uint8Array>) => write('www/outlines.bin', Buffer.concat(ids.map(id => outlines.get(id)!)));

/** The loading text's face, one file for each range of signs; and the licences of all faces, for the game brings letters of the others. */
export function writeFonts() {
  const from = 'node_modules/@fontsource';
  for (const range of ['latin', 'latin-ext', 'cyrillic', 'vietnamese'])
    write(`www/fonts/pacifico-${range}.woff2`, readFileSync(`${from}/pacifico/files/pacifico-${range}-400-normal.woff2`));
  for (const face of ['pacifico', 'baloo-2', 'fredoka']) write(`www/fonts/${face}-licence.txt`, readFileSync(`${from}/${face}/LICENSE`));
}

/** One module for each figure that hands places to its rig, with a table for each of its drawing files. */
export function writePlaces({ files, failed }: Gathered) {
  const modules = new Map<string, string[]>();
  for (const [path, { places }] of files) {
    const [, figure, name] = path.match(/^figures\/([^/]+)\/(.+)$/) ?? [];
    if (!places || !figure) continue;
    const table = name.replace(/[-/](\w)/g, (_, letter: string) => letter.toUpperCase());
    modules.set(figure, [...(modules.get(figure) ?? []), `export const ${table} = ${JSON.stringify(places).replaceAll('"rot":', '"turn":')} as const;`]);
  }
  for (const [figure, tables] of modules) {
    // a table of a file that failed must not vanish from the rig
    if (failed.some(file => file.startsWith(`figures/${figure}/`))) continue;
    const file = `src/characters/${figure}/places.ts`;
    const content = `// Written by npm run art from art/figures/${figure}.\n${tables.join('\n\n')}\n`;
    const kept = `.cache/art/${createHash('sha1').update(content).digest('hex')}.places`;
    // what lies in .bin is no program on Windows
    const biome = ['node_modules/@biomejs/biome/bin/biome', 'format', `--stdin-file-path=${file}`];
    if (!existsSync(kept)) writeFileSync(kept, execFileSync(process.execPath, biome, { input: content }));
    write(file, readFileSync(kept));
  }
}
