import { readFile } from '../files/browserFiles';
import type { CropImage, SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const image = await createImageBitmap(await readFile(uri), {
    resizeWidth: size?.width,
    resizeHeight: size?.height,
    resizeQuality: 'high',
  });
  return writeJpeg(image, quality);
};

export const cropImage: CropImage = async (uri, choosePart) => {
  const image = await createImageBitmap(await readFile(uri));
  const { originX, originY, width, height } = choosePart(image);
  const part = await createImageBitmap(image, originX, originY, width, height);
  image.close();
  return { uri: await writeJpeg(part, 1), width, height };
};

async function writeJpeg(image: ImageBitmap, quality: number) {
  const canvas = new OffscreenCanvas(image.width, image.height);
  // Drawing the image would hold up the page for a tenth of a second; this only hands it over.
  canvas.getContext('bitmaprenderer')?.transferFromImageBitmap(image);
  return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
}
