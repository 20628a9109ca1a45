import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { SaveAsJpeg } from './types';

export const saveAsJpeg: SaveAsJpeg = async (uri, { quality, size }) => {
  const edited = ImageManipulator.manipulate(uri);
  if (size) edited.resize(size);
  const image = await edited.renderAsync();
  try {
    return (await image.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
  } finally {
    // Both hold the image's pixels until the script's memory is cleaned up, whenever that is.
    image.release();
    edited.release();
  }
};
