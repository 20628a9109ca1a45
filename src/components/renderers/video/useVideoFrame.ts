import { useEffect, useState } from 'react';

import { getVideoThumbnail } from '@/device/videoThumbnail/videoThumbnail';

const FRAME_TIME_MS = 15_000;

/** A picture taken from the video at an address; none while it is made, or when it cannot be. */
export function useVideoFrame(video: string): string {
  const [frame, setFrame] = useState({ video: '', uri: '' });

  useEffect(() => {
    if (!video) return undefined;
    let isCurrent = true;
    getVideoThumbnail(video, FRAME_TIME_MS).then(
      (uri) => isCurrent && setFrame({ video, uri }),
      () => console.warn('A video gave no picture'),
    );
    return () => {
      isCurrent = false;
    };
  }, [video]);

  // A recycled tile must not show the picture of its last video.
  return frame.video === video ? frame.uri : '';
}
