import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

import type { GetVideoThumbnail } from './types';

export const getVideoThumbnail: GetVideoThumbnail = async (video, time) => {
  const player = createVideoPlayer(video);
  try {
    const [frame] = await player.generateThumbnailsAsync(time / 1000);
    if (!frame) throw new Error('The video has no picture');
    const picture = await ImageManipulator.manipulate(frame).renderAsync();
    return (await picture.saveAsync({ format: SaveFormat.JPEG })).uri;
  } finally {
    player.release();
  }
};
