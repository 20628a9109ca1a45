import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import apiClient from '@/api/query/apiClient';
import { asList } from '@/api/query/asList';
import { useReadAllNotificationsForSpace } from '@/data/notifications/mutations';
import { useCommunityId } from '@/data/session/useCommunityId';

import { UNREAD_SPACES_KEY } from './keys';
import { useReadAllContentForSpace } from './mutations';
import type { Space, SpaceNotificationDetail } from './records';
import { useEnterSpace } from './useEnterSpace';

/**
 * Makes the space in front the current one and marks what is in it read. A space below a screen, as
 * under a post that was just written, waits until the member comes to it.
 */
export function useSpaceSetup(space: Space | undefined) {
  const communityId = useCommunityId();
  useEnterSpace(space ?? null);
  const { markNotificationsAsReadForSpace } = useReadAllNotificationsForSpace();
  const { markAllContentAsRead } = useReadAllContentForSpace();
  const isInFront = useIsFocused();
  const lastVisit = useRef('');

  const spaceId = Number(space?.id);
  // Absent until the member has joined.
  const spaceMemberId = Number(space?.space_member_id);
  const enter = useEffectEvent(() => {
    const visit = `${spaceId} ${spaceMemberId}`;
    const isBack = lastVisit.current === visit;
    lastVisit.current = visit;
    if (isBack && !hasUnread(communityId, spaceId)) return;
    Promise.all([
      markNotificationsAsReadForSpace({ spaceId }),
      spaceMemberId && markAllContentAsRead({ communityId, spaceMemberId }),
    ]).catch((error: unknown) => console.warn('Error setting up space:', error));
  });
  useEffect(() => {
    if (isInFront && spaceId) enter();
  }, [isInFront, spaceId, spaceMemberId, communityId]);
}

function hasUnread(communityId: number, spaceId: number) {
  const key = [UNREAD_SPACES_KEY, communityId];
  const details = asList(apiClient.getQueryData<SpaceNotificationDetail[]>(key));
  const detail = details.find(({ id }) => id === spaceId);
  return Boolean(detail?.unread_content_count || detail?.unread_notifications_count);
}
