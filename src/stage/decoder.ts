import { resized } from './resize.ts';

/** Runs beside the page: there a large picture would hold up all that moves. Asked for a file, it answers with the picture, or nothing for a broken one. */
addEventListener('message', async ({ data: [id, file, size] }: MessageEvent<[id: number, file: Blob, size: ImageBitmapOptions]>) => {
  const picture = await resized(file, size).catch(() => undefined);
  postMessage([id, picture], { transfer: picture ? [picture] : [] });
});
postMessage([0]);
