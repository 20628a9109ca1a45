import type { SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const content = await (await fetch(uri)).blob();
  const image = await createImageBitmap(content, {
    resizeWidth: size?.width,
    resizeHeight: size?.height,
    resizeQuality: 'high',
  });
  const canvas = new OffscreenCanvas(image.width, image.height);
  canvas.getContext('2d')?.drawImage(image, 0, 0);
  image.close();
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
};
