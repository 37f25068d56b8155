/** Fetches the files of the game: what its title needs before it begins, the levels while it is played. */

/** A request that sends nothing for so long has failed. */
const SILENCE = 15_000;
const TRIES = 3;
const BETWEEN_TRIES = 500;
const BETWEEN_ROUNDS = 5000;
const AT_ONCE = 20;
const MANIFEST = 'manifest.json';
/** When more files than these can't be had, it is the network that is gone. */
const FEW = 20;

type Heard = (bytes: number) => void;

/** The older kind of request tells of its progress. */
function tryOnce(src: string, progress: Heard = () => {}): Promise<ArrayBuffer> {
  return new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const heard = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), SILENCE);
    };
    request.open('GET', src);
    request.responseType = 'arraybuffer';
    // after an update the lists must be as new as the code that reads them
    if (/\.json$/.test(src)) request.setRequestHeader('Cache-Control', 'no-cache');
    request.onprogress = ({ loaded }) => {
      heard();
      progress(loaded);
    };
    request.onloadend = () => {
      clearTimeout(timer);
      if (request.status === 200) done(request.response);
      else fail(new Error(request.status ? `status ${request.status}` : 'no answer'));
    };
    heard();
    request.send();
  });
}

async function fetchFile(src: string, progress?: Heard): Promise<ArrayBuffer> {
  for (let left = TRIES - 1; ; left--) {
    try {
      return await tryOnce(src, progress);
    } catch (error) {
      if (!left) throw error;
      await new Promise(next => setTimeout(next, BETWEEN_TRIES));
    }
  }
}
async function fetchList<List>(src: string): Promise<List> {
  return JSON.parse(new TextDecoder().decode(await fetchFile(src)));
}

/** Several files in one, one after the other. */
export interface Pack {
  src: string;
  files: readonly (readonly [src: string, bytes: number])[];
}

/** A file that has come, or is still on its way. One that can't be had is none. */
export class Coming {
  private readonly cut: Promise<() => ArrayBuffer | undefined>;
  private resolve!: (cut: () => ArrayBuffer | undefined) => void;
  constructor(
    readonly src: string,
    public bytes = 1,
  ) {
    this.cut = new Promise(resolve => (this.resolve = resolve));
  }
  /** Plain bytes, for Safari may lose every blob that a page holds while its tablet rests. Cut anew for each who reads it: it may give them away. */
  get file(): Promise<ArrayBuffer | undefined> {
    return this.cut.then(cut => cut());
  }
  /** Alone, or in a pack of several. What comes twice is kept as it came first. */
  arrive(pack: ArrayBuffer | undefined, at = 0, bytes = pack?.byteLength ?? 0): void {
    this.bytes = bytes;
    this.resolve(() => pack?.slice(at, at + bytes));
  }
}

export interface Files {
  images: ReadonlyMap<string, Coming>;
  sounds: ReadonlyMap<string, Coming>;
  /** what parts of the pictures can be touched */
  outlines: ArrayBuffer | undefined;
  /** nothing is on its way any more */
  complete: boolean;
  /** fetches what the title could do without: all of it, or only the next packs */
  bringRest(packs?: number): Promise<void>;
}

type Progress = (loaded: number) => void;
const bytesOf = (files: readonly Coming[]) => files.reduce((sum, { bytes }) => sum + bytes, 0);

/** A single file that can't be had is left out: a child must never face a page that hangs. */
async function oneByOne(files: readonly Coming[], progress: Progress): Promise<void> {
  const all = bytesOf(files);
  const waiting = files.values();
  const lost: Coming[] = [];
  let done = 0;
  const work = async () => {
    for (const file of waiting) {
      if (lost.length > FEW) return;
      const { bytes } = file;
      try {
        file.arrive(await fetchFile(file.src));
      } catch (error) {
        if (lost.push(file) > FEW) throw error;
        console.warn(`${file.src} can't be had: ${error}`);
      }
      progress((done += bytes) / all);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  // where what was there before can't be had either, the network has gone, and not the files
  if (lost.length) await fetchFile(MANIFEST);
  // it may have been gone for a moment only
  await Promise.all(lost.map(async file => file.arrive(await tryOnce(file.src).catch(() => undefined))));
}

interface Part {
  src: string;
  files: readonly Coming[];
}
async function unpack({ src, files }: Part, progress: Progress): Promise<void> {
  const all = bytesOf(files);
  try {
    const pack = await fetchFile(src, bytes => progress(Math.min(1, bytes / all)));
    if (pack.byteLength !== all) throw new Error(`${pack.byteLength} bytes in place of ${all}`);
    let at = 0;
    for (const file of files) {
      file.arrive(pack, at, file.bytes);
      at += file.bytes;
    }
  } catch (error) {
    console.warn(`${src} comes file by file: ${error}`);
    await oneByOne(files, progress);
  }
}
/** Nobody may need it yet: it is tried until it is there, and "failed" is told of every time in vain. */
export async function inTheEnd(bring: () => Promise<void>, failed: (error: unknown) => void): Promise<void> {
  for (;;) {
    try {
      return await bring();
    } catch (error) {
      failed(error);
      await new Promise(next => setTimeout(next, BETWEEN_ROUNDS));
    }
  }
}

/** Without the manifest or without many files there is no game. */
export async function loadFiles(progress: Progress, failed: (error: unknown) => void): Promise<Files> {
  const [{ manifest }, packs] = await Promise.all([
    fetchList<{ manifest: readonly { src: string; id: string }[] }>(MANIFEST),
    fetchList<readonly Pack[]>('packs.json').catch((): readonly Pack[] => []),
  ]);
  // what follows a question mark belongs to the request only
  const name = (src: string) => src.replace(/\?.*/, '');
  const outlines = new Coming('outlines.bin');
  const listed = manifest.map(({ id, src }) => [id, new Coming(src)] as const);
  const loose = new Map([outlines, ...listed.map(([, file]) => file)].map(file => [name(file.src), file]));
  const take = (src: string, bytes: number) => {
    const file = loose.get(src) ?? new Coming(src);
    loose.delete(src);
    return Object.assign(file, { bytes });
  };
  const [first, ...later] = packs.map(({ src, files }): Part => ({ src, files: files.map(file => take(...file)) }));
  if (first) await unpack(first, progress);
  await oneByOne([...loose.values()], first ? () => {} : progress);

  const isSound = ({ src }: Coming) => name(src).endsWith('.mp3');
  const files: Files = {
    images: new Map(listed.filter(([, file]) => !isSound(file))),
    sounds: new Map(listed.filter(([, file]) => isSound(file))),
    outlines: await outlines.file,
    complete: false,
    async bringRest(packs = later.length) {
      for (const part of later.splice(0, packs)) await inTheEnd(() => (progress(0), unpack(part, progress)), failed);
      files.complete = !later.length;
    },
  };
  return files;
}
