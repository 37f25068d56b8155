/** Fetches every file of the game before it begins. */

/** A file that sends nothing for so long has failed. */
const SILENCE = 15_000;
const TRIES = 3;
const BETWEEN_TRIES = 500;
const AT_ONCE = 20;
/** When more files than these can't be had, it is the network that is gone. */
const FEW = 20;

/** The older kind of request tells of its progress without taking the bytes through the page's memory. */
function tryOnce(src: string): Promise<Blob> {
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
    if (/\.(json|bin)$/.test(src)) request.setRequestHeader('Cache-Control', 'no-cache');
    request.onprogress = heard;
    request.onloadend = () => {
      clearTimeout(timer);
      if (request.status === 200) done(request.response);
      else fail(new Error(request.status ? `status ${request.status}` : 'no answer'));
    };
    heard();
    request.send();
  });
}

export async function fetchFile(src: string): Promise<Blob> {
  for (let left = TRIES - 1; ; left--) {
    try {
      return await tryOnce(src);
    } catch (error) {
      if (!left) throw error;
      await new Promise(next => setTimeout(next, BETWEEN_TRIES));
    }
  }
}

interface Entry {
  src: string;
  id: string;
}
export interface Files {
  images: ReadonlyMap<string, Blob>;
  sounds: ReadonlyMap<string, Blob>;
  /** what parts of the pictures can be touched */
  outlines: ArrayBuffer | undefined;
}

/** A single file that can't be had is left out: a child must never face a page that hangs. Without the manifest or without many there is no game. */
export async function loadFiles(progress: (loaded: number) => void): Promise<Files> {
  const { manifest } = JSON.parse(await (await fetchFile('manifest.json')).text()) as { manifest: Entry[] };
  const images = new Map<string, Blob>();
  const sounds = new Map<string, Blob>();
  let outlines: ArrayBuffer | undefined;
  const jobs = [{ src: 'outlines.bin', id: '' }, ...manifest];
  let next = 0;
  let done = 0;
  let missing = 0;
  const work = async () => {
    while (next < jobs.length) {
      const { src, id } = jobs[next++];
      try {
        const file = await fetchFile(src);
        if (!id) outlines = await file.arrayBuffer();
        else (/\.mp3(\?|$)/.test(src) ? sounds : images).set(id, file);
      } catch (error) {
        if (++missing > FEW) throw error;
        console.warn(`The game goes on without ${src}: ${error}`);
      }
      progress(++done / jobs.length);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));
  return { images, sounds, outlines };
}
