import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';

import type { Push, PushContent, PushResponse } from './types';

export const isPushAvailable: Push['isPushAvailable'] = isDevice;

export const preparePushChannel: Push['preparePushChannel'] = () =>
  Notifications.setNotificationChannelAsync('default', {
    name: 'default',
    importance: Notifications.AndroidImportance.MAX,
    vibrationPattern: [0, 250, 250, 250],
  });

export const hasPushPermission: Push['hasPushPermission'] = async () =>
  (await Notifications.getPermissionsAsync()).granted;

export const requestPushPermission: Push['requestPushPermission'] = async () =>
  (await Notifications.requestPermissionsAsync()).granted;

export const getPushToken: Push['getPushToken'] = Notifications.getDevicePushTokenAsync;

export const showPushInForeground: Push['showPushInForeground'] = () =>
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  });

export const getLastPushResponse: Push['getLastPushResponse'] = async () => {
  const response = await Notifications.getLastNotificationResponseAsync();
  return response && toPushResponse(response);
};

export const onPushTap: Push['onPushTap'] = (listener) => {
  const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
    listener(toPushResponse(response)),
  );
  return () => subscription.remove();
};

export const forgetPushes: Push['forgetPushes'] = async () => {
  Notifications.clearLastNotificationResponse();
  await Notifications.dismissAllNotificationsAsync();
};

/** What the library says on a phone without a push service, where nothing can arrive. */
const NO_SERVICE = 'E_REGISTRATION_FAILED';

export const endPushes: Push['endPushes'] = () =>
  Notifications.unregisterForNotificationsAsync().catch((error: { code?: string }) => {
    if (error.code !== NO_SERVICE) throw error;
  });

const toPushResponse = ({ notification }: Notifications.NotificationResponse): PushResponse => {
  const { identifier, content, trigger } = notification.request;
  return {
    // A notification that takes the place of an earlier one in the tray keeps its identifier.
    id: `${identifier} ${notification.date}`,
    content: { title: content.title, body: content.body, data: readData(content, trigger) },
  };
};

/**
 * Where the message has a body of JSON, the library gives that alone as the data. What stood beside
 * it is in the remote message, unless the system itself showed the notification: then it is lost.
 */
function readData(
  content: Notifications.NotificationContent,
  trigger: Notifications.NotificationTrigger,
): PushContent['data'] {
  const remoteMessage = trigger && 'remoteMessage' in trigger ? trigger.remoteMessage : undefined;
  if (remoteMessage) return remoteMessage.data;
  const isBodyAlone = 'dataString' in content;
  return isBodyAlone ? { body: JSON.stringify(content.data) } : content.data;
}
