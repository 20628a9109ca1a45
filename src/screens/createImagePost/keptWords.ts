import { useEffect, useEffectEvent } from 'react';

import { getStorageData, setStorageData } from '@/api/storage';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import type { Written } from './unfinishedPost';

const getStorageKey = (communityId: number) => `image-post-${communityId}`;

/** For the next run. The pictures end with the app: the system may have taken their files. */
export const keepWords = (communityId: number, written: Written | undefined) =>
  void setStorageData(getStorageKey(communityId), written ?? null).catch(() => {});

/** The communities whose words of the last run have been asked for. */
const askedFor = new Set<number>();

/** Brings back what was written for a new image post when the app ended, and says what is missing. */
export function useWordsOfLastRun(isNewPost: boolean, onFound: (written: Written) => void) {
  const communityId = useCommunityId();

  const restore = useEffectEvent(async () => {
    if (!isNewPost || askedFor.has(communityId)) return;
    askedFor.add(communityId);
    const written = await getStorageData<Written>(getStorageKey(communityId));
    if (!written?.postBody?.trim()) return;
    onFound(written);
    showToast(t('createPost.picturesAreGone'));
  });
  useEffect(() => void restore().catch(() => {}), []);
}
