import { resized } from './resize.ts';

/** Runs beside the page: there a large picture would hold up all that moves. Asked for a file, it answers with the picture, or nothing where it has none to give. */
addEventListener('message', ({ data: [id, file, size] }: MessageEvent<[id: number, file: Blob, size: ImageBitmapOptions]>) => {
  resized(file, size)
    .then(picture => postMessage([id, picture], { transfer: [picture] }))
    .catch(() => postMessage([id]));
});
postMessage([0]);
