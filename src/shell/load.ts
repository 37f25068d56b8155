/** Fetches the files of the game: what comes before level 2 before it begins, the rest while it is played. */

/** A request that sends nothing for so long has failed. */
const SILENCE = 15_000;
const TRIES = 3;
const BETWEEN_TRIES = 500;
/** Nobody waits for it yet: it may take its time. */
const BETWEEN_ROUNDS = 5000;
const AT_ONCE = 20;
/** When more files than these can't be had, it is the network that is gone. */
const FEW = 20;

type Heard = (bytes: number) => void;

/** The older kind of request tells of its progress without taking the bytes through the page's memory. */
function tryOnce(src: string, progress: Heard): Promise<Blob> {
  return new Promise((done, fail) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout>;
    const heard = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), SILENCE);
    };
    request.open('GET', src);
    request.responseType = 'blob';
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

export async function fetchFile(src: string, progress: Heard = () => {}): Promise<Blob> {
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
  return JSON.parse(await (await fetchFile(src)).text());
}

/** Several files in one, one after the other. */
export interface Pack {
  src: string;
  files: readonly (readonly [src: string, bytes: number])[];
}

/** A file that has come, or is still on its way. One that can't be had is none. */
export class Coming {
  readonly file: Promise<Blob | undefined>;
  private resolve!: (file: Blob | undefined) => void;
  constructor(
    readonly src: string,
    public bytes = 1,
  ) {
    this.file = new Promise(resolve => (this.resolve = resolve));
  }
  arrive(file: Blob | undefined): void {
    this.bytes = file?.size ?? 0;
    this.resolve(file);
  }
}

export interface Files {
  images: ReadonlyMap<string, Coming>;
  sounds: ReadonlyMap<string, Coming>;
  /** what parts of the pictures can be touched */
  outlines: ArrayBuffer | undefined;
  /** nothing is on its way any more */
  complete: boolean;
  /** fetches what comes after level 1 */
  bringRest(): Promise<void>;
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
        console.warn(`The game goes on without ${file.src}: ${error}`);
      }
      progress((done += bytes) / all);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  for (const file of lost) file.arrive(undefined);
}

async function unpack(src: string, files: readonly Coming[], progress: Progress): Promise<void> {
  const all = bytesOf(files);
  try {
    const pack = await fetchFile(src, bytes => progress(Math.min(1, bytes / all)));
    if (pack.size !== all) throw new Error(`${pack.size} bytes in place of ${all}`);
    let at = 0;
    for (const file of files) file.arrive(pack.slice(at, (at += file.bytes)));
  } catch (error) {
    console.warn(`${src} comes file by file: ${error}`);
    await oneByOne(files, progress);
  }
}

/** Without the manifest or without many files there is no game. What fails later is tried again, and "failed" is told of it. */
export async function loadFiles(progress: Progress, failed: (error: unknown) => void): Promise<Files> {
  const [{ manifest }, packs] = await Promise.all([
    fetchList<{ manifest: readonly { src: string; id: string }[] }>('manifest.json'),
    fetchList<readonly Pack[]>('packs.json').catch((): readonly Pack[] => []),
  ]);
  const loose = new Map(['outlines.bin', ...manifest.map(({ src }) => src)].map(src => [src.replace(/\?.*/, ''), new Coming(src)]));
  const [outlines] = loose.values();
  const listed = manifest.map(({ id, src }) => [id, loose.get(src.replace(/\?.*/, ''))!] as const);
  const kind = (sound: boolean) => new Map(listed.filter(([, { src }]) => /\.mp3(\?|$)/.test(src) === sound));

  const parts = packs.map(({ src, files }) => ({
    src,
    files: files.map(([name, bytes]) => {
      const file = loose.get(name) ?? new Coming(name);
      loose.delete(name);
      return Object.assign(file, { bytes });
    }),
  }));
  const [first, ...later] = parts;
  if (first) await unpack(first.src, first.files, progress);
  await oneByOne([...loose.values()], first ? () => {} : progress);
  const files: Files = {
    images: kind(false),
    sounds: kind(true),
    outlines: await (await outlines.file)?.arrayBuffer(),
    complete: false,
    async bringRest() {
      for (const { src, files } of later)
        for (let here = false; !here; )
          try {
            progress(0);
            await unpack(src, files, progress);
            here = true;
          } catch (error) {
            failed(error);
            await new Promise(next => setTimeout(next, BETWEEN_ROUNDS));
          }
      this.complete = true;
    },
  };
  return files;
}
