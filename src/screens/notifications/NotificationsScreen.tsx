import { type RouteProp, useRoute } from '@react-navigation/native';

import { RetryView } from '@/components/containers/RetryView';
import { useNotificationWebSocket } from '@/data/notifications/live';
import type { NotificationGroup } from '@/data/notifications/records';
import { useArchiveNotificationsApi } from '@/data/notifications/useArchiveNotificationsApi';

import { NotificationsTemplate } from './NotificationsTemplate';
import { useOpenNotification } from './useOpenNotification';

type ListRoute = RouteProp<{ list: { notificationGroup?: NotificationGroup } | undefined }, 'list'>;

/** One list of the member's notifications. */
export function NotificationsScreen() {
  const { notificationGroup = 'inbox' } = useRoute<ListRoute>().params ?? {};
  const { refetch, ...list } = useNotificationWebSocket({ notificationGroup });
  const { archiveNotification } = useArchiveNotificationsApi();
  const handleNotificationPress = useOpenNotification();

  if (list.hasFailed) return <RetryView onRetry={() => void refetch()} />;
  return (
    <NotificationsTemplate
      activeTab={notificationGroup}
      notifications={list.notifications}
      isLoading={list.isLoading}
      hasNextPage={list.hasNextPage}
      loadMore={() => {
        if (!list.isFetching) void list.fetchNextPage();
      }}
      refetch={refetch}
      handleArchiveNotification={({ id }) => {
        // The member has been told of a failure.
        archiveNotification({ notificationId: id }).catch(() => {});
      }}
      handleNotificationPress={handleNotificationPress}
    />
  );
}
