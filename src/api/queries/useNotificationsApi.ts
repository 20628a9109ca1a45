import { usePagedList } from '@/api/query/usePagedList';
import { getNotifications } from '@/api/urls/notifications';
import { useCommunityContext } from '@/contexts/CommunityContext';
import type { Notification, NotificationGroup } from '@/screens/notifications/records';

type Options = { notificationGroup: NotificationGroup; enabled?: boolean };

export function useNotificationsApi({ notificationGroup, enabled = true }: Options) {
  const communityId = useCommunityContext().currentCommunity?.id;
  const { records, ...list } = usePagedList<Notification>(
    ['get-notifications', communityId, notificationGroup],
    (pageParam) => getNotifications({ communityId, pageParam, notificationGroup }),
    { enabled: enabled && Boolean(communityId) },
  );
  return { notifications: records, ...list };
}
