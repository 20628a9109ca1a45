import { useNavigation } from '@react-navigation/native';

import { sayRefusal } from '@/api/sayRefusal';
import { useMarkNotificationAsRead } from '@/data/notifications/mutations';
import type { Notification } from '@/data/notifications/records';
import { useCommunityId } from '@/data/session/useCommunityId';
import { openLink } from '@/device/linkOpener/linkOpener';
import { navigateTo } from '@/routes/navigateTo';
import type { AppNavigation } from '@/routes/routes';

import { getNotificationTarget } from './getNotificationTarget';

/** Gives what a tap on a notification does: it is read, and what it is about opens. */
export function useOpenNotification() {
  const navigation = useNavigation<AppNavigation>();
  const communityId = String(useCommunityId());
  const { markAsRead } = useMarkNotificationAsRead();

  const open = async (notification: Notification) => {
    const target = await getNotificationTarget(notification, communityId).catch(sayRefusal);
    // Somebody who has gone elsewhere while a space was looked up stays there.
    if (!target || !navigation.isFocused()) return;
    if ('url' in target) await openLink(target.url);
    else navigateTo(navigation, target);
  };

  return function handleNotificationPress(notification: Notification) {
    const { id, read_at } = notification;
    if (!read_at) markAsRead({ communityId, notificationId: String(id) }).catch(() => {});
    // An address that no app takes leads nowhere.
    open(notification).catch(() => {});
  };
}
