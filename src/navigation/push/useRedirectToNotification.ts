/*
 * Turns the content of a tapped notification into an open screen. The data is read into a payload,
 * the opening is tracked, and the notification is marked as read. Then either a web address opens
 * or the payload becomes a target that is handed on with its community. Each early end leaves a
 * breadcrumb, except for the web address, and a failed lookup is told to the member.
 */
import { sayRefusal } from '@/api/sayRefusal';
import { addBreadcrumb, captureException } from '@/config/crashReporting/crashReporting';
import { useAnalyticsApi } from '@/data/analytics/useAnalyticsApi';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { useMarkNotificationAsRead } from '@/data/notifications/mutations';
import type { Community } from '@/data/session/records';
import { useUserSession } from '@/data/session/UserSessionContext';
import type { PushContent } from '@/device/push/types';
import { navigationRef } from '@/routes/navigationRef';
import { settleWithin } from '@/utils/settleWithin';

import { useOpenTarget } from '../pendingTarget';
import { getPushTarget } from './getPushTarget';
import { type PushNotificationPayload, readPushPayload } from './pushPayload';

/** On a slow line the member doesn't wait for our statistics. */
const ANALYTICS_LIMIT_MS = 1000;

/** Gives the way from a tapped notification to what it is about, in its community. */
export function useRedirectToNotification() {
  const { trackPushNotificationOpened } = useAnalyticsApi();
  const { markAsRead } = useMarkNotificationAsRead();
  const { openUrl } = useOpenUrl();
  const { chosenCommunityId } = useUserSession();
  const openTarget = useOpenTarget();

  // Handles its own failure, so a lost statistic can't keep the notification from opening.
  const track = (push: PushNotificationPayload) =>
    trackPushNotificationOpened({
      action: push.action,
      actionWebUrl: push.action_web_url,
      id: push.id,
      notifiableId: push.notifiable_id,
      notifiableType: push.notifiable_type,
      pushNotificationBroadcastId: push.push_notification_broadcast_id,
      communityId: push.community_id,
      isTestNotification: push.test_notification,
    }).catch((error: unknown) => {
      console.warn('Failed to track push notification opened:', error);
      captureException(error);
    });

  // The communities come from the caller, whereas the chosen one comes from the session as of the
  // render that made this function.
  return async function redirectToNotification({ data }: PushContent, communities: Community[]) {
    if (!data) return leaveTrace('No content data');
    const push = readPushPayload(data);
    const { id, community_id, notifiable_type, chat_room_uuid, action_web_url } = push;
    // The texts of a notification are private messages and stay out of crash reports.
    leaveTrace('redirectToNotification', { id, community_id, notifiable_type, chosenCommunityId });

    await settleWithin(ANALYTICS_LIMIT_MS, track(push));
    // Not awaited, so the target doesn't wait for the server's answer. Without both ids there is
    // nothing to mark.
    if (id && community_id) {
      // The query cache reports a failure.
      markAsRead({ communityId: String(community_id), notificationId: id }).catch(() => {});
    }

    // An address counts here only if the notification names neither a type nor a room. It needs no
    // community, so this has to come before the check for one.
    if (!notifiable_type && !chat_room_uuid && action_web_url) {
      await openUrl(action_web_url);
      return;
    }
    const community = communities.find((one) => one.id === community_id);
    if (!community) return leaveTrace('Not a community of the member', { community_id });
    // Makes a room open in its tab even when something covers the tabs, since the change of
    // community closes that anyway.
    const isOfOtherCommunity = community_id !== chosenCommunityId;
    // Taken before the lookup, which may wait for the network. If the key was 'a' and is 'b'
    // afterwards, nothing opens. Undefined means that no route existed yet, as while the app
    // starts, and then the target opens wherever the app has got to.
    const tappedAt = getPlace();
    try {
      const target = await getPushTarget(push, { isOfOtherCommunity });
      // Somebody who has gone elsewhere while a space was looked up stays there.
      if ([undefined, getPlace()].includes(tappedAt)) openTarget(target, community);
    } catch (error) {
      // Covers a failure in opening the target as well as one in looking it up.
      sayRefusal(error as Error);
    }
  };
}

/**
 * The key belongs to one opened instance of a screen, so a second post on the same screen counts
 * as another place.
 */
const getPlace = () => navigationRef.getCurrentRoute()?.key;

/**
 * Passes on whatever `addBreadcrumb` returns, which lets the early exits above log and return in
 * one statement.
 */
const leaveTrace = (message: string, data?: Record<string, unknown>) =>
  addBreadcrumb({ category: 'push', message, level: 'info', data });
