import { useEffect, useEffectEvent } from 'react';

import { captureException } from '@/config/crashReporting/crashReporting';
import { useUserSession } from '@/data/session/UserSessionContext';
import { getLastPushResponse, onPushTap, showPushInForeground } from '@/device/push/push';
import type { PushResponse } from '@/device/push/types';

import { useRedirectToNotification } from './useRedirectToNotification';

/**
 * The id of the last handled tap. The system reports the same last tap for the whole run, and this
 * hook runs again after each change of community.
 */
let handledId: string | undefined;

/** Shows notifications while the app is in front, and opens what the tapped ones are about. */
export function useGetPushNotification() {
  const { communities } = useUserSession();
  const redirectToNotification = useRedirectToNotification();

  useEffect(() => showPushInForeground(), []);

  const open = useEffectEvent((response: PushResponse | null) => {
    if (!response || response.id === handledId) return;
    handledId = response.id;
    redirectToNotification(response.content, communities).catch(captureException);
  });

  const areCommunitiesLoaded = communities.length > 0;
  useEffect(() => {
    // Waits for the communities. A tap from before is not lost, as the system still reports it.
    if (!areCommunitiesLoaded) return;
    getLastPushResponse().then(open).catch(captureException);
    return onPushTap(open);
  }, [areCommunitiesLoaded]);
}
