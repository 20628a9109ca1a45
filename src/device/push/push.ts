import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';

import type { Push, PushResponse } from './types';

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

const toPushResponse = ({ notification }: Notifications.NotificationResponse): PushResponse => ({
  // A notification that takes the place of an earlier one in the tray keeps its identifier.
  id: `${notification.request.identifier} ${notification.date}`,
  content: notification.request.content,
});
