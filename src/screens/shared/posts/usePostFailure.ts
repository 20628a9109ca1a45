import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { RefusedError } from '@/api/RefusedError';
import type { Post } from '@/data/posts/records';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { navigateTo, toNotifications } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';

type Loading = {
  post: Post | undefined;
  error: Error | null;
  isComingFromPushNotification?: boolean;
};

/**
 * Says that the post could not be loaded, and leaves when there is nothing to see. Tells whether
 * that is so: a post that is held stays through a bad line, but not when the platform takes it away.
 */
export function usePostFailure({ post, error, isComingFromPushNotification }: Loading): boolean {
  const navigation = useNavigation<AppNavigation>();
  const isMissing = error !== null && (!post?.id || error instanceof RefusedError);

  const tell = useEffectEvent(() => {
    if (!error) return;
    showToast(t('errors.somethingWentWrong'));
    if (!isMissing || !navigation.isFocused()) return;
    navigateTo(navigation, isComingFromPushNotification ? toNotifications() : { screen: 'Root' });
  });
  useEffect(() => tell(), [error]);

  return isMissing;
}
