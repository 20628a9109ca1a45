import {
  getPushToken,
  hasPushPermission,
  isPushAvailable,
  preparePushChannel,
  requestPushPermission,
} from '@/device/push/push';

const NO_TOKEN = { data: '', type: 'android' };

/** The device's push token, empty when there is none or the member wants no notifications. */
export async function getDevicePushIdAsync(): Promise<{ data: string; type: string }> {
  if (!isPushAvailable) return NO_TOKEN;
  // Without a channel the system would neither ask for the permission nor show anything.
  await preparePushChannel();
  const isAllowed = (await hasPushPermission()) || (await requestPushPermission());
  if (!isAllowed) return NO_TOKEN;
  return (await getPushToken()) ?? NO_TOKEN;
}
