import { readFile } from '../files/browserFiles';
import type { SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const image = await createImageBitmap(await readFile(uri), {
    resizeWidth: size?.width,
    resizeHeight: size?.height,
    resizeQuality: 'high',
  });
  const canvas = new OffscreenCanvas(image.width, image.height);
  // Drawing the image would hold up the page for a tenth of a second; this only hands it over.
  canvas.getContext('bitmaprenderer')?.transferFromImageBitmap(image);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
};
