/*
 * Writes JPEG files in one shared worker, which keeps drawing and encoding off the page's thread.
 * Both exports build an order for `writeJpeg`, which posts it and turns the blob that comes back
 * into an object address. That address holds the blob in memory until it is revoked.
 */
import { readFile } from '../files/browserFiles';
import type { CropImage, ImagePart, SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) =>
  writeJpeg({ source: await readFile(uri), size, quality });

export const cropImage: CropImage = async (uri, choosePart) => {
  // Decoded here because `choosePart` needs the real size and, being a function, can't be posted
  // to a worker.
  const source = await createImageBitmap(await readFile(uri));
  const part = choosePart(source);
  const { width, height } = part;
  // The bitmap is handed over, not copied, so it can't be used here afterwards.
  return { uri: await writeJpeg({ source, part, quality: 1 }, [source]), width, height };
};

/**
 * `size` takes effect only when the source is a blob; a bitmap is drawn at its own size.
 */
type Order = {
  source: Blob | ImageBitmap;
  size?: { width: number; height: number };
  part?: ImagePart;
  quality: number;
};

/** A photo takes a second or more, in which the page would stand still. */
const WRITER = `onmessage = async ({ data: { source, size, part, quality }, ports: [answer] }) => {
  try {
    const image = source instanceof Blob
      ? await createImageBitmap(source, {
          resizeWidth: size?.width,
          resizeHeight: size?.height,
          resizeQuality: 'high',
        })
      : source;
    const canvas = new OffscreenCanvas(part?.width ?? image.width, part?.height ?? image.height);
    canvas.getContext('2d').drawImage(image, -(part?.originX ?? 0), -(part?.originY ?? 0));
    image.close();
    answer.postMessage(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  } catch {
    answer.postMessage(null);
  }
};`;

let writer: Worker | undefined;

async function writeJpeg(order: Order, handedOver: Transferable[] = []) {
  writer ??= new Worker(URL.createObjectURL(new Blob([WRITER])));
  // A channel for each order keeps the answers of overlapping orders apart.
  const { port1: answer, port2 } = new MessageChannel();
  const file = new Promise<Blob | null>((resolve) => {
    answer.onmessage = ({ data }) => resolve(data);
  });
  writer.postMessage(order, [port2, ...handedOver]);
  const written = await file;
  answer.close();
  // The worker answers null when any of its steps throws, so the wait above ends then as well.
  if (!written) throw new Error('The image could not be written');
  return URL.createObjectURL(written);
}
