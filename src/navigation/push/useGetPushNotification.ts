import { useEffect, useEffectEvent } from 'react';

import { captureException } from '@/config/crashReporting/crashReporting';
import { useUserSession } from '@/data/session/UserSessionContext';
import { getLastPushResponse, onPushTap, showPushInForeground } from '@/device/push/push';
import type { PushResponse } from '@/device/push/types';

import { useRedirectToNotification } from './useRedirectToNotification';

/**
 * The tap handled last. The system goes on naming it as the last one for the whole run, while a
 * change of community starts the signed-in app anew.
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
    // A notification that is tapped earlier is still the last one when the communities are there.
    if (!areCommunitiesLoaded) return;
    getLastPushResponse().then(open).catch(captureException);
    return onPushTap(open);
  }, [areCommunitiesLoaded]);
}
