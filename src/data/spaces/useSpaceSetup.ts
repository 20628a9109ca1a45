import { useEffect, useEffectEvent } from 'react';

import { useReadAllNotificationsForSpace } from '@/data/notifications/mutations';
import { useCommunityId } from '@/data/session/useCommunityId';

import { useCurrentSpaceContext } from './CurrentSpaceContext';
import { useReadAllContentForSpace } from './mutations';
import type { Space } from './records';

/** Makes an opened space the current one and marks what is in it read. */
export function useSpaceSetup(space: Space | undefined) {
  const communityId = useCommunityId();
  const { setCurrentSpace } = useCurrentSpaceContext();
  const { markNotificationsAsReadForSpace } = useReadAllNotificationsForSpace();
  const { markAllContentAsRead } = useReadAllContentForSpace();

  const setUp = useEffectEvent(async (opened: Space) => {
    setCurrentSpace(opened);
    const { id: spaceId, space_member_id: spaceMemberId } = opened;
    await Promise.all([
      markNotificationsAsReadForSpace({ spaceId }),
      spaceMemberId && markAllContentAsRead({ communityId, spaceMemberId: Number(spaceMemberId) }),
    ]).catch((error: unknown) => console.warn('Error setting up space:', error));
  });

  useEffect(() => {
    if (space) void setUp(space);
  }, [space, communityId]);
}
