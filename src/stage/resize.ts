/** A picture in its size. Some browsers leave out pixels when they shrink to less than half: so it is halved until it is near. */
export async function resized(file: Blob, size: ImageBitmapOptions): Promise<ImageBitmap> {
  const { resizeWidth = 1, resizeHeight = 1 } = size;
  let picture = await createImageBitmap(file);
  while (picture.width > 2 * resizeWidth && picture.height > 2 * resizeHeight) {
    const half = await createImageBitmap(picture, {
      resizeWidth: Math.ceil(picture.width / 2),
      resizeHeight: Math.ceil(picture.height / 2),
      resizeQuality: 'medium',
    });
    picture.close();
    picture = half;
  }
  const done = await createImageBitmap(picture, size);
  picture.close();
  return done;
}
