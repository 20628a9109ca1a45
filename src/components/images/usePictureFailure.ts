import { onlineManager } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { getPictureKey, type PictureSource } from './pictureSource';

/** Whether the picture failed to load, and the way to say so. Another picture starts afresh. */
export function usePictureFailure(source?: PictureSource) {
  const picture = getPictureKey(source);
  const [failedPicture, setFailedPicture] = useState<typeof picture>();
  if (failedPicture !== undefined && failedPicture !== picture) setFailedPicture(undefined);
  const hasFailed = picture !== undefined && picture === failedPicture;

  // What did not come in on the way through a tunnel is asked for again behind it.
  useEffect(() => {
    if (!hasFailed) return undefined;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) setFailedPicture(undefined);
    });
  }, [hasFailed]);

  return { hasFailed, reportFailure: () => setFailedPicture(picture) };
}
