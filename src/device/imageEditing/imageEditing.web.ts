import { readFile } from '../files/browserFiles';
import type { CropImage, ImagePart, SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const image = await createImageBitmap(await readFile(uri), {
    resizeWidth: size?.width,
    resizeHeight: size?.height,
    resizeQuality: 'high',
  });
  const { width, height } = image;
  return writeJpeg(image, { originX: 0, originY: 0, width, height }, quality);
};

export const cropImage: CropImage = async (uri, choosePart) => {
  const image = await createImageBitmap(await readFile(uri));
  const part = choosePart(image);
  const { width, height } = part;
  return { uri: await writeJpeg(image, part, 1), width, height };
};

/** A photo takes a second or more, in which the page would stand still. */
const WRITER = `onmessage = async ({ data: { image, part, quality }, ports: [answer] }) => {
  try {
    const { originX, originY, width, height } = part;
    const canvas = new OffscreenCanvas(width, height);
    canvas.getContext('2d').drawImage(image, -originX, -originY);
    image.close();
    answer.postMessage(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  } catch {
    answer.postMessage(null);
  }
};`;

let writer: Worker | undefined;

async function writeJpeg(image: ImageBitmap, part: ImagePart, quality: number) {
  writer ??= new Worker(URL.createObjectURL(new Blob([WRITER])));
  const { port1: answer, port2 } = new MessageChannel();
  const file = new Promise<Blob | null>((resolve) => {
    answer.onmessage = ({ data }) => resolve(data);
  });
  writer.postMessage({ image, part, quality }, [image, port2]);
  const written = await file;
  answer.close();
  if (!written) throw new Error('The image could not be written');
  return URL.createObjectURL(written);
}
