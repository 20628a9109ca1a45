import { useEffect, useEffectEvent, useState } from 'react';

import type { Written } from '@/data/writing/records';
import { fileExists } from '@/device/files/files';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { PostImageAsset } from '../images';

/** Pictures of an edited post are on the platform. */
const isThere = async ({ uri }: PostImageAsset) => uri.startsWith('http') || fileExists(uri);

/**
 * Reports pictures of a restored draft that the system has deleted since the last run. Gives
 * whether the check is done.
 */
export function useLostPictures(
  written: Written | undefined,
  onLost: (images: PostImageAsset[]) => void,
) {
  const [isChecked, setIsChecked] = useState(false);
  const check = useEffectEvent(async () => {
    const images = written?.post?.arrangement?.images ?? [];
    const found = await Promise.all(images.map(isThere));
    const lost = images.filter((_, index) => !found[index]);
    if (lost.length > 0) onLost(lost);
    const hasText = Boolean(written?.text.trim());
    if (hasText && lost.length === images.length) showToast(t('createPost.picturesAreGone'));
    else if (lost.length > 0) showToast(t('createPost.addImagesAgain'));
    setIsChecked(true);
  });
  const isRead = written !== undefined;
  useEffect(() => {
    if (isRead) void check();
  }, [isRead]);
  return isChecked;
}
