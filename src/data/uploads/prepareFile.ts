import { saveAsJpeg } from '@/device/imageEditing/imageEditing';

import type { ComposerAttachment } from './records';

/** In pixels; no side of an image post's image is longer. */
const LONGEST_SIDE = 2560;

/** Gives the address of what is uploaded in the picked file's place: photos are far too large as taken. */
export async function prepareFile(attachment: ComposerAttachment): Promise<string> {
  const { uri, type, order, width = 0, height = 0 } = attachment;
  if (type !== 'image') return uri;
  if (order !== undefined) {
    const fitted = calculateAspectRatioFit(width, height);
    const size = { width: toWholePixels(fitted.width), height: toWholePixels(fitted.height) };
    return oneAtATime(() => saveAsJpeg(uri, { size, quality: 0.8 }));
  }
  return isGif(attachment) ? uri : oneAtATime(() => saveAsJpeg(uri, { quality: 0.2 }));
}

/** Fits a size into the largest one allowed, with the sides' ratio kept. */
export function calculateAspectRatioFit(
  width: number,
  height: number,
  maxWidth = LONGEST_SIDE,
  maxHeight = LONGEST_SIDE,
) {
  const ratio = Math.min(maxWidth / width, maxHeight / height, 1);
  return { width: width * ratio, height: height * ratio };
}

const toWholePixels = (length: number) => Math.max(1, Math.round(length));

/** The address of a picked file may have no ending. */
const isGif = ({ uri, mimeType }: ComposerAttachment) =>
  mimeType === 'image/gif' || uri.toLowerCase().endsWith('.gif');

let lastWork: Promise<unknown> = Promise.resolve();

/** A queue, because ten photos at once would fill the memory of a modest phone. */
function oneAtATime<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = lastWork.then(work, work);
  lastWork = result;
  return result;
}
