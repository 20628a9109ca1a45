import { useMutation } from '@/api/query/useMutation';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import { getAnalyticsApiUrl } from '@/api/urls/services';
import { isDevelopment } from '@/config/isDevelopment';
import { buildSettings } from '@/device/buildSettings/buildSettings';

import type { AnalyticsEvent } from './events';
import type { RouteRecord } from './mapRouteToPath';
import {
  useAnalyticsEventFactory,
  type OpenedPush,
  type PostView,
  type VideoSegmentView,
} from './useAnalyticsEventFactory';

const arePagesTracked = !isDevelopment();

/** Sends analytics events, each when it happens; what the server answers doesn't matter. */
export function useAnalyticsApi() {
  const events = useAnalyticsEventFactory();
  const { mutate, mutateAsync } = useMutation(sendEvent);

  return {
    trackPageView({ currentRoute }: { currentRoute?: RouteRecord }) {
      if (!currentRoute || !arePagesTracked) return;
      mutate(events.createPageViewEventFromRouteState({ routeState: currentRoute }));
    },

    /** `duration` in milliseconds. */
    trackPageExit({ currentRoute, duration }: { currentRoute?: RouteRecord; duration: number }) {
      if (!currentRoute || !arePagesTracked) return;
      mutate(
        events.createPageExitEventFromRouteState({
          routeState: currentRoute,
          timeSpentInSeconds: duration / 1000,
        }),
      );
    },

    trackPostView: (view: PostView) => mutate(events.createPostViewEvent(view)),

    trackVideoView: (view: Omit<VideoSegmentView, 'progressPercent' | 'progressSeconds'>) =>
      mutate(events.createVideoViewEvent(view)),

    trackVideoSegmentView: (view: VideoSegmentView) =>
      mutate(events.createVideoSegmentViewEvent(view)),

    /** The one event whose sender waits for it. */
    async trackPushNotificationOpened(push: OpenedPush) {
      await mutateAsync(events.createPushNotificationOpenedEvent(push));
    },
  };
}

async function sendEvent(event: AnalyticsEvent): Promise<void> {
  const token = await getStorageData<string>(AUTH_TOKEN_STORAGE_KEY);
  await fetch(getAnalyticsApiUrl(), {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-api-key': buildSettings.analyticsApiKey,
      Authorization: `Bearer ${token ?? ''}`,
    },
    body: JSON.stringify(event),
  });
}
