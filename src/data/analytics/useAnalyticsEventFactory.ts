import { randomUUID } from 'expo-crypto';
import { manufacturer, modelName } from 'expo-device';
import { useState } from 'react';

import { isBrandedApp } from '@/config/brandedApp';
import { useCommunityContext } from '@/data/session/CommunityContext';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { useDeviceInfoContext } from '@/data/session/DeviceInfoContext';

import { AppName, EventName, getAppType, type AnalyticsEvent } from './events';
import { mapRouteToPath, type RouteRecord } from './mapRouteToPath';
import { withoutTokens } from './withoutTokens';

type Video = { signedId?: string; videoDuration: number; videoViewId: string };

export type PageExit = { routeState: RouteRecord; timeSpentInSeconds: number };
export type PostView = { postId: number; spaceId: number };
export type VideoSegmentView = Video & { progressPercent: number; progressSeconds: number };
export type OpenedPush = {
  action?: string;
  actionWebUrl?: string;
  communityId?: number | string | null;
  id?: number | string;
  isTestNotification?: boolean;
  notifiableId?: number | string;
  notifiableType?: string;
  pushNotificationBroadcastId?: number | string;
};

/** Builders of analytics events, with the member, community and device of the latest render. */
export function useAnalyticsEventFactory() {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { currentCommunityMember } = useCommunityMemberContext();
  const { deviceInfo } = useDeviceInfoContext();
  const [visitorToken] = useState(makeVisitorToken);

  const create = (
    event_name: AnalyticsEvent['event_name'],
    ownProperties: Record<string, unknown>,
  ): AnalyticsEvent => ({
    event_name,
    triggered_at: new Date().toISOString(),
    tenant_id: toText(communityId),
    app_name: AppName.PRODUCTION,
    properties: {
      app_type: getAppType(isBrandedApp),
      ahoy_visitor: visitorToken,
      platform: 'android',
      community_id: communityId,
      community_member_id: toText(currentCommunityMember?.id),
      user_id: toText(currentCommunityMember?.user_id),
      device: [manufacturer, modelName].filter(Boolean).join(' '),
      device_id: deviceInfo?.deviceToken ?? '',
      ...ownProperties,
    },
  });

  return {
    createPageViewEventFromRouteState: ({ routeState }: { routeState: RouteRecord }) =>
      create(EventName.PAGE_VIEW, getPage(routeState)),

    createPageExitEventFromRouteState: ({ routeState, timeSpentInSeconds }: PageExit) =>
      create(EventName.PAGE_EXIT, {
        ...getPage(routeState),
        time_spent_seconds: timeSpentInSeconds,
      }),

    createPostViewEvent: ({ postId, spaceId }: PostView) =>
      create(EventName.POST_VIEW, {
        post_id: postId,
        post_view_id: randomUUID(),
        space_id: spaceId,
        url: `/post/${postId}`,
        page_view_id: 'post-details-screen',
      }),

    createVideoViewEvent: ({ signedId, videoDuration, videoViewId }: Video) =>
      create(EventName.VIDEO_VIEW, {
        video_view_id: videoViewId,
        page_view_id: 'video-player-screen',
        signed_id: signedId,
        video_duration: videoDuration,
      }),

    createVideoSegmentViewEvent: (segment: VideoSegmentView) =>
      create(EventName.VIDEO_SEGMENT_VIEW, {
        video_view_id: segment.videoViewId,
        video_duration: segment.videoDuration,
        signed_id: segment.signedId,
        progress_percent: segment.progressPercent,
        progress_seconds: segment.progressSeconds,
        page_view_id: 'video-player-screen',
      }),

    createPushNotificationOpenedEvent: (push: OpenedPush) => {
      const url = push.actionWebUrl && withoutTokens(push.actionWebUrl);
      return create(EventName.PUSH_NOTIFICATION_OPENED, {
        url,
        screen: 'Notifications',
        page_view_id: 'notifications',
        action: push.action,
        action_web_url: url,
        created_at: new Date().toISOString(),
        id: push.id,
        notifiable_id: push.notifiableId,
        notifiable_type: push.notifiableType,
        push_notification_broadcast_id: push.pushNotificationBroadcastId,
        test_notification: push.isTestNotification === true,
        // The community that the notification is about, not the one that the member is in.
        community_id: Number(push.communityId) || null,
        title: 'Push Notification',
      });
    },
  };
}

const toText = (id: number | undefined) => String(id ?? '');

const getPage = (route: RouteRecord) => ({
  url: mapRouteToPath(route),
  screen: route.name,
  page_view_id: route.key,
});

const makeVisitorToken = () => Math.random().toString(36).slice(2) + Date.now().toString(36);
