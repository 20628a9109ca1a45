import { useState } from 'react';

import { useBackOnline } from '@/utils/useBackOnline';

import { getPictureKey, type PictureSource } from './pictureSource';

/** Whether the picture failed to load, and the way to say so. Another picture starts afresh. */
export function usePictureFailure(source?: PictureSource) {
  const picture = getPictureKey(source);
  const [failedPicture, setFailedPicture] = useState<typeof picture>();
  if (failedPicture !== undefined && failedPicture !== picture) setFailedPicture(undefined);
  const hasFailed = picture !== undefined && picture === failedPicture;

  useBackOnline(hasFailed, () => setFailedPicture(undefined));

  return { hasFailed, reportFailure: () => setFailedPicture(picture) };
}
