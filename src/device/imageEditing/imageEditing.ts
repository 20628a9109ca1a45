/*
 * Renders images with the library and saves them as JPEG files. Both functions release what they
 * have rendered in `finally`, so a failed save frees the memory too.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { CropImage, SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const edited = ImageManipulator.manipulate(uri);
  if (size) edited.resize(size);
  const image = await edited.renderAsync();
  try {
    return (await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
  } finally {
    // Otherwise both images would stay in memory until the script engine cleans up, whenever that
    // is.
    image.release();
    edited.release();
  }
};

export const cropImage: CropImage = async (uri, choosePart) => {
  const edited = ImageManipulator.manipulate(uri);
  const image = await edited.renderAsync();
  try {
    // The crop needs a second render, since `choosePart` can work only with the real size that the
    // first one gives.
    const part = await edited.crop(choosePart(image)).renderAsync();
    try {
      return await part.saveAsync({ compress: 1, format: SaveFormat.JPEG });
    } finally {
      // The inner `finally` frees the part even when its save fails, before the outer one frees
      // the source.
      part.release();
    }
  } finally {
    image.release();
    edited.release();
  }
};
