/** Decodes files in a worker; where there can be none, on the page itself. */
type Done = (picture: ImageBitmap | undefined) => void;

const onPage = (file: Blob, size: ImageBitmapOptions) => createImageBitmap(file, size).catch(() => undefined);

export function decoder(): (file: Blob, size: ImageBitmapOptions) => Promise<ImageBitmap | undefined> {
  const asked = new Map<number, { file: Blob; size: ImageBitmapOptions; done: Done }>();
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
