import { getThumbnailAsync } from 'expo-video-thumbnails';

import type { GetVideoThumbnail } from './types';

export const getVideoThumbnail: GetVideoThumbnail = async (video, time) =>
  (await getThumbnailAsync(video, { time })).uri;
