import { resized } from './resize.ts';

export type Decode = (file: ArrayBuffer, size: ImageBitmapOptions) => Promise<ImageBitmap | undefined>;

const onPage: Decode = (file, size) => resized(new Blob([file]), size).catch(() => undefined);

/** Decodes in a worker: on the page, a large picture would hold up all that moves. Until the worker has said that it is there, the page does it itself. */
function decoder(): Decode {
  const asked = new Map<number, (picture: ImageBitmap | undefined) => void>();
  let worker: Worker | undefined;
  let last = 0;
  try {
    const coming = new Worker(new URL('./decoder.ts', import.meta.url), { type: 'module' });
    coming.onmessage = ({ data: [id, picture] }: MessageEvent<[number, ImageBitmap | undefined]>) => {
      worker = coming;
      asked.get(id)?.(picture);
      asked.delete(id);
    };
  } catch {
    // some web views have none
  }
  const beside: Decode = (file, size) =>
    new Promise(done => {
      asked.set(++last, done);
      // sent as they are, the bytes of all pictures would long stay in the worker's memory, too
      worker!.postMessage([last, new Blob([file]), size]);
    });
  // what a worker can't decode or hand over, the page may
  return async (file, size) => (worker && (await beside(file, size))) ?? onPage(file, size);
}

/** Two need little more than half the time of one. */
export function decoders(): Decode {
  const two = [decoder(), decoder()];
  let turn = 0;
  return (...what) => two[turn++ % two.length](...what);
}
