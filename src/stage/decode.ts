export type Decode = (file: Blob, size: ImageBitmapOptions) => Promise<ImageBitmap | undefined>;

const onPage: Decode = (file, size) => createImageBitmap(file, size).catch(() => undefined);

/** Decodes in a worker: on the page, a large picture would hold up all that moves. Where there can be no worker, the page does it itself. */
function decoder(): Decode {
  const asked = new Map<number, { file: Blob; size: ImageBitmapOptions; done: (picture: ImageBitmap | undefined) => void }>();
  let worker: Worker | undefined = new Worker(new URL('./decoder.ts', import.meta.url), { type: 'module' });
  let last = 0;
  worker.onmessage = ({ data: [id, picture] }: MessageEvent<[number, ImageBitmap | undefined]>) => {
    asked.get(id)?.done(picture);
    asked.delete(id);
  };
  worker.onerror = () => {
    worker = undefined;
    for (const { file, size, done } of asked.values()) void onPage(file, size).then(done);
    asked.clear();
  };
  return (file, size) => {
    if (!worker) return onPage(file, size);
    return new Promise(done => {
      asked.set(++last, { file, size, done });
      worker!.postMessage([last, file, size]);
    });
  };
}

/** Two need little more than half the time of one. */
export function decoders(): Decode {
  const two = [decoder(), decoder()];
  let turn = 0;
  return (...what) => two[turn++ % two.length](...what);
}
