import { useEffect, useState } from 'react';

import { getVideoThumbnail } from '@/device/videoThumbnail/videoThumbnail';

const FRAME_TIME_MS = 15_000;

/**
 * A picture taken from the video at an address, if one is needed; none while it is made, or when it
 * cannot be. Once made it stays.
 */
export function useVideoFrame(video: string, isNeeded: boolean): string {
  const [frame, setFrame] = useState({ video: '', uri: '' });

  useEffect(() => {
    if (!video || !isNeeded) return undefined;
    let isCurrent = true;
    getVideoThumbnail(video, FRAME_TIME_MS).then(
      (uri) => isCurrent && setFrame({ video, uri }),
      () => console.warn('A video gave no picture'),
    );
    return () => {
      isCurrent = false;
    };
  }, [video, isNeeded]);

  // A recycled tile must not show the picture of its last video.
  return frame.video === video ? frame.uri : '';
}
