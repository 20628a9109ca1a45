/*
 * Connects one list of notifications to its data. The route names the group, the live query
 * supplies that group's list and paging, and the template draws it and calls back for archiving
 * and opening.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useNotificationWebSocket } from '@/data/notifications/live';
import type { NotificationGroup } from '@/data/notifications/records';
import { useArchiveNotificationsApi } from '@/data/notifications/useArchiveNotificationsApi';

import { NotificationsTemplate } from './NotificationsTemplate';
import { useOpenNotification } from './useOpenNotification';

/**
 * The route name here serves typing alone; the screen is mounted under several names and reads
 * nothing but the parameters.
 */
type ListRoute = RouteProp<{ list: { notificationGroup?: NotificationGroup } | undefined }, 'list'>;

/** One list of the member's notifications. */
export function NotificationsScreen() {
  // Both missing parameters and a missing group fall back to the inbox.
  const { notificationGroup = 'inbox' } = useRoute<ListRoute>().params ?? {};
  const list = useNotificationWebSocket({ notificationGroup });
  const { archiveNotification } = useArchiveNotificationsApi();
  const handleNotificationPress = useOpenNotification();

  return (
    <NotificationsTemplate
      activeTab={notificationGroup}
      notifications={list.notifications}
      isLoading={list.isLoading}
      query={list}
      handleArchiveNotification={({ id }) => {
        // The member has been told of a failure.
        archiveNotification({ notificationId: id }).catch(() => {});
      }}
      handleNotificationPress={handleNotificationPress}
    />
  );
}
