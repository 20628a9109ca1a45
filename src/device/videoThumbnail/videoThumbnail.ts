import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

import type { GetVideoThumbnail } from './types';

/** In pixels. A whole picture of a large film takes dozens of megabytes in memory. */
const LARGEST = { maxWidth: 1280, maxHeight: 1280 };

export const getVideoThumbnail: GetVideoThumbnail = async (video, time) => {
  const player = createVideoPlayer(video);
  try {
    // The picture doesn't come out of what the player loads for itself: megabytes of the film.
    player.bufferOptions = { maxBufferBytes: 1 };
    const [frame] = await player.generateThumbnailsAsync(time / 1000, LARGEST);
    if (!frame) throw new Error('The video has no picture');
    const picture = await ImageManipulator.manipulate(frame).renderAsync();
    return (await picture.saveAsync({ format: SaveFormat.JPEG })).uri;
  } finally {
    player.release();
  }
};
