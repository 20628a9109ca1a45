import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { hasNoAnswer } from '@/api/query/noAnswer';
import { RefusedError } from '@/api/RefusedError';
import { UnavailableError } from '@/api/UnavailableError';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import { navigateTo, toNotifications } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';

type Query = {
  data: unknown;
  isError: boolean;
  error: Error | null;
  /** What is held may be shorter than the record itself. */
  isShortened?: () => boolean;
};

type Origin = {
  isComingFromPushNotification?: boolean;
  /** Who has written something here stays with it. */
  hasWords?: boolean;
};

/**
 * Why a post or comment can't be shown: the platform refuses it, or it failed to load. A cached one
 * stays when the network fails, but not after a refusal. The member is then told, and led away.
 */
export function usePostFailure(
  queries: Query[],
  { isComingFromPushNotification, hasWords }: Origin,
): 'missing' | 'unreachable' | undefined {
  const navigation = useNavigation<AppNavigation>();
  const errors = queries.flatMap(({ error }) => error ?? []);
  const refusal = errors.find((error) => error instanceof RefusedError);
  const isUnreachable = !refusal && queries.some(hasNoAnswer);
  const error = refusal ?? errors[0];

  const tell = useEffectEvent(() => {
    // The screen itself says it then, and offers another try. An outage was told by the request.
    if (!error || isUnreachable || error instanceof UnavailableError) return;
    // Nobody has asked for news of what is there already.
    if (!refusal && !queries.some((query) => query.isShortened?.())) return;
    showToast(refusal?.message ?? t('errors.somethingWentWrong'));
    if (!refusal || hasWords || !navigation.isFocused()) return;
    if (!isComingFromPushNotification) return navigateTo(navigation, { screen: 'Root' });
    // Left in its tab, it would lead away from there each time.
    navigation.goBack();
    navigateTo(navigation, toNotifications());
  });
  const kind = refusal ? 'missing' : error && 'failed';
  useEffect(() => tell(), [kind]);

  if (refusal) return 'missing';
  return isUnreachable ? 'unreachable' : undefined;
}
