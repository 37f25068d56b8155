/**
 * Hundreds of small files cost a phone seconds, even when they lie on it. So the game's pictures and sounds travel in a few
 * packs, in the order in which they are needed; packs.json tells what lies in them. The files themselves stay where the
 * manifest says, for when a pack can't be had.
 */
import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Plugin, runnerImport } from 'vite';
import type { Pack } from '../src/shell/load.ts';

async function askGame(): Promise<string[][]> {
  const file = fileURLToPath(new URL('needed.ts', import.meta.url));
  const { module } = await runnerImport<typeof import('./needed.ts')>(file, { configFile: false, logLevel: 'error' });
  return module.needed();
}

/** packs.json and what it names, made of the files in a folder */
async function pack(folder: string, needed: readonly (readonly string[])[]): Promise<Map<string, Buffer>> {
  const { manifest } = JSON.parse(await readFile(join(folder, 'manifest.json'), 'utf8')) as { manifest: { src: string; id: string }[] };
  const left = new Map(manifest.map(({ id, src }) => [id, src.replace(/\?.*/, '')]));
  const take = (id: string) => {
    const src = left.get(id);
    left.delete(id);
    return src ?? [];
  };
  const parts = needed.map(ids => ids.flatMap(take));
  parts[0].unshift('outlines.bin');
  // what nobody asks for
  parts.at(-1)!.push(...left.values());

  const packs: Pack[] = [];
  const made = new Map<string, Buffer>();
  for (const names of parts) {
    const files = await Promise.all(names.map(name => readFile(join(folder, name))));
    const content = Buffer.concat(files);
    const src = `packs/${packs.length + 1}-${createHash('sha1').update(content).digest('hex').slice(0, 8)}.bin`;
    packs.push({ src, files: files.map((file, i) => [names[i], file.length]) });
    made.set(src, content);
  }
  return made.set('packs.json', Buffer.from(JSON.stringify(packs)));
}

export function packs(): Plugin {
  let folder = '';
  return {
    name: 'packs',
    configResolved: ({ publicDir }) => void (folder = publicDir),
    async generateBundle() {
      for (const [fileName, source] of await pack(folder, await askGame())) this.emitFile({ type: 'asset', fileName, source });
    },
    configureServer({ middlewares }) {
      let needed: string[][] | undefined;
      let made = new Map<string, Buffer>();
      middlewares.use(async ({ url = '' }, response, next) => {
        const name = url.slice(1).replace(/\?.*/, '');
        try {
          // pictures may have been drawn anew since; their order matters little
          if (name === 'packs.json') made = await pack(folder, (needed ??= await askGame()));
        } catch (error) {
          return next(error);
        }
        const file = made.get(name);
        if (file) response.end(file);
        else next();
      });
    },
  };
}
